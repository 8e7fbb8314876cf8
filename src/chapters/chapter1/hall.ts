/*
 * Runs the entrance hall: the ticket machine, the reception and the ways out. The story moves
 * through flags on `play`: a ticket leads to registration, the surveyed machine to a report, the
 * report to an errand with the vending key, and the tea and the key brought back to the goodbye.
 * Clicks and items used on the receptionist choose their talk from these flags, and callbacks tied
 * to single lines move the flags on. The same flags decide what is seen in the room and whether he
 * may leave it.
 */
import { CHAPTER1 as LINES } from '../../content/chapter1.ts';
import type { Line } from '../../content/line.ts';
import type { Setting } from '../../engine/thing.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, isSpeaking, say, talk, think } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { type Call, callOut, door, examine, examineCamera } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { converse, exchange } from '../../framework/story/conversation.ts';
import { endChapter } from '../../framework/story/ending.ts';
import { at, type Room, type SpokenLine } from '../../framework/story/facts.ts';
import { lampsAt } from './light.ts';
import { type Chapter1, Drain, floorIsWet, keyLiesOnDesk, leakIsCaught, ticketHangs } from './memory.ts';

/**
 * Loops under her longer talks: `chat` starts it, and `acceptErrand` or the room's `rules` ends
 * it.
 */
const MURMUR = '0MISS.mp3';
/** Announces the clown. */
const MARCH = '0CLOWNMUSIC.mp3';
/** The corridors have the same name: only the signs over them tell which is which. */
const UNDER_SIGN = 275;

// The ticket machine

function useTicketMachine(play: Chapter1): void {
  // This test has to come first: FUTURE stays at 2 after he has taken the ticket, so without it he
  // could take another.
  if (play.OKKTICK === 1) say(play, LINES.ticketEnough);
  else if (play.PROCEDITICKET === 0) say(play, LINES.ticketMenu);
  else if (play.FUTURE === 1) say(play, LINES.ticketPrinting);
  else if (play.FUTURE === 2) {
    play.OKKTICK = 1;
    takeItem(play, 'ITEMTICKET');
  } else {
    say(play, LINES.ticketChoice);
    play.FUTURE = 1;
    // The chapter's `story` turns FUTURE from 1 to 2 when this timer reaches 6 seconds. It has to
    // start afresh here, or an old reading could finish the ticket at once.
    play.timers.restart('future');
    play.game.device.vibration = 500;
  }
}

// Duv Dazura at the reception

/** She murmurs along while a conversation runs. */
function chat(play: Chapter1, lines: readonly SpokenLine[]): void {
  play.sound.playIfSilent(MURMUR, { loop: true });
  converse(play, lines);
}

/**
 * The tests follow the order of the story, and the first that fits wins, so each may count on the
 * steps above it being done. The clown comes first because his talk replaces all the others.
 */
function talkToReceptionist(play: Chapter1): void {
  if (play.INCOGNITO === 1) talkAsClown(play);
  else if (play.ACCETTAZIONEFATTA === 0) askForRegistration(play);
  else if (play.DISTRAGGIUSTATO === 0) talk(play, 'duv', LINES.registered);
  else if (play.AGGIUSTATO === 0) reportRepair(play);
  else if (floorIsWet(play)) askForRest(play);
  else sayGoodbye(play);
}

/**
 * The full greeting runs until his line greeting4 has set PROCEDITICKET to 1, which also unlocks
 * the ticket machine. After that the last two lines are enough as a reminder.
 */
function askForRegistration(play: Chapter1): void {
  // Her answer belongs to the talk: nobody walks off with his question still open.
  const wayToTicket: readonly SpokenLine[] = [
    ['tolvan', LINES.greeting4, () => (play.PROCEDITICKET = 1)],
    ['duv', LINES.greeting5],
  ];
  // Asked before FUTURE, which is still 2 when the ticket is already in his pocket.
  if (carries(play, 'ITEMTICKET')) talk(play, 'duv', LINES.askForTicket);
  else if (play.FUTURE === 2) talk(play, 'duv', LINES.ticketWaits);
  else if (play.PROCEDITICKET === 1) exchange(play, wayToTicket);
  else
    chat(play, [
      ['duv', LINES.greeting1],
      ['tolvan', LINES.greeting2],
      ['duv', LINES.greeting3],
      ...wayToTicket,
    ]);
}

