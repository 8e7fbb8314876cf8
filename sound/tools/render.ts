// From a score to a file: one track after the other is played, measured and mixed, and loops are closed.
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { loudness } from './loudness.ts';
import { LEAD, play } from './play.ts';
import { type Song, songTime } from './score.ts';
import { amp, peak, RATE } from './signal.ts';
import { run } from './tool.ts';

const FONT = '/usr/share/sounds/sf2/FluidR3_GM.sf2';
/** Spare sound before and after the loop inside the file; the game repeats what lies between. */
export const MARGIN = 0.1;
/** All tracks are measured and set against this loudness. */
export const REFERENCE = -20;
const SILENT = -69;

type Stereo = [left: Float32Array, right: Float32Array];

function split(bytes: Buffer): Stereo {
  const start = bytes.byteOffset;
  const both = new Float32Array(bytes.buffer.slice(start, start + (bytes.length & ~7)));
  const every = (offset: number) =>
    Float32Array.from({ length: both.length / 2 }, (_, i) => both[2 * i + offset]);
  return [every(0), every(1)];
}

function interleave(channels: readonly Float32Array[]): Buffer {
  const all = new Float32Array(channels[0].length * channels.length);
  for (const [c, channel] of channels.entries()) {
    for (let i = 0; i < channel.length; i++) all[channels.length * i + c] = channel[i];
  }
  return Buffer.from(all.buffer);
}

const RAW = ['-f', 'f32le', '-ar', String(RATE)];
const pipe = (channels: number) => ['-v', 'error', '-y', ...RAW, '-ac', String(channels), '-i', '-'];

const filter = async (sound: Stereo, chain: string): Promise<Stereo> =>
  split(await run('ffmpeg', [...pipe(2), '-af', chain, ...RAW, '-'], interleave(sound)));

/** Writes an MP3, or a WAV where the name says so. */
export function encode(channels: readonly Float32Array[], file: string, rate: string): Promise<Buffer> {
  const isWave = file.toLowerCase().endsWith('.wav');
  const format = isWave
    ? ['-c:a', 'pcm_s16le', '-f', 'wav']
    : ['-c:a', 'libmp3lame', '-b:a', rate, '-f', 'mp3'];
  const bare = ['-map_metadata', '-1', '-id3v2_version', '0'];
  return run('ffmpeg', [...pipe(channels.length), ...format, ...bare, file], interleave(channels));
}

/** Closes an endless sound: what rings on after `length` is heard at its start. Adds the margins. */
export function fold(sound: Float32Array, length: number): Float32Array {
  const ring = new Float32Array(length);
  for (let i = 0; i < sound.length; i++) ring[i % length] += sound[i];
  const margin = Math.round(MARGIN * RATE);
  return Float32Array.from({ length: length + 2 * margin }, (_, i) => ring[(i - margin + length) % length]);
}

async function playTrack(song: Song, track: string): Promise<Stereo> {
  const folder = await mkdtemp(join(tmpdir(), 'track-'));
  const [notes, sound] = [join(folder, 'notes.mid'), join(folder, 'sound.raw')];
  const settings = {
    'synth.polyphony': 512,
    'synth.dynamic-sample-loading': 1,
    'synth.reverb.room-size': 0.72,
    'synth.reverb.damp': 0.35,
    'synth.reverb.width': 0.9,
    'synth.reverb.level': 0.8,
  };
  const output = ['-r', String(RATE), '-O', 'float', '-T', 'raw', '-F', sound];
  const options = Object.entries(settings).flatMap(([key, value]) => ['-o', `${key}=${value}`]);
  try {
    await writeFile(notes, play(song, track));
    const effects = ['-g', '0.4', '-R', '1', '-C', '1'];
    await run('fluidsynth', ['-ni', '-q', ...output, ...effects, ...options, FONT, notes]);
    const played = split(await readFile(sound));
    const chain = song.tracks[track].filter;
    return chain ? await filter(played, chain) : played;
  } finally {
    await rm(folder, { recursive: true });
  }
}

