import { autoDetectRenderer, Container, Graphics, type Renderer } from 'pixi.js';
import { VIEW } from '../engine/geometry.ts';
import type { Stage } from '../engine/stage.ts';
import { LAYERS, type Layer, type Thing } from '../engine/thing.ts';
import type { Gallery } from './gallery.ts';
import { ThingView } from './thing-view.ts';

const SHARPEST = 2;

/** Draws the running scene, as large as the window allows and never stretched. */
export class Screen {
  private readonly stage = new Container();
  private readonly layers = {} as Record<Layer, Container>;
  private readonly views = new Map<Thing, ThingView>();
  private scene?: Stage;
  /** Pixels of the display for each unit of the view. */
  private scale = 1;
  private left = 0;
  private top = 0;

  private constructor(
    private readonly renderer: Renderer,
    private readonly gallery: Gallery,
  ) {
    const frame = new Graphics().rect(0, 0, VIEW.width, VIEW.height).fill('#000000');
    this.stage.addChild(frame);
    this.stage.mask = frame;
    for (const name of LAYERS) {
      this.layers[name] = this.stage.addChild(new Container({ sortableChildren: true }));
    }
    this.fit();
    window.addEventListener('resize', () => this.fit());
  }

  static async open(parent: HTMLElement, gallery: Gallery): Promise<Screen> {
    const renderer = await autoDetectRenderer({
      preference: 'webgl',
      background: '#000000',
      antialias: false,
      powerPreference: 'high-performance',
      resolution: Math.min(SHARPEST, window.devicePixelRatio || 1),
      autoDensity: true,
    });
    parent.append(renderer.canvas);
    return new Screen(renderer, gallery);
  }

  /** Fits the view into the window, clear of notches. */
  private fit(): void {
    const { canvas } = this.renderer;
    const frame = canvas.parentElement?.getBoundingClientRect();
    const [width, height] = [frame?.width || VIEW.width, frame?.height || VIEW.height];
    this.renderer.resolution = Math.min(SHARPEST, window.devicePixelRatio || 1);
    this.renderer.resize(width, height);
    this.scale = Math.min(width / VIEW.width, height / VIEW.height);
    this.left = (width - VIEW.width * this.scale) / 2;
    this.top = (height - VIEW.height * this.scale) / 2;
    this.stage.scale.set(this.scale);
    this.stage.position.set(this.left, this.top);
  }

  /** A place of the window in the coordinates of the view. */
  toView(clientX: number, clientY: number): [x: number, y: number] {
    const frame = this.renderer.canvas.getBoundingClientRect();
    return [(clientX - frame.left - this.left) / this.scale, (clientY - frame.top - this.top) / this.scale];
  }

  /** Draws the scene as it is now; without one the screen is black. */
  draw(scene: Stage | undefined): void {
    if (scene !== this.scene) this.clear();
    this.scene = scene;
    if (scene) this.follow(scene);
    this.renderer.render(this.stage);
  }

  private clear(): void {
    for (const view of this.views.values()) view.destroy();
    this.views.clear();
  }

  private follow(scene: Stage): void {
    const resolution = Math.max(1, this.scale * this.renderer.resolution);
    for (const name of LAYERS) {
      const { x, y } = scene.cameras[name];
      this.layers[name].position.set(VIEW.width / 2 - x, VIEW.height / 2 - y);
    }
    for (const thing of scene.everything()) {
      let view = this.views.get(thing);
      if (!view) {
        view = new ThingView(thing, this.gallery);
        this.views.set(thing, view);
      }
      const layer = this.layers[thing.layer];
      if (view.root.parent !== layer) layer.addChild(view.root);
      view.update(scene.cameras[thing.layer], resolution);
    }
    for (const [thing, view] of this.views) {
      if (!thing.isDeleted) continue;
      view.destroy();
      this.views.delete(thing);
    }
  }
}
