import { Chapter } from '../../framework/chapter.ts';

/** What the story of the second chapter remembers. */
export abstract class Chapter2 extends Chapter {
  // The corridor

  /** He walks into the elevator: the chapter is over. */
  entersElevator = false;

  /** Lines of the guard's greeting; 4 opens the hospital door. */
  DIALG = 0;
  /** How often he has tried the hospital door without a greeting. */
  TPORTA = 0;
  /** 1 once the eye plant has stopped him. */
  VISTOOCCHIO = 0;
  /** The questioning: 1 the guard aims at him, 2 it is over. */
  INDAGATO = 0;
  /** 1 from the end of the questioning: the guard is away, for as long as `ESCIGUARDIA` is 0. */
  MISSIONPRENDIEST = 0;
  /** 1 once he has taken the extinguisher. */
  ESTINTOREPRESO = 0;
  /** 1 while he sprays the eye plant. */
  ACCECATAX = 0;
  /** 1 once its eye is shut. */
  OCCHIORED = 0;
  /** 1 once he has taken the job ad from the board. */
  FOGLIOPRESO = 0;
  /** Tries with the blue card at the reader. */
  PASSOTESSERA = 0;
  /** 1 once the laser gate is off. */
  GATESPENTO = 0;
  /** The folders at the emergency exit: 1 the guard asks, 2 he lets him pass. */
  DIALRUDO = 0;

  // The doctor's office and the wards

  /** 1 once he has been sent to the board. */
  VAIBACHECA = 0;
  /** 1 once the guard has been sent back to his post. */
  ESCIGUARDIA = 0;
  /** 1 once he has been sent to the restrooms. */
  AVVISO = 0;
  /** 1 once the doctor has gone to the wards. */
  TOGLILA = 0;
  /** 1 once he has shown her the hand on entering. */
  MOSTRAMANO = 0;
  /** 1 once he has been asked to throw the folders away. */
  OKSPAZZATURA = 0;
  /** 1 once the box of folders has left the office. */
  SACCOBUTTATO = 0;
  /** The folders: 1 thrown away, 2 reported. */
  LIBRIBUTTATI = 0;
  /** Steps at his own locker: 2 unlocked, 3 and 4 its doors open, 5 something lies there, 6 he has the knife. */
  ARMADIETTO2 = 0;
  /** Lockers that stand open. */
  ARM3 = 0;
  ARM4 = 0;
  ARM5 = 0;
  ARMOP = 0;
  /** 1 once he has read the manual of the safe. */
  MANUALETROVATO = 0;
  /** 1 once he has this half of the combination. */
  PEZZO1 = 0;
  PEZZO2X = 0;
  /** 1 once the monitor before the safe has swung aside. */
  ANIMARMLOP = 0;
  /** The safe: 1 found, 2 open, 3 looked into, 4 the scalpel taken. */
  CASSAFORTE = 0;
  /** Times that the doctor has caught him at the drip. */
  COLTOALLAFLEBO = 0;
  /** 1 once he has the syringe. */
  SIRINGAPRESA = 0;
  /** 1 once it is full of poison. */
  VELENOPRESO = 0;
  /** 1 once patient zero has died without his drip. */
  PAZIENTEMORTO = 0;

  // The restrooms

  /** Slashes that the sink plant has taken from the knife. */
  FENDENTI = 0;
  /** 1 once the knife has beaten it. */
  UCCISA = 0;
  /** Look of the sink plant: 0 alive, 6 in agony, 9 cut off. */
  ANIMNEMICO1 = 0;
  /** 1 once he has taken the severed hand. */
  MANOPRESA = 0;
  /** Fruits that have fallen, by name. */
  readonly fallen = new Set<string>();
  /** 1 once the bomb plant has noticed him. */
  ATTIVABOSSBOMBA = 0;
  /** Slashes that it has taken. */
  BOMBAHIT = 0;
  UCCISABOMBA = 0;
  /** 1 once it is dead: its heart no longer beats in the room. */
  UCCISACARNVAG = 0;
  /** Presses at the cubicle with the skeleton. */
  ANIMDOCCE = 0;

  // The yard

  UCCISACARN = 0;
  /** Which way he climbs the ladder, while he does. */
  climbs?: 'up' | 'down' | 'right';
  /** 1 once the ladder can be climbed. */
  PUOISALIRE = 0;
  /** Looks at the last of the bins; after two he searches it. */
  TPLASTICA = 0;
  /** Presses at the excavation; the third gives the crowbar. */
  CBUCO = 0;
  /** 1 once the site fence is open. */
  RECINTOAPERTO = 0;

  /** The guard keeps his posts in the corridor, or is away. */
  get guardPost(): 'hospital door' | 'emergency exit' | 'away' {
    if (this.ESCIGUARDIA === 1) return 'emergency exit';
    return this.MISSIONPRENDIEST === 1 ? 'away' : 'hospital door';
  }
}

export const hasGreetedGuard = ({ DIALG }: Chapter2): boolean => DIALG === 4;
export const eyeIsOpen = ({ OCCHIORED }: Chapter2): boolean => OCCHIORED === 0;
export const gateIsLive = ({ GATESPENTO }: Chapter2): boolean => GATESPENTO === 0;

/** She has sent him to the board, and given him a task and a key. */
export const isOnTrial = ({ VAIBACHECA }: Chapter2): boolean => VAIBACHECA === 1;
export const hasLockerKey = ({ AVVISO }: Chapter2): boolean => AVVISO === 1;
export const doctorIsInOffice = ({ TOGLILA }: Chapter2): boolean => TOGLILA === 0;
export const patientIsDead = ({ PAZIENTEMORTO }: Chapter2): boolean => PAZIENTEMORTO === 1;
export const knowsManual = ({ MANUALETROVATO }: Chapter2): boolean => MANUALETROVATO === 1;
export const monitorIsAside = ({ ANIMARMLOP }: Chapter2): boolean => ANIMARMLOP === 1;

export const sinkPlantLives = ({ UCCISA }: Chapter2): boolean => UCCISA === 0;
export const sinkPlantIsCut = ({ ANIMNEMICO1 }: Chapter2): boolean => ANIMNEMICO1 === 9;
export const bombPlantIsDead = ({ UCCISABOMBA }: Chapter2): boolean => UCCISABOMBA === 1;

export const pitcherPlantLives = ({ UCCISACARN }: Chapter2): boolean => UCCISACARN === 0;
export const ladderIsFree = ({ PUOISALIRE }: Chapter2): boolean => PUOISALIRE === 1;
export const fenceIsOpen = ({ RECINTOAPERTO }: Chapter2): boolean => RECINTOAPERTO === 1;
