import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { approach, distance } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { talk } from '../../framework/interface/text-boxes.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { door } from '../../framework/story/answers.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import type { Chapter6 } from './memory.ts';
import { glitter, HOUR_LIGHT, inWater, row, sky, skyRules } from './seaside.ts';
import { bubbles, shoals, splash, splashes, WATER_LINE } from './under-water.ts';

const BUOY = 3950;
const STING = 80;

/** Jellyfish rise and sink between two heights; one kind leaps out of the water. */
const JELLYFISH: readonly { name: ThingName; places: readonly number[]; top: number; speed: number }[] = [
  { name: 'MEDUSA2', places: [4500, 5340, 6180, 7020], top: 140, speed: 160 },
  { name: 'MEDUSA3', places: [4920, 5760, 6600], top: 290, speed: 100 },
];
const BOTTOM = 500;
const SINKS = 0;
const RISES = 1;
/** Degrees in a step. */
const SOMERSAULT = 5;

/** They start in turn rising and sinking. */
const jellyfish = JELLYFISH.flatMap(({ name, places }) => places.map((x) => ({ name, x })))
  .sort((one, other) => one.x - other.x)
  .map(({ name, x }, i) =>
    at<Chapter6>(name, x, i % 2 ? 480 : 300, { z: 4, animation: i % 2 ? SINKS : RISES }),
  );

/** It turns a somersault, and goes back head first. */
function turnJellyfish(animal: Thing, way: typeof SINKS | typeof RISES): void {
  if (animal.animation === way) return;
  animal.set({ animation: way, angle: 180 });
}

function moveJellyfish(play: Chapter6, animal: Thing, top: number, speed: number): void {
  if (animal.y <= top) turnJellyfish(animal, SINKS);
  if (animal.y >= BOTTOM) turnJellyfish(animal, RISES);
  animal.angle = approach(animal.angle, 0, SOMERSAULT);
  const wasAbove = animal.middle[1] < WATER_LINE;
  animal.y += (animal.animation === RISES ? -1 : 1) * speed * STEP;
  if (wasAbove !== animal.middle[1] < WATER_LINE) splash(play, animal.middle[0], WATER_LINE, 0.5);
  // He is drawn small here, from his feet up.
  if (distance(animal.middle, [play.avatar.middle[0], play.avatar.y + 224]) < STING) hurtPlayer(play);
}

/** The lifeguard sees everything. */
function whistleAtBuoy(play: Chapter6): void {
  const isTooFar = play.isDay && play.avatar.middle[0] > BUOY;
  if (!isTooFar || !play.once('too far out')) return;
  play.sound.playIfSilent('0FISCHIETTO.mp3');
  talk(play, 'lifeguard', LINES.buoyWarning);
}

/** They rise from the bed of the sea, so many px high for each of their width: x, width. */
const banks = (
  name: ThingName,
  slope: number,
  rest: Parameters<typeof at<Chapter6>>[3],
  places: readonly (readonly [number, number])[],
) =>
  places.map(([x, width], i) => {
    const height = width * slope;
    return at<Chapter6>(name, x, 600 - height, { width, height, mirrored: i % 2 > 0, ...rest });
  });

/** Coral between the gangway and the end of the sea, and low banks far behind it. */
const BANKS = [
  ...banks('BEACHCXW4', 0.54, { z: 2 }, [
    [620, 340],
    [1350, 480],
    [2250, 300],
    [2900, 520],
    [3620, 380],
    [4700, 460],
    [5600, 330],
  ]),
  ...banks('SECCA', 1 / 6, { layer: 'SF', z: 3, starts: inWater }, [
    [60, 900],
    [880, 620],
    [1560, 1100],
    [2500, 760],
    [3300, 980],
    [4180, 640],
    [4800, 900],
    [5700, 760],
  ]),
];

export const SHALLOW_SEA: Room<Chapter6> = {
  things: [
    ...sky(),
    ...row('FONDOMARE', 6, { x: -130, y: WATER_LINE, layer: 'SF', z: 2, starts: inWater }),
    ...row('PELODACQUA', 13, { y: WATER_LINE - 10, every: 640, z: 3 }),
    ...row('SABBIAMARE', 7, { y: 590, z: 1 }),
    // The fish ask for this one.
    at('BEACHCXW4', 7000, 330, { z: 2 }),
    ...BANKS,
    HOUR_LIGHT,
    at('PONTEGGIOUW', 170, 190, { z: 2 }),
    at('BOA', 3950, 205, { z: 6 }),
    at('CORDABOA', 4190, 275, { z: 6, when: (play) => play.isDay }),
    ...jellyfish,
  ],
  hotspots: [
    door('PONTEGGIOUW', LINES.nameGangway, ['SPIAGGIA', 'PONTEGGIO'], {
      within: 140,
      anyHeight: true,
      sound: '0ENTERWATER.mp3',
    }),
  ],
  changes: (play) => !play.isDay && { bounds: [50, 7950] },
  enter(play) {
    play.avatar.y = 250;
  },
  arrive: skyRules,
  hurts: () => true,
  rules(play) {
    for (const { name, top, speed } of JELLYFISH) {
      for (const animal of play.things[name]) moveJellyfish(play, animal, top, speed);
    }
    whistleAtBuoy(play);
    skyRules(play);
    glitter(play, { name: 'ONDE4', water: [WATER_LINE, WATER_LINE + 12], layer: 'base' });
    bubbles(play, 'BOLLICINE', [play.avatar.middle[0], 500], 500);
    shoals(play, [450, 550]);
    splashes(play, WATER_LINE);
  },
};
