/*
 * Ties the rooms, items, checkpoints and themes to the state that the scene inherits from
 * Chapter2. The keys of the rooms are the names by which doors, checkpoints and enterRoom find
 * them, so a key changes together with those uses.
 */
import { PLAY_AREAS } from '../../content/things.ts';
import { RIGHT } from '../../framework/play.ts';
import { enterRoom } from '../../framework/rooms/travel.ts';
import { CHECKPOINTS } from './checkpoints.ts';
import { CORRIDOR } from './corridor.ts';
import { ITEMS } from './items.ts';
import { Chapter2 } from './memory.ts';
import { OFFICE } from './office.ts';
import { OPERATING_ROOM } from './operating-room.ts';
import { RESTROOMS } from './restrooms.ts';
import { WARDS } from './wards.ts';
import { YARD } from './yard.ts';

/** Center for Disease: a clown is hired as a doctor, and fights four plants for the red card. */
export class Chapter2Scene extends Chapter2 {
  static override readonly areas = [
    'chapter2',
    'chapter2-foes',
    'items-chapter2',
    ...PLAY_AREAS,
    'tolvan',
    'tolvan-clown',
    'tolvan-work',
  ] as const;
  readonly NUMCAPITOLO = 2;
  readonly itemFacts = ITEMS;
  override readonly checkpoints = CHECKPOINTS;
  protected override readonly themes = ['0GUARDDIAL.mp3', '0PIANO.mp3'] as const;
  readonly rooms = {
    WORKING: CORRIDOR,
    OSPEDALE: OFFICE,
    CORSIE: WARDS,
    SALAOPERATORIA: OPERATING_ROOM,
    BAGNOV: RESTROOMS,
    FUORI: YARD,
  };

  /**
   * State and card come first, so that the corridor is entered with both in place, at x 190, left
   * of the scanner.
   */
  protected begin(): void {
    this.INCOGNITO = 1;
    this.CLOWN = 2;
    this.items.push('ITEMTESSERABLU');
    enterRoom(this, 'WORKING', 190, RIGHT);
  }
}
