// Who spends the day at the sea: clothes for warm weather, and heads under hats, caps and salt.
// Each has one shape that is recognisable in black: straw brim, visor, cap, pipe, long hair, moustache, flower.
import { LINE, lightOf, shadowOf } from '../core/colour.ts';
import { circle, ellipse, filled, inked, placed, stroked } from '../core/drawing.ts';
import { warp } from '../core/paths.ts';
import type { BodySpace } from './body-space.ts';
import type { Costume } from './costumes.ts';
import { drawFace, type FaceStyle } from './face.ts';
import { drawEar, drawSkull, looseHair, type SkullBuild } from './head.ts';
import type { Face, Pose } from './pose.ts';

/**
 * How far loose hair is pushed off its place, in x and y. Taken from `Pose`, so the heads follow
 * when that type changes.
 */
type Hair = Pose['hair'];

const GOLD = '#f7c23c';
const CREAM = '#fff4d8';

/**
 * Body shapes are drawn upright, with the hips near y 0 and the neck near -71, and take their bend
 * from `warp` with the torso. A path left unwarped would stay behind when he leans.
 */
const CHEST = `M-23 4C-25 -16 -29 -40 -25 -56C-21 -68 -9 -71 2 -71C15 -71 25 -66 27 -54
  C29 -38 27 -16 26 4C10 11 -9 11 -23 4Z`;
/**
 * Starts with the same left edge as `CHEST`, so the shade ends exactly at the outline. Change that
 * edge in both paths. The shades of the garments and heads below are mostly built in this way.
 */
const CHEST_SHADE = `M-23 4C-25 -16 -29 -40 -25 -56C-23 -62 -19 -66 -14 -68C-18 -44 -14 -20 -6 8
  C-14 8 -19 6 -23 4Z`;

/** Hips, neck and a chest in one colour: what all light clothes lie on. */
function drawTrunk({ torso }: BodySpace, costume: Costume, colour: string, shade: string): string {
  // The chest comes last because it hides the joints: the neck runs down to y -60, under a chest
  // that reaches up to -71, and the hips begin at -8, above its hem.
  return (
    inked(warp('M-22 -8C-24 4 -22 12 -16 17C-6 20 8 20 17 16C23 10 25 2 25 -8Z', torso), costume.trousers) +
    inked(warp('M-7 -60L-8 -82L12 -82L11 -60Z', torso), costume.skin, 2.6) +
    filled(warp('M-8 -82L12 -82L11 -70C4 -70 -2 -74 -7 -78Z', torso), costume.skinShadow) +
    inked(warp(CHEST, torso), colour) +
    filled(warp(CHEST_SHADE, torso), shade)
  );
}

/** A top with straps; arms and shoulders are bare. */
export function drawTop(space: BodySpace, costume: Costume): string {
  const { torso } = space;
  // `shirt` means something else in each garment: here the top itself, in the jersey the stripes,
  // in the waistcoat the waistcoat. The last two take the colour of the chest from `sleeve`.
  const colour = costume.shirt ?? CREAM;
  // Has the same hem as `CHEST`, but is cut away at the neck and shoulders, which leaves the two
  // straps.
  const top = `M-23 4C-25 -14 -28 -34 -25 -46L-18 -52L-17 -66L-8 -69C-7 -56 12 -55 14 -70L21 -67L22 -53L28 -47
    C29 -32 27 -14 26 4C10 11 -9 11 -23 4Z`;
  const shade = `M-23 4C-25 -14 -28 -34 -25 -46L-18 -52L-17 -66L-13 -67.500L-12 -50C-16 -34 -14 -14 -6 8
    C-14 8 -19 6 -23 4Z`;
  // The trunk is painted in skin colours first, so whatever the straps leave open shows as bare
  // skin, not as a gap.
  return (
    drawTrunk(space, costume, costume.skin, costume.skinShadow) +
    inked(warp(top, torso), colour, 2.4) +
    filled(warp(shade, torso), shadowOf(colour))
  );
}

