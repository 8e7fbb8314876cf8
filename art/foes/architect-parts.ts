// The Great Architect as the game shows him: body, eye and mouth are pictures of their own, and so is all that he sends.
import { MONSTER_LINE, mix } from '../core/colour.ts';
import { blurred, circle, ellipse, filled, glow, inked, placed, stroked } from '../core/drawing.ts';
import { cosine, lerp, randomFrom, round, sine } from '../core/geometry.ts';
import { cycle, motion, type Picture, still } from '../core/picture.ts';
import type { Placement } from '../core/placement.ts';
import type { Drawing } from '../core/sprite.ts';
import { drawLeaf } from '../nature/foliage.ts';
import {
  ARCHITECT_EYE,
  ARCHITECT_MOUTH,
  drawArchitectCrest,
  drawArchitectEye,
  drawArchitectHead,
  drawArchitectMouth,
  drawArchitectRoots,
  drawVomitWave,
} from './architect.ts';

/**
 * The same canvas that architect.ts draws on; its coordinates are used here unchanged.
 */
const CANVAS: Picture['size'] = [380, 600];
/** Room for the crest above the head and for the nose before it. */
const ROOM = 130;

/**
 * The room is added once, and the content is moved by it, so it lies on the left and on top: 510 x
 * 730 in all. Whoever places a part must start at -ROOM to bring it back onto the canvas.
 */
const part = (content: string): Drawing => ({
  width: CANVAS[0] + ROOM,
  height: CANVAS[1] + ROOM,
  // He fills a quarter of the view and hardly moves.
  detail: 1.1,
  content: placed(ROOM, ROOM, content),
});

/**
 * Each part is drawn once, at sway 0. The movement comes from drawBody, which shifts and stretches
 * these finished drawings, and the keys are the sprite names it may use.
 */
export const ARCHITECT_SPRITES = {
  architectRoots: part(drawArchitectRoots(0)),
  architectCrest: part(drawArchitectCrest(0)),
  architectHead: part(drawArchitectHead()),
} satisfies Record<string, Drawing>;

/**
 * The head breathes by being stretched a little from the wall; the eye and the mouth lie over it and do not move.
 * `forward` is how far it leans into the room, in px.
 */
function drawBody(sway: number, forward = 0): Placement<keyof typeof ARCHITECT_SPRITES>[] {
  const full = { width: CANVAS[0] + ROOM, height: CANVAS[1] + ROOM };
  // Crest and head move left by what they gain in width, so their right edge stays at 380, on the
  // wall. A forward of 4 gives the head 2.4 to 5.6 px.
  const breath = 1.6 * sine(sway) + forward;
  // The crest swings wider than the head and lags behind it by 0.15 of a cycle. Leaning forward
  // counts three times here.
  const wave = 5 * sine(sway - 0.15) + forward * 3;
  // Painted from back to front: the head covers the feet of the crest and the upper ends of the
  // roots.
  return [
    {
      sprite: 'architectCrest',
      x: -ROOM - wave,
      y: -ROOM + 2 * cosine(sway) + forward,
      width: full.width + wave,
      height: full.height,
    },
    { sprite: 'architectRoots', x: -ROOM, y: -ROOM, ...full },
    {
      sprite: 'architectHead',
      x: -ROOM - breath,
      y: -ROOM,
      width: full.width + breath,
      height: full.height + cosine(sway),
    },
  ];
}

/** The eye lies at 1046,230 in the room, the body at 1000,100. */
const EYE_BOX: Picture['size'] = [160, 140];
/**
 * Moves the eye from its place on the head to 80,70, the middle of the box. The 46 and 130 are the
 * differences between the two positions in the room, so they must change along with them.
 */
const inEyeBox = (content: string) => placed(ARCHITECT_EYE[0] - 46, ARCHITECT_EYE[1] - 130, content);

/**
 * One glance for each of the four frames of the open eye. A frame without one would get the
 * default look of drawArchitectEye.
 */
