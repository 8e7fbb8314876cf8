// The barn owl of the goods lift. A plant has grown into it, and steers. In its box of 220 x 160 it faces right.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { circle, contactShadow, ellipse, filled, glow, inked, placed, stroked } from '../core/drawing.ts';
import { cosine, lerp, sine, type Transform } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import { cycle, motion, type Picture } from '../core/picture.ts';
import { drawOwlHead, OWL_COLOURS } from '../figure/owl.ts';
import { type PoseChange, pose } from '../figure/pose.ts';
import { drawLeaf } from '../nature/foliage.ts';

/**
 * Draws the owl frame by frame as SVG strings and gathers the frames into numbered animations. A
 * flying frame starts from one state object: the animation picks wings, pitch, sweep, claws and
 * glow, and drawOwl passes the whole state to wings and head but only single numbers to claws,
 * body and tendrils. Strings joined later paint over earlier ones, so the order of joining is the
 * order of depth. One phase runs through the parts and keeps their swaying together. The resting
 * owl has its own layout on the floor and borrows just the body and the head.
 */
const { feathers: FEATHERS, shadow: SHADOW, breast: BREAST } = OWL_COLOURS;
const VINE = '#4f9a45';

interface OwlState {
  /** Wings: 1 high above the back, 0 spread flat, -1 down. */
  wings: number;
  /** Wings swept back, 0 to 1: it dives. */
  swept?: number;
  /** Nose down, in degrees. */
  pitch?: number;
  /** The plant shows itself in its eyes, 0 to 1. */
  glow?: number;
  /** Claws put forward, 0 to 1. */
  claws?: number;
  /**
   * Laid over the head's default face one entry at a time: a `brow` given here drops the default
   * tilt of 20 and raise of -2 together.
   */
  face?: PoseChange['face'];
  /**
   * Drives the sway of leaves, tail and tendrils and the lag of the wing tips. It does not move
   * `wings`, so the caller has to keep the two in step.
   */
  phase: number;
}

/** Pointing up from the shoulder at 0,0; the leading edge is at the right. */
const WING = `M16 6C30 -30 26 -82 0 -116C-8 -106 -11 -100 -13 -93C-19 -99 -24 -100 -27 -100C-27 -88 -27 -82 -30 -75
  C-36 -79 -41 -80 -44 -79C-41 -66 -41 -60 -45 -52C-50 -54 -55 -54 -58 -52C-50 -40 -47 -28 -51 -16C-42 0 -18 12 16 6Z`;
const WING_SHADE = `M-51 -16C-47 -28 -50 -40 -58 -52C-55 -54 -50 -54 -45 -52C-41 -60 -41 -66 -44 -79C-38 -60 -26 -30 -6 8
  C-24 8 -44 2 -51 -16Z`;
const WING_BARS =
  'M-8 -88C0 -60 2 -40 -2 -20M-24 -74C-16 -52 -14 -34 -18 -18M-38 -50C-32 -38 -30 -26 -33 -14';
const WING_VINE = 'M12 2C26 -24 20 -48 14 -62C8 -78 18 -90 4 -106';

