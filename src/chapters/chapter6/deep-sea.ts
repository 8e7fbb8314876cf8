import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import { SEA_JUMP, track } from '../../content/rooms.ts';
import { STEP } from '../../engine/clock.ts';
import { approach, clamp } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { setFight } from '../../framework/foes/swing.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, say, think } from '../../framework/interface/text-boxes.ts';
import { RIGHT } from '../../framework/play.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Placement, type Room } from '../../framework/story/facts.ts';
import { busyFor } from '../../framework/story/moments.ts';
import { Dolphin } from './dolphin.ts';
import { ARENA } from './ink.ts';
import type { Chapter6 } from './memory.ts';
import { Octopus } from './octopus.ts';
import { glitter, HOUR_LIGHT, row, sky, skyRules } from './seaside.ts';
import { bubbles, shoals, splash, splashes } from './under-water.ts';
import { holdGun, waveRules } from './water-gun.ts';

const WATER_LINE = 275;
const BED = 6250;
/** Whoever comes down here meets the dolphin. */
const MEETING = { x: 4000, y: 1700 };
/** Who has met it once begins here, above the crystal. */
const NEAR_CRYSTAL = { x: 6400, y: 4800 };
/** Near the surface there are neither fish nor bubbles. */
const LIFE_FROM = 600;

function takeCrystal(play: Chapter6, crystal: Thing): void {
  play.MIDCORAL = 2;
  takeItem(play, 'ITEMPIFFERO');
  say(play, LINES.crystalTaken);
  play.sound.play('0POLIPOHIT3.mp3', 3);
  play.foes.push(new Octopus(play, crystal));
  // It comes from there.
  play.DIREZIONE = RIGHT;
}

function meetDolphin(play: Chapter6): void {
  const { x, y } = play.avatar;
  if (play.hasMetDolphin || x > MEETING.x || y < MEETING.y) return;
  play.MIDCORAL = 1;
  checkpoint(play, 80);
  play.foes.push(new Dolphin(play));
}

// The voyage

const isHomeward = (play: Chapter6): boolean => play.isHomeward;

/** The boat, where it will lie at anchor, and what it takes home. */
const BOAT = [
  at<Chapter6>('MARINAIO', 552, -58, { z: 1, scale: 0.44, mirrored: true }),
  at<Chapter6>('BARCHETTA2', 620, WATER_LINE - 340, { z: 2 }),
  at<Chapter6>('CHIGLIA', 590, WATER_LINE - 10, { z: 3 }),
  at<Chapter6>('DIAMANTE', 790, 113, { z: 3, scale: 0.5, animation: 2, when: isHomeward }),
  ...[796, 812, 872, 886].map((x) => at<Chapter6>('BOTTONE', x, 190, { z: 4, scale: 0.6, when: isHomeward })),
];
/** On its deck he is as small as the sailor, and one sees the sky. */
const ON_DECK = { floor: WATER_LINE - 42, scale: 0.44, viewY: 175 };
/** Where he stands in it, from its left edge. */
const PLACE = 90;
/** It comes from so far away, px, at so many in a second. */
const WAY = 330;
const SAILS = 130;
/** The ship's bell, waves, and somebody goes over board. */
const VOYAGE = 2.9;

function setSail(play: Chapter6): void {
  for (const part of BOAT) play.laid.get(part)?.set({ x: part.x - WAY });
  if (play.isHomeward) return;
  play.sound.play('0SALPA.mp3', 6);
  busyFor(play, VOYAGE, () => dive(play));
}

function sailOn(play: Chapter6): void {
  for (const part of BOAT) {
    const thing = play.laid.get(part);
    if (thing) thing.x = approach(thing.x, part.x, SAILS * STEP);
  }
  const { avatar, things } = play;
  if (play.isAboard) avatar.x = things.BARCHETTA2.first!.x + PLACE - avatar.width / 2;
}

function dive(play: Chapter6): void {
  play.hasDived = true;
  play.avatar.y = 250;
  splash(play, play.avatar.middle[0], WATER_LINE, 1.6);
  think(play, hasSaid(play, LINES.buoyWarning) ? LINES.dive : LINES.diveUnwarned);
}

/** Far out in the water: x, y, width. */
const PINNACLES = [
  [300, 1560, 380],
  [1120, 1420, 560],
  [1620, 1180, 440],
  [1980, 1620, 620],
  [2560, 1240, 520],
  [3120, 1500, 400],
];
const DEEP_PINNACLES = [
  [4250, 3500, 460],
  [4700, 4300, 620],
  [5580, 3300, 520],
  [6060, 4100, 560],
];
const pinnacles = (places: number[][], foot: number, tint: string) =>
  places.map(([x, y, width], i) =>
    at<Chapter6>('GUGLIA', x, y, {
      layer: 'SF',
      z: 3,
      width,
      height: foot - y,
      mirrored: i % 2 > 0,
      tint,
      opacity: 90 + 30 * (i % 3),
    }),
  );

