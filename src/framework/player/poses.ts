import type { Thing } from '../../engine/thing.ts';
import { LEFT, type Play } from '../play.ts';
import { roomFacts } from '../rooms/room-facts.ts';
import {
  type Clothes,
  type GroundPoses,
  LADDER_POSE,
  type PoseName,
  poseFacts,
  TRAP_POSE,
  WEAR,
} from './pose-table.ts';

/** Ground that his feet cover in one cycle of walking and running, px. */
const WALK_CYCLE = 196;
const RUN_CYCLE = 274;
/** Faster than any step back, px/s. */
const SLIDE = 300;
/** One rung of a ladder, px. */
const RUNG = 50;
/** Vertical speeds, px/s, at which the frames of a jump change. */
const JUMP_FRAMES = [-600, -300, -60, 200, 560];
/** Where he comes to a stand, his knees give way: the next frames of the jump, each for so many seconds. */
const LANDING = { frames: 2, seconds: 0.06 };
/** A look is seen for so long at least, although an arrow was already held as it began. */
const GLANCE = 0.4;
/** He is in the air only after this time, so that no step down shows a jump. */
const AIR_DELAY = 0.1;

export function clothesOf(play: Play): Clothes {
  if (play.INCOGNITO !== 1) return play.ownClothes;
  return play.CLOWN === 2 ? 'clown' : 'coat';
}

const factsOf = (play: Play, name: PoseName) => poseFacts(name, clothesOf(play));

const isCalm = (name: PoseName): boolean => name === 'acts' || name === 'bends' || name === 'looksUp';

/** Shows a pose for its time. The pose started last counts. */
export function strikePose(play: Play, name: PoseName): void {
  // A hit does not break off a swing.
  if (name === 'isHurt' && play.COLPISCI === 1) return;
  // Who jumps or swims has no hands for it.
  if (isCalm(name) && !play.avatar.body.onFloor) return;
  play.pose = name;
  // A weapon strikes only while it is seen to swing.
  play.COLPISCI = 0;
  play.timers.restart('pose');
  play.avatar.startAnimation(numberOf(play, name));
}

export function endPose(play: Play): void {
  play.pose = undefined;
  play.COLPISCI = 0;
  play.struck.clear();
  play.DIREZIONE = play.turnsTo ?? play.DIREZIONE;
  play.turnsTo = undefined;
}

function numberOf(play: Play, name: PoseName): number {
  const facts = factsOf(play, name);
  const clothes = clothesOf(play);
  const disguised = (clothes === 'coat' && facts.coat) || (clothes === 'clown' && facts.clown);
  if (disguised) return disguised;
  if (facts.air !== undefined && !play.avatar.body.onFloor) return facts.air;
  return (isInWater(play) && facts.water) || facts.plain;
}

/**
 * Whether the walk buttons move him now. A step ends a look or a gesture: at once with a fresh press, or where
 * something hunts him.
 */
export function canWalk(play: Play, isFresh: boolean): boolean {
  if (!play.pose) return true;
  const { meanwhile } = factsOf(play, play.pose);
  if (meanwhile === 'moves') return true;
  const glance = isFresh || (isCalm(play.pose) && play.room?.hurts?.(play)) ? 0 : GLANCE;
  if (meanwhile === 'stands' || play.timers.read('pose') < glance) return false;
  endPose(play);
  return true;
}

/** The frame follows the way covered, in cycles, never the clock: then braking and speeding up are right too. */
function showCycle(avatar: Thing, animation: number, covered: number): void {
  avatar.animation = animation;
  const frames = avatar.facts?.animations[animation]?.frames ?? 1;
  avatar.frame = Math.floor((covered - Math.floor(covered)) * frames);
}

const showStride = (avatar: Thing, animation: number, cycle: number): void =>
  showCycle(avatar, animation, (avatar.mirrored ? -avatar.x : avatar.x) / cycle);

function showJump({ avatar }: Play, animation: number): void {
  avatar.animation = animation;
  avatar.frame = JUMP_FRAMES.filter((limit) => avatar.body.speedY > limit).length;
}

/** He has turned at a run and slides on, until he stands. */
function slides({ avatar: { body, animation }, DIREZIONE }: Play, brakes: number): boolean {
  const backwards = body.speedX * (DIREZIONE === LEFT ? 1 : -1);
  return backwards > SLIDE || (backwards > 0 && animation === brakes);
}

/** Shows how he lands, and whether that is still going on. */
function showLanding(play: Play, jump: number): boolean {
  const { avatar } = play;
  const step = Math.floor(play.timers.read('airborne') / LANDING.seconds);
  const lands = avatar.animation === jump && step < LANDING.frames;
  if (lands) avatar.frame = JUMP_FRAMES.length + 1 + step;
  return lands;
}

export function isInWater(play: Play): boolean {
  return play.avatar.body.swims;
}

/** Chooses what the avatar shows; the first thing that holds. */
export function poseRules(play: Play): void {
  const { avatar } = play;
  const { body } = avatar;
  // Who has been beaten does not smile before the card comes.
  const isBeaten = play.pose === 'isHurt' && play.gameOverAt !== undefined;
  if (play.pose && !isBeaten && play.timers.read('pose') >= factsOf(play, play.pose).seconds) endPose(play);

  const poses: GroundPoses = WEAR[clothesOf(play)];
  const line = play.VARDIALOGO === 1 || play.VARCOMMENTO === 1 ? play.line : undefined;
  const { isGrave, waterFrom = 0 } = roomFacts(play);
  const stands = ((isGrave || line?.isGrave) && poses.worries) || poses.stands;
  // Water over his head carries him, at the bottom too.
  const swims = isInWater(play) && (!body.onFloor || waterFrom < 0);
  if (body.onLadder) showCycle(avatar, LADDER_POSE, -avatar.y / RUNG);
  else if (play.pose) avatar.continueAs(numberOf(play, play.pose));
  else if (swims) {
    // Each press is a stroke of his arms.
    if (body.hasJumped) avatar.startAnimation(poses.swims);
    avatar.animation = poses.swims;
  } else if (body.isJumping || body.airTime > AIR_DELAY) {
    showJump(play, poses.jumps);
    play.timers.restart('airborne');
  } else if (play.TRAPANIM === 1) {
    if (body.isMoving) showStride(avatar, TRAP_POSE, play.CORRI === 1 ? RUN_CYCLE : WALK_CYCLE);
    else avatar.set({ animation: TRAP_POSE, frame: 0 });
  } else if (!body.isMoving) {
    if (!showLanding(play, poses.jumps)) avatar.animation = stands;
  } else if (slides(play, poses.brakes)) avatar.animation = poses.brakes;
  else if (play.CORRI === 1) showStride(avatar, poses.runs, RUN_CYCLE);
  else showStride(avatar, poses.walks, WALK_CYCLE);

  // The frames of standing, swimming and one-shot poses run by themselves.
  const runsByItself = play.pose || avatar.animation === stands || avatar.animation === poses.swims;
  if (runsByItself && !body.onLadder) avatar.frame = undefined;
  if (avatar.animation === WEAR.plain.runs) play.sound.playIfSilent('0AGITATO.mp3', { channel: 87 });
}
