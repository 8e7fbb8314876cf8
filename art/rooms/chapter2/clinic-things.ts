// What stands and hangs in the security corridor. Lined, two tones, one accent. Origin: top left.
import { lightOf, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  gradient,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { sine } from '../../core/geometry.ts';
import type { Piece } from '../../core/picture.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { drawCamera } from '../corridor-things.ts';
import { DOOR_FOOT, SIGNS } from './clinic-doors.ts';

const WHITE = '#f4f1e6';
const STEEL = '#a9bcc2';
const DARK = '#1d3640';
/**
 * Shared by the display's error cross, the card reader and the elevator's arrow, so a change here
 * recolours all three.
 */
const DANGER = '#f0503c';
/**
 * Used for the scanner's lamp, the display and the card reader alike.
 */
const GREEN = '#8fe85a';

// The body scanner

/** A white arch, open in the middle. He walks through before it. */
export function drawScanner(): string {
  // The left edge of a post is x, and its foot sticks out by 6 on both sides. Posts at 4 and 92
  // leave the opening from 28 to 92, which drawScanLine fills from 29 to 91; moving a post means
  // moving the light as well.
  const post = (x: number, shade: number) =>
    linedBox(x, 44, 24, 340, WHITE, 4) +
    box(x + 2, 46, 8, 336, shadowOf(WHITE, shade)) +
    box(x + 15, 84, 4, 250, '#bfe9e4', { radius: 2 }) +
    linedBox(x - 6, 378, 36, 20, STEEL, 3) +
    box(x - 4, 380, 10, 16, shadowOf(STEEL, 0.25));
  // The head piece follows the posts because it hides their upper ends, which reach up to 44 while
  // it comes down to 54. The contact shadow lies beneath everything.
  return (
    placed(60, 397, contactShadow(62)) +
    post(4, 0.26) +
    post(92, 0.16) +
    linedBox(0, 8, 120, 46, WHITE, 12) +
    filled('M2 20C2 14 8 10 14 10L30 10L30 52L14 52C6 52 2 48 2 42Z', shadowOf(WHITE, 0.26)) +
    box(28, 20, 64, 20, DARK, { radius: 4, line: outlineOf(WHITE), width: 2 }) +
    circle(104, 30, 4.5, GREEN, '#3d6a3a', 1.6) +
    stroked('M36 30L44 30L48 24L54 36L58 30L84 30', '#8fe8d0', 2.4) +
    box(18, 11, 88, 3, '#ffffff', { radius: 1.5 })
  );
}

/** The line of light, between the posts. */
export const drawScanLine = (share: number): string =>
  `<defs>${gradient('s', [
    [0, '#7ff2e0', 0],
    [0.8, '#7ff2e0', 0.42],
    [1, '#eafffa', 0.95],
  ])}</defs>` +
  box(29, 60 + share * 270 - 44, 62, 44, 'url(#s)') +
  box(27, 60 + share * 270 - 3, 66, 5, '#f4fffc', { radius: 2.5 });

// Its display

const DISPLAYS = {
  off: '',
  ready: stroked('M-22 2L-6 18L24 -18', GREEN, 9),
  attention:
    filled('M0 -24L28 22L-28 22Z', '#f2c53a') +
    box(-3.5, -10, 7, 17, DARK, { radius: 2 }) +
    circle(0, 14, 3.8, DARK),
  error: stroked('M-18 -18L18 18M18 -18L-18 18', DANGER, 10),
  gateOff:
    stroked('M-22 -22L-22 22M22 -22L22 22', GREEN, 8) +
    filled('M-10 -8L2 -8L2 -16L16 0L2 16L2 8L-10 8Z', GREEN),
};

/** Only pictograms: a machine that tells everybody what it thinks of him. */
export function drawDisplay(shown: keyof typeof DISPLAYS): string {
  // The colour behind the pictogram, chosen by the same key. Under strict type checks a new entry
  // in DISPLAYS does not compile until it has a glow here.
  const glow = {
    off: '#33525c',
    ready: '#3f7f5a',
    attention: '#80702f',
    error: '#7f3540',
    gateOff: '#3f7f5a',
  }[shown];
  // Screen, glow and pictogram share the middle 50,44. The glow reaches 37 by 27 from there and so
  // stays inside the screen's 40 by 30. The slanted shine comes after the pictogram, to lie on the
  // glass.
  return (
    stroked('M30 -4L30 8M70 -4L70 8', '#4f6f7a', 6) +
    linedBox(2, 6, 96, 80, WHITE, 9) +
    box(4, 8, 14, 76, shadowOf(WHITE, 0.22), { radius: 7 }) +
    box(10, 14, 80, 60, DARK, { radius: 5, line: outlineOf(WHITE), width: 2 }) +
    ellipse(50, 44, 37, 27, glow, 0.75) +
    placed(50, 44, DISPLAYS[shown], { scale: 0.95 }) +
    filled('M14 60L40 15L56 15L26 72L14 72Z', '#ffffff', 0.1) +
    box(20, 78, 40, 3, '#9fb3b4', { radius: 1.5 })
  );
}

// The map

/** All arrows lead to one door. Somebody has given it teeth. */
export function drawEvacuationMap(): string {
  // The upper row points down from 30 to 37 and the lower one up from 47 to 40, which leaves a
  // slit of 3. The teeth stand side by side from 70 to 88.
  const teeth =
    [0, 1, 2].map((i) => filled(`M${70 + i * 6} 30L${76 + i * 6} 30L${73 + i * 6} 37Z`, '#c23a3a')).join('') +
    [0, 1, 2].map((i) => filled(`M${70 + i * 6} 47L${76 + i * 6} 47L${73 + i * 6} 40Z`, '#c23a3a')).join('');
  // The outer wall is broken between 28 and 49 at the right, and the mouth sits in that gap. The
  // green route starts at the red dot and its arrowhead ends at 69,39, level with the slit between
  // the teeth.
  return (
    linedBox(2, 4, 96, 72, '#3f8a6a', 4) +
    box(9, 11, 82, 58, '#fffdf2') +
    stroked(
      'M15 18L15 62L64 62M15 32L40 32M40 18L40 44M64 18L64 62M15 18L84 18M84 18L84 28M84 49L84 62L64 62',
      '#5f7f86',
      2.4,
    ) +
    stroked('M24 54L52 54L52 39L66 39M28 24L28 42', '#4fae6a', 3.4) +
    filled('M62 33L69 39L62 45Z', '#4fae6a') +
    circle(24, 54, 4.6, '#d9564a') +
    stroked('M68 29C74 26 84 26 90 29M68 48C74 51 84 51 90 48', '#c23a3a', 2.6) +
    teeth
  );
}

// The fire extinguisher

/** Empty, it looks like a coat rack for a very small coat. */
export const drawHolder = (): string =>
  linedBox(22, 20, 24, 112, STEEL, 4) +
  box(24, 22, 7, 108, shadowOf(STEEL, 0.26)) +
  [30, 122].map((y) => circle(38, y, 2.4, '#5f7680')).join('') +
  stroked('M18 62C18 74 50 74 50 62', '#4f6570', 6) +
  stroked('M18 62C18 74 50 74 50 62', '#dfe9ea', 2.6) +
  linedBox(14, 126, 40, 9, STEEL, 3);

// The notice board

export function drawBoard(): string {
  const cork = '#d9a66c';
  // Multiplying and taking the remainder scatters the dots without chance, so the board looks the
  // same each time. Dot 3 has 159 % 126 = 33 and 111 % 152 = 111, and lands at 51,203. The results
  // stay within 18 to 143 and 92 to 243, inside the cork.
  const dots = Array.from({ length: 26 }, (_, i) =>
    ellipse(18 + ((i * 53) % 126), 92 + ((i * 37) % 152), 1.8, 1.4, '#b07d48', 0.8),
  );
  // Three lines, 9 apart, the last one 12 shorter. For a note they run from -13 to 13, the last to
  // 1.
  const lines = (x: number, y: number, width: number) =>
    stroked(
      [0, 9, 18].map((dy) => `M${x} ${y + dy}L${x + width - (dy === 18 ? 12 : 0)} ${y + dy}`).join(''),
      '#8a7a4a',
      2.4,
    );
  // Drawn around 0,0 and then placed, so that paper, folded corner, writing and pin turn together
  // about the note's middle.
  const note = (x: number, y: number, colour: string, turn: number) =>
    placed(
      x,
      y,
      furniture('M-20 -19L20 -19L20 13L12 20L-20 20Z', colour, 1.8) +
        filled('M20 13L12 20L12 13Z', shadowOf(colour, 0.3)) +
        lines(-13, -7, 26) +
        circle(0, -17, 4, '#d9564a', '#5a2430', 1.6),
      { turn },
    );
  // The dots come before the papers, which cover those beneath them. drawAdvert is a const further
  // down, so this function must not be called before the module has loaded that far.
  return (
    placed(22, 6, drawCamera(), { scale: 0.9 }) +
    linedBox(3, 76, 154, 180, '#8a5f46', 5) +
    box(11, 84, 138, 164, cork) +
    box(11, 84, 138, 7, shadowOf(cork, 0.3)) +
    box(11, 84, 8, 164, shadowOf(cork, 0.2)) +
    dots.join('') +
    note(36, 118, '#f7e58a', -6) +
    note(42, 216, '#b8e0c4', 5) +
    placed(106, 218, drawAdvert(), { turn: -3 })
  );
}

/** Taste the future. It smiles with more teeth than a drink needs. */
const drawAdvert = (): string =>
  furniture('M-34 -22L34 -22L34 26L-34 26Z', '#f0873a', 2) +
  filled('M-34 -22L-22 -22L-22 26L-34 26Z', '#c25f38') +
  circle(-6, -8, 4, '#fffdf2') +
  circle(14, -8, 4, '#fffdf2') +
  circle(-5, -7, 2, '#3a2430') +
  circle(15, -7, 2, '#3a2430') +
  furniture('M-18 3C-4 8 12 8 26 3C24 18 14 22 4 22C-8 22 -16 16 -18 3Z', '#7a2230', 1.6) +
  filled('M-16 5L-10 12L-5 7L1 13L6 8L12 13L16 7L21 11L24 5C12 9 -4 9 -16 5Z', '#fffdf2');

/** They are looking for a doctor. The last one has not complained. */
export const drawJobAd = (): string =>
  filled('M6 6L48 9L46 70L5 67Z', '#6d4a36', 0.35) +
  furniture('M3 4L46 3L47 65L4 66Z', '#f59a4a', 2) +
  filled('M3 4L13 4L14 66L4 66Z', '#d0703a') +
  circle(29, 22, 8, '#fff4d8') +
  filled('M16 40C16 30 42 30 42 40L42 43L16 43Z', '#fff4d8') +
  stroked('M18 50L40 50M18 57L34 57', '#8a4a2c', 2.6) +
  circle(25, 5, 4.4, '#3f8fa8', '#1d3a48', 1.8);

/** A pale patch, and a pin that holds nothing. */
export const drawMissingAd = (): string =>
  filled('M4 5L46 4L47 65L5 66Z', '#efcf9c', 0.9) + circle(25, 6, 4.4, '#3f8fa8', '#1d3a48', 1.8);

// Card reader and laser gate

export function drawCardReader(light: 'red' | 'dark' | 'green'): string {
  const colour = { red: DANGER, dark: '#6d2c34', green: GREEN }[light];
  // Each state also has its own shape, a dash, a cross or a tick, so it can be read without the
  // colour. In the dark state the lamp goes dim but the cross still shows.
  const screen = {
    red: stroked('M-7 0L7 0', '#ff8a7a', 4),
    dark: stroked('M-7 -6L7 6M7 -6L-7 6', '#ff5a4a', 4),
    green: stroked('M-8 0L-2 6L9 -7', GREEN, 4),
  }[light];
  // The faint ellipse lies below the lamp in the same colour, so light and glow change together.
  // The shape is placed at 30,23, the middle of the small screen.
  return (
    linedBox(5, 3, 50, 82, '#5d7480', 7) +
    box(7, 5, 13, 78, '#3f525e', { radius: 6 }) +
    box(13, 11, 34, 25, '#12303a', { radius: 3, line: '#22303c', width: 2 }) +
    placed(30, 23, screen) +
    ellipse(30, 46, 12, 8, colour, 0.35) +
    circle(30, 46, 5, colour, '#22303c', 1.8) +
    box(11, 60, 38, 9, '#14202a', { radius: 2 }) +
    box(11, 60, 38, 3, '#3f8fd8', { radius: 1.5 }) +
    stroked('M25 78L30 72L35 78', '#dfe9ea', 3)
  );
}

/**
 * Heights of the six beams, 48 apart. Lenses, beams and spark all read them from here and so stay
 * in line; they have to fit the post, which runs from 2 to 312.
 */
const BEAMS = [34, 82, 130, 178, 226, 274];

/** Seen from its edge: one post before, one behind. Live beams run between them and towards the player. */
export function drawLaserGate(phase?: number): Piece[] {
  // Lenses are lit whenever a phase is given. The comparison with undefined matters, because 0 is
  // a valid phase of a live gate.
  const post =
    linedBox(2, 2, 16, 310, '#6d8490', 3) +
    box(4, 4, 5, 306, '#465a66') +
    BEAMS.map((y) => circle(12, y, 3.6, phase === undefined ? '#2c3c48' : '#ffd0c0', '#22303c', 1.6)).join(
      '',
    ) +
    linedBox(-5, 300, 30, 18, '#eec24a', 3) +
    filled('M0 301L8 301L-2 317L-4 317L-4 309ZM16 301L24 301L14 317L6 317Z', '#3d4a50');
  // A gate that is off is one piece, a live one two, so the length of the result depends on phase.
  if (phase === undefined) return [post];
  const beams = BEAMS.map((y, i) => {
    // With a sine between -1 and 1 the factor stays between 0.5 and 1: the outer glow is 27 wide
    // to each side at most and 13.5 at least, and never vanishes. The shift by i keeps the beams
    // from swelling in step.
    const swell = 0.75 + 0.25 * sine(phase + i * 0.31);
    // From wide and faint to narrow and bright. The core swells in width only; its height stays
    // 2.4.
    return (
      ellipse(10, y, 27 * swell, 13 * swell, '#ff4a38', 0.28) +
      ellipse(10, y, 19 * swell, 5.5 * swell, '#ff5a44', 0.75) +
      ellipse(10, y, 13 * swell, 2.4, '#fff0e0')
    );
  });
  // Picks the beam above the spark: phase 0.5 gives index 2, beam 130, and so 152, nearly halfway
  // to the next beam. The remainder brings large phases back into the list; phase must not be
  // negative, as a negative index finds no beam.
  const spark = BEAMS[Math.round(phase * 4) % BEAMS.length] + 22;
  // Post and light are separate pieces, in this order, so a caller can put something between them.
  return [
    post,
    beams.join('') +
      stroked(`M10 ${spark - 14}L17 ${spark - 4}L6 ${spark + 3}L12 ${spark + 14}`, '#ffc0a8', 2.4),
  ];
}

// The doors at the end

/** What grows in the restrooms has found the gap. */
export const drawDoorTendril = (): string =>
  stroked('M104 322C112 310 128 326 132 306C134 294 122 290 120 298', '#2b2430', 9) +
  stroked('M104 322C112 310 128 326 132 306C134 294 122 290 120 298', '#5fa348', 5) +
  placed(130, 312, drawLeaf(24, 8, 74, '#6fae4a')) +
  placed(112, 318, drawLeaf(20, 7, -40, '#4f9a55')) +
  stroked('M34 325C28 316 18 320 16 330', '#2b2430', 7) +
  stroked('M34 325C28 316 18 320 16 330', '#5fa348', 3.6);

/** A row of holes along an arc, bent bright on one side: the print of a jaw. */
function drawBite(middle: number, side: 1 | -1): string {
  const holes = [-2, -1, 0, 1, 2].map((place) => {
    // The square bends the row into an arc. For side 1 and middle 144 the holes lie at 164 in the
    // centre, 160.6 beside it and 150.4 at the ends; side -1 turns the arc upwards.
    const [x, y] = [74 + place * 15, middle + side * (20 - place * place * 3.4)];
    // Holes shrink towards the ends: half widths of 6.5, 5.7 and 4.9.
    const size = 6.5 - Math.abs(place) * 0.8;
    // The tip lies 15 from the base towards the middle, so the two rows point at each other. In
    // the centre the upper tip is at 137 and the lower at 149.
    const hole = `M${x - size} ${y}L${x + size} ${y}L${x} ${y - side * 15}Z`;
    return filled(hole, '#173f34') + stroked(`M${x + size} ${y}L${x} ${y - side * 15}`, '#c9f0d4', 2);
  });
  return holes.join('');
}

/** It opens outwards. Something outside has tried to open it inwards. */
export function drawEmergencyExit(): string {
  const green = '#4f9a72';
  // The dent is painted before the two bites, which sit in it. The scratches are drawn twice, dark
  // and then thin and light, slightly shifted, which gives them an edge. The sign's 75,56 is the
  // middle of its panel.
  return (
    box(0, DOOR_FOOT + 3, 150, 12, '#7f989c') +
    box(2, 2, 146, DOOR_FOOT, '#e9e3b8', { radius: 5 }) +
    box(2, 2, 7, DOOR_FOOT, '#b9ae7a', { radius: 3 }) +
    linedBox(15, 15, 120, DOOR_FOOT - 14, green, 3) +
    box(17, 17, 32, DOOR_FOOT - 18, shadowOf(green, 0.26)) +
    linedBox(40, 28, 70, 56, '#2f7a56', 6) +
    placed(75, 56, SIGNS.run, { scale: 1.05 }) +
    ellipse(74, 142, 46, 40, shadowOf(green, 0.22)) +
    stroked('M34 122C40 108 52 101 66 100', lightOf(green, 0.4), 3) +
    drawBite(142, -1) +
    drawBite(144, 1) +
    linedBox(20, 196, 16, 26, '#8fa3aa', 3) +
    linedBox(114, 196, 16, 26, '#8fa3aa', 3) +
    linedBox(28, 202, 94, 14, '#d9564a', 6) +
    box(33, 204, 84, 4, '#ffb3a0', { radius: 2 }) +
    stroked('M30 262L58 250M34 280L66 266M30 298L52 290', '#2f6a50', 3) +
    stroked('M31 265L58 253M35 283L66 269', '#a9dcbc', 1.4) +
    box(127, 22, 3, 150, '#ffffff', { opacity: 0.5 })
  );
}

const LIFT = '#b3c3cc';

/** Frame of the elevator, its cabin in full light, and the slot for the red card at its left. */
export function drawLiftCabin(): string {
  // The stops at 0.72 and 0.73 are so close that the colours meet in an edge instead of blending.
  // The opening is 114 wide from 32 to 146, and its outline is drawn again after the cabin to
  // cover the edges of the fills. The card slot ends at 27, clear of the opening.
  return (
    `<defs>${gradient('c', [
      [0, '#fff6cf'],
      [0.72, '#f3e6b4'],
      [0.73, '#b9a27a'],
      [1, '#d9c495'],
    ])}</defs>` +
    box(0, DOOR_FOOT + 2, 160, 13, '#7f989c') +
    linedBox(3, 3, 154, DOOR_FOOT - 1, '#7f939f', 5) +
    box(5, 5, 9, DOOR_FOOT - 5, '#566a76') +
    box(32, 34, 114, DOOR_FOOT - 34, 'url(#c)') +
    box(32, 34, 18, DOOR_FOOT - 34, '#a98f62', { opacity: 0.4 }) +
    box(50, 196, 96, 6, '#c98547') +
    filled('M62 34L126 34L118 46L70 46Z', '#ffffff') +
    box(32, 34, 114, DOOR_FOOT - 34, 'none', { line: '#33444f', width: 2.5 }) +
    linedBox(64, 10, 50, 18, DARK, 3) +
    filled('M80 23L86 14L92 23Z', '#6d2c34') +
    filled('M94 14L106 14L100 23Z', DANGER) +
    linedBox(6, 150, 21, 62, '#c83a42', 4) +
    box(8, 152, 6, 58, '#86283a', { radius: 3 }) +
    box(11, 178, 13, 5, '#1b1a26', { radius: 1.5 }) +
    circle(17, 164, 4, '#ffb09a') +
    stroked('M13 200L17 195L21 200', '#ffe6d8', 2.6)
  );
}

/**
 * Two leaves of 57 fill the cabin's opening of 114, and the height is the same as there. These
 * numbers and those in drawLiftCabin have to change together.
 */
export const LIFT_LEAF = { width: 57, height: DOOR_FOOT - 34 };

/** One of its two leaves. They slide away by becoming narrow. */
export function drawLiftLeaf(): string {
  const { width, height } = LIFT_LEAF;
  // Drawn from 0,0 in its own box. The inset of 1.5 leaves room for the outline, and the inner
  // areas start at 3 so as not to cover it.
  return (
    linedBox(1.5, 1.5, width - 3, height - 3, LIFT, 1) +
    box(3, 3, 15, height - 6, shadowOf(LIFT, 0.24)) +
    box(38, 3, 5, height - 6, lightOf(LIFT, 0.55)) +
    box(3, 150, width - 6, 8, '#c83a42') +
    box(3, 158, width - 6, 3, '#86283a')
  );
}
