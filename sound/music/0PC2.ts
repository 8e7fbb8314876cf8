// The pump hall: a working song for trombones. Pumps keep the time, and nobody has told them to stop.
import { struck, TIN } from '../effects/common.ts';
import { inTime } from '../tools/beds.ts';
import type { Song } from '../tools/score.ts';
import { mix, noise, sweep } from '../tools/signal.ts';

/**
 * The trombone's part in A and A2, and through A also the melody of the slower song in 0PC3.ts.
 */
const tune = `
  c4 - - g3 c4 - d4 - | eb4 - - - c4 - . . | c4 - - g3 c4 - eb4 - | f4 - - - - - . . |
  ab4 - - g4 f4 - eb4 - | g4 - - - eb4 - . . | f4 - - eb4 d4 - c4 - | b3 - - - - - . .`;
const A = {
  chords: 'Cm | Cm | Cm | Fm | Ab | Eb/G | Dm7b5 | G7',
  trombone: tune,
  tuba: '1..11...|1..1..5.',
  drums: {
    kick: 'x..x..x.|x..x....',
    tom4: '....x...|....x.xx',
    hat: '..o...o.',
  },
};
/**
 * Horn and strings join in A2. In B the horn leads and the trombone answers in bars 4 and 8,
 * coming down through the chord while the horn holds: c4, g3, eb3 over Cm.
 */
const song: Song = {
  bpm: 96,
  seed: 211,
  lufs: -20,
  humanise: 0.7,
  tracks: {
    trombone: { program: 57, kind: 'melody', db: 0, pan: 0.08, reverb: 0.45, swell: true, gate: 0.92 },
    horn: { program: 60, kind: 'melody', db: -1, pan: -0.2, reverb: 0.55, swell: true },
    strings: { program: 48, kind: 'arp', db: -8, pan: 0.35, reverb: 0.35, center: 60, gate: 0.55 },
    pad: { program: 49, kind: 'chords', db: -10, reverb: 0.5, center: 58, swell: true },
    tuba: { program: 58, kind: 'bass', db: -4, reverb: 0.2, center: 29, gate: 0.7 },
    drums: { program: 16, kind: 'drums', db: -7, reverb: 0.3, filter: 'lowpass=f=6000' },
  },
  sections: {
    A,
    A2: {
      ...A,
      horn: `eb4 - - - g4 - f4 - | g4 - - - eb4 - . . | eb4 - - - g4 - c5 - | c5 - - - ab4 - . . |
        c5 - - - ab4 - c5 - | bb4 - - - g4 - . . | ab4 - - - f4 - d4 - | d4 - - - f4 - - -`,
      strings: '11213121',
    },
    B: {
      chords: 'Ab | Bb | Gm | Cm | Fm | Dm7b5 | G7sus4 | G7',
      horn: `eb5 - - - c5 - ab4 - | d5 - - - bb4 - f4 - | bb4 - - - d5 - g4 - | c5 - - - - - . . |
        c5 - - - ab4 - f4 - | ab4 - - - f4 - d4 - | c5 - - - - - d5 - | b4 - - - - - . .`,
      trombone: `. . . . . . . . | . . . . . . . . | . . . . . . . . | . . c4 - g3 - eb3 - |
        . . . . . . . . | . . . . . . . . | . . . . . . . . | . . d4 - b3 - g3 -`,
      pad: 'x',
      strings: '1.2.3.2.',
      tuba: '1---5---',
      drums: { kick: 'x.......|x..x....', tom4: '....x...', hat: '..o...o.' },
    },
  },
  form: 'A A2 B',
  bedDb: -10,
  bed: (sec) => {
    // The rising stroke is silent again after 0.5 seconds, inside a beat of 0.625 at 96 bpm, so it
    // has ended before the other one starts.
    const push = () =>
      noise(0.7, 3)
        .bp(sweep(160, 420, 0.3), 1.2)
        .env(0, 0, 0.12, 1, 0.5, 0);
    // Higher, falling and at less than half the level; it fades by 0.6 seconds, just short of the
    // next beat.
    const draw = () =>
      noise(0.7, 5)
        .bp(sweep(1500, 600, 0.5), 1)
        .env(0, 0, 0.2, 0.4, 0.6, 0);
    const valve = () => struck(310, 0.5, TIN).lp(2400).room(1.2, 0.4).gain(-9);
    // Each pattern has 96 characters, one per beat of the 24 bars, and the two are offset by one.
    // Changing the form means changing the counts, here and for the valves.
    const pump = mix(inTime(sec, 'x.x.'.repeat(24), push), inTime(sec, '.x.x'.repeat(24), draw));
    // The valve changes sides: in every eight beats it sounds on the fourth in the second channel
    // and on the eighth in the first. The pump comes 13 milliseconds later in the second channel,
    // so the two are not identical.
    return [
      mix(pump, inTime(sec, '.......x'.repeat(12), valve)).x,
      mix(pump.delay(0.013), inTime(sec, '...x....'.repeat(12), valve)).x,
    ];
  },
};
/**
 * 0PC3.ts reads A's trombone and B's chords and horn from here, so those names must stay.
 */
export default song;
