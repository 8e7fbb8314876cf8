// A man-sized blob of slime from the ceiling. It has swallowed a shoe, and has found itself a mouth.
// Drawn around the middle of its foot at 0,0; it looks left.
import { lightOf, MONSTER_LINE, mix, shadowOf } from '../core/colour.ts';
import { circle, contactShadow, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { lerp, type Point, randomFrom, sine, type Transform } from '../core/geometry.ts';
import { curveThrough, warp } from '../core/paths.ts';
import { type Animation, cycle, motion, type Picture } from '../core/picture.ts';
import type { Placement } from '../core/placement.ts';
import type { Drawing } from '../core/sprite.ts';
import { drawMaw } from './maw.ts';
import { drawnOn, poser, type Shift } from './posed.ts';

/**
 * Draws a blob of slime, its spit and the slime that covers the screen, and arranges them in
 * pictures. For the blob, a BlobState goes through `shape`, which yields the function that bends
 * its outlines; drawBlob assembles the parts and `posed` sets them on a shared canvas. These poses
 * are drawn once, when the module loads, and the animations name them with a small stretch, so
 * many frames need few drawings. The screen pictures are likewise placements of sprites that
 * SLIME_SPRITES exports. Irregular shapes come from index arithmetic or a fixed seed, not from
 * chance at run time.
 */
const SLIME = '#8fd24a';
const DEEP = shadowOf(SLIME, 0.36);
const SHINE = '#ecffb4';

/**
 * Every field may be left out; an empty state is the blob at rest, at its usual height and with
 * its mouth shut.
 */
interface BlobState {
  /** 0 to 1: the wobble that never stops. */
  sway?: number;
  /** Height against its usual one; what it loses in height it gains in width. */
  height?: number;
  /** How far the top hangs forward, in px. */
  lean?: number;
  mouth?: number;
  /** Spit that gathers in the throat. */
  charge?: number;
  /** How far the tongue hangs out. */
  tongue?: number;
  /** How full its cheeks are. */
  cheeks?: number;
  /** How deep the last blow still shows, 0 to 1. */
  dent?: number;
  /** In the air: nothing ties it to the floor, and it pulls threads behind it. */
  falling?: boolean;
}

const TALL = 236;
const BODY = `M-112 0C-122 -34 -100 -66 -96 -108C-92 -150 -104 -186 -72 -218C-40 -244 22 -240 50 -208
  C76 -176 72 -130 86 -92C98 -62 124 -34 114 0C60 9 -60 9 -112 0Z`;
/**
 * Its lower and right edges are the curves of BODY run backwards, point for point. Change one path
 * and the other must follow, or the shade will leave the outline.
 */
const SHADE = `M24 -232C50 -214 40 -150 56 -100C66 -66 84 -40 66 -14C20 -4 -60 -12 -108 -14C-112 -8 -112 -4 -112 0
  C-60 9 60 9 114 0C124 -34 98 -62 86 -92C72 -130 76 -176 50 -208C42 -218 34 -226 24 -232Z`;
const DRIPS = `M-60 -226C-58 -206 -48 -206 -46 -222M30 -210C34 -180 44 -182 44 -204`;

/**
 * Drawn around 0,0 so that it can be placed both inside the living blob and in the puddle that is
 * left.
 */
const SHOE =
  inked('M-34 -6C-34 -26 -20 -30 -14 -24C-8 -14 10 -14 28 -6C36 -2 36 8 34 12L-34 12Z', '#a0643c', 2.6) +
  filled('M-34 -6C-34 -18 -28 -26 -22 -26C-26 -14 -24 2 -18 12L-34 12Z', '#6d4132') +
  inked('M-35 10L35 10L34 17L-35 17Z', '#f0e6d0', 2) +
  stroked('M-12 -20L-4 -26M-4 -15L4 -22M4 -13L12 -18', '#f4eacb', 3);

/**
 * Returns the function that moves each point of the resting shape. Ripple and lean grow with the
 * height above the floor and are 0 at y = 0, so the foot stays planted while the top sways. A
 * positive lean moves the top to the left, the way it looks.
 */
function shape({ sway = 0, height = 1, lean = 0, dent = 0 }: BlobState): Transform {
  // Squashing widens by 0.42 of the height lost, and stretching narrows by half of the height
  // gained: 0.56 gives about 1.18, and 1.16 gives 0.92.
  const wide = height < 1 ? 1 + (1 - height) * 0.42 : 1 - (height - 1) * 0.5;
  return (x, y) => {
    // The foot of the outline dips below 0. Without the lower limit `up` would be negative there,
    // and a negative number to the power of 1.4 is NaN, which would spoil the path.
    const up = Math.max(0, -y / TALL);
    const ripple = 5 * sine(sway + up * 0.7) * up;
    // A blow lands on the left side and pushes it right: up to 58 px at a height of 120, about 21
    // px at 54 above or below that. The rest of the body gives way by 12 px at most near the top.
    const pushed = x < 20 ? dent * 58 * Math.exp(-(((y + 120) / 54) ** 2)) : dent * 12 * up;
    return [
      x * wide + ripple - lean * up ** 1.4 + pushed,
      y * height * (1 + 0.018 * sine(sway * 2 + x / 300)),
    ];
  };
}

/** Two balloons, and lips that hold them shut. */
function drawCheeks(full: number): string {
  const skin = mix(SLIME, '#d8ff5a', full * 0.6);
  // Size, position of the shine and its radii all scale with `full`, so at 0.75 the radius of 54
  // becomes 40.5. The mouth is at 0,0 here, with one cheek on each side of it.
  const cheek = (x: number, size: number) =>
    circle(x, 4, size * full, skin, MONSTER_LINE, 3) +
    ellipse(
      x - size * 0.25 * full,
      4 - size * 0.45 * full,
      size * 0.36 * full,
      size * 0.2 * full,
      SHINE,
      0.95,
    );
  // The left cheek is larger and drawn last, so it overlaps the right one.
  return cheek(46, 44) + cheek(-44, 54);
}

function drawBlob(state: BlobState): string {
  const { sway = 0, height = 1, mouth = 0, charge = 0, tongue = 0, cheeks = 0, dent = 0, falling } = state;
  const place = shape(state);
  // Mouth and shoe are moved by the same function as the body but keep their own form. Their
  // anchors are given in the coordinates of the resting shape.
  const [mouthX, mouthY] = place(-44, -150);
  const [shoeX, shoeY] = place(30, -62);
  const body = mix(SLIME, '#fff3cf', dent * 0.35);
  const bubbles = [0, 1, 2, 3].map((i) => {
    // The four bubbles start a quarter of the way apart, and the remainder sends one that reaches
    // the top back to the bottom. With a sway of 0.5 they are at 0.5, 0.75, 0 and 0.25 of the
    // climb, which covers 150 px before bending.
    const rise = (sway + i / 4) % 1;
    const [x, y] = place(-40 + i * 30, -30 - rise * 150);
    return circle(x, y, (7 - i) * (1 - rise * 0.4), SHINE, DEEP, 1.6);
  });
  const lips = drawMaw({
    id: 'blob',
    opening: mouth,
    charge,
    tongue,
    paint: (colour) => mix(colour, '#5f9a3c', 0.16),
  });
  // Painted from back to front. The shoe is slightly transparent, so the slime shows through it,
  // and the lips come after the cheeks so that they close over them. Full cheeks also shrink the
  // lips, to 0.55 of their size at 1. A falling blob has no shadow on the floor.
  return (
    (falling ? '' : contactShadow(124, 0, 0)) +
    inked(warp(BODY, place), body, 3.4, MONSTER_LINE) +
    filled(warp(SHADE, place), shadowOf(body, 0.3)) +
    placed(shoeX, shoeY, SHOE, { turn: -24 + 6 * sine(sway), opacity: 0.72 }) +
    (height > 0.4 ? bubbles.join('') : '') +
    stroked(warp(DRIPS, place), DEEP, 4) +
    filled(
      warp(
        'M-70 -206C-50 -226 -12 -232 10 -224C-16 -220 -44 -210 -60 -192C-72 -190 -76 -200 -70 -206Z',
        place,
      ),
      SHINE,
      0.95,
    ) +
    (cheeks ? placed(mouthX, mouthY, drawCheeks(cheeks)) : '') +
    placed(mouthX, mouthY, lips, {
      turn: dent * 16 - 4,
      scale: lerp(0.44, 0.52, mouth) * Math.min(1, 0.4 + height * 0.6) * (1 - cheeks * 0.45),
    })
  );
}

const SIZE: Picture['size'] = [240, 260];
/**
 * The middle of the blob's foot is at x, y: 388 px of room above it hold the stretched body and
 * its threads, and 12 px remain below.
 */
const CANVAS = { width: 320, height: 400, x: 160, y: 388 };
const stand = poser(CANVAS, [SIZE[0], SIZE[1] - 2]);
/**
 * Despite its name, `over` is painted before the blob. The body therefore hides the lower ends of
 * the threads, which begin inside its outline.
 */
const posed = (state: BlobState, over = ''): Drawing =>
  drawnOn(CANVAS, placed(CANVAS.x, CANVAS.y, over + drawBlob(state)));

/** Threads that still hold on to the ceiling. */
const THREADS = stroked(
  'M-56 -216C-60 -270 -50 -300 -54 -330M-2 -236C0 -290 -8 -310 -4 -350M50 -212C56 -260 48 -280 52 -310',
  SLIME,
  7,
);

/** What is left: a puddle, a shoe, and a smile. */
function drawRemains(sunk: number): Drawing {
  // From 0 to 1 the puddle spreads from 118 to 134 on each side, while the mound and the shoe go
  // down.
  const spread = lerp(118, 134, sunk);
  const puddle =
    inked(
      `M${-spread} 0C${-spread} -14 -60 -20 0 -20C60 -22 ${spread} -14 ${spread} 0C60 8 -60 8 ${-spread} 0Z`,
      SLIME,
      3,
      MONSTER_LINE,
    ) + ellipse(26, -10, 46, 4, SHINE, 0.9);
  // The crest falls from about 45 px to 13, lower than the middle of the puddle. Since the puddle
  // is painted over it, the mound seems to melt into it.
  const rest = inked(`M-90 -4C-80 ${-56 + sunk * 40} 70 ${-60 + sunk * 44} 96 -4Z`, SLIME, 3, MONSTER_LINE);
  return drawnOn(
    CANVAS,
    placed(
      CANVAS.x,
      CANVAS.y,
      rest +
        puddle +
        placed(34, -26 + sunk * 6, SHOE, { turn: -8 }) +
        placed(-52, -18, drawMaw({ id: 'rest', opening: 0 }), { scale: 0.3, turn: -8 }),
    ),
  );
}

/**
 * The keys are sprite names as well as pose names. `satisfies` checks the drawings but keeps the
 * exact keys, so a misspelt pose in a Step is a type error.
 */
const BLOB_POSES = {
  blobReady: posed({}),
  blobFalling: posed({ height: 1.16, mouth: 0.3, falling: true }, THREADS),
  blobFlat: posed({ height: 0.56, mouth: 0.4 }),
  blobFills: posed({ sway: 0.5, height: 1.06, lean: -10, cheeks: 0.75 }),
  blobPurses: posed({ sway: 0.8, height: 1.02, lean: 26, mouth: 0.12, cheeks: 1 }),
  blobGapes: posed({ height: 0.98, lean: 16, mouth: 0.85, charge: 1, tongue: 0.4 }),
  blobLow: posed({ sway: 0.7, height: 0.84, lean: 14, mouth: 0.04 }),
  blobReaching: posed({ sway: 0.2, height: 0.98, lean: 42, mouth: 0.2 }),
  blobStruck: posed({ height: 0.92, lean: -18, mouth: 0.42, dent: 1 }),
  blobRest: drawRemains(0),
  blobGone: drawRemains(1),
} satisfies Record<string, Drawing>;

type Step = [pose: keyof typeof BLOB_POSES, shift?: Shift];
/**
 * The list sets the number of frames and `seconds` is for the whole of it, so an added step
 * shortens the others.
 */
const run = (steps: Step[], seconds: number): Animation =>
  motion(steps.length, seconds, (_, i) => stand(...steps[i]));
const loop = (steps: Step[], seconds: number): Animation =>
  cycle(steps.length, seconds, (_, i) => stand(...steps[i]));

/**
 * Stretches are chosen so that one pose leads into the next. In the last animation the height goes
 * 0.92 x 0.66 = 0.61 for the struck pose, then 0.56 x 0.84 = 0.47 for the flat one, and so keeps
 * sinking across the change.
 */
export const BLOB: Picture = {
  size: SIZE,
  animations: {
    0: loop([['blobFalling'], ['blobFalling', { tall: 1.04, wide: 0.97 }]], 0.24),
    1: run(
      [
        ['blobFlat'],
        ['blobFlat', { tall: 1.3, wide: 0.94 }],
        ['blobReady', { tall: 1.07, wide: 0.95 }],
        ['blobReady'],
      ],
      0.4,
    ),
    2: loop(
      [
        ['blobReady'],
        ['blobReady', { tall: 0.985, wide: 1.015 }],
        ['blobReady', { tall: 0.97, wide: 1.03 }],
        ['blobReady', { tall: 0.985, wide: 1.015 }],
      ],
      1.2,
    ),
    3: run(
      [
        // Its cheeks fill, it purses its lips, and once it has spat it gapes, out of breath.
        ['blobReady', { tall: 0.95, wide: 1.04 }],
        ['blobFills', { tall: 0.95 }],
        ['blobFills', { tall: 1.05, wide: 1.05 }],
        ['blobPurses'],
        ['blobGapes'],
        ['blobGapes', { tall: 0.95, wide: 1.03 }],
      ],
      1.2,
    ),
    4: loop(
      [
        ['blobLow'],
        ['blobLow', { tall: 1.08, wide: 0.97 }],
        ['blobReaching'],
        ['blobReaching', { tall: 1.03, x: -6 }],
        ['blobReaching', { tall: 0.95, wide: 1.03 }],
        ['blobLow', { tall: 0.95, wide: 1.05 }],
      ],
      0.9,
    ),
    5: run([['blobReaching'], ['blobLow'], ['blobReady', { tall: 0.95, wide: 1.03 }], ['blobReady']], 0.5),
    // The pain is short. Then it sulks, with its mouth shut.
    6: run(
      [
        ['blobStruck'],
        ['blobStruck', { tall: 0.95, wide: 1.04 }],
        ['blobStruck', { tall: 1.03, wide: 0.98 }],
        ...Array.from({ length: 6 }, (): Step[] => [
          ['blobLow'],
          ['blobLow', { tall: 0.96, wide: 1.02 }],
        ]).flat(),
      ],
      3,
    ),
    7: run(
      [
        ['blobStruck'],
        ['blobStruck', { tall: 0.84, wide: 1.06 }],
        ['blobStruck', { tall: 0.66, wide: 1.12 }],
        ['blobFlat', { tall: 0.84, wide: 1.04 }],
        ['blobFlat', { tall: 0.6, wide: 1.1 }],
        ['blobRest', { tall: 1.2 }],
        ['blobRest'],
        ['blobGone'],
      ],
      1,
    ),
  },
};

function drawSpit(phase: number): string {
  // Neighbouring points take it with opposite signs, so the tips of the tail swing against each
  // other instead of the whole drop moving.
  const wobble = sine(phase) * 3;
  const body = `M6 30C6 ${14 - wobble} 22 8 36 9C50 9 58 ${18 + wobble} 76 ${16 + wobble}C66 24 66 28 78 ${32 - wobble}C66 36 64 40 72 ${46 + wobble}C56 ${46 - wobble} 50 52 36 52C20 52 6 46 6 30Z`;
  return (
    inked(body, '#b6f23c', 2.8, MONSTER_LINE) +
    filled('M10 36C16 48 36 50 52 44C40 54 14 54 10 36Z', DEEP) +
    ellipse(26, 22, 9, 5, '#ffffff', 0.9) +
    circle(46, 30 + wobble, 3.4, SHINE)
  );
}

/** It bursts into drops that fly on a little. */
function drawSplat(share: number): string {
  const drops = Array.from({ length: 9 }, (_, i) => {
    const turn = i / 9 + 0.04;
    // Drops fly at three speeds by turns: at a share of 1 they are 46, 54 or 62 px from the
    // centre.
    const way = 12 + share * (34 + (i % 3) * 8);
    // The square of the share makes them sink slowly at first and then faster, 4 px at one half
    // and 16 at the end.
    const [x, y] = [
      38 + Math.cos(turn * 2 * Math.PI) * way,
      30 + Math.sin(turn * 2 * Math.PI) * way + share * share * 16,
    ];
    return circle(x, y, (9 - (i % 3) * 2) * (1 - share * 0.7), '#b6f23c', MONSTER_LINE, 2.4);
  });
  const arms = Array.from({ length: 16 }, (_, i): Point => {
    // Odd points lie at 15 and even ones at 30, 36 or 42, which makes a star of eight uneven arms.
    // It shrinks as the drops fly out, and from a share of 0.7 it is left out.
    const reach = (i % 2 ? 15 : 30 + (i % 3) * 6) * (1 - share * 0.7);
    const angle = (i / 16) * 2 * Math.PI;
    return [38 + Math.cos(angle) * reach, 30 + Math.sin(angle) * reach];
  });
  const core = share < 0.7 ? inked(curveThrough(arms, true, 0.8), '#b6f23c', 2.6, MONSTER_LINE) : '';
  return drops.join('') + core;
}

export const SPIT: Picture = {
  size: [80, 60],
  margin: 30,
  animations: { 0: cycle(3, 0.24, drawSpit), 2: motion(4, 0.3, drawSplat) },
};

// Slime on the glass between the player and the room.

/** A splash with its drips, 420 x 360. */
function drawScreenSplash(arms: number, seed: number): Drawing {
  // The outline, the drips and the drops draw from one sequence in this order. One more call to
  // `random` changes whatever is drawn after it.
  const random = randomFrom(seed);
  const [x, y] = [206, 136];
  const outline = Array.from({ length: arms * 4 }, (_, i): Point => {
    const angle = (i / (arms * 4)) * 2 * Math.PI;
    const isArm = i % 4 === 0;
    // Four points make an arm: a tip at 118 to 152, a valley at 62 to 76, and a shoulder of 74 on
    // either side. Stretched by 1.3 and 0.82, the longest tip stays inside the drawing, at about
    // 404 of 420 px.
    const reach = isArm ? 118 + random() * 34 : i % 4 === 2 ? 62 + random() * 14 : 74;
    return [x + Math.cos(angle) * reach * 1.3, y + Math.sin(angle) * reach * 0.82];
  });
  const mass = curveThrough(outline, true, 0.9);
  const inner = curveThrough(
    outline.map(([px, py]): Point => [x + 10 + (px - x) * 0.62, y - 12 + (py - y) * 0.56]),
    true,
    0.9,
  );
  // They begin at y 150, within the mass that is painted over them, so their tops do not show. The
  // longest ends near 344, short of the lower edge at 360.
  const drips = [112, 172, 238, 296].map((left) => {
    const [wide, long] = [7 + random() * 7, 236 + random() * 90];
    return `M${left - wide * 2} 150C${left - wide} 200 ${left - wide} ${long - 30} ${left - wide - 2} ${long}C${left - wide - 4} ${long + 24} ${left + wide + 4} ${long + 24} ${left + wide + 2} ${long}C${left + wide} ${long - 30} ${left + wide} 200 ${left + wide * 2} 150Z`;
  });
  const drops = Array.from({ length: 7 }, (_, i) => {
    const angle = i * 2.4 + seed;
    return circle(x + Math.cos(angle) * 188, y + Math.sin(angle) * 122, 5 + random() * 9, SLIME);
  });
  return {
    width: 420,
    height: 360,
    detail: 0.6,
    content:
      filled(drips.join(''), SLIME) +
      filled(mass, SLIME) +
      drops.join('') +
      filled(inner, lightOf(SLIME, 0.35), 0.75) +
      stroked('M130 96C158 74 196 66 232 70', SHINE, 12, 0.95) +
      circle(256, 78, 6, SHINE),
  };
}

const SHEET = { width: 1280, edge: 240 };

/** Light and dark runs that are the same at every height, so that pieces join without a seam. */
const RUNS = Array.from({ length: 26 }, (_, i): [x: number, width: number, colour: string] => [
  i * 50 + ((i * 37) % 30),
  10 + ((i * 23) % 26),
  i % 3 ? lightOf(SLIME, 0.2) : shadowOf(SLIME, 0.14),
]);
const drawRuns = (height: number): string =>
  filled(`M0 0L1280 0L1280 ${height}L0 ${height}Z`, SLIME) +
  RUNS.map(([x, width, colour]) =>
    filled(`M${x} 0L${x + width} 0L${x + width} ${height}L${x} ${height}Z`, colour, 0.6),
  ).join('');

function drawSheetEdge(): Drawing {
  let edge = 'M0 0L1280 0L1280 90';
  // Goes from right to left, since the path has just come down the right side. Each round starts
  // at height 90 and ends 80 px further left at 90 again, so the drips join.
  for (let i = 15; i >= 0; i--) {
    // The remainder varies the length between 120 and 229 without chance: drip 15 gets 120 + 1005
    // % 110 = 135. All stay within the 240 px of the edge.
    const [x, long] = [i * 80, 120 + ((i * 67) % 110)];
    edge += `C${x + 74} 100 ${x + 66} 100 ${x + 60} ${long - 40}C${x + 62} ${long} ${x + 22} ${long} ${x + 24} ${long - 40}C${x + 16} 100 ${x + 10} 96 ${x} 90`;
  }
  // The runs are clipped to the dripping shape. The line takes just the curves, from the first C
  // on with a new starting point, so none is drawn along the top or the sides, where the sheet
  // goes on.
  return {
    width: SHEET.width,
    height: SHEET.edge,
    detail: 0.5,
    content: `<clipPath id="edge"><path d="${edge}Z"/></clipPath><g clip-path="url(#edge)">${drawRuns(SHEET.edge)}</g>${stroked(edge.slice(edge.indexOf('C')).replace(/^C/, 'M1280 90C'), DEEP, 7)}`,
  };
}

export const SLIME_SPRITES = {
  ...BLOB_POSES,
  splashWide: drawScreenSplash(6, 3),
  splashLong: drawScreenSplash(5, 11),
  slimeRuns: { width: SHEET.width, height: 8, detail: 0.5, content: drawRuns(8) },
  slimeEdge: drawSheetEdge(),
} satisfies Record<string, Drawing>;

const splash = (sprite: 'splashWide' | 'splashLong', mirror = false): Picture => ({
  size: [420, 360],
  animations: { 0: { frames: [[{ sprite, x: 0, y: 0, mirror }]] } },
});

/**
 * Stretches the sprite of 8 px to any height. That does no harm, because the runs have no detail
 * from top to bottom.
 */
const runs = (y: number, height: number, opacity = 1) => ({
  sprite: 'slimeRuns',
  x: 0,
  y,
  width: SHEET.width,
  height,
  opacity,
});
const sheet = (frame: Placement[]): Picture => ({
  size: [SHEET.width, 720],
  animations: { 0: { frames: [frame] } },
});

/** Ends in drips. */
const LOWER_SHEET = sheet([runs(0, 720 - SHEET.edge), { sprite: 'slimeEdge', x: 0, y: 720 - SHEET.edge }]);
/** Begins thin, so that what follows it is the clear picture and no line. */
const THIN = { strips: 20, height: 18 };
/**
 * Twenty strips of 18 px cover the upper 360 px, with opacity rising from 1/21 to 20/21; below
 * them the sheet is solid. The strips touch but do not overlap, as an overlap would show as a
 * darker band.
 */
const UPPER_SHEET = sheet([
  ...Array.from({ length: THIN.strips }, (_, i) =>
    runs(i * THIN.height, THIN.height, (i + 1) / (THIN.strips + 1)),
  ),
  runs(THIN.strips * THIN.height, 720 - THIN.strips * THIN.height),
]);

/**
 * Two drawings make four splashes by mirroring. Each sheet is one object under two names, so a
 * change to it shows under both.
 */
export const SLIME_ON_SCREEN: Record<string, Picture> = {
  SLIMEGUI1: splash('splashWide'),
  SLIMEGUI2: splash('splashLong'),
  SLIMEGUI4: splash('splashWide', true),
  SLIMEGUI5: splash('splashLong', true),
  SLIMEGUI3: LOWER_SHEET,
  COLATAVERDE: UPPER_SHEET,
  SLIMEGUI6: LOWER_SHEET,
  COLATAVERDE2: UPPER_SHEET,
};
