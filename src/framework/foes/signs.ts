// What tells how a blow has gone: hearts over a foe that felt it, a spark on one that did not.
import { STEPS_A_SECOND } from '../../engine/clock.ts';
import { clamp, VIEW } from '../../engine/geometry.ts';
import { cornerOf } from '../../engine/stage.ts';
import type { Thing } from '../../engine/thing.ts';
import { LEFT, type Play } from '../play.ts';

const HEART = { apart: 34, above: 44, z: 12 };
const SECONDS = 1.4;
/** The lost heart falls this fast at first, px in a step, and faster. */
const FALLS = 0.1;
/** Under the bar at the top of the screen. */
const TOP = 112;
const EDGE = 8;
/** From his middle to where the weapon lands. */
const TIP = 200;

/** Where the first of so many hearts hangs: over the foe, and where all of them can be counted. */
function startOfRow(play: Play, { hitBox: { x, width } }: Thing, hearts: number): number {
  const [leftmost] = cornerOf(play.cameras.base);
  const row = hearts * HEART.apart;
  return clamp(x + width / 2 - row / 2, leftmost + EDGE, leftmost + VIEW.width - EDGE - row);
}

/** A blow has counted: so many more will do. The heart that it took falls. */
export function showHearts(play: Play, foe: Thing, left: number): void {
  const { CUORE } = play.things;
  CUORE.delete();
  play.wounded = foe;
  const [, above] = cornerOf(play.cameras.base);
  const y = Math.max(above + TOP, foe.hitBox.y - HEART.above);
  for (let i = 0; i <= left; i++) CUORE.create({ y, z: HEART.z, animation: i === left ? 1 : 0 });
}

/** Something has met what it cannot hurt: a spark and a clang. */
export function showSpark(play: Play, [x, y]: readonly [number, number]): void {
  const { SCINTILLA } = play.things;
  const spark = SCINTILLA.create({ z: HEART.z });
  spark.set({ x: x - spark.width / 2, y: y - spark.height / 2 });
  play.sound.play('0COLPOVANO.mp3');
}

/** The weapon lands where it does no harm. */
export function showVainBlow(play: Play, foe: Thing): void {
  const [middle, height] = play.avatar.middle;
  const { x, y, width, height: size } = foe.hitBox;
  const tip = middle + (play.DIREZIONE === LEFT ? -TIP : TIP);
  showSpark(play, [clamp(tip, x, x + width), clamp(height - 20, y, y + size)]);
}

export function signRules(play: Play): void {
  const { CUORE, SCINTILLA } = play.things;
  // They go with whom they belong to.
  let x = play.wounded ? startOfRow(play, play.wounded, CUORE.count) : 0;
  for (const heart of CUORE) {
    heart.x = x;
    x += HEART.apart;
    const steps = heart.animationTime * STEPS_A_SECOND;
    if (heart.animation === 1) heart.set({ y: heart.y + FALLS * steps, opacity: 255 - steps * 4 });
    if (heart.animationTime >= SECONDS) CUORE.delete(heart);
  }
  SCINTILLA.deleteFinished();
}
