// The beach of Tidalville and its boardwalk: the looks of everything in them.
import { placed } from '../../core/drawing.ts';
import { sine } from '../../core/geometry.ts';
import { cycle, type Picture, type Piece, states, still } from '../../core/picture.ts';
import { RAKE } from '../../figure/held.ts';
import {
  drawBeachBall,
  drawBinoculars,
  drawCoins,
  drawOyster,
  drawSunscreen,
} from '../../items/seaside-finds.ts';
import { drawTower, drawTowerFlag, drawUmbrella, drawWetSand } from './beach.ts';
import {
  drawBarmaid,
  drawBlissfulWoman,
  drawCastleWithKid,
  drawDealer,
  drawEmptyHammock,
  drawFirstAid,
  drawGirl,
  drawLifeguardInHammock,
  drawNewspaper,
  drawReader,
  drawSailor,
  drawSilentMan,
  drawSurfer,
} from './beach-goers.ts';
import {
  DOOR_SIGNS,
  drawBeachRestroom,
  drawChangingCabin,
  drawFoldedUmbrella,
  drawGangway,
  drawRakeHook,
  drawShowers,
  drawShowerWater,
  drawTurnstile,
  reedGap,
} from './beach-things.ts';
import { drawOldBoat } from './old-boat.ts';
import {
  drawCompasses,
  drawCroissantDome,
  drawDrinksMachine,
  drawFishStand,
  drawGarland,
  drawGunStand,
  drawParadiseBar,
  drawPromenadeBench,
  drawStall,
  drawWayDown,
} from './promenade-things.ts';

/**
 * A closed door gets its sign as a second piece on top, because drawBeachRestroom leaves the white
 * disc empty. The open state takes no sign, as its leaf has swung away from that spot. The roof,
 * the ground shadow and the open leaf all overrun the 150 wide box, so the margin must stay wide
 * enough for them.
 */
const restroom = (sign: string): Picture =>
  states(150, 380, [[drawBeachRestroom(false), placed(75, 144, sign)], drawBeachRestroom(true)], {
    margin: 24,
  });

/**
 * One colour goes into both states, so a cabin keeps its paint when its door opens. The ground
 * shadow runs from 90 - 108 = -18 to 198, which is 18 beyond the box on either side, and the
 * margin of 24 has to cover it.
 */
const cabin = (colour: string): Picture =>
  states(180, 380, [drawChangingCabin(colour, false), drawChangingCabin(colour, true)], { margin: 24 });

/**
 * Both states share the anchor 110,396, which for the folded one is the foot of its pole; if only
 * one is moved, the umbrella jumps when it changes. Folded, it reaches about 402 above its foot
 * even with its lean, so its tip pokes out of the top of the box into the margin.
 */
const umbrella = (colour: string): Picture =>
  states(220, 400, [placed(110, 396, drawUmbrella(colour)), placed(110, 396, drawFoldedUmbrella(colour))], {
    margin: 96,
  });

/** It lies there, or it has been taken. */
const find = (width: number, height: number, drawing: string): Picture =>
  states(width, height, [drawing, ''], { margin: 6 });

/**
 * Built once and shared: the twelve entries below hold this same object, so a change to it shows
 * in all of them.
 */
const WET_SAND = still(160, 120, placed(80, 116, drawWetSand()), { margin: 40 });
/**
 * The keys run from DUNETTE1 to DUNETTE12, since i starts at 0. Object.fromEntries returns a type
 * without the single names, and the cast puts them back. The compiler does not compare the cast
 * with the length of 12, so change both together.
 */
const DUNES = Object.fromEntries(
  Array.from({ length: 12 }, (_, i) => [`DUNETTE${i + 1}`, WET_SAND]),
) as Record<`DUNETTE${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12}`, Picture>;

/** Lamps that one sees only in the evening. */
const light = (
  x: number,
  y: number,
  width: number,
  height: number,
  opacity: number,
  tint = '#ffc070',
): Piece => ({
  sprite: 'glow',
  x: x - width / 2,
  y: y - height / 2,
  width,
  height,
  tint,
  opacity,
});

