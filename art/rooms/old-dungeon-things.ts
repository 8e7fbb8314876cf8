// The old dungeon. Somebody has moved in and made himself comfortable.
import { LINE, lightOf, mix, outlineOf, shadowOf } from '../core/colour.ts';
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
  linedBox,
  placed,
  type Stops,
  stroked,
} from '../core/drawing.ts';
import { cosine, lerp, type Point, randomFrom, sine } from '../core/geometry.ts';
import { bezier, ribbon } from '../core/paths.ts';
import { cycle, type Frame, type Picture, type Piece } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';
import { drawLeaf } from './foliage.ts';

/**
 * The limbs and the root ladder share this tone, and their outlines, shades and lights are derived
 * from it. Changing it recolours both together.
 */
const BARK = '#8a644e';

/** Stone around a barred window whose opening is 200 x 130; it lies over a hole in the wall. */
export function drawBarredFrame(): Drawing {
  // Two closed outlines in one path: the outer is 240 x 170, the inner starts at 20,20 and
  // measures 200 x 130. With the even-odd rule the inner one stays empty whichever way it is
  // drawn, so the wall's hole shows through. The bars run from y 18 to 152, two units past the
  // opening at both ends, so no gap appears above or below them.
  const frame = 'M0 0L240 0L240 170L0 170ZM20 20L20 150L220 150L220 20Z';
  return {
    width: 240,
    height: 186,
    detail: 1,
    content:
      `<path d="${frame}" fill="#66718a" fill-rule="evenodd"/>` +
      stroked('M20 150L20 20L220 20L220 150', '#8d99b0', 4) +
      [52, 86, 120, 154, 188]
        .map((x) => box(x - 4, 18, 8, 134, '#3f4a62') + box(x + 1, 18, 2, 134, '#8d99b0'))
        .join('') +
      box(-8, 150, 256, 14, '#8d99b0', { radius: 2 }) +
      box(-8, 164, 256, 5, '#232c3e', { opacity: 0.4 }),
  };
}

/** A cave that glows as if something in it were digesting. 630 wide; its ends meet. */
export function drawCave(): Drawing {
  // The gradient is defined under the id deep and fetched as url(#deep) in the same content;
  // rename both or neither.
  const deep: Stops = [
    [0, '#16263a'],
    [0.6, '#2f5f5a'],
    [1, '#5f9a6a'],
  ];
  // Nine teeth 70 apart fill exactly 630. The first centre is 35 and the last 595, so across the
  // seam the distance is 70 again, and no tooth crosses an end. The remainder varies the length
  // without chance: 50, 87, 64, 101 and so on up to 106. The lower tip sits at 250 - 0.7 * long,
  // which for 106 is about 176, so a pair never touches.
  const teeth = Array.from({ length: 9 }, (_, i) => {
    const [x, long] = [i * 70 + 35, 50 + ((i * 37) % 60)];
    return (
      filled(`M${x - 28} 0L${x + 28} 0L${x + 4} ${long}Z`, '#1c3448') +
      filled(`M${x - 22} 260L${x + 30} 260L${x + 6} ${250 - long * 0.7}Z`, '#234a4c')
    );
  });
  return {
    width: 630,
    height: 260,
    detail: 0.5,
    content: `<defs>${gradient('deep', deep)}</defs>${box(0, 0, 630, 260, 'url(#deep)')}${ellipse(315, 200, 230, 60, '#9fe07a', 0.24)}${blurred('b', 2.4, teeth.join(''))}`,
  };
}

