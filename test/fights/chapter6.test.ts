import type { Chapter6 } from '../../src/chapters/chapter6/memory.ts';
import { type Fight, testFights } from '../newcomer.ts';
import { resume } from '../player.ts';

const CRYSTAL = 7360;
/** From here both the octopus and what it spits can be seen. */
const PLACE = 7200;

const octopus: Fight<Chapter6> = {
  name: 'the octopus',
  takes: {
    'heeds the signs': 65,
    'walks up and presses': 'loses',
    'stands and presses': 90,
    'hops and presses': 'loses',
  },
  begin: () => resume<Chapter6>('CHAPTER6', 80),
  goesBack({ MIDCORAL, avatar }) {
    if (MIDCORAL === 2) return undefined;
    return { to: CRYSTAL, strikes: Math.abs(avatar.middle[0] - CRYSTAL) < 100 };
  },
  foe: ({ things }) => things.POLIPOTESTA.first?.middle[0] ?? 7900,
  signs(scene) {
    const { things, avatar } = scene;
    const [x, y] = avatar.middle;
    const ink = [...things.MEDUSABALL].find(({ middle }) => middle[0] > x && middle[0] - x < 450);
    const isGlowing = things.TENTACOLI.some(({ animation }) => animation % 4 === 1);
    // He keeps at half height, and swims over what comes at him.
    return { to: PLACE, jumps: ink ? ink.middle[1] > y - 60 : y > 5900, strikes: isGlowing };
  },
  isWon: (scene) => scene.things.POLIPOTESTA.first?.animation === 2,
};

const CRABS = ['ENEMYGRANCHIOBASE2', 'ENEMYGRANCHIOBASE', 'ENEMYGRANCHIOBASE3'] as const;
/** Where he waits before each pool with a shark, on the way out and on the way back. */
const EDGES = [
  { shark: 'SHARK', out: 1450, back: 2150 },
  { shark: 'SHARK2', out: 3450, back: 4150 },
] as const;
const BOTTLE = 5530;
const WAY_OUT = 190;

/** First to the bottle, then back to the beach. */
const goalOf = ({ BOTTIGLIAPRESA }: Chapter6): number => (BOTTIGLIAPRESA === 0 ? BOTTLE : WAY_OUT);

const reef: Fight<Chapter6> = {
  name: 'the reef',
  takes: {
    'heeds the signs': 32,
    'walks up and presses': 'loses',
    'stands and presses': 'loses',
    'hops and presses': 48,
  },
  begin: () => resume<Chapter6>('CHAPTER6', 50),
  foe: goalOf,
  signs(scene) {
    const { things, avatar } = scene;
    const [x, y] = avatar.middle;
    const goal = goalOf(scene);
    const side = goal > x ? 1 : -1;
    const isAhead = (place: number, within: number) => (place - x) * side > 0 && (place - x) * side < within;
    // Whoever has fallen in climbs out.
    if (y > 500) return { to: goal, jumps: true, strikes: Math.abs(x - BOTTLE) < 150 };
    const crab = CRABS.map((name) => things[name].first!).find(({ middle }) => isAhead(middle[0], 420));
    // Dizzy crabs let him pass, for a moment.
    if (crab) return crab.animation === 3 ? { to: goal, runs: true } : { strikes: true };
    for (const { shark, out, back } of EDGES) {
      const edge = side > 0 ? out : back;
      if (Math.abs(edge - x) > 60) continue;
      const falls = things[shark].first?.animation === 2;
      return falls ? { to: goal, jumps: true } : { to: edge };
    }
    const isBeforeUrchins = [...things.RICCI].some(({ middle }) => isAhead(middle[0], 230));
    return { to: goal, jumps: isBeforeUrchins, strikes: Math.abs(x - goal) < 60 };
  },
  isWon: ({ BOTTIGLIAPRESA, FIGHTMODE }) => BOTTIGLIAPRESA === 1 && FIGHTMODE === 0,
};

testFights([reef, octopus]);
