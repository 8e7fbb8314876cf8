import type { SoundName } from '../../content/sounds.ts';
import type { ThingName } from '../../content/things.ts';
import type { Play } from '../play.ts';

const FIRST = 1;
const SPACING = 125;
const WIDTH = 120;
/** The row ends before the buttons of the menu. */
const END = 1000;
const TOP = 5;
const DEPTH = 4;

export const carries = (play: Play, item: ThingName): boolean => play.items.includes(item);

/** Puts an item into the bar. The sound is empty where another one tells of it. */
export function takeItem(play: Play, item: ThingName, sound: SoundName | '' = '0ITEMPICK.mp3'): void {
  if (carries(play, item)) return;
  play.items.push(item);
  if (sound) play.sound.play(sound);
}

/** The item is used up or handed over. */
export function loseItem(play: Play, item: ThingName): void {
  const place = play.items.indexOf(item);
  if (place >= 0) play.items.splice(place, 1);
  if (play.selected === item) putBack(play);
}

/** The selected item goes back into the bar. */
export function putBack(play: Play): void {
  play.selected = undefined;
}

function layItems(play: Play): void {
  const spacing = Math.min(SPACING, (END - FIRST - WIDTH) / Math.max(1, play.items.length - 1));
  for (const [place, item] of play.items.entries()) {
    const icon = play.things[item].first ?? play.things[item].create({ layer: 'GUI', z: DEPTH, y: TOP });
    const { look, isAway } = play.itemFacts[item] ?? {};
    const animation = (look?.(play) ?? 0) + (play.itemInUse === item ? 1 : 0);
    icon.set({ x: FIRST + place * spacing, animation, visible: !isAway?.(play) });
  }
  for (const item of Object.keys(play.itemFacts) as ThingName[]) {
    if (play.things[item].exists && !carries(play, item)) play.things[item].delete();
  }
}

/** A tap selects an item and puts the others back; a second tap puts it back, but no weapon in the middle of a fight. */
function selectTapped(play: Play): void {
  if (play.conversation || play.change || play.gameOverAt !== undefined) return;
  // The icon made last lies on top where the row is crowded.
  const tapped = play.items.findLast((item) => play.pressed(item));
  if (!tapped) return;
  const isArmed = play.FIGHTMODE === 1 && !!play.itemFacts[tapped]?.weapon;
  play.selected = play.selected === tapped && !isArmed ? undefined : tapped;
  play.sound.play('ITEMSELEZIONATO.wav');
}

export function itemBarRules(play: Play): void {
  selectTapped(play);
  layItems(play);
}
