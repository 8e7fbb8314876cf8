import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import type { SoundName } from '../../content/sounds.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, inTurn, say, talk } from '../../framework/interface/text-boxes.ts';
import { LEFT, RIGHT } from '../../framework/play.ts';
import { hurtPlayer, pushPlayer } from '../../framework/player/energy.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { travel } from '../../framework/rooms/travel.ts';
import { DOOR_SOUND, examine } from '../../framework/story/answers.ts';
import { converse } from '../../framework/story/conversation.ts';
import { endChapter } from '../../framework/story/ending.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import { eyePlantRules, faceEyePlant, sprayEyePlant } from './eye-plant.ts';
import {
  checkFolders,
  guardExtinguisherWarning,
  guardRules,
  refuseAtHospitalDoor,
  talkToGuard,
} from './guard.ts';
import type { Chapter2 } from './memory.ts';

/** An avatar on the floor has his middle here. */
const MIDDLE = 470;

// The scanner and its display

const SCANNER = { from: 380, to: 520 };
/** Looks of the display. */
const READY = 1;
const ATTENTION = 2;
const ERROR = 3;
const GATE_OFF = 4;
const DISPLAY_SOUNDS: Record<number, SoundName> = {
  [READY]: 'BIBIN.wav',
  [ATTENTION]: '0ATTENTION.mp3',
  [ERROR]: '0ERROR.mp3',
};

/** It reacts to everybody, and stops nobody. */
function scannerRules(play: Chapter2): void {
  const [x] = play.avatar.middle;
  const isInside = x >= SCANNER.from && x <= SCANNER.to;
  const { SCAN, MONITORADV1 } = play.things;
  SCAN.set({ animation: isInside ? 1 : 0 });
  const beyond = play.GATESPENTO === 1 ? GATE_OFF : ERROR;
  const look = isInside ? ATTENTION : x < SCANNER.from ? READY : beyond;
  const display = MONITORADV1.first;
  if (!display || display.animation === look) return;
  const isFirst = display.animation === 0;
  display.animation = look;
  if (!isFirst && DISPLAY_SOUNDS[look]) play.sound.play(DISPLAY_SOUNDS[look], 2);
}

// The extinguisher

function lookAtExtinguisher(play: Chapter2): void {
  if (play.ESTINTOREPRESO === 1) say(play, LINES.emptyHolder);
  else if (play.guardPost !== 'hospital door') {
    const { extinguisherFireOnly, extinguisherStunIdea, extinguisherTry } = LINES;
    say(play, inTurn(play, extinguisherFireOnly, extinguisherStunIdea, [extinguisherTry, takeExtinguisher]));
  } else if (play.VISTOOCCHIO === 1) guardExtinguisherWarning(play);
  else if (play.VAIBACHECA === 1) say(play, LINES.extinguisherStudyPlant);
  else say(play, inTurn(play, LINES.extinguisherLook, LINES.extinguisherColour));
}

function takeExtinguisher(play: Chapter2): void {
  play.ESTINTOREPRESO = 1;
  strikePose(play, 'acts');
  takeItem(play, 'ITEMESTINTORE');
}

// Board, card reader and laser gate

function readBoard(play: Chapter2): void {
  strikePose(play, play.FOGLIOPRESO === 0 ? 'acts' : 'looksUp');
  if (play.FOGLIOPRESO === 0) {
    play.FOGLIOPRESO = 1;
    takeItem(play, 'ITEMFOGLI');
    say(play, LINES.boardTakeAd);
  } else if (play.GATESPENTO === 0) {
    play.sound.playIfSilent('0AGITATO.mp3', 2);
    say(play, inTurn(play, LINES.anxious1, LINES.anxious2, LINES.anxious3));
  } else {
    const { board1, board2, board3, board4, board5, board6 } = LINES;
    say(play, inTurn(play, board1, board2, board3, board4, board5, board6));
  }
}

const refuseCard = (play: Chapter2): void => play.sound.play('483598__vostane__wrong.mp3', 6);

function lookAtReader(play: Chapter2): void {
  if (gateIsLive(play)) refuseCard(play);
  say(play, gateIsLive(play) ? LINES.readerNoCard : LINES.readerDone);
}

function insertBlueCard(play: Chapter2): void {
  if (play.GATESPENTO === 1) {
    say(play, LINES.readerDone);
    return;
  }
  strikePose(play, 'acts');
  play.PASSOTESSERA++;
  if (play.PASSOTESSERA < 3) {
    play.things.LETTORE.set({ animation: 1 });
    refuseCard(play);
    if (play.PASSOTESSERA === 2) play.sound.play('0AGITATO.mp3', 2);
    say(play, play.PASSOTESSERA === 1 ? LINES.readerError403 : LINES.readerError503);
    return;
  }
  play.GATESPENTO = 1;
  play.things.LETTORE.set({ animation: 2 });
  play.sound.play('BIBIN.wav', 4);
  say(play, LINES.readerGranted);
}

/** Whoever touches the live beams gets a shock, from either side. */
const BEAMS = { from: 1925, to: 2095 };

