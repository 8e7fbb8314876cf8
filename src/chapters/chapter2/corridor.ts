/*
 * Runs the corridor from which doors lead to the chapter's other rooms. What he may do here hangs
 * on a few shared facts: the guard's post, whether the eye is open, whether the gate is live, and
 * what he carries. Actions on the hotspots change these facts, while looks, conditions and the
 * room's rules read them afresh. Several things have two hotspots with opposite conditions, so
 * that one gives way to the other as the story moves on.
 */
import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import type { Line } from '../../content/line.ts';
import type { SoundName } from '../../content/sounds.ts';
import type { ThingName } from '../../content/things.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, inTurn, say } from '../../framework/interface/text-boxes.ts';
import { LEFT, RIGHT } from '../../framework/play.ts';
import { hurtPlayer, pushPlayer } from '../../framework/player/energy.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import { type Call, door, examine, glance } from '../../framework/story/answers.ts';
import { converse } from '../../framework/story/conversation.ts';
import { endChapter } from '../../framework/story/ending.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { eyePlantRules, faceEyePlant, sprayEyePlant } from './eye-plant.ts';
import {
  checkFolders,
  guardExtinguisherWarning,
  guardRules,
  refuseAtHospitalDoor,
  talkToGuard,
} from './guard.ts';
import { type Chapter2, eyeIsOpen, gateIsLive, hasGreetedGuard, isOnTrial } from './memory.ts';

/** An avatar on the floor has his middle here. */
const MIDDLE = 470;

// The scanner and its display

const SCANNER = { from: 380, to: 520 };
/** Looks of the display. */
const READY = 1;
const ATTENTION = 2;
const ERROR = 3;
const GATE_OFF = 4;
/**
 * GATE_OFF has no entry, so the display changes to it in silence, and scannerRules has to check
 * for a sound before it plays one.
 */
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
  const beyond = gateIsLive(play) ? ERROR : GATE_OFF;
  // Both edges count as inside. With x at 300 the display is READY, at 380 or 520 it shows
  // ATTENTION, and at 600 it shows ERROR while the gate is live and GATE_OFF afterwards.
  const look = isInside ? ATTENTION : x < SCANNER.from ? READY : beyond;
  const display = MONITORADV1.first;
  // Stopping at an unchanged look keeps the sound to one for each change; otherwise it would start
  // again at every run.
  if (!display || display.animation === look) return;
  // Whoever comes through a door behind it has not passed it.
  const isPassed = display.animation !== 0 || look === READY;
  // The old look is overwritten here, so isPassed must be worked out before. No look chosen above
  // is 0, so 0 means that the display has not reacted yet.
  display.animation = look;
  if (isPassed && DISPLAY_SOUNDS[look]) play.sound.play(DISPLAY_SOUNDS[look]);
}

// The extinguisher

function lookAtExtinguisher(play: Chapter2): void {
  // The first case that fits wins: an empty holder comes before the guard, and the guard's warning
  // before the trial.
  if (play.ESTINTOREPRESO === 1) say(play, LINES.emptyHolder);
  else if (play.guardPost !== 'hospital door') {
    // Taking it hangs on the last of three lines given in turn, so he has to look more than once
    // before he gets it.
    const { extinguisherFireOnly, extinguisherStunIdea, extinguisherTry } = LINES;
    say(play, inTurn(play, extinguisherFireOnly, extinguisherStunIdea, [extinguisherTry, takeExtinguisher]));
  } else if (play.VISTOOCCHIO === 1) guardExtinguisherWarning(play);
  else if (isOnTrial(play)) say(play, LINES.extinguisherStudyPlant);
  else say(play, inTurn(play, LINES.extinguisherLook, LINES.extinguisherColour));
}

/**
 * The flag is also the animation of the holder, so it must stay 0 or 1.
 */
function takeExtinguisher(play: Chapter2): void {
  play.ESTINTOREPRESO = 1;
  takeItem(play, 'ITEMESTINTORE');
}

// Board, card reader and laser gate

function takeAd(play: Chapter2): void {
  // The flag does three things: it changes the picture of the ad, it turns later looks at the
  // board over to readBoard, and it keeps the ad from being taken twice.
  play.FOGLIOPRESO = 1;
  takeItem(play, 'ITEMFOGLI');
  say(play, LINES.boardTakeAd);
}

