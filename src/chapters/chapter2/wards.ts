/*
 * Runs the ward, where he shows the doctor the severed hand, reports on the folders and draws
 * poison from the drip behind her back. One timer drives her round of watching and writing; her
 * look, the heart monitor and the success of the syringe are all derived from it, so that what he
 * sees is what counts. Talk starts the round anew. The poison he has drawn takes effect when he
 * leaves: the patient is marked as dead, and at the next visit the room starts from that.
 */
import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import type { Line } from '../../content/line.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { inTurn, isSpeaking, say, type Turn, talk, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { RIGHT } from '../../framework/play.ts';
import { callOut, door, examine, examineCamera, glance } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { converse } from '../../framework/story/conversation.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { type Chapter2, patientIsDead } from './memory.ts';

// The doctor and her errands

function talkToDoctor(play: Chapter2): void {
  // The hand goes first, whatever the folders say. After it LIBRIBUTTATI decides: 0 repeats her
  // errand, 1 means thrown away but not yet reported, and 2 means she has heard of it.
  if (carries(play, 'ITEMMANOV')) showHand(play);
  else if (play.LIBRIBUTTATI === 0) talk(play, 'doctor', LINES.hand8);
  else if (play.LIBRIBUTTATI === 1) report(play);
  // She mourns: folders are of no interest now.
  else if (patientIsDead(play)) talk(play, 'doctor', LINES.doctorSilent);
  else
    converse(play, [
      ['tolvan', LINES.reportShort],
      ['doctor', LINES.doctorSilent],
    ]);
}

/** On the other side of the patient and his drip, of which they speak. */
const BESIDE_DRIP = 630;

function showHand(play: Chapter2): void {
  // Tied to her first answer, so he changes place within the conversation and not before it. The
  // doctor must be in the room, which the list of things sees to.
  const stepsAside = () => {
    play.stance = { partner: play.things.DOTTORESSA.first!, place: BESIDE_DRIP };
  };
  converse(play, [
    ['tolvan', LINES.hand1, () => loseItem(play, 'ITEMMANOV')],
    ['doctor', LINES.hand2, stepsAside],
    ['tolvan', LINES.hand3],
    ['doctor', LINES.hand4],
    ['tolvan', LINES.hand5],
    ['doctor', LINES.hand6],
    ['doctor', LINES.hand7],
    ['doctor', LINES.hand8, () => (play.OKSPAZZATURA = 1)],
    ['tolvan', LINES.hand9],
  ]);
}

function report(play: Chapter2): void {
  // Hangs on her last line. With 2 the bins in the yard change from a reminder to a real search,
  // so the report has to come before the syringe can be found.
  const isOver = () => {
    play.LIBRIBUTTATI = 2;
    checkpoint(play, 75);
  };
  converse(play, [
    ['tolvan', LINES.report1],
    ['doctor', LINES.report2, isOver],
  ]);
}

// The drip: she sees him in the heart monitor, except while she writes

const WATCHING = 3.5;
const WRITING = 2.5;
/** The monitor misses a beat just before she looks down. */
const WARNING = 0.4;
const HEARTBEAT = '0BATTITO.mp3';

/** Looks of the doctor. */
const WATCHES = 0;
/**
 * The 1 left out here is her look after the patient's death, which afterDeath gives her.
 */
const WRITES = 2;
const TALKS = 3;

/**
 * A round lasts 6 seconds. A timer at 10 gives 4, which is past 3.5, so she writes; at 13 it gives
 * 1, and she watches.
 */
const timeInRound = (play: Chapter2): number => play.timers.read('dottoressa') % (WATCHING + WRITING);
const isWriting = (play: Chapter2): boolean => timeInRound(play) >= WATCHING;

function doctorRules(play: Chapter2): void {
  const { DOTTORESSA, HEART } = play.things;
  // Leaves her and the monitor as afterDeath has set them, and starts no heartbeat. Going on would
  // overwrite both looks at each run.
  if (patientIsDead(play)) return;
  const talks = !!play.conversation || play.VARDIALOGO === 1;
  // Held at the start as long as they talk, so he has the full 3.5 seconds of watching ahead of
  // him afterwards.
  if (talks) play.timers.restart('dottoressa');
  // Her back is to the drip, unless somebody talks to her.
  const listens = talks || !isWriting(play) ? WATCHES : WRITES;
  DOTTORESSA.set({ animation: isSpeaking(play, 'doctor') ? TALKS : listens, mirrored: !talks });
  // True from 3.1 to 3.5 seconds of the round. The picture and the sound take the warning from
  // this one value, so they cannot drift apart.
  const missesBeat = !talks && timeInRound(play) >= WATCHING - WARNING && !isWriting(play);
  HEART.set({ animation: missesBeat ? 2 : 0 });
  if (missesBeat) play.sound.pause(HEARTBEAT);
  else play.sound.playIfSilent(HEARTBEAT, { loop: true });
}

