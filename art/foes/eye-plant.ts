// The surveillance hybrid: a stem out of a floor grate, leaves for lids, one wet eye. Box 200 x 400.
import { lightOf, MONSTER_LINE, mix, shadowOf } from '../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  inked,
  linedBox,
  placed,
  stroked,
} from '../core/drawing.ts';
import { type Point, round, sine } from '../core/geometry.ts';
import { bezier } from '../core/paths.ts';
import { type Animation, cycle, motion, type Picture, type Piece } from '../core/picture.ts';
import { drawSawLeaf } from '../nature/saw-leaf.ts';
import { drawVine } from '../nature/vine.ts';

const GREEN = '#4f9a4a';
const LID = '#6fae4a';
const SORE = '#d9564a';
const EYE: Point = [100, 122];
const RADIUS = 76;

/** Grate, stem and the cable that feeds what it sees to somebody. */
function drawStem(): string {
  const spine = bezier([100, 366], [74, 320], [134, 262], [104, 186], 14);
  // The same path is stroked twice, 9 wide in the dark line colour and then 5 wide in blue grey,
  // which leaves a dark rim of 2 on both sides. Keep the wide stroke first, or it hides the cable.
  const cable = 'M70 386C52 340 128 322 116 276C108 250 74 250 82 214';
  const slots = [0, 1, 2, 3, 4, 5, 6].map((i) => box(46 + i * 17, 389, 8, 5, '#1d2c36', { radius: 2 }));
  // Pieces are joined in painting order. The grate and two leaves lie behind the stem, and the
  // rubble with its front leaves comes after it to hide where the stem enters the floor.
  return (
    placed(100, 396, contactShadow(92)) +
    linedBox(32, 382, 136, 16, '#8fa3aa', 4) +
    slots.join('') +
    placed(76, 386, drawSawLeaf(78, 17, -58, '#3f8a55')) +
    placed(124, 386, drawSawLeaf(84, 18, 56, '#3f8a55')) +
    drawVine(spine, { radii: [31, 25], colour: GREEN, thorns: 7 }) +
    stroked(cable, MONSTER_LINE, 9) +
    stroked(cable, '#55798a', 5) +
    inked(
      'M58 386L66 368L80 380L92 366L108 380L122 367L134 379L142 386L150 398L50 398Z',
      '#8fa3aa',
      2.4,
      MONSTER_LINE,
    ) +
    filled('M58 386L66 368L74 375L68 397L50 398Z', '#5f747e') +
    placed(80, 394, drawSawLeaf(46, 13, -34, LID)) +
    placed(122, 394, drawSawLeaf(52, 14, 32, LID)) +
    linedBox(92, 300, 26, 18, '#dfe7e4', 4) +
    circle(105, 309, 4.5, '#ff5a4a', '#5a2430', 1.6)
  );
}
/**
 * Drawn once when the module loads; the frames of every animation below share this one string.
 */
const STEM = drawStem();

/** A mane of sawn leaves, never quite still: `sway` is 0 or 1. */
const drawMane = (sway: number): string =>
  [-152, -122, -92, -62, -32, 0, 32, 62, 92, 122, 152]
    .map((angle, i) => {
      // Each leaf is 0.13 further along the wave than the one before, so the mane ripples instead
      // of turning as one. The swing goes into the turn of the leaf only.
      const swing = angle + 4 * sine(sway * 0.5 + i * 0.13);
      // Angle 0 points straight up, because y grows downwards. The roots sit 52 from the middle of
      // the eye, inside its radius of 76, so the eyeball covers them when it is painted after the
      // mane.
      const place: Point = [Math.sin((angle * Math.PI) / 180) * 52, -Math.cos((angle * Math.PI) / 180) * 52];
      return placed(
        EYE[0] + place[0],
        EYE[1] + place[1],
        drawSawLeaf(i % 2 ? 56 : 70, 17, swing, i % 2 ? '#3f8a55' : GREEN),
      );
    })
    .join('');