/**
 * The numbers under animations are the states of a thing, and states() counts its list the same
 * way from 0. Pieces in a frame are painted in order, so the lamp of TORRETTACONTR comes last and
 * glows over the tower; centred at 130,191 and 150 x 100 in size, it starts at 55,141. In state 1
 * of RAGAZZA a phase of 0 picks 'talk' and any other phase 'grin'. The satisfies clause checks the
 * entries but keeps their exact names in the type.
 */
const BEACH = {
  PASSERELLA: still(180, 300, drawTurnstile(), { margin: 20 }),
  RESTROOM1: restroom(DOOR_SIGNS.shell),
  RESTROOM2: restroom(DOOR_SIGNS.fish),
  RESTROOM3: restroom(DOOR_SIGNS.crab),
  CHANGINGROOM1: cabin('#e5576a'),
  CHANGINGROOM2: cabin('#f2c53a'),
  CHANGINGROOM3: cabin('#4fae7c'),
  CHANGINGROOM4: cabin('#3f93c4'),
  BINOCOLO: find(60, 40, placed(30, 20, drawBinoculars(), { scale: 0.52 })),
  SHOWERS: {
    size: [300, 380],
    animations: { 0: { frames: [drawShowers()] }, 1: cycle(4, 2.4, drawFirstAid) },
    margin: 30,
  },
  DOCCETTE: { size: [140, 290], animations: { 0: cycle(4, 0.4, drawShowerWater) }, margin: 40, detail: 0.8 },
  OMBRELLONE2: umbrella('#f0824f'),
  OMBRELLONE3: umbrella('#4fae8a'),
  BAGNANTE1: { size: [200, 90], animations: { 0: cycle(4, 3.2, drawBlissfulWoman) }, margin: 90 },
  BAGNANTE3: { size: [200, 200], animations: { 0: cycle(4, 3.2, drawReader) }, margin: 40 },
  BAGNANTE4: { size: [160, 230], animations: { 0: cycle(4, 3.6, drawSilentMan) }, margin: 30 },
  PALLONE: still(100, 100, placed(50, 54, drawBeachBall())),
  PONTEGGIO: still(240, 190, drawGangway(), { margin: 40 }),
  BARCHETTA2: {
    size: [320, 390],
    animations: {
      0: cycle(4, 3.2, (phase) => placed(160, 380, drawOldBoat(), { turn: 1.5 * sine(phase), scale: 0.96 })),
    },
    margin: 40,
    detail: 0.8,
  },
  RAGAZZA: {
    size: [200, 90],
    animations: {
      0: cycle(4, 3, (phase, i) => drawGirl(phase, 'smile', i === 3)),
      1: cycle(2, 0.4, (phase) => drawGirl(phase * 0.5, phase ? 'grin' : 'talk')),
    },
    margin: 60,
  },
  COCONUTTREE: {
    size: [400, 480],
    animations: { 0: cycle(4, 3.2, drawLifeguardInHammock), 1: cycle(4, 3.2, drawEmptyHammock) },
    margin: 100,
  },
  TORRETTACONTR: {
    size: [260, 500],
    animations: {
      0: cycle(4, 1.2, (wind) => [drawTower(), drawTowerFlag(wind)]),
      1: cycle(4, 1.2, (wind) => [
        drawTower(),
        drawTowerFlag(wind),
        light(130, 191, 150, 100, 0.9, '#ffe08a'),
      ]),
    },
    margin: 30,
  },
  RASTRELLO: states(
    60,
    200,
    [drawRakeHook() + placed(26, 78, RAKE, { turn: 4, scale: 0.92 }), drawRakeHook()],
    {
      margin: 26,
    },
  ),
  CASTELLO: {
    size: [220, 180],
    animations: { 0: cycle(6, 1.8, drawCastleWithKid), 1: { frames: [drawCastleWithKid()] } },
    margin: 50,
  },
  CANNETTE: { size: [200, 400], animations: { 0: reedGap() }, margin: 20 },
  ...DUNES,
  CREMASOLARE: find(60, 40, placed(30, 18, drawSunscreen(), { scale: 0.5, turn: 40 })),
  DOLLARI: find(60, 40, placed(30, 22, drawCoins(), { scale: 0.7 })),
  OSTRICA: states(
    80,
    70,
    [placed(40, 34, drawOyster(false), { scale: 0.92 }), placed(40, 34, drawOyster(true), { scale: 0.92 })],
    { margin: 10 },
  ),
} satisfies Record<string, Picture>;

