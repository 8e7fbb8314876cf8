import { STEP } from './clock.ts';

/** These carry the music. */
const MUSIC: readonly number[] = [0, 1];

export interface SoundFacts {
  /** How long it sounds when it is played once. */
  seconds: number;
  /** Loop points in the file, in seconds. */
  loop?: number[];
}

export interface Playing {
  file: string;
  loop: boolean;
  /** 0 to 100. */
  volume: number;
  paused: boolean;
  secondsLeft: number;
}

/**
 * Numbered channels, one sound each. Whether a channel plays follows from the length of its file, never from
 * the loudspeaker: the rules behave the same while the sound is locked, muted or has failed. `File` names the files
 * that there are.
 */
export class Channels<File extends string = string> {
  private readonly channels = new Map<number, Playing>();
  /** Music that may follow, the most likely first. It can be made ready already. */
  expected: readonly string[] = [];

  constructor(private readonly facts: Record<string, SoundFacts>) {}

  expect(...files: File[]): void {
    this.expected = files;
  }

  play(file: File, channel: number, { loop = false, volume = 100 } = {}): void {
    const secondsLeft = this.facts[file]?.seconds ?? 1;
    this.channels.set(channel, { file, loop, volume, paused: false, secondsLeft });
  }

  playIfSilent(file: File, channel: number, options?: { loop?: boolean; volume?: number }): void {
    if (!this.isPlaying(channel)) this.play(file, channel, options);
  }

  /** Repeats the sound as long as this holds. Whatever else the channel carries is left alone. */
  loopWhile(isHeard: boolean, file: File, channel: number): void {
    if (isHeard) this.playIfSilent(file, channel, { loop: true });
    else if (this.channels.get(channel)?.file === file) this.stop(channel);
  }

  isPlaying(channel: number, file?: File): boolean {
    const playing = this.channels.get(channel);
    return !!playing && !playing.paused && (!file || playing.file === file);
  }

  stop(channel: number): void {
    this.channels.delete(channel);
  }

  pause(channel: number, paused = true): void {
    const playing = this.channels.get(channel);
    if (playing) playing.paused = paused;
  }

  /** All but the music stands still, or goes on. */
  halt(isHalted: boolean): void {
    for (const channel of this.channels.keys()) if (!MUSIC.includes(channel)) this.pause(channel, isHalted);
  }

  /** Lowers a volume, never below 0. */
  fade(channel: number, by: number): void {
    const playing = this.channels.get(channel);
    if (playing) playing.volume = Math.max(0, playing.volume - by);
  }

  /** Ends everything but short sounds on the given channels, which ring out. */
  stopAll({ ringOut = [] as number[] } = {}): void {
    for (const [channel, { loop }] of this.channels) {
      if (loop || !ringOut.includes(channel)) this.channels.delete(channel);
    }
  }

  /** Ends the loops of these channels. */
  stopLoops(channels: Iterable<number> = this.channels.keys()): void {
    for (const channel of [...channels]) if (this.channels.get(channel)?.loop) this.channels.delete(channel);
  }

  /** What sounds now, by channel. */
  get playing(): ReadonlyMap<number, Readonly<Playing>> {
    return this.channels;
  }

  step(): void {
    for (const [channel, playing] of this.channels) {
      if (playing.paused || playing.loop) continue;
      playing.secondsLeft -= STEP;
      if (playing.secondsLeft <= 0) this.channels.delete(channel);
    }
  }
}