const DESK = 1380;
/** Looks of `MISS`: she types, or she has turned to him, on the one side or the other. */
const TYPES = 0;
const TURNED_LEFT = 1;
const TURNED_RIGHT = 2;

/** She looks at him while they talk; her mouth only moves when it is her turn. */
function lookOfDuv(play: Chapter1): Setting {
  if (play.VARDIALOGO === 0) return { animation: TYPES };
  // The place is compared with the desk at 1380: with his middle at 1379 she turns left, at 1380
  // she turns right.
  const animation = play.avatar.middle[0] < DESK ? TURNED_LEFT : TURNED_RIGHT;
  return { animation, frame: isSpeaking(play, 'duv') ? undefined : 0 };
}

/**
 * ACCETTAZIONEFATTA is what `duvStopsHim` waits for, so handing over the ticket also opens the
 * corridor.
 */
function handOverTicket(play: Chapter1): void {
  strikePose(play, 'acts');
  loseItem(play, 'ITEMTICKET');
  play.ACCETTAZIONEFATTA = 1;
  talk(play, 'duv', LINES.registered);
}

/**
 * AGGIUSTATO climbs with the lines: 1 for the report, 2 for her request, 3 when he accepts.
 * Anything above 0 already makes the broken machine in the break room answer that the parts are
 * ordered.
 */
function reportRepair(play: Chapter1): void {
  chat(play, [
    ['tolvan', LINES.repairReport, () => (play.AGGIUSTATO = 1)],
    ['duv', LINES.teaRequest, () => (play.AGGIUSTATO = 2)],
    ['tolvan', LINES.acceptErrand, () => acceptErrand(play)],
  ]);
}

/**
 * Leaves the state that the checkpoint at 25 restores, with AGGIUSTATO at 3 and ITEMCHIAVETTA in
 * his pocket. Whoever changes the one has to change the other.
 */
function acceptErrand(play: Chapter1): void {
  play.AGGIUSTATO = 3;
  takeItem(play, 'ITEMCHIAVETTA');
  strikePose(play, 'acts');
  play.sound.stop(MURMUR);
  checkpoint(play, 25);
}

/**
 * The flag is set before `endErrand`, which reads it to see whether anything is still missing.
 */
function handOverTea(play: Chapter1): void {
  loseItem(play, 'ITEMTE');
  play.TECONSEGNATO = 1;
  endErrand(play);
}

/** Without the key there is no tea, so she takes it only with the tea or after it. */
function handOverKey(play: Chapter1): void {
  if (play.TECONSEGNATO === 0 && !carries(play, 'ITEMTE')) talk(play, 'duv', LINES.keyTooSoon);
  else {
    loseItem(play, 'ITEMCHIAVETTA');
    play.CHIAVETTARICONSEGNATA = 1;
    endErrand(play);
  }
}

/**
 * Works for either order. Tea first gives TECONSEGNATO 1 and CHIAVETTARICONSEGNATA 0, so she asks
 * for the key; when the key follows, both are 1 and she says goodbye.
 */
function endErrand(play: Chapter1): void {
  strikePose(play, 'acts');
  if (play.TECONSEGNATO === 1 && play.CHIAVETTARICONSEGNATA === 1) {
    play.BAGNISBLOCCATI = 2;
    sayGoodbye(play);
  } else askForRest(play);
}

/** What she has back already she does not ask for. */
function askForRest(play: Chapter1): void {
  // Expects at least one thing to be missing, because with both flags at 1 it would still ask for
  // the key. With both at 0 she repeats the whole errand.
  if (play.TECONSEGNATO === 1) talk(play, 'duv', LINES.keyMissing);
  else talk(play, 'duv', play.CHIAVETTARICONSEGNATA === 1 ? LINES.teaMissing : LINES.errandReminder);
}

