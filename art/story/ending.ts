// How it ends, in seven pictures of 1280 x 520. Words cover what lies below y 344.

import { LINE, lightOf, mix, shadowOf } from '../core/colour.ts';
import { flattened, graded, withOwnIds } from '../core/composition.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  inked,
  placed,
  stroked,
  words,
} from '../core/drawing.ts';
import { type Point, randomFrom } from '../core/geometry.ts';
import { bezier } from '../core/paths.ts';
import { drawBack, drawClimber } from '../figure/back-view.ts';
import { COSTUMES, HERO } from '../figure/costumes.ts';
import { drawFigure } from '../figure/figure.ts';
import { drawCleanerHead, drawTolvanHead, drawTolvanHeadFromBehind } from '../figure/head.ts';
import { drawGuardHead, drawReceptionistHead } from '../figure/people.ts';
import { pose, STANDING } from '../figure/pose.ts';
import { POSES } from '../figure/poses.ts';
import { reachFor } from '../figure/reach.ts';
import { SITTING } from '../figure/staff.ts';
import { drawArchitect } from '../foes/architect.ts';
import { drawVine } from '../foes/plant-parts.ts';
import { drawBush, drawLeaf } from '../rooms/foliage.ts';
import { drawTicketMachine } from '../rooms/hall-things.ts';
import { drawBag, drawCat } from '../rooms/yard-things.ts';
import { drawMoon } from '../shell/night-city.ts';
import { dust, halo, vignette, wash } from './light.ts';
import { drawFlyingOwl, drawOrange, drawOrangeHeap, drawOwl, drawWalkingAway } from './scenery.ts';

/**
 * Many shapes run past these edges on purpose, to hide their outlines. The file ending-night.ts
 * exports functions under four of the same names for pictures 544 high, so an import has to name
 * the right path.
 */
const [WIDTH, HEIGHT] = [1280, 520];
/**
 * Just the Architect is mixed towards this grey; the roots and leaves of drawClosingEye are given
 * ashen colours of their own.
 */
const GREY = '#8d9192';

/** Everything that had grown out of the walls lets go, grey as ash. */
export function drawClosingEye(): string {
  // It works on one colour at a time, as graded expects. With 0.62 the result is nearer to the
  // grey than to the colour it started from, yet the parts of the Architect can still be told
  // apart.
  const withered = (colour: string) => mix(colour, GREY, 0.62);
  // The four points are those of a cubic curve, handed to drawVine as a path with radii that
  // shrink to 0.3 of the size, for example from 26 to 7.8. All three roots start beyond the side
  // edges, so the thick end is hidden and the thin one reaches into the hall.
  const root = (a: Point, b: Point, c: Point, d: Point, size: number) =>
    drawVine(bezier(a, b, c, d, 16), {
      radii: [size, size * 0.3],
      colour: '#8a8f88',
      thorns: 5,
      thornColour: '#b9b6a6',
    });
  // The seed fixes where the leaves are. Each takes x, y, length, turn and opacity in that order,
  // so another call in the middle would scatter the rest anew.
  const random = randomFrom(8);
  // Leaves keep to x 90 to 870 and y 30 to 430. Their opacity lies between 0.5 and 1, so some seem
  // farther off than others.
  const leaves = Array.from({ length: 26 }, () =>
    placed(90 + random() * 780, 30 + random() * 400, drawLeaf(22 + random() * 14, 8, 0, '#a3a596'), {
      turn: random() * 360,
      opacity: 0.5 + random() * 0.5,
    }),
  );
  // The narrow shaft of light lies inside the wide one, and where both overlap the light is
  // stronger. They come after the dark columns and brighten them too. The Architect covers the
  // ends of the roots, and the leaves fall in front of it.
  return (
    wash('hall', 0, 0, WIDTH, HEIGHT, [
      [0, '#241a38'],
      [0.7, '#4a3450'],
      [1, '#2a1c30'],
    ]) +
    [90, 250, 410, 570, 730].map((x) => box(x, 0, 16, HEIGHT, '#1a1228', { opacity: 0.55 })).join('') +
    filled('M180 0L420 0L760 520L250 520Z', '#fff6d0', 0.26) +
    filled('M250 0L360 0L590 520L380 520Z', '#fffbe6', 0.34) +
    root([-20, 90], [160, 20], [240, 190], [470, 130], 26) +
    root([-20, 420], [140, 470], [250, 330], [420, 396], 22) +
    root([1290, 40], [1120, -30], [900, 60], [700, 20], 24) +
    halo('dying', 900, 180, 330, '#d23f7c', 0.3) +
    placed(
      856,
      -64,
      graded(
        withOwnIds(drawArchitect({ sway: 0.1, eye: 0.16, mouth: 0.05, look: { x: -0.4, y: 0.4 } })),
        withered,
      ),
      { scale: 1.12 },
    ) +
    leaves.join('') +
    dust(6, 60, [220, 20], [620, 480], '#fffbe0') +
    vignette(WIDTH, HEIGHT, '#0c0618', 0.6)
  );
}

