import { COIN_REMARK } from '../../content/interface.ts';
import { distance } from '../../engine/geometry.ts';
import { say } from '../interface/text-boxes.ts';
import type { Play } from '../play.ts';
import { fileOf, hasCoin } from '../progress.ts';

const REACH = 80;

/** The chapter's hidden coin is taken by touch. */
export function coinRules(play: Play): void {
  const { DKCOIN } = play.things;
  for (const coin of DKCOIN) {
    if (distance(coin.middle, play.avatar.middle) > REACH) continue;
    play.sound.play('0ITEMPICK.mp3', 5);
    recordChapterCoin(play);
    DKCOIN.delete();
    if (play.VARCOMMENTO === 0 && play.VARDIALOGO === 0) say(play, COIN_REMARK);
  }
}

function recordChapterCoin(play: Play): void {
  const { store } = play.game;
  if (hasCoin(store, play.NUMCAPITOLO)) return;
  store.write(fileOf(play.NUMCAPITOLO), 'DKCOIN');
  play.SAVEMODE = 1;
}
