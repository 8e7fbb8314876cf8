// The three slugs as the game knows them. In a box of 200 x 151 they stand on its lower edge and face left.
import { circle, ellipse, filled, glow, inked, placed, stroked } from '../core/drawing.ts';
import { randomFrom, sine } from '../core/geometry.ts';
import { type Animation, cycle, motion, type Picture } from '../core/picture.ts';
import {
  drawCurledSlug,
  drawDeadSlug,
  drawFallenSlug,
  drawSlug,
  SLUGS,
  type SlugLook,
  type SlugState,
} from './slug.ts';

/**
 * drawSlug and its siblings draw facing right, with 0,0 on the floor under the middle. Mirroring
 * turns the head to the left, and 148 puts the floor 3 above the lower edge of the box.
 */
const facingLeft = (slug: string): string => placed(100, 148, slug, { mirror: true, scale: 1.04 });
const show = (state: SlugState): string => facingLeft(drawSlug(state));

/** What all three have in common. */
const animationsOf = (look: SlugLook): Record<number, Animation> => ({
  0: cycle(2, 2, (_, i) => facingLeft(drawCurledSlug(look, i))),
  1: cycle(6, 0.6, (phase) => show({ look, phase })),
  // Struck: it presses itself to the floor like a limpet, and nothing can hurt it.
  2: cycle(3, 0.36, (phase, i) =>
    show({ look, phase: 0.1 + i * 0.08, flat: 0.7 + 0.1 * sine(phase), eyes: 'shut' }),
  ),
  3: motion(2, 0.5, (_, i) => show({ look, phase: 0.2, rear: i ? 1 : 0.55, bite: i ? 0.7 : 0.2 })),
  4: motion(2, 0.3, (_, i) => show({ look, phase: 0.5, rear: i ? 0 : 0.35, bite: i ? 0.5 : 1 })),
  5: motion(5, 0.6, (share) => facingLeft(drawDeadSlug(look, share))),
});

/** It has spent itself, and lies there: now it can be hurt. */
const panting = (look: SlugLook): Animation =>
  cycle(2, 0.5, (_, i) =>
    show({ look, phase: 0.5, flat: 0.1 + i * 0.14, bite: 0.7, eyes: 'shut', tongue: 0.5 + i * 0.5 }),
  );

/**
 * The cast keeps size a pair; in a constant of its own it would widen to number[].
 */
const BOX = { size: [200, 151] as [number, number], margin: 44 };
const { burning, leafy, leaping } = SLUGS;

export const LEAFY_SLUG: Picture = {
  ...BOX,
  animations: { ...animationsOf(leafy), 8: panting(leafy) },
};

/**
 * The common animations have no 6, 7 or 8, so nothing is replaced here. In 6 the mouth stays a
 * closed line until share reaches 0.125, because drawMouth opens it from a bite of 0.1 and bite is
 * share * 0.8.
 */
export const BURNING_SLUG: Picture = {
  ...BOX,
  animations: {
    ...animationsOf(burning),
    6: motion(4, 0.8, (share) => [
      { sprite: 'glow', x: -30, y: 0, width: 260, height: 200, tint: '#ff9a4a', opacity: 0.4 + share * 0.5 },
      show({
        look: burning,
        phase: share * 0.3,
        rear: share * 0.4,
        bite: share * 0.8,
        heat: 0.3 + share * 0.7,
      }),
    ]),
    7: cycle(2, 0.8, (_, i) => show({ look: burning, phase: 0.3 + i * 0.06, flat: 0.84 })),
    8: panting(burning),
  },
  points: { mouth: [22, 108] },
};

/** Off the floor it is a spring that has been let go. */
function drawLeap(share: number): string {
  // Head up by 32 degrees at the start, level at about 0.52, head down by 30 at the end.
  const turn = -32 + share * 62;
  // The inner shift of 40 moves the turning point from the floor up into the body, so that it tips
  // about its middle and not about its belly.
  return placed(
    100,
    96,
    placed(0, 40, drawSlug({ look: leaping, phase: 0.2 + share * 0.3, bite: 0.9 }), { mirror: true }),
    { turn: -turn },
  );
}

/**
 * The spread must come first: 3 and 4 replace the common bite with the leap and with the fall onto
 * its back.
 */
export const LEAPING_SLUG: Picture = {
  ...BOX,
  animations: {
    ...animationsOf(leaping),
    3: motion(4, 1.6, drawLeap),
    4: cycle(4, 0.5, (phase) => facingLeft(drawFallenSlug(leaping, phase))),
    6: motion(2, 0.4, (_, i) => show({ look: leaping, phase: 0.1, flat: i ? 0.5 : 0.28 })),
  },
};