/** An iron maiden. There are brooms in it. */
export const drawBroomCupboard = (): Drawing => {
  const iron = '#76839b';
  // Here x is the left edge of a handle 6 wide, and the head flares evenly around its middle at x
  // + 3. A broom reaches 190 below its top.
  const broom = (x: number, top: number, colour: string) =>
    box(x, top, 6, 150, '#b58a5a') +
    filled(
      `M${x - 10} ${top + 150}L${x + 16} ${top + 150}L${x + 20} ${top + 190}L${x - 14} ${top + 190}Z`,
      colour,
    );
  // Painted from back to front: floor shadow, dark inside, brooms, then the open door with its
  // inner panel, and the spikes on that panel pointing left towards the brooms. The head comes
  // near the end to cover the upper edge of the body, and the face must follow the head.
  return {
    width: 220,
    height: 320,
    detail: 1,
    content:
      ellipse(110, 312, 96, 8, '#0d1830', 0.22) +
      filled('M50 310L44 110C46 60 74 40 78 22C84 4 126 4 132 22C136 40 164 60 166 110L160 310Z', '#3a465e') +
      broom(70, 96, '#c9a05a') +
      broom(98, 82, '#a8564a') +
      broom(126, 100, '#7fa97a') +
      filled('M112 310L112 8C126 6 134 14 136 26C142 44 168 62 170 110L164 310Z', iron, 0) +
      filled('M160 310L166 110C165 78 150 62 142 48L196 70C214 84 216 110 214 130L206 318Z', iron) +
      filled('M160 310L166 110C165 84 155 70 147 58L162 64C178 90 178 130 176 312Z', '#5a6780') +
      [110, 160, 210, 260].map((y) => filled(`M176 ${y}L158 ${y + 5}L176 ${y + 10}Z`, '#c3ced6')).join('') +
      filled('M78 22C84 4 126 4 132 22C134 34 126 44 105 44C84 44 76 34 78 22Z', iron) +
      ellipse(97, 25, 3.6, 4.6, '#33405a') +
      ellipse(114, 25, 3.6, 4.6, '#33405a') +
      stroked('M98 35Q105 39 112 35', '#33405a', 2.6),
  };
};

/** A rack. Towels dry on it much better than prisoners ever did. */
export const drawTowelRack = (): Drawing => {
  const wood = '#8f7263';
  // A darker strip 14 wide makes the fold, and the pale stripe keeps 22 above the lower end
  // whatever the length: for 82 the towel ends at 140 and the stripe starts at 118.
  const towel = (x: number, colour: string, length: number) =>
    box(x, 58, 62, length, colour, { radius: 3 }) +
    box(x, 58, 14, length, shadowOf(colour, 0.24), { radius: 3 }) +
    box(x, 58 + length - 22, 62, 5, '#f4ead0', { opacity: 0.8 });
  // Towels start at y 58, inside the top bar that spans 52 to 66, and are painted after it so that
  // they seem to hang over it. The wheel is centred on the left post, whose middle is 20 + 11 =
  // 31, and its spokes end at 30 from the centre, just where the 8 wide rim ends.
  return {
    width: 340,
    height: 220,
    detail: 1,
    content:
      ellipse(170, 210, 160, 8, '#0d1830', 0.22) +
      [20, 296].map((x) => box(x, 34, 22, 176, wood) + box(x, 34, 8, 176, shadowOf(wood, 0.3))).join('') +
      box(8, 52, 324, 14, lightOf(wood, 0.16)) +
      box(20, 150, 300, 12, shadowOf(wood, 0.16)) +
      towel(62, '#c9a0a8', 82) +
      towel(138, '#a9c3cf', 104) +
      towel(214, '#d9cfa0', 74) +
      `<circle cx="31" cy="34" r="26" fill="none" stroke="#6f7a90" stroke-width="8"/>` +
      stroked('M31 4L31 64M1 34L61 34', '#6f7a90', 6),
  };
};

