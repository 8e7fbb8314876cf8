// Water where it should not be: from a pipe, on the floor, and down the drain at last.
import { lightOf, mix, outlineOf, shadowOf } from '../../core/colour.ts';
import {
  box,
  circle,
  ellipse,
  filled,
  furniture,
  gradient,
  linedBox,
  placed,
  stroked,
} from '../../core/drawing.ts';
import { randomFrom, round, sine } from '../../core/geometry.ts';
import type { Piece } from '../../core/picture.ts';

/** Rust, old tape, and at 405 the joint that gave up. */
export function drawLeakingPipe(): string {
  const rust = '#a5694a';
  // Stops from the top of the pipe to the bottom. The lightest is at 0.35 rather than at the edge,
  // which makes the flat box look round.
  const pipe: [number, string][] = [
    [0, lightOf(rust, 0.12)],
    [0.35, lightOf(rust, 0.34)],
    [0.6, rust],
    [1, shadowOf(rust, 0.44)],
  ];
  // Placed at 388 and 34 wide, it has its middle at 405. The highlight is inset by 2 on both sides
  // to stay within the outline.
  const collar = (x: number, width: number) =>
    linedBox(x, 8, width, 34, shadowOf(rust, 0.12), 4) +
    box(x + 2, 11, width - 4, 6, lightOf(rust, 0.3), { radius: 3 });
  // Four slanting strips, 13 apart and in alternating tones. A strip's upper right corner is the
  // next one's upper left, so the winding has no gaps along the top. From 330 it ends at 382, just
  // short of the collar.
  const tape = (x: number, colour: string) =>
    [0, 1, 2, 3]
      .map((i) =>
        furniture(
          `M${x + i * 13} 10L${x + 13 + i * 13} 8L${x + 9 + i * 13} 41L${x - 4 + i * 13} 42Z`,
          i % 2 ? colour : lightOf(colour, 0.16),
          1.4,
        ),
      )
      .join('');
  const random = randomFrom(17);
  // Five random numbers for each scab, in a fixed order: place, height, two radii, colour. An
  // extra one would rearrange all that follow. The middles stay between y 16 and 34, on the pipe's
  // 12 to 38.
  const scabs = Array.from({ length: 22 }, () => {
    const x = 20 + random() * 760;
    return ellipse(
      x,
      16 + random() * 18,
      5 + random() * 14,
      2 + random() * 3,
      random() > 0.5 ? '#7a4436' : '#c98a5a',
      0.55,
    );
  });
  // The gradient has to be there for the pipe to use it by name. Hangers go behind the pipe, scabs
  // on it, and the clamps, collar and tape over the scabs; the water leaves the joint last, on
  // top.
  return (
    `<defs>${gradient('pipe', pipe)}</defs>` +
    [60, 250, 560, 740].map((x) => box(x, -12, 8, 24, '#7a6a70')).join('') +
    box(0, 12, 800, 26, 'url(#pipe)', { line: outlineOf(rust), width: 2.5 }) +
    scabs.join('') +
    [56, 246, 556, 736].map((x) => box(x, 8, 16, 34, '#8f7f84', { radius: 3 })).join('') +
    collar(388, 34) +
    tape(330, '#b9b3a0') +
    tape(424, '#a9a48f') +
    stroked('M398 40C396 46 402 48 404 52M410 40L407 50', '#bfe2ea', 3)
  );
}

/** Falling drops: each frame shows the same rain a little later. `length` is the height of the fall. */
export function drawDrip(phase: number, length: number): string {
  // Six drops share one fall. As phase goes from 0 to 1 each moves up to the place of the one
  // ahead, so the loop closes without a jump.
  const count = 6;
  const drops = Array.from({ length: count }, (_, i) => {
    const time = (i + phase) / count;
    // Time squared, so the drops gain speed: halfway through its time a drop has fallen just a
    // quarter of the length. It also stretches, from 3 to 18.
    const y = length * time * time;
    const stretch = 3 + 15 * time;
    return (
      ellipse(1, y - stretch / 2, 2.2 + (1 - time) * 1.2, stretch / 2 + 2, '#cfeaf2') +
      ellipse(1.8, y - stretch * 0.4, 0.9, stretch * 0.3, '#ffffff')
    );
  });
  return drops.join('');
}

