/*
 * Plays the training from entering the street to the way home. The instructions open after a short
 * wait, and reading them to the end starts the first mission; from then on missionRules leads from
 * one mission to the next. Each pass of story handles instructions, missions, ball, taken props,
 * rain and butterflies, and tests for the end last. Progress lies in the fields inherited from
 * Tutorial, which missions.ts and town.ts read and write as well. Knocking the ball down calls
 * completeTutorial, and without that isHome stays false.
 */
import { PLAY_AREAS } from '../../content/things.ts';
import { TUTORIAL } from '../../content/tutorial.ts';
import { Body } from '../../engine/body.ts';
import { STEP } from '../../engine/clock.ts';
import { approach } from '../../engine/geometry.ts';
import type { Thing } from '../../engine/thing.ts';
import { strikes } from '../../framework/foes/swing.ts';
import { showTitleCard } from '../../framework/interface/screen.ts';
import { RIGHT } from '../../framework/play.ts';
import { enterRoom } from '../../framework/rooms/travel.ts';
import { endChapter } from '../../framework/story/ending.ts';
import { turnTo } from '../../framework/story/hands.ts';
import { closeInstructions, isPanelOpen, openInstructions, turnInstructions } from './instructions.ts';
import { Tutorial } from './memory.ts';
import { beginMission, completeTutorial, isHome, missionRules } from './missions.ts';
import { ITEMS, LETOTOWN } from './town.ts';

/** Seconds before the instructions open. */
const PANEL_DELAY = 1.5;
/**
 * Distance per step, not per second: 900 a second times the length of a step.
 */
const RAIN_SPEED = 900 * STEP;
/**
 * Also the distance between the two drawings of a column. letItRain and fallRain must use the same
 * value, or gaps would open in the rain.
 */
const RAIN_HEIGHT = 720;
const BUTTERFLIES = ['FARFALLA', 'FARFALLA2', 'FARFALLA3'] as const;
/**
 * Added once per step without STEP, unlike the speed of the rain.
 */
const BUTTERFLY_SPEED = 1;

/** A quiet street in Davi Town that teaches every control. */
export class TutorialScene extends Tutorial {
  static override readonly areas = [
    'tutorial',
    'tutorial-panel',
    'items-tutorial',
    ...PLAY_AREAS,
    'tolvan',
    'tolvan-umbrella',
  ] as const;
  readonly NUMCAPITOLO = 0;
  override readonly isTraining = true;
  readonly rooms = { LETOTOWN };
  readonly itemFacts = ITEMS;
  override readonly refusals = [TUTORIAL.refusal1, TUTORIAL.refusal2, TUTORIAL.refusal3, TUTORIAL.refusal4];

  protected begin(): void {
    enterRoom(this, 'LETOTOWN', 700, RIGHT);
    const { COMMANDTUT, RETRY, RETRYTUT } = this.things;
    RETRY.delete();
    RETRYTUT.create({ layer: 'GUI', x: 1020, y: 0, z: 4 });
    COMMANDTUT.create({ layer: 'GUI', x: 890, y: 0, z: 4 });
    if (this.game.globals.PIOGGIATOWN === 1) this.letItRain();
  }

  /**
   * The instructions come before the missions, so a first mission begun in this pass is already
   * handled by missionRules in the same pass.
   */
  protected override story(): void {
    this.instructionRules();
    missionRules(this);
    this.ballRules();
    this.floatAwayTakenProps();
    this.fallRain();
    this.flutter();
    // completeTutorial creates the rainbow with opacity 0. One point per pass brings it to 200
    // after 200 passes, where the minimum holds it.
    for (const rainbow of this.things.ARCOBALENO) rainbow.opacity = Math.min(200, rainbow.opacity + 1);
    if (isHome(this)) endChapter(this);
  }

  /** The training gives the buttons when its instructions have been read. */
  protected override get isLed(): boolean {
    // TUTFIN turns 1 only when the last page has been read, so closing the panel early does not
    // end the guidance.
    return this.TUTFIN === 0;
  }

  private instructionRules(): void {
    // This stays true from the end of the delay until the pages have been read once, not just for
    // a moment. If the panel were gone during that time, it would open again at the next pass.
    const isDue = this.TUTFIN === 0 && this.timers.read('tutorial') >= PANEL_DELAY;
    const isWanted = this.FINE === 0 && this.pressed('COMMANDTUT');
    // One press of COMMANDTUT must either open or close the panel. As two separate tests, the
    // press that opens it would close it at once.
    if (!isPanelOpen(this)) {
      // While the first reading is due, the same button cannot close the panel; after it, a press
      // puts it away from whatever page is showing.
      if (isDue || isWanted) openInstructions(this);
    } else if (isWanted && !isDue) {
      // Who has only looked something up need not turn all pages.
      closeInstructions(this);
    }
    // turnInstructions has to stand first in this condition, because it is what turns the pages.
    // With TUTFIN tested first, the pages would no longer turn when someone looks something up
    // later. On such later readings the last page merely closes the panel.
    if (turnInstructions(this) && this.TUTFIN === 0) {
      this.TUTFIN = 1;
      showTitleCard(this);
      beginMission(this, 1);
    }
  }

