import type { ThingName } from '../../content/things.ts';
import { Chapter } from '../../framework/chapter.ts';

export const DAY = 0;
export const SUNSET = 1;
export const DUSK = 2;

/** What the story of the sixth chapter remembers. */
export abstract class Chapter6 extends Chapter {
  // The sunscreen

  /** 1 once he looks for it. */
  CERCACREMA = 0;
  BINOCOLOPRESO = 0;
  /** 1 once the lifeguard has her binoculars and has told of the rake. */
  BINCONSOKPRENDIRAST = 0;
  RASTRELLOPRESO = 0;
  CREMASOLAREPRESA = 0;
  /** 1 once the girl has it back. */
  CREMASOLARECONS = 0;
  /** The sand in which he has dug since he came to the beach. */
  readonly raked = new Set<ThingName>();

  // Coins, pearl, snack, water gun

  DOLLARIPRESI = 0;
  /** The turnstile has had its coins, and lets him through from now on. */
  hasPaidTurnstile = false;
  OSTRICAPRESA = 0;
  /** 1 once that snack is bought. */
  COMPRACROISSANT = 0;
  COMPRAFISHCHIPS = 0;
  /** 1 from buying a snack to eating it. */
  HAIFAME = 0;
  MANGIATO = 0;
  WATERGUNPRESO = 0;
  /** 1 once the sailor has told of the treasure. */
  SODELTESORO = 0;

  // The reef

  /** 1 once he knows what hurt the kid. */
  SAIDEGLISCOGLI = 0;
  /** 1 once he has the bottle with the map. */
  BOTTIGLIAPRESA = 0;
  /** 1 while a shot of water flies. */
  WATERGUNNA = 0;

  // The treasure

  /** 1 once the sailor has a compass. */
  SALPA = 0;
  /** He has jumped from the boat, over the deep sea. */
  hasDived = false;
  /** The boat brings him home, with all that he has found. */
  isHomeward = false;
  /** The deep sea: 1 the dolphin has come, 2 the octopus fights. */
  MIDCORAL = 0;
  /** 1 while the dolphin comes to his help. */
  CHIAMAILDELFINO = 0;

  /** Day, sunset or dusk. */
  get beachStage(): number {
    if (this.SODELTESORO === 0 || this.MANGIATO === 0) return DAY;
    return this.BOTTIGLIAPRESA === 1 ? DUSK : SUNSET;
  }

  /** Hammock, sandcastle and showers are as in the morning. */
  get isDay(): boolean {
    return this.beachStage === DAY;
  }

  /** The sailor has come down to the beach. */
  get isDusk(): boolean {
    return this.beachStage === DUSK;
  }

  /** The boat takes him out to the deep sea, or home again. */
  get isAboard(): boolean {
    return this.isHomeward || (this.SALPA === 1 && !this.hasDived && !this.hasMetDolphin);
  }

  get hasMetDolphin(): boolean {
    return this.MIDCORAL > 0;
  }

  /** The crystal is no longer on its bed, and its owner has come. */
  get hasFoundCrystal(): boolean {
    return this.MIDCORAL === 2;
  }

  /** He opens doors and asks people. */
  get isSearching(): boolean {
    return this.CERCACREMA === 1;
  }

  /** The lifeguard has offered it. */
  get mayTakeRake(): boolean {
    return this.BINCONSOKPRENDIRAST === 1;
  }

  /** The girl is safe from the sun. */
  get isSearchOver(): boolean {
    return this.CREMASOLARECONS === 1;
  }

  /** The sunscreen lies there, or he has it, or the girl. */
  get hasTurnedUp(): boolean {
    return this.CREMASOLAREPRESA === 1 || this.things.CREMASOLARE.exists;
  }
}
