// The mouse of the cell block. It has manners, and a hole with a doormat.
import { LINE, shadowOf } from '../../core/colour.ts';
import { circle, ellipse, filled, inked, placed, stroked } from '../../core/drawing.ts';
import { cosine, sine } from '../../core/geometry.ts';
import { cycle, type Picture } from '../../core/picture.ts';
import type { Drawing } from '../../core/sprite.ts';
import { drawLeaf } from '../../nature/foliage.ts';

/** Small, grey, and dressed for dinner. `run` is the phase of its legs; `bite` lifts the paws to the mouth. */
function drawMouse({ run, bite, twitch = 0 }: { run?: number; bite?: number; twitch?: number }): string {
  const grey = '#a3a6b3';
  // Compared with undefined because 0 is a valid phase of the run. The body bobs at twice the rate
  // of the legs.
  const bob = run === undefined ? 0 : 2 * sine(run * 2);
  const leg = (x: number, phase: number) => {
    // The foot is lifted by up to 2.4 px only while it swings forward; on the way back it stays on
    // the ground at 46.
    const swing = run === undefined ? 0 : 8 * sine(run + phase);
    const path = `M${x} 38L${x + swing} ${46 - Math.max(0, swing * 0.3)}`;
    return stroked(path, LINE, 7) + stroked(path, '#c3a3ac', 3.4);
  };
  // The tail is drawn outside the group that bobs, so it carries the movement in its own points.
  // Its root stays put while the rest waves.
  const tail = `M12 36C2 ${34 + bob * 2} 2 ${22 - bob} -8 ${24 + bob * 2}`;
  const head =
    inked('M46 18C58 16 70 26 76 33C74 39 62 42 50 40C40 36 38 22 46 18Z', grey, 2.4) +
    circle(45, 15, 9, '#c3a3ac', LINE, 2.4) +
    circle(45, 15, 4.6, '#e3b9c0') +
    circle(60, 26, 3, LINE) +
    circle(61, 25, 1, '#ffffff') +
    circle(75, 32, 2.8, '#d98a9a', LINE, 1.4) +
    stroked(`M68 34L80 ${38 + twitch}M68 32L82 ${30 - twitch}`, LINE, 1.3);
  // An empty string means that no paw is raised, and the last line then draws an ordinary foreleg
  // in its place.
  const paws =
    bite === undefined
      ? ''
      : stroked(`M52 42L66 ${38 - bite * 3}`, LINE, 7) +
        stroked(`M52 42L66 ${38 - bite * 3}`, '#c3a3ac', 3.4);
  // Painted from back to front: two far legs, the body, two near legs. Legs at 22 and 54 share one
  // phase, those at 28 and 50 the other, so diagonal pairs move together.
  return (
    ellipse(40, 48, 34, 3.4, '#0d1830', 0.28) +
    stroked(tail, LINE, 5.4) +
    stroked(tail, '#c98f9c', 2.4) +
    leg(22, 0.5) +
    leg(50, 0) +
    placed(
      0,
      bob,
      inked('M10 34C8 20 24 12 40 16C52 18 58 28 56 38C48 46 18 46 10 34Z', grey, 2.4) +
        filled('M10 34C8 20 24 12 34 15C20 20 16 32 22 42C16 41 12 38 10 34Z', shadowOf(grey, 0.34)) +
        head +
        placed(46, 34, drawLeaf(20, 8, 196, '#7fbc55') + drawLeaf(17, 7, 152, '#5fa348')),
    ) +
    leg(28, 0) +
    (paws || leg(54, 0.5))
  );
}

/** With a doormat. */
const drawMouseHole = (): Drawing => ({
  width: 56,
  height: 56,
  content:
    filled('M6 46L6 24C6 8 46 8 46 24L46 46Z', '#232a3e') +
    stroked('M6 46L6 24C6 8 46 8 46 24L46 46', '#a9b0be', 4, 0.7) +
    filled('M8 47L46 47L52 54L4 54Z', '#b58a5a') +
    stroked('M10 50L48 50', '#8a6038', 1.6),
});

/** Only its head shows; the rest of it stays in the dark of the hole. */
const peeping = (phase: number): string =>
  `<clipPath id="hole"><rect x="14" y="-20" width="80" height="52"/></clipPath><g clip-path="url(#hole)">${placed(
    -26 + 3 * sine(phase),
    -10,
    drawMouse({ twitch: 3 * sine(phase * 2) }),
  )}</g>`;

/**
 * Animation 0 peeps, 1 runs, 2 eats. The tail reaches to x -8 and the whiskers to 82, outside the
 * 80 px of `size`, hence the margin. While peeping, the mouse is shifted by about -26 and clipped
 * at 14, which hides what lies left of about 40 in its own drawing.
 */
export const MOUSE: Picture = {
  size: [80, 50],
  animations: {
    0: cycle(4, 1.6, peeping),
    1: cycle(6, 0.4, (run) => drawMouse({ run })),
    2: cycle(4, 0.5, (phase) => drawMouse({ bite: sine(phase), twitch: 2 * cosine(phase) })),
  },
  margin: 20,
  detail: 1.3,
};

/**
 * The hole is a separate still sprite, so a room can show it whatever the mouse is doing.
 */
export const MOUSE_SPRITES = { mouseHole: drawMouseHole() };
