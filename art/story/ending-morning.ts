// What the morning brings, in three pictures of 1280 x 544: the hall, the archive, the sea.
// Words cover what lies below y 344.
import { LINE, lightOf, mix, shadowOf } from '../core/colour.ts';
import { flattened, graded, withOwnIds } from '../core/composition.ts';
import { blurred, box, circle, ellipse, filled, inked, linedBox, placed, stroked } from '../core/drawing.ts';
import { type Point, randomFrom, round } from '../core/geometry.ts';
import { beam, dust, halo, inLight, rimmed, vignette, wash } from '../core/light.ts';
import { drawBack } from '../figure/back-view.ts';
import { COSTUMES } from '../figure/costumes.ts';
import { drawCleanerHead, drawTolvanHead, drawTolvanHeadFromBehind } from '../figure/head.ts';
import { drawFlyingOwl } from '../figure/owl.ts';
import { drawGuardHead, drawReceptionistHead, drawZirevuHead } from '../figure/people.ts';
import { pose, STANDING } from '../figure/pose.ts';
import { typing } from '../figure/staff.ts';
import { drawZuroHead } from '../figure/zuro.ts';
import { drawBush } from '../nature/foliage.ts';
import { HALL_SPRITES } from '../rooms/chapter1/entrance-hall.ts';
import { drawReception, drawTicketMachine } from '../rooms/chapter1/hall-things.ts';
import { HOUSE_SPRITES } from '../rooms/town/town-houses.ts';
import { drawBuck } from '../rooms/town/town-things.ts';
import { drawMoon } from '../shell/night-city.ts';
import { drawWalkingAway } from './scenery.ts';

/** The last 24 px show only through the edge of the command bar. */
const [WIDTH, HEIGHT] = [1280, 544];

/** The first bus of the day, with one passenger who does not look back. */
function drawBus(): string {
  const red = '#dd5a44';
  // x is the left edge of the glass. The slanted gleam stays between 8 and 46 of the 62, clear of
  // the frame.
  const pane = (x: number) =>
    box(x, -118, 62, 48, '#c9ecf2', { radius: 6, line: LINE, width: 3 }) +
    filled(`M${x + 8} -74L${x + 34} -114L${x + 46} -114L${x + 20} -74Z`, '#ffffff', 0.5);
  // Copies the standing face and changes the copy, so other figures that use STANDING are not
  // affected. "as const" keeps the mouth as the literal 'grin' instead of any string.
  const happy = { ...STANDING.face, mouth: 'grin' as const, turn: 0.5, brow: { tilt: -10, raise: 3 } };
  // Panes sit 72 apart and are 62 wide. The head at x 30 is centred in the pane at 0 and follows
  // it, so it shows in front of the glass. The three strokes trail on the left, which makes the
  // bus drive to the right.
  return (
    inked(
      'M-236 -18L-236 -128C-236 -144 -226 -152 -212 -152L196 -152C222 -152 234 -140 238 -118L246 -60L246 -18Z',
      red,
      4,
    ) +
    filled(
      'M-234 -134C-232 -145 -224 -150 -212 -150L196 -150C212 -150 222 -145 228 -136Z',
      lightOf(red, 0.36),
    ) +
    filled('M-236 -18L-236 -48L246 -48L246 -18Z', shadowOf(red)) +
    box(-236, -60, 482, 8, '#fff4d8') +
    [-216, -144, -72, 72].map(pane).join('') +
    pane(0) +
    placed(30, -88, drawCleanerHead(happy, STANDING.hair, COSTUMES.cleaner), { scale: 0.42 }) +
    box(150, -126, 72, 76, '#c9ecf2', { radius: 8, line: LINE, width: 3 }) +
    [-150, 130]
      .map(
        (x) =>
          circle(x, -14, 27, '#1b2230', LINE, 3) +
          circle(x, -14, 12, '#c3ced4', LINE, 2) +
          circle(x, -14, 4, '#5d7890'),
      )
      .join('') +
    stroked('M-270 -40H-306M-262 -70H-330M-268 -100H-300', '#ffffff', 6, 0.8)
  );
}

