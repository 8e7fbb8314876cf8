import { closeBox } from '../interface/text-boxes.ts';
import type { Play } from '../play.ts';
import { CHECKPOINTS, checkpointElement, fileOf, hasCheckpoint } from '../progress.ts';

const SECONDS = 5;

/** Where each chapter leads; the menu instead, if the next chapter has been entered already. */
const NEXT: Record<number, { scene: string; entered?: [chapter: number, progress: number] }> = {
  0: { scene: 'MENU' },
  1: { scene: 'CHAPTER2', entered: [2, 25] },
  2: { scene: 'CHAPTER3', entered: [3, 25] },
  3: { scene: 'CHAPTER4', entered: [4, 10] },
  4: { scene: 'CHAPTER5', entered: [5, 10] },
  5: { scene: 'FINALE' },
  6: { scene: 'CREDITI' },
};

function followingScene(play: Play): string {
  const { scene, entered } = NEXT[play.NUMCAPITOLO];
  return entered && hasCheckpoint(play.game.store, ...entered) ? 'MENU' : scene;
}

/** The chapter is done: its saved places go, the picture darkens, the next scene follows. */
export function endChapter(play: Play): void {
  if (play.FINE === 1) return;
  const { store } = play.game;
  const file = fileOf(play.NUMCAPITOLO);
  if (!play.isTraining) {
    store.write(file, 'CAPITOLI');
    play.SAVEMODE = 1;
    for (const progress of CHECKPOINTS) store.delete(file, checkpointElement(progress));
  }
  play.game.expected = followingScene(play);
  play.FINE = 1;
  play.SFUMAMUSICA = 1;
  play.timers.restart('fine');
  closeBox(play);
}

/** Changes the scene once the end picture has had its time. */
export function endingRules(play: Play): void {
  if (play.FINE !== 1 || play.timers.read('fine') < SECONDS || !play.once('next scene')) return;
  play.game.goTo(followingScene(play));
}
