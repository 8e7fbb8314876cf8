// What stands in the steam tunnels. Lined, two tones, one accent. Origin: top left.
import { lightOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  inked,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { sine } from '../../core/geometry.ts';
import { drawFlames } from '../../foes/acid.ts';
import { drawHook, drawMagnet } from '../../items/chapter3.ts';
import { drawBarrel, drawStripes, NIGHT, RUST } from './processing-things.ts';

/**
 * Shared by the bather and by the arm that the tub draws separately, so that both look like one
 * skeleton.
 */
const BONE = '#efe6cc';

/** Somebody has kicked it. It has not forgotten. */
export const drawSadBarrel = (): string =>
  placed(50, 154, contactShadow(50)) +
  placed(
    50,
    153,
    drawBarrel('#7d8ac0', placed(4, 0, RUST)) +
      ellipse(-9, -42, 4.4, 5.6, '#39406e') +
      ellipse(11, -42, 4.4, 5.6, '#39406e') +
      stroked('M-12 -22Q1 -33 14 -22', '#39406e', 4) +
      stroked('M-15 -51L-5 -54M18 -51L8 -54', '#39406e', 3) +
      ellipse(-9, -44, 1.6, 1.6, '#c3ccf4') +
      ellipse(11, -44, 1.6, 1.6, '#c3ccf4'),
    { scale: 1.36 },
  );

const PIPE = '#b0684e';

/** Clamps, tape and a scarf. It holds; nobody knows how long. */
export function drawGasDuct(): string {
  // The centre line of the duct. Outline, body, shade and sheen are strokes of different widths
  // along it, so the duct is bent in this one place. The flanges, clamps, tape and scarf have
  // their own coordinates and do not follow.
  const bend = 'M8 66L88 66C128 66 138 84 138 116L138 132C138 164 156 172 186 172L254 172';
  // Drawn around its own middle so that a turn would not shift it. It is 62 long against 54 for
  // the outlined pipe, which lets it stick out by 4 on both sides.
  const clamp = (x: number, y: number, turn = 0) =>
    placed(
      x,
      y,
      linedBox(-9, -31, 18, 62, '#8a93b4', 4) + circle(0, -22, 3, NIGHT) + circle(0, 22, 3, NIGHT),
      { turn },
    );
  const flange = (x: number, y: number) =>
    linedBox(x - 8, y - 37, 16, 74, '#8a5a50', 4) +
    [-24, 0, 24].map((dy) => circle(x, y + dy, 3.4, '#f0c8a8')).join('');
  // The band around the pipe comes first and the hanging end over it. Each gets its stripes
  // straight after its cloth, or the second cloth would cover them.
  const scarf =
    inked('M112 96L166 90L168 112L112 118Z', '#d8505a', 2.4) +
    stroked('M124 95L126 116M138 93L140 115M152 92L154 113', '#fff3d0', 4) +
    inked('M118 114L134 116L132 160L114 156Z', '#d8505a', 2.4) +
    stroked('M116 132L133 135M115 146L132 149', '#fff3d0', 4);
  // The hangers go first. They end at y 44 and y 150, about 5 units inside the outlined pipe,
  // whose upper edges there are y 39 and y 145, so their ends disappear behind it. The body, 48
  // over 54, leaves an outline of 3. Shade is shifted down and sheen up before the fittings cover
  // both.
  return (
    stroked('M40 -10L40 44M226 -10L226 150', NIGHT, 9) +
    stroked('M40 -10L40 44M226 -10L226 150', '#8a93b4', 4) +
    placed(
      0,
      0,
      stroked(bend, '#3a2038', 54) +
        stroked(bend, PIPE, 48) +
        placed(-3, 6, stroked(bend, shadowOf(PIPE, 0.42), 20)) +
        placed(6, -14, stroked(bend, lightOf(PIPE, 0.45), 6, 0.9)) +
        flange(4, 66) +
        flange(256, 172) +
        clamp(42, 66) +
        clamp(236, 172) +
        placed(
          84,
          66,
          box(-13, -27, 26, 54, '#d9dce8', { line: NIGHT, width: 2 }) +
            stroked('M-13 -10L13 -14M-13 6L13 2M-13 20L13 16', '#a3a9bf', 2),
          { turn: 7 },
        ) +
        placed(196, 172, box(-10, -26, 20, 52, '#d9dce8', { line: NIGHT, width: 2 }), { turn: -8 }) +
        scarf,
    )
  );
}

/** What gets out all the same. */
export function drawLeaks(phase: number): string {
  // One leak, drawn as if it blew straight up from the origin; the turn then tilts the whole
  // column.
  const puff = (x: number, y: number, turn: number, delay: number) => {
    const clouds = [0, 0.33, 0.66].map((i) => {
      // Three clouds about a third apart, each starting again after 1. With phase 0.5, delay 0.4
      // and 0.33 the sum is 1.23, so that cloud is at 0.23 of its way.
      const age = (phase + delay + i) % 1;
      // A cloud rises from 12 to 56 above the leak, widens from 7 to 20 and fades to nothing, so
      // its return to the start goes unseen.
      return ellipse(0, -12 - age * 44, 7 + age * 13, 6 + age * 10, '#f4f0ff', 0.75 * (1 - age));
    });
    return placed(x, y, clouds.join(''), { turn });
  };
  // The leaks sit at the upper edge of the two taped places. The delay of 0.4 keeps them from
  // puffing together.
  return puff(86, 40, -8, 0) + puff(200, 146, 14, 0.4);
}

// Warnings

const SIGNS = {
  drop:
    filled('M-2 -30C8 -16 10 -8 -2 -2C-14 -8 -12 -16 -2 -30Z', '#3a8a2a') +
    filled('M-30 6C-20 0 -8 0 -2 4L4 8L18 4C24 4 26 10 20 13L6 20C-6 26 -20 24 -30 20Z', '#2f2a4c') +
    filled('M-6 2C-8 8 -2 12 0 10C0 14 6 14 6 9C10 10 12 5 8 3C4 0 -4 -1 -6 2Z', '#ffd23c'),
  match:
    stroked('M-18 20L8 -8', '#2f2a4c', 6) +
    filled('M8 -32C18 -22 20 -12 14 -5C10 0 2 -1 1 -7C0 -13 6 -16 4 -22C8 -22 9 -26 8 -32Z', '#e2603a') +
    stroked('M-24 -22L24 20', '#c8303a', 7),
  steam:
    circle(2, -22, 6, '#2f2a4c') +
    stroked('M1 -14L-3 2M0 -12L14 -20M0 -12L-13 -18M-3 2L10 6M-3 2L-14 8', '#2f2a4c', 6) +
    stroked('M-16 26c-5 -6 5 -8 0 -14M0 28c-5 -6 5 -8 0 -14M16 26c-5 -6 5 -8 0 -14', '#e2603a', 4.6),
} satisfies Record<string, string>;

/** A triangle on a post. The corner towards the fire is charred. */
export function drawWarningSign(sign: keyof typeof SIGNS): string {
  const yellow = '#ffd23c';
  // The other signs get an empty string, which adds nothing to the drawing. The charring covers
  // the lower right corner and has to be painted last to hide the yellow and the black line.
  const burnt =
    sign === 'match'
      ? filled('M92 76L98 92C100 98 96 102 90 102L64 102C72 96 74 90 80 92C80 84 88 84 92 76Z', '#2a1a24') +
        stroked('M70 99C76 92 80 94 84 86', '#ff8a3a', 2.6)
      : '';
  // The post runs up behind the triangle, and the foot covers its lower end. The symbols are drawn
  // around their own origin, then shrunk to 0.82 and set at (50, 69). A new key in SIGNS is
  // accepted as a sign at once, but has to be drawn around that origin too.
  return (
    placed(50, 294, contactShadow(34)) +
    linedBox(45, 96, 11, 194, '#a9a4c0', 3) +
    box(46, 98, 4, 190, '#6f6a90') +
    furniture('M26 286L76 286L82 297L20 297Z', '#7a7498', 2) +
    inked('M44 8C47 2 53 2 56 8L97 90C100 97 97 102 90 102L10 102C3 102 0 97 3 90Z', yellow, 3, NIGHT) +
    filled('M44 8C46 4 48 3 50 3L22 102L10 102C3 102 0 97 3 90Z', shadowOf(yellow, 0.26)) +
    stroked('M50 14L89 92L11 92Z', NIGHT, 3.4) +
    placed(50, 69, SIGNS[sign], { scale: 0.82 }) +
    burnt
  );
}

/** Cosy, if one does not ask what burns. */
export const drawBurningOil = (phase: number): string =>
  ellipse(90, 86, 84, 11, '#2a1f38') +
  ellipse(94, 85, 66, 6.4, '#7a5a8a') +
  placed(
    90,
    87,
    drawFlames(phase, {
      width: 132,
      height: 50,
      count: 6,
      colours: ['#ffb03a', '#ffe27a', '#fffbe0'],
      line: '#6a3a1a',
    }),
  ) +
  furniture('M-2 84L182 84L180 99L0 99Z', '#9a8fb8', 2.2) +
  filled('M-2 84L34 84L33 99L0 99Z', shadowOf('#9a8fb8', 0.34)) +
  [60, 96, 132].map((x) => stroked(`M${x} 85L${x} 98`, shadowOf('#9a8fb8', 0.5), 2)).join('');

// The tub

/** He got in when it was still a bath. */
function drawBather(phase: number): string {
  // One value moves the head both ways: at 2 it sits at y 22 with a turn of -10, at -2 it sits at
  // y 18 with a turn of -14.
  const nod = 2 * sine(phase);
  // The dark stroke is 5 wider and goes first, leaving 2.5 of outline along each side.
  const bone = (path: string, width = 7) => stroked(path, NIGHT, width + 5) + stroked(path, BONE, width);
  // Drawn around the origin so that it can nod by turning. The cap follows the skull and its
  // shade, and covers the crown of both.
  const head =
    furniture(
      'M-21 -10C-22 -34 22 -34 22 -10C22 0 17 5 14 8L13 17L-9 17L-11 8C-17 4 -21 0 -21 -10Z',
      BONE,
      2.4,
    ) +
    filled(
      'M-21 -10C-21 -26 -10 -31 -2 -30C-12 -22 -13 -2 -7 17L-9 17L-11 8C-17 4 -21 0 -21 -10Z',
      '#c4b497',
    ) +
    stroked('M-12 -6Q-6 -1 -1 -6M7 -6Q12 -1 17 -6', '#2a2030', 4) +
    filled('M1 1L5 1L3 6Z', '#2a2030') +
    stroked('M-4 11L10 11M-1 8L-1 14M3 8L3 14M7 8L7 14', '#7a6a58', 2) +
    furniture('M-23 -14C-20 -34 22 -36 24 -14C10 -20 -8 -20 -23 -14Z', '#f28aa8', 2) +
    circle(14, -25, 4, '#fff3d0') +
    circle(-6, -27, 4, '#fff3d0');
  // Spine and ribs end around y 60. Nothing is drawn further down, because the tub is painted over
  // that part.
  return (
    bone('M52 38L48 60') +
    bone('M34 50Q50 42 66 50', 5) +
    bone('M32 60Q50 51 68 60', 5) +
    placed(52, 20 + nod, head, { turn: -12 + nod })
  );
}

/**
 * Painting order puts him in the tub: feet and bather first, then the acid, the bubbles and the
 * front of the tub, and last the arm that hangs over the rim. Moving the arm up would hide it
 * behind the enamel. The phase moves the bubbles and the head; everything else stands still.
 */
export function drawAcidTub(phase: number): string {
  const enamel = '#efeaf4';
  // Each pair is the place along the surface and the full size of the bubble.
  const bubbles = [
    [84, 5],
    [108, 8],
    [130, 5],
    [152, 7],
    [176, 4],
  ].map(([x, size], i) => {
    const age = (phase + i * 0.31) % 1;
    // It climbs from y 56 to y 44 and grows from 35 percent to full size, so the one of 8 starts
    // at 2.8. It does not fade: it bursts by starting again.
    return circle(x, 56 - age * 12, size * (0.35 + 0.65 * age), '#d6ff7a', '#3a7a24', 2);
  });
  const arm = 'M70 52C84 44 96 46 100 56L104 74';
  // Placed at y 104, while the tub reaches down to 112, so the top of each foot is tucked under
  // the enamel painted later.
  const foot = (x: number, mirror: boolean) =>
    placed(x, 104, furniture('M-8 0C-10 10 -14 16 -20 20L0 21C4 14 8 8 10 0Z', '#c98a5a', 2), { mirror });
  // The front rim dips to about y 62 in the middle, and the acid is seen as the strip above it.
  // The fingers start close together and spread to 6 apart at the tips. The trickle comes last, as
  // it runs down the outside.
  return (
    placed(110, 126, contactShadow(106)) +
    foot(42, false) +
    foot(180, true) +
    drawBather(phase) +
    filled('M14 58L206 52L204 70L18 72Z', '#9ade3a') +
    stroked('M92 60L132 58M150 62L186 59', '#eaffa0', 3) +
    bubbles.join('') +
    inked(
      'M4 54C2 46 18 46 22 56L30 62L190 60L200 46C208 40 220 44 216 54C212 92 196 110 168 112L56 112C26 110 10 92 4 54Z',
      enamel,
      2.8,
      '#4a4468',
    ) +
    filled('M4 54C2 46 12 46 18 50C22 84 36 106 64 112L56 112C26 110 10 92 4 54Z', shadowOf(enamel, 0.34)) +
    stroked('M70 102L160 102', '#c9c2da', 5) +
    stroked('M192 74C188 88 178 96 166 98', '#ffffff', 5) +
    stroked(arm, NIGHT, 12) +
    stroked(arm, BONE, 6.6) +
    [-6, 0, 6]
      .map(
        (x) =>
          stroked(`M${104 + x * 0.5} 74L${104 + x} 86`, NIGHT, 6) +
          stroked(`M${104 + x * 0.5} 74L${104 + x} 86`, BONE, 3),
      )
      .join('') +
    filled('M150 62C154 78 146 86 152 98C160 88 162 74 160 61Z', '#9ade3a') +
    circle(153, 97, 4.6, '#9ade3a')
  );
}

/** It hangs from the ceiling, over the heads of whoever might jump. */
export const drawGirder = (width: number): string => {
  // The rods hang 46 from the left end and 60 from the right, whatever the width: at 300 they are
  // at x 46 and x 240. They start 70 above the girder, so the drawing reaches above its own
  // origin.
  const rods = `M46 -70L46 0M${width - 60} -70L${width - 60} 0`;
  return (
    stroked(rods, NIGHT, 11) +
    stroked(rods, '#8a93b4', 5.6) +
    drawStripes(0, 0, width, 24, 'girder') +
    filled(`M2 17L${width} 17L${width} 23L2 23Z`, NIGHT, 0.35)
  );
};

// The magnet on its shelf

const SHELF =
  stroked('M10 62L10 78M70 62L70 78', NIGHT, 8) +
  stroked('M10 62L10 78M70 62L70 78', '#8a93b4', 3.6) +
  furniture('M-6 58L86 58L86 66L-6 66Z', '#a98fb0', 2.2) +
  filled('M-6 62L86 62L86 66L-6 66Z', '#6d5a80');

/**
 * Three clouds that rise to the right, growing from 9 to 19 and fading from 0.6 to 0.3. They are
 * built once and do not move.
 */
const HISS = [0, 1, 2]
  .map((i) => ellipse(92 + i * 16, 44 - i * 13, 9 + i * 5, 7 + i * 4, '#f4f0ff', 0.6 - i * 0.15))
  .join('');

const MAGNET = placed(40, 33, drawMagnet(), { scale: 0.74 });

/**
 * The position in the list is the state: magnet on the shelf, shelf empty, magnet hanging from a
 * hook on a rope beside the empty shelf. Reordering changes what an index means. Both magnets use
 * the scale 0.74, so it keeps its size when it changes place, and the steam comes first to stay
 * behind everything.
 */
export const MAGNET_STATES = [
  HISS + SHELF + MAGNET,
  HISS + SHELF,
  HISS +
    SHELF +
    stroked('M120 -60L120 214', '#3a2a18', 9) +
    stroked('M120 -60L120 214', '#f0c24a', 5) +
    placed(114, 232, drawHook(), { scale: 0.66 }) +
    placed(120, 262, drawMagnet(), { scale: 0.74, turn: 6 }),
];