/** Drops that jump up where the water lands. */
export function drawSplash(phase: number, width: number): string {
  // Each side value is a direction and a reach, and the 0.23 staggers the jumps. The height is a
  // parabola that is 0 at both ends and highest at time 0.5, where the drops reach 16, 21 or 26.
  const drops = [-1, -0.55, 0.1, 0.6, 1].map((side, i) => {
    const time = (phase + i * 0.23) % 1;
    const [x, y] = [1 + side * width * time, -4 * (16 + (i % 3) * 5) * time * (1 - time)];
    return ellipse(x, y, 2.6 * (1 - time * 0.4), 2.6 * (1 - time * 0.4), '#dff2f6', 1 - time * 0.5);
  });
  // Two half arcs, because one SVG arc cannot close on its own starting point. The share grows
  // from 0.2 to 1 while the opacity falls from 0.64 to 0, so the ring has vanished when the loop
  // restarts.
  const ring = (share: number) =>
    stroked(
      `M${1 - width * share} 0A${width * share} ${width * share * 0.2} 0 1 0 ${1 + width * share} 0A${width * share} ${width * share * 0.2} 0 1 0 ${1 - width * share} 0`,
      '#eef8fa',
      2,
      round(0.8 * (1 - share)),
    );
  return ring(0.2 + phase * 0.8) + drops.join('');
}

/** It has plans for the whole room. The drops fall at 245, 82. */
export function drawRunningPuddle(phase: number): string {
  // Used as the fill and as the clip, so ripples and streaks end exactly at the water's edge.
  const shape = `M-92 76C-60 66 40 68 110 66C180 62 262 64 274 76C284 90 236 96 170 95C90 98 20 92 -40 90
    C-90 90 -108 84 -92 76Z`;
  // Called with delays of 0 and 0.5, so one ripple is half grown when the other begins. At phase
  // 0.25 their radii are 27 and 57. The widest, 72, passes the puddle's right end and relies on
  // the clip.
  const ring = (delay: number) => {
    const share = (phase + delay) % 1;
    const r = 12 + 60 * share;
    return stroked(
      `M${245 - r} 82A${r} ${r * 0.17} 0 1 0 ${245 + r} 82A${r} ${r * 0.17} 0 1 0 ${245 - r} 82`,
      '#f2fbfc',
      2.2,
      round(0.8 * (1 - share)),
    );
  };
  return (
    `<clipPath id="p"><path d="${shape}"/></clipPath>` +
    filled(shape, '#8fb6c2', 0.72) +
    `<g clip-path="url(#p)">${ellipse(60, 74, 90, 4, '#e6f4f6', 0.7)}${ellipse(190, 90, 60, 2.6, '#e6f4f6', 0.6)}` +
    `${ring(0)}${ring(0.5)}` +
    [0, 0.34, 0.67]
      .map((delay) => {
        // Three streaks drift to the left, a third of the way in one loop. The first ends at about
        // x 87, almost where the second began at 85, so they seem to flow on without a break.
        const x = 170 - 250 * ((phase / 3 + delay) % 1);
        return stroked(`M${x} ${80 + delay * 8}q-14 -2 -28 1`, '#f2fbfc', 2, 0.6);
      })
      .join('') +
    `</g>`
  );
}

/**
 * Each part is drawn twice, a broad dark line and then a thinner coloured one, which gives it an
 * outline. The middle of the drawing is near the ring, where it is placed.
 */
const KEYS =
  circle(0, -6, 6, 'none', '#3a2a34', 5) +
  circle(0, -6, 6, 'none', '#d9e1e4', 2.4) +
  stroked('M4 -4L22 -1M18 -2L18 4M22 -1L22 4', '#3a2a34', 5.5) +
  stroked('M4 -4L22 -1M18 -2L18 4M22 -1L22 4', '#f2b632', 2.8) +
  stroked('M-4 -3L-20 4M-16 2L-14 7M-20 4L-18 9', '#3a2a34', 5.5) +
  stroked('M-4 -3L-20 4M-16 2L-14 7M-20 4L-18 9', '#c9d3d9', 2.8) +
  stroked('M0 0C-4 4 4 6 2 11M1 0C8 4 6 8 10 9', '#e8697a', 3);

type Drain = 'overflowing' | 'clear' | 'open' | 'empty';

