// A player without a screen. It presses what a person would press, through the same input, and sees the same state.
// It fails loudly when it cannot do what it is asked.

import type { RoomName } from '../src/content/rooms.ts';
import sounds from '../src/content/sounds.json' with { type: 'json' };
import type { ThingName } from '../src/content/things.ts';
import { Game, type SceneClass } from '../src/engine/game.ts';
import type { Point } from '../src/engine/geometry.ts';
import { type Disk, Store } from '../src/engine/store.ts';
import type { Thing } from '../src/engine/thing.ts';
import type { GameScene } from '../src/framework/game-scene.ts';
import { Play } from '../src/framework/play.ts';
import { enterRoom } from '../src/framework/rooms/travel.ts';
import { SCENES } from '../src/shell/scenes.ts';

const THUMB = 1;
const OTHER_THUMB = 2;
const FINGER = 3;
const SECONDS_A_LETTER = 0.05;
/** More than the way through the longest room takes. */
const LONGEST_WALK = 60;

/** Where the thumbs lie on the play buttons. */
const BUTTONS = {
  left: [100, 660],
  right: [300, 660],
  run: [830, 660],
  jump: [1005, 660],
  act: [1180, 660],
} as const;
export type Button = keyof typeof BUTTONS;

interface Options {
  seed?: number;
  language?: 'en' | 'it';
  /** Saved elements, such as "CAPITOLO1/CAPITOLISAVE25". */
  saved?: readonly string[];
  /** 0 fair, 1 rain. */
  weather?: number;
  disk?: Disk;
}

export class Player<S extends GameScene = GameScene> {
  readonly game: Game;
  private readonly fingers = new Map<Button, number>();
  /** Lines that another one has taken away before they could be read, although nobody had pressed anything. */
  readonly cutShort: string[] = [];
  private reading = { text: '', since: 0 };

  constructor(sceneName: string, { seed = 1, language = 'en', saved = [], weather = 0, disk }: Options = {}) {
    const store = new Store(disk);
    for (const element of saved) store.write(...(element.split('/') as [string, string]));
    this.game = new Game({ scenes: SCENES as Record<string, SceneClass>, sounds, store, seed });
    this.game.globals.LINGUAATTIVA = language === 'it' ? 1 : 0;
    this.game.globals.PIOGGIATOWN = weather;
    this.game.goTo(sceneName);
    this.step();
  }

  get scene(): S {
    if (!this.game.scene) throw new Error('No scene is running.');
    return this.game.scene as unknown as S;
  }

  get store(): Store {
    return this.game.store;
  }

  get room(): string {
    return this.play.STANZA;
  }

  /** The running scene, where it is one that is played. */
  private get play(): Play {
    const { scene } = this.game;
    if (scene instanceof Play) return scene;
    throw new Error(`${this.game.sceneName} is not played.`);
  }

  /** Files that sound now. */
  get sounds(): string[] {
    return [...this.game.sound.playing.values()].map(({ file }) => file);
  }

  /** The words of the open text box. */
  get line(): string {
    const [box] = this.play.things.TESTO;
    return box?.visible ? box.text : '';
  }

  step(count = 1): void {
    for (let i = 0; i < count; i++) {
      if (this.game.next) this.game.enter();
      this.game.step();
      this.readAlong();
    }
  }

  private readAlong(): void {
    const { scene } = this.game;
    if (!(scene instanceof Play) || this.line === this.reading.text) return;
    const { text, since } = this.reading;
    const seconds = (scene.clock.steps - since) / 60;
    if (this.line && seconds < text.length * SECONDS_A_LETTER)
      this.cutShort.push(`"${text}" after ${seconds.toFixed(1)} s by "${this.line}"`);
    this.reading = { text: this.line, since: scene.clock.steps };
  }

  /** Whoever presses has read enough. */
  private readEnough(): void {
    this.reading.since = Number.NEGATIVE_INFINITY;
  }

  wait(seconds: number): void {
    this.step(Math.round(seconds * 60));
  }

  until(condition: () => boolean, seconds = 10, what = 'what was waited for'): void {
    for (let steps = seconds * 60; !condition(); steps--) {
      if (steps <= 0) throw new Error(`After ${seconds} s ${what} has not happened. ${this.describe()}`);
      this.step();
    }
  }

  /** What a person would tell who got stuck here. */
  private describe(): string {
    const { scene } = this.game;
    if (!(scene instanceof Play)) return `Scene ${this.game.sceneName}.`;
    const [x, y] = scene.avatar.middle;
    const place = `${scene.STANZA} at ${Math.round(x)}, ${Math.round(y)}`;
    return `${place}, carrying ${scene.items.join(', ') || 'nothing'}. On screen: "${this.line}".`;
  }

