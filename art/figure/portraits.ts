// Portraits for the dialogue box: one bust for each speaker, all with the common face kit.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { box, filled, glow, inked, placed, stroked } from '../core/drawing.ts';
import { COSTUMES, type Costume, HERO } from './costumes.ts';
import { drawCleanerHead, drawTolvanHead } from './head.ts';
import {
  drawDoctorHead,
  drawGuardHead,
  drawOwlHead,
  drawReceptionistHead,
  OWL_COLOURS,
  UNIFORM_COLOUR,
} from './people.ts';
import { type Face, type PoseChange, pose, STANDING } from './pose.ts';

/**
 * Builds the square dialogue portrait of a speaker as one SVG string. A table near the end pairs
 * each speaker with a background colour, a usual mood, clothes drawn once while the module loads,
 * and a head function that runs for every portrait because the face can change. Drawing a portrait
 * lays the requested expression over the mood, then stacks backdrop, clothes and head inside a
 * clip path and puts the frame line on top. The human clothes share one neck and one shoulder
 * shape, and since later strings cover earlier ones, the order of the sums matters.
 */
interface Speaker {
  background: string;
  /** How this person looks when nothing special is felt. */
  mood: PoseChange['face'];
  /**
   * Finished markup, not a function: the same string goes into every portrait of this speaker, so
   * nothing in it can depend on the expression.
   */
  clothes: string;
  head(face: Face): string;
}

/**
 * `width` scales only the x values, so a neck gets thicker but not longer. At 1.25 its foot runs
 * from -18.75 to 23.75, still ending at y 62.
 */
const drawNeck = (skin: string, shadow: string, width = 1): string =>
  inked(`M${-14 * width} 20L${-15 * width} 62L${19 * width} 62L${17 * width} 20Z`, skin, 2.8) +
  filled(`M${-14 * width} 24L${17 * width} 30L${17 * width} 48C4 48 -8 42 ${-14 * width} 34Z`, shadow);

/** Shoulders of half width `w`; `top` is where they leave the neck. */
function drawShoulders(colour: string, w = 62, top = 56): string {
  // The left edge is shared by the outline and its shadow, so the two cannot drift apart. With the
  // defaults it starts at -62,124 and climbs to -18,60.
  const slope = `M${-w} 124C${-w - 2} 92 ${-w + 10} 74 -18 ${top + 4}`;
  return (
    inked(
      `${slope}C-6 ${top + 10} 10 ${top + 10} 22 ${top + 4}C${w - 6} 72 ${w + 8} 92 ${w + 8} 124Z`,
      colour,
    ) +
    filled(`${slope}C-30 80 -32 104 -28 124Z`, shadowOf(colour)) +
    filled(
      `M26 ${top + 7}C${w - 8} 74 ${w + 4} 92 ${w + 6} 106C${w - 8} 88 40 76 22 ${top + 14}Z`,
      lightOf(colour),
    )
  );
}

/**
 * The collar comes after the front seam and hides the seam's upper end; the seam in turn has to
 * follow the chest band it crosses.
 */
function drawWorkJacket(): string {
  return (
    drawNeck(HERO.skin, HERO.skinShadow) +
    drawShoulders(HERO.teal) +
    filled('M-44 92C-20 104 30 104 58 90L60 102C30 116 -20 116 -46 104Z', HERO.mustard) +
    stroked('M14 66L18 124', LINE, 2.6) +
    inked('M-24 56C-8 72 16 72 30 56L33 70C16 86 -10 86 -28 70Z', HERO.mustard, 2.8) +
    filled('M-24 56C-18 62 -12 66 -8 67L-10 81C-18 79 -24 75 -28 70Z', HERO.mustardShadow)
  );
}

/**
 * A neck of 0.86 and shoulders of 54 instead of 62 make a slighter build. The scarf is painted
 * last because it covers the base of the neck.
 */
