// Tolvan in his work clothes.
import { placed } from '../core/drawing.ts';
import { type Area, cycle } from '../core/picture.ts';
import { idle } from '../figure/actions.ts';
import { drawFigure } from '../figure/figure.ts';
import { run, walk } from '../figure/gait.ts';
import type { Pose } from '../figure/pose.ts';

const onGround = (pose: Pose) => placed(100, 320, drawFigure(pose));

const area: Area = {
  pictures: {
    TOLVANC3: {
      size: [200, 320],
      margin: 60,
      animations: {
        0: cycle(4, 1, (phase) => onGround(idle(phase))),
        2: cycle(8, 0.7, (phase) => onGround(walk(phase))),
        25: cycle(8, 0.4, (phase) => onGround(run(phase))),
      },
    },
  },
};
export default area;
