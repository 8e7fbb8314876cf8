// The fourth chapter: prison, surveillance, throne room.
import { mix, noise, sweep, tone } from '../tools/signal.ts';
import { type Effect, thud } from './common.ts';

export const effects: Record<string, Effect> = {
  '0LASERGUN.mp3': {
    lufs: -11,
    make: () =>
      mix(
        tone(sweep(3200, 160, 0.22), 0.3, 'saw', [1.5, 2])
          .lp(sweep(9000, 900, 0.25), 1.5)
          .decay(0.32),
        noise(0.03).hp(2500).decay(0.04),
        thud(70, 0.16),
      )
        .drive(2)
        .room(0.4, 0.18)
        .trim(-40),
  },
  '0FLYERMORTOPIANGE.mp3': {
    lufs: -16,
    make: () => {
      const hoot = (hz: number, sec: number) => {
        const bend = (t: number) => 1 + 0.05 * Math.sin((Math.PI * t) / sec) - 0.1 * (t / sec) ** 2;
        const call = tone((t) => hz * bend(t) * (1 + 0.008 * Math.sin(t * 38)), sec);
        return mix(
          call,
          noise(sec)
            .bp(hz * 1.1, 5)
            .gain(-13),
        ).env(0, 0, 0.06, 1, sec * 0.6, 0.75, sec, 0);
      };
      return hoot(430, 0.28)
        .then(hoot(410, 0.16).gain(-4), 0.14)
        .then(hoot(395, 0.75), 0.07)
        .lp(1800)
        .room(1.4, 0.4, 2500)
        .trim(-42);
    },
  },
};
