import { type Box, contains, type Point } from './geometry.ts';

interface Finger {
  x: number;
  y: number;
  /** Where it came down. */
  from: Point;
  /** No step has seen it yet. */
  isNew: boolean;
  /** Lifted before any step saw it; it still counts in the one that follows, so that no quick tap is lost. */
  lifted: boolean;
  /** A button has answered it: until it is lifted it does nothing else. */
  spent: boolean;
}

/** A place where a press was made in this step. It works one button at most. */
interface Press {
  at: Point;
  used: boolean;
  finger?: Finger;
}

/** How the player acts: phone by touch, or desktop by mouse and keys. */
const TOUCH = 0;
export const DESKTOP = 1;

/** How far a finger moves across when it pushes a page aside. */
const SWIPE = 80;

/**
 * What the player's fingers, mouse and keys do, in the coordinates of the view. The browser reports events at
 * any time; `startStep` and `endStep` make them stand still while the rules look.
 */
export class Input {
  /** The kind of device used last; the rules see it as their input mode. */
  mode = TOUCH;
  mouse: Point = [-1, -1];
  private readonly fingers = new Map<number, Finger>();
  private readonly held = new Set<string>();
  /** Keys that no step has seen yet, and those among them that have been let go already. */
  private readonly fresh = new Set<string>();
  private readonly lifted = new Set<string>();
  private readonly released = new Set<string>();
  private waiting: Press[] = [];
  private waitingKeys: string[] = [];
  private presses: Press[] = [];
  private pushed = 0;
  /** A finger has pushed the page to the left, -1, or to the right, 1, since the last step. */
  swipe = 0;

  touchDown(finger: number, x: number, y: number): void {
    this.mode = TOUCH;
    const touching: Finger = { x, y, from: [x, y], isNew: true, lifted: false, spent: false };
    this.fingers.set(finger, touching);
    this.waiting.push({ at: [x, y], used: false, finger: touching });
  }

  touchMove(finger: number, x: number, y: number): void {
    const known = this.fingers.get(finger);
    if (known && !known.lifted) Object.assign(known, { x, y });
  }

  touchUp(finger: number): void {
    const known = this.fingers.get(finger);
    if (!known) return;
    if (known.isNew) known.lifted = true;
    else this.fingers.delete(finger);
    const [dx, dy] = [known.x - known.from[0], known.y - known.from[1]];
    if (!known.spent && Math.abs(dx) > Math.max(SWIPE, 2 * Math.abs(dy))) this.pushed = Math.sign(dx);
  }

  mouseMove(x: number, y: number): void {
    this.mouse = [x, y];
  }

  /** The mouse acts when a button is let go. */
  mouseUp(button: 'left' | 'right', x: number, y: number): void {
    this.mode = DESKTOP;
    this.mouse = [x, y];
    if (button === 'left') this.waiting.push({ at: [x, y], used: false });
    else this.waitingKeys.push('right mouse button');
  }

  keyDown(key: string): void {
    this.mode = DESKTOP;
    this.held.add(key);
    this.fresh.add(key);
    this.lifted.delete(key);
  }

  keyUp(key: string): void {
    if (!this.held.has(key)) return;
    if (this.fresh.has(key)) this.lifted.add(key);
    else this.held.delete(key);
    this.waitingKeys.push(key);
  }

  /** The player has stepped out of the game, although the page is still there. */
  stepOut(): void {
    this.letGo();
    this.waitingKeys.push('Pause');
  }

  /** Forgets presses that nobody has answered yet. */
  forgetPresses(): void {
    this.waiting = [];
    this.waitingKeys = [];
    this.pushed = 0;
  }

  /** Forgets all that is held: the page was left, and its end will never be reported. */
  letGo(): void {
    this.forgetPresses();
    this.fingers.clear();
    this.held.clear();
    this.fresh.clear();
    this.lifted.clear();
  }

  startStep(): void {
    this.presses = this.waiting;
    this.released.clear();
    for (const key of this.waitingKeys) this.released.add(key);
    this.swipe = this.pushed;
    this.forgetPresses();
  }

  endStep(): void {
    for (const [id, finger] of this.fingers) {
      if (finger.lifted) this.fingers.delete(id);
      finger.isNew = false;
    }
    for (const key of this.lifted) this.held.delete(key);
    this.fresh.clear();
    this.lifted.clear();
  }

  isHeld(key: string): boolean {
    return this.held.has(key);
  }

  /** A key, or the right mouse button, that was let go since the last step. */
  isReleased(key: string): boolean {
    return this.released.has(key);
  }

  /** A finger lies there. */
  touches(box: Box): boolean {
    return [...this.fingers.values()].some(({ x, y, spent }) => !spent && contains(box, [x, y]));
  }

  /** A fresh press there that no other button has taken. Takes it, and the finger with it. */
  press(box: Box): boolean {
    const press = this.take(({ at }) => contains(box, at));
    if (press?.finger) press.finger.spent = true;
    return !!press;
  }

  /** Space and Enter count as well where a press anywhere counts. The finger may stay for what comes next. */
  pressAnywhere(): boolean {
    return !!this.take(() => true) || this.isReleased('Space') || this.isReleased('Enter');
  }

  private take(isMeant: (press: Press) => boolean): Press | undefined {
    const press = this.presses.find((each) => !each.used && isMeant(each));
    if (press) press.used = true;
    return press;
  }
}
