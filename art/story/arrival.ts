// Harsh Town by night: the van, the toolbox, and the only house in which somebody is awake.
import { LINE, lightOf, mix, shadowOf } from '../core/colour.ts';
import { graded, withOwnIds } from '../core/composition.ts';
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  gradient,
  inked,
  placed,
  stroked,
  words,
} from '../core/drawing.ts';
import { randomFrom } from '../core/geometry.ts';
import { beam, halo, inLight, rimmed, vignette, wash } from '../core/light.ts';
import { drawBack } from '../figure/back-view.ts';
import { COSTUMES, HERO } from '../figure/costumes.ts';
import { drawTolvanHeadFromBehind } from '../figure/head.ts';
import { drawBiter, drawLeaf } from '../nature/foliage.ts';
import { drawFarBlocks, drawMoon, drawNightSky, drawStars } from '../shell/night-city.ts';
import { drawToolbox } from '../shell/props.ts';
import { drawGear, drawWalkingAway } from './scenery.ts';

/**
 * Paints the night street as one string of SVG markup, 1280 x 720, by gluing together pieces that
 * each return markup. What is added later lies on top, so the order of concatenation in every
 * function is also the order from back to front. The house, the wet street and the traveller share
 * GROUND, and the parts of the house are measured from MIDDLE. Windows and door are filled with
 * url(#inside), which drawHeadquarters defines, so they depend on its markup being in the same
 * picture. drawArrival is the one place where everything meets.
 */
const [WIDTH, HEIGHT] = [1280, 720];
const GROUND = 508;
const STONE = '#24505a';
const SICK = '#a6ee5c';
const PLANT = '#2f7a3c';

/** Middle of the house. */
const MIDDLE = 880;

/** Everybody else is asleep: lamplight behind panes becomes dark glass. */
const asleep = (colour: string): string => {
  // Reads the red and blue pairs of a "#rrggbb" colour and skips green. Other notations, such as
  // "#fa0" or a name, do not give usable numbers here.
  const [red, , blue] = [1, 3, 5].map((start) => parseInt(colour.slice(start, start + 2), 16));
  // Only a colour clearly warmer than it is blue counts as lamplight: '#ffd27a' has red 255
  // against blue 122 + 50 and becomes dark glass, while '#1c3846' has 28 against 70 + 50 and is
  // merely dimmed. A difference of exactly 50 is still dimmed.
  return red > blue + 50 ? '#1f4654' : mix(colour, '#0d2238', 0.3);
};

/** A tall glasshouse window. The leaf behind it stands like a pupil. */
function drawArchedWindow(x: number, lean: number): string {
  // w is half the width, so the pane is 156 wide. The curve starts at y 284 with its control
  // points at 192; a cubic climbs three quarters of that way, which puts the peak at 215, close to
  // top.
  const [w, foot, top] = [78, 392, 218];
  // Gives the same outline swollen by grow at the sides and foot. Painted with 13, then 5, then 0,
  // each smaller shape leaves a rim of the one before: 8 of stone and 5 of dark frame at the
  // sides.
  const arch = (grow: number) =>
    `M${x - w - grow} ${foot + grow}V${top + 66}C${x - w - grow} ${top - 26 - grow} ${x + w + grow} ${top - 26 - grow} ${x + w + grow} ${top + 66}V${foot + grow}Z`;
  // The glazing bars come last so that they cross the leaves and the plants seem to stand inside.
  // lean is 1 for the left window and -1 for the right, which moves each big leaf 8 towards the
  // middle of the house and gives the two mirrored tilts.
  return (
    filled(arch(13), lightOf(STONE, 0.16)) +
    filled(arch(5), '#0c1f28') +
    filled(arch(0), 'url(#inside)') +
    placed(x + lean * 8, foot, drawLeaf(168, 36, lean * 3, PLANT, { lined: false, rib: false, curl: 0 })) +
    placed(x - 46, foot, drawLeaf(82, 18, -16, '#4f9a45', { lined: false, rib: false })) +
    placed(x + 48, foot, drawLeaf(92, 18, 18, '#4f9a45', { lined: false, rib: false })) +
    stroked(
      `M${x - w} ${top + 66}H${x + w}M${x - w} ${top + 122}H${x + w}M${x - 27} ${top - 2}V${foot}M${x + 27} ${top - 2}V${foot}`,
      '#143038',
      4.5,
    )
  );
}

