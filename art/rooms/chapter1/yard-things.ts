// What lies, stands and sits in the back yard. Lined, two tones, one accent. Origin: top left.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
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
import { cosine, type Point, randomFrom, round, sine } from '../../core/geometry.ts';
import { bezier, ribbon } from '../../core/paths.ts';
import type { Piece } from '../../core/picture.ts';
import { drawFigure, FIGURE_SCALE } from '../../figure/figure.ts';
import { pose } from '../../figure/pose.ts';
import { reachFor } from '../../figure/reach.ts';
import { SITTING } from '../../figure/staff.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { ORANGE_BOTTLE } from './break-room-things.ts';

const STONE = '#9a9db6';
const SLIME = '#86b83f';

/** Where the slime runs: its way down the wall, and how wide it is there. */
const RUNS: { way: [Point, Point, Point, Point]; width: number }[] = [
  {
    way: [
      [60, 58],
      [56, 110],
      [70, 170],
      [60, 262],
    ],
    width: 13,
  },
  {
    way: [
      [42, 56],
      [30, 96],
      [38, 140],
      [30, 196],
    ],
    width: 7,
  },
  {
    way: [
      [78, 56],
      [92, 100],
      [82, 160],
      [94, 232],
    ],
    width: 8.5,
  },
];

/** A pipe that broke, and what has been coming out of it since. */
export function drawSewage(phase: number): Piece[] {
  const iron = '#7a7488';
  // The ribbon takes one width for each of its 14 spine points. The sine lets the stream swell and
  // thin on its way down, and the last two points (i 12 and 13) get 0.3 more, so that it fattens
  // at its foot. The main run, width 13, starts at 10.4 and has about 14.6 at i = 12.
  const runs = RUNS.map(({ way, width }) => {
    const spine = bezier(...way, 14);
    const body = ribbon(
      spine,
      spine.map((_, i) => width * (0.8 + 0.24 * Math.sin(i * 1.3) + (i > 11 ? 0.3 : 0))),
    );
    return furniture(body.outline, SLIME, 2) + filled(body.band(-0.96, -0.3), shadowOf(SLIME, 0.3));
  });
  // Nothing in here depends on the phase, so the string is the same on each call. Later shapes
  // paint over earlier ones: the stain on the wall, the runs, the puddle, and last the pipe with
  // its collar.
  const still =
    filled('M28 40C8 90 14 160 20 240L104 240C112 160 114 90 92 40Z', '#4f6a3a', 0.22) +
    runs.join('') +
    furniture(
      'M-2 284C8 274 44 277 60 270C78 277 112 274 122 284C124 292 96 295 60 295C24 295 -4 292 -2 284Z',
      SLIME,
      2,
    ) +
    filled('M0 286C4 291 30 294 60 294C90 294 116 291 120 286C96 290 24 290 0 286Z', shadowOf(SLIME, 0.3)) +
    ellipse(42, 281, 20, 2, lightOf(SLIME, 0.5), 0.8) +
    furniture('M30 -4L90 -4L88 44L80 36L70 54L58 42L46 58L38 40L30 46Z', iron, 2.2) +
    filled('M31 -3L48 -3L46 54L38 39L31 44Z', shadowOf(iron, 0.34)) +
    stroked('M82 2L81 26', lightOf(iron, 0.4), 3) +
    linedBox(22, 6, 76, 12, lightOf(iron, 0.14), 3) +
    [30, 90].map((x) => circle(x, 12, 2.6, '#4a4658')).join('');
  const drips = RUNS.map(({ way, width }, run) =>
    [0, 0.5]
      .map((delay) => {
        // Two drips per run, half a round apart, and 0.3 between neighbouring runs so that they do
        // not fall in step. The remainder sends a drip back to the top: phase 0.25 on run 1 with
        // delay 0.5 gives 1.05, hence 0.05. The phase must not be negative, or the index below
        // would point before the first point.
        const share = (phase + delay + run * 0.3) % 1;
        // The share stays below 1, so the rounded index lies between 0 and 20 and fits the 21
        // points. With share 0.05 it is point 1, near the top.
        const [x, y] = bezier(...way, 21)[Math.round(share * 20)];
        return ellipse(x + 1, y, width * 0.34, width * 0.9, lightOf(SLIME, 0.55), round(0.95 - share * 0.4));
      })
      .join(''),
  );
  const bubble = (x: number, delay: number) => {
    // Grows from nothing to just under 7, then starts again at nothing, which reads as bursting.
    // The second bubble is half a round off, so the two do not burst together.
    const size = ((phase + delay) % 1) * 7;
    return circle(x, 284, size * 0.8, lightOf(SLIME, 0.4), outlineOf(SLIME), 1.4);
  };
  return [still, ...drips, bubble(26, 0) + bubble(92, 0.5)];
}

