import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { Line } from '../../content/line.ts';
import { setFight } from '../../framework/foes/swing.ts';
import { carries, takeItem } from '../../framework/interface/item-bar.ts';
import { hasSaid, inTurn, say } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { travel } from '../../framework/rooms/travel.ts';
import { LOCKED_SOUND, withPose } from '../../framework/story/answers.ts';
import { converse } from '../../framework/story/conversation.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import { after } from '../../framework/story/moments.ts';
import type { Chapter3 } from './memory.ts';
import { OWL_ANGRY_FROM, Owl } from './owl.ts';

/** What the panel's lights say. */
const TRAVELS = 1;
const ARRIVED = 4;

const PANEL_REACH = 140;
const isOpen = (play: Chapter3): boolean => play.things.PORTAASCENS.first?.animation === 1;

function pressPanel(play: Chapter3): void {
  if (play.SCEGLIPIANO === 0) goDown(play);
  else if (play.SCEGLIPIANO !== ARRIVED) say(play, LINES.panelBusy);
  else if (play.DIALOWL === 1) talkToOwl(play);
  else if (isOpen(play)) say(play, play.HEROPRESA === 1 ? LINES.panelDone : LINES.owlAsleep);
  else openDoor(play);
}

function goDown(play: Chapter3): void {
  play.SCEGLIPIANO = TRAVELS;
  play.DISCESA = 1;
  strikePose(play, 'acts');
  play.sound.play('0FIREBELL.mp3', 5);
  say(play, LINES.descent);
  after(play, 3, () => owlBurstsIn(play));
}

function owlBurstsIn(play: Chapter3): void {
  play.FLYERCREATO = 1;
  play.things.PDPGHOST.create({ layer: 'GUI', z: 25 });
  play.foes = [new Owl(play)];
}

function openDoor(play: Chapter3): void {
  play.things.PORTAASCENS.set({ animation: 1 });
  play.sound.play('0ELEVATOR.mp3', 2);
  const hasBeenOut = hasSaid(play, LINES.doorsOpen) || play.PLANTMORTO === 1;
  say(play, hasBeenOut ? LINES.doorShutAgain : LINES.doorsOpen);
}

function talkToOwl(play: Chapter3): void {
  converse(
    play,
    [
      ['owl', LINES.owlMoan],
      ['tolvan', LINES.owlPromise],
    ],
    { end: () => (play.DIALOWL = 0) },
  );
}

function pressDoor(play: Chapter3): void {
  if (isOpen(play)) {
    travel(play, 'PISCINE', 'PORTATORNAASC', { sound: '0ELEVATOR.mp3', channel: 2 });
    return;
  }
  const lines: Record<number, Line> = { 0: LINES.liftClosed, [TRAVELS]: LINES.liftTravelling };
  play.sound.play(LOCKED_SOUND, 8);
  say(play, lines[play.SCEGLIPIANO] ?? LINES.liftArrived);
}

function pressHatch(play: Chapter3): void {
  const { skylightShut, noHiding, hatchSprung, hatchTooHigh } = LINES;
  const canAtHisFeet = [LINES.emptyCan, LINES.noGreasyCan].map((line) => [line, withPose('bends')] as const);
  if (play.PRENDIOLIO === 1) takeOilCan(play);
  else if (play.FLYERCREATO === 0) say(play, LINES.hatchHalfOpen);
  else if (play.OLIOPRESO === 1) say(play, inTurn(play, LINES.greasyHands, skylightShut, noHiding));
  else if (play.HEROPRESA === 1) say(play, inTurn(play, skylightShut, noHiding, ...canAtHisFeet));
  else say(play, inTurn(play, hatchSprung, hatchTooHigh, ...canAtHisFeet));
}

function takeOilCan(play: Chapter3): void {
  play.PRENDIOLIO = 0;
  play.OLIOPRESO = 1;
  strikePose(play, 'bends');
  takeItem(play, 'ITEMOIL');
  say(play, LINES.canTaken);
}

/** Its outline pulses over the crowbar until he takes it up. */
function pointAtCrowbar(play: Chapter3): void {
  const { PDPGHOST, ITEMPDPORCO } = play.things;
  const icon = ITEMPDPORCO.first;
  if (play.selected === 'ITEMPDPORCO' || play.FLYERMORTO === 1 || !icon) PDPGHOST.delete();
  else PDPGHOST.set({ x: icon.x, y: icon.y });
}

export const LIFT: Room<Chapter3> = {
  things: [
    at('FONDOASCENSORE', -190, 0, { look: (play) => ({ animation: play.DISCESA }) }),
    at('LUCICAP3', 500, 100, { z: 1 }),
    at('BOTOLA', 290, 105, {
      z: 1,
      look: (play) => ({ animation: play.HEROPRESA === 1 ? 2 : play.FLYERCREATO }),
    }),
    at('SCEGLIPIANO', 570, 350, { z: 1, look: (play) => ({ animation: play.SCEGLIPIANO }) }),
    at('PORTAASCENS', 790, 250, { z: 1 }),
    at('OLIATORE', 350, 560, { z: 2, when: (play) => play.FLYERCREATO === 1 && play.OLIOPRESO === 0 }),
    at('FLYER', 510, 470, {
      z: 3,
      starts: (play) => play.FLYERMORTO === 1 && play.HEROPRESA === 0 && { animation: 5 },
    }),
  ],
  hotspots: [
    {
      on: 'BOTOLA',
      name: (play) => (play.PRENDIOLIO === 1 ? LINES.nameOilCup : LINES.nameHatch),
      act: pressHatch,
      use: { ITEMPDPORCO: pressHatch },
    },
    {
      on: 'SCEGLIPIANO',
      name: (play) => (play.DIALOWL === 1 ? LINES.nameOwl : LINES.namePanel),
      act: pressPanel,
      use: { ITEMTESSERAROSSA: pressPanel },
    },
    { on: 'PORTAASCENS', name: LINES.nameLiftDoor, isWay: true, act: pressDoor },
  ],
  rules(play) {
    setFight(play, { helps: play.ENEMYHIT >= OWL_ANGRY_FROM && play.FLYERMORTO === 0 });
    play.shake = play.DISCESA * 2;
    if (play.things.PDPGHOST.exists) pointAtCrowbar(play);
    const isNear = Math.abs(play.avatar.middle[0] - 620) < PANEL_REACH;
    if (play.DIALOWL === 1 && play.SCEGLIPIANO === ARRIVED && isNear && play.isFree) talkToOwl(play);
  },
};

export const needsOilCan = (play: Chapter3): boolean =>
  play.OLIOPRESO === 0 && !carries(play, 'ITEMOIL') && !carries(play, 'ITEMOILFULL');
