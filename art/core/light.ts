// Light for illustrations: what ties people, things and rooms into one moment of the day.
import { multiplied } from './colour.ts';
import { graded, withOwnIds } from './composition.ts';
import { blurred, box, ellipse, filled, glow, gradient, type Stops } from './drawing.ts';
import { type Point, randomFrom } from './geometry.ts';

/** A rectangle with a gradient from top to bottom. */
export const wash = (id: string, x: number, y: number, w: number, h: number, stops: Stops): string =>
  `<defs>${gradient(id, stops)}</defs>${box(x, y, w, h, `url(#${id})`)}`;

/** A soft spot of light. */
export const halo = (
  id: string,
  x: number,
  y: number,
  rx: number,
  colour: string,
  opacity = 0.8,
  ry = rx,
): string =>
  `<defs>${glow(id, [
    [0, colour, opacity],
    [0.55, colour, opacity * 0.4],
    [1, colour, 0],
  ])}</defs>${ellipse(x, y, rx, ry, `url(#${id})`)}`;

/** Corners in the dark: the eye stays in the middle. */
export const vignette = (width: number, height: number, colour = '#0a1424', depth = 0.55): string =>
  `<defs><radialGradient id="vignette" cx="0.5" cy="0.42" r="0.75"><stop offset="0.55" stop-color="${colour}" stop-opacity="0"/>` +
  `<stop offset="1" stop-color="${colour}" stop-opacity="${depth}"/></radialGradient></defs>` +
  box(0, 0, width, height, 'url(#vignette)');

/** Dust that dances in a beam. */
export function dust(
  seed: number,
  count: number,
  [left, top]: Point,
  [right, bottom]: Point,
  colour: string,
): string {
  const random = randomFrom(seed);
  return Array.from({ length: count }, () => {
    const size = 1 + random() ** 2 * 2.6;
    const [x, y] = [left + random() * (right - left), top + random() * (bottom - top)];
    return ellipse(x, y, size, size, colour, 0.25 + random() * 0.5);
  }).join('');
}

/** A shaft of light with soft edges, through four corners. */
export const beam = (id: string, corners: Point[], colour: string, opacity = 0.3, softness = 8): string =>
  blurred(id, softness, filled(`M${corners.map((corner) => corner.join(' ')).join('L')}Z`, colour, opacity));

/** People and things take on the colour of the light around them. */
export const inLight = (content: string, tint: string): string =>
  graded(withOwnIds(content), (colour) => multiplied(colour, tint));

/** Light from behind: a bright edge inside the ink, on the side that `from` names. */
export function rimmed(id: string, content: string, colour: string, from: Point, line = 4, opacity = 0.85) {
  return (
    `<filter id="${id}" x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB">` +
    `<feMorphology in="SourceAlpha" operator="erode" radius="${line}" result="inner"/>` +
    `<feOffset in="inner" dx="${-from[0]}" dy="${-from[1]}" result="moved"/>` +
    `<feComposite in="inner" in2="moved" operator="out" result="edge"/>` +
    `<feFlood flood-color="${colour}" flood-opacity="${opacity}"/>` +
    `<feComposite in2="edge" operator="in" result="light"/>` +
    `<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="light"/></feMerge></filter>` +
    `<g filter="url(#${id})">${content}</g>`
  );
}
