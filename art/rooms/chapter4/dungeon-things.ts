// What the rooms deep underground have in common: lamps, dripping water, barred doors, things that fly up when found.
import { LINE, lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  ellipse,
  filled,
  furniture,
  gradient,
  linedBox,
  placed,
  type Stops,
  stroked,
} from '../../core/drawing.ts';
import { cosine, lerp, sine } from '../../core/geometry.ts';
import { LIGHTS } from '../../core/light-sprites.ts';
import {
  type Animation,
  cycle,
  type Frame,
  motion,
  type Picture,
  type Piece,
  still,
} from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import type { Drawing } from '../../core/sprite.ts';
import { ease } from '../../figure/pose.ts';
import { sparkle } from '../play-things.ts';
import { DUNGEON_SET } from './dungeon-set.ts';

export const WARM = '#ffcf86';
export const IRON = '#7f8aa0';
export const RUST = '#9a6448';

/** One iron bar, upright, with its top at x,y. */
export const drawBar = (x: number, y: number, height: number, width = 12): string =>
  box(x, y, width, height, IRON, { radius: 3, line: '#2b3347', width: 2.5 }) +
  box(x + 1.5, y + 2, width * 0.33, height - 4, shadowOf(IRON, 0.36)) +
  box(x + width * 0.66, y + 2, 2, height - 4, lightOf(IRON, 0.6));

/** The lit corridor behind a barred door, 160 x 380: how a cell looks to whoever sits in it. */
function drawDoorFromInside(): Drawing {
  // Seen from a dark cell, the corridor gets lighter towards its floor, and the light under the
  // door carries that on.
  const corridor: Stops = [
    [0, '#a98e6e'],
    [0.5, '#e8c890'],
    [1, '#f7dfae'],
  ];
  const rust = (x: number, y: number, w: number, h: number) =>
    box(x, y, w, h, RUST, { radius: 3, line: outlineOf(RUST), width: 2.5 });
  // The door takes 380 px; the last 30 hold the light that falls out beneath it and fades from
  // 0.55 to 0. The order of painting is the depth: corridor, upright bars, rusty crossbars, and
  // the lock on top.
  return {
    width: 160,
    height: 410,
    content:
      `<defs>${gradient('c', corridor)}${gradient('s', [
        [0, '#ffe0a4', 0.55],
        [1, '#ffe0a4', 0],
      ])}</defs>` +
      linedBox(0, 0, 160, 380, '#66718a', 4) +
      box(16, 16, 128, 362, 'url(#c)') +
      [60, 108, 156, 204, 252].map((y) => box(16, y, 128, 2.5, '#8a6f58', { opacity: 0.4 })).join('') +
      box(16, 318, 128, 60, '#b59a7c') +
      filled('M92 16L144 16L144 318L118 318L118 70L92 70Z', '#8a6f58', 0.24) +
      [30, 54, 78, 102, 124].map((x) => drawBar(x, 22, 350, 9)).join('') +
      rust(16, 14, 128, 13) +
      rust(16, 186, 128, 12) +
      rust(16, 366, 128, 13) +
      rust(14, 14, 12, 365) +
      rust(134, 14, 12, 365) +
      furniture('M14 176L50 176L50 224L14 224Z', '#b9833f', 2.4) +
      filled('M14 176L25 176L25 224L14 224Z', '#7a4f34') +
      circle(33, 194, 5, '#2b2430') +
      filled('M31 196L35 196L37 210L29 210Z', '#2b2430') +
      filled('M16 380L144 380L160 410L0 410Z', 'url(#s)'),
  };
}

/**
 * Pictures refer to these drawings by key, so a renamed key has to be renamed in every piece that
 * uses it. This object is built while the module loads and already calls `centred`, which stands
 * further down. That works because `centred` is a function declaration; as a `const` it would fail
 * here.
 */
export const SHARED_SPRITES = {
  glow: LIGHTS.glow,
  cone: LIGHTS.cone,
  fade: LIGHTS.fade,
  fadeDown: LIGHTS.fadeDown,
  cagedLamp: DUNGEON_SET.cagedLamp,
  doorFromInside: drawDoorFromInside(),
  spark: centred(26, 26, sparkle(0, 0, 13)),
  /** Takes any size and any colour. */
  plain: { width: 8, height: 8, detail: 1, content: box(0, 0, 8, 8, '#ffffff') },
  bar: { width: 16, height: 412, content: drawBar(2, 0, 412) },
};
/**
 * Limits the sprite names in lamp and dust to the keys above, so that a misspelt one fails the
 * type check.
 */
