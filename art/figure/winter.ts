// Tolvan dressed for snow: padded jacket, long scarf, knitted cap.
import { lightOf, shadowOf } from '../core/colour.ts';
import { filled, inked, placed, stroked } from '../core/drawing.ts';
import type { Transform } from '../core/geometry.ts';
import { warp } from '../core/paths.ts';
import type { BodySpace } from './body-space.ts';
import { type Costume, HERO } from './costumes.ts';
import { drawTolvanHead, looseHair } from './head.ts';
import type { Face, Pose } from './pose.ts';

/**
 * Draws the winter clothes as SVG strings: a padded jacket with its scarf, bent to the body, and a
 * head with a cap. The jacket is stacked from the lowest roll to the highest and the scarf goes
 * over it. The head is the hero's usual one, with bobble, cap and brim added in that order. The
 * wool colours tie scarf, seam and brim together, while the rolls take their colour from the
 * costume.
 */
const WOOL = HERO.mustard;
const WOOL_SHADOW = HERO.mustardShadow;
const CREAM = '#fff4d8';

/** Three rolls of down, each wider than the man. */
export function drawPaddedJacket({ torso, hanging }: BodySpace, costume: Costume): string {
  const { sleeve, sleeveShadow } = costume;
  // `half` is roughly half the width, and `top` and `height` set the upper and lower edge. For
  // -12, 25 and 28 the roll spans y -12 to 13 with its middle at 0.5; the left side starts at x
  // -24 and bulges to about -31.
  const roll = (top: number, height: number, half: number, place: Transform) => {
    const [low, middle] = [top + height, top + height / 2];
    return (
      inked(
        warp(
          `M${-half + 4} ${top}C${-half - 5} ${middle - 6} ${-half - 5} ${middle + 6} ${-half + 4} ${low}C-10 ${low + 7} 12 ${low + 7} ${half - 2} ${low}C${half + 7} ${middle + 6} ${half + 7} ${middle - 6} ${half - 2} ${top}Z`,
          place,
        ),
        sleeve,
      ) +
      filled(
        warp(
          `M${-half + 4} ${top}C${-half - 5} ${middle - 6} ${-half - 5} ${middle + 6} ${-half + 4} ${low}C-16 ${low + 4} -10 ${low + 5} -4 ${low + 5}C-12 ${middle + 4} -12 ${middle - 6} -9 ${top}Z`,
          place,
        ),
        sleeveShadow,
      ) +
      stroked(
        warp(`M10 ${top + 8}Q${half - 8} ${top + 8} ${half - 3} ${top + 5}`, place),
        lightOf(sleeve, 0.35),
        3,
      )
    );
  };
  // Each roll overlaps the one below by a unit, and its sagging lower edge hides the joint, so
  // they must be painted upwards. Only the lowest uses `hanging` and swings like a hem.
  return (
    inked(warp('M-20 2C-22 12 -20 16 -14 20C-4 23 10 23 18 19C22 14 23 8 21 2Z', torso), costume.trousers) +
    roll(-12, 25, 28, hanging) +
    roll(-37, 26, 29, torso) +
    roll(-66, 30, 27, torso) +
    stroked(warp('M14 -60C17 -40 17 -16 15 14', torso), WOOL, 3.4) +
    drawScarf({ torso, hanging })
  );
}

