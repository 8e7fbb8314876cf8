// What the drawing tools write for each part of the game, and the browser's side reads.

/** A piece of a picture: where it lies on its sheet, and where it belongs in the thing's box. */
export interface LaidSprite {
  sheet: number;
  /** Place and size on the sheet, in its pixels. */
  cut: [x: number, y: number, width: number, height: number];
  x: number;
  y: number;
  width: number;
  height: number;
  mirror?: boolean;
  tint?: string;
  opacity?: number;
  blend?: 'normal' | 'add';
  /** Seen through a window of the wall; `rate` is how fast it follows the camera, 1 = like the wall. */
  behind?: { x: number; y: number; width: number; height: number; rate: number };
}

export interface SheetPicture {
  size: [width: number, height: number];
  /** A plate that stretches: its corners keep their shape. */
  corner?: number;
  /** The left end of such a plate keeps its shape up to here, because it carries a sign. */
  sign?: number;
  /** By number: the frames of each animation. */
  animations: Record<string, LaidSprite[][]>;
}

export interface SheetTable {
  sheets: { file: string; width: number; height: number }[];
  pictures: Record<string, SheetPicture>;
}
