// What stands and flies in Davi Town. Lined, two tones, one accent. Origin: top left.
import { LINE, lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  blurred,
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  gradient,
  placed,
  type Stops,
  stroked,
} from '../../core/drawing.ts';
import { cosine, type Point, randomFrom, round, sine } from '../../core/geometry.ts';
import { warp } from '../../core/paths.ts';
import { fluffy } from '../../nature/fluff.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/** The crown is a heap of round clumps: centre, size, seed. */
const CLUMPS: [x: number, y: number, size: number, seed: number][] = [
  [92, 236, 172, 3],
  [322, 228, 178, 5],
  [204, 254, 196, 8],
  [102, 156, 176, 14],
  [316, 138, 186, 17],
  [208, 116, 222, 11],
];

/**
 * Paints from back to front: outlines, a dark mass, a smaller lighter mass moved up and to the
 * right, lit tufts, specks. The outlines of the six clumps go down before any fill, so the fills
 * hide the lines inside the heap and only its outer rim keeps one. Stroking clump by clump would
 * leave lines across the leaves.
 */
function drawCrown(green: string): string {
  // The shifts dx and dy are shares of a clump's size, so big clumps move further: with 0.04 and
  // -0.05 the clump of 222 goes 8.88 right and 11.1 up, the one of 172 only 6.88 and 8.6. The last
  // argument keeps to the unshifted seed and stays between 9 and 12.
  const clumps = (colour: string, grow: number, dx = 0, dy = 0, seedShift = 0) =>
    CLUMPS.map(([x, y, size, seed]) =>
      filled(
        fluffy(
          x + size * dx,
          y + size * dy,
          size * grow,
          size * grow * 0.84,
          seed + seedShift,
          9 + (seed % 4),
        ),
        colour,
      ),
    ).join('');
  // Same centre, size, seed and last argument as the fill with grow 1. Change them in both places,
  // or the dark mass no longer follows its line.
  const line = CLUMPS.map(([x, y, size, seed]) =>
    stroked(fluffy(x, y, size, size * 0.84, seed, 9 + (seed % 4)), outlineOf(green), 5),
  );
  // Centre, width, height and seed of the lit tufts.
  const lit: [number, number, number, number, number][] = [
    [226, 62, 150, 58, 41],
    [350, 112, 86, 66, 42],
    [126, 118, 96, 54, 43],
    [346, 210, 92, 56, 44],
    [120, 212, 84, 46, 45],
    [236, 236, 90, 44, 46],
  ];
  // The fixed seed scatters the specks the same way on each call. A speck takes three numbers, for
  // x, y and colour, even when it is then thrown away, so another draw in between would move the
  // specks after it.
  const random = randomFrom(31);
  const specks = Array.from({ length: 56 }, () => {
    const [x, y] = [30 + random() * 350, 36 + random() * 260];
    // An ellipse around 205, 164, 168 wide and 112 high to either side, keeps the specks on the
    // leaves. A speck at 340, 164 counts as 90 away and stays; one at 205, 280 is 116 away and
    // becomes an empty string.
    const inside = Math.hypot((x - 205) / 1.5, y - 164) < 112;
    const colour = random() > 0.45 ? lightOf(green, 0.5) : shadowOf(green, 0.4);
    return inside ? filled(`M${round(x)} ${round(y)}q6 -8 13 -2q-5 7 -13 2Z`, colour, 0.75) : '';
  });
  return (
    line.join('') +
    clumps(shadowOf(green, 0.26), 1) +
    clumps(green, 0.88, 0.04, -0.05, 1) +
    lit.map(([x, y, w, h, seed]) => filled(fluffy(x, y, w, h, seed, 7), lightOf(green, 0.26))).join('') +
    specks.join('')
  );
}

