import { STEP } from './clock.ts';

/** The channels that many sounds share. Each of the others serves one foe or one thing. */
const CHANNELS = {
  music: 0,
  /** Music that dies away slowly. */
  slowMusic: 1,
  effects: 2,
  cries: 3,
  hits: 4,
  hands: 5,
  doors: 6,
  foes: 7,
  background: 8,
  buttons: 66,
} as const;
const MUSIC: readonly number[] = [CHANNELS.music, CHANNELS.slowMusic];

export type Channel = keyof typeof CHANNELS | number;
const isChannel = (place: string | number): place is Channel =>
  typeof place === 'number' || place in CHANNELS;

export interface SoundFacts {
  /** How long it sounds when it is played once. */
  seconds: number;
  /** Loop points in the file, in seconds. */
  loop?: number[];
  /** Where it plays, unless a scene says otherwise: a sound takes the place of the one before it there. */
  channel?: number;
}

interface Manner {
  loop?: boolean;
  /** 0 to 100. */
  volume?: number;
  channel?: Channel;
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

  /** The number of a channel, or of the one on which a sound plays. */
  private numberOf(place: Channel | File): number {
    const channel = isChannel(place) ? place : (this.facts[place]?.channel ?? 'effects');
    return typeof channel === 'number' ? channel : CHANNELS[channel];
  }

  play(file: File, { loop = false, volume = 100, channel }: Manner = {}): void {
    const secondsLeft = this.facts[file]?.seconds ?? 1;
    this.channels.set(this.numberOf(channel ?? file), { file, loop, volume, paused: false, secondsLeft });
  }

  playIfSilent(file: File, manner: Manner = {}): void {
    if (!this.isPlaying(this.numberOf(manner.channel ?? file))) this.play(file, manner);
  }

  /** Repeats the sound as long as this holds. Whatever else its channel carries is left alone. */
  loopWhile(isHeard: boolean, file: File, channel = this.numberOf(file)): void {
    if (isHeard) this.playIfSilent(file, { loop: true, channel });
    else if (this.channels.get(channel)?.file === file) this.stop(channel);
  }

  /** Whether a channel plays, or this very sound on its own. */
  isPlaying(place: Channel | File): boolean {
    const playing = this.channels.get(this.numberOf(place));
    return !!playing && !playing.paused && (isChannel(place) || playing.file === place);
  }

  /** Silences a channel, or the one of this sound. */
  stop(place: Channel | File): void {
    this.channels.delete(this.numberOf(place));
  }

  pause(place: Channel | File, paused = true): void {
    const playing = this.channels.get(this.numberOf(place));
    if (playing) playing.paused = paused;
  }

  /** All but the music stands still, or goes on. */
  halt(isHalted: boolean): void {
    for (const channel of this.channels.keys()) if (!MUSIC.includes(channel)) this.pause(channel, isHalted);
  }

  /** Lowers a volume, never below 0. */
  fade(channel: Channel, by: number): void {
    const playing = this.channels.get(this.numberOf(channel));
    if (playing) playing.volume = Math.max(0, playing.volume - by);
  }

  /** Ends everything but short sounds on the given channels, which ring out. */
  stopAll({ ringOut = [] as Channel[] } = {}): void {
    const spared = ringOut.map((channel) => this.numberOf(channel));
    for (const [channel, { loop }] of this.channels) {
      if (loop || !spared.includes(channel)) this.channels.delete(channel);
    }
  }

  stopLoops(): void {
    for (const [channel, { loop }] of this.channels) if (loop) this.channels.delete(channel);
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
