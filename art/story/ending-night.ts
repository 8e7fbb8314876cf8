// The last night, in four pictures of 1280 x 544: the eye, the tree, the shoe, the yard.
// Words cover what lies below y 344.
import { LINE, lightOf, mix, shadowOf } from '../core/colour.ts';
import { flattened, graded, withOwnIds } from '../core/composition.ts';
import {
  blurred,
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  inked,
  placed,
  stroked,
} from '../core/drawing.ts';
import { randomFrom } from '../core/geometry.ts';
import { beam, dust, halo, rimmed, vignette, wash } from '../core/light.ts';
import { drawClimber } from '../figure/back-view.ts';
import { HERO } from '../figure/costumes.ts';
import { drawFigure } from '../figure/figure.ts';
import { OLD_SWORD } from '../figure/held.ts';
import { drawOwl } from '../figure/owl.ts';
import { pose } from '../figure/pose.ts';
import { POSES } from '../figure/poses.ts';
import { reachFor } from '../figure/reach.ts';
import { SITTING } from '../figure/staff.ts';
import { drawArchitect } from '../foes/architect.ts';
import { drawBush, drawLeaf } from '../nature/foliage.ts';
import { drawOrange } from '../nature/fruit.ts';
import { BRICKS, drawBricks } from '../rooms/bricks.ts';
import { drawGarbageHeap } from '../rooms/chapter1/yard-things.ts';
import { drawCavernSet, drawVein } from '../rooms/chapter5/cavern.ts';

/** The last 24 px show only through the edge of the command bar. */
const [WIDTH, HEIGHT] = [1280, 544];
/**
 * Both the recoloured artwork and the falling leaves of drawClosingEye are mixed towards this one
 * grey, so a change here shifts the whole withered look together.
 */
const ASH = '#9a9c98';

/** A wall of bricks over the whole picture; its colour lies underneath. */
const drawBrickwork = (seed: number, opacity: number): string =>
  flattened(
    Array.from({ length: 12 }, (_, i) => ({
      sprite: 'bricks',
      x: (i % 4) * BRICKS.width,
      y: Math.floor(i / 4) * BRICKS.height,
      opacity,
    })),
    { bricks: drawBricks(seed) },
    { x: 0, y: 0, width: WIDTH, height: HEIGHT },
  );

/** It all lets go at once: the eye, the roots, and the breath that he has been holding. */
export function drawClosingEye(): string {
  // The first call fixes how far things have faded, the second takes the finished markup. The
  // shares run from 0.22 for the cavern, which has to stay readable, to 0.7 for the nearest vein.
  // Ids count for a whole SVG document, and drawVein appears three times in this picture, so each
  // copy goes through withOwnIds before it is recoloured.
  const withered = (share: number) => (content: string) =>
    graded(withOwnIds(content), (colour) => mix(colour, ASH, share));
  // Only the differences from POSES.idle stand here. The feet are 40 apart, and the look has a
  // positive x and a negative y because the Architect hangs to the right of him and higher up.
  const spent = pose(
    {
      hip: { x: -3, y: 4 },
      lean: -4,
      head: -8,
      nearFoot: { x: -20 },
      farFoot: { x: 20 },
      nearArm: { upper: -16, fore: 4, hand: 'fist' },
      farArm: { upper: 6, fore: 18, hand: 'open' },
      face: { eyes: 1, mouth: 'o', look: { x: 1.3, y: -0.7 }, brow: { tilt: -12, raise: 1 } },
    },
    POSES.idle,
  );
  // A fixed seed keeps the leaves in the same places in each drawing. Every leaf takes five
  // numbers in this order: x, y, colour, length, turn. One more call in between would move all the
  // leaves that follow.
  const random = randomFrom(8);
  const leaves = Array.from({ length: 30 }, () => {
    // Leaves fall within x 80 to 880 and y 20 to 360, so they leave the right third of the picture
    // free. Two draws of 0.5 put a leaf at 480, 190.
    const [x, y] = [80 + random() * 800, 20 + random() * 340];
    // Each leaf gets its own share of ash, so some are still nearly green while others have gone
    // entirely grey.
    const colour = mix('#8f9a6a', ASH, random());
    return placed(x, y, drawLeaf(18 + random() * 16, 7, 0, colour, { lined: false }), {
      turn: random() * 360,
    });
  });
  // Later pieces cover earlier ones. The veins follow the beams so that the light stays behind
  // them, the leaves drift in front of the Architect but behind the hero, and the dust and the
  // vignette lie over everything.
  return (
    placed(0, -150, withered(0.22)(drawCavernSet())) +
    beam(
      'first-light',
      [
        [190, -30],
        [430, -30],
        [560, 540],
        [90, 540],
      ],
      '#fffbe0',
      0.5,
      14,
    ) +
    beam(
      'core',
      [
        [260, -30],
        [370, -30],
        [430, 540],
        [210, 540],
      ],
      '#ffffff',
      0.42,
      16,
    ) +
    placed(90, -40, withered(0.7)(drawVein(0.2, 250)), { turn: 6 }) +
    placed(560, -60, withered(0.62)(drawVein(0.6, 260)), { turn: -5 }) +
    placed(730, -70, withered(0.5)(drawVein(0.1, 200))) +
    halo('dying', 960, 170, 360, '#d23f7c', 0.26) +
    placed(
      826,
      -58,
      rimmed(
        'pale',
        withered(0.42)(drawArchitect({ sway: 0.1, eye: 0.2, mouth: 0.03, look: { x: -0.6, y: 0.5 } })),
        '#fff6d8',
        [-3, -2],
        3,
        0.55,
      ),
      { scale: 1.18 },
    ) +
    leaves.join('') +
    placed(330, 442, rimmed('saved', drawFigure(spent, { held: OLD_SWORD }), '#fffbe0', [-1.5, -3.5], 3), {
      scale: 1.08,
    }) +
    dust(6, 90, [150, 10], [560, 400], '#fffbe0') +
    vignette(WIDTH, HEIGHT, '#150a24', 0.6)
  );
}

