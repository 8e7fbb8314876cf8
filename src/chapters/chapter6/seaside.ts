// Sky, ground, sun and waves of the beach, the boardwalk and the reef.
import { FIGURES, type Speaker } from '../../content/speakers.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { VIEW } from '../../engine/geometry.ts';
import { cornerOf } from '../../engine/stage.ts';
import type { Layer } from '../../engine/thing.ts';
import { isSpeaking } from '../../framework/interface/text-boxes.ts';
import { at, type Placement } from '../../framework/story/facts.ts';
import { type Chapter6, DUSK } from './memory.ts';

const TILE = 1280;
/** Backgrounds begin a little left of the room, because their view moves less. */
const SKY_FROM = -130;
const SUN_AHEAD = 260;
const SAIL_SPEED = 12 * STEP;
/** A sail that has left the picture comes again this far on: so the two never sail into each other. */
const SAIL_ROUND = 1400;

const byHour = (play: Chapter6) => ({ animation: play.beachStage });

/** Lamps go on. */
export const litAtDusk = (play: Chapter6) => ({ animation: play.beachStage === DUSK ? 1 : 0 });

const WATERS = ['#ffffff', '#ffe4d0', '#c6bcec'];
const LIGHTS = ['#ffffff', '#ffdcc8', '#c9b8ec'];
/** What stands further away takes more of the light of the hour. */
export const inDistance = (play: Chapter6) => ({ tint: LIGHTS[play.beachStage] });

/** The sea takes some of the sky's colour. */
export const inWater = (play: Chapter6) => ({ tint: WATERS[play.beachStage] });

/** A picture that is laid again and again along the room. */
export const row = (
  name: ThingName,
  count: number,
  {
    x = 0,
    y,
    every = TILE,
    ...rest
  }: { x?: number; y: number; every?: number } & Parameters<typeof at<Chapter6>>[3],
): Placement<Chapter6>[] =>
  Array.from({ length: count }, (_, i) => at<Chapter6>(name, x + i * every, y, rest));

export const sky = ({ tiles = 6, y = 0 } = {}): Placement<Chapter6>[] => [
  ...row('BEACHCX1', tiles, { x: SKY_FROM, y, layer: 'SF', starts: byHour }),
  at('SOLE', 0, y + 130, { layer: 'SF', z: 1, starts: byHour }),
];

export const SAILS: readonly Placement<Chapter6>[] = [
  at('VELA', 3300, 350, { layer: 'SF', z: 2 }),
  at('VELA2', 1300, 380, { layer: 'SF', z: 2 }),
];

/** Where feet stand: sand 0, boards 1, wet stones 2. Each is drawn for each hour. */
export const ground = (kind: 0 | 1 | 2) =>
  row('BEACHCX2', 7, { y: 470, starts: (play) => ({ animation: kind + 3 * play.beachStage }) });

/** Lies over everything. */
export const HOUR_LIGHT = at<Chapter6>('LUCESERA', 0, 0, { layer: 'PP', z: 9, starts: byHour });

/** The town beyond the bay, and the light of the hour. */
export const FAR_TOWN: readonly Placement<Chapter6>[] = [
  at('TIDALVILLE', 500, 228, { layer: 'SF', z: 1, starts: byHour }),
  at('FARO', 2400, 178, { layer: 'SF', z: 1, starts: byHour }),
  at('TIDALVILLE', 3400, 228, { layer: 'SF', z: 1, starts: byHour }),
  HOUR_LIGHT,
];

interface Waves {
  name: ThingName;
  /** The water that the view shows, from its far end to its near one. */
  water: readonly [top: number, bottom: number];
  layer?: Layer;
}

/** Between the horizon and the shore; from boardwalk and reef there is water down to the railing and the rocks. */
const OFF_SHORE = [408, 456] as const;
const ALL_WATER = [408, 548] as const;
const PATCH_EVERY = 2;
const PATCH_LIVES = 10;
/** Glints in one patch, and how far they lie from its middle. */
const GLINTS = 7;
const SPREAD = 120;

/** Patches of light on the water: they glitter for a while where the view is. */
export function glitter(play: Chapter6, { name, water, layer = 'SF' }: Waves): void {
  const { random } = play.game;
  if (play.timers.read(name) >= PATCH_EVERY) {
    play.timers.restart(name);
    const x = play.cameras[layer].x + random.between(-VIEW.width / 2, VIEW.width / 2);
    for (let i = 0; i < GLINTS; i++) {
      const place = { x: x + random.between(-SPREAD, SPREAD), y: random.between(...water) };
      play.things[name].create({ layer, z: 2, ...place, animation: play.beachStage, opacity: 0 });
    }
  }
  for (const glint of play.things[name]) {
    const time = glint.animationTime;
    glint.opacity = Math.max(
      0,
      200 * Math.sin((Math.PI * time) / PATCH_LIVES) * Math.sin(time * 3 + glint.serial),
    );
    if (time >= PATCH_LIVES) play.things[name].delete(glint);
  }
}

const TALKERS: readonly Speaker[] = ['sunbather', 'barmaid', 'dealer', 'sailor'];

/** Who stands on his feet turns to him. */
const ON_THEIR_FEET = ['NEGOZIANTE', 'MARINAIO'] as const;

/** Whose line shows moves his mouth. */
function showWhoTalks(play: Chapter6): void {
  for (const speaker of TALKERS) {
    const animation = isSpeaking(play, speaker) ? 1 : 0;
    for (const name of FIGURES[speaker] ?? []) play.things[name].set({ animation });
  }
  for (const name of ON_THEIR_FEET) {
    for (const person of play.things[name]) person.mirrored = play.avatar.middle[0] < person.middle[0];
  }
}

/** The sun and the evening light keep their places in the picture; sails drift by and come again. */
export function skyRules(play: Chapter6): void {
  const { SF, PP } = play.cameras;
  for (const sun of play.things.SOLE) sun.x = SF.x + SUN_AHEAD - sun.width / 2;
  const [left, top] = cornerOf(PP);
  play.things.LUCESERA.set({ x: left, y: top });
  const [edge] = cornerOf(SF);
  for (const name of ['VELA', 'VELA2'] as const) {
    for (const sail of play.things[name]) {
      sail.x -= SAIL_SPEED;
      while (sail.x + sail.width < edge) sail.x += SAIL_ROUND;
      while (sail.x > edge + SAIL_ROUND) sail.x -= SAIL_ROUND;
    }
  }
}

/** What moves by itself on dry land: the sky, two colours of light on the sea, and whoever speaks. */
export function shoreRules(play: Chapter6): void {
  skyRules(play);
  showWhoTalks(play);
  const water = play.STANZA === 'SPIAGGIA' ? OFF_SHORE : ALL_WATER;
  for (const name of ['ONDE', 'ONDE2'] as const) glitter(play, { name, water });
}