function drawPoison(play: Chapter2): void {
  // The missed beat still counts as watching: who reaches for the drip at 3.2 is caught, and at
  // 3.5 he gets away with it.
  if (!isWriting(play)) {
    const { dripCaught1, dripCaught2, dripCaught3 } = LINES;
    // The counter picks the line and then rises: 0 and 1 give the first two, and from 2 on the
    // list has no entry, so dripCaught3 stays. A count above 0 also makes lookAtDrip give the
    // hint.
    callOut(play, 'doctor', [dripCaught1, dripCaught2][play.COLTOALLAFLEBO++] ?? dripCaught3);
    // Fair is fair: he has seen how she caught him.
    thinkOnce(play, LINES.dripHint);
    return;
  }
  // The full syringe replaces the empty one, and the flag outlasts both: it answers later looks at
  // the drip and decides in leave about the patient.
  play.VELENOPRESO = 1;
  loseItem(play, 'ITEMSIRINGA');
  takeItem(play, 'ITEMVELENO', '');
  play.sound.play('0SIRINGA.mp3');
  say(play, LINES.dripDrawn);
}

function lookAtDrip(play: Chapter2): void {
  if (play.VELENOPRESO === 1) say(play, LINES.dripDone);
  else if (!carries(play, 'ITEMSIRINGA')) say(play, LINES.dripLook);
  else say(play, play.COLTOALLAFLEBO > 0 ? LINES.dripHint : LINES.dripSyringe);
}

function lookAtPatient(play: Chapter2): void {
  if (patientIsDead(play)) say(play, LINES.patientZeroDead);
  else say(play, inTurn(play, LINES.patientZero1, LINES.patientZero2));
}

/**
 * The second look may be a bare line or a line with an action, as at LETTO1, where he turns his
 * eyes towards the clock.
 */
const bed = (on: 'LETTO1' | 'LETTO3' | 'LETTO4', first: Line, second: Turn<Chapter2>): Hotspot<Chapter2> => ({
  on,
  name: LINES.nameBed,
  act: examine([first, second]),
});

/**
 * The flag itself serves as the number of the animation, 0 alive and 1 dead. For the doctor and
 * the monitor it is a start, because doctorRules sets their looks while the patient lives.
 */
const afterDeath = (play: Chapter2) => ({ animation: play.PAZIENTEMORTO });

export const WARDS: Room<Chapter2> = {
  things: [
    at('FONDOCORSIE', 0, 0),
    at('OSPEDALESXINT', 0, 0, { z: 1 }),
    at('HEART', 40, 250, { z: 1, starts: afterDeath }),
    at('DOTTORESSA', 130, 310, { z: 2, mirrored: true, starts: afterDeath }),
    at('LETTO2', 310, 400, { z: 2, look: afterDeath }),
    at('FLEBO', 490, 280, { z: 3, look: afterDeath }),
    at('LETTO4', 595, 400, { z: 2 }),
    at('LETTO3', 760, 400, { z: 2 }),
    at('LETTO1', 925, 400, { z: 2 }),
    at('OROLOGIOCORSIE', 1100, 170, { z: 1 }),
    at('TELECAMERA2', 1265, 150, { z: 1 }),
    at('PORTAOSPEDALE2', 1590, 250, { z: 1 }),
    at('EXIT', 1640, 190, { z: 1 }),
    at('PPCORSIE', 315, 420, { layer: 'PP' }),
    at('FRONTSTAND', 2430, 410, { layer: 'PP' }),
  ],
  hotspots: [
    {
      on: 'DOTTORESSA',
      name: LINES.nameWardDoctor,
      act: talkToDoctor,
      use: { ITEMMANOV: talkToDoctor, ITEMRUDO: talkToDoctor, ITEMSIRINGA: examine(LINES.syringeForDoctor) },
    },
    {
      on: 'LETTO2',
      name: LINES.nameCreepyPlant,
      act: lookAtPatient,
      use: { ITEMSIRINGA: examine(LINES.syringeForPatient), ITEMVELENO: examine(LINES.poisonForPatient) },
    },
    { on: 'FLEBO', name: LINES.nameDrip, act: lookAtDrip, use: { ITEMSIRINGA: drawPoison } },
    bed('LETTO4', LINES.bed4Look, LINES.bed4Second),
    bed('LETTO3', LINES.bed3Look, LINES.drawersClosed),
    bed('LETTO1', LINES.bed1Look, [LINES.bed1Clock, glance(RIGHT)]),
    // On the far side of it: whoever speaks of the clock at the bed still stands at the bed.
    { on: 'OROLOGIOCORSIE', at: [1190, 470], name: LINES.nameClock, act: examine(LINES.wardClock) },
    { on: 'TELECAMERA2', within: 200, name: LINES.nameCamera, act: examineCamera },
    door('PORTAOSPEDALE2', LINES.nameExit, ['OSPEDALE', 'PORTACORSIE'], { within: 120, sound: undefined }),
  ],
  enter(play) {
    // The flag is set right after the test, so a second visit begins without the line.
    if (play.MOSTRAMANO === 0) say(play, LINES.showHand);
    play.MOSTRAMANO = 1;
  },
  rules: doctorRules,
  leave(play) {
    // Not at the drip itself: until he goes out, the patient lives and the doctor keeps to her
    // round.
    if (play.VELENOPRESO === 1) play.PAZIENTEMORTO = 1;
  },
};