const GLANCES = [
  { x: -0.9, y: 0.4 },
  { x: -0.8, y: 0.6 },
  { x: -0.95, y: 0.5 },
  { x: -0.85, y: 0.3 },
];
/**
 * It goes beneath the eye and is larger than the socket, 118 x 96 against 92 x 70, so what shows
 * is a ring around the lids.
 */
const OPEN_GLOW = `<defs>${glow('openEye', [
  [0, '#ff4f9a', 0.1],
  [0.7, '#ff4f9a', 0.5],
  [1, '#ff4f9a', 0],
])}</defs>${ellipse(0, 0, 118, 96, 'url(#openEye)')}`;

/** Lids close for good; what was behind them leaves as leaves. */
function drawLastEye(share: number): string {
  // A fixed seed, so each leaf keeps its direction and speed through the frames.
  const random = randomFrom(40);
  const leaves = Array.from({ length: 15 }, (_, i) => {
    // Steps of 137.5 degrees spread the leaves evenly however many there are; chance adds up to 20
    // degrees.
    const [turn, speed] = [i * 137.5 + random() * 20, 0.5 + random() * 0.6];
    // The leaves wait until share is about 0.09. The clamp is needed: a negative number to the
    // power of 0.6 would give NaN below.
    const flight = Math.max(0, share * 1.15 - 0.1);
    const angle = (turn * Math.PI) / 180;
    const x = Math.cos(angle) * 130 * flight ** 0.6 * speed;
    // The power of 0.6 makes a leaf start fast and slow down, while the squared term pulls it down
    // more and more, by 77 px at the end.
    const y = Math.sin(angle) * 96 * flight ** 0.6 * speed + 70 * flight * flight;
    const leaf = drawLeaf(38, 12, turn + share * 160, ['#5c9a58', '#8cc06a', '#d98a4a'][i % 3]);
    // Nothing is drawn before the start or at share 1, so the last frame is left without leaves.
    return flight > 0 && share < 1 ? placed(x, y, leaf, { scale: 1 - share * 0.6 }) : '';
  });
  // The flash ends at 0.5, where its opacity is down to 0.05; a little later the formula would
  // turn negative.
  const blow =
    share > 0 && share < 0.5
      ? ellipse(0, 0, 60 + share * 130, 50 + share * 100, '#fff3cf', 0.8 - share * 1.5)
      : '';
  return drawArchitectEye({ sway: 0, eye: 0, hurt: share < 0.4 ? 1 : 0 }) + blow + leaves.join('');
}

/** Puffs that swell as they rise; after one cycle each has taken the place of the next. */
function drawSmoke(phase: number): string {
  const puffs = Array.from({ length: 5 }, (_, i) => {
    // Five puffs share one long rise, and in a cycle each covers a fifth of it. At phase 1 the
    // first has age 0.2, where the second began.
    const age = (phase + i) / 5;
    // Fades in over the first sixth of the rise and is 0 at both ends, so puffs come and go
    // unseen.
    const fade = Math.min(1, age * 6) * (1 - age);
    const x = lerp(96, 44, age) + 12 * sine(age * 1.4 + i * 0.3);
    return ellipse(
      x,
      lerp(122, 8, age),
      14 + age * 24,
      11 + age * 19,
      i % 2 ? '#d8e6b0' : '#b8cc94',
      fade * 0.9,
    );
  });
  return blurred('smoke', 2.4, puffs.join(''));
}

// Faces of those who drank from the orange bottles.

const GHOST = '#efe0f4';
const HOLLOW = '#5a4670';

/**
 * The outline is see-through at 0.7; the features lie on top with an opacity of their own.
 */
const drawFace = (outline: string, features: string): Picture =>
  still(200, 240, filled(outline, GHOST, 0.7) + features, { detail: 0.75, margin: 4 });

