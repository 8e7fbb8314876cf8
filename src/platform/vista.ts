import { type Sprite, Texture } from 'pixi.js';
import { clamp } from '../engine/geometry.ts';
import type { Piece } from './gallery.ts';

/** A piece that is seen through a window of the wall. Only what shows there is drawn, so that no mask is needed. */
export class Vista {
  private readonly texture: Texture;
  private shift?: number;

  constructor(
    private readonly sprite: Sprite,
    private readonly piece: Piece,
  ) {
    const { source, frame } = piece.texture;
    this.texture = new Texture({ source, frame, dynamic: true });
    sprite.texture = this.texture;
  }

  /** `viewX` is where the middle of the view lies, from the left edge of the thing. */
  follow(viewX: number): void {
    const { sprite, texture, piece } = this;
    const { cut, width, height, mirror, behind } = piece;
    if (!behind) return;
    const shift = (viewX - behind.x - behind.width / 2) * (1 - behind.rate);
    if (shift === this.shift) return;
    this.shift = shift;
    // The part of the piece that shows, from its own upper left corner.
    const [x, y] = [piece.x + shift, piece.y];
    const left = clamp(behind.x - x, 0, width);
    const right = clamp(behind.x + behind.width - x, 0, width);
    const top = clamp(behind.y - y, 0, height);
    const bottom = clamp(behind.y + behind.height - y, 0, height);
    const [across, down] = [cut[2] / width, cut[3] / height];
    texture.frame.x = cut[0] + (mirror ? width - right : left) * across;
    texture.frame.y = cut[1] + top * down;
    texture.frame.width = (right - left) * across;
    texture.frame.height = (bottom - top) * down;
    texture.update();
    sprite.position.set(x + (mirror ? right : left), y + top);
  }

  end(): void {
    this.texture.destroy();
  }
}
