// Acid of the processing floor: spat, dripping, boiling, burning. And steam, which is no better.
import { lightOf } from '../core/colour.ts';
import { blurred, circle, ellipse, filled, glow, gradient, inked, placed, stroked } from '../core/drawing.ts';
import { randomFrom, round, sine } from '../core/geometry.ts';
import { cycle, motion, type Picture } from '../core/picture.ts';

const ACID = '#b6f23c';
const DEEP = '#4f9a2a';
const LINE = '#24401a';
const PALE = '#f2ffb0';

/**
 * The id must match the url the caller fills with, and the result belongs inside a defs element.
 * Strength scales both inner stops: 0.6 gives 0.6 in the middle and 0.24 halfway. The rim ends at
 * 0, so the halo shows no edge.
 */
const acidGlow = (id: string, strength = 0.7) =>
  glow(id, [
    [0, '#d6ff6a', strength],
    [0.5, ACID, strength * 0.4],
    [1, ACID, 0],
  ]);

/** It wobbles as it flies, and drips. */
function drawBall(phase: number): string {
  // Added to the width and taken from the height, so the ball is squeezed, not swollen. Rim and
  // body share it, which keeps the dark edge 3 px wide.
  const wobble = 2.4 * sine(phase);
  const drops = [0, 1, 2].map((i) => {
    // A third of a cycle apart. The remainder starts a drop anew: at phase 0.5 the last one has
    // age 0.167, not 1.167.
    const age = (phase + i / 3) % 1;
    // A new drop starts at y 36 behind the ball, which is painted later, so its jump back from y
    // 62 is hidden.
    return circle(30 + (i - 1) * 9, 36 + age * 26, 4.6 * (1 - age) + 1, ACID, LINE, 1.6);
  });
  return (
    `<defs>${acidGlow('ball')}</defs>` +
    circle(30, 28, 44, 'url(#ball)') +
    drops.join('') +
    ellipse(30, 28, 21 + wobble, 21 - wobble, LINE) +
    ellipse(30, 28, 18 + wobble, 18 - wobble, ACID) +
    filled('M12 28C12 40 22 46 32 46C24 40 20 32 22 20C16 18 12 22 12 28Z', DEEP, 0.7) +
    ellipse(36, 20, 6, 4.6, '#ffffff', 0.9) +
    circle(26, 33, 3, PALE) +
    circle(38, 33, 2, PALE)
  );
}

export const ACID_BALL: Picture = { size: [60, 60], animations: { 0: cycle(3, 0.3, drawBall) }, margin: 20 };

/**
 * The width is a radius: 54 reaches from 6 to 114. The dark ellipse goes first and is 3 px wider,
 * which leaves a rim around the acid.
 */
const drawPool = (width: number): string =>
  ellipse(60, 152, width + 3, 10, LINE) +
  ellipse(60, 151, width, 7.6, ACID) +
  ellipse(60, 153, width * 0.8, 4.4, DEEP, 0.45) +
  ellipse(74, 148, width * 0.3, 2, PALE, 0.9);

/** It glows and bubbles up to his knees: nobody stands in it unawares. */
function drawWelling(phase: number): string {
  const bubbles = [
    [30, 5],
    [50, 8],
    [72, 6],
    [90, 4],
  ].map(([x, size], i) => {
    // Steps of 0.29 instead of a quarter keep the four from rising at even intervals.
    const age = (phase + i * 0.29) % 1;
    // From the floor up to y 98, shrinking on the way: the bubble of size 8 goes from radius 10.4
    // to 6.4.
    return circle(x, 150 - age * 52, size * (1.3 - age * 0.5), lightOf(ACID, 0.3), LINE, 2);
  });
  return (
    `<defs>${acidGlow('welling', 0.6)}</defs>` +
    ellipse(60, 140, 80, 46, 'url(#welling)') +
    drawPool(54) +
    bubbles.join('')
  );
}

