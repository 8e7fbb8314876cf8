/*
 * Lists the places where the story can resume, in order of progress, each with story fields to
 * set, items to hold, a room and a spot in it. The owl's landing asks for 25 by its number.
 */
import type { Checkpoint } from '../../framework/story/facts.ts';
import type { Chapter3 } from './memory.ts';

/**
 * An entry restores what changed since the one before, so DIALOWL is 1 at 25 and 0 at 35, but
 * carries names every item held: ITEMRAMPINO is there at 65 and gone at 75.
 */
export const CHECKPOINTS: readonly Checkpoint<Chapter3>[] = [
  {
    progress: 25,
    restores: { FLYERCREATO: 1, ENEMYHIT: 6, FLYERMORTO: 1, DIALOWL: 1, SCEGLIPIANO: 4 },
    carries: ['ITEMTESSERAROSSA', 'ITEMPDPORCO'],
    room: 'ASCENSORE',
    at: 240,
  },
  {
    progress: 35,
    restores: { DIALOWL: 0, PLANTMORTO: 1, GRATAAPERTA: 1, TSAD: 7, HEROPRESA: 1 },
    carries: ['ITEMTESSERAROSSA', 'ITEMPDPORCO', 'ITEMHEROKEY'],
    room: 'VASCHE',
    at: 'PORTATDV',
  },
  {
    progress: 45,
    restores: { FPSCANNER: 5, PC2SBLOCCATA: 1, PORTATORNAASC: 1, OLIOPRESO: 1 },
    carries: ['ITEMTESSERAROSSA', 'ITEMPDPORCO', 'ITEMHEROKEY'],
    room: 'PC2',
    at: 200,
  },
  {
    progress: 55,
    restores: { SLUG1MORTO: 1, SLUG2MORTO: 1, SLUG3MORTO: 1 },
    carries: ['ITEMTESSERAROSSA', 'ITEMPDPORCO', 'ITEMHEROKEY'],
    room: 'PC3',
    at: 'GRIGLIAPC3',
  },
  {
    progress: 65,
    restores: { CC2DX: 4, GANCIOPRESO: 1, CORDAPRESA: 1, RAMPINOPRESO: 1 },
    carries: ['ITEMTESSERAROSSA', 'ITEMPDPORCO', 'ITEMHEROKEY', 'ITEMRAMPINO'],
    room: 'PC3',
    at: 'SCALETTA1',
  },
  {
    progress: 75,
    restores: { CALAMITAFISICA: 1, TROVATOSSD: 1, PORTATORNAASC: 0 },
    carries: ['ITEMTESSERAROSSA', 'ITEMPDPORCO', 'ITEMHEROKEY', 'ITEMSSD'],
    room: 'PISCINE',
    at: 'PORTAPC2',
  },
];
