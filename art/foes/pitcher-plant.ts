// The plant in the clinic's yard: a jug with a jaw for a lid, a gold tooth, and a collar. Somebody loves her.
import { lightOf, MONSTER_LINE, mix, shadowOf } from '../core/colour.ts';
import { circle, contactShadow, ellipse, filled, glow, inked, placed, stroked } from '../core/drawing.ts';
import { lerp, type Point, rotation, round, sine } from '../core/geometry.ts';
import { bezier } from '../core/paths.ts';
import { cycle, type Picture, type Piece } from '../core/picture.ts';
import { drawSawLeaf } from '../nature/saw-leaf.ts';
import { drawVine } from '../nature/vine.ts';

/**
 * Builds the plant's pictures as lists of pieces, from back to front, for dreaming, snapping and
 * lying withered. drawPlant takes one stance and derives stem, collar, tail and head from it, so
 * they stay joined wherever the head goes. The dreaming frames put a ready sprite in place of the
 * head and only shift it; the warning and the snap draw theirs anew, because jaws and colours
 * differ. Frames and sprites are made once, when the module loads. The withered plant is a drawing
 * of its own that shares only the small parts.
 */
const JUG = '#b8505f';
const GREEN = '#5a9a4a';
const DANGER = '#ff5340';
const TOOTH = '#fbf4de';

interface Mood {
  /** 0 shut, 1 as wide as it goes. */
  opening: number;
  /** Tongue over the edge, 0 to 1. */
  tongue: number;
  /** 0 dreams, 1 means it: throat and eye in the colour of danger. */
  rage: number;
}

/**
 * A negative length turns the tooth upwards, which is how the lower jaw uses it. The point sits 2
 * px left of the middle, so the teeth lean towards the snout.
 */
const tooth = (x: number, y: number, length: number, colour = TOOTH): string =>
  inked(`M${x - 8} ${y}L${x + 8} ${y}L${x - 2} ${y + length}Z`, colour, 1.8, MONSTER_LINE);

