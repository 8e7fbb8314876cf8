// The hall before the throne: roots for pillars, green candles, an army asleep on its feet.
import { LINE, lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  blurred,
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  glow,
  gradient,
  inked,
  linedBox,
  placed,
  type Stops,
  stroked,
} from '../../core/drawing.ts';
import { lerp, type Point, randomFrom } from '../../core/geometry.ts';
import { bezier, ribbon } from '../../core/paths.ts';
import type { Drawing } from '../../core/sprite.ts';
import { SWORD } from '../../figure/held.ts';
import { BONE, drawSkull } from '../../foes/bones.ts';
import { drawLeaf } from '../../nature/foliage.ts';
import { drawStairsDown, drawStuddedLeaf, pointedFrame } from './pointed-doors.ts';

/**
 * Draws the furnishings of the hall as vector markup and collects most of them in one table at the
 * end, which is filled when the module loads. Every thing is layered from back to front by joining
 * strings, so the order of the parts decides what hides what. Roots come from a common routine
 * that turns a curve and two thicknesses into a shaded beam, and the throne is largely built from
 * them. Gradients are defined inside the drawing that uses them and found by their id. The king
 * and the shield display stay bare markup, without a size, for the caller to place.
 */
const WOOD = '#8a5f4e';
/**
 * Used greyed, not as it is: half for the banner, a fifth for the shield, so that the cloth looks
 * older than the paint.
 */
const PURPLE = '#8d6bb8';
/**
 * One stone for the wall around the gate and for the pillar under the shield.
 */
const CARVED = '#7a859b';

/** A root as thick as a beam. */
function drawRoot(curve: [Point, Point, Point, Point], from: number, to: number, colour = WOOD): string {
  // The 16 belongs to the 15 in the thickness below and in the light band: i / 15 reaches 1 at the
  // last point. Change them together.
  const spine = bezier(...curve, 16);
  // The thickness runs evenly from one end to the other, with a ripple of up to 8 percent so that
  // it looks grown. From 22 to 12, point 1 gets 21.33 times 1.076, about 22.95, slightly more than
  // the 22 at the start.
  const body = ribbon(
    spine,
    spine.map((_, i) => lerp(from, to, i / 15) * (1 + 0.08 * Math.sin(i * 1.9))),
  );
  // The normal at the middle tells which side of the curve is the left one. The shadow goes there
  // whichever way the curve was drawn, which matches the left-hand shading of the other things;
  // without this, mirrored roots would be lit from opposite sides.
  const dark = body.normals[8][0] > 0 ? -1 : 1;
  // The light strip lies on the side away from the shadow and skips the start, where it would run
  // into the end of the root.
  return (
    inked(body.outline, colour, 2.2, outlineOf(colour)) +
    filled(body.band(dark * 0.96, dark * 0.2), shadowOf(colour, 0.36)) +
    filled(body.band(-dark * 0.5, -dark * 0.72, 1, 15), lightOf(colour, 0.35), 0.6)
  );
}

/** The colours of the wall between the windows, so that the frame has no edge. */
const WALL_BESIDE: Stops = [
  [0, '#3c485f'],
  [0.52, '#4d5a75'],
  [1, '#616d87'],
];

/** Stone frame of a pointed window; what is seen through it lies behind the wall. */
function drawLancet(): Drawing {
  // Two outlines in one path, the wall and the pointed opening. The even-odd rule leaves the
  // opening empty whatever direction they run in, so whatever is placed behind shows through.
  const frame = 'M0 0L168 0L168 140L0 140ZM14 126L154 126L154 66C150 34 120 16 84 4C48 16 18 34 14 66Z';
  // The bars are painted over the hole and end at y 126, where the sill covers their feet. The
  // sill sticks out 4 beyond the box on both sides.
  return {
    width: 168,
    height: 150,
    content:
      `<defs>${gradient('wall', WALL_BESIDE)}</defs><path d="${frame}" fill="url(#wall)" fill-rule="evenodd"/>` +
      stroked('M14 126L14 66C18 34 48 16 84 4C120 16 150 34 154 66L154 126', '#8490a8', 5) +
      box(81, 6, 6, 120, '#65718a') +
      stroked('M84 40C66 44 50 56 50 76L50 126M84 40C102 44 118 56 118 76L118 126', '#65718a', 5) +
      box(-4, 126, 176, 10, '#8490a8') +
      box(-4, 136, 176, 4, '#232c3e', { opacity: 0.4 }),
  };
}