const SCREAMING = drawFace(
  'M28 96C24 34 66 4 104 6C156 8 180 50 172 100C168 140 158 226 108 236C62 232 36 160 28 96Z',
  filled(
    'M50 82C56 58 84 60 90 82C86 100 58 102 50 82ZM114 78C120 54 150 56 154 80C150 98 120 98 114 78Z',
    HOLLOW,
    0.85,
  ) +
    filled('M74 138C84 118 126 118 134 140C138 178 126 218 106 218C88 216 72 172 74 138Z', HOLLOW, 0.9) +
    stroked('M46 58C58 42 78 44 88 52M116 50C128 40 148 42 158 56', HOLLOW, 5, 0.6),
);
const SLEEPING = drawFace(
  'M36 108C30 50 62 14 104 14C150 14 176 56 168 112C164 166 140 220 102 224C66 220 42 164 36 108Z',
  stroked('M56 100C66 112 84 112 92 100M116 100C126 112 144 112 152 100', HOLLOW, 7, 0.85) +
    stroked('M82 170C96 164 116 168 126 176', HOLLOW, 6, 0.8) +
    stroked('M104 112C98 130 96 138 106 142', HOLLOW, 4, 0.5) +
    filled('M60 118C64 128 60 134 56 134C52 132 54 124 60 118Z', HOLLOW, 0.5),
);
const STRANGER = drawFace(
  'M18 74C20 26 64 4 102 4C142 4 182 28 184 76C184 128 132 234 102 236C72 234 18 128 18 74Z',
  filled(
    'M36 92C52 62 88 86 92 124C66 130 40 118 36 92ZM166 92C150 62 116 86 112 124C138 130 162 118 166 92Z',
    HOLLOW,
    0.88,
  ) +
    filled('M92 50C98 40 108 40 112 50C108 60 96 60 92 50Z', HOLLOW, 0.8) +
    stroked('M92 192L112 192M98 158L98 164M106 158L106 164', HOLLOW, 5, 0.8),
);

// What falls from above

const drawSeed = (phase: number): string =>
  `<defs>${glow('seed', [
    [0, '#ff7a4a', 0.85],
    [1, '#ff4f6a', 0],
  ])}</defs>` +
  ellipse(30, 32, 42 + 5 * sine(phase), 42 + 5 * sine(phase), 'url(#seed)') +
  placed(
    30,
    32,
    inked('M0 -26C18 -16 22 8 12 20C6 27 -6 27 -12 20C-22 8 -18 -16 0 -26Z', '#8a4a5a', 3, MONSTER_LINE) +
      filled('M0 -26C-10 -10 -12 10 -6 24C-9 23 -11 21 -12 20C-22 8 -18 -16 0 -26Z', '#54304a') +
      stroked(
        'M0 -18C6 -4 6 10 1 20M7 -14C14 -2 14 8 9 16',
        mix('#ffcf6a', '#ff5a4a', 0.5 + 0.5 * sine(phase)),
        3.6,
      ) +
      placed(0, -24, drawLeaf(20, 7, -34, '#6fae4a') + drawLeaf(18, 7, 40, '#6fae4a')),
    { turn: 8 * sine(phase) },
  );