/** Chains on the wall; a mug hangs from one of them. */
export const drawWallChains = (): Drawing => {
  // The links are an illusion: a light dashed line over a wider dark one on the same path, so the
  // dark shows in the gaps and along both sides.
  const chain = (path: string) =>
    `${stroked(path, '#4a566e', 8)}<path d="${path}" fill="none" stroke="#9aa6b8" stroke-width="3.4" stroke-dasharray="8 8"/>`;
  // The two rings are placed by hand to overlap their chain ends: the left chain stops at 150 and
  // the ring's outer edge begins at 166 - 14 - 3.5 = 148.5. Lengthen a chain and its ring must
  // move as well.
  return {
    width: 180,
    height: 220,
    detail: 1,
    content:
      [30, 90, 150].map((x) => circle(x, 10, 9, '#66718a')).join('') +
      chain('M30 12L30 150') +
      chain('M90 12L90 110') +
      chain('M150 12L150 136') +
      `<circle cx="30" cy="166" r="14" fill="none" stroke="#76839b" stroke-width="7"/>` +
      `<circle cx="150" cy="152" r="14" fill="none" stroke="#76839b" stroke-width="7"/>` +
      filled('M76 122L104 122L102 156L78 156Z', '#c9785a') +
      stroked('M104 130C116 130 116 148 103 148', '#c9785a', 5),
  };
};

/** Daylight: a hole in the ceiling with grass around it, 260 wide; its opening runs from 30 to 230. */
export function drawCeilingHole(): Drawing {
  // A fixed seed keeps the blades the same each time the hole is drawn.
  const random = randomFrom(8);
  // Blades run from left to right along the lower rim: 100 degrees gives x of about 28, 180 gives
  // 130 and 260 gives about 232. They crowd towards the sides, because the sine changes slowly
  // there. The height falls off from 58 in the middle to about 23 at the ends, following the curve
  // of the hole.
  const grass = Array.from({ length: 26 }, (_, i) => {
    const angle = lerp(100, 260, i / 25);
    const x = 130 + 104 * Math.sin((angle * Math.PI) / 180) * -1;
    return placed(
      x,
      58 - Math.abs(x - 130) * 0.34,
      drawLeaf(26 + random() * 20, 6, 180 + (x - 130) * 0.3, i % 2 ? '#7fbc55' : '#5f9c4a', { lined: false }),
    );
  });
  return {
    width: 260,
    height: 120,
    detail: 1,
    content:
      filled('M8 -10C10 40 60 72 130 72C200 72 250 40 252 -10Z', '#7a8296') +
      filled('M30 -10C34 34 74 60 130 60C186 60 226 34 230 -10Z', '#e3f4ea') +
      filled('M60 -10C66 24 92 44 130 44C168 44 194 24 200 -10Z', '#ffffff', 0.8) +
      grass.join(''),
  };
}

/** The foot of the stairs up to the throne, 200 x 380. */
export const drawStairsFoot = (): string => {
  // The arch clips the inside, and the stone frame further down repeats the same curve backwards
  // as its inner edge. Change one and the other must follow, or a gap opens between steps and
  // stone.
  const arch = 'M20 380L20 110C24 44 64 16 100 16C136 16 176 44 180 110L180 380Z';
  // Steps climb 24 at a time and narrow by 4 on each side: the first is 160 wide, the tenth 88.
  // Each box is 26 high, so it overlaps the one below by 2 and leaves no crack. Tones move towards
  // the dark violet with height; dividing by 11 stops them short of reaching it.
  const steps = Array.from({ length: 10 }, (_, i) => {
    const [y, inset] = [364 - i * 24, i * 4];
    const tone = mix('#a9a59c', '#4a4460', i / 11);
    return (
      box(20 + inset, y - 8, 160 - inset * 2, 26, shadowOf(tone, 0.3)) +
      box(20 + inset, y - 8, 160 - inset * 2, 9, lightOf(tone, 0.2))
    );
  });
  const stone = '#7d879b';
  return (
    `<clipPath id="a"><path d="${arch}"/></clipPath><g clip-path="url(#a)">${box(20, 0, 160, 380, '#3a3250')}${ellipse(100, 90, 60, 70, '#ffd9a0', 0.4)}` +
    `${steps.join('')}</g>` +
    `<path d="M0 380L0 106C6 28 56 -4 100 -4C144 -4 194 28 200 106L200 380L180 380L180 110C176 44 136 16 100 16C64 16 24 44 20 110L20 380Z" ` +
    `fill="${stone}" stroke="${outlineOf(stone)}" stroke-width="2.5"/>` +
    stroked(
      'M10 160L20 160M10 230L20 230M10 300L20 300M180 160L190 160M180 230L190 230M180 300L190 300M58 10L64 26M142 10L136 26M100 -2L100 14',
      outlineOf(stone),
      2.4,
    )
  );
};