/** Beyond the windows, 640 wide: pillars that are roots, and small green lights that are not candles. */
function drawFarHall(): Drawing {
  // A fixed seed keeps the lights in the same places each time. Every light takes two draws, x and
  // then y.
  const random = randomFrom(17);
  const deep: Stops = [
    [0, '#1c2a40'],
    [1, '#47707a'],
  ];
  // Each pillar is 100 wide at the top and 60 at the foot, narrower in between, like a root that
  // spreads into the ceiling. Two blues alternate to tell neighbours apart.
  const pillars = [60, 230, 410, 560].map((x, i) =>
    filled(
      `M${x} 160C${x + 16} 100 ${x + 4} 60 ${x - 30} 0L${x + 70} 0C${x + 40} 50 ${x + 36} 100 ${x + 60} 160Z`,
      i % 2 ? '#26405a' : '#30506a',
    ),
  );
  // The centres stay within 20 to 620 and 40 to 140, so that no halo of radius 8 is cut off by the
  // edge of the picture.
  const lights = Array.from({ length: 16 }, () => {
    const [x, y] = [20 + random() * 600, 40 + random() * 100];
    return ellipse(x, y, 8, 8, '#a6f25e', 0.2) + circle(x, y, 2, '#d9ff9a');
  });
  // Only the pillars are blurred. The lights are added afterwards and stay sharp, which makes them
  // stand out from the haze.
  return {
    width: 640,
    height: 160,
    detail: 0.8,
    content:
      `<defs>${gradient('deep', deep)}</defs>` +
      box(0, 0, 640, 160, 'url(#deep)') +
      blurred('b', 2, pillars.join('')) +
      lights.join(''),
  };
}

/** A banner of the house: a leaf, upright, unamused. */
function drawBanner(): Drawing {
  // The veins of the leaf are stroked in this colour as well, as if the cloth showed through the
  // emblem.
  const cloth = mix(PURPLE, '#68748c', 0.5);
  return {
    width: 100,
    height: 240,
    content:
      box(0, 0, 100, 8, '#a58a5c', { radius: 4 }) +
      filled('M8 8L92 8L92 196L50 232L8 196Z', cloth) +
      filled('M8 8L30 8L28 214L8 196Z', shadowOf(cloth, 0.28)) +
      filled('M14 12L86 12L86 16L14 16ZM14 186L50 217L86 186L86 192L50 224L14 192Z', '#d9bf8a', 0.8) +
      filled('M50 56C82 80 80 124 50 148C20 124 18 80 50 56Z', '#e6d9b4') +
      filled('M50 56C18 80 20 124 50 148C42 124 42 84 50 56Z', '#b5a78c') +
      stroked('M50 62L50 168M50 92L66 80M50 112L68 100M50 92L34 80M50 112L32 100', cloth, 3),
  };
}