/** It rolls to the left, and leaves sparks. */
function drawFireball(phase: number, index: number): string {
  const tongues = [0, 1, 2, 3, 4].map((i) => {
    // The remainder makes uneven lengths from 26 to 45 without chance, so a frame looks the same
    // whenever it is drawn. Tongue 2 in frame 1: 14 + 11 = 25, leaves 5, length 31.
    const [y, length] = [-22 + i * 11, 26 + ((i * 7 + index * 11) % 20)];
    return `M0 ${y - 7}C14 ${y - 9} ${length * 0.7} ${y - 5 + 5 * sine(phase + i * 0.3)} ${length + 10} ${y}C${length * 0.6} ${y + 4} 14 ${y + 8} 0 ${y + 7}Z`;
  });
  const sparks = [0, 1, 2].map((i) =>
    circle(68 + ((i * 13 + index * 9) % 24), 14 + ((i * 23 + index * 13) % 42), 2.6, '#ffd76a'),
  );
  // Painted from back to front: the ball hides the roots of the tongues, which start at x 40. The
  // swirl makes one whole turn against the clock per cycle, which suits rolling to the left and
  // joins the end to the start.
  return (
    `<defs>${glow('fire', [
      [0, '#ffe08a', 0.8],
      [1, '#ff8a3a', 0],
    ])}</defs>` +
    ellipse(38, 35, 52, 46, 'url(#fire)') +
    placed(40, 35, inked(tongues.join(''), '#ff7a3a', 2.4, '#5a1a24')) +
    circle(35, 35, 26, '#ff9a3a', '#5a1a24', 3) +
    placed(
      35,
      35,
      filled('M-20 -10C-10 -24 14 -24 20 -6C10 -14 -4 -12 -8 2C-14 2 -20 -2 -20 -10Z', '#ffe27a') +
        filled('M18 12C8 26 -12 22 -18 8C-6 16 6 12 8 2C14 2 18 6 18 12Z', '#ff5a3a'),
      { turn: -phase * 360 },
    ) +
    circle(33, 35, 9, '#fff6c8') +
    sparks.join('')
  );
}

/**
 * The longest tongue ends at x 95 (40 + 45 + 10), past the width of 90, so the drawing needs its
 * margin.
 */
export const FIREBALL: Picture = {
  size: [90, 70],
  animations: { 0: cycle(3, 0.3, drawFireball) },
  margin: 24,
};

/** What a heavy slug leaves where it lands. */
function drawSlime(share: number): string {
  // Each frame calls this anew. The fixed seed gives a drop the same reach and height every time;
  // otherwise the drops would jump about between frames.
  const random = randomFrom(8);
  const colour = '#b9dc4a';
  const drops = Array.from({ length: 9 }, (_, i) => {
    const side = (i - 4) / 4;
    const reach = 30 + random() * 34;
    // Up, then down below the start. With a random value of 0.5 the height factor is 75: y is 70
    // at share 0, about 50 at 0.5 and about 85 at 1.
    const [x, y] = [
      60 + side * reach * (0.4 + share),
      70 - (60 + random() * 30) * share * (1.25 - share) + 34 * share * share,
    ];
    return circle(x, y, (7 - Math.abs(side) * 2) * (1 - share * 0.7), colour, '#4a6a24', 2);
  });
  // Starts at about 20, peaks at 34 when share is 0.3 and is down to 0 from 0.8 on. Without the
  // limit of 1 the sine would turn negative and the crown would hang upside down.
  const height = 34 * Math.sin(Math.PI * Math.min(1, share + 0.2));
  const crown = `M${18 - share * 14} 74C26 ${70 - height} 34 ${72 - height * 0.3} 42 ${70 - height * 1.3}C50 ${72 - height * 0.3} 60 ${70 - height * 1.6} 66 ${72 - height * 0.2}
    C74 ${70 - height * 1.3} 86 ${72 - height * 0.2} ${102 + share * 14} 74Z`;
  return (
    ellipse(60, 74, 44 + share * 16, 5, colour, 1 - share * 0.4) +
    inked(crown, colour, 2, '#4a6a24') +
    stroked(`M44 ${74 - height * 0.9}L46 70M62 ${76 - height}L62 70`, '#f0ffb0', 3, 1 - share) +
    drops.join('')
  );
}

export const SLIME: Picture = { size: [120, 80], animations: { 0: motion(5, 0.5, drawSlime) }, margin: 30 };