/** A neat pyramid. Whoever waits long enough becomes tidy. */
function drawPyramid(x: number, floor: number, base: number): string {
  // Neighbours in a row are 2.06 radii apart, about 35 px, which leaves a gap of 1 px. Rows rise
  // by 1.76 radii, about 30 px and less than a diameter, so each orange settles between the two
  // below it. Another radius keeps these proportions.
  const radius = 17;
  // Rows are built from the floor up, each with one orange fewer: a base of 6 gives 6 + 5 + 4 + 3
  // + 2 + 1 = 21. Taking off half the row's width centres it on x, so six oranges sit at -2.5 to
  // 2.5 steps. The flag that drawOrange gets last is true just for the single one on top.
  return Array.from({ length: base }, (_, row) =>
    Array.from({ length: base - row }, (_, i) =>
      drawOrange(
        x + (i - (base - row - 1) / 2) * radius * 2.06,
        floor - radius - row * radius * 1.76,
        radius,
        row === base - 1,
      ),
    ).join(''),
  ).join('');
}

/** Five strokes and a bar, again and again. */
function drawTally(x: number, y: number, groups: number): string {
  // A group is four uprights and a slanting bar, hence five marks. The 13 groups asked for by
  // drawOrangeTree make 65.
  const marks = Array.from({ length: groups }, (_, i) => {
    // Seven groups fill a row, 44 px apart, and the next row starts 40 px lower. With the origin
    // at 70, 46, group 8 is in column 1 of row 1 and begins at 114, 86.
    const [left, top] = [x + (i % 7) * 44, y + Math.floor(i / 7) * 40];
    // The moves are relative: after a downward stroke the pen is at the bottom, so "m7 -27" steps
    // 7 to the right and back up to the top. Lengths of 26, 27, 25 and 27 make it look done by
    // hand. The bar starts 5 px left of the first upright and ends beyond the last.
    return `M${left} ${top}v26m7 -27v27m7 -26v25m7 -26v27M${left - 5} ${top + 20}l32 -13`;
  });
  // All groups go into one path, so the opacity applies once and the crossings of bar and uprights
  // don't turn out darker.
  return stroked(marks.join(''), '#f2e6c8', 3.2, 0.72);
}

/**
 * The outline runs from y -10 to 554, beyond both edges of the picture, so its inked top and
 * bottom stay out of sight. The shaded side in drawOrangeTree repeats the left edge of this path
 * number for number; move one and the other has to follow.
 */
