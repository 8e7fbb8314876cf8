// Friendly and neutral life under water. Everything faces right and is drawn around its middle.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import { circle, ellipse, filled, glow, inked, placed, stroked } from '../../core/drawing.ts';
import { lerp, type Point, round, sine } from '../../core/geometry.ts';
import { ribbon, warp } from '../../core/paths.ts';

/**
 * Builds sea creatures and water effects as strings of vector shapes around the origin, leaving it
 * to the caller to place them. The dolphin, the jellyfish and the pressure ring take a phase that
 * goes only into sine, so they can be drawn frame by frame in a loop; the shoal and the bubbles
 * take their positions from the caller instead. The dolphin is the most involved: a bent spine
 * gives a body, and fins and face are then fixed to points of that spine. The jellyfish relies on
 * a gradient that is exported separately.
 */
const LINE = '#1b2230';
const BACK = '#5f93b8';
const BELLY = '#e9f4ee';

/** Half thickness from tail to beak. */
const DOLPHIN = [5, 8, 14, 22, 30, 36, 38, 38, 36, 33, 28, 18, 11, 8, 5];

/** The dolphin, 300 x 160, with a notch in its fin. `call` opens the beak. */
export function drawDolphin(swim: number, call = 0): string {
  const last = DOLPHIN.length - 1;
  // Points run from the tail at x -132 to the beak at 136. The swing shrinks from about 16 at the
  // tail to about 3 at the beak, so the head stays steady, and the second sine arches the back by
  // up to 16.
  const spine = DOLPHIN.map((_, i): Point => {
    const place = i / last;
    return [
      -132 + place * 268,
      13 * sine(swim - place * 0.55) * (1.25 - place) - Math.sin(place * Math.PI) * 16,
    ];
  });
  const body = ribbon(spine, DOLPHIN);
  // Fixes content to the body at spine point i. side is a share of the half thickness along the
  // normal: 1 is the outline of the back, -1 that of the belly. A normal pointing straight up
  // gives slope 0, so parts are drawn as if the body lay level.
  const at = (i: number, side: number, content: string, turn: number) => {
    const [[x, y], [nx, ny]] = [spine[i], body.normals[i]];
    const slope = (Math.atan2(nx, -ny) * 180) / Math.PI;
    return placed(x + nx * DOLPHIN[i] * side, y + ny * DOLPHIN[i] * side, content, { turn: slope + turn });
  };
  const tail =
    inked('M8 0C-10 -8 -22 -30 -42 -34C-38 -18 -30 -6 -22 0C-30 8 -38 20 -40 34C-22 30 -8 10 8 0Z', BACK, 3) +
    filled('M4 2C-12 10 -24 28 -40 34C-38 20 -30 8 -22 0Z', shadowOf(BACK, 0.34));
  const fin =
    inked('M-26 10C-22 -14 -34 -34 -50 -42C-28 -46 -10 -38 -2 -28L-8 -22L6 -20C16 -8 20 2 22 10Z', BACK, 3) +
    filled('M-26 10C-22 -14 -34 -34 -50 -42C-26 -34 -14 -14 -10 10Z', shadowOf(BACK, 0.34));
  const flipper = inked('M-12 -6C-20 16 -34 32 -50 38C-30 44 -2 34 14 -4Z', mix(BACK, '#101a33', 0.12), 3);
  // Point 10 lies at x 59 and carries the whole face. If DOLPHIN gets more or fewer entries, this
  // index, those of fin and flipper and the ranges of the bands need choosing again.
  const [headX, headY] = spine[10];
  // Written relative to the head and then shifted. With call 0 the line ends at y 8 and is almost
  // flat; with call 1 it ends at 24.
  const jaw = warp(`M20 8Q48 ${10 + call * 12} 66 ${8 + call * 16}`, (x, y) => [x + headX, y + headY]);
  // Tail and back fin go before the body, which hides their roots; the flipper goes after it and
  // lies on top.
  return (
    placed(spine[0][0], spine[0][1], tail, { turn: 16 * sine(swim + 0.18) }) +
    at(6, 0.92, fin, 0) +
    inked(body.outline, BACK, 3.2) +
    filled(body.band(-0.98, -0.3, 1), BELLY) +
    filled(body.band(-0.98, -0.7, 1), shadowOf(BELLY, 0.22)) +
    filled(body.band(0.55, 0.78, 4, 11), lightOf(BACK, 0.45), 0.85) +
    at(8, -0.62, flipper, 0) +
    stroked(jaw, LINE, 3) +
    stroked(
      `M${round(headX + 20)} ${round(headY + 8)}
        Q${round(headX + 12)} ${round(headY + 8)} ${round(headX + 10)} ${round(headY + 1)}`,
      LINE,
      3,
    ) +
    ellipse(headX + 6, headY - 7, 5.4, 7, LINE) +
    circle(headX + 8, headY - 10, 2.3, '#ffffff') +
    stroked(
      `M${round(headX - 4)} ${round(headY - 19)}
        Q${round(headX + 6)} ${round(headY - 23)} ${round(headX + 14)} ${round(headY - 17)}`,
      LINE,
      2.6,
    )
  );
}

