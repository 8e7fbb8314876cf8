// The boat that lies off the beach.
import { LINE, lightOf, mix, shadowOf } from '../../core/colour.ts';
import { circle, ellipse, filled, inked, placed, stroked } from '../../core/drawing.ts';

/** An old sailing boat on the beach side of the water, 320 x 390; 0,0 is the keel under its middle. */
export function drawOldBoat(): string {
  // Shade, plank lines and rail are all derived from this, so one change recolours the hull. The
  // hull is painted after mast and sails, because the mast ends at -70 and the hull has to cover
  // its foot.
  const wood = '#a8643f';
  // The large sail uses this as it is. The other one mixes it half and half with red and takes its
  // shade from that same mix, so both sails keep one cloth colour in common. Each shade repeats
  // the sail's own edge on one side, so a changed outline needs the same change in its shade.
  const sail = '#f2e3bd';
  return (
    ellipse(0, 4, 170, 12, '#1f6f86', 0.35) +
    stroked('M-10 -70L-10 -360', LINE, 13) +
    stroked('M-10 -70L-10 -360', '#8a5636', 7) +
    inked('M2 -344C70 -290 110 -200 118 -112C78 -104 40 -102 2 -108Z', sail, 2.8) +
    filled('M2 -344C24 -280 30 -190 22 -106C14 -107 8 -107 2 -108Z', shadowOf(sail, 0.22)) +
    inked('M46 -196L80 -200L82 -164L50 -162Z', '#7fb8b0', 2) +
    stroked('M44 -190L52 -192M76 -206L78 -196M78 -170L88 -168M52 -168L50 -156', '#5a4a44', 2) +
    inked(
      'M-22 -330C-60 -270 -96 -190 -112 -112C-80 -106 -50 -106 -22 -110Z',
      mix(sail, '#e2604a', 0.5),
      2.8,
    ) +
    filled(
      'M-22 -330C-60 -270 -96 -190 -112 -112C-100 -109 -90 -108 -80 -107C-70 -190 -46 -270 -22 -330Z',
      shadowOf(mix(sail, '#e2604a', 0.5), 0.3),
    ) +
    inked(
      'M-168 -86C-120 -70 110 -68 172 -96C164 -40 130 -4 90 2C20 10 -70 10 -110 2C-144 -8 -164 -46 -168 -86Z',
      wood,
    ) +
    filled(
      'M-168 -86C-150 -80 -130 -77 -110 -75C-108 -46 -96 -14 -70 6C-86 6 -100 4 -110 2C-144 -8 -164 -46 -168 -86Z',
      shadowOf(wood, 0.36),
    ) +
    stroked('M-150 -52C-80 -38 90 -38 158 -60M-134 -24C-70 -12 80 -12 138 -30', shadowOf(wood, 0.4), 2.6) +
    inked(
      'M-174 -96C-120 -80 110 -78 178 -106L180 -92C112 -66 -122 -66 -172 -82Z',
      lightOf(wood, 0.35),
      2.6,
    ) +
    placed(126, -58, circle(0, 0, 13, '#f0e2c0', LINE, 2.6) + circle(0, 0, 5, '#7fd3de', LINE, 2))
  );
}