/** Dropped where she stood. 0,0 is its middle on the floor. */
function drawMop(): string {
  // Remainders of the index vary the bends and lengths, so the strands look tangled yet come out
  // the same each time. They leave the head between y -10 and 20.6, inside its block from -15 to
  // 24, and end fanned out from -22 to 41.
  const strands = Array.from({ length: 10 }, (_, i) => {
    const y = -10 + i * 3.4;
    return `M136 ${round(y)}C${168 + (i % 3) * 12} ${round(-26 + i * 5.4)} ${190 + (i % 2) * 18} ${round(-16 + i * 6)} ${204 + (i % 4) * 9} ${round(-22 + i * 7)}`;
  });
  // All dark outlines are laid down before the first coloured strand. Drawn strand by strand, each
  // outline would cut across the colour of its neighbour.
  return (
    ellipse(10, 14, 210, 11, '#7a5440', 0.4) +
    stroked('M-190 -8L120 4', LINE, 15) +
    stroked('M-190 -8L120 4', '#e0a65e', 8) +
    stroked('M-186 -10L110 1', '#ffd9a0', 2.4) +
    inked('M110 -15L138 -15L138 24L110 24Z', '#3f8fd8', 3) +
    strands.map((strand) => stroked(strand, LINE, 12)).join('') +
    strands.map((strand, i) => stroked(strand, i % 2 ? '#f2efe2' : '#cfd8da', 7)).join('')
  );
}

