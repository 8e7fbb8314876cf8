// How the Great Architect and his cavern change colour. Shares go from 0 to 1.

/** A tint that leaves so much of red, green and blue. */
const tintOf = (...shares: readonly [red: number, green: number, blue: number]): string => {
  const digits = shares.map((share) => Math.round(255 * share).toString(16));
  return `#${digits.map((pair) => pair.padStart(2, '0')).join('')}`;
};

/** White light that has lost this share of itself, the blue last. */
export const dimmed = (share: number): string => tintOf(1 - share, 1 - share, 1 - 0.8 * share);
export const reddened = (share: number, light = 1): string =>
  tintOf(light, light * (1 - 0.5 * share), light * (1 - 0.4 * share));
export const DRY = tintOf(0.62, 0.5, 0.34);
