/*
 * Describes the beach as one room: the things placed on it, the hotspots that answer him, and the
 * hooks that run when he enters, stays and leaves. Answers read flags on the play object and write
 * others, so one deed opens the next: the search makes the cabin doors move, an open third cabin
 * shows the binoculars, and the rake follows at the tower. The ways out each have a gate function
 * that returns a line while the way is shut and undefined once it is open. Time of day changes
 * what stands here and what some places answer.
 */
import { CHAPTER6 as LINES } from '../../content/chapter6.ts';
import type { Line } from '../../content/line.ts';
import type { SoundName } from '../../content/sounds.ts';
import type { ThingName } from '../../content/things.ts';
import type { Channel } from '../../engine/sound.ts';
import type { Thing } from '../../engine/thing.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import {
  closeBox,
  forget,
  hasSaid,
  inTurn,
  say,
  think,
  thinkOnce,
} from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import { callOut, door, examine } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { after } from '../../framework/story/moments.ts';
import { askForKid, PEOPLE } from './beach-people.ts';
import type { Chapter6 } from './memory.ts';
import { SAND, SAND_PLACES } from './sand.ts';
import { FAR_TOWN, ground, inDistance, litAtDusk, row, SAILS, shoreRules, sky, skyRules } from './seaside.ts';

// Doors and umbrellas

/** Opens or closes, or folds and unfolds. What he said of something else is over. */
function toggle(play: Chapter6, thing: Thing, sound: SoundName, channel?: Channel): void {
  closeBox(play);
  // Flips between frames 0 and 1 only: 1 - 0 = 1 and 1 - 1 = 0. The frame is also the state that
  // isInSight reads, so the third cabin counts as open at 1.
  thing.animation = 1 - thing.animation;
  play.sound.playIfSilent(sound, { channel });
}

/** The binoculars lie on the floor of the third cabin. */
const isInSight = (play: Chapter6): boolean =>
  play.BINOCOLOPRESO === 0 && play.things.CHANGINGROOM3.first?.animation === 1;

/** He leaves them alone until he has something to search for. */
const doors = (name: Line, remark: (play: Chapter6) => void, things: readonly ThingName[]) =>
  things.map(
    (on): Hotspot<Chapter6> => ({
      on,
      name,
      act(play, thing) {
        // Before the search the frame stays as it is, so the third cabin cannot be opened here too
        // early and give the binoculars away.
        if (!play.isSearching) remark(play);
        // Whoever takes at once what he sees there still hears the door.
        else toggle(play, thing, '0PORTETOILET.mp3', 'hits');
        // Asked after the toggle, so it sees the new frame: opening the third cabin gives 1 and
        // the sound plays, closing it gives 0 and it does not. Once the binoculars are taken, it
        // stays silent either way.
        if (on === 'CHANGINGROOM3' && isInSight(play)) play.sound.play('0GLISSANDO.mp3');
      },
    }),
  );

/**
 * The line is chosen by a function because the random source belongs to the play, which is not at
 * hand when this constant is built.
 */
const wonderAtCabins = examine<Chapter6>(
  ({ game }) => game.random.pick([LINES.cabin1, LINES.cabin2, LINES.cabin3]),
  { pose: 'looksUp' },
);

function takeBinoculars(play: Chapter6): void {
  // This ends isInSight whatever the door does, so opening the cabin again neither shows the
  // binoculars nor plays their sound.
  play.BINOCOLOPRESO = 1;
  takeItem(play, 'ITEMBINOCOLO');
  strikePose(play, 'bends');
  play.things.CHANGINGROOM3.set({ animation: 0 });
}

/**
 * Unlike the cabin doors, an umbrella moves whether or not he is searching.
 */
const umbrella = (on: ThingName): Hotspot<Chapter6> => ({
  on,
  name: LINES.nameUmbrella,
  act: (play, thing) => toggle(play, thing, '0OMBRELLONE.mp3'),
});

// Showers

const SHOWER_TIME = 5;

function takeShower(play: Chapter6): void {
  // The running water is its own lock: while it exists he just looks up, so a second press creates
  // no second stream and starts no second timer.
  if (play.things.DOCCETTE.exists) {
    strikePose(play, 'looksUp');
    return;
  }
  strikePose(play, 'acts');
  // It runs down before him.
  play.things.DOCCETTE.create({ x: 1080, y: 320, z: 6 });
  play.sound.playIfSilent('0SHOWER.mp3');
  // Frees the shower again. Without this the test above would hold on, and he would do no more
  // than look up.
  after(play, SHOWER_TIME, () => play.things.DOCCETTE.delete());
  say(play, LINES.shower);
}

// The tower

