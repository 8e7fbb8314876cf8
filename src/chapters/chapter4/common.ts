// What the rooms of this chapter share: lamps, leaks, skeletons that wait and bones that fly.
import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import { clamp } from '../../engine/geometry.ts';
import type { Setting, Thing } from '../../engine/thing.ts';
import { gapTo, walkTowards } from '../../framework/foes/moves.ts';
import { talk } from '../../framework/interface/text-boxes.ts';
import { roomFacts } from '../../framework/rooms/room-facts.ts';
import { examine } from '../../framework/story/answers.ts';
import { at, type Hotspot, type Placement } from '../../framework/story/facts.ts';
import type { Chapter4 } from './memory.ts';

/** The top of fallen bones, and how far apart they lie. */
const REST = 500;
const SCATTER = 200;

/** A ceiling lamp, and the dust in its light. */
export const lamp = (x: number): Placement<Chapter4>[] => [
  at('LUCICAP4', x, 100, { z: 1 }),
  at('LUPARTC4', x, 170, { z: 7 }),
];

/** Somewhere water drips from the ceiling, at another place on every visit. */
export function placeLeak(play: Chapter4, upTo: number): void {
  const x = play.game.random.between(100, upTo);
  play.things.PERDITE.create({ x, y: 110, z: 2 });
  play.things.RIPPLE.create({ x: x - 6, y: 600, z: 2 });
}

/** Nobody leaves a fight, and he tells them so. */
export const refuseToLeave = (play: Chapter4): void => talk(play, 'tolvan', LINES.notLeaving);

const OPENERS = ['ITEMCHIAVEPRIG', 'ITEMTESSERAVIOLA', 'ITEMPALA', 'ITEMPICCONE', 'ITEMSWORD'] as const;

/** Whatever he tries on it, it stays shut, and this is why. */
export const triesToOpen = (why: Line): Hotspot<Chapter4>['use'] =>
  Object.fromEntries(OPENERS.map((item) => [item, examine(why)]));

/** What is left of a skeleton lies where Tolvan has seen it fall, or else where its row says. */
export const asItFell = ({ remains }: Chapter4, name: ThingName, animation = 3): Setting => ({
  animation,
  frame: 7,
  ...remains[name],
});

/** A heap of bones lies low in the picture of its skeleton: here hangs its name. */
export const HEAP_TOP = 510;

interface Approach {
  /** Px in a second. */
  speed: number;
  /** From its middle to his. If he comes nearer, it steps back. */
  distance: number;
  /** Animations. */
  walks: number;
  waits: number;
}

/** So far Tolvan may move before somebody who waits follows him. */
const PATIENCE = 30;

/** Where a foe stands this far before him, on the side from which it comes. */
export function placeBefore(play: Chapter4, foe: Thing, distance: number): number {
  const [left, right] = roomFacts(play).bounds;
  const [x] = play.avatar.middle;
  const side = x < foe.middle[0] ? 1 : -1;
  return clamp(x + side * distance, left + foe.width / 2, right - foe.width / 2);
}

/** Comes this near to him, then waits there with its eyes on him. */
export function closeIn(play: Chapter4, foe: Thing, { speed, distance, walks, waits }: Approach): void {
  const place = placeBefore(play, foe, distance);
  const stays = foe.animation === waits && Math.abs(gapTo(foe, place)) < PATIENCE;
  const isThere = stays || walkTowards(foe, place, speed);
  foe.set({ mirrored: gapTo(foe, play.avatar.middle[0]) < 0, animation: isThere ? waits : walks });
}

/** A blow has counted: bones fly. */
export function shedBones(play: Chapter4, { x, y }: Thing): void {
  play.things.OSSA.create({ x: x + 35, y: y + 65, z: 6 });
}

/** One of them comes to rest on the floor, so that everybody can count the blows. */
function layBones(play: Chapter4): void {
  for (const bones of play.things.OSSA) {
    if (bones.animation === 1 || !bones.animationIsOver) continue;
    const aside = ((bones.serial * 53) % SCATTER) - SCATTER / 2;
    bones.set({ animation: 1, x: bones.x + aside, y: REST, mirrored: aside < 0 });
  }
}

/** What has flown up is gone after a moment, and bones lie where they have fallen. */
export function boneRules(play: Chapter4): void {
  layBones(play);
  for (const name of ['CHIAVEFISICA', 'GUANTOFISICO', 'PICCONEFISICO', 'SPADAFISICA'] as const) {
    play.things[name].deleteFinished();
  }
  // The lamp flies up as he takes it, and stays where he has put it down.
  for (const lamp of play.things.SCUDOFISICO) {
    if (lamp.animation === 1 && lamp.animationIsOver) play.things.SCUDOFISICO.delete(lamp);
  }
}
