/*
 * Lists the points from which the chapter can be taken up again, as plain data: the facts to
 * restore, the items in his pockets and the place where he stands.
 */
import type { Checkpoint } from '../../framework/story/facts.ts';
import type { Chapter1 } from './memory.ts';

/**
 * Each later entry names only facts that no earlier one sets, but lists `carries` in full:
 * ITEMCHIAVE stands at 65 and again at 75.
 */
export const CHECKPOINTS: readonly Checkpoint<Chapter1>[] = [
  {
    progress: 25,
    restores: {
      PROCEDITICKET: 1,
      FUTURE: 2,
      OKKTICK: 1,
      ACCETTAZIONEFATTA: 1,
      PIANGECUORE: 1,
      DISTRX: 2,
      DISTRAGGIUSTATO: 1,
      AGGIUSTATO: 3,
    },
    carries: ['ITEMCHIAVETTA'],
    room: 'HALL',
    at: 'MISS',
  },
  {
    progress: 50,
    restores: {
      CAFFEPRESO: 2,
      TEPRESO: 1,
      TECONSEGNATO: 1,
      CHIAVETTARICONSEGNATA: 1,
      BAGNISBLOCCATI: 2,
      ADDETTAVIA: 1,
    },
    carries: [],
    room: 'HALL',
    at: 'SERVICESAREA',
  },
  {
    progress: 65,
    restores: { SECCHIO: 2, GOCCIATOLTA: 1, SAPONEOK: 1, SAPP: 2, ANIMGRIGLIA: 4 },
    carries: ['ITEMCHIAVE'],
    room: 'HALL',
    at: 'SERVICESAREA',
  },
  {
    progress: 75,
    restores: { RUDOD: 13, ULTIMAFASE: 1 },
    carries: ['ITEMCHIAVE', 'ITEMTESSERABLU'],
    room: 'HALL',
    at: 'SERVICESAREA',
  },
];