/**
 * drawLampJelly fills its halo from this id, so these definitions have to be in the same document
 * as the jellyfish.
 */
export const SEA_GLOWS = `<defs>${glow('lampGlow', [
  [0, '#fff3b0', 0.75],
  [0.4, '#ffe9a0', 0.28],
  [1, '#ffe9a0', 0],
])}</defs>`;

/** A jellyfish that serves as a street lamp: soft, for the far layer. */
export function drawLampJelly(breath: number): string {
  // Between 0.92 and 1.08, so half the width of the bell goes from 27.6 to 32.4.
  const open = 1 + 0.08 * sine(breath);
  const threads = [-18, -7, 5, 16].map(
    (x, i) => `M${x} 6C${x - 8} 26 ${x + 9} 38 ${x + 4 * sine(breath + i * 0.2)} ${58 - (i % 2) * 12}`,
  );
  // The threads are joined with unrounded numbers; the pattern finds those with a decimal point
  // and rounds them, leaving whole numbers as they are.
  return (
    ellipse(0, 0, 120, 110, 'url(#lampGlow)') +
    stroked(
      threads.map((thread) => thread.replace(/-?\d+\.\d+/g, (n) => String(round(+n)))).join(''),
      '#ffe3c0',
      3,
      0.7,
    ) +
    filled(
      `M${round(-30 * open)} 8C-34 -34 34 -34 ${round(30 * open)} 8C18 2 10 12 0 6
        C-10 12 -18 2 ${round(-30 * open)} 8Z`,
      '#fff0c4',
    ) +
    filled('M-16 -8C-14 -20 2 -24 12 -20C2 -16 -8 -12 -16 -8Z', '#ffffff', 0.8)
  );
}

/** A shoal of tiny fish that all look the same way. */
export const drawShoal = (spots: Point[], colour: string): string =>
  spots
    .map(([x, y], i) =>
      placed(
        x,
        y,
        filled('M-9 0C-4 -6 6 -6 10 0C6 6 -4 6 -9 0L-15 -5L-15 5Z', i % 3 ? colour : lightOf(colour, 0.4)),
      ),
    )
    .join('');

/** Ring of pressure in the water, 60 x 90, flying right. */
export function drawWaterRing(flight: number): string {
  const size = 1 + 0.12 * sine(flight);
  const ring = (x: number, half: number, width: number, opacity: number) =>
    stroked(
      `M${x} ${-half}
        C${round(x + half * 0.7)} ${-half * 0.6} ${round(x + half * 0.7)} ${half * 0.6} ${x} ${half}`,
      '#f4ffff',
      width,
      opacity,
    );
  // The arcs get smaller, thinner and fainter towards the left, which reads as a wake behind a
  // ring that flies right.
  return placed(
    0,
    0,
    ring(6, 42, 8, 0.95) + ring(-14, 33, 6, 0.7) + ring(-32, 24, 4.5, 0.45) + ring(-46, 15, 3.5, 0.3),
    { scale: size },
  );
}

export function drawBubbles(spots: [x: number, y: number, radius: number][]): string {
  // The outline grows with the bubble: radius 8 gives a stroke of 1.9, radius 16 gives 2.4.
  return spots
    .map(
      ([x, y, radius]) =>
        `<circle cx="${x}" cy="${y}" r="${radius}" fill="#dffaff" fill-opacity="0.22" stroke="#e9fdff" ` +
        `stroke-width="${round(lerp(1.4, 2.4, radius / 16))}" stroke-opacity="0.85"/>` +
        circle(x + radius * 0.3, y - radius * 0.35, radius * 0.22, '#ffffff'),
    )
    .join('');
}
