import { Container, Graphics, NineSliceSprite, Sprite, Text } from 'pixi.js';
import { VIEW } from '../engine/geometry.ts';
import type { Camera } from '../engine/stage.ts';
import type { Thing, Words } from '../engine/thing.ts';
import type { Gallery, Piece } from './gallery.ts';
import { layWords } from './lettering.ts';

/** Room beyond the view in which a thing is still drawn, for pictures that reach out of their box. */
const REACH = 200;

interface Lagging {
  sprite: Sprite;
  x: number;
  middle: number;
  rate: number;
}

/** Shows one thing. It only touches what has changed since the last picture. */
export class ThingView {
  readonly root = new Container();
  private readonly body = new Container();
  private frame = '';
  /** The body holds nothing but the sprites of the frame. */
  private isFlat = false;
  private written = '';
  private tint = '';
  private texts: Text[] = [];
  private lagging: Lagging[] = [];
  private plate?: NineSliceSprite;

  constructor(
    private readonly thing: Thing,
    private readonly gallery: Gallery,
  ) {
    this.root.addChild(this.body);
  }

  update(camera: Camera, resolution: number): void {
    const { thing, root } = this;
    root.visible = thing.visible && thing.opacity > 0 && this.isInView(camera);
    if (!root.visible) return;
    root.alpha = Math.min(1, thing.opacity / 255);
    root.zIndex = thing.z + thing.serial * 1e-6;
    this.showFrame();
    this.place();
    this.write(resolution);
    for (const { sprite, x, middle, rate } of this.lagging) {
      sprite.x = x + (camera.x - thing.x - middle) * (1 - rate);
    }
  }

  private isInView(camera: Camera): boolean {
    const { x, y, width, height, scale } = this.thing;
    const reach = REACH + Math.max(width, height) * Math.max(0, scale - 1);
    const [dx, dy] = [x + width / 2 - camera.x, y + height / 2 - camera.y];
    return (
      Math.abs(dx) < (VIEW.width + width) / 2 + reach && Math.abs(dy) < (VIEW.height + height) / 2 + reach
    );
  }

  private showFrame(): void {
    const { thing, gallery } = this;
    const frame = `${thing.animation}/${thing.frameShown}`;
    if (frame === this.frame && thing.tint === this.tint) return;
    this.frame = frame;
    this.tint = thing.tint;
    const pieces = gallery.frame(thing.name, thing.animation, thing.frameShown);
    const { corner, sign = corner } = gallery.picture(thing.name) ?? {};
    const isFlat = !!pieces && !corner && pieces.every(({ behind }) => !behind);
    if (!isFlat || !this.isFlat) this.empty();
    this.isFlat = isFlat;
    if (isFlat) this.layFlat(pieces);
    else if (pieces && corner && sign) this.buildPlate(pieces[0], corner, sign);
    else if (pieces) this.buildWithWindows(pieces);
    else if (import.meta.env.DEV && thing.facts) this.buildMissing();
  }

  private empty(): void {
    for (const child of this.body.removeChildren()) child.destroy({ children: true });
    this.lagging = [];
    this.plate = undefined;
  }

  /** Most frames are sprites over each other; they take the sprites of the frame before. */
  private layFlat(pieces: readonly Piece[]): void {
    const { children } = this.body;
    while (children.length > pieces.length) children[children.length - 1].destroy();
    while (children.length < pieces.length) this.body.addChild(new Sprite());
    for (const [i, piece] of pieces.entries()) this.laySprite(children[i] as Sprite, piece);
  }

  private buildWithWindows(pieces: readonly Piece[]): void {
    let window: { of: Piece['behind']; container: Container } | undefined;
    for (const piece of pieces) {
      const sprite = new Sprite();
      this.laySprite(sprite, piece);
      const { behind } = piece;
      if (!behind) {
        window = undefined;
        this.body.addChild(sprite);
        continue;
      }
      if (!window || !isSameWindow(window.of, behind))
        window = { of: behind, container: this.cutWindow(behind) };
      window.container.addChild(sprite);
      this.lagging.push({ sprite, x: sprite.x, middle: behind.x + behind.width / 2, rate: behind.rate });
    }
  }

