/*
 * Lists the places from which the chapter can be taken up again, in rising order of progress. The
 * numbers match those given to checkpoint, such as 10 at the escape, 30 at the shears and 40 at
 * the card. Restores names only what is new since the entry before, so 20 does not repeat
 * SEIEVASO, while carries is written out in full each time.
 */
import type { Checkpoint } from '../../framework/story/facts.ts';
import type { Chapter4 } from './memory.ts';

/**
 * What he has from checkpoint 40 on. The shears of 30 are no longer among them, and later entries
 * add the pickaxe and then the sword.
 */
const KEPT = ['ITEMCHIAVEPRIG', 'ITEMGUANTI', 'ITEMPALA', 'ITEMTESSERAVIOLA'] as const;

export const CHECKPOINTS: readonly Checkpoint<Chapter4>[] = [
  {
    progress: 10,
    restores: { BANANFIRST: 4, CHIAVEPRESA: 1, SEIEVASO: 1 },
    carries: ['ITEMCHIAVEPRIG'],
    room: 'SECURITY1',
    at: 350,
  },
  {
    progress: 20,
    restores: { SKELETONMORTO: 1 },
    carries: ['ITEMCHIAVEPRIG'],
    room: 'SECURITY1',
    at: 'PORTACELLA',
  },
  {
    progress: 30,
    restores: {
      FREDLIBERATO: 1,
      TMAT2: 4,
      TPOZZA: 7,
      PRESIGUANTI: 1,
      EMERGENCY: 3,
      hasMetGun: 1,
      LUCEPOSATA: 1,
      CESOIEPRESE: 1,
    },
    carries: ['ITEMCHIAVEPRIG', 'ITEMGUANTI', 'ITEMCESOIE'],
    room: 'CELLADX',
    at: 'EXDETENUTO',
  },
  {
    progress: 40,
    restores: { STOPCEILING: 1, PALAINVISTA: 2, PALAPRESA: 1, TESSERINAVPRESA: 1 },
    carries: KEPT,
    room: 'SECURITY1',
    at: 'SECURITYROOM',
  },
  {
    progress: 50,
    restores: { SKELETON4MORTO: 1, SKELETON6MORTO: 1 },
    carries: KEPT,
    room: 'SURVEILLANCE',
    at: 'TORNASECURITY1',
  },
  {
    progress: 60,
    restores: { PICCONEPRESO: 1, ADESSOPUOIPICCONARE: 1, PICCONA: 5, VERMIPRESI: 1, FLYERMANGIATO: 1 },
    carries: [...KEPT, 'ITEMPICCONE'],
    room: 'SALASERVER',
    at: 'PORTAESCISALASERVER',
  },
  {
    progress: 70,
    restores: { SKELETON3MORTO: 1 },
    carries: [...KEPT, 'ITEMPICCONE'],
    room: 'SALAPRETRONO',
    at: 'PORTAESCISALAPRETRONO',
  },
  {
    progress: 80,
    restores: { SKELETON5MORTO: 1 },
    carries: [...KEPT, 'ITEMPICCONE'],
    room: 'SALAPRETRONO',
    at: 'PORTAESCISALAPRETRONO',
  },
  {
    progress: 90,
    restores: { SPADAPRESA: 1, SKELBOSSMORTO: 1, SKELBOSSHIT: 6 },
    carries: [...KEPT, 'ITEMPICCONE', 'ITEMSWORD'],
    room: 'SALATORTURE',
    at: 'PORTAESCITORTURE',
  },
];
