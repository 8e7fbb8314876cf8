// Everything in the sea that hurts, but for the crabs and the octopus. Drawn around 0,0 where nothing else is said.
import { lightOf, MONSTER_LINE, shadowOf } from '../core/colour.ts';
import { circle, contactShadow, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import {
  cosine,
  lerp,
  type Point,
  randomFrom,
  rotation,
  round,
  sine,
  type Transform,
} from '../core/geometry.ts';
import { bezier, curveThrough, ribbon, warp } from '../core/paths.ts';

/** One giant urchin; its spines swing. */
function drawUrchin(seed: number, radius: number, phase: number): string {
  // Starting again from the same seed gives the same spines in each frame, so that `phase` alone
  // moves them. The numbers are drawn in a fixed order, two per spine; one more call in between
  // would change the spines that follow.
  const random = randomFrom(seed);
  const spines = Array.from({ length: 22 }, (_, i) => {
    // Angles are parts of a full turn. The fan runs from -0.58 to 0.08, which is 0.33 to either
    // side of straight up at -0.25, and leaves the underside bare. The last term swings a spine by
    // 0.012 at most, a little later from one to the next, like a wave.
    const turn = -0.58 + (i / 21) * 0.66 + (random() - 0.5) * 0.02 + 0.012 * sine(phase + i * 0.22);
    const length = radius * (1.55 + random() * 0.4);
    const [x, y] = [cosine(turn), sine(turn)];
    const tip: Point = [x * length, y * length];
    const side = radius * 0.1;
    // -y, x is at right angles to the direction of the spine, so this gives the needle its width.
    // The foot lies at the centre, where the body's circle covers it later.
    const needle = `M${round(-y * side)} ${round(x * side)}L${round(tip[0])} ${round(tip[1])}L${round(y * side)} ${round(-x * side)}Z`;
    // The red point takes up the last 24 per cent of the needle.
    const red: Point = [x * length * 0.76, y * length * 0.76];
    const thin = side * 0.3;
    return (
      inked(needle, '#3a3450', 1.6, MONSTER_LINE) +
      filled(
        `M${round(red[0] - y * thin)} ${round(red[1] + x * thin)}L${round(tip[0])} ${round(tip[1])}L${round(red[0] + y * thin)} ${round(red[1] - x * thin)}Z`,
        '#ff4a5e',
      )
    );
  });
  return (
    spines.join('') +
    circle(0, 0, radius, '#3a3450', MONSTER_LINE, 3) +
    filled(
      `M${-radius} 0A${radius} ${radius} 0 0 0 ${radius * 0.3} ${radius * 0.95}A${radius * 1.3} ${radius * 1.3} 0 0 1 ${-radius} 0Z`,
      '#241f38',
    ) +
    ellipse(radius * 0.36, -radius * 0.42, radius * 0.3, radius * 0.18, '#7d74a0') +
    [0, 1, 2, 3, 4]
      .map((i) =>
        circle(
          radius * 0.6 * cosine(i / 5 + 0.1),
          radius * 0.6 * sine(i / 5 + 0.1),
          radius * 0.08,
          '#5f5680',
        ),
      )
      .join('')
  );
}

/** A heap of giant sea urchins, 140 x 160. */
export const drawUrchins = (phase: number): string =>
  contactShadow(76, 70, 156) +
  placed(70, 66, drawUrchin(5, 27, phase)) +
  placed(36, 122, drawUrchin(9, 30, phase + 0.3)) +
  placed(104, 124, drawUrchin(14, 28, phase + 0.6));

const BACK = '#5f7f9c';
const BELLY = '#eef2ec';

/** It swings from the tail up while it is in the air. */
const bendOf =
  (sway: number): Transform =>
  (x, y) => [x + 9 * sine(sway + y / 420) * Math.max(0, (150 + y) / 300) ** 1.4, y];

/** A row of teeth from 0,0 upwards that points to the left. */
const teeth = (count: number, length: number): string =>
  Array.from({ length: count }, (_, i) =>
    inked(`M0 ${-i * 12}L${-length} ${-i * 12 - 6}L0 ${-i * 12 - 12}Z`, '#ffffff', 1, MONSTER_LINE),
  ).join('');

/**
 * The path of the lower jaw is drawn around this point, so that opening it is a plain turn.
 */
const HINGE: Point = [-26, -74];

/** Snout up, belly to the left, 300 px from nose to tail. `jaws` 0 shut, 1 wide open. */
export function drawShark(jaws: number, sway: number): string {
  // The bend fades towards the snout: about 8.6 px at the tail's end, y 140, and 1.3 px at most
  // near the hinge. That is why jaw, teeth and eye can do without `warp`. Math.max is needed
  // because the snout goes up to y -162, where a negative number to the power 1.4 would be NaN.
  const bend = bendOf(sway);
  const body = `M-4 118C-34 70 -50 0 -45 -56C-44 -66 -42 -72 -40 -76L-12 -84C-12 -108 -4 -140 12 -162
    C42 -144 56 -98 53 -48C50 22 28 92 10 120Z`;
  const belly = 'M-4 118C-34 70 -50 0 -45 -56C-44 -66 -42 -72 -40 -76L-12 -84C-22 -46 -20 28 2 118Z';
  const bellyShade = 'M-4 118C-34 70 -50 0 -45 -56C-44 -66 -42 -72 -40 -76L-32 -78C-42 -46 -36 30 -4 118Z';
  const tail = `M2 104C-14 122 -42 138 -62 142C-40 118 -24 108 -8 92Z
    M6 104C20 124 46 138 66 140C52 118 34 106 14 92Z`;
  const fin = 'M42 -34C68 -26 86 0 90 30C72 22 54 20 46 24Z';
  const flipper = 'M-44 -14C-66 2 -76 24 -76 48C-60 38 -46 34 -36 36Z';
  const opening = 46 * jaws;
  // Where the end of the jaw goes, seen from the hinge, so that the inside of the mouth can
  // stretch along with it. Shut, it lies at -16, -136; at `jaws` 1, after 46 degrees, at about
  // -64, -124.
  const jawTip = rotation(-opening)(10, -62);
  const jaw =
    inked('M-16 8C-20 -18 -12 -48 8 -70C18 -52 20 -24 18 2Z', BELLY, 3, MONSTER_LINE) +
    filled('M-16 8C-20 -18 -12 -48 8 -70C-2 -46 -6 -20 -2 6Z', shadowOf(BELLY, 0.24)) +
    (jaws > 0.15 ? placed(15, -60, teeth(4, 11), { turn: 180 }) : '');
  // Fins, mouth, jaw and teeth come before the body, which hides their roots. Up to `jaws` 0.15,
  // about 7 degrees, there are no teeth and the gap is filled with the line colour, so it reads as
  // a closed mouth.
  return (
    inked(warp(tail, bend), BACK, 3, MONSTER_LINE) +
    inked(warp(fin, bend), BACK, 3, MONSTER_LINE) +
    inked(warp(flipper, bend), shadowOf(BACK, 0.2), 3, MONSTER_LINE) +
    filled(
      `M-34 -70L${round(HINGE[0] + jawTip[0])} ${round(HINGE[1] + jawTip[1])}L6 -140L0 -74Z`,
      jaws > 0.15 ? '#8a2440' : MONSTER_LINE,
    ) +
    placed(...HINGE, jaw, { turn: -opening }) +
    (jaws > 0.15 ? placed(-10, -90, teeth(4, 13), { turn: 14 }) : '') +
    inked(warp(body, bend), BACK, 3.2, MONSTER_LINE) +
    filled(warp(belly, bend), BELLY) +
    filled(warp(bellyShade, bend), shadowOf(BELLY, 0.24)) +
    stroked(warp('M20 -50L36 -46M19 -36L36 -32M18 -22L34 -18', bend), shadowOf(BACK, 0.5), 3.4) +
    stroked(warp('M46 -60C48 -30 44 20 28 66', bend), lightOf(BACK, 0.4), 4) +
    circle(19, -104, 9, '#fff6d8', MONSTER_LINE, 2.6) +
    circle(16, -106, 4.2, MONSTER_LINE) +
    stroked('M4 -110L30 -119', MONSTER_LINE, 5.4)
  );
}

/** Somebody has been kind to one of them. */
export function drawBandage(sway: number): string {
  // The same bend as in drawShark: with the same `sway` the bandage stays on the body.
  const bend = bendOf(sway);
  return (
    inked(warp('M-28 56C-8 68 22 66 38 52L31 76C18 86 -6 88 -20 78Z', bend), '#fff4e4', 2.2, MONSTER_LINE) +
    stroked(warp('M-22 67C-4 76 18 74 34 64', bend), '#d9c9b4', 2) +
    inked(warp('M34 56L54 48L56 64L36 68Z', bend), '#fff4e4', 2, MONSTER_LINE) +
    stroked(warp('M-2 68L6 80M6 68L-2 80', bend), '#d8404a', 3.6)
  );
}

/** Spray that comes before the shark: 160 x 275, standing on its foot. `share` from 0 to 1. */
export function drawSpray(share: number): string {
  // Half an arch of a sine: 120 px at `share` 0, the full 250 at about 0.55, and down to 159 at 1.
  // Math.min keeps a larger share from making the height negative.
  const height = 250 * Math.sin(Math.PI * Math.min(1, 0.16 + share * 0.62));
  const half = lerp(26, 44, share);
  // A fixed seed, so the drops keep their places in the spray from one share to the next.
  const random = randomFrom(8);
  const column = `M${80 - half} 275C${80 - half * 0.7} ${275 - height * 0.5} ${80 - half * 0.9} ${275 - height * 0.8} ${80 - half * 0.5} ${275 - height}
    L${80 - half * 0.2} ${275 - height * 0.84}L${80} ${275 - height * 1.06}L${80 + half * 0.24} ${275 - height * 0.82}L${80 + half * 0.56} ${275 - height * 0.97}
    C${80 + half * 0.9} ${275 - height * 0.7} ${80 + half * 0.7} ${275 - height * 0.4} ${80 + half} 275Z`;
  const drops = Array.from({ length: 12 }, (_, i) => {
    const side = i % 2 ? 1 : -1;
    // Drops fly outwards as the spray grows: 6 to 26 px from the middle at `share` 0, 21 to 91 at
    // 1.
    const out = (0.3 + random()) * (20 + 50 * share);
    const y = 275 - height * (0.3 + random() * 0.8);
    return ellipse(80 + side * out, y, 4 + random() * 4, 6 + random() * 4, '#e9fdff', 0.95);
  });
  const ring = ellipse(80, 272, 40 + 34 * share, 9, '#ffffff', 0.8);
  // The pale second layer is the column without its middle peak. The pattern finds that peak by
  // its x of exactly 80; if it moves, nothing matches and the whole column turns pale.
  return (
    ring +
    filled(column, '#bfeef4', 0.92) +
    filled(column.replace(/L80 [^L]+L/, 'L'), '#ffffff', 0.35) +
    stroked(
      `M${80 - half * 0.3} 262C${80 - half * 0.1} ${275 - height * 0.4} ${80 - half * 0.3} ${275 - height * 0.6} ${80 - half * 0.1} ${275 - height * 0.76}`,
      '#ffffff',
      6,
    ) +
    drops.join('')
  );
}

export interface Jelly {
  colour: string;
  /** Number of threads and their length. */
  threads: [count: number, length: number];
}

export const JELLIES = {
  leaper: { colour: '#9a6fd0', threads: [4, 44] },
  sinker: { colour: '#f08ab4', threads: [6, 66] },
} satisfies Record<string, Jelly>;

/** A jellyfish, 100 x 120, that rises. Its bell closes and opens. */
export function drawJelly({ colour, threads: [count, length] }: Jelly, phase: number): string {
  const open = 1 + 0.14 * sine(phase);
  const threads = Array.from({ length: count }, (_, i) => {
    // Needs at least two threads, since a single one would divide 0 by 0. The factor `open` keeps
    // the roots under the bell while its edge moves in and out.
    const x = lerp(-26, 26, i / (count - 1)) * open;
    const spine = bezier(
      [x, 6],
      [x - 8, 6 + length * 0.3],
      [x + 10 * sine(phase + i * 0.2), 6 + length * 0.6],
      [x + 6 * sine(phase + 0.3 + i * 0.2), 6 + length * (i % 2 ? 0.8 : 1)],
      9,
    );
    // The threads taper by 0.36 per point of the spine, which stays above zero up to index 12. A
    // finer spine needs a smaller step.
    const body = ribbon(
      spine,
      spine.map((_, at) => 4.4 - at * 0.36),
    );
    return inked(body.outline, i % 2 ? colour : lightOf(colour, 0.3), 2, MONSTER_LINE);
  });
  // Just the two lower corners follow `open`, from 34.4 to 45.6 px off the middle. The shade and
  // the stinging edge use the same factor and have to be changed along with it.
  const bell = `M${round(-40 * open)} 8C-46 -44 46 -44 ${round(40 * open)} 8C30 0 22 14 13 6C8 14 -8 14 -13 6C-22 14 -30 0 ${round(-40 * open)} 8Z`;
  return (
    threads.join('') +
    inked(bell, colour, 3, MONSTER_LINE) +
    filled(
      `M${round(-40 * open)} 8C-46 -36 -14 -40 0 -37C-24 -28 -30 -8 -24 6C-30 6 -34 4 ${round(-40 * open)} 8Z`,
      shadowOf(colour, 0.3),
    ) +
    filled('M8 -29C22 -26 30 -16 32 -6C24 -16 16 -20 6 -22Z', lightOf(colour, 0.6)) +
    ellipse(-9, -9, 4.6, 6.5, MONSTER_LINE) +
    ellipse(12, -9, 4.6, 6.5, MONSTER_LINE) +
    circle(-7.5, -11.5, 1.7, '#ffffff') +
    circle(13.5, -11.5, 1.7, '#ffffff') +
    stroked('M-17 -19L-5 -15M20 -19L8 -15', MONSTER_LINE, 3.2) +
    // The edge that stings.
    stroked(
      `M${round(-38 * open)} 7C-30 0 -22 14 -13 6C-8 14 8 14 13 6C22 14 30 0 ${round(38 * open)} 7`,
      '#ff5a76',
      3.4,
    )
  );
}

/** A spiky star, 80 x 80. */
export function drawSeaStar(phase: number): string {
  const red = '#d8404a';
  const open = 1 + 0.1 * sine(phase);
  const points = Array.from({ length: 10 }, (_, i): Point => {
    // Even points are the tips and breathe between 33.3 and 40.7 px; the odd ones between the arms
    // stay at 15. Subtracting a quarter turn below puts the first tip straight up.
    const size = i % 2 ? 15 : 37 * open;
    return [size * cosine(i / 10 - 0.25), size * sine(i / 10 - 0.25)];
  });
  const spikes = Array.from({ length: 5 }, (_, i) =>
    [0.5, 0.78]
      .map((place) => {
        // 360 / 5, so the spikes sit on the arms, at 50 and 78 per cent of their length. They are
        // painted before the star, which covers their roots.
        const turn = i * 72;
        const y = -37 * open * place;
        const length = 11 + 5 * sine(phase);
        return placed(
          0,
          0,
          inked(
            `M-5 ${round(y + 5)}L${round(-9 - length * 0.6)} ${round(y - length * 0.5)}L-3 ${round(y - 4)}ZM5 ${round(y + 5)}L${round(9 + length * 0.6)} ${round(y - length * 0.5)}L3 ${round(y - 4)}Z`,
            '#ffd0a0',
            1.6,
            MONSTER_LINE,
          ),
          { turn },
        );
      })
      .join(''),
  );
  return (
    spikes.join('') +
    inked(curveThrough(points, true, 0.5), red, 3, MONSTER_LINE) +
    Array.from({ length: 5 }, (_, i) =>
      placed(0, 0, [10, 18, 26].map((y, at) => circle(0, -y * open, 3.2 - at * 0.6, '#ffb08a')).join(''), {
        turn: i * 72,
      }),
    ).join('') +
    ellipse(-5, 0, 3.4, 4.6, MONSTER_LINE) +
    ellipse(7, 0, 3.4, 4.6, MONSTER_LINE) +
    stroked('M-11 -7L-2 -4M13 -7L4 -4', MONSTER_LINE, 2.8)
  );
}

/** What is left of a ball of ink, from 0 to 1. */
export function drawInkBurst(share: number): string {
  const blots = Array.from({ length: 9 }, (_, i) => {
    // At `share` 0 the blots lie together, 10 px from the middle; at 1 they have spread to 42, 48
    // or 54 px, depending on i % 3, which breaks up the ring.
    const out = 10 + 32 * share + (i % 3) * 6 * share;
    const size = lerp(14, 3, share) + (i % 2) * 3;
    return inked(
      `M${round(out * cosine(i / 9) - size)} ${round(out * sine(i / 9))}a${round(size)} ${round(size)} 0 1 0 ${round(size * 2)} 0a${round(size)} ${round(size)} 0 1 0 ${round(-size * 2)} 0Z`,
      '#3a1a4c',
      lerp(3, 1.4, share),
      '#ff4a5e',
    );
  });
  // The flash lasts for the first half, shrinking from 20 to 15 px and fading from 0.9 to 0.4, on
  // top of the fading of the whole group.
  const flash = share < 0.5 ? ellipse(0, 0, 20 - 10 * share, 20 - 10 * share, '#ffd9c9', 0.9 - share) : '';
  return `<g opacity="${round(1 - share * 0.6)}">${blots.join('')}${flash}</g>`;
}
