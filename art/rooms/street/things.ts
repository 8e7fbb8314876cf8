// What stands and drives in the street. Lined, two tones, one accent.
import { LINE, lightOf, multiplied, outlineOf, shadowOf } from '../../core/colour.ts';
import { graded } from '../../core/composition.ts';
import {
  blurred,
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  gradient,
  inked,
  placed,
  type Stops,
  stroked,
} from '../../core/drawing.ts';
import type { Frame } from '../../core/picture.ts';
import { fluffy } from '../../nature/fluff.ts';
import { drawBiter, drawLeaf } from '../../nature/foliage.ts';
import { drawPlaneTree, drawStreetLamp } from '../town/town-things.ts';

/** The last light of the day on colours that were mixed for noon. */
const atDusk = (content: string): string => graded(content, (colour) => multiplied(colour, '#c9bcd8'));

/** Front door of the grey block, 150 x 230. */
export function drawFrontDoor(): string {
  const [stone, green] = ['#d3c4b8', '#5b7f74'];
  // One leaf of the door, 48 px wide, given by its left edge. At 26 and 76 the two leave a gap of
  // 2 px around the middle at 75, and the knobs sit 5 px to either side of it.
  const wing = (x: number) =>
    box(x, 58, 48, 160, green, { line: outlineOf(green), width: 2 }) +
    box(x, 58, 12, 160, shadowOf(green, 0.34)) +
    box(x + 10, 72, 28, 62, '#ffdb94', { radius: 2, line: outlineOf(green), width: 1.6 }) +
    stroked(`M${x + 24} 72V134M${x + 10} 103H${x + 38}`, outlineOf(green), 1.8) +
    box(x + 10, 150, 28, 48, shadowOf(green, 0.16), { radius: 2 });
  // Painted from the outside in: stone, its shaded side, the dark opening, the fanlight, then the
  // wings. The step comes last and starts at y 217, so it covers the feet of the wings, which end
  // at 218.
  return (
    furniture('M6 224L6 60C6 14 144 14 144 60L144 224Z', stone, 2) +
    filled('M6 224L6 60C6 40 24 30 44 26C30 40 24 50 24 66L24 224Z', shadowOf(stone, 0.24)) +
    furniture('M24 220L24 62C24 34 126 34 126 62L126 220Z', '#463f5e', 1.8) +
    filled('M30 56C36 40 114 40 120 56Z', '#ffdb94') +
    stroked('M75 42V56M52 44L56 56M98 44L94 56', outlineOf(green), 1.8) +
    wing(26) +
    wing(76) +
    circle(70, 146, 3.4, '#f2b632', LINE, 1.4) +
    circle(80, 146, 3.4, '#f2b632', LINE, 1.4) +
    box(84, 158, 26, 7, '#f2dca8', { radius: 2, line: outlineOf(green), width: 1.4 }) +
    furniture('M-4 230L0 217L150 217L154 230Z', lightOf(stone, 0.1), 1.8)
  );
}

export const drawLamp = (): string => placed(12, 6, drawStreetLamp(true), { scale: 0.828 });

/** The light that falls from the lamp: 310 x 400, from its glass at 155, 20 to the pavement. */
export function drawLampLight(): string {
  // The last stop keeps a little opacity, so the light still has a visible edge where it meets the
  // pavement.
  const fall: Stops = [
    [0, '#ffe9a0', 0.85],
    [0.5, '#ffdf8a', 0.32],
    [1, '#ffdf8a', 0.08],
  ];
  // The beam is 34 px wide at the glass and 290 px on the ground, and both ends are centred on x
  // 155. The two halos share that centre.
  return (
    `<defs>${gradient('fall', fall)}</defs>` +
    filled('M138 22L172 22L300 392C250 400 60 400 10 392Z', 'url(#fall)') +
    ellipse(155, 22, 34, 34, '#fff3c0', 0.35) +
    ellipse(155, 22, 60, 60, '#ffe9a0', 0.18)
  );
}