/**
 * The outline starts above the picture and ends 10 px below it, so neither end shows. The shaded
 * side in drawOrangeTree copies the left edge from here down to 380, 530 and must be changed along
 * with it.
 */
const TRUNK = `M520 -10C560 120 540 220 500 330C470 400 400 440 330 460L380 530L960 530L980 458
  C900 440 820 400 790 320C760 220 770 110 800 -10Z`;

/** Two hundred and six. He has counted. */
export function drawOrangeTree(): string {
  // Both arms are set by angles here instead of by reachFor, so the pointing finger follows the
  // lean: bend him further and the arm moves with him.
  const counting = pose(
    {
      lean: 8,
      face: { mouth: 'grin', turn: 0.3, look: { x: 1, y: -1 }, brow: { tilt: -14, raise: 1 } },
      farArm: { upper: 110, fore: 150, hand: 'point' },
      nearArm: { upper: 30, fore: 80, hand: 'open' },
    },
    SITTING,
  );
  // The shaded side, the cracks, the bright edge and the rungs are all derived from this tone.
  const bark = '#8a5a44';
  // He sits among his oranges because of the order: two heaps are drawn before him and a third
  // after him, which covers his lower part. The bushes use their x as seed and so all differ, and
  // every second one is 310 long instead of 230. They root at y 540, below the edge. Rungs are
  // drawn 15 px wide and then 9 px, leaving a border of 3 px.
  return (
    wash('cavern', 0, 0, WIDTH, HEIGHT, [
      [0, '#dff0b8'],
      [0.5, '#7fb88a'],
      [1, '#2f6a5a'],
    ]) +
    halo('above', 640, -20, 620, '#fffbe0', 0.9, 360) +
    [40, 190, 1000, 1150]
      .map((x, i) =>
        placed(
          x,
          540,
          drawBush({
            seed: x,
            leaves: 9,
            length: 230 + (i % 2) * 80,
            width: 26,
            colour: '#3f8f68',
            lined: false,
          }),
          { opacity: 0.6 },
        ),
      )
      .join('') +
    inked(TRUNK, bark, 4) +
    filled(
      'M520 -10C560 120 540 220 500 330C470 400 400 440 330 460L380 530L560 530C580 440 620 300 600 -10Z',
      shadowOf(bark, 0.34),
    ) +
    stroked(
      'M640 0C650 130 640 260 610 380M700 0C700 120 720 250 750 360M590 60C600 160 590 260 560 340',
      shadowOf(bark, 0.5),
      5,
    ) +
    stroked('M760 20C750 130 750 220 770 300', lightOf(bark, 0.4), 7) +
    // Roots that served him as a ladder.
    [60, 130, 200, 270, 340]
      .map(
        (y) =>
          stroked(`M618 ${y}C650 ${y + 10} 690 ${y + 10} 722 ${y}`, LINE, 15) +
          stroked(`M618 ${y}C650 ${y + 10} 690 ${y + 10} 722 ${y}`, lightOf(bark, 0.3), 9),
      )
      .join('') +
    placed(670, 372, drawClimber(0.1), { scale: 0.98 }) +
    placed(722, 176, drawOwl({ x: -0.7, y: 0.4 }), { scale: 0.52 }) +
    drawOrangeHeap(1050, 470, 400, 5, 5) +
    drawOrangeHeap(250, 470, 440, 6, 3) +
    placed(262, 336, drawFigure(counting, { costume: 'zuro', shadow: false }), { scale: 1.1 }) +
    drawOrangeHeap(300, 480, 420, 4, 9) +
    [
      [560, 70],
      [850, 60],
      [906, 130],
      [470, 40],
    ]
      .map(([x, y]) => stroked(`M${x} ${y - 90}L${x} ${y - 18}`, '#5f7a3a', 4) + drawOrange(x, y, 22, true))
      .join('') +
    dust(2, 40, [300, 10], [980, 330], '#fffbe0') +
    vignette(WIDTH, HEIGHT, '#0c2a24')
  );
}