/** Nobody has to take a number any more. */
export function drawMorningHall(): string {
  // The opening that posts, clip and daylight are measured from. foot is also the height of the
  // clip, which starts at y 0; top only places the beam over the door.
  const door = { left: 322, right: 850, top: 18, foot: 256 };
  const wood = '#3f7f78';
  const width = door.right - door.left;
  const reading = pose(
    { face: { look: { x: 0.7, y: 0.5 }, mouth: 'smile', brow: { tilt: -6, raise: 1 } } },
    typing(0.2),
  );
  // Half way to grey, for the ticket machine: with its colours dulled it looks switched off.
  const off = (colour: string) => mix(colour, '#4f5560', 0.5);
  // Three strokes on one line: dark edge, wood, and a thin gleam 3 to the right. It starts above
  // the picture so that no upper end shows.
  const post = (x: number) =>
    stroked(`M${x} -10V${door.foot}`, shadowOf(wood, 0.5), 19) +
    stroked(`M${x} -10V${door.foot}`, wood, 12) +
    stroked(`M${x + 3} -10V${door.foot}`, lightOf(wood, 0.5), 2.4);
  // The clip group is opened inside one string and closed by the lone '</g>' further down.
  // Whatever stands between them is seen only within the door, which cuts off the nose of the bus
  // at x 850; removing one half would break the markup. The posts follow the group to cover its
  // cut edges, and the handles sit 26 to either side of the middle post at 586. The dark display
  // of the ticket machine and its cable use picture coordinates, so they do not move along when
  // the machine is moved.
  return (
    wash('plaster', 0, 0, WIDTH, 262, [
      [0, '#f6f0cf'],
      [1, '#e4ecc9'],
    ]) +
    box(0, 196, WIDTH, 66, '#a9c4a6') +
    box(0, 190, WIDTH, 8, '#f6f2dc') +
    wash('floor', 0, 258, WIDTH, HEIGHT - 258, [
      [0, '#dcb68a'],
      [1, '#9a6c54'],
    ]) +
    box(0, 252, WIDTH, 9, '#7f9a84') +
    `<clipPath id="door"><rect x="${door.left}" y="0" width="${width}" height="${door.foot}"/></clipPath><g clip-path="url(#door)">` +
    wash('morning', door.left, 0, width, door.foot, [
      [0, '#8fd6ee'],
      [0.7, '#fff0c0'],
      [1, '#ffdf9f'],
    ]) +
    halo('sun', 440, 60, 190, '#fffbe0', 1) +
    circle(440, 60, 30, '#fffdf0') +
    [330, 420, 500, 610, 700, 770]
      .map((x, i) => box(x, 96 + (i % 3) * 22, 84, 160, i % 2 ? '#b4c9c4' : '#a3bcbe', { opacity: 0.85 }))
      .join('') +
    box(door.left, 226, width, 34, '#8f949a') +
    box(door.left, 222, width, 6, '#e9e2c8') +
    placed(706, 246, drawBus(), { scale: 0.82 }) +
    filled('M330 260L470 0L520 0L380 260ZM620 260L760 0L780 0L640 260Z', '#ffffff', 0.22) +
    '</g>' +
    [door.left, (door.left + door.right) / 2, door.right].map(post).join('') +
    stroked(`M${door.left - 10} ${door.top - 12}H${door.right + 10}`, shadowOf(wood, 0.5), 22) +
    stroked(`M${door.left - 10} ${door.top - 12}H${door.right + 10}`, wood, 14) +
    stroked('M560 120V190M612 120V190', LINE, 13) +
    stroked('M560 120V190M612 120V190', '#f2c53a', 7) +
    flattened(
      [
        { sprite: 'column', x: 214, y: -308 },
        { sprite: 'column', x: 862, y: -308 },
      ],
      HALL_SPRITES,
    ) +
    // The sun has found the way in, for the first time in years.
    beam(
      'sunlight',
      [
        [door.left, 262],
        [door.right, 262],
        [1030, 548],
        [60, 548],
      ],
      '#fff3b8',
      0.62,
      5,
    ) +
    filled('M576 262L596 262L556 548L512 548Z', '#c99a70', 0.45) +
    placed(66, 38, graded(withOwnIds(flattened(drawTicketMachine())), off), { scale: 0.93 }) +
    box(95, 53, 59, 30, '#20262e', { radius: 4 }) +
    // Its plug lies beside it.
    stroked('M150 300C190 330 226 286 250 312', LINE, 7) +
    stroked('M150 300C190 330 226 286 250 312', '#5d6a74', 3.4) +
    placed(256, 316, inked('M-8 -8L8 -8L8 8L-8 8Z', '#fff4d8', 2.4) + stroked('M10 -4H18M10 4H18', LINE, 3), {
      turn: 30,
    }) +
    placed(926, 22, flattened(drawReception(reading)), { scale: 1.08 }) +
    placed(520, 322, drawMop(), { scale: 0.96, turn: -3 }) +
    dust(7, 70, [300, 30], [900, 330], '#fffbe0') +
    vignette(WIDTH, HEIGHT, '#5a3a2a', 0.36)
  );
}

/** A card of the archive, 150 x 200, its foot at 0,0. */
const drawCard = (content: string): string =>
  linedBox(-75, -200, 150, 230, '#f6ebc8', 8) +
  box(-62, -188, 124, 112, '#dccfa8', { radius: 4 }) +
  content +
  stroked('M-58 -58H50M-58 -40H26M-58 -22H38', '#a99a78', 5);

/** Hundreds of lives in steel drawers, sorted by root and by leaf. */
function drawRowsOfCards(): string {
  // Shared by all three rows. A card with a tab takes four numbers and one without takes three, so
  // a change to one card or to the tab limit alters all later ones.
  const random = randomFrom(31);
  // From the back row to the front: lower, larger and paler each time. The order matters, because
  // each row hides the lower part of the one behind it.
  const rows: [y: number, size: number, tint: string][] = [
    [150, 34, '#7f8fb0'],
    [184, 44, '#a3abb8'],
    [224, 56, '#c9c6b4'],
  ];
  return rows
    .map(([y, size, colour]) => {
      // Cards advance by 0.8 of their size, so neighbours overlap by a fifth. For size 34 the step
      // is 27.2 and 1500 / 27.2 rounds to 55 cards; starting at -40, the last begins near 1429,
      // well past the right edge.
      const count = Math.round(1500 / (size * 0.8));
      return Array.from({ length: count }, (_, i) => {
        const x = -40 + i * size * 0.8;
        // Up to 10 lower than the row's line, so the upper edges look handled and not ruled.
        const top = y + random() * 10;
        // Only draws above 0.6 give a tab. It rises 7 above the card and is 9 high; the remaining
        // 2 disappear behind the card, which is painted after it.
        const tab =
          random() > 0.6
            ? box(x + size * 0.2, top - 7, size * 0.4, 9, mix(colour, '#7fb85a', random() * 0.7), {
                radius: 2,
              })
            : '';
        return (
          tab +
          box(x, top, size, 130, mix(colour, '#4a5a80', random() * 0.22), {
            radius: 3,
            line: '#26345a',
            width: 2,
          })
        );
      }).join('');
    })
    .join('');
}

