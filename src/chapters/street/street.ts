/*
 * Builds one wide street without hotspots, through which two cars drive from left to right again
 * and again. The scenery is a list of placed things, and their z values decide what covers what.
 * The room's rules call driveCars, which moves the cars and sends each one back to the left once
 * it has passed the right edge. The hero gets a depth of his own between the scenery and the
 * traffic.
 */
import { PLAY_AREAS } from '../../content/things.ts';
import { Chapter } from '../../framework/chapter.ts';
import { RIGHT } from '../../framework/play.ts';
import { enterRoom } from '../../framework/rooms/travel.ts';
import { at, type Room } from '../../framework/story/facts.ts';

/**
 * A car whose x has reached this value is sent back to the left.
 */
const WIDTH = 3840;
/**
 * Left of the street, so that the first car drives into view. The second starts another 1200
 * further out, at -1800, and follows at a distance.
 */
const CAR_START = -600;
/** One can sit in them. */
const CAR_SCALE = 1.35;

const STREET: Room<Street> = {
  things: [
    at('SFSTREET', 0, 0),
    at('CIELOSTREET', 0, 0, { z: 1 }),
    at('PARCO', 2400, 250, { z: 1 }),
    at('MURO', 1900, 180, { z: 1 }),
    at('STREETMARCIA', 0, 560, { z: 2 }),
    at('COND1', 60, 60, { z: 4 }),
    at('COND2', 660, 20, { z: 4 }),
    at('COND3', 1300, 60, { z: 4 }),
    at('LUCELAMP', 790, 200, { z: 4 }),
    at('ALBERO', 2600, 180, { z: 5 }),
    at('ALBERO', 3050, 180, { z: 5 }),
    at('STRADACX', 0, 610, { z: 5 }),
    at('STREETYELLOW', 0, 604, { z: 8 }),
    at('STRISCE', 2000, 616, { z: 12 }),
    at('LAMPIONE', 900, 160, { z: 13 }),
    at('STREETSALITA', 3480, 530, { z: 13 }),
    at('PORTA1', 300, 330, { z: 13 }),
    at('FURGONE', 1380, 384, { z: 14, scale: CAR_SCALE }),
    at('MACCHINAPP', CAR_START, 470, { z: 15, scale: CAR_SCALE }),
    at('MACCHINAPP', CAR_START - 1200, 470, { z: 15, scale: CAR_SCALE }),
    at('SEMAFORO', 2300, 150, { z: 20 }),
    at('GRAFFITO', 1960, 200, { z: 20 }),
  ],
  hotspots: [],
  // The cars have no motion of their own: without this rule both would stay where they were
  // placed, left of the street.
  rules: (play) => play.driveCars(),
};

/** A street of Harsh Town to walk in, among lamps and cars. No way leads here. */
export class Street extends Chapter {
  static override readonly areas = ['street', ...PLAY_AREAS, 'tolvan'] as const;
  readonly NUMCAPITOLO = 1;
  readonly rooms = { STREET };
  readonly itemFacts = {};

  protected override get opensWithTitle(): boolean {
    return false;
  }

  /**
   * The depth set here, 13.5, fits between PORTA1 and LAMPIONE at 13 and FURGONE at 14. Whoever
   * changes those z values must keep a gap for him.
   */
  protected begin(): void {
    enterRoom(this, 'STREET', 700, RIGHT);
    // Before doors and lamps, behind whatever stands on the road.
    this.avatar.z = 13.5;
  }

  /** Cars race past in an endless loop. */
  driveCars(): void {
    const { random } = this.game;
    // Both cars share one name, so the loop treats them alike, and a third one placed in the room
    // would drive too.
    for (const car of this.things.MACCHINAPP) {
      // A fresh step is drawn for each car on each call, so their speed flickers and the gap
      // between them changes. A car whose animation is not 0 keeps its place.
      if (car.animation === 0) car.x += random.whole(10, 90);
      // The new place is drawn afresh and does not depend on how far the car overshot: from 3850
      // it may go to -500 or to -2500. The wait until it shows up again therefore varies.
      if (car.x >= WIDTH) car.x = -random.whole(500, 2500);
    }
  }
}
