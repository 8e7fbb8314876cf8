import type { Line } from './line.ts';

/** What is said before the menu. */
export const SHELL = {
  loading: { en: 'Loading… {n}%', it: 'Caricamento… {n}%' },
  begin: { en: 'PRESS TO BEGIN', it: 'PREMI PER INIZIARE' },
  loadingFailed: {
    en: "Something didn't load. Check your connection and press to try again.",
    it: 'Qualcosa non si è caricato. Controlla la connessione e premi per riprovare.',
  },
  turnPhone: { en: 'Turn your phone on its side.', it: 'Gira il telefono in orizzontale.' },
  noStorage: {
    en: 'This browser does not let the game save. You can play, but your progress is lost when you close the page.',
    it: 'Questo browser non permette di salvare. Puoi giocare, ma chiudendo la pagina perderai i progressi.',
  },
  noGraphics: {
    en: 'This browser cannot draw the game: it needs WebGL. Another browser, or an update, will help.',
    it: 'Questo browser non riesce a disegnare il gioco: serve WebGL. Un altro browser, o un aggiornamento, può aiutare.',
  },
  enter: { en: 'PRESS ANYWHERE', it: 'PREMI DOVE VUOI' },
  farewell: {
    en: 'See you soon. You can close this page, or press to play again.',
    it: 'A presto. Puoi chiudere questa pagina, o premere per giocare ancora.',
  },
} satisfies Record<string, Line>;
