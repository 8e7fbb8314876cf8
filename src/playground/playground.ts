/*
 * Builds a chapter for developers from two rooms joined by doors, where hotspots try out harm,
 * items, talk, a fight, poses and clothes. Rooms and items are plain tables whose functions
 * receive the running chapter, so what must last beyond one call is kept on the chapter. Entering
 * the hall creates the locker and hands it to the chapter twice, once for the hotspot that wakes
 * it and once among the foes. The locker then goes from phase to phase by its own rules until its
 * last blow puts it back to sleep.
 */
import type { Line } from '../content/line.ts';
import { PLAY_AREAS } from '../content/things.ts';
import { Chapter } from '../framework/chapter.ts';
import { Foe } from '../framework/foes/foe.ts';
import { throwBack, walkTowards } from '../framework/foes/moves.ts';
import { strikes } from '../framework/foes/swing.ts';
import { takeItem } from '../framework/interface/item-bar.ts';
import { say } from '../framework/interface/text-boxes.ts';
import { RIGHT } from '../framework/play.ts';
import { hurtPlayer } from '../framework/player/energy.ts';
import { type PoseName, poseFacts } from '../framework/player/pose-table.ts';
import { strikePose } from '../framework/player/poses.ts';
import { enterRoom } from '../framework/rooms/travel.ts';
import { door } from '../framework/story/answers.ts';
import { followPlayer } from '../framework/story/companion.ts';
import { converse } from '../framework/story/conversation.ts';
import { at, type Items, type Room } from '../framework/story/facts.ts';

const line = (text: string): Line => ({ en: text, it: text });

const ITEMS: Items<Playground> = {
  ITEMTICKET: { prompt: line('USE TICKET WITH') },
  ITEMPDPORCO: { prompt: line('USE CROWBAR WITH'), weapon: 'crowbar' },
};

/** A locker that fights: it comes, turns red, strikes, and takes three blows. */
class SparringLocker extends Foe<Playground, 'comes' | 'warns' | 'rests' | 'reels' | 'sleeps'> {
  private blows = 0;

  constructor(play: Playground) {
    super(play, 'ARMADIETTO', 'sleeps', {});
  }

  get isAwake(): boolean {
    return this.phase.name !== 'sleeps';
  }

  /**
   * The hotspot calls this in any phase, so a press in the middle of a fight starts it over with
   * no blows counted.
   */
  wake(): void {
    this.blows = 0;
    this.begin('comes');
  }

  rules(): void {
    const { play, phase, figure } = this;
    // Read once for the whole run: a phase begun further down gets its own rules and tint only
    // with the next run.
    const { name, time } = phase;
    figure.tint = name === 'warns' ? '#ff8a7a' : '#ffffff';
    if (name === 'sleeps') return;
    if (name === 'comes' && walkTowards(figure, play.avatar.middle[0], 120, 130)) this.begin('warns');
    else if (name === 'warns' && time >= 0.8) {
      this.hurtWithin(150);
      this.begin('rests');
    } else if (name === 'rests' && time >= 1.5) this.begin('comes');
    else if (name === 'reels') {
      throwBack(play, figure, 200);
      if (time >= 0.8) this.begin('comes');
    }
    // This comes after the phases and still uses the name from the start, so a blow replaces a
    // phase that has just begun. While it reels, no blow counts.
    if (name !== 'reels' && strikes(play, figure)) {
      // Counted before it is passed on: the first blow goes in as 1, the third as 3 of 3.
      this.begin(this.losesLastHeart(++this.blows, 3) ? 'sleeps' : 'reels');
    }
  }
}

