// Plays one track of a score as a person would, and writes it down as MIDI.
import { type MidiEvent, writeMidi } from 'midi-file';
import {
  type Chord,
  chord,
  fill,
  type PlacedSection,
  pitches,
  placeSections,
  type Song,
  songTime,
  type Token,
  type Track,
} from './score.ts';
import { random } from './signal.ts';

/** Silence before the first beat, so that early notes fit. */
export const LEAD = 0.1;
const TICKS = 960;
/**
 * Channels count from 0 here, so this is the tenth, which General MIDI keeps for percussion.
 */
const DRUM_CHANNEL = 9;
/** Seconds after the last beat in which notes may ring. */
const TAIL = 6;

const DRUMS: Record<string, number> = {
  taiko: 35,
  kick: 36,
  rim: 37,
  snare: 38,
  clap: 39,
  tom4: 41,
  hat: 42,
  pedal: 44,
  tom3: 45,
  open: 46,
  tom2: 47,
  crash: 49,
  tom1: 50,
  ride: 51,
  bell: 53,
  tamb: 54,
  splash: 55,
  cowbell: 56,
  bongo: 60,
  bongo2: 61,
  conga: 63,
  conga2: 64,
  cabasa: 69,
  shaker: 70,
  guiro: 73,
  claves: 75,
  wood: 76,
  wood2: 77,
  triangle: 81,
};
const CONTROLS = { bank: 0, vibrato: 1, volume: 7, pan: 10, expression: 11, reverb: 91, chorus: 93 };

/** The lowest pitch with this name that is not below `low`. */
const above = (low: number, name: number): number => low + ((((name - low) % 12) + 12) % 12);
/**
 * Finds diminished and augmented fifths too: 6 for dim, 8 for aug. Chords that leave the fifth
 * out, such as "9", get a perfect one.
 */
const fifthOf = ({ tones }: Chord): number => tones.find((tone) => tone >= 6 && tone <= 8) ?? 7;

/** A chord where it stands in the song, with the notes that the players choose. */
interface Harmony {
  /**
   * In bars from the start of the song, not of the section.
   */
  at: number;
  chord: Chord;
  voicing: number[];
}

/** The nearest voicing to the one before: common notes stay, others move by a step. */
function voice({ root, tones }: Chord, before: number[] | undefined, center: number): number[] {
  // Tones above the octave fold back to pitch classes, from 0 to 11: the 14 of a ninth chord on C
  // becomes 2.
  const names = [...new Set(tones.map((tone) => (root + tone) % 12))];
  let best: number[] = [];
  let least = Number.POSITIVE_INFINITY;
  // Tries each chord tone in this range as the lowest note, so every pass that gets further is one
  // inversion in one octave.
  for (let low = center - 12; low <= center + 4; low++) {
    if (!names.includes(low % 12)) continue;
    const notes = names.map((name) => above(low, name)).sort((a, b) => a - b);
    const mean = notes.reduce((a, b) => a + b, 0) / notes.length;
    // If the chord before had fewer notes, the surplus ones are measured from its highest. Without
    // a chord before, all moves are 0.
    const moves = notes.map((note, i) => Math.abs(note - (before?.[Math.min(i, before.length - 1)] ?? note)));
    // The pull to the center keeps a long row of chords from drifting away. Around 62, a first C
    // chord becomes 60 64 67; an F after it becomes 60 65 69, at a cost of 3 for the moves and
    // about 1.9 for the distance.
    const cost = moves.reduce((a, b) => a + b, 0) + Math.abs(mean - center) * (before ? 0.7 : 3);
    if (cost < least) [least, best] = [cost, notes];
  }
  return best;
}

function harmonise(sections: readonly PlacedSection[], center: number): Harmony[] {
  // Carried from chord to chord and across sections, so the chords must be voiced in playing
  // order.
  let before: number[] | undefined;
  return sections.flatMap(({ at, chords }) =>
    chords.map((token) => {
      const now = chord(token.s);
      before = voice(now, before, center);
      return { at: at + token.at, chord: now, voicing: before };
    }),
  );
}

/** Steps of a chord as a bass player reads them. */
function bassNote(step: string, now: Chord, next: Chord, low: number): number | undefined {
  const root = above(low, now.bass);
  const base = above(low, now.root);
  // Counted from the root, while steps 1 and 8 use the bass note, which differs in chords like
  // C/E.
  const fifth = base + fifthOf(now);
  const following = above(low, next.bass);
  // With low at 28, the fifth above D (38) would be 45, beyond 42, so it drops to 33. Step "a"
  // leads to the next bass note from a semitone away, on the side where the present one lies, or
  // from above if both are the same.
  const steps: Record<string, number> = {
    1: root,
    3: base + now.tones[1],
    5: fifth > low + 14 ? fifth - 12 : fifth,
    7: base + 10,
    8: root + 12,
    a: following > root ? following - 1 : following + 1,
  };
  return steps[step];
}

