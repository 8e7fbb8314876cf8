/*
 * Holds the words of the menu in English and Italian, as plain data without logic. Short labels,
 * questions and longer explanations are looked up by key in one table, while the page descriptions
 * form a list in which position alone tells which page a text belongs to: 0 is the training in
 * fair weather, 1 the training in rain, and chapter n stands at n + 1, so chapter 6 is at 7.
 * Inserting or moving an entry there shifts the ones after it. Both hold the same two-language
 * shape, so a reader picks the entry first and then the language.
 */
import type { Line } from './line.ts';

/**
 * `satisfies` makes the compiler refuse an entry that lacks a language, yet keeps the exact keys,
 * so a misspelt one is an error too; a plain `Record<string, Line>` annotation would accept any
 * key. Texts with `{n}` suit `withNumber`, which replaces only the first one, so keep a single
 * `{n}` per text: 42 turns `percentage` into "42% DONE" or "FATTO: 42%". The shares told in
 * `howTo` add up to the whole: 6 × 14 + 3 × 4 + 2 + 2 = 100. They are written out in both
 * languages, so a changed share must be changed in each, and the sum kept at 100.
 */
export const MENU = {
  play: { en: 'PLAY', it: 'GIOCA' },
  continue: { en: 'CONTINUE', it: 'CONTINUA' },
  unlockAll: { en: 'UNLOCK', it: 'SBLOCCA' },
  language: { en: 'ENGLISH', it: 'ITALIANO' },
  newGame: { en: 'NEW GAME', it: 'NUOVA PARTITA' },
  percentage: { en: '{n}% DONE', it: 'FATTO: {n}%' },
  credits: { en: 'CREDITS', it: 'CREDITI' },
  backToTitle: { en: 'TITLE', it: 'TITOLO' },
  quit: { en: 'QUIT', it: 'ESCI' },
  support: { en: 'SUPPORT THE GAME', it: 'SOSTIENI IL GIOCO' },
  nextPage: { en: 'NEXT', it: 'AVANTI' },
  skip: { en: 'SKIP', it: 'SALTA' },
  askNewGame: {
    en: 'Start a new game? Your progress in chapters 1 to 6 and their coins will be deleted.',
    it: 'Iniziare una nuova partita? Perderai i progressi dei capitoli da 1 a 6 e le monete.',
  },
  askUnlockAll: {
    en: 'Open every chapter now? The story is best told in order. Your progress is kept.',
    it: 'Aprire subito tutti i capitoli? La storia rende di più se la segui in ordine. I progressi restano.',
  },
  yes: { en: 'YES', it: 'SÌ' },
  no: { en: 'NO', it: 'NO' },
  ok: { en: 'OK', it: 'OK' },
  fairWeather: { en: 'FAIR WEATHER', it: 'BEL TEMPO' },
  rain: { en: 'RAIN', it: 'PIOGGIA' },
  howTo: {
    en: 'HOW TO REACH 100%\nEach of the six chapters, played to its end: 14%\nEach hidden coin, in chapters 1, 2 and 5: 4%\nThe training in Davi Town in fair weather: 2%\nThe training in Davi Town in the rain: 2%\nSo far: {n}%.',
    it: "COME ARRIVARE AL 100%\nOgnuno dei sei capitoli, giocato fino alla fine: 14%\nOgni moneta nascosta, nei capitoli 1, 2 e 5: 4%\nL'allenamento a Davi Town col bel tempo: 2%\nL'allenamento a Davi Town sotto la pioggia: 2%\nFinora: {n}%.",
  },
  locked: {
    en: 'Finish the previous chapter to unlock this or press the open padlock to unlock it right away.',
    it: 'Termina il capitolo precedente per sbloccare questo oppure premi il lucchetto aperto per sbloccarlo subito.',
  },
} satisfies Record<string, Line>;