/** A canopy with a pointed edge over a bright door. One does not have to see a mouth in it. */
function drawEntrance(): string {
  // With MIDDLE at 880 the opening runs from x 788 to 972 and from y 424 down to GROUND, so it is
  // 184 wide and 84 high.
  const [left, right, top] = [MIDDLE - 92, MIDDLE + 92, 424];
  // Eleven triangles of 20.4 make 224.4, from x 768 to 992.4, so the edge overhangs the opening by
  // about 20 on both sides. An odd number lets the alternating colours begin and end with the same
  // tone. If the door gets wider, count or step has to change with it.
  const teeth = Array.from({ length: 11 }, (_, i) => {
    const x = left - 20 + i * 20.4;
    return filled(
      `M${x} ${top - 6}L${x + 20.4} ${top - 6}L${x + 10.2} ${top + 17}Z`,
      i % 2 ? '#e9f5cf' : '#cfe6b4',
    );
  });
  // The plant stands on GROUND between the light and the door bars. The canopy follows the teeth
  // because its lower edge, at y 420, must cover their flat tops at 418; otherwise a seam would
  // show.
  return (
    box(left - 12, top - 4, right - left + 24, GROUND - top + 4, '#0c1f28') +
    box(left, top, right - left, GROUND - top, 'url(#inside)') +
    placed(MIDDLE - 66, GROUND, drawBiter(170, 20, PLANT, 10), { scale: 0.34 }) +
    stroked(
      `M${MIDDLE} ${top}V${GROUND}M${left + 46} ${top}V${GROUND}M${right - 46} ${top}V${GROUND}`,
      '#143038',
      5,
    ) +
    teeth.join('') +
    filled(
      `M${left - 30} ${top - 4}L${left - 10} ${top - 30}L${right + 10} ${top - 30}L${right + 30} ${top - 4}Z`,
      '#7a2f3c',
    ) +
    filled(
      `M${left - 30} ${top - 4}L${left - 10} ${top - 30}L${left + 30} ${top - 30}L${left + 16} ${top - 4}Z`,
      '#562436',
    )
  );
}

/**
 * Scatters lit and green panes over twenty fixed places. Each window takes one number from the
 * generator in list order, so inserting or moving an entry changes the light in the windows after
 * it.
 */
function drawSmallWindows(): string {
  const random = randomFrom(21);
  // Three groups: four columns of three beside the arched windows, a row of five at street level
  // on either side of the door, and three in the middle between the arches.
  const rows: [x: number, y: number][] = [
    ...[600, 640, 1106, 1146].flatMap((x): [number, number][] => [250, 308, 366].map((y) => [x, y])),
    ...[610, 652, 1080, 1122, 1164].map((x): [number, number] => [x, 446]),
    ...[MIDDLE - 40, MIDDLE, MIDDLE + 40].map((x): [number, number] => [x, 330]),
  ];
  return rows
    .map(([x, y]) => {
      // A number, not a flag: above 0.3 the pane gets the shared glow, otherwise plain green.
      const bright = random();
      return (
        box(x - 12, y - 16, 24, 34, '#0c1f28') +
        box(x - 9, y - 13, 18, 28, bright > 0.3 ? 'url(#inside)' : '#4f9a45')
      );
    })
    .join('');
}

