// The training in Davi Town.
import { sample } from '../tools/samples.ts';
import { mix, noise } from '../tools/signal.ts';
import { type Effect, struck, TIN, thud, tick } from './common.ts';

export const effects: Record<string, Effect> = {
  // rubbish in the street's bin, folders in the yard's: something light, something heavy, then the lid
  '0BUTTALIBRI.mp3': {
    lufs: -14,
    overtones: 0,
    make: () => {
      const wall = (hz: number, sec: number) => struck(hz, sec, TIN).lp(2600);
      const light = mix(wall(410, 0.14).gain(-6), noise(0.07).bp(2600, 1).decay(0.09).gain(-4));
      const heavy = mix(
        thud(120, 0.2).gain(-7),
        wall(265, 0.4),
        sample('FootStep').speed(1.3).hp(160).gain(-3),
        tick(900, 0.06).gain(4),
      );
      const lid = mix(wall(300, 0.25).gain(-7), tick(1800, 0.03).gain(-6));
      return mix(
        light,
        light.gain(-5).delay(0.09),
        heavy.delay(0.2),
        lid.delay(0.62),
        lid.gain(-8).delay(0.71),
      )
        .room(0.3, 0.25, 2200)
        .trim(-36);
    },
  },
};
