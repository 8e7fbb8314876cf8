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

/** Every face that can stand beside a line: the speakers', and Tolvan's in other clothes. */
export const PORTRAITS = { ...SPEAKERS, tolvanInCoat: 6, tolvanAsClown: 7, tolvanInTrunks: 16 } as const;
export type Portrait = keyof typeof PORTRAITS;
