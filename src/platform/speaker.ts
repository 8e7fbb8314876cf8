import sounds from '../content/sounds.json' with { type: 'json' };
import type { Channels, Playing, SoundFacts } from '../engine/sound.ts';

const FOLDER = `${import.meta.env.BASE_URL}sounds/`;
/** Sounds up to this length stay in memory once they have been heard; music is fetched anew. */
const SHORT = 6;
/** Volumes change within about this time, so that nothing clicks. */
const FADE = 0.02;

interface Sounding {
  serial: number;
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
  private readonly channels = new Map<number, Sounding>();
  private readonly short = new Map<string, Promise<AudioBuffer>>();
  /** Music that has been fetched before it is heard. */
  private ahead?: { file: string; buffer: Promise<AudioBuffer> };
  private isAsleep = false;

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
      if (playing.get(channel)?.serial !== sounding.serial) this.silence(channel, sounding);
    }
    for (const [channel, wanted] of playing) {
      this.adjust(this.channels.get(channel) ?? this.start(channel, wanted), wanted);
    }
    // Only now: what begins with this step may be what was fetched for it.
    if (expected && expected !== this.ahead?.file) {
      this.ahead = { file: expected, buffer: this.load(expected) };
      this.ahead.buffer.catch(() => {});
    }
  }

  private adjust(sounding: Sounding, { volume, paused }: Playing): void {
    const { gain, source } = sounding;
    const heard = paused ? 0 : volume;
    if (heard !== sounding.volume) {
      gain.gain.setTargetAtTime(heard / 100, this.context.currentTime, FADE);
      sounding.volume = heard;
    }
    if (source && paused !== sounding.paused) {
      source.playbackRate.value = paused ? 0 : 1;
      sounding.paused = paused;
    }
  }

  private start(channel: number, { file, loop, volume, serial }: Playing): Sounding {
    const gain = new GainNode(this.context, { gain: volume / 100 });
    gain.connect(this.context.destination);
    const sounding: Sounding = { serial, gain, volume, paused: false };
    this.channels.set(channel, sounding);
    this.fetch(file)
      .then((buffer) => {
        // Another sound may have taken the channel meanwhile.
        if (this.channels.get(channel) !== sounding) return;
        const [loopStart, loopEnd] = facts[file]?.loop ?? [0, buffer.duration];
        sounding.source = new AudioBufferSourceNode(this.context, { buffer, loop, loopStart, loopEnd });
        sounding.source.connect(gain);
        sounding.source.start(0, loopStart);
      })
      .catch(() => {});
    return sounding;
  }

  private silence(channel: number, { gain, source }: Sounding): void {
    this.channels.delete(channel);
    if (!source) {
      gain.disconnect();
      return;
    }
    gain.gain.setTargetAtTime(0, this.context.currentTime, FADE);
    source.stop(this.context.currentTime + FADE * 4);
    source.onended = () => gain.disconnect();
  }

  private fetch(file: string): Promise<AudioBuffer> {
    if (this.ahead?.file === file) {
      const { buffer } = this.ahead;
      this.ahead = undefined;
      return buffer.catch(() => this.load(file));
    }
    const known = this.short.get(file);
    if (known) return known;
    const loading = this.load(file);
    if (isShort(file)) {
      this.short.set(file, loading);
      loading.catch(() => this.short.delete(file));
    }
    return loading;
  }

  private async load(file: string): Promise<AudioBuffer> {
    const response = await fetch(FOLDER + encodeURIComponent(file));
    if (!response.ok) throw new Error(`${file}: ${response.status}`);
    return this.context.decodeAudioData(await response.arrayBuffer());
  }
}
