import type { Line } from '../../content/line.ts';
import type { ThingName } from '../../content/things.ts';
import type { Thing } from '../../engine/thing.ts';
import { closeBox, forget, think } from '../interface/text-boxes.ts';
import type { Play } from '../play.ts';
import { hurtPlayer } from '../player/energy.ts';
import { gapTo } from './moves.ts';
import { Phase } from './phase.ts';
import { showHearts } from './signs.ts';

/** A foe that does one thing after another, each with its look. The room that he enters makes it anew. */
export abstract class Foe<P extends Play, Does extends string> {
  protected readonly phase: Phase<Does>;
  private readonly told = new Set<Line>();

  constructor(
    protected readonly play: P,
    protected readonly name: ThingName,
    first: Does,
    /** Animations. What is missing keeps the look before it. */
    private readonly looks: Partial<Record<Does, number>>,
  ) {
    this.phase = new Phase(play.roomClock, first);
    this.show();
  }

  /** On every step in its room. */
  abstract rules(): void;

  /** Nowhere yet, while it only looms. */
  get standsAt(): number | undefined {
    return this.play.things[this.name].first?.middle[0];
  }

  /** The thing as which it stands in the room. */
  protected get figure(): Thing {
    return this.play.things[this.name].first!;
  }

  /** How far Tolvan is to the right of it. */
  protected get gap(): number {
    return gapTo(this.figure, this.play.avatar.middle[0]);
  }

  protected begin(what: Does): void {
    this.phase.begin(what);
    this.show();
  }

  private show(): void {
    const look = this.looks[this.phase.name];
    if (look !== undefined) this.play.things[this.name].first?.startAnimation(look);
  }

  /** Each blow costs it a heart, and it has one for each that it stands. Tells whether this was the last. */
  protected losesLastHeart(blows: number, stands: number, where = this.figure): boolean {
    showHearts(this.play, where, stands - blows);
    return blows >= stands;
  }

  /** What he should hear once in each visit. */
  protected tell(line: Line): void {
    if (!this.told.has(line)) think(this.play, line, { isWarning: true });
    this.told.add(line);
  }

  /** A blow that counts shows that he has understood. */
  protected forgetHints(): void {
    for (const line of this.told) forget(this.play, line);
  }

  /** What is no longer true leaves the screen too. */
  protected takeBack(...lines: Line[]): void {
    const { play } = this;
    for (const line of lines) {
      forget(play, line);
      if (play.VARCOMMENTO === 1 && play.line === line) closeBox(play);
    }
  }

  /** Tells whether he was in reach, even if nothing could hurt him just then. */
  protected hurtWithin(reach: number): boolean {
    const isMet = Math.abs(this.gap) < reach;
    if (isMet) hurtPlayer(this.play);
    return isMet;
  }
}