/** A shoe by its heel, sole up, and what has been under the foot since yesterday. */
const SHOE_WITH_SSD = placed(
  0,
  0,
  stroked(
    'M-24 -70C-34 -84 -20 -92 -28 -106M2 -74C-8 -88 8 -96 0 -112M28 -66C20 -80 34 -88 28 -100',
    '#b9d86a',
    4,
    0.8,
  ) +
    inked('M-36 -58L30 -58L30 -12L-36 -12Z', '#3a4860', 3) +
    box(-30, -52, 54, 20, '#7fd0c8', { radius: 3 }) +
    stroked('M-24 -26H10M-24 -19H-4', '#dff0ee', 3) +
    circle(20, -21, 4, '#a6ee5c') +
    inked('M-44 -20C-46 10 -40 30 -28 34L64 34C84 34 88 18 76 8C60 -2 46 -4 40 -22Z', '#7a5a8a', 3.4) +
    filled('M-44 -20C-46 10 -40 30 -28 34L4 34C-14 22 -20 0 -20 -20Z', shadowOf('#7a5a8a')) +
    inked('M-34 32L72 32L70 44L-32 44Z', '#f0e6d0', 3) +
    stroked('M30 -6L46 -14M38 2L54 -6', '#fff4d8', 4),
);

/** Nobody ever looks at Zuro. */
export function drawShoe(): string {
  // The red of his cheeks is not part of the pose. Two translucent ellipses at fixed places in the
  // picture are laid over the face later, so a change to lean, head, place or scale means moving
  // them as well.
  const ashamed = pose(
    {
      lean: 4,
      head: 4,
      face: { turn: 0.35, mouth: 'smile', brow: { tilt: -20, raise: 5 }, look: { x: 0.8, y: 0.5 }, sweat: 1 },
      nearArm: { upper: -14, fore: 30, hand: 'rest' },
    },
    POSES.talk,
  );
  // With the figure at 400, 760 and a scale of 2.45 this target comes to about 601, 353. The shoe
  // is placed on its own at 690, 238 and does not follow the hand.
  const offering = reachFor(ashamed, 'far', [82, -166], 'fist');
  // The mirror in his placement turns the look of 1.2 to the left, where the shoe is. For the same
  // reason the raised near arm appears on that side.
  const amazed = pose(
    {
      lean: -8,
      head: -4,
      face: { turn: 0.2, mouth: 'o', eyes: 1.14, brow: { tilt: -12, raise: 0 }, look: { x: 1.2, y: 0.2 } },
      nearArm: { upper: 50, fore: 150, hand: 'open' },
    },
    POSES.talk,
  );
  // Fourteen rays with equal gaps fill the circle. Each one is a separate shape, and they touch
  // just at the centre, which the halo covers.
  const rays = Array.from({ length: 14 }, (_, i) => {
    // A step is 360 / 14, about 25.7 degrees, and the ray takes the first half of it: ray 0 goes
    // from 0 to 12.9 degrees, ray 1 from 25.7 to 38.6.
    const [a, b] = [(i / 14) * 2 * Math.PI, ((i + 0.5) / 14) * 2 * Math.PI];
    // The length of 1200 goes well beyond the farthest corner, some 761 px away, so the outer
    // edges of the rays never show. The centre 690, 200 is written out here and does not move with
    // the shoe.
    return filled(
      `M690 200L${690 + Math.cos(a) * 1200} ${200 + Math.sin(a) * 1200}L${690 + Math.cos(b) * 1200} ${200 + Math.sin(b) * 1200}Z`,
      '#fff0b0',
      0.28,
    );
  });
  // The halo shares a group with the shoe and is enlarged with it, from a radius of 190 to 285.
  // Zuro follows the shoe, so his hand lies over it, and the blush has to follow Zuro. The figures
  // stand below the lower edge, with just their upper parts in view.
  return (
    wash('blush', 0, 0, WIDTH, HEIGHT, [
      [0, '#f2b06a'],
      [1, '#c9617f'],
    ]) +
    rays.join('') +
    placed(690, 238, halo('prize', 0, 0, 190, '#fffbe0', 0.9) + SHOE_WITH_SSD, { turn: -8, scale: 1.5 }) +
    placed(400, 760, drawFigure(offering, { costume: 'zuro', shadow: false }), { scale: 2.45 }) +
    ellipse(430, 268, 30, 16, '#e2483f', 0.5) +
    ellipse(510, 264, 20, 14, '#e2483f', 0.5) +
    placed(1040, 800, drawFigure(amazed, { shadow: false }), { scale: 2.5, mirror: true }) +
    vignette(WIDTH, HEIGHT, '#5a1c34', 0.45)
  );
}