type Pieces = Placement<keyof typeof SHARED_SPRITES>[];

/** Warm light that breathes; `light` 1 is its full strength. */
const drawLamp = (light: number): Pieces => [
  { sprite: 'cone', x: -50, y: 26, width: 300, height: 420, tint: WARM, opacity: 0.44 * light },
  { sprite: 'cagedLamp', x: 0, y: 0 },
  { sprite: 'glow', x: -30, y: -30, width: 260, height: 150, tint: WARM, opacity: 0.5 * light, blend: 'add' },
];

/** Sixteen specks that never arrive anywhere. */
const drawDust = (phase: number): Pieces =>
  Array.from({ length: 16 }, (_, i) => {
    // The multiples of 61 and 97 scatter the specks without any random numbers: speck 4 gets 244 %
    // 200 = 44 and 388 % 300 = 88. Each frame is computed separately, so a speck must find the
    // same home every time or it would jump about.
    const [across, down] = [(i * 61) % 200, (i * 97) % 300];
    // The offset puts each speck at another point of its round; without it all sixteen would sway
    // in step.
    const turn = phase + i * 0.19;
    // Three sizes in turn: 5, 7.5 and 10 px.
    const size = 5 + (i % 3) * 2.5;
    return {
      sprite: 'glow',
      x: across + 12 * sine(turn),
      y: down + 18 * cosine(turn),
      width: size,
      height: size,
      tint: '#fff0c4',
      opacity: 0.35 + 0.3 * sine(turn * 2 + i * 0.3),
    };
  });

/** A drop gathers under the ceiling, lets go, and is gone. */
function drawDrip(phase: number): string {
  // `long` stretches only the tip upwards. The round lower end stays 9 px below `y`, whatever the
  // length.
  const drop = (y: number, long: number, opacity = 1) =>
    placed(
      10,
      y,
      filled(
        `M0 ${-long}C3 ${-long * 0.4} 5 0 5 3C5 7 2 9 0 9C-2 9 -5 7 -5 3C-5 0 -3 ${-long * 0.4} 0 ${-long}Z`,
        '#a9dcf0',
      ) + ellipse(-1.4, 2, 1.3, 2.4, '#ffffff'),
      { opacity },
    );
  // For the first 0.4 of the cycle the drop hangs. It sinks from 3 to 6.2, its tip grows from 4 to
  // 9.6, and it turns from half transparent to 0.9.
  if (phase < 0.4) return drop(3 + phase * 8, 4 + phase * 14, 0.5 + phase);
  // Stretches the remaining 0.6 of the cycle to a range from 0 to 1.
  const fall = (phase - 0.4) / 0.6;
  // The exponent makes the fall start slowly and gain speed: halfway through, 0.5 ** 1.8 is about
  // 0.29, so the drop has come only to about 147. At 488 its lower end is at 497, still inside the
  // picture's 500 px.
  return drop(lerp(10, 488, fall ** 1.8), 12 + fall * 12);
}

/**
 * Two rings half a cycle apart: at phase 0.7 the other one is at 0.2. Each grows from 3 to 15 px
 * in half-width while fading from 0.9 to 0.1, so it is almost invisible when it jumps back to the
 * start.
 */
const drawRings = (phase: number): string =>
  [phase, (phase + 0.5) % 1]
    .map(
      (age) =>
        `<ellipse cx="16" cy="7" rx="${(3 + age * 12).toFixed(1)}" ry="${(1.3 + age * 5).toFixed(1)}" ` +
        `fill="none" stroke="#cfeaf4" stroke-width="1.6" opacity="${(0.9 - age * 0.8).toFixed(2)}"/>`,
    )
    .join('');

/**
 * Most of these drawings work from the phase; the lamp instead takes the frame's index and
 * switches between full light and 0.86. The drop and the rings are drawn directly as SVG, while
 * lamp and dust are lists of sprites, which can be tinted and stretched.
 */
