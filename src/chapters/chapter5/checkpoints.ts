/*
 * Lists the saved places of the chapter, from which a play can be taken up again. Rooms reach them
 * by number through checkpoint(play, progress). What an entry restores adds to the entries before
 * it: the four dead creatures stand at 20 and are not repeated at 30. What it carries is a full
 * list, so the carpet appears at 80 and is gone at 90, where it covers the window.
 */
import type { Checkpoint } from '../../framework/story/facts.ts';
import type { Chapter5 } from './memory.ts';

const WEAPONS = ['ITEMSPADA', 'ITEMPICCONE'] as const;

/**
 * `at` is either an x position or the name of a thing placed in that room, such as a door.
 */
export const CHECKPOINTS: readonly Checkpoint<Chapter5>[] = [
  { progress: 10, restores: {}, carries: WEAPONS, room: 'TECHE1', at: 1800 },
  {
    progress: 20,
    restores: {
      TECAMONST1MORTO: 1,
      TECAMONST2MORTO: 1,
      TECAMONST3MORTO: 1,
      TECAMONST4MORTO: 1,
      fallen: {
        TECAMONSTER: { x: 1500 },
        TECAMONSTER2: { x: 940 },
        TECAMONSTER3: { x: 480 },
        TECAMONSTER4: { x: 870 },
        // It still stands in its capsule until saved place 80.
        TECAMONSTER5: { x: 460 },
      },
    },
    carries: WEAPONS,
    room: 'LABHALL',
    at: 'PORTALABSIN',
  },
  {
    progress: 30,
    restores: { BLOBFATTO: 1, BLOBMORTO: 1, BLOB2MORTO: 1 },
    carries: WEAPONS,
    room: 'LABORATORI',
    at: 'PORTATORNAHALL',
  },
  {
    progress: 40,
    restores: { GIRAINLABADESSO: 1 },
    carries: WEAPONS,
    room: 'LABORATORI',
    at: 'PORTATORNAHALL',
  },
  {
    progress: 50,
    restores: { POZARACREATA: 1, POZVERDECREATA: 1, LIGHTERPRESO: 1, MANOINCOLLATA: 1 },
    carries: WEAPONS,
    room: 'LABORATORI',
    at: 'FRIGO',
  },
  { progress: 60, restores: {}, carries: WEAPONS, room: 'LIBRERIA', at: 'PORTALABINLIB' },
  {
    progress: 70,
    restores: { SPOSTAMURO: 2, FINESTRAROTTA: 1 },
    carries: WEAPONS,
    room: 'LIBRERIA',
    at: 'PORTALABINLIB',
  },
  {
    progress: 80,
    restores: { TECAMONST5MORTO: 1, TAPPRESO: 1, owlWalks: true },
    carries: [...WEAPONS, 'ITEMTAPPETO'],
    room: 'TECHE1',
    at: 830,
  },
  { progress: 90, restores: { FINESTRAROTTA: 2 }, carries: WEAPONS, room: 'BOSSFINALE', at: 200 },
  { progress: 100, restores: { BOSSFINALEMORTO: 1 }, carries: ['ITEMSPADA'], room: 'BOSSFINALE', at: 200 },
];
