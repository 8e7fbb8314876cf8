// How it begins: a workshop, a telephone, a city at night. Words cover what lies below y 520.
import { LINE, mix, shadowOf } from '../core/colour.ts';
import { flattened, unfiltered, withOwnIds } from '../core/composition.ts';
import { blurred, box, circle, ellipse, filled, placed, stroked } from '../core/drawing.ts';
import { type Point, randomFrom, round } from '../core/geometry.ts';
import { dust, halo, inLight, rimmed, vignette, wash } from '../core/light.ts';
import { drawFigure } from '../figure/figure.ts';
import { pose } from '../figure/pose.ts';
import { POSES } from '../figure/poses.ts';
import { talkingAtDesk } from '../figure/staff.ts';
import { drawBiter, drawLeaf } from '../nature/foliage.ts';
import { drawReception } from '../rooms/chapter1/hall-things.ts';
import { RECEIVER } from './scenery.ts';
import { drawBenchFront, drawWorkshopRoom } from './workshop.ts';

/**
 * Composes two scenes as SVG strings: a startled man in the workshop, and a telephone call on a
 * picture split by a slanted line. Each scene is a chain of strings from back to front, because
 * later markup covers earlier markup. For the call, the woman's side is painted first, the man's
 * side is clipped and laid over its left, and the dividing line hides the seam. Poses are worked
 * out before drawing, since a held object may need an angle from them.
 */
const [WIDTH, HEIGHT] = [1280, 720];

/** Drops that fly from hands in a hurry. */
function drawDrops(seed: number, count: number, [left, top]: Point, [right, bottom]: Point): string {
  // A fixed seed gives the same drops on each run, so the markup stays equal from build to build.
  // Each drop takes four numbers in turn (x, y, size, angle); one more call in between would move
  // all the drops after it.
  const random = randomFrom(seed);
  return Array.from({ length: count }, () => {
    const [x, y, size] = [
      left + random() * (right - left),
      top + random() * (bottom - top),
      4 + random() * 5,
    ];
    // The drop is drawn around 0,0 so that it can be turned on the spot. With size 4 its tip is at
    // y -6 and its round end at y 4.
    const drop = `M0 ${-size * 1.5}C${size} 0 ${size * 0.8} ${size} 0 ${size}C${-size * 0.8} ${size} ${-size} 0 0 ${-size * 1.5}Z`;
    return placed(
      x,
      y,
      filled(drop, '#bdeef6') + ellipse(size * 0.25, 0, size * 0.2, size * 0.36, '#ffffff'),
      {
        turn: random() * 50 - 25,
      },
    );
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
      face: { eyes: 1.1, mouth: 'o', brow: { tilt: -10, raise: 2 }, look: { x: 1.4, y: -0.5 } },
      hair: { x: 3, y: -1 },
    },
    POSES.talk,
  );
  const tolvan = inLight(drawFigure(startled), '#ffe6d6');
  // The man stands between the room and the bench front, so the bench can cover him. The vignette
  // comes last in order to darken everything.
  return (
    drawWorkshopRoom() +
    placed(540, 650, rimmed('dusk-edge', tolvan, '#ffd08a', [-4, -2], 3), { scale: 1.56 }) +
    drawDrops(5, 13, [590, 340], [740, 520]) +
    dust(9, 60, [180, 90], [900, 560], '#ffe9b8') +
    drawBenchFront() +
    vignette(WIDTH, HEIGHT, '#1c0e26', 0.6)
  );
}

/** A telephone cord: loops that get smaller on their way. */
function drawCord(from: Point, to: Point, loops: number): string {
  // Eight straight pieces make one loop. The extra point lets share reach exactly 1: 13 loops give
  // 105 points, numbered 0 to 104.
  const path = Array.from({ length: loops * 8 + 1 }, (_, i) => {
    const share = i / (loops * 8);
    const turn = share * loops * 2 * Math.PI;
    // Zero at both ends and 26 halfway, so the cord hangs in the middle without leaving its end
    // points.
    const sag = Math.sin(share * Math.PI) * 26;
    // From 206 to 612 with 13 loops, the first x is 206 + 13 = 219. Halfway the cosine is -1,
    // which gives 409 - 13 = 396.
    const x = from[0] + (to[0] - from[0]) * share + Math.cos(turn) * 13;
    const y = from[1] + (to[1] - from[1]) * share + Math.sin(turn) * 15 + sag;
    return `${round(x)} ${round(y)}`;
  }).join('L');
  // One path is stroked three times, each time thinner: outline, cord, shine.
  return (
    stroked(`M${path}`, LINE, 12) +
    stroked(`M${path}`, '#d8404a', 6) +
    stroked(`M${path}`, '#ff8a80', 1.6, 0.7)
  );
}

/**
 * Paints the man's side without any clipping; drawTelephoneCall cuts it along the divide. The
 * blurred room, the glow and the enlarged man follow each other from back to front.
 */
