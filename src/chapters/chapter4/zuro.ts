import { CHAPTER4 as LINES } from '../../content/chapter4.ts';
import type { ThingName } from '../../content/things.ts';
import { STEP } from '../../engine/clock.ts';
import { hasSaid, inTurn, talk } from '../../framework/interface/text-boxes.ts';
import { followPlayer, placeBehind } from '../../framework/story/companion.ts';
import { converse } from '../../framework/story/conversation.ts';
import type { Hotspot, SpokenLine } from '../../framework/story/facts.ts';
import {
  type Chapter4,
  gunIsOff,
  hasCard,
  hasShovel,
  zuroComesAlong,
  zuroHasNews,
  zuroIsFree,
} from './memory.ts';

/** Looks of Zuro. */
const STANDS = 0;
export const HANGS_HEAD = 2;
const WALKS_WITH_OWL = 3;
export const STANDS_WITH_OWL = 4;
const WALKS = 6;
export const HOPS_WITH_OWL = 7;

/** Where the top of his picture is while he stands. */
export const ZURO_Y = 330;
const SPEED = 240 * STEP;
const FOLLOWS = { walks: WALKS_WITH_OWL, stands: STANDS_WITH_OWL, speed: 384, near: 130, far: 180 };

/** A talk whose last lines repeat afterwards. */
function tellOnce(
  play: Chapter4,
  lines: readonly SpokenLine[],
  afterwards: readonly SpokenLine[],
  end?: () => void,
): void {
  const [[, first]] = lines;
  if (hasSaid(play, first)) converse(play, afterwards);
  else converse(play, lines, { end });
}

/** In the cell block, by what the story needs of him. */
export function talkToZuro(play: Chapter4): void {
  if (zuroComesAlong(play)) talk(play, 'zuro', inTurn(play, LINES.withYou1, LINES.withYou2));
  else if (!zuroIsFree(play)) {
    const cries = () => play.sound.playIfSilent('0SADMANCRY.mp3');
    converse(play, [
      ['tolvan', LINES.despair1, cries],
      ['zuro', LINES.despair2, cries],
    ]);
  } else if (!gunIsOff(play))
    converse(play, [
      ['tolvan', LINES.nothing1],
      ['zuro', play.PRESIGUANTI === 1 ? LINES.nothing2 : LINES.searchOwnCell],
    ]);
  else if (zuroHasNews(play)) tellOfOwl(play);
  else if (!hasShovel(play)) tellOfShovel(play);
  else tellOfCard(play);
}

function tellOfShovel(play: Chapter4): void {
  const last: SpokenLine[] = [
    ['tolvan', LINES.shovel3],
    ['zuro', LINES.shovel4],
  ];
  tellOnce(play, [['tolvan', LINES.shovel1], ['zuro', LINES.shovel2], ...last], last, () => {
    play.PALAINVISTA = 1;
  });
}

function tellOfCard(play: Chapter4): void {
  const goodbye: SpokenLine[] = [
    ['tolvan', LINES.card3],
    ['zuro', LINES.card4],
  ];
  if (hasCard(play)) {
    converse(play, goodbye);
    return;
  }
  tellOnce(
    play,
    [
      ['zuro', LINES.card1],
      ['tolvan', LINES.card2],
    ],
    goodbye,
    () => {
      play.TESSERAUTILE = 1;
      play.things.TESSERINAV.create({ x: play.avatar.middle[0] - 30, y: 450, z: 7 });
    },
  );
}

export function tellOfOwl(play: Chapter4): void {
  const hangsHead = () => play.things.ZURO.set({ animation: HANGS_HEAD });
  tellOnce(
    play,
    [
      ['tolvan', LINES.starving1],
      ['zuro', LINES.starving2],
      ['tolvan', LINES.starving3],
      ['zuro', LINES.starving4, hangsHead],
    ],
    [
      ['zuro', LINES.starving4],
      ['tolvan', play.VERMIPRESI === 1 ? LINES.wormsOnWay : LINES.wormsUnderTree],
    ],
    () => {
      play.ADESSOPUOIPICCONARE = 1;
      play.PICCONA = Math.max(1, play.PICCONA);
    },
  );
}

/** He answers wherever nothing else is in reach, and holds nobody up in a fight. */
export const COMPANION: Hotspot<Chapter4> = {
  on: 'ZURO',
  within: FOLLOWS.far,
  last: true,
  when: (play) => zuroComesAlong(play) && play.FIGHTMODE === 0,
  act: talkToZuro,
};

/** Lets him into a room behind Tolvan. */
export function bringZuro(play: Chapter4): void {
  if (!zuroComesAlong(play) || play.things.ZURO.exists) return;
  const zuro = play.things.ZURO.create({ y: ZURO_Y, z: 4, animation: STANDS_WITH_OWL });
  zuro.x = placeBehind(play, zuro);
}

/** He has waited behind this door until it was quiet. */
export function zuroLooksIn(play: Chapter4, door: ThingName): void {
  if (!zuroComesAlong(play) || play.things.ZURO.exists) return;
  play.things.ZURO.create({ x: play.things[door].first!.x, y: ZURO_Y, z: 4 });
}

/** Out of his cell, at a walk. */
export function zuroSlipsOut(play: Chapter4): void {
  const zuro = play.things.ZURO.first;
  if (!zuro || !zuroIsFree(play) || zuroComesAlong(play) || play.conversation) return;
  zuro.set({ animation: WALKS, mirrored: false, x: zuro.x + SPEED });
  if (zuro.middle[0] < 1080) return;
  play.things.ZURO.delete();
  // It falls shut behind him.
  play.sound.play('0PORTAXELLA.mp3');
}

/** He looks at Tolvan while they talk, and wherever he just stands about; later he follows, out of every fight. */
export function zuroRules(play: Chapter4): void {
  for (const zuro of play.things.ZURO) {
    if (play.conversation || zuro.animation === STANDS) {
      zuro.mirrored = play.avatar.middle[0] < zuro.middle[0];
    }
    // In the middle of a hop he cannot.
    if (zuroComesAlong(play) && !play.conversation && zuro.y === ZURO_Y) followPlayer(play, zuro, FOLLOWS);
  }
}
