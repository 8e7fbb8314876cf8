import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import { SEA_JUMP, track } from '../../content/rooms.ts';
import { setFight } from '../../framework/foes/swing.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import { Dolphin } from './dolphin.ts';
import type { Chapter6 } from './memory.ts';
import { ARENA, Octopus } from './octopus.ts';
import { row, sky } from './seaside.ts';
import { bubbles, shoals, splashes } from './under-water.ts';
import { holdGun, waveRules } from './water-gun.ts';

const WATER_LINE = 275;
const BED = 6250;
/** Whoever comes down here meets the dolphin. */
const MEETING = { x: 4000, y: 1700 };
/** Near the surface there are neither fish nor bubbles. */
const LIFE_FROM = 600;

function takeCrystal(play: Chapter6): void {
  play.MIDCORAL = 2;
  play.things.DIAMANTE.set({ animation: 1 });
  takeItem(play, 'ITEMPIFFERO');
  say(play, LINES.crystalTaken);
  play.sound.play('0POLIPOHIT3.mp3', 3);
  play.foes.push(new Octopus(play));
}

function meetDolphin(play: Chapter6): void {
  const { x, y } = play.avatar;
  if (play.MIDCORAL > 0 || x > MEETING.x || y < MEETING.y) return;
  play.MIDCORAL = 1;
  checkpoint(play, 80);
  play.foes.push(new Dolphin(play));
}

export const DEEP_SEA: Room<Chapter6> = {
  things: [
    ...sky(8),
    at('FONDOMARE', -130, WATER_LINE, { layer: 'SF', z: 2, width: 9000, height: BED, animation: 1 }),
    ...row('CITTAUW', 7, { y: BED - 700, layer: 'SF', z: 3 }),
    ...row('CITTAUW', 3, { y: 2300, layer: 'SF', z: 3 }),
    ...row('SABBIAMARE', 7, { y: 6210, z: 1 }),
    at('ROCCIA1', 4100, 0, { z: 1, solid: 'wall' }),
    at('ROCCIA2', 0, 3000, { z: 1, solid: 'wall' }),
    at('BEACHCXW4', 7000, 5980, { z: 2 }),
    at('DIAMANTE', 7300, 6110, { z: 3 }),
  ],
  hotspots: [
    {
      on: 'DIAMANTE',
      within: 200,
      first: true,
      when: (play) => play.MIDCORAL < 2,
      name: LINES.nameCrystal,
      act: takeCrystal,
    },
  ],
  changes: (play) =>
    play.MIDCORAL === 2 && {
      isFixed: true,
      bounds: [6700, 7950],
      ceiling: 5100,
      jump: SEA_JUMP,
      music: track('0OCTOPUSFIGHT.mp3', 1),
    },
  enter(play) {
    play.avatar.y = play.MIDCORAL === 0 ? 250 : 4800;
    if (play.MIDCORAL === 1) play.foes = [new Dolphin(play, { isNearCrystal: true })];
  },
  rules(play) {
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
    splashes(play, WATER_LINE);
  },
};
