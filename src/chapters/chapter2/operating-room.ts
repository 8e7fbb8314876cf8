/*
 * Runs the operating room, a chain of finds that ends with the scalpel in the safe. The manual
 * read in the office lets him swing the monitor aside, which uncovers the safe, and lets him take
 * the half sheet from the cabinet. The safe needs that half and the one from the office. Flags
 * carry each step, and the pictures and hotspots are derived from them.
 */
import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import { approach } from '../../engine/geometry.ts';
import { loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, say } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { door, examine } from '../../framework/story/answers.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import { lockedLocker, takeHalf } from './lockers.ts';
import { type Chapter2, knowsManual, monitorIsAside } from './memory.ts';

/** Where the monitor hangs: before the safe, or swung aside. */
const MONITOR_BEFORE = 1260;
const MONITOR_ASIDE = 1040;
/**
 * Shared by `starts` and `rules`: a monitor already moved is placed aside on entering, while one
 * moved during the visit slides there.
 */
const monitorPlace = (play: Chapter2): number => (monitorIsAside(play) ? MONITOR_ASIDE : MONITOR_BEFORE);

function searchCabinet(play: Chapter2): void {
  // Knowing the manual is not enough: the contents must have been named before. If he comes with
  // the manual but has never searched here, the first search names them and the next gives the
  // half.
  const knowsContents = hasSaid(play, LINES.cabinetContents);
  if (play.PEZZO2X === 1) say(play, LINES.cabinetEmpty);
  else if (!knowsManual(play) || !knowsContents) say(play, LINES.cabinetContents);
  else {
    takeHalf(play, 'PEZZO2X');
    say(play, LINES.cabinetTakeHalf);
  }
}

function lookBehindMonitor(play: Chapter2): void {
  // Without the manual he just looks up and the safe stays out of reach, since its hotspot waits
  // for ANIMARMLOP.
  if (knowsManual(play)) {
    play.ANIMARMLOP = 1;
    say(play, LINES.behindMonitor);
  } else {
    strikePose(play, 'looksUp');
    say(play, LINES.operatingTable);
  }
}

/** Steps of the safe: found, open, looked into, emptied. */
function openSafe(play: Chapter2): void {
  // Counts the flags, not the sheet in his bar. The sheet is lost when the safe opens, but the sum
  // stays 2, so the later steps still get past the check below.
  const halves = play.PEZZO1 + play.PEZZO2X;
  if (play.CASSAFORTE === 0) say(play, LINES.safeFound);
  else if (halves < 2) {
    // Returns without counting, so the safe waits at step 1 until both halves are found. Finding
    // it at step 0 needs neither.
    say(play, halves === 0 ? LINES.safeNeedsCode : LINES.tornCombination);
    return;
  } else if (play.CASSAFORTE === 1) {
    play.sound.play('0CASSAFORTE.mp3');
    loseItem(play, 'ITEMPSW');
    say(play, LINES.safeOpens);
  } else if (play.CASSAFORTE === 2) {
    play.sound.playIfSilent('0SOLDI.mp3');
    say(play, LINES.safeContents);
  } else if (play.CASSAFORTE === 3) {
    takeItem(play, 'ITEMBISTURI');
    say(play, LINES.safeTakeScalpel);
  } else {
    play.sound.playIfSilent('0SOLDI.mp3');
    say(play, LINES.safeMoney);
    return;
  }
  // Reached when a step succeeded: 0 to 1 found, 2 open, 3 looked into, 4 scalpel taken. At 4 the
  // last branch returns first, so the scalpel is given once.
  play.CASSAFORTE++;
}

/**
 * Steps 0 and 1 look shut, 2 and 3 open with the scalpel, 4 open without it.
 */
const safeLook = ({ CASSAFORTE: step }: Chapter2) => ({ animation: step < 2 ? 0 : step < 4 ? 1 : 2 });

export const OPERATING_ROOM: Room<Chapter2> = {
  things: [
    at('FONDOSALAOP', 0, 0),
    at('PORTASERVIZIOP', 130, 250, { z: 1 }),
    at('RADIOGRAFIA', 400, 290, { z: 2 }),
    at('ARMADIETTOOP', 700, 280, { z: 1, look: (play) => ({ animation: play.ARMOP + play.PEZZO2X }) }),
    at('LETTINOOP', 980, 430, { z: 2 }),
    at('CASSAFORTE', 1310, 300, { z: 1, look: safeLook }),
    at('MONITOROP', MONITOR_BEFORE, 220, {
      z: 3,
      starts: (play) => ({ x: monitorPlace(play) }),
    }),
    at('PIANTAVASO', 1640, 400, { z: 2 }),
    at('PORTACORSIEOP', 1870, 250, { z: 1 }),
    at('LUCISALAOP2', 900, 100, { z: 6, opacity: 150 }),
    at('FRONTLAMP', 1250, -10, { layer: 'PP' }),
    at('FRONTSTAND', 2850, 420, { layer: 'PP' }),
  ],
  hotspots: [
    door('PORTASERVIZIOP', LINES.nameExit, ['OSPEDALE', 'SALAOPERATORIA'], { within: 120, sound: undefined }),
    { on: 'RADIOGRAFIA', name: LINES.nameXray, act: examine([LINES.xray1, LINES.xray2]) },
    ...lockedLocker('ARMADIETTOOP', { shut: () => LINES.cabinetShut, search: searchCabinet }),
    {
      on: 'LETTINOOP',
      within: 130,
      name: LINES.nameTable,
      act: lookBehindMonitor,
      use: { ITEMPDPORCO: lookBehindMonitor },
    },
    {
      on: 'CASSAFORTE',
      when: monitorIsAside,
      name: LINES.nameSafe,
      act: openSafe,
      use: { ITEMPSW: openSafe, ITEMPDPORCO: examine(LINES.crowbarSafe) },
    },
    {
      on: 'PIANTAVASO',
      name: LINES.namePottedPlant,
      act: examine(LINES.pottedPlant),
      use: { ITEMVELENO: examine(LINES.poisonKept) },
    },
    door('PORTACORSIEOP', LINES.nameWards, ['CORSIE', 'PORTAOSPEDALE2'], { within: 115 }),
  ],
  rules(play) {
    // From 1260 to 1040 are 220 px, so at 9 px a call the swing takes 25 calls.
    for (const monitor of play.things.MONITOROP) monitor.x = approach(monitor.x, monitorPlace(play), 9);
  },
};