/** Candles whose flames are small green lamps. */
function drawCandles(): Drawing {
  const iron = '#4c556c';
  // Its origin is the top of the wax: the flame rises to -26, the wax hangs down to 34. The halo
  // refers to the gradient "flame", which the drawing below defines once for all three.
  const candle =
    box(-6, 0, 12, 34, '#e9dcc0', { radius: 3 }) +
    box(-6, 0, 4, 34, '#a99a90', { radius: 2 }) +
    ellipse(0, -12, 26, 28, 'url(#flame)') +
    filled('M0 -26C10 -14 7 -2 0 -2C-7 -2 -10 -14 0 -26Z', '#c9ff86');
  // The outer candles are placed at 58 and end at 92, exactly where the arms of the stand end.
  // Moving the arms means moving the candles by the same amount.
  return {
    width: 140,
    height: 340,
    content:
      `<defs>${glow('flame', [
        [0, '#b9ff7a', 0.8],
        [0.4, '#a6f25e', 0.32],
        [1, '#a6f25e', 0],
      ])}</defs>` +
      stroked('M70 80L70 324M70 324L36 334M70 324L104 334M24 92C24 120 116 120 116 92', iron, 7) +
      stroked('M72 84L72 320', '#77829a', 2) +
      placed(24, 58, candle) +
      placed(70, 44, candle) +
      placed(116, 58, candle),
  };
}

/** Heavy cloth that hangs from the canopy and is tied back. */
function drawDrape(colour: string): string {
  // Hangs from 0,0 at its upper left, narrows towards the tie at about 165 and widens again below.
  // It is drawn for the left side; the throne mirrors it for the right.
  const cloth = `M0 0C20 -6 44 -6 62 2C66 60 50 120 30 168C26 190 40 230 36 262L-6 262
    C-14 220 2 190 2 166C-8 110 -6 50 0 0Z`;
  return (
    furniture(cloth, colour, 2.2) +
    filled(
      `M0 0C8 -3 14 -4 22 -4C18 60 20 120 12 168C8 200 12 230 8 262L-6 262C-14 220 2 190 2 166
      C-8 110 -6 50 0 0Z`,
      shadowOf(colour, 0.4),
    ) +
    stroked('M40 0C42 60 36 110 24 160M28 176C24 206 26 232 24 258', shadowOf(colour, 0.4), 2.6) +
    furniture('M-4 158L36 158L34 172L-2 172Z', '#b98a3e', 1.8)
  );
}

/** Its roots reach out of its box of 400 x 520. */
export const THRONE = { x: -30, y: -30, width: 460, height: 590 };

