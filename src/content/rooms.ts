// Size, views, speeds and music of every room of the game. What stands in a room is its chapter's business.

import type { Channel } from '../engine/sound.ts';
import type { SoundName } from './sounds.ts';

export interface Track {
  file: SoundName;
  channel: Channel;
}

export interface RoomFacts {
  width: number;
  /** Middle of the view at the room's right end: the room itself, the foreground, the background. */
  stops: { base: number; PP: number; SF?: number };
  /** The view does not follow along x; what lies far behind still does. */
  isFixed?: boolean;
  /**
   * Middle of the view's height: fixed, or so far below the top of his picture and between two bounds. With
   * `headroom` it stays in jumps, as long as his top is no farther above it.
   */
  viewY?: number | { above: number; lowest?: number; highest?: number; headroom?: number };
  /** His body stays between them. */
  bounds: [left: number, right: number];
  floor: number;
  ceiling?: number;
  jump: { speed: number; gravity: number; fall: number };
  /** He swims: always, or from this y of his downwards. */
  waterFrom?: number;
  /** Size of the avatar. */
  scale?: number;
  /** Nobody smiles here, nor plays with his tools. */
  isGrave?: boolean;
  music?: Track;
  ambience?: Track;
}

const GROUND_JUMP = { speed: 700, gravity: 1000, fall: 1000 };
export const SEA_JUMP = { speed: 150, gravity: 200, fall: 100 };
const UNDER_WATER = -10_000;

export const track = (file: SoundName, channel: Channel = 'music'): Track => ({ file, channel });
/** It dies away slowly. */
const slow = (file: SoundName): Track => track(file, 'slowMusic');
export const background = (file: SoundName): Track => track(file, 'background');

/** An ordinary room: the view stops half a picture before its ends, the body 50 px before its walls. */
const room = (width: number, music: Track | undefined, facts: Partial<RoomFacts> = {}): RoomFacts => ({
  width,
  stops: { base: width - 640, PP: (width - 640) * 1.5, SF: (width - 640) * 0.8 },
  bounds: [50, width - 50],
  floor: 630,
  jump: GROUND_JUMP,
  music,
  ...facts,
});

/** Stops of the views in rooms that are 2200 px wide. */
const longRoom = { base: 1560, PP: 2330 };

const TUTORIAL = {
  LETOTOWN: room(1920, track('0TUTORIAL.mp3'), {
    stops: { base: 1280, PP: 1920, SF: 1020 },
    bounds: [50, 1830],
  }),
};

const CHAPTER1 = {
  HALL: room(2560, track('0HALLSERVIZI.mp3')),
  SERVIZI: room(2840, track('0SERVIZI.mp3'), { stops: { base: 2200, PP: 3290 } }),
  BAGNOM: room(2200, track('0BAGNOM.mp3'), { stops: longRoom }),
  BAGNOF: room(2200, track('0BAGNOF.mp3'), { stops: longRoom }),
  SALARISTORO: room(1920, track('0SALARISTORO.mp3')),
  RIPOSTIGLIO: room(1920, track('0RIPOSTIGLIO.mp3')),
  LAVAGGIO: room(1920, track('0LAUDRY.mp3')),
  RETRO: room(1920, track('0RETRO.mp3'), {
    stops: { base: 1280, PP: 1920, SF: 1020 },
    // From a block one sees its edges, and from the highest wall his whole jump.
    viewY: { above: 110, headroom: 206, lowest: -250, highest: 360 },
    jump: { ...GROUND_JUMP, gravity: 800 },
  }),
};

const CHAPTER2 = {
  WORKING: room(2840, track('0HALLSERVIZI.mp3'), { stops: { base: 2200, PP: 3290 } }),
  OSPEDALE: room(2560, slow('0OSPEDALE.mp3')),
  BAGNOV: room(2560, slow('0BAGNOV.mp3'), {
    ambience: background('0CARNVAGCUORE.mp3'),
  }),
  SALAOPERATORIA: room(2200, track('0OSPEDALE.mp3'), { stops: longRoom }),
  CORSIE: room(1920, track('0OSPEDALE.mp3'), { isGrave: true }),
  FUORI: room(2200, slow('0RETRO.mp3'), {
    stops: { ...longRoom, SF: 1250 },
    // From the ledge one sees the ground below.
    viewY: { above: 110, headroom: 296, highest: 360 },
  }),
};

