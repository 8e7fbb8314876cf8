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

  /** 1 once the key has opened a cell from outside: from then on the hand is enough. */
  ownCellUnlocked = 0;
  zurosCellUnlocked = 0;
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
  /** 1 once he has taken leave of Zuro. */
  SALUTATO = 0;
}

/** Both skeletons of the surveillance room are dead. */
export const hasBeatenGuards = ({ SKELETON4MORTO, SKELETON6MORTO }: Chapter4): boolean =>
  SKELETON4MORTO + SKELETON6MORTO === 2;

/** Zuro carries the owl and comes along from room to room. */
export const zuroComesAlong = (play: Chapter4): boolean => play.FLYERMANGIATO === 1 && play.SALUTATO === 0;
