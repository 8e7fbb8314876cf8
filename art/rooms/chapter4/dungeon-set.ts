// Stone of chapter 4: blue-grey blocks, rusty lamps, and a warm haze behind whoever walks there.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import { box, ellipse, filled, gradient, placed, type Stops, stroked } from '../../core/drawing.ts';
import { randomFrom } from '../../core/geometry.ts';
import { bezier } from '../../core/paths.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';

const LOWER = '#8d96a8';
const FLOOR = '#757886';
/**
 * The wall ends and the floor begins at this height. The gradients, the shadow band and the light
 * lines are all laid out from it in a room 720 px high.
 */
const FOOT = 592;

const WALL: Stops = [
  [0, '#232c3e'],
  [0.3, '#4d5a75'],
  [0.62, LOWER],
  [1, mix(LOWER, '#c9a58a', 0.3)],
];
const GROUND: Stops = [
  [0, lightOf(FLOOR, 0.2)],
  [0.35, FLOOR],
  [1, shadowOf(FLOOR, 0.6)],
];

/**
 * Dark above, hazy behind the hero, flagstones below: the part of wall and floor between two heights.
 * Walls with open windows are laid from several parts.
 */
export function stripBetween(top: number, foot: number): Drawing {
  const line = (y: number, height: number, colour: string, opacity = 1) =>
    box(0, y, 8, height, colour, { opacity });
  const floor =
    line(FOOT - 12, 12, '#5b6379', 0.7) +
    box(0, FOOT, 8, 720 - FOOT, 'url(#floor)') +
    line(FOOT, 5, '#232c3e', 0.5) +
    line(622, 1.5, '#ffe6b8', 0.22) +
    line(668, 2.5, '#ffe6b8', 0.16);
  // The wall is drawn at its full 592 px even for a small part, so its gradient keeps its place
  // and neighbouring parts fit together. The floor comes along only if the part reaches below 592.
  const content =
    `<defs>${gradient('wall', WALL)}${gradient('floor', GROUND)}</defs>` +
    box(0, 0, 8, FOOT, 'url(#wall)') +
    (foot > FOOT ? floor : '');
  // Everything above is drawn at room height and then moved up by `top`. From 250 to 720 the
  // drawing is 470 high and the floor's edge lands at 592 - 250 = 342. `foot` has to be greater
  // than `top`.
  return { width: 8, height: foot - top, content: placed(0, -top, content) };
}

/**
 * Ten rows of 49 px, starting at 4, end exactly at 494, the height of the panel. A change here has
 * to be carried over to that height.
 */
const ROW = 49;

/** A root that has pushed its way between the blocks. */
function drawWallRoot(): string {
  // The same path is stroked three times, wide and dark first, narrow and light last, which makes
  // the root look round. The second leaf sits on the path's end point.
  const path = 'M0 0C6 40 -20 60 -4 96C8 122 -14 136 -8 190';
  const green = '#5f7f5a';
  return (
    stroked(path, '#4a4450', 11) +
    stroked(path, '#7a6a64', 7) +
    stroked(path, '#a08c78', 2) +
    placed(-4, 92, drawLeaf(26, 8, 64, green, { lined: false })) +
    placed(-8, 190, drawLeaf(22, 7, 190, green, { lined: false }))
  );
}

/** Wanders down through one block, and sometimes forks. */
function drawCrack(x: number, y: number, random: () => number): string {
  // Four points, 13 px apart with up to 4 px of play. The lowest can reach y + 46, so the crack
  // stays inside its block.
  const points = [0, 1, 2, 3].map((i) =>
    [x + 14 + random() * 46, y + 3 + i * 13 + random() * 4].map(Math.round),
  );
  // The branch leaves from the third point and goes 10 to 20 px right and down. Its height is
  // capped at y + 46 below, because it could otherwise reach y + 53, in the next row.
  const fork = points[2].map((value) => value + 10 + Math.round(random() * 10));
  const path = `M${points.map((point) => point.join(' ')).join('L')}M${points[2].join(' ')}L${fork[0]} ${Math.min(fork[1], y + 46)}`;
  return stroked(path, '#2c3650', 1.8, 0.34);
}

