/*
 * Runs the doctor's office, where her talks set story flags and the flags decide who stands there,
 * which doors open and what the lockers give. In the first talk she calls the guard and puts
 * Tolvan on trial; in the second she takes the job ad, sends the guard back to his post and lets
 * Tolvan open his own locker. The talks never walk the guard themselves: `rules` reads the flags
 * and moves him in or out. Among the forced lockers, the manual must be read before the last one
 * yields its half of the combination.
 */
import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import type { Line } from '../../content/line.ts';
import type { RoomName } from '../../content/rooms.ts';
import type { ThingName } from '../../content/things.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { inTurn, isSpeaking, say, talk } from '../../framework/interface/text-boxes.ts';
import { LEFT } from '../../framework/play.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { DOOR_SOUND, door, examine } from '../../framework/story/answers.ts';
import { converse } from '../../framework/story/conversation.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { leaveThrough, walkToPost } from './guard.ts';
import { lockedLocker, takeHalf } from './lockers.ts';
import { type Chapter2, doctorIsInOffice, hasLockerKey, isOnTrial, knowsManual } from './memory.ts';

/**
 * Both the place where a guard who is already here starts and the goal of one who walks in. It has
 * to lie to the right of PORTASERVIZI at 2105, because `walkToPost` turns him round only on
 * arrival.
 */
const GUARD_POST = 2350;

// Dr. Zorozaza

function talkToDoctor(play: Chapter2): void {
  // The order matters: the trial comes first, then the ad if he carries it, and otherwise a
  // reminder of whichever task is open. `showAd` takes the ad away, so a later talk falls through
  // to the reminders.
  if (!isOnTrial(play)) meet(play);
  else if (carries(play, 'ITEMFOGLI')) showAd(play);
  else talk(play, 'doctor', hasLockerKey(play) ? LINES.sinkReminder : LINES.adReminder);
}

function meet(play: Chapter2): void {
  const callsGuard = () => {
    // He starts invisible at the door's own x. `walkToPost` then adds 20 to his opacity at each
    // call, so he is fully visible after 13 calls while he walks the 245 px to his post.
    play.things.GUARDIA.create({ x: 2105, y: 300, z: 4, opacity: 0 });
    play.sound.play(DOOR_SOUND);
  };
  const undresses = () => {
    // Kept for the last line, because VAIBACHECA = 1 also ends the guard's reason to be here:
    // unless his post is 'away', `guardInOffice` starts to walk him out.
    Object.assign(play, { VAIBACHECA: 1, INCOGNITO: 0, CLOWN: 0 });
  };
  converse(play, [
    ['doctor', LINES.meeting1],
    ['tolvan', LINES.meeting2],
    ['doctor', LINES.meeting3, callsGuard],
    ['tolvan', LINES.meeting4],
    ['doctor', LINES.meeting5],
    ['tolvan', LINES.meeting6],
    ['doctor', LINES.meeting7],
    ['tolvan', LINES.meeting8],
    ['doctor', LINES.meeting9],
    ['tolvan', LINES.meeting10],
    ['doctor', LINES.meeting11, undresses],
  ]);
}

/**
 * The flags change in the middle of the talk. ESCIGUARDIA moves the guard's post to the emergency
 * exit, so he leaves while the two still speak, and AVVISO at the end is what `hasLockerKey`
 * reads.
 */
function showAd(play: Chapter2): void {
  converse(play, [
    ['doctor', LINES.ad1, () => loseItem(play, 'ITEMFOGLI')],
    ['doctor', LINES.ad2, () => (play.ESCIGUARDIA = 1)],
    ['tolvan', LINES.ad3],
    ['doctor', LINES.ad4],
    ['doctor', LINES.ad5],
    ['tolvan', LINES.ad6],
    ['doctor', LINES.ad7, () => (play.AVVISO = 1)],
  ]);
}

/** The guard comes in when he is called, and goes back to his post once there is nobody to arrest. */
function guardInOffice(play: Chapter2): void {
  // Needed in two cases: during the first meeting, and after the questioning in the corridor until
  // ESCIGUARDIA is 1. `leaveThrough` returns at once when there is no guard, so this can go on
  // being called after he has left.
  const isNeeded = !isOnTrial(play) || play.guardPost === 'away';
  if (!isNeeded) leaveThrough(play, 'PORTASERVIZI');
  else for (const guard of play.things.GUARDIA) walkToPost(guard, GUARD_POST);
}

// The two inner doors

