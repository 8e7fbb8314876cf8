import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import type { ThingName } from '../../content/things.ts';
import type { Thing } from '../../engine/thing.ts';
import { setFight } from '../../framework/foes/swing.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { RIGHT } from '../../framework/play.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { travel } from '../../framework/rooms/travel.ts';
import { door, examine } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { boneRules } from './common.ts';
import { King } from './king.ts';
import { type Chapter4, zuroComesAlong } from './memory.ts';
import { ShieldBearer } from './skeletons.ts';
import { bringZuro, COMPANION, zuroFollows } from './zuro.ts';

const kingFights = (play: Chapter4): boolean => play.SPADAPRESA === 1 && play.SKELBOSSMORTO === 0;

/** The sword was his. He wants it back. */
function takeSword(play: Chapter4): void {
  play.SPADAPRESA = 1;
  play.things.SPADAFISICA.create({ x: 340, y: 260, z: 7, animation: 1 });
  strikePose(play, 'acts');
  takeItem(play, 'ITEMSWORD');
  // Its owner is awake: it stays in his hand.
  play.selected = 'ITEMSWORD';
  play.foes.push(new King(play));
}

const OPENERS: readonly ThingName[] = [
  'ITEMCHIAVEPRIG',
  'ITEMTESSERAVIOLA',
  'ITEMPALA',
  'ITEMPICCONE',
  'ITEMSWORD',
];

/** Rows of sleepers behind bars. */
const gate = (on: ThingName): Hotspot<Chapter4> => ({
  on,
  name: LINES.nameGate,
  act: examine(LINES.reinforcements),
  use: Object.fromEntries(OPENERS.map((item) => [item, examine(LINES.gateSleeps)])),
});

/** He has waited behind the door until it was quiet. */
const zuroLooksIn = (play: Chapter4): Thing => play.things.ZURO.create({ x: 80, y: 330, z: 4 });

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
      starts: (play) => (play.SKELETON5MORTO === 1 ? { animation: 3, frame: 7 } : {}),
    }),
    at('SKELBOSS', 980, 120, {
      z: 5,
      starts: (play) => play.SKELBOSSMORTO === 1 && { animation: 6, frame: 7 },
    }),
  ],
  hotspots: [
    {
      on: 'SCUDOBELLEZZA',
      within: 200,
      first: true,
      when: (play) => play.SKELETON5MORTO === 1 && play.SPADAPRESA === 0,
      name: LINES.nameSwords,
      act: takeSword,
    },
    {
      on: 'SCUDOBELLEZZA',
      when: (play) => play.SPADAPRESA === 1,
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
      act: (play) => say(play, play.SPADAPRESA === 1 ? LINES.throneEmpty : LINES.kingAsleep),
    },
    gate('PORTASALARINFORZI2'),
    {
      on: 'PORTASALATORTURE',
      within: 200,
      name: LINES.nameUnderground,
      isWay: true,
      act(play) {
        if (play.SKELBOSSMORTO === 0) say(play, LINES.undergroundShut);
        else travel(play, 'SALATORTURE', 'PORTAESCITORTURE', { facing: RIGHT, sound: '0STEPS.mp3' });
      },
    },
    {
      on: 'SKELETON5',
      last: true,
      when: (play) => play.SKELETON5MORTO === 1,
      name: LINES.nameSkeleton,
      act: examine(LINES.knightDown),
    },
    {
      on: 'SKELBOSS',
      last: true,
      when: (play) => play.SKELBOSSMORTO === 1,
      name: LINES.nameKing,
      act: examine(LINES.kingDown),
    },
    COMPANION,
  ],
  enter(play) {
    checkpoint(play, 70);
    play.foes = play.SKELETON5MORTO === 1 ? [] : [new ShieldBearer(play)];
    if (kingFights(play)) play.foes.push(new King(play));
    if (play.SKELBOSSMORTO === 1) bringZuro(play);
  },
  rules(play) {
    const isOn = play.SKELETON5MORTO === 0 || kingFights(play);
    setFight(play, { isOn, shutBy: LINES.notLeaving });
    if (play.SKELETON5MORTO === 1) checkpoint(play, 80);
    if (play.SKELBOSSMORTO === 1 && zuroComesAlong(play) && !play.things.ZURO.exists) zuroLooksIn(play);
    boneRules(play);
    zuroFollows(play);
  },
};