const gasp = (play: Chapter2): void => play.sound.playIfSilent('0AGITATO.mp3');

function readBoard(play: Chapter2): void {
  const { anxious1, anxious2, anxious3, board1, board2, board3, board4, board5, board6 } = LINES;
  if (gateIsLive(play)) {
    say(play, inTurn(play, [anxious1, gasp], anxious2, [anxious3, gasp]));
  } else say(play, inTurn(play, board1, [board2, glance(LEFT)], board3, board4, board5, board6));
}

const refuseCard = (play: Chapter2): void => play.sound.play('483598__vostane__wrong.mp3');

function lookAtReader(play: Chapter2): void {
  if (gateIsLive(play)) refuseCard(play);
  say(play, gateIsLive(play) ? LINES.readerNoCard : LINES.readerDone);
}

/** The third try opens the gate. */
function insertBlueCard(play: Chapter2): void {
  // The try is counted before it is tested. The first gives error 403, the second error 503 with
  // one more sound, and the third returns early, so that no refusal is heard with the green light.
  play.PASSOTESSERA++;
  if (play.PASSOTESSERA === 3) {
    play.GATESPENTO = 1;
    play.sound.play('BIBIN.wav');
    say(play, LINES.readerGranted);
    return;
  }
  refuseCard(play);
  if (play.PASSOTESSERA === 2) play.sound.play('0AGITATO.mp3');
  say(play, play.PASSOTESSERA === 1 ? LINES.readerError403 : LINES.readerError503);
}

/** Waits, shows an error, or a green light. */
const readerLook = (play: Chapter2) => ({
  animation: gateIsLive(play) ? Math.min(play.PASSOTESSERA, 1) : 2,
});

/** Whoever comes so near the live beams gets a shock, from either side, and in a jump from farther away. */
const BEAMS = { at: 2010, reach: 80, jumpReach: 140 };

function laserGateRules(play: Chapter2): void {
  if (!gateIsLive(play)) return;
  // At 100 px from the beams he is out of reach on the floor (80) but within it in a jump (140).
  // The gate's hotspot has its place at 1905, which is 105 px away and so outside the reach on the
  // floor.
  const reach = play.avatar.body.onFloor ? BEAMS.reach : BEAMS.jumpReach;
  if (awayFrom(play, BEAMS.at) <= reach) hurtPlayer(play);
  pushPlayer(play, -500);
}

/** Whoever has felt the beams does not walk on into them, and is not left standing there. */
const beamsHoldOff = (play: Chapter2): boolean => gateIsLive(play) && play.TOLVANCOLPITO === 1;

// The doors

/** While the guard asks the doctor about him, the plant with the eye still watches. */
const eyeWatches = (play: Chapter2): boolean => play.guardPost === 'away' && eyeIsOpen(play);

/** The guard has the key, and stands beside them. */
const restroomsAreOpen = ({ guardPost }: Chapter2): boolean => guardPost === 'emergency exit';

const mayLeave = ({ DIALRUDO }: Chapter2): boolean => DIALRUDO === 2;
/**
 * This decides between two pairs of answers, at the emergency exit and at the guard beside it.
 * Once DIALRUDO is 2 he may carry the folders out.
 */
const mustExplainFolders = (play: Chapter2): boolean => carries(play, 'ITEMRUDO') && !mayLeave(play);

/**
 * Returns undefined when the door may open, and otherwise the words that keep him in. It also
 * plays the slam, so call it when the door is really tried and not merely to ask whether it is
 * shut.
 */
function whyStay(play: Chapter2): Line | Call | undefined {
  if (mayLeave(play)) return undefined;
  if (play.guardPost !== 'emergency exit') return LINES.emergencyExit;
  if (hasSaid(play, LINES.guardSlamPlain)) {
    return ['guard', inTurn(play, LINES.guardNobodyPasses, LINES.guardNoPermission)];
  }
  // Comes once: as soon as the guard has said the line below, hasSaid leads to the two refusals
  // above instead.
  play.sound.play('266682__fembrow__door-close.mp3');
  return ['guard', LINES.guardSlamPlain];
}

/**
 * entersElevator lights the cabin through its look and lets walkIntoElevator move him while the
 * chapter ends.
 */
function openElevator(play: Chapter2): void {
  loseItem(play, 'ITEMTESSERAROSSA');
  play.sound.play('0ELEVATOR.mp3');
  play.entersElevator = true;
  endChapter(play);
}

