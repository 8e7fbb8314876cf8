// Clothes of the upper body, drawn upright around the hips (0,0) with the neck at y -76.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { filled, inked, stroked } from '../core/drawing.ts';
import { warp } from '../core/paths.ts';
import { drawJersey, drawTop, drawWaistcoat } from './beach-people.ts';
import type { BodySpace } from './body-space.ts';
import { drawLooseTie, drawUniform } from './clinic-people.ts';
import { type Costume, HERO } from './costumes.ts';
import { drawPaddedJacket } from './winter.ts';

/**
 * Draws the clothed upper body as SVG strings, with one function for each kind of garment and a
 * table that picks it by the costume's `torso`. Outlines are written for an upright figure and
 * then bent by `warp` with one of two transforms of the body space: `torso` for what sits firmly
 * on the trunk, `hanging` for hems, bags and other things that swing. The garments are painted
 * from back to front, so the neck comes before the chest that covers its foot, and trims come
 * after the seams they hide.
 */
const CHEST = `M-22 2C-24 -16 -29 -40 -25 -56C-21 -68 -9 -72 2 -72C15 -72 25 -66 27 -54
    C29 -38 25 -16 24 2C10 8 -9 8 -22 2Z`;
/**
 * Its first curve is the same as that of CHEST, up to -25,-56, so that shadow and outline share
 * the left edge. Change both together.
 */
const CHEST_SHADOW =
  'M-22 2C-24 -16 -29 -40 -25 -56C-23 -62 -19 -66 -14 -68C-18 -44 -14 -20 -6 6C-13 6 -19 4 -22 2Z';

/**
 * Starts at y -8, well above the hem of the chest at 2 to 8. This overlap keeps the waist closed
 * when the trunk bends, provided that the hips are painted first.
 */
function drawHips(space: BodySpace, colour: string): string {
  return inked(warp('M-22 -8C-24 4 -22 12 -16 17C-6 20 8 20 17 16C23 10 24 2 23 -8Z', space.torso), colour);
}

/**
 * Reaches down to y -60, while the chest begins near -72; the garment painted afterwards hides the
 * lower end. The shadow lies at the top, where the chin is.
 */
function drawNeck(space: BodySpace, costume: Costume): string {
  return (
    inked(warp('M-7 -60L-8 -82L12 -82L11 -60Z', space.torso), costume.skin, 2.6) +
    filled(warp('M-8 -82L12 -82L11 -70C4 -70 -2 -74 -7 -78Z', space.torso), costume.skinShadow)
  );
}

/**
 * Everything here uses `hanging`, so bag, flap and clasp swing as one piece. The flap comes after
 * the bag because it covers the bag's upper edge.
 */
function drawPouch({ hanging }: BodySpace): string {
  return (
    inked(warp('M-19 9L-3 11L-3 30C-8 33 -15 32 -18 29Z', hanging), '#a8683a', 2.6) +
    filled(warp('M-19 9L-14 10L-13 31C-15 31 -17 30 -18 29Z', hanging), '#744527') +
    inked(warp('M-20 8L-2 10L-2 18C-8 20 -15 19 -20 16Z', hanging), '#c07d47', 2.2) +
    filled(warp('M-12 13L-8 13.5L-8 17L-12 16.5Z', hanging), HERO.mustard)
  );
}

/**
 * Bent with `torso` like the chest beneath it, so it stays closed around the neck while looser
 * parts swing.
 */
function drawCollar({ torso }: BodySpace): string {
  return (
    inked(warp('M-13 -74C-4 -64 14 -64 21 -73L22 -62C14 -55 -5 -55 -15 -64Z', torso), HERO.mustard, 2.6) +
    filled(warp('M-13 -74C-10 -70 -6 -68 -2 -67L-4 -58C-8 -59 -12 -61 -15 -64Z', torso), HERO.mustardShadow)
  );
}