/** A jersey up to the neck. `shirt` is the colour of its stripes. */
export function drawJersey(space: BodySpace, costume: Costume): string {
  const { torso } = space;
  // A stripe is centred on x 1 and sags in the middle, which makes the chest look round.
  // `stripe(-62, 21)` runs from x -20 to 22 and hangs about 5 units lower halfway, as a curve goes
  // three quarters of the way to its handles.
  const stripe = (y: number, reach = 25) => `M${1 - reach} ${y}C-10 ${y + 7} 12 ${y + 7} ${1 + reach} ${y}`;
  // `reach` is smaller near the shoulders and the waist, where the chest is narrower; with the
  // full 25 the ends would come closer to its outline or cross it.
  const stripes = [stripe(-62, 21), stripe(-50), stripe(-38), stripe(-26, 24), stripe(-14, 23)].map((path) =>
    stroked(warp(path, torso), costume.shirt, 4.5),
  );
  // Without a `shirt` colour the jersey is plain: the stripes are left out and only the neckline
  // is drawn on the trunk.
  return (
    drawTrunk(space, costume, costume.sleeve, costume.sleeveShadow) +
    (costume.shirt ? stripes.join('') : '') +
    stroked(warp('M-12 -69C-4 -62 12 -62 18 -69', torso), LINE, 2.4)
  );
}

/** A shirt that is open too far, under a waistcoat that is never out of fashion because it never was in it. */
export function drawWaistcoat(space: BodySpace, costume: Costume): string {
  const { torso } = space;
  const colour = costume.shirt ?? GOLD;
  // Built from the inside out: shirt, open neck, chain, then the two fronts, which cover the sides
  // of the neck opening. Between them a slit of 2 to 4 units stays free, from x 7 to 9 at the top
  // and 6 to 10 at the hem, where the shirt shows.
  return (
    drawTrunk(space, costume, costume.sleeve, costume.sleeveShadow) +
    filled(warp('M-5 -71L15 -71L8 -42Z', torso), costume.skin) +
    stroked(warp('M-3 -66Q6 -50 13 -66', torso), GOLD, 2.6) +
    inked(
      warp('M-23 4C-25 -16 -28 -38 -23 -56L-10 -70C-8 -56 0 -44 7 -36L6 8C-6 9 -16 8 -23 4Z', torso),
      colour,
      2.4,
    ) +
    inked(
      warp('M26 4C28 -16 29 -38 26 -54L17 -70C16 -58 13 -46 9 -36L10 8C16 8 22 6 26 4Z', torso),
      colour,
      2.4,
    ) +
    filled(
      warp('M-23 4C-25 -16 -28 -38 -23 -56L-16 -63.500C-18 -44 -14 -20 -8 8.500C-14 8 -19 6 -23 4Z', torso),
      shadowOf(colour),
    ) +
    stroked(
      warp('M-17 -52L-7 -46M-18 -40L-4 -33M-17 -28L-3 -22M18 -50L24 -53M15 -38L26 -42M13 -26L26 -30', torso),
      GOLD,
      2.6,
    )
  );
}

/** Skull, face and ear; what people wear and grow goes around it. */
function drawBareHead(
  face: Face,
  { skin, skinShadow }: Costume,
  style: Partial<FaceStyle>,
  build: SkullBuild = {},
): string {
  // `style` is spread last, so each head overrides only what it needs. The nose colours are
  // derived from the skin and fit any costume unless a head names its own.
  const whole: FaceStyle = {
    brows: '#4a2f2a',
    browWidth: 4,
    iris: '#3d3036',
    nose: shadowOf(skin, 0.14),
    noseLine: shadowOf(skinShadow, 0.3),
    ...style,
  };
  // The face needs the skull below it, and the ear goes on top of both. Hair that should hang
  // behind must be added before this, and hair that falls over the head after it.
  return (
    drawSkull(skin, skinShadow, '#e8705c', face.turn, build) +
    drawFace(face, whole) +
    drawEar(skin, skinShadow, face.turn)
  );
}

