/*
 * Describes the long tunnel room and the puzzle of the magnet on its shelf. CALAMITAFISICA carries
 * that puzzle: `throwGrapple` moves it to HOOKED, `takeMagnet` to TAKEN, and the picture, the
 * hotspots, the answers and one of the resting places all read it. Entering sets up the drops and
 * steam jets, while the rules of each step look after the text box, the sad man and the sound of
 * the fire. The sad man's own progress is kept in `zuro.ts`, and this room only asks how far he
 * is.
 */
import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import type { Point } from '../../engine/geometry.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { closeBox, isRead, say, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { RIGHT } from '../../framework/play.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import { door, examine, type Lines } from '../../framework/story/answers.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { Drop, SteamJet } from './hazards.ts';
import { type Chapter3, gateIsUnlocked, hasMadeGrapple, hasOilCan, hasWrench } from './memory.ts';
import { meetZuro, offersWrench, takeWrench, zuroInTunnelsRules } from './zuro.ts';

/** The magnet on its shelf, hanging from the rope, and gone. */
const HOOKED = 2;
/**
 * The numbers do not follow the story, for HOOKED (2) comes before TAKEN (1). Compare them by
 * equality, not by size. They also choose the animation of the shelf in the room's `look`, so
 * changing one changes the picture.
 */
const TAKEN = 1;
const READER_OPEN = 5;

/**
 * A can stands where nothing burns: between fire and steam, and beside the tub, until he has what he came for. From
 * here on he sees it before he has it.
 */
const RESTS: { from: number; to: number; can: Point; when?(play: Chapter3): boolean }[] = [
  { from: 2620, to: 3550, can: [2980, 510] },
  { from: 3800, to: 4400, can: [4050, 510], when: (play) => play.CALAMITAFISICA !== TAKEN },
];

/**
 * The order matters: an empty can in his pocket wins over everything else. The circuit lines need
 * all three conditions together, so with the gate already unlocked he gets the four general lines
 * again.
 */
function aboutTub(play: Chapter3): Lines<Chapter3> {
  if (carries(play, 'ITEMOIL')) return LINES.acidCanHint;
  const wantsAcid = play.FPSCANNER === READER_OPEN && !gateIsUnlocked(play) && !hasOilCan(play);
  if (wantsAcid) return [LINES.acidCircuit1, LINES.acidCircuit2];
  return [LINES.acidTub1, LINES.acidTub2, LINES.acidTub3, LINES.acidTub4];
}

/**
 * The empty can is given up for the full one, so `aboutTub` no longer finds ITEMOIL and stops
 * hinting at it.
 */
function fillCan(play: Chapter3): void {
  loseItem(play, 'ITEMOIL');
  takeItem(play, 'ITEMOILFULL');
  say(play, LINES.acidFill);
}

function takeMagnet(play: Chapter3): void {
  // This one value ends several things at once: the hanging magnet's hotspot goes, the shelf takes
  // over the name, and the resting place beside the tub no longer counts.
  play.CALAMITAFISICA = TAKEN;
  strikePose(play, 'acts');
  takeItem(play, 'ITEMCALAMITA');
}

/**
 * The two later states are settled first, so the grapple is asked about only while the magnet
 * still lies untouched on the shelf.
 */
function aboutMagnet(play: Chapter3): Lines<Chapter3> {
  // The line comes paired with `takeMagnet`, which ties the taking to this answer; merely asking
  // for the answer changes nothing.
  if (play.CALAMITAFISICA === HOOKED) return [[LINES.magnetTaken, takeMagnet]];
  if (play.CALAMITAFISICA === TAKEN) return LINES.gasLeak;
  return carries(play, 'ITEMRAMPINO') ? LINES.magnetGrapple : LINES.magnetHigh;
}

/** Too short, until he has what it takes. */
const reachWithTool = examine((play: Chapter3) =>
  hasMadeGrapple(play) ? aboutMagnet(play) : [LINES.magnetTooFar, LINES.magnetRope],
);

function throwGrapple(play: Chapter3): void {
  // From here `isHooked` holds, so the hotspot on the shelf gives way to the one at HANGS_AT,
  // where the bare hand can take the magnet.
  play.CALAMITAFISICA = HOOKED;
  // He is turned before the pose is struck, whichever way he was facing.
  play.DIREZIONE = RIGHT;
  strikePose(play, 'acts');
  loseItem(play, 'ITEMRAMPINO');
  say(play, LINES.magnetAim);
}

const sign = (on: ThingName, line: Line): Hotspot<Chapter3> => ({
  on,
  name: LINES.nameSign,
  act: examine(line),
});

const steam = (on: ThingName): Hotspot<Chapter3> => ({
  on,
  name: LINES.nameSteamJet,
  act: examine([LINES.gasStreams1, LINES.gasStreams2]),
});

/**
 * Spread twice into the room's hotspots, once for the shelf and once for the rope, so a change to
 * its answers reaches both.
 */
const MAGNET: Hotspot<Chapter3> = {
  on: 'CALAMITAFISICA',
  // A function, because the name has to change while he is in the room: once the magnet is gone
  // only the shelf is left to name.
  name: (play) => (play.CALAMITAFISICA === TAKEN ? LINES.nameShelf : LINES.nameMagnet),
  act: examine(aboutMagnet),
  use: {
    ITEMRAMPINO: throwGrapple,
    ITEMPDPORCO: reachWithTool,
    ITEMHEROKEY: reachWithTool,
    ITEMGANCIO: examine(LINES.magnetHalf),
    ITEMCORDA: examine(LINES.magnetHalf),
  },
};
/**
 * Used as it is by one magnet hotspot and negated by the other, so exactly one of the two is on at
 * a time.
 */
