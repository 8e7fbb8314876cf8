/*
 * Lifts a touched coin a little each step up to the top of his figure, then saves it for the
 * chapter and removes it.
 */
import { COIN_REMARK } from '../../content/interface.ts';
import { STEP } from '../../engine/clock.ts';
import { distance } from '../../engine/geometry.ts';
import { think } from '../interface/text-boxes.ts';
import type { Play } from '../play.ts';
import { fileOf, hasCoin } from '../progress.ts';

const REACH = 80;
/** He holds it up, before everything else. */
const HELD = 9;
const RISES = 120;

/** The chapter's hidden coin is taken by touch. */
export function coinRules(play: Play): void {
  const { DKCOIN } = play.things;
  for (const coin of DKCOIN) {
    // The depth doubles as the mark of a taken coin, which keeps rising even if he moves out of
    // reach.
    if (coin.z !== HELD && distance(coin.middle, play.avatar.middle) > REACH) continue;
    coin.set({ z: HELD, y: coin.y - RISES * STEP });
    if (coin.y > play.avatar.y) continue;
    play.sound.play('0ITEMPICK.mp3');
    recordChapterCoin(play);
    DKCOIN.delete();
    think(play, COIN_REMARK);
  }
}

function recordChapterCoin(play: Play): void {
  const { store } = play.game;
  // A coin saved earlier is not written again and leaves SAVEMODE alone.
  if (hasCoin(store, play.NUMCAPITOLO)) return;
  store.write(fileOf(play.NUMCAPITOLO), 'DKCOIN');
  play.SAVEMODE = 1;
}
