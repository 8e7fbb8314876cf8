import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import type { Thing } from '../../engine/thing.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { LEFT } from '../../framework/play.ts';
import { hurtPlayer, pushPlayer } from '../../framework/player/energy.ts';
import { hasCoin } from '../../framework/progress.ts';
import { door, examine, type Lines } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { showCard } from '../../framework/story/hands.ts';
import { after, busyFor } from '../../framework/story/moments.ts';
import { leafRules } from './leaves.ts';
import { type Chapter2, fenceIsOpen, ladderIsFree, pitcherPlantLives } from './memory.ts';
import { witheredBy } from './wounds.ts';

const GROUND = 470;

// The bins

/** Whatever the bin, he carries the same things to it. */
const bin = (
  on: ThingName,
  name: Line,
  act: (play: Chapter2) => void,
  folders: (play: Chapter2) => void,
): Hotspot<Chapter2> => ({
  on,
  name,
  act,
  use: { ITEMRUDO: folders, ITEMSIRINGA: examine(LINES.syringeLook) },
});

/** He looks, and searches it for something useful once the doctor has heard that the folders are gone. */
const lookOrSearch = (looks: Lines<Chapter2>, search: (play: Chapter2) => void) => (play: Chapter2) =>
  [examine(looks), examine(LINES.binReminder), search][play.LIBRIBUTTATI](play);

/** At the last bin he takes his time: he finishes looking before he searches it. */
function useLastBin(play: Chapter2): void {
  const { binReminder, plastic1, plastic2 } = LINES;
  if (play.TPLASTICA === 2) rummageInPlastic(play);
  else if (play.TPLASTICA++ === 0) say(play, play.LIBRIBUTTATI === 1 ? binReminder : plastic1);
  else {
    say(play, plastic2);
    if (play.LIBRIBUTTATI < 2) play.TPLASTICA = 0;
  }
}

const RUMMAGES = { sound: '0SEARCH.mp3' } as const;

const rummageInPlastic = examine(LINES.plasticSearch, RUMMAGES);

const rummageInUnsorted = examine([LINES.unsortedSting, [LINES.unsortedSyringe, takeSyringe]], RUMMAGES);

function takeSyringe(play: Chapter2): void {
  play.SIRINGAPRESA = 1;
  takeItem(play, 'ITEMSIRINGA');
}

function throwFolders(play: Chapter2): void {
  play.LIBRIBUTTATI = 1;
  loseItem(play, 'ITEMRUDO');
  play.sound.play('0BUTTALIBRI.mp3', { channel: 'hands' });
  say(play, LINES.paperThrow);
}

// The plant that guards the ladder

/** Looks of the plant. */
const SNAPS = 1;
const WITHERED = 2;
const OPENS_FROM = 1000;
const BITE_FROM = 1060;
/** Seconds in which it gapes, until its teeth part again, and of rest before the next bite. */
const GAPES = 0.8;
const BITES = 1;
const RESTS = 0.6;
/** So long after it has opened it hisses: then its jaws are heard as they are seen to meet. */
const HISSES = 0.44;
/** Seconds until he has reached it, until the needle is out again, and until the poison has won. */
const REACHES = 0.15;
const STING = 0.6;
const STRUGGLES = 0.8;
const PLANT = { x: 1130, trembles: 7 };
/** Where the needle reaches it, and how fast he lunges, px/s. */
const LUNGE = { to: 1060, speed: 450 };

/** It gasps, trembles and dries up. */
function struggle(plant: Thing): void {
  const time = plant.animationTime;
  plant.set({ x: PLANT.x + PLANT.trembles * Math.sin(time * 60), tint: witheredBy(Math.floor(time * 5)) });
}

/** It gapes and hisses before it snaps: a step back is enough. */
function pitcherPlantRules(play: Chapter2): void {
  const plant = play.things.CARN.first;
  if (!plant) return;
  if (!pitcherPlantLives(play)) {
    if (plant.animation === SNAPS) struggle(plant);
    else if (plant.animation === 0 && play.avatar.middle[0] < LUNGE.to) play.avatar.body.pushBy(LUNGE.speed);
    return;
  }
  play.sound.playIfSilent('GROWLPRIMA.wav', { loop: true });
  const [x] = play.avatar.middle;
  const time = plant.animationTime;
  if (plant.animation !== SNAPS) {
    if (x < OPENS_FROM || time < RESTS) return;
    plant.animation = SNAPS;
    after(play, HISSES, () => pitcherPlantLives(play) && play.sound.play('CARNATTACK.wav'));
  } else if (plant.animationIsOver) plant.animation = 0;
  else if (time >= GAPES && time < BITES && x >= BITE_FROM) hurtPlayer(play);
}