/** Every person and every plant, but one. */
export function drawArchive(): string {
  // A copy of the standing face turned a little, used for all the portraits; only the cleaner gets
  // a different mouth.
  const face = { ...STANDING.face, turn: 0.4 };
  // Puts a head into the picture field of a card, whose foot is at 0,0. drawCard adds its lines of
  // writing after this content, so they stay on top.
  const bust = (head: string) => placed(-4, -118, head, { scale: 0.8 });
  // The seed gives each plant card its own growth while size and spread stay equal.
  const plant = (seed: number, colour: string) =>
    placed(0, -84, drawBush({ seed, leaves: 5, length: 84, width: 17, colour, spread: 52 }));
  // Position, turn and content. The turns go from -11 to 11 like a hand of cards, and a gap is
  // left between 446 and 838. Its middle, 642, is where the blank card is placed.
  const cards: [number, number, string][] = [
    [96, -11, bust(drawTolvanHead(face, STANDING.hair, COSTUMES.work))],
    [214, -8, plant(3, '#5fa348')],
    [330, -5, bust(drawReceptionistHead(face, STANDING.hair, COSTUMES.receptionist))],
    [446, -3, bust(drawZuroHead(face, STANDING.hair, COSTUMES.zuro))],
    [838, 3, bust(drawCleanerHead({ ...face, mouth: 'frown' }, STANDING.hair, COSTUMES.cleaner))],
    [954, 6, bust(drawZirevuHead(face))],
    [1070, 8, plant(9, '#b5566a')],
    [1188, 11, bust(drawGuardHead(face))],
  ];
  // No name, no seed, no date of birth. Only a line in an old hand, and three points like lights in a row.
  const hand =
    'M-56 -134c6 -18 12 -20 10 -4c-1 12 8 10 12 0c4 -10 8 -10 8 0c0 10 8 10 12 -2c3 -10 10 -8 8 2c-2 8 6 8 10 0c5 -12 10 -8 8 0c-1 9 8 8 12 -2c3 -8 8 -6 8 2c0 6 8 6 14 -4M-50 -100c5 -12 10 -10 9 -1c0 9 7 8 11 -1c4 -8 9 -7 8 2c0 8 7 6 10 -2c4 -9 9 -6 8 1c0 7 8 7 13 -3';
  // Slightly larger than the other cards and enlarged again by 1.2 when placed, with its glow
  // painted first so that it lies behind. The dots are at x -16, 0 and 16; the outer two are
  // raised by 6.4, so the middle one hangs lowest.
  const blank =
    halo('card-light', 0, -100, 210, '#fff6c8', 0.85) +
    linedBox(-78, -216, 156, 250, '#fffdf0', 8) +
    stroked(hand, '#5d4a86', 3.6) +
    [-16, 0, 16].map((x) => circle(x, -62 - Math.abs(x) * 0.4, 3.6, '#5d4a86')).join('');
  const steel = '#62809c';
  // Three lights in the night window, 16 apart, the middle one 7 higher. Their x becomes part of
  // the halo's name, so two of them must not share the same x.
  const visitors: Point[] = [
    [846, 56],
    [862, 49],
    [878, 56],
  ];
  // The window is painted over the drawers, and the moonbeam over both, but below the rows of
  // cards. The portrait cards have their feet at y 372, while the steel edge that begins at 334
  // comes later and hides their lower ends, as if they stood behind it. The blank card follows the
  // others so that nothing overlaps it except that edge, the dust and the vignette.
  return (
    wash('archive', 0, 0, WIDTH, HEIGHT, [
      [0, '#18224a'],
      [1, '#30446e'],
    ]) +
    Array.from({ length: 18 }, (_, i) => {
      // Two rows of nine. The step of 148 against a width of 138 leaves gaps of 10, and the
      // negative offsets let the drawers run off the picture. Number 10, for instance, is column 1
      // of row 1 and lands at 130, 66.
      const [x, y] = [(i % 9) * 148 - 18, Math.floor(i / 9) * 78 - 12];
      return (
        box(x, y, 138, 70, '#283a68', { radius: 5, line: '#131d40', width: 4 }) +
        box(x + 40, y + 14, 58, 16, '#b9b79a', { radius: 2, opacity: 0.6 }) +
        stroked(`M${x + 52} ${y + 46}H${x + 86}`, '#5d76a4', 6)
      );
    }).join('') +
    box(800, 4, 200, 148, '#0b1230', { line: '#5a74a0', width: 12 }) +
    [
      [822, 30],
      [902, 120],
      [838, 112],
      [978, 96],
      [890, 24],
    ]
      .map(([x, y]) => circle(x, y, 1.8, '#dff2ff'))
      .join('') +
    // They are in the picture, for whoever looks twice.
    visitors
      .map(([x, y]) => halo(`visitor${x}`, x, y, 9, '#c8ffe0', 0.9) + circle(x, y, 2, '#f4fff4'))
      .join('') +
    placed(908, 44, drawMoon(), { scale: 0.96 }) +
    stroked('M900 4V152', '#5a74a0', 7) +
    beam(
      'moonlight',
      [
        [806, 6],
        [994, 6],
        [800, 420],
        [420, 420],
      ],
      '#dfeaff',
      0.24,
      10,
    ) +
    drawRowsOfCards() +
    blurred('gap', 7, filled('M-20 250H1300V330H-20Z', '#131d40', 0.45)) +
    cards.map(([x, turn, content]) => placed(x, 372, drawCard(content), { turn })).join('') +
    placed(642, 330, blank, { turn: -2, scale: 1.2 }) +
    inked('M-10 334L1290 334L1290 540L-10 540Z', steel, 5) +
    filled('M-10 334H1290V350H-10Z', lightOf(steel, 0.5)) +
    dust(11, 60, [440, 30], [960, 330], '#fffbe0') +
    vignette(WIDTH, HEIGHT, '#060a1c', 0.6)
  );
}