/** The throne: nobody built it. It leans over whoever sits there. */
function drawThrone(): Drawing {
  const dark: Stops = [
    [0, '#2c2740'],
    [1, '#54465c'],
  ];
  // Drapes and valance share this colour, so that they read as one piece of cloth.
  const cloth = '#64466a';
  // The lower edge is a row of hanging scallops. The shaded copy of its left part further down
  // repeats the first points, so a change here has to be made there too.
  const valance = `M44 150C60 96 120 74 200 70C280 74 340 96 356 150
    C344 176 326 176 316 154C306 184 282 184 274 158C264 190 238 190 230 162
    C222 194 180 194 170 162C162 190 136 190 126 158C118 184 94 184 84 154C74 176 56 176 44 150Z`;
  // Each curve starts low, where the canopy will cover it, and ends in a tip, as they thin from 13
  // to 3.5. The middle one rises to y -18, above the 400 by 520 box, and is a reason for the
  // larger frame.
  const antlers: [Point, Point, Point, Point][] = [
    [
      [120, 110],
      [90, 80],
      [70, 60],
      [40, 22],
    ],
    [
      [280, 110],
      [310, 80],
      [330, 60],
      [360, 22],
    ],
    [
      [166, 90],
      [150, 60],
      [150, 30],
      [128, 2],
    ],
    [
      [234, 90],
      [250, 60],
      [250, 30],
      [272, 2],
    ],
    [
      [200, 90],
      [196, 50],
      [206, 20],
      [200, -18],
    ],
  ];
  // Painted from the back: antlers, dark niche, inner roots, outer roots, cloth, seat, and last
  // the roots that serve as armrests, which have to cross in front of the seat. Left and right
  // mirror each other around x 200.
  const content =
    placed(200, 512, contactShadow(190)) +
    antlers.map((curve) => drawRoot(curve, 13, 3.5)).join('') +
    filled('M70 500L62 190C70 130 130 90 200 84C270 90 330 130 338 190L330 500Z', 'url(#niche)') +
    drawRoot(
      [
        [96, 510],
        [60, 400],
        [100, 240],
        [120, 110],
      ],
      22,
      12,
      '#6d4f52',
    ) +
    drawRoot(
      [
        [304, 510],
        [340, 400],
        [300, 240],
        [280, 110],
      ],
      22,
      12,
      '#6d4f52',
    ) +
    drawRoot(
      [
        [40, 516],
        [0, 380],
        [30, 220],
        [92, 112],
      ],
      28,
      14,
    ) +
    drawRoot(
      [
        [360, 516],
        [400, 380],
        [370, 220],
        [308, 112],
      ],
      28,
      14,
    ) +
    placed(56, 150, drawDrape(cloth)) +
    placed(344, 150, drawDrape(cloth), { mirror: true }) +
    furniture(valance, cloth, 2.2) +
    filled(
      `M44 150C60 96 120 74 200 70C140 84 108 110 104 172C96 180 90 172 84 154
      C74 176 56 176 44 150Z`,
      shadowOf(cloth, 0.4),
    ) +
    stroked('M64 126C110 96 160 90 200 90C240 90 290 96 336 126', '#b98a3e', 4) +
    furniture('M92 384L308 384L318 430L82 430Z', '#9a4f5c', 2.2) +
    filled('M92 384L160 384L156 430L82 430Z', '#6a3048') +
    furniture('M78 428L322 428L330 508L70 508Z', '#6d4f52', 2.2) +
    filled('M78 428L140 428L138 508L70 508Z', shadowOf('#6d4f52', 0.4)) +
    drawRoot(
      [
        [60, 514],
        [40, 430],
        [50, 360],
        [112, 350],
      ],
      20,
      14,
    ) +
    drawRoot(
      [
        [340, 514],
        [360, 430],
        [350, 360],
        [288, 350],
      ],
      20,
      14,
    ) +
    placed(42, 24, drawLeaf(26, 8, -50, '#a5623c')) +
    placed(358, 24, drawLeaf(28, 8, 46, '#b97a3f')) +
    placed(272, 4, drawLeaf(22, 7, 30, '#8f7a3f'));
  // The content is moved by 30, 30 to bring the parts with negative coordinates into the frame:
  // the tip at y -18 lands on 12. Whoever places the sprite has to add THRONE.x and THRONE.y
  // again, or the throne stands 30 too far right and down.
  return {
    ...THRONE,
    content: `<defs>${gradient('niche', dark)}</defs>${placed(-THRONE.x, -THRONE.y, content)}`,
  };
}

/** Asleep on its feet, head on the neighbour's shoulder. */
function drawSleeper(
  x: number,
  y: number,
  lean: number,
  scale: number,
  nightcap: boolean,
  far: number,
): string {
  // The further away, the more the bone fades into blue-grey: 0.55 for the back row, 0.2 for the
  // front one.
  const bone = mix(BONE, '#56607a', far);
  const state = { jaw: 0, rage: 0, look: { x: 0, y: 0 } };
  const head = drawSkull(state, { line: 2.4, asleep: true });
  const cap =
    inked(
      `M-34 -18C-36 -48 -6 -60 20 -50C50 -44 74 -28 70 4C60 -14 48 -20 36 -20
      C14 -30 -10 -28 -34 -18Z`,
      '#d98a9a',
      2.6,
    ) +
    stroked('M-16 -50L-8 -28M10 -54L14 -28M38 -42L36 -22', '#fff4d8', 5) +
    circle(70, 8, 9, '#fff4d8', LINE, 2.4);
  // The ribs are dark gaps 16 apart, and the shade over the left side is translucent, so that they
  // still show through it.
  const body =
    inked('M-34 60C-36 44 -20 34 2 34C24 34 38 44 38 60L36 150L-30 150Z', bone, 2.4) +
    [62, 78, 94, 110].map((rib) => stroked(`M-26 ${rib}Q4 ${rib + 10} 30 ${rib}`, '#2c3650', 6)).join('') +
    filled('M-34 60C-36 44 -20 34 -8 34C-20 60 -18 110 -14 150L-30 150Z', '#2c3650', 0.35);
  // The lean turns the head, with the cap on it, around the origin and leaves the body upright.
  // The scale comes outside of this and shrinks everything together, line widths included.
  return placed(x, y, body + placed(0, 0, head + (nightcap ? cap : ''), { turn: lean }), { scale });
}

