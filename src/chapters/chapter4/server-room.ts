/*
 * Describes the server room, which has two states that hang on SKELETON3MORTO alone. While the
 * skeleton lives, entering sets a ChainSwinger as the foe, the machines answer with its alarms,
 * and a swing beside one of them sets off the same answer as a press. Once it is dead, the
 * machines hum and explain themselves, the bones get a hotspot, and the Zuro helpers take over.
 * The state is read afresh at each use, so nothing here has to be switched when the fight ends.
 */
import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import type { Line } from '../../content/line.ts';
import type { SoundName } from '../../content/sounds.ts';
import type { ThingName } from '../../content/things.ts';
import { say, talk } from '../../framework/interface/text-boxes.ts';
import { LEFT } from '../../framework/play.ts';
import { DOOR_SOUND, door, examine } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { asItFell, HEAP_TOP, refuseToLeave } from './common.ts';
import { type Chapter4, convictLives } from './memory.ts';
import { ChainSwinger } from './skeletons.ts';
import { computer } from './surveillance.ts';
import { bringZuro, COMPANION, zuroLooksIn } from './zuro.ts';

/** What has a word for whoever swings a weapon beside it, while the skeleton lives. */
const HEARD = new Set<string>(['SERVER2', 'SERVER1', 'VENTOLA']);

/**
 * The order of the tests matters: once('swing') is asked only while COLPISCI is not 0, but before
 * the thing is looked at.
 */
function answerSwing(play: Chapter4): void {
  const thing = play.named?.thing;
  if (play.COLPISCI === 0 || !play.once('swing') || !thing || !HEARD.has(thing.name)) return;
  // Borrows the act of the machine's own hotspot, so the words for a swing and for a press cannot
  // drift apart.
  SERVER_ROOM.hotspots.find(({ on }) => on === thing.name)?.act?.(play, thing);
}

interface Machine {
  line: Line;
  sound: SoundName;
  /** What is said while the skeleton lives. */
  alarm: Line;
}

const machine = (on: ThingName, name: Line, { line, sound, alarm }: Machine): Hotspot<Chapter4> => ({
  on,
  name,
  use: { ITEMPALA: examine(LINES.serverBeaten), ITEMPICCONE: examine(LINES.serverBeaten) },
  // Asks at the moment of the press, so the same hotspot changes its answer as soon as the
  // skeleton is dead.
  act(play) {
    if (convictLives(play)) {
      play.sound.playIfSilent('0SKELGROWL.mp3');
      talk(play, 'skeleton', alarm);
      return;
    }
    play.sound.playIfSilent(sound);
    say(play, line);
  },
});

const HUM = '0PCSERVER.mp3';

export const SERVER_ROOM: Room<Chapter4> = {
  things: [
    at('FONDOSERVER', 0, 0),
    at('LUCISERVER', 0, 0),
    at('SERVER2', 620, 240, { z: 2 }),
    at('SERVER1', 820, 240, { z: 2 }),
    at('VENTOLA', 1025, 200, { z: 1 }),
    at('WALLPC', 1240, 330, { z: 1 }),
    at('PORTAESCISALASERVER', 1660, 240, { z: 1 }),
    at('SKELETON3', 90, 335, {
      z: 4,
      // After its death asItFell gives animation 2 and frame 7, and what remains holds is spread
      // last and wins: a stored x of 400 replaces the 90 of this row.
      starts: (play) => convictLives(play) || asItFell(play, 'SKELETON3', 2),
    }),
  ],
  // Nobody walks into somebody with an iron ball.
  changes: (play) => convictLives(play) && { bounds: [215, 1870] },
  hotspots: [
    machine('SERVER2', LINES.nameServer2, {
      line: LINES.server2,
      sound: HUM,
      alarm: LINES.atTheBack,
    }),
    machine('SERVER1', LINES.nameServer1, {
      line: LINES.server1,
      sound: HUM,
      alarm: LINES.growl,
    }),
    machine('VENTOLA', LINES.nameFan, {
      line: LINES.fan,
      sound: '0FAN.mp3',
      alarm: LINES.growl,
    }),
    computer('WALLPC', LINES.nameComputer3),
    {
      on: 'SKELETON3',
      last: true,
      when: (play) => !convictLives(play),
      top: HEAP_TOP,
      name: LINES.nameSkeleton,
      act: examine(LINES.convictDown, { pose: 'bends' }),
    },
    door('PORTAESCISALASERVER', LINES.nameDoor, ['SURVEILLANCE', 'PORTASALASERVER'], {
      sound: '0STEPS.mp3',
      pose: 'acts',
    }),
    COMPANION,
  ],
  enter(play) {
    checkpoint(play, 60);
    if (!convictLives(play)) {
      bringZuro(play);
      return;
    }
    // Reached only with a living skeleton, because the branch above returns.
    play.foes = [new ChainSwinger(play)];
    say(play, LINES.chainsRattle);
  },
  fight: (play) => ({
    shutBy() {
      play.sound.play(DOOR_SOUND);
      // He says it to the skeleton.
      play.DIREZIONE = LEFT;
      refuseToLeave(play);
    },
  }),
  // Exactly one branch runs each time, and the death of the skeleton swaps them without a new
  // entry.
  rules(play) {
    if (convictLives(play)) answerSwing(play);
    else zuroLooksIn(play, 'PORTAESCISALASERVER');
  },
};
