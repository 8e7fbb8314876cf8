import { Foe } from '../../framework/foes/foe.ts';
import { hurtPlayer } from '../../framework/player/energy.ts';
import { type Chapter5, handIsGlued } from './memory.ts';

const NOTICES = 400;
const GRASPS = 200;
/** No sooner than this after its creak. */
const WARNING = 0.4;
/** So long it clutches the door at which he pulls. */
const CLUTCHES = 0.7;

/** A plant like a hand. It holds the library door shut, and snatches at whoever comes near. */
export class GraspingHand extends Foe<Chapter5, 'rests' | 'clutches' | 'is tense' | 'snatches' | 'sleeps'> {
  constructor(play: Chapter5) {
    const rests = handIsGlued(play) ? 1 : 0;
    super(play, 'DEVILSRIGHTHAND', 'rests', { rests, clutches: 0, 'is tense': 2, snatches: 3, sleeps: 20 });
  }

  rules(): void {
    const { play, phase } = this;
    if (handIsGlued(play)) return;
    const { name, time } = phase;
    const distance = Math.abs(this.gap);
    if ((name === 'rests' && distance <= NOTICES) || (name === 'clutches' && time >= CLUTCHES)) {
      this.begin('is tense');
      play.sound.play('0MANOTESA.mp3');
    } else if (name === 'is tense') {
      if (distance > NOTICES) this.begin('rests');
      else if (distance <= GRASPS && time >= WARNING) this.snatch();
    } else if (name === 'snatches' && time >= 0.5) this.begin('sleeps');
    else if (name === 'sleeps' && distance > NOTICES) this.begin('rests');
  }

  /** He pulls at the door that it holds: that wakes it. */
  holdDoor(): void {
    if (this.phase.name === 'sleeps') this.begin('clutches');
  }

  private snatch(): void {
    this.begin('snatches');
    // Behind it, at the door, its fingers reach him as they are.
    if (this.gap > 0) this.body.animation = 0;
    hurtPlayer(this.play);
  }
}
