// Renders all sounds, or those whose names contain one of the given words: npm run sound -- 0TITOLO JUMP
import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { basename } from 'node:path';
import type { Effect } from '../effects/common.ts';
import { loudness } from './loudness.ts';
import { encode, fold, MARGIN, REFERENCE, renderSong } from './render.ts';
import type { Song } from './score.ts';
import { amp, peak, RATE, Sound } from './signal.ts';
import { run } from './tool.ts';

const RESULTS = 'public/sounds';
/**
 * Read before it is written: channel exists nowhere else, so deleting this file loses it.
 */
const TABLE = 'src/content/sounds.json';
const CEILING = -1.5;
/** A telephone may take so many dB from an effect. */
const MOST_LOST = 5;

/** What the game must know of a sound: how long one pass lasts, and between which seconds it repeats. */
interface Facts {
  seconds: number;
  /**
   * Counted from the start of the encoded file, MARGIN included, so the end is not the same number
   * as seconds.
   */
  loop?: [from: number, to: number];
  /** Where it plays. Written into the table by hand, and kept there. */
  channel?: number;
}

interface Result {
  facts: Facts;
  report: string;
}

const namesIn = async (folder: string): Promise<string[]> =>
  (await readdir(folder)).filter((file) => file.endsWith('.ts')).map((file) => basename(file, '.ts'));

async function readEffects(): Promise<Record<string, Effect>> {
  const files = (await namesIn('sound/effects')).filter((name) => name !== 'common');
  const modules = await Promise.all(files.map((name) => import(`../effects/${name}.ts`)));
  // Effects of all modules share one namespace: where two use the same name, the later module wins
  // without a word.
  return Object.assign({}, ...modules.map(({ effects }) => effects));
}

const loopOf = (seconds: number): [number, number] => [MARGIN, Number((MARGIN + seconds).toFixed(6))];

const songOf = async (file: string): Promise<Song> =>
  (await import(`../music/${basename(file, '.mp3')}.ts`)).default;

async function makeSong(name: string): Promise<Result> {
  const song = await songOf(name);
  const { channels, seconds, report } = await renderSong(song);
  await encode(channels, `${RESULTS}/${name}.mp3`, '96k');
  // Rounded for the table only; the loop points come from the unrounded length, because a jump
  // that is off by milliseconds could be heard.
  const facts = { seconds: Number(seconds.toFixed(2)) };
  return { facts: song.loop === false ? facts : { ...facts, loop: loopOf(seconds) }, report };
}

/**
 * The mono sound goes in twice, as left and right. Target, result and telephone loss are all
 * measured here, which keeps them comparable.
 */
const loudest = (sound: Float32Array): number => loudness([sound, sound], 0.1, true);
/** Its speaker plays nothing below 450 Hz. */
const throughTelephone = (sound: Float32Array): Float32Array => new Sound(sound).hp(450).hp(450).x;

/** Brings an effect to its loudness; what would be cut off is bent instead. */
function master(sound: Float32Array, lufs: number): Float32Array {
  const loud = loudest(sound);
  const headroom = CEILING - 20 * Math.log10(peak(sound));
  // Lets peaks pass the ceiling by 4 dB at most. A peak of 0.5 is -6 dB and leaves 4.5 dB of
  // headroom, so the gain stops at 8.5 dB even if the target asks for 12; such an effect stays
  // quieter than its lufs.
  const gain = amp(Math.min(lufs - loud, headroom + 4));
  const top = amp(CEILING);
  // Below the knee, about 0.5, the gain is linear. Above it tanh bends the rest towards top, about
  // 0.84, without passing it: a peak 4 dB over the ceiling, 1.33, comes out at 0.836. The slope at
  // the knee is 1, so the curve has no corner.
  const knee = 0.6 * top;
  return sound.map((value) => {
    const level = Math.abs(value * gain);
    if (level < knee) return value * gain;
    return Math.sign(value) * (knee + 0.4 * top * Math.tanh((level - knee) / (0.4 * top)));
  });
}

