// What stands in the first hall of the processing floor. Lined, two tones, one accent. Origin: top left.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  glow,
  gradient,
  linedBox,
  placed,
  stroked,
  words,
} from '../../core/drawing.ts';
import { randomFrom, sine } from '../../core/geometry.ts';
import {
  DANGERS,
  DARK_STEEL,
  drawBarrel,
  drawDangerSign,
  drawLockLamp,
  drawStripes,
  type Lock,
  NIGHT,
  ORANGE,
  RUST,
  STEEL,
} from './processing-things.ts';

/**
 * Lower edge that the lift's frame, cabin and leaves are measured from.
 */
const FOOT = 324;

// The lift

/** Frame and cabin. The leaves lie before it; the reader for the card is at its right. */
export const drawLiftFrame = (): string =>
  `<defs>${gradient('cabin', [
    [0, '#fff6cf'],
    [0.72, '#f0dfae'],
    [0.73, '#a98f78'],
    [1, '#d6bd92'],
  ])}</defs>` +
  filled(`M4 ${FOOT}L128 ${FOOT}L134 ${FOOT + 16}L-2 ${FOOT + 16}Z`, '#8b87b8') +
  linedBox(2, 2, 126, FOOT, DARK_STEEL, 6) +
  box(4, 4, 8, FOOT - 4, shadowOf(DARK_STEEL, 0.35), { radius: 3 }) +
  box(14, 70, 102, FOOT - 70, 'url(#cabin)', { line: outlineOf(DARK_STEEL), width: 2.5 }) +
  box(15, 210, 100, 6, '#b9764a') +
  linedBox(16, 10, 98, 50, NIGHT, 6) +
  filled('M30 46L46 18L62 46Z', ORANGE) +
  filled('M68 20L100 20L84 48Z', '#8a8cc6');

/**
 * Two leaves of 51 close the cabin opening of 102 in drawLiftFrame, and the height of 254 is that
 * of the opening. Change them together.
 */
export const HALL_LIFT_LEAF = { width: 51, height: FOOT - 70 };

export function drawHallLiftLeaf(): string {
  const { width, height } = HALL_LIFT_LEAF;
  // The panel is inset by 1.5 to leave room for its outline within the leaf's own width.
  return (
    linedBox(1.5, 1.5, width - 3, height - 3, STEEL, 1) +
    box(3, 3, 14, height - 6, shadowOf(STEEL, 0.24)) +
    box(38, 3, 4, height - 6, lightOf(STEEL, 0.55)) +
    box(3, 140, width - 6, 10, ORANGE) +
    box(3, 150, width - 6, 3, shadowOf(ORANGE, 0.4))
  );
}

/**
 * Drawn in the coordinates of the lift frame, overlapping its right edge at 128 by 2. Any lock
 * state other than 'red' lights the green lamp.
 */
export const drawLiftReader = (lock: Lock): string =>
  linedBox(126, 176, 23, 60, '#c8404a', 4) +
  box(128, 178, 7, 56, '#86283a', { radius: 3 }) +
  box(131, 206, 14, 5, NIGHT, { radius: 1.5 }) +
  circle(138, 191, 6.4, lock === 'red' ? '#ff8a70' : '#a6ff5a', NIGHT, 2.4) +
  stroked('M133 226L138 220L143 226', '#ffe6d8', 2.6);

// The mannequin

const YELLOW = '#f2c93a';

