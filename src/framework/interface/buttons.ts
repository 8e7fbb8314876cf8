import type { ThingName } from '../../content/things.ts';
import { DESKTOP } from '../../engine/input.ts';
import type { Play } from '../play.ts';

/** Left edges of the play buttons; the icon of each stands at the foot of the screen. */
const BUTTONS = {
  PULSANTEAZIONE: 1080,
  PULSANTESX: 0,
  PULSANTEDX: 200,
  PULSANTECORRI: 730,
  PULSANTESALTA: 930,
} satisfies { [Name in ThingName]?: number };
const NAMES = Object.keys(BUTTONS) as (keyof typeof BUTTONS)[];
/** They lead out of the immersive mode, so they never vanish. */
const MENU_BUTTONS = ['OPZIONI', 'RETRY', 'RETRYTUT', 'COMMANDTUT'] as const;
const DIMMED = 100;
const TOP = 100;
const DEPTH = 4;
/** Looks of the action button; the next number is the same pressed. */
const ACT = 0;
const NEXT_LINE = 2;

function makeButton(play: Play, name: keyof typeof BUTTONS, animation = ACT): void {
  const button = play.things[name].first ?? play.things[name].create({ layer: 'GUI', z: DEPTH });
  button.set({ x: BUTTONS[name], y: TOP, animation, opacity: buttonOpacity(play) });
}

const buttonOpacity = (play: Play): number =>
  play.MODOINPUT === DESKTOP || play.game.globals.MODOIMMERSIVO === 1 ? 0 : 255;

/** Takes control from the player, on every device: a control works only while its button exists. */
export function hideButtons(play: Play): void {
  for (const name of NAMES) play.things[name].delete();
}

/** Gives all five buttons, unless he has been caught or the chapter is over. */
export function restoreButtons(play: Play): void {
  if (play.MORTO === 1 || play.FINE === 1 || play.gameOverAt !== undefined) return;
  for (const name of NAMES) makeButton(play, name);
}

/** During a conversation the action button alone, as the next-line button. */
export function showNextLineButton(play: Play): void {
  hideButtons(play);
  makeButton(play, 'PULSANTEAZIONE', NEXT_LINE);
}

/** How the buttons look: pressed, or not drawn at all. */
export function buttonRules(play: Play): void {
  const opacity = buttonOpacity(play);
  for (const name of NAMES) {
    for (const button of play.things[name]) {
      const resting = button.animation - (button.animation % 2);
      button.set({ opacity, animation: resting + (play.heldBefore.has(name) ? 1 : 0) });
    }
  }
  const menuOpacity = play.game.globals.MODOIMMERSIVO === 1 ? DIMMED : 255;
  for (const name of MENU_BUTTONS) play.things[name].set({ opacity: menuOpacity });
}
