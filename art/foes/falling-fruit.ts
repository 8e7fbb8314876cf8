// What falls from the restroom's ceiling: rotten fruits that rattle before, and pods that burst.
import { lightOf, MONSTER_LINE, mix, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, furniture, glow, inked, placed, stroked } from '../core/drawing.ts';
import { lerp, randomFrom, round, sine } from '../core/geometry.ts';
import { cycle, motion, type Picture, type Piece } from '../core/picture.ts';
import { drawLeaf } from '../nature/foliage.ts';

const RED = '#c8404a';
const DANGER = '#ff5340';

/**
 * Ends at 0,0, the point from which the fruit hangs and around which it turns. Placed at 30,14 it
 * starts at y -20, above the box.
 */
const STALK = 'M0 -34C-4 -24 4 -14 0 0';
const drawStalk = (path = STALK): string => stroked(path, MONSTER_LINE, 8) + stroked(path, '#5f8f48', 4);

/** Dry seeds in rings, like the tail of a snake. `spread` lets them fly apart. */
const drawRattle = (spread = 0): string =>
  [0, 1, 2, 3]
    .map((i) => {
      // The rings get narrower downwards: half widths of 9, 7.3, 5.6 and 3.9.
      const half = 9 - i * 1.7;
      // Neighbouring rings move in opposite directions, 4 at a spread of 1. A negative spread
      // swaps the sides, and 0 leaves them in line.
      const shift = spread * (i % 2 ? 4 : -4);
      return placed(
        shift,
        47 + i * 6.4,
        furniture(`M${-half} 0L${half} 0L${half - 1.5} 6L${1.5 - half} 6Z`, '#e2bd78', 1.8),
      );
    })
    .join('');

/** Hangs from 0,0. */
function drawFruit(spread = 0, colour = RED): string {
  // The rattle is painted first: its top ring starts at 47 while the body reaches down to 49, so
  // the joint is hidden.
  return (
    drawRattle(spread) +
    inked(
      'M0 -2C19 -6 29 8 26 24C23 40 12 49 0 49C-12 49 -23 40 -26 24C-29 8 -19 -6 0 -2Z',
      colour,
      3,
      MONSTER_LINE,
    ) +
    filled('M0 -2C-19 -6 -29 8 -26 24C-23 40 -12 49 -4 49C-19 34 -19 12 0 -2Z', shadowOf(colour, 0.4)) +
    ellipse(12, 12, 5, 7, lightOf(colour, 0.55)) +
    circle(4, 32, 4.4, '#6d2438') +
    circle(-9, 22, 3, '#6d2438') +
    placed(0, 0, drawLeaf(22, 7, -66, '#5f8f48') + drawLeaf(22, 7, 62, '#6fa34f'))
  );
}

/** Short arcs at both sides, in the colour of danger: it shakes. */
const drawShaking = (strength: number): string =>
  [-1, 1]
    .map((side) =>
      stroked(
        `M${side * 38} 6Q${side * 46} 22 ${side * 38} 38M${side * 50} 0Q${side * 62} 22 ${side * 50} 44`,
        DANGER,
        5,
        strength,
      ),
    )
    .join('');

/** The fruit swings from its stalk. */
function drawRattling(phase: number, fruit: (spread: number) => string): string {
  const swing = sine(phase);
  // Strongest at the ends of the swing, but never below 0.55, so the warning does not flicker out
  // in the middle.
  const strength = 0.55 + 0.45 * Math.abs(swing);
  // The stalk and the arcs stay outside the turned group. The swing goes in twice, as the turn of
  // the fruit and as the spread of its seeds.
  return placed(
    30,
    14,
    drawStalk() + placed(0, 0, fruit(swing), { turn: swing * 15, scale: 1.08 }) + drawShaking(strength),
  );
}

/**
 * Hanging, rattling, and the bare stalk. The last one uses a shorter path that ends at 1,-8, with
 * a pale ellipse for the torn end.
 */
export const FRUIT: Picture = {
  size: [60, 80],
  animations: {
    0: { frames: [placed(30, 14, drawStalk() + drawFruit())] },
    1: cycle(4, 0.24, (phase) => drawRattling(phase + 0.12, drawFruit)),
    2: { frames: [placed(30, 14, drawStalk('M0 -34C-4 -24 5 -18 1 -8') + ellipse(1, -6, 5, 3, '#cfe6a0'))] },
  },
  margin: 40,
};