/**
 * Mind the order of the flags: CROISSANT and PISTOLA draw true in state 0, while BARISTA,
 * NEGOZIANTE and MARINAIO draw false there. In the lit states the lamps follow the things they
 * shine on, so that they lie on top. The widest lamp of BANCARELLA spans 310 - 350 = -40 to 660,
 * which uses up the margin of 40 on both sides of the 620 wide box.
 */
const BOARDWALK = {
  TORNASPIAGGIA: still(180, 300, drawWayDown(), { margin: 20 }),
  BARPARADISO: {
    size: [720, 470],
    animations: {
      0: cycle(4, 2.8, (phase) => [drawParadiseBar(), drawGarland(phase)]),
      1: cycle(4, 2.8, (phase) => [
        drawParadiseBar(),
        drawGarland(phase),
        light(360, 200, 820, 300, 0.42),
        light(360, 40, 260, 220, 0.34, '#7dffd0'),
      ]),
    },
    margin: 40,
    detail: 0.9,
  },
  BARISTA: {
    size: [160, 150],
    animations: {
      0: cycle(4, 1.6, (phase, i) => drawBarmaid(phase, i, false)),
      1: cycle(2, 0.4, (phase, i) => drawBarmaid(phase, i, true)),
    },
    margin: 30,
  },
  CROISSANT: states(100, 80, [drawCroissantDome(true), drawCroissantDome(false)], { margin: 6 }),
  FISHCHIPS: {
    size: [100, 120],
    animations: { 0: cycle(4, 1.6, drawFishStand), 1: { frames: [drawFishStand()] } },
    margin: 16,
  },
  SURFISTA: { size: [200, 340], animations: { 0: cycle(4, 3.2, drawSurfer) }, margin: 30 },
  BANCARELLA: states(
    620,
    470,
    [
      drawStall(),
      [
        drawStall(),
        light(310, 216, 700, 300, 0.4),
        light(196, 164, 120, 130, 0.7),
        light(424, 164, 120, 130, 0.7),
      ],
    ],
    { margin: 40 },
  ),
  BUSSOLE: { size: [120, 100], animations: { 0: cycle(4, 1.2, drawCompasses) } },
  NEGOZIANTE: {
    size: [200, 320],
    animations: {
      0: cycle(4, 2, (phase, i) => drawDealer(phase, i, false)),
      1: cycle(4, 0.9, (phase, i) => drawDealer(phase, i, true)),
    },
    margin: 30,
  },
  PISTOLA: states(160, 90, [drawGunStand(true), drawGunStand(false)], { margin: 16 }),
  DISTRMARE: {
    size: [150, 350],
    animations: { 0: cycle(2, 1.4, (_, i) => drawDrinksMachine(i === 0)) },
    margin: 20,
  },
  MARINAIO: {
    size: [200, 320],
    animations: {
      0: cycle(4, 3.2, (phase, i) => drawSailor(phase, i, false)),
      1: cycle(4, 0.9, (phase, i) => drawSailor(phase, i, true)),
    },
    margin: 30,
  },
  /** 1: with a newspaper that somebody has left. */
  PANCHINA: states(
    200,
    150,
    [drawPromenadeBench(), [drawPromenadeBench(), placed(112, 86, drawNewspaper())]],
    {
      margin: 16,
    },
  ),
} satisfies Record<string, Picture>;

/**
 * Both maps end up in one flat namespace. No name occurs in both now; if one did, the entry of the
 * boardwalk would silently replace that of the beach.
 */
export const BEACH_PICTURES = { ...BEACH, ...BOARDWALK };