interface Look {
  /** Where the iris lies, from the middle of the eye. */
  x: number;
  y: number;
  /**
   * Base for both half-axes of the pupil, which is a tall ellipse: 13 becomes 9.36 across and
   * 16.25 down.
   */
  pupil: number;
}
/**
 * The iris is 39 in radius and nothing clips it, so a look has to stay within 37 of the middle.
 * `right` is the furthest at about 33, which puts the rim of the iris at 72 of 76.
 */
const LOOKS = {
  left: { x: -32, y: 6, pupil: 13 },
  him: { x: -17, y: 17, pupil: 19 },
  right: { x: 32, y: -8, pupil: 13 },
} satisfies Record<string, Look>;

function drawEyeball({ x, y, pupil }: Look): string {
  const white = '#fdf6e4';
  const veins = `M-70 -12C-58 -14 -54 -4 -46 -6M-66 22C-54 22 -52 32 -42 30M70 -6C58 -10 54 2 46 -2M62 30C52 28 48 38 38 36
    M-30 64C-26 54 -18 56 -16 48M34 62C30 52 24 54 20 46`;
  const ray = (i: number) => {
    const [cos, sin] = [Math.cos((i * Math.PI) / 9), Math.sin((i * Math.PI) / 9)];
    // A ray runs from 22 to 35 from the middle of the iris, every 20 degrees. The green circle of
    // 23 painted later hides the inner ends. For `him`, ray 0 goes from 5,17 to 18,17.
    return `M${round(x + cos * 22)} ${round(y + sin * 22)}L${round(x + cos * 35)} ${round(y + sin * 35)}`;
  };
  // Coordinates inside are measured from the middle of the eye. Two of the highlights travel with
  // the iris, while the last stroke stays where it is on the ball.
  return placed(
    EYE[0],
    EYE[1],
    circle(0, 0, RADIUS + 3, MONSTER_LINE) +
      circle(0, 0, RADIUS, white) +
      filled(`M-18 -74A76 76 0 0 0 -12 75C-50 72 -76 40 -76 0C-76 -40 -50 -72 -18 -74Z`, '#d3b9ad', 0.75) +
      stroked(veins, '#d9564a', 2.2, 0.75) +
      circle(x, y, 39, MONSTER_LINE) +
      circle(x, y, 36.5, '#e0b52e') +
      stroked(Array.from({ length: 18 }, (_, i) => ray(i)).join(''), '#8f5f1c', 3, 0.8) +
      circle(x, y, 23, '#7fae3a') +
      ellipse(x, y, pupil * 0.72, pupil * 1.25, '#15101f') +
      ellipse(x + 13, y - 15, 9, 11, '#ffffff') +
      circle(x - 13, y + 14, 4, '#ffffff') +
      stroked('M46 -52C56 -42 62 -30 64 -18', '#ffffff', 5, 0.9),
  );
}

/** Along the edge of a lid the foam has burnt it red. */
function drawSwelling(r: number, edge: number, side: 1 | -1, sore: number): string {
  // Same control point as in the lid, so the red band starts exactly on its edge. `side` sends the
  // band back over the lid, away from the opening; in the middle it is 31 thick, half of the 62.
  const inner = edge * 2 - 4;
  const outer = inner + side * 62;
  return filled(`M${-r + 6} 4Q0 ${inner} ${r - 6} 4Q0 ${outer} ${-r + 6} 4Z`, SORE, round(sore * 0.7));
}