function drawJacket(space: BodySpace, costume: Costume): string {
  // Only skin and trousers come from the costume; the jacket itself takes the hero's fixed
  // colours. The brown belt is painted before the chest and peeps out below the hem: in the middle
  // the hem band ends at about y 9.5 and the belt at 15.5.
  const { torso } = space;
  return (
    drawHips(space, costume.trousers) +
    inked(warp('M-23 2C-8 9 10 9 24 2L24 11C10 17 -9 17 -23 11Z', torso), '#7a4b2d', 2.4) +
    inked(warp('M12 5L21 3L21 12L12 14Z', torso), HERO.mustard, 1.8) +
    drawNeck(space, costume) +
    inked(warp(CHEST, torso), HERO.teal) +
    filled(warp(CHEST_SHADOW, torso), HERO.tealShadow) +
    filled(
      warp('M-14 -68C-8 -71 2 -72 8 -72C16 -71 25 -66 27 -54L27 -48C14 -56 0 -57 -17 -52Z', torso),
      lightOf(HERO.teal, 0.22),
    ) +
    filled(warp('M-18 -42C-6 -37 14 -37 28 -43L28 -35C14 -29 -6 -29 -17 -34Z', torso), HERO.mustard) +
    filled(
      warp('M-18 -42C-16 -41 -14 -40 -12 -40L-11 -32C-13 -32 -15 -33 -17 -34Z', torso),
      HERO.mustardShadow,
    ) +
    stroked(warp('M13 -69C15 -50 15 -20 13 4', torso), LINE, 2.2) +
    inked(warp('M-23 -4C-8 3 10 3 25 -4L24 5C10 11 -9 11 -22 5Z', torso), HERO.mustard, 2.6) +
    filled(warp('M-23 -4C-18 -1 -12 0 -8 0.5L-8 8.5C-14 8 -19 6 -22 5Z', torso), HERO.mustardShadow) +
    drawCollar(space) +
    drawPouch(space)
  );
}

function drawCoat(space: BodySpace, costume: Costume): string {
  // The skirt of the coat swings with `hanging` while its upper part follows `torso`, so the two
  // can shift against each other at the waist. The hips are not drawn, as the skirt lies over
  // them.
  const { torso, hanging } = space;
  const shadow = HERO.whiteShadow;
  // The white band from y -4 to 8 has no outline on purpose of the join: it covers the lower line
  // of the chest, which would otherwise cut the coat in two, and its own shadow carries the dark
  // left side across. A costume without a shirt colour shows the hero's teal at the neck and on
  // the pocket.
  return (
    drawNeck(space, costume) +
    inked(warp('M-23 -6C-26 14 -29 34 -30 50C-14 58 18 58 32 50C31 30 27 10 25 -6Z', hanging), HERO.white) +
    filled(warp('M-23 -6C-26 14 -29 34 -30 50C-22 54 -14 55 -8 56C-10 34 -9 10 -6 -6Z', hanging), shadow) +
    stroked(warp('M14 -6C16 14 17 36 18 55', hanging), LINE, 2.2) +
    inked(warp(CHEST, torso), HERO.white) +
    filled(warp(CHEST_SHADOW, torso), shadow) +
    filled(warp('M-20 -4C-8 2 10 2 23 -4L24 8C10 12 -9 12 -23 7Z', torso), HERO.white) +
    filled(warp('M-21 -3C-16 -1 -10 1 -6 1L-7 11C-13 10 -20 9 -23 7Z', torso), shadow) +
    filled(warp('M-1 -71C3 -70 12 -70 19 -71L13 -46Z', torso), costume.shirt ?? HERO.teal) +
    stroked(warp('M13 -46C15 -30 15 -14 14 6', torso), LINE, 2.2) +
    inked(warp('M-8 -74C-5 -66 4 -54 12 -45L3 -43C-6 -52 -14 -60 -15 -68Z', torso), '#fffdf6', 2.2) +
    inked(warp('M20 -74C20 -64 17 -54 14 -45L20 -46C25 -54 27 -62 26 -68Z', torso), '#fffdf6', 2.2) +
    inked(warp('M17 -36L26 -37L26 -26L17 -25Z', torso), '#fffdf6', 1.8) +
    filled(warp('M18 -35L25 -36L25 -32L18 -31Z', torso), costume.shirt ?? HERO.teal) +
    stroked(warp('M-16 14L-2 16L-3 30', hanging), shadowOf(shadow, 0.25))
  );
}