const TRUNK = `M560 -10C580 90 570 190 536 270C516 320 470 350 400 368C360 380 330 402 350 412C420 412 470 410 500 430
  C520 470 500 500 520 554L920 554C930 490 920 450 950 426C990 406 1050 416 1076 404C1084 386 1040 376 1020 370
  C950 350 910 320 886 262C862 190 862 90 880 -10Z`;

/** Two hundred and six. The last one is in his hand. */
export function drawOrangeTree(): string {
  // Shadow, cracks, bright edge and rungs all derive their tones from this colour, so the tree can
  // be recoloured here alone.
  const bark = '#96664c';
  // Nothing is said about the far arm, because reachFor works it out in the next step.
  const proud = pose(
    {
      lean: 3,
      head: -8,
      nearArm: { upper: 12, fore: 50, hand: 'rest' },
      face: { mouth: 'grin', look: { x: 1.2, y: -0.8 }, brow: { tilt: -14, raise: 1 }, turn: 0.15 },
    },
    SITTING,
  );
  // The target is in the figure's own units, with y negative upwards. After the scale of 1.16 and
  // the move to 330, 386 it lies near 402, 203. The orange for this hand is placed separately,
  // near 412, 165, so a change to the target or to the figure's place has to be made there as
  // well.
  const counting = reachFor(proud, 'far', [62, -158], 'open');
  // Each entry is x, y and turn in degrees. The roots of these bushes lie above the top edge, and
  // turns around 180 let them hang down into the picture. Their position in the list also picks
  // the seed, 20 to 23, so no two look alike.
  const crown: [number, number, number][] = [
    [500, -30, 150],
    [640, -60, 170],
    [800, -56, 190],
    [950, -34, 205],
  ];
  // The bricks are partly transparent and take their colour from the wash under them; the ground
  // then covers their lower rows. The tally comes before the beams, so light falls across it. The
  // crown follows the trunk and hides its upper end, and the orange comes after the figure so that
  // it lies over the hand.
  return (
    wash('stone', 0, 0, WIDTH, HEIGHT, [
      [0, '#8fa08e'],
      [0.6, '#6f8292'],
      [1, '#46566c'],
    ]) +
    drawBrickwork(12, 0.75) +
    wash('ground', 0, 362, WIDTH, HEIGHT - 362, [
      [0, '#8d8a80'],
      [1, '#4a4c5c'],
    ]) +
    halo('daylight', 720, -60, 700, '#fff9d0', 0.95, 430) +
    drawTally(70, 46, 13) +
    beam(
      'left-beam',
      [
        [520, -20],
        [640, -20],
        [470, 420],
        [200, 420],
      ],
      '#fffbe0',
      0.34,
      12,
    ) +
    beam(
      'right-beam',
      [
        [840, -20],
        [960, -20],
        [1240, 420],
        [1010, 420],
      ],
      '#fffbe0',
      0.34,
      12,
    ) +
    inked(TRUNK, bark, 4) +
    filled(
      'M560 -10C580 90 570 190 536 270C516 320 470 350 400 368C360 380 330 402 350 412C420 412 470 410 500 430C520 470 500 500 520 554L600 554C590 440 650 330 650 200C652 120 640 60 634 -10Z',
      shadowOf(bark, 0.34),
    ) +
    stroked(
      'M690 -10C700 120 692 250 650 390M770 -10C764 120 782 260 830 390M604 30C616 130 604 230 566 300M842 20C828 130 838 220 868 290',
      shadowOf(bark, 0.5),
      5,
    ) +
    stroked('M862 -10C846 90 850 190 872 256', lightOf(bark, 0.5), 6) +
    // Roots that serve as rungs.
    [40, 104, 168, 232, 296, 360]
      .map((y) => {
        const rung = `M664 ${y}C696 ${y + 10} 744 ${y + 10} 776 ${y}`;
        // The same curve is drawn twice: 15 px wide in the line colour, then 9 px wide in bark,
        // which leaves an outline of 3 px on either side.
        return stroked(rung, LINE, 15) + stroked(rung, lightOf(bark, 0.26), 9);
      })
      .join('') +
    crown
      .map(([x, y, turn], i) =>
        placed(x, y, drawBush({ seed: 20 + i, leaves: 9, length: 96, width: 20, colour: '#4f9a55' }), {
          turn: turn,
        }),
      )
      .join('') +
    [
      [470, 66],
      [560, 96],
      [900, 92],
      [1000, 60],
    ]
      .map(([x, y]) => stroked(`M${x} ${y - 60}L${x} ${y - 14}`, '#3f6a3a', 4) + drawOrange(x, y, 20, true))
      .join('') +
    placed(720, 372, rimmed('from-above', drawClimber(0.1), '#fffbe0', [0, -3], 3), { scale: 1.04 }) +
    placed(778, 196, drawOwl({ x: -0.9, y: 0.7 }), { scale: 0.48 }) +
    contactShadow(130, 170, 378) +
    drawPyramid(130, 372, 6) +
    contactShadow(130, 1120, 378) +
    drawPyramid(1130, 374, 7) +
    drawPyramid(970, 392, 4) +
    placed(
      330,
      386,
      rimmed('from-tree', drawFigure(counting, { costume: 'zuro' }), '#fffbe0', [2.4, -2.4], 3),
      { scale: 1.16 },
    ) +
    placed(330 + 66 * 1.24, 386 - 178 * 1.24, drawOrange(0, 0, 19, true)) +
    placed(296, 392, drawPyramidSeat()) +
    dust(2, 70, [260, 10], [1160, 360], '#fffbe0') +
    vignette(WIDTH, HEIGHT, '#1c2a3c', 0.6)
  );
}