/** Juice behind it, and no time left. */
const drawFallingFruit = (wobble: number): string => {
  // The middle streak reaches up to -52 and the outer ones to -38. Their upper ends lean by 3 with
  // the wobble and draw together to 0.8 of the distance.
  const trail = [-14, 0, 14].map((x, i) =>
    stroked(
      `M${30 + x} ${-6 + i * 3}L${30 + x * 0.8 + wobble * 3} ${-52 + Math.abs(x)}`,
      mix(RED, '#ffd0b0', 0.3),
      6 - i,
      0.8,
    ),
  );
  return trail.join('') + placed(30, 14, drawFruit(wobble), { turn: wobble * 8 });
};

/** What is left of it after a hard head: two halves and seeds. */
const drawBroken = (turn: number): string =>
  [-1, 1]
    .map((side) =>
      placed(
        30 + side * 24,
        36,
        inked('M-20 -14C-16 10 16 10 20 -14Z', RED, 3, MONSTER_LINE) +
          ellipse(0, -14, 20, 6, '#ffd0b0', 1) +
          circle(-6, -14, 2.4, '#6d2438') +
          circle(7, -13, 2.4, '#6d2438'),
        { turn: side * (58 + turn * 14) },
      ),
    )
    .join('') +
  [
    [-40, -4],
    [-14, -22],
    [16, -26],
    [44, -8],
    [0, 2],
  ]
    .map(([x, y]) => circle(30 + x, 20 + y + turn * 4, 5, mix(RED, '#ffd0b0', 0.3), MONSTER_LINE, 1.8))
    .join('');

/** Pulp on the floor: a crown of splashes that sinks into a puddle. */
function drawBurst(share: number, colour: string, width: number): string {
  // Made anew from the same number in every call, so that a splash keeps its own jitter from frame
  // to frame. Each splash draws twice, first for height and then for radius; one more call in
  // between would change all that follow.
  const random = randomFrom(7);
  // Starts at about 24, since the sine is entered at 0.15 of its half wave, peaks at 52 near a
  // share of 0.41 and is flat at 1.
  const height = 52 * Math.sin(Math.PI * Math.min(1, share * 0.85 + 0.15));
  // Grows from 0.3 to 0.5 of the width, so the finished puddle is exactly `width` wide: 120 ends
  // with a half of 60.
  const half = width * lerp(0.3, 0.5, share);
  const splashes = Array.from({ length: 9 }, (_, i) => {
    const side = i / 4 - 1;
    // Splashes fly highest in the middle, at 1.2 times the crown, and lowest at the ends, at 0.2
    // times. The random part does not shrink with the height, so a few drops still lie above the
    // flat puddle.
    const [x, y] = [side * half * 1.05, -height * (1.2 - Math.abs(side)) - random() * 12];
    return circle(
      round(x),
      round(y),
      round((7 - share * 3) * (0.7 + random() * 0.6)),
      colour,
      MONSTER_LINE,
      2,
    );
  });
  // Base corners lie at y 0 and the peaks scale with the height. When that reaches 0, the shallow
  // curve below the floor line remains, 6 deep in the middle, and this is the puddle.
  const crown = `M${-half} 0Q${-half * 0.86} ${-height * 0.5} ${-half * 0.74} ${-height * 0.72}L${-half * 0.5} ${-height * 0.2}
    L${-half * 0.3} ${-height}L0 ${-height * 0.3}L${half * 0.34} ${-height * 0.92}L${half * 0.52} ${-height * 0.24}
    L${half * 0.8} ${-height * 0.7}Q${half * 0.9} ${-height * 0.3} ${half} 0Q0 12 ${-half} 0Z`;
  return (
    inked(crown, colour, 2.6, MONSTER_LINE) +
    ellipse(half * 0.2, 1, half * 0.5, 3.4, lightOf(colour, 0.5), 0.8) +
    splashes.join('')
  );
}

/**
 * Falling, bursting and broken. The two-frame cycles flip between -1 and 1, so the fruit shakes
 * without a frame at rest. The burst is 120 wide around x 30 and therefore reaches 30 beyond the
 * box on both sides.
 */
export const SHOT: Picture = {
  size: [60, 80],
  animations: {
    0: cycle(2, 0.16, (_, i) => drawFallingFruit(i ? 1 : -1)),
    1: motion(4, 0.35, (share) => placed(30, 64, drawBurst(share, RED, 120))),
    2: cycle(2, 0.16, (_, i) => drawBroken(i ? 1 : -1)),
  },
  margin: 60,
};

/** The sap of a plant that has been cut stays on the floor, with the thorn that it has cost. */
export const SAP: Picture = {
  size: [60, 30],
  animations: {
    0: motion(4, 0.35, (share) =>
      placed(
        30,
        16,
        drawBurst(share, '#7fc23f', 84) +
          (share === 1 ? inked('M-16 -3L14 -13L8 1Z', '#f2dcae', 2.2, MONSTER_LINE) : ''),
      ),
    ),
  },
  margin: 60,
};

