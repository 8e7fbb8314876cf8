/*
 * Ties the chapter together: it names the picture areas, items, checkpoints and rooms, starts him
 * in SECURITY1, and runs the rules that hold in whichever room he is. Flags come from the Chapter4
 * it extends, so the rooms and rules share one state.
 */
import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import { PLAY_AREAS } from '../../content/things.ts';
import { putBack } from '../../framework/interface/item-bar.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { RIGHT } from '../../framework/play.ts';
import { enterRoom } from '../../framework/rooms/travel.ts';
import { cartRules } from './ceiling-gun.ts';
import { CELL_BLOCK } from './cell-block.ts';
import { OWN_CELL, ZUROS_CELL } from './cells.ts';
import { CHECKPOINTS } from './checkpoints.ts';
import { boneRules } from './common.ts';
import { DUNGEON } from './dungeon.ts';
import { ITEMS } from './items.ts';
import { Chapter4 } from './memory.ts';
import { SERVER_ROOM } from './server-room.ts';
import { SURVEILLANCE } from './surveillance.ts';
import { THRONE_ROOM } from './throne-room.ts';
import { zuroRules } from './zuro.ts';

/** Security Area: out of a cell with the help of a banana, and up an orange tree. */
export class Chapter4Scene extends Chapter4 {
  static override readonly areas = [
    'chapter4',
    'chapter4-foes',
    'items-chapter4',
    ...PLAY_AREAS,
    'tolvan',
    'tolvan-shovel',
    'tolvan-sword',
  ] as const;
  readonly NUMCAPITOLO = 4;
  readonly itemFacts = ITEMS;
  override readonly checkpoints = CHECKPOINTS;
  /**
   * The keys are the names that travel, enterRoom and the checkpoints use, so a renamed room must
   * be renamed there too.
   */
  readonly rooms = {
    SECURITY1: CELL_BLOCK,
    CELLASX: OWN_CELL,
    CELLADX: ZUROS_CELL,
    SURVEILLANCE,
    SALASERVER: SERVER_ROOM,
    SALAPRETRONO: THRONE_ROOM,
    SALATORTURE: DUNGEON,
  };

  protected begin(): void {
    // The leaf's tip hangs beside his face, not before it.
    enterRoom(this, 'SECURITY1', 270, RIGHT);
  }

  protected override story(): void {
    cartRules(this);
    boneRules(this);
    zuroRules(this);
    // A single glove is of no use: as soon as he selects it, it goes back with a line. Rules for
    // other cases belong above this return.
    if (this.selected !== 'ITEMGUANTO') return;
    putBack(this);
    say(this, LINES.otherGlove);
  }
}
