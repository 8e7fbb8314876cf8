// The old dungeon. Somebody has moved in and made himself comfortable.
import { LINE, lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  furniture,
  gradient,
  inked,
  linedBox,
  placed,
  type Stops,
  stroked,
} from '../../core/drawing.ts';
import { lerp, randomFrom, sine } from '../../core/geometry.ts';
import { cycle, type Picture } from '../../core/picture.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawBush, drawLeaf } from '../../nature/foliage.ts';
import { drawBlocks } from './dungeon-set.ts';

/** The window's opening, in the panel that holds it. */
export const OPENING = { x: 60, y: 120, width: 200, height: 130 };

/** A panel like any other, with a barred hole in it. */
export function drawWindowPanel(): Drawing {
  // The bars and the stones around the window are all placed from these four values, so the frame
  // moves along with the opening. Its stones are counted for 200 x 130, though, and another size
  // needs other counts.
  const { x, y, width, height } = OPENING;
  // The outer rectangle is the whole panel of 320 x 494, the inner one the window. Under the
  // even-odd rule the inner one counts as outside, so no blocks are painted there and whatever
  // stands behind the panel shows through.
  const hole = `M0 0L320 0L320 494L0 494ZM${x} ${y}L${x} ${y + height}L${x + width} ${y + height}L${x + width} ${y}Z`;
  const stone = (left: number, top: number, w: number, h: number) =>
    box(left, top, w, h, '#8d99b0', { radius: 3 }) + box(left, top + h - 4, w, 4, '#56627c', { radius: 2 });
  // Five bars 35 px apart, the first 26 px in. They are added after the clipped group; inside it
  // the clip would cut them away together with the blocks.
  const bars = [0, 1, 2, 3, 4].map(
    (i) => box(x + 26 + i * 35, y, 8, height, '#3f4a62') + box(x + 31 + i * 35, y, 2, height, '#8d99b0'),
  );
  const blocks = drawBlocks(5);
  // Size and detail are taken over from the blocks, so the panel can stand in for any other; only
  // the content is replaced.
  return {
    ...blocks,
    content:
      `<clipPath id="w"><path d="${hole}" clip-rule="evenodd"/></clipPath>` +
      `<g clip-path="url(#w)">${blocks.content}</g>` +
      bars.join('') +
      [0, 1, 2, 3].map((i) => stone(x - 20 + i * 60, y - 22, 58, 22)).join('') +
      [0, 1, 2]
        .map((i) => stone(x - 20, y + i * 44, 20, 42) + stone(x + width, y + i * 44, 20, 42))
        .join('') +
      stone(x - 28, y + height, width + 56, 15) +
      box(x - 20, y + height + 15, width + 40, 6, '#232c3e', { opacity: 0.3 }),
  };
}

