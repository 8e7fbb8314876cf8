// The package's own entry point does not load in Node.js; its module file does, but has no types.
declare module 'maxrects-packer/dist/maxrects-packer.mjs' {
  export interface PackedBox {
    x: number;
    y: number;
    width: number;
    height: number;
    data: number;
  }
  export const PACKING_LOGIC: { MAX_EDGE: number };
  export class MaxRectsPacker {
    constructor(width: number, height: number, padding: number, options: Record<string, boolean | number>);
    addArray(boxes: PackedBox[]): void;
    readonly bins: { width: number; height: number; rects: PackedBox[] }[];
  }
}