/** Adds one track to the mix. What sounds before the first or after the last beat of a loop is added at its other end. */
function lay(mix: Stereo, track: Stereo, gain: number, lead: number, isLoop: boolean): void {
  for (const [c, channel] of track.entries()) {
    const length = mix[c].length;
    for (let i = 0; i < channel.length; i++) {
      const at = i - lead;
      if (isLoop) mix[c][((at % length) + length) % length] += channel[i] * gain;
      else if (at >= 0 && at < length) mix[c][at] += channel[i] * gain;
    }
  }
}

async function mixTracks(
  song: Song,
  length: number,
  isLoop: boolean,
): Promise<{ mix: Stereo; report: string }> {
  const mix: Stereo = [new Float32Array(length), new Float32Array(length)];
  const lead = Math.round((isLoop ? LEAD : LEAD - 0.02) * RATE);
  const names = Object.keys(song.tracks);
  const tracks = await Promise.all(names.map((name) => playTrack(song, name)));
  const levels: string[] = [];
  // Always in the same order: the result stays the same to the last byte.
  for (const [i, name] of names.entries()) {
    const loud = loudness(tracks[i]);
    levels.push(`${name} ${loud.toFixed(1)}`);
    if (loud > SILENT) lay(mix, tracks[i], amp(REFERENCE + song.tracks[name].db - loud), lead, isLoop);
  }
  if (song.bed) {
    const bed = song.bed(songTime(song).sec);
    lay(mix, bed, amp(REFERENCE + (song.bedDb ?? -12) - loudness(bed)), 0, isLoop);
  }
  return { mix, report: levels.join(', ') };
}

/** Brings the mix to its loudness. What the compressor takes away is given back in a second pass. */
async function master(mix: Stereo, song: Song): Promise<Stereo> {
  const chain = (gain: number) =>
    [
      `volume=${gain.toFixed(2)}dB,highpass=f=45,bass=g=-3:f=110,treble=g=2:f=6000`,
      ...(song.master ? [song.master] : []),
      'acompressor=threshold=-16dB:ratio=2:attack=25:release=250:knee=6',
      'alimiter=limit=-2.5dB:attack=4:release=60:level=0',
    ].join();
  const target = song.lufs ?? REFERENCE;
  const gain = target - loudness(mix);
  const first = await filter(mix, chain(gain));
  const miss = target - loudness(first);
  return Math.abs(miss) > 0.2 ? filter(mix, chain(gain + miss)) : first;
}

/** Ends a jingle where its last note has died away. */
function endSoftly(channels: Stereo): Stereo {
  const isQuiet = (i: number) => channels.every((channel) => Math.abs(channel[i]) < 0.006);
  let end = channels[0].length;
  while (end > RATE && isQuiet(end - 1)) end--;
  const fade = 0.25 * RATE;
  const close = (channel: Float32Array) =>
    channel.slice(0, end).map((value, i) => value * Math.min(1, (end - 1 - i) / fade));
  return [close(channels[0]), close(channels[1])];
}

export async function renderSong(song: Song): Promise<{ channels: Stereo; seconds: number; report: string }> {
  const isLoop = song.loop !== false;
  const { sec } = songTime(song);
  const length = Math.round(sec * RATE) + (isLoop ? 0 : 4 * RATE);
  const { mix, report } = await mixTracks(song, length, isLoop);
  let channels: Stereo;
  if (isLoop) {
    // The loop's own end goes before it, so that filters and limiter have settled at the seam.
    const [before, after, margin] = [3 * RATE, RATE, Math.round(MARGIN * RATE)];
    const extend = (x: Float32Array) =>
      Float32Array.from({ length: before + length + after }, (_, i) => x[(i - before + 4 * length) % length]);
    const [left, right] = await master([extend(mix[0]), extend(mix[1])], song);
    const cut = (x: Float32Array) => x.slice(before - margin, before + length + margin);
    channels = [cut(left), cut(right)];
  } else {
    channels = endSoftly(await master(mix, song));
  }
  const top = 20 * Math.log10(Math.max(...channels.map(peak)));
  const seconds = isLoop ? sec : channels[0].length / RATE;
  return {
    channels,
    seconds,
    report: `${seconds.toFixed(2)} s, ${loudness(channels).toFixed(1)} LUFS, peak ${top.toFixed(1)} dB; ${report}`,
  };
}
