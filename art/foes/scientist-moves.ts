// The mad scientist as the game shows him, 240 x 410. He faces left. Legs and body are sprites of their own.
import { placed } from '../core/drawing.ts';
import { sine } from '../core/geometry.ts';
import { cycle, type Frame, motion, type Picture } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import { drawScientistBody, drawScientistLegs, drawThrownFlask } from './mad-scientist.ts';
import { drawnOn, poser, type Shift } from './posed.ts';

const SIZE: Picture['size'] = [240, 410];
/**
 * x, y is where 0,0 of a drawing lands: halfway across and 14 px above the lower edge. Legs and
 * body share this canvas and origin, which is why they fit together when `stand` puts them down at
 * the same point.
 */
const CANVAS = { width: 380, height: 470, x: 190, y: 456 };
const stand = poser(CANVAS, [SIZE[0] + 16, SIZE[1] - 4]);
const drawn = (content: string): Drawing =>
  drawnOn(CANVAS, placed(CANVAS.x, CANVAS.y, content, { mirror: true, scale: 0.96 }));

/**
 * Number of leg sprites and also of frames in animation 2, which looks them up by name, from
 * scientistStep0 to scientistStep7.
 */
const STEPS = 8;

export const SCIENTIST_SPRITES: Record<string, Drawing> = {
  scientistLegs: drawn(drawScientistLegs()),
  ...Object.fromEntries(
    Array.from({ length: STEPS }, (_, i) => [`scientistStep${i}`, drawn(drawScientistLegs(i / STEPS))]),
  ),
  scientistLaughs: drawn(drawScientistBody({ sway: 0.12 })),
  scientistGrins: drawn(drawScientistBody({ sway: 0.38 })),
  scientistLifts: drawn(drawScientistBody({ sway: 0.1, raise: 0.4 })),
  scientistRaised: drawn(drawScientistBody({ sway: 0.3, raise: 1 })),
  scientistThrows: drawn(drawScientistBody({ sway: 0.5, release: 1 })),
};

/**
 * Legs first, so the body overlaps them. The shift goes to the body alone, and the feet stay where
 * they are while he sways.
 */
const standing = (body: string, shift?: Shift): Frame => [...stand('scientistLegs'), ...stand(body, shift)];

/** He lifts the flask, lets it bubble, and leans back for the throw. */
const LIFT: [body: string, shift?: Shift][] = [
  ['scientistLifts'],
  ['scientistRaised'],
  ['scientistRaised', { x: 3, y: 1 }],
  ['scientistRaised', { x: 6, y: 2 }],
];

/**
 * While he walks, the body bobs twice per cycle, once for each step, and the face changes halfway,
 * at frame 4.
 */
export const SCIENTIST: Picture = {
  size: SIZE,
  points: { hand: [20, 190] },
  animations: {
    0: cycle(4, 0.8, (phase, i) =>
      standing(i % 2 ? 'scientistGrins' : 'scientistLaughs', { x: 1.5 * sine(phase) }),
    ),
    1: motion(LIFT.length, 0.8, (_, i) => standing(...LIFT[i])),
    2: cycle(STEPS, 1, (phase, i) => [
      ...stand(`scientistStep${i}`),
      ...stand(i < 4 ? 'scientistLaughs' : 'scientistGrins', { y: 3 * sine(phase * 2) }),
    ]),
    3: { frames: [standing('scientistThrows')] },
  },
};

/**
 * One full turn backwards per cycle, so the spin closes without a jump.
 */
export const THROWN_FLASK: Picture = {
  size: [50, 70],
  margin: 56,
  animations: { 0: cycle(4, 0.4, (phase) => placed(25, 36, drawThrownFlask(phase), { turn: -360 * phase })) },
};
