// What bites, pinches and stings between the reef and the sunken quarter.
import { shadowOf } from '../core/colour.ts';
import { circle, placed, stroked } from '../core/drawing.ts';
import { cosine } from '../core/geometry.ts';
import { type Area, cycle, type Frame, motion, type Picture, withDetail } from '../core/picture.ts';
import { drawInkBall } from '../foes/octopus.ts';
import { OCTOPUS_ARMS, OCTOPUS_HEAD } from '../foes/octopus-fight.ts';
import { CRAB_SPRITES, CRABS, nestedCrab, snappingClaw, WALKING_CRAB } from '../foes/reef-crab.ts';
import {
  drawBandage,
  drawInkBurst,
  drawJelly,
  drawSeaStar,
  drawShark,
  drawSpray,
  drawUrchins,
  JELLIES,
  type Jelly,
} from '../foes/sea-foes.ts';
import { drawWaterRing } from '../rooms/chapter6/sea-life.ts';

/**
 * Builds the creatures of the sea and lists them under the names the area offers. Small builders
 * turn one drawing into a picture with several animations: two jellyfish differ only in the jelly
 * passed in, and two sharks only in a bandage. The jellyfish's animation 0 is turned by 180
 * degrees and anchored at 66, animation 1 is upright at 54; the two add up to the height of 120,
 * so the turned one mirrors the other within the picture.
 */
const jellyfish = (jelly: Jelly): Picture => ({
  size: [100, 120],
  animations: {
    0: cycle(4, 0.9, (phase) => placed(50, 66, drawJelly(jelly, phase), { turn: 180 })),
    1: cycle(4, 0.9, (phase) => placed(50, 54, drawJelly(jelly, phase))),
  },
  margin: 24,
});

/** How wide its mouth is in the four moments of a leap. */
const BITE = [0.2, 0.7, 1, 0.5];

function shark(isBandaged: boolean): Picture {
  // The bandage gets the same place, sway and turn as the body, so it stays on the shark in every
  // frame. It comes second in the list, after the body it belongs to.
  const show = (jaws: number, sway: number, turn = 0): Frame => {
    const body = placed(80, 158, drawShark(jaws, sway), { turn });
    return isBandaged ? [body, placed(80, 158, drawBandage(sway), { turn })] : [body];
  };
  // Animation 1 takes its jaws from BITE by frame number, so its count of 4 must match the four
  // entries there; a fifth frame would read undefined. Animation 2 keeps the jaws at 0.1 and
  // swings from 168 degrees at a share of 0 to 180 at a share of 1.
  return {
    size: [160, 300],
    animations: {
      0: { frames: [''] },
      1: motion(4, 0.9, (share, i) => show(BITE[i], share)),
      2: motion(2, 0.9, (share) => show(0.1, share * 0.5, 168 + share * 12)),
    },
    margin: 40,
  };
}

const GOLD = '#f3bf3a';

/** A captain's button turns as it sinks. Both faces are alike, so half a turn is a whole cycle. */
function drawButton(phase: number): string {
  // The sign is dropped because a negative width would mirror the button. The floor of 0.14 keeps
  // a thin edge in view when it is side on: a radius of 16 still gives 2.24 to each side.
  const across = Math.max(0.14, Math.abs(cosine(phase / 2)));
  const holes = [
    [-4, -4],
    [4, -4],
    [-4, 4],
    [4, 4],
  ].map(([x, y]) => circle(x, y, 2, shadowOf(GOLD, 0.6)));
  const face =
    circle(0, 0, 16, GOLD, '#3a2a12', 2.6) +
    circle(0, 0, 11, 'none', shadowOf(GOLD, 0.35), 2) +
    holes.join('');
  const shine = stroked('M-10 -8A13 13 0 0 1 -1 -12.500', '#fff6cf', 2.4);
  // The button is drawn around 0, 0, so it is squeezed about its own middle and only then moved to
  // the centre of its 40 by 40 picture.
  return `<g transform="translate(20 20) scale(${across.toFixed(3)} 1)">${face}${shine}</g>`;
}

const area: Area = {
  sprites: withDetail(0.9, CRAB_SPRITES),
  pictures: withDetail(0.9, {
    RICCI: { size: [140, 160], animations: { 0: cycle(4, 1.6, drawUrchins) }, margin: 30 },
    ENEMYGRANCHIOBASE: nestedCrab(CRABS.young),
    ENEMYGRANCHIOBASE2: WALKING_CRAB,
    ENEMYGRANCHIOBASE3: nestedCrab(CRABS.old),
    ENEMYGRANCHIO: snappingClaw(CRABS.young),
    ENEMYGRANCHIO2: snappingClaw(CRABS.wanderer),
    ENEMYGRANCHIO3: snappingClaw(CRABS.old),
    SPRUZZO: { size: [160, 275], animations: { 0: motion(6, 0.8, drawSpray) }, margin: 20, detail: 0.7 },
    SHARK: shark(false),
    SHARK2: shark(true),
    MEDUSA2: jellyfish(JELLIES.leaper),
    MEDUSA3: jellyfish(JELLIES.sinker),
    POLIPOTESTA: OCTOPUS_HEAD,
    TENTACOLI: OCTOPUS_ARMS,
    SEASTAR: {
      size: [80, 80],
      animations: { 0: cycle(4, 1.2, (phase) => placed(40, 42, drawSeaStar(phase))) },
      margin: 14,
    },
    BOTTONE: { size: [40, 40], animations: { 0: cycle(6, 1.1, drawButton) }, margin: 4 },
    MEDUSABALL: {
      size: [60, 60],
      animations: {
        0: cycle(4, 0.5, (phase) => placed(30, 30, drawInkBall(phase))),
        1: motion(4, 0.35, (share) => placed(30, 30, drawInkBurst(share))),
      },
      margin: 40,
    },
    WAVEGUN2: {
      size: [60, 90],
      animations: { 0: cycle(3, 0.3, (phase) => placed(32, 45, drawWaterRing(phase))) },
      margin: 30,
    },
  }),
};
export default area;
