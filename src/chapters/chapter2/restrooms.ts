/*
 * Builds the restrooms as one room record: what is drawn, which hotspots answer, and what happens
 * on entering and while the room runs. The hotspot handlers read the flags on play, choose a line
 * from them and move them on. The two plants are foes created on entering, and the sink plant
 * comes first: as long as it lives, it decides the fight settings, the strength of the push and
 * what the leaf dryer answers. The cubicle of the skeleton opens to him once the bomb plant is
 * dead, and its picture follows the same counter as the looks behind its door.
 */
import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import { background } from '../../content/rooms.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { forget, inTurn, say } from '../../framework/interface/text-boxes.ts';
import { RIGHT } from '../../framework/play.ts';
import { pushPlayer } from '../../framework/player/energy.ts';
import { door, examine, glance } from '../../framework/story/answers.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { showCard } from '../../framework/story/hands.ts';
import { takeUpWeapon } from '../../framework/story/press.ts';
import { BombPlant, bombPlantThings, moan } from './bomb-plant.ts';
import { fruitRules, hangingFruits } from './fruits.ts';
import { bombPlantIsDead, type Chapter2, sinkPlantIsCut, sinkPlantLives } from './memory.ts';
import { lookAtSink, SinkPlant, severedHandRules, sinkPlantThings } from './sink-plant.ts';

/** The cubicle's door is closed, and no longer locked. */
const FREE = 4;

/** Whoever lays hands on it means to fight. */
function sayHowTheFightStands(play: Chapter2): void {
  // No slash gives fight0, one to three give fight1, and from the fourth on it is fight2. These
  // are the steps at which takeSlash lets him think fight1 and fight2; the fifth slash ends the
  // fight.
  const line = play.FENDENTI === 0 ? LINES.fight0 : play.FENDENTI < 4 ? LINES.fight1 : LINES.fight2;
  say(play, line);
  takeUpWeapon(play);
}

/** With the plant that the knife has beaten, and without it. */
const SINK = {
  on: 'NEMICO1',
  act: lookAtSink,
  use: { ITEMPDPORCO: examine(LINES.crowbarSink), ITEMVELENO: examine(LINES.poisonSink) },
} satisfies Partial<Hotspot<Chapter2>>;

/**
 * It goes with the second line about the dryer as its action, and a sound that is still running is
 * not started over.
 */
const blowLeaves = (play: Chapter2): void => play.sound.playIfSilent('0ASCIUGAMANI.mp3');

/**
 * Animation 1 marks the hand as taken. Without it severedHandRules would go on setting 2, the look
 * of a hand lying on the floor, and a later visit shows 1 again because MANOPRESA is kept.
 */
function takeHand(play: Chapter2): void {
  play.MANOPRESA = 1;
  play.TOGLILA = 1;
  play.things.MANOV.set({ animation: 1 });
  takeItem(play, 'ITEMMANOV');
  say(play, LINES.handTaken);
}

function readSoapDispenser(play: Chapter2, dispenser: Thing): void {
  const { soap1, soap1Right, soap2, soap3, soap4, fruitRattle } = LINES;
  // True when the dispenser lies to the left of him. The first line has a second wording,
  // soap1Right, for when it does not.
  const isLeft = dispenser.middle[0] < play.avatar.middle[0];
  const looks = glance(RIGHT);
  const line = inTurn(play, soap1, [soap2, looks], [soap3, looks], [soap4, looks]);
  const rattles = play.things.FRUTTO.first?.animation === 1;
  // A rattling fruit goes before whatever line the turn has given. Otherwise soap1 alone is
  // swapped by side; the later lines have him glance to the right instead.
  say(play, rattles ? fruitRattle : line === soap1 && !isLeft ? soap1Right : line);
}

function usePlungerCubicle(play: Chapter2): void {
  // Read before the door is set, because the line below must tell what he does to it: an open door
  // gives plungerClose.
  const isOpen = play.things.DOCCE2.first?.animation === 1;
  play.things.DOCCE2.set({ animation: isOpen ? 0 : 1 });
  play.sound.play('0PORTETOILET.mp3');
  say(play, isOpen ? LINES.plungerClose : LINES.plungerOpen);
}

/** Behind this door sits the chemist who never came back. */
function lookAtSkeleton(play: Chapter2): void {
  const { skeleton1, skeleton2, skeleton3, skeleton4, skeleton5 } = LINES;
  // This hotspot answers only once the bomb plant is dead, so the line about its guard is dropped
  // before he speaks of the skeleton.
  forget(play, LINES.bombGuarded);
  // The counter is used before it is raised, so the first look says skeleton1 and the fourth
  // skeleton4. At 4 it stops, and skeleton5 is repeated from then on.
  say(play, [skeleton1, skeleton2, skeleton3, skeleton4, skeleton5][play.ANIMDOCCE]);
  if (play.ANIMDOCCE === 0) play.sound.play('0PORTETOILET.mp3');
  if (play.ANIMDOCCE === 1) play.sound.play('0AGITATO.mp3');
  if (play.ANIMDOCCE === 4) return;
  play.ANIMDOCCE++;
  // Reached on the step from 3 to 4 and not again, as later looks return above; so the card is
  // handed out once. The same step turns the cubicle to its last picture, the empty hand.
  if (play.ANIMDOCCE === 4) takeRedCard(play);
}

function takeRedCard(play: Chapter2): void {
  takeItem(play, 'ITEMTESSERAROSSA');
  showCard(play, 'TESSERINAR', 1);
}

