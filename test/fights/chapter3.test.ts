import type { Chapter3 } from '../../src/chapters/chapter3/memory.ts';
import type { Thing } from '../../src/engine/thing.ts';
import { beside, type Fight, testFights } from '../newcomer.ts';
import { resume, standIn } from '../player.ts';

const PANEL = 620;
const DIVES = 2;

const owl: Fight<Chapter3> = {
  name: 'the owl in the lift',
  takes: {
    'heeds the signs': 30,
    'walks up and presses': 54,
    'stands and presses': 58,
    'hops and presses': 62,
  },
  begin() {
    const me = resume<Chapter3>('CHAPTER3', 0);
    me.use('SCEGLIPIANO');
    me.until(() => me.scene.things.FLYER.exists, 5, 'the owl comes');
    return me;
  },
  foe: ({ things }) => things.FLYER.first?.middle[0] ?? PANEL,
  // Its eyes glow, and it comes down.
  signs: ({ things, selected }) => ({ strikes: things.FLYER.first?.animation === DIVES || !selected }),
  isWon: (scene) => scene.FLYERMORTO === 1,
};

const PUDDLES = ['SPUTO', 'SPUTO2', 'SPUTO3', 'SPUTO4', 'SPUTO5', 'SPUTO6'] as const;
const HANGS = 2;
const LIPS = [1550, 315] as const;
const FLOOR = 570;
/** So far from the lips a ball can be seen coming. */
const WAITS_AT = 1180;

/** Where a ball will burst, as one sees from its way. */
const landingOf = ({ middle: [x, y] }: Thing): number =>
  LIPS[0] + ((x - LIPS[0]) * (FLOOR - LIPS[1])) / Math.max(1, y - LIPS[1]);

const lips: Fight<Chapter3> = {
  name: 'the lips in the floor',
  takes: {
    'heeds the signs': 52,
    'walks up and presses': 'loses',
    'stands and presses': 'loses',
    'hops and presses': 'loses',
  },
  begin: () => standIn<Chapter3>('CHAPTER3', 'PISCINE', WAITS_AT, { progress: 25, story: { DIALOWL: 0 } }),
  foe: () => LIPS[0],
  signs(scene) {
    const { things, selected, FIGHTMODE, ENERGYATOLVAN } = scene;
    const [x] = scene.avatar.middle;
    const ball = things.PALLAACIDA.first;
    if (ball) return { to: Math.min(x, landingOf(ball) - 130) };
    const puddles = PUDDLES.flatMap((name) => [...things[name]].map(({ middle }) => middle[0]));
    const under = puddles.find((place) => Math.abs(place - x) < 90);
    if (under) return { to: x < under ? under - 120 : under + 120 };
    const hangs = things.MOUTH.first?.animation === HANGS;
    if (hangs && Math.abs(x - LIPS[0]) < 200) return { strikes: true };
    const can = ENERGYATOLVAN > 1 ? things.POWERUP.first : undefined;
    const to = can?.middle[0] ?? (hangs ? beside(scene, LIPS[0], 150) : WAITS_AT);
    const isAhead = puddles.some((place) => (place - x) * (to - x) > 0 && Math.abs(place - x) < 170);
    if (isAhead && !hangs) return {};
    return { to, jumps: isAhead, strikes: FIGHTMODE === 1 && !selected };
  },
  isWon: (scene) => scene.PLANTMORTO === 1,
};

testFights([owl, lips]);