// The dark fruit that looks like what it is

const IRON = '#4a4560';

/**
 * Hangs from 0,0 like the fruit. The cap comes first, so the round body covers its lower edge.
 */
function drawBomb(): string {
  return (
    inked('M-8 -4L8 -4L9 6L-9 6Z', '#8a7fa0', 2.4, MONSTER_LINE) +
    inked(
      'M0 3C20 3 30 16 30 31C30 48 17 60 0 60C-17 60 -30 48 -30 31C-30 16 -20 3 0 3Z',
      IRON,
      3,
      MONSTER_LINE,
    ) +
    filled('M0 3C-20 3 -30 16 -30 31C-30 48 -17 60 -5 60C-20 46 -20 18 0 3Z', shadowOf(IRON, 0.45)) +
    ellipse(13, 19, 5, 7, lightOf(IRON, 0.5)) +
    stroked('M-14 40L-6 34L0 42L8 33L15 40', '#e58a3a', 3.4)
  );
}

/**
 * Four points at `size`, with notches at 0.24 of it between them: a size of 10 has its notches at
 * 2.4,2.4.
 */
const drawSpark = (size: number): string =>
  filled(
    `M0 ${-size}L${size * 0.24} ${-size * 0.24}L${size} 0L${size * 0.24} ${size * 0.24}L0 ${size}L${-size * 0.24} ${size * 0.24}L${-size} 0L${-size * 0.24} ${-size * 0.24}Z`,
    '#ffe08a',
  ) + circle(0, 0, size * 0.3, '#ffffff');

/** Its stalk is a fuse, and somebody has lit it. */
const drawHangingBomb = (phase?: number): string => {
  const fuse = 'M0 -36C8 -26 -8 -14 0 -3';
  const line = stroked(fuse, MONSTER_LINE, 8) + stroked(fuse, '#d9b070', 4.4);
  // Tests for undefined and not for a falsy value, because 0 is a valid phase and must still give
  // the lit fuse.
  if (phase === undefined) return placed(30, 14, line + drawBomb());
  const swing = sine(phase);
  // The fuse hangs still while the bomb turns below it. The spark pulses between 6 and 16 with the
  // swing and spins with the phase.
  return placed(
    30,
    14,
    line +
      placed(0, 0, drawBomb(), { turn: swing * 13, scale: 1.06 }) +
      drawShaking(0.9) +
      placed(4, -22, drawSpark(11 + 5 * swing), { turn: phase * 90 }),
  );
};

export const BOMB_FRUIT: Picture = {
  size: [60, 80],
  animations: {
    0: { frames: [drawHangingBomb()] },
    1: cycle(4, 0.24, (phase) => drawHangingBomb(phase + 0.12)),
  },
  margin: 40,
};

// The pods

const PURPLE = '#8a4f86';

/** It hangs from the ceiling by a thread, and its seam glows. */
function drawPod(ripeness: number, wobble = 0): string {
  const seam = mix('#f0a83c', '#fff0a0', ripeness);
  // The gradient is defined in the same string that refers to it by the id `pod`. The glow has the
  // ripeness as its opacity, and it stays outside the group that wobbles.
  return (
    `<defs>${glow('pod', [
      [0, '#ff7a3a', 0.8],
      [0.5, '#ff5340', 0.35],
      [1, '#ff5340', 0],
    ])}</defs>` +
    ellipse(0, 0, 66, 66, 'url(#pod)', ripeness) +
    placed(
      0,
      0,
      inked(
        'M0 -44C22 -34 34 -10 30 12C26 34 12 44 0 46C-12 44 -26 34 -30 12C-34 -10 -22 -34 0 -44Z',
        PURPLE,
        3,
        MONSTER_LINE,
      ) +
        filled(
          'M0 -44C-22 -34 -34 -10 -30 12C-26 34 -12 44 -4 45C-18 26 -20 -14 0 -44Z',
          shadowOf(PURPLE, 0.42),
        ) +
        stroked('M2 -42C12 -20 12 18 1 44', MONSTER_LINE, 12) +
        stroked('M2 -42C12 -20 12 18 1 44', seam, 6.5) +
        [-22, -2, 18].map((y) => stroked(`M2 ${y}L18 ${y + 3}`, MONSTER_LINE, 3)).join('') +
        placed(0, -42, drawLeaf(20, 7, -60, '#5f8f48') + drawLeaf(20, 7, 60, '#6fa34f')),
      { turn: wobble * 9 },
    )
  );
}

