// Small functions that return pieces of SVG. Every picture of the game is a sum of them.
import { LINE, lightOf, outlineOf, shadowOf } from './colour.ts';
import { lerp, type Point, round } from './geometry.ts';
import { bentSpine, ribbon } from './paths.ts';

/**
 * Turns numbers, colours and path text into strings of SVG, which callers join or nest to build a
 * picture. The order of joining is the order of painting, so what comes later covers what came
 * before. Gradients and filters are found by the id that the caller passes, so an id must be
 * unique within a drawing. Opacity goes through one helper, which writes nothing at 1 or above and
 * otherwise rounds to two decimals: 0.456 becomes 0.46.
 */
const fade = (opacity: number) => (opacity < 1 ? ` opacity="${Math.round(opacity * 100) / 100}"` : '');

export const filled = (path: string, colour: string, opacity = 1): string =>
  `<path d="${path}" fill="${colour}"${fade(opacity)}/>`;

export const stroked = (path: string, colour = LINE, width = 2, opacity = 1): string =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" ` +
  `stroke-linecap="round" stroke-linejoin="round"${fade(opacity)}/>`;

/** A shape with a line around it. The line lies underneath, so parts merge where they touch. */
export const inked = (path: string, colour: string, width = 3, line = LINE): string =>
  `<path d="${path}" fill="${line}" stroke="${line}" stroke-width="${width * 2}" stroke-linejoin="round"/>` +
  filled(path, colour);

/** A piece of furniture: thinner line in a dark tone of its own colour. */
export const furniture = (path: string, colour: string, width = 1.8): string =>
  inked(path, colour, width, outlineOf(colour));

export const ellipse = (x: number, y: number, rx: number, ry: number, colour: string, opacity = 1): string =>
  `<ellipse cx="${round(x)}" cy="${round(y)}" rx="${round(rx)}" ry="${round(ry)}" ` +
  `fill="${colour}"${fade(opacity)}/>`;

/**
 * Without a line colour no stroke is written, and width has no effect.
 */
export const circle = (x: number, y: number, radius: number, colour: string, line = '', width = 2): string =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(radius)}" fill="${colour}"` +
  (line ? ` stroke="${line}" stroke-width="${width}"/>` : '/>');

interface BoxStyle {
  radius?: number;
  opacity?: number;
  line?: string;
  width?: number;
}

export const box = (
  x: number,
  y: number,
  w: number,
  h: number,
  colour: string,
  style: BoxStyle = {},
): string =>
  `<rect x="${round(x)}" y="${round(y)}" width="${round(w)}" height="${round(h)}" ` +
  `rx="${style.radius ?? 0}" fill="${colour}"${fade(style.opacity ?? 1)}` +
  (style.line ? ` stroke="${style.line}" stroke-width="${style.width ?? 2.5}"/>` : '/>');

/** A piece of furniture with straight sides. */
export const linedBox = (x: number, y: number, w: number, h: number, colour: string, radius = 4): string =>
  box(x, y, w, h, colour, { radius, line: outlineOf(colour), width: 2.5 });

interface Placing {
  turn?: number;
  scale?: number;
  mirror?: boolean;
  opacity?: number;
}

/**
 * SVG applies the transforms from right to left: content is scaled or mirrored first, then turned
 * about its own 0,0, then moved to x, y. Content should therefore be drawn around the point that
 * is to land there.
 */
export function placed(x: number, y: number, content: string, placing: Placing = {}): string {
  const { turn = 0, scale = 1, mirror = false, opacity = 1 } = placing;
  // Mirroring negates the horizontal scale alone, so a scale of 0.9 becomes scale(-0.9 0.9) and
  // the content flips about its own x = 0.
  const size = scale === 1 && !mirror ? '' : ` scale(${mirror ? -scale : scale} ${scale})`;
  const angle = turn ? ` rotate(${round(turn)})` : '';
  return `<g transform="translate(${round(x)} ${round(y)})${angle}${size}"${fade(opacity)}>${content}</g>`;
}

