/*
 * Leads through the eleven steps of chapter 4, from the banana leaf in the cell to the climb
 * behind the orange tree, with each step given in English and then Italian. What is found in one
 * step is usually spent in a later one: the guard's key opens the door and then Zuro's cell, the
 * gloves and the lamp together deal with the brambles, and the shovel is the weapon that wins the
 * pickaxe. Zuro's purple card is needed twice, for the first steel door and, after a fight, for
 * the last one. The pickaxe comes up again in chapter 5.
 */
import { step } from './step.ts';

/**
 * Search counts differ within a single step, so they are easy to mix up: four for the mattress but
 * seven for the excavation, in the same cell. The gloves and the lamp come from different steps,
 * and the brambles need the lamp first and the gloves second. The skeleton with the ball and chain
 * takes five blows at two per opening, so it needs three rounds: two, four, then the fifth. The
 * shield bearer takes four blows and the king six, and the king's must land in the air. The second
 * skeleton has a moment to strike but no number of blows.
 */
export const CHAPTER4 = [
  step(
    [
      'Whoever hunts mice looks down.',
      'Keep at the banana leaf until Tolvan pulls it, and pull once more while the bunch hangs toward you. When the guard bends over the banana, go to him and take the key.',
    ],
    [
      'Chi dà la caccia ai topi guarda in basso.',
      'Insisti con la foglia del banano finché Tolvan la tira, e tirala ancora quando il casco pende verso di te. Quando la guardia si china sulla banana, raggiungila e prendi la chiave.',
    ],
  ),
  step(
    [
      'A leap into the wrong place.',
      'Use the key on the door and jump out. Stand right beside the leg trap and let the guard leap into it.',
    ],
    [
      'Un salto nel posto sbagliato.',
      'Usa la chiave sulla porta e salta fuori. Mettiti proprio accanto alla tagliola e lascia che la guardia ci salti dentro.',
    ],
  ),
  step(
    [
      'An old friend behind bars, and two gloves.',
      'Free Zuro with the key. In your own cell search the mattress four times, then the excavation with the water seven times: two gloves.',
    ],
    [
      'Un vecchio amico dietro le sbarre, e due guanti.',
      "Libera Zuro con la chiave. Nella tua cella fruga quattro volte nel materasso, poi sette volte nello scavo con l'acqua: due guanti.",
    ],
  ),
  step(
    [
      'The gun is slower than you.',
      'In the surveillance room search the emergency kit three times: a lamp. The light on the ceiling gun tells when it will shoot: be elsewhere then.',
    ],
    [
      'Il cannone è più lento di te.',
      'Nella sala di sorveglianza fruga tre volte nel kit di emergenza: una lampada. La spia del cannone sul soffitto dice quando sta per sparare: in quel momento stai altrove.',
    ],
  ),
  step(
    [
      'Dark brambles.',
      "In Zuro's cell use the lamp and then the gloves on the brambles. With the shears cut the wire behind the banner in the surveillance room.",
    ],
    [
      'Rovi al buio.',
      'Nella cella di Zuro usa la lampada e poi i guanti sui rovi. Con le cesoie taglia il filo rosso dietro lo stendardo nella sala di sorveglianza.',
    ],
  ),
  step(
    [
      'Zuro has seen a shovel.',
      'Talk to Zuro, search below the right camera until you have the shovel, and talk to him again: he has a purple card.',
    ],
    [
      'Zuro ha visto una pala.',
      'Parla con Zuro, cerca sotto la telecamera di destra finché non hai la pala, e parlagli di nuovo: ha una tessera viola.',
    ],
  ),
  step(
    [
      'Two skeletons, one shovel.',
      'Step back from the first when it lifts its arm. It lashes out at nothing and stumbles: strike then, three times. Strike the second when it stands after its leap. Then take the pickaxe.',
    ],
    [
      'Due scheletri, una pala.',
      'Fatti indietro quando il primo alza il braccio. Colpisce a vuoto e inciampa: allora colpisci tu, tre volte. Il secondo colpiscilo quando sta fermo dopo il salto. Poi prendi il piccone.',
    ],
  ),
  step(
    [
      'The owl is hungry too.',
      'Talk to Zuro. Strike the foot of the banana tree four times with the pickaxe and take the worms. In your cell feed them to the owl. Then open the first steel door with the card.',
    ],
    [
      'Anche il barbagianni ha fame.',
      "Parla con Zuro. Colpisci quattro volte la base del banano con il piccone e prendi i vermi. Nella tua cella dalli al barbagianni. Poi apri la prima porta d'acciaio con la tessera.",
    ],
  ),
  step(
    [
      'A ball on a chain must be hauled in again.',
      'Stay out of its reach until he bends over, out of breath. Run in, strike twice, and go back, until five blows have landed. The card now opens the last steel door.',
    ],
    [
      'Una palla con la catena va anche recuperata.',
      "Resta fuori portata finché lo scheletro si piega, senza fiato. Corri avanti, colpisci due volte e torna indietro, fino a cinque colpi andati a segno. Ora la tessera apre l'ultima porta d'acciaio.",
    ],
  ),
  step(
    [
      'Whoever charges is soon out of breath.',
      'Jump over the shield and strike while he pants, four times. Take the sword. When the king lifts his own, or when it sticks in the floor after a leap, jump and strike in the air, six times.',
    ],
    [
      'Chi carica resta presto senza fiato.',
      'Scavalca lo scudo con un salto e colpisci mentre ansima, quattro volte. Prendi la spada. Quando il re alza la sua, o quando gli resta piantata a terra dopo un balzo, salta e colpisci in aria, sei volte.',
    ],
  ),
  step(
    [
      'Spikes breathe in and out.',
      'Cross each row while it is down. Take a run and jump over the doormat: it lies on a trapdoor. Say goodbye to Zuro and climb up behind the orange tree.',
    ],
    [
      'Le punte vanno su e giù.',
      "Passa ogni fila mentre è abbassata. Prendi la rincorsa e salta lo zerbino: sotto c'è una botola. Saluta Zuro e arrampicati dietro l'arancio.",
    ],
  ),
];
