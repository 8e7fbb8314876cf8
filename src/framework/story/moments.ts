import type { Play } from '../play.ts';

/** Lets something happen a little later, if he is still in this room then. */
export function after(play: Play, seconds: number, happens: () => void): void {
  play.moments.push({ at: play.roomClock.seconds + seconds, happens });
}

/** He is busy: the buttons are gone, presses are dropped, and all comes back at the end. */
export function busyFor(play: Play, seconds: number, end: () => void): void {
  play.avatar.body.stop();
  play.moments.push({ at: play.roomClock.seconds + seconds, happens: end, isBusy: true });
}

export function momentRules(play: Play): void {
  const due = play.moments.filter(({ at }) => at <= play.roomClock.seconds);
  if (!due.length) return;
  play.moments = play.moments.filter((moment) => !due.includes(moment));
  for (const moment of due) moment.happens();
}