/** The heavy grate in the floor, and what lies under it. */
export function drawFloorDrain(state: Drain, phase = 0): Piece[] {
  const iron = '#6f7f88';
  const rim = 'M22 3L138 3L156 35L4 35Z';
  const hole = 'M30 7L130 7L144 31L16 31Z';
  // The bars fan out with the hole: 12.5 apart at the back and 15.7 at the front, and 7 wide there
  // against 9 here. If the hole changes shape, these steps have to change with it.
  const bars = Array.from({ length: 8 }, (_, i) => {
    const [top, bottom] = [36 + i * 12.5, 25 + i * 15.7];
    return (
      filled(`M${top} 6L${top + 7} 6L${bottom + 9} 32L${bottom} 32Z`, iron) +
      stroked(`M${top + 5} 7L${bottom + 6.5} 31`, lightOf(iron, 0.4), 1.6)
    );
  }).join('');
  // Zero for the negative half of the wave, so the keys sparkle for a while and then rest.
  const glint = Math.max(0, sine(phase));
  const star = (x: number, y: number, size: number) =>
    filled(
      `M${x} ${y - size}L${x + size * 0.24} ${y - size * 0.24}L${x + size} ${y}L${x + size * 0.24} ${y + size * 0.24}L${x} ${y + size}L${x - size * 0.24} ${y + size * 0.24}L${x - size} ${y}L${x - size * 0.24} ${y - size * 0.24}Z`,
      '#fffbe0',
    );
  const frame =
    furniture(rim, iron, 2) + filled(hole, '#1c2a32') + filled('M30 7L130 7L133 12L27 12Z', '#0f181e');
  const isShut = state === 'overflowing' || state === 'clear';
  // Added before the bars, so under a shut grate the keys are seen between them; with the grate
  // lifted they lie in the open.
  const keys = state === 'clear' || state === 'open' ? placed(82, 22, KEYS, { scale: 0.86 }) : '';
  const liftedGrate = placed(
    128,
    -2,
    furniture('M0 4L96 -2L112 18L12 26Z', iron, 2) +
      [0, 1, 2, 3, 4, 5]
        .map((i) => filled(`M${16 + i * 14} ${5 - i * 0.8}l5 -0.400l8 15l-6 0.500Z`, '#1c2a32'))
        .join(''),
  );
  // Staggered by a fifth of a loop. Each rises 5, grows from 3 to 7 across and fades to 0.3 before
  // it starts again.
  const bubbles = [0, 1, 2, 3, 4].map((i) => {
    const share = (phase + i * 0.2) % 1;
    return ellipse(44 + i * 18, 20 - 5 * share, 3 + 4 * share, 2 + 2.4 * share, '#e3f4f6', 1 - share * 0.7);
  });
  // Wider than the iron rim on both sides, so the water covers the grate and spills onto the
  // floor, swelling by 3 either way.
  const flood =
    ellipse(80, 20, 92 + 3 * sine(phase), 17, '#8fb6c2', 0.75) +
    ellipse(72, 16, 50, 5, '#dff0f2', 0.7) +
    bubbles.join('');
  // The flood and the sparkle follow phase; the other two entries ignore it, so those states can
  // be drawn without one. Below a glint of 0.1 the stars are dropped, which avoids drawing specks
  // of almost no size.
  const moving = {
    overflowing: flood,
    clear: glint > 0.1 ? star(90, 18, 13 * glint) + star(66, 25, 6 * glint) : '',
    open: star(88, 14, 7),
    empty: ellipse(70, 26, 24, 2.4, mix('#8fb6c2', '#1c2a32', 0.4), 0.8),
  };
  // Two pieces, with the changing one on top. The first does not depend on phase and is therefore
  // identical in each frame of a state.
  return [frame + keys + (isShut ? bars : liftedGrate), moving[state]];
}

/** Water in the bucket: rings where the drops fall in. To be laid over the bucket. */
export function drawBucketWater(phase: number): string {
  // Grows from 6 to 36 and so stays inside the water's 42. The 0.11 gives the ring the same
  // flatness as the surface, 4.6 to 42, and it has faded to nothing when the next drop falls.
  const r = 6 + 30 * phase;
  return (
    ellipse(55, 41, 45, 6, '#2f4a5c') +
    ellipse(55, 42, 42, 4.6, '#9fd0dc') +
    stroked(
      `M${55 - r} 42A${r} ${r * 0.11} 0 1 0 ${55 + r} 42A${r} ${r * 0.11} 0 1 0 ${55 - r} 42`,
      '#f2fbfc',
      1.8,
      round(1 - phase),
    )
  );
}