  /** A tap anywhere in the view. */
  press(x: number, y: number): void {
    this.game.input.touchDown(FINGER, x, y);
    this.step(2);
    this.game.input.touchUp(FINGER);
    this.step(2);
  }

  /** A tap on a thing that can be seen. */
  tap(name: ThingName, nth = 0): void {
    const thing = [...this.scene.things[name]][nth];
    if (!thing?.visible) throw new Error(`There is no ${name} to tap. ${this.describe()}`);
    const { x, y, width, height } = thing.hitBox;
    this.press(x + width / 2, y + height / 2);
  }

  key(key: string): void {
    this.game.input.keyDown(key);
    this.step();
    this.game.input.keyUp(key);
    this.step(2);
  }

  hold(button: Button): void {
    if (button === 'act') this.readEnough();
    const finger = { left: THUMB, right: THUMB, run: OTHER_THUMB, jump: 4, act: 5 }[button];
    const [x, y]: Point = [...BUTTONS[button]];
    this.fingers.set(button, finger);
    this.game.input.touchDown(finger, x, y);
  }

  release(button: Button): void {
    const finger = this.fingers.get(button);
    if (finger !== undefined) this.game.input.touchUp(finger);
    this.fingers.delete(button);
  }

  releaseAll(): void {
    for (const button of [...this.fingers.keys()]) this.release(button);
    this.step(2);
  }

  tapButton(button: Button): void {
    this.hold(button);
    this.step(2);
    this.release(button);
    this.step(2);
  }

  /** Waits until the player may act, as a person would: through fades, scripted moments and what others say. */
  ready(seconds = 20): void {
    this.until(
      () => {
        if (!(this.game.scene instanceof Play)) return false;
        if (this.play.conversation && this.play.things.PULSANTEAZIONE.exists) this.tapButton('act');
        return this.play.isFree;
      },
      seconds,
      'the player acts for himself',
    );
  }

  /** Presses the action button, once the last spoken line has been read. */
  act(): void {
    this.until(() => this.play.things.PULSANTEAZIONE.exists, 20, 'the action button');
    const { roomClock } = this.play;
    const isReading = () =>
      !this.play.conversation && roomClock.seconds < Math.max(this.play.hushedUntil, this.play.staysUntil);
    const readsToEnd = () => {
      while (this.play.FIGHTMODE === 0 && isReading()) this.step();
    };
    readsToEnd();
    // The first press after a talk only takes the words away.
    if (this.play.canEndTalk) {
      this.tapButton('act');
      readsToEnd();
    }
    this.tapButton('act');
  }

  jump(): void {
    this.ready();
    this.tapButton('jump');
  }

  private find(target: ThingName | Thing | number): number {
    if (typeof target === 'number') return target;
    const thing = typeof target === 'string' ? this.play.things[target].first : target;
    if (!thing) throw new Error(`There is no ${target} here. ${this.describe()}`);
    return thing.middle[0];
  }

  /** Walks until his middle is before a thing, or at an x of the room. */
  walkTo(target: ThingName | Thing | number, { run = false, near = 12 } = {}): void {
    this.ready();
    const goal = this.find(target);
    const gap = () => goal - this.play.avatar.middle[0];
    let last = Number.POSITIVE_INFINITY;
    let patience = 60;
    const { clock } = this.play;
    const since = clock.seconds;
    if (run && Math.abs(gap()) > 300) this.hold('run');
    while (Math.abs(gap()) > near) {
      if (clock.seconds - since > LONGEST_WALK)
        throw new Error(`He cannot stop within ${near} px of ${goal}. ${this.describe()}`);
      if (Math.abs(gap()) < 300) this.release('run');
      const button = gap() < 0 ? 'left' : 'right';
      const other = gap() < 0 ? 'right' : 'left';
      this.release(other);
      this.step();
      if (!this.fingers.has(button)) this.hold(button);
      // Braking takes a few steps: lift the thumb in time.
      const speed = this.play.avatar.body.speedX;
      if (Math.abs(gap()) < (speed * speed) / 8000) this.release(button);
      this.step(2);
      if (Math.abs(Math.abs(gap()) - last) < 0.01 && --patience === 0) {
        this.releaseAll();
        if (Math.abs(gap()) < 120) return;
        throw new Error(
          `The way to ${typeof target === 'object' ? target.name : target} is barred. ${this.describe()}`,
        );
      }
      last = Math.abs(gap());
    }
    this.releaseAll();
    this.until(() => !this.play.avatar.body.isMoving, 2, 'he stands still');
  }

