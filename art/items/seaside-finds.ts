// Small things that lie in the sand, on a counter or in the item bar. Each is drawn around 0,0, within 90 x 80.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { cosine, sine } from '../core/geometry.ts';

/**
 * Draws small finds as strings of markup, with no state kept between calls. Each function joins
 * its shapes in painting order, so whatever comes later covers what came before; moving a line
 * changes what is hidden. Shades are mostly derived from one base colour, and several drawings are
 * built upright and then turned as a whole by `placed`. Two take a moving value, the steam of the
 * fish and the bearing of the compass, and give a still image for that one moment.
 */
export function drawBinoculars(): string {
  const black = '#46505f';
  // `x` is the middle line of a tube. Both tubes are the same shape moved sideways, not mirrored,
  // so the shadow falls on the left of each.
  const tube = (x: number) =>
    inked(`M${x - 10} -24L${x + 8} -24L${x + 14} 20C${x + 14} 30 ${x - 16} 30 ${x - 16} 20Z`, black, 2.8) +
    filled(
      `M${x - 10} -24L${x - 4} -24L${x - 6} 27C${x - 12} 26 ${x - 16} 24 ${x - 16} 20Z`,
      shadowOf(black, 0.5),
    ) +
    stroked(`M${x + 4} -14L${x + 8} 12`, lightOf(black, 0.45), 3) +
    ellipse(x - 1, 21, 12, 5.5, '#7fd3de') +
    ellipse(x + 3, 20, 4, 2, '#ffffff') +
    inked(`M${x - 11} -31L${x + 9} -31L${x + 9} -23L${x - 11} -23Z`, '#2f3744', 2.4);
  // Strap and bridge come first, so the tubes cover their ends; the yellow wheel comes last and
  // stays whole.
  return (
    stroked('M-28 -26C-46 -8 -40 26 -16 34C4 40 30 38 38 26', '#b9764a', 3.4) +
    inked('M-8 -12L8 -12L8 4L-8 4Z', '#5c6878', 2.4) +
    tube(-19) +
    tube(20) +
    circle(0, -14, 6, '#f2b632', LINE, 2.4)
  );
}

/** Factor 30. It has been lost for longer than it has been used. */
export function drawSunscreen(): string {
  const orange = '#f58a3c';
  // The eight rays are one upright stroke turned in steps of 45 around the sun's centre: i = 2
  // gives 90, a quarter turn. They start 13 from the centre while the disc ends at 10, which
  // leaves a gap of 3.
  const tube =
    inked('M-17 -32L17 -32L12 22L-12 22Z', orange, 2.8) +
    filled('M-17 -32L-7 -32L-5 22L-12 22Z', shadowOf(orange, 0.34)) +
    inked('M-19 -38L19 -38L18 -30L-18 -30Z', lightOf(orange, 0.4), 2.4) +
    inked('M-10 22L10 22L9 36L-9 36Z', '#fff4d8', 2.6) +
    stroked('M-4 25L-4 33M1 25L1 33M6 25L6 33', '#c0b49a', 2) +
    circle(2, -8, 10, '#fff0a8') +
    Array.from({ length: 8 }, (_, i) =>
      placed(2, -8, stroked('M0 -13L0 -16.500', '#fff0a8', 3), { turn: i * 45 }),
    ).join('') +
    circle(-1, -10, 1.6, LINE) +
    circle(5, -10, 1.6, LINE) +
    stroked('M-2 -6Q2 -2 6 -6', LINE, 2);
  return placed(0, 0, tube, { turn: 28 });
}

/**
 * The thickness comes from ellipses set lower than the face. At the bottom the face's outline ends
 * at 12.5, the green at 13.5 and the dark edge at 16.5, so one unit of green shows. `drawCoins`
 * lays its coins in order, the last one on top.
 */
const coin = (x: number, y: number, turn = 0) =>
  placed(
    x,
    y,
    ellipse(0, 3.5, 19, 13, LINE) +
      ellipse(0, 2.5, 16.5, 11, '#4f9a72') +
      ellipse(0, 0, 18.5, 12.5, LINE) +
      ellipse(0, 0, 16, 10.5, '#e9b84a') +
      ellipse(0, 0, 11, 6.8, '#c98f34') +
      ellipse(1, -0.6, 10, 6, '#f3cd6c') +
      stroked('M-4 1L0 -4L4 1M0 -4L0 4', '#a8742c', 2.2),
    { turn },
  );