/** The doctor lets nobody pass as long as she sits there. */
const innerDoor = (
  on: ThingName,
  goal: readonly [RoomName, ThingName],
  wrongDoor: Line,
  facing?: number,
): Hotspot<Chapter2> =>
  door(on, LINES.nameEntrance, goal, {
    within: 220,
    facing,
    sound: undefined,
    // Undefined lets him through. While she is here her answer follows the story: a stranger
    // before the trial, someone with an errand at the board after it, and with the key a line that
    // belongs to this door.
    shut(play) {
      if (!doctorIsInOffice(play)) return undefined;
      if (!isOnTrial(play)) return ['doctor', LINES.stopWho];
      return ['doctor', hasLockerKey(play) ? wrongDoor : LINES.stopBoard];
    },
  });

// The lockers

/** He has the key to the first of them from the doctor's second talk on: then it opens at once. */
function searchOwnLocker(play: Chapter2): void {
  // Without the key the counter stays at 0, so the locker still looks shut and the same line comes
  // again.
  if (!hasLockerKey(play)) {
    say(play, LINES.ownLocker1);
    return;
  }
  // With the key he skips `ownLocker1`, which belongs to the locked state. From 0, the first press
  // speaks `ownLocker2` and leaves the counter at 2; the fifth speaks `ownLocker6`, leaves it at 6
  // and gives the knife.
  play.ARMADIETTO2 ||= 1;
  const { ownLocker1, ownLocker2, ownLocker3, ownLocker4, ownLocker5, ownLocker6, ownLocker7 } = LINES;
  const lines = [ownLocker1, ownLocker2, ownLocker3, ownLocker4, ownLocker5, ownLocker6, ownLocker7];
  say(play, lines[play.ARMADIETTO2]);
  // 6 is the last index of both `lines` and the list in `ownLockerLook`; counting on would read
  // past their ends. It also keeps the knife from being taken twice.
  if (play.ARMADIETTO2 === 6) return;
  play.ARMADIETTO2++;
  // These tests see the counter after its increase, so he bends on the presses that reach 5 and 6,
  // and the padlock sounds on the one that reaches 2.
  if (play.ARMADIETTO2 >= 5) strikePose(play, 'bends');
  if (play.ARMADIETTO2 === 2) play.sound.play('0LUCCHETTO.mp3');
  if (play.ARMADIETTO2 === 6) takeItem(play, 'ITEMSVIZZERO');
}

/** Shut, unlocked, half open, open, with the knife on its floor, and without it. */
const ownLockerLook = ({ ARMADIETTO2 }: Chapter2) => ({ animation: [0, 0, 1, 2, 3, 4, 3][ARMADIETTO2] });

/** His key fits only one of the row. */
const otherLocker =
  (shut: Line) =>
  (play: Chapter2): Line =>
    hasLockerKey(play) ? inTurn(play, shut, LINES.keyDoesNotFit) : shut;

function searchManualLocker(play: Chapter2): void {
  // Once he has found the safe, there is nothing left to look for.
  if (play.CASSAFORTE > 0) say(play, LINES.manualContents);
  else if (knowsManual(play)) {
    play.sound.playIfSilent('0GLISSANDO.mp3', { channel: 9 });
    say(play, LINES.manualSearch);
  } else {
    // The flag hangs on the second entry, so a look that gives just the contents does not count as
    // reading the manual. The last locker and the operating room both wait for this flag.
    const reads = () => (play.MANUALETROVATO = 1);
    say(play, inTurn(play, LINES.manualContents, [LINES.manualRead, reads]));
  }
}

function searchLastLocker(play: Chapter2): void {
  // Asked first, because the manual stays known after the half is taken and the last branch would
  // otherwise hand it out again.
  if (play.PEZZO1 === 1) say(play, inTurn(play, LINES.lastEmpty1, LINES.lastEmpty2));
  else if (!knowsManual(play)) say(play, LINES.lastTornPaper);
  else {
    takeHalf(play, 'PEZZO1');
    say(play, LINES.lastTakeHalf);
  }
}

// What else stands there

function lookAtBox(play: Chapter2): void {
  if (play.OKSPAZZATURA === 0) {
    say(play, LINES.boxEarly);
    return;
  }
  // This changes the picture of the box and also switches off its hotspot, so the folders can be
  // taken here just once.
  play.SACCOBUTTATO = 1;
  takeItem(play, 'ITEMRUDO');
  say(play, LINES.boxTaken);
}

const shelf = (first: Line) => examine([first, [LINES.recordsOnly, (play) => play.sound.play('0LIBRI.mp3')]]);

/**
 * 'away' is meant from the corridor: the guard has left his posts there and stands in this room
 * instead.
 */
const guardIsHere = (play: Chapter2): boolean => play.guardPost === 'away';

