/*
 * Ties the chapter together: the state inherited from Chapter5 gets its rooms, items and saved
 * places here. A new play starts in begin, and from there doors lead from room to room through the
 * table of rooms.
 */
import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import { PLAY_AREAS, type ThingName } from '../../content/things.ts';
import { putBack } from '../../framework/interface/item-bar.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { LEFT } from '../../framework/play.ts';
import { enterRoom } from '../../framework/rooms/travel.ts';
import { ARENA } from './arena.ts';
import { CAPSULES_ONE, CAPSULES_THREE, CAPSULES_TWO } from './capsules.ts';
import { CHECKPOINTS } from './checkpoints.ts';
import { HALL } from './hall.ts';
import { ITEMS } from './items.ts';
import { LABORATORY } from './laboratory.ts';
import { LIBRARY } from './library.ts';
import { Chapter5 } from './memory.ts';

/** Research Labs: capsules, potions and a prophecy lie between him and the Great Architect. */
export class Chapter5Scene extends Chapter5 {
  static override readonly areas = [
    'chapter5',
    'chapter5-foes',
    'items-chapter5',
    ...PLAY_AREAS,
    'tolvan',
    'tolvan-sword',
  ] as const;
  readonly NUMCAPITOLO = 5;
  readonly itemFacts = ITEMS;
  override readonly checkpoints = CHECKPOINTS;
  override lastWeapon?: ThingName = 'ITEMSPADA';
  /**
   * Doors and saved places name rooms by these keys, as in ['LABHALL', 'PORTALABEX'], so a renamed
   * key must be changed there too.
   */
  readonly rooms = {
    TECHE1: CAPSULES_ONE,
    TECHE2: CAPSULES_TWO,
    TECHE3: CAPSULES_THREE,
    LABHALL: HALL,
    LABORATORI: LABORATORY,
    LIBRERIA: LIBRARY,
    BOSSFINALE: ARENA,
  };

  protected begin(): void {
    // Weapons, room and position agree with saved place 10.
    this.items.push('ITEMSPADA', 'ITEMPICCONE');
    enterRoom(this, 'TECHE1', 1800, LEFT);
  }

  protected override story(): void {
    // The book is read by selecting it. Once the prophecy has been said, the hints of wonder in
    // the library stop.
    if (this.selected !== 'ITEMLIBRO') return;
    putBack(this);
    this.sound.playIfSilent('0PROPHECY.mp3');
    say(this, LINES.prophecy);
  }
}
