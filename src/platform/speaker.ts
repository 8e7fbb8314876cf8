import type { Channels, Playing } from '../engine/sound.ts';
import { factsOf, isShort, Records } from './records.ts';

/** Volumes change within about this time, so that nothing clicks. */
const FADE = 0.02;
/** What ends early dies away within about this time, mostly under the sound that takes its place. */
const TAIL = 0.12;
/** Music is turned down and up within about this time, as slowly as the picture darkens. */
const MUSIC_FADE = 0.5;
/** Music steps back to this share while something loud happens, soon, and comes back unnoticed. */
const BACKGROUND = { share: 0.6, leaves: 0.1, returns: 1 };
/** So loud, in LUFS, are doors, blows and alarms; panting, strokes under water and buttons are not. */
const LOUD = -16;
/** An effect that arrives later than this, in ms, belongs to nothing on the screen any more. */
const TOO_LATE = 250;
/** By how many dB the bright part of a sound differs each time: no two blows are alike. */
const VARIETY = 5;

interface Sounding {
  wanted: Readonly<Playing>;
  gain: GainNode;
  source?: AudioBufferSourceNode;
  volume: number;
  paused: boolean;
}

const needsRoom = ({ file, paused, volume }: Playing): boolean =>
  !paused && isShort(file) && (factsOf(file)?.lufs ?? 0) + 20 * Math.log10(volume / 100) >= LOUD;

/** Plays what the game's channels say. Sounds that do not arrive are missed, never waited for. */
export class Speaker {
  private readonly context = new AudioContext();
  private readonly music = new GainNode(this.context);
  private isMusicBack = false;
  private readonly channels = new Map<number, Sounding>();
  private readonly records = new Records(this.context);
  /** Music that was made ready before it is asked for. */
  private expected: readonly string[] = [];
  private isAsleep = false;

  constructor() {
    this.music.connect(this.context.destination);
  }

  /** Fetches what will be heard soon. */
  prepare(): Promise<void> {
    return this.records.prepare();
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
    this.makeRoom([...playing.values()].some(needsRoom));
    if (expected === this.expected) return;
    this.expected = expected;
    const [next, ...others] = expected;
    if (next) this.records.unpacked(next).catch(() => {});
    void this.records.fetchAhead(others);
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
    const { file, volume } = wanted;
    const gain = new GainNode(this.context, { gain: volume / 100 });
    gain.connect(isShort(file) ? this.context.destination : this.music);
    const sounding: Sounding = { wanted, gain, volume, paused: false };
    this.channels.set(channel, sounding);
    const asked = performance.now();
    this.records
      .unpacked(file)
      .then((buffer) => {
        // Another sound may have taken the channel meanwhile. What is over by the clock alone is still heard.
        const isOver = wanted.secondsLeft <= 0 && performance.now() - asked < TOO_LATE;
        if (this.channels.get(channel) === sounding || isOver) this.begin(sounding, buffer);
      })
      .catch(() => {});
    return sounding;
  }

  private begin(sounding: Sounding, buffer: AudioBuffer): void {
    const { gain } = sounding;
    const { file, loop } = sounding.wanted;
    const [loopStart, loopEnd] = factsOf(file)?.loop ?? [0, buffer.duration];
    const source = new AudioBufferSourceNode(this.context, { buffer, loop, loopStart, loopEnd });
    if (loop || !isShort(file)) source.connect(gain);
    else source.connect(this.vary()).connect(gain);
    source.onended = () => gain.disconnect();
    source.start(0, loopStart);
    sounding.source = source;
  }

  private vary(): BiquadFilterNode {
    const gain = VARIETY * (Math.random() - 0.5);
    return new BiquadFilterNode(this.context, { type: 'highshelf', frequency: 1500, gain });
  }

  private silence(channel: number, { wanted, gain, source }: Sounding): void {
    this.channels.delete(channel);
    // What is over by itself may have begun late, and rings out.
    if (wanted.secondsLeft <= 0) return;
    gain.gain.setTargetAtTime(0, this.context.currentTime, TAIL);
    source?.stop(this.context.currentTime + TAIL * 5);
  }
}
