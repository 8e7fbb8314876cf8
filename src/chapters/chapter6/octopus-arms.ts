import { distance, type Point } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import type { Chapter6 } from './memory.ts';

/** Looks of an arm. Each arm has its own four. */
export const FENCE = 0;
export const SPREAD = 1;
export const COIL = 2;
const LIMP = 3;
const LOOKS = 4;

/** Those behind the head. */
const BEHIND = [0, 1, 2, 3];
/** One after the other gives up; last the one that is seen best. */
const GIVES_UP = [7, 1, 3, 6, 0, 2, 5, 4];
/** From the middle of the head to the corner of their pictures. */
const CORNER = [420, 105] as const;
const STINGS_WITHIN = 60;

/** The eight arms of the octopus. Each hit leaves one more of them limp, so that one can count. */
export class Arms {
  private readonly arms: Thing[];
  private limp = 0;

  constructor(play: Chapter6) {
    this.arms = GIVES_UP.toSorted().map((i) =>
      play.things.TENTACOLI.create({ z: BEHIND.includes(i) ? 6 : 8, animation: LOOKS * i }),
    );
  }

  private get awake(): number[] {
    return GIVES_UP.slice(this.limp);
  }

  place([x, y]: Point): void {
    for (const arm of this.arms) arm.set({ x: x - CORNER[0], y: y - CORNER[1] });
  }

  show(look: number): void {
    for (const i of this.awake) this.arms[i].animation = LOOKS * i + look;
  }

  loseOne(): void {
    const [i] = this.awake;
    this.arms[i].animation = LOOKS * i + LIMP;
    this.limp++;
  }

  sting(place: Point): boolean {
    return this.awake.some((i) => distance(this.arms[i].point(`ARM${i + 1}`), place) < STINGS_WITHIN);
  }
}