function drawBareChest(space: BodySpace, costume: Costume): string {
  // The bare trunk has an outline of its own that ends at y -2 instead of 2. The teal waistband,
  // from -5 to 4, comes later and hides where skin and shorts meet.
  const { torso } = space;
  const { skin, skinShadow } = costume;
  return (
    drawHips(space, HERO.mustard) +
    drawNeck(space, costume) +
    inked(
      warp(
        `M-21 -2C-22 -18 -27 -40 -24 -56C-20 -68 -8 -71 2 -71C14 -71 24 -66 26 -54
          C28 -38 23 -18 22 -2C10 4 -8 4 -21 -2Z`,
        torso,
      ),
      skin,
    ) +
    filled(
      warp(
        'M-21 -2C-22 -18 -27 -40 -24 -56C-22 -62 -18 -66 -13 -68C-17 -44 -12 -20 -4 1C-12 1 -18 0 -21 -2Z',
        torso,
      ),
      skinShadow,
      0.75,
    ) +
    stroked(warp('M-4 -42Q5 -36 12 -43Q18 -37 24 -43', torso), skinShadow, 2.4) +
    stroked(warp('M11 -14L12 -11', torso), skinShadow, 2.6) +
    inked(warp('M-22 -5C-8 2 10 2 23 -5L24 4C10 9 -9 9 -22 4Z', torso), HERO.teal, 2.4) +
    stroked(warp('M8 4Q6 14 10 16M12 4Q16 12 15 17', torso), HERO.white, 2.6)
  );
}

function drawOverall(space: BodySpace, costume: Costume): string {
  const { torso, hanging } = space;
  // The trouser colour is the cloth of the whole overall, and the sleeve colours belong to the
  // shirt. The shirt is painted as a full chest first; the bib's outline dips to y -40 between the
  // straps and so leaves the shirt showing there.
  const green = costume.trousers;
  const dark = shadowOf(green, 0.32);
  return (
    drawHips(space, green) +
    drawNeck(space, costume) +
    inked(warp(CHEST, torso), costume.sleeve) +
    filled(warp(CHEST_SHADOW, torso), costume.sleeveShadow) +
    inked(
      warp(
        `M-25 4C-27 -14 -24 -30 -16 -36L-12 -66L-3 -68L0 -40L16 -41L17 -68L24 -64L24 -38
          C28 -28 28 -10 26 4C10 12 -10 12 -25 4Z`,
        torso,
      ),
      green,
      2.6,
    ) +
    filled(
      warp(
        'M-25 4C-27 -14 -24 -30 -16 -36L-12 -66L-8 -67L-8 -36C-14 -20 -12 -6 -6 8C-14 8 -20 6 -25 4Z',
        torso,
      ),
      dark,
    ) +
    inked(warp('M4 -30L20 -31L20 -16C14 -13 8 -13 4 -16Z', torso), lightOf(green, 0.2), 1.8) +
    inked(warp('M-16 6L-2 8L-2 26C-8 30 -14 28 -17 24Z', hanging), '#e8d9a8', 2.2)
  );
}