/** A fountain with an edge of teeth, as everything here has one. */
function drawFountain(phase: number, rise = 1): string {
  const jets = [-34, -18, 0, 18, 34].map((x, i) => {
    // The middle jet is the tallest at 104, the outer ones reach 46.2. The pulse takes off up to
    // 36 percent, a little later for each jet, and rise then lowers them together.
    const height = (104 - Math.abs(x) * 1.7) * (0.82 + 0.18 * sine(phase + i * 0.3)) * rise;
    // The tip leans outward by half the jet's distance from the middle: the one at 34 stands at 94
    // and points to 111.
    const lean = x * 0.5;
    return `M${60 + x - 11} 152C${60 + x - 9} ${152 - height * 0.5} ${60 + x + lean - 5} ${152 - height * 0.8} ${60 + x + lean} ${round(152 - height)}
      C${60 + x + lean + 5} ${152 - height * 0.8} ${60 + x + 9} ${152 - height * 0.5} ${60 + x + 11} 152Z`;
  });
  const drops = Array.from({ length: 7 }, (_, i) => {
    const age = (phase + i / 7) % 1;
    // Left and right in turn, 18 to 44 px out. The remainder scatters the distances without
    // chance, so a drop keeps its path from frame to frame.
    const side = (i % 2 ? 1 : -1) * (18 + ((i * 13) % 30));
    // At full rise a drop starts 88 px above the floor, is at 110.5 halfway and ends at 18.
    // Sideways it runs from 0.3 to 1.3 times its distance.
    const [x, y] = [
      60 + side * (0.3 + age),
      152 - rise * (88 + 40 * Math.sin(Math.PI * age) - 70 * age * age),
    ];
    return circle(x, y, 5 - age * 2.5, ACID, LINE, 1.8);
  });
  // The pale core is the same jets made smaller. They are moved so that the floor point 60,152
  // becomes 0,0, scaled, and moved back; without that the core would leave the floor.
  return (
    `<defs>${acidGlow('fountain', 0.6)}</defs>` +
    ellipse(60, 152 - 48 * rise, 88, 84 * rise, 'url(#fountain)') +
    drawPool(54) +
    inked(jets.join(''), ACID, 2.6, LINE) +
    placed(
      60,
      152,
      `<g transform="scale(0.55 0.72)">${placed(-60, -152, filled(jets.join(''), PALE, 0.75))}</g>`,
    ) +
    drops.join('')
  );
}

/**
 * Phase is handed on by itself in animation 1, because cycle also passes the frame index, which
 * would otherwise arrive as rise. In animation 2 one share drives both the pulse and the sinking,
 * down to a tenth of the height.
 */
export const PUDDLE: Picture = {
  size: [120, 160],
  animations: {
    0: cycle(3, 0.5, drawWelling),
    1: cycle(4, 0.4, (phase) => drawFountain(phase)),
    // It sinks back, so that whoever it has struck still sees it.
    2: motion(5, 0.6, (share) => drawFountain(share, 1 - share * 0.9)),
  },
  margin: 30,
};

/** Its point follows it; 0,0 is the lowest place. */
const drawDrop = (size: number, tail: number): string =>
  inked(
    `M0 ${-tail}C${size * 0.2} ${-size * 2.2} ${size} ${-size * 1.6} ${size} ${-size}C${size} ${size * 0.12} ${-size} ${size * 0.12} ${-size} ${-size}
      C${-size} ${-size * 1.6} ${-size * 0.2} ${-size * 2.2} 0 ${-tail}Z`,
    ACID,
    2.4,
    LINE,
  ) +
  filled(
    `M${-size} ${-size}C${-size} ${size * 0.1} 0 ${size * 0.1} ${size * 0.2} 0C${-size * 0.4} ${-size * 0.3} ${-size * 0.5} ${-size} ${-size * 0.2} ${-size * 2}C${-size * 0.8} ${-size * 1.6} ${-size} ${-size * 1.4} ${-size} ${-size}Z`,
    DEEP,
    0.7,
  ) +
  ellipse(size * 0.4, -size * 1.1, size * 0.24, size * 0.36, '#ffffff', 0.9);

/**
 * The point x,y is the bottom of the drop, as in drawDrop, so the halo is centred one size higher,
 * in the round part.
 */
const haloed = (x: number, y: number, size: number, drop: string): string =>
  `<defs>${acidGlow('drop', 0.6)}</defs>${circle(x, y - size, size * 2.8, 'url(#drop)')}${placed(x, y, drop)}`;

/** It takes its time at the end of the pipe: the sign before the fall. */
const drawSwelling = (x: number, size: number) => (share: number) => {
  const grown = size * (0.34 + 0.66 * share);
  // The tail grows by just as much as the drop sinks, so its tip stays at y -2 in the pipe. With
  // size 15 the bottom goes from 19.2 to 51 and the tail from 21.2 to 53.
  return haloed(x, 8 + grown * 2.2 + share * 10, grown, drawDrop(grown, grown * 2.2 + 10 + share * 10));
};

export const ACID_DROP: Picture = {
  size: [40, 90],
  animations: {
    0: { frames: [haloed(20, 88, 15, drawDrop(15, 76))] },
    2: motion(4, 0.8, drawSwelling(20, 15)),
  },
  margin: 24,
};