/** A hand's breadth of white paint is missing where a car stopped too late. */
export const drawCrossing = (): string =>
  [3, 27, 53, 81]
    .map((y, i) =>
      filled(
        `M${6 - i * 2} ${y}L${274 + i * 2} ${y}L${276 + i * 2} ${y + 13 + i}L${4 - i * 2} ${y + 13 + i}Z`,
        '#e4dfe2',
        0.88,
      ),
    )
    .join('') + filled('M180 3L204 3L196 9L210 16L176 16Z', '#595c76');

/** The pavement climbs towards the next quarter, 360 x 80. */
export const drawRise = (): string =>
  furniture('M0 80C80 76 120 42 200 26C260 14 320 8 362 6L362 82Z', '#8f86a0', 1.8) +
  filled(
    'M0 80C80 76 120 42 200 26C260 14 320 8 362 6L362 18C300 20 250 28 206 38C130 58 90 80 30 80Z',
    '#b9acb8',
  ) +
  stroked('M126 66L126 80M196 44L196 80M270 30L270 80M340 22L340 80M90 78L360 52', '#6f6884', 2) +
  stroked('M150 42V0M250 18V-26M346 8V-38M140 4L352 -38', outlineOf('#6d7390'), 7) +
  stroked('M150 42V0M250 18V-26M346 8V-38M140 4L352 -38', '#6d7390', 3.4);

/**
 * The shading and outlines of pole, box and hoods are derived from this colour.
 */
const HOUSING = '#46506e';
/**
 * From top to bottom, 36 px apart; y is the middle of a lens. signalFrames picks lights by their
 * index, 0 for red to 2 for green, so the order matters.
 */
const LIGHTS = [
  { y: 44, on: '#ff6a54', off: '#6b3f4c' },
  { y: 80, on: '#ffc65a', off: '#6b5a44' },
  { y: 116, on: '#8fe07a', off: '#3f6350' },
];

/** The traffic light without its light. The pole reaches down to the near kerb, 60 px below its box. */
const drawSignal = (): string =>
  placed(35, 496, contactShadow(24)) +
  furniture('M20 496L24 478L30 474L30 140L40 140L40 474L46 478L50 496Z', HOUSING) +
  filled('M21 496L25 478L31 474L31 140L34 140L34 494Z', shadowOf(HOUSING, 0.4)) +
  furniture('M12 22C12 14 58 14 58 22L60 138L10 138Z', HOUSING, 2.2) +
  filled('M12 22C12 18 18 16 22 16L20 138L10 138Z', shadowOf(HOUSING, 0.4)) +
  LIGHTS.map(
    ({ y, off }) =>
      circle(36, y, 14, off, outlineOf(HOUSING), 2.4) +
      stroked(`M20 ${y - 8}C24 ${y - 20} 48 ${y - 20} 52 ${y - 8}`, outlineOf(HOUSING), 4),
  ).join('');

/**
 * Laid over the unlit signal, so it needs the same x of 36. The lit disc has a radius of 12.5
 * against 14 for the lens, which leaves the dark outline visible around it. The index must be 0, 1
 * or 2.
 */
const lamplight = (which: number): string => {
  const { y, on } = LIGHTS[which];
  return (
    ellipse(36, y, 30, 30, on, 0.22) + circle(36, y, 12.5, on) + ellipse(40, y - 4, 4, 3, '#ffffff', 0.8)
  );
};

/** Green, amber, red, in half seconds. Nobody has ever seen it stop a car. */
export const signalFrames = (): Frame[] => {
  // The pole is drawn once and shared by all fourteen frames; the lamplight is the second layer.
  // Six steps of green, two of amber and six of red make 3, 1 and 3 seconds.
  const pole = drawSignal();
  return [2, 2, 2, 2, 2, 2, 1, 1, 0, 0, 0, 0, 0, 0].map((which) => [pole, lamplight(which)]);
};

