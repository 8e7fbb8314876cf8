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
  private readonly music = new GainNode(this.context);
  private isMusicBack = false;
  private readonly channels = new Map<number, Sounding>();
  private readonly short = new Map<string, Promise<AudioBuffer>>();
  /** Music that has been fetched before it is heard. */
  private ahead?: { file: string; buffer: Promise<AudioBuffer> };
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
      if (playing.get(channel)?.serial !== sounding.serial) this.silence(channel, sounding);
    }
    for (const [channel, wanted] of playing) {
      this.adjust(this.channels.get(channel) ?? this.start(channel, wanted), wanted);
    }
    this.makeRoom([...playing.values()].some((each) => !each.loop && !each.paused && isShort(each.file)));
    // Only now: what begins with this step may be what was fetched for it.
    if (expected && expected !== this.ahead?.file) {
      this.ahead = { file: expected, buffer: this.load(expected) };
      this.ahead.buffer.catch(() => {});
    }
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

  private start(channel: number, { file, loop, volume, serial }: Playing): Sounding {
    const gain = new GainNode(this.context, { gain: volume / 100 });
    gain.connect(isShort(file) ? this.context.destination : this.music);
    const sounding: Sounding = { serial, gain, volume, paused: false };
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

  private silence(channel: number, { gain, source }: Sounding): void {
    this.channels.delete(channel);
    if (!source) {
      gain.disconnect();
      return;
    }
    gain.gain.setTargetAtTime(0, this.context.currentTime, TAIL);
    source.stop(this.context.currentTime + TAIL * 5);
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