function lookAtTower(play: Chapter6): void {
  // The cases exclude each other in this order: the rake may be taken and still hangs there; he
  // searches, has no leave and is in the air; or anything else. With leave and the rake already
  // taken, both tests fail and he just looks up.
  const { isSearching, mayTakeRake } = play;
  if (mayTakeRake && play.RASTRELLOPRESO === 0) takeRake(play);
  else if (isSearching && !mayTakeRake && !play.avatar.body.onFloor) {
    // Nobody jumps at the tower unseen.
    play.sound.playIfSilent('0FISCHIETTO.mp3');
    callOut(play, 'lifeguard', LINES.towerWhistle);
  } else {
    strikePose(play, 'looksUp');
    // Whoever has leave at this point already has the rake, since the first case caught the rest.
    // That is why the line about the rake not being his is offered only without leave.
    const line = isSearching && !mayTakeRake ? LINES.towerEmpty : LINES.towerFlag;
    // The rake hangs there for all to see.
    say(play, mayTakeRake ? line : inTurn(play, line, LINES.rakeNotMine));
  }
}

function takeRake(play: Chapter6): void {
  // The flag is also the frame of the rake in the room's list, so the tower shows at once that it
  // is gone.
  play.RASTRELLOPRESO = 1;
  takeItem(play, 'ITEMRASTRELLO');
  // The entry for progress 10 restores this flag and the rake itself, and sets him down at this
  // tower.
  checkpoint(play, 10);
}

// Gates

/** The turnstile takes his coins and says no more. */
function askForCoins(play: Chapter6): Line | undefined {
  // Paying happens once. Without this test the turnstile would also take the ITEMSOLDI he gets for
  // the pearl, and he would have none for a snack.
  if (play.hasPaidTurnstile) return undefined;
  if (!carries(play, 'ITEMSOLDI')) return LINES.boardwalk;
  // This gate does more than answer: it takes the coins as it opens, so it may be asked only when
  // he really wants to pass.
  play.hasPaidTurnstile = true;
  loseItem(play, 'ITEMSOLDI');
  play.sound.play('0SOLDI.mp3', { channel: 'hands' });
  think(play, LINES.turnstile);
  return undefined;
}

function putOffSwim(play: Chapter6): Line | undefined {
  if (play.isSearchOver) return undefined;
  // Asked before isSearching, so with the sunscreen in his bag he thinks of the girl whether or
  // not the search still counts as running.
  if (carries(play, 'ITEMCREMA')) return LINES.seaGirlFirst;
  return play.isSearching ? LINES.seaNoSunscreen : LINES.seaLater;
}

function listenToReeds(play: Chapter6): Line | undefined {
  const knowsReef = play.SAIDEGLISCOGLI === 1;
  // Both are needed. Knowing of the reef without the gun leads to reedsUnarmed; the gun without
  // that knowledge gets the same lines about the reeds as having neither.
  if (knowsReef && play.WATERGUNPRESO === 1) return undefined;
  play.sound.playIfSilent('0CANNETTE.mp3');
  if (knowsReef) return LINES.reedsUnarmed;
  return play.isDay ? LINES.reeds : LINES.reedsAtSunset;
}

/** So near, px, he cannot overlook anybody. */
const IN_VIEW = 500;

const isDusk = (play: Chapter6): boolean => play.isDusk;
/**
 * Gives 1 whenever isDay is false, whether or not isDusk holds. What has to wait for dusk uses
 * isDusk instead.
 */
const onceDark = (play: Chapter6) => ({ animation: play.isDay ? 0 : 1 });

/** Nobody can use them: they fill the sand between what one can. */
const FURTHER_UP = (
  [
    ['OMBRELLONICHIUSI', 2380, 328],
    ['TELIMARE', 2610, 498],
    ['GABBIANO', 2960, 376],
    ['BARCAROVESCIATA', 3080, 444],
    ['GABBIANO', 4210, 372],
    ['BARCAROVESCIATA', 4400, 446],
    ['OMBRELLONICHIUSI', 4700, 326],
    ['TELIMARE', 4900, 496],
    ['OMBRELLONICHIUSI', 7440, 324],
  ] as const
).map(([name, x, y]) => at<Chapter6>(name, x, y, { starts: inDistance }));

/**
 * Each door names a room by its key in the scene and the x where he arrives there. The binoculars
 * at 5710 lie close to the third cabin at 5610, so their hotspot is marked `first`, lest the door
 * answer in their place.
 */
