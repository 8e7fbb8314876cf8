// What the rooms of this chapter share: doors, and Freedom.
import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import type { Line } from '../../content/line.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { LEFT, RIGHT } from '../../framework/play.ts';
import { door } from '../../framework/story/answers.ts';
import { followPlayer, placeBehind } from '../../framework/story/companion.ts';
import type { Hotspot } from '../../framework/story/facts.ts';
import type { Chapter5 } from './memory.ts';

const WALKS = 1;
const STANDS = 2;
const GAIT = { walks: WALKS, stands: STANDS, speed: 300, near: 110, far: 180 };

/** A door that has its wall to itself answers as soon as he touches it. */
export const passage = (...[on, name, way, arrival]: Parameters<typeof door<Chapter5>>): Hotspot<Chapter5> =>
  door(on, name, way, { within: 170, sound: '0STEPS.mp3', ...arrival });

/** Freedom answers wherever nothing else is in reach and Tolvan has turned to him. */
export const FREEDOM: Hotspot<Chapter5> = {
  on: 'FREDC5',
  within: GAIT.far,
  last: true,
  when: ({ things, avatar, DIREZIONE }) =>
    DIREZIONE === (things.FREDC5.first!.middle[0] < avatar.middle[0] ? LEFT : RIGHT),
  name: LINES.nameOwl,
  act: (play) => lookAtOwl(play, LINES.owlWalking),
};

export function lookAtOwl(play: Chapter5, line: Line): void {
  play.sound.playIfSilent('0OWLEAT.mp3');
  say(play, line);
}

/** Every room is entered with Freedom, once he walks. */
export function bringFreedom(play: Chapter5): void {
  if (!play.owlWalks) return;
  const owl = play.things.FREDC5.create({ y: 460, z: 5, animation: STANDS });
  owl.x = placeBehind(play, owl);
}

/** What the view shows elsewhere is over as soon as he walks on. Whoever acts is still coming to a stand. */
export function followWalker(play: Chapter5): void {
  if (play.avatar.body.isMoving && !play.pose) play.gaze = undefined;
}

const BURSTS = ['VETRINI', 'VETRILIBR', 'EXPLOSION1'] as const;

/** What happens by itself in every room. */
export function commonRules(play: Chapter5): void {
  for (const name of BURSTS) play.things[name].deleteFinished();
  for (const owl of play.things.FREDC5) {
    followPlayer(play, owl, GAIT);
    // He hides no foe.
    owl.z = play.FIGHTMODE === 1 ? 3 : 5;
  }
}
