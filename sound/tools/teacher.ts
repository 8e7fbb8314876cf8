// Reads scores like a strict teacher: long notes that rub against their chord, and wide leaps.
import { type Chord, chord, fill, pitches, placeSections, type Song } from './score.ts';

/** A long note a semitone above a note of the chord sounds wrong, unless it steps down at once. */
function rubs(note: number, next: number | undefined, { root, tones }: Chord): boolean {
  const names = tones.map((tone) => (root + tone) % 12);
  const stepsDown = next !== undefined && [1, 2].includes(note - next);
  return !names.includes(note % 12) && names.includes((note + 11) % 12) && !stepsDown;
}

/** Remarks on each melody as it is played: through repeated parts, from section to section, back to the start. */
export function remarksOn(song: Song): string[] {
  const { tracks, beats = 4, loop = true } = song;
  const sections = placeSections(song);
  const chords = sections.flatMap(({ at, chords }) =>
    chords.map((token) => ({ ...token, at: at + token.at })),
  );
  const bars = sections.reduce((sum, section) => sum + section.bars, 0);
  const remarks = new Set<string>();
  for (const [name, { kind }] of Object.entries(tracks)) {
    if (kind !== 'melody') continue;
    const notes = sections.flatMap(({ name: sectionName, section, at, bars }) => {
      const text = section[name];
      if (typeof text !== 'string' || !text) return [];
      const where = `${sectionName} ${name}`;
      return fill(text, bars, where)
        .filter(({ s }) => s !== '.')
        .map((token) => {
          const bar = Math.floor(token.at + 1e-6);
          const beat = ((token.at - bar) * beats + 1).toFixed(1);
          return {
            at: at + token.at,
            len: token.len,
            pitch: Math.max(...pitches(token.s)),
            where: `${where} bar ${bar + 1} beat ${beat}: ${token.s}`,
          };
        });
    });
    for (const [i, { at, len, pitch, where }] of notes.entries()) {
      const next = notes[i + 1] ?? (loop ? notes[0] : undefined);
      const under = chords.findLast((token) => token.at <= at + 1e-6)?.s ?? '';
      if (len >= 0.25 && rubs(pitch, next?.pitch, chord(under)))
        remarks.add(`${where} rubs against ${under}`);
      // After a rest nobody hears a leap.
      const isJoined = next && Math.abs((next.at - at - len) % bars) < 1e-6;
      const leap = isJoined ? next.pitch - pitch : 0;
      if (Math.abs(leap) > 12) remarks.add(`${next?.where} leaps ${leap} semitones`);
    }
  }
  return [...remarks];
}
