// Tolvan from behind, on a ladder. Elbows and knees point outwards; everything is nearly symmetrical.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { filled, inked, limb, placed, stroked } from '../core/drawing.ts';
import { type Point, solveJoint } from '../core/geometry.ts';
import { COSTUMES, type Costume, type CostumeName, HERO } from './costumes.ts';
import { drawHand } from './extremities.ts';
import { BONES, FIGURE_SCALE } from './figure.ts';
import { drawTolvanHeadFromBehind } from './head.ts';
import { ease } from './pose.ts';

/** Distance of the rungs in the room; one cycle climbs one rung. */
const RUNG = 50;

/** Bent legs point away from the player, so they look shorter. */
const FORESHORTENED = 0.82;

const SOLE = `M-13 -10C-14 2 -15 10 -13 14C-5 16 7 16 14 14C16 10 14 2 13 -10Z`;

function drawLeg(side: number, foot: number, costume: Costume): string {
  const hip: Point = [side * 11, -BONES.hips + 2];
  const ankle: Point = [side * 16, foot - 13];
  const knee = solveJoint(hip, ankle, BONES.thigh * FORESHORTENED, BONES.shin * FORESHORTENED, side);
  const heel =
    inked(SOLE, costume.boots ?? costume.skin) +
    filled(
      'M-13 -10C-14 2 -15 10 -13 12L-4 13C-6 4 -6 -4 -5 -10Z',
      shadowOf(costume.boots ?? costume.skin, 0.35),
    ) +
    (costume.boots ? filled('M-14 9L14 9L14 14C7 16 -5 16 -13 14Z', HERO.soles) : '');
  return placed(ankle[0], ankle[1], heel) + limb([hip, knee, ankle], costume.legRadii, costume.trousers);
}

function drawArm(side: number, hand: number, costume: Costume): string {
  const shoulder: Point = [side * 24, -BONES.hips - 54];
  const wrist: Point = [side * 48, hand + 12];
  const elbow = solveJoint(shoulder, wrist, BONES.upperArm, BONES.forearm, -side);
  const fist = drawHand([wrist[0], wrist[1] - 5], 180, 'fist', costume.skin, costume.skinShadow);
  const cuff = inked(`M${-10} -4L10 -4L10 6L-10 6Z`, HERO.mustard, 2.4);
  const sleeve = limb([shoulder, elbow, wrist], costume.armRadii, costume.sleeve, {
    shadow: costume.sleeveShadow,
  });
  return fist + sleeve + (costume.cuffs ? placed(wrist[0], wrist[1] - 2, cuff) : '');
}

export function drawBack(costume: Costume): string {
  const back = `M-27 4C-30 -18 -35 -40 -32 -56C-28 -68 -12 -72 0 -72C12 -72 28 -68 32 -56
    C35 -40 30 -18 27 4C12 10 -12 10 -27 4Z`;
  const shade =
    'M-27 4C-30 -18 -35 -40 -32 -56C-30 -62 -26 -66 -20 -68C-24 -44 -20 -20 -12 7C-18 7 -23 6 -27 4Z';
  const body = inked(back, costume.sleeve) + filled(shade, costume.sleeveShadow);
  if (costume.torso === 'coat') {
    const skirt = 'M-27 -2C-30 14 -33 32 -33 46C-14 54 14 54 33 46C33 32 30 14 27 -2Z';
    const belt = 'M-16 -8L16 -8L16 0L-16 0Z';
    return (
      inked(skirt, costume.sleeve) +
      filled(
        'M-27 -2C-30 14 -33 32 -33 46C-26 50 -18 51 -12 51C-15 30 -15 14 -12 -2Z',
        costume.sleeveShadow,
      ) +
      stroked('M0 12L0 50', LINE, 2.2) +
      body +
      inked(belt, lightOf(costume.sleeve), 1.8)
    );
  }
  return (
    inked('M-26 -4C-28 6 -24 14 -18 18C-6 22 6 22 18 18C24 14 28 6 26 -4Z', costume.trousers) +
    inked('M14 10L30 8L30 28C25 32 18 32 14 29Z', '#a8683a', 2.6) +
    inked('M13 9L31 7L31 15C25 18 18 18 13 17Z', '#c07d47', 2.2) +
    body +
    filled('M-33 -44C-14 -38 14 -38 33 -44L32 -35C14 -30 -14 -30 -32 -35Z', HERO.mustard) +
    filled('M-33 -44C-29 -43 -26 -42 -23 -41L-21 -33C-25 -34 -29 -34 -32 -35Z', HERO.mustardShadow) +
    inked('M-28 -3C-12 3 12 3 28 -3L27 6C12 12 -12 12 -27 6Z', HERO.mustard, 2.6) +
    filled('M-28 -3C-23 -1 -18 0 -13 0.5L-12 9C-18 9 -23 8 -27 6Z', HERO.mustardShadow) +
    inked('M-17 -74C-8 -68 8 -68 17 -74L18 -62C8 -58 -8 -58 -18 -62Z', HERO.mustard, 2.6)
  );
}

/** Share of the cycle during which a hand or a foot rests on its rung. */
const RESTS = 0.74;

/**
 * One hand and one foot lead; the other two follow to the same rung half a cycle later.
 * Between its steps each of them sinks with the ladder, so it always rests on a rung.
 */
function belowTop(phase: number, leads: boolean): number {
  const sinceStep = ((phase % 1) + 1) % 1;
  const sunk = sinceStep < RESTS ? sinceStep : RESTS * (1 - ease.inOut((sinceStep - RESTS) / (1 - RESTS)));
  return ((sunk + (leads ? 0 : 0.5)) * RUNG) / FIGURE_SCALE;
}

/** One cycle climbs one rung. 0,0 is the ground point; rungs lie 52 px above it, and every 50 px. */
export function drawClimber(phase: number, costumeName: CostumeName = 'work'): string {
  const costume: Costume = COSTUMES[costumeName];
  const sway = Math.sin(phase * 2 * Math.PI) * 2.5;
  const reach = -BONES.hips - 128;
  const step = -50;
  const body = drawBack(costume) + placed(sway * 0.6, -98, drawTolvanHeadFromBehind(costume), { turn: sway });
  return `<g transform="scale(${FIGURE_SCALE})">${
    drawArm(-1, reach + belowTop(phase, false), costume) +
    drawArm(1, reach + belowTop(phase + 0.5, true), costume) +
    drawLeg(-1, step + belowTop(phase, true), costume) +
    drawLeg(1, step + belowTop(phase + 0.5, false), costume) +
    placed(0, -BONES.hips, body, { turn: sway })
  }</g>`;
}