function lookAtPitcherPlant(play: Chapter2): void {
  if (!pitcherPlantLives(play)) say(play, LINES.pitcherDead);
  else if (carries(play, 'ITEMVELENO')) say(play, LINES.pitcherReady);
  else say(play, carries(play, 'ITEMSIRINGA') ? LINES.pitcherEmptySyringe : LINES.pitcherPlant);
}

function poisonPlant(play: Chapter2): void {
  play.UCCISACARN = 1;
  loseItem(play, 'ITEMVELENO');
  say(play, LINES.pitcherPoisoned);
  play.things.CARN.set({ animation: 0 });
  busyFor(play, STING + STRUGGLES, () =>
    play.things.CARN.set({ animation: WITHERED, x: PLANT.x, tint: witheredBy(0) }),
  );
  after(play, REACHES, () => showCard(play, 'SIRINGA', STING - REACHES));
  after(play, STING, () => {
    play.sound.play('377216__brevolt__agony-3.wav', { channel: 'effects' });
    // Somebody plays for the plant: the yard's own music is silent until he leaves.
    play.sound.pause('slowMusic');
    play.sound.play('0PIANO.mp3', { loop: true });
    play.things.CARN.set({ animation: SNAPS });
  });
  after(play, 1, () => (play.PUOISALIRE = 1));
}

// The ladder

const CLIMB = 3.5;
const LADDER = 1120;

/** So long he moves to the right as he jumps from the top, or he would come down where he was. */
const ONTO_LEDGE = 0.6;

/** Up or down by himself; at its end he lets go with a jump. */
const climb = (key: 'up' | 'down') => (play: Chapter2) => {
  play.climbs = key;
  play.avatar.x = LADDER - 100;
  play.things.SCALA3.set({ z: key === 'up' ? 8 : 2 });
  busyFor(play, CLIMB, () => {
    play.climbs = key === 'up' ? 'right' : undefined;
    play.things.SCALA3.set({ z: 2 });
    if (play.climbs) busyFor(play, ONTO_LEDGE, () => (play.climbs = undefined));
    play.avatar.body.press('jump');
  });
};

// The site behind the fence

const FENCE = 1500;

/** Bolted from the other side: it opens to whoever walks against it from there. */
function fenceRules(play: Chapter2): void {
  const gap = play.avatar.middle[0] - FENCE;
  const walksAgainstIt = gap > 0 && gap < 90 && play.DIREZIONE === LEFT && play.avatar.body.onFloor;
  if (fenceIsOpen(play) || !walksAgainstIt) return;
  play.RECINTOAPERTO = 1;
  play.sound.play('0CANCELLO.mp3');
}

function digInHole(play: Chapter2): void {
  const { hole1, hole2, hole3, hole4 } = LINES;
  say(play, [hole1, hole2, hole3, hole4][play.CBUCO]);
  if (play.CBUCO === 3) return;
  play.CBUCO++;
  if (play.CBUCO < 3) return;
  takeItem(play, 'ITEMPDPORCO');
  showCard(play, 'PDPORCO', 1);
  play.sound.play('PDPORCO.wav');
  checkpoint(play, 85);
}

/** Its look in the air. */
const LEAPS = 1;
const CAT = { y: 520, leap: 250, seconds: 0.9 };

function startleCat(play: Chapter2): void {
  play.sound.play('0GATTOARR.mp3');
  play.things.GATTOBROKENSWORD.set({ animation: LEAPS });
}

/** It leaps so high that it is seen behind whoever bends over the heap. */
function catRules(play: Chapter2): void {
  for (const cat of play.things.GATTOBROKENSWORD) {
    const share = cat.animation === LEAPS ? cat.animationTime / CAT.seconds : 0;
    if (share >= 1) cat.animation = 0;
    else cat.y = CAT.y - CAT.leap * 4 * share * (1 - share);
  }
}

