/*
 * Lists the stages from which the story can go on, each with flags, items, a room and a place.
 * `restores` holds what a stage adds, so it is empty at 50, while `carries` is written out in full
 * each time: 60 names the rake and the gun again beside the bottle.
 */
import type { Checkpoint } from '../../framework/story/facts.ts';
import type { Chapter6 } from './memory.ts';

const ARMED = ['ITEMRASTRELLO', 'ITEMWATERGUN'] as const;

/**
 * `at` is either the name of a thing in that room or a plain x, such as 190.
 */
export const CHECKPOINTS: readonly Checkpoint<Chapter6>[] = [
  {
    progress: 10,
    restores: { CERCACREMA: 1, BINOCOLOPRESO: 1, BINCONSOKPRENDIRAST: 1, RASTRELLOPRESO: 1 },
    carries: ['ITEMRASTRELLO'],
    room: 'SPIAGGIA',
    at: 'TORRETTACONTR',
  },
  {
    progress: 20,
    restores: { CREMASOLAREPRESA: 1, CREMASOLARECONS: 1 },
    carries: ['ITEMRASTRELLO'],
    room: 'SPIAGGIA',
    at: 'RAGAZZA',
  },
  {
    progress: 30,
    restores: {
      DOLLARIPRESI: 1,
      hasPaidTurnstile: true,
      OSTRICAPRESA: 1,
      COMPRACROISSANT: 1,
      MANGIATO: 1,
      SODELTESORO: 1,
      WATERGUNPRESO: 1,
    },
    carries: ARMED,
    room: 'SPIAGGIA',
    at: 'PASSERELLA',
  },
  { progress: 40, restores: { SAIDEGLISCOGLI: 1 }, carries: ARMED, room: 'SPIAGGIA', at: 'SHOWERS' },
  { progress: 50, restores: {}, carries: ARMED, room: 'SCOGLI', at: 190 },
  {
    progress: 60,
    restores: { BOTTIGLIAPRESA: 1 },
    carries: [...ARMED, 'ITEMBOTTIGLIA'],
    room: 'SPIAGGIA',
    at: 'CANNETTE',
  },
  { progress: 80, restores: { SALPA: 1, MIDCORAL: 1 }, carries: ARMED, room: 'MEDUSACITY', at: 6500 },
];