/** Cream blouse, green scarf, a name badge. */
function drawBlouse(space: BodySpace, costume: Costume): string {
  const { torso } = space;
  const scarf = '#2f8f63';
  // The waistband has the trouser colour and lies over the hem of the blouse, which makes it look
  // tucked in. The scarf comes late because it covers both the foot of the neck and the top of the
  // blouse.
  return (
    drawHips(space, costume.trousers) +
    drawNeck(space, costume) +
    inked(warp(CHEST, torso), costume.sleeve) +
    filled(warp(CHEST_SHADOW, torso), costume.sleeveShadow) +
    inked(warp('M-22 -3C-8 4 10 4 24 -3L23 6C10 11 -8 11 -21 6Z', torso), costume.trousers, 2.4) +
    stroked(warp('M15 -48C16 -34 16 -18 14 0', torso), costume.sleeveShadow, 2) +
    inked(warp('M17 -40L27 -41L27 -31L17 -30Z', torso), '#fff8e2', 1.6) +
    filled(warp('M18 -39L26 -40L26 -36L18 -35Z', torso), scarf) +
    inked(
      warp('M-12 -76C-4 -66 14 -66 20 -75L22 -64L12 -58L18 -38L6 -36L3 -57C-4 -56 -12 -60 -15 -66Z', torso),
      scarf,
      2.4,
    ) +
    filled(
      warp('M-12 -76C-8 -71 -4 -69 0 -68L-2 -57C-8 -58 -12 -61 -15 -66Z', torso),
      shadowOf(scarf, 0.36),
    ) +
    filled(warp('M5 -56L9 -56L12 -38L7 -37Z', torso), shadowOf(scarf, 0.36))
  );
}

/** A work shirt that belonged to a bigger man, or to the same man before. Its tool loops are empty. */
function drawWideShirt(space: BodySpace, costume: Costume): string {
  const { torso, hanging } = space;
  const grey = costume.sleeve;
  // Wider and longer than CHEST: it starts at -27,14 where the other starts at -22,2. It is also
  // bent with `hanging`, so the whole shirt swings and not just its hem.
  const body = `M-27 14C-29 -14 -31 -42 -25 -56C-20 -68 -8 -70 2 -70C14 -70 25 -66 28 -54
    C32 -38 31 -10 29 14C18 20 8 14 0 19C-10 21 -18 16 -27 14Z`;
  // Repeats the first curve of `body` and has to change with it, or the shade would leave the edge
  // of the shirt.
  const shade = `M-27 14C-29 -14 -31 -42 -25 -56C-23 -62 -18 -66 -13 -68C-19 -40 -15 -10 -9 19
    C-16 19 -22 15 -27 14Z`;
  // Each loop is 7 units wide. The first goes from -16 to -9 and sags to about y 5, since a curve
  // of this kind reaches only halfway to its control point at 12.
  const loops = [-16, -4, 8].map((x) =>
    stroked(warp(`M${x} -2Q${x - 1} 12 ${x + 7} -1`, hanging), '#5a4a44', 3),
  );
  // The open neck is not cut out of the shirt: a wedge in the skin colour is laid over it and
  // edged with a line. The wedge follows `torso`, so it stays with the neck while the cloth moves.
  return (
    drawHips(space, costume.trousers) +
    drawNeck(space, costume) +
    inked(warp(body, hanging), grey) +
    filled(warp(shade, hanging), costume.sleeveShadow) +
    stroked(
      warp('M14 -66C17 -46 17 -14 15 14M20 -30L24 -14M-2 -20L2 4', hanging),
      shadowOf(grey, 0.42),
      2.2,
    ) +
    filled(warp('M-3 -68L14 -48L19 -66Z', torso), costume.skin) +
    stroked(warp('M-5 -70L14 -47L19 -66', torso), LINE, 2.4) +
    inked(warp('M-8 -46L6 -45L5 -30L-8 -31Z', torso), lightOf(grey, 0.2), 1.8) +
    loops.join('')
  );
}

/**
 * The keys are the values that a costume's `torso` can have, and the functions share one
 * signature, including those from other modules. A new kind of torso needs an entry here, because
 * the lookup below has no fallback.
 */
const TORSOS = {
  jacket: drawJacket,
  coat: drawCoat,
  bare: drawBareChest,
  overall: drawOverall,
  blouse: drawBlouse,
  wideShirt: drawWideShirt,
  uniform: drawUniform,
  looseTie: drawLooseTie,
  padded: drawPaddedJacket,
  top: drawTop,
  jersey: drawJersey,
  waistcoat: drawWaistcoat,
};

export const drawTorso = (space: BodySpace, costume: Costume): string =>
  TORSOS[costume.torso](space, costume);
