/*
 * Gives out two finds, the hook on the right shelf and the SSD under the grille. The hook goes
 * through takePartOfGrapple, which treats hook and rope alike: whichever comes second turns into
 * the grapple. The magnet starts a timed scene that ends in holdUpSsd. Some results reach beyond
 * this room, as RAMPINOPRESO and PORTATORNAASC also steer things in center-one.ts.
 */
import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { Line } from '../../content/line.ts';
import type { RoomName } from '../../content/rooms.ts';
import type { ThingName } from '../../content/things.ts';
import { carries, loseItem, takeItem } from '../../framework/interface/item-bar.ts';
import { say, think } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { door, examine, type Lines } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Hotspot, type Room } from '../../framework/story/facts.ts';
import { meetingPlace, showCard } from '../../framework/story/hands.ts';
import { after, busyFor } from '../../framework/story/moments.ts';
import { type Chapter3, hasSsd } from './memory.ts';

/** Hook and rope become the grapple as soon as he has both. */
export function takePartOfGrapple(
  play: Chapter3,
  part: 'ITEMGANCIO' | 'ITEMCORDA',
  alone: Line,
  both: Line,
): void {
  const other = part === 'ITEMGANCIO' ? 'ITEMCORDA' : 'ITEMGANCIO';
  // The first part goes into the bar, and that is all. With the second, say the rope while he has
  // the hook, the hook goes out and the grapple comes in; the rope itself never enters the bar.
  if (!carries(play, other)) {
    takeItem(play, part);
    say(play, alone);
    return;
  }
  loseItem(play, other);
  takeItem(play, 'ITEMRAMPINO');
  play.RAMPINOPRESO = 1;
  say(play, both);
  checkpoint(play, 65);
}

function searchRightShelf(play: Chapter3): void {
  const { rightShelf1, rightShelf2, rightShelf3, rightShelf4 } = LINES;
  const looks = [rightShelf1, rightShelf2, rightShelf3, rightShelf4];
  // CC2DX goes from 0 to 4 over four searches with a line each, and the fifth search takes the
  // hook. GANCIOPRESO is tested first because CC2DX stays at 4, and the last branch would hand out
  // the hook again.
  if (play.GANCIOPRESO === 1) say(play, LINES.rightShelfDone);
  else if (play.CC2DX < looks.length) say(play, looks[play.CC2DX++]);
  else {
    play.GANCIOPRESO = 1;
    takePartOfGrapple(play, 'ITEMGANCIO', LINES.hookTaken, LINES.grappleByHook);
  }
}

function aboutGrille(play: Chapter3): Lines<Chapter3> {
  if (hasSsd(play)) return LINES.ssdFound;
  if (carries(play, 'ITEMCALAMITA')) return LINES.grilleMagnet;
  return [LINES.grille1, LINES.grille2, LINES.grille3, LINES.grille4, LINES.grille5];
}

/** The magnet goes down between the bars, catches, and comes up with what he is here for. */
function fishForSsd(play: Chapter3): void {
  const { PESCA } = play.things;
  // The magnet leaves the bar at the start, so he cannot use it again while the timers run.
  loseItem(play, 'ITEMCALAMITA');
  strikePose(play, 'acts');
  const [x, y] = meetingPlace(play);
  PESCA.create({ x: x - 30, y, z: 6 });
  after(play, 0.6, () => {
    PESCA.delete();
    strikePose(play, 'bends');
    play.sound.play('0LUCCHETTO.mp3', { channel: 'doors' });
  });
  // PESCA was deleted at 0.6 seconds, so the one that holdUpSsd shows at 1.8 does not appear
  // beside the first.
  busyFor(play, 1.8, () => holdUpSsd(play));
}

function holdUpSsd(play: Chapter3): void {
  // The lift has to shut along with this. An open one would let him leave through its door entry,
  // while the shut one sends him through readCard, and that is where the arrest begins.
  play.TROVATOSSD = 1;
  // Meanwhile somebody has called the lift away.
  play.PORTATORNAASC = 0;
  strikePose(play, 'looksUp');
  showCard(play, 'PESCA', 1.1);
  takeItem(play, 'ITEMSSD');
  say(play, LINES.ssdHooked);
  think(play, LINES.ssdFound);
}

/**
 * The ladders differ in their thing and their tank; the place of arrival, 640, is the same for
 * both.
 */
const ladderInto = (on: ThingName, tank: RoomName): Hotspot<Chapter3> =>
  door(on, LINES.nameLadder, [tank, 640], { within: 50, sound: '0ENTERWATER.mp3', pose: 'bends' });

export const CENTER_THREE: Room<Chapter3> = {
  things: [
    at('FONDOPC3', 0, 0),
    at('FRONTTUBES', 700, -20, { layer: 'PP' }),
    at('FRONTHOSE', 1500, -20, { layer: 'PP' }),
    at('PORTATORNAPC2', 75, 250, { z: 1 }),
    at('GRIGLIAPC3', 400, 590, { z: 2, look: (play) => ({ animation: play.TROVATOSSD }) }),
    at('SCAFFALESX', 560, 200, { z: 2 }),
    at('SCALETTA1', 770, 330, { z: 2 }),
    at('CISTERNASX', 890, 110, { z: 1 }),
    at('SCALETTA2', 1110, 330, { z: 2 }),
    at('CISTERNADX', 1240, 110, { z: 1 }),
    at('PC3DX', 1480, 150, { z: 2, look: (play) => ({ animation: play.GANCIOPRESO }) }),
    at('GANCIOFISICO', 1620, 570, { z: 3, when: (play) => play.GANCIOPRESO === 0 }),
  ],
  hotspots: [
    // From this side it opens at a touch.
    door('PORTATORNAPC2', LINES.nameGate, ['PC2', 'PORTAPC3'], { sound: undefined, within: 200 }),
    {
      on: 'GRIGLIAPC3',
      name: LINES.nameGrate,
      act: examine(aboutGrille),
      use: {
        ITEMPDPORCO: examine(LINES.grilleCrowbar),
        ITEMHEROKEY: examine(LINES.grilleWrench),
        ITEMCORDA: examine(LINES.grilleRope),
        ITEMGANCIO: examine(LINES.grilleHook),
        ITEMRAMPINO: examine(LINES.grilleGrapple),
        ITEMCALAMITA: fishForSsd,
      },
    },
    {
      on: 'SCAFFALESX',
      name: LINES.nameShelf,
      act: examine([LINES.leftShelf1, LINES.leftShelf2, LINES.leftShelf3]),
    },
    ladderInto('SCALETTA1', 'UNDERWATERSX'),
    { on: 'CISTERNASX', name: LINES.nameTank, act: examine([LINES.leftTank1, LINES.leftTank2]) },
    ladderInto('SCALETTA2', 'UNDERWATERDX'),
    { on: 'CISTERNADX', name: LINES.nameTank, act: examine([LINES.rightTank1, LINES.rightTank2]) },
    {
      on: 'GANCIOFISICO',
      // From wherever he looks at the shelf.
      within: 190,
      first: true,
      // The box comes forward after two searches. It shares the counter with the shelf, so the
      // third line is next whichever of the two he uses.
      when: (play) => play.CC2DX > 1,
      name: LINES.nameHalfOpenBox,
      act: searchRightShelf,
    },
    {
      on: 'PC3DX',
      name: LINES.nameShelf,
      act: searchRightShelf,
      use: { ITEMPDPORCO: searchRightShelf, ITEMCORDA: searchRightShelf },
    },
  ],
  enter: (play) => checkpoint(play, 55),
};
