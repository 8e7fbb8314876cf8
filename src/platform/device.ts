import type { Device } from '../engine/device.ts';

/** The page may open windows and fill the screen only while a press of the player is fresh. */
const isPressFresh = (): boolean => navigator.userActivation?.isActive ?? true;

async function fillScreen(): Promise<void> {
  try {
    if (!document.fullscreenElement)
      await document.documentElement.requestFullscreen({ navigationUI: 'hide' });
    const orientation = screen.orientation as { lock?: (wanted: string) => Promise<void> };
    await orientation.lock?.('landscape');
  } catch {
    // Phones that refuse play on in the page.
  }
}

/** Carries out what the rules have asked of the device, as soon as the browser allows it. */
export function serve(device: Device): void {
  if (device.vibration > 0) {
    navigator.vibrate?.(device.vibration);
    device.vibration = 0;
  }
  if (!isPressFresh()) return;
  if (device.wantsFullScreen) {
    device.wantsFullScreen = false;
    void fillScreen();
  }
  if (device.link) {
    window.open(device.link, '_blank', 'noopener');
    device.link = '';
  }
}

/** Leaves full screen and closes the page, if the browser lets the game do so. */
export function leave(): void {
  if (document.fullscreenElement) void document.exitFullscreen();
  window.close();
}

export function readPreferences(device: Device): void {
  const calm = matchMedia('(prefers-reduced-motion: reduce)');
  device.reducedMotion = calm.matches;
  calm.addEventListener('change', () => (device.reducedMotion = calm.matches));
}
