// The cavern of the Great Architect, and the veins that feed him.
import { blurred, ellipse, placed } from '../../core/drawing.ts';
import { cycle, type Picture, still } from '../../core/picture.ts';
import { drawCavernSet, drawVein } from './cavern.ts';

export const CAVERN_PICTURES: Record<string, Picture> = {
  BOSSUNDERGROUND: still(1500, 800, placed(100, 100, drawCavernSet()), { detail: 0.58, margin: 20 }),
  VENA: {
    size: [110, 240],
    detail: 0.85,
    margin: 120,
    animations: { 0: cycle(6, 1.8, (pulse) => placed(55, 0, drawVein(pulse))) },
  },
  OMBRAC5: still(300, 20, blurred('soft', 3, ellipse(150, 10, 138, 6.4, '#160a24', 0.62)), {
    margin: 6,
    detail: 0.5,
  }),
};