/** Blocks of 80 px, every second row shifted by half: both borders continue any other panel. */
export function drawBlocks(seed: number, root = false): Drawing {
  // Tones, cracks and moss all draw from this one sequence, so one extra call changes everything
  // after it. The root uses none, so a seed gives the same wall with or without it.
  const random = randomFrom(seed);
  let blocks = '';
  for (let row = 0; row < 10; row++) {
    const shift = row % 2 ? 40 : 0;
    for (let column = row % 2 ? -1 : 0; column < 4; column++) {
      const [x, y] = [column * 80 + shift, 4 + row * ROW];
      // Blocks at x -40 and 280 are cut by the panel's borders. Their tone of 0.5 gives opacity 0,
      // so both halves match on any neighbour, and they get no cracks.
      const edge = x < 0 || x > 240;
      const tone = edge ? 0.5 : random();
      const colour = tone > 0.5 ? '#fff0d0' : '#1c2740';
      // The distance from 0.5 sets the strength: a tone of 0.9 gives a light block at 0.4 * 0.26 =
      // 0.104, and 0.1 gives a dark one just as strong.
      blocks += box(x + 2, y + 2, 76, ROW - 4, colour, { radius: 5, opacity: Math.abs(tone - 0.5) * 0.26 });
      blocks += box(x + 5, y + 2, 70, 2.5, '#fff0d0', { radius: 1, opacity: 0.2 });
      blocks += box(x + 3, y + ROW - 5, 74, 3.5, '#1c2740', { radius: 1, opacity: 0.26 });
      blocks += box(x - 1, y + 2, 3, ROW - 4, '#1c2740', { opacity: 0.2 });
      if (!edge && random() > 0.88) blocks += drawCrack(x, y, random);
    }
  }
  // The moss is centred on the lower edge, so only its upper half lies inside the panel. It stays
  // between x 18 and 300, clear of both borders.
  const moss = [0, 1, 2, 3].map((i) => ellipse(60 + i * 66, 494, 26 + random() * 16, 6, '#6f8a62', 0.45));
  return {
    width: 320,
    height: 494,
    detail: 0.75,
    content: blocks + moss.join('') + (root ? placed(150, 60, drawWallRoot()) : ''),
  };
}

/** Leaves that have come through the ceiling and down the wall: part of the set, without lines. */
function drawWallLeaves(): Drawing {
  const random = randomFrom(44);
  const vine = (x: number, length: number) => {
    const path = `M${x} -10C${x + 22} ${length * 0.3} ${x - 24} ${length * 0.6} ${x + 6} ${length}`;
    // These are the four points of the path above, repeated so that the leaves sit on the stem.
    // Change both together.
    const spine = bezier([x, -10], [x + 22, length * 0.3], [x - 24, length * 0.6], [x + 6, length], 12);
    return (
      stroked(path, '#5a7a5e', 5) +
      spine
        .map(([px, py], i) =>
          placed(
            px,
            py,
            drawLeaf(
              26 + random() * 16,
              10,
              (i % 2 ? 100 : -100) + random() * 50,
              mix('#6f9a66', '#8a94a8', random() * 0.5),
              { lined: false },
            ),
          ),
        )
        .join('')
    );
  };
  return {
    width: 320,
    height: 330,
    detail: 0.7,
    content: vine(40, 210) + vine(110, 120) + vine(190, 290) + vine(262, 170),
  };
}

/** A caged prison lamp. */
function drawCagedLamp(): Drawing {
  return {
    width: 200,
    height: 60,
    content:
      box(96, 0, 8, 14, '#4a3a38') +
      filled('M60 12L140 12L152 26L48 26Z', '#8a5344') +
      filled('M60 12L84 12L78 26L48 26Z', '#5c3a3c') +
      filled('M56 26L144 26C142 46 124 54 100 54C76 54 58 46 56 26Z', '#ffe9b0') +
      stroked(
        `M56 27C58 46 76 54 100 54C124 54 142 46 144 27M78 27C78 44 88 52 100 54M122 27
        C122 44 112 52 100 54M100 27L100 54`,
        '#6d4a40',
        3,
      ),
  };
}

export const DUNGEON_SET = {
  dungeonStrip: stripBetween(0, 720),
  blocks: drawBlocks(2),
  blocksOld: drawBlocks(7),
  blocksRooted: drawBlocks(13, true),
  cagedLamp: drawCagedLamp(),
  wallLeaves: drawWallLeaves(),
} satisfies Record<string, Drawing>;