function sayGoodbye(play: Chapter1): void {
  const speak = hasSaid(play, LINES.goodbyeTolvan) ? exchange : converse;
  // The reason for staying is looked up when his line comes, not when the talk is put together.
  speak(play, [
    ['duv', LINES.goodbyeDuv, () => play.sound.playIfSilent('0BYE.mp3')],
    ['tolvan', LINES.goodbyeTolvan, () => think(play, whyHeStays(play))],
  ]);
}

function talkAsClown(play: Chapter1): void {
  const laughs: SpokenLine = ['tolvan', LINES.clown4, () => play.sound.playIfSilent('0CLOWNLAUGHT.mp3')];
  const end = () => think(play, LINES.redSign);
  // From the second time on, the talk is cut down to her last answer and his laugh, without the
  // thought of the red sign.
  if (play.DIALCLOWN === 1) exchange(play, [['duv', LINES.clown5], laughs]);
  else
    converse(play, [['duv', LINES.clown1], ['tolvan', LINES.clown2], ['duv', LINES.clown3], laughs], { end });
  // Set after the test above, so that the first talk still runs in full. From now on the way to
  // the work area ends the chapter.
  play.DIALCLOWN = 1;
}

// The front door and the two passages

/** What keeps him from going home is what he will do next. */
function whyHeStays(play: Chapter1): Line {
  // Goes from the latest stage back to the earliest, since older flags stay set. With ULTIMAFASE 1
  // and ADDETTAVIA 1, for example, he thinks of noSleepAtHome and the tests below no longer count.
  if (play.INCOGNITO === 1) return LINES.streetAsClown;
  if (play.ULTIMAFASE > 0) return LINES.noSleepAtHome;
  if (floorIsWet(play)) return LINES.streetDoor;
  if (play.ADDETTAVIA === 0) return LINES.washHands;
  if (play.ANIMGRIGLIA === Drain.empty) return LINES.keysInPocket;
  return leakIsCaught(play) ? LINES.stuckGrate : LINES.drippingPipe;
}

/**
 * The sound plays as soon as this is called, so call it only when the line will really be spoken.
 */
function duvCalls(play: Chapter1, line: Line): Call {
  play.sound.playIfSilent('0HEY.mp3');
  return ['duv', line];
}

/** Nobody passes unregistered; and whoever has brought one of two things does not go before she has both. */
function duvStopsHim(play: Chapter1): Call | undefined {
  if (play.ACCETTAZIONEFATTA === 0) return duvCalls(play, LINES.comeBack);
  // The flags differ when exactly one thing is back: 1 and 0 stop him, while 0 and 0 (nothing
  // brought yet) or 1 and 1 (all done) let him pass.
  const hasOneOfTwo = play.TECONSEGNATO !== play.CHIAVETTARICONSEGNATA;
  return hasOneOfTwo ? duvCalls(play, LINES.bringKeyAndTea) : undefined;
}

function goToWorkArea(play: Chapter1): void {
  // As a clown who has not yet talked to her he is called to the desk; in his own clothes he is
  // warned off.
  const warning = play.INCOGNITO === 1 ? LINES.doctorAtDesk : LINES.employeeAreaWarning;
  if (play.DIALCLOWN === 1) endChapter(play);
  else callOut(play, ...duvCalls(play, warning));
}

/**
 * Each hotspot's `on` names a thing placed in `things`. The ticket and the key lying on the desk
 * are things without a hotspot of their own, so the machine and the receptionist answer for them.
 */
