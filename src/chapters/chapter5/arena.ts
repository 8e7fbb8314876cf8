import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import { Architect } from './architect.ts';
import { bringFreedom, commonRules, thinkOnArrival } from './common.ts';
import { architectIsDead, type Chapter5 } from './memory.ts';

const VEINS = [
  [40, 90],
  [300, 60],
  [560, 100],
  [800, 70],
] as const;

export const ARENA: Room<Chapter5> = {
  things: [
    at('BOSSUNDERGROUND', -100, -100),
    at('BOSS', 1000, 100),
    at('OCCHIO', 1046, 230, { z: 3 }),
    ...VEINS.map(([x, y]) => at<Chapter5>('VENA', x, y, { z: 3 })),
  ],
  hotspots: [],
  enter(play) {
    checkpoint(play, 90);
    play.foes = [new Architect(play)];
    bringFreedom(play);
    if (!architectIsDead(play)) thinkOnArrival(play, LINES.architect);
  },
  rules(play) {
    // Help comes late here.
    commonRules(play, { helps: play.BOSSFINALECOLPITO >= 4 && !architectIsDead(play) });
  },
};