/** Old coins; the sea has given them green edges. */
export const drawCoins = (): string =>
  coin(-18, 10, -8) + coin(20, 14, 6) + coin(2, 0, -4) + coin(8, -14, 12);

/** The upper shell stands on its hinge; 0,0 is the middle. */
export function drawOyster(isOpen: boolean, hasPearl = false): string {
  const shell = '#8b93a8';
  // Used open and closed alike, so the lower shell keeps its place when the oyster changes state.
  const lower = 'M-38 6C-38 26 -20 34 2 34C24 34 40 24 38 4C20 14 -18 16 -38 6Z';
  const ribs = (path: string) => stroked(path, shadowOf(shell, 0.45), 2.4);
  // A closed oyster returns here, so `hasPearl` has no effect unless `isOpen` is true.
  if (!isOpen) {
    return (
      inked(lower, shell, 2.8) +
      filled('M-38 6C-38 26 -20 34 2 34C-12 28 -22 20 -24 11Z', shadowOf(shell, 0.36)) +
      inked('M-40 6C-36 -14 -16 -24 4 -24C26 -23 40 -10 40 4C22 16 -20 18 -40 6Z', lightOf(shell, 0.2), 2.8) +
      filled(
        'M-40 6C-36 -14 -16 -24 -4 -24C-20 -14 -26 0 -24 11C-30 10 -36 8 -40 6Z',
        shadowOf(shell, 0.25),
      ) +
      ribs('M-22 -10C-6 -18 16 -18 28 -8M-28 2C-8 -6 18 -7 34 1') +
      stroked('M8 -18Q18 -17 25 -12', '#eef2f6', 3)
    );
  }
  // From back to front: the raised shell and its lining, then the lower shell over their bottom
  // edge, then the flesh. The pearl must come last, since it reaches up to y -4, across the rim of
  // the lower shell.
  return (
    inked('M-36 2C-44 -22 -26 -38 0 -38C28 -38 44 -22 37 2C20 12 -20 12 -36 2Z', shell, 2.8) +
    filled('M-29 0C-35 -18 -20 -31 0 -31C22 -31 35 -18 30 0C16 7 -16 7 -29 0Z', '#f6dfe6') +
    filled('M-29 0C-35 -18 -20 -31 -6 -31C-18 -20 -20 -6 -16 4C-22 3 -26 2 -29 0Z', '#cfa9c4') +
    inked(lower, shell, 2.8) +
    filled('M-33 10C-16 18 18 17 33 8C30 20 16 24 2 24C-14 24 -28 20 -33 10Z', '#f0c9cf') +
    ribs('M-24 27C-8 32 14 32 28 25') +
    (hasPearl
      ? circle(3, 8, 12, '#fffaf2', LINE, 2.6) +
        filled('M-8 4C-10 14 -2 20 5 19C-2 16 -5 10 -4 2Z', '#c9b9d4') +
        circle(7, 4, 3.6, '#ffffff')
      : '')
  );
}

export function drawBanknotes(): string {
  const green = '#8fc08a';
  // The rolled end is centred on the bundle's right edge, x 28, and hides it. The red band is
  // taller than the notes by 2 at top and bottom, so it seems to wrap around them; its shade
  // starts at y 8, level with theirs.
  return placed(
    0,
    0,
    inked('M-36 -14L28 -14L28 18L-36 18Z', green, 2.8) +
      filled('M-36 8L28 8L28 18L-36 18Z', shadowOf(green, 0.3)) +
      stroked('M-28 -7L14 -7M-28 0L16 0', '#e6f4d4', 3) +
      ellipse(28, 2, 11, 18.5, LINE) +
      ellipse(28, 2, 8.4, 16, lightOf(green, 0.45)) +
      stroked('M28 -8C34 -6 34 10 28 11C23 10 23 -2 28 -3C31 -2 31 5 28 6', '#4a8a5c', 2.4) +
      inked('M-10 -16L2 -16L2 20L-10 20Z', '#e5576a', 2.4) +
      filled('M-10 8L2 8L2 20L-10 20Z', shadowOf('#e5576a', 0.34)),
    { turn: -14 },
  );
}

/**
 * The shade is one path with two closed parts, the left horn and the inner right side. It repeats
 * points of the crust's outline, so a change to the outline has to be made in both.
 */
