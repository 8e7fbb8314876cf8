import type { Device } from '../engine/device.ts';

/** The page may open windows and fill the screen only while a press of the player is fresh. */
const isPressFresh = (): boolean => navigator.userActivation?.isActive ?? true;

/** Fills the screen and turns it, also on phones that are told not to turn by themselves. */
export async function fillScreen(): Promise<void> {
  try {
    if (!document.fullscreenElement)
      await document.documentElement.requestFullscreen({ navigationUI: 'hide' });
    // Escape opens the menu; held down it still leaves the full screen.
    const { keyboard } = navigator as { keyboard?: { lock(keys: string[]): Promise<void> } };
    void keyboard?.lock(['Escape']).catch(() => {});
    const orientation = screen.orientation as { lock?: (wanted: string) => Promise<void> };
    await orientation.lock?.('landscape');
  } catch {
    // Phones that refuse play on in the page.
  }
}

/** The screen stays lit while the game is on it: nobody touches it during a story. Hiding the page ends it. */
export async function stayLit(): Promise<void> {
  try {
    await navigator.wakeLock?.request('screen');
  } catch {
    // A phone that has to save power goes its own way.
  }
}

/** Carries out what the rules have asked of the device, as soon as the browser allows it. */
export function serve(device: Device): void {
  if (device.vibration > 0) {
    navigator.vibrate?.(device.vibration);
    device.vibration = 0;
  }
  if ((!device.wantsFullScreen && !device.link) || !isPressFresh()) return;
  if (device.wantsFullScreen) {
    device.wantsFullScreen = false;
    void fillScreen();
    void stayLit();
  }
  if (device.link) {
    window.open(device.link, '_blank', 'noopener');
    device.link = '';
  }
}

/** Keeps the whole game for play without a connection, unless the player saves data. */
export async function keepOffline(): Promise<void> {
  const { connection } = navigator as { connection?: { saveData?: boolean } };
  if (connection?.saveData) return;
  try {
    await navigator.serviceWorker?.register('./sw.js');
  } catch {
    // The game plays on from the network.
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