/** He has read the sign. The drain's rim is at 48, 62. */
export function drawFrog(phase: number): string {
  // The negative half of the sine is cut to zero: for that stretch he waits at the bottom, then
  // comes up by at most 12.
  const rise = Math.max(0, sine(phase)) * 12;
  const blink = phase > 0.45 && phase < 0.6;
  const green = '#6fae4a';
  const eye = (x: number) =>
    circle(x, -13, 6, green, outlineOf(green), 2) +
    (blink
      ? stroked(`M${x - 4} -13L${x + 4} -13`, '#1b2230', 2)
      : circle(x, -14, 3.6, '#fff8d0') + circle(x, -14, 1.9, '#1b2230'));
  const frog =
    inked('M-20 8C-22 -10 22 -10 20 8Z', green, 2, outlineOf(green)) +
    eye(-10) +
    eye(10) +
    stroked('M-9 -1Q0 4 9 -1', '#2c5a30', 2.2) +
    ellipse(0, 4, 11, 3 + 1.5 * sine(phase * 2), lightOf(green, 0.5));
  // The clip lies on a group around the moving frog, so it stays put while he rises through it.
  // Its lower edge is at y 68 in the middle; his origin rests at 70, below that edge, and reaches
  // 58 at full height. The pale rim comes last and outside the clip, so it passes in front of him.
  return (
    `<clipPath id="d"><path d="M0 0L96 0L96 62C80 70 16 70 0 62Z"/></clipPath>` +
    `<g clip-path="url(#d)">${placed(48, 70 - rise, frog, { scale: 1.05 })}</g>` +
    stroked('M14 64Q48 74 82 64', '#b3b9c8', 4)
  );
}

/** The yard's own sign about clean hands, and the drain below it. */
export function drawYardSign(): string {
  const rust = '#8f7f84';
  // The drain is three ellipses on one centre, each smaller than the one before. What the next one
  // leaves uncovered becomes the outline and the metal ring, so their order matters.
  return (
    linedBox(36, 4, 68, 66, rust, 5) +
    box(38, 6, 14, 62, shadowOf(rust, 0.3), { radius: 3 }) +
    filled('M54 18L72 18C80 18 82 22 82 28L74 28C74 26 72 25 68 25L54 25Z', '#e3dfe4') +
    stroked('M50 50L84 48M50 57L80 57', '#e3dfe4', 5) +
    stroked('M48 48L60 38L72 40', '#e3dfe4', 4.5) +
    filled('M88 70L92 40L104 52L104 70Z', '#a5603f', 0.5) +
    ellipse(70, 262, 48, 11, outlineOf('#8f96a8')) +
    ellipse(70, 262, 45, 8.6, '#8f96a8') +
    ellipse(70, 262, 34, 6, '#1c2238')
  );
}