/** An iron gate; behind it rows of soldiers who have waited for an order since the last king but two. */
function drawGate(nightcap: boolean): Drawing {
  // Used twice, to clip what is behind the gate and to draw the edge of the opening, so the two
  // cannot drift apart.
  const opening = 'M16 372L16 120C18 62 54 28 90 10C126 28 162 62 164 120L164 372Z';
  const iron = '#59647c';
  const haze: Stops = [
    [0, '#26304a'],
    [1, '#6d7a90'],
  ];
  // Four small figures, half size and higher up, lean -8 and 12 in turn. They come without a
  // nightcap in either version of the gate.
  const back = [30, 78, 126, 168]
    .map((x, i) => drawSleeper(x, 168, i % 2 ? 12 : -8, 0.5, false, 0.55))
    .join('');
  // Three larger ones stand lower and nearer, with a lean for each by position. Only the middle
  // one can wear the nightcap, so that the two gates differ in a single head.
  const row = [44, 96, 148]
    .map((x, i) => drawSleeper(x, 236, [14, -12, 18][i], 0.66, nightcap && i === 1, 0.2))
    .join('');
  // The tops follow the arch: 14 in the middle, 28 beside it, 62 at the sides. A bar at a new
  // position would start at 62 unless it gets a case of its own.
  const bars = [34, 62, 90, 118, 146].map(
    (x) => `M${x} ${x === 90 ? 14 : x === 62 || x === 118 ? 28 : 62}L${x} 370`,
  );
  const path = `${bars.join('')}M18 124L162 124M18 330L162 330`;
  // The translucent box between the rows dims the back one from y 150 down and leaves the front
  // one clear, which gives depth.
  const inside =
    box(0, 0, 180, 380, 'url(#haze)') + back + box(0, 150, 180, 230, '#34405c', { opacity: 0.34 }) + row;
  // The soldiers are cut to the opening, while the bars are painted over them unclipped, in three
  // strokes from wide and dark to a thin shine. The lock comes last, on the middle bar.
  return {
    width: 180,
    height: 386,
    content:
      `<defs>${gradient('haze', haze)}</defs><clipPath id="o"><path d="${opening}"/></clipPath>` +
      filled('M0 380L0 116C4 50 46 16 90 -6C134 16 176 50 180 116L180 380Z', CARVED) +
      `<g clip-path="url(#o)">${inside}</g>` +
      stroked(path, '#232c3e', 11) +
      stroked(path, iron, 6) +
      stroked(path, lightOf(iron, 0.4), 1.6) +
      stroked(opening, '#3a445c', 3) +
      box(76, 300, 28, 36, '#9a6448', { radius: 4, line: '#3a2430', width: 2.5 }) +
      circle(90, 316, 4.5, '#2b2430'),
  };
}

