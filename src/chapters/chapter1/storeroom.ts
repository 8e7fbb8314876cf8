/*
 * Lays out one room as plain data: pictures placed by x, y and depth z, and the spots that answer
 * when he tries them. Two of the spots are doors, which lead to 'SERVIZI' and to the yard
 * ('RETRO'), and the yard's own door leads back here. The room has no rules of its own, and the
 * one answer that depends on the state of the game is the coat rack's.
 */
import { CHAPTER1 as LINES } from '../../content/chapter1.ts';
import { hasCoin } from '../../framework/progress.ts';
import { door, examine } from '../../framework/story/answers.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import type { Chapter1 } from './memory.ts';

/**
 * A door names its target room and a thing there, so both exits end in 'PORTARIPOSTIGLIO' without
 * meaning the same door. The coat rack takes a function, so coin 1 is looked up when he examines
 * it.
 */
export const STOREROOM: Room<Chapter1> = {
  things: [
    at('FONDORIPOSTIGLIO', 0, 0),
    at('PORTASERVIZI4', 75, 250, { z: 1 }),
    at('ATTREZZI', 320, 300, { z: 2 }),
    at('ARMADIETTO', 500, 440, { z: 1 }),
    at('SCAFFALI', 600, 200, { z: 1 }),
    at('OCCHI', 1012, 350, { z: 1 }),
    at('PULIZIEDIS', 930, 560, { z: 4 }),
    at('BACINELLA', 1030, 520, { z: 2 }),
    at('BOTTIGLIE', 1190, 560, { z: 1 }),
    at('ATTACCAPANNI', 1330, 250, { z: 6 }),
    at('PORTARETRO', 1660, 250, { z: 4 }),
    at('LUCINO2', 760, 100, { z: 5 }),
    at('NERORIP', 0, 0, { z: 6 }),
    at('NERORIP2', 1520, 0, { z: 6 }),
    at('NERORIP3', 400, 0, { z: 6 }),
    at('FRONTHEAP', 120, 470, { layer: 'PP' }),
    at('FRONTCABLES', 1500, -10, { layer: 'PP' }),
    at('FRONTHEAP', 2380, 480, { layer: 'PP', mirrored: true }),
  ],
  hotspots: [
    door('PORTASERVIZI4', LINES.nameCorridor, ['SERVIZI', 'PORTARIPOSTIGLIO']),
    { on: 'ATTREZZI', name: LINES.nameCleaningTools, act: examine(LINES.cleaningTools) },
    {
      on: 'SCAFFALI',
      name: LINES.nameShelves,
      act: examine([
        LINES.shelvesGlimpse,
        [LINES.shelvesContents, (play) => play.sound.play('0SCAFFALI.mp3')],
      ]),
    },
    { on: 'OCCHI', at: [1020, 470], name: LINES.nameHole, act: examine(LINES.eyesInWall) },
    { on: 'BACINELLA', name: LINES.nameGreenBasin, act: examine(LINES.greenBasin) },
    {
      on: 'ATTACCAPANNI',
      name: LINES.nameCoatRack,
      act: examine(({ game }) => (hasCoin(game.store, 1) ? LINES.cleanScentAndCoin : LINES.cleanScent)),
    },
    door('PORTARETRO', LINES.nameYard, ['RETRO', 'PORTARIPOSTIGLIO']),
  ],
};