/** Combed back from the forehead, over the ear. */
function drawCombedHair(colour: string, hair: Hair): string {
  // One `loose` for the cap, its shade and its shine; with different ones they would slide apart
  // when the hair moves.
  const loose = looseHair(hair);
  // Must be painted after the bare head, as the heads that use it do, or the skull would cover it.
  const cap = `M-30 16C-44 8 -46 -18 -37 -34C-24 -52 6 -58 26 -50C39 -44 42 -32 38 -20
    C28 -33 8 -36 -4 -25C-12 -16 -12 -4 -15 6C-18 4 -20 2 -23 2C-27 6 -28 12 -30 16Z`;
  const shade = `M-30 16C-44 8 -46 -18 -37 -34C-36 -16 -28 -8 -18 -6C-14 -8 -13 -12 -11 -15
    C-13 -7 -14 0 -15 6C-18 4 -20 2 -23 2C-27 6 -28 12 -30 16Z`;
  return (
    inked(warp(cap, loose), colour) +
    filled(warp(shade, loose), shadowOf(colour, 0.38)) +
    stroked(warp('M-26 -36C-12 -48 10 -50 25 -42', loose), lightOf(colour, 0.45), 3)
  );
}

/** The lifeguard: visor, ponytail, white on her nose. */
export function drawLifeguardHead(face: Face, hair: Hair, costume: Costume): string {
  const blond = '#d9a24e';
  const visor = '#f5f3ea';
  const tail =
    'M-28 -36C-50 -56 -66 -40 -62 -18C-60 0 -56 10 -62 20C-44 18 -38 0 -40 -12C-40 -20 -34 -24 -26 -22Z';
  // The ponytail swings twice as far sideways as the combed hair, but does not go up or down with
  // it: a hair offset of -5,7 becomes -10,0.
  const sway = looseHair({ x: hair.x * 2, y: 0 });
  // The tail comes first and so hangs behind the skull. The white on the nose slides with the
  // face, by 9.5 units to the left at a turn of 1 and not at all at 0. The visor band goes over
  // the hair that it holds, and its peak over the band.
  return (
    inked(warp(tail, sway), blond) +
    filled(
      warp(
        'M-46 -46C-62 -40 -62 -26 -61 -14C-60 0 -56 10 -62 20C-52 14 -50 0 -52 -12C-54 -26 -52 -38 -46 -46Z',
        sway,
      ),
      shadowOf(blond, 0.38),
    ) +
    drawBareHead(face, costume, { brows: '#8a5a34', iris: '#3f7a94', lashes: true }, { jaw: -0.06 }) +
    placed(-9.5 * face.turn, 0, stroked('M20 12Q25 10 29 13', '#ffffff', 5)) +
    drawCombedHair(blond, hair) +
    inked('M-39 -18C-18 -36 22 -38 42 -24L42 -14C20 -26 -16 -24 -38 -8Z', visor, 2.6) +
    filled('M-39 -18C-33 -23 -26 -27 -18 -30L-16 -20C-24 -17 -31 -13 -38 -8Z', shadowOf(visor, 0.25)) +
    inked('M8 -29C30 -34 56 -26 64 -12C48 -16 26 -18 6 -19Z', '#d9473f', 2.6) +
    filled('M14 -26C32 -29 48 -24 57 -17C42 -21 28 -22 14 -22Z', lightOf('#d9473f', 0.35))
  );
}

/** A straw hat as wide as its owner's wish to be left alone. */
export function drawSunHatHead(face: Face, hair: Hair, costume: Costume): string {
  const [straw, ribbon, curls] = ['#eccb7c', '#e5576a', '#b98a6a'];
  // Each curl has its own outline. The three big ones are laid before the head, so only what
  // sticks out past the skull is seen.
  const curl = (x: number, y: number, radius: number) => circle(x, y, radius, curls, LINE, 3);
  // The hat is stiff: it is not warped like hair but moved as one piece, by a fifth of the hair's
  // offset, so -5 moves it by -1. Within it the brim comes after the crown and ribbon, because it
  // hides their lower edges. At 136 units it is far wider than the crown.
  return (
    curl(-30, 20, 10) +
    curl(-34, 4, 11) +
    curl(-24, 32, 8) +
    drawBareHead(
      face,
      costume,
      { brows: '#8a624c', browWidth: 3.4, nose: '#e88a74', lashes: true, lips: '#d04a5c' },
      { jaw: 0.08 },
    ) +
    drawCombedHair(curls, hair) +
    circle(-23, 20, 4.5, '#f7f3ea', LINE, 2) +
    placed(
      hair.x * 0.2,
      0,
      inked('M-34 -20C-38 -54 -20 -62 4 -62C30 -62 42 -52 38 -22Z', straw) +
        filled('M-34 -20C-38 -54 -20 -62 -2 -62C-22 -54 -24 -36 -20 -20Z', shadowOf(straw)) +
        filled('M-35 -36C-14 -44 20 -45 40 -37L39 -24L-35 -22Z', ribbon) +
        filled('M-35 -36C-30 -38 -26 -39 -22 -40L-20 -22L-35 -22Z', shadowOf(ribbon)) +
        inked(
          'M-66 -6C-64 -26 -28 -31 4 -31C36 -31 68 -26 70 -10C48 -20 24 -21 4 -20C-20 -19 -46 -16 -66 -6Z',
          straw,
        ) +
        filled(
          'M-66 -6C-64 -20 -46 -26 -28 -29C-38 -24 -42 -20 -44 -14C-52 -12 -60 -9 -66 -6Z',
          shadowOf(straw),
        ) +
        stroked('M-20 -26C2 -29 34 -28 56 -20M-8 -56C6 -59 20 -58 28 -53', lightOf(straw, 0.6), 2.4),
    )
  );
}

