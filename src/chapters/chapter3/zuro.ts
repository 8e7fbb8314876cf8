import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import { STEP } from '../../engine/clock.ts';
import { approach } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, talk } from '../../framework/interface/text-boxes.ts';
import { hasCheckpoint } from '../../framework/progress.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { followPlayer, placeBehind } from '../../framework/story/companion.ts';
import { converse } from '../../framework/story/conversation.ts';
import { type Chapter3, hasSsd, hasWrench } from './memory.ts';

/** Looks of the sad man. */
const SHIVERS = 0;
const OFFERS = 1;
export const CALM = 2;
const WALKS = 3;
const WALKS_HANDS_UP = 4;
const HANDS_UP = 5;

const SPEED = 240 * STEP;
const GAIT = { walks: WALKS, stands: CALM, speed: 240, near: 180, far: 240 };
const TALK_LINES = 7;

/** In the tunnels: he tells what has become of him, and holds out his wrench. */
export function meetZuro(play: Chapter3): void {
  const counts = () => play.TSAD++;
  converse(play, [
    ['tolvan', LINES.sadOne1, counts],
    ['zuro', LINES.sadOne2, counts],
    ['tolvan', LINES.sadOne3, counts],
    ['zuro', LINES.sadOne4, counts],
  ]);
}

export const offersWrench = (play: Chapter3): boolean => play.TSAD === 4 && !hasWrench(play);

/** With a promise in return. Then he leaves for a drier place. */
export function takeWrench(play: Chapter3): void {
  const counts = () => play.TSAD++;
  play.HEROPRESA = 1;
  takeItem(play, 'ITEMHEROKEY');
  checkpoint(play, 35);
  converse(play, [
    ['tolvan', LINES.sadOne5, counts],
    ['zuro', LINES.sadOne6, counts],
    ['tolvan', LINES.sadOne7, counts],
  ]);
}

/** In Center One: what he knows of the tunnels. */
export function talkToZuro(play: Chapter3): void {
  if (hasSsd(play)) talk(play, 'zuro', LINES.sadReady);
  else if (play.CSAD2 === 1) talk(play, 'zuro', LINES.sadTwo5);
  else {
    converse(
      play,
      [
        ['zuro', LINES.sadTwo1],
        ['tolvan', LINES.sadTwo2],
        ['zuro', LINES.sadTwo3],
        ['tolvan', LINES.sadTwo4],
      ],
      { end: () => (play.CSAD2 = 1) },
    );
  }
}

/** He has heard of the SSD, and waits to say so. */
export const zuroHasHeard = (play: Chapter3): boolean =>
  hasSsd(play) && play.ARRESTO === 0 && !play.selected && !hasSaid(play, LINES.sadReady);

/** The first time he comes from the grate to meet Tolvan; from then on he is at his side. */
export function meetWithSsd(play: Chapter3): void {
  const zuro = play.things.SADMAN.first;
  if (zuro && hasCheckpoint(play.game.store, play.NUMCAPITOLO, 75)) zuro.x = placeBehind(play, zuro);
  checkpoint(play, 75);
}

/** In the tunnels he stays until he has told everything, then walks out. */
export function zuroInTunnelsRules(play: Chapter3): void {
  const zuro = play.things.SADMAN.first;
  if (!zuro) return;
  const isTalking = !!play.conversation;
  if (play.TSAD < TALK_LINES || isTalking) {
    zuro.animation = offersWrench(play) ? OFFERS : hasWrench(play) ? CALM : SHIVERS;
    zuro.mirrored = play.avatar.middle[0] < zuro.middle[0];
    return;
  }
  zuro.set({ animation: WALKS, mirrored: true, x: zuro.x - SPEED });
  if (zuro.middle[0] > 165) return;
  zuro.opacity = Math.max(0, zuro.opacity - 20);
  if (zuro.opacity === 0) play.things.SADMAN.delete();
}

/** In Center One he waits, and with the SSD in Tolvan's pocket he comes along. */
export function zuroInCenterRules(play: Chapter3): void {
  const zuro = play.things.SADMAN.first;
  if (!zuro) return;
  zuro.mirrored = play.avatar.middle[0] < zuro.middle[0];
  if (play.ARRESTO > 0) {
    walkAtGunpoint(play, zuro);
    return;
  }
  if (hasSsd(play) && !play.conversation) followPlayer(play, zuro, GAIT);
  else zuro.animation = CALM;
}

/** The guard comes from the left: he keeps Tolvan between them. */
function walkAtGunpoint(play: Chapter3, zuro: Thing): void {
  const place = play.avatar.middle[0] + GAIT.near - 100;
  const stands = [CALM, HANDS_UP].includes(zuro.animation);
  const walks = Math.abs(place - zuro.x) > (stands ? GAIT.far - GAIT.near : SPEED);
  if (walks) zuro.x = approach(zuro.x, place, SPEED);
  const isThreatened = play.things.GUARDIA.exists;
  if (walks) zuro.animation = isThreatened ? WALKS_HANDS_UP : WALKS;
  else zuro.animation = isThreatened ? HANDS_UP : CALM;
}