export function drawCroissant(): string {
  const crust = '#e3a04c';
  return (
    inked(
      'M-42 20C-44 -2 -26 -28 2 -28C30 -28 46 0 42 20C38 28 28 24 26 14C20 4 10 2 0 2C-12 2 -20 6 -26 16C-30 26 -40 28 -42 20Z',
      crust,
      2.8,
    ) +
    filled(
      'M-42 20C-44 -2 -26 -28 -6 -28C-24 -16 -32 2 -33 22C-37 26 -41 25 -42 20ZM-4 2C10 -2 26 6 33 23C28 22 27 18 26 14C20 4 10 2 0 2Z',
      shadowOf(crust, 0.32),
    ) +
    stroked(
      'M-34 -6C-26 -2 -22 4 -22 9M-20 -21C-12 -14 -10 -6 -10 2M2 -28C6 -18 6 -8 4 1M22 -22C20 -12 18 -4 15 3M37 -4C32 0 28 6 25 11',
      '#a8642c',
      2.8,
    ) +
    stroked('M8 -22C12 -22 16 -20 18 -18M-12 -22L-6 -23', '#ffe3a4', 4)
  );
}

/** A paper cone. `steam` runs through a cycle; without it the fish has gone cold. */
export function drawFishAndChips(steam?: number): string {
  // Drawn around a point near its middle, so `turn` leans a chip without moving it far from `x`,
  // `y`.
  const chip = (x: number, y: number, turn: number) =>
    placed(
      x,
      y,
      inked('M-4 -18L4 -18L4 14L-4 14Z', '#f5cf5c', 2.2) + filled('M-4 -18L-1 -18L-1 14L-4 14Z', '#c9983a'),
      {
        turn,
      },
    );
  const paper = '#f4ecd8';
  // Compared with undefined because 0 is a valid moment of the cycle and must still draw steam.
  const wisps =
    steam === undefined
      ? ''
      : [-14, 4, 20]
          .map((x, i) => {
            // The wisps run about a third of a cycle apart: `steam` 0.5 gives 0.5, 0.84 and 0.18.
            // The remainder keeps its sign, so `steam` should not be negative.
            const rise = (steam + i * 0.34) % 1;
            // A wisp climbs 22 units per cycle. Its opacity is 0 at both ends and 0.75 halfway, so
            // the jump back to the start is not seen.
            return stroked(
              `M${x} ${-36 - rise * 22}q-5 -6 0 -12q5 -6 0 -12`,
              '#ffffff',
              3.4,
              0.75 * Math.sin(Math.PI * rise),
            );
          })
          .join('');
  // Three chips stand behind the fish and one before it. The paper follows them all and hides
  // their lower ends, which makes them seem to be inside the cone.
  return (
    wisps +
    chip(-22, -14, -24) +
    chip(-12, -22, -8) +
    chip(24, -14, 26) +
    inked('M-10 -4C-14 -24 -2 -38 12 -38C24 -34 24 -16 16 -2Z', '#d9934a', 2.6) +
    filled('M-10 -4C-14 -24 -2 -38 6 -38C-4 -28 -4 -14 0 -3Z', '#a8642c') +
    circle(9, -28, 2, '#f8dca0') +
    circle(13, -18, 2, '#f8dca0') +
    circle(4, -20, 2, '#f8dca0') +
    chip(2, -8, 6) +
    inked('M-32 -8C-10 2 12 2 32 -8L8 38L-4 38Z', paper, 2.8) +
    filled('M-32 -8C-24 -4 -16 -2 -10 -1L0 38L-4 38Z', shadowOf(paper, 0.26)) +
    stroked('M-2 8L18 4M0 16L14 13M2 24L10 22', '#9aa4b0', 2.4)
  );
}

/** Green glass, corked, with a map in it. It lies on its side. */
export function drawBottle(): string {
  const glass = '#5fae7c';
  const body = 'M-38 -13C-42 -13 -42 13 -38 13L8 13C18 13 20 6 30 6L38 6L38 -6L30 -6C20 -6 18 -13 8 -13Z';
  // `body` is painted twice: solid under the map, then at 0.24 over it, so that the map seems to
  // lie behind glass. The cork goes on last and covers the end of the neck.
  return placed(
    0,
    0,
    inked(body, glass, 2.8) +
      inked('M-30 -6L4 -6L4 7L-30 7Z', '#f2dfa8', 2) +
      filled('M-30 2L4 2L4 7L-30 7Z', '#c9a868') +
      stroked('M-26 -2L-18 0L-12 -3L-5 0', '#c8463a', 2.2) +
      inked('M-16 -7L-11 -7L-11 8L-16 8Z', '#d9473f', 1.6) +
      filled(body, '#bff0c8', 0.24) +
      filled(
        'M-40 4C-40 9 -40 13 -38 13L8 13C18 13 20 6 30 6L38 6L38 2L28 2C18 2 16 8 8 8L-36 8Z',
        shadowOf(glass, 0.4),
        0.6,
      ) +
      stroked('M-32 -9L4 -9', '#f0fff0', 3, 0.9) +
      inked('M37 -5L47 -4L47 4L37 5Z', '#b9834a', 2.4),
    { turn: -24 },
  );
}

