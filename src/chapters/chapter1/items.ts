/*
 * Gives the chapter's items their prompts and lets two of them be used on the player himself. Both
 * of those uses take the same path: the item leaves the bar, a chapter variable goes to 2, he
 * strikes a pose and a line is spoken. Other rooms learn what happened through that variable.
 */
import { CHAPTER1 as LINES } from '../../content/chapter1.ts';
import { loseItem } from '../../framework/interface/item-bar.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import type { Items } from '../../framework/story/facts.ts';
import type { Chapter1 } from './memory.ts';

function drinkCoffee(play: Chapter1): void {
  loseItem(play, 'ITEMCAFFE');
  play.CAFFEPRESO = 2;
  play.sound.play('131874__pondrel__drinking-coffe.wav');
  strikePose(play, 'acts');
  say(play, LINES.espresso);
}

/** The sprig's red berry makes a clown of a doctor. He has it only once he wears the coat. */
function putOnNose(play: Chapter1): void {
  loseItem(play, 'ITEMCLOWN');
  // `hidesFace` in the services corridor lets him through to the hall once this is above 0.
  play.CLOWN = 2;
  strikePose(play, 'acts');
  say(play, LINES.noseOn);
}

export const ITEMS: Items<Chapter1> = {
  ITEMTICKET: { prompt: LINES.promptTicket },
  ITEMCHIAVETTA: { prompt: LINES.promptVendingKey },
  ITEMCAFFE: { prompt: LINES.promptCoffee, isWholePrompt: true, useOnSelf: drinkCoffee },
  ITEMTE: { prompt: LINES.promptTea },
  ITEMBIDONE: { prompt: LINES.promptBucket },
  ITEMSAPONE: { prompt: LINES.promptSoap },
  ITEMCHIAVE: { prompt: LINES.promptKeys },
  ITEMTESSERABLU: { prompt: LINES.promptBlueCard },
  ITEMCLOWN: { prompt: LINES.promptSprig, isWholePrompt: true, useOnSelf: putOnNose },
};
