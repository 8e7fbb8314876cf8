// Dr. Zorozaza at work. In a box of 200 x 320 her ground point is 100,320; she looks to the right.
import { LINE } from '../../core/colour.ts';
import { furniture, placed, stroked } from '../../core/drawing.ts';
import { cosine, type Point, sine } from '../../core/geometry.ts';
import { cycle, type Picture } from '../../core/picture.ts';
import { CLIPBOARD, SHEARS } from '../../figure/doctor.ts';
import { drawFigure } from '../../figure/figure.ts';
import { type Pose, pose } from '../../figure/pose.ts';
import { besideHand, reachFor } from '../../figure/reach.ts';

const STANCE = pose({
  hip: { x: -2, y: 2 },
  lean: 1,
  nearFoot: { x: -13 },
  farFoot: { x: 14 },
  farArm: { upper: 12, fore: 40 },
});

/** The pocket with the pruning shears goes over the coat, but under the arm. */
const POCKET =
  placed(-15, -86, SHEARS, { turn: -8, scale: 0.75 }) +
  furniture('M-27 -88L-4 -86L-5 -62C-11 -58 -21 -58 -27 -62Z', '#f3f1e8', 1.8);

const show = (shown: Pose, held: string): string =>
  placed(100, 320, drawFigure(shown, { costume: 'doctor', held: besideHand(shown, POCKET + held) }));

/** The clipboard at her side; what is on it is nobody's business. */
function withLoweredClipboard(body: Pose, breath: number): string {
  const grip: Point = [20, -96 + breath];
  const held = reachFor(body, 'near', grip);
  return show(held, placed(grip[0] + 8, grip[1] + 10, CLIPBOARD, { turn: 12, scale: 0.92 }));
}

function watching(phase: number, index: number): string {
  const breath = 0.5 - 0.5 * cosine(phase);
  const body = pose(
    {
      hip: { y: 2 + breath },
      head: -3,
      face: {
        eyes: index === 3 ? 0 : 1,
        look: { x: 1.1, y: -0.1 },
        brow: { tilt: -5, raise: 4 },
        mouth: 'smile',
        turn: 0.2,
      },
    },
    STANCE,
  );
  return withLoweredClipboard(body, breath);
}

const WORDS = ['talk', 'flat', 'talk', 'o'] as const;

/** One hand explains. Whatever she says, she means it. */
function talking(phase: number, index: number): string {
  const rhythm = sine(phase);
  const body = pose(
    {
      hip: { y: 2 },
      lean: 2 + rhythm,
      head: -2 + 3 * sine(phase - 0.15),
      farArm: { upper: 46 + 8 * rhythm, fore: 104 + 16 * rhythm, hand: 'open' },
      face: { look: { x: 1, y: 0 }, brow: { tilt: -6, raise: 4 + rhythm }, mouth: WORDS[index], turn: 0.4 },
    },
    STANCE,
  );
  return withLoweredClipboard(body, 0);
}

/** Head down, pen busy: now nobody watches. */
function writing(phase: number): string {
  const [across, down] = [sine(phase) * 5, cosine(phase * 2) * 2];
  const body = pose(
    {
      lean: 6,
      bend: 5,
      head: 17 + sine(phase),
      face: { eyes: 0.42, look: { x: 0.9, y: 1 }, brow: { tilt: 4, raise: 0 }, mouth: 'flat', turn: 0.3 },
    },
    STANCE,
  );
  const pen: Point = [42 + across, -128 + down];
  const held = reachFor(reachFor(body, 'far', [54, -118]), 'near', pen);
  const quill = `M${pen[0] + 3} ${pen[1] + 9}L${pen[0] - 7} ${pen[1] - 20}`;
  return show(
    held,
    placed(48, -124, CLIPBOARD, { turn: 24, scale: 0.95 }) +
      stroked(quill, LINE, 6.5) +
      stroked(quill, '#d9564a', 3),
  );
}

/** Both hands on the clipboard, and for once no smile. */
function mourning(): string {
  const body = pose(
    {
      lean: 4,
      bend: 5,
      head: 22,
      face: { eyes: 0.16, look: { x: 0.6, y: 1 }, brow: { tilt: -14, raise: 2 }, mouth: 'frown', turn: 0.2 },
    },
    STANCE,
  );
  const held = reachFor(reachFor(body, 'far', [32, -96]), 'near', [12, -94]);
  return show(held, placed(24, -92, CLIPBOARD, { turn: 4, scale: 0.92 }));
}

export const DOCTOR: Picture = {
  size: [200, 320],
  animations: {
    0: cycle(4, 2.4, watching),
    1: { frames: [mourning()] },
    2: cycle(4, 0.8, (_, i) => writing((i % 2) / 2 + 0.25)),
    3: cycle(4, 0.9, talking),
  },
  margin: 30,
  detail: 1.2,
};