/** A crate from the kitchen; it says what it was for. */
const drawPyramidSeat = (): string =>
  box(-52, -52, 92, 52, '#b9834f', { line: LINE, width: 3 }) +
  stroked('M-52 -34H40M-52 -17H40', shadowOf('#b9834f', 0.5), 3) +
  drawOrange(-6, -26, 10);

/** The disk that everybody has been looking for, 64 x 46 around 0,0. */
const SSD =
  inked('M-32 -23L32 -23L32 23L-32 23Z', '#33425c', 3) +
  box(-26, -17, 52, 20, '#7fd0c8', { radius: 3 }) +
  stroked('M-20 -11H8M-20 -5H-2', '#eafbf6', 2.6) +
  stroked('M-24 12H2', '#5d7890', 3) +
  circle(22, 13, 4, '#b6ff6a');

/**
 * The order makes the disk stick out of the shoe: it is drawn first, and the body of the shoe then
 * covers its lower part. Turned by 82 degrees and enlarged, it reaches from about y -88 to 0,
 * while the opening lies near y -30. SSD has to be declared above, since this constant is put
 * together as soon as the module loads.
 */
const SHOE =
  stroked(
    'M-40 -92C-52 -108 -34 -118 -44 -136M-10 -98C-22 -114 -2 -124 -14 -142M22 -88C12 -104 30 -112 20 -130',
    '#b9d86a',
    5,
    0.85,
  ) +
  placed(-6, -44, SSD, { turn: 82, scale: 1.25 }) +
  inked(
    'M-48 -30C-52 10 -46 34 -32 40L70 40C94 40 98 22 84 10C64 -4 48 -8 38 -32C20 -22 -24 -20 -48 -30Z',
    '#6f5d86',
    3.6,
  ) +
  filled(
    'M-48 -30C-52 10 -46 34 -32 40L6 40C-16 24 -24 0 -24 -23C-34 -24 -42 -27 -48 -30Z',
    shadowOf('#6f5d86'),
  ) +
  filled('M40 -20C52 -2 66 2 80 12C88 18 90 28 82 34L70 34C78 22 52 10 40 -20Z', lightOf('#6f5d86', 0.3)) +
  inked('M-38 38L82 38L80 52L-36 52Z', '#f0e6d0', 3) +
  stroked('M24 -12L44 -22M32 0L52 -10M42 10L60 2', '#fff4d8', 4.4);

/** Blood rises to a face: only skin turns red. */
const blushing = (content: string): string =>
  graded(content, (colour) =>
    ['#dcb595', '#a98374', '#c98f78'].includes(colour) ? mix(colour, '#e2483f', 0.42) : colour,
  );