/** One drawing for every beat: its height is scaled, and its tip bends against the air. */
function drawWing({ wings, swept = 0, phase }: OwlState, far: boolean): string {
  // The sign decides the side: positive keeps the wing above the shoulder, 0 flattens it to a
  // line, negative hangs it below. At wings 0.9 the near wing gets 1.026, which puts its tip at
  // about y -119.
  const lift = wings * (far ? 1.06 : 1.14);
  const beat: Transform = (x, y) => {
    // 0 at the shoulder, 1 at the tip (y -116). It is squared below, so halfway out a point takes
    // only a quarter of the bend and the root stays put.
    const out = -y / 116;
    // The same sine as the wings of animation 0 with its sign turned: the tip trails backwards
    // while the wing is high and forwards while it is low. Sweeping stiffens it; at 0.9 a tenth of
    // the lag is left.
    const lag = -26 * out * out * sine(phase + 0.25) * (1 - swept);
    // An open wing leans its tip back by 14 px, the dive at 0.9 by about 97. The same sweep leaves
    // the wing about 0.6 of its height.
    return [
      x * (1 - 0.2 * swept) - out * out * (14 + 92 * swept) + lag * 0.5,
      y * lerp(lift, lift * 0.55, swept),
    ];
  };
  const colour = far ? shadowOf(FEATHERS, 0.3) : FEATHERS;
  const leaves = [
    [20, -40, 62],
    [15, -66, -40],
    [12, -88, 70],
  ].map(([x, y, angle], i) => {
    // Only the foot of the leaf goes through `beat`. It stays on the vine, yet the leaf keeps its
    // shape when the wing flattens.
    const [px, py] = beat(x, y);
    return placed(px, py, drawLeaf(20, 6, angle + 8 * sine(phase + i * 0.3), '#7cc05a'));
  });
  // Outline, shade, bars and vine need the same `beat`, or they would slide off each other.
  return (
    inked(warp(WING, beat), colour) +
    filled(warp(WING_SHADE, beat), shadowOf(colour, 0.34)) +
    stroked(warp(WING_BARS, beat), lightOf(colour, far ? 0.2 : 0.5), 3, 0.8) +
    (far
      ? ''
      : stroked(warp(WING_VINE, beat), LINE, 9) + stroked(warp(WING_VINE, beat), VINE, 4.6) + leaves.join(''))
  );
}

/**
 * The toes turn inside a leg that turns too. At full reach the middle toe stands at 4 - 50 - 46 =
 * -92 degrees against the body. The wide dark stroke under a narrower coloured one makes the
 * outline.
 */
function drawClaw(x: number, y: number, reach: number): string {
  const toes = [-22, 4, 30].map((turn) => {
    const toe = 'M0 0C2 6 2 10 -2 15';
    return placed(0, 12, stroked(toe, LINE, 8) + stroked(toe, '#f0a83c', 3.6), { turn: turn - reach * 50 });
  });
  return placed(
    x,
    y,
    stroked('M0 -4L0 12', LINE, 9) + stroked('M0 -4L0 12', '#d9902f', 4.4) + toes.join(''),
    {
      turn: -reach * 46,
    },
  );
}

/** Body and tail, seen from the side; 0,0 is its middle. */
function drawBody(phase: number): string {
  const sway = 4 * sine(phase);
  // Only the free end takes `sway`. The root is fixed and lies under the body, which is painted
  // later, so no gap opens there.
  const tail = `M-34 0C-56 ${-8 + sway} -78 ${-4 + sway} -92 ${4 + sway}L-84 ${12 + sway}L-90 ${20 + sway}L-76 ${22 + sway}
    L-78 ${32 + sway}C-58 32 -42 26 -28 20Z`;
  const body = 'M-46 6C-44 -20 -10 -34 22 -30C46 -26 52 -6 44 12C34 32 4 38 -18 32C-34 28 -46 20 -46 6Z';
  const speckles = [
    [8, 14],
    [20, 20],
    [-4, 20],
    [28, 8],
    [8, 26],
  ].map(([x, y]) => filled(`M${x - 3} ${y}Q${x} ${y + 6} ${x + 3} ${y}Z`, '#b98a5a'));
  return (
    inked(tail, shadowOf(FEATHERS, 0.16)) +
    stroked(
      `M-46 ${8 + sway * 0.4}L-82 ${12 + sway}M-42 ${16 + sway * 0.4}L-74 ${24 + sway}`,
      SHADOW,
      3,
      0.7,
    ) +
    inked(body, FEATHERS) +
    filled('M-20 30C6 6 28 -2 48 -4C50 4 47 10 44 12C34 32 4 38 -18 32Z', BREAST) +
    filled('M-46 6C-44 -8 -36 -18 -26 -23C-32 0 -26 20 -10 33C-30 31 -46 22 -46 6Z', SHADOW, 0.8) +
    speckles.join('')
  );
}

