// The set of the processing floor: steel frames, tanks, warning lamps. Dark above, light behind the hero.
import { shadowOf } from '../../core/colour.ts';
import {
  blurred,
  box,
  circle,
  ellipse,
  filled,
  gradient,
  placed,
  type Stops,
  stroked,
} from '../../core/drawing.ts';
import { randomFrom, round } from '../../core/geometry.ts';
import { LIGHTS } from '../../core/light-sprites.ts';
import { bezier } from '../../core/paths.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawVine } from '../../nature/vine.ts';

/**
 * Height at which the wall meets the floor in a picture 720 high. The strip, the bays and the
 * hall's tanks and hazard stripes are measured from it, but the two floor lines at 640 and 700 are
 * fixed and would not follow a change.
 */
export const WALL_FOOT = 574;

/** Wall, kerb and floor: one strip for the whole hall. */
function drawStrip(): Drawing {
  const wall: Stops = [
    [0, '#15162f'],
    [0.4, '#2e2c58'],
    [1, '#6a689d'],
  ];
  const floor: Stops = [
    [0, '#7a76a8'],
    [0.35, '#5b5789'],
    [1, '#28264d'],
  ];
  // Nothing here changes from left to right, so 8 px are enough and a room stretches the strip to
  // its own width. The kerb is painted after the floor because it lies on the floor's first 5 px.
  return {
    width: 8,
    height: 720,
    content:
      `<defs>${gradient('wall', wall)}${gradient('floor', floor)}</defs>` +
      box(0, 0, 8, WALL_FOOT, 'url(#wall)') +
      box(0, WALL_FOOT, 8, 720 - WALL_FOOT, 'url(#floor)') +
      box(0, WALL_FOOT, 8, 5, '#4a4672') +
      box(0, 640, 8, 2, '#9a90c0', { opacity: 0.35 }) +
      box(0, 700, 8, 3, '#9a90c0', { opacity: 0.2 }),
  };
}

/** One bay of the steel frame: post, girder, a cable that hangs through. Bays stand side by side. */
function drawBay(): Drawing {
  const steel = '#2b2a54';
  const rivets = [120, 250, 380, 510].map((y) => circle(10, y, 2.6, '#6a68a0'));
  // The cable comes first, so that the girder, from 152 to 168, covers both of its ends at 166.
  // The only post is at the left; the right end of the girder rests on the post of the next bay.
  // The foot plate starts at -4 and reaches into the neighbour.
  return {
    width: 220,
    height: WALL_FOOT,
    content:
      stroked('M40 166C66 250 126 252 160 166', '#201f44', 5) +
      box(0, 152, 220, 16, steel) +
      box(0, 152, 220, 3, '#55528a') +
      box(0, 40, 22, WALL_FOOT - 40, steel) +
      box(0, 40, 5, WALL_FOOT - 40, '#55528a') +
      box(-4, WALL_FOOT - 18, 30, 18, shadowOf(steel, 0.3)) +
      rivets.join(''),
  };
}

/** Yellow and black stripes along the foot of the wall, 320 px long. */
function drawHazard(): Drawing {
  // The stripes are 40 px apart and 320 is eight times 40, so pieces laid end to end carry on the
  // pattern: the last stripe starts at 300, and the first one seen in the next piece at 320 + 20 =
  // 340.
  const stripes = Array.from({ length: 9 }, (_, i) => {
    const x = i * 40 - 20;
    return filled(`M${x} 0L${x + 20} 0L${x + 8} 12L${x - 12} 12Z`, '#d9a03c');
  });
  return { width: 320, height: 12, content: box(0, 0, 320, 12, '#34325c') + stripes.join('') };
}

const GLOOM = '#2f6a44';

/** What is kept in the tanks: almost a person, and almost a plant. */
const CONTENTS = {
  sleeper:
    ellipse(0, -176, 19, 20, GLOOM, 0.75) +
    filled('M-16 -66C-30 -120 -22 -152 0 -156C26 -152 24 -108 12 -66C8 -40 -2 -38 -16 -66Z', GLOOM, 0.75) +
    stroked('M14 -132C34 -116 30 -96 14 -92M-16 -132C-30 -112 -24 -96 -10 -90', GLOOM, 8, 0.75) +
    stroked('M0 -192C-10 -226 10 -236 0 -262', GLOOM, 4, 0.75),
  seedling:
    filled('M-40 -40C-22 -110 -32 -160 6 -190C44 -150 24 -110 46 -40C20 -56 -16 -56 -40 -40Z', GLOOM, 0.7) +
    stroked('M4 -186C0 -214 14 -232 2 -262', GLOOM, 5, 0.7) +
    filled('M-10 -120L-2 -108L6 -120L14 -108L20 -120L16 -92L-6 -92Z', '#a7d957', 0.55),
};

