import { FIGURES, type Speaker } from '../../content/speakers.ts';
import type { Thing } from '../../engine/thing.ts';
import { LEFT, type Play, RIGHT } from '../play.ts';
import { awayFrom, roomFacts } from '../rooms/room-facts.ts';
import type { SpokenLine } from './facts.ts';
import { reachOf, thingOf } from './reach.ts';

/** Between the middles of two who talk, px: neither hides the other. */
const APART = 150;
/** Where there is less room, rather than walk through the other. */
const CLOSER = [0, 25, 50];
/** From the edge of a desk or the like. */
const BEFORE_DESK = 40;
/** Whoever calls from farther away, px, is heard, but not whom the next press is for. */
const EARSHOT = 300;
/** His middle cannot come nearer to the ends of a room. */
const MARGIN = 110;

/** Whoever speaks, as he stands in this room. */
export function figureOf(play: Play, speaker: Speaker): Thing | undefined {
  const figures = (FIGURES[speaker] ?? []).flatMap((name) => [...play.things[name]]);
  return figures
    .filter((figure) => figure.visible && awayFrom(play, figure) < EARSHOT)
    .sort((a, b) => awayFrom(play, a) - awayFrom(play, b))[0];
}

/** Where he stands while he talks with somebody, on the side from which he has come. */
function placeBeside(play: Play, partner: Thing): number {
  const [player] = play.avatar.middle;
  const [x] = partner.middle;
  const apart = Math.max(APART, partner.width / 2 + BEFORE_DESK);
  const isClose = Math.abs(player - x) < apart / 4;
  const side = (isClose ? play.DIREZIONE === RIGHT : player < x) ? -1 : 1;
  if (Math.abs(player - x) >= apart) return player;
  const places = [side, -side]
    .flatMap((direction) => CLOSER.map((less) => x + direction * (apart - less)))
    .filter((place) => place >= MARGIN && place <= roomFacts(play).width - MARGIN);
  const isFree = (place: number) => letsGo(play, partner) || !isAtExit(play, place);
  return places.find(isFree) ?? places[0] ?? player;
}

/** Before a way out a press would still be for the other. */
const isAtExit = (play: Play, place: number): boolean =>
  !!play.room?.hotspots.some((hotspot) => {
    const thing = hotspot.isWay && thingOf(play, hotspot);
    return thing && Math.abs((hotspot.at?.[0] ?? thing.middle[0]) - place) < reachOf(hotspot, thing);
  });

/** Who has no more to say after a talk wants no further press, and so keeps nobody from a way out. */
const letsGo = (play: Play, partner: Thing): boolean =>
  !!play.room?.hotspots.some((hotspot) => hotspot.isMute && thingOf(play, hotspot) === partner);

/** Steps back to his place, with his eyes on the other. */
function stepBack(play: Play, place: number, partner: Thing): void {
  const { body, middle } = play.avatar;
  if (!body.onFloor) return;
  const gap = place - middle[0];
  if (Math.abs(gap) > Math.abs(body.slide) + 4) body.press(gap < 0 ? 'left' : 'right');
  play.DIREZIONE = partner.middle[0] < place ? LEFT : RIGHT;
}

/** He stands with whomever he speaks to from his own first word on. */
export function faceWhoAnswers(play: Play, lines: readonly SpokenLine[]): void {
  play.speaker = lines.find(([speaker]) => speaker !== 'tolvan')?.[0];
}

/**
 * Whoever speaks to him is seen, and not hidden behind him. Until he walks on, he stands with that person, whom the
 * next press is for.
 */
export function stanceRules(play: Play): void {
  const { speaker } = play;
  play.speaker = undefined;
  const partner = speaker && play.FIGHTMODE === 0 ? figureOf(play, speaker) : undefined;
  if (partner && partner !== play.stance?.partner) {
    play.stance = { partner, place: placeBeside(play, partner) };
  }
  if (play.stance?.partner.isDeleted || play.FIGHTMODE === 1) play.stance = undefined;
  const talks = !!play.conversation || play.VARDIALOGO === 1;
  if (play.stance && talks && !play.pose) stepBack(play, play.stance.place, play.stance.partner);
}
