import type { Input } from '../engine/input.ts';
import type { Screen } from './screen.ts';

/** Keys by the names that the rules know. */
const KEYS: Record<string, string> = {
  Space: 'Space',
  Enter: 'Enter',
  NumpadEnter: 'Enter',
  Escape: 'Escape',
  ArrowLeft: 'Left',
  ArrowRight: 'Right',
  KeyA: 'a',
  KeyD: 'd',
  KeyS: 's',
};

/** Reports fingers, mouse and keys to the game. `onPress` runs while the browser still counts the press. */
export function listen(input: Input, screen: Screen, onPress: () => void): void {
  const isTouch = ({ pointerType }: PointerEvent) => pointerType !== 'mouse';

  window.addEventListener('pointerdown', (event) => {
    if (isTouch(event)) input.touchDown(event.pointerId, ...screen.toView(event.clientX, event.clientY));
  });
  window.addEventListener('pointermove', (event) => {
    const place = screen.toView(event.clientX, event.clientY);
    if (isTouch(event)) input.touchMove(event.pointerId, ...place);
    else {
      input.mouseMove(...place);
      // While another button is down, the browser tells of a button let go as of a move.
      if (event.button === 0 && !(event.buttons & 1)) input.mouseUp('left', ...place);
      if (event.button === 2 && !(event.buttons & 2)) input.mouseUp('right', ...place);
    }
  });
  window.addEventListener('pointerup', (event) => {
    const place = screen.toView(event.clientX, event.clientY);
    if (isTouch(event)) input.touchUp(event.pointerId);
    else if (event.button === 0 || event.button === 2) {
      input.mouseUp(event.button === 0 ? 'left' : 'right', ...place);
    }
    onPress();
  });
  window.addEventListener('pointercancel', (event) => input.touchUp(event.pointerId));
  window.addEventListener('keydown', (event) => {
    const key = KEYS[event.code];
    if (!key || event.ctrlKey || event.metaKey || event.altKey) return;
    event.preventDefault();
    if (!event.repeat) input.keyDown(key);
  });
  window.addEventListener('keyup', (event) => {
    const key = KEYS[event.code];
    if (key) input.keyUp(key);
    onPress();
  });
  window.addEventListener('contextmenu', (event) => event.preventDefault());
  window.addEventListener('blur', () => input.letGo());
  // Where Escape leaves the full screen, the browser keeps the key to itself.
  document.addEventListener('fullscreenchange', () => {
    if (!document.fullscreenElement) input.stepOut();
  });
}
