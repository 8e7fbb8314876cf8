/*
 * Describes the boardwalk as a room of trades: the pearl becomes money, money becomes a snack or
 * the water gun, and the map earns a compass. In a hotspot `act` answers the bare hand and `use`
 * answers the item he holds out, often with the same function. Goods change hands through loseItem
 * and takeItem, while flags on the play object record what was bought, choose the frames on the
 * stalls and open or shut ways here and on the beach. The sailor at the far end adds the tale of
 * the treasure.
 */
import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, say, talk, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { door, examine } from '../../framework/story/answers.ts';
import { converse } from '../../framework/story/conversation.ts';
import { at, type Hotspot, type Room, type SpokenLine } from '../../framework/story/facts.ts';
import type { Chapter6 } from './memory.ts';
import { FAR_TOWN, ground, litAtDusk, SAILS, shoreRules, sky, skyRules } from './seaside.ts';

// Something to eat

type Snack = 'ITEMCROISSANT' | 'ITEMFISHCHIPS';

/**
 * Ends the hunger that buying began, which reopens the way to the beach, and leaves MANGIATO at 1
 * so that the bar's goods no longer tempt him. Nothing here checks that he carries the snack, so
 * the caller must pass one he has.
 */
export function eat(play: Chapter6, snack: Snack): void {
  play.HAIFAME = 0;
  play.MANGIATO = 1;
  loseItem(play, snack);
  say(play, LINES.eaten);
}

const welcome = examine<Chapter6>(({ isDusk }) => (isDusk ? LINES.barAtDusk : LINES.barWelcome), {
  by: 'barmaid',
});
const offerPearlAtBar = (play: Chapter6): void => talk(play, 'barmaid', LINES.barAtPearl);

const lookAtSnack = (play: Chapter6): void => {
  // Has to come first: eating sets HAIFAME back to 0, so without this test a full stomach would
  // get the line that a snack is waiting.
  if (play.MANGIATO === 1) say(play, LINES.notHungry);
  else say(play, play.HAIFAME === 1 ? LINES.hunger : LINES.snackWaits);
};
const refuseSnack = examine<Chapter6>(({ MANGIATO, refusals, game }) =>
  MANGIATO === 1 ? LINES.notHungry : game.random.pick(refusals),
);

/**
 * Builds the hotspot of one snack. The pair ties the item for his bag to the flag on the play, as
 * 'ITEMCROISSANT' to 'COMPRACROISSANT'; the room's list uses that flag as the frame, so a wrong
 * pair would change the picture of the other snack.
 */
const snack = (
  on: ThingName,
  name: Hotspot<Chapter6>['name'],
  [item, bought]: readonly [Snack, 'COMPRACROISSANT' | 'COMPRAFISHCHIPS'],
): Hotspot<Chapter6> => ({
  on,
  name,
  act: lookAtSnack,
  use: {
    ITEMOSTRICA: offerPearlAtBar,
    // Only coins are small enough.
    ITEMSOLDI2: lookAtSnack,
    ITEMRASTRELLO: refuseSnack,
    ITEMWATERGUN: refuseSnack,
    ITEMBOTTIGLIA: refuseSnack,
    ITEMBUSSOLA: refuseSnack,
    // The coins are the price and the limit: they go with the first purchase, so the same coins
    // cannot buy the second snack. HAIFAME at 1 then keeps him on the boardwalk until eat clears
    // it.
    ITEMSOLDI(play) {
      play[bought] = 1;
      play.HAIFAME = 1;
      loseItem(play, 'ITEMSOLDI');
      takeItem(play, item);
      talk(play, 'barmaid', LINES.barThanks);
    },
  },
});

// The dealer

/** The pearl is for him, and not for his goods. */
const forSale = (name: Line) => (play: Chapter6) =>
  play.selected === 'ITEMOSTRICA' ? LINES.nameDealer : name;

/**
 * One pearl gives two separate sums. ITEMSOLDI pays for a snack and ITEMSOLDI2 for the gun, and
 * each purchase removes only its own, so buying one cannot leave him short for the other.
 */
function sellPearl(play: Chapter6): void {
  loseItem(play, 'ITEMOSTRICA');
  takeItem(play, 'ITEMSOLDI');
  takeItem(play, 'ITEMSOLDI2');
  talk(play, 'dealer', LINES.goodDeal);
}