export const DUNGEON_PICTURES = {
  LUCICAP4: { size: [200, 60], animations: { 0: cycle(2, 2, (_, i) => drawLamp(i ? 0.86 : 1)) } },
  LUPARTC4: { size: [200, 340], animations: { 0: cycle(48, 8, drawDust) } },
  CORRIDOIOOMBRA: still(100, 160, [{ sprite: 'fadeDown', x: 0, y: 0, width: 100, height: 160 }]),
  PERDITE: { size: [20, 500], animations: { 0: cycle(8, 1, drawDrip) } },
  RIPPLE: { size: [32, 14], animations: { 0: cycle(6, 1, drawRings) } },
} satisfies Record<string, Picture>;

/** A drawing around 0,0 as a small sprite, so that frames can move and enlarge it. */
export function centred(width: number, height: number, drawing: string): Drawing {
  return { width, height, content: placed(width / 2, height / 2, drawing) };
}

/** `size` 1 is 26 px high. */
const sparkAt = (x: number, y: number, size: number): Piece[] =>
  size > 0.1
    ? [{ sprite: 'spark', x: x - 13 * size, y: y - 13 * size, width: 26 * size, height: 26 * size }]
    : [];

const GOLDEN = '#ffe27a';

/** Something has been found: it rises out of its hiding place in its own light. */
export const fliesUp = (width: number, height: number, found: Drawing, sprite: string): Animation =>
  motion(6, 0.5, (share, i): Frame => {
    // Starts 16 px below the middle and ends 12 px above it.
    const [x, y] = [width / 2, height / 2 + lerp(16, -12, ease.out(share))];
    // The shorter side sets both the sparks' distance and the size of the glow. At 100 x 80 the
    // sparks end 40 px from the centre and the glow is 120 px wide.
    const reach = Math.min(width, height) * 0.5;
    const light = reach * 3;
    const scale = 0.8 + 0.2 * ease.out(share);
    // `found` gives only the measurements here; what is shown comes from the name in `sprite`.
    // Both have to stand for the same drawing, or it will appear stretched.
    const [across, down] = [found.width * scale, found.height * scale];
    const sparks = [20, 140, 260].flatMap((angle, k) => {
      // The three sparks stand 120 degrees apart and turn 14 degrees further with each frame.
      // `Math.cos` and `Math.sin` need radians, hence the conversion.
      const turn = ((angle + i * 14) * Math.PI) / 180;
      const away = reach * (0.5 + share * 0.5);
      // The remainder keeps the argument between 0 and 0.5, where a sine is not negative. The size
      // therefore never drops below 0.3, and `sparkAt`, which leaves out anything up to 0.1, keeps
      // all three.
      const size = 0.3 + 0.5 * sine(0.5 * ((share + k * 0.3) % 1));
      return sparkAt(x + Math.cos(turn) * away, y + Math.sin(turn) * away, size);
    });
    // Later pieces lie in front: glow, then the thing, then the sparks. The thing stays solid
    // until the frame whose share is exactly 1, where it turns paler, while the glow fades evenly
    // to half.
    return [
      {
        sprite: 'glow',
        x: x - light / 2,
        y: y - light / 2,
        width: light,
        height: light,
        tint: GOLDEN,
        opacity: 1 - share * 0.5,
      },
      {
        sprite,
        x: x - across / 2,
        y: y - down / 2,
        width: across,
        height: down,
        opacity: share === 1 ? 0.6 : 1,
      },
      ...sparks,
    ];
  });

/** For what exists only while it flies up. */
export const foundThing = (width: number, height: number, found: Drawing, sprite: string): Picture => ({
  size: [width, height],
  animations: { 1: fliesUp(width, height, found, sprite) },
});