const isHooked = (play: Chapter3): boolean => play.CALAMITAFISICA === HOOKED;
/** Beside its shelf, within his reach. */
const HANGS_AT: Point = [4270, 470];

export const TUNNELS: Room<Chapter3> = {
  things: [
    at('SFVASCHE', -130, 0, { layer: 'SF' }),
    at('FONDOVASCHE', 0, 0),
    at('FRONTTUBES', 1300, -10, { layer: 'PP' }),
    at('FRONTHOSE', 2900, -20, { layer: 'PP' }),
    at('FRONTTUBES', 4500, -10, { layer: 'PP', mirrored: true }),
    at('PORTATDV', 85, 300, { z: 1 }),
    at('BARILE', 430, 470, { z: 2 }),
    at('SADMAN', 800, 310, { z: 4, starts: (play) => !hasWrench(play) }),
    at('CONDOTTOGAS', 1200, 110, { z: 1 }),
    at('CARTELLODROP', 1650, 330, { z: 2 }),
    at('CARTELLOFIREBALL', 1850, 330, { z: 2 }),
    at('OLIOBRUCIA', 2640, 530, { z: 2 }),
    at('CARTELLOSTEAM', 2850, 330, { z: 2 }),
    at('LAVAUP', 3070, 330, { z: 7 }),
    at('LAVAUP2', 3350, 330, { z: 7 }),
    at('LAVAUP3', 3630, 330, { z: 7 }),
    at('VASCAACIDO', 3830, 500, { z: 2 }),
    // Nobody jumps as high as the shelf.
    at('TRAVE', 4080, 236, { z: 1, solid: 'wall' }),
    at('CALAMITAFISICA', 4150, 150, { z: 2, look: (play) => ({ animation: play.CALAMITAFISICA }) }),
  ],
  hotspots: [
    door('PORTATDV', LINES.nameGrate, ['PISCINE', 'PORTAVASCHE']),
    { on: 'BARILE', name: LINES.nameBarrel, act: examine(LINES.loneBarrel) },
    {
      on: 'SADMAN',
      // Ends as soon as he has the wrench, though the man himself stays in the room until he has
      // finished talking and walked out.
      when: (play) => !hasWrench(play),
      name: (play) => (offersWrench(play) ? LINES.nameWrench : LINES.nameSadMan),
      // `meetZuro` counts TSAD up once for each of its four lines. From 0 that makes 4, the value
      // `offersWrench` waits for, and the same hotspot then hands over the wrench instead of
      // starting the talk again.
      act: (play) => (offersWrench(play) ? takeWrench(play) : meetZuro(play)),
    },
    {
      on: 'CONDOTTOGAS',
      name: LINES.nameGasDuct,
      act: examine(LINES.gasDuct),
      use: { ITEMHEROKEY: examine(LINES.gasDuctWrench), ITEMPDPORCO: examine(LINES.gasDuctCrowbar) },
    },
    sign('CARTELLODROP', LINES.acidSign),
    sign('CARTELLOFIREBALL', LINES.fireSign),
    { on: 'OLIOBRUCIA', name: LINES.nameBurningOil, act: examine(LINES.burningOil) },
    sign('CARTELLOSTEAM', LINES.gasSign),
    steam('LAVAUP'),
    steam('LAVAUP2'),
    steam('LAVAUP3'),
    {
      on: 'VASCAACIDO',
      name: LINES.nameAcidTub,
      act: examine(aboutTub),
      use: { ITEMOIL: fillCan, ITEMPDPORCO: examine(LINES.acidEats), ITEMHEROKEY: examine(LINES.acidEats) },
    },
    { ...MAGNET, when: (play) => !isHooked(play) },
    { ...MAGNET, when: isHooked, at: HANGS_AT, top: 350, within: 200 },
  ],
  enter(play) {
    // A fresh list on every entry. The third drop has two flames, 100 to either side of its 2310.
    // The steam jets bear the names of things placed above, so the names must agree.
    play.foes = [
      new Drop(play, 'GOCCIA', 2100, 0, [['FIAMMATA', 2100]]),
      new Drop(play, 'GOCCIA2', 2540, 3.3, [['FIAMMATA2', 2540]]),
      new Drop(play, 'GOCCIA3', 2310, 1.7, [
        ['FIAMMATA3', 2410],
        ['FIAMMATA4', 2210],
      ]),
      new SteamJet(play, 'LAVAUP', 0, 80, [1, 0]),
      new SteamJet(play, 'LAVAUP2', 1.3, 50, [0, 1]),
      new SteamJet(play, 'LAVAUP3', 2.7, 50, [1, 0]),
    ];
  },
  arrive(play) {
    if (hasMadeGrapple(play)) thinkOnce(play, LINES.higherFlames);
  },
  hurts: () => true,
  fight(play) {
    const [x] = play.avatar.middle;
    // A rest without `when` yields undefined, which is not false, so it always counts. At x 3000
    // the can stands at [2980, 510]; at 3700 he is between the rests and gets none; at 4000 it is
    // [4050, 510] until the magnet is taken.
    const rest = RESTS.find(({ from, to, when }) => x > from && x < to && when?.(play) !== false);
    return { helps: !!rest, helpAt: rest?.can };
  },
  rules(play) {
    // What he has read must not hide the drops from who walks on.
    if (play.VARCOMMENTO === 1 && play.avatar.body.isMoving && isRead(play)) closeBox(play);
    // Can run on every step, since it returns at once when the sad man is no longer there.
    zuroInTunnelsRules(play);
    // The burning oil is placed at 2640; its crackling loops while he is less than 300 from 2730.
    play.sound.loopWhile(awayFrom(play, 2730) < 300, '0FUOCHERELLO.mp3');
  },
};