/** It has modelled the company's work clothes for years. Nobody has told it that they do not help. */
export function drawMannequin(dressed: boolean): string {
  const body = '#e9d3c0';
  const dark = shadowOf(body, 0.3);
  const joint = (x: number, y: number) => circle(x, y, 5.5, '#b9a2a6', outlineOf(body), 2);
  // Three strokes on one path: outline, flesh and a half-transparent shadow down the middle. A
  // width of 17 gives strokes of 22, 17 and about 4.8.
  const limb = (path: string, width: number) =>
    stroked(path, outlineOf(body), width + 5) +
    stroked(path, body, width) +
    stroked(path, dark, width * 0.28, 0.5);
  const stand =
    placed(60, 296, contactShadow(52)) +
    furniture('M14 290L106 290L100 299L20 299Z', '#7d8098', 2) +
    linedBox(56, 200, 8, 92, '#9a9db4', 2);
  // The body is drawn whether or not the suit is worn. The suit has to cover it, so a change to
  // the limbs calls for a look at the sleeves and trousers too.
  const bare =
    limb('M50 176L46 226L48 274', 17) +
    limb('M70 176L76 226L74 274', 17) +
    joint(46, 226) +
    joint(76, 226) +
    limb('M36 92L22 130L30 166', 12) +
    joint(22, 130) +
    furniture(
      'M38 80C48 74 72 74 82 80C86 104 80 126 80 142C82 160 84 170 82 182L38 182C36 168 40 154 40 142C40 126 34 104 38 80Z',
      body,
      2.2,
    ) +
    filled(
      'M38 80C42 78 46 76 50 76C46 110 50 150 48 182L38 182C36 168 40 154 40 142C40 126 34 104 38 80Z',
      dark,
    ) +
    stroked('M42 142Q60 150 80 142', outlineOf(body), 2, 0.6) +
    limb('M84 92L102 118L96 74', 12) +
    joint(102, 118);
  // The shaded pieces repeat the left contour of the piece they lie on. Belt, badge and reflecting
  // bands come last, over the seam.
  const suit =
    furniture('M37 172L83 172L88 272L66 274L60 206L55 274L34 272Z', YELLOW, 2.4) +
    filled('M37 172L49 172L46 273L34 272Z', shadowOf(YELLOW, 0.36)) +
    furniture('M30 84L44 76L36 128L40 164L22 168L14 130Z', YELLOW, 2.2) +
    filled('M30 84L36 80L26 130L30 167L22 168L14 130Z', shadowOf(YELLOW, 0.36)) +
    furniture('M36 80C48 72 72 72 84 80C90 106 84 150 86 184L34 184C36 150 30 106 36 80Z', YELLOW, 2.4) +
    filled(
      'M36 80C40 77 46 75 50 75C44 110 50 150 47 184L34 184C36 150 30 106 36 80Z',
      shadowOf(YELLOW, 0.36),
    ) +
    furniture('M80 80L94 88L113 116L106 74L90 74L94 96Z', YELLOW, 2.2) +
    stroked('M61 78L61 182', shadowOf(YELLOW, 0.6), 2.4) +
    box(37, 158, 48, 8, '#5a4a6a') +
    box(56, 156, 11, 12, '#dfe3f0', { line: NIGHT, width: 1.6 }) +
    box(66, 96, 14, 14, '#5f9a4a', { radius: 2 }) +
    box(36, 252, 20, 6, '#f8f4dc') +
    box(66, 252, 20, 6, '#f8f4dc');
  // The origin is at the wrist and the fingers point down. A turn of 4 lets the hand hang, and 186
  // points it upwards at the end of the raised arm.
  const hand = (x: number, y: number, turn: number) =>
    placed(x, y, furniture('M-6 -2L6 -2L5 12C3 17 -3 17 -5 12Z', body, 2), { turn });
  const head =
    furniture('M34 40C34 14 46 4 62 4C80 4 90 18 88 38C86 58 74 70 62 70C48 70 36 58 34 40Z', body, 2.4) +
    filled('M34 40C34 14 46 4 62 4C48 14 44 32 48 50C50 60 56 66 62 70C48 70 36 58 34 40Z', dark) +
    filled('M72 12C80 16 84 26 84 34C78 26 74 20 70 16Z', '#fff6ea') +
    stroked('M64 44L70 52L64 54', outlineOf(body), 2, 0.5);
  // Both lenses and the strap are built around one centre and tilted together by 17 degrees. The
  // lenses sit at -9 and 15, off the middle, to match a face turned to the right.
  const goggles = placed(
    62,
    32,
    stroked('M-30 0L30 0', NIGHT, 7) +
      stroked('M-30 0L30 0', '#8fd64a', 3) +
      [-9, 15]
        .map(
          (x) =>
            circle(x, 0, 12, '#bfe6f0', NIGHT, 3) +
            filled(`M${x - 6} 4L${x + 2} -8L${x + 6} -8L${x - 2} 6Z`, '#ffffff', 0.7),
        )
        .join(''),
    { turn: -17 },
  );
  // The hands follow the suit so that they come out of the sleeves, and the head follows the neck,
  // whose upper end it hides.
  return (
    stand +
    linedBox(54, 66, 15, 16, dark, 3) +
    bare +
    (dressed ? suit : stroked('M52 100L70 100M52 108L64 108', '#b9a2a6', 2.4)) +
    hand(30, 168, 4) +
    hand(97, 70, 186) +
    head +
    goggles
  );
}