/** The plane tree. Two branches fork at 235, 110 and hold the ball. */
export function drawPlaneTree(): string {
  const bark = '#96613f';
  const trunk = `M170 524C190 480 184 410 186 330L126 250L142 240L198 296L204 230L226 230L226 300L282 240
    L298 250L238 336C234 420 238 480 264 524C236 512 214 514 212 524C204 514 188 512 170 524Z`;
  const fork = 'M240 172C238 142 226 122 200 106M238 150C240 130 252 116 274 104';
  // The order hides the joints. The crown covers the top of the trunk, a dark hollow goes on the
  // crown, and the fork on the hollow. The last two tufts cover the lower ends of the fork, which
  // would otherwise show as cut stubs in front of the leaves. The fork is stroked 12 wide and
  // again 7 wide, which leaves 2.5 of outline on either side.
  return (
    placed(214, 523, contactShadow(92)) +
    furniture(trunk, bark, 2) +
    filled(
      'M170 524C190 480 184 410 186 330L197 326C198 410 200 480 194 517C186 516 178 519 170 524Z',
      shadowOf(bark, 0.4),
    ) +
    stroked('M214 466C218 426 212 396 216 356M222 494C226 474 224 454 226 440', '#6d4436', 2.5) +
    ellipse(214, 408, 8, 12, '#5a3030') +
    drawCrown('#5fae4d') +
    filled(fluffy(238, 120, 112, 84, 7, 9), '#3f7d42') +
    stroked(fork, outlineOf(bark), 12) +
    stroked(fork, bark, 7) +
    stroked('M234 140C230 128 220 118 204 109', lightOf(bark, 0.3), 2) +
    filled(fluffy(244, 172, 78, 36, 9, 8), '#5fae4d') +
    filled(fluffy(250, 166, 44, 16, 10, 6), lightOf('#5fae4d', 0.26))
  );
}

/** An old football, patched once. */
export function drawBall(): string {
  const dark = '#3a2a34';
  // The paths are drawn around the middle of the ball. With radius 31.5 and a line of 3 it reaches
  // 33 out, from 2 to 68 both ways.
  return placed(
    35,
    35,
    circle(0, 0, 31.5, '#f4eacb', dark, 3) +
      filled('M-30 0A30 30 0 0 0 17 24.500C-6 23 -22 13 -30 0Z', '#c9b79a') +
      filled('M-9 -9L9 -9L13 8L0 17L-13 8Z', dark) +
      stroked('M-9 -9L-18 -24M9 -9L18 -24M13 8L29 10M-13 8L-29 10M0 17L0 30', dark, 2.5) +
      placed(
        15,
        -14,
        box(-9, -8, 18, 16, '#d8404a', { radius: 2, line: dark, width: 1.6 }) +
          stroked('M-5 -4L-1 -4M3 -4L6 -4M-5 4L-1 4M3 4L6 4', '#f4eacb', 1.8),
        { turn: 16 },
      ),
  );
}

