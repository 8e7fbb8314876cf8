/*
 * Builds the hall between the capsules and the laboratory, where two blobs are fought. Trying the
 * laboratory door brings down the first blob, and the door stays out of use until that one is
 * dead. The flags BLOBFATTO, BLOBMORTO and BLOB2MORTO carry the fight across a change of room:
 * enter reads them to set up the right blob again.
 */
import { CHAPTER5 as LINES } from '../../content/chapter5.ts';
import type { Line } from '../../content/line.ts';
import { hasSaid } from '../../framework/interface/text-boxes.ts';
import { examine, LOCKED_SOUND } from '../../framework/story/answers.ts';
import { checkpoint } from '../../framework/story/checkpoints.ts';
import { at, type Room } from '../../framework/story/facts.ts';
import { Blob, slimeRules, wipeSlime } from './blob.ts';
import { bringFreedom, commonRules, FREEDOM, passage } from './common.ts';
import type { Chapter5 } from './memory.ts';

/** The first press shakes something off the ceiling. The door opens once that is dead. */
function tryHandle(play: Chapter5): Line | undefined {
  // Undefined means that nothing bars the door, so he goes through.
  if (play.BLOBMORTO === 1) return undefined;
  play.sound.play(LOCKED_SOUND);
  // From here BLOBFATTO is 1 and BLOBMORTO 0, so the door's `when` fails until the first blob
  // dies. The same flag changes the picture of GRATAC5.
  play.BLOBFATTO = 1;
  play.foes = [new Blob(play, 'first')];
  checkpoint(play, 20);
  // Whoever is beaten by it stands here again.
  if (play.snapshot) play.snapshot.x = play.avatar.middle[0];
  return LINES.stickyHandle;
}

export const HALL: Room<Chapter5> = {
  things: [
    at('FONDOLABHALL', 0, 0),
    at('PORTALABEX', 75, 250, { z: 1 }),
    at('PORTAASCC5', 300, 200, { z: 1 }),
    at('SIGNELOUT', 560, 330, { z: 2 }),
    at('ARMADIETTIC5', 740, 290, { z: 2 }),
    at('LUCICAP5', 740, 100, { z: 10, opacity: 90 }),
    at('GRATAC5', 900, 100, { z: 1, look: (play) => ({ animation: play.BLOBFATTO }) }),
    at('POZZAC5', 930, 560, { z: 1 }),
    at('LHX', 1210, 160, { z: 1 }),
    at('PORTALABSIN', 1650, 250, { z: 1 }),
  ],
  hotspots: [
    passage('PORTALABEX', LINES.nameCapsules3, ['TECHE3', 'TECHE3SX']),
    { on: 'PORTAASCC5', name: LINES.nameElevator, act: examine(LINES.elevatorShaft) },
    { on: 'SIGNELOUT', name: LINES.nameSign, act: examine(LINES.elevatorNote) },
    {
      on: 'ARMADIETTIC5',
      name: LINES.nameLockers,
      act: examine([LINES.lockers1, LINES.lockers2, LINES.lockers3]),
      use: {
        ITEMPICCONE: examine((play) =>
          hasSaid(play, LINES.lockers2) ? LINES.pickaxeOnLockers : LINES.lockers2,
        ),
      },
    },
    { on: 'POZZAC5', name: LINES.namePuddle, act: examine(LINES.puddle) },
    {
      on: 'LHX',
      within: 200,
      name: LINES.nameSign,
      act: examine((play) => (play.BLOBMORTO + play.BLOB2MORTO < 2 ? LINES.hallSignBefore : LINES.hallSign)),
    },
    passage('PORTALABSIN', LINES.nameLab, ['LABORATORI', 'PORTATORNAHALL'], {
      // As long as the first blob lives there is no time for handles.
      when: (play) => play.BLOBFATTO === play.BLOBMORTO,
      shut: tryHandle,
    }),
    FREEDOM,
  ],
  enter(play) {
    // The fight is on from the first fall until both are dead. With BLOBMORTO 1 and BLOB2MORTO 0
    // the sum is 1, so the second blob is made; with 0 and 0 it is the first.
    const isFought = play.BLOBFATTO === 1 && play.BLOBMORTO + play.BLOB2MORTO < 2;
    if (isFought) play.foes = [new Blob(play, play.BLOBMORTO === 0 ? 'first' : 'second', { isDown: true })];
    bringFreedom(play);
  },
  rules(play) {
    commonRules(play);
    slimeRules(play);
  },
  leave: wipeSlime,
};
