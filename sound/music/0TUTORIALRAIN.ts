// The town in the rain: the same notes, slower, on piano and vibraphone, without the drums.
import { sample } from '../tools/samples.ts';
import type { Song } from '../tools/score.ts';
import { carpet } from '../tools/signal.ts';
import town from './0TUTORIAL.ts';

/**
 * The spreads below keep whatever they do not name: bass changes db alone and still has center 31
 * and gate 0.8.
 */
const { whistle, flute, pizz, uke, bass } = town.tracks;
/**
 * town must come first, so that the fields after it win. tracks is replaced, not merged, which
 * drops glock and drums; sections and form stay the town's.
 */
const song: Song = {
  ...town,
  bpm: 88,
  swing: 0.55,
  seed: 9,
  lufs: -22,
  tracks: {
    whistle: { ...whistle!, program: 0, transpose: -12, reverb: 0.55, swell: false, gate: 1.2 },
    flute: { ...flute!, program: 11, db: -6, swell: false, reverb: 0.6 },
    pizz: { ...pizz!, program: 46, db: -8, gate: 1.5 },
    uke: { ...uke!, program: 4, bank: 0, center: 62, db: -10, reverb: 0.5, gate: 1 },
    bass: { ...bass!, db: -7 },
  },
  bedDb: -11,
  bed: (sec) => [
    carpet(sample('SeattleRain...(L)'), sec, 1).x,
    carpet(sample('SeattleRain...(R)'), sec, 2).x,
  ],
};
export default song;
