import { REFUSALS } from '../content/interface.ts';
import type { Line } from '../content/line.ts';
import type { RoomFacts, RoomName } from '../content/rooms.ts';
import type { SoundName } from '../content/sounds.ts';
import type { Speaker } from '../content/speakers.ts';
import type { ThingName } from '../content/things.ts';
import type { Body } from '../engine/body.ts';
import type { Channels } from '../engine/sound.ts';
import type { Setting, Thing } from '../engine/thing.ts';
import { GameScene } from './game-scene.ts';
import type { PoseName } from './player/pose-table.ts';
import type {
  Checkpoint,
  Conversation,
  Fight,
  Fighter,
  Items,
  Moment,
  Named,
  Placement,
  Room,
  RoomChange,
  Stance,
  Thought,
} from './story/facts.ts';

export const LEFT = 0;
export const RIGHT = 1;

/** Tolvan's picture in each of his own clothes. */
const AVATARS = { plain: 'TOLVANC3', trunks: 'TOLVANC6', winter: 'TOLVANC7' } as const;

/** How many hits empty the energy bar. */
export const NO_ENERGY = 4;

/** The story as it stood when he came into the room. After a defeat it goes on from there. */
export interface Snapshot {
  /** Where his middle was, and how he faced. */
  x: number;
  facing: number;
  values: Partial<Play>;
}

/**
 * What every playable scene knows. The rules of the framework and of the chapters read and write it; it has none
 * itself. A defeat puts each field back to what it was when he came into the room. Lists and records may be written
 * to; what lies in them is replaced, never changed, because copies go no deeper.
 */
export abstract class Play extends GameScene {
  /** 0 the tutorial, n chapter n. */
  abstract readonly NUMCAPITOLO: number;
  /** The chapter's rooms, by name. */
  abstract readonly rooms: Partial<Record<RoomName, Room<Play>>>;
  /** The items that can be found in this chapter. */
  abstract readonly itemFacts: Items<Play>;
  /** The chapter's saved places, in the order of the story. */
  readonly checkpoints: readonly Checkpoint<Play>[] = [];

  /** The training before the story: it saves no places, and teaches the buttons before it gives them. */
  readonly isTraining: boolean = false;
  /** What he wears where he is not in disguise. */
  readonly ownClothes: keyof typeof AVATARS = 'plain';
  /** What is heard when he takes a stroke under water. */
  readonly strokeSound: SoundName = '0JUMPUW.mp3';
  /** What he says when nothing wants an item. */
  readonly refusals: readonly Line[] = REFUSALS;

  /** The room in which he is. */
  STANZA: RoomName | '' = '';
  /** Where he faces: 0 left, 1 right. */
  DIREZIONE = RIGHT;
  /** 1 while the run button is held. */
  CORRI = 0;
  /** 1 in the step of an action press, until it is answered. */
  PREMUTOAZIONE = 0;
  /** 1 while he wears the doctor's coat. */
  INCOGNITO = 0;
  /** 2 while he wears the clown's nose. */
  CLOWN = 0;
  /** The leg trap: 5 while he lifts it, 1 while he carries it. */
  TRAPANIM = 0;
  /** 1 once a guard has caught him. */
  MORTO = 0;
  /** 1 in the grip of a plant. */
  TOLSOFFOCA = 0;

  /** Where in the room the view looks, while something happens elsewhere; at him, if it is missing. */
  gaze?: number;
  /** How far the view shakes, in px. */
  shake = 0;

  /** 1 while a foe of this room is awake and alive. */
  FIGHTMODE = 0;
  /** What the room says of it. */
  fight: Fight = {};
  /** 1 once he has taken the help of a fight: there is one can for each. */
  ASSORBIPOWERUP = 0;
  /** Hits taken since the bar was full: 0 to 4. */
  ENERGYATOLVAN = 0;
  /** 1 for the time after a hit in which nothing hurts. */
  TOLVANCOLPITO = 0;
  /** 1 while a weapon is swung. */
  COLPISCI = 0;
  /** Where an arrow has pointed meanwhile: he faces there after the swing. */
  turnsTo?: number;

  /** 1 while Tolvan's comment is on screen. */
  VARCOMMENTO = 0;
  /** 1 while a spoken line is on screen. */
  VARDIALOGO = 0;
  /** 1 from a save until its notice has gone. */
  SAVEMODE = 0;
  /** 0 while the opening card stands: no names show beside things. */
  SFUMACAPITELLO = 1;
  /** 1 once the chapter has ended. */
  FINE = 0;
  /** What he still has to say then, or what is still to be seen, one after the other. */
  lastWords: readonly (Line | (() => void))[] = [];

