/*
 * Gathers the game's general bilingual texts: menu labels, save and restart messages, control
 * help, chapter titles and stock remarks that belong to no single chapter. Every text is built by
 * one small helper while the module loads, and the results are exported as constants for other
 * code to pick from. INTERFACE is read by key, whereas the lists are read by position or as a pool
 * of alternatives. Position matters in CHAPTER_TITLES, which starts at chapter zero: index 6 holds
 * CHAPTER SIX, so inserting or removing an entry shifts the chapters after it.
 */
import type { Line } from './line.ts';

/**
 * Must stay above the constants, since they call it during loading and a const can't be used
 * before its own line has run. English comes first: line('YES', 'SÌ') gives { en: 'YES', it: 'SÌ'
 * }. Both parameters are strings, so the compiler won't notice swapped languages. The parentheses
 * around the braces make them an object; without them they would be read as a function body. Texts
 * pass through unchanged, including the \n breaks in askBackToSaved and askFromStart. The control
 * cards name one another, as in "then ACT", so renaming the ACT or AGISCI card means changing
 * those sentences too.
 */
const line = (en: string, it: string): Line => ({ en, it });

/** What stands on the playing screen and in the menu that is opened during play. */
export const INTERFACE = {
  saved: line('PROGRESS SAVED', 'PROGRESSO SALVATO'),
  notSaved: line(
    'This browser has stopped saving. What you reach now is lost when you close the page.',
    'Questo browser non salva più. Chiudendo la pagina perderai i progressi fatti da ora.',
  ),
  fight: line('FIGHT!', 'COMBATTI!'),
  pause: line('PAUSE', 'PAUSA'),
  leaving: line(
    'If you leave now, you can continue from your last save.',
    "Se esci adesso, potrai riprendere dall'ultimo salvataggio.",
  ),
  leavingUnsaved: line(
    'Nothing is saved yet. If you leave now, the chapter begins anew.',
    "Non c'è ancora nessun salvataggio. Se esci adesso, il capitolo ricomincia da capo.",
  ),
  backToGame: line('BACK TO GAME', 'TORNA AL GIOCO'),
  controls: line('CONTROLS', 'COMANDI'),
  options: line('OPTIONS', 'OPZIONI'),
  walkthrough: line('WALKTHROUGH', 'SOLUZIONE'),
  mainMenu: line('MAIN MENU', 'MENU PRINCIPALE'),
  ok: line('OK', 'OK'),
  yes: line('YES', 'SÌ'),
  no: line('NO', 'NO'),
  askWalkthrough: line(
    'Open the walkthrough on a new page? It gives the story away.',
    'Aprire la soluzione in una nuova pagina? Svela la storia.',
  ),
  immersive: line('IMMERSIVE MODE', 'MODALITÀ IMMERSIVA'),
  immersiveExplained: line(
    'The buttons fade from the screen, but they work as before.',
    'I pulsanti svaniscono dallo schermo, ma funzionano come prima.',
  ),
  askBackToSaved: line(
    'Press again to go back\nto your last save.',
    "Premi ancora per tornare\nall'ultimo salvataggio.",
  ),
  askFromStart: line(
    'Press again to restart\nthe chapter.',
    'Premi ancora per ricominciare\nil capitolo da capo.',
  ),
  gameOver: line('GAME OVER', 'GAME OVER'),
  tryAgain: line('Press to try again.', 'Premi per riprovare.'),
} satisfies Record<string, Line>;

/** An item is held out, and nothing is near enough. */
export const TOO_FAR: readonly Line[] = [
  line('Closer! My arms are only this long.', 'Più vicino! Le mie braccia finiscono qui.'),
  line(
    "I can't reach anything from here. One step closer.",
    'Da qui non arrivo a niente. Un passo più vicino.',
  ),
];