/** Closed, open, the hand lit, the hand empty. Its lock shows red as long as the bomb plant holds it. */
const cubicleLook = (play: Chapter2) => ({
  animation: [bombPlantIsDead(play) ? FREE : 0, 1, 1, 2, 3][play.ANIMDOCCE],
});

/** Whoever catches his breath at the door keeps his knife drawn. */
const sinkFight = (play: Chapter2) => ({
  helps: play.FENDENTI >= 3,
  helpAt: [110, 510] satisfies Point,
  keepsWeapon: true,
});
/**
 * No help before BOMBAHIT has risen above 0, and none after the plant is dead. The sink plant asks
 * for three slashes first.
 */
const bombFight = (play: Chapter2) => ({
  helps: play.BOMBAHIT > 0 && !bombPlantIsDead(play),
  // Who steps back from it keeps the blade in his hand.
  keepsWeapon: !bombPlantIsDead(play),
  // So far from where he fights that he sees it before he takes it.
  helpAt: [1375, 510] satisfies Point,
});

export const RESTROOMS: Room<Chapter2> = {
  things: [
    at('FONDOBAGNOV', 0, 0),
    at('PORTAWORKING', 75, 250, { z: 1 }),
    at('ASCIUGAFOGLIE', 360, 330, { z: 1 }),
    ...sinkPlantThings,
    at('SAPONEVERDE', 860, 330, { z: 1 }),
    at('ORINATOI', 1010, 330, { z: 1 }),
    at('DOCCE2', 1215, 250, { z: 2 }),
    at('PIANTASOFFITTO', 880, 100, { z: 1 }),
    ...hangingFruits,
    at('DOCCE', 1750, 250, { z: 2, look: cubicleLook }),
    ...bombPlantThings,
    at('LUCEBAGNOV0', 250, 100, { z: 6, opacity: 120 }),
    at('LUCEBAGNOV1', 1500, 100, { z: 6, opacity: 120 }),
    at('FRONTLEAVES', 125, 510, { layer: 'PP' }),
    at('FRONTVINE', 1700, -10, { layer: 'PP' }),
    at('FRONTLEAVES', 3240, 520, { layer: 'PP', mirrored: true }),
  ],
  hotspots: [
    {
      on: 'MANOV',
      within: 140,
      at: [510, 470],
      first: true,
      // A hand from collapse starts at y 330 and falls 7 at each run of the rules, so it reaches
      // 580 and animation 2 after 36 runs. Until then it cannot be picked up.
      when: (play) => play.MANOPRESA === 0 && play.things.MANOV.first?.animation === 2,
      name: LINES.nameHand,
      act: takeHand,
    },
    door('PORTAWORKING', LINES.nameCorridor, ['WORKING', 'PORTABAGNOV']),
    {
      on: 'ASCIUGAFOGLIE',
      // The sink plant has three states. Alive, it is spoken of here, at the dryer; beaten but not
      // cut, and cut, it has a hotspot of its own each, whose conditions exclude one another.
      name: (play) => (sinkPlantLives(play) ? LINES.nameEvilPlant : LINES.nameLeafDryer),
      act(play) {
        if (sinkPlantLives(play)) sayHowTheFightStands(play);
        else say(play, inTurn(play, LINES.leafDryer1, [LINES.leafDryer2, blowLeaves]));
      },
      use: { ITEMPDPORCO: examine(LINES.crowbarSink) },
    },
    { ...SINK, when: (play) => !sinkPlantLives(play) && !sinkPlantIsCut(play), name: LINES.nameSinkPlant },
    { ...SINK, when: sinkPlantIsCut, top: 430, name: LINES.nameSink },
    {
      on: 'SAPONEVERDE',
      name: LINES.nameSoapDispenser,
      act: readSoapDispenser,
      use: { ITEMPDPORCO: examine(LINES.crowbarFruit) },
    },
    { on: 'ORINATOI', name: LINES.nameUrinals, act: examine(LINES.strangeUrinals) },
    { on: 'DOCCE2', name: LINES.nameToiletDoor, act: usePlungerCubicle },
    {
      on: 'DOCCE',
      at: [1825, 470],
      when: bombPlantIsDead,
      name: LINES.nameToiletDoor,
      act: lookAtSkeleton,
    },
    {
      on: 'CARNVAG',
      within: 330,
      top: 440,
      when: bombPlantIsDead,
      name: LINES.nameCarnivorousPlant,
      act: examine(LINES.tropicalPlant),
    },
  ],
  // The heartbeat ambience depends on UCCISACARNVAG. The room turns grave with the first look into
  // the cubicle, which lifts ANIMDOCCE from 0 to 1.
  changes: (play) =>
    play.UCCISACARNVAG === 1 && {
      ambience: background('0CARNVAGCUORE2.mp3'),
      isGrave: play.ANIMDOCCE > 0,
    },
  enter(play) {
    // New foes at each visit: SinkPlant reads from the flags whether it sways, twitches or is
    // already cut, so nothing of its phase has to be kept between visits.
    play.foes = [new SinkPlant(play), new BombPlant(play)];
    if (bombPlantIsDead(play)) moan(play);
  },
  hurts: (play) => !bombPlantIsDead(play),
  // A beaten sink plant hands over to the settings of the bomb plant at once, even while it still
  // twitches and waits for the scalpel.
  fight: (play) => (sinkPlantLives(play) ? sinkFight(play) : bombFight(play)),
  rules(play) {
    severedHandRules(play);
    fruitRules(play);
    pushPlayer(play, sinkPlantLives(play) ? -500 : -100);
  },
};
