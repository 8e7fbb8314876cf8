import type { ThingName } from '../../content/things.ts';
import type { Setting } from '../../engine/thing.ts';
import { Chapter } from '../../framework/chapter.ts';

export type Side = 'left' | 'right';

/** Potions as they lie in the item bar. */
export type Flask =
  'ITEMPOZROSSA' | 'ITEMPOZGIALLA' | 'ITEMPOZBLU' | 'ITEMPOZARA' | 'ITEMPOZVERDE' | 'ITEMPOZMAG';

/** What the story of the fifth chapter remembers. */
export abstract class Chapter5 extends Chapter {
  // Capsules

  /** 1 once that monster is dead. */
  TECAMONST1MORTO = 0;
  TECAMONST2MORTO = 0;
  TECAMONST3MORTO = 0;
  TECAMONST4MORTO = 0;
  TECAMONST5MORTO = 0;
  /** Where the dead ones lie, and to which side. */
  fallen: Partial<Record<ThingName, Pick<Setting, 'x' | 'mirrored'>>> = {};
  /** Capsules whose creature has got out. */
  brokenCapsules: ThingName[] = [];
  /** The tile with the sun: 1 it shines, 2 it stands open. */
  SOLEACCESO = 0;
  /** 1 once he has the carpet. */
  TAPPRESO = 0;
  /** Freedom has got up and comes along. */
  owlWalks = false;

  // Hall

  /** 1 once the first blob has come down. */
  BLOBFATTO = 0;
  BLOBMORTO = 0;
  BLOB2MORTO = 0;

  // Laboratory

  /** 1 once the plant has taken the scientist. */
  GIRAINLABADESSO = 0;
  /** 1 once that blend has been made: orange, green. */
  POZARACREATA = 0;
  POZVERDECREATA = 0;
  /** The refrigerator: 1 he has opened it, 2 taken a blue flask, 3 shut it again. */
  fridge = 0;
  /** 1 once the gas burner is out of the showcase. */
  LIGHTERPRESO = 0;
  /** 1 once the hand at the library door is glued. */
  MANOINCOLLATA = 0;
  /** The flasks that stand on the mixer's holders, and under which of them the burner burns. */
  holders: Partial<Record<Side, Flask>> = {};
  burnerUnder?: Side;
  /** Blends that wait beside the right holder. */
  products: Flask[] = [];

  // Library

  hasReadBoard = false;
  LIBROPRESO = 0;
  /** The vault wall: 1 it moves, 2 it is gone. */
  SPOSTAMURO = 0;
  /** The window: 1 broken, 2 covered with the carpet. */
  FINESTRAROTTA = 0;
  /** Icons that hum, in the order of his presses. */
  litIcons: ThingName[] = [];

  // The Great Architect

  /** Blows on its eye. */
  BOSSFINALECOLPITO = 0;
  BOSSFINALEMORTO = 0;
}

// What the numbers mean

export const scientistIsGone = (play: Chapter5): boolean => play.GIRAINLABADESSO === 1;
export const handIsGlued = (play: Chapter5): boolean => play.MANOINCOLLATA === 1;
/** It hides the window. */
export const wallIsShut = (play: Chapter5): boolean => play.SPOSTAMURO === 0;
export const windowIsWhole = (play: Chapter5): boolean => play.FINESTRAROTTA === 0;
/** There are only shards: whoever climbs through cuts himself. */
export const windowIsBroken = (play: Chapter5): boolean => play.FINESTRAROTTA === 1;
export const windowIsCovered = (play: Chapter5): boolean => play.FINESTRAROTTA === 2;
export const architectIsDead = (play: Chapter5): boolean => play.BOSSFINALEMORTO === 1;