const HALL: Room<Playground> = {
  things: [
    at('FONDOHALL', 0, 0),
    at('PIANTAVASO', 130, 400, { z: 2 }),
    at('TICKET', 480, 330, { z: 2 }),
    at('GRADINO', 780, 540, { z: 2, solid: 'ledge' }),
    at('MISS', 1230, 300, { z: 3 }),
    at('ARMADIETTO', 1750, 440, { z: 4 }),
    at('GATTO', 900, 520, { z: 4 }),
    at('SERVICESAREA', 2130, 150, { z: 1 }),
  ],
  hotspots: [
    { on: 'PIANTAVASO', name: line('HURTS'), act: (play) => void hurtPlayer(play) },
    {
      on: 'TICKET',
      name: line('GIVES A TICKET'),
      act: (play) => takeItem(play, 'ITEMTICKET'),
      use: { ITEMPDPORCO: (play) => say(play, line('It would give a fine clang.')) },
    },
    {
      on: 'MISS',
      within: 280,
      name: line('TALKS'),
      act: (play) =>
        converse(play, [
          ['duv', line('Good evening! Can I help you, or are you only here for the aquarium?')],
          ['tolvan', line('Good evening. I try out everything.')],
          ['duv', line('Then carry on.')],
        ]),
    },
    { on: 'ARMADIETTO', name: line('FIGHTS'), act: (play) => play.sparring?.wake() },
    door('SERVICESAREA', line('POSES AND CLOTHES'), ['SERVIZI', 'HALL']),
  ],
  // A new locker sleeps and has no blows. Until it is set here, the hotspot's call to wake it does
  // nothing.
  enter(play) {
    play.sparring = new SparringLocker(play);
    play.foes = [play.sparring];
  },
  rules(play) {
    const [cat] = play.things.GATTO;
    followPlayer(play, cat, { walks: 0, stands: 0, speed: 300, near: 120, far: 220 });
  },
};

const POSES: readonly PoseName[] = [
  'acts',
  'looksUp',
  'bends',
  'isHurt',
  'surrenders',
  'repairs',
  'forcesLocker',
  'sprays',
  'isHeld',
  'blade',
  'crowbar',
  'shovel',
  'pickaxe',
  'sword',
  'umbrella',
];

/**
 * Each door names the room it leads to and a thing that stands there, so renaming HALL or
 * SERVICESAREA concerns both rooms.
 */
const SERVIZI: Room<Playground> = {
  things: [
    at('FONDOSERVIZI', 0, 0),
    at('HALL', 90, 150, { z: 1 }),
    at('NOTA', 470, 250, { z: 1 }),
    at('OROLOGIO', 1655, 150, { z: 1 }),
  ],
  hotspots: [
    door('HALL', line('BACK'), ['HALL', 'SERVICESAREA']),
    { on: 'NOTA', name: line('NEXT POSE'), act: (play) => play.showNextPose() },
    { on: 'OROLOGIO', name: line('NEXT CLOTHES'), act: (play) => play.changeClothes() },
  ],
};

/** For developers: every control, pose, box and helper can be tried here. It is not part of the game that ships. */
export class Playground extends Chapter {
  /**
   * The runner reads this list from the class and loads it before the chapter is entered, so it
   * cannot depend on an instance.
   */
  static override readonly areas = [
    'chapter1',
    'items-chapter1',
    'items-chapter2',
    ...PLAY_AREAS,
    'tolvan',
    'tolvan-work',
    'tolvan-crowbar',
    'tolvan-shovel',
    'tolvan-sword',
    'tolvan-umbrella',
    'tolvan-coat',
    'tolvan-clown',
  ] as const;
  readonly NUMCAPITOLO = 1;
  readonly rooms = { HALL, SERVIZI };
  readonly itemFacts = ITEMS;
  sparring?: SparringLocker;
  /** How many poses have been shown. */
  private shown = 0;

  protected begin(): void {
    this.items.push('ITEMPDPORCO');
    enterRoom(this, 'HALL', 900, RIGHT);
  }

  showNextPose(): void {
    // Goes round the list: with 15 poses the sixteenth press has shown = 15, and 15 % 15 = 0
    // begins again with 'acts'.
    const name = POSES[this.shown++ % POSES.length];
    strikePose(this, name);
    say(this, line(`${name}: ${poseFacts(name, 'plain').seconds} s`));
  }

  changeClothes(): void {
    // Three presses make a round: INCOGNITO and CLOWN go from 0, 0 to 1, 0, then to 1, 2, and back
    // to 0, 0. The second press leaves INCOGNITO set.
    if (this.INCOGNITO === 0) this.INCOGNITO = 1;
    else if (this.CLOWN === 0) this.CLOWN = 2;
    else Object.assign(this, { INCOGNITO: 0, CLOWN: 0 });
  }
}