/** Two leaves over the eye. `opening` 1 stares, 0 is shut; a sore lid is swollen and red. */
function drawLids(opening: number, tilt = 0, sore = 0): string {
  const colour = mix(LID, SORE, sore * 0.14);
  // Swollen, the lids meet lower.
  const [upper, lower] = [16 + sore * 12 - opening * 84, 22 + sore * 12 + opening * 52];
  // Wider than the eyeball with its outline, which reaches 79, so the lids cover the rim of the
  // eye at the corners.
  const r = 84 + sore * 7;
  const lid = (edge: number, side: 1 | -1) => {
    // A quadratic curve passes halfway between its control point and its ends. With the ends at y
    // 4, a control of twice the edge less 4 puts the middle of the curve exactly at `edge`. For
    // opening 0.17 and sore 1 the edges are 13.72 and 42.84, which leaves the slit of about 29.
    const control = edge * 2 - 4;
    const spikes = [-0.72, -0.42, -0.12, 0.18, 0.48, 0.76].map((place) => {
      // The height of the lid's own curve at this place, from -1 to 1 across the lid. The spikes
      // stay rooted on the edge however far it opens.
      const y = 4 + (control - 4) * 0.5 * (1 - place * place);
      const x = place * r;
      return inked(
        `M${round(x - 6)} ${round(y)}L${round(x + 4 * place)} ${round(y - 15 * side)}L${round(x + 6)} ${round(y)}Z`,
        '#f2dcae',
        2.2,
        MONSTER_LINE,
      );
    });
    // Half an ellipse along the outside, then the curved edge back to the start. The sweep flag
    // takes the arc over the top for the upper lid and below for the lower one.
    const shape = `M${-r} 4A${r} ${r * 0.97} 0 0 ${side === -1 ? 1 : 0} ${r} 4Q0 ${control} ${-r} 4Z`;
    const ribs = [-0.55, -0.2, 0.2, 0.55].map((place) => {
      const y = 4 + (control - 4) * 0.5 * (1 - place * place);
      const outer = 4 + side * Math.sqrt(1 - place * place) * r * 0.86;
      return `M${round(place * r)} ${round(y + side * 5)}L${round(place * r * 1.02)} ${round(outer)}`;
    });
    // Spikes come before the lid so that its outline covers their roots. Any soreness above 0
    // drops them altogether, and the swelling takes their place.
    return (
      (sore ? '' : spikes.join('')) +
      inked(shape, colour, 3, MONSTER_LINE) +
      stroked(ribs.join(''), shadowOf(colour, 0.34), 2.6) +
      (sore ? drawSwelling(r, edge, side, sore) : '') +
      (side === -1
        ? stroked(`M20 ${-r * 0.86}C44 ${-r * 0.8} 62 ${-r * 0.6} 70 ${-r * 0.4}`, lightOf(colour, 0.5), 4.5)
        : filled(
            `M${-r} 4A${r} ${r * 0.97} 0 0 0 -10 ${r * 0.95}C-50 ${r * 0.7} -66 ${r * 0.4} ${-r} 4Z`,
            shadowOf(colour, 0.34),
          ))
    );
  };
  // The lower lid is painted first, so the upper one lies on top where they meet at the corners.
  return placed(EYE[0], EYE[1], lid(lower, 1) + lid(upper, -1), { turn: tilt });
}

/** Half a breath of three seconds: growing it opens, shrinking it narrows, with one blink on the way. */
function breathes(look: Look, direction: 1 | -1): Animation {
  // Compared by identity: pass `LOOKS.him` itself, since a copy with the same numbers would get
  // the calm lids.
  const isAngry = look === LOOKS.him;
  const frames = [0, 1, 2, 3, 4, 5].map((i): Piece[] => {
    const breath = direction === 1 ? i : 5 - i;
    // Rounding gives three steps of two frames each: 0.8, 0.9 and 1 for a calm look, 0.62, 0.67
    // and 0.72 for the angry one.
    const wide = isAngry ? 0.62 + 0.05 * Math.round(breath / 2.5) : 0.8 + 0.1 * Math.round(breath / 2.5);
    const opening = direction === -1 && i === 3 ? 0.3 : wide;
    return [
      STEM,
      drawMane(Math.floor(breath / 2) % 2),
      drawEyeball(look),
      drawLids(opening, isAngry ? -7 : 0),
    ];
  });
  return { frames, seconds: 3 };
}

