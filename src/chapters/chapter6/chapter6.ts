/*
 * Joins the parts of the chapter into one scene: rooms, items and checkpoints are data held in
 * fields, the story's memory is inherited, and begin puts him on the beach. Doors and checkpoints
 * name rooms by the keys of `rooms`, so a renamed key must change there too.
 */
import { PLAY_AREAS } from '../../content/things.ts';
import { RIGHT } from '../../framework/play.ts';
import { enterRoom } from '../../framework/rooms/travel.ts';
import { BEACH } from './beach.ts';
import { BOARDWALK } from './boardwalk.ts';
import { CHECKPOINTS } from './checkpoints.ts';
import { DEEP_SEA } from './deep-sea.ts';
import { ITEMS } from './items.ts';
import { Chapter6 } from './memory.ts';
import { REEF } from './reef.ts';
import { SHALLOW_SEA } from './shallow-sea.ts';

/** Summer Jam: a vacation, a lost tube of sunscreen, and a treasure with eight arms. */
export class Chapter6Scene extends Chapter6 {
  static override readonly areas = [
    'chapter6',
    'chapter6-foes',
    'items-chapter6',
    ...PLAY_AREAS,
    'tolvan-beach',
  ] as const;
  readonly NUMCAPITOLO = 6;
  override readonly ownClothes = 'trunks';
  readonly itemFacts = ITEMS;
  override readonly checkpoints = CHECKPOINTS;
  readonly rooms = {
    SPIAGGIA: BEACH,
    LUNGOMARE: BOARDWALK,
    SCOGLI: REEF,
    MAREBASSO: SHALLOW_SEA,
    MEDUSACITY: DEEP_SEA,
  };

  protected begin(): void {
    // At 5800 he stands by the third and fourth cabins.
    enterRoom(this, 'SPIAGGIA', 5800, RIGHT);
  }
}
