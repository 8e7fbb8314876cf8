/*
 * Describes a guarded room: its pictures, the answers of its hotspots, and the foes waiting in it.
 * Looks and conditions are read from story state, so an action mostly sets a field and the room
 * follows. Both steel doors come from one builder and differ in their conditions, their targets
 * and the way they refuse the card. On entry the list of foes is made anew, and the two skeletons
 * join the ceiling gun only if he has the shovel and has not yet beaten them.
 */
import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import type { Line } from '../../content/line.ts';
import type { RoomName } from '../../content/rooms.ts';
import type { ThingName } from '../../content/things.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, say, think } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { travel } from '../../framework/rooms/travel.ts';
import { DOOR_SOUND, door, examine, LOCKED_SOUND, withPose } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { converse } from '../../framework/story/conversation.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { CART_SOUND, CeilingGun } from './ceiling-gun.ts';
import { asItFell, HEAP_TOP, lamp, refuseToLeave, triesToOpen } from './common.ts';
import {
  type Chapter4,
  convictLives,
  gunIsOff,
  hasBeatenGuards,
  hasPickaxe,
  hasShovel,
  knightLives,
  mayDig,
  owlIsFed,
} from './memory.ts';
import { Lasher, Leaper } from './skeletons.ts';
import { bringZuro, COMPANION } from './zuro.ts';

/**
 * EMERGENCY counts the searches and is also the number of the kit's picture. At 0 he opens it, at
 * 1 he finds it empty, at 2 he takes ITEMSCUDO and the count becomes 3.
 */
function searchKit(play: Chapter4): void {
  play.sound.playIfSilent('0MATERASSO.mp3');
  const line = [LINES.kitOpened, LINES.kitEmpty, LINES.lampTaken][play.EMERGENCY];
  say(play, line ?? LINES.kitNothing);
  // At 3 the list has no line left, so he says kitNothing and stops here. The count stays at 3,
  // and the item is handed over only once.
  if (!line) return;
  play.EMERGENCY++;
  if (play.EMERGENCY < 3) return;
  play.things.SCUDOFISICO.create({ x: play.things.EMERGENCY.first!.x - 40, y: 350, z: 7, animation: 1 });
  strikePose(play, 'bends');
  takeItem(play, 'ITEMSCUDO');
}

const aboutBanner = (play: Chapter4): Line => {
  if (gunIsOff(play)) return LINES.wireCut;
  return carries(play, 'ITEMCESOIE') ? LINES.tryTheShears : LINES.bannerWire;
};

/**
 * Sets STOPCEILING, which both computers, the banner and the gun read through gunState, so their
 * pictures need no change here. The sound and the beam do not hang on that look and are ended by
 * hand. The shears are used up.
 */
function cutWire(play: Chapter4): void {
  play.STOPCEILING = 1;
  play.sound.stop(CART_SOUND);
  play.things.LASERBEAN.delete();
  play.sound.play('0ITEMPICK.mp3');
  loseItem(play, 'ITEMCESOIE');
  strikePose(play, 'acts');
  say(play, LINES.wireCut);
  think(play, LINES.tellZuro);
}

/** The chair spins until the second press. */
function spinChair(play: Chapter4): void {
  const [chair] = play.things.POLTRONA;
  const spins = chair.animation === 1;
  chair.animation = spins ? 0 : 1;
  say(play, spins ? LINES.chair2 : LINES.chair1);
}

function takePickaxe(play: Chapter4): void {
  play.PICCONEPRESO = 1;
  const [bones] = play.things.SKELETON6;
  // The same picture that the room's list gives these bones once he has the pickaxe, so they match
  // when he comes back.
  bones.animation = 5;
  // It sticks out behind his back.
  play.things.PICCONEFISICO.create({ x: bones.x + (bones.mirrored ? 80 : 0), y: 500, z: 7, animation: 1 });
  strikePose(play, 'bends');
  takeItem(play, 'ITEMPICCONE');
  say(play, LINES.pickaxeTaken);
}

// Two steel doors, one card. Their readers are red, then green; once he has been inside, they stand open.

interface SteelDoor {
  leadsTo: readonly [RoomName, ThingName];
  isOpen(play: Chapter4): boolean;
  takesCard(play: Chapter4): boolean;
  /** What comes of a card that it does not take. */
  refuses(play: Chapter4): void;
  /** So he knows that the card is of no use yet. */
  refusal: Line;
}

const TO_SERVERS: SteelDoor = {
  leadsTo: ['SALASERVER', 'PORTAESCISALASERVER'],
  // The throne door takes the card on this same condition: with the convict gone, this door stands
  // open and, while the knight lives, the other reader is green.
  isOpen: (play) => !convictLives(play),
  takesCard: owlIsFed,
  /** Until the owl is fed, something is more urgent than computers. */
  refuses(play) {
    if (mayDig(play)) say(play, LINES.owlFirst);
    else {
      converse(play, [
        ['zuro', LINES.zuroCalls],
        ['zuro', LINES.calledForOwl],
      ]);
    }
  },
  refusal: LINES.owlFirst,
};

