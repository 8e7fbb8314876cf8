import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import { approach } from '../../engine/geometry.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { talk } from '../../framework/interface/text-boxes.ts';
import { LEFT, RIGHT } from '../../framework/play.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { converse } from '../../framework/story/conversation.ts';
import type { Chapter3 } from './memory.ts';

/** Looks of the sad man. */
const SHIVERS = 0;
const OFFERS = 1;
export const CALM = 2;
const WALKS = 3;
const HANDS_UP = 4;

const SPEED = 240 / 60;
/** How far apart they stand while they talk. */
const APART = 150;
const FOLLOWS = { near: 180, far: 240 };
const TALK_LINES = 7;

/** In the tunnels: he lends his wrench, and leaves for a drier place. */
export function meetZuro(play: Chapter3): void {
  const counts = () => play.TSAD++;
  const givesWrench = () => {
    play.TSAD = 4;
    play.HEROPRESA = 1;
    play.things.SADMAN.set({ animation: OFFERS });
    takeItem(play, 'ITEMHEROKEY');
    checkpoint(play, 35);
  };
  converse(play, [
    ['tolvan', LINES.sadOne1, counts],
    ['zuro', LINES.sadOne2, counts],
    ['tolvan', LINES.sadOne3, counts],
    ['zuro', LINES.sadOne4, givesWrench],
    ['tolvan', LINES.sadOne5, counts],
    ['zuro', LINES.sadOne6, counts],
    ['tolvan', LINES.sadOne7, counts],
  ]);
}

/** In Center One: what he knows of the tunnels. */
export function talkToZuro(play: Chapter3): void {
  if (play.TROVATOSSD === 1) talk(play, 'zuro', LINES.sadReady);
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

/** While they talk Tolvan steps beside him, so that both can be seen. */
function standBeside(play: Chapter3, zuro: number, side: number): void {
  const goal = zuro + side * APART;
  const [x] = play.avatar.middle;
  if (Math.abs(goal - x) > 8) {
    play.DIREZIONE = goal > x ? RIGHT : LEFT;
    play.avatar.body?.press(goal > x ? 'right' : 'left');
  } else if (!play.avatar.body?.isMoving) play.DIREZIONE = side < 0 ? RIGHT : LEFT;
}

/** In the tunnels he stays until he has told everything, then walks out. */
export function zuroInTunnelsRules(play: Chapter3): void {
  const zuro = play.things.SADMAN.first;
  if (!zuro) return;
  const isTalking = !!play.conversation;
  if (isTalking) standBeside(play, zuro.middle[0], -1);
  if (play.TSAD < TALK_LINES || isTalking) {
    if (zuro.animation !== OFFERS || !isTalking) zuro.animation = play.TSAD > 4 ? CALM : SHIVERS;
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
  const [player] = play.avatar.middle;
  const [x] = zuro.middle;
  zuro.mirrored = player < x;
  const stands = play.ARRESTO > 0 ? HANDS_UP : CALM;
  if (play.conversation && play.ARRESTO === 0) standBeside(play, x, 1);
  if (play.TROVATOSSD === 0 || play.conversation) {
    zuro.animation = stands;
    return;
  }
  // The guard comes from the left: he keeps Tolvan between them.
  const side = play.ARRESTO > 0 || x > player ? 1 : -1;
  const gap = Math.abs(x - player);
  const isAway = gap > FOLLOWS.far || (play.ARRESTO > 0 && x < player);
  if (isAway || (zuro.animation === WALKS && gap > FOLLOWS.near)) {
    zuro.x = approach(zuro.x, player + side * FOLLOWS.near - 100, SPEED);
    zuro.animation = play.ARRESTO > 0 ? HANDS_UP : WALKS;
  } else zuro.animation = stands;
}
