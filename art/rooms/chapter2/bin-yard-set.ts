// The set of the clinic's yard at night: a dome that grows by lamplight, a bare tree, a building site. No lines.
import { lightOf, mix, shadowOf } from '../../core/colour.ts';
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  glow,
  gradient,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { lerp, type Point, randomFrom, round } from '../../core/geometry.ts';
import { bezier, ribbon } from '../../core/paths.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawBiter } from '../../nature/foliage.ts';

/** A greenhouse on a roof. It is the only thing in Harsh Town that is awake all night. */
function drawDome(): Drawing {
  const shade = '#3f7a58';
  // The plants stand at y 214, lower than the top of the base at 208, so the base drawn later
  // covers their feet.
  const inside =
    placed(90, 214, drawBiter(110, 20, shade, 12, 0.5)) +
    placed(176, 214, drawBiter(160, -22, shade, -16, 0.7)) +
    placed(258, 214, drawBiter(96, -18, shade, -8, 0.46));
  // Serves as both the glass and the clip for the plants. The outline further down repeats the
  // curve without closing it, so that no line runs along the floor; whoever reshapes one has to
  // reshape the other.
  const dome = 'M20 210C20 90 90 24 172 24C254 24 324 90 324 210Z';
  const ribs =
    'M172 24L172 210M96 44C66 96 60 150 60 210M248 44C278 96 284 150 284 210M40 122L304 122M74 66L270 66';
  // The halo comes first, behind the glass. The clip sits outside the blur, so the softened leaves
  // cannot spill over the edge of the dome.
  return {
    width: 344,
    height: 260,
    detail: 0.75,
    content:
      `<defs>${gradient('d', [
        [0, '#b9dc7a'],
        [1, '#f3f2a4'],
      ])}${glow('h', [
        [0, '#e0f59a', 0.6],
        [1, '#e0f59a', 0],
      ])}</defs><clipPath id="dome"><path d="${dome}"/></clipPath>` +
      ellipse(172, 130, 170, 128, 'url(#h)') +
      filled(dome, 'url(#d)') +
      `<g clip-path="url(#dome)" opacity="0.7">${blurred('b', 1.2, inside)}</g>` +
      stroked(ribs, '#5a6f8a', 4) +
      stroked('M20 210C20 90 90 24 172 24C254 24 324 90 324 210', '#5a6f8a', 6) +
      box(8, 208, 328, 52, '#54598a') +
      box(8, 208, 328, 6, '#7f86b0'),
  };
}

interface Branch {
  from: Point;
  /**
   * In degrees from straight up, positive to the right.
   */
  angle: number;
  length: number;
  width: number;
}

/** Bare, tall, and on the wrong side of the wall. Its branches end in fingers. */
function drawBareTree(): Drawing {
  const random = randomFrom(11);
  const bark = '#4a4d70';
  let limbs = '';
  // Draws one limb, then calls itself for the limbs that grow from it, so children paint over
  // their parent. Started at depth 4 it makes 1 + 3 + 9 + 18 + 36 = 67 limbs. They share one
  // random sequence, so an extra draw anywhere changes the tree from there on.
  const grow = ({ from, angle, length, width }: Branch, depth: number): void => {
    const bend = (random() - 0.5) * 44;
    // A point at a share of the limb's length in a given direction. The cosine is subtracted
    // because y grows downwards. The trunk, at -3 and full length 330, would end near 433, 670 if
    // it had no bend.
    const at = (turn: number, share: number): Point => [
      from[0] + Math.sin((turn * Math.PI) / 180) * length * share,
      from[1] - Math.cos((turn * Math.PI) / 180) * length * share,
    ];
    const tip = at(angle + bend * 0.4, 1);
    // The two control points lean to opposite sides of the angle, which gives the limb a slight S.
    const spine = bezier(from, at(angle - bend * 0.5, 0.35), at(angle + bend, 0.7), tip, 9);
    // Tapers to 0.55 of the starting width over nine points, i 0 to 8: the trunk goes from 34 to
    // 18.7.
    const body = ribbon(
      spine,
      spine.map((_, i) => lerp(width, width * 0.55, i / 8)),
    );
    // Widths per level are about 34, 17.7, 9.2, 4.8 and 2.5, so the light streak stops after the
    // third level.
    limbs +=
      filled(body.outline, bark) + (width > 5 ? filled(body.band(-0.3, -0.85), lightOf(bark, 0.18)) : '');
    if (depth === 0) return;
    const count = depth > 2 ? 3 : 2;
    for (let i = 0; i < count; i++) {
      // Fans the children out around the parent's angle. Three stand at -1, 0 and 1 times a spread
      // of 44 to 64, two at half of it to either side, and each is then jittered by up to 9.
      const turn = angle + (i - (count - 1) / 2) * (44 + random() * 20) + (random() - 0.5) * 18;
      // The middle one of three goes on from the tip, the others start one point earlier. At 0.52
      // of the parent's width a child is slightly thinner than the 0.55 the parent ends with, so
      // no step sticks out at the joint.
      grow(
        {
          from: spine[i === 1 && count === 3 ? 8 : 7],
          angle: turn,
          length: length * (0.66 + random() * 0.14),
          width: width * 0.52,
        },
        depth - 1,
      );
    }
  };
  grow({ from: [450, 1000], angle: -3, length: 330, width: 34 }, 4);
  return { width: 940, height: 1020, detail: 0.5, content: limbs };
}

