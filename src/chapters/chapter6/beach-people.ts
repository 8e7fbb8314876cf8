/*
 * Decides what the people and spots on the beach answer when he presses them or uses an item on
 * them. `PEOPLE` ties each one to a press handler and, for some, to handlers for single items, and
 * both often lead into the same function. These functions choose a conversation from the chapter's
 * flags, the time of day and what he carries. Some flags change at once, others only in a callback
 * attached to a spoken line, so the order of lines matters too. `askForKid` stands outside the
 * table and is exported for a caller of its own.
 */
import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import type { Line } from '../../content/line.ts';
import type { Speaker } from '../../content/speakers.ts';
import type { ThingName } from '../../content/things.ts';
import { carries, loseItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, say, secondsToRead, talk, think } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { travel } from '../../framework/rooms/travel.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { converse } from '../../framework/story/conversation.ts';
import type { Hotspot, SpokenLine } from '../../framework/story/facts.ts';
import { busyFor } from '../../framework/story/moments.ts';
import type { Chapter6 } from './memory.ts';

// The girl

function talkToGirl(play: Chapter6): void {
  // Pressing her with the tube in the bar hands it over, just as using the tube on her does, with
  // one more line in front.
  if (play.isSearchOver) hearThanks(play);
  else if (carries(play, 'ITEMCREMA')) returnSunscreen(play, [['sunbather', LINES.girlSeesTube]]);
  else {
    // The search begins with the callback of his promise, not with the press.
    converse(play, [
      ['tolvan', LINES.greeting],
      ['sunbather', LINES.girlLost, () => play.sound.play('0GLISSANDO.mp3')],
      ['tolvan', LINES.girlPromise, () => (play.CERCACREMA = 1)],
    ]);
  }
}

function returnSunscreen(play: Chapter6, before: readonly SpokenLine[] = []): void {
  // Flag and bar are settled before the checkpoint, so by then the tube has already changed hands.
  play.CREMASOLARECONS = 1;
  loseItem(play, 'ITEMCREMA');
  strikePose(play, 'bends');
  checkpoint(play, 20);
  hearThanks(play, before);
}

/** She never tires of it. */
function hearThanks(play: Chapter6, before: readonly SpokenLine[] = []): void {
  converse(play, [
    ...before,
    ['sunbather', LINES.girlThanks, () => play.sound.playIfSilent('0WOW.mp3')],
    ['tolvan', LINES.girlModest],
  ]);
}

// The lifeguard

const apologise = (play: Chapter6): void => {
  play.sound.playIfSilent('0SORRY.mp3');
  play.sound.play('0GLISSANDO.mp3');
};

/**
 * The first match wins. By day, a tube still in the bar holds back the rake advice until the girl
 * has it.
 */
function talkToLifeguard(play: Chapter6): void {
  if (!play.isDay) strikePose(play, 'acts');
  else if (play.isSearchOver) {
    converse(play, [
      ['tolvan', LINES.shellsGreeting],
      ['lifeguard', LINES.buoyAdvice],
    ]);
  } else if (carries(play, 'ITEMCREMA')) say(play, LINES.tubeFirst);
  else if (play.mayTakeRake) {
    converse(play, [
      ['tolvan', LINES.kidWorry],
      ['lifeguard', LINES.rakeAdvice],
    ]);
  } else {
    converse(play, [
      ['tolvan', play.isSearching ? LINES.askSunscreen : LINES.greeting],
      ['lifeguard', LINES.lifeguardSorry, () => apologise(play)],
    ]);
  }
}

function returnBinoculars(play: Chapter6): void {
  // This is done before the talk starts, so the handover does not hang on any of its lines.
  play.BINCONSOKPRENDIRAST = 1;
  loseItem(play, 'ITEMBINOCOLO');
  strikePose(play, 'acts');
  converse(play, [
    ['tolvan', LINES.binocularsBack],
    ['lifeguard', LINES.kidStory],
    ['tolvan', LINES.kidWorry],
    ['lifeguard', LINES.rakeAdvice],
  ]);
}

/** The lifeguard kneels there beside the kid. */
export function askForKid(play: Chapter6): void {
  // Read now, because `learn` sets the flag to 1 before `end` runs; a later look would find no
  // news.
  const isNews = play.SAIDEGLISCOGLI === 0;
  const hum = () => play.sound.playIfSilent('0CAPPELLINOROSSO.mp3');
  const learn = (): void => {
    hum();
    play.SAIDEGLISCOGLI = 1;
    checkpoint(play, 40);
    if (isNews) play.sound.playIfSilent('0PROBLEMCHILD.mp3');
  };
  const end = (): void => {
    if (isNews && play.WATERGUNPRESO === 1) think(play, LINES.waterGunHope);
  };
  strikePose(play, 'bends');
  converse(
    play,
    [
      ['tolvan', LINES.hurtKid1, hum],
      ['lifeguard', LINES.hurtKid2, learn],
      ['kid', LINES.hurtKid3, hum],
    ],
    { end },
  );
}