/** In profile, looking to the left; the joint of the jaws is at 0,0. */
function drawHead({ opening, tongue, rage }: Mood): string {
  // Degrees by which the lid turns about the joint: 0.16 gives about 7, wide open gives 44.
  const lift = opening * 44;
  const colour = mix(JUG, DANGER, rage * 0.22);
  const rim = [-152, -126, -100, -74, -48];
  const lower = `M10 -4C-30 12 -110 14 -176 -8C-196 30 -176 86 -128 104C-76 122 -10 106 16 60C26 40 26 14 10 -4Z`;
  const upper = `M14 4C-40 4 -120 -2 -184 -12C-190 -44 -150 -78 -98 -84C-44 -90 18 -70 24 -24C25 -12 22 0 14 4Z`;
  // Where the front of the upper jaw ends up after the turn. The throat is stretched to this
  // point, so it needs the same `lift` as the lid below.
  const tip = rotation(lift)(-176, -14);
  // The dark fill grows with the gap between the jaws. The glow over it appears only above rage 0,
  // with rage as its opacity.
  const throat =
    `<defs>${glow('throat', [
      [0, '#ffd070', 0.95],
      [0.5, DANGER, 0.6],
      [1, DANGER, 0],
    ])}</defs>` +
    filled(
      `M8 0L-172 -6Q${round(-120 + lift * 0.4)} ${round(-8 - lift * 1.4)} ${tip.map(round).join(' ')}Z`,
      '#3a0f28',
    ) +
    (rage ? ellipse(-66, -10 - lift * 0.6, 76, 44, 'url(#throat)', rage) : '');
  // There is no halfway: any rage above 0 opens the eye fully, and only 0 draws the drooping
  // eyelid with its lashes.
  const eye = rage
    ? ellipse(-92, -50, 13, 12, '#fff0a0') +
      circle(-96, -48, 6, DANGER) +
      stroked('M-112 -66L-78 -56', MONSTER_LINE, 6)
    : ellipse(-92, -50, 13, 11, '#fdf6e4') +
      circle(-97, -47, 6, '#2a1a30') +
      filled('M-107 -53A14 13 0 0 1 -77 -53Z', lightOf(colour, 0.16)) +
      stroked('M-107 -53L-77 -53M-106 -53L-114 -56M-106 -49L-114 -48', MONSTER_LINE, 3);
  // All that moves with the upper jaw, drawn as if shut and turned as a whole at the end. The
  // teeth come first so that the jaw hides their roots; the second one is gold.
  const lid =
    rim
      .map((x, i) => tooth(x, -8 - (x + 152) * 0.04, 22 + (i % 2) * 6, i === 1 ? '#f2b632' : TOOTH))
      .join('') +
    inked(upper, colour, 3.4, MONSTER_LINE) +
    filled(
      'M-184 -12C-190 -44 -150 -78 -98 -84C-144 -62 -160 -36 -146 -8C-160 -9 -174 -10 -184 -12Z',
      shadowOf(colour, 0.34),
    ) +
    stroked('M-60 -78C-26 -76 4 -62 12 -34', lightOf(colour, 0.5), 5) +
    [-36, -18, 0].map((x, i) => ellipse(x, -44 + i * 8, 7 - i, 5 - i, '#7a2f52', 0.8)).join('') +
    eye +
    placed(-40, -82, drawSawLeaf(44, 13, 24, GREEN) + drawSawLeaf(38, 12, -16, '#6fae4a'));
  // Only the heights scale with `tongue`, the width stays. At 0 the shape would collapse into a
  // flat line, so it is left out.
  const hanging = tongue
    ? inked(
        `M-128 -2C-136 ${26 * tongue} -150 ${52 * tongue} -140 ${84 * tongue}C-134 ${98 * tongue} -112 ${96 * tongue} -108 ${80 * tongue}
        C-102 ${50 * tongue} -96 ${24 * tongue} -92 0Z`,
        '#e8789a',
        2.8,
        MONSTER_LINE,
      ) + stroked(`M-114 6C-118 ${30 * tongue} -126 ${54 * tongue} -124 ${76 * tongue}`, '#a83a62', 3)
    : '';
  // The order hides the joins: the lip covers the roots of the lower teeth, the tongue hangs over
  // the lip, and the lid comes down over the tongue's root. The lower teeth are shifted by 12 px
  // to stand between the upper ones.
  return (
    throat +
    inked(lower, colour, 3.4, MONSTER_LINE) +
    filled(
      'M-176 -8C-196 30 -176 86 -128 104C-112 110 -94 112 -78 111C-130 92 -152 44 -140 2C-154 0 -166 -4 -176 -8Z',
      shadowOf(colour, 0.4),
    ) +
    stroked(
      'M-60 24C-66 52 -60 76 -46 94M-24 20C-26 44 -20 64 -8 80M-98 20C-106 50 -100 78 -84 100',
      '#7a2f52',
      4,
      0.7,
    ) +
    rim.map((x, i) => tooth(x + 12, 3 + Math.sin((i / 4) * Math.PI) * 5, -20 - (i % 2) * 5)).join('') +
    inked('M10 -6C-30 10 -110 12 -178 -10L-178 2C-110 26 -30 24 12 8Z', '#d9436a', 2.6, MONSTER_LINE) +
    hanging +
    placed(4, 0, lid, { turn: lift })
  );
}

/** Her name is on it, with a heart. */
const drawCollar = (x: number, y: number, turn: number): string =>
  placed(
    x,
    y,
    inked('M-36 -10C-16 -2 16 -2 36 -10L36 8C16 18 -16 18 -36 8Z', '#3f8fd8', 2.8, MONSTER_LINE) +
      [-22, 22].map((stud) => circle(stud, 3, 3.6, '#f4f1e6', MONSTER_LINE, 1.8)).join('') +
      circle(0, 26, 13, '#f2c53a', MONSTER_LINE, 2.6) +
      filled('M0 34C-10 26 -8 19 -4 19C-1 19 0 21 0 23C0 21 1 19 4 19C8 19 10 26 0 34Z', '#c8323f'),
    { turn },
  );

