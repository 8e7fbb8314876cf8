/*
 * Builds the twelve-step solution of chapter 1 by calling `step` once per stage while the module
 * loads. Each call passes an English pair and then an Italian pair, and in both the first string
 * is a short hint that gives little away, while the second spells out the actions. The steps
 * follow the order of play because later ones use what earlier ones yield: the drain gives the
 * keys, the keys open the storeroom, the yard behind it holds the blue card, and that card opens
 * the laundry. The last step, about a coin in the yard, stands apart from this chain.
 */
import { step } from './step.ts';

/**
 * Steps carry no id, so position is all that tells them apart here, and inserting one shifts the
 * index of each step after it. The laundry takes two steps because the coat can't be had in one
 * visit: the dryer is still running when it is looked into twice, and the coat comes out only
 * after it has stopped. Press counts, such as two for the bucket, two for the soap and three for
 * the garbage, are plain text in both languages and must match what the game asks for. The sprig
 * has no count, just "until you have" it.
 */
export const CHAPTER1 = [
  step(
    [
      'Nobody is served here without a number.',
      'Talk to Duv at the desk, use the ticket machine, wait for the ticket and take it. Then give it to Duv.',
    ],
    [
      'Qui senza numero non si combina niente.',
      'Parla con Duv al banco, usa la macchinetta, aspetta il biglietto e prendilo. Poi dallo a Duv.',
    ],
  ),
  step(
    [
      'Good manners open doors.',
      'In the corridor, say good evening to the janitor. Then the refreshment room opens.',
    ],
    [
      'Le buone maniere aprono le porte.',
      "Nel corridoio saluta l'addetta alle pulizie. Poi la sala ristoro si apre.",
    ],
  ),
  step(
    [
      'A technician looks twice.',
      'Examine the broken vending machine twice, wait for the survey, and report to Duv.',
    ],
    [
      'Un tecnico guarda due volte.',
      'Esamina due volte il distributore guasto, aspetta la fine del controllo e riferisci a Duv.',
    ],
  ),
  step(
    [
      'Coffee first, then tea.',
      'Use the vending key on the coffee machine and drink the coffee. Use it on the tea machine. Give Duv the tea, then the key.',
    ],
    [
      'Prima il caffè, poi il tè.',
      'Usa la chiavetta sul distributore del caffè e bevi il caffè. Usala su quello del tè. Dai a Duv il tè, poi la chiavetta.',
    ],
  ),
  step(
    [
      "Something drips in the ladies' room.",
      'Take the red bucket in the corridor (two presses) and use it below the leak. Then look into the drain.',
    ],
    [
      'Nel bagno delle donne gocciola qualcosa.',
      'Prendi il secchio rosso nel corridoio (due volte) e usalo sotto la perdita. Poi guarda nello scolo.',
    ],
  ),
  step(
    [
      'A stuck grate wants something slippery.',
      "Take soap from the dispenser in the men's room (two presses), use it on the drain and take the keys.",
    ],
    [
      'Una griglia bloccata vuole qualcosa di scivoloso.',
      'Prendi il sapone dal dispenser nel bagno degli uomini (due volte), usalo sullo scolo e prendi le chiavi.',
    ],
  ),
  step(
    [
      'Storerooms have back doors.',
      'Use the keys on the storeroom. Go through it into the yard, search the garbage three times, listen, and take the blue card.',
    ],
    [
      'I ripostigli hanno porte sul retro.',
      'Usa le chiavi sul ripostiglio. Attraversalo, nel cortile fruga tre volte nella spazzatura, ascolta e prendi la tessera blu.',
    ],
  ),
  step(
    [
      'In a coat you look like somebody.',
      "Use the blue card on the laundry. Look into the running dryer twice, then knock at the locked stall in the ladies' room.",
    ],
    [
      'Con un camice sembri qualcuno.',
      "Usa la tessera blu sulla lavanderia. Guarda due volte nell'asciugatrice accesa, poi bussa alla cabina chiusa nel bagno delle donne.",
    ],
  ),
  step(
    ['Back to the laundry.', 'The dryer has stopped: open it and take the coat.'],
    ['Torna in lavanderia.', "L'asciugatrice si è fermata: aprila e prendi il camice."],
  ),
  step(
    [
      'A face needs a nose.',
      "In the men's room, listen to the plant in the sink until you have its sprig. Select it and act: a clown's nose.",
    ],
    [
      'A una faccia serve un naso.',
      'Nel bagno degli uomini ascolta la pianta nel lavandino finché hai il rametto. Sceglilo e agisci: un naso da pagliaccio.',
    ],
  ),
  step(
    ['Laugh, and go on.', 'Go into the hall, talk to Duv and take the passage under the red sign.'],
    ['Ridi, e vai avanti.', "Torna nell'atrio, parla con Duv e prendi il corridoio sotto il cartello rosso."],
  ),
  step(
    [
      'Something clinks above the yard.',
      'Jump up the steps at the right of the yard and on to the ledge on the left, behind the wall. The coin hangs at its end.',
    ],
    [
      'Sopra il cortile tintinna qualcosa.',
      "Nel cortile sali sui gradini a destra e salta sul cornicione a sinistra, dietro il muro. In fondo c'è la moneta.",
    ],
  ),
];