function drawCaller(): string {
  const listening = pose(
    {
      lean: 3,
      head: -4,
      nearArm: { upper: -26, fore: 172, hand: 'fist' },
      farArm: { upper: 20, fore: 96, hand: 'open' },
      face: { turn: 0.25, mouth: 'smile', brow: { tilt: -6, raise: 1 }, look: { x: 1.1, y: -0.4 } },
    },
    POSES.talk,
  );
  // This view starts right of 400, so drawWorkshopRoom leaves the window out. Its right edge,
  // 1060, lands on 1060 * 1.3 - 640 = 738, beyond the divide's furthest x of 706.
  const corner = { x: 500, y: 40, width: 560, height: 560 };
  // The receiver is shifted first and turned afterwards, so the shift turns along with the
  // forearm. Turning first would let it slip out of the hand when the pose changes.
  const receiver = placed(0, 0, placed(2, -24, RECEIVER), { turn: listening.nearArm.fore });
  const tolvan = inLight(drawFigure(listening, { held: receiver, shadow: false }), '#ffeade');
  return (
    blurred('room', 5, placed(-640, -40, withOwnIds(unfiltered(drawWorkshopRoom(corner))), { scale: 1.3 })) +
    halo('glimmer', 470, 130, 300, '#ffd890', 0.5) +
    placed(300, 950, rimmed('room-edge', tolvan, '#ffcf8f', [2.4, -1.4], 3), { scale: 2.72 })
  );
}

/** The tall window behind the reception desk, out of focus. */
function drawGreenhouseWindow(): string {
  const plants: [x: number, height: number, bend: number, turn: number, colour: string][] = [
    [660, 330, 60, 20, '#a4d49a'],
    [850, 400, -70, -24, '#8fc890'],
    [1010, 300, 50, 30, '#a4d49a'],
    [1150, 420, 60, 14, '#7fba88'],
  ];
  const bars = [640, 820, 1000, 1180].map((x) => box(x, 0, 12, 520, '#fbf6e0')).join('');
  // The glass starts at x 560, just left of where the divide meets the lower edge at 566.
  // Everything further left is covered by the man's side.
  return (
    wash('glass', 560, 0, 720, HEIGHT, [
      [0, '#f0f6cc'],
      [0.5, '#c0e6a4'],
      [1, '#7fc49a'],
    ]) +
    blurred(
      'glasshouse',
      5,
      plants
        .map(([x, height, bend, turn, colour]) => placed(x, 560, drawBiter(height, bend, colour, turn, 1.1)))
        .join('') +
        bars +
        box(560, 176, 720, 10, '#fbf6e0') +
        box(560, 500, 720, 26, '#f4efd6') +
        box(560, 526, 720, 200, '#9db8a2'),
    )
  );
}

/** She is charming, and not alone on the line. */
function drawCalled(): string {
  const calling = pose(
    {
      head: 4,
      face: { turn: 0.2, mouth: 'grin', eyes: 0.96, brow: { tilt: -4, raise: 2 }, look: { x: 0.9, y: 0.2 } },
    },
    talkingAtDesk(0.15),
  );
  // The eye is placed from the plant's foot, so both move as one. With the foot at 1226,690 it
  // comes to 920,142.
  const listener =
    drawBiter(500, -300, '#2b7356', -66, 1.9) +
    placed(-306, -548, circle(0, 0, 17, '#f5e36a', '#0f3a30', 4) + ellipse(3, 3, 5, 12, '#0f3a30'));
  return (
    drawGreenhouseWindow() +
    halo('green', 1000, 120, 480, '#c6f08a', 0.42, 330) +
    blurred('plant', 2.6, placed(1226, 690, listener)) +
    placed(644, 92, flattened(drawReception(calling)), { scale: 2.3 })
  );
}

/** The cord that leaves his hand comes out at her side with leaves on it. */
export function drawTelephoneCall(): string {
  // These are x values: where the divide crosses y 0 and y 720. The clip and both strokes use
  // them, so the seam stays under the line.
  const [top, bottom] = [706, 566];
  const vine = 'M604 494C640 530 660 440 700 452C736 462 700 372 740 372C770 372 764 392 800 384';
  // Each entry is x, y and turn. The points lie along the vine, the last one on its end at
  // 800,384, so a new vine needs new leaves.
  const leaves: [number, number, number][] = [
    [640, 496, 160],
    [668, 460, -10],
    [708, 448, 110],
    [716, 400, -70],
    [744, 372, 12],
    [800, 384, 100],
  ];
  // At y 494 the divide is at about x 610. The cord runs on to 625 and is clipped there, while the
  // vine starts at 604 under the man's side, so one seems to turn into the other. The line runs 10
  // beyond the picture at both ends to keep its ends out of sight.
  return (
    drawCalled() +
    stroked(vine, LINE, 13) +
    stroked(vine, '#5fa348', 7) +
    leaves.map(([x, y, turn]) => placed(x, y, drawLeaf(34, 12, turn, '#7fc25a'))).join('') +
    `<clipPath id="caller"><path d="M0 0H${top}L${bottom} ${HEIGHT}H0Z"/></clipPath><g clip-path="url(#caller)">` +
    drawCaller() +
    drawCord([206, 470], [612, 494], 13) +
    '</g>' +
    stroked(`M${top} -10L${bottom} ${HEIGHT + 10}`, shadowOf(LINE, 0.2), 24) +
    stroked(`M${top} -10L${bottom} ${HEIGHT + 10}`, '#fff4d8', 12) +
    vignette(WIDTH, HEIGHT, mix('#0a1424', '#2a1030', 0.5), 0.5)
  );
}
