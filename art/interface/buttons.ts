// Round buttons: those under the thumbs, and those at the right of the item bar.
import { placed } from '../core/drawing.ts';
import { type Picture, states, still } from '../core/picture.ts';
import { ACTION, drawRoundButton, EDGE, MOVE } from './parts.ts';
import { SIGNS } from './signs.ts';

const RADIUS = 47;
/** Fingers count far above the sign, which stands at the foot of the screen. */
const HEIGHT = 620;

function playButton(width: number, colour: string, ...signs: string[]): Picture {
  const looks = signs.flatMap((sign) =>
    [false, true].map((isHeld) =>
      placed(width / 2, HEIGHT - RADIUS - 3, drawRoundButton(sign, colour, RADIUS, isHeld)),
    ),
  );
  return states(width, HEIGHT, looks);
}

const barButton = (width: number, sign: string): Picture =>
  still(width, 100, placed(width / 2, 48, drawRoundButton(sign, EDGE, 39)));

export const BUTTONS: Record<string, Picture> = {
  PULSANTESX: playButton(200, MOVE, SIGNS.left),
  PULSANTEDX: playButton(200, MOVE, SIGNS.right),
  PULSANTECORRI: playButton(200, MOVE, SIGNS.run),
  PULSANTESALTA: playButton(150, MOVE, SIGNS.jump),
  PULSANTEAZIONE: playButton(200, ACTION, SIGNS.act, SIGNS.nextLine),
  OPZIONI: barButton(120, SIGNS.gear),
  RETRY: barButton(130, SIGNS.again),
  RETRYTUT: barButton(130, SIGNS.again),
  COMMANDTUT: barButton(120, SIGNS.question),
};