/** A cave that glows as if something in it were digesting. 630 wide; its ends meet. */
export function drawCave(): Drawing {
  const deep: Stops = [
    [0, '#16263a'],
    [0.6, '#2f5f5a'],
    [1, '#5f9a6a'],
  ];
  // Nine teeth 70 px apart fill exactly 630. The outermost edges lie at 7 and 625, so no tooth
  // crosses an end and the cave can be repeated without a break.
  const teeth = Array.from({ length: 9 }, (_, i) => {
    // The remainder varies the lengths without random numbers: 50, 87, 64 and so on, at most 106.
    // The lower teeth rise to 250 - 0.7 * 106, about 176, at the highest, so upper and lower ones
    // never meet.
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

/** An iron maiden, open. There are brooms in it. */
export const drawBroomCupboard = (): Drawing => {
  const iron = '#76839b';
  // `x` is the left edge of the stick and `top` its upper end. The bristles begin 2 px before the
  // stick ends, which hides the seam, and end 182 px below `top`.
  const broom = (x: number, top: number, colour: string) =>
    box(x, top, 6, 140, '#b58a5a') +
    filled(
      `M${x - 9} ${top + 138}L${x + 15} ${top + 138}L${x + 20} ${top + 182}L${x - 14} ${top + 182}Z`,
      colour,
    ) +
    stroked(
      `M${x - 4} ${top + 150}L${x - 7} ${top + 180}M${x + 3} ${top + 150}L${x + 3} ${top + 180}`,
      LINE,
      1.6,
      0.4,
    );
  // The order makes the depth: body, dark inside, brooms, then the open door with its spikes, and
  // the head last over the upper edge. The brooms reach down to 292 at most, which keeps them
  // inside the dark opening that ends at 300.
  return {
    width: 240,
    height: 330,
    detail: 1,
    content:
      ellipse(124, 314, 108, 9, '#0d1830', 0.24) +
      filled('M36 308L32 116C34 84 54 70 78 62L134 62C158 70 172 84 172 116L170 308Z', iron) +
      filled('M52 300L50 120C52 96 68 84 84 78L126 78C146 84 156 96 156 120L156 300Z', '#2b364e') +
      broom(66, 106, '#c9a05a') +
      broom(98, 94, '#a8564a') +
      broom(130, 110, '#7fa97a') +
      filled('M168 100L214 84C226 92 230 108 228 130L222 318L168 306Z', shadowOf(iron, 0.2)) +
      filled('M168 100L180 96L180 309L168 306Z', shadowOf(iron, 0.44)) +
      [122, 166, 210, 254].map((y) => filled(`M170 ${y}L146 ${y + 6}L170 ${y + 12}Z`, '#c3ced6')).join('') +
      filled(
        'M66 44C64 16 80 2 105 2C130 2 146 16 144 44C142 62 128 70 105 70C82 70 68 62 66 44Z',
        lightOf(iron, 0.12),
      ) +
      filled('M66 44C64 16 80 2 105 2C88 14 84 40 94 69C78 67 68 60 66 44Z', shadowOf(iron, 0.24)) +
      ellipse(96, 36, 4.6, 6, '#33405a') +
      ellipse(120, 36, 4.6, 6, '#33405a') +
      stroked('M96 53Q108 60 120 53', '#33405a', 3),
  };
};

/** A rack. Towels dry on it much better than prisoners ever did. */
export const drawTowelRack = (): Drawing => {
  const wood = '#8f7263';
  // The light stripe is measured from the lower hem, so it stays 17 px above it at any length. For
  // a towel of 82 it lies at 58 + 82 - 22 = 118.
  const towel = (x: number, colour: string, length: number) =>
    box(x, 58, 62, length, colour, { radius: 3 }) +
    box(x, 58, 14, length, shadowOf(colour, 0.24), { radius: 3 }) +
    box(x, 58 + length - 22, 62, 5, '#f4ead0', { opacity: 0.8 });
  // The towels come after both beams and so hang in front of them. They fill the space between the
  // posts, from 62 to 276, with gaps of 14 px. The wheel is centred on the left post, at 20 + 11 =
  // 31.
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
  // A solid dark line with light dashes of 8 px and equal gaps over it reads as links. Both
  // strokes need the same path.
  const chain = (path: string) =>
    `${stroked(path, '#4a566e', 8)}<path d="${path}" fill="none" stroke="#9aa6b8" stroke-width="3.4" stroke-dasharray="8 8"/>`;
  // The two rings hang 16 px below the ends of their chains, at 166 for 150 and at 152 for 136. A
  // chain of another length needs its ring moved by the same amount.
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
  const random = randomFrom(8);
  // The blades follow the rim from left to right, from x 28 through 130 to 232. Because x comes
  // from a sine, they stand closer together at both ends than in the middle.
  const grass = Array.from({ length: 26 }, (_, i) => {
    const angle = lerp(100, 260, i / 25);
    const x = 130 + 104 * Math.sin((angle * Math.PI) / 180) * -1;
    // The rim is lowest in the middle, at 58, and rises to about 23 at the ends. The turn of 180
    // changes by 0.3 degrees for each px from the middle, so the blades fan out.
    return placed(
      x,
      58 - Math.abs(x - 130) * 0.34,
      drawLeaf(26 + random() * 20, 6, 180 + (x - 130) * 0.3, i % 2 ? '#7fbc55' : '#5f9c4a', { lined: false }),
    );
  });
  // All three shapes start 10 px above the drawing, so no upper edge shows at the ceiling. Each is
  // smaller and lighter than the one before: stone, daylight, and the brightest core.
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

/** The foot of the stairs up to the throne, 200 x 380. Warm light comes down them. */
export const drawStairsFoot = (): string => {
  // Clips the stairs to the doorway. The inner edge of `frame` below runs along the same curve in
  // the opposite direction, so the two have to be changed together.
  const arch = 'M20 380L20 110C24 44 64 16 100 16C136 16 176 44 180 110L180 380Z';
  // Built from the bottom up. Each step is 24 px higher and 3.6 px narrower on both sides, so the
  // width shrinks from 160 to 88 and the stairs recede. The boxes are 26 px high and overlap by 2,
  // which leaves no gaps.
  const steps = Array.from({ length: 11 }, (_, i) => {
    const [y, inset] = [362 - i * 24, i * 3.6];
    const tone = mix('#8f8a94', '#c99a70', i / 11);
    return (
      box(20 + inset, y - 8, 160 - inset * 2, 26, shadowOf(tone, 0.34)) +
      box(20 + inset, y - 8, 160 - inset * 2, 8, lightOf(tone, 0.24))
    );
  });
  const stone = '#7d879b';
  // One closed outline, up the outside and back along the inside, so the middle stays open without
  // any fill rule.
  const frame = `M0 380L0 106C6 28 56 -4 100 -4C144 -4 194 28 200 106L200 380L180 380L180 110C176 44 136 16 100 16
    C64 16 24 44 20 110L20 380Z`;
  const joints = `M0 160L20 160M0 230L20 230M0 300L20 300M180 160L200 160M180 230L200 230M180 300L200 300
    M52 10L60 28M148 10L140 28M100 -4L100 16M12 76L32 84M188 76L168 84`;
  // The lightest stop comes first in the gradient, for the light from above. The result is bare
  // markup and not a drawing with a size, so the caller has to place it.
  return (
    `<defs>${gradient('up', [
      [0, '#f3cf92'],
      [0.36, '#b0807a'],
      [1, '#3a3250'],
    ])}</defs><clipPath id="a"><path d="${arch}"/></clipPath>` +
    `<g clip-path="url(#a)">${box(20, 0, 160, 380, 'url(#up)')}${steps.join('')}</g>` +
    `<path d="${frame}" fill="${stone}" stroke="${outlineOf(stone)}" stroke-width="2.5"/>` +
    stroked(joints, outlineOf(stone), 2.4)
  );
};

/** `up` 0 sunk, 1 raised. Each spike stands in its own slot. */
function drawSpikes(width: number, up: number): string {
  // About one spike for every 28 px. A width of 200 gives 7 spikes with a step of 184 / 7, about
  // 26 px. The width has to be more than 16, or there is no room left between the side margins.
  const count = Math.round(width / 28);
  const step = (width - 16) / count;
  const steel = '#b5c0ce';
  // Slots and spikes use the same formula for x, which keeps each spike in the middle of its slot.
  const slots = Array.from({ length: count }, (_, i) =>
    ellipse(8 + step * (i + 0.5), 120, step * 0.42, 5, '#141c2e'),
  );
  const spikes = Array.from({ length: count }, (_, i) => {
    const x = 8 + step * (i + 0.5);
    // Even when sunk, 9 px remain, so the danger can be seen. Raised spikes are 108 and 94 px high
    // by turns.
    const height = lerp(9, 108 - (i % 2) * 14, up);
    // A sunk spike is a thin tip 8 px wide. A raised one has a half-width of 0.34 steps, less than
    // the 0.42 of its slot, so a dark rim remains around it.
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
  // The front edge comes after the spikes and covers their feet. Rounding the number of stripes
  // down keeps the last one from running past the right end.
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
 * Animation 0 lowers the spikes and 1 raises them, each in two frames and only once, ending in its
 * resting position. The coloured tips need `up` above 0.5, so of these four frames only the fully
 * raised one has them.
 */
export const spikesOf = (width: number): Picture => ({
  size: [width, 130],
  animations: {
    0: { frames: [0.5, 0].map((up) => drawSpikes(width, up)), seconds: 0.1, once: true },
    1: { frames: [0.4, 1].map((up) => drawSpikes(width, up)), seconds: 0.1, once: true },
  },
  margin: 6,
});

const PLANK = '#a3805c';
const PIT = '#14182a';
/** The hole in the floor, seen from above: its far edge is shorter. */
const HOLE = 'M24 0L176 0L200 34L0 34Z';
/**
 * Drawn in the coordinates of the closed hole, so shifting and turning it for the rattle is left
 * to `drawShutTrapdoor`.
 */
const MAT =
  inked('M66 7L134 7L146 26L54 26Z', '#b9603f', 2.2) +
  stroked('M70 11L130 11M61 22L139 22', '#f0c88a', 2) +
  stroked('M84 16.500L116 16.500', '#f0c88a', 3.4);

/** Boards over a hole. `rattle` from -1 to 1 moves every second one up and the others down; dust flies. */
function drawShutTrapdoor(rattle: number): string {
  const boards = [0, 1, 2, 3, 4].map((i) => {
    // Each of the two holds one edge of the board, left and right, as its x at the back and at the
    // front. Board 1 runs from 55 to 85 at the back and from 40.6 to 80.2 at the front, so the
    // boards widen with the hole.
    const [far, near] = [i, i + 1].map((edge) => [25 + edge * 30, 1 + edge * 39.6]);
    // Neighbours move in opposite directions by up to 3.4 px, so the boards rattle against each
    // other and not as one piece.
    const y = (i % 2 ? rattle : -rattle) * 3.4;
    const board = `M${far[0]} ${y}L${near[0] - 2} ${y}L${near[1] - 3} ${y + 32}L${far[1]} ${y + 32}Z`;
    return furniture(board, i % 2 ? PLANK : shadowOf(PLANK, 0.16), 2);
  });
  const dust = [6, 42, 158, 194].map((x, i) => {
    // The rise stays between 2 and 12 px. The size shrinks with it from 4.6 to 2.6, so the dust
    // thins out as it goes up and never reaches a negative radius.
    const rise = 7 + 5 * rattle * (i % 2 ? 1 : -1);
    const size = 5 - rise * 0.2;
    return (
      circle(x, 26 - rise, size, '#efe2c2') +
      circle(x + 8, 31 - rise * 1.7, size * 0.6, '#efe2c2') +
      circle(x - 7, 30 - rise * 0.8, size * 0.7, '#d9c9a8')
    );
  });
  // The pit goes first, as it shows through the gaps between the boards. The mat shifts and tilts
  // as a whole on top of them.
  return (
    furniture(HOLE, PIT, 2.4) +
    boards.join('') +
    placed(0, rattle * -2.6, MAT, { turn: rattle * 1.6 }) +
    dust.join('')
  );
}

function drawOpenTrapdoor(share: number): string {
  // Only the left flap is described; the right one is the same shape mirrored from x 200. The
  // hinge from 24,0 to 0,34 stays fixed, and the free edge moves from near the middle at 98 to 34
  // as `share` goes to 1.
  const flap = (mirror: boolean) =>
    placed(
      mirror ? 200 : 0,
      0,
      furniture(
        `M24 0L${lerp(98, 34, share)} ${lerp(2, 16, share)}L${lerp(96, 12, share)} ${lerp(34, 46, share)}L0 34Z`,
        PLANK,
        2.2,
      ),
      { mirror },
    );
  // The dark strip along the far edge lies over the pit and gives the floor some thickness. The
  // flaps come last and hang in front of it.
  return furniture(HOLE, PIT, 2.4) + filled('M24 1L176 1L181 8L19 8Z', '#4a4658') + flap(false) + flap(true);
}

/** All of it lies on the floor above the command bar. */
const onFloor = (drawing: string): string => placed(0, 42, drawing);

/**
 * Animation 0 is the rattling lid, 1 opens it once in three steps. The floor offset puts the hole
 * between 42 and 76, lower than the picture's 60 px, and the open flaps reach to 88, so the margin
 * has to leave room for them.
 */
export const TRAPDOOR: Picture = {
  size: [200, 60],
  animations: {
    0: cycle(4, 0.3, (phase) => onFloor(drawShutTrapdoor(sine(phase + 0.125)))),
    1: { frames: [0.3, 0.7, 1].map((share) => onFloor(drawOpenTrapdoor(share))), seconds: 0.2, once: true },
  },
  margin: 60,
};

/** Old spikes in the ceiling, 400 x 70. They have found a purpose. */
export function drawSockLine(): string {
  // `length` is the straight part of the leg. The foot adds about 15 px below it and sticks out to
  // the right.
  const sock = (x: number, colour: string, length: number) =>
    inked(
      `M${x} 22L${x + 17} 22L${x + 17} ${22 + length}C${x + 30} ${26 + length} ${x + 30} ${38 + length} ${x + 14} ${37 + length}C${x + 4} ${37 + length} ${x} ${32 + length} ${x} ${20 + length}Z`,
      colour,
      2.4,
    ) + stroked(`M${x + 2} 28L${x + 15} 28`, '#fff4d8', 3.4);
  return (
    linedBox(0, -6, 400, 14, '#66718a', 2) +
    Array.from({ length: 14 }, (_, i) => {
      // `long` is the height of the tip. Since 17 leaves 1 when divided by 16, the tips go down by
      // one px from spike to spike, from 50 to 63. The socks below start 10 px left of the spikes
      // at 72, 128, 240 and 296, so a new spacing means moving the socks too.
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

/** Grass and ferns at the foot of the wall: part of the set, without lines. */
export const drawTuft = (): Drawing => ({
  width: 200,
  height: 90,
  detail: 0.8,
  content: [50, 100, 150]
    .map((x, i) =>
      placed(
        x,
        88,
        drawBush({
          seed: 3 + i,
          leaves: 8,
          length: 56,
          width: 9,
          colour: '#7fa86a',
          spread: 62,
          lined: false,
        }),
      ),
    )
    .join(''),
});

/** Chains close to the eye, 200 x 260. */
export function drawNearChains(sway: number): string {
  // The upper end stays fixed while the lower points take 0.3, 0.7 and all of the sway, so the
  // chain bends as it swings. The path is written out twice, for the dark body and the dashed
  // links, and both have to stay equal.
  const chain = (x: number, length: number) =>
    stroked(
      `M${x} -20C${x + sway * 0.3} ${length * 0.4} ${x + sway * 0.7} ${length * 0.7} ${x + sway} ${length}`,
      '#172136',
      15,
    ) +
    `<path d="M${x} -20C${x + sway * 0.3} ${length * 0.4} ${x + sway * 0.7} ${length * 0.7} ${x + sway} ${length}" fill="none" stroke="#33405a" stroke-width="6" stroke-dasharray="16 14"/>`;
  // Moves by the full sway like the lower end of the first chain, so it stays attached to it.
  const ring = `<circle cx="${60 + sway}" cy="196" r="17" fill="none" stroke="#172136" stroke-width="11"/>`;
  // Both chains and the ring are blurred as one group, which makes them look closer to the eye
  // than the sharp room behind them.
  return blurred('soft', 3, chain(60, 180) + ring + chain(130, 120));
}
