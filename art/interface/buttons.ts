// Round buttons: those under the thumbs, and those at the right of the item bar.
import { placed } from '../core/drawing.ts';
import { type Picture, states, still } from '../core/picture.ts';
import { drawMouse } from './controls.ts';
import { ACTION, drawRoundButton, EDGE, MOVE } from './parts.ts';
import { SIGNS } from './signs.ts';

const RADIUS = 47;
/** Fingers count far above the sign, which stands at the foot of the screen. */
const HEIGHT = 620;
const MIDDLE = HEIGHT - RADIUS - 3;

/** Each sign as it is, and pressed. */
const looksOf = (width: number, colour: string, ...signs: string[]): string[] =>
  signs.flatMap((sign) =>
    [false, true].map((isHeld) => placed(width / 2, MIDDLE, drawRoundButton(sign, colour, RADIUS, isHeld))),
  );

const playButton = (width: number, sign: string): Picture =>
  states(width, HEIGHT, looksOf(width, MOVE, sign));

const barButton = (width: number, sign: string): Picture =>
  still(width, 100, placed(width / 2, 48, drawRoundButton(sign, EDGE, 39)));

/** With a mouse there are no buttons, but one must see how a conversation goes on. */
const rightClick =
  placed(72, MIDDLE, drawMouse('right'), { scale: 0.9 }) + placed(142, MIDDLE, SIGNS.nextLine);

export const BUTTONS: Record<string, Picture> = {
  PULSANTESX: playButton(200, SIGNS.left),
  PULSANTEDX: playButton(200, SIGNS.right),
  PULSANTECORRI: playButton(200, SIGNS.run),
  PULSANTESALTA: playButton(150, SIGNS.jump),
  PULSANTEAZIONE: states(200, HEIGHT, [...looksOf(200, ACTION, SIGNS.act, SIGNS.nextLine), rightClick]),
  OPZIONI: barButton(120, SIGNS.gear),
  RETRY: barButton(130, SIGNS.again),
  RETRYTUT: barButton(130, SIGNS.again),
  COMMANDTUT: barButton(120, SIGNS.question),
};