const TO_THRONE: SteelDoor = {
  leadsTo: ['SALAPRETRONO', 'PORTAESCISALAPRETRONO'],
  isOpen: (play) => !knightLives(play),
  takesCard: (play) => !convictLives(play),
  refuses(play) {
    denyCard(play);
    play.sound.play('377216__brevolt__agony-3.wav', { channel: 'background', volume: BEHIND_STEEL });
    say(play, LINES.cardScreams);
  },
  refusal: LINES.cardScreams,
};

/**
 * Stands below TO_THRONE, which uses it. That works because refuses reads it only when a card is
 * tried, after the module has loaded; read while that object is being built, it would throw.
 */
const BEHIND_STEEL = 40;

function denyCard(play: Chapter4): void {
  play.sound.play(LOCKED_SOUND, { channel: 'effects' });
  play.sound.play('0ACCESSDENIED.mp3');
}

const doorState = ({ isOpen, takesCard }: SteelDoor) => {
  // Open has to be asked first. A door that stands open may still take the card, and would then
  // show 2 instead of 1. If neither holds, the picture is 0.
  const stateNow = (play: Chapter4) => (isOpen(play) ? 1 : takesCard(play) ? 2 : 0);
  return (play: Chapter4) => ({ animation: stateNow(play) });
};

/**
 * Puts two hotspots with opposite conditions on one thing, so that just one of them applies: the
 * open way, or the shut door that can be examined and tried with items.
 */
function steelDoor(on: ThingName, name: Line, steel: SteelDoor): Hotspot<Chapter4>[] {
  // The functions are taken out of their object here, so those of a SteelDoor must not use "this".
  const { isOpen, takesCard, refuses, refusal, leadsTo } = steel;
  const enter = (play: Chapter4) => travel(play, ...leadsTo, { sound: DOOR_SOUND });
  const aboutDoor = (play: Chapter4): Line => {
    // Comes before the remembered refusal. Otherwise, having once said it, he could go on
    // repeating it at a door that now takes his card.
    if (takesCard(play)) return LINES.readerGreen;
    if (hasSaid(play, refusal)) return refusal;
    if (carries(play, 'ITEMTESSERAVIOLA')) return LINES.cardInPocket;
    return gunIsOff(play) ? LINES.askForCard : LINES.cardNeeded;
  };
  return [
    { on, name, isWay: true, when: isOpen, act: enter },
    {
      on,
      name,
      when: (play) => !isOpen(play),
      act: examine(aboutDoor),
      use: {
        ITEMTESSERAVIOLA: (play) => (takesCard(play) ? enter(play) : refuses(play)),
        ITEMCHIAVEPRIG: examine(LINES.noKeyhole),
        ITEMPALA: examine(LINES.steelWins),
        ITEMPICCONE: examine(LINES.steelWins),
      },
    },
  ];
}

export const computer = (on: ThingName, name: Line): Hotspot<Chapter4> => ({
  on,
  name,
  act: examine(LINES.password, { sound: '0WRONGPASSWORD.mp3' }),
  use: {
    ITEMCESOIE: examine(LINES.noPowerCut),
    ITEMTESSERAVIOLA: examine(LINES.noCardSlot),
    ITEMPALA: examine(LINES.serverBeaten),
    ITEMPICCONE: examine(LINES.serverBeaten),
  },
});

const gunState = (play: Chapter4) => ({ animation: play.STOPCEILING });
/**
 * Shared by enter, fight and the hotspot on SKELETON4, so that they agree on when the skeletons
 * are foes and when they can be examined.
 */
const isFight = (play: Chapter4): boolean => hasShovel(play) && !hasBeatenGuards(play);

