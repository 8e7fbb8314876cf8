/** What the rules ask of the device. The browser's side carries it out as soon as it may, and clears it. */
export class Device {
  /** Milliseconds to vibrate. */
  vibration = 0;
  /** An address to open in a new page. Browsers allow it only while a press is lifted. */
  link = '';
  wantsFullScreen = false;
  /** The scene draws a pointer of its own. */
  hasOwnPointer = false;
  /** The player's device asks for calm pictures: no shakes. */
  reducedMotion = false;
}