/** `up` 0 sunk, 1 raised. Each spike stands in its own slot. */
function drawSpikes(width: number, up: number): string {
  // Spikes stand about 28 apart, then the spacing is stretched to leave 8 free at both ends. A
  // width of 200 gives 7 spikes, 26.3 apart, the first at 21.1 and the last at 178.9. Slots and
  // spikes use the same formula and must keep doing so.
  const count = Math.round(width / 28);
  const step = (width - 16) / count;
  const steel = '#b5c0ce';
  const slots = Array.from({ length: count }, (_, i) =>
    ellipse(8 + step * (i + 0.5), 120, step * 0.42, 5, '#141c2e'),
  );
  // Sunk spikes still stand 9 high and are narrowed to 4 on each side. Raised, they alternate
  // between 108 and 94. The red tip starts at 0.76 of the height, where a triangle has 0.24 of its
  // width left, so its corners lie on the edges. It needs more than 0.5, so of the poses used
  // below just the fully raised one has it.
  const spikes = Array.from({ length: count }, (_, i) => {
    const x = 8 + step * (i + 0.5);
    const height = lerp(9, 108 - (i % 2) * 14, up);
    const half = up < 0.2 ? 4 : step * 0.34;
    return (
      inked(`M${x - half} 120L${x} ${120 - height}L${x + half} 120Z`, steel, 2.4) +
      filled(`M${x - half} 120L${x} ${120 - height}L${x - half * 0.1} 120Z`, shadowOf(steel, 0.42)) +
      (up > 0.5
        ? filled(
            `M${x - half * 0.24} ${120 - height * 0.76}L${x} ${120 - height}L${x + half * 0.24} ${120 - height * 0.76}Z`,
            '#ff7a5a',
          )
        : '')
    );
  });
  // The front lip is painted after slots and spikes and covers the lower rim of the slots, which
  // sets them into the plate. Rounding the stripe count down keeps the last stripe within the
  // width: 130 gives 6, ending at 120.
  return (
    ellipse(width / 2, 124, width / 2, 7, '#0d1830', 0.3) +
    furniture(`M4 114L${width - 4} 114L${width} 128L0 128Z`, '#5d6a82', 2.2) +
    slots.join('') +
    spikes.join('') +
    box(2, 122, width - 4, 5, '#7d8aa0') +
    Array.from({ length: Math.floor(width / 20) }, (_, i) =>
      filled(`M${6 + i * 20} 127L${12 + i * 20} 122L${20 + i * 20} 122L${14 + i * 20} 127Z`, '#ff8a5a', 0.85),
    ).join('')
  );
}

/**
 * State 0 sinks and state 1 raises. Both begin part of the way, since the pose they leave is the
 * one the other state ends on.
 */
export const spikesOf = (width: number): Picture => ({
  size: [width, 130],
  animations: {
    0: { frames: [0.5, 0].map((up) => drawSpikes(width, up)), seconds: 0.1, once: true },
    1: { frames: [0.4, 1].map((up) => drawSpikes(width, up)), seconds: 0.1, once: true },
  },
  margin: 6,
});

const PLANK = '#8f7058';
/**
 * Built once and drawn in the coordinates of the shut trapdoor, where it is moved by the same
 * amount as the odd planks.
 */
const MAT =
  inked('M62 22L138 22L146 38L54 38Z', '#b9603f', 2.2) +
  stroked('M66 26L134 26M60 34L140 34', '#f0c88a', 2) +
  stroked('M84 30L116 30', '#f0c88a', 3.4);

