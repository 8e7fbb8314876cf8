import sounds from '../content/sounds.json' with { type: 'json' };
import type { Channels, Playing, SoundFacts } from '../engine/sound.ts';

const FOLDER = `${import.meta.env.BASE_URL}sounds/`;
/** Sounds up to this length stay in memory once they have been heard; music is fetched anew. */
const SHORT = 6;
/** Volumes change within about this time, so that nothing clicks. */
const FADE = 0.02;
/** What ends early dies away within about this time, mostly under the sound that takes its place. */
const TAIL = 0.12;
/** Music is turned down and up within about this time, as slowly as the picture darkens. */
const MUSIC_FADE = 0.5;
/** Music steps back to this share while something happens, soon, and comes back unnoticed. */
const BACKGROUND = { share: 0.6, leaves: 0.1, returns: 1 };
/** By how many dB the bright part of a sound differs each time: no two blows are alike. */
const VARIETY = 5;

interface Sounding {
  wanted: Readonly<Playing>;
  gain: GainNode;
  source?: AudioBufferSourceNode;
  volume: number;
  paused: boolean;
}

const facts: Record<string, SoundFacts> = sounds;
const isShort = (file: string): boolean => (facts[file]?.seconds ?? 0) <= SHORT;

/** Plays what the game's channels say. Sounds that do not arrive are missed, never waited for. */
export class Speaker {
  private readonly context = new AudioContext();
  private readonly music = new GainNode(this.context);
  private isMusicBack = false;
  private readonly channels = new Map<number, Sounding>();
  private readonly short = new Map<string, Promise<AudioBuffer>>();
  /** The music that was fetched last, for now or for later: the next room often has the same. */
  private latest?: { file: string; buffer: Promise<AudioBuffer> };
  private isAsleep = false;

  constructor() {
    this.music.connect(this.context.destination);
  }

  /** Browsers let sound begin, and go on after a phone call, only with a press. */
  unlock(): void {
    if (!this.isAsleep && this.context.state !== 'running') this.context.resume().catch(() => {});
  }

  sleep(): void {
    this.isAsleep = true;
    this.context.suspend().catch(() => {});
  }

  wake(): void {
    this.isAsleep = false;
    this.unlock();
  }

  follow({ playing, expected }: Channels): void {
    for (const [channel, sounding] of this.channels) {
      if (playing.get(channel) !== sounding.wanted) this.silence(channel, sounding);
    }
    for (const [channel, wanted] of playing) {
      this.adjust(this.channels.get(channel) ?? this.start(channel, wanted), wanted);
    }
    this.makeRoom([...playing.values()].some((each) => !each.loop && !each.paused && isShort(each.file)));
    // Only now: what begins with this step may be what was fetched for it.
    if (expected && expected !== this.latest?.file) this.fetchMusic(expected).catch(() => {});
  }

  private makeRoom(isWanted: boolean): void {
    if (isWanted === this.isMusicBack) return;
    this.isMusicBack = isWanted;
    const { share, leaves, returns } = BACKGROUND;
    const [target, time] = isWanted ? [share, leaves] : [1, returns];
    this.music.gain.setTargetAtTime(target, this.context.currentTime, time);
  }

  private adjust(sounding: Sounding, { file, volume, paused }: Playing): void {
    const { gain, source } = sounding;
    const heard = paused ? 0 : volume;
    if (heard !== sounding.volume) {
      const time = isShort(file) ? FADE : MUSIC_FADE;
      gain.gain.setTargetAtTime(heard / 100, this.context.currentTime, time);
      sounding.volume = heard;
    }
    // Music goes on unheard, so that it can fade.
    if (source && isShort(file) && paused !== sounding.paused) {
      source.playbackRate.value = paused ? 0 : 1;
      sounding.paused = paused;
    }
  }

  private start(channel: number, wanted: Readonly<Playing>): Sounding {
    const { file, loop, volume } = wanted;
    const gain = new GainNode(this.context, { gain: volume / 100 });
    gain.connect(isShort(file) ? this.context.destination : this.music);
    const sounding: Sounding = { wanted, gain, volume, paused: false };
    this.channels.set(channel, sounding);
    this.fetch(file)
      .then((buffer) => {
        // Another sound may have taken the channel meanwhile.
        if (this.channels.get(channel) !== sounding) return;
        const [loopStart, loopEnd] = facts[file]?.loop ?? [0, buffer.duration];
        sounding.source = new AudioBufferSourceNode(this.context, { buffer, loop, loopStart, loopEnd });
        if (loop || !isShort(file)) sounding.source.connect(gain);
        else sounding.source.connect(this.vary()).connect(gain);
        sounding.source.start(0, loopStart);
      })
      .catch(() => {});
    return sounding;
  }

  private vary(): BiquadFilterNode {
    const gain = VARIETY * (Math.random() - 0.5);
    return new BiquadFilterNode(this.context, { type: 'highshelf', frequency: 1500, gain });
  }

  private silence(channel: number, { wanted, gain, source }: Sounding): void {
    this.channels.delete(channel);
    if (!source) {
      gain.disconnect();
      return;
    }
    source.onended = () => gain.disconnect();
    // What is over by itself may have begun late, and rings out.
    if (wanted.secondsLeft <= 0) return;
    gain.gain.setTargetAtTime(0, this.context.currentTime, TAIL);
    source.stop(this.context.currentTime + TAIL * 5);
  }

  private fetch(file: string): Promise<AudioBuffer> {
    if (this.latest?.file === file) return this.latest.buffer.catch(() => this.fetchMusic(file));
    if (!isShort(file)) return this.fetchMusic(file);
    const known = this.short.get(file);
    if (known) return known;
    const loading = this.load(file);
    this.short.set(file, loading);
    loading.catch(() => this.short.delete(file));
    return loading;
  }

  private fetchMusic(file: string): Promise<AudioBuffer> {
    const buffer = this.load(file);
    this.latest = { file, buffer };
    return buffer;
  }

  private async load(file: string): Promise<AudioBuffer> {
    const response = await fetch(FOLDER + encodeURIComponent(file));
    if (!response.ok) throw new Error(`${file}: ${response.status}`);
    return this.context.decodeAudioData(await response.arrayBuffer());
  }
}