function laserGateRules(play: Chapter2): void {
  if (play.GATESPENTO === 1) return;
  const [x] = play.avatar.middle;
  if (x >= BEAMS.from && x <= BEAMS.to) hurtPlayer(play);
  pushPlayer(play, -500);
}

// The doors

function enterHospital(play: Chapter2): void {
  if (!hasGreetedGuard(play)) refuseAtHospitalDoor(play);
  else if (play.guardPost === 'away' && play.OCCHIORED === 0) say(play, LINES.eyeFirst);
  else travel(play, 'OSPEDALE', 'PORTASERVIZI', { facing: LEFT, sound: DOOR_SOUND });
}

function enterRestrooms(play: Chapter2): void {
  if (play.guardPost === 'emergency exit') {
    travel(play, 'BAGNOV', 'PORTAWORKING', { facing: RIGHT, sound: DOOR_SOUND });
  } else say(play, inTurn(play, LINES.restroomLocked, LINES.restroomForced));
}

function useEmergencyExit(play: Chapter2): void {
  if (play.guardPost !== 'emergency exit') say(play, LINES.emergencyExit);
  else if (play.DIALRUDO === 2) travel(play, 'FUORI', 'PORTAWORKING2', { facing: RIGHT, sound: DOOR_SOUND });
  else if (mustExplainFolders(play)) checkFolders(play);
  else refuseToLeave(play);
}

function refuseToLeave(play: Chapter2): void {
  if (!hasSaid(play, LINES.guardSlamPlain)) {
    play.sound.play('266682__fembrow__door-close.mp3', 2);
    talk(play, 'guard', LINES.guardSlamPlain);
  } else talk(play, 'guard', inTurn(play, LINES.guardNobodyPasses, LINES.guardNoPermission));
}

function openElevator(play: Chapter2): void {
  loseItem(play, 'ITEMTESSERAROSSA');
  play.things.PORTALAB.set({ animation: 1 });
  play.sound.play('0ELEVATOR.mp3', 2);
  play.entersElevator = true;
  endChapter(play);
}

/** He walks into the lit cabin while the picture darkens. */
function walkIntoElevator(play: Chapter2): void {
  const cabin = play.things.PORTALAB.first;
  if (!play.entersElevator || !cabin) return;
  const gap = cabin.middle[0] - play.avatar.middle[0];
  if (Math.abs(gap) > 12) {
    play.DIREZIONE = gap < 0 ? LEFT : RIGHT;
    play.avatar.body?.press(gap < 0 ? 'left' : 'right');
  } else play.avatar.opacity = Math.max(0, play.avatar.opacity - 6);
}

const lookAtElevator = (play: Chapter2): void =>
  say(play, carries(play, 'ITEMTESSERAROSSA') ? LINES.elevatorTryCard : LINES.elevatorLocked);

const hasGreetedGuard = (play: Chapter2): boolean => play.DIALG === 4;

const mustExplainFolders = (play: Chapter2): boolean => carries(play, 'ITEMRUDO') && play.DIALRUDO === 0;

const keepPoison = examine(LINES.poisonKept);

const gateIsLive = (play: Chapter2): boolean => play.GATESPENTO === 0;
const eyeIsOpen = (play: Chapter2): boolean => play.OCCHIORED === 0;

