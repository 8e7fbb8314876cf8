// Dark, soft pieces in front of the halls of the processing floor. They hang from above the picture.
import { type Picture, still } from '../../core/picture.ts';

export const PROCESSING_FRONT = {
  FRONTTUBES: still(340, 180, [{ sprite: 'nearPipes', x: 0, y: 0 }]),
  FRONTHOSE: still(260, 200, [{ sprite: 'nearHose', x: 0, y: 0 }]),
  FRONTROOT: still(270, 250, [{ sprite: 'frontRoot', x: 0, y: 0 }]),
} satisfies Record<string, Picture>;