/** Thin, grey, and of better family than anybody here. Looks to the left. */
export function drawCat(phase: number): string {
  const grey = '#8f94a8';
  const breath = 0.5 + 0.5 * sine(phase);
  const swing = sine(phase);
  // The root and the first control point are fixed; the other two carry the swing, by 5 and, at
  // the tip, by 12. The tail therefore sways at its end and stays attached to the body.
  const tail = bezier([88, 96], [116, 98], [118 + 5 * swing, 70], [104 + 12 * swing, 52], 12);
  const tailShape = ribbon(
    tail,
    tail.map((_, i) => 5.2 - i * 0.14),
  );
  // Twitching (0.6 to 0.8) and sleeping (0.3 to 0.5) are separate windows of the phase, so the
  // ears move only while the eyes are open.
  const isTwitching = phase > 0.6 && phase < 0.8;
  const ear = (x: number, turn: number) =>
    placed(x, 22, furniture('M-7 4L-3 -15L9 2Z', grey, 2) + filled('M-3 2L-1 -9L5 1Z', '#e0a0a4'), { turn });
  const isAsleep = phase > 0.3 && phase < 0.5;
  const eye = (x: number) =>
    isAsleep
      ? stroked(`M${x - 4} 32Q${x} 35 ${x + 4} 32`, '#1b2230', 2)
      : filled(`M${x - 5} 32Q${x} 26 ${x + 5} 31Q${x} 36 ${x - 5} 32Z`, '#e8d45a') +
        box(x - 1, 29, 2.2, 5.5, '#1b2230', { radius: 1 });
  // Painted from back to front: the tail behind the body, the ears before the head so that it
  // hides their roots, the face last. Breath shifts a single control point of the back, so the
  // feet stand still.
  return (
    placed(64, 104, contactShadow(42)) +
    furniture(tailShape.outline, grey, 2) +
    furniture(
      `M40 46C34 62 40 82 38 103L62 104C64 98 66 96 70 104L94 103C100 84 ${86 - breath} 62 66 48Z`,
      grey,
      2.2,
    ) +
    filled('M66 50C84 62 98 84 93 102L76 103C84 86 78 66 62 54Z', shadowOf(grey, 0.3)) +
    stroked('M66 68Q72 72 70 79M72 66Q79 71 77 80M78 67Q84 73 83 81', shadowOf(grey, 0.4), 1.8) +
    filled('M41 52C38 64 42 74 46 76C50 70 52 60 50 52Z', '#e9e6ea') +
    stroked('M51 76C52 88 50 96 50 102', shadowOf(grey, 0.45), 2) +
    ear(34, isTwitching ? -26 : -12) +
    ear(56, isTwitching ? 20 : 12) +
    furniture('M26 32C26 18 36 14 46 14C58 14 66 22 65 34C64 46 54 52 44 52C32 52 26 44 26 32Z', grey, 2.2) +
    filled('M65 34C64 46 54 52 44 52C56 46 60 36 56 17C62 20 66 26 65 34Z', shadowOf(grey, 0.28)) +
    eye(36) +
    eye(50) +
    filled('M40 38L46 38L43 42Z', '#d98a90') +
    stroked('M43 42L43 45M43 45Q39 48 36 46M43 45Q47 48 50 46', '#3a3448', 1.8) +
    stroked('M30 42L16 39M30 45L17 47M58 42L71 38M58 45L71 46', '#eef0f6', 1.4, 0.9)
  );
}

