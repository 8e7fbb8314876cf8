// Portraits for the dialogue box: whoever speaks, head and shoulders, looking towards the line.
import type { Portrait } from '../../src/content/speakers.ts';
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { box, ellipse, filled, glow, inked, placed, stroked } from '../core/drawing.ts';
import type { Point } from '../core/geometry.ts';
import { COSTUMES, type CostumeName } from '../figure/costumes.ts';
import { drawHead } from '../figure/figure.ts';
import { drawOwlHead, OWL_COLOURS } from '../figure/owl.ts';
import { drawParrotBody, drawParrotHead } from '../figure/parrot.ts';
import { type PoseChange, pose } from '../figure/pose.ts';
import { drawTorso } from '../figure/torsos.ts';
import { drawBone, drawRibs, drawSkull } from '../foes/bones.ts';
import { LADIES_CUBICLE } from '../rooms/chapter1/cubicles.ts';

/**
 * Draws framed portraits by name. SITTERS pairs each name with a background colour and a bust,
 * which is finished markup made when the module loads; person makes it from the torso and head
 * that the figures use, while the door, the owl, the parrot and the skeleton have drawings of
 * their own. Busts share one coordinate system with the head around 0,0, so drawPortrait can set
 * any of them into the frame with the same shift and scale.
 */
interface Sitter {
  background: string;
  /** Head and shoulders; the centre of the head is 0,0. */
  bust: string;
}

/** Bodies are narrow beside their big heads. In a portrait the shoulders are as wide as the frame. */
function broadShoulders(x: number, y: number): Point {
  // Widening happens around x 2, the middle of the body, and grows with the distance from it, so
  // the neck stays fairly narrow while the shoulders spread. For x 22 the distance is 20, the
  // factor 1.35 + 0.68 = 2.03, and the result 42.6; x -18 gives -38.6, just as far to the other
  // side. Downwards, y -76 lands on 32 and each further unit counts 1.5.
  const aside = x - 2;
  return [2 + aside * (1.35 + 0.034 * Math.abs(aside)), 32 + (y + 76) * 1.5];
}

/**
 * Both parts go through the same function, so hanging parts keep their place on the widened torso.
 */
const BUST = { torso: broadShoulders, hanging: broadShoulders };

/** Somebody who has a figure in the rooms: the same head, the same clothes. */
const person = (background: string, costume: CostumeName, face: PoseChange['face'], aside = 0): Sitter => ({
  background,
  bust: placed(aside, 0, drawTorso(BUST, COSTUMES[costume]) + drawHead(pose({ face }), costume)),
});

/** Nobody to be seen. But whoever cries in there does it thoroughly. */
function drawCryingDoor(): string {
  // The colours come from the cubicle in the room, so a change there reaches the portrait as well.
  const { colour, wall } = LADIES_CUBICLE;
  const water = '#8fdcf2';
  // Two jets that begin at y -26, just above the door's top edge at -22, and arch outwards to end
  // at y -8, over the first pair of tears.
  const jets = 'M-8 -26C-14 -66 -50 -62 -54 -8M12 -26C18 -66 56 -62 60 -8';
  // The point x, y lies in the round part of the drop: the tip is 15 above it and the bottom 9
  // below.
  const tear = (x: number, y: number) =>
    inked(
      `M${x} ${y - 15}C${x + 9} ${y - 2} ${x + 9} ${y + 9} ${x} ${y + 9}C${x - 9} ${y + 9} ${x - 9} ${y - 2} ${x} ${y - 15}Z`,
      water,
      2.6,
    ) + ellipse(x - 3, y + 2, 2, 3.4, '#ffffff', 0.9);
  // Painted from back to front: wall, tiles, water, door. The door has to follow the tears and
  // jets so that they seem to come from behind it. The dark stroke of 12 under the water's 7
  // leaves an outline of 2.5.
  return (
    filled('M-80 -80L90 -80L90 90L-80 90Z', lightOf(wall, 0.45)) +
    stroked(
      'M-80 -44L90 -44M-80 -4L90 -4M-80 36L90 36M-58 -44L-58 -4M62 -44L62 -4M-48 36L-48 90M54 36L54 90',
      shadowOf(wall, 0.1),
      2,
    ) +
    stroked(jets, LINE, 12) +
    stroked(jets, water, 7) +
    tear(-54, 14) +
    tear(60, 14) +
    tear(-56, 50) +
    tear(62, 50) +
    inked('M-38 -22L42 -22L42 90L-38 90Z', colour) +
    filled('M-38 -22L-26 -22L-26 90L-38 90Z', shadowOf(colour, 0.28)) +
    filled('M-18 -6L24 -6L24 20L-18 20ZM-18 34L24 34L24 90L-18 90Z', shadowOf(colour, 0.2)) +
    inked('M12 20L38 20L38 44L12 44Z', '#e6ebe8', 2.8) +
    filled('M17 25L33 25L33 39L17 39Z', '#d8404a')
  );
}

