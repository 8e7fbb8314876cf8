/*
 * Runs the lift from the first press of the panel to the open door. The press starts the descent
 * and, once the text can be read, brings the owl. The beaten owl sets DIALOWL and, a second later,
 * stops the lift and puts the panel at ARRIVED. Only then can the talk start, and only after the
 * talk does a press open the door. The things draw their looks from the same fields.
 */
import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { Line } from '../../content/line.ts';
import { takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, say, secondsToRead, think, thinkOnce } from '../../framework/interface/text-boxes.ts';
import { awayFrom } from '../../framework/rooms/room-facts.ts';
import { door, examine, type Lines, LOCKED_SOUND } from '../../framework/story/answers.ts';
import { converse } from '../../framework/story/conversation.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import { turnTo } from '../../framework/story/hands.ts';
import { after } from '../../framework/story/moments.ts';
import { type Chapter3, hasOilCan, hasWrench, owlIsBeaten, plantLives } from './memory.ts';
import { OWL_ANGRY_FROM, Owl } from './owl.ts';

/** What the panel's lights say. */
const TRAVELS = 1;
const ARRIVED = 4;

const PANEL_REACH = 140;
const isOpen = (play: Chapter3): boolean => play.PORTAASCENS === 1;

/** It lies below the panel. Once that has done its job, he has eyes for the owl. */
const speaksOfOwl = (play: Chapter3): boolean => play.DIALOWL === 1 || (isOpen(play) && !hasWrench(play));

/**
 * The order of the cases is the order of the story. With the panel at 4 and DIALOWL at 1 a press
 * starts the talk; once that has ended, the next press opens the door.
 */
function pressPanel(play: Chapter3): void {
  if (play.SCEGLIPIANO === 0) goDown(play);
  else if (play.SCEGLIPIANO !== ARRIVED) say(play, LINES.panelBusy);
  else if (play.DIALOWL === 1) talkToOwl(play);
  else if (isOpen(play)) say(play, hasWrench(play) ? LINES.panelDone : LINES.owlAsleep);
  else openDoor(play);
}

function goDown(play: Chapter3): void {
  play.SCEGLIPIANO = TRAVELS;
  play.DISCESA = 1;
  play.sound.play('0FIREBELL.mp3');
  say(play, LINES.descent);
  // The owl waits until the text can be read. Its constructor creates the FLYER figure, so none is
  // needed in the room before.
  after(play, secondsToRead(play, LINES.descent), () => {
    play.FLYERCREATO = 1;
    play.foes = [new Owl(play)];
  });
}

function openDoor(play: Chapter3): void {
  play.PORTAASCENS = 1;
  play.sound.play('0ELEVATOR.mp3');
  // Asked before anything is said, or the first opening would count as a repeat. A dead plant also
  // proves that he has been out, as after the checkpoint at 35.
  const hasBeenOut = hasSaid(play, LINES.doorsOpen) || !plantLives(play);
  say(play, hasBeenOut ? LINES.doorShutAgain : LINES.doorsOpen);
}

function talkToOwl(play: Chapter3): void {
  for (const owl of play.things.FLYER) turnTo(play, owl);
  converse(
    play,
    [
      ['owl', LINES.owlMoan],
      ['tolvan', LINES.owlPromise],
    ],
    { end: () => (play.DIALOWL = 0) },
  );
}

/**
 * An open door gives no line and no rattle. A shut one rattles, and its line depends on the panel:
 * arrived, travelling or not yet started.
 */
function rattleDoor(play: Chapter3): Line | undefined {
  if (isOpen(play)) return undefined;
  play.sound.play(LOCKED_SOUND, { channel: 'background' });
  if (play.SCEGLIPIANO === ARRIVED) return LINES.liftArrived;
  return play.SCEGLIPIANO === TRAVELS ? LINES.liftTravelling : LINES.liftClosed;
}

function aboutHatch(play: Chapter3): Lines<Chapter3> {
  const { skylightShut, noHiding, hatchSprung, hatchTooHigh } = LINES;
  if (play.FLYERCREATO === 0) return LINES.hatchHalfOpen;
  // That it is shut he has thought as he came in.
  if (hasWrench(play)) return [noHiding, skylightShut];
  return [hatchSprung, hatchTooHigh];
}