/** Vines that came out of the gutters and have no intention of going back. */
function drawCreepers(): string {
  // Two vines climb the corners of the front, two run inwards below the cornice, and the last
  // strays onto the left wing. Every path begins with an absolute M, which is why they can be
  // joined into one and stroked twice, dark and wide first.
  const ways = [
    'M592 506C570 440 610 400 588 330C574 280 604 230 590 176',
    'M1176 506C1200 450 1160 390 1184 330C1196 280 1166 240 1178 170',
    'M612 176C680 214 720 196 786 232',
    'M1150 176C1090 210 1040 196 976 232',
    'M590 250C560 240 540 262 520 246',
  ];
  // Every leaf takes three numbers in this order: length, turn, tint. A draw of 0.5 gives a length
  // of 30 and no turn. Another draw in between would reshape all the leaves that follow.
  const random = randomFrom(5);
  // Points picked by hand along the vines. They are not computed from the paths, so a vine that is
  // moved leaves its foliage behind.
  const leaves: [number, number][] = [
    [590, 440],
    [602, 396],
    [586, 320],
    [594, 262],
    [596, 196],
    [1184, 440],
    [1172, 380],
    [1186, 316],
    [1176, 250],
    [1174, 190],
    [650, 194],
    [700, 204],
    [748, 210],
    [790, 234],
    [1110, 194],
    [1060, 202],
    [1012, 212],
    [972, 234],
    [540, 252],
  ];
  return (
    stroked(ways.join(''), '#143a2c', 11) +
    stroked(ways.join(''), '#3f7a45', 6) +
    leaves
      .map(([x, y]) =>
        placed(
          x,
          y,
          drawLeaf(24 + random() * 12, 9, random() * 300 - 150, mix('#4f9a4f', '#245c45', random()), {
            lined: false,
            rib: false,
          }),
        ),
      )
      .join('')
  );
}

/** The company. Lovely light, until one steps back far enough to see the whole front. */
function drawHeadquarters(): string {
  // The base is at y 150 and the control points at 22, which puts the top at 54. The middle rib
  // drawn below ends at that same 54, so the two must change together.
  const dome = `M${MIDDLE - 170} 150C${MIDDLE - 164} 22 ${MIDDLE + 164} 22 ${MIDDLE + 170} 150Z`;
  // Offset from MIDDLE, size, bend and turn of each plant. The size is multiplied by 2.3 and then
  // scaled by 0.38, so 84 ends up as about 73.
  const inDome: [number, number, number, number][] = [
    [-96, 62, -16, -24],
    [-20, 84, 20, 16],
    [66, 70, 26, 30],
  ];
  // The wings come before the front, whose wash from x 572 to 1188 hides their inner ends. Ledges
  // and windows follow, then the lettering with its halo beneath it, and the creepers last, since
  // they grow over all of it.
  return (
    `<defs>${gradient('inside', [
      [0, '#f0ffc0'],
      [0.5, '#c2f57a'],
      [1, '#7fd04f'],
    ])}</defs>` +
    halo('aura', MIDDLE, 270, 600, '#8be04e', 0.5, 420) +
    filled(dome, 'url(#inside)', 0.92) +
    inDome
      .map(([x, height, bend, turn]) =>
        placed(MIDDLE + x, 152, drawBiter(height * 2.3, bend, '#3f8f45', turn), { scale: 0.38 }),
      )
      .join('') +
    stroked(
      `${dome}M${MIDDLE} 150V54M${MIDDLE - 110} 150C${MIDDLE - 104} 90 ${MIDDLE - 60} 62 ${MIDDLE - 30} 56M${MIDDLE + 110} 150C${MIDDLE + 104} 90 ${MIDDLE + 60} 62 ${MIDDLE + 30} 56M${MIDDLE - 150} 106H${MIDDLE + 150}`,
      '#1c4048',
      5,
    ) +
    box(480, 262, 120, GROUND - 262, shadowOf(STONE, 0.3)) +
    box(1160, 262, 130, GROUND - 262, shadowOf(STONE, 0.3)) +
    box(474, 254, 120, 12, lightOf(STONE, 0.1)) +
    box(1170, 254, 120, 12, lightOf(STONE, 0.1)) +
    wash('front', 572, 160, 616, GROUND - 160, [
      [0, lightOf(STONE, 0.06)],
      [1, shadowOf(STONE, 0.34)],
    ]) +
    box(572, 160, 60, GROUND - 160, '#0c2430', { opacity: 0.4 }) +
    box(560, 150, 640, 16, lightOf(STONE, 0.22)) +
    box(566, 166, 628, 6, '#0c2430', { opacity: 0.6 }) +
    box(572, 408, 616, 7, lightOf(STONE, 0.12)) +
    drawSmallWindows() +
    drawArchedWindow(722, 1) +
    drawArchedWindow(1038, -1) +
    halo('letters', MIDDLE, 196, 150, '#d8ff9a', 0.4, 40) +
    words(MIDDLE, 212, 'ZIDAVEZ', { size: 42, colour: '#f2ffd0', spacing: 5 }) +
    placed(
      MIDDLE,
      274,
      ellipse(0, 0, 40, 24, '#f2ffd0') +
        filled('M-30 0Q0 -26 30 0Q0 26 -30 0Z', '#2f8f63') +
        circle(0, 0, 9, '#f2ffd0') +
        circle(0, 0, 5, '#0c2430'),
    ) +
    drawEntrance() +
    drawCreepers()
  );
}

