// A room is a table of placements. This module turns the table into pictures, as the game does.
import { type Blit, blank, blit, type Drawing, draw, type Sprite } from './sprite.ts';

export type Layer = 'far' | 'base' | 'front';

export interface Placement<Name extends string = string> {
  sprite: Name;
  x: number;
  y: number;
  /** The sprite is stretched when these differ from its own size. */
  width?: number;
  height?: number;
  mirror?: boolean;
  tint?: string;
  opacity?: number;
  blend?: Blit['blend'];
  layer?: Layer;
  /** Seen through a window of the wall; `rate` is how fast it follows the camera, 1 = like the wall. */
  behind?: { x: number; y: number; width: number; height: number; rate: number };
  /** Story state in which it is there; always, if it is missing. */
  when?: string;
}

export interface Room<Name extends string = string> {
  width: number;
  placements: Placement<Name>[];
}

export type SpriteSet = Record<string, Sprite & { scale: number }>;

/** `density` is 1 for this view and 1.5 or 2 for sharp screens; soft sprites stay small. */
export function renderSprites(drawings: Record<string, Drawing>, density = 1): SpriteSet {
  const entries = Object.entries(drawings).map(([name, { width, height, content, detail }]) => {
    const scale = detail ?? density;
    return [name, { ...draw(width, height, content, scale), scale }];
  });
  return Object.fromEntries(entries);
}

const VIEW = { width: 1280, height: 720 };

/** Rate and stops of the view's centre, from the room's row in the camera table. */
export interface Cameras {
  /** Only outdoors: sky and hills. */
  far?: { rate: number; stops: [number, number] };
  base: { rate: number; stops: [number, number] };
  front: { rate: number; stops: [number, number] };
}

const centreOf = (camera: Cameras['base'], avatar: number) =>
  Math.min(camera.stops[1], Math.max(camera.stops[0], camera.rate * avatar));

/** Left edge of a layer's view. All layers halt together where the base halts. */
export function viewLeft(cameras: Cameras, layer: Layer, avatar: number): number {
  const held = Math.min(cameras.base.stops[1], Math.max(cameras.base.stops[0], avatar));
  return centreOf(cameras[layer] ?? cameras.base, held) - VIEW.width / 2;
}

function place(picture: Sprite, sprites: SpriteSet, thing: Placement, left: number, camera: number): void {
  const sprite = sprites[thing.sprite];
  const { behind } = thing;
  const lag = behind ? (camera - (behind.x + behind.width / 2)) * (1 - behind.rate) : 0;
  blit(picture, sprite, {
    ...thing,
    x: thing.x + lag - left,
    width: thing.width ?? sprite.width / sprite.scale,
    height: thing.height ?? sprite.height / sprite.scale,
    clip: behind && { x: behind.x - left, y: behind.y, width: behind.width, height: behind.height },
  });
}

const isThere = (state: string) => (thing: Placement) => !thing.when || thing.when === state;

/** What the player sees when the avatar stands at `avatar`. `actors` draws people between the layers. */
export function composeView(
  room: Room,
  sprites: SpriteSet,
  cameras: Cameras,
  avatar: number,
  state: string,
  actors: (picture: Sprite, left: number) => void = () => {},
): Sprite {
  const picture = blank(VIEW.width, VIEW.height);
  const things = room.placements.filter(isThere(state));
  const camera = viewLeft(cameras, 'base', avatar) + VIEW.width / 2;
  for (const layer of ['far', 'base', 'front'] as const) {
    const left = viewLeft(cameras, layer, avatar);
    for (const thing of things)
      if ((thing.layer ?? 'base') === layer) place(picture, sprites, thing, left, camera);
    if (layer === 'base') actors(picture, left);
  }
  return picture;
}

/** The whole room at once. Front pieces stand where the camera shows them in the middle or at its stop. */
export function composeWhole(room: Room, sprites: SpriteSet, cameras: Cameras, state: string): Sprite {
  const picture = blank(room.width, VIEW.height);
  for (const thing of room.placements.filter(isThere(state))) {
    const layer = thing.layer ?? 'base';
    const { rate } = cameras[layer] ?? cameras.base;
    const seen = thing.behind ? thing.behind.x + thing.behind.width / 2 : thing.x / rate;
    const centre = layer === 'far' ? room.width / 2 : seen;
    const camera = Math.min(cameras.base.stops[1], Math.max(cameras.base.stops[0], centre));
    const shift = viewLeft(cameras, layer, camera) - viewLeft(cameras, 'base', camera);
    place(picture, sprites, thing, shift, camera);
  }
  return picture;
}
