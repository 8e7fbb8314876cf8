import type { Clock } from './clock.ts';
import { type PictureFacts, type Setting, Thing } from './thing.ts';

/** All instances of one object, oldest first. An empty group is no fault: rules about it do nothing. */
export class Group implements Iterable<Thing> {
  private members: Thing[] = [];

  constructor(
    readonly name: string,
    private readonly make: (name: string, setting: Setting) => Thing,
    /** Everything in the scene. */
    private readonly all: Set<Thing>,
  ) {}

  [Symbol.iterator](): Iterator<Thing> {
    return this.members[Symbol.iterator]();
  }

  get count(): number {
    return this.members.length;
  }

  get exists(): boolean {
    return this.members.length > 0;
  }

  get first(): Thing | undefined {
    return this.members[0];
  }

  /** The how manieth that was made, from 0, of those that are still there. */
  nth(place: number): Thing | undefined {
    return this.members[place];
  }

  create(setting: Setting = {}): Thing {
    const thing = this.make(this.name, setting);
    this.members = [...this.members, thing];
    this.all.add(thing);
    return thing;
  }

  /** Changes all of them. */
  set(setting: Setting): void {
    for (const thing of this.members) thing.set(setting);
  }

  some(test: (thing: Thing) => boolean): boolean {
    return this.members.some(test);
  }

  /** Takes one of them out of the scene, or all. */
  delete(gone?: Thing): void {
    for (const thing of this.members) {
      if (gone && thing !== gone) continue;
      thing.isDeleted = true;
      this.all.delete(thing);
    }
    this.members = gone ? this.members.filter((thing) => thing !== gone) : [];
  }

  /** Takes out those whose animation has come to its end, such as a splash or a spark. */
  deleteFinished(): void {
    for (const thing of this.members) if (thing.animationIsOver) this.delete(thing);
  }
}

/** The groups of a scene, by name. */
export type Things<Name extends string> = Readonly<Record<Name, Group>>;

/** What a scene may hold: the facts of its pictures, and first settings for things that have none. */
export interface Catalogue<Name extends string> {
  names: readonly Name[];
  factsOf(name: Name): PictureFacts | undefined;
  settingOf(name: Name): Setting | undefined;
}

/** The groups of a new scene. `all` is kept to hold everything that is in it. */
export function makeThings<Name extends string>(
  catalogue: Catalogue<Name>,
  clockFor: (setting: Setting) => Clock,
  all: Set<Thing>,
): Things<Name> {
  let serial = 0;
  const make = (name: string, setting: Setting) => {
    const known = catalogue.settingOf(name as Name);
    const first = { ...known, ...setting };
    return new Thing(name, catalogue.factsOf(name as Name), clockFor(first), ++serial).set(first);
  };
  const groups = catalogue.names.map((name) => [name, new Group(name, make, all)] as const);
  return Object.fromEntries(groups) as Things<Name>;
}