/** A black bob, glasses like a cat, and a murder on page 212. */
export function drawReaderHead(face: Face, hair: Hair, costume: Costume): string {
  const black = '#3a3350';
  const frames = '#2fa79a';
  const loose = looseHair(hair);
  const back = 'M-30 -20C-48 0 -48 26 -42 40C-32 44 -20 42 -12 38L-12 -10Z';
  const bob = `M-36 30C-50 0 -48 -34 -30 -48C-10 -60 24 -58 38 -42C45 -32 43 -22 41 -14C30 -20 4 -22 -8 -18
    C-10 -4 -10 14 -14 32C-22 36 -30 34 -36 30Z`;
  const shade = 'M-36 30C-50 0 -48 -34 -30 -48C-34 -24 -28 0 -22 34C-28 34 -32 32 -36 30Z';
  // Both lenses are in one path, so a single call paints the pair. Stroked 6.4 wide in the line
  // colour and then 3 wide in the frame colour, it keeps a dark edge of 1.7 on each side.
  const glasses = 'M-8 -11L20 -8L19 5C14 13 0 13 -4 5ZM23 -8L41 -13L39 3C36 11 27 11 24 4Z';
  // The hair is in two parts: the back, darker and still, lies behind the head, and the front
  // moves with the pose. The front comes after the glasses, so that it falls over them where they
  // meet and not the other way round.
  return (
    inked(back, shadowOf(black, 0.4)) +
    drawBareHead(face, costume, { brows: black, browWidth: 3.6, lips: '#b8384e' }, { jaw: -0.1 }) +
    filled(glasses, '#d5f4f0', 0.22) +
    stroked(glasses, LINE, 6.4) +
    stroked(glasses, frames, 3) +
    inked(warp(bob, loose), black) +
    filled(warp(shade, loose), shadowOf(black, 0.45)) +
    stroked(warp('M-14 -46C0 -52 18 -50 30 -40', loose), '#8b84b4', 3.4)
  );
}

