import type { ThingName } from './things.ts';

/** Who can speak, by the number of the portrait. */
const SPEAKERS = {
  tolvan: 0,
  duv: 1,
  vuzer: 2,
  zirevu: 3,
  lockedDoor: 4,
  doctor: 5,
  guard: 8,
  bystander: 10,
  secondBystander: 11,
  owl: 12,
  zuro: 13,
  skeleton: 14,
  sunbather: 17,
  lifeguard: 18,
  womanOnBeach: 19,
  kid: 20,
  secondWomanOnBeach: 21,
  sailor: 22,
  parrot: 23,
  surfer: 24,
  dealer: 25,
  barmaid: 26,
  silentMan: 27,
} as const;
export type Speaker = keyof typeof SPEAKERS;

/** Every face that can stand beside a line: the speakers', and Tolvan's in other clothes and in worse moods. */
export const PORTRAITS = {
  ...SPEAKERS,
  tolvanInCoat: 6,
  tolvanAsClown: 7,
  tolvanInTrunks: 16,
  tolvanWorried: 28,
  tolvanWorriedInCoat: 29,
  tolvanWorriedAsClown: 30,
  tolvanWorriedInTrunks: 31,
} as const;
export type Portrait = keyof typeof PORTRAITS;

/** As what speakers stand in the rooms. Whoever has just spoken is whom the next press is for. */
export const FIGURES: { readonly [Name in Speaker]?: readonly ThingName[] } = {
  duv: ['MISS'],
  vuzer: ['DONNAPULIZIE', 'SEDIE'],
  zirevu: ['RUDO'],
  doctor: ['DOTTORESSA'],
  guard: ['GUARDIA'],
  bystander: ['INNOCENT'],
  secondBystander: ['INNOCENT2'],
  zuro: ['SADMAN', 'ZURO'],
  sunbather: ['RAGAZZA'],
  lifeguard: ['COCONUTTREE', 'SHOWERS'],
  womanOnBeach: ['BAGNANTE1'],
  kid: ['CASTELLO'],
  secondWomanOnBeach: ['BAGNANTE3'],
  sailor: ['MARINAIO'],
  surfer: ['SURFISTA'],
  dealer: ['NEGOZIANTE'],
  barmaid: ['BARISTA'],
  silentMan: ['BAGNANTE4'],
};
