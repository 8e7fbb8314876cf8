// Crabs as big as wardrobes. 200 x 200; the middle of the body is 0,0 and the ground lies at y 88.
// In a nest only the eyes look out of the rock; when they rise, so do the claws.
import { lightOf, MONSTER_LINE, shadowOf } from '../core/colour.ts';
import { circle, contactShadow, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { cosine, type Point, round, sine, solveJoint } from '../core/geometry.ts';
import { cycle, type Picture } from '../core/picture.ts';
import type { Drawing } from '../core/sprite.ts';

/**
 * Plain data shared by the nest, the walker and the lone claw. `mark` is finished markup in the
 * coordinates of SHELL; drawShell paints it over the shade and the highlight but under the mouth,
 * so it has to be drawn around the same 0,0.
 */
interface Crab {
  shell: string;
  /** What tells this crab from the others, around the middle of its shell. */
  mark: string;
  /** Colour of the claws' tips. */
  tips: string;
}

/**
 * x, y is the middle of the cone and `size` is half the width of its foot. For size 10 at 0,0 the
 * foot runs from -10 to 10 at y 6 and the top from -5 to 5 at y -6. The dark opening sits at y -5
 * and comes last, so it covers the top edge.
 */
const BARNACLE = (x: number, y: number, size: number) =>
  inked(
    `M${x - size} ${y + size * 0.6}L${x - size * 0.5} ${y - size * 0.6}L${x + size * 0.5} ${y - size * 0.6}L${x + size} ${y + size * 0.6}Z`,
    '#d9d3c4',
    1.8,
    MONSTER_LINE,
  ) + ellipse(x, y - size * 0.5, size * 0.34, size * 0.2, MONSTER_LINE);

/**
 * The can is drawn around its own 0,0 and then tilted, shrunk and moved to the upper right of the
 * shell. The bent lid comes last because it has to cover the upper rim.
 */
const TIN_CAN = placed(
  40,
  -50,
  inked('M-22 -30L20 -34L24 14L-18 18Z', '#9fb4bc', 2.6, MONSTER_LINE) +
    filled('M-22 -30L-10 -31L-6 17L-18 18Z', shadowOf('#9fb4bc', 0.36)) +
    filled('M-20.500 -14L21 -18L23 2L-19 6Z', '#f08a3c') +
    circle(2, -7, 7, '#fff4d8') +
    stroked('M-22 -30L20 -34M-18 18L24 14', '#dfe9ea', 3) +
    inked('M-20 -32C-30 -46 -8 -56 8 -52C20 -50 24 -40 20 -34Z', '#c3d0d6', 2.2, MONSTER_LINE),
  { turn: 17, scale: 0.92 },
);

/**
 * `satisfies` checks the entries against Crab but keeps the literal keys, so a misspelt
 * CRABS.wanderer is a compile error.
 */
export const CRABS = {
  young: {
    shell: '#d9604f',
    tips: '#f4e2c8',
    mark: BARNACLE(-30, -16, 11) + BARNACLE(24, -30, 9) + BARNACLE(42, -6, 7),
  },
  wanderer: { shell: '#c9704a', tips: '#f4e2c8', mark: TIN_CAN },
  old: {
    shell: '#a8566c',
    tips: '#f7c23c',
    mark:
      BARNACLE(-36, -8, 12) +
      BARNACLE(-10, -32, 10) +
      BARNACLE(22, -26, 12) +
      BARNACLE(46, -2, 9) +
      stroked('M-14 -6L6 10M-8 8L8 -6', MONSTER_LINE, 3),
  },
} satisfies Record<string, Crab>;

/** A claw that opens upwards; 0,0 is its joint. `open` from 0 to 1. */
function drawClaw(open: number, colour: string, tips: string): string {
  // Both halves are drawn around the joint at 0,0, which lets drawClaw open them by turning alone.
  const lower =
    inked(
      'M-14 8C-34 -10 -34 -46 -12 -66C-8 -70 -2 -66 -4 -60C-10 -44 -4 -30 8 -24L14 4Z',
      colour,
      3,
      MONSTER_LINE,
    ) +
    filled('M-14 8C-34 -10 -34 -46 -12 -66C-24 -40 -20 -10 0 6Z', shadowOf(colour, 0.34)) +
    filled('M-22 -54C-18 -60 -14 -64 -12 -66C-8 -70 -2 -66 -4 -60C-6 -55 -7 -50 -7 -46Z', tips) +
    filled('M-8 -44L2 -42L-6 -36ZM-5 -34L5 -32L0 -26Z', '#fff4e0');
  const thumb =
    inked(
      'M2 2C-4 -14 4 -30 12 -42C18 -52 22 -62 30 -64C38 -52 36 -20 18 2Z',
      lightOf(colour, 0.1),
      3,
      MONSTER_LINE,
    ) +
    filled('M22 -54C25 -60 27 -63 30 -64C34 -58 35 -50 35 -42Z', tips) +
    filled('M10 -36L0 -32L8 -26Z', '#fff4e0');
  // The halves turn away from one another: at `open` 1 the left one leans 12 degrees out and the
  // thumb 34, at 0 the thumb tips 4 degrees inwards so that the claw looks shut. The disc comes
  // last and hides the seam at the joint.
  return (
    placed(0, 0, lower, { turn: -12 * open }) +
    placed(6, -2, thumb, { turn: 38 * open - 4 }) +
    circle(2, 2, 9, colour, MONSTER_LINE, 2.6)
  );
}

interface CrabState {
  /** Of the walk, or of whatever repeats. */
  phase: number;
  /** 1 right, -1 left, 0 stands. */
  walks?: number;
  /**
   * Opening of the right claw from 0 to 1. The left claw gets 1 minus this, so the two snap in
   * turn: at 0 the right is shut while the left is wide open, and 0.5 leaves both half open.
   */
  claws: number;
  /**
   * More than a look: 'dizzy' also lowers and tips the claws, changes the mouth and brings the
   * stars, while 'angry' adds the lids.
   */
  eyes: 'calm' | 'angry' | 'dizzy';
  /** How far the eyes have come out. */
  rise: number;
}

function drawEyes({ eyes, rise, phase }: CrabState, colour: string): string {
  return [-1, 1]
    .map((side) => {
      // With `rise` 1 and `phase` 0 the left eye lies at -22, -68 and the right one at 22, -72;
      // the 4 px keep the pair from looking ruled. At `rise` 0 they sit at y -34 and -38, close to
      // the shell.
      const [x, y] = [side * (17 + rise * 5) + 2 * sine(phase), -34 - rise * 34 - (side > 0 ? 4 : 0)];
      // The stalk ends 6 px below the middle of the ball, which has a radius of 14 and is painted
      // later, so the end stays hidden.
      const stalk = `M${side * 14} -26Q${round(side * 20)} ${round(y * 0.7)} ${round(x)} ${round(y + 6)}`;
      const ball = circle(x, y, 14, '#fff6d8', MONSTER_LINE, 3);
      const look =
        eyes === 'dizzy'
          ? stroked(
              `M${round(x - 6)} ${round(y - 6)}L${round(x + 6)} ${round(y + 6)}M${round(x + 6)} ${round(y - 6)}L${round(x - 6)} ${round(y + 6)}`,
              MONSTER_LINE,
              3.4,
            )
          : ellipse(x - 4, y + 1, 5, eyes === 'angry' ? 6 : 7, MONSTER_LINE) +
            circle(x - 2.4, y - 2, 2, '#ffffff');
      // A half disc in the shell's colour covers the top of the ball. The opposite turns for left
      // and right push both inner ends down, which makes the scowl.
      const lid =
        eyes === 'angry'
          ? placed(
              x,
              y,
              filled('M-14 -3A14 14 0 0 1 14 -3Z', colour) + stroked('M-14 -3L14 -3', MONSTER_LINE, 3.6),
              {
                turn: side * -14,
              },
            )
          : '';
      return stroked(stalk, MONSTER_LINE, 15) + stroked(stalk, colour, 9) + ball + look + lid;
    })
    .join('');
}

/** Three stars go round the head. */
const drawStars = (phase: number): string =>
  [0, 1, 2]
    .map((i) => {
      // In one cycle the stars go a third of the way round, so each arrives where its neighbour
      // began and the path joins up when the cycle repeats.
      const turn = phase / 3 + i / 3;
      // Size follows height on the ring: 1.1 at the lowest point, which reads as near, and 0.5 at
      // the highest, which reads as far away.
      const size = 0.8 + 0.3 * sine(turn);
      return placed(
        62 * cosine(turn),
        -92 + 13 * sine(turn),
        inked('M0 -13L4 -4L13 -3L6 3L8 12L0 7L-8 12L-6 3L-13 -3L-4 -4Z', '#f8d65a', 2, MONSTER_LINE),
        { scale: size, turn: phase * 120 },
      );
    })
    .join('');

const SHELL = 'M-76 10C-82 -20 -50 -44 0 -44C50 -44 82 -20 76 10C66 40 34 52 0 52C-34 52 -66 40 -76 10Z';

function drawShell({ shell, mark }: Crab, { eyes, phase }: CrabState): string {
  const mouth = eyes === 'dizzy' ? 'M-16 34Q-8 28 0 34T16 34' : 'M-18 32L-12 38L-6 32L0 38L6 32L12 38L18 32';
  return (
    inked(SHELL, shell, 3.2, MONSTER_LINE) +
    filled(
      'M-76 10C-82 -20 -50 -44 -10 -44C-50 -30 -56 4 -34 46C-56 40 -72 28 -76 10Z',
      shadowOf(shell, 0.34),
    ) +
    filled('M-62 30C-30 46 30 46 62 30C48 46 26 52 0 52C-26 52 -48 46 -62 30Z', '#f0c9a4') +
    filled('M20 -40C46 -36 64 -24 68 -6C54 -24 38 -32 18 -34Z', lightOf(shell, 0.45)) +
    mark +
    stroked(mouth, MONSTER_LINE, 3.6) +
    circle(-30, 30 + sine(phase), 2.6, shadowOf(shell, 0.5)) +
    circle(32, 30 - sine(phase), 2.6, shadowOf(shell, 0.5))
  );
}

function drawLegs({ shell }: Crab, { phase, walks = 0 }: CrabState): string {
  const leg = (side: number, i: number) => {
    // The right legs are half a cycle off from the left ones, and the three pairs are about a
    // third of a cycle apart, so the feet don't lift together. The sign of `walks` sets which way
    // the cycle runs; `|| 1` matters little, since a standing crab uses neither lift nor swing.
    const late = phase * (walks || 1) + i * 0.34 + (side > 0 ? 0.5 : 0);
    // Cutting off the negative half keeps a foot on the ground at y 88 for half of the cycle. In
    // the other half it rises by up to 14, to y 74.
    const lift = walks ? Math.max(0, sine(late)) * 14 : 0;
    const hip: Point = [side * (40 + i * 11), 30 - i * 3];
    const foot: Point = [side * (56 + i * 25) + (walks ? 11 * cosine(late) : 0), 88 - lift];
    // The two lengths must add up to more than the way from hip to foot. For the outer pair that
    // way is about 84 at full swing and the bones give 42 + 54 = 96, so there is slack; check this
    // when moving hips or feet.
    const [kx, ky] = solveJoint(hip, foot, 34 + i * 4, 42 + i * 6, side);
    const path = `M${round(hip[0])} ${round(hip[1])}L${round(kx)} ${round(ky)}L${round(foot[0])} ${round(foot[1])}`;
    return stroked(path, MONSTER_LINE, 15) + stroked(path, shadowOf(shell, 0.34 - i * 0.1), 9);
  };
  // Inner pairs go first, so the outer legs, which are also less shaded, lie on top.
  return [0, 1, 2].flatMap((i) => [leg(-1, i), leg(1, i)]).join('');
}

function drawCrab(crab: Crab, state: CrabState): string {
  const bob = state.walks ? 3 * sine(state.phase * 2) : 2 * sine(state.phase);
  const clawAt = (side: number) => {
    // y grows downwards, so 30 lets the claws of a dizzy crab hang lower.
    const up = state.eyes === 'dizzy' ? 30 : 0;
    const base: Point = [side * 74, -2 + up];
    // The arm starts inside the outline of the shell, which is painted afterwards and hides that
    // end; the claw covers the other.
    const arm = `M${side * 58} 12Q${side * 88} 22 ${base[0]} ${base[1]}`;
    return (
      stroked(arm, MONSTER_LINE, 22) +
      stroked(arm, crab.shell, 16) +
      placed(base[0], base[1], drawClaw(side > 0 ? state.claws : 1 - state.claws, crab.shell, crab.tips), {
        turn: side * (state.eyes === 'dizzy' ? 74 : 10),
        mirror: side < 0,
        scale: 0.86,
      })
    );
  };
  // Shadow and legs stay outside the group that bobs, otherwise the feet would slide up and down
  // on the ground. The eyes come after the shell here, unlike in drawNest.
  return (
    contactShadow(98, 0, 88) +
    drawLegs(crab, state) +
    placed(0, bob, clawAt(-1) + clawAt(1) + drawShell(crab, state) + drawEyes(state, crab.shell)) +
    (state.eyes === 'dizzy' ? drawStars(state.phase) : '')
  );
}

/** Stones around the hole, in front of what lives in it. */
const NEST_BACK = ellipse(0, 50, 92, 44, '#3f586c') + ellipse(0, 54, 80, 36, '#1d2c3e');
const NEST_FRONT = (() => {
  // x, y is the middle of a stone, w and h are half its size. The feet come out almost level, for
  // example 68 + 24 = 92 and 80 + 13 = 93. Later stones overlap earlier ones, and the middle one
  // is last.
  const stone = (x: number, y: number, w: number, h: number, colour: string) =>
    inked(
      `M${x - w} ${y + h}C${x - w} ${y - h * 0.6} ${x - w * 0.4} ${y - h} ${x} ${y - h}C${x + w * 0.6} ${y - h} ${x + w} ${y - h * 0.3} ${x + w} ${y + h}Z`,
      colour,
      2.4,
      '#26384c',
    ) +
    filled(
      `M${x - w} ${y + h}C${x - w} ${y - h * 0.6} ${x - w * 0.4} ${y - h} ${x} ${y - h}C${x - w * 0.5} ${y - h * 0.4} ${x - w * 0.5} ${y + h * 0.4} ${x - w * 0.4} ${y + h}Z`,
      shadowOf(colour, 0.26),
    );
  return (
    ellipse(0, 90, 108, 9, '#0d1830', 0.3) +
    stone(-84, 68, 24, 24, '#7f97a4') +
    stone(86, 70, 26, 22, '#7f97a4') +
    stone(-46, 76, 30, 17, '#93a9b0') +
    stone(44, 78, 32, 15, '#93a9b0') +
    stone(0, 80, 26, 13, '#87a0aa')
  );
})();

/** `out`: how far the crab has come out of its hole. */
function drawNest(crab: Crab, out: number, state: CrabState): string {
  // At exactly 0 nothing of `state` or `crab` is used: there are two fixed eyes whose tops are
  // covered by ellipses in the colour of the hole, so they seem to peer out of the dark.
  if (out === 0) {
    const eyes = [-22, 20]
      .map(
        (x, i) =>
          ellipse(x, 44, 11, 12, '#fff6d8') +
          ellipse(x - 3, 45, 4.6, 7, MONSTER_LINE) +
          ellipse(x, 35 + i, 13, 6, '#1d2c3e'),
      )
      .join('');
    return NEST_BACK + eyes + NEST_FRONT;
  }
  // A smaller `out` sinks the body: 0.9 puts its middle at y 19, 0.6 at y 28. The stones have to
  // follow the crab to hide its lower part, and the eyes precede the shell so that their stalks
  // grow from behind it.
  return (
    NEST_BACK +
    placed(0, 46 - out * 30, drawEyes(state, crab.shell) + drawCrabFront(crab, state)) +
    NEST_FRONT +
    (state.eyes === 'dizzy' ? drawStars(state.phase) : '')
  );
}

function drawCrabFront(crab: Crab, state: CrabState): string {
  const claw = (side: number) =>
    placed(
      side * 66,
      2 + (state.eyes === 'dizzy' ? 34 : 0),
      drawClaw(side > 0 ? state.claws : 1 - state.claws, crab.shell, crab.tips),
      {
        turn: side * (state.eyes === 'dizzy' ? 66 : 14),
        mirror: side < 0,
        scale: 0.84,
      },
    );
  return claw(-1) + claw(1) + drawShell(crab, state);
}

const at = (content: string, middle: Point = [100, 106]) => placed(middle[0], middle[1], content);
/**
 * Goes from 0 to 1 and back twice in a cycle: 0 at phase 0, 1 at 0.25, 0 again at 0.5.
 */
const snap = (phase: number) => 0.5 - 0.5 * cosine(phase * 2);

/** A crab in its hole: 0 two eyes, 1 alert, 2 has bitten, 3 stunned. */
export const nestedCrab = (crab: Crab): Picture => ({
  size: [200, 200],
  animations: {
    0: { frames: [at(drawNest(crab, 0, { phase: 0, claws: 0, eyes: 'calm', rise: 0 }))] },
    1: cycle(4, 0.5, (phase) =>
      at(drawNest(crab, 0.9, { phase, claws: snap(phase), eyes: 'angry', rise: 1 })),
    ),
    2: { frames: [at(drawNest(crab, 0.7, { phase: 0, claws: 0, eyes: 'angry', rise: 0.3 }))] },
    3: cycle(4, 0.8, (phase) => at(drawNest(crab, 0.6, { phase, claws: 0.5, eyes: 'dizzy', rise: 0.5 }))),
  },
  margin: 60,
});

const STEPS = 6;
/**
 * Extra space around a walking sprite. The outer feet reach 117 px from the middle, more than the
 * 100 px that half the picture offers.
 */
const ROOM = 60;

/** The wanderer's way to the left. To the right it goes mirrored. */
export const CRAB_SPRITES: Record<string, Drawing> = Object.fromEntries(
  Array.from({ length: STEPS }, (_, i) => {
    const phase = i / STEPS;
    const crab = drawCrab(CRABS.wanderer, { phase, walks: -1, claws: snap(phase), eyes: 'angry', rise: 0.4 });
    return [
      `crab${i}`,
      { width: 200 + 2 * ROOM, height: 200 + 2 * ROOM, content: at(crab, [100 + ROOM, 110 + ROOM]) },
    ];
  }),
);

/**
 * Shifting by -ROOM undoes the border of the sprite: its middle at 160, 170 lands on 100, 110,
 * where the bitten and stunned frames are drawn too. Change one and the crab jumps between
 * animations.
 */
const walks = (mirror: boolean) =>
  cycle(STEPS, 0.7, (_, i) => [{ sprite: `crab${i}`, x: -ROOM, y: -ROOM, mirror }]);

/** The same on the move: 0 to the left, 1 to the right, 2 has bitten, 3 stunned. */
export const WALKING_CRAB: Picture = {
  size: [200, 200],
  animations: {
    0: walks(false),
    1: walks(true),
    2: {
      frames: [at(drawCrab(CRABS.wanderer, { phase: 0, claws: 0, eyes: 'angry', rise: 0 }), [100, 110])],
    },
    3: cycle(4, 0.8, (phase) =>
      at(drawCrab(CRABS.wanderer, { phase, claws: 0.5, eyes: 'dizzy', rise: 0.2 }), [100, 110]),
    ),
  },
  margin: ROOM,
};

/** One huge claw that has got hold of somebody. */
export const snappingClaw = ({ shell, tips }: Crab): Picture => ({
  size: [200, 200],
  animations: {
    0: cycle(4, 0.4, (phase) => {
      const arm = 'M100 196Q84 170 96 132';
      // The claw opens from 0.04 to 0.6. The short strokes around it appear while `snap` is below
      // 0.5, so they flash as it closes.
      return (
        stroked(arm, MONSTER_LINE, 54) +
        stroked(arm, shell, 46) +
        placed(96, 128, drawClaw(0.04 + 0.56 * snap(phase), shell, tips), {
          scale: 2.1,
          turn: 4 * snap(phase),
        }) +
        (snap(phase) < 0.5
          ? stroked('M22 2L4 -14M8 34L-14 28M196 2L214 -14M210 34L232 28', '#fff4d8', 6)
          : '')
      );
    }),
  },
  margin: 80,
  detail: 0.8,
});
