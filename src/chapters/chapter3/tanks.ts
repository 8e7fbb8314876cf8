/*
 * Builds the two flooded rooms as plain data, with a few functions that the rooms call back. Both
 * put him in place through `dive` on entering and then run `breathe` as their rules, and the timer
 * 'ossigeno' joins the two: `dive` restarts it, `breathe` reads it to time the bubbles. Since he
 * can float at any height here, hotspots carry a full point and a distance. Only the left tank
 * changes the story, when `takeRope` sets CORDAPRESA and the rope is no longer shown.
 */
import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import type { Point } from '../../engine/geometry.ts';
import { thinkOnce } from '../../framework/interface/text-boxes.ts';
import { LEFT } from '../../framework/play.ts';
import { door, examine } from '../../framework/story/answers.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { takePartOfGrapple } from './center-three.ts';
import type { Chapter3 } from './memory.ts';

const REACH = 150;
const SURFACE: Point = [540, 200];
const BUBBLE_EVERY = 0.7;
const BUBBLE_LIVES = 1.5;
/**
 * Already the distance for one step, so `breathe` subtracts it whole and must not multiply by STEP
 * again.
 */
const BUBBLE_SPEED = 120 * STEP;

/** In the water height counts as much as the place along the room. */
const thingInWater = (
  on: ThingName,
  place: Point,
  name: Line,
  line: Line | readonly Line[],
  within = REACH,
): Hotspot<Chapter3> => ({
  on,
  at: place,
  within,
  name,
  act: examine(line),
});

/**
 * The ladder's name is used twice: for the thing he touches here and, beside 'PC3', for where the
 * door leads.
 */
const ladderOut = (ladder: 'SCALETTA1' | 'SCALETTA2'): Hotspot<Chapter3> =>
  door(ladder, LINES.nameLadder, ['PC3', ladder], {
    at: [640, 300],
    within: REACH,
    sound: '0ENTERWATER.mp3',
  });

/** He comes down the ladder, not up from the floor. */
function dive(play: Chapter3): void {
  const [x, y] = SURFACE;
  play.avatar.set({ x, y });
  // Without this a time left over from earlier could let a bubble out at once; now the first one
  // comes 0.7 after the dive.
  play.timers.restart('ossigeno');
}

function breathe(play: Chapter3): void {
  const { OSSIGENO } = play.things;
  for (const bubble of OSSIGENO) {
    bubble.y -= BUBBLE_SPEED;
    // The serial number shifts the sine, so that bubbles of the same age do not sway in step.
    bubble.x += Math.sin(bubble.animationTime * 6 + bubble.serial) * 0.8;
    // Age or height ends a bubble, whichever comes first. One breathed at the surface starts at
    // 200 + 70 = 270 and has 160 to rise to 110, which takes about 1.33 at 120 a second, so it
    // goes before its 1.5 are over.
    if (bubble.animationTime >= BUBBLE_LIVES || bubble.y < 110) OSSIGENO.delete(bubble);
  }
  if (play.timers.read('ossigeno') < BUBBLE_EVERY) return;
  play.timers.restart('ossigeno');
  OSSIGENO.create({
    x: play.avatar.x + (play.DIREZIONE === LEFT ? 70 : 110),
    y: play.avatar.y + 70,
    z: 6,
    animation: play.STANZA === 'UNDERWATERSX' ? 0 : 1,
  });
}

/**
 * Serves both the bare hand and the hook used on the rope, so either way leads to the same state.
 */
function takeRope(play: Chapter3): void {
  play.CORDAPRESA = 1;
  takePartOfGrapple(play, 'ITEMCORDA', LINES.ropeTaken, LINES.grappleByRope);
}

/**
 * Shared by both tanks, whose backgrounds have it at the same spot.
 */
const PORTHOLE: Point = [937, 410];
/** Something sleeps in them. */
const PODS: Point[] = [
  [260, 740],
  [960, 1270],
  [510, 1820],
  [870, 2490],
];

export const LEFT_TANK: Room<Chapter3> = {
  things: [
    at('FONDOVASCASX', 0, 0),
    at('SCALETTA1', 590, 100, { z: 2, animation: 1 }),
    at('ASPIRATORE', 1080, 900, { z: 2 }),
    at('ASPIRATORE2', 50, 1600, { z: 2 }),
    at('ASPIRATORE3', 1080, 2300, { z: 2 }),
    at('CORDA', 220, 2960, { z: 2, when: (play) => play.CORDAPRESA === 0 }),
  ],
  hotspots: [
    ladderOut('SCALETTA1'),
    thingInWater('ASPIRATORE', [1155, 990], LINES.nameVacuum, LINES.vacuums),
    thingInWater('ASPIRATORE2', [125, 1690], LINES.nameVacuum, LINES.vacuums),
    thingInWater('ASPIRATORE3', [1155, 2390], LINES.nameVacuum, LINES.vacuums),
    {
      on: 'CORDA',
      at: [310, 2880],
      within: REACH,
      name: LINES.nameRope,
      act: takeRope,
      use: { ITEMGANCIO: takeRope },
    },
    thingInWater('FONDOVASCASX', [970, 2870], LINES.nameBadge, LINES.badge, 200),
    thingInWater('FONDOVASCASX', PORTHOLE, LINES.namePorthole, LINES.porthole),
    ...PODS.map((place) => thingInWater('FONDOVASCASX', place, LINES.namePod, [LINES.pod1, LINES.pod2])),
  ],
  enter(play) {
    dive(play);
    thinkOnce(play, LINES.chlorophyllBath);
  },
  rules: breathe,
};

/**
 * Many hotspots here lie on the one background thing, so only their points tell them apart; a new
 * one needs a point of its own.
 */
export const RIGHT_TANK: Room<Chapter3> = {
  things: [
    at('FONDOVASCADX', 0, 0),
    at('SCALETTA2', 590, 100, { z: 2, animation: 1 }),
    at('VENTOLA', 1060, 1500, { z: 2 }),
    at('BOCCHETTE', 50, 2300, { z: 2 }),
  ],
  hotspots: [
    ladderOut('SCALETTA2'),
    thingInWater('VENTOLA', [1145, 1610], LINES.nameFan, [LINES.fan1, LINES.fan2]),
    thingInWater('BOCCHETTE', [110, 2420], LINES.nameSuckers, LINES.suckers),
    thingInWater('FONDOVASCADX', [900, 1440], LINES.nameDivingSuit, LINES.divingSuit),
    thingInWater('FONDOVASCADX', [1000, 2375], LINES.nameScratches, LINES.scratches),
    thingInWater('FONDOVASCADX', [820, 2600], LINES.nameScratches, LINES.scratches),
    thingInWater('FONDOVASCADX', [870, 2100], LINES.nameVendingMachine, LINES.drownedMachine),
    thingInWater('FONDOVASCADX', PORTHOLE, LINES.namePorthole, LINES.porthole),
    ...[250, 640, 1030].map((x) =>
      thingInWater('FONDOVASCADX', [x, 2870], LINES.nameBottom, [LINES.bottom1, LINES.bottom2], 200),
    ),
  ],
  enter: dive,
  rules: breathe,
};