/** Tears run from both corners, in turn. */
function drawTears(phase: number): string {
  const tear = (x: number, delay: number) => {
    // The remainder sends a tear back to the corner once it has run its way: phase 0.75 with delay
    // 0.5 gives 0.25.
    const share = (phase + delay) % 1;
    const drop = inked('M0 -12C6 -2 8 4 0 9C-8 4 -6 -2 0 -12Z', '#bfe9f5', 1.6, '#3f6f8a');
    return placed(x + share * (x < 100 ? -5 : 5), 146 + share * 150, drop, { scale: 1.6 - share * 0.5 });
  };
  return tear(44, 0) + tear(158, 0.5) + tear(98, 0.25);
}

/** As good as shut: between the swollen lids a slit is left, and that is red. */
const SORE_EYE =
  drawEyeball(LOOKS.him) + ellipse(EYE[0], EYE[1], RADIUS, RADIUS, '#e0564a', 0.55) + drawLids(0.17, 0, 1);

/**
 * Each look has a pair of animations, growing and then shrinking. In 7 the full share shows the
 * same sore eye that 6 goes on with, and this also keeps the index into the three openings from
 * reaching 3.
 */
export const EYE_PLANT: Picture = {
  size: [200, 400],
  animations: {
    0: breathes(LOOKS.left, 1),
    1: breathes(LOOKS.left, -1),
    2: breathes(LOOKS.him, 1),
    3: breathes(LOOKS.him, -1),
    4: breathes(LOOKS.right, 1),
    5: breathes(LOOKS.right, -1),
    6: cycle(4, 1.4, (phase) => [STEM, drawMane(0), SORE_EYE, drawTears(phase)]),
    7: motion(4, 0.8, (share) => [
      STEM,
      drawMane(Math.round(share * 3) % 2),
      share === 1
        ? SORE_EYE
        : drawEyeball(LOOKS.him) + drawLids([1.12, 0.5, 0.2][Math.round(share * 3)], -4, share * 0.7),
    ]),
  },
  margin: 60,
};

/** Foam from the nozzle at the left edge. Each puff grows on its way and starts again. */
function drawFoam(phase: number): string {
  // Puffs are spaced evenly, a fifteenth of the way apart. The sideways offset is fixed by the
  // index and scaled by the way, so the jet starts as a point and widens into a cone. The furthest
  // are sorted first, so those near the nozzle lie on top.
  const puffs = Array.from({ length: 15 }, (_, i) => {
    const way = (i / 15 + phase) % 1;
    const radius = 9 + way * 46;
    const x = 8 + way * 188;
    const y = 86 + way * (((i * 37) % 90) - 45);
    return { x, y, radius, opacity: round(Math.min(1, 1.5 - way * 1.1)) };
  }).sort((a, b) => b.x - a.x);
  // Three passes over all puffs: shades, bodies, highlights. Painting puff by puff would lay the
  // shade of one over the body of the next and break up the mass.
  return (
    puffs
      .map(({ x, y, radius, opacity }) => ellipse(x - 3, y + 5, radius, radius * 0.9, '#a9c6d2', opacity))
      .join('') +
    puffs
      .map(({ x, y, radius, opacity }) => ellipse(x, y, radius * 0.92, radius * 0.82, '#eaf4f4', opacity))
      .join('') +
    puffs
      .map(({ x, y, radius, opacity }) =>
        ellipse(x + radius * 0.24, y - radius * 0.3, radius * 0.5, radius * 0.36, '#ffffff', opacity),
      )
      .join('')
  );
}

/**
 * One loop moves a puff by 3 of the 15 spacings, a fifth of its way. After that the puffs stand at
 * the same set of distances, with the same sizes, as at the start.
 */
export const FOAM: Picture = {
  size: [240, 190],
  animations: { 0: cycle(6, 0.6, (phase) => drawFoam((phase / 15) * 3)) },
  margin: 20,
  detail: 0.5,
};
