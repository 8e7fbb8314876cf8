// Fire in the old dungeon, and the banner that nobody has taken along to the new hall.
import { mix, shadowOf } from '../../core/colour.ts';
import { box, filled, placed, stroked } from '../../core/drawing.ts';
import { sine } from '../../core/geometry.ts';
import { cycle, type Picture } from '../../core/picture.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';

const FIRE = '#ffb45a';

/**
 * The wood never moves, so it is built once and shared by all frames. The bowl comes after the
 * stick and covers its upper end; the flames are drawn later still and stand at 48, inside the
 * bowl.
 */
const STICK =
  box(28, 62, 14, 34, '#4a556e', { radius: 3 }) +
  filled('M29 54L41 54L38 108L32 108Z', '#7a5648') +
  filled('M29 54L34 54L34 108L32 108Z', '#4f3a40') +
  stroked('M18 66L52 66M18 66L18 58M52 66L52 58', '#3a465e', 5) +
  filled('M22 44L48 44L44 60L26 60Z', '#5a3f3c') +
  stroked('M24 50L46 50', '#c98a52', 2.5);

/** One tongue of fire, its tip blown aside. */
const tongue = (width: number, height: number, lean: number, colour: string): string =>
  filled(
    `M${-width} 0C${-width * 1.3} ${-height * 0.4} ${lean * 0.4 - width * 0.3} ${-height * 0.6} ${lean} ${-height}
    C${lean * 0.5 + width * 0.6} ${-height * 0.62} ${width * 1.4} ${-height * 0.4} ${width} 0
    C${width * 0.6} 7 ${-width * 0.6} 7 ${-width} 0Z`,
    colour,
  );

/** Burns without having been lit by anybody. */
export const TORCH: Picture = {
  size: [70, 110],
  animations: {
    0: cycle(4, 0.56, (phase) => {
      // The tip swings 7 px to either side while the height varies by a tenth at twice that rate.
      // The small offset keeps the two from moving in step.
      const [lean, tall] = [7 * sine(phase), 1 + 0.1 * sine(phase * 2 + 0.1)];
      // The light is 376 to 424 px across, far larger than the torch itself, and flickers slightly
      // out of time with the flame.
      const reach = 400 + 24 * sine(phase + 0.2);
      // The glow lies behind the wood and fire. The three tongues go from wide to narrow, and the
      // inner ones lean less: at 7 px the tips are at 7, 4.9 and 2.8. The innermost keeps its
      // height of 19, which gives the flame a steady core.
      return [
        {
          sprite: 'glow',
          x: 35 - reach / 2,
          y: 40 - reach / 2,
          width: reach,
          height: reach,
          tint: FIRE,
          opacity: 0.6,
        },
        STICK +
          placed(
            35,
            48,
            tongue(16, 46 * tall, lean, '#f0803c') +
              tongue(11, 33 * tall, lean * 0.7, '#ffc04e') +
              tongue(6, 19, lean * 0.4, '#fff3c0'),
          ),
      ];
    }),
  },
  margin: 20,
};

/**
 * Red dulled with the grey-blue of the stone. Folds and shadows of the banner are derived from
 * this value, so a new colour needs changing only here.
 */
const CLOTH = mix('#9a4450', '#68748c', 0.34);

/** The old emblem: the tree had leaves then, and the king had a nose. */
export const drawTornBanner = (): Drawing => ({
  width: 190,
  height: 290,
  detail: 0.8,
  content:
    box(4, 4, 182, 8, '#7a6a5a', { radius: 4 }) +
    filled(
      'M18 10L172 10L170 150L158 168L168 196L150 232L140 204L122 250L108 214L92 282L78 236L60 262L52 206L30 226L22 160L30 120Z',
      CLOTH,
    ) +
    filled('M18 10L52 10L56 120L48 210L30 226L22 160L30 120Z', shadowOf(CLOTH, 0.3)) +
    stroked('M84 12C80 90 88 160 82 222M132 12C138 90 128 150 134 204', shadowOf(CLOTH, 0.22), 5, 0.7) +
    filled('M116 120L134 112L130 138Z', '#6c7488') +
    placed(
      98,
      130,
      [-62, -34, 0, 34, 62]
        .map((turn) =>
          drawLeaf(62 - Math.abs(turn) * 0.25, 13, turn, '#cdbb90', { lined: false, rib: false }),
        )
        .join('') + stroked('M0 0L0 34', '#cdbb90', 6),
    ),
});
