/*
 * Turns the state of one thing into display objects that the renderer can draw. An update first
 * decides whether the thing is in view, then brings frame, place and words up to date, leaving
 * alone a frame or words that are the same as last time. The body holds a frame's sprites, a
 * stretching plate or a developers' box, and placing it depends on which was built. Words lie in a
 * container of their own that takes only the thing's position, so they are neither mirrored,
 * turned nor scaled with the body. Vistas come last, because they change what the frame gave their
 * sprites.
 */
import { Container, Graphics, NineSliceSprite, Sprite, Text } from 'pixi.js';
import { VIEW } from '../engine/geometry.ts';
import type { Camera } from '../engine/stage.ts';
import type { Thing, Words } from '../engine/thing.ts';
import type { Gallery, Piece } from './gallery.ts';
import { layWords } from './lettering.ts';
import { Vista } from './vista.ts';

/** Room beyond the view in which a thing is still drawn, for pictures that reach out of their box. */
const REACH = 200;

/** Shows one thing. It only touches what has changed since the last picture. */
export class ThingView {
  readonly root = new Container();
  private readonly body = new Container();
  private shown: Partial<Pick<Thing, 'animation' | 'frame' | 'tint'>> = {};
  /** The body holds nothing but the sprites of the frame. */
  private isFlat = false;
  private readonly words = new Container<Text>();
  /** What stands there now. The rules never change words in place. */
  private written: Partial<Pick<Thing, 'text' | 'lettering' | 'captions'> & { resolution: number }> = {};
  /**
   * Each owns a texture that destroying its sprite does not free, so they must be ended by hand.
   */
  private vistas: Vista[] = [];
  private plate?: NineSliceSprite;

  constructor(
    private readonly thing: Thing,
    private readonly gallery: Gallery,
  ) {
    this.root.addChild(this.body, this.words);
  }

  update(camera: Camera, resolution: number): void {
    const { thing, root } = this;
    // What has faded is still drawn: a glint that comes again must not have the whole picture put together anew.
    root.visible = thing.visible && this.isInView(camera);
    // A hidden thing may change meanwhile. The records of what was last laid stay as they are, so
    // the difference is noticed when it comes back into view.
    if (!root.visible) return;
    root.alpha = Math.min(1, thing.opacity / 255);
    // The serial only settles ties: z 4 with serial 12 gives 4.000012, above serial 11 and still
    // below z 5.
    root.zIndex = thing.z + thing.serial * 1e-6;
    this.showFrame();
    this.place();
    this.write(resolution);
    if (this.words.children.length) this.words.position.set(thing.x, thing.y);
    for (const vista of this.vistas) vista.follow(camera.x - thing.x);
  }

  private isInView(camera: Camera): boolean {
    const { x, y, width, height, scale } = this.thing;
    // An enlarged thing reaches further out: at scale 3, a box of 100 by 60 gets 200 + 100 * 2 =
    // 400. A scale below 1 takes nothing away.
    const reach = REACH + Math.max(width, height) * Math.max(0, scale - 1);
    const [dx, dy] = [x + width / 2 - camera.x, y + height / 2 - camera.y];
    return (
      Math.abs(dx) < (VIEW.width + width) / 2 + reach && Math.abs(dy) < (VIEW.height + height) / 2 + reach
    );
  }

  private showFrame(): void {
    const { thing, gallery } = this;
    const { animation, frameShown: frame, tint } = thing;
    const { shown } = this;
    // The tint counts too, since sprites take it only while they are being laid.
    if (frame === shown.frame && animation === shown.animation && tint === shown.tint) return;
    this.shown = { animation, frame, tint };
    const pieces = gallery.frame(thing.name, animation, frame);
    const { corner, sign = corner } = gallery.picture(thing.name) ?? {};
    const isFlat = !!pieces && !corner;
    // Sprites are used again only from one flat frame to the next. A plate or box on either side
    // of the change has to go first.
    if (!isFlat || !this.isFlat) this.empty();
    this.isFlat = isFlat;
    if (isFlat) this.layFlat(pieces);
    else if (pieces && corner && sign) this.buildPlate(pieces[0], corner, sign);
    else if (import.meta.env.DEV && thing.facts) this.buildMissing();
  }