function drawBlouse({ skin, skinShadow, sleeve }: Costume): string {
  const scarf = '#2f8f63';
  const knot = `M-20 54C-8 68 14 68 26 54L32 66C20 78 14 80 8 80L18 108L4 112L-2 80C-12 80 -20 74 -26 66Z`;
  return (
    drawNeck(skin, skinShadow, 0.86) +
    drawShoulders(sleeve, 54) +
    inked(knot, scarf, 2.6) +
    filled('M-20 54C-14 62 -8 64 -2 65L-4 80C-12 80 -20 74 -26 66Z', shadowOf(scarf, 0.4)) +
    filled('M4 82L9 82L14 106L5 110Z', shadowOf(scarf, 0.4))
  );
}

/** The green overall of the corridor, its straps over a pale shirt. */
function drawOverall({ skin, skinShadow, sleeve, trousers }: Costume): string {
  // The sleeve colour serves as the shirt and the trouser colour as the straps. Only the left
  // strap is shaded, which agrees with the shoulders: dark on the left, light on the right.
  return (
    drawNeck(skin, skinShadow) +
    drawShoulders(sleeve, 60) +
    inked('M-24 56L-8 66L-14 124L-40 124L-36 84Z', trousers, 2.6) +
    inked('M24 56L34 62L48 124L26 124Z', trousers, 2.6) +
    filled('M-24 56L-18 60L-30 124L-40 124L-36 84Z', shadowOf(trousers, 0.36))
  );
}

/** A white coat with a stain, and a leaf that has no business there. */
function drawTornCoat(): string {
  // The stain lies directly on the coat and before the lapels, so the right lapel covers the part
  // of it that it meets.
  return (
    drawNeck('#e3b294', '#b57c6d') +
    drawShoulders('#e9e9e0') +
    filled('M30 84C42 80 54 92 52 108C46 122 30 118 28 104C26 94 26 88 30 84Z', '#8a2433', 0.9) +
    filled('M-4 70L18 70L8 98Z', '#5d7896') +
    inked('M-22 56L-4 78L6 100L-12 98L-30 72Z', '#fffdf4', 2.4) +
    inked('M26 56L16 80L10 100L30 94L38 70Z', '#fffdf4', 2.4) +
    inked('M-40 86C-46 70 -38 60 -26 60C-22 72 -28 84 -40 86Z', '#6fa63a', 2) +
    stroked('M-39 84L-28 64', '#c6dd8e', 1.8)
  );
}

function drawUniform(): string {
  const lapel = lightOf(UNIFORM_COLOUR, 0.12);
  return (
    drawNeck('#d99a72', '#a8654d', 1.25) +
    drawShoulders(UNIFORM_COLOUR, 74, 54) +
    filled('M4 78L14 78L18 124L2 124Z', '#10182a') +
    inked('M-26 54L-4 72L8 88L-14 92L-34 72Z', lapel, 2.6) +
    inked('M30 54L20 72L12 88L34 88L42 68Z', lapel, 2.6) +
    inked('M36 92L54 90L54 104C50 110 44 112 44 112C40 110 36 106 36 104Z', '#f2b632', 2.2) +
    inked('M-74 92C-62 78 -46 72 -34 72L-36 84C-50 84 -62 92 -72 104Z', '#f2b632', 2.2)
  );
}

function drawOwlBody(): string {
  const { feathers, shadow, breast } = OWL_COLOURS;
  // Each pair is the middle of a sickle 8 units wide. The first runs from -12 to -4 at y 74; its
  // lower curve sags 3.5 and its upper one 1.5, which leaves 2 units of feather colour in the
  // middle.
  const speckles = [
    [-8, 74],
    [8, 70],
    [22, 78],
    [-12, 94],
    [4, 90],
    [20, 98],
  ].map(([x, y]) =>
    filled(`M${x - 4} ${y}Q${x} ${y + 7} ${x + 4} ${y}Q${x} ${y + 3} ${x - 4} ${y}Z`, feathers),
  );
  return (
    inked('M-52 124C-64 70 -58 30 -38 6L42 6C60 32 66 76 56 124Z', feathers) +
    filled('M-52 124C-64 70 -58 30 -38 6L-20 10C-36 44 -38 90 -30 124Z', shadow) +
    inked('M-22 124C-34 86 -26 54 4 44C36 54 44 88 34 124Z', breast, 2.2) +
    speckles.join('')
  );
}

/**
 * Portraits do not move, so the heads that take a hair position get the one of the standing pose.
 */
const still = STANDING.hair;

