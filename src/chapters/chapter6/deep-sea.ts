/*
 * Describes the deep sea, which passes through phases: the voyage on the boat, the dive behind the
 * dolphin, and the fight that begins when he takes the crystal. Flags on the play object choose
 * the phase; enter prepares it, changes adapts the room to it, and rules keeps boat, meeting, gun,
 * waves and light going. The dolphin and the octopus are objects in play.foes, added when their
 * moment comes. Depth is y and grows downward, so larger numbers lie nearer the bed.
 */
import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import { SEA_JUMP, track } from '../../content/rooms.ts';
import { clamp } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { RIGHT } from '../../framework/play.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Placement, type Room } from '../../framework/story/facts.ts';
import { Dolphin } from './dolphin.ts';
import type { Chapter6 } from './memory.ts';
import { Octopus } from './octopus.ts';
import { glitter, HOUR_LIGHT, row, sky, skyRules } from './seaside.ts';
import { bubbles, shoals, splashes, WATER_LINE } from './under-water.ts';
import { BOAT, ON_DECK, sailOn, setSail } from './voyage.ts';
import { holdGun, waveRules } from './water-gun.ts';

const BED = 6250;
/** Whoever comes down here meets the dolphin. */
const MEETING = { x: 4000, y: 1700 };
/** Who has met it once begins here, above the crystal. */
const NEAR_CRYSTAL = { x: 6400, y: 4800 };
/** Near the surface there are neither fish nor bubbles. */
const LIFE_FROM = 600;

function takeCrystal(play: Chapter6, crystal: Thing): void {
  // MIDCORAL counts the stages: 1 when he meets the dolphin, 2 from here on.
  play.MIDCORAL = 2;
  takeItem(play, 'ITEMPIFFERO');
  say(play, LINES.crystalTaken);
  play.sound.play('0POLIPOHIT3.mp3');
  // Added to the list, not put in its place: a dolphin already there needs its own rules to notice
  // the found crystal and swim away.
  play.foes.push(new Octopus(play, crystal));
  // It comes from there.
  play.DIREZIONE = RIGHT;
}

function meetDolphin(play: Chapter6): void {
  const { x, y } = play.avatar;
  // The rules call this again and again, so a dolphin once met must end it, or more would be
  // added. He has to be deep enough and not too far right: (3900, 1800) starts the meeting, (4100,
  // 1800) and (3900, 1600) do not.
  if (play.hasMetDolphin || x > MEETING.x || y < MEETING.y) return;
  play.MIDCORAL = 1;
  checkpoint(play, 80);
  play.foes.push(new Dolphin(play));
  play.sound.playIfSilent('0DOLPHIN.mp3', { channel: 'cries' });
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
/**
 * The height is measured from the tip to a common foot, so all of a group end at the same depth: a
 * tip at 1560 with the foot at 3000 gives 1440. Mirroring every second one and cycling the opacity
 * through 90, 120 and 150 makes neighbours differ, though they share one picture.
 */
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
      // Switches the hotspot off after the find, so the crystal cannot be taken twice and call up
      // a second octopus.
      when: (play) => !play.hasFoundCrystal,
      name: LINES.nameCrystal,
      act: takeCrystal,
    },
  ],
  // The boat is asked first and wins. During the dive neither case holds, the result is false, and
  // the room stays as described above. After the find he is held between 6770 and 7950, a strip
  // 1180 px wide.
  changes: (play) =>
    play.isAboard
      ? ON_DECK
      : play.hasFoundCrystal && {
          isFixed: true,
          bounds: [6770, 7950],
          ceiling: 5100,
          jump: SEA_JUMP,
          music: track(play.FINE === 1 ? '0TREASUREWATERS.mp3' : '0OCTOPUSFIGHT.mp3', 'slowMusic'),
        },
  enter(play) {
    if (play.isAboard) setSail(play);
    else if (play.hasMetDolphin) {
      // Must come before the dolphin is made, because its constructor places it by where he is:
      // here at x 6500, 100 px to his right.
      play.avatar.set(NEAR_CRYSTAL);
      // That way lies the crystal, and the dolphin leads.
      play.DIREZIONE = RIGHT;
      // A new list, so this dolphin is the only entry. Marked as near the crystal, it counts as
      // met and leads at once, instead of first swimming up from 1400 px to his left.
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
    holdGun(play);
    waveRules(play);
    // Undefined while there is no octopus head, and then no bubbles rise from it.
    const head = play.things.POLIPOTESTA.first;
    if (head) bubbles(play, 'BOLLICINE2', head.middle, 60);
    if (play.avatar.y > LIFE_FROM) {
      bubbles(play, 'BOLLICINE3', play.avatar.middle, 400);
      shoals(play, [play.avatar.y + 60, play.avatar.y + 260]);
    }
    skyRules(play);
    // Full light down to 600, then one step less for every 3 px: 155 at y 900, and 0 from 1365 on.
    // The clamp keeps the value from passing 255 near the surface or falling below 0 further down.
    play.things.LUCESERA.set({ opacity: clamp(255 - (play.avatar.y - LIFE_FROM) / 3, 0, 255) });
    glitter(play, { name: 'ONDE4', water: [222, 262] });
    splashes(play, WATER_LINE);
  },
};