export const BEACH: Room<Chapter6> = {
  things: [
    ...sky(),
    ...FAR_TOWN,
    at('PPPALMA', 1260, 0, { layer: 'PP' }),
    at('PPPALMA', 10420, 0, { layer: 'PP', mirrored: true }),
    ...SAILS,
    ...row('OMBRELLONE', 10, { y: 400, every: 700, layer: 'SF', z: 3 }),
    ...ground(0),
    ...FURTHER_UP,
    at('PASSERELLA', 100, 330, { z: 1 }),
    at('RESTROOM1', 355, 250, { z: 1 }),
    at('RESTROOM2', 565, 250, { z: 1 }),
    at('RESTROOM3', 775, 250, { z: 1 }),
    at('SHOWERS', 1000, 250, { z: 1, starts: onceDark }),
    at('OMBRELLONE2', 1370, 230, { z: 1 }),
    at('BAGNANTE1', 1590, 540, { z: 2 }),
    at('OMBRELLONE3', 1850, 230, { z: 1 }),
    at('BAGNANTE3', 2070, 430, { z: 2 }),
    at('PALLONE', 3210, 530, { z: 2 }),
    at('BAGNANTE4', 3400, 400, { z: 2 }),
    at('PONTEGGIO', 3760, 440, { z: 1 }),
    at('BARCHETTA2', 3960, 240, { z: 1, when: isDusk }),
    at('MARINAIO', 4250, 310, { z: 2, when: isDusk }),
    at('CHANGINGROOM1', 5190, 250, { z: 1 }),
    at('CHANGINGROOM2', 5400, 250, { z: 1 }),
    at('CHANGINGROOM3', 5610, 250, { z: 1 }),
    at('BINOCOLO', 5710, 550, { z: 2, when: isInSight }),
    at('CHANGINGROOM4', 5820, 250, { z: 1 }),
    at('RAGAZZA', 6100, 540, { z: 2 }),
    at('COCONUTTREE', 6340, 150, { z: 1, starts: onceDark }),
    at('TORRETTACONTR', 6780, 130, { z: 1, starts: litAtDusk }),
    at('RASTRELLO', 6880, 380, { z: 2, look: (play) => ({ animation: play.RASTRELLOPRESO }) }),
    at('CASTELLO', 7100, 450, { z: 2, starts: onceDark }),
    at('CANNETTE', 7640, 230, { z: 2 }),
    ...SAND_PLACES,
  ],
  hotspots: [
    ...SAND,
    ...PEOPLE,
    door('PASSERELLA', LINES.nameBoardwalk, ['LUNGOMARE', 190], {
      within: 100,
      sound: '0STEPS.mp3',
      shut: askForCoins,
    }),
    ...doors(LINES.nameRestroom, examine(LINES.restroomLatch), ['RESTROOM1', 'RESTROOM2', 'RESTROOM3']),
    ...doors(LINES.nameCabin, wonderAtCabins, [
      'CHANGINGROOM1',
      'CHANGINGROOM2',
      'CHANGINGROOM3',
      'CHANGINGROOM4',
    ]),
    {
      on: 'SHOWERS',
      within: 150,
      // One place, two uses: name and act must ask the same question, or the label would promise
      // something other than what happens.
      name: (play): Line => (play.isDay ? LINES.nameShowers : LINES.nameLifeguard),
      act: (play) => (play.isDay ? takeShower(play) : askForKid(play)),
    },
    umbrella('OMBRELLONE2'),
    umbrella('OMBRELLONE3'),
    { on: 'PALLONE', name: LINES.nameBall, act: examine(LINES.ball) },
    door('PONTEGGIO', LINES.nameGangway, ['MAREBASSO', 300], {
      within: 100,
      sound: '0ENTERWATER.mp3',
      shut: putOffSwim,
    }),
    { on: 'BINOCOLO', within: 150, first: true, name: LINES.nameBinoculars, act: takeBinoculars },
    { on: 'TORRETTACONTR', within: 150, anyHeight: true, name: LINES.nameTower, act: lookAtTower },
    door('CANNETTE', LINES.nameReef, ['SCOGLI', 190], {
      // As far as the end of the beach behind them.
      within: 160,
      sound: '0STEPS.mp3',
      shut: listenToReeds,
    }),
  ],
  // What was raked lasts for one visit; anything that must outlive it belongs in a flag.
  leave: (play) => play.raked.clear(),
  enter(play) {
    // The lower stage comes first, so when both conditions hold the last call is for the furthest
    // one.
    if (!play.isDay) checkpoint(play, 30);
    if (play.isDusk) checkpoint(play, 60);
    // Until all is done, the sun does not move.
    if (!play.isDay || !play.hasPaidTurnstile) return;
    // Names the first errand still open, in the order shell, sailor, snack. With the shell taken
    // and SODELTESORO at 0 it is the sailor. The snack has no test of its own: it is what remains.
    if (play.OSTRICAPRESA === 0) think(play, LINES.shellFirst);
    else think(play, play.SODELTESORO === 0 ? LINES.sailorFirst : LINES.snackFirst);
  },
  arrive: skyRules,
  rules(play) {
    shoreRules(play);
    // While no sailor stands here the list is empty and `some` gives false. The limit itself is
    // outside: 499 px counts, 500 does not.
    const seesSailor = play.things.MARINAIO.some((sailor) => awayFrom(play, sailor) < IN_VIEW);
    // Whoever has spoken with him needs no word that he is there.
    if (hasSaid(play, LINES.mapFound)) forget(play, LINES.sailorHere);
    else if (seesSailor) thinkOnce(play, LINES.sailorHere);
  },
};
