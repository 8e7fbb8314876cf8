import type { Body, Solid } from './body.ts';
import { type Clock, STEPS_A_SECOND } from './clock.ts';
import type { Box, Point } from './geometry.ts';
import type { Weight } from './letters.ts';

/** Back to front. "GUI" holds the interface and never moves. */
export const LAYERS = ['SF', 'base', 'LUCEBOSS', 'PP', 'GUI'] as const;
export type Layer = (typeof LAYERS)[number];

export interface AnimationFacts {
  frames: number;
  /** How long all frames last together. */
  seconds: number;
  /** Runs once and keeps its last frame. */
  once?: boolean;
}

/** What the rules know of a picture. */
export interface PictureFacts {
  size: number[];
  animations: Record<string, AnimationFacts>;
  points?: Record<string, number[]>;
  /** The part of the box that a finger must touch or a blow must meet. */
  hit?: Box;
}

/** Letters on a thing. x and y count from its top left corner; y is the top of the capital letters. */
export interface Words {
  text: string;
  x?: number;
  y?: number;
  size: number;
  weight?: Weight;
  colour?: string;
  align?: 'left' | 'center' | 'right';
  /** Width at which lines break. */
  wrap?: number;
  /** From line to line, in px. */
  leading?: number;
}
export type Lettering = Omit<Words, 'text'>;

/** What can be said of a thing when it is made or changed. */
export type Setting = Partial<
  Pick<
    Thing,
    | 'x'
    | 'y'
    | 'z'
    | 'layer'
    | 'width'
    | 'height'
    | 'animation'
    | 'frame'
    | 'opacity'
    | 'visible'
    | 'mirrored'
    | 'angle'
    | 'scale'
    | 'tint'
    | 'text'
    | 'lettering'
    | 'captions'
    | 'solid'
    | 'body'
  >
>;

const NO_ANIMATION: AnimationFacts = { frames: 1, seconds: 0 };

/** One instance of a named object in a scene. */
export class Thing {
  /** The top left corner, in px of its layer. */
  x = 0;
  y = 0;
  /** Depth within its layer: higher lies in front. Of equal depths the one made later. */
  z = 0;
  layer: Layer = 'base';
  width: number;
  height: number;
  /** 0 to 255. */
  opacity = 255;
  visible = true;
  /** Shown mirrored; pictures of people face right. */
  mirrored = false;
  /** Degrees, clockwise, about the middle. */
  angle = 0;
  /** Size against the picture; it grows from its foot. */
  scale = 1;
  tint = '#ffffff';
  text = '';
  lettering?: Lettering;
  /** More words on the picture, such as the caption of a button. */
  captions: Words[] = [];
  solid?: Solid;
  body?: Body;
  /** A frame that the rules choose themselves, instead of the running animation. */
  frame?: number;
  /** Gone from the scene; whoever still holds it must not use it. */
  isDeleted = false;
  private shown = 0;
  private shownSince: number;

  constructor(
    readonly name: string,
    readonly facts: PictureFacts | undefined,
    private readonly clock: Clock,
    /** Rises with every thing that a scene makes. */
    readonly serial: number,
  ) {
    [this.width, this.height] = facts?.size ?? [0, 0];
    this.shownSince = clock.steps;
  }

  set(setting: Setting): this {
    // First, in whichever order they are written: another animation forgets the frame that was chosen before.
    if (setting.animation !== undefined) this.animation = setting.animation;
    return Object.assign(this, setting);
  }

  /** The number of the animation that shows. Another number starts from its first frame. */
  get animation(): number {
    return this.shown;
  }

  set animation(number: number) {
    if (number !== this.shown) this.startAnimation(number);
  }

  startAnimation(number = this.shown): void {
    this.shown = number;
    this.shownSince = this.clock.steps;
    this.frame = undefined;
  }

  /** Another look of the same movement: it goes on where the one before was. */
  continueAs(number: number): void {
    this.shown = number;
  }

  private get animationFacts(): AnimationFacts {
    return this.facts?.animations[this.shown] ?? NO_ANIMATION;
  }

  /** Seconds for which the animation has shown. */
  get animationTime(): number {
    return (this.clock.steps - this.shownSince) / STEPS_A_SECOND;
  }

  /** An animation that runs once has come to its end. */
  get animationIsOver(): boolean {
    return this.animationTime >= this.animationFacts.seconds;
  }

  /** The frame to draw now. */
  get frameShown(): number {
    const { frames, seconds, once } = this.animationFacts;
    if (this.frame !== undefined) return Math.min(this.frame, frames - 1);
    if (frames < 2 || !seconds) return 0;
    const index = Math.floor((this.animationTime / seconds) * frames + 1e-6);
    return once ? Math.min(index, frames - 1) : index % frames;
  }

  get middle(): Point {
    return [this.x + this.width / 2, this.y + this.height / 2];
  }

  /** The box that fingers and blows must meet. */
  get hitBox(): Box {
    const { x, y, width, height, scale } = this;
    const hit = this.facts?.hit;
    const [across, down] = this.facts ? [width / this.facts.size[0], height / this.facts.size[1]] : [1, 1];
    const box = hit
      ? { x: hit.x * across, y: hit.y * down, width: hit.width * across, height: hit.height * down }
      : { x: 0, y: 0, width, height };
    if (this.mirrored) box.x = width - box.x - box.width;
    // It grows from its foot.
    return {
      x: x + width / 2 + (box.x - width / 2) * scale,
      y: y + height + (box.y - height) * scale,
      width: box.width * scale,
      height: box.height * scale,
    };
  }

  /** A named place of the picture, in the room. */
  point(name: string): Point {
    const place = this.facts?.points?.[name];
    if (!place) throw new Error(`${this.name} has no point "${name}".`);
    const [x, y] = place;
    return [this.x + (this.mirrored ? this.width - x : x), this.y + y];
  }
}