/** Folded, over the shoulder. The grip is at 0,0. */
const BEACH_UMBRELLA = placed(
  0,
  6,
  stroked('M0 60L0 -250', LINE, 11) +
    stroked('M0 60L0 -250', '#e9dfc4', 5) +
    inked('M-9 -60C-25 -120 -22 -190 0 -246C22 -190 25 -120 9 -60Z', '#e2483f', 3) +
    filled('M-3 -60C-9 -120 -9 -190 0 -246C9 -190 9 -120 3 -60Z', '#fff4d8') +
    filled('M-9 -60C-25 -120 -22 -190 0 -246C-10 -190 -14 -120 -6 -60Z', shadowOf('#e2483f'), 0.7),
  { turn: 20 },
);

/** No words are needed on this door. */
const SIGN =
  stroked('M-50 -64L0 -104L50 -64', LINE, 5) +
  circle(0, -104, 5, '#aebbc4', LINE, 2) +
  linedBox(-78, -66, 156, 100, '#fff8e2', 10) +
  box(-68, -8, 136, 32, '#f2d79a', { radius: 4 }) +
  box(-68, -22, 136, 18, '#3fa9c8') +
  circle(-40, -42, 13, '#f2b632') +
  stroked('M26 16L18 -34', LINE, 5) +
  inked(
    'M-16 -26C-10 -56 40 -62 50 -38C40 -42 32 -40 26 -34C18 -40 8 -38 4 -30C-4 -34 -10 -32 -16 -26Z',
    '#e2483f',
    2.6,
  );