/**
 * The centre is 26 above the ground and the radius 28, so the tyre sinks 2 into the shadow under
 * the van instead of floating. The last stroke is a gleam on the upper left of the rubber.
 */
const wheel = (x: number): string =>
  circle(x, -26, 28, '#141c2c', LINE, 4) +
  circle(x, -26, 13, '#aebbc4', LINE, 3) +
  circle(x, -26, 4.5, '#5d7890') +
  stroked(`M${x - 20} -38A23 23 0 0 1 ${x + 6} -48`, '#3c4a5e', 3);

/** What its headlight throws ahead. */
const drawBeam = (): string =>
  `<defs>${gradient(
    'beam',
    [
      [0, '#ffe9a0', 0.5],
      [1, '#ffe9a0', 0],
    ],
    'right',
  )}</defs>${filled('M158 -66L470 -118L470 12L158 -52Z', 'url(#beam)')}`;

/** The firm's van from the side, 320 x 170; 0,0 is the ground under its middle. */
export const drawVan = (lit = true): string =>
  ellipse(0, 2, 180, 12, '#050b16', 0.6) +
  stroked('M-136 -172H30M-130 -164V-156M-60 -172V-156M20 -172V-156', LINE, 7) +
  stroked('M-136 -172H30M-130 -164V-156M-60 -172V-156M20 -172V-156', '#d9a05a', 3) +
  inked(
    'M-160 -26L-160 -140C-160 -152 -152 -158 -140 -158L60 -158C84 -158 96 -148 108 -124L122 -94L150 -86C158 -84 162 -76 162 -66L162 -26Z',
    HERO.teal,
    4,
  ) +
  filled(
    'M-160 -140C-160 -152 -152 -158 -140 -158L60 -158C72 -158 80 -156 87 -150L-152 -147Z',
    lightOf(HERO.teal, 0.3),
  ) +
  filled('M-160 -26L-160 -66L162 -66L162 -26Z', HERO.tealShadow) +
  filled('M-159 -80L134 -80C146 -80 154 -78 160 -72L161 -66L-159 -66Z', HERO.mustard) +
  inked('M36 -144L62 -144C78 -144 86 -138 94 -120L104 -96L36 -96Z', '#bfe6ea', 3) +
  filled('M44 -100L66 -142L78 -139L60 -100Z', '#ffffff', 0.55) +
  stroked('M22 -150V-34M-66 -150V-34M30 -36H108', shadowOf(HERO.tealShadow, 0.4), 3) +
  stroked('M30 -88H42M-56 -88H-44', LINE, 5) +
  inked('M140 -74L160 -72L160 -54L142 -54Z', '#ffe9a0', 2.6) +
  inked('M-164 -74L-156 -74L-156 -54L-164 -54Z', '#d8404a', 2.4) +
  inked('M-168 -34L-150 -34L-150 -22L-168 -22ZM146 -34L170 -34L170 -22L146 -22Z', '#8fa0ac', 2.6) +
  (lit ? drawBeam() : '') +
  placed(-112, -114, drawGear(17)) +
  placed(
    -14,
    -116,
    stroked('M-14 14L12 -12', LINE, 9) +
      stroked('M-14 14L12 -12', '#fff4d8', 4.5) +
      circle(14, -14, 8, '#fff4d8', LINE, 2.6) +
      circle(17, -17, 3.4, HERO.teal),
  ) +
  wheel(-100) +
  wheel(96);

