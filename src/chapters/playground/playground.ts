/*
 * Sets up two rooms for trying things out, in which the hero can pick up an item, take harm, talk,
 * change rooms, strike poses and change clothes. The rooms are plain data: a hotspot names a thing
 * and a callback that is handed the running chapter. Most callbacks call framework helpers
 * straight away, while two in SERVIZI go through the chapter's own methods. The chapter keeps a
 * pose counter, which its checkpoint can restore. The rooms refer to each other by key, so
 * renaming one means changing the travel calls and the checkpoint too.
 */
import type { Line } from '../../content/line.ts';
import { PLAY_AREAS } from '../../content/things.ts';
import { Chapter } from '../../framework/chapter.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { type PoseName, poseFacts } from '../../framework/player/pose-table.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { enterRoom, travel } from '../../framework/rooms/travel.ts';
import { converse } from '../../framework/story/conversation.ts';
import { at, type Checkpoint, type Items, type Room } from '../../framework/story/facts.ts';

/**
 * Both languages get the same text, so a trial line needs no translation.
 */
const line = (text: string): Line => ({ en: text, it: text });

const ITEMS: Items<Playground> = {
  ITEMTICKET: { prompt: line('USE TICKET WITH') },
  ITEMPDPORCO: { prompt: line('USE CROWBAR WITH'), weapon: 'crowbar' },
};

const HALL: Room<Playground> = {
  things: [
    at('PIANTAVASO', 130, 400, { z: 2 }),
    at('TICKET', 480, 330, { z: 2 }),
    at('MISS', 1230, 300, { z: 3 }),
    at('SERVICESAREA', 2130, 150, { z: 1 }),
  ],
  hotspots: [
    { on: 'PIANTAVASO', name: line('HURTS'), act: (play) => void hurtPlayer(play) },
    {
      on: 'TICKET',
      name: line('TICKET MACHINE'),
      act: (play) => takeItem(play, 'ITEMTICKET'),
      use: { ITEMPDPORCO: (play) => say(play, line('It would give a fine clang.')) },
    },
    {
      on: 'MISS',
      within: 280,
      name: line('RECEPTIONIST'),
      act: (play) =>
        converse(play, [
          ['duv', line('Good evening! Can I help you, or are you only here for the aquarium?')],
          ['tolvan', line('Good evening. I try out everything.')],
          ['duv', line('Then carry on.')],
        ]),
    },
    {
      on: 'SERVICESAREA',
      name: line('CORRIDOR'),
      // The last argument names a thing that stands in the room he goes to: SERVIZI has a HALL,
      // and HALL has a SERVICESAREA for the way back. Keep both when moving doors.
      act: (play) => travel(play, 'SERVIZI', 'HALL'),
      isWay: true,
    },
  ],
};

/**
 * The order here is the order of showing. A new name can be added anywhere, because showNextPose
 * takes the length from the list.
 */
const POSES: PoseName[] = ['acts', 'looksUp', 'bends', 'isHurt', 'crowbar', 'shovel', 'repairs', 'sprays'];

const SERVIZI: Room<Playground> = {
  things: [
    at('HALL', 90, 150, { z: 1 }),
    at('NOTA', 470, 250, { z: 1 }),
    at('OROLOGIO', 1655, 150, { z: 1 }),
  ],
  hotspots: [
    { on: 'HALL', name: line('ENTRANCE'), act: (play) => travel(play, 'HALL', 'SERVICESAREA'), isWay: true },
    { on: 'NOTA', name: line('NEXT POSE'), act: (play) => play.showNextPose() },
    { on: 'OROLOGIO', name: line('NEXT CLOTHES'), act: (play) => play.changeClothes() },
  ],
};

/** For developers: every control, pose, box and helper can be tried here. It is not part of the game. */
export class Playground extends Chapter {
  static override readonly areas = ['chapter1', 'items-chapter1', 'items-chapter2', ...PLAY_AREAS] as const;
  readonly NUMCAPITOLO = 1;
  readonly rooms = { HALL, SERVIZI };
  readonly itemFacts = ITEMS;
  /**
   * With shown restored to 2, the next pose after this checkpoint is the third in the list,
   * 'bends'.
   */
  override readonly checkpoints: readonly Checkpoint<Playground>[] = [
    { progress: 25, restores: { shown: 2 }, carries: ['ITEMTICKET'], room: 'HALL', at: 'MISS' },
  ];
  /** How many poses have been shown. */
  shown = 0;

  protected begin(): void {
    // He holds the crowbar from the start, so its use on the ticket machine can be tried without
    // finding it first.
    this.items.push('ITEMPDPORCO');
    enterRoom(this, 'HALL', 900, 1);
  }

  showNextPose(): void {
    // The counter is read first and raised afterwards, and it never wraps; the remainder does
    // that. With eight poses, shown = 9 picks index 1, 'looksUp', and leaves shown at 10.
    const name = POSES[this.shown++ % POSES.length];
    strikePose(this, name);
    say(this, line(`${name}: ${poseFacts(name, false).seconds} s`));
  }

  /**
   * Three calls make a round: INCOGNITO and CLOWN go from 0 and 0 to 1 and 0, then to 1 and 2,
   * then back to 0 and 0. Both are reset together, because a CLOWN left at 2 would make the next
   * round skip the state with INCOGNITO alone.
   */
  changeClothes(): void {
    if (this.INCOGNITO === 0) this.INCOGNITO = 1;
    else if (this.CLOWN === 0) this.CLOWN = 2;
    else Object.assign(this, { INCOGNITO: 0, CLOWN: 0 });
  }
}
