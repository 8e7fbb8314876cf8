// How it begins: a workshop, a telephone, a city at night. Words cover what lies below y 520.

import { LINE, lightOf, mix, shadowOf } from '../core/colour.ts';
import { withOwnIds } from '../core/composition.ts';
import { box, circle, ellipse, filled, gradient, inked, placed, stroked, words } from '../core/drawing.ts';
import { type Point, randomFrom } from '../core/geometry.ts';
import { drawBack } from '../figure/back-view.ts';
import { COSTUMES, HERO } from '../figure/costumes.ts';
import { drawFigure } from '../figure/figure.ts';
import { drawTolvanHeadFromBehind } from '../figure/head.ts';
import { pose } from '../figure/pose.ts';
import { POSES } from '../figure/poses.ts';
import { talkingAtDesk } from '../figure/staff.ts';
import { drawBrokenMachine } from '../rooms/break-room-things.ts';
import { drawBiter, drawJaws } from '../rooms/foliage.ts';
import { drawFarBlocks, drawMoon, drawNightSky, drawStars } from '../shell/night-city.ts';
import { drawToolbox } from '../shell/props.ts';
import { drawCoil, drawGear, drawWalkingAway, dust, halo, RECEIVER, vignette, wash } from './scenery.ts';

const [WIDTH, HEIGHT] = [1280, 720];

/** Dusk over the roofs of Davi Town, in a frame of old wood. */
function drawDuskWindow(x: number, y: number, w: number, h: number): string {
  const roofs: Point[] = [
    [0, 0.72],
    [0.1, 0.62],
    [0.2, 0.72],
    [0.24, 0.72],
    [0.24, 0.56],
    [0.36, 0.46],
    [0.48, 0.56],
    [0.48, 0.7],
    [0.62, 0.7],
    [0.72, 0.6],
    [0.82, 0.7],
    [0.86, 0.5],
    [0.9, 0.5],
    [0.9, 0.72],
    [1, 0.72],
  ];
  const line = roofs.map(([a, b]) => `L${x + a * w} ${y + b * h}`).join('');
  const wood = '#7a4b3a';
  return (
    wash('dusk', x, y, w, h, [
      [0, '#5a4a8a'],
      [0.4, '#c9617f'],
      [0.72, '#f7b267'],
      [1, '#ffe0a0'],
    ]) +
    circle(x + w * 0.62, y + h * 0.58, 34, '#fff0c0') +
    filled(`M${x} ${y + h}${line}L${x + w} ${y + h}Z`, '#4b3556') +
    [0.3, 0.4, 0.68, 0.76]
      .map((a, i) => box(x + a * w, y + (0.62 + (i % 2) * 0.14) * h, 12, 14, '#ffd27a'))
      .join('') +
    stroked(`M${x} ${y}H${x + w}V${y + h}H${x}Z`, shadowOf(wood, 0.6), 22) +
    stroked(`M${x} ${y}H${x + w}V${y + h}H${x}Z`, wood, 15) +
    stroked(`M${x + w / 2} ${y}V${y + h}M${x} ${y + h * 0.45}H${x + w}`, wood, 9) +
    box(x - 24, y + h + 4, w + 48, 18, lightOf(wood, 0.2), { line: shadowOf(wood, 0.6), width: 3 })
  );
}

/** Screwdrivers, spanners and a saw, each at its place but one. */
function drawToolBoard(x: number, y: number): string {
  const spanner = (dx: number, size: number) =>
    placed(
      x + dx,
      y + 40,
      stroked(`M0 0L0 ${size}`, LINE, 12) +
        stroked(`M0 0L0 ${size}`, '#aebbc4', 6) +
        circle(0, 0, 10, '#aebbc4', LINE, 3) +
        circle(0, -3, 4, '#5a4148'),
    );
  const driver = (dx: number, colour: string) =>
    placed(
      x + dx,
      y + 36,
      inked('M-6 0L6 0L5 34L-5 34Z', colour, 2.6) +
        stroked('M0 36L0 72', LINE, 6) +
        stroked('M0 36L0 72', '#cdd7dc', 2.6),
    );
  return (
    box(x, y, 260, 140, '#8a5a48', { radius: 6, line: '#3c2630', width: 4 }) +
    Array.from({ length: 44 }, (_, i) =>
      ellipse(x + 16 + (i % 11) * 23, y + 18 + Math.floor(i / 11) * 34, 2, 2, '#5a3a36'),
    ).join('') +
    driver(34, '#f2b632') +
    driver(66, '#1f9d98') +
    stroked(`M${x + 98} ${y + 36}V${y + 108}`, '#6a4238', 9, 0.7) +
    spanner(134, 62) +
    spanner(166, 48) +
    spanner(196, 36) +
    placed(
      x + 226,
      y + 44,
      inked('M-8 0L8 0L8 16L-8 16Z', '#d8404a', 2.6) +
        inked('M-16 -14L16 -14L16 0L-16 0Z', '#aebbc4', 2.6) +
        stroked('M0 18L0 66', '#c98f56', 7),
    )
  );
}

