// The plant at the end of the restrooms: a bulb with a heart in it, lips that spit pods, and a feeler.
import { lightOf, MONSTER_LINE, mix, shadowOf } from '../core/colour.ts';
import { contactShadow, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { lerp, type Point } from '../core/geometry.ts';
import { bezier } from '../core/paths.ts';
import { cycle, motion, type Picture, type Piece } from '../core/picture.ts';
import { drawSawLeaf } from '../nature/saw-leaf.ts';
import { drawVine } from '../nature/vine.ts';
import { drawMaw } from './maw.ts';

/**
 * Draws a bulb and its feeler as SVG, each ending in a picture whose animations are numbered. The
 * bulb is split into whole layers kept as sprites; its living and deflating frames place, stretch
 * and tint them, with a glow between skin and heart. The feeler is drawn afresh for each pose, as
 * a vine along a curve from a fixed root to a tip that carries the mouth. Shapes are joined while
 * the module loads, so a constant must stand above those built from it.
 */
const SKIN = '#a8506a';
const GREEN = '#4f8a45';
const DANGER = '#ff5340';

// The bulb, in a box of 360 x 400

const BELLY = `M54 262C44 176 106 128 186 128C268 128 330 178 322 264C316 344 262 386 188 386
  C112 386 60 346 54 262Z`;

/** Lips at the top, pursed like the mouth of a cannon, with thorns around them. */
function drawMuzzle(pursed: number): string {
  const wide = lerp(58, 72, pursed);
  // One number sets the place, height and slant of each thorn: 80 puts it 57.6 to the right,
  // leaning by 49.6, while 0 leaves it upright in the middle, at the highest point.
  const thorns = [-80, -54, -28, 0, 28, 54, 80].map((turn) =>
    placed(
      176 + turn * 0.72,
      92 - Math.cos(turn / 60) * 8,
      inked('M-8 0L0 -34L8 0Z', '#f2dcae', 2.4, MONSTER_LINE),
      { turn: turn * 0.62 },
    ),
  );
  return (
    inked('M112 162C104 128 120 100 140 88L216 88C236 102 250 130 242 164Z', SKIN, 3, MONSTER_LINE) +
    filled('M112 162C104 128 120 100 140 88L160 88C138 104 134 134 140 163Z', shadowOf(SKIN, 0.4)) +
    thorns.join('') +
    inked(
      `M${178 - wide} 92C${178 - wide * 0.8} ${62 - pursed * 8} ${178 + wide * 0.8} ${62 - pursed * 8} ${178 + wide} 92C${178 + wide * 0.7} 122 ${178 - wide * 0.7} 122 ${178 - wide} 92Z`,
      '#cf2741',
      3,
      MONSTER_LINE,
    ) +
    ellipse(178, 90, wide * 0.62, 9 + pursed * 5, '#2a0a22') +
    ellipse(178, 94, wide * 0.4, 5 + pursed * 3, '#ff8a3a', 0.8) +
    stroked(`M${178 + wide * 0.3} 74Q${178 + wide * 0.7} 76 ${178 + wide * 0.82} 88`, '#ff9a90', 4.5)
  );
}

/**
 * The skin is painted over this and hides where the upper vine starts, at (250, 150). The vines
 * end at (388, 150) and (330, -30); if an end moves, its leaves in BULB_TIPS must move too.
 */
const BULB_BACK =
  placed(188, 392, contactShadow(176)) +
  [-88, -66, 66, 88]
    .map((turn) => placed(188 + turn * 0.9, 372, drawSawLeaf(118, 30, turn, GREEN)))
    .join('') +
  drawVine(bezier([300, 350], [372, 330], [352, 210], [388, 150], 14), {
    radii: [24, 9],
    colour: '#3c6f48',
    thorns: 7,
  }) +
  drawVine(bezier([250, 150], [300, 90], [340, 60], [330, -30], 14), {
    radii: [22, 7],
    colour: GREEN,
    thorns: 6,
  });

const VEINS = `M110 206C128 232 120 262 96 282M120 244C140 256 142 286 130 318M268 196C250 220 262 250 288 262
  M262 236C244 254 250 292 262 318M150 148C152 172 142 186 128 196M232 150C228 172 238 184 250 190M160 372C164 352 176 344 190 342`;

const BULB_TIPS =
  placed(331, -28, drawSawLeaf(58, 15, -34, GREEN) + drawSawLeaf(64, 16, 22, '#6fa84a')) +
  placed(387, 152, drawSawLeaf(46, 13, 24, '#3c6f48') + drawSawLeaf(42, 12, -40, GREEN));

/**
 * The shadow repeats the left edge of BELLY curve for curve, then cuts back inside. Change that
 * side in both paths, or the shadow no longer meets the outline.
 */
const BULB_SKIN =
  inked(BELLY, SKIN, 3.4, MONSTER_LINE) +
  filled(
    `M54 262C44 176 106 128 186 128C116 150 92 206 102 270C110 332 140 372 188 386C112 386 60 346 54 262Z`,
    shadowOf(SKIN, 0.42),
  ) +
  stroked(VEINS, '#7a2f52', 5, 0.7) +
  stroked('M240 146C282 160 304 192 308 232', lightOf(SKIN, 0.5), 7, 0.9);

/**
 * The flat edge at y 392 is the ground line that `drawBulb` squashes towards. Both lip layers
 * include the roots, so swapping the lips leaves them in place.
 */
const ROOTS =
  inked(
    'M40 392C52 360 84 350 108 362L128 350L150 366L178 352L208 368L236 352L262 366C292 350 324 362 338 392Z',
    GREEN,
    3,
    MONSTER_LINE,
  ) +
  filled('M40 392C52 360 84 350 108 362L96 391Z', shadowOf(GREEN, 0.4)) +
  [-40, -8, 26, 58]
    .map((turn, i) => placed(120 + i * 46, 384, drawSawLeaf(54, 15, turn, i % 2 ? GREEN : '#6fa84a')))
    .join('');

/** 150 x 160; it glows through the skin. */
const HEART = placed(
  76,
  98,
  stroked('M-12 -44C-16 -66 -34 -62 -38 -80M14 -46C14 -70 30 -72 28 -90', '#b8323a', 11) +
    filled(
      'M0 58C-70 14 -62 -46 -24 -48C-10 -48 -2 -38 0 -28C4 -40 14 -50 28 -48C64 -42 68 14 0 58Z',
      '#f0603e',
    ) +
    filled('M0 58C-70 14 -62 -46 -24 -48C-42 -30 -36 20 0 58Z', '#a82a3c', 0.8) +
    stroked('M26 -34C38 -30 42 -16 38 -2', '#ffe0b0', 6),
);

const SIZE = { width: 360, height: 400 };
/**
 * Room on each side for vines and leaves that overhang the box, making a layer 552 x 592.
 * `drawBulb` starts at minus this margin to bring the drawing back to 0,0.
 */
const MARGIN = 96;
/** Whole layers of the bulb: they are stretched and tinted, never drawn again. */
const layer = (content: string) => ({
  width: SIZE.width + 2 * MARGIN,
  height: SIZE.height + 2 * MARGIN,
  content: placed(MARGIN, MARGIN, content),
});
export const BOMB_SPRITES = {
  bulb: layer(BULB_BACK + BULB_TIPS + BULB_SKIN),
  lips: layer(drawMuzzle(0) + ROOTS),
  spittingLips: layer(drawMuzzle(1) + ROOTS),
  heart: { width: 150, height: 160, content: HEART },
};

/** `squash` 0 is full of air, 1 has lost nearly half of its height. */
function drawBulb(lips: 'lips' | 'spittingLips', beat: number, squash = 0, tint = '#ffffff'): Piece[] {
  // Squashes towards y 392, which stays put. At `squash` 1 the factor is 0.58: the top of a layer
  // moves from -96 to 392 - 488 * 0.58 = 109, and its height shrinks from 592 to 343. Place and
  // height need the same factor, or the feet leave the ground.
  const flat = (
    sprite: keyof typeof BOMB_SPRITES,
    x: number,
    y: number,
    width: number,
    height: number,
  ): Piece => ({
    sprite,
    x,
    y: 392 - (392 - y) * (1 - squash * 0.42),
    width,
    height: height * (1 - squash * 0.42),
    tint,
  });
  const whole = [-MARGIN, -MARGIN, SIZE.width + 2 * MARGIN, SIZE.height + 2 * MARGIN] as const;
  // The heart's offsets grow with its size, so it swells about (186, 256) and not from its corner.
  const size = 1 + beat * 0.2;
  const shine = 210 + beat * 60;
  // Listed from back to front. The glow bypasses `flat` and stays round; its own shift takes its
  // centre from y 258 to 318, close to the fully squashed heart at 313.
  return [
    flat('bulb', ...whole),
    {
      sprite: 'glow',
      x: 186 - shine / 2,
      y: 258 - shine / 2 + squash * 60,
      width: shine,
      height: shine,
      tint: '#ff8a3a',
      opacity: 0.5 + 0.5 * beat,
    },
    flat('heart', 186 - 76 * size, 256 - 98 * size, 150 * size, 160 * size),
    flat(lips, ...whole),
  ];
}

/** Two thuds and a pause. */
const BEATS = [0.2, 1, 0.35, 0.8, 0.3, 0.1, 0, 0];

/** Dry, open, dark. There is nothing in it but an echo. */
const HUSK =
  placed(188, 392, contactShadow(176)) +
  [-100, -76, 80, 102]
    .map((turn) => placed(188 + turn * 0.9, 384, drawSawLeaf(104, 24, turn, '#8a7a4c')))
    .join('') +
  inked(
    `M52 392C34 330 52 268 96 244L110 270L132 226L152 262L176 214L200 262L226 222L244 268L270 238L286 272
      C326 296 344 346 326 392Z`,
    '#7d5a58',
    3.4,
    MONSTER_LINE,
  ) +
  filled(
    'M78 386C66 340 80 300 112 284L134 268L154 288L176 256L200 288L224 262L246 292L272 274C304 310 312 350 300 386Z',
    '#33202e',
  ) +
  filled('M52 392C34 330 52 268 96 244L104 262C76 286 70 336 84 392Z', shadowOf('#7d5a58', 0.4)) +
  stroked('M120 380C116 350 126 330 140 318M240 382C248 350 236 326 222 314', '#5a4048', 6) +
  placed(180, 386, drawSawLeaf(60, 15, -30, '#8a7a4c') + drawSawLeaf(54, 14, 36, '#9a8a55'));

/** Struck for the last time it loses its air, and its colour. */
const drawDeflating = (share: number, i: number): Piece[] => [
  ...drawBulb('spittingLips', 0, share, ['#ffe0d0', '#f0c8b8', '#cfa898', '#a98878'][i]),
  {
    sprite: 'glow',
    x: 60,
    y: 60 * share - 70,
    width: 240,
    height: 150,
    tint: '#ffe0b0',
    opacity: 0.9 - share * 0.7,
  },
];

/**
 * The lips spit in frames 1 and 3, where BEATS has its two thuds, 1 and 0.8. In animation 1 `map`
 * also passes the index, which picks the tint, so each share needs a colour of its own. That
 * animation ends on the husk, the same frame that animation 2 holds.
 */
export const BOMB_PLANT: Picture = {
  size: [SIZE.width, SIZE.height],
  animations: {
    0: cycle(8, 1.1, (_, i) => drawBulb(i === 1 || i === 3 ? 'spittingLips' : 'lips', BEATS[i])),
    1: { frames: [...[0.1, 0.45, 0.75, 1].map(drawDeflating), HUSK], seconds: 0.8, once: true },
    2: { frames: [HUSK] },
  },
  margin: MARGIN,
};

// The feeler, in a box of 400 x 160 that joins the bulb at its right edge

const ROOT: Point = [412, 96];

/**
 * One pose. `way` holds two control points and then the tip; the curve's other end is ROOT in
 * every pose, so the feeler stays joined to the bulb.
 */
interface Feeler {
  way: [Point, Point, Point];
  /** Turn of the small mouth at its tip. */
  turn: number;
  opening: number;
  /**
   * From 0 to 1: reddens the mouth and sets the opacity of the halo.
   */
  heat?: number;
  tongue?: number;
  colour?: string;
}

/** Leaves over the place where it comes out of the bulb. */
const COLLAR = placed(
  396,
  96,
  drawSawLeaf(66, 17, 42, GREEN) + drawSawLeaf(60, 16, 134, GREEN) + drawSawLeaf(62, 18, 88, '#6fa84a'),
);

function drawFeeler({ way, turn, opening, heat = 0, tongue, colour = GREEN }: Feeler): Piece[] {
  const spine = bezier(ROOT, ...way, 24);
  const [x, y] = way[2];
  // The colour decides whether it lives: with anything but GREEN, even a close shade, the mouth
  // turns dull, heat no longer reddens it and the collar is left off.
  const isAlive = colour === GREEN;
  const mouth = drawMaw({
    id: 'feeler',
    opening,
    tongue,
    paint: (tone) => (isAlive ? mix(tone, DANGER, heat * 0.3) : mix(tone, '#8a7a5a', 0.75)),
  });
  const halo: Piece = {
    sprite: 'glow',
    x: x - 100,
    y: y - 100,
    width: 200,
    height: 200,
    tint: DANGER,
    opacity: heat,
  };
  // The halo lies behind the vine and is skipped at heat 0; the collar comes last, to cover the
  // joint at ROOT.
  return [
    ...(heat ? [halo] : []),
    drawVine(spine, { radii: [27, 15], colour, thorns: 11 }),
    placed(x, y, mouth, { turn, scale: 0.34 }),
    ...(isAlive ? [COLLAR] : []),
  ];
}

/**
 * From `sway` -1 to 1 the tip goes from (254, 20) to (270, 40) and the mouth turns from -34 to
 * -14.
 */
const curled = (sway: number): Piece[] =>
  drawFeeler({
    way: [
      [300, 160 + sway * 6],
      [190, 90 - sway * 10],
      [262 + sway * 8, 30 + sway * 10],
    ],
    turn: -24 + sway * 10,
    opening: 0.18,
  });

/**
 * As `share` goes from 0 to 1 the tip rises from y 10 to -150, well above the box. Heat starts at
 * 0.35, so even the lowest pose has a halo.
 */
const rearing = (share: number): Piece[] =>
  drawFeeler({
    way: [
      [340, lerp(120, 40, share)],
      [lerp(220, 300, share), lerp(20, -170, share)],
      [lerp(230, 176, share), lerp(10, -150, share)],
    ],
    turn: lerp(-20, -48, share),
    opening: lerp(0.3, 1, share),
    heat: lerp(0.35, 1, share),
  });

/** Cut: it bites its lips. */
const wincing = (shake: number): Piece[] =>
  drawFeeler({
    way: [
      [320, 150],
      [300, 10],
      [236 + shake * 12, 62],
    ],
    turn: -30 + shake * 16,
    opening: 0,
  });

const sweeping = (way: [Point, Point, Point], heat: number): Piece[] =>
  drawFeeler({ way, turn: -84, opening: 0.9, heat });
const OVERHEAD = sweeping(
  [
    [300, 0],
    [170, -90],
    [58, 20],
  ],
  0.9,
);
/** Stretched along the floor. */
const FLAT: Feeler['way'] = [
  [300, 150],
  [130, 112],
  [-14, 126],
];
/**
 * Shares its curve with the lying pose, so the vine keeps still when that follows and just the
 * mouth swings round, from -84 to 94.
 */
const ARRIVING = sweeping(FLAT, 0.7);

/** Out of breath: now it can be struck. */
const lying = (breath: number): Piece[] =>
  drawFeeler({
    way: FLAT,
    turn: 94 + breath * 6,
    opening: 0.3 + breath * 0.2,
    tongue: 0.7 + breath * 0.3,
  });
const LYING = [lying(0), lying(1)];

export const SWEEP_SPRITES = {
  sweepTrail: {
    width: 310,
    height: 230,
    detail: 0.5,
    content: placed(
      56,
      128,
      filled('M250 -120C90 -130 -30 -40 -50 96L-8 100C20 0 110 -80 250 -120Z', '#f4ffd8', 0.75) +
        filled('M230 -108C110 -110 0 -30 -30 90L-14 94C20 -4 100 -76 230 -108Z', DANGER, 0.6),
    ),
  },
};
/**
 * Undoes the shift of 56 and 128 inside the sprite, so the trail's path is in the feeler's own
 * coordinates.
 */
const TRAIL: Piece = { sprite: 'sweepTrail', x: -56, y: -128 };
const DUST = stroked('M-62 140L-92 130M-50 154L-80 160M-66 116L-92 100', '#fffde6', 6);

/**
 * The six sways run out and back, so the loop closes without a jump. Rearing rounds its share to
 * one of four entries, and the last two hold the top. In animation 3, 23 frames over 2.3 seconds
 * last 0.1 each, so extra frames need extra seconds; the breath changes every third frame.
 */
export const FEELER: Picture = {
  size: [400, 160],
  animations: {
    0: cycle(6, 1.8, (_, i) => curled([-1, -0.4, 0.5, 1, 0.5, -0.4][i])),
    1: motion(4, 0.8, (share) => rearing([0.3, 0.8, 1, 1][Math.round(share * 3)])),
    2: {
      frames: [
        drawFeeler({
          way: [
            [330, 160],
            [230, 130],
            [120, 142],
          ],
          turn: -84,
          opening: 0.1,
          colour: '#8a7a4c',
        }),
      ],
    },
    // Three frames of 0.1 s, then two seconds of panting.
    3: {
      frames: [
        [TRAIL, ...OVERHEAD],
        [TRAIL, ...ARRIVING],
        [...LYING[0], DUST],
        ...Array.from({ length: 20 }, (_, i) => LYING[Math.floor(i / 3) % 2]),
      ],
      seconds: 2.3,
      once: true,
    },
    4: cycle(2, 0.16, (_, i) => wincing(i ? 1 : -1)),
  },
  margin: 220,
};
