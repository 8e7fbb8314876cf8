// Who lives in the snow: penguins, a walrus, condors. They hurt nobody.
import { LINE, lightOf, shadowOf } from '../../core/colour.ts';
import {
  circle,
  contactShadow,
  ellipse,
  filled,
  furniture,
  inked,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { type Point, sine, type Transform } from '../../core/geometry.ts';
import { warp } from '../../core/paths.ts';
import { fluffy } from '../../nature/fluff.ts';

/** Rocks from foot to foot and looks to the left. 80 x 100, standing at 40, 98. */
export function drawPenguin(phase: number): string {
  const [coat, belly, beak, wool] = ['#3d4d72', '#f7f4ea', '#f0a83c', '#e58a5c'];
  // This one value drives the feet, the wings, the tilt of the body and the loose end of the
  // scarf, so they stay in step. At 0 he stands upright with both feet down.
  const sway = sine(phase);
  // Each foot is drawn with its sole on y 0 of its own origin. As y grows downwards, the lift goes
  // in with a minus sign.
  const foot = (x: number, lift: number) =>
    placed(
      x,
      -lift,
      inked('M-13 0C-15 -7 -4 -9 3 -8C10 -7 11 -3 10 0Z', beak, 2.4) +
        stroked('M-8 -1L-6 -5M-2 -1L-1 -5', shadowOf(beak), 1.6),
    );
  // The turn works out as -16 * side - 9 * sway: the resting angle is opposite on the two sides,
  // but the swing has the same sign. With sway at 1, side 1 gets -25 degrees and side -1 gets 7.
  const wing = (side: number) =>
    placed(
      side * 22,
      -54,
      inked('M-5 -4C-12 10 -12 26 -6 34C2 30 7 12 5 -3Z', coat, 2.6) +
        filled('M-5 -4C-12 10 -12 26 -6 34C-4 22 -4 10 -1 -4Z', shadowOf(coat, 0.4)),
      { turn: side * (-16 - 9 * sway * side), mirror: side > 0 },
    );
  // Later shapes cover earlier ones, so one wing comes first, behind the coat, and the other last,
  // in front of it. The scarf's hanging end is sheared by its distance from y -46: the knot stays
  // put, while the tip at y -22 moves almost 3 units when sway is 1.
  const body =
    wing(1) +
    inked(
      'M-25 -9C-33 -34 -27 -60 -20 -72C-16 -90 16 -90 20 -72C28 -58 33 -34 25 -9C14 -1 -14 -1 -25 -9Z',
      coat,
    ) +
    filled(
      'M-25 -9C-33 -34 -27 -60 -20 -72C-16 -82 -10 -85 -4 -86C-16 -60 -18 -30 -8 -4C-16 -4 -21 -6 -25 -9Z',
      shadowOf(coat, 0.4),
    ) +
    filled(
      'M-21 -10C-26 -32 -22 -48 -10 -52C4 -54 15 -46 17 -30C18 -20 16 -12 12 -7C2 -3 -12 -4 -21 -10Z',
      belly,
    ) +
    filled('M-21 -10C-26 -32 -22 -48 -10 -52C-16 -38 -16 -20 -9 -5C-14 -6 -18 -8 -21 -10Z', '#c3cbdc') +
    filled(
      'M-21 -62C-22 -78 -12 -82 -6 -74C0 -82 11 -78 10 -67C8 -58 -2 -55 -8 -55C-14 -55 -20 -57 -21 -62Z',
      belly,
    ) +
    ellipse(-13, -68, 2.6, 3.6, LINE) +
    ellipse(3, -68, 2.8, 3.8, LINE) +
    circle(-12, -69.4, 1, '#ffffff') +
    circle(4, -69.4, 1.1, '#ffffff') +
    inked('M-12 -64C-20 -64 -26 -60 -27 -57C-20 -55 -8 -55 -3 -59C-4 -63 -8 -65 -12 -64Z', beak, 2.2) +
    stroked('M-26 -57.500Q-15 -60 -5 -59', shadowOf(beak, 0.6), 1.6) +
    inked('M-24 -52C-12 -44 10 -44 24 -53L25 -46C12 -37 -12 -37 -25 -45Z', wool, 2.4) +
    inked(
      warp('M9 -45L20 -47L23 -24L12 -22Z', (x, y) => [x + sway * 0.12 * (y + 46), y]),
      wool,
      2.2,
    ) +
    stroked('M-12 -45L-11 -40M2 -44L2 -39M15 -46L16 -41', '#fff0cf', 2.4) +
    wing(-1);
  // A positive sway lifts the foot at -11, a negative one the foot at 13, and never both. The body
  // leans over the foot that stays down: at sway 1 the left foot is 7 up, and the body is 3 to the
  // right, 4.5 up and turned by 7 degrees.
  return placed(
    40,
    98,
    contactShadow(30) +
      foot(-11, Math.max(0, sway) * 7) +
      foot(13, Math.max(0, -sway) * 7) +
      placed(sway * 3, -3 - Math.abs(sway) * 1.5, body, { turn: sway * 7 }),
  );
}

/**
 * Rim, filling and highlight lie on top of each other. The filling is 1.8 smaller than the rim, so
 * the radius has to stay above 1.8; the walrus passes 5 to 16.
 */
const drawBubble = (x: number, y: number, radius: number): string =>
  ellipse(x, y, radius, radius, '#6f9cc0') +
  ellipse(x, y, radius - 1.8, radius - 1.8, '#c4e4f4') +
  ellipse(x + radius * 0.3, y - radius * 0.42, radius * 0.22, radius * 0.3, '#ffffff');

/** Sleeps on his chin, with supper still in his mouth. 340 x 180, lying on the lower edge. */
export function drawWalrus(phase: number): string {
  const hide = '#b98272';
  const dark = shadowOf(hide, 0.34);
  // Brings the sine into the range 0 to 1, upside down: a sine of 1 is breathed out, -1 is
  // breathed in. Back, head, fish and bubble all read this value and so breathe together.
  const breath = 0.5 - 0.5 * sine(phase + 0.25);
  // The back rises from the ground up, the head only follows.
  const swell: Transform = (x, y) => {
    // Height above the ground line at y 172, about 0.9 at the top of the back. Without the clamp,
    // the points below that line would be pushed down as he breathes in.
    const high = Math.max(0, (172 - y) / 140);
    // A bell curve around x 205: full lift there, about a third of it 90 units to either side, and
    // next to nothing at the shoulder near x 62, where the head lies.
    const along = Math.exp(-(((x - 205) / 90) ** 2));
    // For the point 150, 46 in a full breath, high is 0.9 and along about 0.69, so it rises by
    // some 5.6 of the possible 9 units.
    return [x, y - 9 * breath * high * along];
  };
  // Hide, shade, folds and the snow on top must all go through this same swell, or they would
  // slide apart with the first breath.
  const back = (path: string) => warp(path, swell);
  const tail =
    inked(
      'M286 150C304 138 320 130 334 136C330 146 326 150 322 154C330 158 334 166 330 172C312 176 294 172 280 168Z',
      hide,
    ) + filled('M286 160C304 160 318 158 322 154C330 158 334 166 330 172C312 176 294 172 280 168Z', dark);
  const body =
    inked(
      back(
        'M62 172C54 120 84 62 150 46C214 32 276 78 300 140C306 158 300 170 286 173C220 177 130 177 62 172Z',
      ),
      hide,
    ) +
    filled(
      back(
        'M62 172C54 120 84 62 150 46C120 74 118 130 168 152C214 168 262 164 296 160C296 168 292 172 286 173C220 177 130 177 62 172Z',
      ),
      dark,
    ) +
    stroked(
      back('M206 60C232 70 252 90 264 112M190 84C206 90 220 102 228 114M244 140Q262 140 276 134'),
      dark,
      3,
    ) +
    stroked(back('M176 48C212 46 248 70 270 104'), lightOf(hide, 0.4), 4, 0.8) +
    // He has been lying here for a while.
    inked(
      back(
        'M146 50C158 32 190 30 206 38C222 40 238 52 240 62C226 58 220 66 208 58C196 60 186 52 174 56C164 58 156 50 146 50Z',
      ),
      '#f3f7fc',
      2.4,
    ) +
    filled(back('M146 50C158 32 176 32 184 34C170 40 168 50 174 56C164 58 156 50 146 50Z'), '#b9cae4');
  const flipper =
    inked('M150 150C172 150 196 158 204 172C180 178 146 178 132 174C130 160 138 152 150 150Z', hide) +
    filled('M132 174C130 166 134 158 140 154C150 164 176 170 204 172C180 178 146 178 132 174Z', dark);
  // `x` is the middle of the root at y 134, and `lean` moves the tip sideways. The pair leans
  // outwards: root 62 with -3 ends at 59, root 92 with 3 ends at 95.
  const tusk = (x: number, lean: number) =>
    inked(
      `M${x - 7} 134L${x + 7} 134C${x + 7} 152 ${x + 4 + lean} 164 ${x + lean} 173C${x - 4 + lean} 162 ${x - 8} 150 ${x - 7} 134Z`,
      '#fff4da',
      2.6,
    ) +
    filled(
      `M${x - 7} 134L${x - 2} 134C${x - 2} 150 ${x - 1 + lean} 162 ${x + lean} 173C${x - 4 + lean} 162 ${x - 8} 150 ${x - 7} 134Z`,
      '#d3bd9c',
    );
  // Hangs between the tusks and the muzzle in painting order, so the lips cover its upper end.
  // Breath turns it from -14 to -4 degrees.
  const fish = placed(
    80,
    146,
    inked('M-6 -8C-8 4 -6 14 0 20L-12 32L4 28L16 33L9 19C13 12 12 0 9 -8Z', '#7fb4c9', 2.4) +
      filled('M-6 -8C-8 4 -6 14 0 20L-12 32L1 28C4 16 0 4 -1 -8Z', shadowOf('#7fb4c9')),
    { turn: -14 + 10 * breath, scale: 0.82 },
  );
  const whiskers = [
    'M52 126L28 122',
    'M52 132L26 134',
    'M54 138L32 146',
    'M98 126L122 124',
    'M98 132L124 136',
    'M96 138L116 147',
  ].map((path) => stroked(path, '#fff0d0', 2));
  const muzzle = (x: number) => inked(fluffy(x, 129, 38, 30, 4, 5), lightOf(hide, 0.3), 2.6);
  // The radius goes from 5 to 16. The head shifts the centre left by 0.8 of it, so the right edge
  // stays near the nose, moving just from x 61 to about 63, while the bubble grows to the left.
  const bubble = 5 + 11 * breath;
  const head =
    inked(
      'M34 124C28 88 46 62 76 60C108 60 126 86 120 124C116 144 98 152 76 152C54 152 38 144 34 124Z',
      hide,
    ) +
    filled('M34 124C28 88 46 62 70 60C50 80 46 112 60 149C46 146 37 138 34 124Z', dark) +
    stroked('M62 72Q76 67 92 72M66 80Q77 76 88 80', dark, 2.8) +
    stroked('M48 101Q56 108 65 102M88 102Q97 108 106 101', LINE, 3.2) +
    stroked('M46 92Q55 87 64 92M89 92Q98 87 107 91', dark, 3) +
    tusk(62, -3) +
    tusk(92, 3) +
    fish +
    muzzle(62) +
    muzzle(92) +
    whiskers.join('') +
    [54, 62, 70, 84, 92, 100].map((x, i) => circle(x, 128 + (i % 2) * 5, 1.6, dark)).join('') +
    filled('M66 112C70 106 84 106 88 112C87 119 67 119 66 112Z', LINE) +
    drawBubble(60 - bubble * 0.8, 119 + bubble * 0.2, bubble);
  // The body is painted over the root of the tail, the flipper and the head over the body. The
  // head rises by 2.4 at most and takes fish, tusks and bubble with it.
  return placed(176, 174, contactShadow(158)) + tail + body + flipper + placed(0, -2.4 * breath, head);
}

/**
 * Only colours change with age here; the one difference in shape is the comb, which
 * `drawCondorHead` leaves out for the young. `skin` is used by the head alone.
 */
interface Plumage {
  feathers: string;
  band: string;
  collar: string;
  skin: string;
}
const OLD: Plumage = { feathers: '#46506e', band: '#dfe6ee', collar: '#f7f4ea', skin: '#d98a78' };
const YOUNG: Plumage = { feathers: '#8c8f9e', band: '#b4b6bf', collar: '#a3a1a8', skin: '#8d7a80' };

/** Bald, hook-beaked, looking to the left. 0,0 is where the neck leaves the collar. */
const drawCondorHead = ({ skin }: Plumage, isYoung: boolean): string =>
  inked('M10 -4C2 -8 -4 -16 -12 -16C-22 -16 -28 -8 -26 0C-24 8 -12 9 -4 8L10 10Z', skin, 2.4) +
  filled('M10 10L-4 8C-12 9 -24 8 -26 0C-16 5 -2 3 10 4Z', shadowOf(skin)) +
  (isYoung ? '' : inked('M-24 -12C-22 -20 -12 -22 -8 -16C-14 -15 -20 -13 -24 -12Z', '#b8525a', 2)) +
  inked('M-24 -8C-34 -10 -42 -4 -41 6C-36 2 -30 4 -25 3Z', '#f1dfb4', 2.2) +
  circle(-18, -6, 3.4, '#fffdf6', LINE, 1.4) +
  circle(-19, -5.8, 1.6, LINE) +
  stroked('M-23 -11L-14 -9', LINE, 2);

/**
 * A right wing with its root near x 0 and its tips beyond 100; the left one is this drawing
 * mirrored. The line break is plain white space in path data.
 */
const WING = `M4 -7C22 -20 52 -24 82 -19L108 -17L90 -11L113 -6L91 -4L111 6L87 4L102 15L78 10
  C62 19 30 17 4 12Z`;
const WING_BAND = 'M16 -5C36 -13 56 -14 76 -11L72 -3C54 -6 36 -4 18 3Z';
/**
 * Shares the points 78 10, 102 15 and 87 4 with the outline in `WING`, so a change to those
 * feathers has to be made in both.
 */
const WING_SHADE = 'M4 12C30 17 62 19 78 10L102 15L87 4C60 10 30 8 4 4Z';

/** Both wings wide open, seen from ahead; the tips feel the wind. 240 x 100. */
export function drawGlidingCondor(phase: number, isYoung = false): string {
  const plumage = isYoung ? YOUNG : OLD;
  const { feathers, band, collar } = plumage;
  const bend = 13 + 7 * sine(phase);
  // The square keeps the root nearly still and lets the tip do the moving. With bend at its
  // largest, 20, a point at x 110 goes up by 15, one at x 55 stays where it is, and the root sinks
  // by 5.
  const flex: Transform = (x, y): Point => [x, y - bend * (x / 110) ** 2 + 5];
  const wing =
    inked(warp(WING, flex), feathers) +
    filled(warp(WING_SHADE, flex), shadowOf(feathers, 0.36)) +
    filled(warp(WING_BAND, flex), band) +
    stroked(warp('M30 -9L27 0M45 -12L42 -3M60 -13L57 -4', flex), shadowOf(band, 0.36), 1.8);
  // The collar comes last to hide the seam between neck and body. The bird floats 4 up and down
  // with the phase shifted by 0.2, so this does not coincide with the bending of the wings.
  return placed(
    120,
    50 + 4 * sine(phase + 0.2),
    placed(0, 0, wing) +
      placed(0, 0, wing, { mirror: true }) +
      inked('M-12 8L-18 34L-8 31L0 37L8 31L18 34L12 8Z', feathers, 2.6) +
      inked('M-17 -6C-18 12 -10 24 0 25C10 24 18 12 17 -6C8 -14 -8 -14 -17 -6Z', feathers) +
      filled(
        'M-17 -6C-18 12 -10 24 0 25C-6 16 -8 2 -6 -12C-10 -11 -14 -9 -17 -6Z',
        shadowOf(feathers, 0.36),
      ) +
      placed(-4, -10, drawCondorHead(plumage, isYoung)) +
      inked(fluffy(0, -5, 32, 15, 6, 6), collar, 2.4),
  );
}

/**
 * Both wings use the body's own coordinates: this one reaches down to y 55, the far one up to y
 * -54. They are painted on either side of the body.
 */
const NEAR_WING = `M-38 -2C-26 20 4 36 34 44L60 55L51 46L75 52L60 41L82 43L62 33L76 30L54 24
  C42 16 34 6 26 0Z`;
const FAR_WING = `M-28 -4C-18 -26 10 -42 34 -46L58 -54L50 -46L74 -50L60 -41L80 -40L60 -33L74 -28L52 -24
  C42 -14 32 -8 24 -2Z`;

/** The same bird passing by, to the left. 240 x 100. */
export function drawPassingCondor(phase: number): string {
  const { feathers, band, collar } = OLD;
  // Stretches the heights by 0.87 to 1.13 around y 0. The roots hardly move, and both wings open
  // and close together: the near tip at y 55 travels between about 48 and 62.
  const lift = 1 + 0.13 * sine(phase);
  const beat: Transform = (x, y) => [x, y * lift];
  const farWing =
    inked(warp(FAR_WING, beat), shadowOf(feathers, 0.3)) +
    filled(warp('M-6 -12C6 -26 22 -34 40 -38L46 -30C32 -26 18 -18 8 -8Z', beat), shadowOf(band, 0.3));
  const nearWing =
    inked(warp(NEAR_WING, beat), feathers) +
    filled(
      warp('M-38 -2C-26 20 4 36 34 44L60 55L50 46C24 36 -8 22 -22 -2Z', beat),
      shadowOf(feathers, 0.36),
    ) +
    filled(warp('M-12 6C4 20 24 28 46 36L50 28C34 22 16 14 4 4Z', beat), band) +
    stroked(warp('M8 8L0 16M20 14L14 24M34 21L29 31', beat), shadowOf(band, 0.36), 1.8);
  // From back to front: far wing, tail, body, head, collar, near wing. The collar has to follow
  // the head to cover its joint, and the near wing has to follow everything.
  return placed(
    112,
    46 + 4 * sine(phase + 0.2),
    farWing +
      inked('M48 0L92 -8L84 0L96 5L84 8L90 16L46 12Z', feathers, 2.6) +
      inked('M-52 -4C-36 -16 14 -14 56 0C60 6 56 12 48 13C10 22 -34 20 -52 8Z', feathers) +
      filled('M-52 8C-34 20 10 22 48 13C20 12 -20 12 -52 4Z', shadowOf(feathers, 0.36)) +
      placed(-58, 0, drawCondorHead(OLD, false)) +
      inked(fluffy(-49, 3, 19, 30, 8, 6), collar, 2.4) +
      nearWing,
  );
}

/** A nut as large as a fist, and it has begun to grow. 50 x 50. */
export function drawNut(): string {
  // The sprout is painted before the shell, which covers its root, and the mound of snow last, so
  // that the nut sits in it.
  const shell = '#a8683a';
  return (
    furniture('M25 15C24 8 26 4 31 1', '#6fae4e', 2) +
    furniture('M30 3C32 -6 44 -6 46 -1C42 5 35 6 30 3Z', '#7fbf4f', 1.8) +
    inked('M25 12C40 12 47 22 45 33C43 43 35 48 25 48C15 48 7 43 5 33C3 22 10 12 25 12Z', shell, 2.6) +
    filled('M25 12C10 12 3 22 5 33C7 43 15 48 25 48C15 40 13 22 25 12Z', shadowOf(shell, 0.38)) +
    stroked('M26 14C32 24 32 38 27 46M36 18C40 26 39 36 35 42', shadowOf(shell, 0.5), 2.2) +
    stroked('M31 17C35 19 38 22 39 25', lightOf(shell, 0.6), 2.8) +
    inked('M-4 52C2 40 12 42 17 46C24 40 34 41 38 46C44 42 50 45 54 52Z', '#f7fafd', 1.4, '#8ea6c8')
  );
}