// The vault gate

const GATE = { x: 180, y: 206, radius: 164 };

/** A round door that could keep a flood out, or in. */
export function drawVaultGate(): string {
  const { x, y, radius } = GATE;
  // Moves a part straight up by `out`, then turns it about the centre of the gate. The parts
  // therefore point outwards by themselves: 16 bolts stand 22.5 degrees apart, 8 clamps 45.
  const around = (count: number, out: number, draw: (turn: number) => string) =>
    Array.from({ length: count }, (_, i) =>
      placed(x, y, placed(0, -out, draw(i)), { turn: (i * 360) / count }),
    );
  const hinge = (top: number) =>
    linedBox(4, top, 46, 36, DARK_STEEL, 5) +
    box(8, top + 5, 12, 26, shadowOf(DARK_STEEL, 0.3), { radius: 3 }) +
    circle(40, top + 18, 6, '#b9bbf0', NIGHT, 2);
  // Three bars through the hub make six arms. They reach 40 from the centre, just where the dark
  // rim of the wheel begins: radius 47 less half of its stroke of 14.
  const spokes = [0, 60, 120]
    .map((turn) =>
      placed(x, y + 66, box(-40, -5, 80, 10, '#d6503f', { radius: 5, line: NIGHT, width: 2.4 }), { turn }),
    )
    .join('');
  // From the sill outwards to the viewer: ring, disc, shading, clamps, numeral, hinges and wheel.
  // The shading shapes are larger than the disc and depend on the clip to end at its edge. The
  // numeral is drawn twice, the darker one shifted by 3 to give it depth.
  return (
    filled('M60 404L300 404L324 440L36 440Z', '#8b87b8') +
    box(36, 440, 288, 6, NIGHT, { opacity: 0.45 }) +
    drawStripes(64, 408, 232, 14, 'sill') +
    furniture('M96 330L264 330L292 404L68 404Z', DARK_STEEL, 2.4) +
    filled('M96 330L130 330L112 404L68 404Z', shadowOf(DARK_STEEL, 0.35)) +
    circle(x, y, radius + 12, DARK_STEEL, outlineOf(DARK_STEEL), 3) +
    around(16, radius + 2, () => circle(0, 0, 5, '#a2a4de', NIGHT, 1.6)).join('') +
    `<clipPath id="disc"><circle cx="${x}" cy="${y}" r="${radius - 12}"/></clipPath>` +
    circle(x, y, radius - 12, STEEL, outlineOf(STEEL), 3.4) +
    `<g clip-path="url(#disc)">` +
    filled(
      `M${x - 180} ${y - 180}L${x - 60} ${y - 180}C${x - 140} ${y - 60} ${x - 130} ${y + 90} ${x - 40} ${y + 180}L${x - 180} ${y + 180}Z`,
      shadowOf(STEEL, 0.28),
    ) +
    filled(
      `M${x + 60} ${y - 150}C${x + 130} ${y - 110} ${x + 146} ${y - 30} ${x + 136} ${y + 30}C${x + 124} ${y - 50} ${x + 100} ${y - 100} ${x + 40} ${y - 140}Z`,
      lightOf(STEEL, 0.5),
      0.8,
    ) +
    '</g>' +
    circle(x, y, radius - 38, 'none', shadowOf(STEEL, 0.35), 5) +
    around(8, radius - 25, () => box(-13, -7, 26, 14, DARK_STEEL, { radius: 4, line: NIGHT, width: 2 })).join(
      '',
    ) +
    words(x + 3, y + 7, '2', { size: 156, colour: shadowOf(STEEL, 0.5) }) +
    words(x, y + 4, '2', { size: 156, colour: '#fff4d8' }) +
    hinge(110) +
    hinge(256) +
    circle(x, y + 66, 47, 'none', NIGHT, 14) +
    circle(x, y + 66, 47, 'none', '#d6503f', 8) +
    spokes +
    circle(x, y + 66, 13, '#f2c9a0', NIGHT, 3)
  );
}