/** Writes what one player does, in seconds; the ticks come last. */
class Player {
  /**
   * `order` decides between events on one tick: tempo and note ends, then controls, then note
   * starts, then the end of the track. A repeated note is thus released before it is struck again.
   */
  private readonly events: { tick: number; order: number; event: MidiEvent }[] = [];
  private readonly next: () => number;
  private readonly beats: number;
  private readonly swing: number;
  private readonly human: number;
  private readonly beat: number;

  constructor(
    song: Song,
    name: string,
    private readonly track: Track,
  ) {
    // The seed depends only on the song's seed and the track's name, not on the order in which
    // tracks are played.
    const nameSeed = [...name].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7);
    this.next = random((song.seed ?? 1) * 7919 + nameSeed);
    this.beats = song.beats ?? 4;
    this.swing = song.swing ?? 0.5;
    this.human = song.humanise ?? 1;
    // Taken from the rounded length of the song instead of 60 / bpm, so that the last beat ends
    // exactly where the loop does.
    this.beat = songTime(song).beat;
  }

  private put(sec: number, order: number, event: object): void {
    // Second 0 lies LEAD after tick 0: with a beat of 0.5 s that is tick 192. Anything that would
    // fall before the file begins is moved to tick 0.
    const tick = Math.max(0, Math.round(((sec + LEAD) / this.beat) * TICKS));
    const channel = this.track.kind === 'drums' ? DRUM_CHANNEL : 0;
    this.events.push({ tick, order, event: { deltaTime: 0, channel, ...event } as MidiEvent });
  }

  private control(sec: number, name: keyof typeof CONTROLS, value: number): void {
    const controllerType = CONTROLS[name];
    this.put(sec, 1, { type: 'controller', controllerType, value: Math.round(value) });
  }

  /** Chooses and places the instrument. */
  sitDown(): void {
    const { kind, bank = 0, program, pan = 0, reverb = 0.3, chorus = 0 } = this.track;
    this.put(-LEAD, 0, { type: 'setTempo', microsecondsPerBeat: this.beat * 1e6 });
    // The bank must come before the program change, which picks its instrument from the bank
    // chosen last. Both have the same tick and order, so the order of these calls decides.
    this.control(-LEAD, 'bank', kind === 'drums' ? 0 : bank);
    this.put(-LEAD, 1, { type: 'programChange', programNumber: program });
    this.control(-LEAD, 'volume', 100);
    this.control(-LEAD, 'expression', 118);
    this.control(-LEAD, 'pan', 64 + 63 * pan);
    this.control(-LEAD, 'reverb', 127 * reverb);
    this.control(-LEAD, 'chorus', 127 * chorus);
  }

  /** Bars as seconds, the off-beats where the swing puts them. */
  private time(bar: number): number {
    const beats = bar * this.beats;
    // The small addition lets a beat that rounding left just below a whole number count as that
    // number.
    const whole = Math.floor(beats + 1e-6);
    const share = beats - whole;
    // With a swing of 0.66, beat 2.5 moves to 2.66 and beat 2.25 to 2.33: each half of the beat is
    // stretched or squeezed evenly.
    const swung = share < 0.5 ? share * 2 * this.swing : this.swing + (share - 0.5) * 2 * (1 - this.swing);
    return (whole + swung) * this.beat;
  }

  /** About -1 to 1, mostly near 0. */
  private stray(): number {
    return (this.next() + this.next() + this.next()) * (2 / 3) - 1;
  }

  /** How much stronger a note is for its place in the bar. */
  private accent(bar: number): number {
    // In four beats, the first gets 7, the third 4, the second and fourth 1, and all between them
    // -4.
    const place = (bar * this.beats) % this.beats;
    if (place < 0.01) return 7;
    if (Math.abs(place - this.beats / 2) < 0.01) return 4;
    return Math.abs(place - Math.round(place)) < 0.01 ? 1 : -4;
  }

  note(bar: number, len: number, noteNumber: number, strength: number): void {
    const start = this.time(bar) + this.stray() * 0.007 * this.human;
    // Taken between two swung times, so a short off-beat note gets the length that the swing
    // leaves it.
    const length = (this.time(bar + len) - this.time(bar)) * (this.track.gate ?? 0.95);
    const end = Math.max(start + 0.05, this.time(bar) + length);
    const velocity = strength + this.accent(bar) + this.stray() * 7 * this.human;
    // Never 0, because MIDI reads a noteOn with velocity 0 as a noteOff.
    const heard = Math.round(Math.max(12, Math.min(127, velocity)));
    this.put(start, 2, { type: 'noteOn', noteNumber, velocity: heard });
    this.put(end, 0, { type: 'noteOff', noteNumber, velocity: 0 });
    if (this.track.swell && end - start > 0.7) this.breathe(start, end);
  }

  /** A little softer at first, full in the middle, and it trembles late. */
  private breathe(start: number, end: number): void {
    for (let k = 0; k <= 8; k++) {
      const now = start + ((end - start) * k) / 8;
      // Rises from about 110 to nearly 127 before the middle and falls to about 101 at the end.
      this.control(now, 'expression', 96 + 31 * Math.sin((Math.PI * (k + 1.5)) / 10));
      this.control(now, 'vibrato', k < 3 ? 0 : Math.min(45, (k - 2) * 12));
    }
    // Controls act on the whole channel, so they are set back for the notes that follow.
    this.control(end, 'vibrato', 0);
    this.control(end + 0.005, 'expression', 118);
  }

  write(sec: number): Uint8Array {
    this.put(sec + TAIL, 3, { type: 'endOfTrack', meta: true });
    // Notes are put down with their ends and swells at once, so events are out of order until
    // here. The differences below need rising ticks.
    this.events.sort((a, b) => a.tick - b.tick || a.order - b.order);
    let last = 0;
    const track = this.events.map(({ tick, event }) => {
      const deltaTime = tick - last;
      last = tick;
      return { ...event, deltaTime } as MidiEvent;
    });
    return Uint8Array.from(
      writeMidi({ header: { format: 0, numTracks: 1, ticksPerBeat: TICKS }, tracks: [track] }),
    );
  }
}

