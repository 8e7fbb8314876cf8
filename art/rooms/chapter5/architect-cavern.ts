// The cavern of the Great Architect, and the veins that feed him.
import { blurred, ellipse, placed } from '../../core/drawing.ts';
import { cycle, type Picture, still } from '../../core/picture.ts';
import { drawCavernSet, drawVein } from './cavern.ts';

export const CAVERN_PICTURES: Record<string, Picture> = {
  BOSSUNDERGROUND: still(1500, 800, placed(100, 100, drawCavernSet()), { detail: 0.8, margin: 0 }),
  VENA: {
    size: [110, 240],
    detail: 0.85,
    margin: 120,
    animations: { 0: cycle(6, 1.8, (pulse) => placed(55, 0, drawVein(pulse))) },
  },
  // The rim has the colour of danger: on a dark floor a shadow alone would not warn anybody.
  OMBRAC5: still(
    300,
    36,
    ellipse(150, 18, 147, 16, '#ff4f8f', 0.75) +
      ellipse(150, 18, 140, 12.5, '#2a1238') +
      blurred('soft', 3, ellipse(150, 18, 110, 8, '#160a24')),
    { margin: 4, detail: 0.6 },
  ),
};
