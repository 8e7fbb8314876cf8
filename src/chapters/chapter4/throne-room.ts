/*
 * Sets out a room with two fights in a row: first the ShieldBearer, then, once the sword is taken,
 * the King. Taking the sword needs the first fight won and starts the second on the spot, while
 * enter brings back whichever of them the story has reached. The companion is let in only when the
 * king is dead.
 */
import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import type { ThingName } from '../../content/things.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { door, examine } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { asItFell, HEAP_TOP, refuseToLeave, triesToOpen } from './common.ts';
import { King } from './king.ts';
import { type Chapter4, hasSword, kingIsDead, knightLives } from './memory.ts';
import { ShieldBearer } from './skeletons.ts';
import { bringZuro, COMPANION, zuroLooksIn } from './zuro.ts';

/** The sword was his. He wants it back. */
function takeSword(play: Chapter4): void {
  // Also the picture number of the shield and of the throne, so both change to picture 1 as soon
  // as the sword is his.
  play.SPADAPRESA = 1;
  play.things.SPADAFISICA.create({ x: 340, y: 260, z: 7, animation: 1 });
  takeItem(play, 'ITEMSWORD');
  // Its owner is awake: it stays in his hand.
  play.selected = 'ITEMSWORD';
  // The king has to be added here because enter ran before the sword was taken. The King that
  // enter adds is for coming back with the sword while he still lives.
  play.foes.push(new King(play));
}

/** Rows of sleepers behind bars. */
const gate = (on: ThingName): Hotspot<Chapter4> => ({
  on,
  name: LINES.nameGate,
  act: examine(LINES.reinforcements),
  use: triesToOpen(LINES.gateSleeps),
});

export const THRONE_ROOM: Room<Chapter4> = {
  things: [
    at('SFTRONO', -130, 0, { layer: 'SF' }),
    at('LUCETRONO', -130, 0, { layer: 'LUCEBOSS', opacity: 90 }),
    at('FONDOPRETRONO', 0, 0, { z: 1 }),
    at('FRONTLEAVES', 60, 490, { layer: 'PP' }),
    at('FRONTVINE', 1240, -20, { layer: 'PP' }),
    at('FRONTROOTS', 2300, -10, { layer: 'PP' }),
    at('FRONTBONES', 2860, 440, { layer: 'PP', mirrored: true }),
    at('PORTAESCISALAPRETRONO', 80, 240, { z: 2 }),
    at('SCUDOBELLEZZA', 340, 260, { z: 2, look: (play) => ({ animation: play.SPADAPRESA }) }),
    at('CAVALIERE', 670, 290, { z: 2 }),
    at('PORTASALARINFORZI', 850, 240, { z: 2 }),
    at('TRONO', 1050, 100, { z: 2, look: (play) => ({ animation: play.SPADAPRESA }) }),
    at('PORTASALARINFORZI2', 1470, 240, { z: 2 }),
    at('PORTASALATORTURE', 1900, 240, { z: 2, look: (play) => ({ animation: play.SKELBOSSMORTO }) }),
    at('SKELETON5', 900, 335, {
      z: 4,
      starts: (play) => knightLives(play) || asItFell(play, 'SKELETON5'),
    }),
    at('SKELBOSS', 980, 120, {
      z: 5,
      starts: (play) => kingIsDead(play) && { animation: 6, frame: 7 },
    }),
  ],
  hotspots: [
    {
      on: 'SCUDOBELLEZZA',
      within: 200,
      first: true,
      // The second half keeps a further press from pushing another King into the fight.
      when: (play) => !knightLives(play) && !hasSword(play),
      name: LINES.nameSwords,
      act: takeSword,
    },
    {
      on: 'SCUDOBELLEZZA',
      when: hasSword,
      name: LINES.nameKnight,
      act: examine(LINES.knight),
    },
    door('PORTAESCISALAPRETRONO', LINES.nameDoor, ['SURVEILLANCE', 'PORTASALAPRETRONO'], {
      within: 90,
    }),
    { on: 'CAVALIERE', name: LINES.nameKnight, act: examine(LINES.knight) },
    gate('PORTASALARINFORZI'),
    {
      on: 'TRONO',
      within: 200,
      name: LINES.nameThrone,
      act: examine((play) => (hasSword(play) ? LINES.throneEmpty : LINES.kingAsleep)),
    },
    gate('PORTASALARINFORZI2'),
    door('PORTASALATORTURE', LINES.nameUnderground, ['SALATORTURE', 'PORTAESCITORTURE'], {
      within: 200,
      sound: '0STEPS.mp3',
      pose: 'bends',
      shut: (play) => (kingIsDead(play) ? undefined : LINES.undergroundShut),
    }),
    {
      on: 'SKELETON5',
      when: (play) => !knightLives(play),
      top: HEAP_TOP,
      name: LINES.nameSkeleton,
      act: examine(LINES.knightDown, { pose: 'bends' }),
    },
    {
      on: 'SKELBOSS',
      last: true,
      when: kingIsDead,
      top: HEAP_TOP,
      name: LINES.nameKing,
      act: examine(LINES.kingDown, { pose: 'bends' }),
    },
    COMPANION,
  ],
  enter(play) {
    checkpoint(play, 70);
    // The assignment clears the old list, so the push below cannot pile up kings from earlier
    // visits.
    play.foes = knightLives(play) ? [new ShieldBearer(play)] : [];
    if (hasSword(play) && !kingIsDead(play)) play.foes.push(new King(play));
    if (kingIsDead(play)) bringZuro(play);
  },
  // With the knight down and SKELBOSSHIT at 0, helps is false even if the king is already up; from
  // the first hit until his death it is true.
  fight: (play) => ({
    // Against the king nobody helps before the first blow has met him.
    helps: knightLives(play) || (play.SKELBOSSHIT > 0 && !kingIsDead(play)),
    shutBy: () => refuseToLeave(play),
  }),
  rules(play) {
    if (!knightLives(play)) checkpoint(play, 80);
    // For a king who dies during this visit, when enter has not brought Zuro. If he is already in
    // the room, zuroLooksIn returns at once, so calling it on every run adds no second one.
    if (kingIsDead(play)) zuroLooksIn(play, 'PORTAESCISALAPRETRONO');
  },
};