/** Where it will come down, seen from the place where it grows: 480 px lower. */
const drawTarget = (share: number): Piece[] => {
  // Ends at 180, the full width of the explosion, so the mark tells how far the burst will reach.
  // Both sprites are centred on 40,482 at every width, and the glow stands out by 20 at each end.
  const width = lerp(90, 180, share);
  return [
    {
      sprite: 'glow',
      x: 40 - width / 2 - 20,
      y: 462,
      width: width + 40,
      height: 40,
      tint: '#ff4a38',
      opacity: 0.85,
    },
    {
      sprite: 'landing',
      x: 40 - width / 2,
      y: 482 - width * 0.09,
      width,
      height: width * 0.18,
      opacity: 0.9,
    },
  ];
};

/**
 * The key is the name that `drawTarget` asks for. Its 120 x 22 is close to the ratio of 0.18 used
 * there, so the rings are hardly distorted when they are stretched.
 */
export const FRUIT_SPRITES = {
  landing: {
    width: 120,
    height: 22,
    detail: 1,
    content:
      ellipse(60, 11, 58, 9.6, '#2a1020', 0.55) +
      ellipse(60, 11, 40, 6, '#ff5340', 0.8) +
      ellipse(60, 11, 20, 3, '#ffe0b0'),
  },
};

/**
 * The centre moves down as the scale grows, so the pod stays on its thread: at 0.4 the centre is
 * 20.8 and the tip 3.2, at 1 they are 46 and 2. The thread fades a little as the pod ripens.
 */
const pod = (ripeness: number, scale: number, wobble = 0): string =>
  stroked('M40 -60L40 6', MONSTER_LINE, 6, 1 - ripeness * 0.4) +
  placed(40, 4 + 42 * scale, drawPod(ripeness, wobble), { scale });

/**
 * Ripening, falling and bursting. The fall starts at 40,46, just where the fully grown pod hangs.
 * `drawExplosion` may stand below because function declarations are hoisted; the constants used
 * here have to stay above.
 */
export const POD: Picture = {
  size: [80, 90],
  animations: {
    0: motion(4, 0.7, (share, i) => [...drawTarget(share), pod(share, lerp(0.4, 1, share), i % 2 ? 1 : -1)]),
    1: cycle(2, 0.12, (_, i) => [
      stroked(`M18 ${-8 - i * 6}L20 -64M40 -10L40 -92M62 ${-14 + i * 6}L60 -60`, '#ffd0a0', 6, 0.8) +
        placed(40, 46, drawPod(1, i ? 1 : -1)),
    ]),
    2: motion(5, 0.3, (share) => placed(40, 84, drawExplosion(share))),
  },
  margin: 90,
};

/** 180 px wide: light first, then seeds in all directions. */
function drawExplosion(share: number): string {
  // Reaches its full 90 at two thirds of the time and holds it while the light fades.
  const reach = lerp(46, 90, Math.min(1, share * 1.5));
  // Even points lie on the inner radius and odd ones on the outer, which gives 11 spikes. The
  // remainder varies their length between 0.82 and 1 without chance, so the layers of one frame
  // have matching spikes.
  const star = (inner: number, outer: number) =>
    `${Array.from({ length: 22 }, (_, i) => {
      const radius = i % 2 ? outer * (0.82 + ((i * 7) % 5) * 0.045) : inner;
      const angle = (i / 22) * Math.PI * 2;
      return `${i ? 'L' : 'M'}${round(Math.cos(angle) * radius)} ${round(Math.sin(angle) * radius * 0.8 - 30)}`;
    }).join('')}Z`;
  const seeds = Array.from({ length: 10 }, (_, i) => {
    // Angles between half a circle and a full one have a negative sine, which is up on the screen:
    // the seeds fan out above the floor.
    const angle = Math.PI * (1 + (i + 0.5) / 10);
    return ellipse(Math.cos(angle) * reach, Math.sin(angle) * reach * 0.9 - 6, 6, 4.6, '#3a1a30');
  });
  const fade = share > 0.9 ? 0.22 : share > 0.7 ? 0.6 : 1;
  // Larger stars go under smaller ones. From a share of 0.6 smoke replaces the white core, and the
  // seeds keep their full strength to the end.
  return (
    filled(star(reach * 0.62, reach), DANGER, fade) +
    filled(star(reach * 0.42, reach * 0.72), '#ffb13a', fade) +
    (share < 0.6
      ? filled(star(reach * 0.2, reach * 0.46), '#fffbe0')
      : ellipse(0, -30, reach * 0.4, reach * 0.3, '#7a3f78', 0.7)) +
    seeds.join('')
  );
}
