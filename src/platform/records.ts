import sounds from '../content/sounds.json' with { type: 'json' };
import type { SoundFacts } from '../engine/sound.ts';
import { Downloads } from './downloads.ts';

/** Sounds up to this length, in seconds, stay unpacked once they have been heard. */
const SHORT = 6;
/** So many pieces of music stay unpacked. A minute takes 23 MB. */
const PIECES = 3;
/** What everybody hears first. It is unpacked before the first press, so that not even that one is silent. */
const FIRST = [
  '0TOUCH.mp3',
  '0MENUCLICK.mp3',
  '0LINGUA.mp3',
  '0SOCIAL.mp3',
  '0SCENA.mp3',
  '0NO.mp3',
  '0JUMP.mp3',
  'ITEMSELEZIONATO.wav',
  '0ITEMPICK.mp3',
  '0HITTOLVAN.mp3',
  '0SPRANGATA.mp3',
] as const satisfies readonly (keyof typeof sounds)[];

interface RecordFacts extends SoundFacts {
  /** How loud it is: an effect at its loudest, music on the whole. */
  lufs: number;
}

const facts: Record<string, RecordFacts> = sounds;
export const factsOf = (file: string): RecordFacts | undefined => facts[file];
export const isShort = (file: string): boolean => (facts[file]?.seconds ?? 0) <= SHORT;

/** All sounds, fetched before they are needed and unpacked when they are. */
export class Records {
  /** As they came over the network. */
  private readonly packed = new Downloads('sounds');
  private readonly effects = new Map<string, Promise<AudioBuffer>>();
  /** The last one used stands last. */
  private readonly music = new Map<string, Promise<AudioBuffer>>();

  constructor(private readonly context: BaseAudioContext) {}

  /** Fetches all short sounds, one after the other: pictures and music come first. */
  async prepare(): Promise<void> {
    for (const file of FIRST) await this.unpacked(file).catch(() => {});
    await this.fetchAhead(Object.keys(facts).filter(isShort));
  }

  async fetchAhead(files: readonly string[]): Promise<void> {
    for (const file of files) await this.packed.get(file, 'low').catch(() => {});
  }

  /** The sound, ready to be played. */
  unpacked(file: string): Promise<AudioBuffer> {
    const shelf = isShort(file) ? this.effects : this.music;
    const buffer = shelf.get(file) ?? this.unpack(file);
    shelf.delete(file);
    shelf.set(file, buffer);
    // What did not arrive is asked for again next time.
    buffer.catch(() => shelf.delete(file));
    if (this.music.size > PIECES) this.music.delete([...this.music.keys()][0]);
    return buffer;
  }

  private async unpack(file: string): Promise<AudioBuffer> {
    const blob = await this.packed.get(file);
    return this.context.decodeAudioData(await blob.arrayBuffer());
  }
}