/** Big test tube full of green liquid, 60 x 180, under 0,0. It hangs on a root until that lets go. */
function drawTestTube(tremble: number, hangs = true): string {
  // Open path above, round below: the glass ends at about y 167. The liquid is 2 px narrower on
  // each side, so a rim of glass stays visible.
  const tube = 'M-22 10L22 10L22 146C22 174 -22 174 -22 146Z';
  // They rise from 140 to 64 and start anew below the surface, which lies near 56.
  const bubbles = [0, 1, 2, 3].map((i) =>
    circle(-8 + (i % 3) * 8, 140 - ((tremble + i / 4) % 1) * 76, 4 - (i % 2), '#f0ffc4'),
  );
  // The root is stroked twice, wide and dark, then narrow and coloured, which gives it an outline.
  // It reaches 120 px up, and the margin of the picture leaves room for that.
  const drawing =
    (hangs ? stroked('M0 -120L0 8', MONSTER_LINE, 9) + stroked('M0 -120L0 8', '#8f5a94', 4) : '') +
    inked(tube, '#dff2e4', 3, MONSTER_LINE) +
    filled('M-20 56C-8 50 8 62 20 56L20 146C20 171 -20 171 -20 146Z', '#9fd84a') +
    filled('M-20 56L-9 54L-9 164C-17 160 -20 154 -20 146Z', '#5f9a3c') +
    bubbles.join('') +
    inked('M-28 4L28 4L28 16L-28 16Z', '#c9d3d9', 2.8, MONSTER_LINE) +
    stroked('M13 30L13 132', '#ffffff', 4.5, 0.8);
  // Turned about 0,0, the upper end, so the tube swings like something hung up: 5 degrees each
  // way, twice in a cycle.
  return placed(0, 0, drawing, { turn: 5 * sine(tremble * 2) });
}

/** As it falls, its stopper is gone, and what is in it flies about: so far it reaches. */
function drawSpray(phase: number): string {
  const drops = Array.from({ length: 14 }, (_, i) => {
    // In radians: 14 steps of 0.449 make 6.286, one full circle.
    const angle = i * 0.449 + phase * 0.3;
    // Half a cycle on, each drop changes to the next distance: the first goes from 62 to 96. That
    // makes them seem to fly about.
    const way = [62, 96, 128][(i + Math.round(phase * 2)) % 3];
    const drop = inked(
      'M0 -15C9 -3 8 9 0 10C-8 9 -9 -3 0 -15Z',
      i % 2 ? '#9fd84a' : '#c4f070',
      2.4,
      MONSTER_LINE,
    );
    // The drop is drawn pointing up, so a quarter turn more makes it point away from the middle.
    // Farther ones are smaller: 0.99 at 62, 0.66 at 128.
    const turn = (angle * 180) / Math.PI + 90;
    return placed(Math.cos(angle) * way, 90 + Math.sin(angle) * way, drop, { turn, scale: 1.3 - way / 200 });
  });
  const gas = glow('gas', [
    [0, '#b8f060', 0.5],
    [0.7, '#9fd84a', 0.22],
    [1, '#9fd84a', 0],
  ]);
  return `<defs>${gas}</defs>${ellipse(0, 90, 145, 145, 'url(#gas)')}${drops.join('')}`;
}

function drawExplosion(share: number): string {
  // Twice as many corners as points, alternately at the full radius and at 0.62 of it. With 9
  // points they are 20 degrees apart.
  const star = (radius: number, points: number, turn: number) => {
    const corners = Array.from({ length: points * 2 }, (_, i) => {
      const angle = (i / points) * Math.PI + turn;
      const reach = radius * (i % 2 ? 0.62 : 1);
      return `${round(Math.cos(angle) * reach)} ${round(Math.sin(angle) * reach)}`;
    });
    return `M${corners.join('L')}Z`;
  };
  // Grows from 22 to 70 by share 0.56 and then keeps its size until the fire goes out.
  const size = 22 + 48 * Math.min(1, share * 1.8);
  // Eight steps of 0.785 close the circle. The embers shrink to nothing as they reach 82 px, and
  // the squared term lets them sink.
  const embers = Array.from({ length: 8 }, (_, i) => {
    const angle = i * 0.785 + 0.3;
    const way = 20 + share * 62;
    return circle(
      Math.cos(angle) * way,
      Math.sin(angle) * way + share * share * 14,
      7 * (1 - share),
      '#ff9a4a',
      MONSTER_LINE,
      2,
    );
  });
  const smoke = [0, 1, 2, 3, 4, 5].map((i) => {
    const angle = i * 1.05 + 0.4;
    const way = 16 + 22 * share;
    const puff = (29 - (i % 2) * 6) * (1.15 - share * 0.5);
    return circle(
      Math.cos(angle) * way,
      Math.sin(angle) * way * 0.8 - 16 * share,
      puff,
      i % 2 ? '#8f7a94' : '#a892a8',
    );
  });
  // The fire lasts until 0.7 and the smoke begins at 0.4, so they overlap and no frame between is
  // empty. Outer and middle star turn against each other.
  const fire =
    share < 0.7
      ? inked(star(size, 9, share), '#ff8a3a', 3, MONSTER_LINE) +
        filled(star(size * 0.7, 8, -share), '#ffd45a') +
        filled(star(size * 0.4, 7, 0.3), '#fffbe2')
      : '';
  // Smoke lies behind the fire and appears from under it. Its opacity belongs to the whole group,
  // so overlapping puffs do not show through one another.
  return placed(
    70,
    70,
    (share > 0.4 ? `<g opacity="${round(1.35 - share)}">${smoke.join('')}</g>` : '') + fire + embers.join(''),
  );
}

