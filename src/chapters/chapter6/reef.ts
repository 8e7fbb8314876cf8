import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import type { Point } from '../../engine/geometry.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { think } from '../../framework/interface/text-boxes.ts';
import { pushPlayer } from '../../framework/player/energy.ts';
import { door } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Placement, type Room } from '../../framework/story/facts.ts';
import type { Chapter6 } from './memory.ts';
import { Crab, Shark, urchinRules } from './reef-foes.ts';
import { FAR_TOWN, ground, inDistance, inWater, shoreRules, sky, skyRules } from './seaside.ts';
import { splashes } from './under-water.ts';
import { ballRules, fireWaterGun, holdGun } from './water-gun.ts';

const ROCK_TOP = 630;
const POOL_FLOOR = 930;
const WATER_LINE = 755;
/** From here on to the left no crab comes, and he has his hands free before he is at the way out. */
const SAFE = 560;

const ROCKS = [
  [0, 1500],
  [2100, 3500],
  [4100, 5100],
  [5900, 6000],
] as const;
const STEPS = [1500, 1960, 3500, 3960, 5100, 5760];
const POOLS = ROCKS.slice(1).map(([to], i) => ({ from: ROCKS[i][1], to }));

const SOLIDS: readonly Placement<Chapter6>[] = [
  ...ROCKS.map(([from, to]) =>
    at<Chapter6>('OSTACOLO', from, ROCK_TOP, { width: to - from, height: POOL_FLOOR - ROCK_TOP }),
  ),
  ...STEPS.map((x) => at<Chapter6>('OSTACOLO', x, 740, { width: 140, height: 20, solid: 'ledge' })),
];

/** Where what falls comes down. */
const groundAt = (x: number): number =>
  ROCKS.some(([from, to]) => x >= from && x <= to) ? ROCK_TOP : WATER_LINE;

/** The rocks reach this far over the water. */
const OVERHANG = 30;

const WATER = POOLS.flatMap(({ from, to }) => {
  const left = from + OVERHANG;
  const width = (to - OVERHANG - left) / 2;
  return [left, left + width].map((x) =>
    at<Chapter6>('ACQUASCOGLI', x, WATER_LINE, { z: 8, width, starts: inWater }),
  );
});

/** It shows where he swims, at the foot of the picture, and hides no crab. */
const FRONT: readonly Placement<Chapter6>[] = [
  at('PPCANNETTE', 160, 0, { layer: 'PP' }),
  at('PPCANNETTE', 8540, 230, { layer: 'PP' }),
  ...[1500, 3000, 4500, 6000, 7500].map((x, i) =>
    at<Chapter6>((['PPSCOGLI', 'PPSCOGLI2', 'PPSCOGLI3'] as const)[i % 3], x, 790, { layer: 'PP' }),
  ),
];

/** Where help can stand on the rocks. */
const HELP = [500, 1350, 2250, 2850, 4200, 4980];

/** On the rock, some steps away from him. */
function nearestHelp(play: Chapter6): Point {
  const [here] = play.avatar.middle;
  const away = (x: number) => Math.abs(Math.abs(x - here) - 350);
  const [x] = HELP.toSorted((one, other) => away(one) - away(other));
  return [x, ROCK_TOP - 120];
}

/** Their claws reach as far as they pinch. */
const NEST = { z: 3, scale: 0.85 };

const isFight = (play: Chapter6): boolean => play.BOTTIGLIAPRESA === 0 || play.avatar.middle[0] > SAFE;

function takeBottle(play: Chapter6): void {
  play.BOTTIGLIAPRESA = 1;
  // The way back is as long as the way out.
  play.ASSORBIPOWERUP = 0;
  takeItem(play, 'ITEMBOTTIGLIA');
  fireWaterGun(play);
  think(play, LINES.mapLook);
}

export const REEF: Room<Chapter6> = {
  things: [
    ...sky(),
    ...FAR_TOWN,
    at('RELITTO', 2600, 226, { z: -1, starts: inDistance }),
    ...ground(2),
    ...SOLIDS,
    at('SCOGLITILED', 0, 550, { z: 1, starts: inDistance }),
    ...WATER,
    ...FRONT,
    at('BACKFROMSCOGLI', 100, 230, { z: 1 }),
    at('ENEMYGRANCHIOBASE2', 900, 430, { z: 3 }),
    at('SHARK', 1720, 950, { z: 7 }),
    at('ENEMYGRANCHIOBASE', 2450, 430, NEST),
    at('RICCI', 3030, 470, { z: 3 }),
    at('SHARK2', 3720, 950, { z: 7 }),
    at('RICCI', 4330, 470, { z: 3 }),
    at('ENEMYGRANCHIOBASE3', 4650, 430, NEST),
    at('BOTTIGLIA', 5500, 700, { z: 9, look: (play) => ({ animation: play.BOTTIGLIAPRESA }) }),
  ],
  hotspots: [
    door('BACKFROMSCOGLI', LINES.nameBackToBeach, ['SPIAGGIA', 'CANNETTE'], {
      within: 100,
      anyHeight: true,
      // Nobody turns his back on the crabs.
      when: (play) => play.FIGHTMODE === 0,
      sound: '0STEPS.mp3',
    }),
    {
      on: 'BOTTIGLIA',
      within: 200,
      at: [5530, 730],
      first: true,
      when: (play) => play.BOTTIGLIAPRESA === 0,
      name: LINES.nameMap,
      act: takeBottle,
    },
  ],
  // The bottle floats lower than he stands.
  changes: (play) =>
    play.BOTTIGLIAPRESA === 0 && play.avatar.middle[0] > 5600 && { viewY: { above: 170, highest: 590 } },
  enter(play) {
    checkpoint(play, 50);
    play.avatar.y = ROCK_TOP - play.avatar.height;
    play.WATERGUNNA = 0;
    play.foes = [
      new Crab(play, { crab: 'ENEMYGRANCHIOBASE', claw: 'ENEMYGRANCHIO', reach: 140 }),
      new Crab(play, { crab: 'ENEMYGRANCHIOBASE2', claw: 'ENEMYGRANCHIO2', reach: 80, walks: [650, 1150] }),
      new Crab(play, { crab: 'ENEMYGRANCHIOBASE3', claw: 'ENEMYGRANCHIO3', reach: 140 }),
      new Shark(play, 'SHARK'),
      new Shark(play, 'SHARK2'),
    ];
  },
  arrive: skyRules,
  fight: (play) => ({ isOn: isFight(play), helpAt: nearestHelp(play) }),
  rules(play) {
    holdGun(play);
    ballRules(play, groundAt);
    urchinRules(play);
    pushPlayer(play, -800);
    shoreRules(play);
    splashes(play, WATER_LINE);
  },
};
