/** What his hands are free for while a pose lasts: he walks on, stands, or a step ends the pose. */
type Meanwhile = 'moves' | 'stands' | 'step ends it';

interface OneShotPose {
  /** Number of the animation in work clothes. */
  plain: number;
  /** In the doctor's coat; as a clown. The plain one, if they are missing. */
  coat?: number;
  clown?: number;
  /** Off the ground; under water. */
  air?: number;
  water?: number;
  seconds: number;
  meanwhile: Meanwhile;
}

/** Poses of `TOLVANC3` that last for their time and then give way. */
const CLOTHED = {
  acts: { plain: 3, coat: 11, clown: 14, seconds: 0.8, meanwhile: 'step ends it' },
  looksUp: { plain: 1, coat: 24, clown: 15, seconds: 1.3, meanwhile: 'step ends it' },
  bends: { plain: 23, coat: 11, clown: 14, seconds: 1.3, meanwhile: 'step ends it' },
  dresses: { plain: 23, coat: 11, clown: 14, seconds: 3, meanwhile: 'stands' },
  isHurt: { plain: 40, coat: 46, clown: 41, air: 47, water: 47, seconds: 0.6, meanwhile: 'moves' },
  handsUp: { plain: 17, coat: 45, clown: 19, seconds: Number.POSITIVE_INFINITY, meanwhile: 'stands' },
  surrenders: {
    plain: 17,
    coat: 45,
    clown: 19,
    seconds: Number.POSITIVE_INFINITY,
    meanwhile: 'step ends it',
  },
  blade: { plain: 9, seconds: 0.5, meanwhile: 'moves' },
  crowbar: { plain: 27, air: 39, seconds: 0.8, meanwhile: 'moves' },
  shovel: { plain: 28, air: 35, seconds: 0.5, meanwhile: 'moves' },
  pickaxe: { plain: 36, air: 37, seconds: 0.5, meanwhile: 'moves' },
  sword: { plain: 43, air: 44, seconds: 0.5, meanwhile: 'moves' },
  umbrella: { plain: 20, air: 20, seconds: 0.5, meanwhile: 'moves' },
  forcesLocker: { plain: 22, seconds: 0.8, meanwhile: 'stands' },
  repairs: { plain: 4, seconds: 4, meanwhile: 'stands' },
  unscrews: { plain: 30, seconds: 1.5, meanwhile: 'stands' },
  sprays: { plain: 21, seconds: 2, meanwhile: 'stands' },
  isHeld: { plain: 42, seconds: 1.2, meanwhile: 'stands' },
} satisfies Record<string, OneShotPose>;

/** Only on the beach. */
const SUMMERLY = {
  rakes: { plain: 6, seconds: 1.5, meanwhile: 'stands' },
  shoots: { plain: 8, water: 10, seconds: 0.4, meanwhile: 'moves' },
  cheers: { plain: 14, seconds: 3, meanwhile: 'stands' },
} satisfies Record<string, OneShotPose>;

const POSES: Record<PoseName, OneShotPose> = { ...CLOTHED, ...SUMMERLY };
export type PoseName = keyof typeof CLOTHED | keyof typeof SUMMERLY;

/** The same moments in swimming trunks. */
const IN_TRUNKS: Partial<Record<PoseName, OneShotPose>> = {
  acts: { plain: 2, seconds: 0.8, meanwhile: 'step ends it' },
  bends: { plain: 5, seconds: 0.8, meanwhile: 'step ends it' },
  looksUp: { plain: 11, seconds: 0.8, meanwhile: 'step ends it' },
  isHurt: { plain: 7, air: 13, water: 13, seconds: 0.6, meanwhile: 'moves' },
};

export function poseFacts(name: PoseName, clothes: Clothes): OneShotPose {
  return (clothes === 'trunks' && IN_TRUNKS[name]) || POSES[name];
}

export interface GroundPoses {
  stands: number;
  /** When there is nothing to smile about. */
  worries?: number;
  walks: number;
  runs: number;
  /** Slides on while he already looks the other way. */
  brakes: number;
  jumps: number;
  swims: number;
}

/** What he shows between the one-shot poses, by what he wears. */
export const WEAR = {
  plain: { stands: 0, worries: 48, walks: 2, runs: 25, brakes: 5, jumps: 29, swims: 26 },
  coat: { stands: 7, walks: 6, runs: 32, brakes: 8, jumps: 16, swims: 26 },
  clown: { stands: 12, walks: 13, runs: 31, brakes: 18, jumps: 38, swims: 26 },
  trunks: { stands: 0, worries: 15, walks: 1, runs: 9, brakes: 12, jumps: 3, swims: 4 },
  winter: { stands: 0, walks: 1, runs: 9, brakes: 2, jumps: 3, swims: 0 },
} satisfies Record<string, GroundPoses>;
export type Clothes = keyof typeof WEAR;

export const LADDER_POSE = 10;
export const TRAP_POSE = 34;