/** Wet asphalt gives back every light, longer and softer than it was. */
function drawWetStreet(): string {
  // The x values handed in repeat those of the door, the two arched windows and the lamp post.
  // Move one of these and its reflection must follow.
  const mirrored = (x: number, width: number, colour: string, opacity: number) =>
    ellipse(x, GROUND + 110, width, 120, colour, opacity);
  // Four draws for each glint: x, y, width and opacity. They start at x 420, so the street below
  // the van's rear stays dull.
  const random = randomFrom(3);
  const glints = Array.from({ length: 34 }, () => {
    const [x, y] = [420 + random() * 860, GROUND + 16 + random() * 180];
    return box(x, y, 20 + random() * 70, 2.4, '#d8ff9a', { opacity: 0.12 + random() * 0.25, radius: 1 });
  });
  // The kerb goes on last. The reflections begin at y 498, ten above GROUND, and the blur spreads
  // them further, so the kerb gives the street a hard edge again.
  return (
    wash('asphalt', 0, GROUND, WIDTH, HEIGHT - GROUND, [
      [0, '#1c3846'],
      [0.35, '#13283a'],
      [1, '#0a1624'],
    ]) +
    blurred(
      'mirror',
      16,
      mirrored(MIDDLE, 84, SICK, 0.62) +
        mirrored(722, 60, SICK, 0.34) +
        mirrored(1038, 60, SICK, 0.34) +
        mirrored(120, 40, '#ffcf7a', 0.4),
    ) +
    glints.join('') +
    box(0, GROUND - 3, WIDTH, 9, '#3f6670') +
    box(0, GROUND + 6, WIDTH, 5, '#0a1a26')
  );
}

/**
 * Stacks the whole scene. Names passed to halo, beam, wash and rimmed end up in one picture, so a
 * new light needs a name that is not yet taken.
 */
export function drawArrival(): string {
  const tolvan = drawWalkingAway({
    head: drawTolvanHeadFromBehind(COSTUMES.work),
    back: drawBack(COSTUMES.work),
    right: drawToolbox(),
    step: 7,
  });
  // Kept apart because it is added after its halo and its cone of light: the post has to stand
  // dark in front of them.
  const lamp =
    stroked('M120 520V214C120 190 140 182 166 186', '#08121d', 10) +
    filled('M150 178L196 184L190 198L150 192Z', '#08121d');
  // The far blocks are raised by 120 and recoloured through asleep before the house covers them.
  // The van stands at x 232 with scale 1.12, so its headlight reaches from about 409 to 758 and
  // passes behind the man at 622, who is painted later. His shadow starts at his feet and falls to
  // the lower left, away from the door, and must come before him. The vignette darkens everything
  // and therefore closes the list.
  return (
    drawNightSky() +
    withOwnIds(drawStars()) +
    placed(300, 60, drawMoon(), { scale: 1.25 }) +
    placed(0, -120, graded(withOwnIds(drawFarBlocks()), asleep)) +
    drawHeadquarters() +
    drawWetStreet() +
    halo('lamp', 172, 200, 170, '#ffd27a', 0.7) +
    beam(
      'cone',
      [
        [156, 196],
        [190, 198],
        [300, GROUND + 40],
        [30, GROUND + 40],
      ],
      '#ffd98a',
      0.2,
      6,
    ) +
    lamp +
    placed(232, 566, inLight(drawVan(), '#a9c4dc'), { scale: 1.12 }) +
    // The light of the door reaches him before he reaches the door.
    beam(
      'shadow',
      [
        [604, 588],
        [640, 588],
        [560, 720],
        [470, 720],
      ],
      '#040a12',
      0.6,
      5,
    ) +
    placed(622, 588, rimmed('door-light', inLight(tolvan, '#8fb6c8'), '#d6ff8a', [2.4, -1.6], 3), {
      scale: 0.84,
    }) +
    vignette(WIDTH, HEIGHT, '#030812', 0.66)
  );
}