/**
 * `satisfies` checks the entries against Speaker but keeps the exact keys, from which the name
 * type below is made; a plain annotation would widen them to string. The clothes are drawn right
 * here, so `drawNeck`, being a const, has to stand above this table.
 */
export const SPEAKERS = {
  tolvan: {
    background: '#f0c65a',
    mood: { mouth: 'smile', brow: { tilt: 0, raise: 2 } },
    clothes: drawWorkJacket(),
    head: (face) => drawTolvanHead(face, still, COSTUMES.work),
  },
  receptionist: {
    background: '#8fd0b0',
    mood: { mouth: 'smile', brow: { tilt: -4, raise: 3 } },
    clothes: drawBlouse(COSTUMES.receptionist),
    head: (face) => drawReceptionistHead(face, still, COSTUMES.receptionist),
  },
  cleaner: {
    background: '#b9b2e0',
    mood: { eyes: 0.8, look: { x: 0.6, y: 0.6 }, mouth: 'frown', brow: { tilt: -12, raise: 1 } },
    clothes: drawOverall(COSTUMES.cleaner),
    head: (face) => drawCleanerHead(face, still, COSTUMES.cleaner),
  },
  doctor: {
    background: '#7fa3b8',
    mood: { eyes: 0.82, look: { x: 1, y: -0.3 }, mouth: 'flat', brow: { tilt: -16, raise: 3 } },
    clothes: drawTornCoat(),
    head: drawDoctorHead,
  },
  guard: {
    background: '#d98a6a',
    mood: { mouth: 'flat', brow: { tilt: 16, raise: -3 } },
    clothes: drawUniform(),
    head: drawGuardHead,
  },
  owl: {
    background: '#6f86b8',
    mood: { look: { x: 0, y: 0 } },
    clothes: drawOwlBody(),
    head: drawOwlHead,
  },
} satisfies Record<string, Speaker>;

/**
 * These names also become part of the SVG ids in drawPortrait, so a new key should be usable in an
 * id and in url().
 */
export type SpeakerName = keyof typeof SPEAKERS;

/** A framed portrait in a square of 100 units. `expression` changes the person's usual mood. */
export function drawPortrait(name: SpeakerName, expression: PoseChange['face'] = {}): string {
  const speaker: Speaker = SPEAKERS[name];
  // Two steps: the mood first fills up to a whole face, then the expression is applied to that. An
  // empty expression therefore gives the usual mood, and one that names only a mouth leaves the
  // guard his lowered brow.
  const usual = pose({ face: speaker.mood });
  const { face } = pose({ face: expression }, usual);
  // Pairs of offset and colour. The last colour equals the plain box painted under the gradient,
  // so the two blend where they meet.
  const light: [number, string][] = [
    [0, lightOf(speaker.background, 0.55)],
    [0.7, speaker.background],
    [1, shadowOf(speaker.background, 0.35)],
  ];
  // Human clothes start with a neck at y 20 and are raised by 12 to meet the head; the owl's body
  // already begins at y 6. Raised hems at y 124 land near 48 + 0.68 × 112 = 124, below the clip
  // edge at 96, so their cut ends stay out of view.
  const body = name === 'owl' ? speaker.clothes : placed(0, -12, speaker.clothes);
  // The ids hold the speaker's name because ids count for the whole page. Two portraits of one
  // speaker repeat them, but with equal definitions, since the expression has no part in these.
  return (
    `<defs>${glow(`light-${name}`, light)}` +
    `<clipPath id="frame-${name}"><rect x="4" y="4" width="92" height="92" rx="14.5"/></clipPath></defs>` +
    box(0, 0, 100, 100, '#14222c', { radius: 18 }) +
    `<g clip-path="url(#frame-${name})">` +
    box(0, 0, 100, 100, shadowOf(speaker.background, 0.35)) +
    box(-18, -52, 170, 170, `url(#light-${name})`) +
    filled('M60 -10L130 30L60 120L10 120Z', '#ffffff', 0.12) +
    `${placed(47, 48, body + speaker.head(face), { scale: 0.68 })}</g>` +
    box(4, 4, 92, 92, 'none', { radius: 14.5, line: '#e9dfc4', width: 1.6 })
  );
}