/** Flat, seen a little from above. `shake` moves the planks. */
function drawShutTrapdoor(shake: number): string {
  // Neighbouring planks move in opposite directions, so the lid rattles instead of sliding as one
  // piece.
  const planks = [0, 1, 2, 3, 4].map((i) => {
    const [x, y] = [6 + i * 38, 10 + (i % 2 ? shake : -shake)];
    return furniture(
      `M${x + 4} ${y}L${x + 38} ${y}L${x + 36} ${y + 36}L${x} ${y + 36}Z`,
      i % 2 ? PLANK : shadowOf(PLANK, 0.14),
      2.2,
    );
  });
  // The added 20 keeps the left side of the remainder positive, since a negative one would stay
  // negative in JavaScript. With shake at -1.6 the first grain gets 10.4, so the fall stays
  // between 4 and 16.
  const dust = [30, 78, 126, 168].map((x, i) => {
    const fall = 4 + ((i * 5 + shake * 6 + 20) % 12);
    return circle(x, 48 + fall * 0.5, 2.2, '#d9c9a8') + circle(x + 6, 46 + fall * 0.8, 1.4, '#d9c9a8');
  });
  return (
    filled('M0 4L200 4L196 54L4 54Z', '#3a3444') +
    planks.join('') +
    stroked('M12 16L30 18M88 40L104 38M164 18L180 20', shadowOf(PLANK, 0.5), 2.2) +
    placed(0, shake, MAT) +
    dust.join('')
  );
}

/**
 * A share of 0 would be nearly flat and 1 hangs down: the free edge draws in from 92 to 12 while
 * its lower corner drops from 40 to 78. Both flaps share one drawing; the right one is mirrored at
 * 198, as far from its end as the left one is at 2.
 */
function drawOpenTrapdoor(share: number): string {
  const flap = (mirror: boolean) =>
    placed(
      mirror ? 198 : 2,
      6,
      furniture(
        `M0 0L${lerp(92, 12, share)} ${lerp(4, 34, share)}L${lerp(90, 10, share)} ${lerp(40, 78, share)}L2 44Z`,
        PLANK,
        2.2,
      ) + stroked(`M2 22L${lerp(90, 11, share)} ${lerp(22, 56, share)}`, shadowOf(PLANK, 0.5), 2.4),
      { mirror },
    );
  return (
    furniture('M0 4L200 4L196 54L4 54Z', '#3a3444', 2) +
    filled('M8 8L192 8L188 52L12 52Z', '#0c1220') +
    filled('M8 8L192 8L190 18L10 18Z', '#4a4658') +
    flap(false) +
    flap(true)
  );
}

/**
 * The open frames start at 0.3 because state 0 already shows the lid shut. As map also passes an
 * index, a second parameter on drawOpenTrapdoor would receive it. The flaps hang to 6 + 78 = 84,
 * 24 below the size, which the margin of 30 has to hold.
 */
export const TRAPDOOR: Picture = {
  size: [200, 60],
  animations: {
    0: cycle(4, 0.3, (phase) => drawShutTrapdoor(1.6 * sine(phase))),
    1: { frames: [0.3, 0.7, 1].map(drawOpenTrapdoor), seconds: 0.2, once: true },
  },
  margin: 30,
};