/** Buck, the town's sheepdog. Faces left, sees nothing, knows everybody. He pants twice while his tail wags once. */
export function drawBuck(phase: number): string {
  const [white, grey] = ['#f3ecdc', '#8d94a6'];
  const fur = (path: string, colour: string) => furniture(path, colour, 2.2);
  // The tail swings 20 to either side of its resting turn of -30, so between -50 and -10.
  const wag = 20 * sine(phase);
  // Runs from 0, mouth nearly shut, to 1, tongue furthest out. It drives both the tongue and the
  // nod of the head, which keeps the two in step.
  const pant = 0.5 + 0.5 * sine(phase * 2);
  const plume = fur(fluffy(16, -14, 44, 24, 4, 6), grey) + filled(fluffy(26, -18, 20, 13, 6, 5), white);
  // The plume is drawn next to 0,0 and turned there, so the tail swings from its root.
  const tail = placed(40, -14, plume, { turn: -30 + wag });
  const paw = (x: number) =>
    fur(
      `M${x - 15} 0C${x - 18} -12 ${x - 6} -16 ${x + 2} -15C${x + 10} -14 ${x + 13} -6 ${x + 11} 0Z`,
      white,
    ) + stroked(`M${x - 8} -1L${x - 8} -6M${x - 2} -1L${x - 2} -7`, shadowOf(white, 0.5), 1.8);
  const body =
    fur(fluffy(10, -54, 84, 112, 12, 11), grey) +
    filled(fluffy(20, -66, 50, 76, 13, 9), lightOf(grey, 0.22)) +
    fur(fluffy(-16, -58, 52, 92, 15, 9), white) +
    filled('M-38 -66C-42 -40 -36 -22 -26 -16C-28 -34 -26 -54 -20 -74Z', shadowOf(white, 0.24));
  // The tongue hangs from a fixed root at -106; its lowest edge moves from -88 to -82 as he pants.
  // The mouth is stroked after it and covers the straight upper edge.
  const muzzle =
    fur(
      'M-66 -128C-70 -112 -56 -102 -40 -104C-26 -106 -20 -116 -24 -128C-36 -138 -56 -138 -66 -128Z',
      white,
    ) +
    furniture(
      `M-50 -106C-52 ${-96 + 4 * pant} -48 ${-88 + 6 * pant} -42 ${-88 + 6 * pant}
        C-36 ${-88 + 6 * pant} -34 ${-98 + 4 * pant} -36 -106Z`,
      '#ee8a94',
      1.8,
    ) +
    stroked('M-58 -110C-50 -104 -40 -104 -30 -110', LINE, 2.6) +
    ellipse(-64, -128, 8, 6.5, LINE) +
    ellipse(-62, -130, 2.6, 1.8, '#8d94a6');
  // No eyes are drawn; the white tuft falls over the brow after the muzzle. The ear comes last, on
  // top of the fur.
  const head =
    fur(fluffy(-18, -136, 78, 66, 21, 10), grey) +
    muzzle +
    fur(fluffy(-28, -146, 56, 42, 23, 8), white) +
    filled(fluffy(-38, -140, 28, 22, 25, 6), shadowOf(white, 0.16)) +
    fur(
      'M-2 -150C14 -156 26 -140 24 -120C22 -106 10 -102 4 -110C0 -122 -6 -136 -2 -150Z',
      shadowOf(grey, 0.16),
    );
  const collar = furniture('M-36 -100C-22 -92 4 -92 18 -102L20 -92C4 -82 -22 -82 -36 -90Z', '#d8404a', 1.8);
  // Tail and hind paw go behind the body, the two front paws before it, and the head covers the
  // upper part of the collar. The ground is y 0 in his own measure, so scaling leaves his feet at
  // 172. The head sinks by up to 1.6 with the panting while the body stays still.
  return placed(
    66,
    172,
    contactShadow(54, 2) +
      tail +
      paw(40) +
      body +
      paw(-28) +
      paw(-4) +
      collar +
      circle(-12, -82, 6, '#f2b632', outlineOf('#f2b632'), 2) +
      placed(0, 1.6 * pant, head),
    { scale: 0.9 },
  );
}

/** Park bench: green slats on cast iron. */
export function drawBench(): string {
  const [green, iron] = ['#4f9a5e', '#3d5560'];
  // The lower 38 percent of a slat is its shaded edge: at height 15 the shade starts 9.3 down and
  // is 5.7 high. The overhang lengthens both ends, so the seat with 10 runs from 8 to 252 and the
  // back slats from 18 to 242.
  const slat = (y: number, height: number, overhang = 0) => {
    const [left, right] = [18 - overhang, 242 + overhang];
    return (
      furniture(
        `M${left} ${y}L${right} ${y}L${right + 1} ${y + height}L${left - 1} ${y + height}Z`,
        green,
        2,
      ) +
      box(left, y + height * 0.62, right - left, height * 0.38, shadowOf(green, 0.3)) +
      stroked(`M${left + 60} ${y + 4}L${right - 12} ${y + 4}`, lightOf(green, 0.4), 2)
    );
  };
  const side = (x: number) =>
    furniture(`M${x - 6} 202L${x - 5} 150L${x + 5} 150L${x + 7} 202Z`, iron) +
    furniture(`M${x - 5} 156L${x - 10} 66L${x} 66L${x + 6} 156Z`, iron);
  const arm = (x: number) =>
    stroked(`M${x} 152C${x - 14} 148 ${x - 12} 126 ${x} 126L${x + 4} 126`, outlineOf(iron), 10) +
    stroked(`M${x} 152C${x - 14} 148 ${x - 12} 126 ${x} 126L${x + 4} 126`, iron, 5);
  // The iron sides stand behind the slats and the arms go in front of the seat, so the order
  // matters.
  return (
    placed(130, 203, contactShadow(122)) +
    side(44) +
    side(216) +
    [72, 94, 116].map((y) => slat(y, 15)).join('') +
    slat(150, 16, 10) +
    arm(28) +
    arm(232)
  );
}