/** He walks into the lit cabin while the picture darkens. */
function walkIntoElevator(play: Chapter2): void {
  const cabin = play.things.PORTALAB.first;
  if (!play.entersElevator || !cabin) return;
  const gap = cabin.middle[0] - play.avatar.middle[0];
  // The margin of 12 px keeps him from turning to and fro around the middle of the cabin. With a
  // gap of 50 he faces and walks right, with -50 left. Inside the margin he fades by 6 at each
  // run, so from 255 he is gone after 43 runs.
  if (Math.abs(gap) > 12) {
    play.DIREZIONE = gap < 0 ? LEFT : RIGHT;
    play.avatar.body.press(gap < 0 ? 'left' : 'right');
  } else play.avatar.opacity = Math.max(0, play.avatar.opacity - 6);
}

/**
 * Looking never opens the elevator, even with the red card in his pocket: he has to use the card
 * on it.
 */
const lookAtElevator = (play: Chapter2): void =>
  say(play, carries(play, 'ITEMTESSERAROSSA') ? LINES.elevatorTryCard : LINES.elevatorLocked);

/**
 * One answer shared by the thorn plant, the roots and the eye plant once its eye is no longer
 * open.
 */
const keepPoison = examine(LINES.poisonKept);

const bystander = (on: ThingName, plea: Call, answer: Line): Hotspot<Chapter2> => ({
  on,
  name: LINES.namePerson,
  // It tests his answer, not the plea, so the spot falls mute only when the exchange has reached
  // its last line.
  isMute: (play) => hasSaid(play, answer),
  act: (play) => converse(play, [plea, ['tolvan', answer]]),
});

/** Whoever stands at this x looks at him. */
const facesTolvan = (x: number) => (play: Chapter2) => ({ mirrored: play.avatar.middle[0] < x });

/**
 * The guard is placed twice, and guardPost picks which of the two starts out here; while he is
 * 'away' neither does. The obstacle at 1380 is there while the eye is open, and spans x 1380 to
 * 1580.
 */
