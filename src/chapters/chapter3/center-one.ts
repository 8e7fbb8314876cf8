import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import type { Point } from '../../engine/geometry.ts';
import { setFight } from '../../framework/foes/swing.ts';
import { loseItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, inTurn, say } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { travel } from '../../framework/rooms/travel.ts';
import { DOOR_SOUND, examine, LOCKED_SOUND, withPose } from '../../framework/story/answers.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { after, busyFor } from '../../framework/story/moments.ts';
import { AT_GUNPOINT, arrestRules, beginArrest } from './arrest.ts';
import { needsOilCan } from './lift.ts';
import type { Chapter3 } from './memory.ts';
import { MouthPlant, PLANT_ANGRY_FROM } from './mouth-plant.ts';
import { CALM, meetWithSsd, talkToZuro, zuroHasNews, zuroInCenterRules } from './zuro.ts';

export const GATE_SOUND = '0APRIPORTONE.mp3';

/** The reader: all bolts out, and its cover off. */
const BOLTS = 4;
const OPEN = 5;

const { blueLightOne, blueLightCold, blueLightSnacks } = LINES;

// The fingerprint reader

function lookAtReader(play: Chapter3): void {
  const { items, FPSCANNER } = play;
  if (play.PC2SBLOCCATA === 1) say(play, LINES.afterShort);
  else if (FPSCANNER === BOLTS) takeCoverOff(play);
  else if (FPSCANNER === OPEN && items.includes('ITEMOILFULL')) say(play, LINES.readerAcidIdea);
  else if (FPSCANNER === OPEN && items.includes('ITEMOIL')) say(play, LINES.readerEmptyCan);
  else if (FPSCANNER === OPEN) say(play, inTurn(play, LINES.readerCircuit, LINES.readerContainer));
  else if (items.includes('ITEMHEROKEY')) say(play, LINES.readerBolts);
  else {
    const buzzes = () => play.sound.play('483598__vostane__wrong.mp3', 6);
    say(play, inTurn(play, [LINES.readerRefuses, buzzes], [LINES.readerDrain, withPose('bends')]));
  }
}

/** Nearly right, as long as its cover is on. */
const readerTurnsDown = (line: Line) => (play: Chapter3) =>
  play.FPSCANNER === 0 ? say(play, line) : lookAtReader(play);

const showReader = (play: Chapter3, step: number): void => {
  play.FPSCANNER = step;
};

function unscrewReader(play: Chapter3): void {
  if (play.FPSCANNER > 0) {
    lookAtReader(play);
    return;
  }
  strikePose(play, 'unscrews');
  play.sound.play('0AGGIUSTA.mp3', 6);
  for (let bolt = 1; bolt <= BOLTS; bolt++) after(play, bolt * 0.3, () => showReader(play, bolt));
  busyFor(play, 1.5, () => say(play, LINES.readerBoltsOut));
}

function takeCoverOff(play: Chapter3): void {
  strikePose(play, 'acts');
  showReader(play, OPEN);
  if (needsOilCan(play)) play.PRENDIOLIO = 1;
  say(play, inTurn(play, LINES.readerCircuit, LINES.readerContainer));
}

function shortCircuit(play: Chapter3): void {
  if (play.FPSCANNER !== OPEN) {
    lookAtReader(play);
    return;
  }
  play.PC2SBLOCCATA = 1;
  loseItem(play, 'ITEMOILFULL');
  strikePose(play, 'acts');
  play.sound.play('0SBLOCCOPC2.mp3', 6);
  say(play, LINES.shortCircuit);
}

// Ways out

function throughGate(play: Chapter3): void {
  if (play.PC2SBLOCCATA === 1) {
    travel(play, 'PC2', 200, { sound: GATE_SOUND, channel: 8 });
    return;
  }
  play.sound.play(LOCKED_SOUND, 8);
  say(play, LINES.gateLocked);
}

function forceGate(play: Chapter3): void {
  if (play.PC2SBLOCCATA === 1) {
    throughGate(play);
    return;
  }
  play.sound.play(LOCKED_SOUND, 8);
  play.sound.play(DOOR_SOUND, 6);
  say(play, LINES.gateCrowbar);
}

function throughGrate(play: Chapter3): void {
  if (play.GRATAAPERTA === 1) travel(play, 'VASCHE', 'PORTATDV', { sound: GATE_SOUND, channel: 8 });
  else if (!hasSaid(play, LINES.grateLook)) say(play, LINES.grateLook);
  else say(play, play.PLANTMORTO === 1 ? LINES.grateStuck : LINES.gratePlant);
}

function loosenGrate(play: Chapter3): void {
  if (play.PLANTMORTO === 0 || play.GRATAAPERTA === 1) {
    throughGrate(play);
    return;
  }
  play.GRATAAPERTA = 1;
  strikePose(play, 'forcesLocker');
  play.sound.play(GATE_SOUND, 8);
  say(play, LINES.grateCrowbar);
}

function throughLiftDoor(play: Chapter3): void {
  if (play.PORTATORNAASC === 1) {
    travel(play, 'ASCENSORE', 'PORTAASCENS', { sound: '0ELEVATOR.mp3', channel: 2 });
    return;
  }
  // The second time he knows how.
  if (hasSaid(play, LINES.liftCardRead)) {
    readCard(play);
    return;
  }
  play.sound.play(LOCKED_SOUND, 8);
  say(play, LINES.liftNeedsCard);
}

