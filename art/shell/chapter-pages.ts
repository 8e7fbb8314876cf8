// The menu's pictures, one for each page: what waits for the player there, seen from a little closer.
import { shadowOf } from '../core/colour.ts';
import { flattened } from '../core/composition.ts';
import { box, circle, contactShadow, ellipse, glow, placed, stroked } from '../core/drawing.ts';
import type { Box } from '../core/geometry.ts';
import { halo, rimmed } from '../core/light.ts';
import { drawFigure } from '../figure/figure.ts';
import { walk } from '../figure/gait.ts';
import { CROWBAR, RAKE } from '../figure/held.ts';
import { drawParrot } from '../figure/parrot.ts';
import { pose } from '../figure/pose.ts';
import { POSES } from '../figure/poses.ts';
import { reachFor } from '../figure/reach.ts';
import { talkingAtDesk } from '../figure/staff.ts';
import { drawCapsuleMonster, MONSTER_MOTIONS, MONSTERS } from '../foes/capsule-monster.ts';
import { EYE_PLANT } from '../foes/eye-plant.ts';
import { drawOctopusArms, drawOctopusHead } from '../foes/octopus.ts';
import { drawGuard } from '../foes/prison-guard.ts';
import { drawFlask } from '../items/glassware.ts';
import { drawBanana, drawBananaPeel } from '../nature/fruit.ts';
import { HALL_PICTURES, HALL_SPRITES } from '../rooms/chapter1/entrance-hall.ts';
import { drawReception, drawTicketMachine } from '../rooms/chapter1/hall-things.ts';
import { CLINIC_PICTURES, CLINIC_SPRITES } from '../rooms/chapter2/clinic-corridor.ts';
import { PLANT_HALL, PLANT_HALL_SPRITES } from '../rooms/chapter3/plant-hall.ts';
import { CELL_BLOCK_PICTURES, CELL_BLOCK_SPRITES } from '../rooms/chapter4/cell-block.ts';
import { DUNGEON_PICTURES } from '../rooms/chapter4/dungeon-things.ts';
import { PLEADING } from '../rooms/chapter4/prisoners.ts';
import { CAPSULE_PICTURES, CAPSULE_SPRITES } from '../rooms/chapter5/capsule-rooms.ts';
import { drawBeachSet } from '../rooms/chapter6/beach.ts';
import { drawOldBoat } from '../rooms/chapter6/old-boat.ts';
import { FAIR_SKY, FAIR_STREET, RAIN_SKY, RAIN_STREET, TOWN_SPRITES } from '../rooms/town/davi-town.ts';
import {
  drawBall,
  drawBench,
  drawBuck,
  drawButterfly,
  drawPlaneTree,
  drawStreetLamp,
} from '../rooms/town/town-things.ts';
import { drawOpenUmbrella, drawToolbox, drawTreasure } from './props.ts';

/**
 * Where both lists have a name, the dungeon's picture wins, because it is spread last.
 */
const CELL_PICTURES = { ...CELL_BLOCK_PICTURES, ...DUNGEON_PICTURES };

/**
 * The proportion is 16:9. Both window and framed work from this size, so a change here changes how
 * much of a room is seen, not the zoom.
 */
export const PAGE = { width: 512, height: 288 };

/** What the page shows of a room. A `zoom` of 0.4 would be the player's whole view. */
const window = (left: number, top: number, zoom: number) => ({
  x: left,
  y: top,
  width: PAGE.width / zoom,
  height: PAGE.height / zoom,
});

/**
 * Moves and scales the room so that the view's upper left corner lands on 0,0 of the page. In the
 * fair town, with the corner at 60, 96 and zoom 0.515, his feet at 480, 634 come out at 216.3,
 * 277.07. It does not clip what lies outside the page.
 */
function framed(view: Box, content: string): string {
  // The zoom is won back from the width alone, so the view must have the page's proportion, as
  // window gives it.
  const zoom = PAGE.width / view.width;
  // The border is drawn outside the scaled part, so it stays 4 wide at any zoom. Its 2 of inset
  // keeps the whole line on the page.
  return (
    placed(-view.x * zoom, -view.y * zoom, content, { scale: zoom }) +
    box(2, 2, PAGE.width - 4, PAGE.height - 4, 'none', { line: '#fff4d8', width: 4 })
  );
}