/**
 * BOSS wraps drawBody so that the frame index of cycle does not arrive as forward. OCCHIO is shut
 * in 0, open in 1 and struck in 2, where it jerks 1.5 px to either side. BOSSBOCCA has the place,
 * turn and scale of the shut mouth in the head, which it has to cover, so these values must agree
 * with architect.ts.
 */
export const ARCHITECT_PICTURES: Record<string, Picture> = {
  BOSS: {
    size: CANVAS,
    animations: {
      0: cycle(8, 3.2, (sway) => drawBody(sway)),
      1: cycle(4, 0.6, (sway) => drawBody(sway, 4)),
    },
  },
  OCCHIO: {
    size: EYE_BOX,
    margin: 60,
    animations: {
      0: { frames: [inEyeBox(drawArchitectEye({ sway: 0, eye: 0 }))] },
      1: cycle(4, 0.8, (phase, i) =>
        inEyeBox(OPEN_GLOW + drawArchitectEye({ sway: 0, eye: 1 - 0.06 * sine(phase), look: GLANCES[i] })),
      ),
      2: cycle(2, 0.3, (_, i) =>
        placed(i * 3 - 1.5, 0, inEyeBox(drawArchitectEye({ sway: 0, eye: 0, hurt: 1 }))),
      ),
    },
  },
  OCCHIOEXPL: {
    size: EYE_BOX,
    detail: 0.75,
    margin: 90,
    animations: { 0: motion(8, 0.8, (share) => inEyeBox(drawLastEye(share))) },
  },
  BOSSBOCCA: {
    size: CANVAS,
    animations: {
      0: motion(4, 0.5, (share) =>
        placed(...ARCHITECT_MOUTH, drawArchitectMouth(0.25 + share * 0.75), { turn: -4, scale: 0.94 }),
      ),
    },
    margin: 40,
  },
  FUMOC5: { size: [160, 140], margin: 30, detail: 0.7, animations: { 0: cycle(6, 1, drawSmoke) } },
  BOSSVOMIT: {
    size: [220, 140],
    margin: 40,
    animations: { 0: cycle(4, 0.48, (roll) => placed(112, 138, drawVomitWave(roll), { scale: 0.96 })) },
  },
  BOSSFACES: SCREAMING,
  BOSSFACES2: SLEEPING,
  BOSSFACES3: STRANGER,
  PROVETTABOSS: {
    size: [60, 180],
    margin: 130,
    animations: {
      0: cycle(4, 0.32, (tremble) => placed(30, 0, drawTestTube(tremble))),
      1: cycle(2, 0.16, (phase) => placed(30, 0, drawSpray(phase) + drawTestTube(0, false))),
    },
  },
  SEED: { size: [60, 60], margin: 22, animations: { 0: cycle(4, 0.4, drawSeed) } },
  EXPLOSION1: { size: [140, 140], margin: 14, animations: { 0: motion(6, 0.5, drawExplosion) } },
};
