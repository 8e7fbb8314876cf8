/*
 * Runs the laundry room, whose dryer leads him from seeing the coat to wearing it.
 * `ANIMASCIUGATRICE` is both the state of the dryer and the number of its picture, and it moves
 * from running to done in `enter`, then to open and empty in `useDryer` and `putOnCoat`. Dressing
 * is shared: `putOnCoat` creates and deletes the black picture, while the room's rule fades it.
 */
import { CHAPTER1 as LINES } from '../../content/chapter1.ts';
import { VIEW } from '../../engine/geometry.ts';
import { inTurn, say } from '../../framework/interface/text-boxes.ts';
import { RIGHT } from '../../framework/play.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { door, examine, withPose } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import { busyFor } from '../../framework/story/moments.ts';
import type { Chapter1 } from './memory.ts';

/**
 * Both the busy time and the fade divide by or wait for this one value, so the black picture ends
 * with the pose.
 */
const DRESSING = 3;

/** Looks of the dryer. */
const RUNS = 0;
const DONE = 1;
const OPEN = 2;
const EMPTY = 3;

function useDryer(play: Chapter1): void {
  if (play.ANIMASCIUGATRICE === RUNS)
    say(play, inTurn(play, [LINES.coatSeen, withPose('bends')], [LINES.checkOnVuzer, thinkOfVuzer]));
  else if (play.ANIMASCIUGATRICE === DONE) {
    strikePose(play, 'bends');
    play.ANIMASCIUGATRICE = OPEN;
  } else if (play.ANIMASCIUGATRICE === OPEN) putOnCoat(play);
  else say(play, LINES.dryerEmpty);
}

function thinkOfVuzer(play: Chapter1): void {
  // The ladies' room waits for this: until it is 1, `knockAtCubicle` gives only crying and the
  // story stays in phase 1.
  play.ANGELALCES = 1;
  play.sound.playIfSilent('0GLISSANDO.mp3', { channel: 9 });
}

/** The picture goes black while he dresses. */
function putOnCoat(play: Chapter1): void {
  // Set before the wait, so the dryer counts as empty from the first moment of dressing.
  play.ANIMASCIUGATRICE = EMPTY;
  play.DIREZIONE = RIGHT;
  strikePose(play, 'dresses');
  const { NEROX } = play.things;
  NEROX.create({ layer: 'GUI', ...VIEW, z: 5, opacity: 0 });
  busyFor(play, DRESSING, () => {
    NEROX.delete();
    say(play, LINES.coatOn);
  });
}

function dressInTheDark(play: Chapter1): void {
  if (play.change || play.pose !== 'dresses') return;
  const share = play.timers.read('pose') / DRESSING;
  // The coat changes hands at half time, when the picture is fully black. At a share of 0.25 the
  // opacity is 150; from 0.425 to 0.575 it is held at 255, then it falls again.
  if (share >= 0.5) play.INCOGNITO = 1;
  play.things.NEROX.set({ opacity: Math.min(255, 600 * Math.min(share, 1 - share)) });
}

export const LAUNDRY: Room<Chapter1> = {
  things: [
    at('RETROLAV', 0, 0),
    at('BLUDIETRO', 600, 370, { z: 1 }),
    at('PORTASERVIZI5', 75, 250, { z: 1 }),
    at('STENDINO', 310, 330, { z: 2 }),
    at('ASCIUGATRICE2', 610, 300, { z: 2 }),
    at('ASCIUGATRICE', 890, 300, { z: 2, look: (play) => ({ animation: play.ANIMASCIUGATRICE }) }),
    at('OBLO5', 920, 390, { z: 3, when: (play) => play.ANIMASCIUGATRICE === RUNS }),
    at('LAVATRICI', 1180, 330, { z: 2 }),
    at('MONITORADV2', 1600, 250, { z: 1 }),
    at('SFUMATURA3', 0, 100, { z: 6 }),
    at('FRONTWASHING', 900, -10, { layer: 'PP' }),
  ],
  hotspots: [
    door('PORTASERVIZI5', LINES.nameCorridor, ['SERVIZI', 'PORTALAVAGGIO']),
    { on: 'STENDINO', name: LINES.nameClothesline, act: examine(LINES.dryingRack) },
    {
      on: 'ASCIUGATRICE2',
      name: LINES.nameDryer,
      act: examine([LINES.stillDryer, [LINES.brokenDryer, (play) => play.sound.playIfSilent('0RAGS.mp3')]]),
    },
    { on: 'ASCIUGATRICE', name: LINES.nameDryer, act: useDryer },
    { on: 'LAVATRICI', name: LINES.nameWashingMachines, act: examine(LINES.washingMachines) },
    {
      on: 'MONITORADV2',
      name: LINES.nameScreen,
      act: examine(LINES.monitor, { pose: 'acts', sound: '0ZEPHYR.mp3' }),
    },
  ],
  enter(play) {
    checkpoint(play, 75);
    // Only phase 2 stops the dryer, and moving on to 3 makes this happen once. Otherwise a later
    // visit would turn an open or empty dryer back to done.
    if (play.ULTIMAFASE !== 2) return;
    play.ULTIMAFASE = 3;
    play.sound.play('0SPINNINGMACHINE.mp3');
    play.ANIMASCIUGATRICE = DONE;
  },
  rules: dressInTheDark,
};