/** What lies there to be taken has a soft light behind it, and sparks before it. */
export const shining = (x: number, y: number, rx: number, ry: number, drawing: Frame): Animation =>
  cycle(4, 0.8, (phase) => {
    // The glow is 2.2 to 2.6 times `rx` wide, so it always shows a little beyond a thing whose
    // half-width is `rx`. With an `rx` of 20 it swells between 44 and 52 px.
    const swell = 2.4 + 0.2 * sine(phase);
    const light: Piece = {
      sprite: 'glow',
      x: x - (rx * swell) / 2,
      y: y - (ry * swell) / 2,
      width: rx * swell,
      height: ry * swell,
      tint: GOLDEN,
    };
    // A frame may be a string or a list of pieces. A string has to be wrapped first, since
    // spreading it would split it into single characters. The two sparks swell in opposition, and
    // each goes out for a moment when its size falls to 0.1 or less.
    return [
      light,
      ...(typeof drawing === 'string' ? [drawing] : drawing),
      ...sparkAt(x + rx * 0.5, y - ry * 0.5, 0.45 + 0.4 * sine(phase)),
      ...sparkAt(x - rx * 0.55, y - ry * 0.1, 0.45 - 0.4 * sine(phase)),
    ];
  });

/** An archway in the wall, 200 x 420: single stones around light, which falls out on the floor. */
function drawArchway(light: Stops, beyond: string): Drawing {
  // Used twice, for the light and as the clip for what lies beyond, so neither can spill over the
  // stones.
  const opening = 'M22 362L22 110C22 40 60 14 100 14C140 14 178 40 178 110L178 362Z';
  const stone = (x: number, y: number, w: number, h: number, isLight: boolean) =>
    box(x, y, w, h, isLight ? '#8a94a8' : '#7a849a', { radius: 3, line: '#4a556e', width: 2 });
  // Each stone is built 104 px above the centre of the curve and then turned about it, from -88 to
  // 88 degrees in steps of 22. The fifth has a turn of 0 and crowns the arch.
  const around = Array.from({ length: 9 }, (_, i) =>
    placed(100, 110, stone(-15, -104, 30, 24, i % 2 === 1), { turn: -88 + i * 22 }),
  );
  // Stones of 48 px every 50 px leave a joint of 2 px. The fifth ends at 360, just above the floor
  // line at 362.
  const post = (x: number) =>
    [0, 1, 2, 3, 4].map((i) => stone(x, 112 + i * 50, 26, 48, i % 2 === 0)).join('');
  // Takes the colour of the last stop, so the light on the floor continues what is seen at the
  // bottom of the opening. `light` therefore needs at least one stop.
  const [, spill] = light[light.length - 1];
  return {
    width: 200,
    height: 420,
    content:
      `<defs>${gradient('light', light)}${gradient('spill', [
        [0, spill, 0.6],
        [1, spill, 0],
      ])}</defs>` +
      filled(opening, 'url(#light)') +
      `<clipPath id="o"><path d="${opening}"/></clipPath><g clip-path="url(#o)">${beyond}</g>` +
      post(0) +
      post(174) +
      around.join('') +
      filled('M22 362L178 362L200 414L0 414Z', 'url(#spill)'),
  };
}

/** The way between cell block and surveillance, seen from both sides. */
export const ARCHWAYS = {
  coldArch: drawArchway(
    [
      [0, '#5f86a3'],
      [0.6, '#bfe0e6'],
      [1, '#e4f4f0'],
    ],
    filled('M60 362L60 150C60 116 80 104 100 104C120 104 140 116 140 150L140 362Z', '#9cc3d0', 0.6) +
      filled('M22 362L60 300L140 300L178 362Z', '#7fa3b3', 0.6),
  ),
  warmArch: drawArchway(
    [
      [0, '#8a6f5e'],
      [0.6, '#e6bc80'],
      [1, '#f9e0ac'],
    ],
    [52, 74, 96, 118].map((x) => box(x, 130, 6, 176, '#7a6a64', { opacity: 0.6 })).join('') +
      box(46, 126, 84, 7, '#7a6a64', { opacity: 0.6 }) +
      filled('M22 362L56 306L144 306L178 362Z', '#b58a62', 0.5) +
      filled(
        'M150 306C146 250 156 210 150 170C128 172 116 190 112 210C116 178 134 156 152 160C168 150 186 168 190 190C176 176 164 172 158 172C164 214 160 260 166 306Z',
        '#6f8a52',
        0.75,
      ),
  ),
};

/** Small things scratched into stone: light lines, no colour. */
export const scratched = (path: string, width = 2.4): string =>
  placed(1, 1.5, stroked(path, LINE, width, 0.35)) + stroked(path, '#f0e8d6', width, 0.8);
