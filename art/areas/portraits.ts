// Who speaks: the pictures beside the dialogue box, by the numbers that the lines use.
import type { Area } from '../core/picture.ts';
import { drawPortrait, type SpeakerName } from '../interface/portraits.ts';

const portrait = (name: SpeakerName) => ({ frames: [drawPortrait(name)] });

const area: Area = {
  pictures: {
    DIALOGODARVELO: {
      size: [100, 100],
      animations: {
        0: portrait('tolvan'),
        1: portrait('duv'),
        2: portrait('vuzer'),
        3: portrait('zirevu'),
        4: portrait('lockedDoor'),
        5: portrait('doctor'),
        6: portrait('tolvanInCoat'),
        7: portrait('tolvanAsClown'),
        8: portrait('guard'),
        10: portrait('bystander'),
        11: portrait('secondBystander'),
        12: portrait('owl'),
        13: portrait('zuro'),
        14: portrait('skeleton'),
        16: portrait('tolvanInTrunks'),
        17: portrait('sunbather'),
        18: portrait('lifeguard'),
        19: portrait('womanOnBeach'),
        20: portrait('kid'),
        21: portrait('secondWomanOnBeach'),
        22: portrait('sailor'),
        23: portrait('parrot'),
        24: portrait('surfer'),
        25: portrait('dealer'),
        26: portrait('barmaid'),
        27: portrait('silentMan'),
      },
    },
  },
};
export default area;