/** The big one breaks in two. Its halves fly to where the floor will burn. */
function drawSplitting(share: number): string {
  // The halves end 100 px from the middle, at -70 and 130. That is far outside the box of 60,
  // hence the wide margin of BIG_DROP.
  const out = 24 + share * 76;
  const half = (side: number) =>
    placed(30 + side * out, 78 - 8 * (1 - share), drawDrop(13, 52), { turn: side * 58 });
  return half(-1) + half(1) + circle(30, 66 + share * 10, 5 - share * 2, ACID, LINE, 2);
}

export const BIG_DROP: Picture = {
  size: [60, 90],
  animations: {
    0: { frames: [haloed(30, 88, 20, drawDrop(20, 80))] },
    1: motion(3, 0.15, drawSplitting),
    2: motion(4, 0.8, drawSwelling(30, 20)),
  },
  margin: 120,
};

interface Flames {
  width: number;
  height: number;
  count: number;
  /**
   * The order is the order of painting: each later colour covers the middle of the one before.
   */
  colours: [outer: string, inner: string, core: string];
  line: string;
}

/** Tongues side by side, each with its own breath; 0,0 is the floor in their middle. */
export function drawFlames(phase: number, { width, height, count, colours, line }: Flames): string {
  // Called three times with the same phase, so the layers lick together. The scale shrinks a
  // tongue but not its place, and the inner ones stay inside the outer ones.
  const tongues = (scale: number) =>
    Array.from({ length: count }, (_, i) => {
      // From -0.5 to 0.5 across the fire. A single tongue stands in the middle; the division would
      // give 0 / 0 for it.
      const place = count > 1 ? i / (count - 1) - 0.5 : 0;
      const breath = 0.8 + 0.2 * sine(phase + i * 0.37);
      const tall = height * (1 - Math.abs(place) * 0.9) * breath * scale;
      // With width 112 and 5 tongues they stand 21.8 px apart and are 36.7 px wide at the foot, so
      // they overlap and leave no gaps.
      const [x, half] = [place * width * 0.78, (width / count) * 0.82 * scale];
      const lick = 9 * sine(phase * 2 + i * 0.41) * scale;
      return `M${round(x - half)} 0C${round(x - half * 1.3)} ${round(-tall * 0.4)} ${round(x - half * 0.2 + lick)} ${round(-tall * 0.6)} ${round(x + lick)} ${round(-tall)}
        C${round(x + half * 0.5 + lick)} ${round(-tall * 0.6)} ${round(x + half * 1.3)} ${round(-tall * 0.4)} ${round(x + half)} 0Z`;
    }).join('');
  const [outer, inner, core] = colours;
  return inked(tongues(1), outer, 2.6, line) + filled(tongues(0.68), inner) + filled(tongues(0.36), core);
}

const ACID_FIRE: Flames = {
  width: 112,
  height: 126,
  count: 5,
  colours: ['#ff9a3a', '#d6e84a', '#fbffd0'],
  line: '#5a3a1a',
};

/** Two seconds: it leaps up, burns, and dies down. Its box is a point a little above the floor. */
function drawAcidFlame(share: number): string {
  // The ends meet the full size almost exactly: 0.45 + 0.12 * 4.6 is 1.002, which is cut to 1
  // below, and 0.16 * 5.6 + 0.1 is 0.996. The floor of 0.12 keeps a last small flame at share 1.
  const size = share < 0.12 ? 0.45 + share * 4.6 : share > 0.84 ? Math.max(0.12, (1 - share) * 5.6 + 0.1) : 1;
  // Scaled about its foot at 1,40, so the fire shrinks down to the floor. Share * 5 lets it
  // breathe five times in one life.
  const fire = placed(1, 40, drawFlames(share * 5, ACID_FIRE), { scale: Math.min(1, size) });
  return ellipse(1, 40, 62, 7, ACID, 0.8) + fire;
}

export const ACID_FLAME: Picture = {
  size: [2, 2],
  animations: {
    0: motion(14, 2, (share) => [
      { sprite: 'glow', x: -119, y: -120, width: 240, height: 220, tint: '#ffb84a', opacity: 0.5 },
      drawAcidFlame(share),
    ]),
  },
  margin: 108,
  detail: 0.9,
};

const STEAM_FOOT = 290;