export const HALL: Room<Chapter1> = {
  things: [
    at('FONDOHALL', 0, 0),
    at('SCRITTA', 265, 150, { z: 1 }),
    at('MONITORADV1', 800, 160, { z: 1 }),
    at('CAMERAC1', 1845, 150, { z: 1 }),
    at('SERVICESAREA', 2130, 150, { z: 1 }),
    at('WORKAREA', 2330, 150, { z: 1 }),
    at('PIANTAVASO', 130, 400, { z: 2 }),
    at('TICKET', 480, 330, { z: 2, look: (play) => ({ animation: play.FUTURE === 1 ? 1 : 0 }) }),
    at('BIGLIETTO', 512, 402, { z: 3, when: ticketHangs }),
    at('ACQUARIO', 625, 350, { z: 2 }),
    at('MISS', 1230, 300, { z: 2, look: lookOfDuv }),
    at('CHIAVETTA', 1330, 400, { z: 3, when: keyLiesOnDesk }),
    at('TEPERTERRA', 1260, 500, { z: 3, when: (play) => play.INCOGNITO === 1 }),
    ...lampsAt(2560),
    at('FRONTLEAVES', 130, 480, { layer: 'PP' }),
    at('FRONTVINE', 2080, -24, { layer: 'PP' }),
    at('FRONTLEAVES', 3300, 470, { layer: 'PP', mirrored: true }),
  ],
  hotspots: [
    {
      on: 'FONDOHALL',
      at: [90, 470],
      name: LINES.nameFrontDoor,
      act: examine((play) => [whyHeStays(play), LINES.stillInside]),
      use: { ITEMCHIAVE: examine(whyHeStays), ITEMTESSERABLU: examine(whyHeStays) },
    },
    {
      on: 'PIANTAVASO',
      name: LINES.namePottedPlant,
      act: examine(LINES.plant),
      use: { ITEMTE: examine(LINES.teaForPlant), ITEMBIDONE: examine(LINES.emptyBucket) },
    },
    { on: 'SCRITTA', name: LINES.nameSign, act: examine(LINES.companyName) },
    {
      on: 'TICKET',
      // While the ticket hangs there, a click takes it, so the name tells of the ticket and not of
      // the machine.
      name: (play) => (ticketHangs(play) ? LINES.nameTicket : LINES.nameTicketMachine),
      act: useTicketMachine,
      use: { ITEMTICKET: examine(LINES.ticketEnough) },
    },
    {
      on: 'ACQUARIO',
      name: LINES.nameAquarium,
      act: examine([[LINES.aquarium, (play) => play.sound.play('0ACQUARIO.mp3')]]),
      use: { ITEMBIDONE: examine(LINES.emptyBucket) },
    },
    {
      on: 'MONITORADV1',
      name: LINES.nameScreen,
      act: examine(LINES.monitor, { pose: 'acts', sound: '0ZEPHYR.mp3' }),
    },
    {
      on: 'MISS',
      within: 280,
      // Follows the same test that shows CHIAVETTA on the desk, so name and picture change
      // together.
      name: (play) => (keyLiesOnDesk(play) ? LINES.nameVendingKey : LINES.nameReceptionist),
      act: talkToReceptionist,
      use: {
        ITEMTICKET: handOverTicket,
        ITEMTE: handOverTea,
        ITEMCHIAVETTA: handOverKey,
        ITEMCHIAVE: examine(LINES.keysAtDesk),
        ITEMTESSERABLU: examine(LINES.hideCard),
      },
    },
    { on: 'CAMERAC1', within: 240, name: LINES.nameCamera, act: examineCamera },
    door('SERVICESAREA', LINES.nameCorridor, ['SERVIZI', 'HALL'], {
      top: UNDER_SIGN,
      sound: undefined,
      shut: duvStopsHim,
    }),
    { on: 'WORKAREA', top: UNDER_SIGN, name: LINES.nameCorridor, act: goToWorkArea, isWay: true },
  ],
  enter(play) {
    if (play.INCOGNITO === 1) play.sound.play(MARCH);
  },
  rules(play) {
    // The lobby's own tune waits until the clown has had his entrance.
    play.sound.pause('music', play.sound.isPlaying(MARCH));
    // `chat` starts the murmur but does not end it; without this it would go on after the talk.
    if (play.VARDIALOGO === 0) play.sound.loopWhile(false, MURMUR);
  },
  // Other rooms have music of their own.
  leave: (play) => play.sound.stop(MARCH),
};
