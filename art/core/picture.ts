// What a source of pictures says: how a thing looks in each animation, and what the rules must know of it.
import type { Box, Point } from './geometry.ts';
import type { Placement } from './placement.ts';
import type { Drawing } from './sprite.ts';

/** A drawing as SVG text in the thing's own box, or a small sprite of the same area, laid somewhere in it. */
export type Piece = string | Placement;

/** One drawing, or several over each other. What frames have in common takes memory only once. */
export type Frame = string | Piece[];

export interface Animation {
  frames: Frame[];
  /** How long all frames together last. One frame needs no time. */
  seconds?: number;
  /** Runs once and keeps its last frame. Without this it repeats. */
  once?: boolean;
}

export interface Picture {
  /** Width and height of the box in which the rules place the thing. 0,0 is its top left corner. */
  size: [width: number, height: number];
  /** By the numbers that the rules use. */
  animations: Record<number, Animation>;
  /** How far drawings may reach out of the box, in px on every side. What lies beyond is cut off. */
  margin?: number;
  /** Pixels for each unit: 1.5 keeps things sharp on a phone, 0.5 does for soft and blurred ones. */
  detail?: number;
  /** Named places in the box, such as a muzzle or a slot. */
  points?: Record<string, Point>;
  /** The part of the box that a finger must touch or a blow must meet, if it is not the whole box. */
  hit?: Box;
  /** A plate that stretches: its corners, of this size, keep their shape. */
  corner?: number;
  /** The left end of such a plate keeps its shape up to here, because it carries a sign. */
  sign?: number;
}

/** Lines lie half outside of what they surround, so every picture has some room. Plates and whole views fit exactly. */
export const marginOf = ({ margin, corner, size: [width] }: Picture): number =>
  margin ?? (corner || width >= 1280 ? 0 : 12);

/** Pictures that are loaded together, for one part of the game. */
export interface Area {
  pictures: Record<string, Picture>;
  /** Small drawings from which large pictures are laid. */
  sprites?: Record<string, Drawing>;
}

type Look = Omit<Picture, 'size' | 'animations'>;

/** A picture that never changes. */
export const still = (width: number, height: number, frame: Frame, look: Look = {}): Picture => ({
  size: [width, height],
  animations: { 0: { frames: [frame] } },
  ...look,
});

/** The same from a drawing that knows its size. */
export const stillOf = ({ width, height, content, detail }: Drawing): Picture =>
  still(width, height, content, { detail });

/** One still frame for each state, numbered from 0. */
export const states = (width: number, height: number, frames: Frame[], look: Look = {}): Picture => ({
  size: [width, height],
  animations: Object.fromEntries(frames.map((frame, i) => [i, { frames: [frame] }])),
  ...look,
});

/** A movement that repeats: `drawFrame` gets the share of the cycle that has passed, from 0 to below 1. */
export const cycle = (
  count: number,
  seconds: number,
  drawFrame: (phase: number, index: number) => Frame,
): Animation => ({
  frames: Array.from({ length: count }, (_, i) => drawFrame(i / count, i)),
  seconds,
});

/** A movement that runs once: `drawFrame` gets 0 for the first frame and 1 for the last. */
export const motion = (
  count: number,
  seconds: number,
  drawFrame: (share: number, index: number) => Frame,
): Animation => ({
  frames: Array.from({ length: count }, (_, i) => drawFrame(count > 1 ? i / (count - 1) : 1, i)),
  seconds,
  once: true,
});

/** Pixels for each unit, for all pictures or sprites that do not ask for their own. */
export const withDetail = <Drawn extends Record<string, Picture | Drawing>>(
  detail: number,
  drawn: Drawn,
): Drawn =>
  Object.fromEntries(
    Object.entries(drawn).map(([name, one]) => [name, { ...one, detail: one.detail ?? detail }]),
  ) as Drawn;
