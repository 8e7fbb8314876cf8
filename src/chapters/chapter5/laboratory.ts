/*
 * Builds the laboratory, where flasks are gathered and mixed, and a hand holds the library door
 * shut. He takes red from the display, yellow from the showcase and blue from the fridge, and uses
 * holders and mixer from potions.ts. Both blends open the way to the burner, and glue on the hand
 * frees the door. Until the scientist is gone, the hotspots wrapped by whenAlone give nothing but
 * a refusal when acted on.
 */
import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, inTurn, say } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { examine } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { bringFreedom, commonRules, FREEDOM, passage } from './common.ts';
import { GraspingHand } from './grasping-hand.ts';
import { type Chapter5, handIsGlued, scientistIsGone } from './memory.ts';
import {
  hasBothBlends,
  holderUses,
  isForMixer,
  isOnHolder,
  mix,
  POTIONS,
  PRODUCTS,
  pressLeftHolder,
  pressRightHolder,
  rightHolderName,
} from './potions.ts';
import { Scientist } from './scientist.ts';

/** The hand out of harm's way. */
const GLUED = { animation: 1, y: 100, z: 7 };

/**
 * A flask on a holder counts as his, too. Otherwise he could put one down and take a second of the
 * same colour.
 */
const has = (play: Chapter5, flask: 'ITEMPOZROSSA' | 'ITEMPOZGIALLA' | 'ITEMPOZBLU'): boolean =>
  carries(play, flask) || isOnHolder(play, flask);

/**
 * The order of the tests matters: a red flask he already has comes first, then the blend that
 * makes more red needless, then two full holders. Only when none applies does he get one.
 */
function searchDisplay(play: Chapter5): void {
  const { left, right } = play.holders;
  if (has(play, 'ITEMPOZROSSA')) say(play, LINES.haveColour);
  else if (play.POZARACREATA === 1) say(play, LINES.redEnough);
  // What stands there is to be mixed first.
  else if (left && right) say(play, LINES.leftFull);
  else {
    strikePose(play, 'bends');
    takeItem(play, 'ITEMPOZROSSA');
    say(play, LINES.redTaken);
  }
}

function takeBurner(play: Chapter5): void {
  play.LIGHTERPRESO = 1;
  takeItem(play, 'ITEMLIGHTER');
  // The words depend on whether the mixer has already told him that heat is needed.
  say(play, hasSaid(play, LINES.mixNeedsHeat) ? LINES.burnerTaken : LINES.burnerSeen);
}

function searchShowcase(play: Chapter5): void {
  // This comes before the test for both blends, or a second burner could be taken while they still
  // exist.
  if (play.LIGHTERPRESO === 1) say(play, LINES.showcaseEmpty);
  else if (hasBothBlends(play)) takeBurner(play);
  else if (has(play, 'ITEMPOZGIALLA')) say(play, inTurn(play, LINES.otherDoor, LINES.burnerLater));
  else {
    takeItem(play, 'ITEMPOZGIALLA');
    // He can come here again once the first yellow flask is used up, and then hears the other
    // text.
    say(play, hasSaid(play, LINES.yellowTaken) ? LINES.yellowAgain : LINES.yellowTaken);
  }
}

/**
 * The fridge counts 0 shut, 1 open, 2 open with the flask taken, 3 shut again, so the open picture
 * belongs to 1 and 2.
 */
const fridgeLook = ({ fridge }: Chapter5) => ({ animation: fridge === 1 || fridge === 2 ? 1 : 0 });

/** He opens it, takes a flask, closes it, and needs no more. */
function searchFridge(play: Chapter5): void {
  if (handIsGlued(play)) say(play, LINES.handGlued);
  else if (hasBothBlends(play)) say(play, LINES.plantStem);
  else if (play.fridge === 3) say(play, LINES.blueEnough);
  else {
    // The text is chosen by the old count, and the count then goes up. At 1 he hears blueTaken,
    // the count becomes 2, and the next test hands him the flask. At 3 the branch above answers,
    // so the list is never overrun.
    say(play, [LINES.fridgeOpen, LINES.blueTaken, LINES.fridgeClose][play.fridge++]);
    if (play.fridge === 2) takeItem(play, 'ITEMPOZBLU');
  }
}

/**
 * Hand, fridge and library door share this answer to the glue. Saved place 50 restores the same
 * flag, so the hand stays glued for whoever starts there.
 */
function pourGlue(play: Chapter5): void {
  play.MANOINCOLLATA = 1;
  loseItem(play, 'ITEMPOZMAG');
  strikePose(play, 'bends');
  play.sound.play('0GLUED.mp3');
  checkpoint(play, 50);
  say(play, LINES.handGlued);
}

function nextSlide(play: Chapter5): void {
  const slides = [LINES.slide0, LINES.slide1, LINES.slide2, LINES.slide3];
  const [screen] = play.things.TELO;
  // The picture on show is the only memory of the slide. After 3 comes (3 + 1) % 4 = 0, and the
  // same number picks the text, so texts and frames must keep one order.
  screen.animation = (screen.animation + 1) % slides.length;
  play.sound.play('0PROJECT.mp3');
  say(play, slides[screen.animation]);
}

