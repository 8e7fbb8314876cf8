// Heaps of wet sand, and what lies beneath some of them.
import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { closeBox, inTurn, say } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { examine } from '../../framework/story/answers.ts';
import { at, type Hotspot, type Placement } from '../../framework/story/facts.ts';
import { busyFor } from '../../framework/story/moments.ts';
import type { Chapter6 } from './memory.ts';

/**
 * What a heap covers. `thing` is the picture that lies at x, y once the heap is raked, `item` is
 * what goes to the item bar, and `taken` names the flag that takes the picture away again and
 * tells a later raking that nothing is left.
 */
interface Find {
  thing: ThingName;
  x: number;
  y: number;
  name: Line;
  item: ThingName;
  /** The variable that is 1 once he has it. */
  taken: 'CREMASOLAREPRESA' | 'DOLLARIPRESI' | 'OSTRICAPRESA';
  remark?: Line;
}

const SUNSCREEN: Find = {
  thing: 'CREMASOLARE',
  x: 4650,
  y: 590,
  name: LINES.nameSunscreen,
  item: 'ITEMCREMA',
  taken: 'CREMASOLAREPRESA',
};
const COINS: Find = {
  thing: 'DOLLARI',
  x: 2840,
  y: 590,
  name: LINES.nameCoins,
  item: 'ITEMSOLDI',
  taken: 'DOLLARIPRESI',
  remark: LINES.coinsFound,
};
const OYSTER: Find = {
  thing: 'OSTRICA',
  x: 7440,
  y: 560,
  name: LINES.nameOyster,
  item: 'ITEMOSTRICA',
  taken: 'OSTRICAPRESA',
  remark: LINES.pearlTaken,
};

/**
 * One heap. Its name is at once the picture placed, the target of its hotspot and the key in
 * `play.raked`, so no two heaps may share one.
 */
interface Dune {
  name: ThingName;
  x: number;
  hides?: Find;
  /** The kid digs here while this holds. */
  when(play: Chapter6): boolean;
}

const isLost = (play: Chapter6): boolean => !play.isSearchOver;
/** He has been digging again. Whoever has just found the coins can go on raking. */
const isNew = (play: Chapter6): boolean =>
  play.isSearchOver && (play.DOLLARIPRESI === 0 || play.raked.has('DUNETTE9'));

const DUNES: readonly Dune[] = [
  { name: 'DUNETTE1', x: 4800, when: isLost },
  { name: 'DUNETTE2', x: 4400, when: isLost },
  { name: 'DUNETTE3', x: 2980, when: isLost },
  { name: 'DUNETTE4', x: 2600, when: isLost },
  { name: 'DUNETTE5', x: 4600, when: isLost, hides: SUNSCREEN },
  { name: 'DUNETTE6', x: 7380, when: isLost },
  { name: 'DUNETTE7', x: 2400, when: isNew },
  { name: 'DUNETTE8', x: 3000, when: isNew },
  { name: 'DUNETTE9', x: 2790, when: isNew, hides: COINS },
  { name: 'DUNETTE10', x: 7400, when: (play) => play.isSearchOver && play.OSTRICAPRESA === 0, hides: OYSTER },
  { name: 'DUNETTE11', x: 5000, when: isNew },
  { name: 'DUNETTE12', x: 3600, when: isNew },
];

/** Raked sand stays raked, and what lay beneath it lies there to be taken, until he comes again. */
export const SAND_PLACES = DUNES.flatMap(({ name, x, hides, when }): Placement<Chapter6>[] => {
  // Raking needs no step that removes the heap: its name in `play.raked` is enough to end this
  // condition.
  const dune = at<Chapter6>(name, x, 510, { z: 2, when: (play) => when(play) && !play.raked.has(name) });
  if (!hides) return [dune];
  // The heap's own `when` is not asked here, so sunscreen that is uncovered but not yet taken
  // stays in place even after `isSearchOver` turns true.
  const isOpen = (play: Chapter6): boolean => play.raked.has(name) && play[hides.taken] === 0;
  // Before his feet, where he sees it.
  return [dune, at(hides.thing, hides.x, hides.y, { z: 6, when: isOpen })];
});

function rake(play: Chapter6, { name, hides }: Dune): void {
  closeBox(play);
  strikePose(play, 'rakes');
  play.sound.play('0RASTRELLASABBIA.mp3');
  busyFor(play, 1.5, () => {
    // Added only after the 1.5 seconds of raking, because this one entry both hides the heap and
    // shows what lay beneath it.
    play.raked.add(name);
    // The flag is tested as well because `isLost` ignores the sunscreen: if DUNETTE5 is no longer
    // in `play.raked`, it lies there again with nothing under it, and raking it gives a line about
    // sand.
    if (hides && play[hides.taken] === 0) play.sound.play('0GLISSANDO.mp3');
    else say(play, inTurn(play, LINES.onlySand1, LINES.onlySand2));
  });
}

export const SAND: readonly Hotspot<Chapter6>[] = [
  ...[SUNSCREEN, COINS, OYSTER].map(
    ({ thing, name, item, taken, remark }): Hotspot<Chapter6> => ({
      on: thing,
      within: 200,
      first: true,
      name,
      act(play) {
        strikePose(play, 'bends');
        // From here on `isOpen` is false and the picture leaves the sand. For the oyster this also
        // ends the condition of DUNETTE10.
        play[taken] = 1;
        takeItem(play, item);
        if (remark) say(play, remark);
      },
    }),
  ),
  ...DUNES.map(
    (dune): Hotspot<Chapter6> => ({
      on: dune.name,
      name: LINES.nameWetSand,
      act: examine(LINES.ditch),
      use: { ITEMRASTRELLO: (play) => rake(play, dune) },
    }),
  ),
];