/** What each page of the menu tells: the training in fair weather and in rain, then the chapters. */
export const SYNOPSES: readonly Line[] = [
  {
    en: 'A quiet morning in Davi Town, where Tolvan lives. Walk, run, jump, pick things up and use them: six small tasks, a bin, a ball stuck in a tree and all the time in the world. A few minutes here will spare you a good many bruises later on, at ZIDAVEZ.',
    it: 'Una mattina tranquilla a Davi Town, dove abita Tolvan. Camminare, correre, saltare, raccogliere oggetti e usarli: sei piccoli compiti, un cestino, una palla incastrata su un albero e tutto il tempo del mondo. Pochi minuti qui ti risparmieranno parecchi lividi alla ZIDAVEZ.',
  },
  {
    en: 'The same street, the same six tasks, and rain coming down in buckets. This page is for those who learn best with wet shoes, and for those who want the full hundred percent. Whoever stays to the end will see that the sky has been keeping something back.',
    it: 'La stessa strada, gli stessi sei compiti e acqua a catinelle. Questa pagina è per chi impara meglio con le scarpe bagnate, e per chi vuole il cento per cento tutto intero. Chi resta fino alla fine scoprirà che il cielo aveva tenuto da parte qualcosa.',
  },
  {
    en: 'Tolvan Brennick repairs vending machines. One evening he is called to ZIDAVEZ, in gray Harsh Town: a ticket, a repair, and home again. But the restroom is flooded, the plants have an eye on him, and somebody there has a story to tell that cannot be fixed with a screwdriver.',
    it: "Tolvan Brennick ripara distributori automatici. Una sera lo chiamano alla ZIDAVEZ, nella grigia Harsh Town: un ticket, una riparazione e di nuovo a casa. Ma il bagno è allagato, le piante lo tengono d'occhio e qualcuno, là dentro, ha da raccontare una storia che non si aggiusta con un cacciavite.",
  },
  {
    en: "Dr. Zirevu has told Tolvan everything: ZIDAVEZ breeds hybrids of man and plant, and a humanoid means to enslave humanity with a drink. The proof is on an SSD, lost somewhere below. In a borrowed coat and a clown's nose, Tolvan looks for the way down.",
    it: "Il Dr. Zirevu ha raccontato tutto a Tolvan: la ZIDAVEZ crea ibridi tra uomo e pianta, e un umanoide vuole rendere schiava l'umanità con una bibita. Le prove sono su un SSD, perso chissà dove nei sotterranei. Con un camice preso in prestito e un naso da clown, Tolvan cerca la via per scendere.",
  },
  {
    en: 'A red card, an elevator, one floor down: the Processing Center, where Zodede Zuze is made. The SSD lies there among tanks, steam and acid. Between Tolvan and the proof stand a few hungry slugs and a plant with a human mouth, which nobody has fed today.',
    it: "Una tessera rossa, un ascensore, un piano più sotto: il Centro di Produzione, dove nasce la Zodede Zuze. L'SSD è lì, tra vasche, vapore e acido. Fra Tolvan e le prove ci sono alcune lumache affamate e una pianta dalla bocca umana, a cui oggi nessuno ha dato da mangiare.",
  },
  {
    en: 'Tolvan has been caught and wakes up in a cell deep under ZIDAVEZ. Behind the next bars sits Zuro, a worker who tried to run away; along the corridor walks a guard who has been a skeleton for years and still takes his job very seriously. There is a way out, and it begins with a banana.',
    it: "Tolvan è stato preso e si sveglia in una cella nelle profondità della ZIDAVEZ. Dietro le sbarre accanto c'è Zuro, un operaio che ha provato a fuggire; nel corridoio fa la ronda una guardia che è uno scheletro da anni e prende ancora molto sul serio il suo lavoro. Una via d'uscita c'è, e comincia da una banana.",
  },
  {
    en: 'An orange tree leads up, out of the dark, into the research labs. There a mad scientist keeps his creatures behind glass, and the glass is not thick enough. Beyond them waits the mind that planned it all, the Great Architect, and the way out of ZIDAVEZ leads past him.',
    it: 'Un arancio porta su, fuori dal buio, fino ai laboratori di ricerca. Lì uno scienziato pazzo tiene le sue creature sotto vetro, e il vetro non è abbastanza spesso. Più in là aspetta la mente che ha ideato tutto, il Grande Architetto, e per uscire dalla ZIDAVEZ bisogna passare da lui.',
  },
  {
    en: 'Sun, sand and nothing to repair: Tolvan is on vacation in Tidalville. Then a girl loses her sunscreen, a reef full of crabs hides a bottle, and a sailor with a noisy parrot speaks of a treasure that nobody has ever found. Something with eight arms would like to keep it that way.',
    it: 'Sole, sabbia e niente da riparare: Tolvan è in vacanza a Tidalville. Poi una ragazza perde la crema solare, una scogliera piena di granchi nasconde una bottiglia e un marinaio col pappagallo parla di un tesoro che nessuno ha mai trovato. Qualcuno con otto braccia vorrebbe che restasse così.',
  },
];