/** Freedom; her breast feathers are speckled like her brow. */
function drawOwlBust(): string {
  // These come from the owl's own palette, so the body drawn here matches the head from
  // drawOwlHead.
  const { feathers, shadow, breast } = OWL_COLOURS;
  // Three crescents, 18 apart around x 4, the middle of the breast. Both curves join the same two
  // ends; the lower one sinks to y 66 in the middle and the upper one to 63.5, so a speckle is 2.5
  // thick there.
  const speckles = [-14, 4, 22].map((x) => `M${x - 4} 62Q${x} 70 ${x + 4} 62Q${x} 65 ${x - 4} 62Z`);
  // The head comes last and covers the top of the body. The shadow repeats the left outline of the
  // body, so changing one curve means changing the other.
  return (
    inked('M-54 90C-66 60 -58 30 -38 6L42 6C62 30 70 60 58 90Z', feathers) +
    filled('M-54 90C-66 60 -58 30 -38 6L-20 10C-36 40 -38 70 -32 90Z', shadow) +
    inked('M-28 90C-30 60 -18 44 4 44C28 44 40 60 36 90Z', breast, 2.2) +
    filled(speckles.join(''), feathers) +
    drawOwlHead(pose({ face: { look: { x: 0.5 } } }).face)
  );
}

/** Held together by vines, like all of them. */
const drawSkeletonBust = (): string =>
  drawBone([-2, 20], [0, 48], { half: 6, vine: false }) +
  drawRibs((x, y) => [x * 2, 38 + (y + 71) * 1.5], 3) +
  placed(0, -8, drawSkull({ jaw: 0.5, rage: 0, look: { x: 0.8, y: 0 } }, { line: 3.3 }), { scale: 0.9 });

/** Tolvan, when there is nothing to grin about. */
const worried = (background: string, costume: CostumeName): Sitter =>
  person(background, costume, {
    eyes: 0.8,
    look: { x: 1, y: 0.1 },
    brow: { tilt: -26, raise: -6 },
    mouth: 'frown',
    sweat: 1,
  });

/**
 * The Record type demands an entry for each Portrait, so a new name in that type does not compile
 * until it has a sitter here. Whatever a face leaves out is filled in by pose. The guard's last
 * argument moves his whole bust 9 to the left, which is about 6 in the frame after scaling.
 */