/** A suit of armour. Ivy looks out of its visor, and has been doing so for longer than is polite. */
function drawArmour(): Drawing {
  const steel = '#a3b0c2';
  const dark = shadowOf(steel, 0.38);
  // Drawn at its final height but from x 0, so placing it needs only a sideways shift, to 44 and
  // to 74.
  const leg =
    furniture('M0 212L24 212L21 306L30 318L-2 318L2 306Z', steel, 2) +
    filled('M0 212L9 212L9 306L8 318L-2 318L2 306Z', dark) +
    furniture('M-3 254L27 254L24 272L0 272Z', lightOf(steel, 0.3), 1.8);
  // Centred on x 0. One arm is placed before the breastplate and lies behind it, the other after
  // it and lies in front, which turns the figure slightly.
  const arm =
    furniture('M-12 92C-14 76 14 76 12 92L10 186L-9 186Z', steel, 2) +
    filled('M-12 92C-12 84 -6 80 -2 80L-2 186L-9 186Z', dark) +
    circle(0, 194, 10, steel, outlineOf(steel), 2);
  // The ivy starts inside the dark visor slot, so it has to come after the helmet. The two eyes
  // follow the leaves, one of which sits at the very same point, 62, 44, and would cover the left
  // eye.
  return {
    width: 140,
    height: 340,
    content:
      placed(70, 332, contactShadow(56)) +
      linedBox(22, 316, 96, 16, '#7a5448', 3) +
      placed(44, 0, leg) +
      placed(74, 0, leg) +
      placed(25, 0, arm) +
      furniture('M34 84C46 72 94 72 106 84L100 166C92 176 48 176 40 166Z', steel, 2) +
      filled('M34 84C40 78 50 75 58 75C50 110 54 150 62 174C52 173 44 171 40 166Z', dark) +
      stroked('M84 84C92 104 92 130 86 150', lightOf(steel, 0.6), 4) +
      furniture('M38 164L102 164L108 214L72 204L32 214Z', steel, 2) +
      filled('M38 164L56 164L54 208L32 214Z', dark) +
      placed(115, 0, arm) +
      furniture('M42 36C42 8 98 8 98 36L96 66C86 76 54 76 44 66Z', steel, 2) +
      filled('M42 36C42 20 54 14 64 14C52 30 54 56 60 73C52 72 47 69 44 66Z', dark) +
      box(50, 36, 44, 15, '#232a3a', { radius: 4 }) +
      stroked('M70 44C84 48 92 60 88 84C86 98 96 104 92 120', '#2b3a2c', 7) +
      stroked('M70 44C84 48 92 60 88 84C86 98 96 104 92 120', '#5f9c4a', 3.6) +
      [
        [62, 44, -50],
        [80, 46, 30],
        [90, 70, 80],
        [88, 92, -70],
        [93, 118, 150],
      ]
        .map(([x, y, turn]) => placed(x, y, drawLeaf(22, 9, turn, '#6fae4a')))
        .join('') +
      circle(62, 44, 2.2, '#d9ff9a') +
      circle(76, 43, 2.2, '#d9ff9a') +
      inked('M68 14C64 0 84 0 106 8C96 9 84 10 79 14Z', '#b5485c', 2),
  };
}

/** Slanting cream light with dust in it. */
function drawBeam(): Drawing {
  // The opacity climbs from 0 to 0.7 at about a fifth of the way and falls back to 0, so neither
  // end of the beam shows an edge.
  const fall: Stops = [
    [0, '#fff0c4', 0],
    [0.22, '#fff0c4', 0.7],
    [1, '#fff0c4', 0],
  ];
  // The beam slants to the left and widens from 140 at the top to 210 at the bottom. The blur
  // softens its long sides, which the gradient does not fade.
  return {
    width: 460,
    height: 480,
    detail: 0.5,
    content:
      `<defs>${gradient('fall', fall)}</defs>` +
      blurred('b', 8, filled('M300 0L440 0L230 470L20 470Z', 'url(#fall)')),
  };
}

/** The outline of somebody who has not moved for a long time. */
export const SITTING_KING =
  filled(
    `M96 500C92 470 98 448 116 438C108 400 110 336 136 304C150 286 166 278 172 268L166 220L154 186L176 200L186 176L202 198
    L218 174L228 200L250 184L240 222L232 268C240 280 256 286 268 304C294 336 296 400 288 438C306 448 312 470 308 500
    C280 508 250 506 236 500L232 470L172 470L168 500C150 508 120 508 96 500Z`,
    '#2a2440',
  ) +
  filled(
    'M166 220L154 186L176 200L186 176L202 198L218 174L228 200L250 184L240 222C216 214 190 214 166 220Z',
    '#7a5a3a',
  ) +
  stroked('M136 300C166 286 240 286 268 302M128 352C160 342 244 342 274 352', '#4a3a52', 5);