/**
 * Shares the centre line of the gate. The ring's upper edge is at about 30, so a height of 16 puts
 * the lamp above it.
 */
export const drawVaultLamp = (lock: Lock): string => drawLockLamp(GATE.x, 16, lock);

// The fingerprint reader

const PRINT =
  'M-11 9C-13 -9 -7 -16 0 -16C8 -16 13 -9 11 9M-6 11C-8 -4 -5 -10 0 -10C6 -10 7 -4 6 11M0 -3L0 11';

/** Its bolts go one after the other; then the cover hangs loose, then it is gone. */
export function drawReader(step: number): string {
  const red = '#b9506a';
  const bolt = (i: number) => {
    // Left or right comes from odd or even, top or bottom from the first or second pair: 0 and 1
    // are the upper corners, 2 and 3 the lower ones.
    const [x, y] = [i % 2 ? 59 : 11, i < 2 ? 11 : 89];
    // Bolts with a number below `step` are gone and leave a dark hole. At step 2 the upper two are
    // out and the lower two still hold.
    return i < step
      ? circle(x, y, 3.6, NIGHT)
      : placed(x, y, furniture('M-6 0L-3 -5.500L3 -5.500L6 0L3 5.500L-3 5.500Z', '#e6e8fa', 2));
  };
  const cover =
    linedBox(2, 2, 66, 96, STEEL, 6) +
    box(4, 4, 14, 92, shadowOf(STEEL, 0.26), { radius: 4 }) +
    box(20, 6, 44, 3, lightOf(STEEL, 0.6), { radius: 1.5 }) +
    linedBox(16, 22, 38, 46, '#2b2a54', 6) +
    ellipse(35, 45, 14, 18, red, 0.4) +
    placed(35, 46, stroked(PRINT, '#ff9a9a', 2.4)) +
    circle(35, 81, 4.6, '#ff5a48', NIGHT, 2) +
    [0, 1, 2, 3].map(bolt).join('');
  // While at least one bolt holds, the inside cannot be seen and is not built.
  if (step < 4) return cover;
  // The same outer box as the cover, so the reader keeps its place when the cover goes. The cables
  // hang to 126, well below the box that ends at 98.
  const open =
    linedBox(2, 2, 66, 96, DARK_STEEL, 6) +
    box(8, 8, 54, 84, '#14252a', { radius: 3, line: NIGHT, width: 2 }) +
    box(13, 16, 44, 62, '#2f7a54', { radius: 2 }) +
    box(19, 24, 16, 13, NIGHT) +
    box(40, 28, 12, 20, NIGHT) +
    box(18, 56, 20, 10, '#e0a83a') +
    stroked('M35 30L45 20M24 37L24 56M46 48L46 62L38 62', '#a6e8a0', 2) +
    [19, 25, 31].map((x) => box(x, 21, 2, 3, '#dfe3f0') + box(x, 37, 2, 3, '#dfe3f0')).join('') +
    stroked('M14 84C4 104 22 112 14 126', NIGHT, 6) +
    stroked('M14 84C4 104 22 112 14 126', '#ff6a4a', 3) +
    stroked('M50 82C64 96 46 108 56 118', NIGHT, 6) +
    stroked('M50 82C64 96 46 108 56 118', '#f2c93a', 3);
  // At step 4 the cover is still drawn, turned by 9 degrees and with all four holes empty. From 5
  // on there is just the open box.
  return step === 4 ? open + placed(7, 6, cover, { turn: 9 }) : open;
}