/** The ball is up there, and the tree is taller than he is. */
function drawFairTown(): string {
  const wishing = pose({ face: { look: { x: 1, y: -1 } } }, POSES.lookUp);
  // Shows 994 x 559 of the room. The same view goes to framed and to the backgrounds; if they
  // differed, the part painted would not be the part shown.
  const view = window(60, 96, 0.515);
  // The ball's middle comes to 235, 175 and its lower edge to 208, which rests it on the fork of
  // the tree at 235, 210. It follows the tree because it lies in front of the leaves.
  return framed(
    view,
    flattened(FAIR_SKY, TOWN_SPRITES, view) +
      flattened(FAIR_STREET, TOWN_SPRITES, view) +
      placed(0, 100, drawPlaneTree()) +
      placed(200, 140, drawBall()) +
      placed(780, 420, drawBench()) +
      placed(480, 634, drawFigure(wishing), { mirror: true }) +
      placed(590, 450, drawBuck(0.2)) +
      placed(700, 330, drawButterfly('#f2b632', 0.1)) +
      placed(860, 260, drawButterfly('#5aa2e0', 0.6)),
  );
}

function drawRainyTown(): string {
  const wet = pose(
    { face: { eyes: 0.85, brow: { tilt: -6, raise: 1 }, mouth: 'flat', look: { x: 1, y: -0.6 } } },
    walk(0.02),
  );
  // Works out the near arm for a hand at 40, -128, measured from the feet with up as negative.
  const sheltered = reachFor(wet, 'near', [40, -128]);
  // The angle must come from the pose after the reach; the arm of wet is not yet the one that
  // holds the umbrella.
  const umbrella = placed(0, 0, drawOpenUmbrella(), { turn: sheltered.nearArm.fore + 4 });
  // Copies side by side, 640 apart, carry the rain across the view, which runs from 660 to about
  // 1574. The const assertion keeps the sprite's name a literal instead of any string.
  const rain = [0, 640, 1280].map((x) => ({ sprite: 'farRain', x, y: 0 }) as const);
  const view = window(660, 146, 0.56);
  // The glow lies on the street but behind the lamp. Both sheets of rain come last, so they fall
  // in front of the boy and the dog.
  return framed(
    view,
    flattened(RAIN_SKY, TOWN_SPRITES, view) +
      flattened(RAIN_STREET, TOWN_SPRITES, view) +
      `<defs>${glow('lamp', [
        [0, '#ffe08a', 0.75],
        [1, '#ffe08a', 0],
      ])}</defs>` +
      circle(1290, 210, 230, 'url(#lamp)') +
      placed(1250, 110, drawStreetLamp(true)) +
      placed(980, 634, drawFigure(sheltered, { held: umbrella })) +
      placed(1120, 452, drawBuck(0.7)) +
      flattened(rain, TOWN_SPRITES, view) +
      flattened(
        [0, 640, 1280].map((x) => ({ sprite: 'nearRain', x, y: 0 }) as const),
        TOWN_SPRITES,
        view,
      ),
  );
}

/** A ticket, a repair, and home again. */
function drawReceptionHall(): string {
  const arriving = pose(
    {
      nearArm: { upper: -8, fore: 4, hand: 'fist' },
      farArm: { upper: 40, fore: 116, hand: 'open' },
      face: { turn: 0.3 },
    },
    POSES.talk,
  );
  // Turned by the forearm's angle, as the umbrella is, so a new arm pose carries the toolbox with
  // it.
  const toolbox = placed(0, 0, drawToolbox(), { turn: arriving.nearArm.fore });
  const view = window(830, 176, 0.6);
  // The background is the room's own first frame, so the page follows changes made to the hall.
  // Machine and desk are painted before him and stay behind him.
  return framed(
    view,
    flattened(HALL_PICTURES.FONDOHALL.animations[0].frames[0], HALL_SPRITES, view) +
      placed(900, 322, flattened(drawTicketMachine())) +
      placed(1268, 306, flattened(drawReception(talkingAtDesk(0.1)))) +
      placed(1150, 634, drawFigure(arriving, { held: toolbox })),
  );
}

/** It never blinks, and it has seen him. */
function drawClinic(): string {
  const sneaking = pose(
    {
      nearFoot: { lift: 16, pitch: 20 },
      face: { eyes: 1.1, look: { x: 1.3, y: -0.4 }, mouth: 'flat', brow: { tilt: -12, raise: 0 } },
    },
    POSES.scared,
  );
  const view = window(1180, 128, 0.56);
  // The plant is picked by its place in the list of animations; a new order there would show
  // another movement here.
  return framed(
    view,
    flattened(CLINIC_PICTURES.FONDOWORKING.animations[0].frames[0], CLINIC_SPRITES, view) +
      placed(1620, 232, flattened(EYE_PLANT.animations[2].frames[0])) +
      placed(1440, 634, drawFigure(sneaking, { costume: 'clown' })),
  );
}