function drawThinSteam(phase: number): string {
  const puffs = Array.from({ length: 6 }, (_, i) => {
    const age = (phase + i / 6) % 1;
    const x = 50 + 8 * sine(age + i * 0.3);
    // Opacity reaches 0 at the top of its 120 px, so nobody sees a puff jump back to the foot.
    return ellipse(x, STEAM_FOOT - age * 120, 7 + age * 14, 9 + age * 14, '#f2f0ff', 0.8 * (1 - age));
  });
  return blurred('soft', 3, puffs.join(''));
}

/** White outside, orange inside: hot enough to be a light. */
function drawJet(phase: number): string {
  // The fixed seed gives the puffs the same sizes and sides in each frame. Only their age may
  // change, or the jet would flicker at random.
  const random = randomFrom(6);
  const puffs = Array.from({ length: 16 }, () => [random(), random(), random()]).map(
    ([seed, side, size], i) => {
      const age = (phase + i / 16) % 1;
      const spread = 12 + age * 32;
      return ellipse(
        50 + (side - 0.5) * spread * 2,
        STEAM_FOOT - 10 - age * 264,
        14 + size * 12 + age * 14,
        16 + seed * 12 + age * 10,
        i % 3 ? '#ffffff' : '#ffe6c8',
        0.95 * (1 - age * 0.75),
      );
    },
  );
  // The foot stays 24 px wide on the vent while the tip and the upper bends sway.
  const core = `M38 ${STEAM_FOOT}C40 200 ${34 + 4 * sine(phase)} 120 ${48 + 5 * sine(phase)} 46C${62 + 4 * sine(phase)} 120 60 200 62 ${STEAM_FOOT}Z`;
  return (
    `<defs>${gradient('core', [
      [0, '#ffd08a', 0],
      [0.4, '#ffb04a', 0.8],
      [1, '#ff7a2a', 1],
    ])}${glow('hot', [
      [0, '#ffb04a', 0.5],
      [1, '#ffb04a', 0],
    ])}</defs>` +
    ellipse(50, 190, 92, 140, 'url(#hot)') +
    blurred('soft', 4.5, puffs.join('')) +
    filled(core, 'url(#core)') +
    stroked(`M46 ${STEAM_FOOT}L48 190M54 ${STEAM_FOOT}L53 170`, '#fff6d8', 3.4, 0.8)
  );
}

/** Thin steam warns, the jet burns. Two vents count them the other way round. */
export function steamVent(thin: 0 | 1): Picture {
  // The type allows just 0 and 1, so 1 - thin is the other key and the two animations cannot
  // overwrite each other.
  return {
    size: [100, 300],
    animations: {
      [thin]: cycle(3, 0.5, drawThinSteam),
      [1 - thin]: cycle(4, 0.32, drawJet),
    },
    margin: 40,
    detail: 0.6,
  };
}

/** Where the muzzle of the guard's gun is. */
const MUZZLE = { x: 18, y: 78 };

/** Blue-white, without an aim. */
function drawArc(phase: number, index: number): string {
  // Seeded by the frame: the bolt jumps from one frame to the next, yet a given frame comes out
  // the same each time.
  const random = randomFrom(index * 7 + 3);
  const bolt = (spread: number) => {
    // Steps of 16 px from the muzzle. The first point gets no scatter, so both bolts leave the gun
    // at one spot.
    const points = Array.from(
      { length: 7 },
      (_, i) => `${MUZZLE.x + i * 16} ${round(MUZZLE.y + (random() - 0.5) * spread * (i ? 1 : 0))}`,
    );
    return `M${points.join('L')}`;
  };
  // Both draw from one row of random numbers, so swapping them would change their shapes.
  const [main, side] = [bolt(30), bolt(56)];
  return (
    `<defs>${glow('muzzle', [
      [0, '#eafcff', 0.95],
      [0.4, '#7fd0ff', 0.5],
      [1, '#7fd0ff', 0],
    ])}</defs>` +
    circle(MUZZLE.x, MUZZLE.y, 34 + 6 * sine(phase), 'url(#muzzle)') +
    stroked(side, '#5aa8ff', 5, 0.6) +
    stroked(main, '#5aa8ff', 10, 0.45) +
    stroked(main, '#bfeaff', 5) +
    stroked(main, '#ffffff', 2.4) +
    stroked(side, '#eafcff', 1.8)
  );
}

/**
 * The muzzle lies at y 78, below a box only 40 high, so the margin has to hold the drawing: the
 * glow reaches 78 + 40 = 118, and box and margin end at 120.
 */
export const GUN_ARC: Picture = { size: [120, 40], animations: { 0: cycle(4, 0.28, drawArc) }, margin: 80 };
