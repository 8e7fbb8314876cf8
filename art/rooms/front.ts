// Dark, soft pieces in front of everything. Tall ones belong to a room's ends, the others hang from above.
import { type Picture, stillOf } from '../core/picture.ts';
import { SET_SPRITES } from './corridor-set.ts';

export const FRONT_PICTURES = {
  FRONTLEAVES: stillOf(SET_SPRITES.frontLeaves),
  FRONTVINE: stillOf(SET_SPRITES.frontVine),
} satisfies Record<string, Picture>;