/**
 * The content is drawn upwards from 0,0, the middle of its bottom, and is set down at 75, 404. Its
 * highest point, -262, then comes to 142, just inside the liquid, which begins at 140. Anything
 * taller would stick out above the upper cap's lower edge and into the pipe.
 */
function drawTank(content: string): Drawing {
  const steel = '#4b4d80';
  const liquid: Stops = [
    [0, '#4f9a5a'],
    [0.4, '#a7d957'],
    [1, '#4d9a4c'],
  ];
  // The lowest 30 percent of a cap is its shadow, whatever its height, while the bright edge on
  // top stays 6 px. For cap(118, 34) the shadow starts at 118 + 23.8 = 141.8.
  const cap = (y: number, height: number) =>
    box(0, y, 150, height, steel, { radius: 6 }) +
    box(0, y + height * 0.7, 150, height * 0.3, shadowOf(steel, 0.35), { radius: 4 }) +
    box(0, y, 150, 6, '#8c8cb8', { radius: 3 });
  const bubbles = [
    [40, 250, 4],
    [112, 210, 5],
    [100, 300, 3],
    [50, 180, 3],
    [118, 350, 4],
  ].map(([x, y, size]) => ellipse(x, y, size, size, '#efffc8', 0.5));
  // Painted from back to front. The caps come last because they hide the ends of the liquid: it
  // runs from 140 to 400, and the caps cover 118 to 152 and 390 to 430.
  return {
    width: 150,
    height: 430,
    content:
      `<defs>${gradient('liquid', liquid)}</defs>` +
      box(62, 0, 26, 130, shadowOf(steel, 0.2)) +
      box(66, 0, 5, 130, '#6a6a9c') +
      box(12, 140, 126, 260, 'url(#liquid)', { radius: 12 }) +
      placed(75, 404, content) +
      bubbles.join('') +
      box(24, 156, 12, 220, '#f3ffd0', { radius: 6, opacity: 0.35 }) +
      cap(118, 34) +
      cap(390, 40),
  };
}

function drawWarningLamp(): Drawing {
  return {
    width: 48,
    height: 42,
    content:
      box(6, 4, 36, 30, '#ffb25a', { radius: 15 }) +
      box(24, 8, 10, 12, '#ffe6b8', { radius: 5 }) +
      box(0, 30, 48, 11, '#1c1b3c', { radius: 4 }),
  };
}

/** Seeds of light in the air. */
function drawSpores(): Drawing {
  const random = randomFrom(5);
  const spores = Array.from({ length: 22 }, () => {
    // Each spore takes its numbers in a fixed order: x, y, size, then opacity. One more call in
    // between would shift the numbers of all spores after it. Sizes run from 1.5 to 4.5 and
    // opacities from 0.2 to 0.7.
    const [x, y, size] = [random() * 640, random() * 460, 1.5 + random() * 3];
    return ellipse(x, y, size, size, '#d6ff8a', round(0.2 + random() * 0.5));
  });
  return { width: 640, height: 460, content: spores.join('') };
}

/** A thorny root, so close that it is only a shadow. */
function drawFrontRoot(): Drawing {
  // The spine starts at -30, outside the box, so that the thick end of the root is cut off by the
  // edge and does not show as a stump.
  const spine = bezier([-30, 30], [80, 50], [110, 170], [240, 196]);
  const root = drawVine(spine, { radii: [28, 5], colour: '#1f2347', thorns: 6, thornColour: '#343866' });
  return { width: 270, height: 250, detail: 0.5, content: blurred('soft', 3, root) };
}

/**
 * Drawn once, when the module loads. The satisfies check keeps the exact names, from which a hall
 * builds the type of its placements. LIGHTS is spread last, so a light with the same name as a
 * sprite above would replace it.
 */
export const PROCESSING_SPRITES = {
  strip: drawStrip(),
  bay: drawBay(),
  hazard: drawHazard(),
  sleeperTank: drawTank(CONTENTS.sleeper),
  seedlingTank: drawTank(CONTENTS.seedling),
  warningLamp: drawWarningLamp(),
  spores: drawSpores(),
  frontRoot: drawFrontRoot(),
  ...LIGHTS,
} satisfies Record<string, Drawing>;