// The sailor and his boat, at dusk

function talkToSailor(play: Chapter6): void {
  // The compass goes first, then the short repeat. Only the first talk about the map brings in the
  // parrot.
  if (carries(play, 'ITEMBUSSOLA')) handOverCompass(play, [['sailor', LINES.sailorWaits]]);
  else if (hasSaid(play, LINES.mapFound)) talk(play, 'sailor', LINES.mapFound);
  else {
    converse(play, [
      ['sailor', LINES.mapFound],
      ['parrot', LINES.settingSail, () => play.sound.playIfSilent('0PARROT.mp3')],
    ]);
  }
}

function handOverCompass(play: Chapter6, before: readonly SpokenLine[] = []): void {
  // Runs with the parrot's closing line. The journey waits for the time it takes to read that
  // line.
  const board = (): void => {
    play.SALPA = 1;
    loseItem(play, 'ITEMBUSSOLA');
    loseItem(play, 'ITEMBOTTIGLIA');
    play.sound.playIfSilent('0PARROT.mp3');
    busyFor(play, secondsToRead(play, LINES.settingSail), () => travel(play, 'MEDUSACITY', 400));
  };
  converse(play, [...before, ['sailor', LINES.allAboard], ['parrot', LINES.settingSail, board]]);
}

/**
 * Shared by the boat and the sailor. The bottle acts like a press on the sailor, so with the
 * compass in the bar it also sets sail.
 */
const FOR_SAILOR: Hotspot<Chapter6>['use'] = {
  ITEMBUSSOLA: (play) => handOverCompass(play),
  ITEMBOTTIGLIA: talkToSailor,
};

// The others

/** He greets them, or asks for the sunscreen; once it has turned up they have the word. */
function approach(play: Chapter6, speaker: Speaker, before: Line, meanwhile = before, after = before): void {
  // `hasTurnedUp` outranks a running search. A speaker given only `before`, like the kid, answers
  // the same in all three cases.
  const { isSearching } = play;
  if (play.hasTurnedUp) talk(play, speaker, after);
  else {
    converse(play, [
      ['tolvan', isSearching ? LINES.askSunscreen : LINES.greeting],
      [speaker, isSearching ? meanwhile : before],
    ]);
  }
}

const bather = (on: ThingName, speaker: Speaker, before: Line, atPearl: Line): Hotspot<Chapter6> => ({
  on,
  name: LINES.nameBeachGoer,
  // Bathers differ only in their first answer and in what they say to the pearl.
  act: (play) => approach(play, speaker, before, LINES.notSeen, LINES.silent),
  use: { ITEMOSTRICA: (play) => talk(play, speaker, atPearl) },
});

function talkToKid(play: Chapter6): void {
  if (play.isDay) approach(play, 'kid', LINES.kidRebuff);
  else strikePose(play, 'bends');
}

export const PEOPLE: readonly Hotspot<Chapter6>[] = [
  {
    on: 'RAGAZZA',
    name: LINES.nameGirl,
    act: talkToGirl,
    use: { ITEMCREMA: (play) => returnSunscreen(play) },
  },
  bather('BAGNANTE1', 'womanOnBeach', LINES.enjoySun, LINES.pearlSunHat),
  bather('BAGNANTE3', 'secondWomanOnBeach', LINES.startled, LINES.pearlNewspaper),
  {
    on: 'BAGNANTE4',
    name: LINES.nameBeachGoer,
    act: (play) =>
      converse(play, [
        ['tolvan', LINES.sunsetToo],
        ['silentMan', LINES.silent],
      ]),
  },
  {
    on: 'COCONUTTREE',
    within: 200,
    // One spot serves day and night: the name and `isMute` hang on the same test, so the hammock
    // is mute.
    name: (play) => (play.isDay ? LINES.nameLifeguard : LINES.nameHammock),
    isMute: (play) => !play.isDay,
    act: talkToLifeguard,
    use: { ITEMBINOCOLO: returnBinoculars, ITEMCREMA: talkToLifeguard },
  },
  {
    on: 'CASTELLO',
    within: 120,
    name: (play) => (play.isDay ? LINES.nameKid : LINES.nameSandcastle),
    isMute: (play) => !play.isDay,
    act: talkToKid,
  },
  {
    on: 'BARCHETTA2',
    within: 120,
    name: LINES.nameBoat,
    // Without the compass a press gets only a remark about the boat.
    act: (play) => (carries(play, 'ITEMBUSSOLA') ? talkToSailor(play) : say(play, LINES.boat)),
    use: FOR_SAILOR,
  },
  {
    on: 'MARINAIO',
    name: LINES.nameSailor,
    act: talkToSailor,
    use: FOR_SAILOR,
  },
];