interface LetterStyle {
  size?: number;
  colour?: string;
  weight?: number;
  spacing?: number;
  anchor?: 'start' | 'middle' | 'end';
}

/**
 * By default x is the middle of the text rather than its left end, and y is the baseline.
 */
export function words(x: number, y: number, text: string, style: LetterStyle = {}): string {
  const { size = 20, colour = '#fff4d8', weight = 700, spacing = 0 } = style;
  return (
    `<text x="${x}" y="${y}" font-family="League Spartan" font-weight="${weight}" font-size="${size}" ` +
    `letter-spacing="${spacing}" fill="${colour}" text-anchor="${style.anchor ?? 'middle'}">${text}</text>`
  );
}

/** Colour stops: place from 0 to 1, colour, opacity. */
export type Stops = [place: number, colour: string, opacity?: number][];

const stopList = (stops: Stops) =>
  stops
    .map(([at, colour, a = 1]) => `<stop offset="${at}" stop-color="${colour}" stop-opacity="${a}"/>`)
    .join('');

/**
 * The end point is a share of the filled shape's own box, so one gradient fits any size. It shows
 * only where a fill refers to url(#id).
 */
export function gradient(id: string, stops: Stops, direction: 'down' | 'right' = 'down'): string {
  const [x, y] = direction === 'down' ? [0, 1] : [1, 0];
  return `<linearGradient id="${id}" x1="0" y1="0" x2="${x}" y2="${y}">${stopList(stops)}</linearGradient>`;
}

export const glow = (id: string, stops: Stops): string =>
  `<radialGradient id="${id}" cx="0.5" cy="0.5" r="0.5">${stopList(stops)}</radialGradient>`;

/**
 * The filter area reaches 20% beyond the content on each side; blur that spreads further is cut
 * off, which matters for small shapes with a large radius.
 */
export const blurred = (id: string, radius: number, content: string): string =>
  `<filter id="${id}" x="-20%" y="-20%" width="140%" height="140%">` +
  `<feGaussianBlur stdDeviation="${radius}"/></filter><g filter="url(#${id})">${content}</g>`;

/** The shadow that ties a thing to the floor. */
export const contactShadow = (halfWidth: number, x = 0, y = 0, opacity = 0.3): string =>
  ellipse(x, y, halfWidth, Math.max(4, halfWidth * 0.09), '#0d1830', opacity);

interface LimbStyle {
  shadow?: string;
  line?: string;
  width?: number;
}

/** A tapered limb with a hard shadow on the side that is turned away from the light. */
export function limb(points: Point[], radii: number[], colour: string, style: LimbStyle = {}): string {
  // Needs three points and three radii, in the order start, joint, end.
  const { spine, along } = bentSpine(points[0], points[1], points[2]);
  // Places below 1 blend the first two radii, the rest blend the last two. With radii 10, 8 and 4,
  // place 1.5 gives 6, and place 1 gives exactly 8.
  const body = ribbon(
    spine,
    along.map((t) => (t < 1 ? lerp(radii[0], radii[1], t) : lerp(radii[1], radii[2], t - 1))),
  );
  // Tests whether the normals point, on the whole, up and a little to the right, where the light
  // comes from. A limb hanging straight down has normals of (1, 0), so the sum is positive and the
  // shadow goes to the negative side, on the left.
  const facesLight = body.normals.reduce((sum, [x, y]) => sum + x * 0.45 - y, 0) > 0;
  const dark = facesLight ? -1 : 1;
  // Shadow and highlight are painted over the inked body, on opposite sides. The highlight leaves
  // out two spine points at each end, so it stops short of the rounded caps.
  return (
    inked(body.outline, colour, style.width ?? 3, style.line ?? LINE) +
    filled(body.band(dark * 0.98, dark * 0.25), style.shadow ?? shadowOf(colour, 0.32)) +
    filled(body.band(-dark * 0.62, -dark * 0.82, 2, spine.length - 2), lightOf(colour, 0.28), 0.7)
  );
}