interface Stance extends Mood {
  /** Where the joint of the jaws is, in the box of 330 x 410. */
  head: Point;
  /**
   * Degrees for the head; the collar adds them to its own 34.
   */
  turn: number;
  /**
   * -1 to 1 in the stances here. It moves the tip of the tail by 22 px to either side.
   */
  wag: number;
}

/** Her dreaming head is drawn once, and only moves. Its joint lies here in the sprite. */
const JOINT: Point = [200, 146];
/**
 * Each drawing is shifted into its canvas, and whoever places the sprite has to take the same
 * shift off again: JOINT for the head, 100 and 46 for the trail.
 */
export const PITCHER_SPRITES = {
  dreamingHead: {
    width: 250,
    height: 276,
    content: placed(...JOINT, drawHead({ opening: 0.16, tongue: 1, rage: 0 }), { turn: -4 }),
  },
  snapTrail: {
    width: 320,
    height: 190,
    detail: 0.5,
    content: placed(
      100,
      46,
      filled('M214 -14C90 -40 -40 20 -92 120L-66 140C-20 50 90 -4 214 -14Z', '#f4ffd8', 0.8),
    ),
  },
};

/** From back to front: stem and leaves, head. The tail wags with her mood. */
function drawPlant({ head, turn, wag, ...mood }: Stance, drawnHead?: Piece): Piece[] {
  const [x, y] = head;
  // The stem ends 6 px right of the joint and 16 px below it, behind the head. The collar sits on
  // point 14 of this curve, so another number of steps would move it along the stem.
  const stem = bezier([236, 372], [330, 250], [lerp(300, x, 0.2), y - 90], [x + 6, y + 16], 18);
  // The last point has to agree with the place of the two leaves below, or they come off the tail.
  const tail = bezier([262, 380], [322, 372], [320 + wag * 10, 300], [300 + wag * 22, 262], 12);
  // With `drawnHead` given, the mood is not drawn at all and `turn` reaches only the collar.
  return [
    placed(222, 400, contactShadow(104)) +
      [-84, -58, 58, 84]
        .map((angle) => placed(226 + angle * 0.4, 392, drawSawLeaf(96, 24, angle, '#3f7f4a')))
        .join(''),
    drawVine(tail, { radii: [13, 5], colour: '#3f7f4a', thorns: 4 }) +
      placed(
        300 + wag * 22,
        262,
        drawSawLeaf(34, 11, -20 + wag * 30, '#6fae4a') + drawSawLeaf(30, 10, 40 + wag * 30, GREEN),
      ) +
      drawVine(stem, { radii: [38, 26], colour: GREEN, thorns: 9 }) +
      drawCollar(stem[14][0], stem[14][1], 34 + turn),
    inked(
      'M150 402C160 376 184 368 204 378L226 362L250 378C272 368 296 378 304 402Q226 412 150 402Z',
      '#7a5f52',
      3,
      MONSTER_LINE,
    ) +
      [-30, 4, 34]
        .map((angle, i) => placed(190 + i * 36, 398, drawSawLeaf(46, 13, angle, i % 2 ? GREEN : '#6fae4a')))
        .join(''),
    drawnHead ?? placed(x, y, drawHead(mood), { turn }),
  ];
}

/**
 * The dreaming sprite repeats the turn of -4 and the mood written here. Change both together, or
 * the collar no longer fits the head.
 */
const REST: Stance = { head: [176, 156], turn: -4, wag: 0, opening: 0.16, tongue: 1, rage: 0 };

/** She hangs over the ladder and dreams of somebody on it. The stem has three bends, the head moves between them. */
function dreaming(sway: number): Piece[] {
  // Rounding leaves just the bends -1, 0 and 1. As `sway` is at most 0.5 away from its bend, head
  // and stem part by no more than 4 px across and 3 px down.
  const bend = Math.round(sway);
  // The sprite's corner, not the joint: at sway 0 it is 176 - 200 = -24 and 156 - 146 = 10.
  const [x, y] = [176 + sway * 8 - JOINT[0], 156 + sway * 6 - JOINT[1]];
  return drawPlant(
    { ...REST, head: [176 + bend * 8, 156 + bend * 6], wag: bend },
    { sprite: 'dreamingHead', x, y },
  );
}

