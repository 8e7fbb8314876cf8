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

testFights([octopus]);
