import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { approach } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { inTurn, isSpeaking, talk } from '../../framework/interface/text-boxes.ts';
import { LEFT, RIGHT } from '../../framework/play.ts';
import { catchPlayer } from '../../framework/player/energy.ts';
import { endPose, strikePose } from '../../framework/player/poses.ts';
import { callOut, DOOR_SOUND } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { converse } from '../../framework/story/conversation.ts';
import type { SpokenLine } from '../../framework/story/facts.ts';
import { after } from '../../framework/story/moments.ts';
import { type Chapter2, hasGreetedGuard } from './memory.ts';

/** Looks of the guard. */
const STANDS = 0;
const WALKS = 1;
const AIMS = 2;

const THEME = '0GUARDDIAL.mp3';
const WALK_SPEED = 280 * STEP;
const LEAVE_SPEED = 450 * STEP;
/** From here on he fades into a door, px. */
const DOORWAY = 60;
/** Whoever has shown him papers stands here, beside him and at the emergency exit. */
const BEFORE_EXIT = 2385;
/** So far beside him Tolvan does not hide him. */
const ASIDE = 85;
/** Between his shout and the first answer. */
const SHOCK = 1.8;

/** A talk with the guard has its own music. */
function converseWithGuard(
  play: Chapter2,
  lines: readonly SpokenLine[],
  end?: () => void,
  pause?: number,
): void {
  play.sound.playIfSilent(THEME, { loop: true });
  play.sound.pause('music');
  converse(play, lines, {
    pause,
    end: () => {
      play.sound.stop(THEME);
      play.sound.pause('music', false);
      end?.();
    },
  });
}

function aim(play: Chapter2, guard: Thing): void {
  if (guard.animation !== AIMS) play.sound.play('0GUNLOAD.mp3');
  guard.animation = AIMS;
}

/** He has nothing more to say. Between his doors there is just room enough not to hide him. */
function callGuard(play: Chapter2, guard: Thing): void {
  const line = inTurn(play, LINES.callGuard, LINES.guardSilent);
  callOut(play, line === LINES.callGuard ? 'tolvan' : 'guard', line);
  play.answerIsDue = true;
  const [player] = play.avatar.middle;
  const [x] = guard.middle;
  play.stance = { partner: guard, place: Math.abs(player - x) < ASIDE ? x - ASIDE : player };
}

export function talkToGuard(play: Chapter2, guard: Thing): void {
  if (hasGreetedGuard(play)) {
    callGuard(play, guard);
    return;
  }
  const counts = () => play.DIALG++;
  converseWithGuard(play, [
    ['tolvan', LINES.greetGuard1, counts],
    ['guard', LINES.greetGuard2, counts],
    ['tolvan', LINES.greetGuard3, counts],
    ['guard', LINES.greetGuard4, counts],
  ]);
}

/** Whoever does not greet the guard has the hospital door shut in his face, three times. */
export function refuseAtHospitalDoor(play: Chapter2): void {
  const warnings = [LINES.guardSlamClown, LINES.guardGetUp, LINES.guardLastWarning];
  const warning = warnings[play.TPORTA++];
  if (play.TPORTA === 1) play.sound.play('266682__fembrow__door-close.mp3');
  if (warning) talk(play, 'guard', warning);
  else {
    aim(play, play.things.GUARDIA.first!);
    play.DIREZIONE = RIGHT;
    catchPlayer(play);
  }
}

/** His first line is a shout: before Tolvan can answer, his hands go up. */
function shoutAndAsk(play: Chapter2, lines: readonly SpokenLine[], end?: () => void): void {
  after(play, SHOCK, () => strikePose(play, 'handsUp'));
  const lowersHands = () => {
    endPose(play);
    end?.();
  };
  converseWithGuard(play, lines, lowersHands, SHOCK);
}

/** The guard has seen him reach for the extinguisher. */
export function guardExtinguisherWarning(play: Chapter2): void {
  play.sound.playIfSilent('0GUNLOAD.mp3');
  shoutAndAsk(
    play,
    [
      ['guard', LINES.guardExtinguisher],
      ['tolvan', LINES.questioning1, () => (play.INDAGATO = 1)],
      ['guard', LINES.questioning2],
      ['tolvan', LINES.questioning3],
      ['guard', LINES.questioning4],
      ['tolvan', LINES.questioning5],
      ['guard', LINES.questioning6],
    ],
    () => {
      play.INDAGATO = 2;
      play.MISSIONPRENDIEST = 1;
      checkpoint(play, 25);
    },
  );
}

/** Papers may leave the building only with a word from the doctor. He explains them before the exit. */
export function checkFolders(play: Chapter2): void {
  play.DIALRUDO = 1;
  play.stance = { partner: play.things.GUARDIA.first!, place: BEFORE_EXIT };
  shoutAndAsk(play, [
    ['guard', LINES.guardPapers],
    ['guard', LINES.folders1],
    ['tolvan', LINES.folders2],
    ['guard', LINES.folders3, () => (play.DIALRUDO = 2)],
    ['tolvan', LINES.folders4],
  ]);
}

/** He comes out of a door, which is to the left of his post, and looks back at it. */
export function walkToPost(guard: Thing, post: number): void {
  guard.set({ x: approach(guard.x, post, LEAVE_SPEED), opacity: approach(guard.opacity, 255, 20) });
  const isThere = guard.x === post;
  guard.set({ animation: isThere ? STANDS : WALKS, mirrored: isThere });
}

/** He walks to a door, which is to his left, and is gone. */
export function leaveThrough(play: Chapter2, door: ThingName): void {
  const guard = play.things.GUARDIA.first;
  const way = play.things[door].first;
  if (!guard || !way) return;
  const goal = way.middle[0] - guard.width / 2;
  guard.set({ x: approach(guard.x, goal, LEAVE_SPEED), animation: WALKS, mirrored: true });
  if (Math.abs(guard.x - goal) < DOORWAY) guard.opacity -= 20;
  if (guard.opacity > 0) return;
  play.things.GUARDIA.delete();
  play.sound.play(DOOR_SOUND);
}

/** He turns to Tolvan, walks up to him to aim, and leaves through the hospital door. */
export function guardRules(play: Chapter2): void {
  const guard = play.things.GUARDIA.first;
  if (!guard || play.MORTO === 1) return;
  const [player] = play.avatar.middle;
  // He finishes what he has to say.
  if (play.guardPost === 'away' && !isSpeaking(play, 'guard')) leaveThrough(play, 'PORTAOSPEDALE');
  else if (play.INDAGATO === 1) {
    const goal = Math.max(guard.x, player - 240 - 100);
    const isThere = Math.abs(guard.x - goal) < 4;
    guard.set({ x: approach(guard.x, goal, WALK_SPEED), mirrored: false });
    if (isThere) {
      aim(play, guard);
      play.DIREZIONE = LEFT;
    } else guard.animation = WALKS;
  } else {
    guard.mirrored = player < guard.middle[0];
    if (play.DIALRUDO === 1) aim(play, guard);
    else guard.animation = STANDS;
  }
}
