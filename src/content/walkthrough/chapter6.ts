/*
 * Tells the eight steps of chapter 6, from the burning girl on the beach to the underwater fight
 * with the many-armed creature, in English and Italian pairs. It runs as a series of exchanges:
 * binoculars lead to the rake, the rake turns up sunscreen, a pearl and coins, the pearl is sold
 * for the banknotes that buy the water gun, and the gun stuns the crabs on the way to the bottle.
 * The compass for the sailor then comes before the dive. Coins here are money for the turnstile
 * and a snack, not the hidden coin that closes chapters 1, 2 and 5.
 */
import { step } from './step.ts';

/**
 * Dunes are told apart by where the counting starts, so that part of each text must stay: the
 * sunscreen lies in the second dune to the left of the changing rooms, the coins in the second
 * from the left end of the beach, and the pearl beside the reeds. The pearl must be sold before
 * the water gun is bought, because the gun is paid for with banknotes and the snack with coins. In
 * the last fight each hit disables one arm and eight are enough; at two shots per opening that
 * makes four openings if each shot hits.
 */
export const CHAPTER6 = [
  step(
    [
      'Somebody on the beach is burning.',
      'Talk to the girl. Open the third changing room from the left and take the binoculars. Bring them to the lifeguard in the hammock, then take the rake at her tower.',
    ],
    [
      'Qualcuno in spiaggia sta bruciando.',
      "Parla con la ragazza. Apri la terza cabina da sinistra e prendi il binocolo. Portalo alla bagnina sull'amaca, poi prendi il rastrello alla sua torretta.",
    ],
  ),
  step(
    [
      'Wet sand hides things.',
      'Rake the second dune to the left of the changing rooms and take the sunscreen to the girl.',
    ],
    [
      'La sabbia bagnata nasconde qualcosa.',
      'Rastrella la seconda duna a sinistra delle cabine e porta la crema solare alla ragazza.',
    ],
  ),
  step(
    [
      'The kid has been digging again.',
      'Rake the dune beside the reeds for a pearl, and the second dune from the left end of the beach for coins. With the coins the turnstile at the left end lets you onto the boardwalk.',
    ],
    [
      'Il bambino ha scavato di nuovo.',
      'Rastrella la duna accanto alle canne: una perla. La seconda duna da sinistra nasconde monete. Con le monete il tornello a sinistra ti lascia passare.',
    ],
  ),
  step(
    [
      'Sell, buy, eat, listen.',
      'Sell the pearl to the dealer and buy the water gun with the banknotes. Buy a snack with the coins and eat it. Listen to the sailor. Then go back to the beach.',
    ],
    [
      'Vendi, compra, mangia, ascolta.',
      'Vendi la perla al negoziante e compra la pistola ad acqua con le banconote. Con le monete compra qualcosa da mangiare e mangialo. Ascolta il marinaio. Poi torna in spiaggia.',
    ],
  ),
  step(
    [
      'Killer crabs do not like water from a gun.',
      'Talk to the lifeguard at the showers, then go through the reeds at the right end. Stun the crabs, jump over the urchins, cross each pool when the shark falls back. Take the bottle and return the same way.',
    ],
    [
      "Ai granchi assassini non piace l'acqua della pistola.",
      'Parla con la bagnina alle docce, poi passa tra le canne a destra. Stordisci i granchi, salta i ricci, supera ogni pozza quando lo squalo ricade. Prendi la bottiglia e torna per la stessa strada.',
    ],
  ),
  step(
    [
      'The sailor lacks one thing.',
      'Talk to the sailor beside his boat. Show the map to the dealer at the compasses and bring the compass to the sailor.',
    ],
    [
      'Al marinaio manca una cosa.',
      'Parla con il marinaio accanto alla barca. Mostra la mappa al negoziante, alle bussole, e porta la bussola al marinaio.',
    ],
  ),
  step(
    [
      'Follow the one who smiles.',
      'Sink down on the left side until the dolphin comes, and follow it to the crystal.',
    ],
    [
      'Segui chi sorride.',
      'Scendi lungo il lato sinistro finché arriva il delfino, e seguilo fino al cristallo.',
    ],
  ),
  step(
    [
      'It opens its arms before it shoots.',
      'Keep at its height, some way off. When the arms spread and glow, fire twice, then swim out of the way of the ink. Each hit leaves an arm limp; eight will do. The fife calls the dolphin, which throws the arms open.',
    ],
    [
      'Apre le braccia prima di sparare.',
      "Resta alla sua altezza, a distanza. Quando le braccia si allargano e brillano, spara due volte, poi spostati dall'inchiostro. Ogni colpo mette fuori uso un braccio: ne bastano otto. Il piffero chiama il delfino, che apre le braccia a testate.",
    ],
  ),
];