/** Old spikes in the ceiling, 400 x 70. They have found a purpose. */
export function drawSockLine(): string {
  // The given x is the left edge of the leg; length moves the whole foot down, while the hem stays
  // at 22 and the stripe at 28.
  const sock = (x: number, colour: string, length: number) =>
    inked(
      `M${x} 22L${x + 17} 22L${x + 17} ${22 + length}C${x + 30} ${26 + length} ${x + 30} ${38 + length} ${x + 14} ${37 + length}C${x + 4} ${37 + length} ${x} ${32 + length} ${x} ${20 + length}Z`,
      colour,
      2.4,
    ) + stroked(`M${x + 2} 28L${x + 15} 28`, '#fff4d8', 3.4);
  // Socks are painted over the spikes and hang on them: spikes stand at 16 + i * 28, and each sock
  // starts 10 to the left of one, as 62 does for the spike at 72. Move the spikes and the socks
  // lose their hold.
  return (
    linedBox(0, -6, 400, 14, '#66718a', 2) +
    Array.from({ length: 14 }, (_, i) => {
      // This value is the y of the tip. As 17 leaves 1 when divided by 16, the tips go down by one
      // from spike to spike, from 50 to 63.
      const [x, long] = [16 + i * 28, 50 + ((i * 17) % 16)];
      return (
        inked(`M${x - 9} 6L${x + 9} 6L${x} ${long}Z`, '#a3aebf', 2.2) +
        filled(`M${x - 9} 6L${x - 1} 6L${x} ${long}Z`, shadowOf('#a3aebf', 0.4))
      );
    }).join('') +
    sock(62, '#c8463a', 22) +
    sock(118, '#3f8fa8', 28) +
    sock(230, '#e8a83c', 20) +
    sock(286, '#c8463a', 26)
  );
}

const ORANGE = '#ff9a2e';
/**
 * Shade and highlight are fractions of r and grow with the fruit, but the outline and the leaf
 * keep their size. The leaf goes last and starts one unit inside the top edge.
 */
const orange = (x: number, y: number, r = 13): string =>
  circle(x, y, r, ORANGE, LINE, 2.4) +
  filled(
    `M${x - r * 0.9} ${y - r * 0.2}C${x - r} ${y + r * 0.7} ${x - r * 0.2} ${y + r} ${x + r * 0.3} ${y + r * 0.92}C${x - r * 0.4} ${y + r * 0.6} ${x - r * 0.5} ${y} ${x - r * 0.4} ${y - r * 0.8}Z`,
    '#c9622a',
  ) +
  circle(x + r * 0.34, y - r * 0.36, r * 0.2, '#ffe0a4') +
  placed(x, y - r + 1, drawLeaf(12, 4.6, 40, '#6fae4a'));

/** The tree reaches out of its box of 600 x 620 on both sides. */
const TREE = { x: -40, y: -20, width: 680, height: 660 };
/**
 * Shifts a part by 40 and 20, so that a point at -40,-20 of the tree lands on 0,0 of its sprite.
 * All three parts use this one box and therefore line up when they are laid over each other.
 */
const treePart = (content: string): Drawing => ({ ...TREE, content: placed(-TREE.x, -TREE.y, content) });

/** A limb of the tree, thick at its start. */
function drawLimb(curve: [Point, Point, Point, Point], from: number, to: number, colour = BARK): string {
  // The divisor 15 belongs to the 16 given to bezier: change one and the taper no longer ends at
  // its final width. The sine makes the width swell and shrink by up to 7 per cent, so a limb
  // looks grown.
  const spine = bezier(...curve, 16);
  const body = ribbon(
    spine,
    spine.map((_, i) => lerp(from, to, i / 15) * (1 + 0.07 * Math.sin(i * 2.1))),
  );
  // The sign depends on where the middle normal points, so shadow and light swap bands with the
  // direction in which a curve is drawn. Index 8 needs a spine of at least nine points.
  const dark = body.normals[8][0] > 0 ? -1 : 1;
  const grain = spine
    .slice(1, 14)
    .map(([x, y], i) => `${i ? 'L' : 'M'}${(x + dark * from * 0.1).toFixed(1)} ${y.toFixed(1)}`);
  return (
    inked(body.outline, colour, 2.8, outlineOf(colour)) +
    filled(body.band(dark * 0.96, dark * 0.3), shadowOf(colour, 0.36)) +
    filled(body.band(-dark * 0.55, -dark * 0.76, 1, 15), lightOf(colour, 0.4), 0.7) +
    stroked(grain.join(''), shadowOf(colour, 0.34), 2.4, 0.6)
  );
}

/**
 * Roots come before the trunk, so it covers their starts; the two branches come after it and begin
 * within it. The fallen oranges lie on top of the roots.
 */
