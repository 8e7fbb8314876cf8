import type { ThingName } from '../../content/things.ts';
import { Chapter } from '../../framework/chapter.ts';

/** What the story of the third chapter remembers. */
export abstract class Chapter3 extends Chapter {
  // The lift

  /** Its panel: 0 locked, 1 on the way down, 4 at floor -1. */
  SCEGLIPIANO = 0;
  /** 1 while the lift travels. */
  DISCESA = 0;
  /** 1 while its door stands open. It shuts behind him. */
  PORTAASCENS = 0;
  /** 1 once the owl has burst in. */
  FLYERCREATO = 0;
  /** Blows that the owl has taken. */
  ENEMYHIT = 0;
  /** 1 once it is beaten. */
  FLYERMORTO = 0;
  /** 1 while the beaten owl has something to say. */
  DIALOWL = 0;
  /** 1 while the oil can in the hatch is of use. */
  PRENDIOLIO = 0;
  /** 1 once he has taken it. */
  OLIOPRESO = 0;

  // Center One

  /** Blows that the mouth plant has taken. */
  PLANTHIT = 0;
  PLANTMORTO = 0;
  /** 1 once the iron grate is loose. */
  GRATAAPERTA = 0;
  /** The fingerprint reader: bolts out, 4 all of them, 5 the cover off. */
  FPSCANNER = 0;
  /** 1 once its circuit has shorted: the gate is unlocked. */
  PC2SBLOCCATA = 0;
  /** 1 while the lift door stands open. */
  PORTATORNAASC = 0;

  // Zuro

  /** Lines of his first talk. */
  TSAD = 0;
  /** 1 once he has given the wrench. */
  HEROPRESA = 0;
  /** 1 once he has told of the tunnels. */
  CSAD2 = 0;

  // Center Two

  SLUG1HIT = 0;
  SLUG2HIT = 0;
  SLUG3HIT = 0;
  SLUG1MORTO = 0;
  SLUG2MORTO = 0;
  SLUG3MORTO = 0;

  // Center Three and the tanks

  /** Looks at the right shelf. */
  CC2DX = 0;
  GANCIOPRESO = 0;
  CORDAPRESA = 0;
  /** 1 once hook and rope are one. */
  RAMPINOPRESO = 0;
  /** The magnet: 0 on its shelf, 2 hooked, 1 taken. */
  CALAMITAFISICA = 0;
  TROVATOSSD = 0;

  // The arrest

  /** 1 the guard is there, 3 at the reader, 4 on the way to the lift. */
  ARRESTO = 0;
  /** 1 while he lays down what he carries. */
  POSATE = 0;
  /** 1 once all of it lies on the floor, 2 at the end. */
  ALLONFLOOR = 0;
  readonly laidDown: ThingName[] = [];
}

export const owlIsBeaten = ({ FLYERMORTO }: Chapter3): boolean => FLYERMORTO === 1;
export const plantLives = ({ PLANTMORTO }: Chapter3): boolean => PLANTMORTO === 0;
export const hasOilCan = ({ OLIOPRESO }: Chapter3): boolean => OLIOPRESO === 1;
export const hasWrench = ({ HEROPRESA }: Chapter3): boolean => HEROPRESA === 1;
export const gateIsUnlocked = ({ PC2SBLOCCATA }: Chapter3): boolean => PC2SBLOCCATA === 1;
export const hasMadeGrapple = ({ RAMPINOPRESO }: Chapter3): boolean => RAMPINOPRESO === 1;
export const hasSsd = ({ TROVATOSSD }: Chapter3): boolean => TROVATOSSD === 1;

export const beatenSlugs = ({ SLUG1MORTO, SLUG2MORTO, SLUG3MORTO }: Chapter3): number =>
  SLUG1MORTO + SLUG2MORTO + SLUG3MORTO;
export const hasBeatenSlugs = (play: Chapter3): boolean => beatenSlugs(play) === 3;
