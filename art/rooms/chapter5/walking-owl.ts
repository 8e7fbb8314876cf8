// Freedom on foot: chin up, wings behind the back, like an inspector. Faces right; 0,0 is the ground, 168 px tall.
import { lightOf } from '../../core/colour.ts';
import { contactShadow, filled, inked, placed, stroked } from '../../core/drawing.ts';
import { cosine, type Point, round, sine } from '../../core/geometry.ts';
import { cycle, type Picture } from '../../core/picture.ts';
import { drawOwlHead, OWL_COLOURS } from '../../figure/owl.ts';
import { STANDING } from '../../figure/pose.ts';

const { feathers, shadow, breast } = OWL_COLOURS;
const CLAW = '#f0a83c';

/**
 * Phases count whole turns, and no phase at all means standing. From 0 to 0.5 the foot slides back
 * along the ground from 17 to -17, then it swings forward through the air. The far leg runs half a
 * turn apart, so one foot carries while the other swings.
 */
function drawLeg(phase: number | undefined, far: boolean): string {
  const turn = (phase ?? 0) + (far ? 0.5 : 0);
  const walking = phase !== undefined;
  const x = walking ? 17 * cosine(turn) : far ? 11 : -7;
  // The cut at zero keeps the foot on the ground for half the turn. At 0.75 the sine is -1, so the
  // foot is 13 up just as x passes 0.
  const lift = walking ? Math.max(0, -sine(turn)) * 13 : 0;
  const hip: Point = [far ? 6 : -2, -44];
  // Halfway between hip and foot, pushed 5 forward so that the leg bends. With the near foot at 0
  // and 13 up, this gives 4, -33.1.
  const knee: Point = [(hip[0] + x) / 2 + 5, -24 - lift * 0.7];
  const leg = `M${hip[0]} ${hip[1]}L${round(knee[0])} ${round(knee[1])}L${round(x)} ${round(-5 - lift)}`;
  const colour = far ? '#b9772e' : CLAW;
  const foot = inked('M-9 3L-5 -5L4 -6L17 0L16 4L6 2L5 5L-2 2Z', colour, 2);
  return (
    stroked(leg, '#1b2230', 10) + stroked(leg, colour, 5.4) + placed(x, -4 - lift, foot, { turn: lift * 1.8 })
  );
}

function drawWalkingOwl(sway: number, walk?: number, blinks = false): string {
  // The absolute value gives two rises in one turn, one for each step, highest at 0.25 and 0.75
  // when the legs pass each other.
  const bob = walk === undefined ? 1.2 * sine(sway) : 3 * Math.abs(sine(walk));
  const nod = walk === undefined ? 0 : 3 * sine(walk * 2 + 0.1);
  const speckles: Point[] = [
    [22, -86],
    [30, -70],
    [18, -62],
    [26, -52],
  ];
  const body =
    inked('M-26 -44C-44 -34 -56 -22 -60 -10C-46 -8 -26 -18 -12 -30Z', shadow, 2.6) +
    inked('M-24 -104C-44 -84 -42 -48 -14 -36C10 -28 40 -38 42 -66C44 -88 34 -106 22 -112Z', feathers) +
    inked('M10 -108C30 -100 44 -84 40 -62C36 -44 18 -36 4 -38C14 -56 18 -84 10 -108Z', breast, 2) +
    speckles.map(([x, y]) => filled(`M${x - 3} ${y}Q${x} ${y + 6} ${x + 3} ${y}Z`, shadow)).join('') +
    inked('M-20 -98C-44 -80 -54 -50 -50 -24C-36 -24 -14 -40 -4 -58C2 -74 -4 -92 -20 -98Z', feathers, 2.6) +
    filled('M-20 -98C-44 -80 -54 -50 -50 -24C-44 -24 -38 -27 -32 -31C-36 -50 -32 -78 -20 -98Z', shadow) +
    stroked('M-14 -72C-22 -56 -30 -46 -40 -36M-8 -62C-16 -50 -22 -44 -30 -38', shadow, 2.4) +
    stroked('M-8 -92C-2 -84 0 -76 -2 -68', lightOf(feathers, 0.4), 2.6);
  const head = drawOwlHead({ ...STANDING.face, look: { x: 1, y: -0.2 }, eyes: blinks ? 0 : 0.9 });
  // The far leg comes first so that the near one covers it, and the body hides both hips. Only
  // body and head take the bob; the feet stay on the ground.
  return (
    contactShadow(34, 2, 1) +
    drawLeg(walk, true) +
    drawLeg(walk, false) +
    placed(0, -bob, body) +
    placed(8 + nod, -124 - bob, head, { scale: 0.68, turn: -4 })
  );
}

const inBox = (content: string) => placed(54, 166, content);

/**
 * Walking passes a sway of 0, which has no effect once walk is given. Standing, the second frame
 * rises by 1.2 and the fourth shuts the eyes, so the first and third are alike.
 */
export const WALKING_OWL: Picture = {
  size: [110, 170],
  animations: {
    1: cycle(8, 0.7, (walk) => inBox(drawWalkingOwl(0, walk))),
    2: cycle(4, 2.4, (_, i) => inBox(drawWalkingOwl(i === 1 ? 0.25 : 0, undefined, i === 3))),
  },
};