const SITTERS: Record<Portrait, Sitter> = {
  tolvan: person('#f0c65a', 'work', { brow: { raise: 2 } }),
  tolvanInCoat: person('#9fd3dc', 'coat', {
    look: { x: 1.1, y: -0.2 },
    brow: { tilt: -10, raise: 5 },
    mouth: 'grin',
    sweat: 1,
  }),
  tolvanAsClown: person('#ee9a6c', 'clown', {
    eyes: 0.72,
    look: { x: 1, y: 0.1 },
    brow: { tilt: 4, raise: -2 },
    mouth: 'flat',
  }),
  tolvanInTrunks: person('#7fd3de', 'beach', { brow: { tilt: -4, raise: 4 }, mouth: 'grin' }),
  tolvanWorried: worried('#f0c65a', 'work'),
  tolvanWorriedInCoat: worried('#9fd3dc', 'coat'),
  tolvanWorriedAsClown: worried('#ee9a6c', 'clown'),
  tolvanWorriedInTrunks: worried('#7fd3de', 'beach'),
  duv: person('#8fd0b0', 'receptionist', { brow: { tilt: -4, raise: 3 } }),
  vuzer: person('#b9b2e0', 'cleaner', {
    eyes: 0.8,
    look: { x: 0.6, y: 0.6 },
    brow: { tilt: -12, raise: 1 },
    mouth: 'frown',
  }),
  zirevu: person('#7fa3b8', 'zirevu', {
    eyes: 0.82,
    look: { x: 1, y: -0.3 },
    brow: { tilt: -16, raise: 3 },
    mouth: 'flat',
  }),
  doctor: person('#a5c48a', 'doctor', {
    eyes: 0.86,
    look: { x: 1.1, y: 0 },
    brow: { tilt: 4, raise: 2 },
    mouth: 'flat',
  }),
  guard: person('#d98a6a', 'guard', { brow: { tilt: 16, raise: -3 }, mouth: 'flat' }, -9),
  bystander: person('#e8b860', 'employee', {
    eyes: 1.12,
    look: { x: 1.1, y: 0 },
    brow: { tilt: -16, raise: 4 },
    mouth: 'ouch',
    sweat: 1,
  }),
  secondBystander: person('#8fb4d8', 'colleague', {
    eyes: 1.05,
    look: { x: -1, y: -0.4 },
    brow: { tilt: -14, raise: 4 },
    mouth: 'flat',
  }),
  zuro: person('#8d93b8', 'zuro', {
    eyes: 0.8,
    look: { x: 0.7, y: 0.5 },
    brow: { tilt: -18, raise: 2 },
    mouth: 'frown',
  }),
  lockedDoor: { background: '#c98f92', bust: drawCryingDoor() },
  owl: { background: '#6f86b8', bust: drawOwlBust() },
  sunbather: person('#f6d873', 'sunbather', { eyes: 0.9, look: { x: 1, y: -0.2 } }),
  lifeguard: person('#8fd4dc', 'lifeguard', { brow: { tilt: 6, raise: 1 }, mouth: 'talk' }),
  womanOnBeach: person('#8ecbe0', 'sunHat', { eyes: 0, brow: { tilt: -6, raise: 3 } }),
  kid: person('#a8d89a', 'kid', { look: { x: 1.1, y: 0.1 }, brow: { tilt: 14, raise: -3 }, mouth: 'flat' }),
  secondWomanOnBeach: person('#f2a58c', 'reader', { eyes: 1.15, brow: { tilt: -8, raise: 6 }, mouth: 'o' }),
  sailor: person('#e8b878', 'sailor', { eyes: 0.8, brow: { tilt: 4, raise: 0 }, mouth: 'none' }),
  parrot: {
    background: '#f2d06a',
    bust: placed(-8, 6, drawParrotBody() + drawParrotHead(0.7), { scale: 0.9 }),
  },
  surfer: person('#6fb8c8', 'surfer', { eyes: 0.85, look: { x: 1, y: -0.4 }, brow: { tilt: -6, raise: 3 } }),
  dealer: person('#b79ad8', 'dealer', {
    look: { x: 1.1, y: 0.2 },
    brow: { tilt: 8, raise: 5 },
    mouth: 'grin',
  }),
  barmaid: person('#f0a878', 'barmaid', { eyes: 0.92, brow: { tilt: -4, raise: 3 } }),
  silentMan: person('#9fb6c8', 'silentMan', { eyes: 0, mouth: 'none' }),
  skeleton: { background: '#7d6f9c', bust: drawSkeletonBust() },
};

/** A framed portrait in a square of 100 units. */
export function drawPortrait(name: Portrait): string {
  // The bust is scaled by 0.68 and its origin goes to 47, 48, so the head sits close to the middle
  // of the frame and whatever sticks out is clipped.
  const { background, bust } = SITTERS[name];
  // Used twice: as the last colour of the glow and as the ground under it, so the two blend.
  const edge = shadowOf(background, 0.35);
  // The box with the glow is larger than the frame and centred on 67, 33, which puts its middle
  // above and to the right of the portrait's. The thin rim is drawn after the clipped group has
  // closed; inside it, the outer half of its line would be cut away at 4 and 96.
  return (
    `<defs>${glow('light', [
      [0, lightOf(background, 0.55)],
      [0.7, background],
      [1, edge],
    ])}<clipPath id="frame"><rect x="4" y="4" width="92" height="92" rx="14.5"/></clipPath></defs>` +
    box(0, 0, 100, 100, '#14222c', { radius: 18 }) +
    '<g clip-path="url(#frame)">' +
    box(0, 0, 100, 100, edge) +
    box(-18, -52, 170, 170, 'url(#light)') +
    filled('M60 -10L130 30L60 120L10 120Z', '#ffffff', 0.12) +
    `${placed(47, 48, bust, { scale: 0.68 })}</g>` +
    box(4, 4, 92, 92, 'none', { radius: 14.5, line: '#e9dfc4', width: 1.6 })
  );
}
