// What stands on the beach of Tidalville. 0,0 is the top left corner of each thing's box.
import { LINE, lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  gradient,
  inked,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { type Point, round, sine } from '../../core/geometry.ts';
import { bezier, ribbon } from '../../core/paths.ts';
import { type Animation, cycle, type Piece } from '../../core/picture.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/**
 * Slightly warm, for things that show their own colour. Pure #ffffff is used below for the cabin
 * paint, which takes its colour from a tint.
 */
const WHITE = '#fbf6e6';
const WOOD = '#d9a86c';
const BRASS = '#e0a83f';
const BLUE = '#4f93c4';

/**
 * The shade for the narrow strip down the left side of posts, walls and doors, so that these agree
 * on where the dark side is.
 */
const shadeOf = (colour: string) => shadowOf(colour, 0.26);

/** White steps up to the promenade. A coin opens them. */
export function drawTurnstile(): string {
  // Built from the bottom up, and each step is 14 narrower than the one before: step 0 has its
  // riser at y 262 and 168 wide, step 5 at y 262 - 155 = 107 and 98 wide. The order matters,
  // because each higher riser covers the upper 6 of the tread beneath it.
  const steps = [0, 1, 2, 3, 4, 5].map((i) => {
    const [inset, y] = [i * 7, 262 - i * 31];
    return (
      linedBox(6 + inset, y, 168 - inset * 2, 31, shadowOf(WHITE, 0.16), 2) +
      linedBox(2 + inset, y - 6, 176 - inset * 2, 11, WHITE, 3)
    );
  });
  // x is the middle of the post. The ball sits on top and rises 16 above the given top, so a post
  // that starts at y 16 just reaches the upper edge of the box.
  const post = (x: number, top: number, foot: number) =>
    linedBox(x - 7, top, 14, foot - top, WHITE, 3) +
    box(x - 6, top + 2, 4, foot - top - 4, shadeOf(WHITE)) +
    circle(x, top - 6, 10, WHITE, outlineOf(WHITE), 2.4);
  // Each arm starts at 118,196, a point inside the brass housing. The wide dark stroke under the
  // narrower brass one leaves an outline of (11 - 6) / 2 = 2.5 on either side.
  const bar = (x: number, y: number) =>
    stroked(`M118 196L${x} ${y}`, LINE, 11) +
    stroked(`M118 196L${x} ${y}`, BRASS, 6) +
    circle(x, y, 6, BRASS, LINE, 2.4);
  // Painted from back to front. The handrails go over the upper posts but end behind the lower
  // ones, and the housing comes after the arms so that it hides their inner ends.
  return (
    ellipse(90, 296, 108, 9, '#7a5a52', 0.3) +
    steps.join('') +
    post(46, 16, 112) +
    post(134, 16, 112) +
    stroked('M46 36C20 90 6 150 6 214M134 36C160 90 174 150 174 214', outlineOf(WHITE), 11) +
    stroked('M46 36C20 90 6 150 6 214M134 36C160 90 174 150 174 214', WHITE, 6.5) +
    post(6, 206, 296) +
    post(174, 206, 296) +
    bar(34, 176) +
    bar(40, 232) +
    inked('M104 176C104 158 156 158 156 176L156 296L104 296Z', BRASS, 2.6) +
    filled('M104 176C104 166 112 162 120 161L120 296L104 296Z', shadowOf(BRASS, 0.36)) +
    filled('M140 164C150 167 152 172 152 178L152 230L144 230Z', lightOf(BRASS, 0.55)) +
    linedBox(118, 188, 26, 34, '#3f4a58', 4) +
    box(129, 194, 4.5, 20, '#ffe69a', { radius: 2 }) +
    circle(131, 250, 9, '#ffe69a', LINE, 2.2) +
    stroked('M131 244L131 256M127 247Q131 244 135 247M127 253Q131 256 135 253', '#a8742c', 2)
  );
}

/** Painted signs, around 0,0. None of them says who may enter. */
export const DOOR_SIGNS = {
  shell:
    furniture('M-20 10C-30 -18 -12 -28 0 -28C12 -28 30 -18 20 10L8 20L-8 20Z', '#f4b9a0', 2) +
    stroked('M0 18L0 -24M-4 18L-14 -18M4 18L14 -18M-7 17L-22 -4M7 17L22 -4', '#a8604f', 2.2),
  fish:
    furniture('M-28 0C-18 -22 12 -22 22 0C12 22 -18 22 -28 0Z', '#f2c53a', 2) +
    furniture('M18 0L34 -14L31 0L34 14Z', '#f2c53a', 2) +
    circle(-14, -4, 3.6, LINE) +
    stroked('M-4 -12Q2 0 -4 12', '#a8742c', 2.4),
  crab:
    stroked('M-16 6L-30 16M-12 10L-22 24M16 6L30 16M12 10L22 24M-16 -4L-28 -12M16 -4L28 -12', '#8a2f38', 4) +
    furniture('M-20 2C-18 -16 18 -16 20 2C18 16 -18 16 -20 2Z', '#e5576a', 2) +
    furniture('M-28 -10C-40 -18 -34 -32 -24 -28L-28 -20L-20 -22C-18 -12 -22 -8 -28 -10Z', '#e5576a', 2) +
    furniture('M28 -10C40 -18 34 -32 24 -28L28 -20L20 -22C18 -12 22 -8 28 -10Z', '#e5576a', 2) +
    circle(-7, -9, 3, LINE) +
    circle(7, -9, 3, LINE),
};

/**
 * Shadow, wall and dark left strip of the restroom. The wall starts at y 44 and ends 4 above the
 * given height, so 380 gives a foot at 376. Its upper edge is meant to be covered by the roof,
 * which comes down to y 50.
 */
const cabin = (x: number, width: number, height: number, wall: string) =>
  ellipse(x + width / 2, height - 2, width * 0.62, 9, '#7a5a52', 0.3) +
  linedBox(x, 44, width, height - 48, wall, 3) +
  box(x + 2, 46, 12, height - 52, shadeOf(wall));

/** A door of the public restrooms, 150 x 380. A painted sign belongs to 75,144 of a closed one. */
export function drawBeachRestroom(isOpen: boolean): string {
  // The eaves reach from -8 to 158, 12 past the wall on both sides and 8 outside the box.
  const roof =
    furniture('M-8 50L10 14L140 14L158 50Z', '#e98a5c', 2.2) +
    filled('M-8 50L10 14L44 14L34 50Z', shadowOf('#e98a5c', 0.3)) +
    stroked('M44 16L36 48M76 16L75 48M108 16L115 48', shadowOf('#e98a5c', 0.34), 2);
  const frame = cabin(4, 142, 380, WHITE) + roof;
  // The closed door returns early, because nothing of the interior shows. Its white disc around
  // 75,142 has a radius of 40, and a sign has to fit into that.
  if (!isOpen) {
    const slats = [0, 1, 2, 3, 4, 5].map((i) => box(34, 316 + i * 7, 82, 3, shadowOf(BLUE, 0.4)));
    return (
      frame +
      linedBox(22, 64, 106, 308, BLUE, 4) +
      box(24, 66, 14, 304, shadeOf(BLUE)) +
      stroked('M48 66L48 370M75 66L75 370M102 66L102 370', shadowOf(BLUE, 0.2), 2) +
      circle(75, 142, 40, WHITE, outlineOf(BLUE), 2.6) +
      slats.join('') +
      linedBox(102, 224, 18, 30, BRASS, 4) +
      circle(111, 234, 4, '#5a4a3a') +
      stroked('M111 244L111 248', '#5a4a3a', 3)
    );
  }
  // Only the horizontal joints; the last one lies at 66 + 8 * 34 = 338, just above the floor that
  // begins at y 340.
  const tiles = Array.from({ length: 9 }, (_, row) => box(24, 66 + row * 34, 102, 2, '#b9d3d8')).join('');
  // The leaf is drawn last, since it swings outwards over the wall. Its hinge edge at x 22 runs
  // from y 64 to 372 and its free edge at x -6 from 76 to 384: the same height of 308, moved down
  // by 12 to look nearer. It therefore leaves the box at the left and at the bottom.
  return (
    frame +
    linedBox(22, 64, 106, 308, '#e6f2f0', 4) +
    tiles +
    [46, 75, 104].map((x) => box(x, 66, 2, 304, '#b9d3d8')).join('') +
    box(24, 66, 18, 304, '#5f8494', { opacity: 0.35 }) +
    filled('M24 340L126 340L126 371L24 371Z', '#9db4bc') +
    linedBox(52, 300, 46, 50, WHITE, 6) +
    ellipse(75, 300, 31, 10, outlineOf(WHITE)) +
    ellipse(75, 299, 28, 8, WHITE) +
    ellipse(75, 300, 18, 4.5, '#8fb9c4') +
    linedBox(58, 244, 34, 48, WHITE, 6) +
    stroked('M104 232L120 232', '#8a949c', 4) +
    linedBox(102, 226, 20, 19, '#fffdf4', 5) +
    linedBox(108, 240, 14, 26, '#fffdf4', 1) +
    furniture('M22 64L-6 76L-6 384L22 372Z', BLUE, 2.2) +
    filled('M22 64L14 67L14 376L22 372Z', lightOf(BLUE, 0.3)) +
    circle(2, 236, 4.5, BRASS, LINE, 2)
  );
}

/** A narrow changing cabin, 180 x 380, before it is painted. The floor inside lies at y 340. */
const drawBareCabin = (): string =>
  ellipse(90, 376, 108, 9, '#7a5a52', 0.3) +
  linedBox(8, 56, 164, 300, WHITE, 2) +
  linedBox(34, 76, 112, 264, WHITE, 3) +
  linedBox(0, 340, 180, 18, WOOD, 3) +
  linedBox(30, 358, 120, 18, shadowOf(WOOD, 0.2), 3);

/**
 * Paints the even stripes and leaves the odd ones bare, so what lies beneath shows through. An odd
 * count puts a painted stripe at both ends. The awning has 162 / 9 = 18 for each stripe, the last
 * at 9 + 8 * 18 = 153, exactly above the painted side strips at x 9 and 153.
 */
const stripes = (x: number, y: number, width: number, height: number, count: number): string =>
  Array.from({ length: count }, (_, i) =>
    i % 2 ? '' : box(x + (i * width) / count, y, width / count, height, '#ffffff'),
  ).join('');

/** Everything that has the cabin's colour, in white: the room tints it. 0,0 is 10,10 outside the box. */
const drawCabinPaint = (isOpen: boolean): Drawing => ({
  width: 200,
  height: 370,
  content: placed(
    10,
    10,
    stripes(9, 57, 162, 17, 9) +
      box(9, 74, 18, 266, '#ffffff') +
      box(153, 74, 18, 266, '#ffffff') +
      (isOpen
        ? box(34, 76, 112, 264, '#93a3a8') + box(36, 78, 24, 260, '#64767c')
        : stripes(36, 78, 108, 260, 7)) +
      inked('M-4 62L90 4L184 62Z', '#ffffff', 2.4, '#4a5a62') +
      filled('M-4 62L90 4L60 62Z', '#b4bcc4') +
      circle(90, 0, 8, '#ffffff', '#4a5a62', 2.4),
  ),
});

/**
 * The keys are the sprite names that drawChangingCabin asks for, so rename them in both places.
 * Two sprites serve cabins of any colour. The shift by 10,10 keeps the overhanging roof inside
 * them: the ball's outline starts at about 10 - 8 - 1.2 = 0.8 from the top.
 */
export const CABIN_PAINTS = { cabinPaint: drawCabinPaint(false), openCabinPaint: drawCabinPaint(true) };

/**
 * Shadow, peephole and knob lie above the tinted paint, so they keep their own colours whatever
 * the cabin's colour is.
 */
const CLOSED_CABIN =
  box(36, 78, 12, 260, '#101a33', { opacity: 0.2 }) +
  furniture('M78 110C78 90 102 90 102 110C102 124 78 124 78 110Z', '#3f5a6c', 2) +
  circle(132, 214, 6.5, BRASS, LINE, 2.2);

/** A bench, a hook, and the open door. */
const OPEN_CABIN =
  [72, 96, 120].map((x) => box(x, 78, 2, 214, '#1b2a3c', { opacity: 0.3 })).join('') +
  filled('M36 318L144 318L144 339L36 339Z', shadowOf(WOOD, 0.14)) +
  linedBox(50, 262, 92, 12, WOOD, 3) +
  linedBox(60, 274, 8, 46, shadowOf(WOOD, 0.24), 2) +
  linedBox(126, 274, 8, 46, shadowOf(WOOD, 0.24), 2) +
  stroked('M100 122L100 134C100 142 112 142 112 133', LINE, 6) +
  stroked('M100 122L100 134C100 142 112 142 112 133', BRASS, 3) +
  furniture('M34 76L2 90L2 356L34 340Z', WHITE, 2.2) +
  filled('M34 76L26 79.500L26 344L34 340ZM18 83L10 86.500L10 352L18 348Z', '#c9c3b4') +
  circle(8, 222, 5, BRASS, LINE, 2);

/**
 * Three layers, and their order counts: the bare cabin, the paint, then the details. The tint
 * touches the middle one alone. Its place at -10,-10 cancels the shift of 10,10 within the sprite,
 * so a change to one needs the other.
 */
export const drawChangingCabin = (tint: string, isOpen: boolean): Piece[] => [
  drawBareCabin(),
  { sprite: isOpen ? 'openCabinPaint' : 'cabinPaint', x: -10, y: -10, tint },
  isOpen ? OPEN_CABIN : CLOSED_CABIN,
];

/** The middle of the shower that still works, counted from the wall's left edge. */
const SHOWER_HEAD: Point = [112, 84];

/** A tiled wall with two beach showers, 300 x 380. */
export function drawShowers(): string {
  const tile = '#a9dbe0';
  // Scatters the odd-coloured tiles without chance, so the wall looks the same at each drawing. As
  // 5 and 7 have no common factor, exactly one of the seven columns in a row gives a remainder of
  // 0: column 0 in row 0, column 5 in row 1 (3 + 25 = 28), column 3 in row 2 (6 + 15 = 21).
  const tiles = Array.from({ length: 8 }, (_, row) =>
    Array.from({ length: 7 }, (_, i) =>
      (row * 3 + i * 5) % 7 === 0
        ? box(13 + i * 40, 29 + row * 40, 37, 37, (row + i) % 2 ? '#7fc4d0' : '#d3f0ee')
        : '',
    ).join(''),
  ).join('');
  // The joints share the tiles' step of 40: the first tile ends at 13 + 37 = 50, the joint fills
  // 50 to 52.4, and the next tile begins at 53.
  const joints =
    Array.from({ length: 8 }, (_, i) => box(12, 66 + i * 40, 276, 2.4, '#7fb4c0')).join('') +
    Array.from({ length: 6 }, (_, i) => box(50 + i * 40, 28, 2.4, 324, '#7fb4c0')).join('');
  // x is the middle of the head; the pipe climbs 46 to the left of it and bends over to x,66. The
  // head is drawn around that point, so a broken one tilts about the mouth of its pipe. A red
  // valve instead of a blue one marks it as well.
  const shower = (x: number, isBroken: boolean) => {
    const pipe = `M${x - 46} 300L${x - 46} 66C${x - 46} 40 ${x} 36 ${x} 66`;
    return (
      stroked(pipe, LINE, 12) +
      stroked(pipe, '#c3d0d6', 7) +
      stroked(`M${x - 48} 296L${x - 48} 70`, '#f4fbfb', 2) +
      placed(
        x,
        66,
        inked('M-10 -2L10 -2L24 14C24 20 -24 20 -24 14Z', '#c3d0d6', 2.6) +
          ellipse(0, 17, 20, 3.5, '#5f7480'),
        {
          turn: isBroken ? 24 : 0,
        },
      ) +
      circle(x - 46, 196, 12, isBroken ? '#d9604a' : BLUE, LINE, 2.6) +
      stroked(`M${x - 53} 196L${x - 39} 196M${x - 46} 189L${x - 46} 203`, '#fffaf0', 3)
    );
  };
  // The working shower stands at x 112 and the broken one at 240. The first position comes from
  // SHOWER_HEAD, which drawShowerWater reads too, so the water follows when the shower is moved.
  return (
    ellipse(150, 372, 168, 12, '#7a5a52', 0.3) +
    linedBox(6, 22, 288, 334, tile, 4) +
    tiles +
    joints +
    box(8, 24, 26, 330, '#2f6f84', { opacity: 0.26 }) +
    linedBox(-4, 8, 308, 20, WHITE, 5) +
    linedBox(-2, 350, 304, 22, '#c9c3b4', 6) +
    shower(SHOWER_HEAD[0], false) +
    shower(SHOWER_HEAD[0] + 128, true) +
    placed(262, 352, drawLeaf(34, 9, 24, '#6fae5a')) +
    placed(258, 352, drawLeaf(26, 8, -34, '#8fc25f'))
  );
}

/** Running water in a box of 140 x 290 whose corner is 80,70 of the wall. */
export function drawShowerWater(phase: number): string {
  // The head's x within the water's own box: 112 - 80 = 32.
  const x = SHOWER_HEAD[0] - 80;
  // Five jets that fan out: each leaves the head at its offset and lands at twice that, so the
  // outermost goes from 32 + 17 = 49 to 66. The shift of 0.37 per jet keeps the drops from falling
  // in rows, and the remainder by 1 makes phase 1 equal phase 0, so the loop closes without a
  // jump.
  const streams = [-17, -9, 0, 9, 17].map((offset, i) => {
    const foot = x + offset * 2;
    const late = (phase + i * 0.37) % 1;
    const y = (share: number) => 16 + 262 * share;
    const at = (share: number) => round(x + offset + (foot - x - offset) * share);
    // Three dashes about a third of the fall apart. With late at 0.62 they start at 0.62, 0.96 and
    // 0.29; the middle one would end at 1.16 and is cut off at 1, so no drop runs past the ground
    // at y 278.
    const drops = [0, 0.34, 0.67].map((start) => {
      const from = (start + late) % 1;
      const to = Math.min(1, from + 0.2);
      return stroked(`M${at(from)} ${round(y(from))}L${at(to)} ${round(y(to))}`, '#f4ffff', 4, 0.95);
    });
    return stroked(`M${at(0)} 16L${at(1)} 278`, '#c4f0f6', 5.5, 0.6) + drops.join('');
  });
  // Each droplet makes one hop per cycle: up to 18 high in the middle, outwards from 0.7 to 1.2 of
  // its offset, and shrinking from 4 to 2.4. For the offset 38 at half time this gives x 32 + 36.1
  // = 68.1, y 260 and a radius of 3.2.
  const splash = [-44, -20, 12, 38].map((offset, i) => {
    const rise = (phase + i * 0.28) % 1;
    return circle(
      x + offset * (0.7 + 0.5 * rise),
      278 - 18 * Math.sin(Math.PI * rise),
      4 - 1.6 * rise,
      '#e4fbff',
    );
  });
  return ellipse(x, 282, 54, 7, '#c4f0f6', 0.7) + streams.join('') + splash.join('');
}

/** Closed and tied; 0,0 is the foot of its pole. */
export function drawFoldedUmbrella(colour: string): string {
  // The shadow stays outside the turned group, so it lies flat while the umbrella leans by 5. The
  // pole is drawn just up to -130, where the cloth already hides it, and the yellow strap must
  // come after the cloth.
  return (
    ellipse(2, 0, 26, 5, '#7a5a52', 0.3) +
    placed(
      0,
      0,
      linedBox(-4, -130, 8, 132, '#c98a5a', 3) +
        furniture(
          'M-7 -392C-14 -330 -26 -220 -22 -118L-10 -126L0 -114L11 -126L22 -118C26 -220 14 -330 7 -392Z',
          colour,
          2.6,
        ) +
        filled(
          'M-7 -392C-14 -330 -26 -220 -22 -118L-10 -126C-12 -220 -8 -320 -3 -392Z',
          shadowOf(colour, 0.3),
        ) +
        filled('M-1 -390C-4 -310 -4 -220 0 -114L11 -126C12 -220 8 -310 3 -390Z', WHITE) +
        furniture('M-25 -196L25 -196L25 -180L-25 -180Z', '#f2c53a', 2) +
        circle(0, -398, 6, '#f5d35a', outlineOf('#f5d35a')),
      { turn: -5 },
    )
  );
}

/** A gangway that leads into the sea, 240 x 190. */
export function drawGangway(): string {
  const plank = '#c9a274';
  // Each plank fills 0.9 of its ninth, and the dark ground shows through the rest: the first ends
  // near y 46 and the second begins near 48.5. The power of 0.72 spaces them unevenly but keeps 0
  // at 0 and 1 at 1, so the ends of the gangway stay put.
  const planks = Array.from({ length: 9 }, (_, i) => {
    const [from, to] = [(i / 9) ** 0.72, ((i + 0.9) / 9) ** 0.72];
    // Left edge, right edge and height for a share of the way from the far end (0) to the near one
    // (1). The half-way point gives 37, 203 and 98. Both sides of a plank come from here, so they
    // stay on the same slanting lines.
    const edge = (share: number) => [66 - 58 * share, 174 + 58 * share, 14 + 168 * share].map(round);
    const [l1, r1, y1] = edge(from);
    const [l2, r2, y2] = edge(to);
    return (
      furniture(
        `M${l1} ${y1}L${r1} ${y1}L${r2} ${y2}L${l2} ${y2}Z`,
        i % 3 === 1 ? shadowOf(plank, 0.08) : plank,
        1.8,
      ) + filled(`M${l1} ${y1}L${l1 + 18} ${y1}L${l2 + 20} ${y2}L${l2} ${y2}Z`, shadowOf(plank, 0.26))
    );
  });
  const post = (x: number, top: number, foot: number, size: number) =>
    linedBox(x - size, top, size * 2, foot - top, '#a87a54', 3) +
    box(x - size + 1, top + 2, size * 0.7, foot - top - 4, shadowOf('#a87a54', 0.36)) +
    ellipse(x, top + 1, size + 1, 3.4, lightOf('#a87a54', 0.4));
  const rope = 'M10 92C16 66 40 34 60 -10M230 92C224 66 200 34 180 -10';
  // The ropes are painted between the two pairs of posts: over the thin far ones and behind the
  // thick near ones. The far posts begin at y -22, above the box, and need its margin.
  return (
    filled('M50 10L190 10L236 190L4 190Z', '#6a4c3c', 0.4) +
    planks.join('') +
    post(60, -22, 24, 5) +
    post(180, -22, 24, 5) +
    stroked(rope, LINE, 7) +
    stroked(rope, '#f0dca8', 3.6) +
    post(10, 78, 188, 9) +
    post(230, 78, 188, 9)
  );
}

const PALM = '#b98a5c';

/** The trunk of a coconut palm. */
export function drawPalm(): string {
  // The spine runs from the foot to the crown, and the code below depends on that order: the trunk
  // loses 0.55 of its width value with each point, starting from 19 at the ground.
  const spine = bezier([72, 474], [84, 360], [40, 200], [96, 60], 16);
  const trunk = ribbon(
    spine,
    spine.map((_, i) => 19 - i * 0.55),
  );
  // The two end points are left out, so no ring lies on the ground or under the crown. The index
  // restarts at 0 after the slice, so the lowest ring reaches 15 to each side and those above it
  // 0.5 less each. The middle of a ring sags, which makes the trunk look round.
  const rings = spine.slice(1, -1).map(([x, y], i) => {
    const half = 15 - i * 0.5;
    return stroked(
      `M${round(x - half)} ${round(y + 2)}Q${round(x)} ${round(y + 9)} ${round(x + half)} ${round(y - 2)}`,
      shadowOf(PALM, 0.42),
      2.6,
    );
  });
  // The rings come after the shaded band so that they stay visible on the dark side. The leaves of
  // drawPalmCrown spring from 96,62, right at the upper end of this trunk at 96,60; move the two
  // together.
  return (
    ellipse(76, 474, 64, 8, '#7a5a52', 0.32) +
    furniture(trunk.outline, PALM, 2.6) +
    filled(trunk.band(0.98, 0.3), shadowOf(PALM, 0.34)) +
    rings.join('')
  );
}

/** The other end of the hammock. */
export const drawPost = (): string =>
  ellipse(376, 474, 34, 6, '#7a5a52', 0.32) +
  linedBox(366, 190, 18, 286, WOOD, 4) +
  box(368, 192, 6, 282, shadowOf(WOOD, 0.3));

/**
 * Listed from back to front: dark, wide-spread leaves first, light and steep ones last. Left and
 * right alternate, and drawPalmCrown relies on this when it takes the direction of the sway from
 * the index.
 */
const FRONDS: [turn: number, length: number, colour: string][] = [
  [-112, 150, '#3f8f5f'],
  [108, 168, '#3f8f5f'],
  [-72, 158, '#58a864'],
  [74, 176, '#58a864'],
  [-34, 134, '#6fbe62'],
  [38, 140, '#6fbe62'],
];

/** Leaves and nuts of the same palm. */
export function drawPalmCrown(sway: number): string {
  // At most 3 either way. Even leaves, the left ones, subtract it and odd ones add it, so both
  // halves open and close together: at 3, the first pair goes from -112 and 108 to -115 and 111.
  const move = 3 * sine(sway);
  const leaves = FRONDS.map(([turn, length, colour], i) => {
    const curl = turn > 0 ? 0.34 : -0.34;
    return placed(96, 62, drawLeaf(length, 26, turn + move * (i % 2 ? 1 : -1), colour, { curl }));
  });
  // The nuts take no part in the sway and are drawn over the leaves, hiding the point where these
  // meet.
  const nuts = [
    [84, 76],
    [110, 80],
    [98, 90],
  ].map(([x, y]) => circle(x, y, 13, '#8a5a3c', LINE, 2.6) + ellipse(x + 4, y - 4, 3.6, 2.6, '#c98f6a'));
  return leaves.join('') + nuts.join('');
}

/**
 * x is the foot; lean is how far the tip stands to the side of it without wind, negative to the
 * left.
 */
type Stalk = [x: number, height: number, lean: number];

/** Tall reeds, drawn from the foot of a box; each stalk bends in the wind. */
export function drawReeds(stalks: Stalk[], foot: number, sway: number): string {
  const drawn = stalks.map(([x, height, lean], i) => {
    // Each stalk is 0.13 behind or ahead of its neighbour, so the wind runs through the reeds
    // instead of moving them as one. It shifts a tip by 7 at most.
    const wind = 7 * sine(sway + i * 0.13);
    const tip: Point = [x + lean + wind, foot - height];
    // The second point stands straight above the foot, so a stalk leaves the ground upright and
    // bends further up; the foot itself stays still in any wind.
    const spine = bezier(
      [x, foot],
      [x, foot - height * 0.4],
      [x + lean * 0.3 + wind * 0.3, foot - height * 0.75],
      tip,
      8,
    );
    const green = ['#7fae5a', '#94b95c', '#6b9c58'][i % 3];
    // The width value falls by 0.45 per point and would be nearly used up at index 11 (5 - 4.95 =
    // 0.05), so a much finer spine than this one needs a gentler taper.
    const body = ribbon(
      spine,
      spine.map((_, at) => 5 - at * 0.45),
    );
    // joint counts points of the spine from the foot. Higher leaves are shorter: on a stalk of
    // 300, joint 1 gets 129 and joint 3 gets 111. The angle varies from 9 to 16 by index, mirrored
    // by side, while the wind is added without the side, so leaves on both sides are blown the
    // same way.
    const leaf = (joint: number, side: number) => {
      const [left, top] = spine[joint];
      const length = height * (0.46 - joint * 0.03);
      const turn = side * (9 + ((i * 7) % 8)) + wind;
      return placed(left, top, drawLeaf(length, 7, turn, green, { rib: false, curl: side * 0.26 }));
    };
    const plume =
      furniture('M-6 10C-11 -10 -5 -32 1 -42C8 -30 11 -8 6 10Z', '#b98a5a', 2) +
      filled('M-6 10C-11 -10 -5 -32 1 -42C-1 -24 -2 -6 -1 10Z', shadowOf('#b98a5a'));
    // Leaves go behind the stalk, one to each side, and which side is lower swaps from stalk to
    // stalk. Stalks with an even index carry a plume, set 12 below the tip so that its base
    // overlaps the stalk, and it turns with the wind.
    return (
      leaf(1, i % 2 ? 1 : -1) +
      leaf(3, i % 2 ? -1 : 1) +
      furniture(body.outline, green, 2) +
      filled(body.band(0.98, 0.1), shadowOf(green, 0.32)) +
      (i % 2 ? '' : placed(tip[0], tip[1] + 12, plume, { turn: lean * 0.3 + wind }))
    );
  });
  return drawn.join('');
}

/**
 * The feet leave x 58 to 144 free for the gap, and the two tallest stalks, at its edges, lean 8
 * into it. The short ones come last and so stand in front. A stalk's place in the list also
 * decides its green, its plume and its moment in the wind, so reordering changes the looks.
 */
const GAP_REEDS: Stalk[] = [
  [14, 300, -22],
  [30, 360, -14],
  [46, 318, -6],
  [58, 372, 8],
  [186, 296, 24],
  [172, 352, 16],
  [156, 316, 8],
  [144, 366, -8],
  [24, 230, -20],
  [176, 236, 22],
  [52, 210, -8],
  [150, 204, 10],
];

/** Four moments of wind in the reeds around a gap. Their box of 200 x 400 lies at 60,30. */
export const REED_SPRITES = Object.fromEntries(
  [0, 1, 2, 3].map((i) => [
    `reeds${i}`,
    { width: 320, height: 440, detail: 0.8, content: placed(60, 30, drawReeds(GAP_REEDS, 396, i / 4)) },
  ]),
);

/**
 * Frame i shows the sprite reeds0 to reeds3, so the four frames here must match the number of
 * REED_SPRITES. Subtracting 60 and 30 undoes the shift inside the sprites. x moves the reeds' 200
 * wide box: the 180 wide view passes (180 - 200) / 2 = -10 to keep the gap in the middle. What
 * lies behind is the same in all frames and is painted first.
 */
const swayingReeds = (behind: string, x: number): Animation =>
  cycle(4, 2.8, (_, i) => [behind, { sprite: `reeds${i}`, x: x - 60, y: -30 }]);

/** Tall reeds, 200 x 400, with a narrow gap; behind it dark rock and the smell of weed. */
export const reedGap = (): Animation =>
  swayingReeds(
    contactShadow(104, 100, 396) +
      filled('M34 396C30 300 44 210 66 176C88 150 122 156 140 190C160 230 168 320 164 396Z', '#5a7484') +
      filled('M34 396C30 300 44 210 66 176C78 162 92 158 104 160C78 200 70 300 78 396Z', '#40586c') +
      filled('M78 396C74 330 84 262 100 240C116 262 126 330 122 396Z', '#26384c') +
      stroked('M88 330q12 -8 22 0M92 360q10 -6 18 0', '#7fa3ab', 3, 0.7),
    0,
  );

/** The same from the other side, 180 x 400: the light of the beach falls through. */
export const warmReedGap = (): Animation =>
  swayingReeds(
    `<defs>${gradient('warm', [
      [0, '#fff3c0', 0.95],
      [0.7, '#ffe09a', 0.85],
      [1, '#ffe09a', 0.1],
    ])}</defs>` +
      contactShadow(94, 90, 396) +
      ellipse(90, 272, 84, 116, '#ffe9a0', 0.3) +
      ellipse(90, 392, 74, 9, '#ffeeb8', 0.8) +
      filled('M46 396C40 300 54 200 88 176C122 200 136 300 130 396Z', 'url(#warm)'),
    -10,
  );

/** The rake's place at the tower, 60 x 200. */
export const drawRakeHook = (): string =>
  stroked('M30 18L30 34C30 44 44 44 44 33', LINE, 7) +
  stroked('M30 18L30 34C30 44 44 44 44 33', '#c3ced6', 3.4);
