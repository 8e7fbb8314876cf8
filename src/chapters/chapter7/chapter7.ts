/*
 * Builds a chapter with a single snowy mountain room that has scenery and animals but no hotspots.
 * On beginning, the player is put into that room facing right. From then on the room's rules do
 * two things: they call back into the chapter to throw the snowflakes to new places around him, at
 * intervals kept by a timer, and they bend some of the firs according to where he stands.
 */
import { PLAY_AREAS } from '../../content/things.ts';
import type { Thing } from '../../engine/thing.ts';
import { Chapter } from '../../framework/chapter.ts';
import { RIGHT } from '../../framework/play.ts';
import { enterRoom } from '../../framework/rooms/travel.ts';
import { at, type Placement, type Room } from '../../framework/story/facts.ts';

const WATCHED = 0;
const BOWS = 1;
const YOUNG = 2;
const BROKEN = 3;
const FIRS = [
  [560, WATCHED],
  [860, YOUNG],
  [1180, BOWS],
  [1960, BROKEN],
  [3040, YOUNG],
  [3380, WATCHED],
  [4560, BOWS],
  [4860, YOUNG],
  [5440, WATCHED],
  [6040, BROKEN],
  [6820, BOWS],
  [7060, YOUNG],
  [7420, WATCHED],
] as const;
const PYLONS = [4960, 6160, 7360];
/** A fir bows as far as its frames go, to whoever is this near. */
const BOWS_WITHIN = 500;
/** Snow leaps to new places around him; half transparent, that reads as flurry. */
const FLURRY_SECONDS = 0.1;
const FLURRY_WIDTH = 500;

/**
 * Heights are spread evenly from 150 down: 30 flakes lie 19 px apart, the last at 701. All start
 * at x 0, and only `scatterSnow` spreads them sideways.
 */
const flakes = (name: 'NEVE' | 'NEVE2', count: number, size: number): Placement<Chapter7>[] =>
  Array.from({ length: count }, (_, i) =>
    at(name, 0, 150 + (570 * i) / count, { z: 20, width: size, height: size, opacity: 128 }),
  );

/** Towards him as he comes near, upright as he stands before it. */
function bow(fir: Thing, x: number): void {
  const away = x - fir.middle[0];
  // The inner limit of half the fir's width keeps it from flipping from one side to the other
  // while he passes in front.
  const isNear = Math.abs(away) < BOWS_WITHIN && Math.abs(away) > fir.width / 2;
  const depth = Math.abs(away) < BOWS_WITHIN * 0.7 ? 2 : 1;
  // Frame 2 is upright, lower frames lean left and higher ones right. With him 300 px to the right
  // the depth is 2 and the frame 4; at 400 px it is 3, and 400 px to the left gives 1.
  fir.frame = isNear ? 2 + Math.sign(away) * depth : 2;
}

const MONTAGNA: Room<Chapter7> = {
  things: [
    at('WHITEBK', -200, -100, { layer: 'SF' }),
    at('BASESOTTO', 0, 620, { z: 1 }),
    ...PYLONS.map((x) => at<Chapter7>('PILONE', x, 242, { z: 1 })),
    ...PYLONS.map((x) => at<Chapter7>('FUNE', x + 100, 260, { z: 1 })),
    at('SEGGIOVIA', 5620, 292, { z: 1 }),
    at('SEGGIOVIA', 6560, 286, { z: 1 }),
    at('BAITA', 1230, 302, { layer: 'SF', z: 1, scale: 0.62, tint: '#dfe9f6' }),
    ...FIRS.map(([x, animation]) => at<Chapter7>('ABETE', x, 210, { z: 2, animation })),
    at('TANAPINGUINO', 2250, 400, { z: 3 }),
    at('PINGUINO', 2660, 530, { z: 3 }),
    at('PINGUINO', 2780, 530, { z: 3 }),
    at('TRICHECO', 4150, 450, { z: 3 }),
    at('CONDOR', 5000, 200, { z: 3 }),
    at('CONDOR2', 5560, 230, { z: 3 }),
    at('CONDOR3', 6400, 210, { z: 3 }),
    at('NUT', 7700, 580, { z: 3 }),
    ...flakes('NEVE', 30, 8),
    ...flakes('NEVE2', 20, 5),
  ],
  hotspots: [],
  rules(play) {
    play.scatterSnow();
    for (const fir of play.things.ABETE) if (fir.animation === BOWS) bow(fir, play.avatar.middle[0]);
  },
};

/** Cold, Cold Grave: the opening of a chapter to come. No way leads here yet. */
export class Chapter7 extends Chapter {
  static override readonly areas = ['mountain', 'tolvan-winter', ...PLAY_AREAS] as const;
  readonly NUMCAPITOLO = 7;
  override readonly ownClothes = 'winter';
  readonly rooms = { MONTAGNA };
  readonly itemFacts = {};

  protected begin(): void {
    enterRoom(this, 'MONTAGNA', 400, RIGHT);
  }

  scatterSnow(): void {
    if (this.timers.read('neve') < FLURRY_SECONDS) return;
    this.timers.restart('neve');
    const { x } = this.avatar;
    for (const name of ['NEVE', 'NEVE2'] as const) {
      for (const flake of this.things[name]) {
        // Only x changes, so each flake keeps its height and the snow stays evenly spread from top
        // to bottom.
        flake.x = this.game.random.between(x - FLURRY_WIDTH, x + FLURRY_WIDTH);
      }
    }
  }
}