/** The old telephone jumps on its hook. */
const RINGING_PHONE =
  box(-34, -46, 68, 104, '#b23440', { radius: 14, line: LINE, width: 4 }) +
  box(-34, -46, 18, 104, '#7c2233', { radius: 10 }) +
  circle(0, 22, 22, '#f3e3bd', LINE, 3) +
  Array.from({ length: 8 }, (_, i) => {
    const turn = (i * Math.PI) / 4;
    return ellipse(Math.cos(turn) * 14, 22 + Math.sin(turn) * 14, 3.2, 3.2, '#5a4148');
  }).join('') +
  placed(0, -56, RECEIVER, { turn: 82, scale: 1.25 }) +
  stroked('M-62 -84L-84 -102M-66 -58L-94 -62M62 -84L84 -102M66 -58L94 -62M0 -96L0 -124', '#fff0b0', 7);

export function drawWorkshop(): string {
  const startled = pose(
    {
      lean: -2,
      twist: 0.2,
      head: 3,
      nearArm: { upper: 30, fore: 118, hand: 'open', wrist: -30 },
      farArm: { upper: 46, fore: 126, hand: 'open', wrist: -20 },
      face: { eyes: 1.14, mouth: 'o', brow: { tilt: -12, raise: 0 }, look: { x: 1.3, y: -0.3 }, turn: 0.1 },
      hair: { x: 2, y: 0 },
    },
    POSES.talk,
  );
  const random = randomFrom(4);
  const drops = Array.from({ length: 11 }, () => {
    const [x, y] = [742 + random() * 120, 330 + random() * 150];
    return filled(
      `M${x} ${y}C${x + 7} ${y + 11} ${x + 4} ${y + 18} ${x} ${y + 18}C${x - 4} ${y + 18} ${x - 7} ${y + 11} ${x} ${y}Z`,
      '#a6e6f2',
      0.95,
    );
  });
  const bricks = Array.from({ length: 26 }, () => {
    const [x, y] = [Math.round(random() * 24) * 54, Math.round(random() * 15) * 30];
    return box(x, y, 50, 26, random() > 0.5 ? '#c98a72' : '#8e5560', { radius: 3, opacity: 0.35 });
  });
  return (
    wash('wall', 0, 0, WIDTH, HEIGHT, [
      [0, '#7a4a5c'],
      [0.7, '#a8686a'],
      [0.71, '#5b3d4c'],
      [1, '#3c2a3c'],
    ]) +
    bricks.join('') +
    drawDuskWindow(80, 60, 330, 270) +
    filled('M80 60L410 60L1060 720L420 720Z', '#ffcf8a', 0.16) +
    filled('M255 60L410 60L1060 720L760 720Z', '#ffcf8a', 0.1) +
    drawToolBoard(470, 44) +
    box(760, 96, 250, 14, '#7a4b3a', { line: '#3c2630', width: 3 }) +
    ['#1f9d98', '#f2b632', '#d8404a', '#e9dfc4', '#5d7c8a']
      .map((colour, i) =>
        box(772 + i * 47, 52 + (i % 2) * 10, 38, 44 - (i % 2) * 10, colour, {
          radius: 4,
          line: LINE,
          width: 3,
        }),
      )
      .join('') +
    // The sink that he has just left, with the tap running.
    box(88, 418, 250, 60, '#dfe7e4', { radius: 16, line: LINE, width: 4 }) +
    box(88, 448, 250, 30, '#a9bcc2', { radius: 14 }) +
    stroked('M210 420L210 372C210 344 250 344 250 372L250 384', LINE, 20) +
    stroked('M210 420L210 372C210 344 250 344 250 372L250 384', '#aebbc4', 12) +
    stroked('M250 390L250 428', '#b9ecf5', 8, 0.9) +
    placed(886, 196, drawBrokenMachine(), { scale: 1.3 }) +
    placed(1182, 250, halo('ring', 0, 0, 170, '#ffe08a', 0.5) + RINGING_PHONE) +
    placed(330, 690, drawCoil(), { scale: 1.1 }) +
    placed(440, 620, drawGear(34)) +
    placed(494, 656, drawGear(20, '#aebbc4')) +
    placed(620, 776, drawFigure(startled), { scale: 1.86 }) +
    drops.join('') +
    dust(9, 40, [300, 120], [820, 520], '#ffe9b8') +
    vignette(WIDTH, HEIGHT, '#1c1026')
  );
}

