import type { ThingName } from '../../content/things.ts';
import { DESKTOP } from '../../engine/input.ts';
import type { Play } from '../play.ts';

/** Left edges of the play buttons; the icon of each stands at the foot of the screen. */
const BUTTONS = {
  PULSANTEAZIONE: 1080,
  PULSANTESX: 0,
  PULSANTEDX: 200,
  PULSANTECORRI: 730,
  PULSANTESALTA: 930,
} satisfies { [Name in ThingName]?: number };
const NAMES = Object.keys(BUTTONS) as (keyof typeof BUTTONS)[];
/** They lead out of the immersive mode, so they never vanish. */
const MENU_BUTTONS = ['OPZIONI', 'RETRY', 'RETRYTUT', 'COMMANDTUT'] as const;
const DIMMED = 100;
const TOP = 100;
const DEPTH = 4;
/** Looks of the action button; the next number is the same pressed. */
const ACT = 0;
const NEXT_LINE = 2;
/** With a mouse the right button brings the next line. */
const RIGHT_CLICK = 4;

/** There is a button for all that he can do, pressed or not. During a conversation it is the next-line button alone. */
export function buttonRules(play: Play): void {
  const isDesktop = play.MODOINPUT === DESKTOP;
  const isImmersive = play.game.globals.MODOIMMERSIVO === 1;
  for (const name of NAMES) {
    const readsOn = name === 'PULSANTEAZIONE' && (play.canReadOn || play.canEndTalk);
    const works = name === 'PULSANTESALTA' ? play.canJump : play.hasControl;
    if (!works && !readsOn) {
      play.things[name].delete();
      continue;
    }
    const place = { layer: 'GUI', x: BUTTONS[name], y: TOP, z: DEPTH } as const;
    const button = play.things[name].first ?? play.things[name].create(place);
    const look = (readsOn ? NEXT_LINE : ACT) + (play.heldBefore.has(name) ? 1 : 0);
    const isDrawn = !isImmersive && (readsOn || !isDesktop);
    button.set({ opacity: isDrawn ? 255 : 0, animation: readsOn && isDesktop ? RIGHT_CLICK : look });
  }
  const menuOpacity = isImmersive ? DIMMED : 255;
  for (const name of MENU_BUTTONS) play.things[name].set({ opacity: menuOpacity });
}
