/*
 * Gives the ten steps of chapter 3 through the elevator, the tunnels and the tank room, each with
 * its hint first and its full instruction second, English before Italian. Much of the route
 * doubles back, so the order of the entries matters more than the places they name. The reader
 * beside the big gate is opened up in one step and gets its acid two steps later, once the oil can
 * has been found and filled. The red card from the end of chapter 2 works the elevator here, both
 * midway and in the last step. Unlike chapters 1 and 2, the list has no coin step.
 */
import { step } from './step.ts';

/**
 * Two chains need their steps in this order. The wrench takes off the reader's cover and so bares
 * the circuit board; the oil can then carries acid from the far end of the tunnels to that board.
 * Later the hook and the rope make the grapple, the grapple gets the magnet, and the magnet is
 * used on the grille. Fight counts are per enemy: three slugs at three blows each make nine, and
 * each slug has its own opening. The last step lists crowbar, wrench, card and SSD as put down one
 * after the other, before the wait by the reader.
 */
export const CHAPTER3 = [
  step(
    [
      'The elevator wants more than a button.',
      'Press the buttons panel. Something falls through the ceiling.',
    ],
    ["L'ascensore vuole più di un pulsante.", 'Premi la pulsantiera. Qualcosa sfonda il soffitto.'],
  ),
  step(
    [
      'It must come down to get you.',
      'Take the crowbar and strike the owl six times, each time it dives. Then talk to it at the panel, press the panel again and leave through the elevator door.',
    ],
    [
      'Per prenderti deve scendere.',
      "Prendi la spranga e colpisci il barbagianni sei volte, ogni volta che si tuffa. Poi parlagli alla pulsantiera, premila di nuovo ed esci dalla porta dell'ascensore.",
    ],
  ),
  step(
    [
      'A plant with a big mouth.',
      'Dodge the ball. When the head hangs down, strike it: six times. Then force the iron grate with the crowbar and go through.',
    ],
    [
      'Una pianta che parla troppo.',
      'Schiva la palla. Quando la testa pende, colpisci: sei volte. Poi forza la grata di ferro con la spranga e passa.',
    ],
  ),
  step(
    [
      'Somebody in the tunnels needs to be heard.',
      'Listen to the sad man to the end. He gives you a wrench. Go back to the reader beside the big gate, use the wrench on it, then take off its cover.',
    ],
    [
      'Nei tunnel qualcuno ha bisogno di essere ascoltato.',
      "Ascolta l'uomo triste fino in fondo: ti dà una chiave inglese. Torna al lettore accanto al grande portone, usala, poi togli la placca.",
    ],
  ),
  step(
    [
      'Something to carry a liquid in.',
      'Use the red card on the elevator and go in. Take the oil can below the hatch, press the panel and go back out.',
    ],
    [
      'Serve qualcosa per trasportare un liquido.',
      "Usa la tessera rossa sull'ascensore ed entra. Prendi l'oliatore sotto la botola, premi la pulsantiera ed esci.",
    ],
  ),
  step(
    [
      'Fire, steam, and a bath that nobody should take.',
      'In the tunnels jump over the flames and pass each jet of steam in its pause. At the far end fill the can at the tub of acid. Pour the acid on the circuit board of the reader: the gate opens.',
    ],
    [
      'Fuoco, vapore e un bagno che nessuno dovrebbe fare.',
      "Nei tunnel salta le fiamme e passa ogni getto di vapore nella sua pausa. In fondo riempi l'oliatore nella vasca di acido. Versa l'acido sul circuito del lettore: il portone si apre.",
    ],
  ),
  step(
    [
      'Each slug has a bad moment.',
      'Strike each of the three slugs three times: the first while it pants after a bite, the second when its fire has gone out, the third while it lies on its back. Then go on through the right gate.',
    ],
    [
      'Ogni lumaca ha il suo momento debole.',
      'Colpisci tre volte ciascuna delle tre lumache: la prima mentre ansima dopo un morso, la seconda quando il fuoco si è spento, la terza mentre è sulla schiena. Poi prosegui dal portone a destra.',
    ],
  ),
  step(
    [
      'A hook and a rope make a grapple.',
      'Search the right shelf five times for the hook. Climb down the left ladder into the tank, sink to the bottom, take the rope on the left and swim back up.',
    ],
    [
      'Un gancio e una corda fanno un rampino.',
      "Fruga cinque volte nello scaffale di destra: c'è un gancio. Scendi nella vasca dalla scala di sinistra, lasciati affondare, prendi la corda a sinistra e risali a nuoto.",
    ],
  ),
  step(
    [
      'What lies under the grille is made of metal.',
      'Go back to the far end of the tunnels and use the grapple on the magnet, then take it. In the tank room use the magnet on the grille.',
    ],
    [
      "Sotto la griglia c'è qualcosa di metallo.",
      'Torna in fondo ai tunnel, usa il rampino sulla calamita e prendila. Nella sala delle vasche usa la calamita sulla griglia.',
    ],
  ),
  step(
    [
      'Up, and home. Or not.',
      'Use the red card on the elevator and obey the guard: walk to the big gate, put down crowbar, wrench, card and SSD, one after the other, wait by the reader, then enter the elevator.',
    ],
    [
      'Su, e poi a casa. Oppure no.',
      "Usa la tessera rossa sull'ascensore e obbedisci alla guardia: vai al grande portone, posa per terra spranga, chiave inglese, tessera e SSD, uno dopo l'altro, aspetta accanto al lettore, poi entra in ascensore.",
    ],
  ),
];