/** Sprayed on the wall above everybody's heads: a bottle that has taken root. 260 x 100. */
export function drawGraffito(): string {
  const [white, green, pink] = ['#f3e9e4', '#9fdc7a', '#f09ab0'];
  // The main roots start at x 186, just inside the right edge of the bottle at 190. The bottle is
  // painted later and hides where they begin.
  const roots =
    'M186 34C206 30 222 18 250 22M186 46C208 48 226 40 252 48M186 56C204 62 214 78 240 74M186 64C196 78 200 88 216 94M206 30C212 22 214 14 224 8M212 48C224 56 236 58 246 62';
  const bottle =
    'M30 40L64 38C76 36 82 26 98 25L178 24C188 26 190 34 190 48C190 64 188 74 178 76L98 75C82 74 76 64 64 62L30 60Z';
  // Outlines come from stroking the same path twice: 9 px of dark green under 5 px of light green
  // leaves 2 px on each side. The bottle's fill covers the inner half of the pink stroke, and
  // outside the white one 4 px of pink remain.
  return (
    stroked(roots, shadowOf(green, 0.5), 9) +
    stroked(roots, green, 5) +
    stroked(bottle, pink, 13) +
    filled(bottle, '#6fa8a0') +
    stroked(bottle, white, 5) +
    filled('M18 36L32 36L32 64L18 64Z', white) +
    filled('M108 26L150 26L150 75L108 75Z', white) +
    placed(129, 66, drawLeaf(32, 10, 0, '#5f9a4a', { lined: false })) +
    stroked('M60 70V88M126 84V99M178 84V92', pink, 4) +
    stroked('M84 34L100 32', '#ffffff', 4)
  );
}

/**
 * Both extra tufts are joined to the tree before atDusk, so they darken with it. Added outside
 * that call, they would keep their noon green.
 */
export const drawDuskTree = (): string =>
  placed(
    0,
    4,
    atDusk(
      drawPlaneTree() +
        filled(fluffy(236, 128, 130, 96, 17, 9), '#5fae4d') +
        filled(fluffy(244, 116, 92, 56, 18, 8), lightOf('#5fae4d', 0.26)),
    ),
    { scale: 0.714 },
  );

/** Stone posts end the park on both sides. */
const drawGatepost = (x: number): string =>
  box(x + 2, 168, 30, 142, '#b5a6b2') +
  box(x + 2, 168, 9, 142, '#8f83a0') +
  box(x - 1, 160, 36, 11, '#cdbfc4', { radius: 2 }) +
  circle(x + 17, 149, 12, '#c0b1ba') +
  filled(`M${x + 5} 149A12 12 0 0 0 ${x + 20} 160.5C${x + 12} 159 ${x + 9} 152 ${x + 10} 140Z`, '#8f83a0');

/** Lawn and path. */
export const drawLawn = (): string =>
  `<defs>${gradient('lawn', [
    [0, '#7f9f7c'],
    [1, '#6a8f70'],
  ])}</defs>` +
  filled('M0 222C160 206 320 214 500 208C700 204 860 216 1000 210L1000 310L0 310Z', 'url(#lawn)') +
  filled('M0 262C240 246 560 270 1000 250L1000 268C600 286 260 264 0 280Z', '#c9b09c', 0.7) +
  [60, 180, 420, 560, 800, 930]
    .map((x, i) => stroked(`M${x} ${296 + (i % 2) * 6}l3 -9l3 9`, '#547a5c', 2.4))
    .join('') +
  drawGatepost(0) +
  drawGatepost(966);

/** Cut into the shape of a bird, they say. */
export const drawTopiary = (): string => {
  // The darker bush lies behind and the lighter one in front, with the plant painted between them,
  // so that its foot disappears in the leaves.
  const green = '#5f8a68';
  return (
    filled(fluffy(575, 222, 130, 50, 61, 9), shadowOf(green, 0.2)) +
    placed(575, 210, drawBiter(110, -10, green, -8, 0.95)) +
    filled(fluffy(575, 216, 100, 40, 62, 8), green) +
    [545, 573, 607].map((x) => circle(x, 214, 3.6, '#f0b7b0')).join('')
  );
};

/**
 * The axle height of 150 is fixed and fits the car's body. The spoke is finished markup in the
 * car's own coordinates and goes on last, since the hub would cover it.
 */
