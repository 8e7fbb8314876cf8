import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import { TUTORIAL } from '../../content/tutorial.ts';
import { approach, clamp, VIEW } from '../../engine/geometry.ts';
import { cornerOf } from '../../engine/stage.ts';
import { putBack } from '../../framework/interface/item-bar.ts';
import { closeBox, hasSaid, isRead, say } from '../../framework/interface/text-boxes.ts';
import { fileOf, isTrained, trainingElement } from '../../framework/progress.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import { after } from '../../framework/story/moments.ts';
import { isPanelOpen, remindOf } from './instructions.ts';
import type { Tutorial } from './memory.ts';

/** The next mission begins this long after the last one is done; so does the way home. */
const PAUSE = 2;
/** Where the arrow hangs, in the view, and how near he must be for it to go. */
const BELOW_BANNER = 230;
const EDGE = 60;
const ARRIVED = 80;
/** So long after the last mission he has looked around enough. */
const STROLL = 16;
const OPEN = 0;
const DONE = 1;

interface Mission {
  line: Line;
  /** Where it is done. */
  goal(town: Tutorial): ThingName;
  /** What ends it by itself. The last two are ended by what the player does with an item. */
  isDone?(town: Tutorial): boolean;
}

const isNear = (town: Tutorial, name: ThingName, within: number): boolean =>
  town.things[name].some((thing) => awayFrom(town, thing) <= within);

const moves = ({ avatar }: Tutorial): boolean => avatar.body.isMoving && avatar.body.onFloor;

const MISSIONS: readonly Mission[] = [
  {
    line: TUTORIAL.mission1,
    goal: () => 'CESTINO',
    // Whoever has come running walks his last steps.
    isDone: (town) => isNear(town, 'CESTINO', 130) && moves(town) && town.CORRI === 0,
  },
  {
    line: TUTORIAL.mission2,
    goal: () => 'PALLONE',
    isDone: (town) => isNear(town, 'PALLONE', 110) && moves(town) && town.CORRI === 1,
  },
  {
    line: TUTORIAL.mission3,
    goal: () => 'LAMPIONCINO',
    isDone: (town) => isNear(town, 'LAMPIONCINO', 130) && town.avatar.body.isJumping,
  },
  {
    line: TUTORIAL.mission4,
    goal: (town) => (town.RIFIUTOPRESO === 0 ? 'BIRRA' : 'RAMO'),
    isDone: (town) => town.RIFIUTOPRESO === 1 && town.RAMOPRESO === 1,
  },
  { line: TUTORIAL.mission5, goal: () => 'CESTINO' },
  { line: TUTORIAL.mission6, goal: () => 'PALLONE' },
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
  town.sound.play('0MISSIONNEW.mp3');
}

export function markMissionDone(town: Tutorial): void {
  closeBox(town);
  town.things.MISSIONEBASE.set({ animation: DONE });
  town.timers.restart('missionenuova');
  town.sound.play('0MISSIONCOMPLETED.mp3');
}

/** An arrow hangs over the place of the mission, or points to the side on which it lies out of view. There he sees
 * once more what to press. */
function pointToGoal(town: Tutorial): void {
  const { SEGNALE } = town.things;
  const goal = MISSIONS[town.NUMMISSIONE - 1]?.goal(town);
  const place = goal && isOpen(town) && town.things[goal].first;
  // Its name takes the place of the arrow.
  const hasArrived = place && (isNear(town, goal, ARRIVED) || town.named?.thing === place);
  const x = place ? place.middle[0] - cornerOf(town.cameras.base)[0] : 0;
  // The pages are in the order of the missions. Who has run where he should walk sees how to walk.
  remindOf(town, hasArrived ? town.NUMMISSIONE : undefined, x);
  if (!place || hasArrived) {
    SEGNALE.delete();
    return;
  }
  const arrow = SEGNALE.first ?? SEGNALE.create({ layer: 'GUI' });
  const inView = clamp(x, EDGE, VIEW.width - EDGE);
  const sway = 8 * Math.sin(town.clock.seconds * 2 * Math.PI);
  const isAside = x !== inView;
  arrow.set({
    x: inView - arrow.width / 2 + (isAside ? sway : 0),
    y: Math.max(BELOW_BANNER, place.y - 80) + (isAside ? 0 : sway),
    angle: isAside ? -90 * Math.sign(x - inView) : 0,
  });
}

/** The banner makes way for the instructions, and for his head when he jumps. */
function clearView(town: Tutorial): void {
  const visible = !isPanelOpen(town);
  for (const name of ['MISSIONEBASE', 'TESTOMISSIONE'] as const) town.things[name].set({ visible });
  for (const banner of town.things.MISSIONEBASE) {
    const isBehind = town.avatar.y < banner.y + banner.height;
    banner.opacity = approach(banner.opacity, isBehind ? 70 : 255, 20);
  }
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
  pointToGoal(town);
  clearView(town);
}

/** The ball has been hit: the training is over. The first time in each weather is saved and celebrated. */
export function completeTutorial(town: Tutorial): void {
  if (town.NUMMISSIONE !== MISSIONS.length || !isOpen(town)) return;
  closeBox(town);
  town.things.MISSIONEBASE.set({ animation: DONE });
  town.things.TESTOMISSIONE.set({ text: town.read(TUTORIAL.missionsDone) });
  town.sound.play('0MISSIONCOMPLETEDEMALL.mp3');
  town.timers.restart('missionenuova');
  town.isComplete = true;
  after(town, PAUSE, () => {
    putBack(town);
    say(town, TUTORIAL.homeward);
  });

  const { store, globals } = town.game;
  if (isTrained(store, globals.PIOGGIATOWN)) return;
  store.write(fileOf(0), trainingElement(globals.PIOGGIATOWN));
  town.SAVEMODE = 1;
  const { ARCOBALENO, FARFALLA, FARFALLA2, FARFALLA3 } = town.things;
  if (globals.PIOGGIATOWN === 1) {
    ARCOBALENO.create({ layer: 'SF', x: 300, y: 150, width: 800, height: 400, z: 6, opacity: 0 });
  } else {
    FARFALLA.create({ x: 640, y: 300, z: 9 });
    FARFALLA2.create({ x: 540, y: 300, z: 9, mirrored: true });
    FARFALLA3.create({ layer: 'SF', x: 740, y: 300, z: 9 });
  }
}

/** He has come to the end of his street, or has looked around long enough. */
export function isHome(town: Tutorial): boolean {
  if (!town.isComplete) return false;
  const hasCome = isNear(town, 'CESTINO', ARRIVED) && hasSaid(town, TUTORIAL.homeward) && isRead(town);
  return hasCome || town.timers.read('missionenuova') >= STROLL;
}