/** Round shield, and behind it a sword that is longer than it should be. In dust, its outline stays. */
export const drawDisplay = (hasSword: boolean): string => {
  const steel = '#a3b0c2';
  // Also used for the veins of the emblem, so that the leaf seems cut down to the painted shield.
  const purple = mix(PURPLE, '#68748c', 0.2);
  const pillar =
    placed(110, 352, contactShadow(82)) +
    linedBox(44, 326, 132, 26, '#66718a', 4) +
    linedBox(60, 226, 100, 102, CARVED, 4) +
    box(62, 228, 24, 98, shadowOf(CARVED, 0.3)) +
    stroked('M100 240L100 316M124 240L124 316M144 240L144 316', shadowOf(CARVED, 0.24), 4) +
    linedBox(46, 208, 128, 22, '#8a94a8', 4);
  // The outline below repeats this position, turn and scale. They have to stay equal, or the trace
  // would not lie where the sword hung.
  const sword = placed(24, 16, SWORD, { turn: -48, scale: 1.62 });
  const outline = placed(
    24,
    16,
    filled(
      'M-8 16L8 16L7 112L0 130L-7 112ZM-23 10L23 10L21 18L-21 18ZM-5 -24L5 -24L5 10L-5 10Z',
      '#dfe6ee',
      0.42,
    ),
    {
      turn: -48,
      scale: 1.62,
    },
  );
  // The shield is painted over the sword or its outline, so only what reaches beyond its radius of
  // 62 is seen. The six rivets sit 60 degrees apart at radius 55.5, halfway between the rim and
  // the inner disc of 49; the first is at 167.5, 124.
  return (
    filled('M20 214L20 90C24 30 74 -4 110 -4C146 -4 196 30 200 90L200 214Z', '#4f5b76', 0.55) +
    pillar +
    (hasSword ? sword : outline) +
    circle(112, 124, 62, steel, outlineOf(steel), 3) +
    filled('M66 84C40 130 66 186 112 186C84 170 74 120 88 68C78 72 71 77 66 84Z', shadowOf(steel, 0.36)) +
    circle(112, 124, 49, purple, shadowOf(purple, 0.5), 2.4) +
    filled('M112 86C140 106 138 142 112 162C86 142 84 106 112 86Z', '#e6d9b4') +
    filled('M112 86C86 106 84 142 112 162C104 142 104 108 112 86Z', '#b5a78c') +
    stroked('M112 92L112 172M112 118L126 108M112 134L127 124M112 118L98 108M112 134L97 124', purple, 3) +
    stroked('M150 88C164 106 168 130 160 152', '#f4f8fb', 4, 0.8) +
    [0, 60, 120, 180, 240, 300]
      .map((angle) =>
        circle(
          112 + 55.5 * Math.cos((angle * Math.PI) / 180),
          124 + 55.5 * Math.sin((angle * Math.PI) / 180),
          3,
          '#d9a94e',
          LINE,
          1.4,
        ),
      )
      .join('')
  );
};

/**
 * The gate is drawn twice, since a drawing is fixed once made and the nightcap needs its own. The
 * pointed frame arrives as bare markup and gets its size here, shifted by 10, 12 inside a box of
 * 220 by 400.
 */
export const THRONE_THINGS = {
  lancet: drawLancet(),
  farHall: drawFarHall(),
  banner: drawBanner(),
  candles: drawCandles(),
  throne: drawThrone(),
  gate: drawGate(false),
  gateNightcap: drawGate(true),
  armour: drawArmour(),
  beam: drawBeam(),
  studdedLeaf: drawStuddedLeaf(),
  stairsDown: drawStairsDown(),
  pointedFrame: { width: 220, height: 400, content: placed(10, 12, pointedFrame()) },
} satisfies Record<string, Drawing>;