/** A tied garbage bag on 0,0. */
export function drawBag(width: number, height: number, colour: string, lean = 0): string {
  // w is half the width, h the full height, and y goes negative upwards because the bag stands on
  // its origin. drawBag(96, 92) has w = 48: the base runs from about -41 to 41, the neck lies near
  // y -77 and the two ears of the knot reach -92. Line widths do not scale with the bag.
  const [w, h] = [width / 2, height];
  return placed(
    0,
    0,
    furniture(
      `M${-w * 0.86} 0C${-w * 1.1} ${-h * 0.3} ${-w * 0.96} ${-h * 0.66} ${-w * 0.24} ${-h * 0.84}L${-w * 0.3} ${-h}
      L${-w * 0.04} ${-h * 0.93}L${w * 0.22} ${-h}L${w * 0.16} ${-h * 0.84}C${w * 0.94} ${-h * 0.68} ${w * 1.1} ${-h * 0.3} ${w * 0.86} 0Z`,
      colour,
      2.2,
    ) +
      filled(
        `M${-w * 0.85} -1C${-w * 1.08} ${-h * 0.3} ${-w * 0.94} ${-h * 0.64} ${-w * 0.26} ${-h * 0.82}
        C${-w * 0.6} ${-h * 0.5} ${-w * 0.6} ${-h * 0.2} ${-w * 0.4} -1Z`,
        shadowOf(colour, 0.4),
      ) +
      stroked(
        `M${w * 0.1} ${-h * 0.8}C${w * 0.3} ${-h * 0.6} ${w * 0.3} ${-h * 0.4} ${w * 0.2} ${-h * 0.22}M${-w * 0.1} ${-h * 0.78}L${-w * 0.2} ${-h * 0.56}`,
        shadowOf(colour, 0.4),
        2.2,
      ) +
      stroked(
        `M${w * 0.56} ${-h * 0.6}C${w * 0.76} ${-h * 0.46} ${w * 0.8} ${-h * 0.3} ${w * 0.76} ${-h * 0.18}`,
        lightOf(colour, 0.5),
        3.4,
        0.9,
      ) +
      stroked(`M${-w * 0.24} ${-h * 0.85}L${w * 0.18} ${-h * 0.85}`, '#f2c53a', 4),
    { turn: lean },
  );
}

/**
 * The heap and the blanket pick from this by index, so changing the order recolours both.
 */
const BAGS = ['#59648c', '#5f7f7c', '#7a6488', '#4f5f84'];

/** High, soft, and warmer than it should be. */
export function drawGarbageHeap(): string {
  // Three rows of bags from back to front, standing near y 100, 155 and 215, so that a nearer row
  // covers the feet of the one behind. A bottle's place in the chain decides what may cover it:
  // the first goes in before the middle row, the last two lie on top of all the bags.
  return (
    placed(130, 214, contactShadow(136)) +
    placed(96, 96, drawBag(96, 92, BAGS[1], -6)) +
    placed(170, 104, drawBag(100, 84, BAGS[2], 8)) +
    placed(130, 60, ORANGE_BOTTLE, { turn: 16 }) +
    placed(58, 152, drawBag(110, 98, BAGS[0], -4)) +
    placed(130, 150, drawBag(118, 96, BAGS[3])) +
    placed(208, 158, drawBag(104, 94, BAGS[1], 6)) +
    placed(94, 74, ORANGE_BOTTLE, { turn: -34 }) +
    placed(176, 88, ORANGE_BOTTLE, { turn: 62 }) +
    placed(46, 214, drawBag(104, 96, BAGS[2], -3)) +
    placed(126, 216, drawBag(120, 92, BAGS[0], 2)) +
    placed(216, 214, drawBag(96, 88, BAGS[3], 4)) +
    placed(86, 134, ORANGE_BOTTLE, { turn: -70 }) +
    placed(170, 214, ORANGE_BOTTLE, { turn: 84 })
  );
}

/**
 * Drawn around its own middle, 34 by 22, so that the doctor and the flash can both tilt it on the
 * spot.
 */
const CARD =
  furniture('M-17 -11L17 -11L17 11L-17 11Z', '#3f8fd8', 2.2) +
  filled('M-16 3L16 3L16 10L-16 10Z', '#2a5ea6') +
  box(-13, -7, 9, 8, '#f6d98a', { radius: 1.5 }) +
  stroked('M0 -6L12 -6M0 -1L8 -1', '#dff0ff', 2);

/** Bags that lie over his legs. */
const BLANKET =
  placed(48, 178, drawBag(96, 62, BAGS[2], -4)) +
  placed(118, 180, drawBag(92, 66, BAGS[0], 5)) +
  placed(84, 182, drawBag(70, 44, BAGS[1]));

