// How Tolvan's body, the view and the sounds around him answer, in the rooms of the game.
import { describe, expect, test } from 'vitest';
import type { RoomName } from '../src/content/rooms.ts';
import { ROOMS } from '../src/content/rooms.ts';
import type { Play } from '../src/framework/play.ts';
import { enterRoom } from '../src/framework/rooms/travel.ts';
import { type Button, type Player, play } from './player.ts';

function standIn(scene: string, room: RoomName, x = 640): Player<Play> {
  const me = play<Play>(scene);
  me.wait(5);
  enterRoom(me.scene, room, x);
  me.step(2);
  return me;
}

/** Every step from each of these ledges' ends, into the air on both sides. */
const LEDGES: [y: number, from: number, to: number][] = [
  [-40, 260, 900],
  [220, 1300, 1500],
  [130, 1500, 1800],
];

describe('in the back yard', () => {
  const jumps = LEDGES.flatMap(([y, from, to]) =>
    (['left', 'right'] as const).flatMap((side) =>
      [false, true].map((runs) => ({ y, x: side === 'left' ? from : to, side, runs })),
    ),
  );

  test.each(jumps)('he stays in the room who jumps at $x, $y to the $side, running $runs', (jump) => {
    const [left, right] = ROOMS.RETRO.bounds;
    for (const late of [1, 7, 15, 24]) {
      const me = standIn('CHAPTER1', 'RETRO');
      me.scene.avatar.set({ x: jump.x - 100, y: jump.y });
      me.step(6);
      const buttons: Button[] = jump.runs ? [jump.side, 'run'] : [jump.side];
      for (const button of buttons) me.hold(button);
      me.step(late);
      me.hold('jump');
      for (let step = 0; step < 180; step++) {
        const size = me.scene.avatar.scale;
        me.step();
        const { scale, body, middle } = me.scene.avatar;
        expect(middle[0]).toBeGreaterThanOrEqual(left + 60 * scale - 0.01);
        expect(middle[0]).toBeLessThanOrEqual(right - 60 * scale + 0.01);
        if (scale !== size) expect(body?.onFloor).toBe(true);
      }
      me.releaseAll();
      me.until(() => me.scene.avatar.body?.onFloor === true, 3, 'he lands');
    }
  });
});

test('a fall out of a room ends in the game-over card', () => {
  const me = standIn('CHAPTER1', 'HALL');
  me.scene.avatar.y = 700;
  me.until(() => me.scene.things.GAMEOVER.exists, 1, 'the card comes');
});
