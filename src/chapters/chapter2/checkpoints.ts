/*
 * Holds, as data in rising order of progress, the flags, items and place with which the chapter is
 * taken up again.
 */
import type { Checkpoint } from '../../framework/story/facts.ts';
import type { Chapter2 } from './memory.ts';

/**
 * No flag is listed twice across the entries, while the blue card is carried in all of them. The
 * values must fit the rules that read them: DIALRUDO 2 is what mayLeave asks for.
 */
export const CHECKPOINTS: readonly Checkpoint<Chapter2>[] = [
  {
    progress: 25,
    restores: {
      DIALG: 4,
      VAIBACHECA: 1,
      VISTOOCCHIO: 1,
      MISSIONPRENDIEST: 1,
      INDAGATO: 2,
    },
    carries: ['ITEMTESSERABLU'],
    room: 'WORKING',
    at: 'ESTINTORE',
  },
  {
    progress: 75,
    restores: {
      ESTINTOREPRESO: 1,
      OCCHIORED: 1,
      FOGLIOPRESO: 1,
      ESCIGUARDIA: 1,
      AVVISO: 1,
      ARMADIETTO2: 6,
      GATESPENTO: 1,
      PASSOTESSERA: 3,
      FENDENTI: 5,
      UCCISA: 1,
      ANIMNEMICO1: 6,
      MANOPRESA: 1,
      TOGLILA: 1,
      MOSTRAMANO: 1,
      OKSPAZZATURA: 1,
      SACCOBUTTATO: 1,
      DIALRUDO: 2,
      LIBRIBUTTATI: 2,
    },
    carries: ['ITEMTESSERABLU'],
    room: 'CORSIE',
    at: 'DOTTORESSA',
  },
  {
    progress: 85,
    restores: {
      SIRINGAPRESA: 1,
      VELENOPRESO: 1,
      PAZIENTEMORTO: 1,
      UCCISACARN: 1,
      PUOISALIRE: 1,
      RECINTOAPERTO: 1,
      CBUCO: 3,
    },
    carries: ['ITEMTESSERABLU', 'ITEMPDPORCO'],
    room: 'FUORI',
    at: 'CANTIERE',
  },
];