/** Only a shoe and a sleeve. One has to know that garbage seldom wears either. From time to time the hand beckons. */
export function drawHiddenDoctor(phase: number): Piece[] {
  // The hand rests for the first half of the phase. In the second it swings up to 13 either way
  // around its resting turn of -62, so between -75 and -49.
  const beckons = phase < 0.5 ? 0 : 13 * sine(phase * 4);
  const white = '#f3f1e8';
  const sleeve =
    furniture('M-26 -8L8 -11L10 12L-26 12Z', white, 2.4) +
    filled('M-25 2L9 1L9 11L-25 11Z', '#b9c3cf') +
    furniture(
      'M-26 -7C-38 -12 -50 -6 -52 2C-52 6 -46 6 -42 3C-48 8 -50 14 -45 15C-42 15 -40 10 -36 8C-40 14 -38 19 -34 17C-30 14 -28 12 -25 10Z',
      '#e3b294',
      2.2,
    ) +
    ellipse(-4, 4, 7, 4, '#b98a5a', 0.7);
  const shoe =
    furniture('M-12 26L-11 0L11 0L12 26Z', '#6d6a72', 2.4) +
    furniture('M-14 2C-16 -14 -10 -30 2 -32C14 -32 16 -16 14 2Z', '#6d4a5e', 2.4) +
    furniture('M-14 -2C-17 -16 -12 -33 0 -35C4 -35 6 -33 4 -32C-6 -29 -10 -14 -9 0Z', '#f0e6d0', 1.8);
  // The sleeve is the one piece here that follows the phase. In the other, the bags must come
  // after the shoe, because the trouser leg simply stops at its lower end and they hide that.
  return [
    placed(134, 106, sleeve, { mirror: true, turn: -62 + beckons }),
    placed(82, 128, shoe, { turn: -14 }) + BLANKET,
  ];
}

/** Dr Zirevu, sunk into the bags: he speaks, holds out his card, and sleeps. */
export function drawDoctor(phase: number, does: 'speaks' | 'holdsCard' | 'sleeps'): Piece[] {
  const holdsCard = does === 'holdsCard';
  const isAwake = does !== 'sleeps';
  const breath = 0.5 - 0.5 * cosine(phase);
  // Zero in sleep stills the head. Awake, the same value also reaches the outstretched hand and
  // the card, so they shake together.
  const tremble = isAwake ? 1.6 * sine(phase * 2) : 0;
  // Waking or sleeping decides the posture. Speaking and holding the card share one pose and one
  // face, so the mouth is open for the first half of the phase in both. Asleep, the breath takes
  // the lean from -26 to -24.5.
  const body = pose(
    {
      lean: isAwake ? -16 + breath : -26 + 1.5 * breath,
      bend: -2 - breath,
      head: isAwake ? 10 + tremble : 24 + breath,
      farArm: { upper: 10, fore: 46, hand: 'rest' },
      nearArm: { upper: 2, fore: 40, hand: 'rest' },
      face: {
        eyes: isAwake ? (phase > 0.7 ? 0.3 : 0.75) : 0,
        look: { x: 1, y: -0.2 },
        brow: { tilt: -14, raise: isAwake ? 4 : 1 },
        mouth: isAwake ? (phase < 0.5 ? 'o' : 'frown') : 'flat',
        sweat: isAwake ? 1 : 0,
      },
    },
    SITTING,
  );
  // Keeps the seated pose and sends the far arm to a target given in the figure's coordinates,
  // before the mirroring and scaling below. The card has its own place in the picture, so a new
  // target here needs a new place there.
  const figure = holdsCard ? reachFor(body, 'far', [62, -146 + tremble], 'fist') : body;
  // Starting from the same number on each call puts the crumbs in the same spots from frame to
  // frame. Just the breath moves them, by up to 1.
  const random = randomFrom(3);
  const crumbs = Array.from({ length: 6 }, () =>
    circle(round(98 + random() * 18), round(58 + random() * 12 + breath), 1.5, '#c98a4a'),
  );
  const stains = [
    [102, 100, 6],
    [94, 114, 5],
  ].map(([x, y, r]) => ellipse(x, y + breath, r, r * 0.7, '#a9703f', 0.55));
  const man = placed(94, 180, drawFigure(figure, { costume: 'zirevu', shadow: false }), {
    mirror: true,
    scale: 0.92 / FIGURE_SCALE,
  });
  const card = holdsCard ? placed(42, 34 + tremble, CARD, { turn: -16 + tremble * 2 }) : '';
  // The card goes on last, in front of stains and crumbs. The crumbs vanish when he sleeps, the
  // stains stay. BLANKET is the same string the hidden doctor uses, so the bags look alike in
  // both.
  return [man + stains.join('') + (isAwake ? crumbs.join('') : '') + card, BLANKET];
}

