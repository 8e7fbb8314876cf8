import { Container, isWebGLSupported, Ticker, WebGLRenderer } from 'pixi.js';
import { clamp, type Point, VIEW } from '../engine/geometry.ts';
import type { Stage } from '../engine/stage.ts';
import { LAYERS, type Layer, type Thing } from '../engine/thing.ts';
import type { Gallery } from './gallery.ts';
import { ThingView } from './thing-view.ts';

/** More pixels for each point of the window cost time and are not seen. */
const SHARPEST = 2;

/** Draws the running scene, as large as the page allows and never stretched. */
export class Screen {
  private readonly stage = new Container();
  private readonly layers = {} as Record<Layer, Container>;
  private readonly views = new Map<Thing, ThingView>();
  private scene?: Stage;
  private hidesPointer = false;

  private constructor(
    private readonly renderer: WebGLRenderer,
    private readonly gallery: Gallery,
  ) {
    for (const name of LAYERS) {
      this.layers[name] = this.stage.addChild(new Container({ sortableChildren: true }));
    }
  }

  /** Fails where the browser cannot draw. */
  static async open(frame: HTMLElement, gallery: Gallery, background = '#000000'): Promise<Screen> {
    if (!isWebGLSupported()) throw new Error('There is no WebGL.');
    const renderer = new WebGLRenderer<HTMLCanvasElement>();
    // The library tidies up with each picture of the game, and asks the browser for none of its own.
    Ticker.system.autoStart = false;
    // What would be fetched here serves presses, pages and filters of the library, which the game does without.
    const skipExtensionImports = true;
    await renderer.init({
      background,
      powerPreference: 'high-performance',
      autoDensity: true,
      skipExtensionImports,
    });
    frame.append(renderer.canvas);
    const screen = new Screen(renderer, gallery);
    new ResizeObserver(() => screen.fit(frame)).observe(frame);
    screen.fit(frame);
    return screen;
  }

  private fit({ clientWidth, clientHeight }: HTMLElement): void {
    const scale = Math.min(clientWidth / VIEW.width, clientHeight / VIEW.height);
    // An empty frame, as of a page that is just being turned, would lose the picture.
    if (!scale) return;
    const resolution = Math.min(SHARPEST, window.devicePixelRatio || 1);
    this.renderer.resize(VIEW.width * scale, VIEW.height * scale, resolution);
    this.stage.scale.set(scale);
    this.renderer.render(this.stage);
  }

  /** A place of the page in the coordinates of the view. Beside the picture its nearest edge counts: thumbs rest there. */
  toView(clientX: number, clientY: number): Point {
    const { left, top, width, height } = this.renderer.canvas.getBoundingClientRect();
    return [
      clamp(((clientX - left) / width) * VIEW.width, 0, VIEW.width - 1),
      clamp(((clientY - top) / height) * VIEW.height, 0, VIEW.height - 1),
    ];
  }

  /** Tells when the graphics card has forgotten the picture, and when it is there again. */
  watchCard(report: (isLost: boolean) => void): void {
    this.renderer.canvas.addEventListener('webglcontextlost', () => report(true));
    this.renderer.canvas.addEventListener('webglcontextrestored', () => report(false));
  }

  /** Hides the system's pointer while the game draws one of its own. */
  set hasOwnPointer(hides: boolean) {
    if (hides === this.hidesPointer) return;
    this.hidesPointer = hides;
    this.renderer.canvas.style.cursor = hides ? 'none' : '';
  }

  /** Draws the scene as it is now; without one the screen is black. */
  draw(scene: Stage | undefined): void {
    if (scene !== this.scene) this.clear();
    this.scene = scene;
    if (scene) this.follow(scene);
    this.renderer.render(this.stage);
    Ticker.system.update();
  }

  private clear(): void {
    for (const view of this.views.values()) view.destroy();
    this.views.clear();
  }

  private follow(scene: Stage): void {
    const resolution = Math.max(1, this.stage.scale.x * this.renderer.resolution);
    for (const name of LAYERS) {
      const { x, y } = scene.cameras[name];
      this.layers[name].position.set(VIEW.width / 2 - x, VIEW.height / 2 - y);
    }
    for (const thing of scene.everything) {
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