/** Somebody kept him warm. */
export function drawBackYard(): string {
  // The head bends 22 against a lean of -26, so the face stays nearly upright although he lies
  // back. The placement mirrors him, and the jacket drawn afterwards hides his legs.
  const saved = pose(
    {
      lean: -26,
      head: 22,
      nearArm: { upper: 22, fore: 70, hand: 'rest' },
      farArm: { upper: 40, fore: 84, hand: 'open' },
      face: { eyes: 0.6, mouth: 'smile', brow: { tilt: -16, raise: 4 }, look: { x: 0.6, y: -0.4 } },
    },
    SITTING,
  );
  // Each brick takes three numbers in turn: column, row and tone. A fixed seed gives the same wall
  // in each drawing, as long as that order is kept.
  const brick = randomFrom(5);
  // Ninety bricks are thrown on a grid of 24 x 14 = 336 places without a check for repeats. Most
  // of the wall therefore stays plain, and where two bricks meet in one place their opacities add
  // up to a stronger tone.
  const bricks = Array.from({ length: 90 }, () => {
    // Rounding down to whole cells of 54 x 28 keeps the bricks in line. A brick of 50 x 24 leaves
    // a joint of 4 px. The lowest row starts at 13 * 28 = 364 and ends at 388, above the edge of
    // the ground near y 400.
    const [x, y] = [Math.floor(brick() * 24) * 54, Math.floor(brick() * 14) * 28];
    // The third number picks the light or the dark tone, with about even chances.
    return box(x, y, 50, 24, brick() > 0.5 ? '#7f86b8' : '#454a7c', { radius: 3, opacity: 0.4 });
  });
  // Each entry is x, y, width, height and colour. The order counts, because the first two are used
  // again, at 0.9 of their width and 110 high, as bags in front of the scene. The last argument of
  // drawBag comes from x % 7 - 3, so it varies from bag to bag without a random number: x 300
  // gives 3, x 470 gives -2.
  const bags: [number, number, number, number, string][] = [
    [300, 400, 210, 190, '#3c4a6a'],
    [470, 410, 190, 150, '#56466e'],
    [930, 404, 230, 200, '#3f5a63'],
    [1080, 412, 190, 150, '#4a3f66'],
  ];
  // The stops at 0.77 and 0.78 lie so close together that the wash breaks sharply near y 400,
  // which makes the line between wall and ground. After that the order does the work: patient,
  // jacket over his legs, cat on top, and the front bags last.
  return (
    wash('dawn', 0, 0, WIDTH, HEIGHT, [
      [0, '#5a62a0'],
      [0.6, '#8d86b4'],
      [0.77, '#c79aa8'],
      [0.78, '#3c3f66'],
      [1, '#23264a'],
    ]) +
    bricks.join('') +
    // The ambulance stands around the corner.
    halo('siren', 1130, 120, 330, '#5ab8ff', 0.85, 220) +
    halo('brake', 860, 60, 190, '#ff6a78', 0.3, 130) +
    bags.map(([x, y, w, h, colour]) => placed(x, y, drawBag(w, h, colour, (x % 7) - 3))).join('') +
    placed(790, 470, drawFigure(saved, { costume: 'zirevu' }), { scale: 1.6, mirror: true }) +
    // Tolvan's jacket keeps his legs warm, and a cat the rest.
    inked(
      'M908 326C862 322 800 368 716 408C700 430 704 454 722 468L884 478C914 452 926 384 908 326Z',
      HERO.teal,
      4,
    ) +
    filled(
      'M716 408C700 430 704 454 722 468L884 478C892 470 899 460 905 448C840 452 770 440 716 408Z',
      HERO.tealShadow,
    ) +
    filled('M806 364L826 354C836 390 838 430 830 475L808 473C816 430 816 396 806 364Z', HERO.mustard) +
    placed(706, 254, drawCat(0.1), { scale: 1.15 }) +
    placed(
      650,
      460,
      circle(0, 0, 17, '#d9a05a', LINE, 3) +
        filled('M4 -20L20 -8L16 12L2 2Z', '#3c3f66') +
        circle(-6, 4, 2.4, '#7a4b2c') +
        circle(-8, -6, 2.4, '#7a4b2c'),
    ) +
    bags
      .slice(0, 2)
      .map(([x, , w, , colour], i) => placed(x - 150 + i * 60, 470, drawBag(w * 0.9, 110, colour)))
      .join('') +
    vignette(WIDTH, HEIGHT, '#10122e', 0.6)
  );
}

