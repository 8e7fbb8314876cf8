// The boat that takes him over the deep sea, and home again.
import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import { STEP } from '../../engine/clock.ts';
import { approach } from '../../engine/geometry.ts';
import { hasSaid, think } from '../../framework/interface/text-boxes.ts';
import { at, type Placement } from '../../framework/story/facts.ts';
import { busyFor } from '../../framework/story/moments.ts';
import type { Chapter6 } from './memory.ts';
import { splash, WATER_LINE } from './under-water.ts';

const isHomeward = (play: Chapter6): boolean => play.isHomeward;

/** The boat, where it will lie at anchor, and what it takes home. */
export const BOAT: readonly Placement<Chapter6>[] = [
  at('MARINAIO', 552, -58, { z: 1, scale: 0.44, mirrored: true }),
  at('BARCHETTA2', 620, WATER_LINE - 340, { z: 2 }),
  at('CHIGLIA', 590, WATER_LINE - 10, { z: 3 }),
  at('DIAMANTE', 790, 113, { z: 3, scale: 0.5, animation: 2, when: isHomeward }),
  at('CATENANCORA', 810, WATER_LINE + 30, { z: 1, when: (play) => !play.isAboard }),
  ...[796, 812, 872, 886].map((x) =>
    at<Chapter6>('BOTTONE', x, 190, { z: 4, scale: 0.6, frame: 0, when: isHomeward }),
  ),
];
/** On its deck he is as small as the sailor, and one sees the sky. */
export const ON_DECK = { floor: WATER_LINE - 42, scale: 0.44, viewY: 175, waterFrom: undefined };
/** Where he stands in it, from its left edge. */
const PLACE = 90;
/** It comes from so far away, px, at so many in a second. */
const WAY = 330;
const SAILS = 130;
/** The ship's bell, waves, and somebody goes over board. */
const VOYAGE = 2.9;

export function setSail(play: Chapter6): void {
  for (const part of BOAT) play.laid.get(part)?.set({ x: part.x - WAY });
  if (play.isHomeward) return;
  play.sound.play('0SALPA.mp3');
  busyFor(play, VOYAGE, () => dive(play));
}

export function sailOn(play: Chapter6): void {
  for (const part of BOAT) {
    const thing = play.laid.get(part);
    if (thing) thing.x = approach(thing.x, part.x, SAILS * STEP);
  }
  const { avatar, things } = play;
  if (play.isAboard) avatar.x = things.BARCHETTA2.first!.x + PLACE - avatar.width / 2;
}

function dive(play: Chapter6): void {
  play.hasDived = true;
  play.avatar.y = 250;
  splash(play, play.avatar.middle[0], WATER_LINE, 1.6);
  think(play, hasSaid(play, LINES.buoyWarning) ? LINES.dive : LINES.diveUnwarned);
}
