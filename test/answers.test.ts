/*
 * Looks for presses that get no answer. For each start of the game it goes through the hotspots of
 * the rooms, tries them with empty hands and with each item, and collects the silent ones. Texts
 * that wrap into too many lines go into the same list, so one comparison with an empty list checks
 * both.
 */
import { expect, test } from 'vitest';
import type { RoomName } from '../src/content/rooms.ts';
import { wrapText } from '../src/engine/letters.ts';
import type { Play } from '../src/framework/play.ts';
import { enterRoom, placePlayer } from '../src/framework/rooms/travel.ts';
import { play, STARTS } from './player.ts';

/**
 * Stands before everything that can be reached in every room and presses, first with empty hands, then with each
 * item. Gives the places where nothing happens.
 */
function findSilence(scene: string, elements: string[], language: 'en' | 'it'): string[] {
  const start = () => {
    const me = play<Play>(scene, { saved: elements, language });
    me.wait(5);
    return me;
  };
  const { rooms, items } = start().scene;
  const silent: string[] = [];
  for (const room of Object.keys(rooms) as RoomName[]) {
    for (const [i, { on }] of rooms[room]!.hotspots.entries()) {
      for (const item of [undefined, ...items]) {
        // Each try gets a new scene, because a press can change the items, the room or the story
        // for the tries after it.
        const me = start();
        enterRoom(me.scene, room, 640);
        const hotspot = me.scene.rooms[room]!.hotspots[i];
        const thing = me.scene.things[on].first;
        // Only a condition that says false skips the hotspot; one without a condition is tried
        // whenever its thing is there.
        if (!thing || hotspot.when?.(me.scene) === false) continue;
        placePlayer(me.scene, hotspot.at?.[0] ?? thing.middle[0]);
        if (me.scene.avatar.body.swims && hotspot.at) me.scene.avatar.y = hotspot.at[1] - 160;
        me.wait(0.5);
        me.scene.things.TESTO.set({ visible: false });
        if (!me.scene.isFree || me.scene.FIGHTMODE === 1) continue;
        // A press may answer without a word, by giving or taking an item or by moving the thing,
        // so both are noted before it.
        const before = `${me.scene.items} ${thing.animation}`;
        if (item) me.select(item);
        me.act();
        const answers =
          me.line !== '' ||
          !me.scene.isFree ||
          me.scene.FINE === 1 ||
          me.scene.TRAPANIM === 1 ||
          me.scene.pose !== undefined ||
          before !== `${me.scene.items} ${thing.animation}`;
        if (!answers) silent.push(`${room} ${on} ${item ?? ''}`);
        const lines = wrapText(me.line, me.scene.VARDIALOGO === 1 ? 1100 : 1250, 28).length;
        // Two lines are the limit, or four of the narrower ones while VARDIALOGO is 1.
        if (lines > (me.scene.VARDIALOGO === 1 ? 4 : 2)) silent.push(`${room} ${on}: too long, "${me.line}"`);
      }
    }
  }
  return silent;
}

const LANGUAGES = ['en', 'it'] as const;

/** The languages take turns: each chapter is read in both. */
const READINGS = STARTS.map((start, i) => ({ ...start, language: LANGUAGES[i % 2] }));

test.each(READINGS)(
  'every press gets an answer in $scene $saved, $language',
  ({ scene, saved, language }) => {
    expect(findSilence(scene, saved, language)).toEqual([]);
  },
);