/** Lamps float where the dolphin will lead him: x, y, size. */
const LAMPS = [
  [1500, 1300, 130],
  [2150, 1720, 150],
  [2800, 2060, 170],
  [5560, 2900, 190],
  [5950, 3560, 170],
  [6240, 4200, 200],
  [6560, 4820, 180],
  [7020, 5260, 210],
];

/** The crystal's bed is empty, and nobody holds the bell tower any more. */
const onceFound = (play: Chapter6) => ({ animation: play.hasFoundCrystal ? 1 : 0 });

/** A wall with lights on its ledges, and soft shapes far out: so it goes down, and not just on. */
const WAY_DOWN: readonly Placement<Chapter6>[] = [
  ...[900, 1500, 2100].map((y, i) => at<Chapter6>('SPORGENZA', 240 - 50 * (i % 2), y)),
  ...[1250, 1850].map((y, i) => at<Chapter6>('SPORGENZA', 3690 + 40 * i, y, { mirrored: true })),
  at('ROCCIA3', -230, 430, { z: 1, solid: 'wall' }),
  ...[3560, 4420, 5130].map((y, i) => at<Chapter6>('SPORGENZA', 5170 - 50 * (i % 2), y)),
  ...pinnacles(PINNACLES, 3000, '#1d5f7c'),
  ...pinnacles(DEEP_PINNACLES, BED, '#123f62'),
  at('CAMPANILE', 5080, BED - 1300, { layer: 'SF', z: 3, opacity: 210, look: onceFound }),
  ...LAMPS.map(([x, y, size]) => at<Chapter6>('LAMPARA', x, y, { width: size, height: size })),
  at('BALENA', 4980, 3330, {
    layer: 'SF',
    z: 3,
    width: 640,
    height: 228,
    mirrored: true,
    tint: '#8fa4bc',
    opacity: 220,
  }),
  at('BALENA', 900, 960, { layer: 'SF', z: 3, opacity: 200 }),
];

export const DEEP_SEA: Room<Chapter6> = {
  things: [
    ...sky({ tiles: 8, y: -185 }),
    at('FONDOMARE', -130, WATER_LINE, {
      layer: 'SF',
      z: 2,
      width: 9000,
      height: BED,
      animation: 1,
      // It is always dusk when he comes here.
      tint: '#e2dcf6',
    }),
    ...BOAT,
    at('CATENANCORA', 810, WATER_LINE + 30, { z: 1, when: (play) => !play.isAboard }),
    ...WAY_DOWN,
    HOUR_LIGHT,
    ...row('PELODACQUA', 13, { y: WATER_LINE - 10, every: 640, z: 4 }),
    ...row('CITTAUW', 7, { y: BED - 700, layer: 'SF', z: 3 }),
    ...row('CITTAUW', 3, { y: 2300, layer: 'SF', z: 3 }),
    ...row('SABBIAMARE', 7, { y: 6210, z: 1 }),
    at('ROCCIA1', 4100, 0, { z: 1, solid: 'wall' }),
    at('ROCCIA2', 0, 3000, { z: 1, solid: 'wall' }),
    at('BEACHCXW4', 7000, 5980, { z: 2 }),
    at('DIAMANTE', 7300, 6110, { z: 3, look: onceFound }),
  ],
  hotspots: [
    {
      on: 'DIAMANTE',
      within: 200,
      first: true,
      when: (play) => !play.hasFoundCrystal,
      name: LINES.nameCrystal,
      act: takeCrystal,
    },
  ],
  changes: (play) =>
    play.isAboard
      ? ON_DECK
      : play.hasFoundCrystal && {
          isFixed: true,
          bounds: [6700, 7950],
          ceiling: 5100,
          jump: SEA_JUMP,
          music: track('0OCTOPUSFIGHT.mp3', 1),
        },
  enter(play) {
    if (play.isAboard) setSail(play);
    else if (play.hasMetDolphin) {
      play.avatar.set(NEAR_CRYSTAL);
      play.foes = [new Dolphin(play, { isNearCrystal: true })];
    }
  },
  leave(play) {
    // There is no other way out.
    play.isHomeward = play.FINE === 1;
  },
  arrive: skyRules,
  rules(play) {
    sailOn(play);
    meetDolphin(play);
    setFight(play);
    holdGun(play);
    waveRules(play, [ARENA.left, ARENA.right]);
    const head = play.things.POLIPOTESTA.first;
    if (head) bubbles(play, 'BOLLICINE2', head.middle, 60);
    if (play.avatar.y > LIFE_FROM) {
      bubbles(play, 'BOLLICINE3', play.avatar.middle, 400);
      shoals(play);
    }
    skyRules(play);
    play.things.LUCESERA.set({ opacity: clamp(255 - (play.avatar.y - LIFE_FROM) / 3, 0, 255) });
    glitter(play, { name: 'ONDE4', water: [222, 262] });
    splashes(play, WATER_LINE);
  },
};