/** Seven years old, and he knows nothing about any sunscreen. */
export function drawKidHead(face: Face, hair: Hair, costume: Costume): string {
  const [red, sandy] = ['#d9402f', '#c98a4a'];
  // The freckles move left by 8 units at a full turn, so the one at 33 lands at 25. The patch
  // below them uses the same factor; with another one it would wander across the face as he turns.
  const freckles = [
    [0, 15],
    [5, 18],
    [-3, 20],
    [29, 16],
    [33, 19],
  ].map(([x, y]) => circle(x - 8 * face.turn, y, 1.5, '#a85c3c'));
  const tufts = 'M-34 14C-42 0 -42 -14 -36 -22L-14 -20C-14 -10 -14 -2 -16 4L-20 -1L-24 8L-28 3Z';
  // The tufts stay where they are, and only the cap takes the hair's offset, a fifth of it. It is
  // painted after them so that it sits on the hair, with its peak and button on top.
  return (
    drawBareHead(face, costume, { brows: '#8a5a34', iris: '#4a7a4c' }, { jaw: 0.1, chin: -3 }) +
    freckles.join('') +
    placed(2 - 8 * face.turn, 32, inked('M-13 -8L-3 -12L0 -5L-10 -1Z', '#f0d2a0', 1.6)) +
    inked(tufts, sandy, 2.6) +
    inked('M2 -24L8 -10L13 -20L20 -11L24 -24Z', sandy, 2.4) +
    placed(
      hair.x * 0.2,
      0,
      inked('M-40 -14C-46 -44 -22 -62 6 -61C34 -60 46 -42 43 -20C18 -30 -14 -28 -40 -14Z', red) +
        filled(
          'M-40 -14C-46 -44 -22 -62 2 -61C-20 -52 -26 -36 -22 -21C-30 -19 -36 -16 -40 -14Z',
          shadowOf(red, 0.36),
        ) +
        stroked('M6 -60C12 -48 13 -38 12 -27', shadowOf(red, 0.4), 2.4) +
        inked('M14 -30C36 -34 62 -24 68 -8C52 -12 32 -16 12 -19Z', red, 2.8) +
        filled('M22 -27C38 -28 52 -22 60 -14C46 -18 34 -20 22 -22Z', lightOf(red, 0.4)) +
        circle(4, -61, 4, red, LINE, 2.4),
    )
  );
}

/** Everything above the sea has been said; he says it again. */
export function drawSailorHead(face: Face, _hair: Hair, costume: Costume): string {
  // Takes the hair offset like the other heads, so all can be called in the same way, but nothing
  // here moves with it: the beard and cap are still.
  const [white, grey, navy] = ['#f2efe4', '#b3b8c8', '#34507c'];
  const beard = `M-20 8C-30 30 -16 60 14 64C40 62 50 38 41 12C38 20 33 23 29 21C22 16 14 17 6 21C-4 25 -14 20 -20 8Z`;
  // The stem is stroked twice, 8 wide and then 4, which leaves an outline of 2 on each side. The
  // bowl comes after it and covers its end; the dark ellipse is the opening.
  const pipe =
    stroked('M26 31L46 38', LINE, 8) +
    stroked('M26 31L46 38', '#7a4a2e', 4) +
    inked('M42 22L60 22L58 42C54 47 46 46 44 40Z', '#9a5c36', 2.6) +
    filled('M42 22L48 22L50 45C46 45 45 43 44 40Z', '#6b3d2c') +
    ellipse(51, 22, 9, 2.8, '#3a2426');
  // The order matters around the mouth: beard, its strands, moustache, pipe. The moustache lies
  // wholly within the beard and would vanish beneath it if painted earlier; its lighter white sets
  // it off. The cap's band and peak come last, over the lower edge of the crown.
  return (
    drawBareHead(
      face,
      costume,
      { brows: white, browWidth: 6.5, iris: '#3f6f94', nose: '#e0836a', mouthDrop: 4 },
      { jaw: 0.1 },
    ) +
    inked('M-34 18C-44 4 -42 -14 -36 -22L-16 -20C-16 -10 -18 -2 -19 2C-24 0 -28 8 -28 18Z', white, 2.8) +
    inked(beard, white) +
    filled('M-20 8C-30 30 -16 60 14 64C18 64 22 63 25 61C4 56 -8 38 -10 19C-14 17 -18 13 -20 8Z', grey) +
    stroked('M2 46L7 56M16 50L18 60M30 46L29 56', grey, 2.4) +
    inked(
      'M2 25C8 17 18 18 20 22C24 17 34 17 38 24C34 30 26 30 20 26C14 31 6 31 2 25Z',
      lightOf(white, 0.6),
      2,
    ) +
    pipe +
    inked('M-40 -20C-50 -44 -28 -58 4 -58C36 -58 54 -44 44 -22C20 -32 -16 -32 -40 -20Z', navy) +
    filled(
      'M-40 -20C-50 -44 -28 -58 4 -58C-20 -50 -28 -38 -24 -26C-30 -24 -36 -22 -40 -20Z',
      shadowOf(navy, 0.4),
    ) +
    inked('M-40 -24C-16 -36 22 -36 46 -26L45 -14C22 -24 -16 -24 -39 -12Z', '#1f2c48', 2.6) +
    inked('M24 -27C40 -27 56 -20 60 -10C48 -12 34 -14 22 -18Z', '#1f2c48', 2.6) +
    stroked('M12 -52L12 -38M6 -43Q12 -35 18 -43M8 -49L16 -49', GOLD, 3)
  );
}