/** Nobody has fed her today. */
function drawProcessing(): string {
  const brave = pose({ face: { mouth: 'grit', sweat: 1 } }, POSES.strikeWindUp);
  const view = window(330, 118, 0.535);
  // Apart from him, what is seen comes from PLANT_HALL itself. His feet land at about 123, 276 on
  // the page, close to the lower border.
  return framed(
    view,
    flattened(PLANT_HALL, PLANT_HALL_SPRITES, view) + placed(560, 634, drawFigure(brave, { held: CROWBAR })),
  );
}

/** Something of the cell block, at its place there. Of the background, name the part that will be seen. */
const cellThing = (name: keyof typeof CELL_PICTURES, x: number, y: number, view?: Box): string =>
  placed(x, y, flattened(CELL_PICTURES[name].animations[0].frames[0], CELL_BLOCK_SPRITES, view));

/** The guard has been dead for years, but he has never slipped before. */
function drawCells(): string {
  const tiptoe = pose(
    {
      nearFoot: { lift: 20, pitch: 24 },
      nearArm: { upper: -30, fore: 20, hand: 'fist' },
      farArm: { upper: 80, fore: 150, hand: 'point' },
      face: { look: { x: 1.2, y: 0.2 }, mouth: 'grin', brow: { tilt: 8, raise: 3 } },
    },
    POSES.scared,
  );
  const view = window(930, 186, 0.57);
  // The prisoner is placed before SBARREDX and the pieces after it, so they are painted over him.
  // The tiptoeing figure, the peel and the guard come last, in front of the whole cell. Only the
  // background is given the view; the small pieces are flattened whole.
  return framed(
    view,
    cellThing('FONDOSECURITY1', 0, 0, view) +
      cellThing('SECURITYROOM', 1100, 230) +
      placed(1590, 610, drawFigure(PLEADING, { costume: 'zuro' }), { mirror: true, scale: 0.86 }) +
      cellThing('SBARREDX', 1340, 180) +
      cellThing('PORTACELLADX', 1710, 310) +
      cellThing('PILASCHELETRI', 1800, 400) +
      cellThing('LUCICAP4', 890, 100) +
      cellThing('LUCICAP4', 1530, 100) +
      placed(1420, 652, drawFigure(tiptoe, { held: placed(0, 4, drawBanana()) }), { mirror: true }) +
      placed(1268, 650, drawBananaPeel()) +
      placed(1110, 650, drawGuard(0.1)),
  );
}

/** A tall glass, 180 x 400, and what breathes in it; 0,0 is the floor under its middle. */
function drawCapsule(kind: number, awake = false): string {
  // One switch, awake, decides the light, the monster's motion and place, the cracks and the lamps
  // in the base.
  const [light, steel] = [awake ? '#ff5f96' : '#8fe0c8', '#5c4a78'];
  // The same kind of value as a motion returns, a monster with its pose, but with the eyes shut.
  const asleep = { kind: MONSTERS[kind], pose: pose({ face: { eyes: 0 } }, POSES.idle) };
  const inside = drawCapsuleMonster(awake ? MONSTER_MOTIONS.growl(MONSTERS[kind], 0.9) : asleep);
  const cracks =
    'M84 -230L52 -214L60 -186L26 -170M52 -214L30 -236M60 -186L84 -176M26 -170L10 -190M26 -170L22 -140';
  // The monster stands between the tinted back of the tank and a pale front pane, which makes it
  // look enclosed. Base and cap are painted after the glass and overlap it by 8, hiding its round
  // ends. The halo's name contains the kind, so two tanks of one kind on a page would share it.
  return (
    halo(`tank${kind}`, 0, -200, 230, light, awake ? 0.8 : 0.45, 290) +
    contactShadow(112) +
    box(-84, -378, 168, 350, '#28405c', { radius: 60 }) +
    box(-84, -378, 168, 350, light, { radius: 60, opacity: 0.34 }) +
    placed(awake ? -14 : 0, -42, inside, { scale: 0.92 }) +
    box(-84, -378, 168, 350, '#d8fff4', { radius: 60, opacity: 0.16, line: '#d8fff4', width: 5 }) +
    stroked('M-58 -330L-58 -250M-44 -346L-44 -300M60 -120L60 -80', '#ffffff', 7, 0.55) +
    (awake ? stroked(cracks, '#ffffff', 4, 0.95) : '') +
    box(-98, -36, 196, 36, steel, { radius: 6, line: shadowOf(steel, 0.7), width: 3 }) +
    box(-70, -404, 140, 34, steel, { radius: 8, line: shadowOf(steel, 0.7), width: 3 }) +
    [-40, 0, 40].map((x) => circle(x, -18, 6, awake ? '#ff5f96' : '#b6ff6a')).join('')
  );
}