  /** Hit in the air, the ball hops out of the tree, falls and comes to rest. */
  private ballRules(): void {
    // The ball's animation is its state: 0 hangs in the tree, 1 moves, 2 lies still.
    const ball = this.things.PALLONE.first;
    if (!ball) return;
    if (ball.animation === 0 && this.NUMMISSIONE === 6 && this.COLPISCI === 1) {
      turnTo(this, ball);
      if (strikes(this, ball)) this.knockBall(ball);
    }
    // Read only after the hit was tested, so the body that knockBall has just given the ball is
    // used in this same pass.
    const { body } = ball;
    if (ball.animation !== 1 || !body) return;
    // Touching the floor counts as landing only beyond x = 300. The ball starts at 200, so if it
    // comes down at 250 it is pushed further right until it has passed that mark.
    const hasLanded = body.onFloor && ball.x > 300;
    if (hasLanded) body.braking = 120;
    else body.press('right');
    // Makes it roll without sliding: one full turn of 360 degrees for each circumference
    // travelled. A ball 100 wide turns once in about 314.
    ball.angle += (body.speedX * STEP * 360) / (Math.PI * ball.width);
    // It must have landed and stopped. State 2 then ends the motion for good, because the test
    // above returns early from the next pass on.
    if (hasLanded && !body.isMoving) ball.set({ animation: 2, angle: 0, z: 10 });
  }

  private knockBall(ball: Thing): void {
    // The ball hangs without a body until it is hit. The body's box is as large as the drawing and
    // starts at its corner.
    const body = new Body(ball, { x: 0, y: 0, width: ball.width, height: ball.height });
    Object.assign(body, { maxSpeed: 280, jumpSpeed: 300, airTime: 0 });
    body.press('jump');
    // Leaving state 0 keeps a swing that is still going on from hitting the ball a second time.
    ball.set({ animation: 1, body });
    // It leaves him, and its name does not go with it.
    this.handles = undefined;
    // completeTutorial returns without effect unless mission six is running and still open.
    // ballRules has checked the number before coming here.
    completeTutorial(this);
  }

  /** What he has taken rises, grows and fades. */
  private floatAwayTakenProps(): void {
    for (const name of ['BIRRA', 'RAMO'] as const) {
      for (const prop of this.things[name]) {
        // The animation follows the flags set when he collects the things, so a prop still lying
        // in the street is passed over.
        if (prop.animation !== 1) continue;
        // The steps add up: after 100 passes the prop has risen by 50, its scale has grown by 3
        // and its opacity has dropped by 200.
        prop.set({ z: 8, scale: prop.scale + 0.03, opacity: prop.opacity - 2, y: prop.y - 0.5 });
        // The test is for zero or less because steps of two can jump over zero, from 1 to -1.
        if (prop.opacity <= 0) this.things[name].delete(prop);
      }
    }
  }

  /**
   * Lays the rain in columns 640 apart on two layers. PIOGGIA gets three, at -130, 510 and 1150;
   * PIOGGIAB gets four, at 315, 955, 1595 and 2235. With two drawings to a column, that makes six
   * and eight.
   */
  private letItRain(): void {
    for (const [name, layer, first, last] of [
      ['PIOGGIA', 'SF', -130, 1660],
      ['PIOGGIAB', 'PP', 315, 2560],
    ] as const) {
      for (let x = first; x < last; x += 640) {
        // One drawing starts right above the other, so while the lower one sinks out of the view
        // the upper one follows without a gap.
        for (const y of [-RAIN_HEIGHT, 0]) this.things[name].create({ layer, x, y, z: 5 });
      }
    }
  }

  /**
   * In fair weather nothing was created under these names, so the loops find nothing to move.
   */
  private fallRain(): void {
    for (const name of ['PIOGGIA', 'PIOGGIAB'] as const) {
      for (const rain of this.things[name]) {
        rain.y += RAIN_SPEED;
        // Goes back by two heights instead of jumping to a fixed place, which keeps the overshoot:
        // 725 becomes -715. The two drawings of a column thus stay exactly 720 apart.
        if (rain.y >= RAIN_HEIGHT) rain.y -= 2 * RAIN_HEIGHT;
      }
    }
  }

  /** They flutter to one side, up and down, and turn now and then. */
  private flutter(): void {
    // The index sets the three apart: it shifts their rhythm by a second, their resting height by
    // 30 and their turning moment by 60 steps.
    for (const [i, name] of BUTTERFLIES.entries()) {
      for (const butterfly of this.things[name]) {
        const time = this.roomClock.seconds + i;
        // Mirrored means flying left. Past either edge the direction is set, not flipped, so a
        // butterfly outside for several passes keeps heading back instead of trembling there.
        // Between the edges each gets one chance to turn in 240 steps, at step 0, 60 or 120 of the
        // round, and takes it with a probability of 0.6.
        if (butterfly.x < 120 || butterfly.x > 1700) butterfly.mirrored = butterfly.x > 1700;
        else if (this.roomClock.steps % 240 === i * 60 && this.game.random.share() < 0.6) {
          butterfly.mirrored = !butterfly.mirrored;
        }
        butterfly.x += butterfly.mirrored ? -BUTTERFLY_SPEED : BUTTERFLY_SPEED;
        // The height swings by 40 around 300, 330 or 360, up and down once in two seconds. It
        // nears that target by at most 2 per pass, so a butterfly created away from its curve
        // glides there instead of jumping.
        butterfly.y = approach(butterfly.y, 300 + i * 30 + 40 * Math.sin(time * Math.PI), 2);
      }
    }
  }
}