export const CORRIDOR: Room<Chapter2> = {
  things: [
    at('FONDOWORKING', 0, 0),
    at('PIANTASPINE', 0, 100, { z: 1 }),
    at('RADICI', 270, 150, { z: 1 }),
    at('SCAN', 380, 210, { z: 4 }),
    at('MONITORADV1', 520, 160, { z: 1, width: 100, height: 90 }),
    at('INNOCENT', 470, 310, { z: 2, look: facesTolvan(530) }),
    at('PORTAOSPEDALE', 645, 250, { z: 1 }),
    at('GUARDIA', 850, 310, { z: 4, starts: (play) => play.guardPost === 'hospital door' }),
    at('GUARDIA', 2135, 310, { z: 4, starts: (play) => play.guardPost === 'emergency exit' }),
    at('PIANOEVACUAZIONE', 950, 230, { z: 1 }),
    at('ESTINTORE', 1160, 400, { z: 1, look: (play) => ({ animation: play.ESTINTOREPRESO }) }),
    at('OCCHIO', 1380, 230, { z: 3 }),
    at('OSTACOLO', 1380, -500, { width: 200, height: 1130, when: eyeIsOpen }),
    at('BACHECA', 1580, 170, { z: 1 }),
    at('ANNUNCIO', 1640, 290, { z: 2, look: (play) => ({ animation: play.FOGLIOPRESO }) }),
    at('LETTORE', 1770, 400, { z: 1, look: readerLook }),
    at('SCOSSA', 2000, 310, {
      z: 4,
      // Both cases name solid, so that the wall is lifted explicitly when the gate goes off.
      look: (play) =>
        gateIsLive(play) ? { animation: 1, solid: 'wall' } : { animation: 0, solid: undefined },
    }),
    at('OSTACOLO', 1985, -500, { width: 50, height: 1130, when: beamsHoldOff }),
    at('PORTABAGNOV', 2040, 250, { z: 1 }),
    at('PORTAFUORI', 2280, 250, { z: 1 }),
    at('INNOCENT2', 2445, 310, { z: 2, look: facesTolvan(2505) }),
    at('PORTALAB', 2600, 250, { z: 1, look: (play) => ({ animation: play.entersElevator ? 1 : 0 }) }),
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
    bystander('INNOCENT', ['bystander', LINES.innocentPlea], LINES.innocentAnswer),
    {
      on: 'PORTAOSPEDALE',
      // Until the guard has been greeted, this spot stands in for the door and leads nowhere. The
      // real door below has the opposite condition, so the two never compete.
      when: (play) => !hasGreetedGuard(play),
      name: LINES.nameHospital,
      isWay: true,
      act: refuseAtHospitalDoor,
    },
    door('PORTAOSPEDALE', LINES.nameHospital, ['OSPEDALE', 'PORTASERVIZI'], {
      when: hasGreetedGuard,
      facing: LEFT,
      shut: (play) => (eyeWatches(play) ? LINES.eyeFirst : undefined),
    }),
    {
      on: 'GUARDIA',
      isMute: hasGreetedGuard,
      name: LINES.nameGuard,
      act: talkToGuard,
      use: { ITEMTESSERABLU: examine(LINES.cardForGuard), ITEMMANOV: examine(LINES.handForGuard) },
    },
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
      on: 'PIANOEVACUAZIONE',
      // It hangs behind the guard, who waits for a greeting.
      when: hasGreetedGuard,
      name: LINES.nameEvacuationMap,
      act: examine(LINES.evacuationPlan),
    },
    { on: 'ESTINTORE', name: LINES.nameExtinguisher, act: lookAtExtinguisher },
    {
      on: 'OCCHIO',
      at: [1400, MIDDLE],
      within: 220,
      when: eyeIsOpen,
      name: LINES.nameEyePlant,
      act: faceEyePlant,
      use: { ITEMESTINTORE: sprayEyePlant },
    },
    {
      on: 'OCCHIO',
      // The counterpart of the spot above: the extinguisher has its use while the eye is open, the
      // poison its answer afterwards.
      when: (play) => !eyeIsOpen(play),
      name: LINES.nameEyePlant,
      act: faceEyePlant,
      use: { ITEMVELENO: keepPoison },
    },
    {
      on: 'BACHECA',
      name: LINES.nameBoard,
      act: (play) => (play.FOGLIOPRESO === 0 ? takeAd(play) : readBoard(play)),
      use: { ITEMFOGLI: examine(LINES.adBackOnBoard), ITEMTESSERABLU: examine(LINES.cardForBoard) },
    },
    {
      on: 'LETTORE',
      name: LINES.nameCardReader,
      act: lookAtReader,
      use: {
        // With the gate off, the card gives the same answer as a look, and no further try is
        // counted.
        ITEMTESSERABLU: (play) => (gateIsLive(play) ? insertBlueCard(play) : lookAtReader(play)),
        ITEMTESSERAROSSA: examine(LINES.readerRedCard),
      },
    },
    {
      on: 'SCOSSA',
      at: [1905, MIDDLE],
      when: gateIsLive,
      name: LINES.nameLaserGate,
      act: (play) => say(play, play.ESCIGUARDIA === 1 ? LINES.blueCardNeeded : LINES.zirevuGate),
      use: { ITEMESTINTORE: examine(LINES.foamForGate) },
    },
    door('PORTABAGNOV', LINES.nameToiletDoor, ['BAGNOV', 'PORTAWORKING'], {
      // An undefined result leaves the door open, which takes the guard at the emergency exit.
      shut: (play) =>
        restroomsAreOpen(play) ? undefined : inTurn(play, LINES.restroomLocked, LINES.restroomForced),
    }),
    {
      on: 'PORTAFUORI',
      within: 110,
      when: mustExplainFolders,
      name: LINES.nameEmergencyExit,
      isWay: true,
      act: checkFolders,
    },
    door('PORTAFUORI', LINES.nameEmergencyExit, ['FUORI', 'PORTAWORKING2'], {
      within: 110,
      // While he has folders to explain, checkFolders takes the place of this door, so whyStay
      // deals with the remaining cases.
      when: (play) => !mustExplainFolders(play),
      shut: whyStay,
    }),
    bystander('INNOCENT2', ['secondBystander', LINES.innocent2Denial], LINES.innocent2Answer),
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
  hurts: gateIsLive,
  // These run whatever the state of the story, so those that apply for a time check that
  // themselves: the gate's rules end at once when it is off, and the walk waits for
  // entersElevator.
  rules(play) {
    scannerRules(play);
    guardRules(play);
    eyePlantRules(play);
    laserGateRules(play);
    walkIntoElevator(play);
  },
};
