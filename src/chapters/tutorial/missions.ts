import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import { TUTORIAL } from '../../content/tutorial.ts';
import { fileOf, isTrained, trainingElement } from '../../framework/progress.ts';
import type { Tutorial } from './memory.ts';

/** The next mission begins this long after the last one is done. */
const PAUSE = 2;
const OPEN = 0;
const DONE = 1;

interface Mission {
  line: Line;
  /** What ends it by itself. The last two are ended by what the player does with an item. */
  isDone?(town: Tutorial): boolean;
}

const isNear = ({ avatar, things }: Tutorial, name: ThingName, within: number): boolean =>
  things[name].some((thing) => Math.abs(thing.middle[0] - avatar.middle[0]) <= within);

const moves = ({ avatar }: Tutorial): boolean => !!avatar.body?.isMoving && avatar.body.onFloor;

const MISSIONS: readonly Mission[] = [
  {
    line: TUTORIAL.mission1,
    isDone: (town) => isNear(town, 'CESTINO', 80) && moves(town) && town.CORRI === 0,
  },
  {
    line: TUTORIAL.mission2,
    isDone: (town) => isNear(town, 'PALLONE', 110) && moves(town) && town.CORRI === 1,
  },
  {
    line: TUTORIAL.mission3,
    isDone: (town) => isNear(town, 'LAMPIONCINO', 130) && !!town.avatar.body?.isJumping,
  },
  { line: TUTORIAL.mission4, isDone: (town) => town.RIFIUTOPRESO === 1 && town.RAMOPRESO === 1 },
  { line: TUTORIAL.mission5 },
  { line: TUTORIAL.mission6 },
];

const isOpen = (town: Tutorial): boolean => town.things.MISSIONEBASE.first?.animation === OPEN;

export function beginMission(town: Tutorial, number: number): void {
  const { MISSIONEBASE, TESTOMISSIONE } = town.things;
  if (!MISSIONEBASE.exists) {
    MISSIONEBASE.create({ layer: 'GUI', x: 290, y: 156, z: 1 });
    TESTOMISSIONE.create({ x: 310, y: 172, z: 2 });
  }
  town.NUMMISSIONE = number;
  MISSIONEBASE.set({ animation: OPEN });
  TESTOMISSIONE.set({ text: town.read(MISSIONS[number - 1].line) });
  town.sound.play('0MISSIONNEW.mp3', 33);
}

export function markMissionDone(town: Tutorial): void {
  town.things.MISSIONEBASE.set({ animation: DONE });
  town.timers.restart('missionenuova');
  town.sound.play('0MISSIONCOMPLETED.mp3', 33);
}

/** Ends the running mission when its task is fulfilled, and begins the next one. */
export function missionRules(town: Tutorial): void {
  const mission = MISSIONS[town.NUMMISSIONE - 1];
  if (!mission) return;
  if (isOpen(town)) {
    if (mission.isDone?.(town)) markMissionDone(town);
  } else if (town.NUMMISSIONE < MISSIONS.length && town.timers.read('missionenuova') >= PAUSE) {
    beginMission(town, town.NUMMISSIONE + 1);
  }
}

/** The ball has been hit: the training is over. The first time in each weather is saved and celebrated. */
export function completeTutorial(town: Tutorial): void {
  if (town.NUMMISSIONE !== MISSIONS.length || !isOpen(town)) return;
  town.things.MISSIONEBASE.set({ animation: DONE });
  town.things.TESTOMISSIONE.set({ text: town.read(TUTORIAL.missionsDone) });
  town.sound.play('0MISSIONCOMPLETEDEMALL.mp3', 35);
  town.timers.restart('missionenuova');
  town.isComplete = true;

  const { store, globals } = town.game;
  if (isTrained(store, globals.PIOGGIATOWN)) return;
  store.write(fileOf(0), trainingElement(globals.PIOGGIATOWN));
  town.SAVEMODE = 1;
  if (globals.PIOGGIATOWN === 1) showRainbow(town);
  else freeButterflies(town);
}

function showRainbow({ things }: Tutorial): void {
  things.ARCOBALENO.create({ layer: 'SF', x: 300, y: 150, width: 800, height: 400, z: 6, opacity: 0 });
}

function freeButterflies({ things }: Tutorial): void {
  things.FARFALLA.create({ x: 640, y: 300, z: 9 });
  things.FARFALLA2.create({ x: 540, y: 300, z: 9, mirrored: true });
  things.FARFALLA3.create({ x: 740, y: 300, z: 9 });
}
