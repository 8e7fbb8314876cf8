// Ceiling lamps: the same long tube hangs in many rooms, every 640 px.
import { box } from '../../core/drawing.ts';
import { cycle, type Picture, still } from '../../core/picture.ts';
import type { Placement } from '../../core/placement.ts';

const FIRST = 200;
const DISTANCE = 640;
const WARM = '#fff2bd';

/** What a row of lamps does to the wall and the floor. One number for each: 1 shines, 0.1 is nearly dead. */
export const lampLight = (brightness: number[], tint = WARM): Placement<'cone' | 'glow'>[] =>
  brightness.flatMap((light, i) => {
    const x = FIRST + i * DISTANCE;
    return [
      { sprite: 'cone', x: x - 130, y: 126, width: 500, height: 490, tint, opacity: 0.56 * light },
      { sprite: 'glow', x: x - 120, y: 582, width: 480, height: 116, tint, opacity: 0.42 * light },
    ];
  });

const tube =
  box(38, 0, 4, 12, '#4f6f6b') +
  box(198, 0, 4, 12, '#4f6f6b') +
  box(4, 10, 232, 12, '#5d8580', { radius: 5 }) +
  box(4, 10, 232, 4, '#9dbcb0', { radius: 2 }) +
  box(8, 21, 224, 13, '#fffbe6', { radius: 6 });

/** The restless glow of a screen, around its point. Each colour is one frame; the sizes follow from it. */
export const flickering = (colours: string[], size: number, seconds: number): Picture => ({
  size: [2, 2],
  animations: {
    0: cycle(colours.length, seconds, (_, i) => {
      const across = size * (0.8 + ((i * 5) % colours.length) * (0.4 / colours.length));
      const place = { x: 1 - across / 2, y: 1 - across / 2, width: across, height: across };
      return [{ sprite: 'glow', ...place, tint: colours[i], opacity: 0.3, blend: 'add' }];
    }),
  },
});

/** Darkness at the left end of a room, thinning out towards its middle. */
const darkEnd = (mirror: boolean): Picture =>
  still(200, 720, [
    { sprite: 'fade', x: 0, y: 0, width: 200, height: 720, mirror, opacity: 0.5 },
    { sprite: 'fade', x: mirror ? 120 : 0, y: 0, width: 80, height: 720, mirror, opacity: 0.4 },
  ]);

export const LIGHT_PICTURES = {
  PLAFO: still(240, 40, [
    tube,
    { sprite: 'glow', x: -50, y: -16, width: 340, height: 96, tint: WARM, opacity: 0.4, blend: 'add' },
  ]),
  /** What a tired lamp still gives; the game lets it flicker. */
  LUCINO: still(200, 160, [
    { sprite: 'cone', x: -150, y: 26, width: 500, height: 490, tint: WARM, opacity: 0.34 },
    { sprite: 'glow', x: -60, y: -40, width: 320, height: 140, tint: WARM, opacity: 0.5, blend: 'add' },
  ]),
  SFUMATURA: darkEnd(false),
  SFUMATURA2: darkEnd(true),
} satisfies Record<string, Picture>;