/**
 * Some looks are sums of flags. ARMADIETTO5 shows 0 shut, 1 open and 2 without its half; this
 * works because PEZZO1 is set by searching that locker, which must be open first.
 */
export const OFFICE: Room<Chapter2> = {
  things: [
    at('FONDOOSPEDALE', 0, 0),
    at('PORTACORSIE', 230, 250, { z: 1 }),
    at('SALAOPERATORIA', 675, 250, { z: 1 }),
    at('ARMADIETTO2', 1005, 280, { z: 1, look: ownLockerLook }),
    at('ARMADIETTO3', 1130, 280, { z: 1, look: (play) => ({ animation: play.ARM3 }) }),
    at('ARMADIETTO4', 1265, 280, { z: 1, look: (play) => ({ animation: play.ARM4 }) }),
    at('ARMADIETTO5', 1410, 280, { z: 1, look: (play) => ({ animation: play.ARM5 + play.PEZZO1 }) }),
    at('LIBRERIA', 1555, 330, { z: 1 }),
    at('RUDOSINGOLO', 1685, 510, { z: 2, look: (play) => ({ animation: play.SACCOBUTTATO }) }),
    at('BANCONE', 1795, 430, { z: 2 }),
    at('ARCHIVIO', 1935, 230, { z: 1 }),
    at('DOTTORESSA', 1850, 310, { z: 2, starts: doctorIsInOffice }),
    at('PORTASERVIZI', 2105, 250, { z: 1 }),
    at('GUARDIA', GUARD_POST, 300, { z: 4, mirrored: true, starts: guardIsHere }),
    at('FRONTSTAND', 3420, 410, { layer: 'PP' }),
  ],
  hotspots: [
    innerDoor('PORTACORSIE', ['CORSIE', 'PORTAOSPEDALE2'], LINES.stopWards, LEFT),
    innerDoor('SALAOPERATORIA', ['SALAOPERATORIA', 'PORTASERVIZIOP'], LINES.stopOperatingRoom),
    {
      on: 'ARMADIETTO2',
      name: LINES.nameLocker,
      act: searchOwnLocker,
      use: { ITEMPDPORCO: searchOwnLocker },
    },
    ...lockedLocker('ARMADIETTO3', {
      shut: otherLocker(LINES.manualShut),
      search: searchManualLocker,
      showsContents: true,
    }),
    ...lockedLocker('ARMADIETTO4', {
      shut: otherLocker(LINES.colaShut),
      search: examine(LINES.colaContents, { sound: '0BOTTIGLIE.mp3' }),
    }),
    ...lockedLocker('ARMADIETTO5', { shut: otherLocker(LINES.lastShut), search: searchLastLocker }),
    {
      on: 'LIBRERIA',
      name: LINES.nameLibrary,
      act: shelf(LINES.smallLibrary1),
      use: { ITEMRUDO: examine(LINES.foldersBack) },
    },
    {
      on: 'RUDOSINGOLO',
      when: (play) => play.SACCOBUTTATO === 0,
      name: LINES.nameOldFolders,
      act: lookAtBox,
    },
    // At the end that she leaves free: whoever walks on to the doctor means her.
    { on: 'BANCONE', at: [1800, 470], name: LINES.nameDesk, act: examine(LINES.desk) },
    {
      on: 'DOTTORESSA',
      when: doctorIsInOffice,
      name: LINES.nameDoctor,
      act: talkToDoctor,
      use: { ITEMFOGLI: talkToDoctor },
    },
    {
      on: 'ARCHIVIO',
      // The opposite of the doctor's own condition, so she and the archive can never both be
      // answered at once.
      when: (play) => !doctorIsInOffice(play),
      name: LINES.nameLibrary,
      act: shelf(LINES.archive1),
      use: { ITEMRUDO: examine(LINES.foldersBack) },
    },
    door('PORTASERVIZI', LINES.nameCorridor, ['WORKING', 'PORTAOSPEDALE'], { facing: LEFT }),
    { on: 'GUARDIA', name: LINES.nameGuard, act: examine(LINES.guardSilent, { by: 'guard' }) },
  ],
  enter(play) {
    if (carries(play, 'ITEMMANOV')) say(play, LINES.doctorAway);
  },
  rules(play) {
    guardInOffice(play);
    // Does nothing once she is no longer placed in the room. She turns to whichever side of her he
    // stands on.
    for (const doctor of play.things.DOTTORESSA) {
      doctor.set({
        animation: isSpeaking(play, 'doctor') ? 3 : 0,
        mirrored: play.avatar.middle[0] < doctor.middle[0],
      });
    }
  },
};