/** The card changes hands: a glint runs over it. */
export function drawCardFlash(share: number): string {
  // At share 0 this is 26 * sin(0.08 * PI), about 6.5; it peaks near share 0.38 and is gone from
  // about 0.84 on. Math.min holds it there: beyond 1 the sine turns negative, and a negative size
  // would draw the star a second time.
  const size = 26 * Math.sin(Math.PI * Math.min(1, share * 1.1 + 0.08));
  const star = `M0 ${-size}L${size * 0.18} ${-size * 0.18}L${size} 0L${size * 0.18} ${size * 0.18}L0 ${size}L${-size * 0.18} ${size * 0.18}L${-size} 0L${-size * 0.18} ${-size * 0.18}Z`;
  // The card climbs by 10 and turns from -14 to 6. The star is placed beside it, not inside, so it
  // climbs along without turning.
  return placed(
    30,
    20 - 10 * share,
    placed(0, 0, CARD, { turn: -14 + 20 * share, scale: 1.15 }) + placed(12, -8, filled(star, '#fffbe0')),
  );
}

const EARTH = '#8a6650';

/** Fresh. In a yard where nothing is planted. */
export function drawEarthHeap(): string {
  const spade =
    stroked('M0 -92L0 10', outlineOf('#c98f56'), 9) +
    stroked('M0 -92L0 10', '#c98f56', 5) +
    furniture('M-12 -98L12 -98L12 -90L-12 -90Z', '#c98f56', 1.8) +
    furniture('M-13 2L13 2L12 30L0 40L-12 30Z', '#a3b0bc', 2);
  // The spade goes in before the mound, so that the earth covers the lower part of its blade.
  return (
    placed(100, 114, contactShadow(98)) +
    placed(140, 62, spade, { turn: 16 }) +
    furniture('M6 116C20 92 42 70 66 54C84 40 108 36 124 52C150 68 178 92 194 116Z', EARTH, 2.2) +
    filled('M7 115C20 92 42 70 66 54C74 48 82 44 90 42C70 66 56 92 52 115Z', shadowOf(EARTH, 0.34)) +
    filled('M112 46C128 52 146 70 160 84C146 78 126 66 112 46Z', lightOf(EARTH, 0.3), 0.8)
  );
}

/** The front of the heap. Something small wants out. */
export function drawEarthFront(): string {
  const random = randomFrom(6);
  // A clod takes five random numbers in a row: place, two radii, tone. One more draw in between
  // would shift the whole scatter.
  const clods = Array.from({ length: 12 }, () =>
    ellipse(
      20 + random() * 160,
      40 + random() * 24,
      4 + random() * 6,
      3 + random() * 3,
      random() > 0.5 ? shadowOf(EARTH, 0.34) : lightOf(EARTH, 0.24),
    ),
  );
  return (
    placed(60, 36, drawLeaf(20, 6, -34, '#7fb85a') + drawLeaf(22, 6, 26, '#6aa84f')) +
    furniture(
      'M0 68C12 46 40 34 62 32C84 20 118 22 138 34C164 36 190 50 200 68Z',
      lightOf(EARTH, 0.06),
      2.2,
    ) +
    filled('M2 67C12 48 38 36 60 33C46 44 40 56 40 67Z', shadowOf(EARTH, 0.32)) +
    clods.join('') +
    furniture(
      'M146 44C140 36 146 30 151 34C152 26 158 26 159 33C164 29 168 33 165 39C168 44 164 50 156 51Z',
      '#e6e0d0',
      1.8,
    )
  );
}

