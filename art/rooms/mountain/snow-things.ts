// What stands in the snow: firs, the penguins' house, and the flakes that fall before everything.
import { lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  inked,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { round } from '../../core/geometry.ts';
import type { Animation } from '../../core/picture.ts';

const SNOW = '#f5f8fc';
const SNOW_SHADE = '#b4c7e3';

/** One tier of branches: its point at 0,0, its skirt at `height`, the snow lying on it. */
function drawTier(width: number, height: number, green: string): string {
  const half = width / 2;
  const teeth = [-0.72, -0.42, -0.1, 0.24, 0.56, 0.8];
  const skirt = teeth
    .map(
      (x, i) =>
        `L${round(x * half - half * 0.1)} ${round(height * (i % 2 ? 0.86 : 0.9))}L${round(x * half)} ${round(height * (1.02 + (i % 2) * 0.05))}`,
    )
    .join('');
  const branch = `M0 0C${-half * 0.3} ${height * 0.4} ${-half * 0.6} ${height * 0.72} ${-half} ${height * 0.96}${skirt}L${half} ${height * 0.94}C${half * 0.6} ${height * 0.7} ${half * 0.3} ${height * 0.4} 0 0Z`;
  const load = `M0 -4C${half * 0.34} ${height * 0.34} ${half * 0.62} ${height * 0.66} ${half * 0.98} ${height * 0.88}
    C${half * 0.8} ${height * 0.96} ${half * 0.7} ${height * 0.74} ${half * 0.52} ${height * 0.78}
    C${half * 0.36} ${height * 0.86} ${half * 0.3} ${height * 0.54} ${half * 0.12} ${height * 0.62}
    C${-half * 0.04} ${height * 0.74} ${-half * 0.14} ${height * 0.5} ${-half * 0.28} ${height * 0.64}
    C${-half * 0.42} ${height * 0.8} ${-half * 0.56} ${height * 0.7} ${-half * 0.8} ${height * 0.84}
    C${-half * 0.56} ${height * 0.66} ${-half * 0.3} ${height * 0.36} 0 -4Z`;
  const shade = `M0 -4C${-half * 0.3} ${height * 0.36} ${-half * 0.56} ${height * 0.66} ${-half * 0.8} ${height * 0.84}
    C${-half * 0.56} ${height * 0.7} ${-half * 0.42} ${height * 0.8} ${-half * 0.28} ${height * 0.64}
    C${-half * 0.22} ${height * 0.56} ${-half * 0.12} ${height * 0.3} 0 -4Z`;
  return (
    furniture(branch, green, 2) +
    filled(
      `M0 0C${-half * 0.3} ${height * 0.4} ${-half * 0.6} ${height * 0.72} ${-half} ${height * 0.96}L${-half * 0.42} ${height * 0.9}Z`,
      shadowOf(green, 0.3),
    ) +
    inked(load, SNOW, 1.4, mix(outlineOf(green), SNOW_SHADE, 0.3)) +
    filled(shade, SNOW_SHADE)
  );
}

/** A snowy fir, 260 x 420. */
function drawFir(): string {
  const [green, bark] = ['#5d9089', '#8a6656'];
  const tiers: [y: number, width: number, height: number][] = [
    [232, 236, 146],
    [160, 198, 128],
    [92, 156, 112],
    [32, 110, 92],
  ];
  return (
    placed(130, 414, contactShadow(76)) +
    furniture('M116 416L119 350L141 350L146 416C136 412 124 412 116 416Z', bark, 2) +
    filled('M116 416L119 350L127 350L126 413Z', shadowOf(bark, 0.4)) +
    tiers
      .map(([y, width, height], i) =>
        placed(130 + (i % 2 ? 3 : -2), y, drawTier(width, height, mix(green, '#7fb0a2', i * 0.12))),
      )
      .join('') +
    inked(
      'M62 420C70 402 96 398 112 408C124 400 150 398 160 408C174 402 194 408 200 420Z',
      SNOW,
      1.4,
      '#8ea6c8',
    ) +
    filled('M62 420C70 402 96 398 112 408C96 406 82 410 78 420Z', SNOW_SHADE)
  );
}

/** Somebody lives in the fir. His eyes open for a moment, now and then. */
export function watchedFir(): Animation {
  const fir = drawFir();
  const eyes = (open: number, look = 0) =>
    filled('M106 262C114 251 150 251 158 262C152 274 112 274 106 262Z', '#29495a') +
    [119, 144]
      .map(
        (x) => ellipse(x, 262.5, 6.5, 6.5 * open, '#e9f7b0') + circle(x + look, 262.5, 2.6 * open, '#1b2230'),
      )
      .join('');
  const asleep = Array<string>(22).fill(fir);
  return {
    frames: [
      ...asleep,
      ...[eyes(0.3), eyes(1, -2), eyes(1, -2), eyes(1, 2), eyes(1, 2), eyes(0.3)].map((pair) => [fir, pair]),
    ],
    seconds: 9,
  };
}

/** The penguins' house: a round door, and a drinks can for a chimney. 340 x 230. */
export function drawIgloo(): string {
  const [ice, shade, line] = ['#e6eff9', '#a9c0df', '#6c88b0'];
  const rows = [
    [190, 20, 258],
    [150, 26, 252],
    [110, 42, 236],
    [74, 70, 208],
  ];
  const joints = rows.flatMap(([y, left, right], row) => {
    const count = 5 - Math.floor(row / 2);
    return Array.from({ length: count }, (_, i) => {
      const x = left + ((right - left) * (i + (row % 2 ? 0.9 : 0.55))) / count;
      return x < right - 8 ? `M${round(x)} ${y + 2}L${round(x + (x - 139) * 0.09)} ${y + 38}` : '';
    });
  });
  const smoke = (x: number, y: number, size: number) =>
    circle(x, y, size, '#ffffff').replace('/>', ' opacity="0.7"/>');
  const can =
    furniture('M158 50L159 8L187 8L188 52Z', '#e98a5c', 2) +
    filled('M158 50L159 8L168 8L168 51Z', shadowOf('#e98a5c', 0.36)) +
    filled('M159 22L187 22L187 36L159 36Z', '#fff0cf') +
    placed(173, 29, filled('M-8 0C-4 -6 4 -6 8 0C4 6 -4 6 -8 0ZM6 0L13 -5L13 5Z', '#4f79a8')) +
    furniture('M156 4L190 4L190 11L156 11Z', '#cfd8de', 1.8);
  const dome = 'M10 224C6 110 60 40 140 38C220 40 272 110 268 224Z';
  const tunnel = 'M196 224C192 150 218 116 258 114C302 114 328 152 326 224Z';
  const mouth = 'M224 224C220 168 236 140 264 140C294 140 308 168 304 224Z';
  return (
    placed(168, 224, contactShadow(164)) +
    smoke(178, -8, 8) +
    smoke(190, -22, 11) +
    smoke(208, -34, 8) +
    can +
    furniture(dome, ice, 2.4) +
    filled('M10 224C6 110 60 40 140 38C84 66 56 130 66 224Z', shade) +
    stroked(
      `M14 190Q140 200 264 190M22 150Q140 160 256 150M42 110Q140 119 236 110M70 76Q140 83 208 76${joints.join('')}`,
      line,
      2,
      0.7,
    ) +
    stroked('M186 54C212 66 230 88 240 110', '#ffffff', 7) +
    furniture(tunnel, ice, 2.4) +
    filled('M196 224C192 150 218 116 258 114C226 128 214 168 218 224Z', shade) +
    stroked(
      'M216 150L232 158M240 120L248 142M284 120L280 142M314 150L299 158M323 190L305 190',
      line,
      2,
      0.7,
    ) +
    furniture(mouth, '#41537c', 2.2) +
    filled('M242 224C240 184 250 164 270 164C290 164 296 190 294 224Z', '#ffd9a0', 0.9) +
    filled('M256 224C256 202 262 190 272 190C282 190 286 206 285 224Z', lightOf('#ffd9a0', 0.6)) +
    // Two eyes at the door's edge: visitors are counted.
    filled('M226 224C226 206 232 196 240 196C248 196 252 208 252 224Z', '#33415f') +
    ellipse(236, 207, 2.4, 3, '#fffdf6') +
    ellipse(244, 207, 2.4, 3, '#fffdf6') +
    inked('M204 230C214 214 236 216 246 222C262 214 300 212 330 230Z', SNOW, 1.6, '#8ea6c8') +
    inked('M0 230C8 214 34 212 50 222C64 216 84 220 92 230Z', SNOW, 1.6, '#8ea6c8')
  );
}

/** A flake with six arms; the bluish rim shows it before white snow. */
export function drawFlake(size: number): string {
  const half = size / 2;
  const arms = [0, 60, 120].map((turn) =>
    placed(half, half, `${stroked(`M0 ${-half * 0.76}L0 ${half * 0.76}`, '#7f9fcb', size * 0.34)}`, { turn }),
  );
  const cores = [0, 60, 120].map((turn) =>
    placed(half, half, stroked(`M0 ${-half * 0.72}L0 ${half * 0.72}`, '#ffffff', size * 0.2), { turn }),
  );
  return arms.join('') + cores.join('');
}
