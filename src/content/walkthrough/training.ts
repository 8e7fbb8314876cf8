/*
 * Lists the training's hints and solutions in playing order, in English and Italian. Each entry is
 * written language by language, and `step` regroups it into one `Line` for the hint and one for
 * the solution.
 */
import { step } from './step.ts';

/**
 * English comes first, then Italian, each as hint and solution. Both arguments have the same type,
 * so swapped languages would still compile. The first call yields the hint `{ en: 'Walking is
 * enough.', it: 'Basta camminare.' }`. Order matters to the reader: the umbrella picked up in the
 * fourth step is needed in the sixth.
 */
export const TRAINING = [
  step(
    ['Walking is enough.', 'Hold the right arrow until Tolvan reaches the bin at the end of the street.'],
    [
      'Basta camminare.',
      'Tieni premuta la freccia destra finché Tolvan arriva al cestino in fondo alla strada.',
    ],
  ),
  step(
    ['Two thumbs are quicker than one.', 'Hold run and the left arrow together, all the way to the tree.'],
    [
      'Due pollici sono più veloci di uno.',
      "Tieni premuti insieme corsa e freccia sinistra, fino all'albero.",
    ],
  ),
  step(
    ['The lamp will not come down.', 'Stand by the lamppost and tap jump.'],
    ['Il lampione non scende.', 'Mettiti davanti al lampione e tocca salto.'],
  ),
  step(
    [
      'Look at both benches.',
      'Pick up the paper bag by the first bench, then the umbrella on the branch by the second one.',
    ],
    [
      'Guarda tutte e due le panchine.',
      "Raccogli il sacchetto accanto alla prima panchina, poi l'ombrello sul ramo accanto alla seconda.",
    ],
  ),
  step(
    [
      'What you carry lies at the top of the screen.',
      'Go to the bin, tap the garbage in the top bar and act.',
    ],
    [
      'Quello che porti sta in alto sullo schermo.',
      'Vai al cestino, tocca i rifiuti nella barra in alto e agisci.',
    ],
  ),
  step(
    [
      'The ball hangs too high for somebody on the ground.',
      'Stand below the ball, tap the umbrella, jump, and act while you are in the air.',
    ],
    [
      'Da terra il pallone è troppo in alto.',
      "Mettiti sotto il pallone, tocca l'ombrello, salta e agisci mentre sei in aria.",
    ],
  ),
];
