/*
 * Covers chapter 5 in nine steps: the monster rooms, the hall, the laboratory, the library and the
 * fight with the eye, each as a hint and an instruction in both languages. The laboratory steps
 * feed the library ones, since the glue mixed there frees the library door. Inside, the right
 * icons move a wall, the window behind it is broken with the pickaxe from chapter 4, and the
 * yellow carpet from the first capsule room goes on the broken window. The closing coin step
 * returns to the library and stands outside the path to the eye.
 */
import { step } from './step.ts';

/**
 * The mixing steps work only as a pair. Red and yellow make the orange, then yellow and blue make
 * the green, so yellow is fetched twice while red and blue are fetched once. The next step puts
 * orange on the left holder over the burner and green on the right to get the glue. The hint
 * "THEY, MOONS, FLOURISH" matches the icons in order: visitors, moon, flower. The sun is not among
 * them and belongs to the coin. Monsters take four blows at two per opening, so two openings each,
 * and eight blows for the pair in the third room.
 */
export const CHAPTER5 = [
  step(
    [
      'Their tenants wake when you come near.',
      'Go left from room to room. Four blows for each monster: jump when its eyes glow and it leaps, strike twice while it is out of breath. In the third room two of them wait.',
    ],
    [
      'Gli inquilini si svegliano quando ti avvicini.',
      'Vai a sinistra, di sala in sala. Quattro colpi per ogni mostro: salta quando gli occhi brillano e si lancia, colpiscilo due volte mentre ha il fiatone. Nella terza sala sono in due.',
    ],
  ),
  step(
    [
      'Something hangs over the hall.',
      'Try the laboratory door. Jump when a blob has its cheeks full, and strike it while its mouth stands open. Three blows for each.',
    ],
    [
      "Qualcosa pende sopra l'atrio.",
      'Prova ad aprire la porta del laboratorio. Salta quando un blob ha le guance piene, e colpiscilo mentre resta a bocca aperta. Tre colpi ciascuno.',
    ],
  ),
  step(
    [
      'Three flasks, and a hungry plant.',
      'Jump over the three flasks that the scientist throws. Then he stands before his own plant: a blow pushes him into it.',
    ],
    [
      'Tre ampolle, e una pianta affamata.',
      'Salta le tre ampolle lanciate dallo scienziato. Poi si mette davanti alla sua pianta: un colpo ce lo spinge dentro.',
    ],
  ),
  step(
    [
      'Red, yellow, blue: two blends.',
      'Take the red potion from the display, the yellow from the showcase, the blue from the refrigerator. Red and yellow on the two holders, then the mixer. Fetch another yellow, mix it with blue. Take both blends at the right holder.',
    ],
    [
      'Rosso, giallo, blu: due miscele.',
      "Prendi la pozione rossa dall'espositore, la gialla dalla vetrinetta, la blu dal frigorifero. Rossa e gialla sulle due basi, poi il miscelatore. Prendi un'altra gialla e mescolala con la blu. Ritira le due miscele alla base destra.",
    ],
  ),
  step(
    [
      'The slides show a flame.',
      'Take the gas burner from the showcase. Orange on the left holder with the burner beneath it, green on the right, then the mixer. Take the glue at the right holder and pour it on the plant that holds the library door.',
    ],
    [
      'Le diapositive mostrano una fiamma.',
      "Prendi il bruciatore dalla vetrinetta. L'arancione sulla base sinistra con il bruciatore sotto, la verde sulla destra, poi il miscelatore. Prendi la colla alla base destra e versala sulla pianta che tiene la porta della biblioteca.",
    ],
  ),
  step(
    [
      'THEY, MOONS, FLOURISH.',
      'In the library press the icon with the visitors, the moon, the flower. When the wall has moved, break the window with the pickaxe.',
    ],
    [
      'LORO, LUNE, RIFIORIRÀ.',
      "In biblioteca premi l'icona con i visitatori, la luna, il fiore. Quando il muro si è spostato, rompi la finestra con il piccone.",
    ],
  ),
  step(
    [
      'You have seen a carpet.',
      'Go back to the first capsule room, past one more monster. Take the yellow carpet and use it on the broken window.',
    ],
    [
      "Un tappeto l'hai già visto.",
      'Torna nella prima sala delle capsule, passando per un altro mostro. Prendi il tappeto giallo e usalo sulla finestra rotta.',
    ],
  ),
  step(
    [
      'The eye.',
      'Strike it while it is open, ten times. Jump over the waves, keep out of the shadows on the floor.',
    ],
    [
      "L'occhio.",
      'Colpiscilo mentre è aperto, dieci volte. Salta le onde e stai lontano dalle ombre sul pavimento.',
    ],
  ),
  step(
    [
      'A sun that is no part of the prophecy.',
      'Press the icon with the sun in the library. In the third capsule room a tile begins to shine: there is a coin behind it.',
    ],
    [
      "Un sole che non c'entra con la profezia.",
      "Premi l'icona con il sole in biblioteca. Nella terza sala delle capsule una mattonella comincia a brillare: dietro c'è una moneta.",
    ],
  ),
];