/** A bus on its way to somebody's daughter. */
function drawBus(): string {
  // The strip along the lower edge is a shadow of this same red, so the bus can be repainted with
  // one change.
  const red = '#d8503f';
  // Windows are 62 wide and set 72 apart, which leaves posts of 10 px. The window at x 4 has its
  // middle at 35, and that is where the cleaner's head goes.
  const window = (x: number) => box(x, -112, 62, 46, '#bfe6ea', { radius: 6, line: LINE, width: 3 });
  // The head is painted after the windows, otherwise the glass would cover it. At 0.36 it fits
  // inside the frame. The wheels come last and overlap the lower edge of the body.
  return (
    inked(
      'M-230 -18L-230 -122C-230 -138 -220 -146 -206 -146L200 -146C220 -146 230 -136 232 -118L238 -18Z',
      red,
      4,
    ) +
    filled('M-230 -18L-230 -50L237 -50L238 -18Z', shadowOf(red)) +
    box(-230, -60, 466, 8, '#fff4d8') +
    [-212, -140, -68, 4, 76].map(window).join('') +
    placed(
      35,
      -84,
      drawCleanerHead({ ...STANDING.face, mouth: 'grin', turn: 0.6 }, STANDING.hair, COSTUMES.cleaner),
      { scale: 0.36 },
    ) +
    box(152, -120, 62, 100, '#bfe6ea', { radius: 6, line: LINE, width: 3 }) +
    [-150, 120].map((x) => circle(x, -12, 26, '#1b2230', LINE, 3) + circle(x, -12, 11, '#aebbc4')).join('')
  );
}

/** The mop, in the middle of everything. 0,0 is its middle on the floor. */
const MOP =
  contactShadow(170, 0, 8, 0.25) +
  stroked('M-180 -6L120 4', LINE, 15) +
  stroked('M-180 -6L120 4', '#d9a05a', 8) +
  inked('M112 -14L136 -14L136 22L112 22Z', '#3f8fd8', 3) +
  Array.from({ length: 9 }, (_, i) =>
    stroked(
      `M136 ${-10 + i * 3.6}C${170 + (i % 3) * 14} ${-26 + i * 6} ${190 + (i % 2) * 20} ${-18 + i * 7} ${206 + (i % 4) * 8} ${-22 + i * 8}`,
      LINE,
      11,
    ),
  ).join('') +
  Array.from({ length: 9 }, (_, i) =>
    stroked(
      `M136 ${-10 + i * 3.6}C${170 + (i % 3) * 14} ${-26 + i * 6} ${190 + (i % 2) * 20} ${-18 + i * 7} ${206 + (i % 4) * 8} ${-22 + i * 8}`,
      i % 2 ? '#e9e6da' : '#c9d3d6',
      6,
    ),
  ).join('');

/**
 * The street, the sun and the bus are drawn in picture coordinates and cut to the door opening by
 * a clip path; the door frame is drawn over the cut edge afterwards. The hall around it comes from
 * plain shapes, and the mop is placed late so that it lies on top of the light on the floor.
 */
