import { Device } from './device.ts';
import { Input } from './input.ts';
import { Random } from './random.ts';
import { Channels, type SoundFacts } from './sound.ts';
import type { Stage } from './stage.ts';
import { Store } from './store.ts';

/** What lasts for the whole run. */
export interface Globals {
  /** 1 Italian, 0 English. */
  LINGUAATTIVA: number;
  /** 1: the play buttons are not drawn. */
  MODOIMMERSIVO: number;
  /** Weather of the tutorial: 0 fair, 1 rain. */
  PIOGGIATOWN: number;
  /** 1: every chapter can be played. */
  SBLOCCATUTTO: number;
  /** 1: no words on the playing screen, for recordings. */
  TRAILERMODE: number;
}

export interface SceneClass {
  new (game: Game): Stage;
  /** The pictures it needs, by the parts in which they are loaded. */
  readonly areas: readonly string[];
}

export interface GameOptions {
  scenes: Record<string, SceneClass>;
  sounds: Record<string, SoundFacts>;
  store?: Store;
  seed?: number;
}

/** The running game: one scene at a time, and what all scenes share. `Sound` names the sounds that there are. */
export class Game<Sound extends string = string> {
  readonly globals: Globals = {
    LINGUAATTIVA: 0,
    MODOIMMERSIVO: 0,
    PIOGGIATOWN: 0,
    SBLOCCATUTTO: 0,
    TRAILERMODE: 0,
  };
  readonly input = new Input();
  readonly device = new Device();
  readonly store: Store;
  readonly sound: Channels<Sound>;
  readonly random: Random;
  scene?: Stage;
  sceneName = '';
  /** The running scene was started anew out of itself. */
  isRestart = false;
  /** The scene that begins as soon as its pictures are there. */
  next?: string;
  /** The scene that will most likely follow. Its pictures can be fetched while this one still runs. */
  expected?: string;
  /** The player has left; nothing runs any more. */
  hasEnded = false;
  private readonly scenes: ReadonlyMap<string, SceneClass>;

  constructor({ scenes, sounds, store = new Store(), seed = 1 }: GameOptions) {
    this.scenes = new Map(Object.entries(scenes));
    this.store = store;
    this.sound = new Channels(sounds);
    this.random = new Random(seed);
  }

  get sceneNames(): string[] {
    return [...this.scenes.keys()];
  }

  classOf(name: string): SceneClass {
    const found = this.scenes.get(name);
    if (!found) throw new Error(`There is no scene "${name}". There are: ${this.sceneNames.join(', ')}.`);
    return found;
  }

  /** Replaces the running scene after the rules of this step. The first request of a step counts. */
  goTo(name: string): void {
    this.classOf(name);
    this.next ??= name;
  }

  end(): void {
    this.sound.stopAll();
    this.scene = undefined;
    this.hasEnded = true;
  }

  /** Begins the scene that was asked for. Whoever runs the game calls it once the pictures have arrived. */
  enter(): void {
    if (this.next === undefined) return;
    const name = this.next;
    this.next = undefined;
    this.expected = undefined;
    this.sound.stopAll({ ringOut: ['slowMusic', 'effects'] });
    // Nothing that was pressed in the dark is meant for the new scene.
    this.input.forgetPresses();
    this.isRestart = name === this.sceneName;
    this.sceneName = name;
    this.scene = new (this.classOf(name))(this);
  }

  step(): void {
    if (this.next !== undefined || this.hasEnded) return;
    this.input.startStep();
    this.sound.step();
    this.scene?.step();
    this.input.endStep();
  }
}
