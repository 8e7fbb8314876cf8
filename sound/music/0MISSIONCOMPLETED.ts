// Mission done: the town's first four notes, up to the top.
import type { Song } from '../tools/score.ts';
import town from './0TUTORIAL.ts';

/**
 * Whistle is a copy with its own gate; glock, bass and uke are the town's own track objects. The
 * bracketed three notes fill one slot, the eighth, so the glock bar still counts eight.
 */
const song: Song = {
  bpm: 168,
  loop: false,
  seed: 2,
  lufs: -19,
  tracks: {
    whistle: { ...town.tracks.whistle!, gate: 0.8 },
    glock: town.tracks.glock!,
    bass: town.tracks.bass!,
    uke: town.tracks.uke!,
    drums: { program: 8, kind: 'drums', db: -8, reverb: 0.3 },
  },
  sections: {
    A: {
      chords: 'G C D7 G',
      whistle: 'd5 g5 a5 b5 c6 a5 d6 g6',
      glock: '. . . . . . . [b5 d6 g6]',
      uke: 'x.x.x.X-',
      bass: '1.1.1.1-',
      drums: { shaker: 'x.x.x...', crash: '......o.', triangle: '......x.' },
    },
  },
  form: 'A',
};
export default song;