async function makeEffect(name: string, { make, lufs, loop, overtones }: Effect): Promise<Result> {
  const made = make().hp(35);
  const raw = (overtones === undefined ? made : made.overtones(overtones)).x;
  // Folding comes before mastering, because it changes the samples whose loudness and peak master
  // measures. fold wants samples, while loop is in seconds.
  const sound = master(loop ? fold(raw, Math.round(loop * RATE)) : raw, lufs);
  await encode([sound], `${RESULTS}/${name}`, '80k');
  const seconds = loop ?? Number((sound.length / RATE).toFixed(2));
  const loud = loudest(sound);
  const lost = loud - loudest(throughTelephone(sound));
  const warning = lost > MOST_LOST ? `, HARDLY HEARD ON A PHONE: ${lost.toFixed(1)} dB are lost` : '';
  return {
    facts: loop ? { seconds, loop: loopOf(loop) } : { seconds },
    report: `${seconds} s, ${loud.toFixed(1)} LUFS of ${lufs}${warning}`,
  };
}

async function writeTable(made: Record<string, Facts>): Promise<void> {
  // A table that cannot be read counts as empty; broken JSON still throws, before anything is
  // overwritten.
  const before: Record<string, Facts> = JSON.parse(await readFile(TABLE, 'utf8').catch(() => '{}'));
  // New facts replace old ones, sounds not rendered this time keep theirs, and rows without a
  // source file drop out.
  const rows = Object.entries({ ...before, ...made })
    .filter(([name]) => files.includes(name))
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(async ([name, { seconds, loop }]) => {
      // Taken from the old table, since fresh facts carry no channel.
      const channel = before[name]?.channel;
      const { lufs = REFERENCE } = effects[name] ?? (await songOf(name));
      const points = loop ? `, "loop": [${loop.join(', ')}]` : '';
      const place = channel === undefined ? '' : `, "channel": ${channel}`;
      return `  "${name}": { "seconds": ${seconds}, "lufs": ${lufs}${points}${place} }`;
    });
  await writeFile(TABLE, `{\n${(await Promise.all(rows)).join(',\n')}\n}\n`);
}

const songs = (await namesIn('sound/music')).map((name) => `${name}.mp3`);
const effects = await readEffects();
/**
 * Songs get .mp3 added, but effect keys serve as file names as they stand and must bring their own
 * extension.
 */
const files = [...songs, ...Object.keys(effects)];

async function make(file: string): Promise<Result> {
  return songs.includes(file) ? makeSong(basename(file, '.mp3')) : makeEffect(file, effects[file]);
}

const words = process.argv.slice(2);
// The child process for one sound. Its standard output is parsed whole as JSON by the parent, so
// nothing else may be printed on this path.
if (words[0] === '--one') {
  console.log(JSON.stringify(await make(words[1])));
} else {
  await mkdir(RESULTS, { recursive: true });
  // A word matches any part of the name, case included: TUTORIAL selects 0TUTORIAL and
  // 0TUTORIALRAIN.
  const wanted = files.filter((file) => !words.length || words.some((word) => file.includes(word)));
  const made: Record<string, Facts> = {};
  // One process for each sound, as many at once as there are cores; songs come first, they take longest.
  const work = async () => {
    // All workers share this queue. shift runs without an await between looking and taking, so no
    // file is rendered twice.
    for (let file = wanted.shift(); file; file = wanted.shift()) {
      const answer = await run(process.execPath, [...process.execArgv, process.argv[1], '--one', file]);
      const { facts, report }: Result = JSON.parse(String(answer));
      made[file] = facts;
      console.log(file, report);
    }
  };
  await Promise.all(Array.from({ length: availableParallelism() }, work));
  // Reached only when every worker has finished; if one throws, the table stays as it was.
  await writeTable(made);
}
