/*
 * Ties the chapter's rooms, checkpoints, item prompts and sounds to the story fields inherited
 * from Chapter3, so that one scene object is the state they share. A new game puts the first two
 * items in his hands and enters the lift. From then on the rooms and foes read and write those
 * fields, while the scene itself only watches for a change of room.
 */
import { PLAY_AREAS } from '../../content/things.ts';
import { RIGHT } from '../../framework/play.ts';
import { enterRoom } from '../../framework/rooms/travel.ts';
import { CENTER_ONE } from './center-one.ts';
import { CENTER_THREE } from './center-three.ts';
import { CENTER_TWO } from './center-two.ts';
import { CHECKPOINTS } from './checkpoints.ts';
import { ITEMS, ITEMS_AT_GUNPOINT } from './items.ts';
import { LIFT } from './lift.ts';
import { Chapter3 } from './memory.ts';
import { LEFT_TANK, RIGHT_TANK } from './tanks.ts';
import { TUNNELS } from './tunnels.ts';

/** Between these rooms heavy doors fall shut behind him. */
const BEHIND_DOORS: readonly string[] = ['ASCENSORE', 'PISCINE', 'VASCHE', 'PC2', 'PC3'];

/** Processing Center: Tolvan fishes an SSD out of a floor, and is caught with it. */
export class Chapter3Scene extends Chapter3 {
  static override readonly areas = [
    'chapter3',
    'chapter3-foes',
    'items-chapter3',
    ...PLAY_AREAS,
    'tolvan',
    'tolvan-work',
    'tolvan-crowbar',
  ] as const;
  readonly NUMCAPITOLO = 3;
  override readonly strokeSound = '0JUMPUW2.mp3';
  override readonly checkpoints = CHECKPOINTS;
  readonly rooms = {
    ASCENSORE: LIFT,
    PISCINE: CENTER_ONE,
    VASCHE: TUNNELS,
    PC2: CENTER_TWO,
    PC3: CENTER_THREE,
    UNDERWATERSX: LEFT_TANK,
    UNDERWATERDX: RIGHT_TANK,
  };

  /**
   * A getter, so the table follows POSATE: at 1 the put-down prompts apply, at any other value the
   * usual ones.
   */
  get itemFacts() {
    return this.POSATE === 1 ? ITEMS_AT_GUNPOINT : ITEMS;
  }

  private roomBefore = '';

  protected override story(): void {
    const { STANZA, roomBefore } = this;
    if (STANZA === roomBefore) return;
    this.roomBefore = STANZA;
    // Both sides must be listed: PISCINE to VASCHE slams a door, PC3 to UNDERWATERSX is silent.
    const hasPassedDoor = BEHIND_DOORS.includes(roomBefore) && BEHIND_DOORS.includes(STANZA);
    if (hasPassedDoor) this.sound.play('266682__fembrow__door-close.mp3');
  }

  protected begin(): void {
    this.items.push('ITEMTESSERAROSSA', 'ITEMPDPORCO');
    enterRoom(this, 'ASCENSORE', 240, RIGHT);
  }
}