/** Sparks that fly up and go out, over lamps that no longer know what they mean. */
export function drawSparks(phase: number): string {
  // The fixed seed gives each spark the same direction and reach in every frame. Only `phase`
  // moves them; with a new seed per frame they would jump about.
  const random = randomFrom(31);
  const sparks = Array.from({ length: 9 }, (_, i) => {
    // The nine sparks start a ninth of the cycle apart, and the remainder sends a spent one back
    // to the start. With phase 0.5, spark 0 is halfway and spark 5 has just begun again, at about
    // 0.06.
    const age = (phase + i / 9) % 1;
    const direction = random() * 2 - 1;
    const reach = 26 + random() * 34;
    // Sideways steady, upwards a throw: y starts at 58, is highest at about 52 when the age is
    // 0.275, and falls to 94 at the end.
    const [x, y] = [45 + direction * reach * age, 58 - 44 * age + 80 * age * age];
    const colour = ['#fff6c0', '#9fe6ff', '#ffb04a'][i % 3];
    // Head, tail and the tail's opacity shrink with age. The head keeps a radius of 0.8, so it
    // stays visible until its cycle restarts.
    return (
      circle(x, y, 2.8 * (1 - age) + 0.8, colour) +
      stroked(`M${x} ${y}L${x - direction * 9 * (1 - age)} ${y + 7 - 16 * age}`, colour, 2, 1 - age)
    );
  });
  const lamps = [
    [28, 40, '#ff5a48'],
    [62, 46, '#9cf25a'],
    [34, 78, '#7fd0ff'],
    [58, 82, '#f2c93a'],
  ] as const;
  // The negative half of the wave is cut off, so the arc's glow grows from 30 to 38 at most and
  // rests at 30 in between.
  const flash = Math.max(0, sine(phase * 2));
  // Two shapes take turns: the first from 0 to 0.2 and again from 0.5 to 0.7, the second for the
  // rest.
  const bolt = phase % 0.5 < 0.2 ? 'M36 52L44 60L38 66L50 76' : 'M54 50L46 58L54 64L44 74';
  return (
    `<defs>${glow('arc', [
      [0, '#eafcff', 0.9],
      [0.4, '#8fe0ff', 0.4],
      [1, '#8fe0ff', 0],
    ])}</defs>` +
    circle(45, 62, 30 + flash * 8, 'url(#arc)') +
    lamps.map(([x, y, colour], i) => circle(x, y, (i + Math.floor(phase * 6)) % 3 ? 3 : 5, colour)).join('') +
    stroked(bolt, '#ffffff', 3) +
    sparks.join('')
  );
}

// Small things

export const drawBarrelStack = (): string =>
  placed(65, 156, contactShadow(66)) +
  placed(96, 156, drawBarrel('#a8664e', RUST)) +
  placed(33, 157, drawBarrel('#6f7ab0', RUST + placed(6, -36, drawDangerSign(0, 0, 24, DANGERS.skull)))) +
  placed(63, 80, drawBarrel('#c07a48', placed(-4, 2, RUST)), { turn: 2 });

/** Two steps up to a walk of chequer plate. Its edge is as high as he can climb. */
export function drawSteps(): string {
  const tread = (x: number, y: number, width: number) => {
    // One dash per 12 of width, less one, which keeps the last inside the plate: a tread of 200
    // gets 15, ending at 183. Odd and even ones differ in height, for the chequer.
    const dashes = Array.from({ length: Math.floor(width / 12) - 1 }, (_, i) =>
      stroked(`M${x + 10 + i * 12} ${y + (i % 2 ? 3 : 7)}l5 -3`, '#dfe1fa', 1.8),
    );
    return (
      linedBox(x, y, width, 11, lightOf(STEEL, 0.16), 2) +
      dashes.join('') +
      box(x + 2, y + 11, width - 4, 5, NIGHT, { opacity: 0.4 })
    );
  };
  // Whatever `y` it starts from, a face ends at 88, so the steps stand on one floor line.
  const face = (x: number, y: number, width: number) =>
    linedBox(x, y, width, 88 - y, DARK_STEEL, 2) +
    box(x + 2, y + 2, width * 0.16, 84 - y, shadowOf(DARK_STEEL, 0.34));
  // From back to front: the high walk, then the two lower steps, each covering the foot of the one
  // behind it.
  return (
    placed(100, 88, contactShadow(104)) +
    face(6, 8, 188) +
    drawStripes(12, 20, 176, 9, 'edge') +
    tread(0, 0, 200) +
    face(50, 40, 100) +
    tread(46, 33, 108) +
    face(58, 66, 84) +
    tread(54, 60, 92)
  );
}

// The way to the tunnels

const BARS = [38, 60, 82, 104, 126];
const RUSTY = '#8f6a6a';

