import { Chapter } from '../../framework/chapter.ts';

/** The bucket's place in the ladies' room. */
export const UNDER_LEAK = 1250;

/** Looks of the drain there: under its grate lie the keys. */
export const Drain = { overflows: 0, clear: 1, open: 3, empty: 4 } as const;

/** What the story of the first chapter remembers. */
export abstract class Chapter1 extends Chapter {
  /** 1 once Duv has explained how to get a ticket. */
  PROCEDITICKET = 0;
  /** The ticket: 0 not asked for, 1 being printed, 2 printed. */
  FUTURE = 0;
  /** 1 once he has taken the ticket. */
  OKKTICK = 0;
  /** 1 once Duv has registered him. */
  ACCETTAZIONEFATTA = 0;
  /** 1 once he has talked with Vuzer, the cleaner. */
  PIANGECUORE = 0;
  /** Looks at the broken machine: 1 seen, 2 surveyed. */
  DISTRX = 0;
  /** 1 once he has noted the spare parts. */
  DISTRAGGIUSTATO = 0;
  /** Lines of the repair report; 3 once he has accepted the errand. */
  AGGIUSTATO = 0;
  /** The coffee: 1 in his hand, 2 drunk. */
  CAFFEPRESO = 0;
  /** 1 once the tea has been drawn. */
  TEPRESO = 0;
  /** 1 once Duv has her tea. */
  TECONSEGNATO = 0;
  /** 1 once Duv has her key back. */
  CHIAVETTARICONSEGNATA = 0;
  /** The restrooms: 0 their floor is wet, 2 dry and the cleaner gone. */
  BAGNISBLOCCATI = 0;
  /** 1 once he has noticed that the cleaner is gone. */
  ADDETTAVIA = 0;
  /** 1 once he has looked at the bucket, 2 once he has taken it. */
  SECCHIO = 0;
  /** 1 once the bucket stands under the leak. */
  GOCCIATOLTA = 0;
  /** One of `Drain`. */
  ANIMGRIGLIA: number = Drain.overflows;
  /** 1 once the stuck grate has made him think of soap. */
  SAPONEOK = 0;
  /** The soap: 1 the idea, 2 taken. */
  SAPP = 0;
  /** Step of the talk in the yard: 2 looks at the garbage, 8 the card is held out, 13 he has it. */
  RUDOD = 0;
  /** Where the bucket stands under the leak, or slides there from. */
  bucketX = UNDER_LEAK;
  /** He stands behind the yard's wall front. */
  isBehindFront = false;
  /** How far the story is: 0 the repair, 1 the blue card, 2 Vuzer found, 3 the dryer has stopped. */
  ULTIMAFASE = 0;
  /** 1 once he has thought of Vuzer at the dryer. */
  ANGELALCES = 0;
  /** The dryer: 0 runs, 1 done, 2 open with the coat, 3 empty. */
  ANIMASCIUGATRICE = 0;
  /** 1 once the sprig of the plant in the sink has been taken. */
  ANIMLAVCLOWN = 0;
  /** 1 once Duv has talked with the clown: the staff's passage is open. */
  DIALCLOWN = 0;
  /** The cubicles of the men's room: 1 open. */
  ANIMWATER = 0;
  ANIMWATER2 = 0;
  ANIMWATER3 = 0;
}

/** The printed ticket hangs out of the machine. */
export const ticketHangs = (play: Chapter1): boolean => play.FUTURE === 2 && play.OKKTICK === 0;

/** Duv has laid her vending key on the desk for him. */
export const keyLiesOnDesk = (play: Chapter1): boolean => play.AGGIUSTATO === 2;

/** Vuzer has mopped before the restrooms, and lets nobody in. */
export const floorIsWet = (play: Chapter1): boolean => play.BAGNISBLOCCATI === 0;

/** She sits in the refreshment room, until he has the blue card. */
export const vuzerIsIll = (play: Chapter1): boolean => !floorIsWet(play) && play.ULTIMAFASE === 0;

/** Her bucket stands in the corridor. */
export const bucketIsLeft = (play: Chapter1): boolean => !floorIsWet(play) && play.SECCHIO < 2;

/** The bucket catches what drips from the pipe in the ladies' room. */
export const leakIsCaught = (play: Chapter1): boolean => play.GOCCIATOLTA === 1;