/** Somebody's supper: a crumpled bag and a dented can. Once taken it has no shadow. */
export function drawGarbage(taken = false): string {
  const [paper, red] = ['#d9a566', '#d8404a'];
  // The can is drawn upright around 0,0 and laid on its side when it is placed.
  const can =
    furniture('M-11 -30L11 -30L13 -12L8 -4L12 10L-12 10L-8 -2L-13 -12Z', red, 1.8) +
    filled('M-11 -29L-4 -29L-6 -12L-2 -4L-5 9L-11 9L-8 -2L-12 -12Z', shadowOf(red, 0.34)) +
    filled('M-12 -16L13 -12L9 -4L-9 -6Z', '#f7ead0') +
    ellipse(0, -30, 11, 3.4, '#c9d3d9');
  // Only the shadow depends on taken; bag and can keep their places, so both pictures line up.
  return (
    (taken ? '' : placed(48, 102, contactShadow(44))) +
    furniture('M14 100L8 66L18 58L14 46L30 50L38 42L50 50L62 46L60 62L66 78L60 100Z', paper, 2) +
    filled('M15 99L9 67L19 59L24 70L18 82L28 99Z', shadowOf(paper, 0.34)) +
    stroked('M38 44L42 62L34 76L46 88M60 62L48 70', shadowOf(paper, 0.45), 2) +
    filled('M44 96L50 84L58 98Z', lightOf(paper, 0.4), 0.7) +
    placed(80, 94, can, { turn: 74, scale: 0.92 })
  );
}

/** A closed red umbrella; its hook is at 0,0. */
function drawUmbrella(): string {
  const red = '#d8404a';
  const hook = 'M14 4C14 -12 -6 -12 -6 2L-6 30';
  // The canopy starts at 28 and covers the end of the shaft at 30, so the hook has to be stroked
  // first.
  return (
    stroked(hook, outlineOf('#a86b3c'), 9) +
    stroked(hook, '#a86b3c', 4.5) +
    furniture('M-12 28L0 28C6 56 4 84 -3 104L-9 104C-16 84 -18 56 -12 28Z', red, 2) +
    filled('M-12 29L-7 29C-10 56 -10 84 -7 103L-9 103C-15 84 -17 56 -12 29Z', shadowOf(red, 0.36)) +
    stroked('M-3 32C0 56 -1 80 -5 100', shadowOf(red, 0.4), 1.8) +
    box(-13, 46, 15, 6, '#f2b632', { radius: 2, line: outlineOf(red), width: 1.6 }) +
    stroked('M-6 104L-6 114', '#5d6f7c', 3.5)
  );
}