  /** Who has just spoken. */
  speaker?: Speaker;
  /** Until this second of the room a press only takes what lies there: whoever reads on means nothing else. */
  hushedUntil = 0;
  /** Whoever has just come in, or ended a talk, does not mean to leave: ways do not answer before this second. */
  staysUntil = 0;
  /** He has asked something: the next press brings the answer. */
  answerIsDue = false;
  /** With whom he stands, and where, until he walks on. */
  stance?: Stance;
  /** The last line of the talk that he has heard to its end, until he walks on. */
  lastHeard?: Line;
  /** What he has his hands on, until he walks on. */
  handles?: Thing;
  /** Whom and what he has turned to with bare hands in this room: nobody among them is a stranger. */
  readonly met = new Set<Thing>();
  /** He has not walked yet since he came into the room. */
  hasJustCome = false;
  /** What shows in his hand, until he lowers it. */
  inHand?: ThingName;
  /** What he carries, in the order of finding. */
  readonly items: ThingName[] = [];
  /** The item that the next press uses. */
  selected?: ThingName;
  /** An item that is at hand for more things of this name. */
  lastUse?: { item: ThingName; name?: Line };
  /** The weapon used last; a press in a fight takes it up again. */
  lastWeapon?: ThingName;
  conversation?: Conversation;
  /** What will happen by itself in this room. */
  moments: Moment[] = [];
  /** Every line that has been said. What the story must know beyond that stands in the chapter's memory. */
  readonly said = new Set<Line>();
  /** Which of several lines that take turns comes next, by the first of them. */
  readonly turns = new Map<Line, number>();
  /** The way to another room, while it lasts. */
  change?: RoomChange;
  /** What is in reach and has a name. */
  named?: Named<Play>;
  /** Seconds after which the open text box closes. */
  boxCloses = 0;
  /** The line on screen, or the last one. */
  line?: Line;
  /** What he will think as soon as the line on screen has been read. */
  thoughts: Thought[] = [];
  /** The second of the scene at which play goes on after the menu. */
  resumesAt?: number;
  /** What the open page of the menu has laid, so that all of it goes again. */
  menuPage: readonly [ThingName, Setting][] = [];
  /** The pose that he holds for its time, whatever he does. */
  pose?: PoseName;
  /** What a finger or key already held in the last step: only a fresh press jumps and acts. */
  readonly heldBefore = new Set<ThingName>();
  /** What stands in the room, by the row that says so. */
  readonly laid = new Map<Placement<Play>, Thing>();
  /** The foes of this room. They go with it. */
  foes: Fighter[] = [];
  /** Whose hearts show. */
  wounded?: Thing;
  /** A press came before this weapon was ready for it, and waits. */
  pressWaitsFor?: ThingName;
  /** With this blow he has said why he stays: one more would take the words away. */
  hasRefused = false;
  /** Foes that the swing under way has struck; each is struck once. */
  readonly struck = new Set<Thing>();
  /** How the story stood when he came into this room. */
  snapshot?: Snapshot;
  /** Progress was saved in this room, and is to be kept in a defeat too. */
  hasProgressed = false;
  /** What ends the play: the game-over card comes at this second of the scene. */
  gameOverAt?: number;
  /** The row by which the walls of the room stand. */
  row?: RoomFacts;
  /** What the room lets sound now. */
  tracks: Pick<RoomFacts, 'music' | 'ambience'> = {};

  get avatarName(): ThingName {
    return AVATARS[this.ownClothes];
  }

  /** Tolvan. He is there from the scene's first step to its last. */
  get avatar(): Thing & { body: Body } {
    const avatar = this.things[this.avatarName].first;
    if (!avatar?.body) throw new Error('The scene has not started.');
    return avatar as Thing & { body: Body };
  }

  /** The tables of the room in which he is. */
  get room(): Room<Play> | undefined {
    return this.STANZA ? this.rooms[this.STANZA] : undefined;
  }

  get sound(): Channels<SoundName> {
    return this.game.sound;
  }

  /** The story leads him just now. */
  protected get isLed(): boolean {
    return false;
  }

  /** Nothing has taken the controls from the player. */
  get hasControl(): boolean {
    const isOver = this.FINE === 1 || this.gameOverAt !== undefined;
    const isDark = this.things.CAPITOLO1.exists || !!this.change?.isDark;
    const isBusy = this.isLed || this.moments.some((moment) => moment.isBusy);
    return !isOver && !isDark && !isBusy && !this.conversation;
  }

  /** Not with the trap in his arms, nor in the grip of a plant. */
  get canJump(): boolean {
    return this.hasControl && this.TRAPANIM !== 1 && this.TOLSOFFOCA !== 1;
  }

  /** A press brings the next line. Nobody reads on before he has seen that there is a conversation. */
  get canReadOn(): boolean {
    return !!this.conversation && this.timers.read('dialogo') >= this.conversation.pause;
  }

  /** What a press would use: the item that he has picked out, or the one at hand for what he stands at. */
  get itemInUse(): ThingName | undefined {
    return this.selected ?? (this.isFree ? this.named?.item : undefined);
  }

  /** The last line of a talk still stands there: a press takes it away, and does nothing else. */
  get canEndTalk(): boolean {
    const stands = !!this.stance || !!this.lastHeard;
    return this.isFree && !this.selected && stands && this.VARDIALOGO === 1 && !this.answerIsDue;
  }

  /** The player acts for himself: no conversation, no change of rooms, no scripted moment. */
  get isFree(): boolean {
    return this.hasControl && !this.change;
  }
}
