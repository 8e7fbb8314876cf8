import { expect, test } from 'vitest';
import type { RoomName } from '../src/content/rooms.ts';
import type { Play } from '../src/framework/play.ts';
import { enterRoom } from '../src/framework/rooms/travel.ts';
import { type Player, resume } from './player.ts';

/** Somebody who comes into a room, the story being as it is told. */
function enter(chapter: number, room: RoomName, x: number, story: object = {}): Player<Play> {
  const me = resume<Play>(`CHAPTER${chapter}`, 0);
  Object.assign(me.scene, story);
  enterRoom(me.scene, room, x);
  return me;
}

/** When help is offered to somebody who has been hit twice: the last moment without, the first with it. */
test.each<{ chapter: number; room: RoomName; x: number; before: object; from: object }>([
  { chapter: 2, room: 'BAGNOV', x: 300, before: { FENDENTI: 2 }, from: { FENDENTI: 3 } },
  { chapter: 2, room: 'BAGNOV', x: 1560, before: { UCCISA: 1 }, from: { UCCISA: 1, BOMBAHIT: 1 } },
  { chapter: 3, room: 'PISCINE', x: 400, before: { PLANTHIT: 2 }, from: { PLANTHIT: 3 } },
  { chapter: 3, room: 'PC2', x: 200, before: {}, from: { SLUG1MORTO: 1 } },
  { chapter: 3, room: 'VASCHE', x: 3900, before: { CALAMITAFISICA: 1 }, from: {} },
  { chapter: 4, room: 'SURVEILLANCE', x: 300, before: {}, from: { PALAPRESA: 1 } },
  {
    chapter: 5,
    room: 'BOSSFINALE',
    x: 200,
    before: { BOSSFINALECOLPITO: 3 },
    from: { BOSSFINALECOLPITO: 4 },
  },
])('$room offers help with $from, and not yet with $before', ({ chapter, room, x, before, from }) => {
  const offersHelp = (story: object) => {
    const me = enter(chapter, room, x, { ...story, ENERGYATOLVAN: 2 });
    me.step(3);
    return me.scene.things.POWERUP.exists || me.scene.ENERGYATOLVAN === 0;
  };
  expect([offersHelp(before), offersHelp(from)]).toEqual([false, true]);
});

test('who catches his breath at the door keeps his knife drawn, and the plant waits for him', () => {
  const me = enter(2, 'BAGNOV', 150, { items: ['ITEMSVIZZERO'] });
  me.step();
  me.select('ITEMSVIZZERO');
  me.step();
  expect(me.scene.FIGHTMODE).toBe(1);
  me.wait(4);
  expect([me.scene.FIGHTMODE, me.scene.selected]).toEqual([0, 'ITEMSVIZZERO']);
  me.walkTo(260);
  expect(me.scene.FIGHTMODE).toBe(1);
});
