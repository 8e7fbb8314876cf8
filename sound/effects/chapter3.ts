// The third chapter: pools and tanks.
import { mix, noise, sweep } from '../tools/signal.ts';
import { bubbles, type Effect, throat, thud } from './common.ts';

export const effects: Record<string, Effect> = {
  '0ENTERWATER.mp3': {
    lufs: -13,
    make: () =>
      mix(
        thud(75, 0.22).gain(-1),
        noise(1.2)
          .lp(sweep(8000, 900, 0.6))
          .decay(0.9, 0.008),
        noise(1.2, 5)
          .bp(sweep(1800, 4200, 0.4), 1)
          .env(0, 0, 0.1, 1, 1.2, 1)
          .decay(1.3)
          .am(27, 0.5)
          .gain(-4),
        bubbles(22, 0.9, 260).gain(-8).delay(0.2),
      )
        .room(0.5, 0.15)
        .trim(-42),
  },
  '0SLUGATTACCA.mp3': {
    lufs: -11,
    make: () =>
      mix(
        throat(sweep(70, 190, 0.35), 0.6, 'o', 0.8, 0.7)
          .am((t) => 23 + 30 * t, 0.7)
          .env(0, 0, 0.05, 1, 0.4, 0.9, 0.6, 0)
          .drive(4),
        noise(0.5)
          .bp(sweep(900, 4200, 0.3), 3)
          .env(0, 0, 0.22, 1, 0.5, 0)
          .gain(-6),
        bubbles(9, 0.4, 220).gain(-4).delay(0.1),
      ).trim(-40),
  },
};