const STRENGTHS: Record<string, number> = { X: 100, x: 80, o: 56 };
const BLOWS: Record<string, number> = { X: 112, x: 88, o: 54 };

/** One track of a song as a MIDI file. */
export function play(song: Song, name: string): Uint8Array {
  const track = song.tracks[name];
  const player = new Player(song, name, track);
  player.sitDown();
  const sections = placeSections(song);
  const total = sections.reduce((sum, { bars }) => sum + bars, 0);
  const harmonies = harmonise(sections, track.center ?? 62);
  // Finds the chord that has begun last at this bar. The tolerance catches a token that rounding
  // put just before its chord.
  const harmonyAt = (bar: number) => harmonies.findLast(({ at }) => at <= bar + 1e-6) as Harmony;

  /** `arc` lets phrases of four bars breathe. */
  function playToken({ s, len }: Token, bar: number, arc: number, drum: string, where: string): void {
    const { chord: now, voicing } = harmonyAt(bar);
    if (track.kind === 'melody') {
      const mark = s.endsWith('!') ? 16 : s.endsWith('?') ? -22 : 0;
      for (const written of pitches(s, where)) {
        const note = written + (track.transpose ?? 0);
        player.note(bar, len, note, 84 + mark + arc + (note - 72) * 0.4);
      }
    } else if (track.kind === 'drums') {
      if (!DRUMS[drum]) throw new Error(`${where}no drum "${drum}"`);
      player.note(bar, 1 / 16, DRUMS[drum], BLOWS[s] ?? BLOWS.o);
    } else if (track.kind === 'chords') {
      const root = above((track.center ?? 62) - 9, now.root);
      const notes = track.power ? [root, root + fifthOf(now), root + 12] : voicing;
      // The hand strums down on the beat and up after it.
      const isDown = (bar * 2) % 1 < 0.01;
      for (const [i, note] of notes.entries()) {
        // Each string follows 0.006 of a beat after the one before, 3 ms at 120 beats per minute.
        // On the way up the highest note comes first.
        const later = ((isDown ? i : notes.length - i) * 0.006) / (song.beats ?? 4);
        player.note(bar + later, len, note, (STRENGTHS[s] ?? STRENGTHS.o) + arc - (i === 0 ? 4 : 0));
      }
    } else if (track.kind === 'arp') {
      const step = Number(s) - 1;
      // Steps beyond the voicing go on an octave higher: with three notes, step 5 is the second
      // note plus 12.
      const note = voicing[step % voicing.length] + 12 * Math.floor(step / voicing.length);
      player.note(bar, len, note, 74 + arc + step * 2);
    } else {
      // The remainder makes the last note of the song lead to its first chord.
      const next = harmonyAt((bar + len) % total).chord;
      const note = bassNote(s, now, next, track.center ?? 28);
      if (note === undefined) throw new Error(`${where}not a step of a bass: "${s}"`);
      player.note(bar, len, note, 92);
    }
  }

  for (const { name: sectionName, section, at, bars } of sections) {
    const part = section[name];
    if (!part) continue;
    const lines = typeof part === 'string' ? { '': part } : part;
    for (const [drum, text] of Object.entries(lines)) {
      const where = `${sectionName}.${name}${drum && `.${drum}`}`;
      // Only melodies are read as words; in the other kinds every character is a token.
      for (const token of fill(text, bars, where, track.kind !== 'melody')) {
        if (token.s === '.') continue;
        // Starts at about 2, reaches 6 shortly before the middle of the four bars and is near 0 at
        // their end.
        const arc = 6 * Math.sin((Math.PI * ((token.at % 4) + 0.5)) / 4.5);
        playToken(token, at + token.at, arc, drum, `${where}, bar ${Math.floor(token.at) + 1}: `);
      }
    }
  }
  return player.write(songTime(song).sec);
}
