import type { Play } from '../play.ts';
import { checkpointElement, fileOf, hasCheckpoint, type Progress } from '../progress.ts';
import { restore } from '../rooms/snapshot.ts';
import { enterRoom } from '../rooms/travel.ts';
import type { Checkpoint } from './facts.ts';

/** Saves that he has come this far, with a notice, unless it is saved already. */
export function checkpoint(play: Play, progress: Progress): void {
  const { store } = play.game;
  if (hasCheckpoint(store, play.NUMCAPITOLO, progress)) return;
  store.write(fileOf(play.NUMCAPITOLO), checkpointElement(progress));
  play.SAVEMODE = 1;
  play.hasProgressed = true;
  play.ASSORBIPOWERUP = 0;
}

/** The newest saved place of the chapter. */
const newestCheckpoint = (play: Play): Checkpoint<Play> | undefined =>
  play.checkpoints.findLast(({ progress }) => hasCheckpoint(play.game.store, play.NUMCAPITOLO, progress));

/** Brings the story back as it stood at the newest saved place. Tells whether there was one. */
export function restoreCheckpoint(play: Play): boolean {
  const newest = newestCheckpoint(play);
  if (!newest) return false;
  for (const row of play.checkpoints) {
    restore(play, row.restores);
    if (row === newest) break;
  }
  play.items.push(...newest.carries);
  enterRoom(play, newest.room, newest.at);
  return true;
}
