import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import type { Point } from '../../engine/geometry.ts';
import { forget, inTurn, talk, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { LEFT, NO_ENERGY, RIGHT } from '../../framework/play.ts';
import { hurtPlayer, loseGame } from '../../framework/player/energy.ts';
import { awayFrom, feetAbove } from '../../framework/rooms/room-facts.ts';
import { door, examine } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { converse } from '../../framework/story/conversation.ts';
import { endChapter } from '../../framework/story/ending.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import { busyFor } from '../../framework/story/moments.ts';
import type { Chapter4 } from './memory.ts';
import { bringZuro, COMPANION, HOPS_WITH_OWL, STANDS_WITH_OWL, ZURO_Y } from './zuro.ts';

const SPIKES: [ThingName, x: number][] = [
  ['SPINEMOBILI1', 830],
  ['SPINEMOBILI2', 1500],
  ['SPINEMOBILI3', 1880],
  ['SPINEMOBILI4', 2600],
  ['SPINEMOBILI5', 2980],
];
/** Between them one can stand. Help waits at the next of these places. */
const RESTS = [560, 1235, 1790, 2310, 2890, 3310];
/** Feet this high above the floor clear the spikes. */
const SPIKES_HIGH = 110;
const TRAPDOOR = { middle: 3540, half: 75 };
const HOP = { height: 210, before: 80, speed: 384 };
/** Zuro is this near when they take leave. */
const NEAR_ENOUGH = 250;

function nextRest({ avatar }: Chapter4): Point {
  const x = RESTS.find((rest) => rest > avatar.middle[0]) ?? RESTS.at(-1)!;
  return [x - 40, 530];
}

/** Every second the raised spikes sink and the others rise. */
function spikeRules(play: Chapter4): void {
  const second = Math.floor(play.roomClock.seconds);
  const isLow = feetAbove(play) < SPIKES_HIGH;
  for (const [i, [name]] of SPIKES.entries()) {
    const [spikes] = play.things[name];
    const isUp = (second + i) % 2 === 0;
    spikes.animation = isUp ? 1 : 0;
    const isOver = awayFrom(play, spikes) < spikes.width / 2 + 20;
    if (isUp && isLow && isOver) hurtPlayer(play);
  }
  if (!play.once(`spikes ${second}`)) return;
  const isNear = SPIKES.some(([, x]) => awayFrom(play, x) < 700);
  if (isNear) play.sound.play(second % 2 === 0 ? '0SPINESU.mp3' : '0SPINEGIU.mp3');
}

/** It opens under whoever walks on it, and then there is no floor. */
function trapdoorRules(play: Chapter4): void {
  const { avatar } = play;
  const isOn = awayFrom(play, TRAPDOOR.middle) < TRAPDOOR.half && avatar.body.onFloor;
  if (!isOn || play.gameOverAt !== undefined) return;
  play.things.TRAPBOTOLA.set({ animation: 1 });
  avatar.body.passes = () => true;
  play.ENERGYATOLVAN = NO_ENERGY;
  play.sound.play('0HITTOLVAN.mp3');
  loseGame(play, 0.6);
}

/** How high Zuro must be to clear what lies below him. */
function hopAt(play: Chapter4, x: number): number {
  const hazards = [...SPIKES.map(([name]) => play.things[name].first), play.things.TRAPBOTOLA.first];
  const heights = hazards.map((hazard) => {
    const share = hazard ? Math.abs(x - hazard.middle[0]) / (hazard.width / 2 + HOP.before) : 1;
    return share < 1 ? HOP.height * (1 - share ** 3) : 0;
  });
  return Math.max(...heights);
}

/** Zuro counts the spikes, and hops over them with the owl in his arms. Once in the air he cannot stop. */
function zuroHops(play: Chapter4): void {
  for (const zuro of play.things.ZURO) {
    const wasInAir = zuro.animation === HOPS_WITH_OWL;
    if (hopAt(play, zuro.middle[0]) > 0) zuro.x += (zuro.mirrored ? -HOP.speed : HOP.speed) * STEP;
    const height = hopAt(play, zuro.middle[0]);
    zuro.y = ZURO_Y - height;
    if (height > 0) zuro.animation = HOPS_WITH_OWL;
    else if (wasInAir) zuro.animation = STANDS_WITH_OWL;
  }
}

/** A doormat on loose boards: whoever comes near wonders, until he is past it. */
function warnOfTrapdoor(play: Chapter4): void {
  const ahead = TRAPDOOR.middle - play.avatar.middle[0];
  if (ahead < -TRAPDOOR.half) forget(play, LINES.doormat);
  else if (ahead < 330) thinkOnce(play, LINES.doormat);
}

function takeLeave(play: Chapter4): void {
  // Whoever has run waits for Zuro here, and does not walk back over the trapdoor to him.
  const friend = play.things.ZURO.first;
  if (friend && awayFrom(play, friend) > NEAR_ENOUGH) {
    play.DIREZIONE = LEFT;
    busyFor(play, 0.2, () => takeLeave(play));
    return;
  }
  const takesOwl = () => play.things.ZURO.set({ animation: 0 });
  converse(
    play,
    [
      ['tolvan', LINES.farewell1],
      ['zuro', LINES.farewell2],
      ['tolvan', LINES.farewell3, takesOwl],
      ['zuro', LINES.farewell4],
    ],
    { end: () => (play.SALUTATO = 1) },
  );
}

/** From the middle of the ladder to where his hands find its lower rungs. */
const RUNGS = 20;

/** The last that is seen of him: he climbs towards the light. */
function climb({ avatar, things }: Chapter4): void {
  const gap = things.RAMO.first!.middle[0] + RUNGS - avatar.middle[0];
  if (Math.abs(gap) < 20) avatar.body.press('up');
  else avatar.body.press(gap > 0 ? 'right' : 'left');
}

export const DUNGEON: Room<Chapter4> = {
  things: [
    at('SFTORTURE', -130, 0, { layer: 'SF' }),
    at('FONDOTORTURE', 0, 0, { z: 1 }),
    at('FRONTCAGE', 1330, -10, { layer: 'PP' }),
    at('FRONTLEAVES', 6150, 470, { layer: 'PP', mirrored: true }),
    ...[900, 2000, 3100, 4200, 5300].map((x) => at<Chapter4>('PPCATENE', x, 0, { layer: 'PP' })),
    ...[345, 960, 1290, 1560, 2090].map((x) => at<Chapter4>('TORCIA', x - 35, 226, { z: 1 })),
    at('PORTAESCITORTURE', 80, 240, { z: 2 }),
    at('SPINEFISSE1', 1150, 100, { z: 2 }),
    ...SPIKES.map(([name, x]) => at<Chapter4>(name, x, 500, { z: 4 })),
    at('TRAPBOTOLA', 3440, 560, { z: 3 }),
    at('ALBERO', 3500, 0, { z: 2 }),
    at('RAMO', 4020, 100, { z: 2, solid: 'ladder' }),
    at('ZURO', 3850, ZURO_Y, { z: 4, starts: (play) => play.SALUTATO === 1 }),
  ],
  hotspots: [
    door('PORTAESCITORTURE', LINES.nameDoor, ['SALAPRETRONO', 'PORTASALATORTURE'], { sound: '0STEPS.mp3' }),
    { on: 'ALBERO', name: LINES.nameOrangeTree, act: examine(LINES.orangeTree) },
    {
      on: 'ALBERO',
      at: [3940, 250],
      anyHeight: true,
      within: 140,
      name: LINES.nameHole,
      act: examine(LINES.daylight, { pose: 'looksUp' }),
    },
    { on: 'TRAPBOTOLA', name: LINES.nameDoormat, act: examine(LINES.doormat) },
    { on: 'RAMO', when: (play) => play.SALUTATO === 0, name: LINES.nameGoUp, act: takeLeave },
    // After the farewell nobody holds him back, not even Zuro.
    {
      on: 'RAMO',
      first: true,
      when: (play) => play.SALUTATO === 1,
      name: LINES.nameGoUp,
      act: endChapter,
    },
    {
      on: 'ZURO',
      when: (play) => play.SALUTATO === 1,
      name: LINES.nameZuro,
      act: (play) => talk(play, 'zuro', inTurn(play, LINES.waits1, LINES.waits2)),
    },
    COMPANION,
  ],
  enter(play) {
    checkpoint(play, 90);
    play.DIREZIONE = RIGHT;
    bringZuro(play);
  },
  hurts: () => true,
  fight: (play) => ({ helps: true, helpAt: nextRest(play) }),
  rules(play) {
    spikeRules(play);
    trapdoorRules(play);
    if (play.FINE === 1) climb(play);
    else zuroHops(play);
    warnOfTrapdoor(play);
  },
};