export function drawMorningHall(): string {
  // The opening of the door. The clip path, the view, the frame and the handles all use these four
  // numbers. The patch of light on the floor takes just left and width from them; its lower
  // corners, 160 and 1120, are fixed.
  const [left, top, w, h] = [380, 40, 520, 330];
  // Each post is stroked 18 px wide in a darker shade and then 11 px in this colour, so a dark
  // border of 3.5 px remains on both sides.
  const frame = '#3a6a66';
  // The stops at 0.72 and 0.73 make a sharp edge near y 375, where the floor begins; the light
  // from the door starts at 374 to meet it. The ticket machine is mixed more than halfway to grey,
  // so that it looks switched off beside the bright door, and a dark panel is laid over it.
  return (
    wash('plaster', 0, 0, WIDTH, HEIGHT, [
      [0, '#f6efd0'],
      [0.72, '#dfe6c4'],
      [0.73, '#c9a27a'],
      [1, '#9a7058'],
    ]) +
    [60, 220, 1060, 1210].map((x) => stroked(`M${x} 0V374`, '#cbd2b0', 4)).join('') +
    box(0, 322, WIDTH, 8, '#8fb8a0') +
    `<defs><clipPath id="door"><rect x="${left}" y="${top}" width="${w}" height="${h}"/></clipPath></defs>` +
    `<g clip-path="url(#door)">${
      wash('morning', left, top, w, h, [
        [0, '#9fdcf0'],
        [0.7, '#fff0c0'],
        [1, '#ffe0a0'],
      ]) +
      halo('sun', left + 120, top + 90, 150, '#fffbe0', 1) +
      [0, 90, 160, 260, 360, 430]
        .map((x, i) => box(left + x, top + 130 + (i % 3) * 26, 84, 240, '#a8bfc0', { opacity: 0.75 }))
        .join('') +
      box(left, top + 292, w, 40, '#8a8f96') +
      placed(left + 250, top + 312, drawBus())
    }</g>` +
    [left, left + w / 2, left + w]
      .map(
        (x) =>
          stroked(`M${x} ${top - 6}V${top + h}`, shadowOf(frame, 0.4), 18) +
          stroked(`M${x} ${top - 6}V${top + h}`, frame, 11),
      )
      .join('') +
    stroked(`M${left - 8} ${top}H${left + w + 8}`, frame, 18) +
    stroked(
      `M${left + w / 2 - 26} ${top + 150}V${top + 220}M${left + w / 2 + 26} ${top + 150}V${top + 220}`,
      '#f2c53a',
      9,
    ) +
    filled(`M${left} 374L${left + w} 374L1120 520L160 520Z`, '#fff0b0', 0.4) +
    placed(
      990,
      72,
      graded(withOwnIds(flattened(drawTicketMachine())), (colour) => mix(colour, '#5a6670', 0.55)),
      { scale: 1.06 },
    ) +
    placed(1040, 150, box(-22, -16, 44, 30, '#141c26', { radius: 4 })) +
    placed(190, 384, drawPlantPot()) +
    placed(640, 452, MOP) +
    dust(7, 50, [330, 60], [930, 400], '#fffbe0') +
    vignette(WIDTH, HEIGHT, '#5a3a2a', 0.35)
  );
}

/**
 * The plant comes first and roots at y -86, below the upper edge of the rim at -100, so the pot
 * hides where the leaves begin. The constant may stand below drawMorningHall because it is not
 * needed until that function is called.
 */
const drawPlantPot = (): string =>
  contactShadow(70) +
  placed(0, -86, drawBush({ seed: 4, leaves: 9, length: 150, width: 20, colour: '#5fa86a' })) +
  inked('M-50 -92L50 -92L40 0L-40 0Z', '#c9704a', 3.4) +
  filled('M-50 -92L-18 -92L-14 0L-40 0Z', shadowOf('#c9704a')) +
  inked('M-56 -100L56 -100L54 -80L-54 -80Z', '#e08a5a', 3.2);

/** A card of the archive, 150 x 200, its foot at 0,0. */
const drawCard = (content: string, colour = '#f6ebc8'): string =>
  box(-75, -200, 150, 210, colour, { radius: 8, line: LINE, width: 4 }) +
  box(-62, -188, 124, 112, shadowOf(colour, 0.14), { radius: 4 }) +
  content +
  stroked('M-58 -58H50M-58 -40H26M-58 -22H38', '#a99a78', 5);

