/*
 * Lays out the sixteen steps of chapter 2, from the guard with the pistol to the elevator, as
 * pairs of hint and instruction in English and then Italian. Items tie the steps together: the
 * extinguisher clears the way to the ad, the ad goes to the doctor, the crowbar opens lockers, and
 * the scalpel from the safe starts the fight that ends with the red card. The blue card used on
 * the reader was already taken in chapter 1, so the two chapters must agree on its name. The coin
 * step closes the list although it leads back to the yard.
 */
import { step } from './step.ts';

/**
 * Several steps depend on a moment as well as an item, and the wording has to keep that. The
 * extinguisher needs three more tries counted from when the guard has left, not from the first
 * look. The syringe works while the doctor writes, just after the faltering heartbeat. The safe
 * needs two halves of a combination, one from the fourth locker and one from the operating room
 * cabinet, which is why opening both comes a step before the safe. Both plant fights take five
 * hits, but the first strikes at a hand on the floor and the second at a whip lying still.
 */
export const CHAPTER2 = [
  step(
    [
      'Greet whoever carries a pistol.',
      'Talk to the guard, then enter the hospital door beside him and talk to the doctor.',
    ],
    [
      'Saluta sempre chi porta una pistola.',
      "Parla con la guardia, poi entra nella porta dell'ospedale lì accanto e parla con la dottoressa.",
    ],
  ),
  step(
    [
      'An eye bars the way to the board.',
      "Examine the eye plant, then the fire extinguisher. Sit through the guard's questions; once he has left, try the extinguisher three more times and it is yours.",
    ],
    [
      'Un occhio sbarra la strada alla bacheca.',
      "Esamina la pianta occhio, poi l'estintore. Sopporta le domande della guardia; quando se n'è andata, prova altre tre volte con l'estintore ed è tuo.",
    ],
  ),
  step(
    [
      'Foam in the eye.',
      'Use the extinguisher on the eye plant, take the ad from the board and bring it to the doctor.',
    ],
    [
      'Polvere negli occhi.',
      "Usa l'estintore sulla pianta occhio, prendi l'annuncio dalla bacheca e portalo alla dottoressa.",
    ],
  ),
  step(
    ['You have a locker now.', 'Search the leftmost of the four lockers to the bottom: a knife.'],
    ['Adesso hai un armadietto.', "Fruga fino in fondo nell'armadietto più a sinistra: un coltello."],
  ),
  step(
    [
      'Third time lucky.',
      'Use the blue card three times on the card reader. The gate goes off; enter the restrooms.',
    ],
    [
      'La terza è quella buona.',
      'Usa tre volte la tessera blu sul lettore. Il cancello si spegne; entra nei bagni.',
    ],
  ),
  step(
    [
      'It strikes, then it lies there.',
      'Select the knife. When the plant rears, step back to the door; when its hand lies on the floor, go near and slash. Five times. Then take the hand.',
    ],
    [
      'Colpisce, poi resta lì distesa.',
      'Scegli il coltello. Quando la pianta si impenna, torna alla porta; quando la mano è a terra, avvicinati e colpisci. Cinque volte. Poi prendi la mano.',
    ],
  ),
  step(
    [
      'Folders belong in the paper bin.',
      'Show the hand to the doctor in the wards. Take the box from her office, talk your way past the guard at the emergency exit and use the box on the yellow bin. Then report to her.',
    ],
    [
      'I faldoni vanno nella carta.',
      "Mostra la mano alla dottoressa nelle corsie. Prendi lo scatolone dal suo ufficio, convinci la guardia all'uscita d'emergenza e usa lo scatolone sul bidone giallo. Poi riferisci.",
    ],
  ),
  step(
    [
      'She sees you in the monitor.',
      'Search the first bin twice for a syringe. At the drip, select it and act while the doctor writes: just after the heartbeat has faltered.',
    ],
    [
      'Ti vede nel monitor.',
      'Fruga due volte nel primo bidone: una siringa. Alla flebo, sceglila e agisci mentre la dottoressa scrive: subito dopo il battito mancato.',
    ],
  ),
  step(
    [
      'Plants drink, too.',
      'Use the poison on the carnivorous plant in the yard, from a step away. Climb the ladder and jump from the ledge over the fence.',
    ],
    [
      'Anche le piante bevono.',
      'Usa il veleno sulla pianta carnivora nel cortile, a un passo di distanza. Sali la scala e dal cornicione salta oltre lo steccato.',
    ],
  ),
  step(
    [
      'A hole full of tools.',
      'Search the hole in the ground three times: a crowbar. Walk against the fence from this side to open it.',
    ],
    [
      'Uno scavo pieno di attrezzi.',
      'Fruga tre volte nello scavo: un piede di porco. Cammina contro lo steccato da questo lato per aprirlo.',
    ],
  ),
  step(
    [
      'Lockers fear the crowbar.',
      'Open the second locker and read the manual. Open the fourth one and the cabinet in the operating room: each holds half of a combination.',
    ],
    [
      'Gli armadietti temono il piede di porco.',
      "Apri il secondo armadietto e leggi il manuale. Apri il quarto e quello della sala operatoria: in ognuno c'è metà della combinazione.",
    ],
  ),
  step(
    ['Behind the big monitor.', 'Examine the operating table, then open the safe and take the scalpel.'],
    [
      'Dietro il grande monitor.',
      'Esamina il lettino operatorio, poi apri la cassaforte e prendi il bisturi.',
    ],
  ),
  step(
    [
      'Finish what you began.',
      'Cut the sink plant with the scalpel and run below the fruits without stopping.',
    ],
    [
      'Finisci quello che hai cominciato.',
      'Taglia la pianta del lavandino con il bisturi e corri sotto i frutti senza fermarti.',
    ],
  ),
  step(
    [
      'Look up.',
      'Step aside from each pod; where two come down, the place between them is safe. Jump over the sweeping whip; when it lies still, slash it. Five times. Then search the last stall four times: the red card.',
    ],
    [
      'Guarda in alto.',
      "Scansa ogni baccello; se ne cadono due, in mezzo sei al sicuro. Salta la frusta che spazza il pavimento; quando è ferma, colpiscila. Cinque volte. Poi fruga quattro volte nell'ultima cabina: la tessera rossa.",
    ],
  ),
  step(
    ['Down.', 'Use the red card on the elevator at the right end of the corridor.'],
    ['Giù.', "Usa la tessera rossa sull'ascensore in fondo a destra nel corridoio."],
  ),
  step(
    [
      'A ledge leads left, too.',
      'From the ledge above the ladder in the yard go left and jump up once more: the coin.',
    ],
    [
      'Il cornicione va anche a sinistra.',
      'Dal cornicione sopra la scala del cortile vai a sinistra e salta ancora più su: la moneta.',
    ],
  ),
];
