import { PLAY_AREAS } from '../../content/things.ts';
import { Chapter } from '../../framework/chapter.ts';
import { RIGHT } from '../../framework/play.ts';
import { enterRoom } from '../../framework/rooms/travel.ts';
import { at, type Placement, type Room } from '../../framework/story/facts.ts';

const FIRS = [600, 1200, 1800, 3000, 3600, 4700, 5300, 6100, 6700, 7300];
/** Snow leaps to new places around him; half transparent, that reads as flurry. */
const FLURRY_SECONDS = 0.1;
const FLURRY_WIDTH = 500;

const flakes = (name: 'NEVE' | 'NEVE2', count: number, size: number): Placement<Chapter7>[] =>
  Array.from({ length: count }, (_, i) =>
    at(name, 0, 150 + (570 * i) / count, { z: 20, width: size, height: size, opacity: 128 }),
  );

const MONTAGNA: Room<Chapter7> = {
  things: [
    at('WHITEBK', -200, -100, { layer: 'SF' }),
    at('BASESOTTO', 0, 620, { z: 1 }),
    ...FIRS.map((x) => at<Chapter7>('ABETE', x, 210, { z: 2 })),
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
  rules: (play) => play.scatterSnow(),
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
        flake.x = this.game.random.between(x - FLURRY_WIDTH, x + FLURRY_WIDTH);
      }
    }
  }
}