/** Every person and every plant, but one. */
export function drawArchive(): string {
  // A copy with a slight turn, shared by the heads on the cards; STANDING itself stays unchanged.
  // The cleaner spreads it once more to swap in a frown.
  const face = { ...STANDING.face, turn: 0.4 };
  // The offset and the scale fit a head into the picture field of drawCard, which spans -62 to 62
  // across and -188 to -76 down. A change to that field needs new numbers here.
  const bust = (head: string) => `<g>${placed(-4, -118, head, { scale: 0.8 })}</g>`;
  // The bush roots at y -84, just above the lower edge of the picture field at -76, and leaves 84
  // long stay below its top.
  const plant = (seed: number, colour: string) =>
    placed(0, -84, drawBush({ seed, leaves: 5, length: 84, width: 17, colour, spread: 56 }));
  // Each entry is x, turn and content. The gap between 430 and 850 is left for the blank card at
  // 640. The turns grow outwards, from -2 to -9 on the left and from 3 to 10 on the right, so the
  // cards fan out from the middle.
  const cards: [number, number, string][] = [
    [170, -9, bust(drawTolvanHead(face, STANDING.hair, COSTUMES.work))],
    [300, -5, plant(3, '#5fa348')],
    [430, -2, bust(drawReceptionistHead(face, STANDING.hair, COSTUMES.receptionist))],
    [850, 3, bust(drawCleanerHead({ ...face, mouth: 'frown' }, STANDING.hair, COSTUMES.cleaner))],
    [980, 6, plant(9, '#b5566a')],
    [1110, 10, bust(drawGuardHead(face))],
  ];
  // No name, no seed, no date of birth: a line in an old hand, and a star.
  const note =
    stroked(
      'M-44 -150C-36 -166 -30 -136 -22 -150C-16 -160 -10 -140 -2 -150C6 -162 12 -138 20 -150C28 -158 34 -146 44 -152',
      '#7a5a8a',
      4,
    ) + filled('M0 -128L4 -116L16 -112L4 -108L0 -96L-4 -108L-16 -112L-4 -116Z', '#7a5a8a');
  // It doesn't go through drawCard, which would add the picture field and the lines of text. The
  // measures are the same as there and have to be kept in step by hand.
  const blank = box(-75, -200, 150, 210, '#fffbe6', { radius: 8, line: LINE, width: 4 }) + note;
  // The front of the drawer has this colour, and the narrow strip along its top is a lighter shade
  // of it.
  const steel = '#5d7890';
  // The drawer front comes after the cards and hides their feet, so they seem to stand in it. The
  // blank card is drawn after the others at 1.22, and its top reaches to about y 86 while theirs
  // stay near 156. The moonlight crosses the cabinets but lies behind the cards.
  return (
    wash('archive', 0, 0, WIDTH, HEIGHT, [
      [0, '#141c3c'],
      [1, '#2a3a60'],
    ]) +
    Array.from({ length: 24 }, (_, i) => {
      // Eight cabinets to a row, 162 apart, in three rows of 92. Number 10 is in column 2 of row 1
      // and starts at 314, 32. The first row begins at y -60 and is cut by the top edge, which
      // makes the wall seem to go on upwards.
      const [x, y] = [(i % 8) * 162 - 10, Math.floor(i / 8) * 92 - 60];
      // With 150 x 82 in a cell of 162 x 92, gaps of 12 and 10 px remain. The label is 50 wide and
      // starts 50 in, so it sits in the middle.
      return (
        box(x, y, 150, 82, '#243358', { radius: 6, line: '#111a36', width: 4 }) +
        box(x + 50, y + 22, 50, 18, '#3f5580', { radius: 3 })
      );
    }).join('') +
    box(930, 18, 210, 170, '#0d1630', { line: '#4a6088', width: 12 }) +
    placed(1000, 66, drawMoon(), { scale: 1.15 }) +
    filled('M936 24L1134 24L760 520L330 520Z', '#dfeaff', 0.16) +
    halo('secret', 640, 200, 260, '#fff6c8', 0.75) +
    cards.map(([x, turn, content]) => placed(x, 356, drawCard(content), { turn })).join('') +
    placed(640, 330, blank, { turn: -2, scale: 1.22 }) +
    inked('M20 330L1260 330L1290 540L-10 540Z', steel, 5) +
    filled('M20 330L1260 330L1262 346L18 346Z', lightOf(steel, 0.5)) +
    box(540, 380, 200, 46, '#f6ebc8', { radius: 5, line: LINE, width: 4 }) +
    stroked('M570 403H710', '#a99a78', 6) +
    dust(11, 40, [480, 40], [960, 330], '#fffbe0') +
    vignette(WIDTH, HEIGHT, '#060a1c', 0.6)
  );
}

