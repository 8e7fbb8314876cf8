/*
 * Sets up the room of the last fight and ties its pictures to the state of the fight. Entering
 * puts a new Architect into the foes; the mouth, its smoke and the eye then take their looks from
 * his phase. The veins and the eye's tint follow the count of blows, which is kept on the play and
 * not in the foe, so a new Architect goes on from that count.
 */
import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import type { Setting } from '../../engine/thing.ts';
import { think } from '../../framework/interface/text-boxes.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import { Architect } from './architect.ts';
import { bringFreedom, commonRules } from './common.ts';
import { architectIsDead, type Chapter5 } from './memory.ts';
import { DRY, reddened } from './tints.ts';

const VEINS = [
  [40, 90],
  [300, 60],
  [560, 100],
  [800, 70],
] as const;

/**
 * Undefined while no Architect is among the foes, so those who call it must allow for that.
 */
const architectOf = ({ foes }: Chapter5): Architect | undefined =>
  foes.find((foe): foe is Architect => foe instanceof Architect);

const gapes = (play: Chapter5): boolean => !!architectOf(play)?.gapes;

/** With each blow it swells. */
const eyeLook = (play: Chapter5): Setting => ({
  animation: architectOf(play)?.eye,
  tint: reddened(play.BOSSFINALECOLPITO / 10),
});

/** Every second blow dries up one of the veins that feed him, the nearest first. */
const veinLook = (play: Chapter5, place: number): Setting => {
  // Places count from the left and he stands on the right: place 3 dries at blow 2, place 0 at
  // blow 8.
  const isDry = architectIsDead(play) || VEINS.length - place <= play.BOSSFINALECOLPITO / 2;
  return isDry ? { tint: DRY, frame: 0 } : {};
};

export const ARENA: Room<Chapter5> = {
  things: [
    at('BOSSUNDERGROUND', -100, -100),
    at('BOSS', 1000, 100),
    at('BOSSBOCCA', 1000, 100, { z: 1, when: gapes }),
    at('FUMOC5', 1080, 430, { z: 4, when: gapes }),
    at('OCCHIO', 1046, 230, { z: 3, when: (play) => !architectIsDead(play), look: eyeLook }),
    at('OCCHIOEXPL', 1046, 230, { z: 3, when: architectIsDead }),
    ...VEINS.map(([x, y], place) =>
      at<Chapter5>('VENA', x, y, { z: 3, look: (play) => veinLook(play, place) }),
    ),
  ],
  // Up to the tip of his nose.
  changes: (play) => !architectIsDead(play) && { bounds: [50, 1020] },
  hotspots: [],
  enter(play) {
    checkpoint(play, 90);
    // Made even when he is already dead: his constructor then starts 'dies', which brings the fade
    // and the end of the chapter.
    play.foes = [new Architect(play)];
    bringFreedom(play);
    // Once he is dead, his dying plans a thought of its own.
    if (!architectIsDead(play)) think(play, LINES.architect);
  },
  // Help comes late here.
  fight: (play) => ({ helps: play.BOSSFINALECOLPITO >= 4 && !architectIsDead(play) }),
  rules: commonRules,
};
