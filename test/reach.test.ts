/*
 * Goes through the hotspots of the rooms from each saved place and presses the act key there: with
 * bare hands against each item he holds, then with fitting items from some way off. placesOf is a
 * generator, so its loop and the body of the test take turns on one player and one scene. What an
 * attempt changes is undone by the stand function that comes with the place, so it has to run
 * before the next attempt.
 */
import { expect, test } from 'vitest';
import { TOO_FAR } from '../src/content/interface.ts';
import type { RoomName } from '../src/content/rooms.ts';
import type { ThingName } from '../src/content/things.ts';
import type { Play } from '../src/framework/play.ts';
import { restore } from '../src/framework/rooms/snapshot.ts';
import { enterRoom, placePlayer } from '../src/framework/rooms/travel.ts';
import type { Hotspot } from '../src/framework/story/facts.ts';
import { type Player, resume, STARTS } from './player.ts';

interface Place {
  room: RoomName;
  hotspot: Hotspot<Play>;
  /** Stands there anew, so many px beside it, as the saved place has the story. */
  stand(beside?: number): void;
}

/** Everything that can be reached from a saved place, in every room. */
function* placesOf(me: Player<Play>): Iterable<Place> {
  const { scene } = me;
  const { snapshot } = scene;
  for (const [room, { hotspots }] of Object.entries(scene.rooms) as [
    RoomName,
    Play['rooms'][RoomName] & {},
  ][]) {
    for (const hotspot of hotspots) {
      // Puts the saved values back first, then clears scene.change, which an earlier press may
      // have set. With at[0] = 500 and beside = -60 he stands at x 440; without at, the middle of
      // the thing counts.
      const stand = (beside = 0) => {
        restore(scene, snapshot!.values);
        scene.change = undefined;
        scene.things.NEROX.delete();
        enterRoom(scene, room, 640);
        const thing = scene.things[hotspot.on].first;
        if (thing) placePlayer(scene, (hotspot.at?.[0] ?? thing.middle[0]) + beside);
        me.wait(0.5);
      };
      stand();
      // Asked after stand(), so that it holds for this room and the saved story. A hotspot without
      // a when counts as open.
      const isThere = scene.things[hotspot.on].exists && hotspot.when?.(scene) !== false;
      if (isThere && scene.isFree && scene.FIGHTMODE === 0) yield { room, hotspot, stand };
    }
  }
}

/** Nobody holds anything in the training before he has read how. */
const PLACES = STARTS.filter(({ scene }) => scene !== 'TUTORIAL');

function press(me: Player<Play>, item?: ThingName): void {
  if (item) me.select(item);
  me.hold('act');
  me.step(2);
  me.release('act');
  me.step();
}

test.each(PLACES)('what opens to a bare hand opens whatever he holds, in $scene $saved', (start) => {
  const me = resume<Play>(start.scene, start.progress);
  const shut: string[] = [];
  for (const { room, hotspot, stand } of placesOf(me)) {
    if (!hotspot.isWay) continue;
    const leadsOut = (item?: ThingName) => {
      stand();
      if (me.scene.named?.thing.name !== hotspot.on) return false;
      press(me, item);
      return !!me.scene.change;
    };
    // Only what opens to the bare hand is tried with items, so a way that the story still keeps
    // shut is no failure.
    if (!leadsOut()) continue;
    for (const item of me.scene.items) {
      const isForHimself = me.scene.itemFacts[item]?.isWholePrompt || hotspot.use?.[item];
      if (!isForHimself && !leadsOut(item)) shut.push(`${room} ${hotspot.on} with ${item}: "${me.line}"`);
    }
  }
  expect(shut).toEqual([]);
});

test.each(PLACES)('nothing is out of reach whose name stands there, in $scene $saved', (start) => {
  const me = resume<Play>(start.scene, start.progress);
  const refused = new Set<string>();
  for (const { room, hotspot, stand } of placesOf(me)) {
    for (const item of me.scene.items.filter((each) => hotspot.use?.[each])) {
      for (const beside of [-200, -120, -60, 60, 120, 200]) {
        stand(beside);
        me.select(item);
        // Read before the press, which may change what is named. The item is already in his hand,
        // so press gets none.
        const { named } = me.scene;
        press(me);
        const isRefused = TOO_FAR.some((line) => me.scene.read(line) === me.line);
        if (isRefused && named) refused.add(`${room} ${named.name.en} with ${item}`);
      }
    }
  }
  expect([...refused]).toEqual([]);
});
