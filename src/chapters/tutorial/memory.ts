import { Chapter } from '../../framework/chapter.ts';

/** What the training remembers. */
export abstract class Tutorial extends Chapter {
  /** 1 once the instructions have been read. */
  TUTFIN = 0;
  /** The mission under way, 1 to 6; 0 before the first. */
  NUMMISSIONE = 0;
  RIFIUTOPRESO = 0;
  RAMOPRESO = 0;
  isComplete = false;
}