/** A house of the town at the side of the road; 0,0 is the middle of its foot. */
const drawHouse = (
  name: keyof typeof HOUSE_SPRITES,
  x: number,
  y: number,
  scale: number,
  mirror = false,
): string => {
  const { width, height, content } = HOUSE_SPRITES[name];
  // The inner shift brings the middle of the foot to 0,0 in the house's own measure; scale and
  // mirror then work around that point. That is why a house can be resized or flipped without
  // leaving its spot on the ground. Done in a single step, the shift would have to be scaled by
  // hand.
  return placed(x, y, placed(-width / 2, -height, withOwnIds(content)), { scale, mirror });
};

/** The telephone may ring as long as it likes. */
export function drawSummer(): string {
  // The same walking figure as in the arrival, with the umbrella in the slot where the toolbox
  // was.
  const leaving = drawWalkingAway({
    head: drawTolvanHeadFromBehind(COSTUMES.work),
    back: drawBack(COSTUMES.work),
    right: BEACH_UMBRELLA,
    step: 8,
  });
  const wall = '#f4cd96';
  // Rays, glow, disc and the gleam on the sea all follow this point. The long shadow and the rims
  // of light on the man and the owl are fixed numbers, so they have to be adjusted by hand if the
  // sun moves.
  const sun: Point = [846, 146];
  // Fourteen wedges, one every 25.7 degrees, each filling 0.45 of its step, about 11.6 degrees.
  // The 0.2 turns the whole fan a little: the first wedge runs from about 5 to 17 degrees. Their
  // crowded tips vanish under the disc.
  const rays = Array.from({ length: 14 }, (_, i) => {
    const at = (turn: number) => {
      const angle = ((turn + 0.2) / 14) * 2 * Math.PI;
      return `${round(sun[0] + Math.cos(angle) * 900)} ${round(sun[1] + Math.sin(angle) * 900)}`;
    };
    return `M${sun.join(' ')}L${at(i)}L${at(i + 0.45)}Z`;
  });
  // Each flower takes its three numbers before the road is checked, so one that is dropped does
  // not shift the rest.
  const flowers = randomFrom(14);
  const meadow = Array.from({ length: 60 }, () => {
    const [x, y] = [480 + flowers() * 800, 300 + flowers() * 130];
    const colour = ['#fff8e2', '#f7a8b8', '#f2c53a'][Math.floor(flowers() * 3)];
    // The strip kept free around x 800 widens towards the viewer as the road does: 101 to each
    // side at y 300 and 218 at y 430.
    const isOnRoad = Math.abs(x - 800) < 40 + (y - 232) * 0.9;
    // Nearer flowers are bigger, from a radius of about 2.2 at y 300 to 4.5 at y 430. A flower on
    // the road becomes an empty string and leaves no trace when the list is joined.
    return isOnRoad ? '' : circle(x, y, 2 + (y - 290) * 0.018, colour);
  });
  // The sky reaches its last colour at 0.46 of the height, about y 250, just where the meadow
  // begins. Sea, meadow and road cover the lower rays, and the workshop covers the left side, so
  // it has to come after them. The houses go from far to near, their scale growing from 0.42 to
  // 0.86 as their feet move down from 268 to 300. The shadow lies on the road before the man is
  // set on it at the same y of 372.
  return (
    wash('summer', 0, 0, WIDTH, HEIGHT, [
      [0, '#3fa6dc'],
      [0.3, '#9fe0ee'],
      [0.46, '#fff2c4'],
    ]) +
    filled(rays.join(''), '#fffbe0', 0.22) +
    halo('noon', sun[0], sun[1], 300, '#fffbe0', 1) +
    circle(sun[0], sun[1], 46, '#fffdf0') +
    [
      [570, 60, 0.9],
      [1140, 54, 1.1],
      [1000, 130, 0.5],
    ]
      .map(([x, y, scale]) =>
        placed(
          x,
          y,
          filled('M-90 20C-96 -6 -60 -16 -46 -8C-36 -40 16 -40 26 -12C50 -24 84 -8 80 20Z', '#ffffff', 0.95) +
            filled('M-90 20C-92 10 -88 4 -80 2C-40 14 40 14 78 4C84 10 82 16 80 20Z', '#c4e8f0'),
          { scale },
        ),
      )
      .join('') +
    wash('sea', 440, 196, 840, 60, [
      [0, '#7fd3de'],
      [1, '#2f9fc0'],
    ]) +
    ellipse(sun[0], 222, 90, 22, '#fffbe0', 0.75) +
    stroked('M560 210H640M1000 206H1090M1130 224H1240M700 232H760M930 236H990', '#e9fbfb', 3, 0.8) +
    placed(
      1060,
      200,
      filled('M-16 0L18 0L12 8L-10 8Z', '#8a5a44') +
        filled('M0 -2L0 -34L18 -4Z', '#ffffff') +
        filled('M-3 -2L-3 -26L-14 -4Z', '#f7a88c'),
    ) +
    wash('meadow', 440, 246, 840, HEIGHT - 246, [
      [0, '#b4dc7c'],
      [1, '#5fa24e'],
    ]) +
    filled('M440 252C600 240 700 250 800 246C920 242 1100 238 1280 252V262H440Z', '#dcee9c') +
    filled('M790 247L812 247C826 300 960 380 1160 548L470 548C640 390 776 310 790 247Z', '#f4deb0') +
    filled('M790 247L796 247C790 310 680 390 530 548L470 548C640 390 776 310 790 247Z', '#d9b988') +
    meadow.join('') +
    drawHouse('yellowHouse', 600, 268, 0.42) +
    drawHouse('blueHouse', 1010, 270, 0.5, true) +
    drawHouse('lilacHouse', 1180, 300, 0.86, true) +
    // The workshop of the first page: shutter down, blinds down, nobody in.
    inked('M-20 -20L430 -20L430 540L-20 540Z', wall, 4) +
    filled('M376 -20L430 -20L430 540L376 540Z', lightOf(wall, 0.5)) +
    filled('M-20 -20L40 -20L40 540L-20 540Z', shadowOf(wall, 0.16)) +
    inked('M-20 -30L470 -30L452 24L-20 24Z', '#c9604a', 4) +
    stroked(
      'M40 -20V22M100 -20V22M160 -20V22M220 -20V22M280 -20V22M340 -20V22M400 -20V22',
      shadowOf('#c9604a', 0.4),
      3,
    ) +
    linedBox(66, 60, 268, 400, '#4f8f96', 6) +
    Array.from({ length: 13 }, (_, i) => stroked(`M70 ${88 + i * 28}H330`, shadowOf('#4f8f96', 0.4), 4)).join(
      '',
    ) +
    placed(200, 204, SIGN, { turn: -4, scale: 1.36 }) +
    placed(392, 376, drawBush({ seed: 6, leaves: 11, length: 96, width: 19, colour: '#5fa348' })) +
    placed(470, 226, drawBuck(0.3), { scale: 0.9 }) +
    // Towards the sun every shadow falls behind.
    beam(
      'long-shadow',
      [
        [742, 372],
        [800, 372],
        [768, 548],
        [640, 548],
      ],
      '#6f5a4a',
      0.4,
      5,
    ) +
    placed(772, 372, rimmed('sunlit', leaving, '#fff6c8', [-2.4, -2], 3), { scale: 0.98 }) +
    placed(1050, 92, rimmed('owl', inLight(drawFlyingOwl(), '#ffeed8'), '#fffbe0', [-3, -2], 3), {
      scale: 0.62,
      turn: -10,
    }) +
    vignette(WIDTH, HEIGHT, '#2a5a7a', 0.26)
  );
}