/** A fallen branch leans on the bench and keeps an umbrella for whoever needs it. */
export function drawBranch(taken = false): string {
  const bark = '#8a5a3c';
  // The limb and its two twigs share one path. The wide outline is stroked for the whole path
  // before the bark, so no dark line crosses the places where the twigs leave the limb.
  const branch =
    'M20 146C46 118 66 84 96 40C102 34 108 28 116 24M74 74C62 62 50 56 36 54M94 44C106 46 118 44 130 38';
  // Position, length and angle; the leaves sit near the tips of the limb and the twigs.
  const leaves: [number, number, number, number][] = [
    [116, 26, 30, 46],
    [108, 34, 26, -24],
    [34, 54, 32, -80],
    [40, 54, 28, -30],
    [130, 38, 22, 84],
  ];
  // The umbrella comes last, in front of the wood. Its 0,0 is the hook, so the small turn swings
  // it from there and it stays hung at 92, 46.
  return (
    (taken ? '' : placed(46, 150, contactShadow(40))) +
    stroked(branch, outlineOf(bark), 13) +
    stroked(branch, bark, 8) +
    stroked('M28 140C52 112 72 80 100 38', lightOf(bark, 0.3), 2.4) +
    leaves.map(([x, y, length, angle]) => placed(x, y, drawLeaf(length, 9, angle, '#6aa84f'))).join('') +
    placed(92, 46, drawUmbrella(), { turn: -4, scale: 0.9 })
  );
}

/** The cast-iron street lamp; in the rain it is lit. */
export function drawStreetLamp(lit: boolean): string {
  const iron = '#3f5f66';
  // The foot of the post is 0,0 and the lamp grows into negative y. Being lit changes only the
  // colour of the glass; the glow on the surroundings has to be painted by the caller, as
  // drawRainyTown does.
  return placed(
    40,
    512,
    contactShadow(34) +
      furniture('M-20 0L-16 -26L-7 -34L-5 -418L5 -418L7 -34L16 -26L20 0Z', iron) +
      filled('M-19 -1L-15 -25L-7 -33L-5 -410L-1 -410L-2 -1Z', shadowOf(iron, 0.4)) +
      stroked('M2 -300L3 -60', lightOf(iron, 0.3), 2) +
      furniture('M-11 -126L11 -126L11 -114L-11 -114Z', '#f2b632', 1.6) +
      furniture('M-9 -346L9 -346L9 -338L-9 -338Z', iron, 1.6) +
      furniture('M-22 -416L22 -416L30 -468L-30 -468Z', lit ? '#ffe9a0' : '#e9f3ee') +
      filled('M-20 -418L-28 -466L-11 -466L-8 -418Z', '#ffffff', 0.5) +
      stroked('M0 -418L0 -466', iron, 3) +
      furniture('M-37 -466L37 -466L15 -492L-15 -492Z', iron) +
      filled('M-36 -467L-15 -491L-4 -491L-16 -467Z', shadowOf(iron, 0.4)) +
      circle(0, -498, 6, '#f2b632', outlineOf('#f2b632'), 2),
  );
}

/** The town's pride: a polished litter bin with its own little roof. */
export function drawLitterBin(): string {
  const [green, copper] = ['#2f8f63', '#c9764a'];
  // The factor 0.92 draws the grooves together towards the bottom, 18 becoming 16.56, because the
  // bin narrows from 31 to 26 on either side.
  const grooves = [-14, 2, 18].map((x) => stroked(`M${x} -150L${x * 0.92} -62`, shadowOf(green, 0.4), 3));
  // Built upwards from the ground at 0,0. The lid hides the upper edge of the bin, and the roof
  // comes after its posts because they reach to -200, past its lower edge at -190.
  return placed(
    45,
    243,
    contactShadow(34) +
      furniture('M-18 0L-15 -10L-6 -14L-6 -56L6 -56L6 -14L15 -10L18 0Z', '#3d5560') +
      filled('M-17 -1L-14 -9L-5 -13L-5 -55L-1 -55L-1 -1Z', '#263b46') +
      furniture('M-31 -160L31 -160L26 -52C24 -48 -24 -48 -26 -52Z', green, 2) +
      filled('M-30 -159L-14 -159L-12 -50C-18 -50 -24 -50 -25 -53Z', shadowOf(green, 0.4)) +
      grooves.join('') +
      stroked('M25 -150L22 -70', lightOf(green, 0.5), 3, 0.8) +
      circle(4, -104, 13, '#f4eacb') +
      stroked('M-3 -102L3 -111L10 -102M4 -110L4 -96', green, 3) +
      furniture('M-35 -170L35 -170L34 -158L-34 -158Z', lightOf(green, 0.12), 2) +
      stroked('M-26 -170L-26 -200M26 -170L26 -200', outlineOf(copper), 7) +
      stroked('M-26 -170L-26 -200M26 -170L26 -200', copper, 3.5) +
      furniture('M-41 -198C-30 -202 -12 -214 0 -230C12 -214 30 -202 41 -198L39 -190L-39 -190Z', copper, 2) +
      filled(
        'M-40 -198C-30 -202 -12 -214 0 -229C-8 -212 -16 -202 -18 -191L-38 -191Z',
        shadowOf(copper, 0.36),
      ) +
      circle(0, -233, 4.5, '#f2b632', outlineOf(copper), 2),
  );
}

