import { VIEW } from '../../engine/geometry.ts';
import { closeBox, isBoxOpen, say } from '../interface/text-boxes.ts';
import type { Play } from '../play.ts';
import { CHECKPOINTS, checkpointElement, fileOf, hasCheckpoint } from '../progress.ts';

/** From the last word to the next scene. */
const SECONDS = 5;
/** Over everything. */
const COVER = 20;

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

/**
 * The chapter is done and saved: its saved places go. Then come his `lastWords`, if there are any, the picture darkens,
 * and the next scene follows.
 */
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
  play.timers.restart('fine');
  closeBox(play);
}

/** What is said at the end stands as long as it takes to read. Tells whether something is still to come. */
function goesOn(play: Play): boolean {
  if (play.change || isBoxOpen(play)) return true;
  const [next, ...rest] = play.lastWords;
  play.lastWords = rest;
  if (typeof next === 'function') next();
  else if (next) say(play, next);
  return !!next;
}

/** The end picture darkens the view, the music fades, and after its time the scene changes. */
export function endingRules(play: Play): void {
  if (play.FINE !== 1) return;
  if (goesOn(play)) {
    play.timers.restart('fine');
    return;
  }
  play.SFUMAMUSICA = 1;
  const { FINECAPITOLO } = play.things;
  const picture = FINECAPITOLO.first ?? FINECAPITOLO.create({ layer: 'GUI', ...VIEW, z: COVER, opacity: 0 });
  picture.opacity = Math.min(255, picture.opacity + 1);
  if (play.timers.read('fine') >= SECONDS) play.game.goTo(followingScene(play));
}
