// The language of the scores. One rule: a bar is split evenly among its tokens; [a b] splits a place again;
// "-" holds the note before, "." rests, "|" ends a bar. A part shorter than its section repeats.

export interface Track {
  /** Number of the instrument in the soundfont, from 0. */
  program: number;
  bank?: number;
  kind: 'melody' | 'chords' | 'arp' | 'bass' | 'drums';
  /** Level against the lead; it is measured, so that instruments are comparable. */
  db: number;
  /** -1 left to 1 right. */
  pan?: number;
  /** 0 to 1. */
  reverb?: number;
  chorus?: number;
  /** The pitch around which chords lie; for a bass its lowest pitch. */
  center?: number;
  /** Share of the written length that sounds; 0.5 is staccato. */
  gate?: number;
  /** Long notes grow and tremble: for strings, winds, voices. */
  swell?: boolean;
  transpose?: number;
  /** Chords as root, fifth and octave only: for distorted guitars. */
  power?: boolean;
  /** A filter of ffmpeg for this track alone. */
  filter?: string;
}

type Part = string | Record<string, string>;
export type Section = { chords: string } & Record<string, Part | undefined>;

export interface Song {
  bpm: number;
  beats?: number;
  /** Place of the off-beat eighth: 0.5 is straight, 0.66 triplets. */
  swing?: number;
  loop?: boolean;
  seed?: number;
  lufs?: number;
  /** A filter of ffmpeg for everything. */
  master?: string;
  /** 0 is a machine, 1 a relaxed player. */
  humanise?: number;
  tracks: Record<string, Track>;
  sections: Record<string, Section>;
  /** Names of the sections in playing order. */
  form: string;
  /** Ambience under the music, and its measured level. */
  bed?: (sec: number) => [left: Float32Array, right: Float32Array];
  bedDb?: number;
}

const PITCHES: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };
const QUALITIES: Record<string, readonly number[]> = {
  '': [0, 4, 7],
  5: [0, 7],
  6: [0, 4, 7, 9],
  7: [0, 4, 7, 10],
  9: [0, 4, 10, 14],
  '7b9': [0, 4, 10, 13],
  '7sus4': [0, 5, 7, 10],
  add9: [0, 4, 7, 14],
  aug: [0, 4, 8],
  dim: [0, 3, 6],
  dim7: [0, 3, 6, 9],
  m: [0, 3, 7],
  m6: [0, 3, 7, 9],
  m7: [0, 3, 7, 10],
  m7b5: [0, 3, 6, 10],
  m9: [0, 3, 10, 14],
  madd9: [0, 3, 7, 14],
  maj7: [0, 4, 7, 11],
  maj9: [0, 4, 11, 14],
  mmaj7: [0, 3, 7, 11],
  sus2: [0, 2, 7],
  sus4: [0, 5, 7],
};
const ACCIDENTALS: Record<string, number> = { '#': 1, b: -1 };

/** "c#5" as a MIDI pitch. */
export function pitch(note: string, where = ''): number {
  const match = /^([a-g])(#|b)?(\d)$/.exec(note);
  if (!match) throw new Error(`${where}not a note: "${note}"`);
  const [, letter, accidental = '', octave] = match;
  return 12 * (Number(octave) + 1) + PITCHES[letter] + (ACCIDENTALS[accidental] ?? 0);
}

/** The pitches of "a4+c5!"; marks of loudness do not count. */
export const pitches = (token: string, where = ''): number[] =>
  token
    .replace(/[!?]$/, '')
    .split('+')
    .map((note) => pitch(note, where));

export interface Chord {
  /** Root and lowest note, from 0 (C) to 11. */
  root: number;
  bass: number;
  /** Semitones above the root. */
  tones: readonly number[];
}

export function chord(name: string): Chord {
  const match = /^([A-G])(#|b)?([^/]*)(?:\/([A-G])(#|b)?)?$/.exec(name);
  if (!match || !QUALITIES[match[3]]) throw new Error(`not a chord: "${name}"`);
  const [, letter, accidental, quality, below, belowAccidental] = match;
  const place = (note: string, sign = '') =>
    (PITCHES[note.toLowerCase()] + (ACCIDENTALS[sign] ?? 0) + 12) % 12;
  const root = place(letter, accidental);
  return { root, bass: below ? place(below, belowAccidental) : root, tones: QUALITIES[quality] };
}

/** A note, chord or sign with its start and length in bars. */
export interface Token {
  at: number;
  len: number;
  s: string;
}

type Group = (string | Group)[];

/** Reads up to the bracket that closes the group. */
function readGroup(words: string[]): Group {
  const group: Group = [];
  for (let word = words.shift(); word !== undefined && word !== ']'; word = words.shift()) {
    group.push(word === '[' ? readGroup(words) : word);
  }
  return group;
}

const PLACES = [1, 2, 3, 4, 6, 8, 12, 16, 24, 32];

/** `signs`: every character is a token, as in rhythms. */
export function parse(text: string, where: string, signs = false): { tokens: Token[]; bars: number } {
  const bars = text
    .split('|')
    .map((bar) => bar.trim())
    .filter(Boolean);
  const tokens: Token[] = [];
  const lay = (group: Group, at: number, len: number) => {
    for (const [i, word] of group.entries()) {
      const start = at + (len * i) / group.length;
      const share = len / group.length;
      const before = tokens.at(-1);
      if (Array.isArray(word)) lay(word, start, share);
      else if (word !== '-') tokens.push({ at: start, len: share, s: word });
      else if (before && before.s !== '.') before.len = start + share - before.at;
    }
  };
  for (const [n, bar] of bars.entries()) {
    const words = signs ? [...bar.replace(/\s/g, '')] : bar.replace(/[[\]]/g, ' $& ').trim().split(/\s+/);
    const group = readGroup(words);
    if (!PLACES.includes(group.length)) {
      throw new Error(`${where}, bar ${n + 1}: ${group.length} places: "${bar}"`);
    }
    lay(group, n, 1);
  }
  return { tokens, bars: bars.length };
}

/** A part as often as it is played: one that is shorter than its section repeats. */
export function fill(text: string, bars: number, where: string, signs = false): Token[] {
  const { tokens, bars: length } = parse(text, where, signs);
  if (bars % length) throw new Error(`${where}: ${length} bars do not fill ${bars}`);
  return Array.from({ length: bars / length }, (_, pass) =>
    tokens.map((token) => ({ ...token, at: token.at + pass * length })),
  ).flat();
}

export interface PlacedSection {
  name: string;
  section: Section;
  at: number;
  bars: number;
  chords: Token[];
}

/** The sections in playing order. */
export function placeSections({ form, sections }: Song): PlacedSection[] {
  let at = 0;
  return form
    .trim()
    .split(/\s+/)
    .map((name) => {
      const section = sections[name];
      if (!section) throw new Error(`There is no section "${name}".`);
      const { tokens, bars } = parse(section.chords, `${name}.chords`);
      const placed = { name, section, at, bars, chords: tokens };
      at += bars;
      return placed;
    });
}

/** Length of one pass in seconds, rounded to 1/300 s: whole samples at 44.1 and at 48 kHz. */
export function songTime(song: Song): { sec: number; beat: number } {
  const bars = placeSections(song).reduce((sum, section) => sum + section.bars, 0);
  const beats = bars * (song.beats ?? 4);
  const sec = Math.round(((beats * 60) / song.bpm) * 300) / 300;
  return { sec, beat: sec / beats };
}
