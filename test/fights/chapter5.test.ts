import type { Chapter5 } from '../../src/chapters/chapter5/memory.ts';
import { beside, type Fight, testFights } from '../newcomer.ts';
import { standIn } from '../player.ts';

const EYE = 1110;

const architect: Fight<Chapter5> = {
  name: 'the head in the wall',
  takes: {
    'heeds the signs': 56,
    'walks up and presses': 'loses',
    'stands and presses': 'loses',
    'hops and presses': 'loses',
  },
  begin: () => standIn<Chapter5>('CHAPTER5', 'BOSSFINALE', 200, { progress: 90 }),
  foe: () => EYE,
  signs(scene) {
    const { things } = scene;
    const [x] = scene.avatar.middle;
    // The wave rolls towards him.
    const wave = things.BOSSVOMIT.first;
    if (wave && Math.abs(wave.middle[0] - x) < 420) return { jumps: true };
    const shadow = [...things.OMBRAC5].find((dark) => x > dark.x - 20 && x < dark.x + dark.width + 20);
    if (shadow) return { to: shadow.middle[0] - shadow.width / 2 - 90 };
    const isOpen = things.OCCHIO.first?.animation === 1;
    if (!isOpen) return { to: 800 };
    const isNear = Math.abs(EYE - x) < 230;
    return { to: beside(scene, EYE, 150), jumps: isNear, strikes: isNear };
  },
  isWon: (scene) => scene.BOSSFINALEMORTO === 1,
};

testFights([architect]);
