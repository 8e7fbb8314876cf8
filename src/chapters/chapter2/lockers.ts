import { CHAPTER2 as LINES } from '../../content/chapter2.ts';
import type { Line } from '../../content/line.ts';
import { carries, takeItem } from '../../framework/interface/item-bar.ts';
import { say } from '../../framework/interface/text-boxes.ts';
import { strikePose } from '../../framework/player/poses.ts';
import { examine } from '../../framework/story/answers.ts';
import type { Hotspot } from '../../framework/story/facts.ts';
import type { Chapter2 } from './memory.ts';

/** What remembers that one of them stands open. */
const STATES = {
  ARMADIETTO3: 'ARM3',
  ARMADIETTO4: 'ARM4',
  ARMADIETTO5: 'ARM5',
  ARMADIETTOOP: 'ARMOP',
} as const;

interface Locker {
  /** What he thinks before the padlock. */
  shut(play: Chapter2): Line;
  search(play: Chapter2): void;
  /** He sees what is in it as soon as it opens. */
  showsContents?: true;
}

/** The crowbar opens what no key fits. */
export function lockedLocker(
  on: keyof typeof STATES,
  { shut, search, showsContents }: Locker,
): Hotspot<Chapter2>[] {
  const isOpen = (play: Chapter2): boolean => play[STATES[on]] === 1;
  const force = (play: Chapter2): void => {
    play[STATES[on]] = 1;
    strikePose(play, 'forcesLocker');
    play.sound.play('SCASSINA.wav');
    if (showsContents) search(play);
    else say(play, LINES.crowbarForces);
  };
  return [
    {
      on,
      when: (play) => !isOpen(play),
      name: LINES.nameLocker,
      act: examine((play) => (carries(play, 'ITEMPDPORCO') ? LINES.crowbarIdea : shut(play))),
      use: { ITEMSVIZZERO: examine(LINES.knifeLocker), ITEMPDPORCO: force },
    },
    { on, when: isOpen, name: LINES.nameLocker, act: search, use: { ITEMPDPORCO: search } },
  ];
}

/** Both halves of the combination are one sheet in his bar, and each is heard as he takes it. */
export function takeHalf(play: Chapter2, half: 'PEZZO1' | 'PEZZO2X'): void {
  play[half] = 1;
  takeItem(play, 'ITEMPSW', '');
  play.sound.play('0ITEMPICK.mp3');
}
