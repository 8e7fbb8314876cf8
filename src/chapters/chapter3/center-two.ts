/*
 * Describes a room whose gate 3 stays shut until the slugs are beaten. The answer of
 * hasBeatenSlugs runs through all of it: it picks the look of that gate, lets turnHandle pass,
 * ends the fight and silences the thought on entering. The slugs themselves are made anew at each
 * entry and handed over as play.foes.
 */
import { CHAPTER3 as LINES } from '../../content/chapter3.ts';
import type { Line } from '../../content/line.ts';
import { thinkOnce } from '../../framework/interface/text-boxes.ts';
import { DOOR_SOUND, door, examine, withPose } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import { HEAVY } from './center-one.ts';
import { beatenSlugs, type Chapter3, hasBeatenSlugs } from './memory.ts';
import { makeSlugs, SLUG_PLACES } from './slugs.ts';

/** Gate 3 has a handle, too. */
function turnHandle(play: Chapter3): Line | undefined {
  // A returned line is the refusal that keeps the gate shut. Undefined lets it open, and only on
  // that path does the handle make its sound.
  if (!hasBeatenSlugs(play)) return LINES.slugsFirst;
  play.sound.play(DOOR_SOUND);
  return undefined;
}

export const CENTER_TWO: Room<Chapter3> = {
  things: [
    at('FONDOPC2', 0, 0),
    at('PPPC2', 315, 0, { layer: 'PP' }),
    at('LUCEPISCINE', 300, 100, { z: 1 }),
    at('LUCEPISCINE', 940, 100, { z: 1 }),
    at('LUCEPISCINE', 1580, 100, { z: 1 }),
    at('PORTATORNAPC1', 150, 250, { z: 1 }),
    at('BOX1', 330, 560, { z: 2 }),
    at('WELCOMEPC2', 390, 150, { z: 1 }),
    at('BANCALESX', 620, 430, { z: 2 }),
    at('RULLO', 860, 330, { z: 2 }),
    at('NEONPISCINE2', 1285, 170, { z: 1 }),
    at('BOX2', 1330, 550, { z: 2 }),
    at('BANCALE', 1420, 430, { z: 2 }),
    at('GRIGLIAM', 1605, 590, { z: 2 }),
    at('BANCALEDX', 1750, 430, { z: 2 }),
    at('PORTAPC3', 1900, 250, { z: 1, look: (play) => ({ animation: hasBeatenSlugs(play) ? 1 : 0 }) }),
    ...SLUG_PLACES,
  ],
  hotspots: [
    door('PORTATORNAPC1', LINES.nameGate, ['PISCINE', 'PORTAPC2'], { ...HEAVY, within: 120 }),
    { on: 'WELCOMEPC2', name: LINES.nameSign, act: examine(LINES.welcomeBoard) },
    { on: 'BANCALESX', name: LINES.namePallet, act: examine(LINES.palletBarrels) },
    { on: 'RULLO', name: LINES.nameLine, act: examine([LINES.productionLine1, LINES.productionLine2]) },
    {
      on: 'NEONPISCINE2',
      name: LINES.nameLight,
      act: examine([LINES.blueLightTwo, [LINES.blueLightCold, withPose('acts')], LINES.blueLightSnacks]),
    },
    { on: 'BANCALE', name: LINES.namePallet, act: examine(LINES.palletBottles) },
    {
      on: 'GRIGLIAM',
      name: LINES.nameGrate,
      act: examine(LINES.ironGrate),
      use: { ITEMPDPORCO: examine(LINES.ironGrateCrowbar) },
    },
    { on: 'BANCALEDX', name: LINES.namePallet, act: examine(LINES.palletBottles) },
    door('PORTAPC3', LINES.nameGate, ['PC3', 'GRIGLIAPC3'], {
      ...HEAVY,
      within: 100,
      shut: turnHandle,
    }),
  ],
  enter(play) {
    // The checkpoint is called at each entry, also when he comes back from gate 3.
    checkpoint(play, 45);
    play.foes = makeSlugs(play);
    if (!hasBeatenSlugs(play)) thinkOnce(play, LINES.slugsSeen);
  },
  // With no slug beaten the fight is on without help. From the first beaten slug there is help as
  // well, and once all are beaten both are off, while keepsWeapon stays true throughout.
  fight: (play) => ({
    isOn: !hasBeatenSlugs(play),
    helps: beatenSlugs(play) > 0 && !hasBeatenSlugs(play),
    keepsWeapon: true,
  }),
  rules: (play) => play.things.SLIME.deleteFinished(),
};