export const YARD: Room<Chapter2> = {
  things: [
    at('SFFUORI', -130, -560, { layer: 'SF' }),
    at('FONDOFUORI', 0, -560),
    at('PORTAWORKING2', 75, 250, { z: 1 }),
    at('GATTOBROKENSWORD', 290, CAT.y, { z: 3 }),
    at('SPAZZATURA', 240, 490, { z: 4 }),
    at('BIDONENERO', 420, 480, { z: 2 }),
    at('BIDONEORGANICO', 560, 480, { z: 2 }),
    at('BIDONECARTA', 700, 480, { z: 2 }),
    at('BIDONEPLASTICA', 840, 480, { z: 2 }),
    at('SCALINO2', 500, 340, { z: 1, solid: 'ledge' }),
    at('SCALINO3', 400, 200, { z: 1, solid: 'ledge' }),
    at('SCALINO3', 1250, 100, { z: 1, solid: 'ledge' }),
    at('SCALA3', 1080, 280, { z: 2, solid: 'ladder' }),
    at('SCALADOWN', LADDER, GROUND),
    at('SCALAUP', LADDER, 180),
    at('DKCOIN', 450, -30, { z: 2, when: (play) => !hasCoin(play.game.store, 2) }),
    at('DKCOINCOVER', 450, -30, { z: 2, when: (play) => hasCoin(play.game.store, 2) }),
    at('CARN', PLANT.x, 220, {
      z: 3,
      starts: (play) => ({ animation: pitcherPlantLives(play) ? 0 : WITHERED }),
    }),
    at('OSTACOLO', 1230, 60, { width: 230, height: 570, when: pitcherPlantLives }),
    at('RECINTO', 1480, 210, {
      z: 4,
      look: (play) => (fenceIsOpen(play) ? { animation: 1, solid: undefined } : { solid: 'wall' }),
    }),
    at('CANTIERE', 1850, 540, { z: 2 }),
    at('FRONTLEAVES', 115, 520, { layer: 'PP' }),
  ],
  hotspots: [
    door('PORTAWORKING2', LINES.nameCorridor, ['WORKING', 'PORTAFUORI']),
    {
      on: 'SPAZZATURA',
      name: LINES.nameGarbage,
      act: examine([LINES.yardRubbish1, [LINES.yardRubbish2, startleCat]]),
      use: { ITEMRUDO: examine(LINES.foldersForHeap) },
    },
    bin(
      'BIDONENERO',
      LINES.nameUnsortedBin,
      lookOrSearch([LINES.unsorted1, LINES.unsorted2], (play) =>
        play.SIRINGAPRESA === 1 ? say(play, LINES.unsortedNoMore) : rummageInUnsorted(play),
      ),
      examine(LINES.unsortedRefusal),
    ),
    bin(
      'BIDONEORGANICO',
      LINES.nameOrganicBin,
      lookOrSearch([LINES.organic1, LINES.organic2], examine(LINES.organicSearch, RUMMAGES)),
      examine(LINES.organicRefusal),
    ),
    bin(
      'BIDONECARTA',
      LINES.namePaperBin,
      lookOrSearch([LINES.paper1, LINES.paper2], examine([LINES.paperSearch1, LINES.paperSearch2], RUMMAGES)),
      throwFolders,
    ),
    bin('BIDONEPLASTICA', LINES.namePlasticBin, useLastBin, examine(LINES.plasticRefusal)),
    {
      on: 'CARN',
      at: [1080, GROUND],
      when: pitcherPlantLives,
      name: LINES.namePitcherPlant,
      act: lookAtPitcherPlant,
      use: {
        ITEMVELENO: poisonPlant,
        ITEMSIRINGA: examine(LINES.pitcherAir),
        ITEMRUDO: examine(LINES.foldersForPlant),
      },
    },
    {
      on: 'CARN',
      at: [1290, GROUND],
      top: 540,
      when: (play) => !pitcherPlantLives(play),
      name: LINES.namePitcherPlant,
      act: lookAtPitcherPlant,
    },
    {
      on: 'SCALADOWN',
      at: [LADDER, GROUND],
      when: ladderIsFree,
      name: LINES.nameLadder,
      isWay: true,
      act: climb('up'),
    },
    {
      on: 'SCALAUP',
      at: [LADDER, 180],
      when: ladderIsFree,
      name: LINES.nameLadder,
      isWay: true,
      act: climb('down'),
    },
    {
      on: 'RECINTO',
      at: [1440, GROUND],
      when: (play) => !fenceIsOpen(play),
      name: LINES.nameFence,
      act: examine(LINES.siteFence),
    },
    { on: 'CANTIERE', name: LINES.nameGroundHole, act: digInHole },
  ],
  hurts: pitcherPlantLives,
  rules(play) {
    pitcherPlantRules(play);
    fenceRules(play);
    leafRules(play);
    catRules(play);
    if (play.climbs) play.avatar.body.press(play.climbs);
    else pushPlayer(play, -500);
  },
};