/** Wings beat up and down behind a slim body; it flies to the right. */
export function drawButterfly(colour: string, phase: number): string {
  // Stays between 0.1 and 1. It must not reach 0 or less, because the spot on the wing takes its
  // height from it.
  const spread = 0.55 + 0.45 * cosine(phase);
  const dark = shadowOf(colour, 0.5);
  const wing = (size: number, tone: string, lean: number) => {
    // The height factor runs from 1.1 at full spread down to -0.7, so a wing shrinks to a line at
    // spread 0.45 and then turns over below the body. The point -17, -13 lands at -17, -14.3 with
    // spread 1 and at -17, 9.1 with spread 0.1, for size 1 and no lean.
    const beat = (x: number, y: number): Point => [x * size + lean * spread, y * size * (2 * spread - 0.9)];
    // The spot takes the same way as the wing's outline, so it stays on the wing through the beat.
    const [x, y] = beat(-17, -13);
    return (
      furniture(warp('M0 0C-6 -18 -22 -26 -25 -15C-27 -6 -16 1 0 0Z', beat), tone, 1.8) +
      furniture(warp('M0 0C-12 0 -22 6 -17 13C-12 18 -3 10 0 0Z', beat), shadowOf(tone, 0.12), 1.8) +
      ellipse(x, y, 3, 2.4 * spread, '#fff8e2')
    );
  };
  // The smaller, darker wing goes under the body and the near one over it. The whole insect rises
  // from 33.6 to 30 as the wings go up.
  return placed(
    36,
    34 - 4 * spread,
    wing(0.86, shadowOf(colour, 0.22), 9) +
      stroked('M-9 5L8 -3', dark, 5) +
      stroked('M8 -4Q13 -9 17 -8M8 -4Q14 -5 17 -3', dark, 1.6) +
      wing(1, colour, 0),
  );
}

/** It stands where the rain has been. Its feet dissolve before they touch the hills. */
export function drawRainbow(): string {
  const colours = ['#ee6a6a', '#f4a25a', '#f7dc72', '#8ccf7a', '#6ab6dc', '#7f7fd0'];
  const arcs = colours.map((colour, i) => {
    const radius = 186 - i * 8;
    // The radii go from 186 to 146 in steps of 8, and a stroke of 8.6 overlaps its neighbour by
    // 0.6, so no gap opens between the colours. The arc climbs from left to right over the top,
    // around 200, 206.
    return stroked(`M${200 - radius} 206A${radius} ${radius} 0 0 1 ${200 + radius} 206`, colour, 8.6, 0.8);
  });
  // White in the mask means visible. The bow is still at 0.8 at y 110, which is 0.55 of the 200
  // high box, and is gone at 200, just above the ends of the arcs at 206.
  const fade: Stops = [
    [0, '#ffffff'],
    [0.55, '#ffffff', 0.8],
    [1, '#ffffff', 0],
  ];
  return (
    `<defs>${gradient('fade', fade)}<mask id="feet">${box(0, 0, 400, 200, 'url(#fade)')}</mask></defs>` +
    `<g mask="url(#feet)">${blurred('soft', 2.4, arcs.join(''))}</g>`
  );
}
