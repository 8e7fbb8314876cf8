// Harsh Town by night: the van, the toolbox, and the only house in which somebody is awake.
import { HERO, COSTUMES } from '../figure/costumes.ts';
import { LINE, shadowOf } from '../core/colour.ts';
import { withOwnIds } from '../core/composition.ts';
import { box, circle, ellipse, filled, gradient, inked, placed, stroked, words } from '../core/drawing.ts';
import { randomFrom } from '../core/geometry.ts';
import { drawBack } from '../figure/back-view.ts';
import { drawTolvanHeadFromBehind } from '../figure/head.ts';
import { drawJaws } from '../rooms/foliage.ts';
import { drawFarBlocks, drawMoon, drawNightSky, drawStars } from '../shell/night-city.ts';
import { drawToolbox } from '../shell/props.ts';
import { halo, vignette } from './light.ts';
import { drawGear, drawWalkingAway } from './scenery.ts';

const [WIDTH, HEIGHT] = [1280, 720];

/** The only lit windows in Harsh Town. */
function drawHeadquarters(): string {
  const random = randomFrom(12);
  const [left, top, columns, rows] = [700, 150, 9, 8];
  const windows = Array.from({ length: columns * rows }, (_, i) => {
    const [x, y] = [left + 26 + (i % columns) * 43, top + 62 + Math.floor(i / columns) * 46];
    const lit = random();
    const colour = lit > 0.85 ? '#eaffb0' : lit > 0.2 ? '#a6ee5c' : '#4f9a45';
    const shadow = lit > 0.93 ? placed(x + 15, y + 26, drawJaws('#2c5a3a'), { scale: 0.2 }) : '';
    return box(x, y, 30, 32, colour, { radius: 2 }) + shadow;
  });
  return (
    halo('glow', 910, 330, 520, '#8be04e', 0.55, 430) +
    box(left, top, 430, 434, '#16303a', { radius: 4 }) +
    box(left, top, 60, 434, '#0e222c', { radius: 4 }) +
    windows.join('') +
    box(left + 60, top - 46, 310, 62, '#0e222c', { radius: 8 }) +
    words(left + 215, top, 'ZIDAVEZ', { size: 50, colour: '#eaffb0', spacing: 5 }) +
    box(left + 160, top + 354, 110, 80, '#d8ff9a') +
    stroked(`M${left + 215} ${top + 354}V${top + 434}`, '#16303a', 6) +
    stroked(
      `M${left + 4} ${top + 424}C${left - 40} 420 ${left + 40} 330 ${left - 6} 250C${left - 30} 210 ${left + 10} 170 ${left + 4} 130`,
      '#2f5f42',
      12,
    ) +
    stroked(
      `M${left + 426} ${top + 424}C${left + 480} 400 ${left + 400} 330 ${left + 440} 230`,
      '#2f5f42',
      10,
    )
  );
}

const wheel = (x: number): string =>
  circle(x, -26, 28, '#141c2c', LINE, 4) + circle(x, -26, 12, '#8fa0ac', LINE, 3);

/** What its headlight throws ahead. */
const drawBeam = (): string =>
  `<defs>${gradient(
    'beam',
    [
      [0, '#ffe9a0', 0.45],
      [1, '#ffe9a0', 0],
    ],
    'right',
  )}</defs>${filled('M158 -66L470 -120L470 14L158 -50Z', 'url(#beam)')}`;

/** The firm's van from the side, 320 x 170; 0,0 is the ground under its middle. */
export const drawVan = (lit = true): string =>
  ellipse(0, 2, 180, 12, '#050b16', 0.6) +
  inked(
    'M-160 -26L-160 -140C-160 -152 -152 -158 -140 -158L60 -158C84 -158 96 -148 108 -124L122 -94L150 -86C158 -84 162 -76 162 -66L162 -26Z',
    HERO.teal,
    4,
  ) +
  filled('M-160 -26L-160 -70L162 -70L162 -26Z', HERO.tealShadow) +
  filled('M-158 -84L120 -84L120 -72L-158 -72Z', HERO.mustard) +
  inked('M40 -146L62 -146C78 -146 86 -140 94 -122L106 -96L40 -96Z', '#bfe6ea', 3) +
  stroked('M26 -150V-34M-70 -150V-34', shadowOf(HERO.tealShadow, 0.4), 3) +
  circle(150, -60, 8, '#ffe9a0', LINE, 3) +
  (lit ? drawBeam() : '') +
  placed(-20, -116, drawGear(15)) +
  wheel(-100) +
  wheel(96);

function drawStreet(tolvan: string): string {
  const lamp = (x: number) =>
    stroked(`M${x} 586V350H${x + 46}`, '#0b1722', 9) + halo(`street${x}`, x + 46, 358, 70, '#ffd27a', 0.55);
  return (
    placed(0, -100, withOwnIds(drawFarBlocks())) +
    drawHeadquarters() +
    filled('M0 580L1280 580L1280 820L0 820Z', '#152432') +
    filled('M860 584L970 584L720 820L170 820Z', '#a6ee5c', 0.24) +
    stroked('M0 584L1280 584', '#2e4a58', 8) +
    [80, 560, 1180].map(lamp).join('') +
    placed(330, 634, drawVan(), { scale: 1.05 }) +
    placed(640, 640, tolvan, { scale: 0.74 })
  );
}

export function drawArrival(): string {
  const tolvan = drawWalkingAway({
    head: drawTolvanHeadFromBehind(COSTUMES.work),
    back: drawBack(COSTUMES.work),
    right: drawToolbox(),
    step: 7,
  });
  return (
    drawNightSky() +
    withOwnIds(drawStars()) +
    placed(190, 90, drawMoon(), { scale: 1.3 }) +
    // The words cover the lower third, so the street lies high.
    placed(0, -96, drawStreet(tolvan)) +
    vignette(WIDTH, HEIGHT, '#040a14', 0.7)
  );
}
