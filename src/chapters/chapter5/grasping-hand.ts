import { Foe } from '../../framework/foes/foe.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { type Chapter5, handIsGlued } from './memory.ts';

const NOTICES = 400;
const GRASPS = 200;
/** No sooner than this after its creak. */
const WARNING = 0.4;
/** Each time that it has been tense for so long, it gives up whoever is farther away than this. */
const PATIENCE = 4;
const GIVES_UP = 300;

/** A plant like a hand. It holds the library door shut, and snatches again and again at whoever is near. */
export class GraspingHand extends Foe<Chapter5, 'rests' | 'is tense' | 'snatches' | 'sleeps'> {
  private tenseSince = 0;

  constructor(play: Chapter5) {
    const rests = handIsGlued(play) ? 1 : 0;
    super(play, 'DEVILSRIGHTHAND', 'rests', { rests, 'is tense': 2, snatches: 3, sleeps: 20 });
  }

  rules(): void {
    const { play, phase } = this;
    if (handIsGlued(play)) return;
    const { name, time } = phase;
    const distance = Math.abs(this.gap);
    const now = play.roomClock.seconds;
    if (name === 'rests' && distance <= NOTICES) {
      this.begin('is tense');
      this.tenseSince = now;
      play.sound.play('0MANOTESA.mp3');
    } else if (name === 'is tense') {
      const isTired = now >= this.tenseSince + PATIENCE;
      if (isTired) this.tenseSince = now;
      if (isTired && distance > GIVES_UP) this.begin('sleeps');
      else if (distance <= GRASPS && time >= WARNING && play.TOLVANCOLPITO === 0) this.snatch();
    } else if (name === 'snatches' && time >= 0.5) this.begin('is tense');
    else if (name === 'sleeps' && (distance > NOTICES || distance <= GRASPS)) this.begin('rests');
  }

  private snatch(): void {
    this.begin('snatches');
    // Behind it, at the door, its fingers reach him as they are.
    if (this.gap > 0) this.figure.animation = 0;
    hurtPlayer(this.play);
  }
}