export const CORRIDOR: Room<Chapter2> = {
  things: [
    at('FONDOWORKING', 0, 0),
    at('PIANTASPINE', 0, 100, { z: 1 }),
    at('RADICI', 270, 150, { z: 1 }),
    at('SCAN', 380, 210, { z: 4 }),
    at('MONITORADV1', 520, 160, { z: 1, width: 100, height: 90 }),
    at('INNOCENT', 500, 310, { z: 2 }),
    at('PORTAOSPEDALE', 645, 250, { z: 1 }),
    at('GUARDIA', 760, 310, { z: 4, starts: (play) => play.guardPost === 'hospital door' && {} }),
    at('GUARDIA', 2135, 310, { z: 4, starts: (play) => play.guardPost === 'emergency exit' && {} }),
    at('PIANOEVACUAZIONE', 950, 230, { z: 1 }),
    at('ESTINTORE', 1120, 400, { z: 1, look: (play) => ({ animation: play.ESTINTOREPRESO }) }),
    at('OCCHIO', 1380, 230, { z: 3, starts: (play) => ({ animation: play.OCCHIORED === 1 ? 6 : 0 }) }),
    at('OSTACOLO', 1380, -500, { width: 200, height: 1130, when: eyeIsOpen }),
    at('BACHECA', 1580, 170, { z: 1 }),
    at('ANNUNCIO', 1640, 290, { z: 2, look: (play) => ({ animation: play.FOGLIOPRESO }) }),
    at('LETTORE', 1770, 400, { z: 1, starts: (play) => ({ animation: play.GATESPENTO === 1 ? 2 : 0 }) }),
    at('SCOSSA', 2000, 310, {
      z: 4,
      look: (play) =>
        gateIsLive(play) ? { animation: 1, solid: 'wall' } : { animation: 0, solid: undefined },
    }),
    at('PORTABAGNOV', 2040, 250, { z: 1 }),
    at('PORTAFUORI', 2280, 250, { z: 1 }),
    at('INNOCENT2', 2445, 310, { z: 2 }),
    at('PORTALAB', 2600, 250, { z: 1 }),
    at('FRONTLEAVES', 125, 510, { layer: 'PP' }),
    at('FRONTVINE', 1500, -10, { layer: 'PP' }),
    at('FRONTSTAND', 3830, 410, { layer: 'PP' }),
  ],
  hotspots: [
    {
      on: 'PIANTASPINE',
      at: [150, MIDDLE],
      name: LINES.namePlant,
      act: (play) =>
        say(
          play,
          carries(play, 'ITEMRUDO')
            ? LINES.foldersEvidence
            : inTurn(play, LINES.wayBackRefused, LINES.thornPlant),
        ),
      use: { ITEMVELENO: keepPoison, ITEMRUDO: examine(LINES.foldersEvidence) },
    },
    {
      on: 'RADICI',
      name: LINES.nameRoots,
      act: examine(LINES.roots),
      use: { ITEMVELENO: keepPoison },
    },
    { on: 'SCAN', name: LINES.nameScanner, act: examine([LINES.scanner1, LINES.scanner2]) },
    {
      on: 'INNOCENT',
      name: LINES.namePerson,
      act: (play) =>
        converse(play, [
          ['bystander', LINES.innocentPlea],
          ['tolvan', LINES.innocentAnswer],
        ]),
    },
    { on: 'PORTAOSPEDALE', within: 75, name: LINES.nameHospital, act: enterHospital, isWay: true },
    { on: 'GUARDIA', when: (play) => !hasGreetedGuard(play), name: LINES.nameGuard, act: talkToGuard },
    {
      on: 'GUARDIA',
      // On the side of the emergency exit: nobody minds papers in the restrooms.
      at: [2305, MIDDLE],
      when: mustExplainFolders,
      name: LINES.nameGuard,
      act: checkFolders,
      use: { ITEMRUDO: checkFolders },
    },
    {
      on: 'GUARDIA',
      when: hasGreetedGuard,
      // He has nothing more to say: the doors beside him come first.
      last: true,
      name: LINES.nameGuard,
      act: talkToGuard,
      use: {
        ITEMTESSERABLU: examine(LINES.cardForGuard),
        ITEMMANOV: examine(LINES.handForGuard),
      },
    },
    {
      on: 'PIANOEVACUAZIONE',
      name: LINES.nameEvacuationMap,
      act: examine(LINES.evacuationPlan),
    },
    { on: 'ESTINTORE', name: LINES.nameExtinguisher, act: lookAtExtinguisher },
    {
      on: 'OCCHIO',
      at: [1290, MIDDLE],
      when: eyeIsOpen,
      name: LINES.nameEyePlant,
      act: faceEyePlant,
      use: { ITEMESTINTORE: sprayEyePlant },
    },
    {
      on: 'OCCHIO',
      at: [1480, MIDDLE],
      when: (play) => !eyeIsOpen(play),
      name: LINES.nameEyePlant,
      act: faceEyePlant,
      use: { ITEMVELENO: keepPoison },
    },
    {
      on: 'BACHECA',
      name: LINES.nameBoard,
      act: readBoard,
      use: { ITEMFOGLI: examine(LINES.adBackOnBoard), ITEMTESSERABLU: examine(LINES.cardForBoard) },
    },
    {
      on: 'LETTORE',
      name: LINES.nameCardReader,
      act: lookAtReader,
      use: { ITEMTESSERABLU: insertBlueCard, ITEMTESSERAROSSA: examine(LINES.readerRedCard) },
    },
    {
      on: 'SCOSSA',
      at: [1905, MIDDLE],
      when: gateIsLive,
      name: LINES.nameLaserGate,
      act: (play) => say(play, play.ESCIGUARDIA === 1 ? LINES.blueCardNeeded : LINES.zirevuGate),
      use: { ITEMESTINTORE: examine(LINES.foamForGate) },
    },
    {
      on: 'PORTABAGNOV',
      within: 65,
      name: LINES.nameToiletDoor,
      isWay: true,
      act: enterRestrooms,
    },
    { on: 'PORTAFUORI', within: 65, name: LINES.nameEmergencyExit, act: useEmergencyExit, isWay: true },
    {
      on: 'INNOCENT2',
      name: LINES.namePerson,
      act: (play) =>
        converse(play, [
          ['secondBystander', LINES.innocent2Denial],
          ['tolvan', LINES.innocent2Answer],
        ]),
    },
    {
      on: 'PORTALAB',
      name: LINES.nameElevator,
      act: lookAtElevator,
      use: {
        ITEMTESSERABLU: examine(LINES.elevatorWrongColour),
        ITEMTESSERAROSSA: openElevator,
        ITEMPDPORCO: examine(LINES.crowbarElevator),
      },
    },
  ],
  hurts: (play) => play.GATESPENTO === 0,
  rules(play) {
    scannerRules(play);
    guardRules(play);
    eyePlantRules(play);
    laserGateRules(play);
    walkIntoElevator(play);
  },
};
