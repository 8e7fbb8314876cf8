import type { ThingName } from '../../content/things.ts';
import type { Setting } from '../../engine/thing.ts';
import { Chapter } from '../../framework/chapter.ts';

/** What the story of the fourth chapter remembers. */
export abstract class Chapter4 extends Chapter {
  // The cell

  /** Looks at the banana leaf; from 4 on he pulls. */
  BANANFIRST = 0;
  /** 1 while a banana lies on the floor. */
  RICREABANANA = 0;
  /** 1 once he has the guard's key. */
  CHIAVEPRESA = 0;
  /** 1 once the key has opened his cell. */
  CELLAAPERTA = 0;
  /** 1 once he is out of his cell. */
  SEIEVASO = 0;
  /** 1 once he has lifted the leg trap. */
  TRAPSPOST = 0;
  SKELETONMORTO = 0;

  // Gloves, lamp, shears

  /** 1 once Zuro is out of his cell. */
  FREDLIBERATO = 0;
  /** Presses at his own mattress, and at the water hole. */
  TMAT2 = 0;
  TPOZZA = 0;
  /** 1 once both gloves are a pair. */
  PRESIGUANTI = 0;
  /** Presses at the emergency kit. */
  EMERGENCY = 0;
  /** 1 once the lamp stands before the brambles. */
  LUCEPOSATA = 0;
  CESOIEPRESE = 0;
  /** 1 once he has met the gun on the ceiling: from then on its cart is heard everywhere. */
  hasMetGun = 0;
  /** 1 once the gun on the ceiling is off. */
  STOPCEILING = 0;

  // Shovel, card, pickaxe, worms

  /** The shovel: 1 Zuro has told of it, 2 it has been found. */
  PALAINVISTA = 0;
  PALAPRESA = 0;
  /** 1 while the purple card lies on the floor. */
  TESSERAUTILE = 0;
  TESSERINAVPRESA = 0;
  SKELETON4MORTO = 0;
  SKELETON6MORTO = 0;
  PICCONEPRESO = 0;
  /** 1 once he knows that the owl is starving. */
  ADESSOPUOIPICCONARE = 0;
  /** Strokes at the tree, from 1; 5 lays the worms bare. */
  PICCONA = 0;
  VERMIPRESI = 0;
  /** 1 once the owl has been fed. */
  FLYERMANGIATO = 0;

  // Servers, throne, dungeon

  SKELETON3MORTO = 0;
  SKELETON5MORTO = 0;
  SPADAPRESA = 0;
  SKELBOSSHIT = 0;
  SKELBOSSMORTO = 0;
  /** How beaten skeletons fell: so they still lie when he comes back. */
  remains: { [Name in ThingName]?: Setting } = {};
  /** 1 once he has taken leave of Zuro. */
  SALUTATO = 0;
}

// What follows from it, in words

export const isOut = ({ SEIEVASO }: Chapter4): boolean => SEIEVASO === 1;
export const guardLives = (play: Chapter4): boolean => isOut(play) && play.SKELETONMORTO === 0;
export const zuroIsFree = ({ FREDLIBERATO }: Chapter4): boolean => FREDLIBERATO === 1;
export const gunIsOff = ({ STOPCEILING }: Chapter4): boolean => STOPCEILING === 1;
export const hasShovel = ({ PALAPRESA }: Chapter4): boolean => PALAPRESA === 1;
export const hasCard = ({ TESSERINAVPRESA }: Chapter4): boolean => TESSERINAVPRESA === 1;
export const hasPickaxe = ({ PICCONEPRESO }: Chapter4): boolean => PICCONEPRESO === 1;

/** Both skeletons of the surveillance room are dead. */
export const hasBeatenGuards = ({ SKELETON4MORTO, SKELETON6MORTO }: Chapter4): boolean =>
  SKELETON4MORTO + SKELETON6MORTO === 2;

export const owlIsFed = ({ FLYERMANGIATO }: Chapter4): boolean => FLYERMANGIATO === 1;
/** Zuro waits at the banana tree with news of the owl. */
export const zuroHasNews = (play: Chapter4): boolean => hasBeatenGuards(play) && !owlIsFed(play);
/** He has told it: the owl is starving, and worms live under the tree. */
export const mayDig = ({ ADESSOPUOIPICCONARE }: Chapter4): boolean => ADESSOPUOIPICCONARE === 1;
/** Zuro carries the owl and comes along from room to room. */
export const zuroComesAlong = (play: Chapter4): boolean => owlIsFed(play) && play.SALUTATO === 0;

export const convictLives = ({ SKELETON3MORTO }: Chapter4): boolean => SKELETON3MORTO === 0;
export const knightLives = ({ SKELETON5MORTO }: Chapter4): boolean => SKELETON5MORTO === 0;
export const hasSword = ({ SPADAPRESA }: Chapter4): boolean => SPADAPRESA === 1;
export const kingIsDead = ({ SKELBOSSMORTO }: Chapter4): boolean => SKELBOSSMORTO === 1;