/** The cards of the controls page: a word, then how it is done by touch and by mouse and keyboard. */
export const CONTROL_CARDS: { word: Line; touch: Line; desktop: Line }[] = [
  {
    word: line('WALK', 'CAMMINA'),
    touch: line('Hold an arrow.', 'Tieni premuta una freccia.'),
    desktop: line('Hold A or D.', 'Tieni premuto A o D.'),
  },
  {
    word: line('RUN', 'CORRI'),
    touch: line('Hold it while you walk.', 'Tienilo premuto mentre cammini.'),
    desktop: line('Hold S while you walk.', 'Tieni premuto S mentre cammini.'),
  },
  {
    word: line('JUMP', 'SALTA'),
    touch: line('Tap. In water: one stroke.', 'Tocca. In acqua: una bracciata.'),
    desktop: line('Space bar. In water: one stroke.', 'Barra spaziatrice. In acqua: una bracciata.'),
  },
  {
    word: line('ACT', 'AGISCI'),
    touch: line('Examine, talk, take, open.', 'Esamina, parla, prendi, apri.'),
    desktop: line(
      'Right-click anywhere: acts on what shows its name.',
      'Clic destro ovunque: agisce su ciò che mostra il nome.',
    ),
  },
  {
    word: line('ITEMS', 'OGGETTI'),
    touch: line('Tap an item above, then ACT.', 'Tocca un oggetto in alto, poi AGISCI.'),
    desktop: line('Click an item above, then right-click.', 'Clic su un oggetto in alto, poi clic destro.'),
  },
  {
    word: line('FIGHT', 'COMBATTI'),
    touch: line('Choose a weapon above, then ACT.', "Scegli un'arma in alto, poi AGISCI."),
    desktop: line('Click a weapon above, then right-click.', "Clic su un'arma in alto, poi clic destro."),
  },
];

/** Number and title of each chapter, as its opening card shows them. */
export const CHAPTER_TITLES: { number: Line; title: Line }[] = [
  { number: line('CHAPTER ZERO', 'CHAPTER ZERO'), title: line('FIRST STEPS', 'I PRIMI PASSI') },
  { number: line('CHAPTER ONE', 'CAPITOLO UNO'), title: line('ZIDAVEZ ENTRANCE', 'ARRIVO ALLA ZIDAVEZ') },
  {
    number: line('CHAPTER TWO', 'CAPITOLO DUE'),
    title: line('CENTER FOR DISEASE', 'GESTIONE DELLE MALATTIE'),
  },
  { number: line('CHAPTER THREE', 'CAPITOLO TRE'), title: line('PROCESSING CENTER', 'CENTRO DI PRODUZIONE') },
  { number: line('CHAPTER FOUR', 'CAPITOLO QUATTRO'), title: line('SECURITY AREA', 'AREA DI SICUREZZA') },
  { number: line('CHAPTER FIVE', 'CAPITOLO CINQUE'), title: line('RESEARCH LABS', 'LABORATORI DI RICERCA') },
  { number: line('CHAPTER SIX', 'CAPITOLO SEI'), title: line('SUMMER JAM', 'SAPORE DI MARE') },
  { number: line('CHAPTER SEVEN', 'CAPITOLO SETTE'), title: line('COLD, COLD GRAVE', 'BIANCO ARTICO') },
];

/** Tolvan on each of the three hidden coins. */
export const COIN_REMARK = line(
  'A coin that nobody was meant to find. "One of three", says the rim.',
  'Una moneta che nessuno doveva trovare. «Una di tre», dice il bordo.',
);

/** Tolvan on the cameras of ZIDAVEZ. */
export const CAMERA_REMARKS: Line[] = [
  line(
    'The camera is recording my slightest movement, while the red LED hypnotizes me.',
    'La telecamera sta registrando ogni mio minimo movimento, mentre il led rosso ipnotizza il mio sguardo.',
  ),
  line(
    "By now, I've lost count of how many cameras ZIDAVEZ has.  I'm surrounded by them, and that bothers me.",
    'Ormai ho perso il conto delle telecamere presenti qui alla ZIDAVEZ, ne sono circondato. E la cosa mi disturba.',
  ),
  line(
    'As I stare into the lens, I hear a slight buzz at regular intervals emitted by the camera up there.',
    'Mentre ne fisso la lente, sento un leggero sibilio che viene emesso a intervalli regolari dalla telecamera lassù.',
  ),
  line(
    'A growing anxiety grips me.  I feel controlled, watched ... almost violated.',
    "Un'ansia crescente mi attanaglia, mi sento controllato, inutilmente attenzionato, quasi... violato nel mio intimo.",
  ),
];

/** When an item is used where nothing wants it. */
export const REFUSALS: Line[] = [
  line(
    "Unfortunately, my idea doesn't seem to work as well as I would have hoped.",
    'Purtroppo, la mia idea non sembra funzionare come avrei sperato.',
  ),
  line("Mmh… this doesn't seem to solve anything.", 'Mmm... non sembra essere questa la soluzione.'),
  line("No, that doesn't make sense.", 'No, non ha senso.'),
  line(
    'No way, maybe I should think of something else.',
    'Niente da fare, forse dovrei pensare a qualcosa di diverso.',
  ),
];
