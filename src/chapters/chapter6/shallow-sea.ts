import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { distance } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { talk } from '../../framework/interface/text-boxes.ts';
import { RIGHT } from '../../framework/play.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { travel } from '../../framework/rooms/travel.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import type { Chapter6 } from './memory.ts';
import { glitter, row, sky, skyRules } from './seaside.ts';
import { bubbles, shoals, splashes } from './under-water.ts';

const WATER_LINE = 275;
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

/** They start in turn rising and sinking. */
const jellyfish = JELLYFISH.flatMap(({ name, places }) => places.map((x) => ({ name, x })))
  .sort((one, other) => one.x - other.x)
  .map(({ name, x }, i) =>
    at<Chapter6>(name, x, i % 2 ? 480 : 300, { z: 4, animation: i % 2 ? SINKS : RISES }),
  );

function moveJellyfish(play: Chapter6, animal: Thing, top: number, speed: number): void {
  if (animal.y <= top) animal.animation = SINKS;
  if (animal.y >= BOTTOM) animal.animation = RISES;
  animal.y += (animal.animation === RISES ? -1 : 1) * speed * STEP;
  // He is drawn small here, from his feet up.
  if (distance(animal.middle, [play.avatar.middle[0], play.avatar.y + 224]) < STING) hurtPlayer(play);
}

/** The lifeguard sees everything. */
function whistleAtBuoy(play: Chapter6): void {
  const isTooFar = !play.isSeaOpen && play.avatar.middle[0] > BUOY;
  if (!isTooFar || !play.once('too far out')) return;
  play.sound.playIfSilent('0FISCHIETTO.mp3', 4);
  talk(play, 'lifeguard', LINES.buoyWarning);
}

export const SHALLOW_SEA: Room<Chapter6> = {
  things: [
    ...sky(),
    ...row('FONDOMARE', 7, { y: WATER_LINE }),
    ...row('SABBIAMARE', 7, { y: 590, z: 1 }),
    at('BEACHCXW4', 7000, 330, { z: 2 }),
    at('PONTEGGIOUW', 170, 190, { z: 2 }),
    at('BOA', 3950, 205, { z: 6 }),
    at('CORDABOA', 4190, 275, { z: 6, when: (play) => !play.isSeaOpen }),
    ...jellyfish,
  ],
  hotspots: [
    {
      on: 'PONTEGGIOUW',
      within: 140,
      anyHeight: true,
      name: LINES.nameGangway,
      isWay: true,
      act: (play) => travel(play, 'SPIAGGIA', 'PONTEGGIO', { facing: RIGHT, sound: '0ENTERWATER.mp3' }),
    },
  ],
  changes: (play) => play.isSeaOpen && { bounds: [50, 8000] },
  enter(play) {
    play.avatar.y = 250;
  },
  rules(play) {
    for (const { name, top, speed } of JELLYFISH) {
      for (const animal of play.things[name]) moveJellyfish(play, animal, top, speed);
    }
    whistleAtBuoy(play);
    skyRules(play);
    glitter(play, { name: 'ONDE4', y: 260, radius: 150, layer: 'base' });
    bubbles(play, 'BOLLICINE', [play.avatar.middle[0], 500], 500);
    shoals(play);
    splashes(play, WATER_LINE);
  },
};
