import type { Chapter3 } from '../../src/chapters/chapter3/memory.ts';
import { type Fight, testFights } from '../newcomer.ts';
import { resume } from '../player.ts';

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
  foe: ({ things }) => things.FLYER.first?.middle[0] ?? 620,
  signs(scene) {
    const owl = scene.things.FLYER.first;
    // Its eyes glow, and it comes down.
    return { strikes: owl?.animation === 2 || !scene.selected };
  },
  isWon: (scene) => scene.FLYERMORTO === 1,
};

testFights([owl]);
