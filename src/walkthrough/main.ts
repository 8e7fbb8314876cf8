/*
 * Builds the walkthrough page from a list of chapters, each a fold that holds a numbered list of
 * hints, with every solution folded under its hint. A game without scenes or sounds is made only
 * to read the saved choices, and these settle the language. That has to happen before the first
 * element is made, because element() reads the language for each text.
 */
import '@fontsource/barlow-condensed/latin-500.css';
import '@fontsource/barlow-condensed/latin-700.css';
import type { Language, Line } from '../content/line.ts';
import { CHAPTERS, WALKTHROUGH } from '../content/walkthrough/index.ts';
import { Game } from '../engine/game.ts';
import { restoreChoices } from '../framework/progress.ts';
import { openStore } from '../platform/disk.ts';

// The page speaks the language of the game.
const game = new Game({ scenes: {}, sounds: {}, store: await openStore() });
restoreChoices(game, navigator.language);
const language: Language = game.globals.LINGUAATTIVA === 1 ? 'it' : 'en';
document.documentElement.lang = language;

/**
 * Takes nodes as they are and turns a Line into its text in the chosen language. append() makes
 * plain text nodes of strings, so markup inside a text would show as written.
 */
function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, ...inside: (Line | Node)[]) {
  const made = document.createElement(tag);
  made.append(...inside.map((part) => (part instanceof Node ? part : part[language])));
  return made;
}

const chapters = CHAPTERS.map(({ number, title, steps }) => {
  const lines = steps.map(({ hint, solution }) =>
    element('li', element('details', element('summary', hint), element('p', solution))),
  );
  const heading = element('summary', element('b', number), element('span', title));
  return element('details', heading, element('ol', ...lines));
});

const back = element('button', WALKTHROUGH.back);
back.addEventListener('click', () => {
  window.close();
  // A page that the player opened himself cannot close itself.
  location.href = './';
});

document.title = WALKTHROUGH.title[language];
document.body.append(
  element('header', element('h1', WALKTHROUGH.title), back),
  element('main', element('p', WALKTHROUGH.lead), ...chapters),
);