/** Knitted by his mother, who measured generously. */
function drawScarf({ torso, hanging }: BodySpace): string {
  // Its end swings like a coat's hem, although it hangs higher.
  const loose: Transform = (x, y) => {
    // Where the point lies if nothing swings.
    const [stillX, stillY] = torso(x, y);
    // Measures the swing 44 units further down, on the middle line: the tip at y -16 borrows the
    // movement found at 28. With x fixed at 0, points of equal height shift equally and the scarf
    // keeps its width.
    const [swungX, swungY] = hanging(0, 44 + y);
    const [hemX, hemY] = torso(0, 44 + y);
    // Adds only the difference between swinging and still. If both transforms agree, the scarf
    // simply lies on the trunk.
    return [stillX + (swungX - hemX), stillY + (swungY - hemY)];
  };
  // The loose end goes first, so that the wrap around the neck covers where it begins.
  return (
    inked(warp('M2 -62L18 -64C21 -48 22 -34 21 -16L5 -14C6 -30 5 -46 2 -62Z', loose), WOOL, 2.6) +
    filled(warp('M2 -62L8 -63C11 -46 12 -30 11 -15L5 -14C6 -30 5 -46 2 -62Z', loose), WOOL_SHADOW) +
    stroked(warp('M6 -38L21 -40M6.500 -30L21.500 -32', loose), CREAM, 3.4) +
    stroked(warp('M7 -14L7 -9M12 -14.500L12 -9.500M17 -15L17 -10', loose), WOOL, 2.8) +
    inked(
      warp(
        'M-18 -78C-8 -69 16 -69 25 -78C30 -72 29 -62 24 -59C12 -53 -8 -53 -18 -60C-23 -64 -23 -74 -18 -78Z',
        torso,
      ),
      WOOL,
    ) +
    filled(
      warp(
        'M-18 -78C-14 -73 -8 -72 -3 -71L-5 -55.500C-10 -56 -14 -57 -18 -60C-23 -64 -23 -74 -18 -78Z',
        torso,
      ),
      WOOL_SHADOW,
    ) +
    stroked(warp('M6 -70L5 -57M13 -71L13 -57', torso), CREAM, 3.2)
  );
}

const CAP = `M-40 -12C-46 -44 -26 -69 4 -70C38 -72 60 -58 51 -30C20 -38 -12 -32 -40 -12Z`;
const CAP_SHADOW = `M-40 -12C-46 -44 -26 -68 0 -69C-18 -58 -24 -42 -21 -23C-28 -20 -34 -17 -40 -12Z`;
/**
 * Painted after the cap, whose lower edge it hides. Its shadow below starts with the same curve,
 * so the two belong together.
 */
const BRIM = `M-45 -8C-50 -16 -49 -24 -44 -27C-16 -46 20 -50 48 -41C53 -38 54 -29 50 -24C22 -32 -14 -28 -45 -8Z`;
const BRIM_SHADOW = `M-45 -8C-50 -16 -49 -24 -44 -27C-38 -31 -32 -34 -25 -37L-21 -20C-30 -17 -38 -13 -45 -8Z`;

/** The cap sits on his hair; only the bobble moves by itself. */
export function drawWinterHead(face: Face, hair: Pose['hair'], costume: Costume): string {
  // Takes the hair's movement at one point just above the cap and shifts the bobble there as a
  // whole, without bending it.
  const loose = looseHair(hair);
  const [x, y] = loose(4, -76);
  const bobble =
    'M-13 2C-17 -4 -12 -10 -9 -11C-6 -17 4 -17 7 -12C14 -11 16 -2 12 3C10 11 2 12 -2 10C-8 12 -13 8 -13 2Z';
  // The head gets a hair offset of zero, because hair that moved under a cap that stays put would
  // slip out of place. The bobble precedes the cap, which covers its foot.
  return (
    drawTolvanHead(face, { x: 0, y: 0 }, costume) +
    placed(
      x,
      y,
      inked(bobble, CREAM, 2.8) +
        filled('M-13 2C-17 -4 -12 -10 -9 -11C-8 -2 -4 6 2 10C-6 12 -13 8 -13 2Z', shadowOf(CREAM, 0.22)),
    ) +
    inked(CAP, HERO.teal) +
    filled(CAP_SHADOW, HERO.tealShadow) +
    stroked('M6 -66C12 -60 15 -52 16 -44M24 -64C32 -58 36 -50 37 -42', HERO.tealShadow, 2.2) +
    inked(BRIM, WOOL) +
    filled(BRIM_SHADOW, WOOL_SHADOW) +
    stroked('M-10 -39L-8 -28M4 -43L5 -32M18 -45L18 -34M32 -44L31 -33', WOOL_SHADOW, 2.2)
  );
}