/** The vine around its neck, and the leaf where an ear would be. */
const drawHead = ({ face, glow: shine = 0, phase }: OwlState): string => {
  const { face: full, hair: _ } = pose({ face: { brow: { tilt: 20, raise: -2 }, mouth: 'none', ...face } });
  const eye = (x: number, radius: number) =>
    circle(x, 0, radius * 2.8, 'url(#danger)') +
    circle(x, 0, radius + 1, '#ff8a2a', '#3a1420', 3.4) +
    circle(x + 1, 0, radius * 0.55, '#fff3b0');
  // `shine` is switch and opacity in one: at 0 nothing is added, above it the burning eyes cover
  // those of drawOwlHead. The two slanting strokes stand outside the faded group and keep full
  // strength at 0.85. The gradient's name must match the one in `eye`.
  return (
    placed(
      -36,
      -38,
      drawLeaf(50, 13, -34 + 7 * sine(phase + 0.1), '#6fb84f') +
        drawLeaf(28, 8, -74 + 7 * sine(phase), '#4f9a45'),
    ) +
    drawOwlHead(full) +
    (shine
      ? `<defs>${glow('danger', [
          [0, '#ffd07a', 0.9],
          [0.4, '#ff9a4a', 0.5],
          [1, '#ff9a4a', 0],
        ])}</defs><g opacity="${shine}">${eye(-14, 12)}${eye(27, 11)}</g>` +
        stroked('M-32 -20L-2 -7M44 -20L16 -7', '#3a1420', 7)
      : '') +
    stroked('M-44 30C-20 58 26 60 44 32', LINE, 13) +
    stroked('M-44 30C-20 58 26 60 44 32', VINE, 7) +
    placed(-20, 50, drawLeaf(22, 7, 200, '#7cc05a')) +
    placed(24, 50, drawLeaf(24, 7, 150, '#7cc05a'))
  );
};

/** Tendrils hang out of it like strings of a puppet that holds itself. */
const drawStrings = (phase: number): string =>
  [
    [-26, 26, 44],
    [2, 32, 34],
  ]
    .map(([x, y, length], i) => {
      // The second tendril runs 0.15 of a phase behind the first. The root stays still, and the
      // leaf repeats the path's end point, so both must change together.
      const swing = 10 * sine(phase - 0.15 * (i + 1));
      const path = `M${x} ${y}C${x - 6} ${y + length * 0.4} ${x + swing} ${y + length * 0.6} ${x - 10 + swing} ${y + length}`;
      return (
        stroked(path, LINE, 7) +
        stroked(path, VINE, 3.4) +
        placed(x - 10 + swing, y + length, drawLeaf(16, 5, 170, '#7cc05a'))
      );
    })
    .join('');

function drawOwl(state: OwlState): string {
  const { pitch = 0, claws = 0, wings, phase } = state;
  // Up is negative, so the body rises with raised wings: 0.9 gives -6.3 px, -0.62 gives about 4.3
  // px downwards.
  const bob = -7 * wings;
  // The head turns back by 0.6 of the pitch within a group that turns by all of it. In the dive of
  // 26 degrees it tilts by only 10.4.
  const owl =
    placed(14, -14, drawWing(state, true)) +
    drawStrings(phase) +
    drawClaw(-2, 26, claws) +
    drawClaw(16, 24, claws) +
    drawBody(phase) +
    placed(44, -26, drawHead(state), { scale: 0.66, turn: -pitch * 0.6 }) +
    placed(-8, -14, drawWing(state, false));
  return placed(100, 86 + bob, owl, { turn: pitch, scale: 1.16 });
}