  /** A few steps towards a place, without looking what comes of it. */
  steer(goal: number): void {
    const gap = goal - this.play.avatar.middle[0];
    this.release(gap < 0 ? 'right' : 'left');
    if (Math.abs(gap) < 12) this.releaseAll();
    else this.hold(gap < 0 ? 'left' : 'right');
    this.step(3);
  }

  /** Turns to a foe and swings a weapon. */
  strike(foe: Thing, weapon: ThingName): void {
    this.releaseAll();
    if (this.play.selected !== weapon) this.select(weapon);
    const button = foe.middle[0] < this.play.avatar.middle[0] ? 'left' : 'right';
    this.hold(button);
    this.step();
    this.release(button);
    this.act();
  }

  /** Takes an item up from the bar. */
  select(item: ThingName): void {
    this.ready();
    if (!this.play.items.includes(item)) throw new Error(`He does not carry ${item}. ${this.describe()}`);
    if (this.play.selected !== item) this.tap(item);
    if (this.play.selected !== item) throw new Error(`${item} cannot be selected. ${this.describe()}`);
  }

  /** Goes to a thing and presses there, `times` times. */
  use(target: ThingName | number, times = 1): void {
    this.walkTo(target);
    for (let i = 0; i < times; i++) {
      this.ready();
      this.act();
    }
  }

  /** Goes to a thing and uses an item on it. */
  useItem(item: ThingName, target: ThingName | number): void {
    this.walkTo(target);
    this.select(item);
    this.act();
  }

  /** Goes to somebody, speaks with him and listens to the end. */
  talkTo(target: ThingName | number): void {
    this.use(target);
    this.listen();
  }

  /** Presses through a conversation. */
  listen(): void {
    for (let lines = 0; this.play.conversation; lines++) {
      if (lines > 40) throw new Error(`This conversation has no end. ${this.describe()}`);
      this.act();
      this.wait(0.2);
    }
    this.ready();
  }

  /** Leaves through a door and waits until he stands in the next room. */
  goThrough(door: ThingName, room: string): void {
    this.use(door);
    // A stranger who stands before it is heard first.
    if (this.play.conversation) {
      this.listen();
      this.use(door);
    }
    this.arrive(room);
  }

  arrive(room: string): void {
    this.until(() => this.play.STANZA === room, 5, `he comes to ${room}`);
    this.ready();
  }

  /** After a defeat. */
  tryAgain(): void {
    this.until(() => this.play.things.GAMEOVERTESTO.exists, 10, 'the invitation to try again');
    this.press(640, 400);
    this.ready();
  }
}

/** Starts a scene for a player without a screen. */
export const play = <S extends GameScene = GameScene>(scene: string, options?: Options): Player<S> =>
  new Player<S>(scene, options);

/** What is saved at each place from which a scene can be played: nothing at its beginning, and then more and more. */
function savedPlaces(scene: string): { progress: number; saved: string[] }[] {
  const { checkpoints, NUMCAPITOLO } = play<Play>(scene).scene;
  const places = checkpoints.map(({ progress }) => progress);
  const elements = places.map((progress) => `CAPITOLO${NUMCAPITOLO}/CAPITOLISAVE${progress}`);
  return [0, ...places].map((progress, count) => ({ progress, saved: elements.slice(0, count) }));
}

const PLAYED = ['TUTORIAL', 'CHAPTER1', 'CHAPTER2', 'CHAPTER3', 'CHAPTER4', 'CHAPTER5', 'CHAPTER6'];

/** Each place from which the game can be played. */
export const STARTS = PLAYED.flatMap((scene) => savedPlaces(scene).map((place) => ({ scene, ...place })));

/** Someone who goes on from a saved place. */
export function resume<S extends Play>(scene: string, progress: number): Player<S> {
  const place = STARTS.find((start) => start.scene === scene && start.progress === progress);
  if (!place) throw new Error(`${scene} has no saved place ${progress}.`);
  const me = play<S>(scene, place);
  me.ready();
  return me;
}

interface Situation {
  /** The saved place from which he comes. */
  progress?: number;
  /** Variables that differ from it. */
  story?: object;
}

/** Someone who has come up to a thing in a room, or to an x. */
export function standIn<S extends Play = Play>(
  scene: string,
  room: RoomName,
  at: ThingName | number = 640,
  { progress = 0, story = {} }: Situation = {},
): Player<S> {
  const me = resume<S>(scene, progress);
  Object.assign(me.scene, story);
  enterRoom(me.scene, room, at);
  me.scene.hasJustCome = false;
  me.step(2);
  return me;
}