/** Folded, over the shoulder. The grip is at 0,0. */
const BEACH_UMBRELLA = placed(
  0,
  6,
  stroked('M0 60L0 -250', LINE, 11) +
    stroked('M0 60L0 -250', '#e9dfc4', 5) +
    inked('M-8 -60C-22 -120 -20 -190 0 -246C20 -190 22 -120 8 -60Z', '#d8404a', 3) +
    filled('M-3 -60C-8 -120 -8 -190 0 -246C8 -190 8 -120 3 -60Z', '#fff4d8'),
  { turn: 24 },
);

/** No words are needed on this door. */
const SIGN =
  stroked('M-50 -64L0 -104L50 -64', LINE, 5) +
  box(-78, -66, 156, 100, '#fff4d8', { radius: 10, line: LINE, width: 4 }) +
  circle(-34, -28, 17, '#f2b632', LINE, 3) +
  stroked('M-66 16C-50 4 -40 22 -24 12C-10 4 0 22 14 12C28 4 40 20 64 10', '#2f9fc0', 7) +
  placed(30, 2, stroked('M0 0L-6 -42', LINE, 5) + inked('M-34 -34C-26 -58 8 -62 22 -44Z', '#d8404a', 3));

/**
 * The landscape is laid down first, from the sky forward to the path, and the workshop is then
 * drawn over its left side. The walker and the owl come near the end, so nothing of the scenery
 * can cover them.
 */
export function drawSummer(): string {
  // Head and back must come from the same costume, or the collar and the jacket would not match.
  // The umbrella can be handed over as it is, because its grip lies at 0,0.
  const leaving = drawWalkingAway({
    head: drawTolvanHeadFromBehind(COSTUMES.work),
    back: drawBack(COSTUMES.work),
    right: BEACH_UMBRELLA,
    step: 8,
  });
  // The narrow side of the workshop is a shadow of this colour, which sets it off from the front.
  const wall = '#f0c890';
  // The path narrows from 620 px at the lower edge to 90 px at y 300, and that is what gives the
  // picture its depth. The ten slats start at y 140 and go down in steps of 30 to 410, inside the
  // shutter that spans 110 to 440. The sign has to follow them, or they would run across it.
  return (
    wash('summer', 0, 0, WIDTH, HEIGHT, [
      [0, '#4fb4e6'],
      [0.5, '#bfeaf2'],
      [1, '#eafadc'],
    ]) +
    halo('noon', 1090, 70, 230, '#fffbe0', 1) +
    circle(1090, 70, 44, '#fff6c0') +
    [
      [640, 90, 1],
      [880, 150, 0.7],
    ]
      .map(([x, y, scale]) =>
        placed(
          x,
          y,
          filled('M-90 20C-96 -6 -60 -16 -46 -8C-36 -40 16 -40 26 -12C50 -24 84 -8 80 20Z', '#ffffff', 0.9),
          { scale },
        ),
      )
      .join('') +
    box(480, 232, 800, 90, '#2f9fc0') +
    stroked('M520 252H640M740 270H900M980 248H1120M620 292H760M1040 290H1200', '#bff0f4', 4, 0.8) +
    filled('M480 300C640 286 900 312 1280 292L1280 520L480 520Z', '#9ccf6a') +
    filled('M760 300C740 340 640 420 500 520L1120 520C1010 430 880 350 850 300Z', '#f2dcae') +
    // The workshop: shutter down, blinds down, nobody in.
    inked('M-20 -20L470 -20L470 540L-20 540Z', wall, 5) +
    filled('M400 -20L470 -20L470 540L400 540Z', shadowOf(wall, 0.2)) +
    inked('M-20 -30L500 -30L486 16L-20 16Z', '#c9604a', 5) +
    words(210, 76, 'T. BRENNICK', { size: 42, colour: '#8a4f39', spacing: 3 }) +
    box(66, 110, 290, 330, '#5d8f96', { radius: 6, line: LINE, width: 5 }) +
    Array.from({ length: 10 }, (_, i) => stroked(`M70 ${140 + i * 30}H352`, '#47747c', 5)).join('') +
    placed(212, 262, SIGN, { turn: -4, scale: 1.3 }) +
    placed(430, 470, drawBush({ seed: 6, leaves: 11, length: 110, width: 20, colour: '#5fa348' })) +
    placed(700, 430, leaving, { scale: 1.12 }) +
    placed(1010, 150, drawFlyingOwl(), { scale: 0.8, turn: -8 }) +
    vignette(WIDTH, HEIGHT, '#2a5a7a', 0.25)
  );
}