function readCard(play: Chapter3): void {
  if (play.PORTATORNAASC === 1) {
    throughLiftDoor(play);
    return;
  }
  play.PORTATORNAASC = 1;
  strikePose(play, 'acts');
  play.sound.play('0ELEVATOR.mp3', 2);
  say(play, LINES.liftCardRead);
  if (play.TROVATOSSD === 1) beginArrest(play);
}

const zuroIsHere = (play: Chapter3): boolean =>
  play.TROVATOSSD === 1 || (play.HEROPRESA === 1 && play.RAMPINOPRESO === 0);

const WALL: ThingName = 'FONDOPISCINE';
/** Its right end: the light hangs over the left one. */
const BENT_PLATE: Point = [590, 470];
const greenTank = (x: number, line: Line): Hotspot<Chapter3> => ({
  on: WALL,
  at: [x, 470],
  // Zuro waits before one of them.
  when: (play) => !zuroIsHere(play),
  name: LINES.nameTank,
  act: examine(line),
  use: { ITEMPDPORCO: examine(LINES.greenTankCrowbar) },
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
    at('SCINTILLE', 1120, 370, { z: 3, when: (play) => play.PC2SBLOCCATA === 1 }),
    at('BARILI', 1270, 470, { z: 2 }),
    at('LIPSPLANT', 1400, 230, {
      z: 2,
      starts: (play) => (play.PLANTMORTO === 1 ? { animation: 3, frame: 7 } : {}),
    }),
    at('MOUTH', 1470, 420, { z: 3, starts: (play) => play.PLANTMORTO === 0 && {} }),
    at('GRADINI', 1750, 540, { z: 1, solid: 'ledge' }),
    at('PORTAVASCHE', 1950, 300, { z: 1, look: (play) => ({ animation: play.GRATAAPERTA }) }),
    at('SADMAN', 1700, 310, { z: 4, starts: (play) => zuroIsHere(play) && { animation: CALM } }),
  ],
  hotspots: [
    AT_GUNPOINT,
    {
      on: 'PORTATORNAASC',
      name: LINES.nameLift,
      isWay: true,
      act: throughLiftDoor,
      use: { ITEMTESSERAROSSA: readCard },
    },
    {
      on: 'MANICHINO',
      name: LINES.nameMannequin,
      act(play) {
        const { mannequin1, mannequin2, mannequin3, mannequinBare } = LINES;
        say(play, play.RAMPINOPRESO === 1 ? mannequinBare : inTurn(play, mannequin1, mannequin2, mannequin3));
      },
    },
    {
      on: 'NEONPISCINE',
      name: LINES.nameLight,
      act: examine([blueLightOne, [blueLightCold, withPose('acts')], blueLightSnacks]),
    },
    { on: WALL, at: BENT_PLATE, name: LINES.nameBentPlate, act: examine(LINES.bentPlate) },
    {
      on: 'PORTAPC2',
      within: 100,
      name: LINES.nameGate,
      isWay: true,
      act: throughGate,
      use: {
        ITEMPDPORCO: forceGate,
        ITEMOILFULL: (play) => (play.PC2SBLOCCATA === 1 ? throughGate(play) : say(play, LINES.gateAcid)),
      },
    },
    {
      on: 'FPSCANNER',
      name: (play) => (play.FPSCANNER === OPEN ? LINES.nameCircuit : LINES.nameReader),
      act: lookAtReader,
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
    greenTank(1820, LINES.sleeperTank),
    {
      on: 'LIPSPLANT',
      within: 120,
      name: LINES.namePlant,
      act: (play) =>
        say(
          play,
          play.PLANTMORTO === 0
            ? LINES.plantAlive
            : inTurn(play, LINES.plantDead1, [LINES.plantDead2, withPose('looksUp')]),
        ),
    },
    {
      on: 'SADMAN',
      when: (play) => play.TROVATOSSD === 0,
      name: LINES.nameSadMan,
      act: talkToZuro,
    },
    // He has come to meet Tolvan: the gate behind them can wait.
    { on: 'SADMAN', when: zuroHasNews, first: true, name: LINES.nameSadMan, act: talkToZuro },
    {
      on: 'SADMAN',
      when: (play) => play.TROVATOSSD === 1,
      within: 200,
      last: true,
      name: LINES.nameSadMan,
      act: talkToZuro,
    },
    {
      on: 'PORTAVASCHE',
      name: LINES.nameGrate,
      isWay: true,
      act: throughGrate,
      use: { ITEMPDPORCO: loosenGrate },
    },
  ],
  enter(play) {
    play.foes = [new MouthPlant(play)];
    if (play.TROVATOSSD === 1) meetWithSsd(play);
  },
  rules(play) {
    const plantLives = play.PLANTMORTO === 0;
    // Who only steps back from it keeps his crowbar in hand.
    setFight(play, { helps: play.PLANTHIT >= PLANT_ANGRY_FROM && plantLives, keepsWeapon: plantLives });
    const isNearReader = Math.abs(play.avatar.middle[0] - 1165) < 600;
    play.sound.loopWhile(play.PC2SBLOCCATA === 1 && isNearReader, '0CORTOCIRCUITO.mp3', 5);
    zuroInCenterRules(play);
    arrestRules(play);
  },
};
