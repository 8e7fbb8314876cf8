/*
 * Holds the texts of the tutorial level in English and Italian, one object per text with an `en`
 * and an `it` string. The entries run from control hints, through six numbered missions and their
 * closing lines, to item prompts, refusals, object names and remarks about things in the street.
 * Nothing is computed here: a reader picks an entry by its key and then a language within it.
 * Which text applies when is not decided here either; keys such as `garbageLater` and `jumpFirst`
 * just supply words for a situation. `Line` is a type-only import, so it checks the table at
 * compile time and leaves no import at run time.
 */
import type { Line } from './line.ts';

/**
 * `satisfies` checks each entry against `Line` yet keeps the exact key names, so a mistyped
 * `TUTORIAL.misson1` fails to compile; a plain `Record<string, Line>` annotation would let it
 * pass. Facts written into the strings need changing in both languages: mission numbers, the keys
 * A, D and S, and the mouse buttons. Five control hints exist as touch and key pairs, but
 * `touchMove` matches both `keyLeft` and `keyRight`, and `touchHold` has no key twin. Prompts end
 * without a space: `promptGarbage` and `nameBin` need one between them to read "USE GARBAGE WITH
 * BIN".
 */
export const TUTORIAL = {
  touchHold: {
    en: 'Hold the phone sideways, with both thumbs free.',
    it: 'Tieni il telefono in orizzontale, coi pollici liberi.',
  },
  touchMove: {
    en: 'Slide your left thumb left or right to walk.',
    it: 'Fai scorrere il pollice sinistro a sinistra o a destra per camminare.',
  },
  touchRun: {
    en: 'While you walk, hold the run area to run.',
    it: "Mentre cammini, tieni premuta l'area della corsa per correre.",
  },
  touchJump: {
    en: 'Tap the jump area to jump. In water it makes you swim.',
    it: "Tocca l'area del salto per saltare. In acqua, per nuotare.",
  },
  touchAct: {
    en: 'Tap the action area to act, or to use the item you selected.',
    it: "Tocca l'area dell'azione per agire o per usare l'oggetto scelto.",
  },
  touchSelect: {
    en: 'Tap an item or a weapon in the top bar to select it.',
    it: "Tocca la barra in alto per scegliere un oggetto o un'arma.",
  },
  touchJumpAttack: {
    en: 'Jump attack: select a weapon, jump, then tap the action area.',
    it: "Attacco in volo: scegli un'arma, salta, poi tocca l'area dell'azione.",
  },
  keyLeft: { en: 'Press A to walk left.', it: 'Premi A per camminare verso sinistra.' },
  keyRight: { en: 'Press D to walk right.', it: 'Premi D per camminare verso destra.' },
  keyRun: { en: 'While you walk, hold S to run.', it: 'Mentre cammini, tieni premuto S per correre.' },
  keyJump: {
    en: 'Press the space bar to jump. In water it makes you swim.',
    it: 'Premi la barra spaziatrice per saltare. In acqua, per nuotare.',
  },
  keyAct: {
    en: 'Right-click to act, or to use the item you selected.',
    it: "Clic destro per agire o per usare l'oggetto scelto.",
  },
  keySelect: {
    en: 'Left-click an item or a weapon in the top bar to select it.',
    it: "Clic sinistro nella barra in alto per scegliere un oggetto o un'arma.",
  },
  keyJumpAttack: {
    en: 'Jump attack: select a weapon, press the space bar, then right-click.',
    it: "Attacco in volo: scegli un'arma, barra spaziatrice, poi clic destro.",
  },
  mission1: { en: 'MISSION 1 - Walk up to the bin.', it: 'MISSIONE 1 - Cammina fino al cestino.' },
  mission2: { en: 'MISSION 2 - Run up to the tree.', it: "MISSIONE 2 - Corri fino all'albero." },
  mission3: { en: 'MISSION 3 - Jump near the lamppost.', it: 'MISSIONE 3 - Salta vicino al lampione.' },
  mission4: {
    en: 'MISSION 4 - Collect the garbage and the umbrella.',
    it: "MISSIONE 4 - Raccogli i rifiuti e l'ombrello.",
  },
  mission5: {
    en: 'MISSION 5 - Throw the garbage in the bin.',
    it: 'MISSIONE 5 - Getta i rifiuti nel cestino.',
  },
  mission6: {
    en: 'MISSION 6 - Perform a jump attack to knock the ball out of the tree.',
    it: "MISSIONE 6 - Esegui un attacco in volo per far cadere il pallone dall'albero.",
  },
  missionsDone: { en: 'PERFECT! You have completed the tutorial.', it: 'BRAVO! Hai completato il tutorial.' },
  homeward: {
    en: 'Garbage, a ball, an umbrella. And now home, at the end of the street, to wash my hands.',
    it: 'Rifiuti, un pallone, un ombrello. E ora a casa, in fondo alla via, a lavarmi le mani.',
  },
  promptUmbrella: { en: 'USE UMBRELLA WITH', it: 'USA OMBRELLO CON' },
  promptGarbage: { en: 'USE GARBAGE WITH', it: 'USA RIFIUTI CON' },
  refusal1: { en: "No. It doesn't work.", it: 'No, non funziona.' },
  refusal2: {
    en: "Mmh… This doesn't seem to solve anything.",
    it: 'Mmm... non sembra essere questa la soluzione.',
  },
  refusal3: { en: "No, that doesn't make sense.", it: 'No, non ha senso.' },
  refusal4: {
    en: 'No. Maybe I should think of something else.',
    it: 'No, forse dovrei pensare a qualcosa di diverso.',
  },
  nameGarbage: { en: 'GARBAGE', it: 'RIFIUTI' },
  nameBin: { en: 'BIN', it: 'CESTINO' },
  nameBuck: { en: 'BUCK', it: 'BUCK' },
  nameLamppost: { en: 'LAMPPOST', it: 'LAMPIONE' },
  nameUmbrella: { en: 'UMBRELLA', it: 'OMBRELLO' },
  nameBall: { en: 'BALL', it: 'PALLA' },
  bin: {
    en: "Davi Town's bin. There is one, and people come to look at it.",
    it: 'Il cestino di Davi Town. È uno solo, e la gente viene apposta a vederlo.',
  },
  binForGarbage: {
    en: 'Here is the bin, and I have the garbage. All they need is an introduction.',
    it: 'Il cestino è qui, e i rifiuti li ho io. Manca solo che li presenti.',
  },
  buck: {
    en: 'Buck. The best listener in town, as long as nobody mentions the cat.',
    it: 'Buck. Il miglior ascoltatore del paese, finché non si parla del gatto.',
  },
  garbageLater: {
    en: "A paper bag and a can, thirty steps from the bin. So close. I'll see to it in a moment.",
    it: 'Un sacchetto e una lattina, a trenta passi dal cestino. Ci erano quasi. Me ne occupo tra poco.',
  },
  umbrellaLater: {
    en: "Somebody has lost an umbrella, and the tree a branch. I'll come back for them.",
    it: "Qualcuno ha perso un ombrello, e l'albero un ramo. Torno a prenderli.",
  },
  lamppost: {
    en: 'At dusk it lights up all by itself. Not everything needs a technician.',
    it: 'Al tramonto si accende da solo. Non tutto ha bisogno di un tecnico.',
  },
  ballInTree: {
    en: 'A ball in a tree. Too high for my hands, but not for a good idea.',
    it: "Un pallone sull'albero. Troppo in alto per le mani, non per una buona idea.",
  },
  jumpFirst: {
    en: "From down here the umbrella doesn't reach it. With a jump it would.",
    it: "Da quaggiù l'ombrello non ci arriva. Con un salto, sì.",
  },
  ballOnGround: {
    en: 'Back on the ground. Some child in Davi Town owes me an ice cream.',
    it: 'Di nuovo a terra. Qualche bambino di Davi Town mi deve un gelato.',
  },
} satisfies Record<string, Line>;
