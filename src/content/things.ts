import type { Lettering, PictureFacts, Setting } from '../engine/thing.ts';
import type { Catalogue } from '../engine/things.ts';
import pictures from './pictures.json' with { type: 'json' };

/** Parts of the game whose pictures are loaded together. */
export type Area = keyof typeof pictures;

/** What every playable scene shows. */
export const PLAY_AREAS = [
  'interface',
  'pause',
  'portraits',
  'play-things',
] as const satisfies readonly Area[];

type NamesIn<A> = A extends Area ? keyof (typeof pictures)[A] : never;

/** Headings. */
export const MINT = '#6effc0';
const letters = (size: number, rest: Partial<Lettering> = {}): Setting => ({
  layer: 'GUI',
  lettering: { size, weight: 500, ...rest },
});

/** Things that are nothing but words. */
const TEXTS = {
  BBCAPITELLOC: letters(44, { weight: 700, colour: MINT }),
  BBCAPITELLOT: letters(60),
  BBCREDITI: letters(30, { align: 'center', wrap: 800, leading: 38 }),
  BBSINOSSI: letters(28, { wrap: 464, leading: 34 }),
  BBTITOLOPAG: letters(40, { weight: 700 }),
  CARICAMENTO: letters(34, { align: 'center' }),
  GAMEOVERTESTO: letters(32, { align: 'center' }),
  HOWTOREACH: letters(30, { wrap: 1040, leading: 38 }),
  INTROTXT: letters(32, { leading: 38 }),
  INVITO: letters(34, { align: 'center' }),
  MENUTEXT: letters(56, { weight: 600, align: 'center' }),
  NEWTEXT: letters(30, { wrap: 840, leading: 34 }),
  SUBMENUTXT: letters(32, { weight: 700 }),
  SUBMENUTXT2: letters(28),
  TESTO: letters(28, { leading: 30 }),
  TESTOAUTO: letters(28, { weight: 600 }),
  TESTOFIGHTMODE: letters(28, { weight: 600 }),
  TESTOMISSIONE: letters(28, { weight: 600 }),
  TESTOOGGSEL: letters(28, { weight: 600 }),
  TUTTEXT: letters(30, { wrap: 1200, align: 'center' }),
  TXTSAVE: letters(28, { weight: 600 }),
} satisfies Record<string, Setting>;

/** Things that are not drawn: the bounds of a room, and places that answer a press. */
const MARKERS = {
  MUROSX: { solid: 'wall' },
  MURODX: { solid: 'wall' },
  MUROCX: { solid: 'wall' },
  MUROAX: { solid: 'wall' },
  SCALADOWN: {},
  SCALAUP: {},
  OSTACOLO: { solid: 'wall' },
} satisfies Record<string, Setting>;

const UNDRAWN: Record<string, Setting> = { ...TEXTS, ...MARKERS };

/** Every thing that the game knows by name. */
export type ThingName = NamesIn<Area> | keyof typeof TEXTS | keyof typeof MARKERS;

type Facts = Record<string, PictureFacts>;

/**
 * The things of a scene with these parts of the game. Where parts name one thing alike, the first one decides;
 * later ones may add animations, as Tolvan's clothes do.
 */
export function catalogueOf(areas: readonly Area[]): Catalogue<ThingName> {
  const known: Facts = {};
  for (const area of areas) {
    for (const [name, facts] of Object.entries(pictures[area] as unknown as Facts)) {
      const animations = { ...facts.animations, ...known[name]?.animations };
      known[name] = { ...facts, ...known[name], animations };
    }
  }
  const names = new Set([...Object.values(pictures).flatMap(Object.keys), ...Object.keys(UNDRAWN)]);
  return {
    names: [...names] as ThingName[],
    factsOf: (name) => known[name],
    settingOf: (name) => UNDRAWN[name],
  };
}