const drawTrunk = (): string =>
  placed(300, 612, contactShadow(220)) +
  drawLimb(
    [
      [330, 590],
      [420, 560],
      [470, 590],
      [560, 606],
    ],
    30,
    8,
  ) +
  drawLimb(
    [
      [270, 590],
      [200, 566],
      [130, 596],
      [50, 606],
    ],
    30,
    8,
  ) +
  drawLimb(
    [
      [300, 610],
      [290, 430],
      [330, 220],
      [316, -30],
    ],
    62,
    44,
  ) +
  drawLimb(
    [
      [316, 330],
      [380, 250],
      [440, 230],
      [520, 190],
    ],
    24,
    8,
  ) +
  drawLimb(
    [
      [304, 300],
      [230, 230],
      [170, 210],
      [96, 176],
    ],
    24,
    8,
  ) +
  stroked('M286 420C296 410 316 410 326 422C318 440 294 440 286 420Z', shadowOf(BARK, 0.5), 4) +
  [
    [90, 604, 14],
    [150, 612, 12],
    [214, 606, 15],
    [430, 610, 14],
    [486, 602, 12],
    [540, 612, 13],
  ]
    .map(([x, y, r]) => orange(x, y, r))
    .join('');

/** A cloud of leaves with fruit in it. */
function drawCrown(seed: number, centres: Point[], colour: string, fruit: number): string {
  // One generator serves all centres in turn. Adding a centre at the end leaves the earlier clumps
  // as they were, while one more random call inside changes everything drawn after it.
  const random = randomFrom(seed);
  return centres
    .map(([x, y]) => {
      // Leaves stand on an oval of 56 x 40 and point outwards, give or take 10 degrees. The sine
      // and cosine here count in whole turns, the leaf's angle in degrees.
      const outline = Array.from({ length: 22 }, (_, i) => {
        const angle = (i / 22) * 360;
        const [px, py] = [x + 56 * sine(i / 22), y - 40 * cosine(i / 22)];
        return placed(
          px,
          py,
          drawLeaf(
            34 + random() * 14,
            12,
            angle + random() * 20 - 10,
            mix(colour, '#c9e07a', random() * 0.22),
          ),
        );
      });
      const inner = Array.from({ length: 12 }, () =>
        placed(
          x + random() * 90 - 45,
          y + random() * 60 - 26,
          drawLeaf(28 + random() * 10, 11, random() * 360, mix(colour, '#d9ec8a', random() * 0.4)),
        ),
      );
      // Fruits are 42 apart with up to 12 of chance, so neighbours keep at least 30 between
      // centres and do not overlap at a radius of 13.
      const oranges = Array.from({ length: fruit }, (_, i) =>
        orange(x - 44 + i * 42 + random() * 12, y + 14 + random() * 26),
      );
      // The filled oval is larger than the ring the leaves stand on, so it hides their bases and
      // lets the tips stick out.
      return (
        outline.join('') +
        ellipse(x, y, 62, 46, colour) +
        ellipse(x - 14, y + 12, 46, 30, shadowOf(colour, 0.3), 0.8) +
        inner.join('') +
        oranges.join('')
      );
    })
    .join('');
}

export const ORANGE_TREE_SPRITES = {
  orangeTrunk: treePart(drawTrunk()),
  orangeBack: treePart(
    drawCrown(
      3,
      [
        [150, 120],
        [470, 120],
        [300, 60],
      ],
      '#3f7f4a',
      0,
    ),
  ),
  orangeFront: treePart(
    drawCrown(
      7,
      [
        [80, 170],
        [210, 190],
        [420, 200],
        [536, 176],
        [380, 90],
        [230, 84],
      ],
      '#5a9c4e',
      2,
    ),
  ),
} satisfies Record<string, Drawing>;