/** Boards around the site. One is missing; what looks through has no business there. */
function drawHoarding(): Drawing {
  const wood = '#a58a7c';
  const random = randomFrom(5);
  const boards = Array.from({ length: 8 }, (_, i) => {
    const [x, top] = [i * 40, 8 + random() * 16];
    // The missing board: a dark gap from x 200 to 240. It leaves before the tone is drawn, so it
    // uses up one random number where a board uses three.
    if (i === 5) return box(x, 40, 40, 214, '#343a64');
    const tone = mix(wood, random() > 0.5 ? '#8f7a7c' : '#bfa48c', random() * 0.6);
    return (
      filled(
        `M${x + 1} 254L${x + 1} ${round(top + 6)}L${x + 20} ${round(top)}L${x + 39} ${round(top + 6)}L${x + 39} 254Z`,
        tone,
      ) +
      box(x + 1, top + 8, 6, 246 - top, shadowOf(tone, 0.3)) +
      stroked(
        `M${x + 22} ${round(top + 30)}L${x + 20} ${round(top + 90)}M${x + 28} 180L${x + 27} 236`,
        shadowOf(tone, 0.25),
        2,
      )
    );
  });
  // The two rails come after the boards and run across the gap as well. The strip at y 250 covers
  // the boards' feet, which end at 254.
  return {
    width: 320,
    height: 264,
    detail: 1,
    content:
      boards.join('') +
      [58, 196]
        .map(
          (y) =>
            box(0, y, 320, 13, lightOf(wood, 0.16)) + box(0, y + 13, 320, 4, '#343a64', { opacity: 0.4 }),
        )
        .join('') +
      box(0, 250, 320, 14, '#5d6286'),
  };
}

/** Pipes and planks that lead nowhere yet. */
function drawScaffold(): Drawing {
  const pipe = '#7f86a8';
  const upright = (x: number) => box(x, 0, 9, 430, pipe) + box(x, 0, 3, 430, lightOf(pipe, 0.4));
  const deck = (y: number) => box(-14, y, 288, 12, '#b59a84') + box(-14, y + 8, 288, 5, '#6a5a66');
  // The braces go in first, behind the posts, and the decks cross in front of both. The box at y
  // 184 is 36 high and so stands exactly on the deck at 220.
  return {
    width: 270,
    height: 440,
    detail: 0.75,
    content:
      stroked('M12 420L246 230M246 420L12 230M12 210L246 40', shadowOf(pipe, 0.2), 6) +
      [0, 124, 248].map(upright).join('') +
      deck(30) +
      deck(220) +
      box(150, 184, 70, 36, '#9a6a5c', { radius: 2 }) +
      [0, 124, 248].map((x) => box(x - 6, 426, 21, 10, '#5d6286')).join(''),
  };
}

/** A lamp on three legs. It lights a hole that nobody may see. */
const drawSiteLamp = (): Drawing => ({
  width: 110,
  height: 290,
  detail: 1,
  content:
    stroked('M56 60L56 280M56 150L20 284M56 150L94 284', '#4a4f74', 7) +
    filled('M22 16L86 4L92 56L28 68Z', '#e0a83a') +
    filled('M22 16L36 13L42 65L28 68Z', '#a8702c') +
    filled('M8 24L24 20L30 62L14 66Z', '#fff6c8'),
});

/** Sand, gravel, and a footprint with too many toes. It thins out towards the player. */
const drawSiteGround = (): Drawing => ({
  width: 640,
  height: 120,
  detail: 1,
  content:
    `<defs>${gradient('s', [
      [0, '#a08a80', 0.9],
      [0.5, '#8a7678', 0.7],
      [1, '#5f5670', 0],
    ])}</defs>` +
    filled('M0 16C80 2 190 14 290 8C390 0 520 12 640 16L640 120L0 120Z', 'url(#s)') +
    Array.from({ length: 34 }, (_, i) =>
      ellipse((i * 97) % 640, 24 + ((i * 31) % 40), 4 + (i % 3) * 2, 2.4, i % 2 ? '#c3ab98' : '#6a5a66'),
    ).join('') +
    [0, 1, 2, 3, 4, 5]
      .map((i) => ellipse(196 + i * 5.4, 34 - Math.sin(i * 0.62) * 4, 2.2, 3, '#5a4a58'))
      .join('') +
    ellipse(210, 42, 14, 5, '#5a4a58'),
});

/** Cables between two clamps. It repeats every 480 px. */
const drawWallCable = (): Drawing => ({
  width: 480,
  height: 96,
  detail: 0.75,
  content:
    stroked('M0 14C130 92 350 92 480 14', '#2f3458', 5) +
    stroked('M0 22C170 70 310 70 480 22', '#2f3458', 3) +
    [0, 480]
      .map((x) => box(x - 9, 4, 18, 26, '#7f86a8', { radius: 4 }) + circle(x, 17, 3.4, '#3d4468'))
      .join(''),
});

/** Two eyes in the gap between two boards. */
const drawWatcher = (): Drawing => ({
  width: 24,
  height: 14,
  content:
    ellipse(6, 7, 4, 6, '#e8f27a') +
    ellipse(18, 6, 4, 6, '#e8f27a') +
    ellipse(7, 7, 1.4, 4, '#343a64') +
    ellipse(19, 6, 1.4, 4, '#343a64'),
});

/**
 * The drawings are made once, when the module loads, and then shared by whoever uses them. With
 * satisfies the exact key names stay known to the compiler while each entry is checked as a
 * Drawing.
 */
export const BIN_YARD_SET = {
  dome: drawDome(),
  bareTree: drawBareTree(),
  hoarding: drawHoarding(),
  scaffold: drawScaffold(),
  siteLamp: drawSiteLamp(),
  siteGround: drawSiteGround(),
  wallCable: drawWallCable(),
  watcher: drawWatcher(),
} satisfies Record<string, Drawing>;