/** The glass is not thick enough. */
function drawLaboratories(): string {
  const creeping = pose({ head: -2, face: { look: { x: 1.3, y: -0.2 } } }, POSES.scared);
  const view = window(290, 176, 0.6);
  // The waking tank stands 12 lower than the sleeping ones and so looks nearer. He comes after all
  // three, with a pink rim from the alarm light.
  return framed(
    view,
    flattened(CAPSULE_PICTURES.FONDOTECHE2.animations[0].frames[0], CAPSULE_SPRITES, view) +
      placed(1090, 622, drawCapsule(4)) +
      placed(850, 622, drawCapsule(1)) +
      placed(400, 634, drawCapsule(0, true)) +
      placed(650, 654, rimmed('alarm', drawFigure(creeping), '#ff9fc0', [2.4, -1.4], 3), { mirror: true }) +
      drawFlask(746, 640, '#e2483f'),
  );
}

/** Whoever digs with his back to the sea will not see who is interested. */
function drawSeaside(): string {
  // The inner reach sets the near arm, the outer one starts from that result and adds the far arm,
  // so both hands end up on the rake.
  const digging = reachFor(
    reachFor(
      pose(
        {
          hip: { x: -6, y: 10 },
          lean: 14,
          bend: 3,
          head: -4,
          nearFoot: { x: -24 },
          farFoot: { x: 26 },
          face: { look: { x: 1.1, y: 0.9 }, mouth: 'grin', brow: { tilt: 0, raise: 2 } },
        },
        POSES.idle,
      ),
      'near',
      [34, -112],
    ),
    'far',
    [62, -80],
  );
  // Read after both reaches; the 38 taken off sets the rake at a slant to the forearm.
  const rake = placed(0, 0, RAKE, { turn: digging.nearArm.fore - 38 });
  const view = window(330, 160, 0.58);
  // Head and arms are given the same state, so they move as one animal.
  const curious = { sway: 0.2, from: 'spread' as const };
  // The ellipses are 92 wide and at most 60 apart, so they form one band of foam from 834 to 1206.
  // It lies over the height 476, where the octopus is cut off, and hides the straight cut.
  const foam = [880, 930, 990, 1050, 1110, 1160].map((x, i) =>
    ellipse(x, 476 + (i % 2) * 4, 46, 9, '#f2fffa', 0.95),
  );
  // The arms marked behind go before the head, and both are clipped at the waterline. Foam, boat,
  // parrot, treasure and digger follow and are not clipped.
  return framed(
    view,
    drawBeachSet(0.8) +
      '<clipPath id="above-water"><rect x="700" y="0" width="580" height="476"/></clipPath>' +
      '<g clip-path="url(#above-water)">' +
      placed(1010, 440, drawOctopusArms(curious, 'behind'), { scale: 0.7 }) +
      placed(1024, 392, drawOctopusHead(curious), { scale: 0.82 }) +
      '</g>' +
      foam.join('') +
      placed(478, 516, drawOldBoat(), { scale: 0.92 }) +
      placed(600, 434, drawParrot(), { scale: 0.92, mirror: true }) +
      placed(660, 640, drawTreasure()) +
      placed(800, 640, drawFigure(digging, { costume: 'beach', held: rake }), { mirror: true }),
  );
}

/**
 * The pages are painted once, when the module loads, and their order is the order of the menu's
 * pages. It has to stand below window and cellThing, which are constants and cannot be used before
 * their own lines have run.
 */
export const CHAPTER_PAGES: string[] = [
  drawFairTown(),
  drawRainyTown(),
  drawReceptionHall(),
  drawClinic(),
  drawProcessing(),
  drawCells(),
  drawLaboratories(),
  drawSeaside(),
];