/** A brick of darkness with a far green light in it. */
const drawTunnelMouth = (): string =>
  `<defs>${glow('far', [
    [0, '#eaffa0', 1],
    [0.35, '#9ade4a', 0.7],
    [1, '#2f6a44', 0],
  ])}</defs>` +
  filled('M4 274L156 274L164 292L-4 292Z', '#8b87b8') +
  furniture('M4 274L4 74C4 24 40 2 80 2C120 2 156 24 156 74L156 274Z', DARK_STEEL, 2.4) +
  filled('M4 274L4 74C4 24 40 2 80 2C44 14 20 36 20 78L20 274Z', shadowOf(DARK_STEEL, 0.36)) +
  filled('M22 272L22 78C22 40 48 20 80 20C112 20 138 40 138 78L138 272Z', '#171a33') +
  filled('M44 272L44 110C44 82 60 70 80 70C100 70 116 82 116 110L116 272Z', '#22304a') +
  ellipse(80, 176, 46, 62, 'url(#far)') +
  filled('M22 272L66 216L94 216L138 272Z', '#55805a', 0.5) +
  [40, 80, 120].map((x) => circle(x, 11 + Math.abs(x - 80) * 0.2, 3, '#a2a4de')).join('');

/**
 * Just the bars, without the opening, since the hall side and the tunnel side share them over
 * different backgrounds. The crossbars come after the uprights and lie before them.
 */
const drawBars = (): string =>
  BARS.map(
    (x) =>
      box(x - 5, 20, 10, 250, RUSTY, { line: '#2a2238', width: 2.4, radius: 3 }) +
      box(x - 4, 22, 3.4, 246, shadowOf(RUSTY, 0.4)),
  ).join('') +
  [58, 150, 240].map((y) => linedBox(24, y, 112, 11, lightOf(RUSTY, 0.12), 3)).join('') +
  placed(52, 100, filled('M-4 0L8 2L6 14L10 30L2 24L-4 34L-8 18Z', '#c07048', 0.55));

/** A scrap of a grey work shirt. Somebody was in a hurry. */
const SCRAP =
  furniture('M84 162C92 158 100 166 106 162L110 186L104 182L101 196L95 186L89 200L86 182Z', '#98a0a8', 2) +
  filled('M84 162C88 160 90 162 92 163L92 190L89 200L86 182Z', '#69727f');

export function drawGrate(loose: boolean): string {
  // The scrap is joined to the bars, so it shifts and tilts with them once the grate is loose.
  const bars = drawBars() + SCRAP;
  // The tunnel stays where it is and only the bars move. Loose, they are shifted, turned and
  // skewed, and two empty holes show in the frame; otherwise four bolts hold the corners.
  return (
    drawTunnelMouth() +
    (loose
      ? placed(-8, 14, `<g transform="skewX(-5)">${placed(20, 6, bars, { turn: 5 })}</g>`) +
        circle(30, 52, 4, NIGHT) +
        circle(128, 244, 4, NIGHT)
      : bars +
        [
          [26, 62],
          [134, 62],
          [26, 246],
          [134, 246],
        ]
          .map(([x, y]) => circle(x, y, 5, '#c07048', NIGHT, 2))
          .join(''))
  );
}

/** The same grate from the tunnel: the hall behind it is violet. */
export const drawGrateFromBehind = (): string =>
  `<defs>${gradient('hall', [
    [0, '#6a5fc0'],
    [0.5, '#a79cf4'],
    [1, '#d6cfff'],
  ])}${gradient('ray', [
    [0, '#c9bfff', 0.5],
    [1, '#c9bfff', 0],
  ])}</defs>` +
  filled('M4 274L156 274L230 326L-70 326Z', 'url(#ray)') +
  furniture('M4 274L4 74C4 24 40 2 80 2C120 2 156 24 156 74L156 274Z', '#6a5a68', 2.4) +
  filled('M4 274L4 74C4 24 40 2 80 2C44 14 20 36 20 78L20 274Z', '#45394e') +
  filled('M22 272L22 78C22 40 48 20 80 20C112 20 138 40 138 78L138 272Z', 'url(#hall)') +
  filled('M90 272L98 200L126 200L138 240L138 272Z', '#5b52a8', 0.5) +
  placed(160, 6, drawBars(), { mirror: true, turn: -4 }) +
  box(4, 274, 152, 8, '#8b7f9c');