/** Nobody ever looks at Zuro. */
export function drawShoe(): string {
  const ashamed = pose(
    {
      lean: 4,
      head: 6,
      face: { turn: 0.35, mouth: 'smile', brow: { tilt: -16, raise: 0 }, look: { x: 0.9, y: 0.5 }, sweat: 1 },
      nearArm: { upper: -14, fore: 30, hand: 'rest' },
    },
    POSES.talk,
  );
  // On the figure at 390, 772 with scale 2.5 this target comes to 600, 372, to the lower left of
  // the shoe. The shoe has its own position, so the two must be moved together.
  const offering = reachFor(ashamed, 'far', [84, -160], 'fist');
  // He is drawn mirrored, so the positive x of his look points left, towards the shoe. His rim
  // light is turned over in the same way, which is why both figures can use the offset 2.4, -1.
  const amazed = pose(
    {
      lean: -6,
      head: -3,
      face: { turn: 0.1, mouth: 'grin', eyes: 1.1, brow: { tilt: -10, raise: 1 }, look: { x: 1.3, y: 0.1 } },
      nearArm: { upper: 44, fore: 146, hand: 'open' },
    },
    POSES.talk,
  );
  // The rays and the halo start from this point and the shoe hangs 4, 26 away from it, so they
  // move as one. The two figures do not follow.
  const [x, y] = [676, 200];
  const rays = Array.from({ length: 16 }, (_, i) => {
    const at = (turn: number) => {
      // One step is a sixteenth of a circle, 22.5 degrees, and a ray fills half of it. The 0.13
      // turns the whole fan by about 3 degrees: ray 0 runs from 2.9 to 14.2 degrees, so no edge
      // lies exactly level.
      const angle = ((turn + 0.13) / 16) * 2 * Math.PI;
      // The farthest corner of the picture is about 760 px from the centre, so with 1200 the outer
      // ends of the rays stay out of sight.
      return `${x + Math.cos(angle) * 1200} ${y + Math.sin(angle) * 1200}`;
    };
    return `M${x} ${y}L${at(i)}L${at(i + 0.5)}Z`;
  });
  // The halo covers the point where the rays meet. The shoe comes after Zuro and so lies in front
  // of his hand. Both figures stand far below the lower edge, at y 772 and 800, which leaves just
  // their upper parts in view; a shadow at their feet would not show.
  return (
    wash('warmth', 0, 0, WIDTH, HEIGHT, [
      [0, '#ffbf6a'],
      [0.55, '#ee7f62'],
      [1, '#a8406a'],
    ]) +
    filled(rays.join(''), '#fff0b0', 0.26) +
    halo('prize', x, y, 330, '#fffbe0', 0.95, 260) +
    placed(
      390,
      772,
      rimmed(
        'zuro',
        blushing(drawFigure(offering, { costume: 'zuro', shadow: false })),
        '#fff3c0',
        [2.4, -1],
        3,
      ),
      { scale: 2.5 },
    ) +
    placed(x + 4, y + 26, SHOE, { turn: -8, scale: 1.5 }) +
    placed(1050, 800, rimmed('tolvan', drawFigure(amazed, { shadow: false }), '#fff3c0', [2.4, -1], 3), {
      scale: 2.52,
      mirror: true,
    }) +
    dust(4, 40, [520, 20], [860, 360], '#fffbe0') +
    vignette(WIDTH, HEIGHT, '#5a1c34', 0.5)
  );
}

/** Curled up on the warmest place in Harsh Town; 0,0 is the middle of what it lies on. */
function drawSleepingCat(): string {
  // Body, curled front and head share this grey and are inked one after the other, so each outline
  // stays visible against the part behind it.
  const grey = '#8f94a8';
  return (
    inked('M-52 0C-56 -34 -20 -48 10 -44C42 -40 58 -20 52 0C40 8 -40 8 -52 0Z', grey, 2.8) +
    filled('M-52 0C-56 -34 -20 -48 0 -45C-26 -34 -34 -14 -26 4C-38 4 -48 3 -52 0Z', shadowOf(grey, 0.32)) +
    stroked('M8 -42Q14 -34 10 -26M22 -38Q28 -30 24 -22M34 -32Q39 -24 36 -16', shadowOf(grey, 0.42), 3) +
    inked('M40 -8C62 2 40 16 4 12C-10 10 -10 0 2 0C20 2 32 0 40 -8Z', grey, 2.6) +
    inked(
      'M-58 -12L-62 -34L-46 -26L-34 -28L-24 -36L-22 -14C-18 2 -30 10 -42 10C-56 10 -62 0 -58 -12Z',
      grey,
      2.8,
    ) +
    filled('M-58 -29L-50 -24L-56 -18ZM-27 -31L-33 -25L-27 -19Z', '#e0a0a4') +
    stroked('M-54 -8Q-50 -4 -46 -8M-36 -8Q-32 -4 -28 -8M-41 0L-41 2', LINE, 2.4) +
    stroked('M-58 0L-72 -3M-58 4L-71 6', '#eef0f6', 1.6)
  );
}