  private empty(): void {
    for (const child of this.body.removeChildren()) child.destroy({ children: true });
    this.endVistas();
    this.plate = undefined;
  }

  /** Frames are sprites over each other. They take the sprites of the frame before. */
  private layFlat(pieces: readonly Piece[]): void {
    const { children } = this.body;
    // Destroying a child also takes it out of this live list, which is what ends the loop.
    while (children.length > pieces.length) children[children.length - 1].destroy();
    while (children.length < pieces.length) this.body.addChild(new Sprite());
    // The old vistas end before any new one is made. Their sprites get a fresh texture just below,
    // before anything is drawn.
    this.endVistas();
    for (const [i, piece] of pieces.entries()) {
      const sprite = children[i] as Sprite;
      this.laySprite(sprite, piece);
      if (piece.behind) this.vistas.push(new Vista(sprite, piece));
    }
  }

  private endVistas(): void {
    for (const vista of this.vistas) vista.end();
    this.vistas = [];
  }

  /** For developers: a picture or animation that nobody has drawn shows as a box with its name. */
  private buildMissing(): void {
    const { name, animation, width, height } = this.thing;
    const box = new Graphics().rect(0, 0, width, height).fill({ color: '#d13fa0', alpha: 0.35 });
    const style = { fontSize: 18, fill: '#ffffff', stroke: { color: '#000000', width: 4 } };
    this.body.addChild(box, new Text({ text: `${name} ${animation}`, style }));
  }

  private laySprite(
    sprite: Sprite,
    { texture, x, y, width, height, mirror, tint, opacity = 1, blend }: Piece,
  ): void {
    // The sprite may come from another piece, so every property is set, defaults included. A
    // mirrored one is flipped about its origin and therefore starts at its right edge: x 10 and
    // width 40 put it at 50, and it covers 10 to 50.
    sprite.texture = texture;
    sprite.scale.set((mirror ? -1 : 1) * (width / texture.width), height / texture.height);
    sprite.position.set(mirror ? x + width : x, y);
    sprite.tint = tint ?? this.thing.tint;
    sprite.alpha = opacity;
    sprite.blendMode = blend === 'add' ? 'add' : 'normal';
  }

  private buildPlate(piece: Piece, corner: number, sign: number): void {
    // Sheet pixels for each unit of the box. With 2, a corner of 12 is cut at 24 pixels, and the
    // scale of 1/2 shows it as 12 again.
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
    // Example for the foot: y 100, height 80 and scale 2 put the middle at 100 + 80 - 80 = 100.
    // The picture then spans 20 to 180, and its foot stays at 180.
    this.body.scale.set(mirrored ? -across : across, (height / (ownHeight || 1)) * scale);
    // It grows from its foot.
    this.body.position.set(x + width / 2, y + height - (height * scale) / 2);
    this.body.angle = angle;
  }

  private write(resolution: number): void {
    const { text, lettering, captions } = this.thing;
    const { words, written } = this;
    const isNew = text !== written.text || lettering !== written.lettering || captions !== written.captions;
    if (!isNew && resolution === written.resolution) return;
    this.written = { text, lettering, captions, resolution };
    const all: Words[] = text && lettering ? [{ ...lettering, text }, ...captions] : captions;
    // The first surplus text always stands at this index, because the next one moves up when it is
    // destroyed.
    while (words.children.length > all.length) words.children[all.length].destroy();
    while (words.children.length < all.length) words.addChild(new Text());
    for (const [i, each] of all.entries()) layWords(words.children[i], each, resolution);
  }

  destroy(): void {
    this.endVistas();
    this.root.destroy({ children: true });
  }
}
