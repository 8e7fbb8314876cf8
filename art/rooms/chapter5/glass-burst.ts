// Glass that flies apart: out from the middle, then down, turning.
import { ellipse, glow, inked, placed, stroked } from '../../core/drawing.ts';
import { randomFrom, round } from '../../core/geometry.ts';
import { motion, type Picture } from '../../core/picture.ts';

const FLASH = `<defs>${glow('flash', [
  [0, '#fffdf0', 0.95],
  [1, '#fffdf0', 0],
])}</defs>`;

interface Burst {
  size: [width: number, height: number];
  seconds: number;
  frames: number;
  /**
   * Also part of the random seed, so another number of pieces gives a different scatter and not
   * just more of the same.
   */
  pieces: number;
  /** Length of the largest piece. */
  piece: number;
  /**
   * Dealt out in turn, starting again at the first when they run out. An empty list would leave
   * the pieces without a colour.
   */
  colours: string[];
  line?: string;
}

export function glassBurst(burst: Burst): Picture {
  const { size, seconds, frames, pieces, piece, colours, line = '#3f6f7c' } = burst;
  const [width, height] = size;
  // The seed comes from the burst's own numbers, so the same burst looks the same every time it is
  // built.
  const random = randomFrom(pieces * 7 + width);
  const shards = Array.from({ length: pieces }, (_, i) => {
    // Steps of the golden angle: 0, 137.5, 275, then 412.5, which is 52.5. Pieces spread around
    // the middle without lining up, whatever their number.
    const angle = (i * 137.5 * Math.PI) / 180;
    const long = piece * (0.45 + random() * 0.55);
    const wide = long * (0.3 + random() * 0.3);
    const colour = colours[i % colours.length];
    // The square root spreads the pieces evenly over the area of a disc; the bare random number
    // would crowd them in the middle.
    const reach = Math.sqrt(random());
    // Each piece is drawn once, here, and the frames merely move, turn and shrink it. The -0.2
    // gives all of them a push upwards, as y grows downwards.
    return {
      aside: Math.cos(angle) * reach,
      up: Math.sin(angle) * reach - 0.2,
      start: random() * 360,
      spin: (random() - 0.5) * 500,
      drawing:
        inked(
          `M0 ${round(-long / 2)}L${round(wide / 2)} ${round(long * 0.1)}L${round(wide * 0.1)} ${round(long / 2)}L${round(-wide / 2)} ${round(long * 0.2)}Z`,
          colour,
          1.8,
          line,
        ) +
        stroked(`M0 ${round(-long * 0.34)}L${round(wide * 0.2)} ${round(long * 0.06)}`, '#ffffff', 2, 0.9),
    };
  });
  return {
    size,
    margin: Math.round(piece),
    animations: {
      0: motion(frames, seconds, (share) => {
        // Begins at 0.16, whose root is 0.4, so in the first frame the pieces are already well
        // away from the middle.
        const flight = 0.16 + share * 0.84;
        // Fades from 1 to about 0.04 and is cut at share 0.3. Without that test it would fall
        // below 0 soon after.
        const flash = share < 0.3 ? 1 - share * 3.2 : 0;
        return (
          (flash > 0
            ? FLASH +
              ellipse(
                width / 2,
                height / 2,
                width * (0.45 + share),
                height * (0.42 + share),
                'url(#flash)',
                flash,
              )
            : '') +
          shards
            .map(({ aside, up, start, spin, drawing }) => {
              const x = width / 2 + (aside * width * Math.sqrt(flight)) / 1.9;
              // The throw grows with the root of the flight and the fall with its square, so
              // pieces rise first and drop later. With `up` at -0.5 a piece starts about 0.10 of
              // the height above the middle and ends about 0.07 below it.
              const y = height / 2 + up * height * 0.55 * Math.sqrt(flight) + height * 0.34 * flight * flight;
              return placed(x, y, drawing, { turn: start + spin * share, scale: 1 - 0.45 * share });
            })
            .join('')
        );
      }),
    },
  };
}