/** Its stem can be reached from outside its grasp. */
const HAND: Hotspot<Chapter5> = {
  on: 'DEVILSRIGHTHAND',
  within: 395,
  // The exact opposite of GLUED_HAND's condition, so one of the two answers for the plant at any
  // time.
  when: (play) => !handIsGlued(play),
  name: LINES.namePlant,
  act(play) {
    // He goes no nearer to it.
    play.handles = undefined;
    say(play, LINES.handLook);
  },
  use: { ITEMPOZMAG: pourGlue },
};

/** Up there it is farther away than the door. */
const GLUED_HAND: Hotspot<Chapter5> = {
  on: 'DEVILSRIGHTHAND',
  at: [1895, 320],
  within: 320,
  when: handIsGlued,
  name: LINES.namePlant,
  act: examine(LINES.handGlued),
};

/**
 * The list below holds this twice: once as it is, and once with a reach of 250 and `first`, for as
 * long as isForMixer holds.
 */
const MIXER: Hotspot<Chapter5> = {
  on: 'MISCELATORE',
  name: LINES.nameMixer,
  act: mix,
  use: { ITEMLIGHTER: examine(LINES.burnerOnMixer) },
};

const HOTSPOTS: readonly Hotspot<Chapter5>[] = [
  passage('PORTATORNAHALL', LINES.nameHall, ['LABHALL', 'PORTALABSIN']),
  { on: 'ESPOSLAB', name: LINES.nameDisplay, act: searchDisplay },
  { on: 'POZIONEA', name: LINES.nameLeftHolder, act: pressLeftHolder, use: holderUses('left') },
  MIXER,
  { ...MIXER, within: 250, first: true, when: isForMixer },
  PRODUCTS,
  { on: 'POZIONEB', name: rightHolderName, act: pressRightHolder, use: holderUses('right') },
  { on: 'VETRINALAB', name: LINES.nameShowcase, act: searchShowcase },
  { on: 'TELO', name: LINES.nameProjector, act: nextSlide },
  {
    on: 'FRIGO',
    // With both blends made, searchFridge speaks of the plant's stem, so the name changes with it.
    name: (play) => (hasBothBlends(play) ? LINES.namePlant : LINES.nameFridge),
    act: searchFridge,
    use: { ITEMPOZMAG: pourGlue },
  },
  HAND,
  GLUED_HAND,
];

const LIBRARY_DOOR = passage('PORTALIBRERIA', LINES.nameLibrary, ['LIBRERIA', 'PORTALABINLIB'], {
  // The hand bars this door, not the scientist, which is why it is kept out of the list that
  // whenAlone wraps.
  shut: (play) => (handIsGlued(play) ? undefined : LINES.handOnDoor),
  use: { ITEMPOZMAG: pourGlue },
});

/** Nothing there can be touched while the scientist is watching. */
const whenAlone = (hotspot: Hotspot<Chapter5>): Hotspot<Chapter5> => ({
  ...hotspot,
  // The test is made at each press, so the answers change as soon as the scientist is gone. Ways
  // out get a text of their own.
  act(play, thing) {
    if (scientistIsGone(play)) hotspot.act?.(play, thing);
    else say(play, hotspot.isWay ? LINES.doorFellShut : LINES.watched);
  },
});

export const LABORATORY: Room<Chapter5> = {
  things: [
    at('LABORATORYSX', 0, 0),
    at('LABORATORYDX', 1100, 0),
    ...[300, 1000, 1600].map((x) => at<Chapter5>('LUCEC5', x, 100, { z: 6 })),
    at('PORTATORNAHALL', 75, 250, { z: 1 }),
    at('ESPOSLAB', 310, 300, { z: 2 }),
    at('POZIONEA', 500, 460, { z: 2 }),
    at('MISCELATORE', 650, 330, { z: 2 }),
    at('POZIONEB', 840, 460, { z: 2 }),
    ...POTIONS,
    at('VETRINALAB', 1000, 280, { z: 2, look: (play) => ({ animation: play.LIGHTERPRESO === 1 ? 3 : 0 }) }),
    at('TELO', 1170, 200, { z: 1 }),
    at('PCLAB', 1180, 430, { z: 1 }),
    at('MICROSCOPIO', 1275, 370, { z: 2 }),
    at('FRIGO', 1370, 310, { z: 2, look: fridgeLook }),
    at('DEVILSHAND', 1500, 100, { z: 3, starts: (play) => ({ animation: play.GIRAINLABADESSO }) }),
    at('DEVILSRIGHTHAND', 1765, 320, { z: 3, look: (play) => (handIsGlued(play) ? GLUED : {}) }),
    at('PORTALIBRERIA', 1985, 250, { z: 1 }),
    at('MADSCI', 1180, 220, { z: 4, when: (play) => !scientistIsGone(play) }),
  ],
  hotspots: [...HOTSPOTS.map(whenAlone), LIBRARY_DOOR, FREEDOM],
  enter(play) {
    checkpoint(play, 30);
    // The hand is made even when it is glued. Its constructor then picks another resting picture,
    // and its rules return at once.
    play.foes = [new Scientist(play), new GraspingHand(play)];
    bringFreedom(play);
  },
  hurts: (play) => !handIsGlued(play),
  // The hand at the door hurts, too.
  fight: (play) => ({ helps: !handIsGlued(play) }),
  rules: commonRules,
};