const wheel = (x: number, spoke: string): string =>
  circle(x, 150, 29, '#20243a', LINE, 3) + circle(x, 150, 15, '#b3b8c6', LINE, 2) + spoke;

/**
 * Bodywork, outlines and half of the speed streaks take their tone from this, so a repainted car
 * stays consistent.
 */
const CAR = '#8f5a78';

/**
 * The body without wheels, because the driving car moves it apart from them and also needs a
 * blurred copy. Whoever draws it adds the wheels afterwards, at x 96 and 322.
 */
const drawCarBody = (): string =>
  inked(
    'M8 146L6 112C8 96 30 90 70 86C98 50 124 38 180 36C244 34 280 48 312 84C366 88 404 98 412 116L412 146C300 152 120 152 8 146Z',
    CAR,
  ) +
  filled('M8 146L6 112C40 118 300 122 412 122L412 146C300 152 120 152 8 146Z', shadowOf(CAR, 0.36)) +
  inked('M96 86C114 60 134 50 186 50L186 86Z', '#a9bfd6', 2.2) +
  inked('M200 50C248 50 270 60 292 86L200 86Z', '#a9bfd6', 2.2) +
  filled('M214 86L246 52L262 56L236 86Z', '#ffffff', 0.5) +
  stroked('M193 50V140M210 102H228', outlineOf(CAR), 2.6) +
  stroked('M250 42C276 48 292 62 306 82', lightOf(CAR, 0.4), 4) +
  inked('M400 104C410 106 414 112 412 118L396 116Z', '#fff3c0', 2) +
  inked('M8 106L20 104L20 118L7 118Z', '#e0685c', 2);

/**
 * The shadow goes under everything. The spokes form a cross of 24 px whose middle must match the
 * wheel: 84 to 108 around x 96.
 */
export const drawParkedCar = (): string =>
  placed(210, 176, contactShadow(206)) +
  drawCarBody() +
  wheel(96, stroked('M96 138V162M84 150H108', '#5d6380', 3)) +
  wheel(322, stroked('M322 138V162M310 150H334', '#5d6380', 3));

/** Too fast for its own outline. It drives to the right. */
export function drawDrivingCar(phase: number): string {
  const streaks = [58, 78, 96, 116, 134, 152].map((y, i) => {
    // Lengths run from 60 to just under 150 px and differ with i and phase. For i = 2 and phase
    // 0.5, 74 + 75 = 149 leaves 59, which gives 119 px. The right end stays at x 30, so a streak
    // grows backwards, away from the car.
    const length = 60 + ((i * 37 + phase * 150) % 90);
    return box(-length + 30, y, length, 4 + (i % 3) * 2, i % 2 ? lightOf(CAR, 0.3) : '#f3d9c8', {
      radius: 3,
      opacity: 0.5,
    });
  });
  const spin = (x: number) => {
    // The spoke is a line through its own middle, so half a turn brings it back to the same
    // picture. Phase 0 to 1 therefore closes the loop; 0.25 gives 45 degrees.
    const spoke = placed(x, 150, stroked('M0 -12V12', '#5d6380', 3), { turn: phase * 180 });
    return wheel(x, spoke) + ellipse(x - 8, 150, 26, 22, '#8b8ca4', 0.3);
  };
  // Fades to nothing at the far end, so the beam has no hard edge at x 530.
  const beam: Stops = [
    [0, '#fff3c0', 0.65],
    [1, '#fff3c0', 0],
  ];
  // The blurred copy lies 16 px behind and below the streaks, and the sharp body covers both. From
  // phase 0.5 the body drops by 1.6 px while the wheels keep their height, so the car rocks
  // without leaving the road.
  return (
    `<defs>${gradient('beam', beam, 'right')}</defs>` +
    placed(210, 176, contactShadow(206)) +
    filled('M408 104L530 84L530 168L408 118Z', 'url(#beam)') +
    `<g opacity="0.45">${blurred('speed', 9, placed(-16, 0, drawCarBody()))}</g>` +
    streaks.join('') +
    placed(0, phase < 0.5 ? 0 : 1.6, drawCarBody()) +
    spin(96) +
    spin(322)
  );
}
