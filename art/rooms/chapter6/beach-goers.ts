// Who spends the day at the seaside, and how. 0,0 is the top left corner of each one's box.
import { LINE, lightOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  inked,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { cosine, round, sine } from '../../core/geometry.ts';
import type { Piece } from '../../core/picture.ts';
import { drawFigure } from '../../figure/figure.ts';
import { drawParrot } from '../../figure/parrot.ts';
import { type Pose, type PoseChange, pose } from '../../figure/pose.ts';
import { besideHand, reachFor } from '../../figure/reach.ts';
import { SITTING } from '../../figure/staff.ts';
import { drawSunbather } from '../../figure/sunbather.ts';
import { drawSandcastle } from './beach.ts';
import { drawPalm, drawPalmCrown, drawPost, drawShowers } from './beach-things.ts';

/**
 * Children are the same figure as the adults, drawn smaller. Positions given in a child's pose
 * shrink with it, so a reach of 62 covers about 41 in the picture.
 */
const CHILD = 0.66;
/**
 * Rises from 0 at phase 0 to 1 at phase 0.5 and falls back to 0 at phase 1, so a breath ends where
 * it began and the loop shows no jump.
 */
const breathOf = (phase: number) => 0.5 - 0.5 * cosine(phase);
/**
 * Even frames open the mouth and odd ones close it. Brows and the parrot use the same test, so
 * they move on the same beat as the words.
 */
const isTalking = (index: number) => index % 2 === 0;

/** On the sand or in a hammock, leaning back on the elbows, with the face to the sun. */
const reclining = (phase: number, change: PoseChange = {}): Pose => {
  const breath = breathOf(phase);
  // The caller's change is laid over the resting pose, so a change names just what differs. As the
  // breath goes from 0 to 1 the lean goes from -54 to -53 and the head from 14 to 12, so the head
  // gives way against the movement of the chest.
  return pose(
    change,
    pose({
      hip: { x: -2, y: 90 },
      lean: -54 + breath,
      head: 14 - 2 * breath,
      nearFoot: { x: 82, pitch: -58 },
      farFoot: { x: 62, lift: 0, pitch: 0 },
      nearArm: { upper: -34, fore: 36, hand: 'rest' },
      farArm: { upper: -12, fore: 60, hand: 'rest' },
    }),
  );
};

/**
 * The first colour is the cloth and the second the stripes. Without the const assertion these
 * would be arrays of any length, and drawTowel, which asks for a pair, would refuse them.
 */
const TOWELS = { coral: ['#f2907c', '#fff0d4'], yellow: ['#f8d65a', '#f2905a'] } as const;

/**
 * The stripes leave the middle free, where somebody lies. Their places scale with the width but
 * their own 9 pixels and slant do not: at 226 the last one ends at about 95 along the upper edge,
 * which ends at 97. Below a width of about 209 it would stick out.
 */
const drawTowel = (colours: readonly [string, string], width: number): string =>
  ellipse(4, 6, width * 0.56, 8, '#7a5a52', 0.24) +
  inked(`M${-width / 2} -10L${width / 2 - 16} -10L${width / 2} 6L${-width / 2 + 14} 6Z`, colours[0], 2.4) +
  [-0.4, -0.3, 0.28, 0.38]
    .map((share) => {
      const x = share * width;
      return filled(`M${x} -10L${x + 9} -10L${x + 24} 6L${x + 15} 6Z`, colours[1]);
    })
    .join('');

/** The woman in the straw hat: blissful, and not to be asked anything. */
export function drawBlissfulWoman(phase: number): string {
  const face: PoseChange['face'] = { eyes: 0, mouth: 'smile', brow: { tilt: -8, raise: 5 }, turn: 0.3 };
  // The foot wags between -64 and -52 and is the one thing that moves besides the breath. The arm
  // is worked out afterwards from this finished pose, so the hand has a fixed goal at -46,-8 while
  // the body shifts.
  const leaning = reclining(phase, { face, nearFoot: { pitch: -58 + 6 * sine(phase) } });
  const body = reachFor(leaning, 'near', [-46, -8], 'rest');
  return placed(
    104,
    80,
    drawTowel(TOWELS.coral, 226) +
      placed(4, 0, drawFigure(body, { costume: 'sunHat', shadow: false }), { scale: 0.88 }),
  );
}

/** The girl who has lost her sunscreen. */
export const drawGirl = (phase: number, mouth: 'smile' | 'talk' | 'grin', blinking = false): string =>
  placed(100, 80, drawSunbather(phase, mouth, blinking), { scale: 0.94 });

/**
 * Drawn around its own middle, with the spine at x 0, so it can be tilted in the hand without
 * sliding away.
 */
const NOVEL =
  inked('M-22 -30L0 -25L22 -30L22 26L0 31L-22 26Z', '#a83a48', 2.6) +
  filled('M-22 -30L0 -25L0 31L-22 26Z', shadowOf('#a83a48', 0.3)) +
  stroked('M0 -25L0 31', LINE, 2.4) +
  filled('M4 -12L18 -16L18 4L4 8Z', '#fff4d8') +
  stroked('M8 -4L14 -6M11 -10L11 2', '#d8262c', 3);

/** She reads about a murder, and it has just become quiet in the book. */
export function drawReader(phase: number, index: number): string {
  // The shock lasts for the fourth frame alone. Gaze, eyes, brow and mouth all hang on this one
  // flag; in the other frames she looks down at the page.
  const startled = index === 3;
  const body = pose({
    hip: { x: -14, y: 58 },
    lean: -24 + breathOf(phase),
    head: 16,
    nearFoot: { x: 74, pitch: -6 },
    farFoot: { x: 84 },
    face: {
      look: { x: 0.9, y: startled ? -0.5 : 0.7 },
      eyes: startled ? 1.15 : 0.9,
      brow: { tilt: -10, raise: startled ? 7 : 2 },
      mouth: startled ? 'o' : 'flat',
    },
  });
  // The near arm has to start from the result of the far one. Started from the original pose, it
  // would drop the first reach, and one hand would leave the book.
  const far = reachFor(body, 'far', [42, -104]);
  const held = reachFor(far, 'near', [26, -98]);
  const wood = '#c98a5a';
  const cloth = '#f2c53a';
  // The legs are stroked twice along the same path, dark at 13 and wood at 7.5, which leaves an
  // outline of 2.75 on either side. Change both paths together.
  const chair =
    stroked('M34 176L128 100M44 100L150 178', LINE, 13) +
    stroked('M34 176L128 100M44 100L150 178', wood, 7.5) +
    inked('M14 44C24 90 50 122 132 116L134 130C50 138 12 108 0 52Z', cloth, 2.6) +
    filled('M6 48C18 96 46 126 133 123L134 130C50 138 12 108 0 52Z', shadowOf(cloth, 0.3));
  return (
    contactShadow(96, 96, 194) +
    placed(0, 16, chair) +
    placed(
      84,
      192,
      drawFigure(held, {
        costume: 'reader',
        shadow: false,
        held: besideHand(held, placed(38, -112, NOVEL, { turn: 14 })),
      }),
      { scale: 0.9 },
    )
  );
}

/** He looks at the sea, and the sea is said to have looked away first. */
export function drawSilentMan(phase: number): string {
  // One breath goes into lean, bend and head at once, so the whole upper body moves by a single
  // degree each and the man hardly stirs.
  const breath = breathOf(phase);
  const body = pose(
    {
      lean: 8 + breath,
      bend: 5 + breath,
      head: 2 + breath,
      nearArm: { upper: 22, fore: 54, hand: 'rest' },
      farArm: { upper: 30, fore: 60, hand: 'rest' },
      face: { turn: -0.9, look: { x: 1.3, y: 0 }, eyes: 0.75, mouth: 'none' },
    },
    SITTING,
  );
  // The stool stands in the coordinates of the box, not of the figure, and is painted before him
  // so that he covers the seat. If he moves from 64,224, the stool has to move as well.
  const stool =
    stroked('M20 176L62 222M62 176L20 222', LINE, 10) +
    stroked('M20 176L62 222M62 176L20 222', '#b9834a', 5) +
    linedBox(10, 168, 62, 11, '#7f9c6a', 4);
  return (
    contactShadow(64, 74, 224) +
    stool +
    placed(64, 224, drawFigure(body, { costume: 'silentMan', shadow: false }), { scale: 0.96 })
  );
}

/** Sailor and parrot. Only one of them is ever asked, and both answer. */
export function drawSailor(phase: number, index: number, talks: boolean): string {
  const breath = breathOf(phase);
  // Hips, feet and the far arm come from the inner pose in both cases, so he doesn't shift his
  // stance when he starts or stops talking. The outer change brings the head, the near arm and the
  // face. Silent, he shuts his eyes in the third frame.
  const body = pose(
    talks
      ? {
          head: -3 + 3 * sine(phase),
          nearArm: { upper: 24 + 5 * sine(phase), fore: 96 + 14 * sine(phase), hand: 'open' },
          face: {
            turn: 0.6,
            look: { x: 0.7, y: -0.3 },
            brow: { tilt: -6, raise: isTalking(index) ? 5 : 2 },
            mouth: isTalking(index) ? 'talk' : 'none',
          },
        }
      : {
          nearArm: { upper: -30, fore: 36, hand: 'fist' },
          face: { turn: 0.2, look: { x: 1, y: -0.2 }, eyes: index === 2 ? 0 : 0.85, mouth: 'none' },
        },
    pose({
      hip: { x: 1, y: 2 + breath },
      lean: -2 - breath,
      nearFoot: { x: -18 },
      farFoot: { x: 18 },
      farArm: { upper: 16, fore: 40 },
    }),
  );
  // While they talk the parrot snaps between -8 on even frames and 4 on odd ones, in time with the
  // sailor's mouth. Otherwise it rocks gently by 3 to each side. Its height takes the same breath
  // as his hips, which keeps it on the shoulder.
  const nods = talks ? (isTalking(index) ? -8 : 4) : 3 * sine(phase);
  return placed(
    104,
    316,
    drawFigure(body, { costume: 'sailor' }) +
      placed(-45, -162 + breath, drawParrot(), { scale: 0.66, turn: nods }),
  );
}

/** The board has seen more waves than he has. */
export function drawSurfer(phase: number, index: number): Piece[] {
  const breath = breathOf(phase);
  const body = pose({
    hip: { x: -4, y: 3 + breath },
    lean: 6,
    head: -4 - breath,
    nearFoot: { x: -22 },
    farFoot: { x: 14 },
    nearArm: { upper: -30, fore: 30, hand: 'fist' },
    face: { eyes: index === 3 ? 0 : 0.8, look: { x: 1.2, y: -0.3 }, mouth: 'smile' },
  });
  // The goal is in the figure's own coordinates. With his feet at 80,336 it lands on 138,178 in
  // the box, which lies on the board; move either of them and this point needs a new value.
  const leaning = reachFor(body, 'far', [58, -158], 'open');
  const board = '#fbf3dc';
  // Something has tasted it, and thought better of it.
  const outline = `M-30 -8C-42 -110 -34 -250 0 -330C16 -292 27 -246 33 -200C20 -204 14 -190 22 -182
    C10 -178 12 -164 23 -162C18 -150 28 -142 37 -146C38 -98 36 -50 30 -8C14 4 -14 4 -30 -8Z`;
  // Drawn upwards from its lower end, so the tilt of 5 pivots near the sand. The piece goes ahead
  // of the surfer in the returned list, together with the shadow.
  const surfboard = placed(
    154,
    336,
    inked(outline, board, 3) +
      filled(
        'M-30 -8C-42 -110 -34 -250 0 -330C-18 -240 -22 -110 -14 0C-20 0 -26 -4 -30 -8Z',
        shadowOf(board, 0.24),
      ) +
      filled(
        `M-35 -110C-10 -96 12 -96 36 -110L35 -86C12 -72 -12 -72 -35 -86ZM-35 -74C-12 -60 12 -60 35 -74
          L34 -64C12 -50 -12 -50 -34 -64Z`,
        '#e5576a',
      ) +
      stroked('M0 -318L0 -6', '#c9a868', 2.6),
    { turn: 5 },
  );
  return [
    contactShadow(46, 156, 334) + surfboard,
    placed(80, 336, drawFigure(leaning, { costume: 'surfer' })),
  ];
}

/** The dealer: rings on every finger, and every finger on something that was yours. */
export function drawDealer(phase: number, index: number, talks: boolean): string {
  const breath = breathOf(phase);
  // The face and the stance are settled here for both moods, and the arms are added below. He
  // shuts his eyes in the fourth frame, but not while he talks.
  const body = pose({
    hip: { x: 0, y: 2 + breath },
    lean: talks ? 5 : 1,
    head: talks ? 4 * sine(phase) : 3,
    nearFoot: { x: -17 },
    farFoot: { x: 17 },
    face: {
      turn: talks ? 0.85 : 0.6,
      look: { x: 0.5, y: 0.1 },
      brow: { tilt: -8, raise: isTalking(index) ? 6 : 3 },
      eyes: index === 3 && !talks ? 0 : 1,
      mouth: talks && isTalking(index) ? 'talk' : 'smile',
    },
  });
  // Enters the two hands with opposite signs. At 4 the far hand is at -126 and the near one at
  // -114; at -4 they are at -118 and -122, so the palms pass each other.
  const rub = 4 * sine(phase);
  // Talking, the arms swing by angles, one forearm opening while the other folds. Silent, they aim
  // at points instead, because rubbing hands have to meet. Both ways build on the same body.
  const hands = talks
    ? pose(
        {
          nearArm: { upper: 16, fore: 84 + 16 * sine(phase), hand: 'open' },
          farArm: { upper: 44, fore: 116 - 14 * sine(phase), hand: 'open' },
        },
        body,
      )
    : reachFor(reachFor(body, 'far', [32 + rub * 0.4, -122 - rub], 'rest'), 'near', [24, -118 + rub], 'rest');
  return placed(98, 316, drawFigure(hands, { costume: 'dealer' }));
}

/** Behind the counter, which cuts her off at the foot of the box. */
export function drawBarmaid(phase: number, index: number, talks: boolean): string {
  const body = pose({
    lean: 2 + 1.5 * sine(phase),
    head: 3 * sine(phase - 0.1),
    face: {
      turn: talks ? 0.85 : 0.35,
      look: talks ? { x: 0.3, y: 0 } : { x: 0.8, y: 0.7 },
      mouth: talks && isTalking(index) ? 'talk' : 'smile',
      brow: { tilt: -4, raise: 3 },
    },
  });
  const turn = phase * 360;
  const far = reachFor(body, 'far', [44, -132]);
  // The polishing hand circles with a radius of 5 around 34,-124: phase 0 puts it at 39,-124 and a
  // quarter turn later it is at 34,-119. The other hand keeps a fixed goal, so the glass stays
  // put.
  const near = reachFor(far, 'near', [34 + 5 * cosine(phase), -124 + 5 * sine(phase)]);
  const glass =
    filled('M-13 -24L13 -24L9 14L-9 14Z', '#dff6f8', 0.85) +
    stroked('M-13 -24L13 -24L9 14L-9 14Z', LINE, 2.6) +
    stroked('M7 -18L5 6', '#ffffff', 3) +
    placed(
      2,
      -2,
      filled('M-14 0C-10 -12 12 -12 14 0C12 12 -10 12 -14 0Z', '#f7f1e0') +
        stroked('M-8 -2Q0 4 8 -2', '#b9b0a0', 2),
      { turn: turn / 8 },
    );
  // The clip ends at y 150 while her feet stand at 284, so the lower 134 pixels are cut away. Only
  // the shape of the clip counts, not its white fill. The reference goes by id, so no other
  // element in the same SVG document may be called counter, and the group must be closed after the
  // figure.
  return (
    `<clipPath id="counter">${box(-30, -40, 220, 190, '#fff')}</clipPath><g clip-path="url(#counter)">` +
    placed(
      74,
      284,
      drawFigure(near, {
        costume: 'barmaid',
        shadow: false,
        held: besideHand(near, placed(44, -140, glass, { turn: 8 })),
      }),
    ) +
    '</g>'
  );
}

/** Red cap, seven years old, chief engineer. */
export function drawCastleWithKid(phase?: number): Piece[] {
  const castle = placed(134, 176, drawSandcastle(), { scale: 0.86 });
  // Without a phase there is just the castle. The test is for undefined because 0 is a real phase,
  // the first moment of the patting, and a plain truth test would lose the child there.
  if (phase === undefined) return [castle];
  const pat = sine(phase);
  // The head turns back by as much as the body leans in, 3 each way, which keeps the gaze on the
  // castle. The grin fills the second half of the cycle.
  const body = pose({
    hip: { x: -12, y: 46 },
    lean: 26 + 3 * pat,
    bend: 6,
    head: -12 - 3 * pat,
    nearFoot: { x: -22, pitch: 34, toe: 30 },
    farFoot: { x: 24 },
    face: { look: { x: 1, y: 0.6 }, mouth: phase > 0.5 ? 'grin' : 'flat', brow: { tilt: 8, raise: 1 } },
  });
  // The hands pat in turn: when pat is 1 the far one is up at -92 and the near one down at -60,
  // and at -1 they are at -76 and -80. The second reach builds on the first, so both arms keep
  // their goals.
  const far = reachFor(body, 'far', [62, -84 - 8 * pat], 'open');
  const near = reachFor(far, 'near', [56, -70 + 10 * pat], 'open');
  return [castle, placed(14, 178, drawFigure(near, { costume: 'kid' }), { scale: CHILD })];
}

/**
 * Drawn close to 0,0 and handed to the figure as it is. The book and the glass are placed in the
 * figure's coordinates instead and go through besideHand first, so the two kinds can't be swapped
 * without moving the drawing.
 */
const PLASTER = placed(
  0,
  22,
  inked('M-15 -6L15 -6C20 -6 20 6 15 6L-15 6C-20 6 -20 -6 -15 -6Z', '#f0c9a0', 2.2) +
    box(-6, -5, 12, 10, '#fff4e4'),
  { turn: 70 },
);

/** The showers at sunset: somebody has met a crab. */
export function drawFirstAid(phase: number, index: number): Piece[] {
  const care = sine(phase);
  const kneeling = pose({
    hip: { x: -6, y: 46 },
    lean: 14 + care,
    bend: 5,
    head: 4,
    nearFoot: { x: -30, pitch: 44, toe: 40 },
    farFoot: { x: 32 },
    face: { look: { x: 1, y: 0.8 }, mouth: 'smile', brow: { tilt: -10, raise: 4 } },
  });
  // The far hand holds still while the near one dabs up and down by 4. The child's head moves with
  // the same care value, so the two stay in time.
  const guard = reachFor(reachFor(kneeling, 'far', [66, -52], 'rest'), 'near', [50, -62 + 4 * care], 'fist');
  // In the third frame the eyes squeeze shut and the mouth changes together, so the pain comes as
  // one short moment in the cycle.
  const kid = pose(
    {
      lean: -5,
      head: -2 + 2 * care,
      nearArm: { upper: -24, fore: -4, hand: 'rest' },
      farArm: { upper: -10, fore: 10, hand: 'rest' },
      face: {
        look: { x: 0.9, y: 0.8 },
        eyes: index === 2 ? 'squeezed' : 1,
        mouth: index === 2 ? 'ouch' : 'frown',
        brow: { tilt: -16, raise: 4 },
      },
    },
    SITTING,
  );
  const stool =
    linedBox(198, 334, 62, 10, '#f2c53a', 4) +
    linedBox(204, 344, 9, 34, '#d9a86c', 2) +
    linedBox(246, 344, 9, 34, '#d9a86c', 2);
  // Drawn around its own middle and set down at 196,334, apart from the child, so it doesn't
  // shrink or mirror with him. It lies over the child and under the lifeguard, whose hands may
  // cover it.
  const knee = ellipse(0, 0, 7, 5, '#d8404a') + stroked('M-4 -3L4 3M-1 -4L5 1', '#a8283c', 1.8);
  return [
    drawShowers(),
    stool +
      placed(218, 376, drawFigure(kid, { costume: 'kid', shadow: false }), { scale: CHILD, mirror: true }) +
      placed(196, 334, knee) +
      placed(96, 376, drawFigure(guard, { costume: 'lifeguard', held: PLASTER }), { scale: 0.94 }),
  ];
}

/** `push` from -1 to 1. */
const drawHammock = (push: number, sag: number, inside: string): string => {
  // A full push moves the belly of the net by 7, while the ends at 100 and 368 stay tied. The same
  // shift goes to whoever lies inside, so net and passenger swing together.
  const swing = round(7 * push);
  const [left, right] = [100, 368];
  // The sag lowers the net: 52 with somebody in it gives 304, and 16 when it is empty gives 268.
  // The curves below hang from this height, so one number makes the hammock look loaded.
  const low = 252 + sag;
  const net = ['#f6e3b4', '#e98a5c'];
  const back = `M${left} 240C150 ${low - 26} 310 ${low - 26} ${right} 240L${right} 246C310 ${low + 20} 150 ${low + 20} ${left} 246Z`;
  const front = `M${left} 244C${150 + swing} ${low + 12} ${310 + swing} ${low + 12} ${right} 244C${322 + swing} ${low + 62} ${140 + swing} ${low + 62} ${left} 244Z`;
  // The back of the net goes down first, then the passenger, then the front, so the body lies in
  // the net and not on it.
  return (
    stroked(`M88 226L${left} 242M${right + 10} 226L${right} 242`, LINE, 7) +
    stroked(`M88 226L${left} 242M${right + 10} 226L${right} 242`, '#d9c294', 3.4) +
    furniture(back, shadowOf(net[0], 0.3), 2.2) +
    placed(swing, 0, inside) +
    furniture(front, net[0], 2.6) +
    filled(
      `M${left} 244C${140 + swing} ${low + 62} ${322 + swing} ${low + 62} ${right} 244
        C${322 + swing} ${low + 50} ${140 + swing} ${low + 42} ${left} 244Z`,
      shadowOf(net[0], 0.3),
    ) +
    [26, 37, 48]
      .map((drop) => {
        // The cords hang at 26, 37 and 48 below the low point, between the front's upper curve at
        // 12 and its lower one at 62, and they shift with the swing so that they stay on the
        // cloth.
        const sides = `${146 + swing} ${low + drop} ${316 + swing} ${low + drop}`;
        return stroked(`M${left + 10} 250C${sides} ${right - 10} 250`, net[1], 4.5);
      })
      .join('')
  );
};

/** She has looked for the binoculars everywhere but on the beach. */
export function drawLifeguardInHammock(phase: number, index: number): Piece[] {
  // One entry for each frame, 0 to 3. A higher index would fail below, where the face is read from
  // a missing entry, so the animation can't have more than four frames unless this list grows.
  const search: PoseChange[] = [
    { nearArm: { upper: 4, fore: 70, hand: 'fist' }, face: { look: { x: 0.8, y: 0.9 } } },
    { nearArm: { upper: 18, fore: 84, hand: 'fist' }, face: { look: { x: 0.8, y: 0.9 } } },
    { nearArm: { upper: 40, fore: 130, hand: 'open' }, face: { look: { x: 0.2, y: -0.6 }, mouth: 'o' } },
    { nearArm: { upper: 6, fore: 76, hand: 'fist' }, face: { look: { x: 0.9, y: 0.6 }, eyes: 0 } },
  ];
  // The face is merged by hand because a later face key replaces the one from the spread as a
  // whole. The search comes last inside it, so the third frame turns the flat mouth into an o.
  // Lean, head and feet stand after the spread and hold for every frame.
  const body = reclining(phase, {
    ...search[index],
    lean: -44,
    head: 8,
    nearFoot: { x: 92, lift: 22, pitch: -40 },
    farFoot: { x: 84, lift: 30, pitch: -40 },
    face: { mouth: 'flat', brow: { tilt: -12, raise: 4 }, turn: 0.4, ...search[index].face },
  });
  const lying = placed(216, 326, drawFigure(body, { costume: 'lifeguard', shadow: false }), { scale: 0.96 });
  // The crown of the palm goes last, over the hammock and whoever lies in it, while trunk and post
  // come first, so the net hangs in front of them.
  return [drawPalm(), drawPost(), drawHammock(0.4 * sine(phase), 52, lying), drawPalmCrown(phase)];
}

/**
 * The same pieces in the same order as with the lifeguard, so nothing but the hammock changes when
 * she is gone. Empty, it swings the full 7 to each side; with her in it the push is just 0.4 of
 * that.
 */
export const drawEmptyHammock = (phase: number): Piece[] => [
  drawPalm(),
  drawPost(),
  drawHammock(sine(phase), 16, ''),
  drawPalmCrown(phase),
];

/** Left behind on a bench. The plant on the front page is smiling. */
export const drawNewspaper = (): string =>
  placed(
    0,
    0,
    inked('M-34 -8L26 -14L38 4L-26 10Z', '#f4f0e2', 2.2) +
      filled('M-34 -8L-22 -9L-14 9L-26 10Z', shadowOf('#f4f0e2', 0.2)) +
      stroked('M-14 -6L22 -10M10 -3L26 -5M13 1L30 -1', '#7d8794', 2.6) +
      ellipse(-2, 1, 9, 5, '#6fae5a') +
      circle(-2, 0, 2, lightOf('#f2c53a', 0.4)),
  );
