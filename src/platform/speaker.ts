import sounds from '../content/sounds.json' with { type: 'json' };
import type { Channels, Playing, SoundFacts } from '../engine/sound.ts';

const FOLDER = `${import.meta.env.BASE_URL}sounds/`;
/** Sounds up to this length stay in memory once they have been heard. */
const SHORT = 6;
const FADE = 0.02;

interface Sounding {
  serial: number;
  gain: GainNode;
  source?: AudioBufferSourceNode;
  paused: boolean;
}

const facts: Record<string, SoundFacts> = sounds;

/** Plays what the game's channels say. Sounds that do not arrive are missed, never waited for. */
export class Speaker {
  private readonly context = new AudioContext();
  private readonly channels = new Map<number, Sounding>();
  private readonly short = new Map<string, Promise<AudioBuffer>>();

  /** Browsers let sound begin only with a press. */
  unlock(): void {
    if (this.context.state !== 'running') void this.context.resume();
  }

  sleep(): void {
    void this.context.suspend();
  }

  /** Fetches short sounds before they are needed. */
  prepare(files: Iterable<string>): void {
    for (const file of files) if ((facts[file]?.seconds ?? 0) <= SHORT) void this.fetch(file).catch(() => {});
  }

  follow({ playing }: Channels): void {
    for (const [channel, sounding] of this.channels) {
      const wanted = playing.get(channel);
      if (wanted?.serial !== sounding.serial) this.silence(channel, sounding);
    }
    for (const [channel, wanted] of playing) {
      const sounding = this.channels.get(channel) ?? this.start(channel, wanted);
      const volume = wanted.paused ? 0 : wanted.volume / 100;
      sounding.gain.gain.setTargetAtTime(volume, this.context.currentTime, FADE);
      if (sounding.paused !== wanted.paused && sounding.source) {
        sounding.source.playbackRate.value = wanted.paused ? 0 : 1;
        sounding.paused = wanted.paused;
      }
    }
  }

  private start(channel: number, { file, loop, volume, serial }: Playing): Sounding {
    const gain = new GainNode(this.context, { gain: volume / 100 });
    gain.connect(this.context.destination);
    const sounding: Sounding = { serial, gain, paused: false };
    this.channels.set(channel, sounding);
    this.fetch(file)
      .then((buffer) => {
        // Another sound may have taken the channel meanwhile.
        if (this.channels.get(channel) !== sounding) return;
        const [loopStart, loopEnd] = facts[file]?.loop ?? [0, buffer.duration];
        sounding.source = new AudioBufferSourceNode(this.context, { buffer, loop, loopStart, loopEnd });
        sounding.source.connect(gain);
        sounding.source.start(0, loop ? loopStart : 0);
      })
      .catch(() => {});
    return sounding;
  }

  private silence(channel: number, { gain, source }: Sounding): void {
    const end = this.context.currentTime + FADE * 4;
    gain.gain.setTargetAtTime(0, this.context.currentTime, FADE);
    source?.stop(end);
    if (!source) gain.disconnect();
    else source.onended = () => gain.disconnect();
    this.channels.delete(channel);
  }

  private fetch(file: string): Promise<AudioBuffer> {
    const known = this.short.get(file);
    if (known) return known;
    const loading = this.load(file);
    if ((facts[file]?.seconds ?? 0) <= SHORT) {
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