const tank: RoomFacts = room(1280, slow('0UNDERWATER.mp3'), {
  isFixed: true,
  viewY: { above: 160, lowest: 360, highest: 2770 },
  // Swimming he reaches further than his body.
  bounds: [115, 1165],
  floor: 3040,
  ceiling: 100,
  jump: { ...GROUND_JUMP, fall: 300 },
  waterFrom: UNDER_WATER,
});

const CHAPTER3 = {
  ASCENSORE: room(1100, slow('0ASCENSORE.mp3'), {
    stops: { base: 450, PP: 640 },
    isFixed: true,
    bounds: [-100, 1000],
  }),
  PISCINE: room(2200, track('0PC2.mp3'), { stops: longRoom }),
  VASCHE: room(4400, slow('0VASCHE.mp3')),
  PC2: room(2200, slow('0PC2.mp3'), { stops: longRoom }),
  PC3: room(1920, track('0PC3.mp3')),
  UNDERWATERSX: tank,
  UNDERWATERDX: tank,
};

/** In the dungeon feet stand lower than elsewhere, and so does the view. */
export const dungeon = { floor: 650, viewY: 380 };

const cell: RoomFacts = room(1280, slow('0PRIGIONI.mp3'), {
  stops: { base: 640, PP: 640 },
  isFixed: true,
  ...dungeon,
});

const CHAPTER4 = {
  SECURITY1: room(2200, track('0SECURITY1.mp3'), {
    stops: longRoom,
    bounds: [130, 560],
    floor: 610,
    scale: 0.8,
  }),
  CELLASX: cell,
  CELLADX: cell,
  SURVEILLANCE: room(2560, slow('0SURV.mp3'), { ...dungeon }),
  SALASERVER: room(1920, track('0SALASERVER.mp3'), { ...dungeon }),
  SALAPRETRONO: room(2200, track('0SALAPRETRONO.mp3'), {
    stops: { ...longRoom, SF: 1250 },
    ...dungeon,
  }),
  SALATORTURE: room(4400, track('0SALATORTURE.mp3'), { ...dungeon }),
};

const CHAPTER5 = {
  TECHE1: room(2200, track('0TECHE.mp3'), { stops: longRoom }),
  TECHE2: room(2200, slow('0TECHE.mp3'), { stops: longRoom }),
  TECHE3: room(2200, track('0TECHE.mp3'), { stops: longRoom }),
  LABHALL: room(1920, slow('0LABHALL.mp3')),
  LABORATORI: room(2200, track('0LAB1.mp3'), { stops: longRoom }),
  LIBRERIA: room(2200, slow('0LIBRARY.mp3'), { stops: longRoom }),
  BOSSFINALE: room(1280, track('0BOSSFINALE.mp3'), { isFixed: true }),
};

const CHAPTER6 = {
  SPIAGGIA: room(8000, track('0SPIAGGIA.mp3'), {
    ambience: background('0GABBIANO.mp3'),
  }),
  LUNGOMARE: room(8000, slow('0LUNGOMARE.mp3'), {
    ambience: background('0GABBIANO.mp3'),
  }),
  SCOGLI: room(6000, slow('0SPIAGGIA.mp3'), {
    viewY: { above: 60, lowest: 345, highest: 590 },
    floor: 930,
    waterFrom: 600,
  }),
  MAREBASSO: room(8000, slow('0TREASUREWATERS.mp3'), {
    bounds: [50, 4200],
    floor: 640,
    ceiling: 185,
    scale: 0.6,
    jump: SEA_JUMP,
    waterFrom: UNDER_WATER,
  }),
  MEDUSACITY: room(8000, slow('0TREASUREWATERS.mp3'), {
    viewY: { above: 160 },
    floor: 6250,
    ceiling: 200,
    jump: { ...SEA_JUMP, fall: 250 },
    waterFrom: UNDER_WATER,
  }),
};

const CHAPTER7 = {
  MONTAGNA: room(8000, track('0MOUNTAIN.mp3'), { viewY: { above: 160 }, bounds: [20, 7990] }),
};

/** Rooms that no chapter holds. */
const ELSEWHERE = {
  STREET: room(3840, undefined),
};

export const ROOMS = {
  ...TUTORIAL,
  ...CHAPTER1,
  ...CHAPTER2,
  ...CHAPTER3,
  ...CHAPTER4,
  ...CHAPTER5,
  ...CHAPTER6,
  ...CHAPTER7,
  ...ELSEWHERE,
} satisfies Record<string, RoomFacts>;

export type RoomName = keyof typeof ROOMS;