/** Its crown breathes; the trunk does not. */
function stirringOranges(phase: number): Frame {
  // Widening by twice the amount while moving left by it once keeps the crown centred; the top
  // stays and the lower edge moves. With 3 the box is 686 x 663 at x -43, with -3 it is 674 x 657
  // at -37. Sine and cosine set the back and front a quarter of a cycle apart.
  const moved = (sprite: keyof typeof ORANGE_TREE_SPRITES, by: number): Piece => ({
    sprite,
    x: TREE.x - by,
    y: TREE.y,
    width: TREE.width + by * 2,
    height: TREE.height + by,
  });
  return [
    moved('orangeBack', 2 * sine(phase)),
    { sprite: 'orangeTrunk', ...TREE },
    moved('orangeFront', 3 * cosine(phase)),
  ];
}

export const ORANGE_TREE: Picture = { size: [600, 620], animations: { 0: cycle(4, 2, stirringOranges) } };

/** A side root, 160 x 520, with steps worn into it. Its top leans to the left, where the light is. */
export function drawRootLadder(): string {
  // The spine starts at the foot, so the first widths are the thick ones. The steps below repeat
  // the same taper at 0.86 to stay inside the root; change 40, 25 or 21 in both places.
  const spine = bezier([104, 510], [140, 380], [112, 200], [10, -20], 22);
  const body = ribbon(
    spine,
    spine.map((_, i) => lerp(40, 25, i / 21)),
  );
  const steps = [1, 4, 7, 10, 13, 16, 19].map((i) => {
    const [x, y] = spine[i];
    const half = lerp(40, 25, i / 21) * 0.86;
    return (
      inked(
        `M${x - half} ${y - 9}L${x + half} ${y - 9}L${x + half * 0.9} ${y + 9}L${x - half * 0.9} ${y + 9}Z`,
        '#c9a27c',
        2.2,
        outlineOf(BARK),
      ) +
      box(x - half + 2, y - 8, half * 2 - 4, 4.6, '#f3dcb4') +
      box(x - half * 0.9, y + 5, half * 1.8, 4, shadowOf('#c9a27c', 0.4))
    );
  });
  return (
    contactShadow(74, 104, 512) +
    drawLimb(
      [
        [120, 490],
        [140, 506],
        [150, 512],
        [158, 516],
      ],
      18,
      6,
    ) +
    drawLimb(
      [
        [90, 490],
        [70, 506],
        [50, 512],
        [34, 516],
      ],
      18,
      6,
    ) +
    inked(body.outline, BARK, 2.8, outlineOf(BARK)) +
    filled(body.band(0.96, 0.4), shadowOf(BARK, 0.38)) +
    filled(body.band(-0.96, -0.8), lightOf(BARK, 0.4), 0.7) +
    steps.join('') +
    placed(142, 330, drawLeaf(34, 12, 64, '#8fc65a')) +
    placed(86, 130, drawLeaf(30, 11, -70, '#6fae4a') + drawLeaf(26, 10, -30, '#8fc65a'))
  );
}

/** Chains close to the eye, 200 x 260. */
export function drawNearChains(sway: number): string {
  // The top stays fixed while the end moves by the full sway, with 0.3 and 0.7 of it in between
  // for a soft bend. Both lines must keep the same curve, or the links leave their chain.
  const chain = (x: number, length: number) =>
    stroked(
      `M${x} -20C${x + sway * 0.3} ${length * 0.4} ${x + sway * 0.7} ${length * 0.7} ${x + sway} ${length}`,
      '#172136',
      15,
    ) +
    `<path d="M${x} -20C${x + sway * 0.3} ${length * 0.4} ${x + sway * 0.7} ${length * 0.7} ${x + sway} ${length}" fill="none" stroke="#33405a" stroke-width="6" stroke-dasharray="16 14"/>`;
  // The ring moves by the same full sway as the end of the first chain, so the two stay joined.
  const ring = `<circle cx="${60 + sway}" cy="196" r="17" fill="none" stroke="#172136" stroke-width="11"/>`;
  return blurred('soft', 3, chain(60, 180) + ring + chain(130, 120));
}