/**
 * Rage starts at 0.4 and not at 0, so the open eye and the glowing throat are there from the first
 * frame. At share 0.6 the jaws are 0.76 open.
 */
const hissing = (share: number): Piece[] =>
  drawPlant({
    head: [lerp(180, 206, share), lerp(150, 122, share)],
    turn: lerp(0, 10, share),
    wag: 1,
    opening: lerp(0.4, 1, share),
    tongue: 0,
    rage: lerp(0.4, 1, share),
  });

/**
 * Opens in three steps, then trembles between 1 and 0.9, which shifts the head by under 3 px each
 * time.
 */
const GAPING = [0, 0.6, 1, 0.9, 1, 0.9, 1, 0.9].map(hissing);

/**
 * Lies left of the box, as far as x -132, so it relies on the margin of 140.
 */
const DUST = stroked('M-96 96L-122 84M-104 126L-132 128M-96 154L-120 168', '#fffde6', 7);

/**
 * The trail's offset cancels the shift inside its sprite. It comes first to lie behind the plant,
 * and the dust last to lie before it. With the joint at x 106 the shut jaws reach to about -78.
 */
const SNAP: Piece[] = [
  { sprite: 'snapTrail', x: -100, y: -46 },
  ...drawPlant({ head: [106, 178], turn: -8, wag: -1, opening: 0, tongue: 0, rage: 1 }),
  DUST,
];

/** Dry and flat on the ground. The collar has lasted. */
const WITHERED =
  placed(186, 402, contactShadow(150)) +
  [-80, -56, 58, 82]
    .map((angle) => placed(226 + angle * 0.4, 396, drawSawLeaf(78, 18, angle, '#8a7a4c')))
    .join('') +
  drawVine(bezier([240, 392], [300, 330], [210, 320], [168, 372], 14), {
    radii: [22, 14],
    colour: '#8f8a55',
    thorns: 5,
  }) +
  inked(
    'M176 360C140 344 84 346 44 364C30 380 40 398 66 402L170 402C186 396 190 374 176 360Z',
    '#8a6660',
    3,
    MONSTER_LINE,
  ) +
  filled(
    'M44 364C30 380 40 398 66 402L96 402C74 392 66 376 74 355C62 357 52 360 44 364Z',
    shadowOf('#8a6660', 0.4),
  ) +
  [64, 88, 112, 136]
    .map((x, i) => tooth(x, 368 - Math.sin((i / 3) * Math.PI) * 5, 16, i === 1 ? '#f2b632' : TOOTH))
    .join('') +
  stroked('M50 368C90 352 140 352 172 366', MONSTER_LINE, 3.4) +
  stroked('M116 358L128 350M120 348L126 360', MONSTER_LINE, 3) +
  inked('M44 392C20 392 8 398 4 404C20 408 44 406 56 400Z', '#c9909a', 2.4, MONSTER_LINE) +
  drawCollar(196, 372, 62);

/**
 * In the dream `Math.min(i, 8 - i)` counts 0 to 4 and back to 1, so the loop closes without a jump
 * or a doubled frame. SNAP stands twice to be held for 0.2 s; one more frame there needs 0.1 more
 * in `seconds`.
 */
export const PITCHER_PLANT: Picture = {
  size: [330, 410],
  animations: {
    0: cycle(8, 2.8, (_, i) => dreaming(round(sine(0.25 + Math.min(i, 8 - i) / 8)))),
    // Frames of 0.1 s: eight of warning, the snap, and back.
    1: { frames: [...GAPING, SNAP, SNAP, dreaming(0)], seconds: 1.1, once: true },
    2: { frames: [WITHERED] },
  },
  margin: 140,
  // His hands come no nearer than her lip.
  points: { bite: [-70, 150], hand: [-5, 250] },
};
