import type { ThingName } from '../../content/things.ts';
import type { Play } from '../play.ts';

/** Lamps that can go on no longer: seconds between two changes, and the most that each still gives. */
const TIRED: readonly [lamp: ThingName, every: number, brightest: number][] = [
  ['LUCINO', 0.4, 190],
  ['LUCINO2', 0.35, 235],
  ['LUCEBAGNOV0', 0.4, 190],
  ['LUCEBAGNOV1', 0.6, 255],
  ['LUCISALAOP2', 0.4, 190],
  ['LUCELAMP', 1, 235],
];

/** Lets them flicker: never more than three changes a second, and not for eyes that ask for calm. */
export function lampRules(play: Play): void {
  if (play.game.device.reducedMotion) return;
  for (const [lamp, every, brightest] of TIRED) {
    if (!play.things[lamp].exists || play.timers.read(lamp) < every) continue;
    play.timers.restart(lamp);
    for (const light of play.things[lamp]) light.opacity = play.game.random.whole(0, brightest);
  }
}