/** On the floor, one wing over itself. What was in it lets go. */
function drawResting(breath: number): string {
  // The head reads only face, glow and phase; `wings` is here because the type demands it. Without
  // a glow the eyes stay unlit.
  const state: OwlState = { wings: 0, phase: 0, face: { eyes: 0.35, brow: { tilt: -16, raise: 3 } } };
  // A full breath lifts head and wing by 3 px and the body by half of that, while shadow and loose
  // vine stay on the floor.
  const rise = breath * 3;
  const wing = 'M-34 -6C-30 -34 10 -44 40 -34C30 -20 22 -10 -2 0C-14 6 -44 10 -78 4C-66 -2 -50 0 -34 -6Z';
  const vine = 'M-64 -2C-84 -10 -98 2 -108 -4';
  return placed(
    104,
    156,
    contactShadow(88, 4, 0) +
      stroked(vine, LINE, 8) +
      stroked(vine, '#8a9a5a', 4) +
      placed(-104, -4, drawLeaf(20, 6, -110, '#a8a060')) +
      placed(-6, -36 - rise * 0.5, drawBody(0), { scale: 1.1 }) +
      placed(58, -42 - rise, drawHead(state), { scale: 0.66, turn: 15 }) +
      placed(
        -2,
        -22 - rise,
        inked(wing, FEATHERS) +
          filled(
            'M-34 -6C-20 -2 10 -8 30 -20C20 -10 6 -2 -2 0C-14 6 -44 10 -78 4C-66 -2 -50 0 -34 -6Z',
            SHADOW,
          ) +
          stroked('M-20 -14L14 -26M-8 -8L24 -20', lightOf(FEATHERS, 0.5), 3),
      ),
  );
}

/** Struck: it beats its wings to stay in the air. */
function drawReeling(share: number): string {
  // Swings between -0.4 and 0.6, so the wings dip below the shoulder but spend more of the stroke
  // above it.
  const wings = 0.1 + 0.5 * cosine(share * 3);
  const owl = drawOwl({
    wings,
    phase: share,
    pitch: -24 + share * 14,
    claws: 0.4,
    face: { eyes: 'squeezed' },
  });
  // These strokes lie in the coordinates of the box, so they neither turn nor bob with the owl.
  return owl + (share < 0.3 ? stroked('M170 20L190 4M182 38L206 32M152 8L156 -12', '#fff3cf', 6) : '');
}

/**
 * The wings leave the box: at 0.9, before the pitch is applied, the near tip lies about 75 px
 * above its upper edge. Larger wings or a larger scale have to be checked against the margin.
 */
export const OWL: Picture = {
  size: [220, 160],
  animations: {
    0: cycle(6, 0.6, (phase) => drawOwl({ wings: 0.9 * sine(phase + 0.25), phase, pitch: -6 })),
    1: cycle(2, 0.22, (phase, i) =>
      drawOwl({ wings: i ? 0.95 : 0.5, phase, pitch: -22, claws: 0.4, glow: i ? 1 : 0.85 }),
    ),
    2: cycle(4, 0.32, (phase) =>
      drawOwl({ wings: 0.8 + 0.08 * sine(phase), swept: 0.9, phase, pitch: 26, claws: 1, glow: 1 }),
    ),
    3: motion(10, 1, drawReeling),
    4: cycle(2, 0.7, (phase, i) =>
      drawOwl({
        wings: -0.62 - i * 0.08,
        phase,
        pitch: 8,
        face: { eyes: 0.2, brow: { tilt: -16, raise: 2 } },
      }),
    ),
    5: cycle(2, 2, (_, i) => drawResting(i)),
  },
  margin: 90,
  hit: { x: 50, y: 30, width: 130, height: 100 },
};

/** White-brown, and it takes its time. */
export const drawFeather = (): string =>
  inked('M1 6C5 0 15 -1 23 3C17 9 8 11 1 6Z', BREAST, 1.6) +
  filled('M1 6C8 8 16 8 23 3C17 9 8 11 1 6Z', FEATHERS) +
  stroked('M-3 8L18 4', SHADOW, 1.4) +
  ellipse(9, 3.5, 1.4, 1, '#b98a5a');