/** He has time. The hair has been waiting as long as he has. */
export function drawSurferHead(face: Face, hair: Hair, costume: Costume): string {
  const fair = '#f3cd6a';
  const dark = '#b98a44';
  const loose = looseHair(hair);
  // Falls on both sides of the neck, down to y 68 on the left and 58 on the right. It is painted
  // before the head, so that the skull and face stay in front.
  const back = `M-32 -26C-50 -6 -46 24 -60 48C-52 50 -46 48 -42 46C-44 56 -48 62 -54 68C-36 70 -20 62 -10 46
    L30 34C34 46 40 54 50 58C46 48 48 36 44 24C42 12 42 0 38 -14Z`;
  // Two curtains from a parting near 13,-38. Their inner edges leave the face free between about x
  // -12 and 36; moving these points inwards would cover the eyes.
  const front = `M-34 22C-48 4 -48 -26 -36 -40C-22 -58 2 -60 14 -50C28 -56 44 -46 46 -28C50 -14 46 2 44 14
    C40 6 40 -4 36 -12C32 -24 24 -32 13 -38C2 -34 -8 -22 -12 -8C-14 6 -14 16 -22 30C-22 20 -24 12 -27 8C-28 16 -30 20 -34 22Z`;
  const shade = `M-34 22C-48 4 -48 -26 -36 -40C-38 -20 -28 -6 -16 2C-16 12 -18 22 -22 30
    C-22 20 -24 12 -27 8C-28 16 -30 20 -34 22Z`;
  // Back hair, head, beard, front hair: each layer overlaps the one before. The tuft on the chin
  // follows the turn of the face by up to 8 units, while the hair follows the pose. The eyelids
  // take the costume's skin colour, so they match the face.
  return (
    inked(warp(back, loose), fair) +
    filled(
      'M-32 -26C-50 -6 -46 24 -60 48C-52 50 -46 48 -42 46C-44 56 -48 62 -54 68C-36 70 -20 62 -10 46L-6 10Z',
      dark,
    ) +
    drawBareHead(
      face,
      costume,
      { brows: '#a8783c', browWidth: 4.6, iris: '#2f7f8c', eyelids: costume.skin },
      { jaw: 0.06, chin: 3 },
    ) +
    placed(
      -8 * face.turn,
      0,
      inked('M12 36C16 34 21 34 25 36C24 43 21 47 18 47C15 47 13 42 12 36Z', dark, 1.6),
    ) +
    inked(warp(front, loose), fair) +
    filled(warp(shade, loose), dark) +
    stroked(warp('M-26 -38C-14 -50 0 -50 10 -43M20 -45C30 -46 38 -38 40 -26', loose), lightOf(fair, 0.6), 2.8)
  );
}

/** Everybody's friend, above all his own. */
export function drawDealerHead(face: Face, hair: Hair, costume: Costume): string {
  const black = '#2f2637';
  // One closed shape for both halves, which meet near x 19. It is drawn for a turn of 0.
  const moustache = `M19 23C12 16 2 20 -2 27C-8 33 -16 30 -13 22C-20 28 -14 38 -4 36C6 35 14 32 19 27
    C24 32 30 34 38 33C48 33 51 24 46 19C48 26 42 29 37 25C32 19 25 17 19 23Z`;
  // The moustache and its shine share one `placed`, so they move together, 7 units to the left at
  // a full turn. The earring is a ring without a filling: a dark stroke of 4.4 under a gold one of
  // 2.4 leaves an outline of 1 inside and outside.
  return (
    drawBareHead(face, costume, { brows: black, browWidth: 5.4, mouthDrop: 5 }, { jaw: 0.04, chin: 2 }) +
    placed(
      -7 * face.turn,
      0,
      inked(moustache, black, 1.4) + stroked('M4 25C8 22 12 22 15 24', '#7d7096', 2),
    ) +
    circle(-24, 21, 4.5, 'none', LINE, 4.4) +
    circle(-24, 21, 4.5, 'none', GOLD, 2.4) +
    drawCombedHair(black, hair) +
    stroked('M-20 -28C-8 -40 12 -42 28 -36', '#6f648a', 2.4)
  );
}