/** His jacket lies on somebody who needs it more. */
const inShirtsleeves = (content: string): string =>
  graded(content, (colour) => {
    // This relies on colours written as #rrggbb: the pairs start at 1, 3 and 5, so '#dcb595' gives
    // 220, 181 and 149.
    const [red, green, blue] = [1, 3, 5].map((start) => parseInt(colour.slice(start, start + 2), 16));
    // Teal is recognised by its numbers, not by the garment: green and blue must each exceed red
    // by at least 24, and green must reach 90. Skin such as 220, 181, 149 fails at once, and dark
    // tones stay as they are.
    if (green < red + 24 || blue < red + 24 || green < 90) return colour;
    // Green stands in for brightness, so the folds and shadows of the cloth survive the change. A
    // green of 125 lands halfway between the grey and the cream; from 170 upwards it is all cream.
    // The test above keeps the share over zero.
    return mix('#8f8a94', '#fff6e2', Math.min(1, (green - 80) / 90));
  });

/** The front half of it: 0,0 is the ground under its front wheel. */
function drawAmbulance(): string {
  // The body ends bluntly at x -330. In drawBackYard, with scale 1.24 and the wheel at x 190, that
  // end comes to about -219, outside the picture, so the missing rear is never seen.
  const [white, green] = ['#dfe6f4', '#3fa07c'];
  return (
    ellipse(-60, 4, 230, 13, '#101a33', 0.5) +
    inked(
      'M-330 -30L-330 -236L-56 -236C-34 -236 -22 -226 -10 -200L22 -134L68 -120C82 -116 88 -104 88 -90L88 -30Z',
      white,
      3.4,
    ) +
    filled('M-330 -30L-330 -74L88 -74L88 -30Z', shadowOf(white, 0.24)) +
    filled('M-330 -112L84 -112L88 -86L-330 -86Z', green) +
    inked('M-62 -216L-50 -216C-38 -216 -32 -210 -24 -194L0 -142L-62 -142Z', '#8fc4ec', 2.6) +
    filled('M-52 -148L-34 -206L-24 -194L-40 -148Z', '#ffffff', 0.5) +
    stroked('M-78 -230V-36M-60 -128H-48', shadowOf(white, 0.5), 3) +
    inked('M-120 -262L-64 -262L-58 -238L-126 -238Z', '#4fb0ff', 3) +
    filled('M-112 -256L-88 -256L-90 -242L-116 -242Z', '#e9f7ff') +
    placed(-110, -178, inked('M-8 -26H8V-8H26V8H8V26H-8V8H-26V-8H-8Z', green, 2.4)) +
    inked('M64 -106L86 -100L88 -82L66 -84Z', '#fff3c0', 2.6) +
    inked('M52 -40L98 -40L98 -26L52 -26Z', '#8fa0ac', 2.6) +
    circle(0, -26, 34, '#262a44', LINE, 4) +
    circle(0, -26, 16, '#a9b4c8')
  );
}