function buyWaterGun(play: Chapter6): void {
  // This flag does three things: it changes the frame of the gun on the stall, switches off the
  // gun's hotspot, and is one of the two conditions for passing the reeds on the beach.
  play.WATERGUNPRESO = 1;
  loseItem(play, 'ITEMSOLDI2');
  takeItem(play, 'ITEMWATERGUN');
  talk(play, 'dealer', LINES.goodDeal);
}

function showMap(play: Chapter6): void {
  // The map stays in his bag after the trade, so he can show it again; this keeps him from getting
  // a second compass.
  if (carries(play, 'ITEMBUSSOLA')) {
    say(play, LINES.compassOwned);
    return;
  }
  takeItem(play, 'ITEMBUSSOLA');
  talk(play, 'dealer', LINES.mapForCompass);
}

function lookAtCompasses(play: Chapter6): void {
  // Asks the bag for the compass but the flag for the map, because here he holds out no map:
  // having found it is enough to change the dealer's answer.
  if (carries(play, 'ITEMBUSSOLA')) say(play, LINES.compassOwned);
  else talk(play, 'dealer', play.BOTTIGLIAPRESA === 1 ? LINES.realCompasses : LINES.noCompasses);
}

const greet = (play: Chapter6): void => talk(play, 'dealer', LINES.dealerGreeting);

/** On this side of the stall lies the gun: whoever has enough money in his hand there means it. */
const GUN_SIDE = 3950;
/**
 * With that money selected, x 3951 means the gun and 3950 still means the dealer. The dealer's
 * hotspot switches itself off by this test, which leaves the answer to the gun beside him.
 */
const meansGun = ({ selected, avatar }: Chapter6): boolean =>
  selected === 'ITEMSOLDI2' && avatar.middle[0] > GUN_SIDE;

/** Greeted like everybody, until the dealer sees what he is offered. */
function offerMap(play: Chapter6): void {
  if (carries(play, 'ITEMBUSSOLA')) greet(play);
  else {
    // The compass hangs on the second line, so he gets it with the dealer's offer and not already
    // at the greeting.
    converse(play, [
      ['dealer', LINES.dealerGreeting],
      ['dealer', LINES.mapForCompass, () => takeItem(play, 'ITEMBUSSOLA')],
    ]);
  }
}

// The sailor

const SAILOR_AT = 6100;

function talkToSailor(play: Chapter6): void {
  const tale: SpokenLine[] = [
    ['sailor', LINES.treasure1],
    ['parrot', LINES.treasure2, () => play.sound.playIfSilent('0PARROT.mp3')],
  ];
  // The first talk has four lines; once SODELTESORO is 1 the tale is left out and two remain. The
  // flag hangs on the last line, so a talk broken off before it leaves the tale to be told again.
  converse(play, [
    ...(play.SODELTESORO === 1 ? [] : tale),
    ['sailor', LINES.treasure3],
    ['tolvan', LINES.treasure4, () => (play.SODELTESORO = 1)],
  ]);
}

/**
 * Both flower beds share one name, so their hotspots are told apart by `nth`, 0 and 1. The
 * sailor's place comes from SAILOR_AT, which the rules use too, so moving him moves the spot where
 * he is missed.
 */
