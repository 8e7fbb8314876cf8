// How it begins: a workshop, a telephone, a city at night. Words cover what lies below y 520.
import { LINE, mix, shadowOf } from '../core/colour.ts';
import { flattened, withOwnIds } from '../core/composition.ts';
import { blurred, circle, ellipse, filled, placed, stroked } from '../core/drawing.ts';
import { type Point, randomFrom, round } from '../core/geometry.ts';
import { drawFigure } from '../figure/figure.ts';
import { pose } from '../figure/pose.ts';
import { POSES } from '../figure/poses.ts';
import { talkingAtDesk } from '../figure/staff.ts';
import { HALL_PICTURES, HALL_SPRITES } from '../rooms/entrance-hall.ts';
import { drawBiter, drawLeaf } from '../rooms/foliage.ts';
import { drawReception } from '../rooms/hall-things.ts';
import { dust, halo, inLight, rimmed, vignette } from './light.ts';
import { RECEIVER } from './scenery.ts';
import { drawBenchFront, drawWorkshopRoom } from './workshop.ts';

const [WIDTH, HEIGHT] = [1280, 720];

/** Drops that fly from hands in a hurry. */
function drawDrops(seed: number, count: number, [left, top]: Point, [right, bottom]: Point): string {
  const random = randomFrom(seed);
  return Array.from({ length: count }, () => {
    const [x, y, size] = [left + random() * (right - left), top + random() * (bottom - top), 6 + random() * 7];
    const drop = `M0 ${-size * 1.5}C${size} 0 ${size * 0.8} ${size} 0 ${size}C${-size * 0.8} ${size} ${-size} 0 0 ${-size * 1.5}Z`;
    return placed(x, y, filled(drop, '#bdeef6') + ellipse(size * 0.25, 0, size * 0.2, size * 0.36, '#ffffff'), {
      turn: random() * 50 - 25,
    });
  }).join('');
}

/** His hands are still wet when it rings. */
export function drawWorkshop(): string {
  const startled = pose(
    {
      hip: { x: -4, y: 2 },
      lean: -5,
      head: 5,
      nearFoot: { x: -20 },
      farFoot: { x: 22 },
      nearArm: { upper: 16, fore: 84, hand: 'open', wrist: -24 },
      farArm: { upper: 46, fore: 122, hand: 'open', wrist: -16 },
      face: { eyes: 1.1, mouth: 'o', brow: { tilt: -8, raise: 6 }, look: { x: 1.4, y: -0.5 } },
      hair: { x: 3, y: -1 },
    },
    POSES.talk,
  );
  const tolvan = inLight(drawFigure(startled), '#ffe6d6');
  return (
    drawWorkshopRoom() +
    placed(540, 650, rimmed('dusk-edge', tolvan, '#ffd08a', [-5, -2], 3), { scale: 1.56 }) +
    drawDrops(5, 13, [590, 340], [740, 520]) +
    dust(9, 60, [180, 90], [900, 560], '#ffe9b8') +
    drawBenchFront() +
    vignette(WIDTH, HEIGHT, '#1c0e26', 0.6)
  );
}

/** A telephone cord: loops that get smaller on their way. */
function drawCord(from: Point, to: Point, loops: number): string {
  const path = Array.from({ length: loops * 8 + 1 }, (_, i) => {
    const share = i / (loops * 8);
    const turn = share * loops * 2 * Math.PI;
    const sag = Math.sin(share * Math.PI) * 26;
    const x = from[0] + (to[0] - from[0]) * share + Math.cos(turn) * 13;
    const y = from[1] + (to[1] - from[1]) * share + Math.sin(turn) * 15 + sag;
    return `${round(x)} ${round(y)}`;
  }).join('L');
  return stroked(`M${path}`, LINE, 12) + stroked(`M${path}`, '#d8404a', 6) + stroked(`M${path}`, '#ff8a80', 1.6, 0.7);
}

function drawCaller(): string {
  const listening = pose(
    {
      lean: 3,
      head: -4,
      nearArm: { upper: -26, fore: 172, hand: 'fist' },
      farArm: { upper: 20, fore: 96, hand: 'open' },
      face: { turn: 0.25, mouth: 'smile', brow: { tilt: -4, raise: 5 }, look: { x: 1.1, y: -0.4 } },
    },
    POSES.talk,
  );
  const receiver = placed(0, 0, placed(2, -24, RECEIVER), { turn: listening.nearArm.fore });
  const tolvan = inLight(drawFigure(listening, { held: receiver, shadow: false }), '#ffeade');
  return (
    blurred('room', 5, placed(-470, -60, withOwnIds(drawWorkshopRoom()), { scale: 1.35 })) +
    halo('glimmer', 470, 130, 300, '#ffd890', 0.5) +
    placed(300, 950, rimmed('room-edge', tolvan, '#ffcf8f', [6, -3], 5), { scale: 2.72 })
  );
}

/** She is charming, and not alone on the line. */
function drawCalled(): string {
  const calling = pose({ head: 4, face: { turn: 0.2, mouth: 'grin', eyes: 1.05, brow: { tilt: -8, raise: 7 } } }, talkingAtDesk(0.15));
  const view = { x: 1030, y: 100, width: 620, height: 520 };
  const hall = flattened(HALL_PICTURES.FONDOHALL.animations[0].frames[0], HALL_SPRITES, view);
  const listener =
    drawBiter(420, -170, '#256a50', -58, 1.5) +
    placed(-176, -446, circle(0, 0, 15, '#f5e36a', '#0f3a30', 4) + ellipse(-3, 2, 4, 10, '#0f3a30'));
  return (
    blurred('hall', 3.5, placed(-1660, -250, hall, { scale: 1.75 })) +
    halo('green', 1000, 120, 480, '#c6f08a', 0.42, 330) +
    blurred('plant', 2.6, placed(1276, 640, withOwnIds(listener), { scale: 1.16 })) +
    placed(690, 118, flattened(drawReception(calling)), { scale: 1.98 })
  );
}

/** The cord that leaves his hand comes out at her side with leaves on it. */
export function drawTelephoneCall(): string {
  const [top, bottom] = [706, 566];
  const half = (id: string, path: string, content: string) =>
    `<clipPath id="${id}"><path d="${path}"/></clipPath><g clip-path="url(#${id})">${content}</g>`;
  const vine = 'M604 494C650 540 690 440 742 478C790 512 830 470 884 486';
  const leaves: [number, number, number][] = [
    [652, 500, 150],
    [688, 472, 10],
    [742, 478, 160],
    [790, 494, 24],
    [838, 482, 158],
    [884, 486, 70],
  ];
  return (
    half('caller', `M0 0H${top}L${bottom} ${HEIGHT}H0Z`, drawCaller() + drawCord([206, 470], [612, 494], 13)) +
    half(
      'called',
      `M${top} 0H${WIDTH}V${HEIGHT}H${bottom}Z`,
      drawCalled() +
        stroked(vine, LINE, 13) +
        stroked(vine, '#5fa348', 7) +
        leaves.map(([x, y, turn]) => placed(x, y, drawLeaf(34, 12, turn, '#7fc25a'))).join(''),
    ) +
    stroked(`M${top} -10L${bottom} ${HEIGHT + 10}`, shadowOf(LINE, 0.2), 24) +
    stroked(`M${top} -10L${bottom} ${HEIGHT + 10}`, '#fff4d8', 12) +
    vignette(WIDTH, HEIGHT, mix('#0a1424', '#2a1030', 0.5), 0.5)
  );
}

export { drawArrival } from './arrival.ts';