const lookAtOilCan = examine([LINES.emptyCan, LINES.noGreasyCan]);

/**
 * PRENDIOLIO back at 0 makes the hatch answer again, and OLIOPRESO at 1 keeps the can out of the
 * room.
 */
function takeOilCan(play: Chapter3): void {
  play.PRENDIOLIO = 0;
  play.OLIOPRESO = 1;
  takeItem(play, 'ITEMOIL');
  say(play, LINES.canTaken);
  think(play, LINES.greasyHands);
}

/** An outline pulses over the crowbar until he takes it up. */
const needsCrowbar = (play: Chapter3): boolean =>
  play.FLYERCREATO === 1 && !owlIsBeaten(play) && play.selected !== 'ITEMPDPORCO';

export const LIFT: Room<Chapter3> = {
  things: [
    at('FONDOASCENSORE', -190, 0, { look: (play) => ({ animation: play.DISCESA }) }),
    at('LUCICAP3', 500, 100, { z: 1 }),
    at('BOTOLA', 290, 105, {
      z: 1,
      // 0 is half open, 1 sprung by the owl, 2 shut again once he has the wrench.
      look: (play) => ({ animation: hasWrench(play) ? 2 : play.FLYERCREATO }),
    }),
    at('SCEGLIPIANO', 570, 350, { z: 1, look: (play) => ({ animation: play.SCEGLIPIANO }) }),
    at('PORTAASCENS', 790, 250, { z: 1, look: (play) => ({ animation: play.PORTAASCENS }) }),
    at('OLIATORE', 200, 560, { z: 2, when: (play) => play.FLYERCREATO === 1 && !hasOilCan(play) }),
    at('FLYER', 510, 470, {
      z: 3,
      // For a return to the room after the fight: 5 is the look with which the owl lies on the
      // floor. With the wrench in hand it is no longer placed.
      starts: (play) => owlIsBeaten(play) && !hasWrench(play) && { animation: 5 },
    }),
    at('PDPGHOST', 0, 0, {
      layer: 'GUI',
      z: 25,
      when: needsCrowbar,
      look: ({ things }) => ({ x: things.ITEMPDPORCO.first?.x, y: things.ITEMPDPORCO.first?.y }),
    }),
  ],
  hotspots: [
    {
      on: 'BOTOLA',
      // As long as he is after the can, nothing else up or down here matters.
      when: (play) => play.PRENDIOLIO === 0,
      name: LINES.nameHatch,
      act: examine(aboutHatch),
      use: { ITEMPDPORCO: examine(LINES.hatchTooHigh) },
    },
    {
      on: 'OLIATORE',
      within: 160,
      name: LINES.nameOilCup,
      act: (play) => (play.PRENDIOLIO === 1 ? takeOilCan(play) : lookAtOilCan(play)),
    },
    {
      on: 'SCEGLIPIANO',
      name: (play) => (speaksOfOwl(play) ? LINES.nameOwl : LINES.namePanel),
      act: pressPanel,
      use: { ITEMTESSERAROSSA: pressPanel },
    },
    door('PORTAASCENS', LINES.nameLiftDoor, ['PISCINE', 'PORTATORNAASC'], {
      // It stands open already.
      sound: undefined,
      shut: rattleDoor,
    }),
  ],
  // Help is offered from the third blow to the fifth; the sixth beats the owl.
  fight: (play) => ({ helps: play.ENEMYHIT >= OWL_ANGRY_FROM && !owlIsBeaten(play) }),
  rules(play) {
    play.shake = play.DISCESA * 2;
    // Near means less than 140 px from 620, the spot below the panel where the owl comes to rest.
    const isNear = awayFrom(play, 620) < PANEL_REACH;
    if (play.DIALOWL === 1 && play.SCEGLIPIANO === ARRIVED && isNear && play.isFree) talkToOwl(play);
  },
  enter(play) {
    if (hasWrench(play)) thinkOnce(play, LINES.skylightShut);
  },
  leave(play) {
    // The door is shut at each return, so he must press the panel again to get out.
    play.PORTAASCENS = 0;
    play.things.PDPGHOST.delete();
  },
};