export const BOARDWALK: Room<Chapter6> = {
  things: [
    ...sky(),
    ...FAR_TOWN,
    ...SAILS,
    ...[2900, 5560, 7340].map((x) => at<Chapter6>('BARCHEORMEGGIATE', x, 196, { z: -1 })),
    ...ground(1),
    at('TORNASPIAGGIA', 100, 330, { z: 1 }),
    at('BARPARADISO', 1040, 160, { z: 1, starts: litAtDusk }),
    at('BARISTA', 1070, 270, { z: 1 }),
    at('CROISSANT', 1330, 340, { z: 2, look: (play) => ({ animation: play.COMPRACROISSANT }) }),
    at('FISHCHIPS', 1550, 300, { z: 2, look: (play) => ({ animation: play.COMPRAFISHCHIPS }) }),
    ...[2000, 5400, 7460].map((x) => at<Chapter6>('PANCHINA', x, 480, { z: 1 })),
    at('MANIFESTI', 6640, 238, { z: 1 }),
    at('AIUOLA', 3040, 440, { z: 1 }),
    // Its eyes follow him as long as the view does.
    at('AIUOLA', 6900, 440, { z: 1 }),
    at('SURFISTA', 2500, 290, { z: 2 }),
    at('BANCARELLA', 3600, 160, { z: 1, starts: litAtDusk }),
    at('BUSSOLE', 3640, 350, { z: 2 }),
    at('NEGOZIANTE', 3800, 310, { z: 2 }),
    at('PISTOLA', 4020, 360, { z: 2, look: (play) => ({ animation: play.WATERGUNPRESO }) }),
    at('DISTRMARE', 4925, 280, { z: 2 }),
    at('MARINAIO', SAILOR_AT, 310, { z: 2, when: (play) => !play.isDusk }),
  ],
  hotspots: [
    door('TORNASPIAGGIA', LINES.nameBackToBeach, ['SPIAGGIA', 190], {
      within: 100,
      sound: '0STEPS.mp3',
      // Buying sets HAIFAME and eating clears it, so he cannot take an uneaten snack through this
      // door.
      shut: (play) => (play.HAIFAME === 1 ? LINES.hunger : undefined),
    }),
    {
      on: 'BARISTA',
      name: LINES.nameBarmaid,
      act: welcome,
      // To whoever holds out money she names what there is.
      use: { ITEMOSTRICA: offerPearlAtBar, ITEMSOLDI: welcome, ITEMSOLDI2: welcome, ITEMBOTTIGLIA: welcome },
    },
    snack('CROISSANT', LINES.nameCroissant, ['ITEMCROISSANT', 'COMPRACROISSANT']),
    snack('FISHCHIPS', LINES.nameFishChips, ['ITEMFISHCHIPS', 'COMPRAFISHCHIPS']),
    {
      on: 'SURFISTA',
      name: LINES.nameSurfer,
      act: (play) =>
        converse(play, [
          ['tolvan', LINES.sunsetToo],
          ['surfer', LINES.perfectWave],
        ]),
    },
    {
      on: 'BUSSOLE',
      name: forSale(LINES.nameCompass),
      act: lookAtCompasses,
      use: {
        ITEMBOTTIGLIA: showMap,
        ITEMOSTRICA: sellPearl,
        ITEMSOLDI: lookAtCompasses,
        ITEMSOLDI2: lookAtCompasses,
      },
    },
    {
      on: 'NEGOZIANTE',
      // Without this the dealer, at 3800, could answer for the gun at 4020 when he holds out the
      // money for it.
      when: (play) => !meansGun(play),
      name: LINES.nameDealer,
      act: greet,
      use: {
        ITEMOSTRICA: sellPearl,
        ITEMRASTRELLO: (play) => talk(play, 'dealer', LINES.rakeDull),
        ITEMSOLDI: (play) => talk(play, 'dealer', LINES.coinsTooFew),
        ITEMSOLDI2: (play) => talk(play, 'dealer', LINES.enoughForGun),
        ITEMCROISSANT: greet,
        ITEMFISHCHIPS: greet,
        ITEMWATERGUN: greet,
        ITEMBOTTIGLIA: offerMap,
        ITEMBUSSOLA: greet,
      },
    },
    {
      on: 'PISTOLA',
      when: (play) => play.WATERGUNPRESO === 0,
      name: forSale(LINES.nameWaterGun),
      act: (play) => talk(play, 'dealer', LINES.gunPraise),
      use: {
        ITEMSOLDI: (play) => talk(play, 'dealer', LINES.gunTooDear),
        ITEMSOLDI2: buyWaterGun,
        ITEMOSTRICA: sellPearl,
      },
    },
    {
      on: 'DISTRMARE',
      name: LINES.nameVendingMachine,
      act: examine(LINES.vendingMachine, { pose: 'looksUp' }),
      use: { ITEMSOLDI: examine(LINES.noCoinsForMachine), ITEMSOLDI2: examine(LINES.noCoinsForMachine) },
    },
    ...[0, 1].map(
      (nth): Hotspot<Chapter6> => ({
        on: 'AIUOLA',
        nth,
        name: LINES.nameFlowers,
        act: examine(LINES.flowers),
      }),
    ),
    { on: 'MANIFESTI', name: LINES.namePosters, act: examine(LINES.posters) },
    { on: 'MARINAIO', name: LINES.nameSailor, act: talkToSailor },
  ],
  arrive: skyRules,
  rules(play) {
    shoreRules(play);
    // Whoever has spoken with him on the beach knows where he is.
    const misses = play.isDusk && !hasSaid(play, LINES.mapFound);
    // He misses the sailor only once he is past the empty place: at 6101, not yet at 6100.
    if (misses && play.avatar.middle[0] > SAILOR_AT) thinkOnce(play, LINES.sailorGone);
  },
};