/** A block of stone whose top can be walked on. */
export function drawStep(height: number): string {
  // Array.from cuts height / 45 down to whole rows: a height of 100 gives 2.2, so two. They start
  // at y 8 and are 44 apart.
  const courses = Array.from({ length: height / 45 }, (_, row) =>
    Array.from({ length: 3 }, (_, i) => {
      const [x, y] = [i * 80 - (row % 2) * 40, 8 + row * 44];
      // Chooses which blocks are tinted darker: the second in row 0, the third in row 1, none in
      // row 2, the first in row 3, and then the same again. Odd rows begin at -40, hence the
      // clamping to 4 and 196: that block in row 3 shrinks from 80 to 36 wide.
      return (row * 3 + i) % 4 === 1
        ? box(
            Math.max(4, x),
            y,
            Math.min(196, x + 80) - Math.max(4, x),
            Math.min(42, height - 4 - y),
            shadowOf(STONE, 0.12),
          )
        : '';
    }).join(''),
  );
  const joints = Array.from({ length: height / 45 }, (_, row) => {
    const y = 8 + row * 44;
    const gaps = [40, 120].map(
      (x) => `M${x + (row % 2) * 40} ${y}L${x + (row % 2) * 40} ${Math.min(height - 3, y + 44)}`,
    );
    // Row 0 gets no horizontal line, since it starts at 8 and the cap stone covers everything down
    // to 14.
    return `${row ? `M4 ${y}L196 ${y}` : ''}${gaps.join('')}`;
  });
  return (
    placed(100, height - 2, contactShadow(104)) +
    furniture(`M3 6L197 6L197 ${height - 2}L3 ${height - 2}Z`, STONE, 2.2) +
    courses.join('') +
    box(4, 8, 34, height - 11, shadowOf(STONE, 0.28), { opacity: 0.75 }) +
    stroked(joints.join(''), shadowOf(STONE, 0.42), 2.4) +
    furniture('M0 0L200 0L200 14L0 14Z', lightOf(STONE, 0.4), 2.2) +
    box(2, 9, 196, 4, shadowOf(STONE, 0.1)) +
    filled('M120 14C124 26 132 20 136 30C140 24 146 26 150 14ZM26 14C28 22 34 20 36 14Z', '#6f9a68') +
    stroked('M160 40L170 58L164 70L176 84', shadowOf(STONE, 0.5), 2.2)
  );
}

/** Pigeons were here, and will be back. */
export function drawLedge(): string {
  const random = randomFrom(13);
  // After the absolute start the steps are relative, so one random x moves the whole splash. It
  // ends at 914 at most and stays above y 25, inside the ledge of 930 by 26.
  const traces = Array.from({ length: 13 }, () => {
    const x = 30 + random() * 870;
    return filled(
      `M${round(x)} 1l14 0l-2 ${round(5 + random() * 12)}l-4 -3l-3 ${round(4 + random() * 6)}l-4 -9Z`,
      '#f1f1ea',
      0.9,
    );
  });
  const feather = placed(
    610,
    -2,
    filled('M-18 0C-10 -8 8 -8 20 -2C8 4 -8 4 -18 0Z', '#dfe2ee') + stroked('M-22 2L16 -2', '#8f96b0', 1.6),
    { turn: -6 },
  );
  return (
    furniture('M0 0L930 0L930 12L0 12Z', lightOf(STONE, 0.36), 2) +
    furniture('M14 12L916 12L904 26L26 26Z', STONE, 2) +
    box(26, 20, 878, 6, shadowOf(STONE, 0.36)) +
    traces.join('') +
    feather
  );
}

/** Where something shone. */
export const drawNiche = (): string =>
  furniture('M8 56L8 26C8 4 52 4 52 26L52 56Z', lightOf(STONE, 0.1), 2) +
  filled('M14 52L14 28C14 12 46 12 46 28L46 52Z', '#4a5078') +
  filled('M14 52L14 28C14 18 24 14 30 14C22 18 20 26 20 34L20 52Z', '#363b60') +
  ellipse(31, 51, 10, 2.4, '#c3b27a', 0.7);

