/*
 * Describes a room with a locked gate, a stuck grate and a lift, and lays the arrest over it. The
 * handlers keep progress as plain numbers on play, and the same numbers pick the animations of
 * things and decide which hotspots apply. The reader leads to the gate: the wrench takes out the
 * bolts, a touch lifts the cover, and the full can short-circuits it. The lift reads a card, and
 * with the SSD in hand that card starts the arrest, whose hotspot, bounds and rules are wired into
 * the room at the end.
 */
import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import type { Point } from '../../engine/geometry.ts';
import { carries, loseItem } from '../../framework/interface/item-bar.ts';
import { closeBox, forget, hasSaid, isRead, say, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import {
  DOOR_SOUND,
  door,
  examine,
  type Lines,
  LOCKED_SOUND,
  withPose,
} from '../../framework/story/answers.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { after, busyFor } from '../../framework/story/moments.ts';
import { AT_GUNPOINT, arrestRules, beginArrest, boundsAtGunpoint } from './arrest.ts';
import {
  type Chapter3,
  gateIsUnlocked,
  hasMadeGrapple,
  hasOilCan,
  hasSsd,
  hasWrench,
  plantLives,
} from './memory.ts';
import { MouthPlant, PLANT_ANGRY_FROM } from './mouth-plant.ts';
import { CALM, meetWithSsd, talkToZuro, zuroHasHeard, zuroInCenterRules } from './zuro.ts';

/** Gates and grates of this floor: he lifts them from below. */
export const HEAVY = { sound: '0APRIPORTONE.mp3', pose: 'bends' } as const;

/** The reader: all bolts out, and its cover off. */
const BOLTS = 4;
/**
 * FPSCANNER is 0 while untouched, 1 to 4 for the bolts that are out and 5 with the cover off. It
 * is also the animation number of the reader, so a new stage needs a look to match.
 */
const OPEN = 5;

const { blueLightOne, blueLightCold, blueLightSnacks } = LINES;

// The fingerprint reader

function aboutReader(play: Chapter3): Lines<Chapter3> {
  // This test has to come first: shortCircuit leaves FPSCANNER as it is, so an unlocked gate would
  // otherwise still get the answers about the open reader.
  if (gateIsUnlocked(play)) return LINES.afterShort;
  if (play.FPSCANNER === OPEN) {
    if (carries(play, 'ITEMOILFULL')) return LINES.readerAcidIdea;
    if (carries(play, 'ITEMOIL')) return LINES.readerEmptyCan;
    return [LINES.readerCircuit, LINES.readerContainer];
  }
  if (play.FPSCANNER === BOLTS) return LINES.readerBoltsOut;
  if (carries(play, 'ITEMHEROKEY')) return LINES.readerBolts;
  // A function, because a direct call would buzz as soon as the list is built, whichever of its
  // lines is due.
  const buzzes = () => play.sound.play('483598__vostane__wrong.mp3');
  return [
    [LINES.readerRefuses, buzzes],
    [LINES.readerDrain, withPose('bends')],
  ];
}

const lookAtReader = examine(aboutReader);

/** Nearly right, as long as its cover is on. */
const readerTurnsDown = (line: Line) =>
  examine((play: Chapter3) => (play.FPSCANNER === 0 ? line : aboutReader(play)));

function handleReader(play: Chapter3): void {
  // The first touch after the fourth bolt takes the cover off. FPSCANNER goes from 4 to 5 before
  // lookAtReader runs, so the answer is already about the inside.
  if (play.FPSCANNER === BOLTS) {
    play.FPSCANNER = OPEN;
    if (!hasOilCan(play)) play.PRENDIOLIO = 1;
  }
  lookAtReader(play);
}

function unscrewReader(play: Chapter3): void {
  // Once a bolt is out the wrench does the same as a bare hand, so the timers below are not
  // started twice: at 2 he just gets an answer, at 4 he lifts the cover.
  if (play.FPSCANNER > 0) {
    handleReader(play);
    return;
  }
  strikePose(play, 'unscrews');
  play.sound.play('0AGGIUSTA.mp3');
  // The bolts come out at 0.3, 0.6, 0.9 and 1.2 seconds, and the line follows at 1.5. Each
  // callback has its own bolt through let; with one shared variable all four would write 5, which
  // is OPEN.
  for (let bolt = 1; bolt <= BOLTS; bolt++) after(play, bolt * 0.3, () => (play.FPSCANNER = bolt));
  busyFor(play, 1.5, () => say(play, LINES.readerBoltsOut));
}

function shortCircuit(play: Chapter3): void {
  play.PC2SBLOCCATA = 1;
  loseItem(play, 'ITEMOILFULL');
  play.sound.play('0SBLOCCOPC2.mp3');
  say(play, LINES.shortCircuit);
}

// Ways out: first as they are found, then open

const locked = { sound: LOCKED_SOUND, channel: 'background' } as const;
const lockedGate = { ...locked, pose: HEAVY.pose } as const;
const rattlesGate = (play: Chapter3) => play.sound.play(DOOR_SOUND);

/**
 * Two entries for one thing with opposite conditions, so that exactly one of them holds; the grate
 * and the lift door below are built the same way. Whoever changes one condition must change the
 * other, or the way has two answers or none.
 */
const GATE: readonly Hotspot<Chapter3>[] = [
  {
    on: 'PORTAPC2',
    within: 100,
    when: (play) => !gateIsUnlocked(play),
    name: LINES.nameGate,
    isWay: true,
    act: examine(LINES.gateLocked, lockedGate),
    use: {
      ITEMPDPORCO: examine([[LINES.gateCrowbar, rattlesGate]], lockedGate),
      ITEMOILFULL: examine(LINES.gateAcid),
    },
  },
  door('PORTAPC2', LINES.nameGate, ['PC2', 200], {
    pose: HEAVY.pose,
    // Its lock is gone: it gives way without a sound.
    sound: undefined,
    within: 100,
    when: gateIsUnlocked,
  }),
];

function aboutGrate(play: Chapter3): Line {
  // The first look comes before any reason, even if he starts with the crowbar while the plant
  // lives, because loosenGrate asks here too.
  if (!hasSaid(play, LINES.grateLook)) return LINES.grateLook;
  return plantLives(play) ? LINES.gratePlant : LINES.grateStuck;
}

/** Seconds; it takes two. */
const HEAVE = 0.8;

function loosenGrate(play: Chapter3): void {
  if (plantLives(play)) {
    say(play, aboutGrate(play));
    return;
  }
  const heaves = () => strikePose(play, 'forcesLocker');
  heaves();
  say(play, LINES.grateCrowbar);
  after(play, HEAVE, heaves);
  // The heaves start at 0 and 0.8 seconds, and the grate opens at 1.6. GRATAAPERTA changes only
  // then, so the door entry cannot apply while he is still at work.
  busyFor(play, 2 * HEAVE, () => {
    play.GRATAAPERTA = 1;
    play.sound.play(HEAVY.sound);
    // It is open: nobody speaks of trying any longer.
    if (isRead(play)) closeBox(play);
  });
}

const grateIsLoose = (play: Chapter3): boolean => play.GRATAAPERTA === 1;
const GRATE: readonly Hotspot<Chapter3>[] = [
  {
    on: 'PORTAVASCHE',
    when: (play) => !grateIsLoose(play),
    name: LINES.nameGrate,
    isWay: true,
    act: examine(aboutGrate),
    use: { ITEMPDPORCO: loosenGrate },
  },
  door('PORTAVASCHE', LINES.nameGrate, ['VASCHE', 'PORTATDV'], { ...HEAVY, when: grateIsLoose }),
];

function readCard(play: Chapter3): void {
  play.PORTATORNAASC = 1;
  // missCard may have left this thought behind, and with the card read it no longer holds.
  forget(play, LINES.liftHasCard);
  play.sound.play('0ELEVATOR.mp3');
  say(play, LINES.liftCardRead);
  // beginArrest holds the guard's first order back for as long as liftCardRead takes to read, and
  // for 1.5 seconds at least, so that line belongs before it.
  if (hasSsd(play)) beginArrest(play);
}

function missCard(play: Chapter3): void {
  // examine builds a handler; it is called here at once so that the thought can follow its answer.
  examine(LINES.liftNeedsCard, locked)(play);
  thinkOnce(play, LINES.liftHasCard);
}

const liftIsOpen = (play: Chapter3): boolean => play.PORTATORNAASC === 1;
const LIFT_DOOR: readonly Hotspot<Chapter3>[] = [
  {
    on: 'PORTATORNAASC',
    when: (play) => !liftIsOpen(play),
    name: LINES.nameLift,
    isWay: true,
    // The second time he knows how.
    act: (play) => (hasSaid(play, LINES.liftCardRead) ? readCard : missCard)(play),
    use: { ITEMTESSERAROSSA: readCard },
  },
  door('PORTATORNAASC', LINES.nameLift, ['ASCENSORE', 'PORTAASCENS'], {
    sound: undefined,
    when: liftIsOpen,
  }),
];

const ZURO = { on: 'SADMAN', name: LINES.nameSadMan, act: talkToZuro } as const;

/**
 * The wrench alone gives true, wrench and grapple give false, and the SSD gives true whatever else
 * he has. The second green tank uses the opposite, so that it does not compete with him.
 */
const zuroIsHere = (play: Chapter3): boolean => hasSsd(play) || (hasWrench(play) && !hasMadeGrapple(play));

const WALL: ThingName = 'FONDOPISCINE';
/** Its left end: the light hangs over the right one. */
const BENT_PLATE: Point = [535, 470];
/**
 * The tanks are spots on the wall and not things of their own, so x is what tells them apart.
 */
const greenTank = (x: number, line: Line): Hotspot<Chapter3> => ({
  on: WALL,
  at: [x, 470],
  name: LINES.nameTank,
  act: examine(line),
  use: { ITEMPDPORCO: examine(LINES.greenTankCrowbar), ITEMOIL: examine(LINES.greenTankCan) },
});

export const CENTER_ONE: Room<Chapter3> = {
  things: [
    at('FONDOPISCINE', 0, 0),
    at('FRONTHOSE', 560, -20, { layer: 'PP' }),
    at('FRONTROOT', 1640, -30, { layer: 'PP' }),
    at('FRONTTUBES', 2330, -10, { layer: 'PP' }),
    at('LUCICAP3', 300, 100, { z: 1 }),
    at('LUCICAP3', 940, 100, { z: 1 }),
    at('LUCICAP3', 1580, 100, { z: 1 }),
    at('PORTATORNAASC', 75, 250, { z: 1, look: (play) => ({ animation: play.PORTATORNAASC }) }),
    at('MANICHINO', 340, 330, { z: 2, look: (play) => ({ animation: play.RAMPINOPRESO }) }),
    at('NEONPISCINE', 540, 170, { z: 1 }),
    at('PORTAPC2', 700, 170, { z: 1, look: (play) => ({ animation: play.PC2SBLOCCATA }) }),
    at('FPSCANNER', 1130, 380, { z: 2, look: (play) => ({ animation: play.FPSCANNER }) }),
    at('SCINTILLE', 1120, 370, { z: 3, when: gateIsUnlocked }),
    at('BARILI', 1270, 470, { z: 2 }),
    at('LIPSPLANT', 1400, 230, {
      z: 2,
      // True while the plant lives and a fixed look afterwards. Unlike MOUTH below it never
      // answers false, so the dead plant stays in the room.
      starts: (play) => plantLives(play) || { animation: 3, frame: 7 },
    }),
    at('MOUTH', 1470, 420, { z: 3, starts: plantLives }),
    at('GRADINI', 1750, 540, { z: 1, solid: 'ledge' }),
    at('PORTAVASCHE', 1950, 300, { z: 1, look: (play) => ({ animation: play.GRATAAPERTA }) }),
    at('SADMAN', 1700, 310, { z: 4, starts: (play) => zuroIsHere(play) && { animation: CALM } }),
  ],
  hotspots: [
    AT_GUNPOINT,
    ...LIFT_DOOR,
    {
      on: 'MANICHINO',
      name: LINES.nameMannequin,
      act: examine((play) =>
        hasMadeGrapple(play) ? LINES.mannequinBare : [LINES.mannequin1, LINES.mannequin2, LINES.mannequin3],
      ),
    },
    {
      on: 'NEONPISCINE',
      name: LINES.nameLight,
      act: examine([blueLightOne, [blueLightCold, withPose('acts')], blueLightSnacks]),
    },
    { on: WALL, at: BENT_PLATE, name: LINES.nameBentPlate, act: examine(LINES.bentPlate) },
    ...GATE,
    {
      on: 'FPSCANNER',
      name: (play) => (play.FPSCANNER === OPEN ? LINES.nameCircuit : LINES.nameReader),
      act: handleReader,
      use: {
        ITEMHEROKEY: unscrewReader,
        ITEMPDPORCO: readerTurnsDown(LINES.readerCrowbar),
        ITEMTESSERAROSSA: readerTurnsDown(LINES.readerCard),
        ITEMOIL: examine(LINES.readerNoOil),
        ITEMOILFULL: shortCircuit,
      },
    },
    {
      on: 'BARILI',
      name: LINES.nameBarrels,
      act: examine(LINES.barrelsEcho),
      use: { ITEMOIL: examine(LINES.barrelsEcho) },
    },
    greenTank(1280, LINES.seedlingTank),
    // Zuro waits before this one.
    { ...greenTank(1820, LINES.sleeperTank), when: (play) => !zuroIsHere(play) },
    {
      on: 'LIPSPLANT',
      name: LINES.namePlant,
      act: examine((play) =>
        plantLives(play) ? LINES.plantAlive : [LINES.plantDead1, [LINES.plantDead2, withPose('looksUp')]],
      ),
    },
    // He has come to meet Tolvan: the gate behind them can wait.
    { ...ZURO, first: true, when: zuroHasHeard },
    { ...ZURO, isMute: hasSsd },
    ...GRATE,
  ],
  // False outside the arrest. During it the right bound is 880 + 200 = 1080 until everything lies
  // on the floor, then 1165 + 200 = 1365. The left one is 50 before the guard exists, then 100
  // past his middle, and 50 again once ARRESTO is 4 and the way to the lift is free.
  changes: (play) => play.ARRESTO > 0 && { bounds: boundsAtGunpoint(play), isGrave: true },
  enter(play) {
    play.foes = [new MouthPlant(play)];
    if (hasSsd(play)) meetWithSsd(play);
  },
  fight: (play) => ({
    helps: plantLives(play) && play.PLANTHIT >= PLANT_ANGRY_FROM,
    // Who only steps back from it keeps his crowbar in hand.
    keepsWeapon: plantLives(play),
  }),
  rules(play) {
    // 1165 is also where arrest.ts puts the reader; the loop runs from about 565 to 1765.
    const isNearReader = awayFrom(play, 1165) < 600;
    play.sound.loopWhile(gateIsUnlocked(play) && isNearReader, '0CORTOCIRCUITO.mp3');
    zuroInCenterRules(play);
    arrestRules(play);
  },
};
