import { PLAY_AREAS } from '../../content/things.ts';
import { RIGHT } from '../../framework/play.ts';
import { enterRoom } from '../../framework/rooms/travel.ts';
import { BREAK_ROOM } from './break-room.ts';
import { CHECKPOINTS } from './checkpoints.ts';
import { HALL } from './hall.ts';
import { ITEMS } from './items.ts';
import { LAUNDRY } from './laundry.ts';
import { Chapter1 } from './memory.ts';
import { LADIES_ROOM, MENS_ROOM } from './restrooms.ts';
import { SERVICES } from './services.ts';
import { STOREROOM } from './storeroom.ts';
import { YARD } from './yard.ts';

/** Seconds for which the machine prints a ticket. */
const PRINTING = 6;

/** ZIDAVEZ Entrance: Tolvan comes to repair a vending machine and leaves as a clown doctor. */
export class Chapter1Scene extends Chapter1 {
  static override readonly areas = [
    'chapter1',
    'items-chapter1',
    ...PLAY_AREAS,
    'tolvan',
    'tolvan-coat',
    'tolvan-clown',
  ] as const;
  readonly NUMCAPITOLO = 1;
  readonly itemFacts = ITEMS;
  override readonly checkpoints = CHECKPOINTS;
  readonly rooms = {
    HALL,
    SERVIZI: SERVICES,
    SALARISTORO: BREAK_ROOM,
    BAGNOM: MENS_ROOM,
    BAGNOF: LADIES_ROOM,
    RIPOSTIGLIO: STOREROOM,
    RETRO: YARD,
    LAVAGGIO: LAUNDRY,
  };

  protected begin(): void {
    enterRoom(this, 'HALL', 240, RIGHT);
  }

  protected override story(): void {
    // The machine prints on while he is elsewhere.
    if (this.FUTURE === 1 && this.timers.read('future') >= PRINTING) this.FUTURE = 2;
  }
}