/** One has no voice left, one no jacket, and both have done what they came for. */
export function drawBackYard(): string {
  // He is mirrored when placed, so this look to the right turns left, towards the friend who
  // kneels there. The head bends 18 against a lean of -24, which keeps the face up while the body
  // sinks back.
  const resting = pose(
    {
      lean: -24,
      head: 18,
      nearArm: { upper: 14, fore: 62, hand: 'rest' },
      farArm: { upper: 34, fore: 70, hand: 'rest' },
      face: { eyes: 0.75, mouth: 'smile', brow: { tilt: -14, raise: 3 }, look: { x: 1, y: -0.3 } },
    },
    SITTING,
  );
  // The target comes to about 540, 217 in the picture, within the halo 'proof' at 570, 200. That
  // halo is painted before him and glows behind the raised disk; move the hand and the halo has to
  // go along.
  const kneeling = reachFor(
    pose(
      {
        lean: 6,
        bend: 2,
        head: 4,
        farArm: { upper: 22, fore: 40, hand: 'rest' },
        face: { eyes: 1, mouth: 'smile', look: { x: 1.1, y: 0.3 }, brow: { tilt: -10, raise: 1 } },
      },
      POSES.repairLow,
    ),
    'near',
    [70, -142],
  );
  // This needs the finished pose, because the disk turns with the forearm angle that reachFor has
  // found. At 0.62 the disk is about 40 x 29 in the figure's units.
  const ssd = placed(0, 12, SSD, { turn: kneeling.nearArm.fore + 6, scale: 0.62 });
  // Each entry is x, y and width. All houses are 200 tall, and their lower ends vanish behind the
  // low wall, which is painted later and covers y 196 to 376.
  const roofs = [
    [880, 120, 110],
    [980, 70, 90],
    [1064, 104, 120],
    [1180, 60, 120],
  ].map(
    ([x, y, w]) => box(x, y, w, 200, '#56588a') + box(x + 18, y + 20, 11, 14, '#ffd9a0', { opacity: 0.8 }),
  );
  // The clip path follows the high and the low wall, so that bricks don't spread over the sky;
  // resize those boxes and the path has to change too. The jacket comes after the patient and
  // before the cat, which puts it over his legs and under the animal. The heap is drawn twice, so
  // the second copy gets ids of its own. The blurred bags come late because they are nearest to
  // the viewer.
  return (
    wash('before-sunrise', 0, 0, WIDTH, 300, [
      [0, '#4a5596'],
      [0.55, '#b58ab0'],
      [1, '#ffc39a'],
    ]) +
    halo('sunrise', 1130, 250, 330, '#ffe0a8', 0.9, 170) +
    roofs.join('') +
    box(0, 0, 860, 380, '#6a6f9c') +
    box(860, 196, 430, 180, '#5b5f8d') +
    `<clipPath id="walls"><path d="M0 0H860V196H1280V380H0Z"/></clipPath><g clip-path="url(#walls)">${drawBrickwork(5, 0.9)}</g>` +
    box(852, 186, 440, 16, '#8a8db4') +
    box(842, 0, 22, 376, '#7a7eaa') +
    wash('yard', 0, 372, WIDTH, HEIGHT - 372, [
      [0, '#5d618c'],
      [1, '#2c2f52'],
    ]) +
    halo('blue-light', 250, 110, 420, '#4fb0ff', 0.9, 260) +
    halo('blue-floor', 210, 390, 330, '#4fb0ff', 0.55, 46) +
    placed(190, 406, drawAmbulance(), { scale: 1.24 }) +
    halo('blue-lamp', 76, 96, 160, '#8fd4ff', 0.9, 110) +
    halo('red-light', 560, 60, 200, '#ff6a78', 0.24, 140) +
    placed(560, 20, drawGarbageHeap(), { scale: 1.66 }) +
    placed(930, 150, withOwnIds(drawGarbageHeap()), { scale: 1.04 }) +
    placed(
      800,
      392,
      rimmed('patient', drawFigure(resting, { costume: 'zirevu', shadow: false }), '#8fd0ff', [2.4, -1.4], 3),
      { scale: 1.34, mirror: true },
    ) +
    inked(
      'M862 300C820 292 768 318 690 346C664 356 648 372 652 394L872 400C896 372 892 322 862 300Z',
      HERO.teal,
      4,
    ) +
    filled(
      'M652 394C648 372 664 356 690 346C700 368 780 384 886 372C884 384 880 392 872 400Z',
      HERO.tealShadow,
    ) +
    filled('M772 314L796 304C810 332 814 366 808 398L784 397C790 366 786 338 772 314Z', HERO.mustard) +
    placed(790, 304, drawSleepingCat(), { scale: 0.92 }) +
    halo('proof', 570, 200, 90, '#bffff0', 0.6) +
    placed(
      452,
      396,
      rimmed('friend', inShirtsleeves(drawFigure(kneeling, { held: ssd })), '#8fd0ff', [-2.4, -1.4], 3),
      { scale: 1.26 },
    ) +
    blurred(
      'near-bags',
      5,
      filled('M-20 520C-30 440 20 396 90 410C120 380 210 400 220 470C240 490 240 510 236 520Z', '#1f2244'),
    ) +
    vignette(WIDTH, HEIGHT, '#14163a', 0.6)
  );
}