/** `bearing`: where the needle points, in turns from the right. */
export function drawCompass(bearing: number): string {
  // A point one unit from the centre, with y growing downward: a bearing of -0.1 gives about 0.81,
  // -0.59, up and to the right.
  const [x, y] = [cosine(bearing), sine(bearing)];
  // One half of the needle: its tip lies 19 out along the bearing, or opposite for `side` -1, and
  // its base runs 5 to either side across it. Bearing 0 and side 1 give a tip at 19,0 and a base
  // from 0,5 to 0,-5.
  const needle = (side: number, colour: string) =>
    filled(`M${x * 19 * side} ${y * 19 * side}L${-y * 5} ${x * 5}L${y * 5} ${-x * 5}Z`, colour);
  // The ring at the top is stroked twice, dark at 6.5 and gold at 2.6, which leaves a dark edge of
  // about 2 on both sides of the gold. The hub follows both needle halves to cover the middle of
  // their joint.
  return (
    circle(0, -35, 6, 'none', LINE, 6.5) +
    circle(0, -35, 6, 'none', '#d9a13f', 2.6) +
    circle(0, 0, 32, '#d9a13f', LINE, 2.8) +
    filled('M-31 -6A32 32 0 0 0 14 28A36 36 0 0 1 -31 -6Z', '#9a6526') +
    circle(0, 0, 24.5, '#fbf3dc', LINE, 2.4) +
    stroked('M0 -21L0 -17M0 21L0 17M-21 0L-17 0M21 0L17 0', '#8a6a3c', 2.6) +
    needle(-1, '#5f7c94') +
    needle(1, '#e0404a') +
    circle(0, 0, 3.2, LINE) +
    stroked('M8 -20C14 -18 18 -14 20 -9', '#ffffff', 3.4)
  );
}

export function drawFife(): string {
  const wood = '#a8683a';
  // Five finger holes, 10 apart. The larger mouth hole at -23 is drawn separately, beyond the
  // first of them.
  const holes = [-14, -4, 6, 16, 26].map((x) => ellipse(x, -1, 2.8, 2.2, '#3a2426'));
  return placed(
    0,
    0,
    inked('M-42 -6L38 -5C42 -5 42 6 38 6L-42 7Z', wood, 2.8) +
      filled('M-42 2L41 1.500C41 4 40 6 38 6L-42 7Z', shadowOf(wood, 0.4)) +
      inked('M-44 -8L-30 -8L-30 9L-44 9Z', '#d9a13f', 2.4) +
      inked('M32 -7L37 -7L37 8L32 8Z', '#d9a13f', 2.2) +
      ellipse(-23, -1, 4, 2.6, '#3a2426') +
      holes.join('') +
      stroked('M-26 -4L26 -3.500', lightOf(wood, 0.45), 2, 0.7),
    { turn: -32 },
  );
}

/** A toy for the beach, striped; 0,0 is its middle. */
export function drawBeachBall(): string {
  const band = (path: string, colour: string) => filled(path, colour);
  // The coloured bands have no outline of their own and share their edge points, so moving one
  // edge alone opens a gap. They all meet at 4,-20, where the button is drawn afterwards to cover
  // the joint.
  return (
    circle(0, 0, 44, '#fbf6e6', LINE, 3) +
    band('M-12 -42C-40 -28 -48 8 -30 32C-22 10 -16 -12 4 -20Z', '#e5576a') +
    band('M4 -20C26 -22 40 -12 43 4C42 26 24 42 6 43C14 22 12 0 4 -20Z', '#3a8fc8') +
    band('M4 -20C0 -8 -4 20 -14 41C-20 39 -26 36 -30 32C-22 10 -16 -12 4 -20Z', '#f2c53a') +
    band('M-12 -42C2 -46 20 -42 31 -31C22 -30 10 -26 4 -20Z', '#f2c53a') +
    filled('M-43 8A44 44 0 0 0 30 32A52 52 0 0 1 -43 8Z', '#101a33', 0.26) +
    circle(4, -20, 6.5, '#fbf6e6', LINE, 2.2) +
    stroked('M16 -34C24 -31 30 -26 34 -20', '#ffffff', 5, 0.85)
  );
}