  /** For developers: a picture or animation that nobody has drawn shows as a box with its name. */
  private buildMissing(): void {
    const { name, animation, width, height } = this.thing;
    const box = new Graphics().rect(0, 0, width, height).fill({ color: '#d13fa0', alpha: 0.35 });
    const style = { fontSize: 18, fill: '#ffffff', stroke: { color: '#000000', width: 4 } };
    this.body.addChild(box, new Text({ text: `${name} ${animation}`, style }));
  }

  /** What lies behind a window shows only inside it. */
  private cutWindow({ x, y, width, height }: NonNullable<Piece['behind']>): Container {
    const container = new Container();
    const mask = new Graphics().rect(x, y, width, height).fill('#ffffff');
    container.mask = mask;
    this.body.addChild(mask, container);
    return container;
  }

  private laySprite(
    sprite: Sprite,
    { texture, x, y, width, height, mirror, tint, opacity = 1, blend }: Piece,
  ): void {
    sprite.texture = texture;
    sprite.scale.set((mirror ? -1 : 1) * (width / texture.width), height / texture.height);
    sprite.position.set(mirror ? x + width : x, y);
    sprite.tint = tint ?? this.thing.tint;
    sprite.alpha = opacity;
    sprite.blendMode = blend === 'add' ? 'add' : 'normal';
  }

  private buildPlate(piece: Piece, corner: number, sign: number): void {
    const detail = piece.texture.width / piece.width;
    const edge = corner * detail;
    this.plate = new NineSliceSprite({
      texture: piece.texture,
      leftWidth: sign * detail,
      rightWidth: edge,
      topHeight: edge,
      bottomHeight: edge,
    });
    this.plate.scale.set(1 / detail);
    this.body.addChild(this.plate);
  }

  private place(): void {
    const { x, y, width, height, scale, angle, mirrored } = this.thing;
    if (this.plate) {
      this.body.position.set(x, y);
      // A plate counts in the pixels of its sheet.
      this.plate.width = width / this.plate.scale.x;
      this.plate.height = height / this.plate.scale.y;
      return;
    }
    const [ownWidth, ownHeight] = this.thing.facts?.size ?? [width, height];
    const across = (width / (ownWidth || 1)) * scale;
    this.body.pivot.set(ownWidth / 2, ownHeight / 2);
    this.body.scale.set(mirrored ? -across : across, (height / (ownHeight || 1)) * scale);
    // It grows from its foot.
    this.body.position.set(x + width / 2, y + height - (height * scale) / 2);
    this.body.angle = angle;
  }

  private write(resolution: number): void {
    const { x, y, text, lettering, captions } = this.thing;
    const all: Words[] = text && lettering ? [{ ...lettering, text }, ...captions] : captions;
    if (!all.length && !this.texts.length) return;
    for (const shown of this.texts) shown.parent?.position.set(x, y);
    const written = `${resolution}${all.map((words) => Object.values(words).join()).join('|')}`;
    if (written === this.written) return;
    this.written = written;
    const holder = this.texts[0]?.parent ?? this.root.addChild(new Container());
    while (this.texts.length > all.length) this.texts.pop()?.destroy();
    while (this.texts.length < all.length) this.texts.push(holder.addChild(new Text()));
    for (const [i, words] of all.entries()) layWords(this.texts[i], words, resolution);
    holder.position.set(x, y);
  }

  destroy(): void {
    this.root.destroy({ children: true });
  }
}

const isSameWindow = (a: Piece['behind'], b: Piece['behind']): boolean =>
  a?.x === b?.x && a?.y === b?.y && a?.width === b?.width;