/** She has a headset, a smile, and something behind her that listens too. */
function drawReceptionSide(): string {
  const calling = pose({ face: { turn: 0.25, mouth: 'talk' } }, talkingAtDesk(0.2));
  const light = '#bfe8a4';
  return (
    wash('glass', 560, 0, 720, HEIGHT, [
      [0, '#e6f2c8'],
      [0.6, '#8fd0a0'],
      [1, '#3f8f78'],
    ]) +
    [640, 830, 1020, 1210].map((x) => box(x, 0, 12, HEIGHT, '#f4f6e4', { opacity: 0.9 })).join('') +
    box(560, 150, 720, 10, '#f4f6e4', { opacity: 0.9 }) +
    placed(700, 740, drawBiter(470, 90, mix('#3f9a6a', light, 0.35), 20, 1.5), { opacity: 0.8 }) +
    placed(1290, 700, drawBiter(560, -150, '#2c7a58', -40, 2.2)) +
    circle(1126, 96, 14, '#f5e36a', '#143c34', 4) +
    ellipse(1121, 99, 3.8, 9, '#143c34') +
    placed(960, 800, drawFigure(calling, { costume: 'receptionist', shadow: false }), {
      scale: 2.5,
      mirror: true,
    }) +
    box(640, 560, 640, 160, '#8a4f39', { line: LINE, width: 4 })
  );
}

function drawCallerSide(): string {
  const listening = pose(
    {
      head: -3,
      face: { turn: 0.2, mouth: 'flat', eyes: 1.1, brow: { tilt: -12, raise: 0 }, look: { x: 1, y: -0.5 } },
    },
    POSES.talk,
  );
  const atEar = pose({ nearArm: { upper: -28, fore: 170, hand: 'fist' } }, listening);
  const receiver = placed(0, 0, placed(2, -24, RECEIVER), { turn: atEar.nearArm.fore });
  return (
    wash('evening', 0, 0, 760, HEIGHT, [
      [0, '#4c3a6a'],
      [0.6, '#b0607a'],
      [1, '#e8a070'],
    ]) +
    drawToolBoard(36, 60) +
    halo('lamp', 560, 60, 300, '#ffd890', 0.6) +
    placed(300, 1010, drawFigure(atEar, { held: receiver, shadow: false }), { scale: 3 })
  );
}

export function drawTelephoneCall(): string {
  const [top, bottom] = [700, 560];
  const half = (id: string, path: string, content: string) =>
    `<defs><clipPath id="${id}"><path d="${path}"/></clipPath></defs><g clip-path="url(#${id})">${content}</g>`;
  return (
    half('caller', `M0 0H${top}L${bottom} ${HEIGHT}H0Z`, drawCallerSide()) +
    half('called', `M${top} 0H${WIDTH}V${HEIGHT}H${bottom}Z`, drawReceptionSide()) +
    stroked(`M${top} -10L${bottom} ${HEIGHT + 10}`, LINE, 26) +
    stroked(`M${top} -10L${bottom} ${HEIGHT + 10}`, '#fff4d8', 14) +
    vignette(WIDTH, HEIGHT)
  );
}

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

/** The firm's van from the side, 320 x 170; 0,0 is the ground under its middle. */
export const drawVan = (): string =>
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
  `<defs>${gradient(
    'beam',
    [
      [0, '#ffe9a0', 0.45],
      [1, '#ffe9a0', 0],
    ],
    'right',
  )}</defs>` +
  filled('M158 -66L470 -120L470 14L158 -50Z', 'url(#beam)') +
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