/** She gives shade away and sells the rest. */
export function drawBarmaidHead(face: Face, hair: Hair, costume: Costume): string {
  const brown = '#5a3030';
  const loose = looseHair(hair);
  const waves = 'M-26 -40C-54 -34 -58 -8 -48 6C-58 20 -52 38 -42 44C-40 56 -22 58 -14 46L-10 -10Z';
  // Each petal starts and ends at 0,0 and is turned about that point. Five steps of 72 degrees
  // make the full circle, so another number of petals needs another step.
  const petals = [0, 72, 144, 216, 288].map((turn) =>
    placed(0, 0, inked('M0 0C-11 -6 -10 -19 0 -20C10 -19 11 -6 0 0Z', '#f2607c', 2), { turn }),
  );
  // The disc goes over the petals, since it hides the point where they meet.
  const flower = petals.join('') + circle(0, 0, 5, '#b02a50') + stroked('M0 0L8 -8', GOLD, 3);
  // The waves hang behind the head, the combed hair lies over it, and the flower is last, as it is
  // worn on the hair. Its scale of 0.95 makes the petals 19 units long instead of 20.
  return (
    inked(warp(waves, loose), brown) +
    filled('M-48 6C-58 20 -52 38 -42 44C-40 56 -22 58 -14 46C-30 46 -36 24 -30 8Z', shadowOf(brown, 0.4)) +
    drawBareHead(face, costume, {
      brows: brown,
      browWidth: 3.8,
      iris: '#4a3428',
      lashes: true,
      lips: '#d23f54',
    }) +
    drawCombedHair(brown, hair) +
    placed(-25, -14, flower, { scale: 0.95 })
  );
}

/** The hat has come down, and nobody has been seen to lift it since. */
export function drawSilentHead(face: Face, _hair: Hair, costume: Costume): string {
  const [grey, hat] = ['#a5a3a8', '#8f9a6c'];
  const beard = `M-18 10C-22 32 -8 54 15 57C36 55 44 34 39 14C36 20 32 22 28 20C22 16 14 18 6 22C-4 24 -12 20 -18 10Z`;
  // The mouth line is painted after the beard, which would cover it. The hat is last: its brim
  // hangs down to about y 3 in the middle and lower at both ends, so it hides the upper face, and
  // it also covers the lower edge of the crown. Nothing here follows the hair offset, so the hat
  // keeps its place in every pose.
  return (
    drawBareHead(face, costume, { brows: grey, mouthDrop: 5 }, { chin: 2 }) +
    inked('M-33 18C-42 6 -40 -10 -34 -16L-16 -16C-16 -8 -18 0 -19 3C-24 0 -28 8 -28 18Z', grey, 2.6) +
    inked(beard, grey) +
    filled(
      'M-18 10C-22 32 -8 54 15 57C19 57 23 55 26 53C6 49 -6 34 -9 19C-13 17 -16 14 -18 10Z',
      shadowOf(grey, 0.32),
    ) +
    stroked('M12 31Q19 29 26 31', shadowOf(grey, 0.6), 2.8) +
    inked('M-36 -14C-40 -46 -24 -56 4 -56C32 -56 42 -44 42 -14Z', hat) +
    filled('M-36 -14C-40 -46 -24 -56 -4 -56C-22 -46 -24 -30 -20 -14Z', shadowOf(hat, 0.34)) +
    inked('M-38 -22C-14 -30 20 -31 44 -23C52 -12 58 -2 60 8C36 0 -24 2 -54 12C-50 -2 -46 -14 -38 -22Z', hat) +
    filled(
      'M-38 -22C-34 -24 -28 -25 -22 -26C-28 -16 -30 -6 -30 5.500C-40 7 -48 9 -54 12C-50 -2 -46 -14 -38 -22Z',
      shadowOf(hat, 0.34),
    ) +
    stroked('M-14 -22C6 -26 26 -25 42 -20', lightOf(hat, 0.45), 2.6)
  );
}