export const SURVEILLANCE: Room<Chapter4> = {
  things: [
    at('FONDOSURV', 0, 0),
    at('FRONTCAGE', 2700, -10, { layer: 'PP' }),
    at('FRONTLEAVES', 3370, 480, { layer: 'PP', mirrored: true }),
    ...[250, 890, 1530, 2170].flatMap(lamp),
    at('CORRIDOIOOMBRA', 0, 100, { z: 8, width: 2560, opacity: 120 }),
    at('TORNASECURITY1', 80, 230, { z: 1 }),
    at('SCRITTA', 400, 170, { z: 1 }),
    at('PORTASALASERVER', 580, 240, { z: 1, look: doorState(TO_SERVERS) }),
    at('EMERGENCY', 770, 420, { z: 2, look: (play) => ({ animation: play.EMERGENCY }) }),
    at('WALLPC', 980, 330, { z: 1, look: gunState }),
    at('POLTRONA', 1135, 430, { z: 2 }),
    at('WALLPC2', 1300, 330, { z: 1, look: gunState }),
    at('VASOPRIG', 1475, 470, { z: 2 }),
    at('STENDARDO2', 1470, 160, { z: 1, look: gunState }),
    // They lie with their eyes on the way in, and rise towards whoever comes.
    at('SKELETON4', 900, 335, { z: 5, mirrored: true, starts: (play) => asItFell(play, 'SKELETON4') }),
    at('SKELETON6', 1800, 335, {
      z: 5,
      mirrored: true,
      // Later entries win: once he has the pickaxe, this animation and frame replace those from
      // asItFell. Before that, spreading false adds nothing.
      starts: (play) => ({
        ...asItFell(play, 'SKELETON6'),
        ...(hasPickaxe(play) && { animation: 5, frame: 0 }),
      }),
    }),
    at('ASCENS', 1990, 240, { z: 1 }),
    at('PORTASALAPRETRONO', 2240, 240, { z: 1, look: doorState(TO_THRONE) }),
    at('CEILINGUN', 1200, 140, { z: 7, look: gunState }),
  ],
  hotspots: [
    {
      on: 'SKELETON6',
      first: true,
      // The hotspots on SKELETON6 follow the story: without the shovel the pickaxe is only looked
      // at, after the fight it can be taken, and then just the bones are left. During the fight
      // none of them applies.
      when: (play) => hasBeatenGuards(play) && !hasPickaxe(play),
      top: HEAP_TOP,
      name: LINES.namePickaxe,
      act: takePickaxe,
    },
    {
      on: 'SKELETON6',
      when: (play) => !hasShovel(play),
      top: HEAP_TOP,
      name: LINES.namePickaxe,
      act: examine([LINES.pickaxeHeld, LINES.minersLamp], { pose: 'bends' }),
    },
    {
      on: 'SKELETON4',
      when: (play) => !isFight(play),
      top: HEAP_TOP,
      name: LINES.nameSkeleton,
      act: examine((play) => (hasBeatenGuards(play) ? LINES.guardStill : LINES.guardBreathes), {
        pose: 'bends',
      }),
    },
    {
      on: 'SKELETON6',
      when: hasPickaxe,
      top: HEAP_TOP,
      name: LINES.nameSkeleton,
      act: examine(LINES.guardStill, { pose: 'bends' }),
    },
    door('TORNASECURITY1', LINES.nameCorridor, ['SECURITY1', 'SECURITYROOM'], {
      within: 240,
      sound: '0STEPS.mp3',
    }),
    { on: 'SCRITTA', name: LINES.nameSign, act: examine(LINES.entranceSign) },
    ...steelDoor('PORTASALASERVER', LINES.nameDoor, TO_SERVERS),
    { on: 'EMERGENCY', name: LINES.nameKit, act: searchKit },
    computer('WALLPC', LINES.nameComputer1),
    { on: 'POLTRONA', name: LINES.nameChair, act: spinChair },
    computer('WALLPC2', LINES.nameComputer2),
    {
      on: 'VASOPRIG',
      name: LINES.namePot,
      act: examine([
        [LINES.pot1, withPose('bends')],
        [LINES.pot2, withPose('looksUp')],
      ]),
      use: { ITEMPALA: examine(LINES.potEarth), ITEMPICCONE: examine(LINES.potEarth) },
    },
    {
      on: 'STENDARDO2',
      at: [1710, 490],
      within: 170,
      name: LINES.nameBanner,
      act: examine(aboutBanner),
      use: {
        ITEMCESOIE: cutWire,
        ITEMPALA: examine(LINES.bannerDusted),
        ITEMPICCONE: examine(LINES.bannerDusted),
      },
    },
    {
      on: 'ASCENS',
      name: LINES.nameLift,
      act: examine(LINES.liftBroken),
      use: {
        ...triesToOpen(LINES.liftBroken),
        ITEMTESSERAVIOLA(play) {
          denyCard(play);
          say(play, LINES.liftCard);
        },
      },
    },
    ...steelDoor('PORTASALAPRETRONO', LINES.nameTortureChamber, TO_THRONE),
    COMPANION,
  ],
  enter(play) {
    play.foes = [new CeilingGun(play)];
    play.hasMetGun = 1;
    if (isFight(play)) {
      // The skeletons count as awake while these are 0, so both rise, even if one had already
      // fallen in an unfinished fight. Leaper also waits for SKELETON4MORTO to become 1; a 1 left
      // standing here would send it walking as soon as it had risen.
      play.SKELETON4MORTO = 0;
      play.SKELETON6MORTO = 0;
      play.foes.push(new Lasher(play), new Leaper(play));
    }
    if (!gunIsOff(play)) say(play, LINES.laserCannon);
    bringZuro(play);
  },
  hurts: (play) => !gunIsOff(play),
  fight: (play) => ({ helps: isFight(play) || !gunIsOff(play), shutBy: () => refuseToLeave(play) }),
  rules(play) {
    // Asked again on every run of rules with no flag to stop it, so checkpoint has to bear
    // repeated calls with the same number.
    if (hasBeatenGuards(play)) checkpoint(play, 50);
  },
};
