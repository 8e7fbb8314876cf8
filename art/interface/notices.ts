// Plates that carry words: comments and talks, names of things, prompts, notices.
import { box, circle, filled, placed, stroked } from '../core/drawing.ts';
import type { Picture } from '../core/picture.ts';
import { states, still } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import { COSTUMES } from '../figure/costumes.ts';
import { drawTolvanHead } from '../figure/head.ts';
import { pose } from '../figure/pose.ts';
import { ACTION, CREAM, drawPlate, drawTick, EDGE, NAVY, plate, plateSprite } from './parts.ts';

/**
 * Builds the plates on which words are shown, in two tables. NOTICE_SPRITES draws the small
 * plates, some with a sign at the left, and NOTICES names those sprites as the states of pictures
 * that stretch. Small fixed pictures, such as the point under a plate, are drawn in full instead.
 */
const NOTICE = 44;
/** Up to here a notice carries its sign. */
const SIGN = 42;
/**
 * Wider than the usual 48 of plateSprite, because the sign takes the first 42. That leaves 38
 * plain units, 12 of them for the right corner.
 */
const SIGN_PLATE = 80;
const RED = '#7d2430';

/**
 * Both tools are drawn upright around 0,0, so that crossedTools can turn them by 45 degrees either
 * way and they cross there.
 */
const shovel = 'M0 -15L0 4M-5 -16L5 -16';
const shovelBlade = 'M-6 3L6 3L6 10C6 14 3 17 0 18C-3 17 -6 14 -6 10Z';
/**
 * Already in the plate's own coordinates, unlike the tools, which have to be placed first.
 */
const mark = circle(24, 31, 2.6, CREAM) + stroked('M24 12L24 23', CREAM, 4.6);
/**
 * Stroked twice in crossedTools: 8 wide in the red of the plate, then 4.2 in yellow. The red rim
 * of 1.9 separates it from the shovel beneath.
 */
const crowbar = 'M0 17L0 -10C0 -18 9 -18 10 -11';

/** A crowbar and a shovel, crossed. */
const crossedTools = placed(
  22,
  22,
  placed(0, 0, stroked(shovel, CREAM, 3.6) + filled(shovelBlade, CREAM), { turn: 45 }) +
    placed(0, 0, stroked(crowbar, RED, 8) + stroked(crowbar, ACTION, 4.2), { turn: -45 }),
  { scale: 0.86 },
);

/**
 * The head is drawn without a body, so face and hair are enough of the pose.
 */
const { face, hair } = pose({ face: { turn: 0.8, mouth: 'smile' } });

/** The item is used on Tolvan himself. */
const onMyself =
  drawPlate(84, NOTICE) +
  `<clipPath id="inside">${box(3, 3, 78, 38, '#ffffff', { radius: 8 })}</clipPath>` +
  `<g clip-path="url(#inside)">` +
  placed(41, 26, drawTolvanHead(face, hair, COSTUMES.work), { scale: 0.38 }) +
  '</g>';

/**
 * An empty style keeps the default colours while still allowing a sign and a width to be passed
 * after it.
 */
export const NOTICE_SPRITES: Record<string, Drawing> = {
  textPlate: plateSprite(50, { radius: 12, opacity: 0.95 }),
  namePlate: plateSprite(NOTICE),
  litPlate: plateSprite(NOTICE, { edge: ACTION }),
  savePlate: plateSprite(NOTICE, {}, placed(24, 22, drawTick(12)), SIGN_PLATE),
  warningPlate: plateSprite(NOTICE, { colour: RED, edge: '#f09a8a' }, mark, SIGN_PLATE),
  fightPlate: plateSprite(NOTICE, { colour: RED, edge: '#f09a8a' }, crossedTools, SIGN_PLATE),
};

/** The small point under a plate, as if it grew out of it. */
const drawPoint = (edge: string): string =>
  filled('M2 0L24 0L13 13Z', NAVY) + stroked('M2 1L13 13L24 1', edge, 2);

/**
 * State 0 of BARRAOGGSEL and PUNTAAUTO is the plain look and state 1 the lit one. BARRATXTSAVE
 * shows the tick first and the warning second.
 */
export const NOTICES: Record<string, Picture> = {
  BARRATESTO: plate(1280, 50, ['textPlate'], { corner: 14 }),
  BARRAAUTO: plate(200, NOTICE, ['namePlate'], { corner: 12 }),
  BARRAAUTOCOV: still(84, NOTICE, onMyself),
  PUNTAAUTO: states(26, 14, [drawPoint(EDGE), drawPoint(ACTION)]),
  BARRAOGGSEL: plate(400, NOTICE, ['namePlate', 'litPlate'], { corner: 12 }),
  BARRARETRY: plate(300, NOTICE, ['litPlate'], { corner: 12 }),
  BARRATXTSAVE: plate(240, NOTICE, ['savePlate', 'warningPlate'], { corner: 12, sign: SIGN }),
  BARRAFIGHTMODE: plate(200, NOTICE, ['fightPlate'], { corner: 12, sign: SIGN }),
};
