import type { SoundName } from '../../content/sounds.ts';
import type { ThingName } from '../../content/things.ts';
import { VIEW } from '../../engine/geometry.ts';
import { DESKTOP } from '../../engine/input.ts';
import { LEFT, type Play, RIGHT } from '../play.ts';
import { canWalk, endPose, isInWater } from './poses.ts';

/** Fingers count from here down; above is room for looking and for the text boxes. */
const TOUCH_TOP = 360;

interface Control {
  button: ThingName;
  x: number;
  width: number;
  keys: readonly string[];
}

/** So far thumbs slip off the innermost buttons, towards the middle, and are still obeyed. */
const SLIP = 100;

const ACT: Control = { button: 'PULSANTEAZIONE', x: 1080, width: 200, keys: [] };
const WALK_LEFT: Control = { button: 'PULSANTESX', x: 0, width: 200, keys: ['a', 'Left'] };
const WALK_RIGHT: Control = { button: 'PULSANTEDX', x: 200, width: 200 + SLIP, keys: ['d', 'Right'] };
const JUMP: Control = { button: 'PULSANTESALTA', x: 930, width: 150, keys: ['Space'] };
const RUN: Control = { button: 'PULSANTECORRI', x: 730 - SLIP, width: 200 + SLIP, keys: ['s'] };
const CONTROLS = [ACT, WALK_LEFT, WALK_RIGHT, JUMP, RUN];

const WALK_SPEED = 280;
const RUN_SPEED = 700;
/** A jump without run carries him further than his walk. */
const JUMP_SPEED_ALONG = 480;
/** Seconds after the press in which an arrow still turns the blow: two thumbs never come down at once. */
const LATE_TURN = 0.06;
/** Seconds in the air until a stroke lifts him no more, at the surface too. */
const STROKE = 0.8;

function isDown(play: Play, { x, width, keys }: Control): boolean {
  const { input } = play.game;
  if (play.MODOINPUT === DESKTOP) return keys.some((key) => input.isHeld(key));
  return input.touches({ x, y: TOUCH_TOP, width, height: VIEW.height - TOUCH_TOP });
}

/** A control works whenever nothing has taken it from the player. It does not matter whether its button is drawn. */
const isHeld = (play: Play, control: Control): boolean => play.hasControl && isDown(play, control);

/** Holds in the step in which the finger or key comes down. */
const isPressed = (play: Play, control: Control): boolean =>
  isDown(play, control) && !play.heldBefore.has(control.button);

function rememberHeld(play: Play): void {
  play.heldBefore.clear();
  for (const control of CONTROLS) if (isDown(play, control)) play.heldBefore.add(control.button);
}

/** Whoever taps the sign "FIGHT!" means it. Its end lies on the right arrow, where a thumb only walks. */
function tapsFightSign({ things, game, MODOINPUT }: Play): boolean {
  const sign = things.BARRAFIGHTMODE.first;
  if (!sign?.visible) return false;
  const { x, y, width, height } = sign.hitBox;
  const from = MODOINPUT === DESKTOP ? x : WALK_RIGHT.x + WALK_RIGHT.width - SLIP;
  return game.input.press({ x: from, y, width: x + width - from, height });
}

function readActionPress(play: Play): void {
  const isDesktop = play.MODOINPUT === DESKTOP;
  const isPressedNow = isDesktop ? play.game.input.isReleased('right mouse button') : isPressed(play, ACT);
  const mayAct = play.hasControl || play.canReadOn;
  if ((isPressedNow && mayAct) || tapsFightSign(play)) play.PREMUTOAZIONE = 1;
}

function walk(play: Play): void {
  const { body } = play.avatar;
  for (const [control, facing, key] of [
    [WALK_LEFT, LEFT, 'left'],
    [WALK_RIGHT, RIGHT, 'right'],
  ] as const) {
    if (!isHeld(play, control) || !canWalk(play, isPressed(play, control))) continue;
    // Whoever goes somewhere from a talk may leave at once.
    if (play.lastHeard) play.staysUntil = 0;
    play.stance = undefined;
    play.lastHeard = undefined;
    play.handles = undefined;
    play.hasJustCome = false;
    // Who steps back while he swings still looks where he strikes, and turns afterwards.
    if (play.COLPISCI === 0 || play.timers.read('pose') < LATE_TURN) play.DIREZIONE = facing;
    else play.turnsTo = facing;
    body.press(key);
  }
}

/** Who keeps the button down under water swims on: the next stroke comes when the last one lifts him no more. */
const swimsOn = (play: Play): boolean =>
  isInWater(play) && isHeld(play, JUMP) && play.avatar.body.airTime > STROKE;

function jump(play: Play): void {
  const wantsTo = isPressed(play, JUMP) || swimsOn(play);
  if (wantsTo && play.canJump) play.avatar.body.press('jump');
}

function chooseSpeed(play: Play): void {
  const { body } = play.avatar;
  play.CORRI = isHeld(play, RUN) ? 1 : 0;
  if (play.CORRI === 1) body.maxSpeed = RUN_SPEED;
  else body.maxSpeed = body.isJumping ? JUMP_SPEED_ALONG : WALK_SPEED;
}

const jumpSound = (play: Play): SoundName => (play.avatar.body.hasStroked ? play.strokeSound : '0JUMP.mp3');

/** Turns what the player presses into what Tolvan does in the next step. */
export function controlRules(play: Play): void {
  const { avatar } = play;
  if (avatar.body.hasJumped) {
    play.sound.playIfSilent(jumpSound(play));
    // A blow goes on in the air.
    if (play.COLPISCI === 0) endPose(play);
  }
  readActionPress(play);
  walk(play);
  jump(play);
  chooseSpeed(play);
  rememberHeld(play);
  avatar.mirrored = play.DIREZIONE === LEFT;
}
