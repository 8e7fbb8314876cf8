// What lies along the shore and has no use, and therefore no line: it fills the distance between the things that do.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import { box, circle, ellipse, filled, placed, stroked, words } from '../../core/drawing.ts';
import { type Point, randomFrom, round, sine } from '../../core/geometry.ts';
import { cycle, type Picture, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/** Colours of the middle distance are half sand, half themselves. */
const faded = (colour: string, share = 0.34) => mix(colour, '#f0dcae', share);

const SAND_SHADE = '#c99a6c';
/**
 * Turns off the outline and the rib in one place, for the poster and the flower bed alike.
 */
const leaf = (length: number, width: number, turn: number, colour: string) =>
  drawLeaf(length, width, turn, colour, { lined: false, rib: false });

/** Two parasols that nobody has opened today, 170 x 200. */
function drawClosedParasols(): string {
  // Drawn around the foot of the pole, with up as negative y, so the turn pivots where the pole
  // meets the sand. The foot sits at 194, which brings the knob at -184 to 10 below the top of the
  // box.
  const parasol = (x: number, turn: number, colour: string) => {
    // The hem runs between -50 and -58 while the pole starts at -62, so the cloth, painted later,
    // hides the end of the pole. Raise the hem by more than a few pixels and the pole must grow
    // with it.
    const cloth =
      'M0 -182C10 -168 17 -110 13 -58C7 -50 4 -56 0 -50C-4 -56 -7 -50 -13 -58C-17 -110 -10 -168 0 -182Z';
    return placed(
      x,
      194,
      ellipse(10, 2, 30, 5, SAND_SHADE, 0.45) +
        box(-2.5, -62, 5, 64, faded('#a8764c')) +
        filled(cloth, colour) +
        filled(
          'M0 -182C-2 -140 -4 -90 -4 -54C-7 -50 -9 -54 -13 -58C-17 -110 -10 -168 0 -182Z',
          shadowOf(colour, 0.2),
        ) +
        filled('M2 -172C7 -150 9 -100 8 -60L3 -54Z', faded('#fbf6e6', 0.2)) +
        box(-13, -104, 26, 6, faded('#fbf6e6', 0.2)) +
        circle(0, -184, 4, faded('#f2b632')),
      { turn },
    );
  };
  return parasol(48, -4, faded('#e5576a')) + parasol(118, 6, faded('#3f93c4'));
}

/** A rowing boat upside down, 240 x 90. Something has moved in: a light in the gap. */
function drawUpturnedBoat(): string {
  // The shades of the hull derive from this one colour, so a new paint needs one change. The two
  // lights skip the fading and are painted after the dark gap they sit in, which runs from 150 to
  // 176; painted earlier, they would vanish under it.
  const wood = faded('#4f9cae');
  return (
    ellipse(124, 84, 122, 7, SAND_SHADE, 0.5) +
    filled('M8 80C20 34 70 12 130 12C186 12 222 40 234 78Z', wood) +
    filled('M8 80C20 34 70 12 112 12C66 30 46 56 44 80Z', shadowOf(wood, 0.2)) +
    stroked('M28 54C80 36 170 34 216 50M16 70C80 54 180 54 228 66', shadowOf(wood, 0.16), 3) +
    filled('M96 14C112 4 148 4 162 16L158 22C140 14 116 14 100 20Z', faded('#fbf6e6', 0.2)) +
    filled('M8 80L234 78L236 86L6 87Z', faded('#fbf6e6', 0.2)) +
    filled('M150 86C152 74 174 74 176 86Z', shadowOf(wood, 0.5)) +
    circle(159, 82, 2.4, '#ffe9a0') +
    circle(167, 82, 2.4, '#ffe9a0')
  );
}

/** Three towels that keep three places since spring, 250 x 50. */
const drawTowels = (): string =>
  ['#e98a5c', '#5fae9c', '#8f7fc0']
    .map((colour, i) => {
      // The towels start at 6, 90 and 174. Each reaches 72 to the right, so the last ends at 246
      // inside the box of 250, with about 10 of sand between neighbours. The shadow uses nearly
      // the same outline 4 lower and goes down first.
      const [x, cloth] = [6 + i * 84, faded(colour)];
      return (
        filled(`M${x + 12} 12L${x + 66} 10L${x + 72} 42L${x - 2} 44Z`, SAND_SHADE, 0.4) +
        filled(`M${x + 14} 8L${x + 66} 6L${x + 72} 38L${x} 40Z`, cloth) +
        filled(`M${x + 12} 14L${x + 67} 12L${x + 68} 18L${x + 9} 20Z`, faded('#fbf6e6', 0.2)) +
        filled(`M${x + 5} 28L${x + 70} 26L${x + 71} 32L${x + 2} 34Z`, faded('#fbf6e6', 0.2))
      );
    })
    .join('') +
  ellipse(52, 16, 9, 5, faded('#f2b632')) +
  ellipse(226, 14, 8, 5, faded('#c4584a'));

/** A gull on a post, 90 x 150. It looks at whoever has something to eat; most of the time it only turns its head. */
function drawGull(isWatching: boolean): string {
  // Both heads are drawn around 0,0 and set on the neck at 60,24, so the gull can turn its head
  // without a change to its body. Watching, it shows two eyes and a beak that points down;
  // otherwise it shows one eye and a beak to the right.
  const [white, wing] = ['#f6f2e4', '#a9b8c4'];
  const head = isWatching
    ? circle(0, 0, 10, white) +
      filled('M-4 3L4 3L0 13Z', '#e9a04a') +
      circle(-4, -2, 2, '#33425c') +
      circle(4, -2, 2, '#33425c')
    : circle(0, 0, 10, white) + filled('M8 -3L23 2L8 5Z', '#e9a04a') + circle(4, -2, 2, '#33425c');
  return (
    ellipse(50, 144, 24, 5, SAND_SHADE, 0.5) +
    filled('M36 70L54 68L57 144L34 144Z', faded('#8a6a50')) +
    filled('M36 70L42 69L41 144L34 144Z', shadowOf(faded('#8a6a50'), 0.22)) +
    ellipse(45, 69, 9, 3, lightOf(faded('#8a6a50'), 0.4)) +
    stroked('M40 68L40 58M48 68L48 58', '#e9a04a', 2.6) +
    filled('M64 28C66 44 58 60 42 60C28 60 14 52 2 44C16 42 26 34 38 30C46 26 58 22 64 28Z', white) +
    filled('M50 36C48 50 30 54 -2 42C14 38 30 32 50 36Z', wing) +
    filled('M14 44C8 44 2 43 -2 42L8 38Z', '#4f5c70') +
    placed(60, 24, head)
  );
}

/** Boats that lie behind the railing, 560 x 330: nobody has seen their owners since the season began. */
function drawMoored(phase: number): string {
  // Mast, boom, sail and rigging are fractions of the height, while the hull keeps its size. A
  // boat of 268 has its boom at 0.34 of that, about 91 above the origin. The last argument shifts
  // a boat in the cycle, so the three don't rock in step.
  const boat = (x: number, tall: number, colour: string, late: number) => {
    // The heave below runs a quarter turn ahead of the roll. With no shift, phase 0 gives a level
    // boat at its lowest, 322, and phase 0.25 gives the full roll of 1.6 at the middle height of
    // 320.
    const rolls = 1.6 * sine(phase + late);
    const hull = mix(colour, '#a9d8dc', 0.3);
    const wood = mix('#a8764c', '#a9d8dc', 0.3);
    return placed(
      x,
      320 + 2 * sine(phase + late + 0.25),
      stroked(`M0 -20L0 ${-tall}`, wood, 6) +
        stroked(`M0 ${-tall * 0.34}L74 ${-tall * 0.3}`, wood, 5) +
        stroked(
          `M0 ${-tall}L-84 -30M0 ${-tall}L84 -32M-22 ${-tall * 0.72}L22 ${-tall * 0.72}`,
          '#f4fbf6',
          1.8,
          0.75,
        ) +
        filled(
          `M4 ${-tall * 0.35}C24 ${-tall * 0.4} 60 ${-tall * 0.36} 76 ${-tall * 0.31}L74 ${-tall * 0.28}L4 ${-tall * 0.31}Z`,
          '#f7f0dc',
        ) +
        filled('M-92 -34L92 -40C86 -10 70 4 40 8L-50 8C-76 4 -88 -12 -92 -34Z', hull) +
        filled('M-92 -34L-50 -35C-52 -16 -40 2 -20 8L-50 8C-76 4 -88 -12 -92 -34Z', shadowOf(hull, 0.2)) +
        filled('M-92 -34L92 -40L90 -32L-90 -26Z', '#f7f0dc') +
        filled('M-34 -34L-26 -58L24 -60L34 -37Z', '#f7f0dc') +
        box(-14, -54, 26, 10, '#7fb0c0', { radius: 3 }),
      { turn: rolls },
    );
  };
  // The boat in the middle comes last because its hull, from 198 to 382, overlaps both of the
  // others, which end at 202 and begin at 360. Its mast of 306 ends 14 below the top when the boat
  // lies at 320.
  return boat(110, 268, '#5f8fb4', 0) + boat(452, 236, '#c9785c', 0.55) + boat(290, 306, '#4f9c8c', 0.3);
}

/** A column for posters, 150 x 380. The drink tastes of the greenhouse; somebody has bitten the poster. */
function drawPosterColumn(): string {
  // The bite in the poster is a patch of this same colour painted over its right edge, not a hole.
  // Use the constant for both, or the patch shows up as soon as the column is repainted.
  const column = '#6f9c9a';
  const poster =
    filled('M30 96L118 92L120 252L32 250Z', '#f4ead0') +
    filled('M36 102L112 99L114 196L38 196Z', '#8fc9a0') +
    placed(75, 152, leaf(50, 16, -62, '#5fa06a') + leaf(50, 16, 62, '#5fa06a') + leaf(44, 14, 0, '#6fae74')) +
    filled('M58 128C64 122 86 122 92 128L90 190C84 196 66 196 60 190Z', '#f2c25a') +
    filled('M58 128C64 122 70 123 72 123L70 193C66 193 62 192 60 190Z', shadowOf('#f2c25a', 0.2)) +
    ellipse(75, 127, 17, 4, '#fbf2d4') +
    circle(69, 150, 3, '#4a3a44') +
    circle(82, 150, 3, '#4a3a44') +
    stroked('M66 162Q76 172 86 161', '#4a3a44', 3) +
    words(76, 226, 'ZIDAVEZ', { size: 18, colour: '#3f7a6c', spacing: 0.5 }) +
    filled('M121 196C110 198 108 206 112 212C102 214 102 224 110 228C106 236 112 242 120 240Z', column);
  return (
    ellipse(78, 372, 78, 8, '#3f4a58', 0.28) +
    filled('M20 60L130 60L130 356L20 356Z', column) +
    filled('M20 60L38 60L38 356L20 356Z', shadowOf(column, 0.24)) +
    filled('M118 60L124 60L124 356L118 356Z', lightOf(column, 0.4), 0.7) +
    poster +
    filled('M40 268L74 266L76 330L42 332Z', '#e9b4a0') +
    filled('M80 270L112 268L112 318L82 320Z', '#c9d6da') +
    filled('M46 280L68 279L69 300L47 301Z', '#f7ead4') +
    stroked('M88 282L106 281M88 292L104 291M88 302L106 301', '#8fa4b0', 3) +
    filled('M10 60C16 30 50 16 75 8C100 16 134 30 140 60Z', shadowOf(column, 0.1)) +
    filled('M10 60C16 30 50 16 75 8C56 24 44 40 42 60Z', shadowOf(column, 0.32)) +
    circle(75, 8, 7, '#f2c25a') +
    box(8, 56, 134, 10, lightOf(column, 0.34), { radius: 4 }) +
    filled('M12 354L138 354L144 372L6 372Z', shadowOf(column, 0.2))
  );
}

/** Where flowers have their faces. */
const FACES: Point[] = [
  [42, 62],
  [92, 30],
  [146, 56],
  [200, 24],
  [254, 52],
  [304, 34],
];
/**
 * Matched to FACES by position, so a new face needs a colour at the same index. Without one its
 * petals get an undefined colour.
 */
const PETALS = ['#f2a0b0', '#f6d27a', '#f7f0dc', '#c9a0dc', '#f2a05a', '#f2a0b0'];

/** A bed of flowers in its box, 350 x 190, all of them wide awake. */
function drawFlowerBed(): string {
  // Each leaf draws two numbers from this one source, first for its length and then for its angle.
  // Another draw in between would change the leaves that follow.
  const random = randomFrom(3);
  // The leaves root at 138, below the upper edge of the box front at 132, and the box is painted
  // after them, so their lower ends stay hidden. They stand 12 apart from 24 to 324, within the
  // width of the box.
  const greens = Array.from({ length: 26 }, (_, i) =>
    placed(
      24 + i * 12,
      138,
      leaf(38 + random() * 30, 8, -40 + random() * 80, ['#7fae7c', '#93bc84', '#6b9c78'][i % 3]),
    ),
  );
  // Stems lean towards the middle of the bed: the lower end is 0.9 of x plus 18, so 42 ends at
  // 55.8 and 304 at 291.6, while 180 would stay where it is. They stop at 140, behind the front of
  // the box.
  const flowers = FACES.map(([x, y], i) => {
    // Nine petals at steps of 40 degrees close the circle of 360. Each petal reaches from 7 to 31
    // out from the middle, and the disc of radius 14 painted afterwards covers the inner ends.
    const petals = Array.from({ length: 9 }, (_, at) =>
      placed(x, y, ellipse(0, -19, 8, 12, PETALS[i]), { turn: at * 40 }),
    );
    return (
      stroked(`M${x} ${y}C${x + 6} ${y + 30} ${x - 8} 110 ${round(x * 0.9 + 18)} 140`, '#6b9c78', 5) +
      petals.join('') +
      circle(x, y, 14, '#fffaf0')
    );
  });
  return (
    ellipse(176, 182, 178, 8, '#3f4a58', 0.28) +
    greens.join('') +
    flowers.join('') +
    filled('M8 132L344 132L332 182L20 182Z', '#e6ddca') +
    filled('M8 132L52 132L56 182L20 182Z', '#b9b4b8') +
    box(2, 126, 348, 12, '#f7f0e0', { radius: 4 }) +
    stroked('M76 158Q96 148 116 158T156 158T196 158T236 158T276 158', '#b9c6c8', 5)
  );
}

/** The bow of a ship that came too near, 460 x 300. What has bitten it was not a rock. */
function drawWreck(): string {
  // The whole bow is filled with wood first, then the shaded side and the wet lower part go over
  // it. Those layers repeat corner points of the bow, such as 30,44 and 110,284, so a change of
  // outline has to be carried into each of them or the shading spills over the edge.
  const [wood, wet] = ['#9a8478', '#6f8490'];
  return (
    ellipse(230, 284, 230, 12, '#ffffff', 0.5) +
    stroked('M250 96L196 -6M214 30L262 8', '#8a7a74', 9) +
    stroked('M196 -6L120 92M196 -6L330 70', '#d9e6e4', 2, 0.7) +
    filled('M236 10C262 20 250 40 270 52C252 58 262 74 244 82C240 60 226 40 222 24Z', '#d9cfc0', 0.9) +
    filled(
      `M30 44C110 92 200 108 300 100C286 116 292 128 304 134C286 142 284 160 300 168C282 180 286 200 306 206
        C300 226 306 250 330 284L110 284C90 200 66 120 30 44Z`,
      wood,
    ) +
    filled(
      'M30 44C60 66 92 80 126 90C130 160 150 230 176 284L110 284C90 200 66 120 30 44Z',
      shadowOf(wood, 0.24),
    ) +
    filled(
      'M98 236C170 246 250 240 308 232C312 250 318 268 330 284L110 284C106 268 102 252 98 236Z',
      wet,
      0.8,
    ) +
    stroked(
      'M62 98C140 134 220 142 288 136M76 148C150 178 220 184 286 178M90 198C150 216 230 222 292 214',
      shadowOf(wood, 0.3),
      4,
    ) +
    filled('M22 34C110 84 200 98 304 90L302 106C200 114 106 98 26 50Z', lightOf(wood, 0.3)) +
    circle(176, 150, 13, '#4f5c6c') +
    circle(232, 158, 13, '#4f5c6c') +
    circle(232, 158, 5, '#ffe9a0') +
    stroked('M30 44C10 34 0 24 -14 4', '#8a7a74', 10) +
    stroked('M0 284Q30 276 60 284T120 284T180 284T240 284T300 284T360 284T420 284', '#ffffff', 5, 0.7)
  );
}

/**
 * The circle sits in the middle of a 10 by 10 box, so whoever places it takes off half the size to
 * aim at a point. The satisfies clause checks the shape yet keeps the exact names, and Piece
 * accepts no others.
 */
export const SHORE_SPRITES = {
  pupilSmall: { width: 10, height: 10, detail: 1.5, content: circle(5, 5, 4.6, '#33284a') },
} satisfies Record<string, Drawing>;

type Piece = Placement<keyof typeof SHORE_SPRITES>;

/**
 * The gull looks aside for three of its four frames. The boats get a box of 340 because a hull
 * reaches 8 below an origin that sinks to 322, which makes 330 even before the roll. In the flower
 * bed each pupil gets an area of 26 by 26 centred on its face, a little narrower than the disc of
 * 28: for the face at 42,62 it runs from 29 to 55 across. The wreck moves by 20,6 since its
 * drawing starts at -14 and -6.
 */
export const SHORE_PICTURES = {
  OMBRELLONICHIUSI: still(170, 200, drawClosedParasols()),
  BARCAROVESCIATA: still(240, 90, drawUpturnedBoat()),
  TELIMARE: still(250, 50, drawTowels()),
  GABBIANO: {
    size: [90, 150],
    animations: { 0: { frames: [0, 0, 0, 1].map((watches) => drawGull(watches === 1)), seconds: 6 } },
  },
  BARCHEORMEGGIATE: { size: [560, 340], animations: { 0: cycle(4, 3.6, drawMoored) }, detail: 0.7 },
  MANIFESTI: still(150, 380, drawPosterColumn()),
  /** Their pupils hang back behind the camera, and so they look at whoever walks by. */
  AIUOLA: still(
    350,
    190,
    [
      drawFlowerBed(),
      ...FACES.map(
        ([x, y]): Piece => ({
          sprite: 'pupilSmall',
          x: x - 5,
          y: y - 4,
          behind: { x: x - 13, y: y - 13, width: 26, height: 26, rate: 0.988 },
        }),
      ),
    ],
    { margin: 16 },
  ),
  RELITTO: still(460, 300, placed(20, 6, drawWreck()), { margin: 20, detail: 0.7 }),
} satisfies Record<string, Picture>;