/** High, and somebody thought it was not high enough. */
export function drawHighWall(): string {
  // Nine loops in one path, 27 apart. At a width of 5 the strokes of neighbours just touch, so
  // they read as a single roll.
  const coil = Array.from({ length: 9 }, (_, i) => {
    const x = 22 + i * 27;
    return `M${x} 30C${x - 16} 26 ${x - 14} 2 ${x + 2} 2C${x + 18} 2 ${x + 18} 28 ${x + 4} 30`;
  }).join('');
  const barbs = Array.from({ length: 18 }, (_, i) => {
    const [x, y] = [14 + i * 13.6, i % 2 ? 5 : 24];
    return `M${x - 4} ${y - 4}L${x + 4} ${y + 4}M${x + 4} ${y - 4}L${x - 4} ${y + 4}`;
  }).join('');
  // Ten rows from y 64 to 460. Odd rows shift their joints by 32, half the distance between two
  // joints. The last row would run to 504 and is cut at 496, above the wall's foot.
  const joints = Array.from({ length: 10 }, (_, row) => {
    const y = 64 + row * 44;
    const gaps = [34, 98, 162, 226].map(
      (x) => `M${x + (row % 2) * 32} ${y}L${x + (row % 2) * 32} ${Math.min(496, y + 44)}`,
    );
    return `M12 ${y}L260 ${y}${gaps.join('')}`;
  }).join('');
  const grey = '#8a8dac';
  // The coil is stroked twice, dark at 5 and light at 2.2, which leaves a dark edge of 1.4 on both
  // sides. The posts go in before it, the barbs and the red scrap after it.
  return (
    placed(136, 496, contactShadow(130)) +
    furniture('M12 52L264 52L264 498L12 498Z', grey, 2.2) +
    box(14, 54, 40, 442, shadowOf(grey, 0.3)) +
    stroked(joints, shadowOf(grey, 0.32), 2, 0.8) +
    furniture('M4 40L264 40L264 56L4 56Z', lightOf(grey, 0.36), 2.2) +
    [30, 120, 210].map((x) => stroked(`M${x} 42L${x - 8} 6`, '#3d4168', 5)).join('') +
    stroked(coil, '#2a2e50', 5) +
    stroked(coil, '#c3cad8', 2.2) +
    stroked(barbs, '#e6ebf4', 2) +
    placed(
      176,
      18,
      filled('M-6 0L8 -3L12 22L4 18L0 28L-6 16Z', '#d8604a') + stroked('M-6 0L8 -3', '#7a2c30', 2),
    )
  );
}

/** The back door from outside: the same door, after twenty winters. */
export function drawRustyDoor(): string {
  const rust = '#8f7478';
  // Floor, frame, leaf and the lower rust are measured from this. Rivets, cross lines and handle
  // have fixed heights and would stay where they are if it changed.
  const foot = 324;
  return (
    filled(`M10 ${foot + 6}L140 ${foot + 6}L150 ${foot + 32}L0 ${foot + 32}Z`, '#5d6286', 0.8) +
    box(2, 2, 146, foot, STONE, { radius: 4 }) +
    box(2, 2, 8, foot, shadowOf(STONE, 0.3), { radius: 3 }) +
    linedBox(15, 15, 120, foot - 14, rust, 2) +
    box(17, 17, 32, foot - 18, shadowOf(rust, 0.28)) +
    filled('M60 18L92 18L84 70L76 44L70 96L64 50ZM106 200L134 190L134 300L116 270Z', '#b5654a', 0.55) +
    filled(`M20 ${foot}L32 262L48 296L64 250L78 ${foot}Z`, '#b5654a', 0.55) +
    stroked('M24 120L128 120M24 214L128 214', shadowOf(rust, 0.4), 4) +
    [28, 76, 124]
      .flatMap((x) =>
        [30, 112, 222, 306].map((y) => circle(x, y, 2.8, lightOf(rust, 0.3), outlineOf(rust), 1.4)),
      )
      .join('') +
    linedBox(108, 160, 18, 38, '#4a4a62', 4) +
    stroked('M116 178L96 178', '#22263a', 9) +
    stroked('M116 178L96 178', '#d8a83c', 4.5)
  );
}
