import type { RoomName } from '../content/rooms.ts';
import type { SoundName } from '../content/sounds.ts';
import { Body } from '../engine/body.ts';
import { signRules } from './foes/signs.ts';
import { fightRules } from './foes/swing.ts';
import { buttonRules } from './interface/buttons.ts';
import { menuRules } from './interface/game-menu.ts';
import { itemBarRules } from './interface/item-bar.ts';
import { namePlateRules } from './interface/name-plates.ts';
import { screenRules, showTitleCard, startScreen } from './interface/screen.ts';
import { textBoxRules, trailerRules } from './interface/text-boxes.ts';
import { Play } from './play.ts';
import { controlRules } from './player/controls.ts';
import { energyRules } from './player/energy.ts';
import { poseRules } from './player/poses.ts';
import { cameraRules } from './rooms/cameras.ts';
import { lampRules } from './rooms/lamps.ts';
import { expectMusic, musicRules } from './rooms/music.ts';
import { snapshotRules } from './rooms/snapshot.ts';
import { placementRules, travelRules, wallRules } from './rooms/travel.ts';
import { restoreCheckpoint } from './story/checkpoints.ts';
import { coinRules } from './story/coin.ts';
import { endingRules } from './story/ending.ts';
import { gameOverRules } from './story/game-over.ts';
import { momentRules } from './story/moments.ts';
import { pressRules } from './story/press.ts';
import { stanceRules } from './story/stance.ts';

/** The part of Tolvan's picture that meets walls, floors and ledges; the same in every pose. */
const BODY = { x: 40, y: 0, width: 120, height: 320 };
const AVATAR_DEPTH = 5;

/**
 * A scene that is played. A chapter adds its rooms, items and saved places as data, and rules of its own where
 * something really happens by itself.
 */
export abstract class Chapter extends Play {
  /** Music of this chapter beside that of its rooms. */
  protected readonly themes: readonly SoundName[] = [];

  /** Opens the story where nothing has been saved yet: the first room, what he wears and carries. */
  protected abstract begin(): void;

  /** Number and title show while the story begins. */
  protected get opensWithTitle(): boolean {
    return !this.isTraining;
  }

  /** What happens by itself, on every step. */
  protected story(): void {}

  override rules(): void {
    if (this.clock.steps === 1) this.start();
    this.movePointer();
    menuRules(this);
    if (!this.isHalted) this.roomRules();
    gameOverRules(this);
    this.fadeMusic();
  }

  private start(): void {
    startScreen(this);
    const avatar = this.things[this.avatarName].create({ z: AVATAR_DEPTH });
    avatar.body = new Body(avatar, BODY);
    if (!restoreCheckpoint(this)) {
      this.begin();
      if (this.opensWithTitle) showTitleCard(this);
    }
    expectMusic(this, [this.STANZA, ...(Object.keys(this.rooms) as RoomName[])], this.themes);
  }

  private roomRules(): void {
    // First the room and he himself, then what a press comes to: it is answered from where he stands in this step.
    travelRules(this);
    wallRules(this);
    cameraRules(this);
    lampRules(this);
    musicRules(this);
    controlRules(this);
    poseRules(this);
    energyRules(this);
    coinRules(this);
    itemBarRules(this);
    stanceRules(this);
    momentRules(this);
    pressRules(this);
    signRules(this);
    if (!this.change) {
      for (const foe of this.foes) foe.rules();
      fightRules(this);
      this.room?.rules?.(this);
      this.story();
    }
    // All that shows follows from the story as it is now, and comes after everything that can change it.
    placementRules(this);
    textBoxRules(this);
    namePlateRules(this);
    buttonRules(this);
    screenRules(this);
    trailerRules(this);
    endingRules(this);
    snapshotRules(this);
  }
}
