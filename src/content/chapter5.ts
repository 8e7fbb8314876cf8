/*
 * Gathers the text of one game chapter as plain data, with English under `en` and Italian under
 * `it` in each entry. Most entries are remarks in the first person; the `prompt…` entries are
 * openings of a command, and the `name…` entries are short capitalised labels for things and
 * rooms. Nothing is computed and no entry refers to another, so which remark fits which moment is
 * up to the code that reads the key. The imported `Line` type sets the shape an entry must have,
 * and being a type-only import it leaves nothing behind at run time.
 */
import type { Line } from './line.ts';

/**
 * `satisfies` checks each entry against `Line` yet keeps the exact keys in the type, so
 * `CHAPTER5.mixGlue` is known and a misspelt key fails to compile; an annotation of
 * `Record<string, Line>` would accept any key. Renaming a key therefore breaks its typed readers
 * at compile time. Some texts depend on each other: `blackboard2` breaks off with "..." and
 * `blackboard3` resumes it, so they belong in that order. Prompts end in "WITH" or "CON" and need
 * a name after them: `promptSword.en` then `nameMosaic.en` reads "USE SWORD WITH MOSAIC".
 * `mixOrangeFirst` says green is still to come, which `mixOrange` leaves out.
 */
export const CHAPTER5 = {
  arrival: {
    en: 'Up a tree, into a room full of glass coffins. Zuro is waiting at the bottom, counting oranges. Wise man.',
    it: 'Su per un albero, e mi ritrovo tra bare di vetro. Zuro aspetta di sotto e conta le arance. Un uomo saggio.',
  },
  capsule: {
    en: "There's a creature in there, brown as bark, and alive. I can see it breathe. It breathes better than I do.",
    it: "Là dentro c'è una creatura marrone come la corteccia, viva. La vedo respirare. Respira meglio di me.",
  },
  capsuleGlass: {
    en: "Cold, curved glass. Half an inch thick, I'd say. I'd need a foot of it to sleep again.",
    it: 'Vetro freddo e curvo. Un centimetro di spessore, direi. Per tornare a dormire ne vorrei trenta.',
  },
  weaponOnGlass: {
    en: "Break the glass, with somebody asleep behind it? I'd rather let them both be.",
    it: 'Rompere il vetro, con qualcuno che dorme dietro? Lascio in pace tutti e due.',
  },
  fallen1: {
    en: 'It has stopped growing. I recommend not watering it.',
    it: 'Ha smesso di crescere. Consiglio di non annaffiarlo.',
  },
  fallen2: {
    en: 'A tag with tally marks. Somebody counted its days in the glass, and then stopped.',
    it: 'Un cartellino con delle tacche. Qualcuno contava i suoi giorni nel vetro, poi ha smesso.',
  },
  brokenCapsule: { en: "Empty. I've met the former tenant.", it: "Vuota. L'inquilino l'ho conosciuto." },
  orangeTree: {
    en: 'Two floors high and in splendid health, with hardly any light. Somebody should ask it how.',
    it: 'Alto due piani e in splendida salute, con questa poca luce. Qualcuno dovrebbe chiedergli come fa.',
  },
  sign1a: {
    en: '"Capsules, 1 of 3." The end of the section, or its beginning. It depends on which way you\'re running.',
    it: "«Capsule, 1 di 3.» La fine della sezione, o l'inizio. Dipende da che parte stai scappando.",
  },
  sign1b: {
    en: "What's harder: getting out of here, or getting this stink of slime off me? I'd call it a draw.",
    it: 'Che cosa è più difficile: uscire di qui o togliermi di dosso questa puzza di melma? Direi un pareggio.',
  },
  jellyOnJacket: {
    en: 'Green jelly all over my jacket. These creatures leave a piece of themselves with everyone they meet.',
    it: 'Gelatina verde su tutta la giacca. Queste creature lasciano un pezzo di sé a chiunque incontrino.',
  },
  sign2: {
    en: '"Capsules, 2 of 3." The middle of the lab section: equally far from every way out.',
    it: '«Capsule, 2 di 3.» Il centro della zona laboratori: alla stessa distanza da ogni uscita.',
  },
  sign3: {
    en: '"Capsules, 3 of 3." So this is the last one. I was never so glad to reach the end of a row.',
    it: "«Capsule, 3 di 3.» Quindi è l'ultima sala. Mai stato così contento di arrivare in fondo a una fila.",
  },
  owlResting: {
    en: "You're looking better, Freedom. Rest a little. I'll go ahead and be frightened for both of us.",
    it: "Hai già una cera migliore, Freedom. Riposa un po'. Vado avanti io, ad aver paura per tutti e due.",
  },
  owlUp: {
    en: "Freedom, you're on your feet! Come along. There's one way left, and it leads through a window.",
    it: 'Freedom, sei in piedi! Vieni con me. Resta una sola strada, e passa da una finestra.',
  },
  owlWalking: {
    en: "Fully recovered, and it walks. With wings like that. I've stopped asking questions.",
    it: 'Si è proprio ripreso, e va a piedi. Con due ali così. Ho smesso di fare domande.',
  },
  carpetLook: {
    en: 'ZIDAVEZ. This is the writing that stands out at the end of this velvety canary-colored carpet.',
    it: 'ZIDAVEZ. Questa è la scritta che campeggia al termine di questo vellutato tappeto color canarino.',
  },
  carpetTaken: {
    en: 'This yellow carpet is wide enough and long enough, so I take it with me.',
    it: 'Spesso, largo quanto basta e lungo a sufficienza, sì, questo tappeto giallo fa al caso mio. Lo porto con me.',
  },
  sunTileShut: {
    en: "A little sun in the wall. It smiles, but it won't budge. As if it were waiting for another one.",
    it: 'Un piccolo sole nel muro. Sorride, ma non si muove. Come se ne aspettasse un altro.',
  },
  sunTile: {
    en: "Behind the sun there's a hollow, and in the hollow a coin. At last something here that gives change.",
    it: "Dietro il sole c'è un vano, e nel vano una moneta. Finalmente qualcosa che dà il resto.",
  },
  sunTileEmpty: { en: "An empty hollow. I've had my change.", it: "Un vano vuoto. Il resto l'ho già avuto." },
  hallSignBefore: {
    en: '"Research Labs." After those capsules I have a fair idea of the research.',
    it: "«Laboratori di ricerca.» Dopo quelle capsule, un'idea della ricerca me la sono fatta.",
  },
  hallSign: {
    en: "Mutants: survived. Blobs: survived. I'd ask what comes next, but somebody might answer.",
    it: 'Mutanti: sopravvissuto. Blob: sopravvissuto. Chiederei che cosa viene dopo, ma magari qualcuno risponde.',
  },
  monsterIsHard: {
    en: "Red eyes, and it's as hard as a fence post. I'll jump when it leaps, and strike when it's out of breath.",
    it: 'Con gli occhi rossi è duro come un palo. Salto quando si lancia, e colpisco quando ha il fiatone.',
  },
  blobIsTough: {
    en: "It closes over the blade and smiles. I'd better wait until it has spat and its mouth stands open.",
    it: 'Si richiude sulla lama e sorride. Meglio aspettare che abbia sputato e resti a bocca aperta.',
  },
  elevatorShaft: {
    en: "The elevator has come down. What's left is a shaft and a few cables, hanging around.",
    it: "L'ascensore è venuto giù. Restano il vano e qualche cavo che penzola.",
  },
  elevatorNote: {
    en: '"Out of order." Hanging by one corner. I\'d never have guessed.',
    it: "«Fuori servizio.» Appeso per un angolo solo. Non l'avrei mai detto.",
  },
  puddle: {
    en: 'Sticky, and it smells like the toy slime I had as a child. Mine never dripped from the ceiling, though.',
    it: "Appiccicosa, e ha l'odore dello slime con cui giocavo da bambino. Il mio però non colava dal soffitto.",
  },
  lockers1: {
    en: 'Lockers: one half in the dust, the other in the light that falls in from the floor above.',
    it: 'Armadietti: metà nella polvere, metà nella luce che scende dal piano di sopra.',
  },
  lockers2: {
    en: 'I have no keys, and need nothing from inside for now. I do have a pickaxe, but I was raised right.',
    it: "Non ho le chiavi, e per ora non mi serve niente. Un piccone ce l'avrei, ma sono stato educato bene.",
  },
  lockers3: {
    en: "There's soil up there, and grass growing in it. In this company even the dust has a career.",
    it: "Lassù c'è della terra, e ci cresce l'erba. In questa azienda fa carriera perfino la polvere.",
  },
  pickaxeOnLockers: {
    en: 'Raised right, I said. My mother would hear it, all the way home.',
    it: 'Educato bene, dicevo. Mia madre lo sentirebbe fin da casa.',
  },
  stickyHandle: {
    en: 'The handle is sticky. And something heavy has let go of the ceiling.',
    it: 'La maniglia è appiccicosa. E qualcosa di pesante si è staccato dal soffitto.',
  },
  watched: {
    en: 'Not while that man in the lab coat is looking at me like that.',
    it: 'Non mentre quel tipo in camice mi guarda così.',
  },
  doorFellShut: {
    en: 'It has locked itself behind me. The man at the computer seems pleased.',
    it: "Si è chiusa da sola alle mie spalle. L'uomo al computer sembra contento.",
  },
  scientistGreets: {
    en: "Good evening. I'm here about the coffee machine. Is that flask for me?",
    it: "Buonasera. Sono qui per la macchinetta del caffè. Quell'ampolla è per me?",
  },
  swordOnScientist: {
    en: "He laughs. In that coat he doesn't feel a thing. Better keep my distance until he runs out of flasks.",
    it: 'Ride. Con quel camice non sente niente. Meglio stargli lontano, finché non finisce le ampolle.',
  },
  scientistAtPlant: {
    en: 'His own plant is stretching towards him, and it looks hungry. One little push, professor?',
    it: 'La sua pianta si allunga verso di lui, e ha una faccia affamata. Una piccola spinta, professore?',
  },
  scientistGone: {
    en: "His own plant! It didn't even chew. I'd rather not become its favorite dish.",
    it: 'La sua stessa pianta! Non ha nemmeno masticato. Meglio non diventare il suo piatto preferito.',
  },
  redTaken: {
    en: 'Red potions are on display here. I take one.',
    it: 'Qui sono esposte pozioni rosse. Ne prendo una.',
  },
  haveColour: {
    en: "I already have a potion with this color. I don't need another one right now.",
    it: "Ho già una pozione di questo colore. Non me ne serve un'altra al momento.",
  },
  redEnough: {
    en: "No, I don't need any more red potions, and I don't see anything else useful in this display.",
    it: "Allora, le pozioni rosse non mi servono più... e non vedo nient'altro di utile in questo espositore. No.",
  },
  yellowTaken: {
    en: 'Yellow potions are on display here. I take one.',
    it: 'Qui sono esposte pozioni gialle.',
  },
  yellowAgain: { en: 'I take one.', it: 'Ne prendo una.' },
  otherDoor: { en: 'I try to look in the other door.', it: "Provo a cercare nell'altra anta." },
  burnerLater: {
    en: "Behind the other door stands a gas burner. A fine flame, I'm sure, but I have nothing to heat yet.",
    it: "Dietro l'altra anta c'è un bruciatore a gas. Farà una bella fiamma, ma non ho ancora niente da scaldare.",
  },
  burnerSeen: {
    en: "Well, I don't need any more yellow potions ... but I see a gas burner to heat the potions.",
    it: 'Allora, le pozioni gialle non mi servono più... però vedo un bruciatore di gas per scaldare le pozioni.',
  },
  burnerTaken: {
    en: 'Yup! I see a gas burner that should work.  I take it with me.',
    it: 'Sì! Intravedo un erogatore di gas che fa proprio al caso mio. Lo porto con me.',
  },
  showcaseEmpty: {
    en: "Nothing left in here but the price tags. They're higher than I thought.",
    it: 'Qui dentro restano solo i cartellini. I prezzi sono più alti di quanto pensassi.',
  },
  fridgeOpen: {
    en: "I open the door of the refrigerator. Let's see if it contains anything useful.",
    it: 'Apro lo portello del refrigeratore. Vediamo se contiene qualcosa di utile.',
  },
  blueTaken: {
    en: 'The cooler is full of blue potions. I take one.',
    it: 'Il refrigeratore è pieno di pozioni blu. Ne prendo una.',
  },
  fridgeClose: { en: 'I close the cooler.', it: 'Chiudo il refrigeratore.' },
  blueEnough: {
    en: "I don't need any more blue potions ... and there's nothing else in the fridge. Nothing.",
    it: "Allora, le pozioni blu non mi servono più adesso... e nel frigo non c'è nient'altro. Niente.",
  },
  plantStem: {
    en: 'Behind the refrigerator grows a stem as thick as my leg. It leads straight to that grabbing hand.',
    it: 'Dietro il frigorifero cresce un fusto grosso come la mia gamba. Porta dritto a quella mano che arraffa.',
  },
  leftPlaced: { en: 'I put the potion on the left base.', it: 'Metto la pozione sulla base sinistra.' },
  leftEmpty: {
    en: 'The left base is empty. It looks at me like a slot that wants its coin.',
    it: 'La base sinistra è vuota. Mi guarda come una fessura che aspetta la moneta.',
  },
  leftSeesRight: {
    en: "There is now a potion on the right base.  Let's hope it's the right one.",
    it: "Sulla base di destra ora c'è una pozione, speriamo sia quella giusta.",
  },
  leftFull: {
    en: "There's already a potion on the left base. One at a time, as in every decent machine.",
    it: "Sulla base sinistra c'è già una pozione. Una alla volta, come in ogni macchina seria.",
  },
  rightRed: { en: 'I put the potion on the right base.', it: 'Metto la pozione rossa sulla base destra.' },
  rightYellow: {
    en: 'I put the potion on the right base.',
    it: 'Metto la pozione gialla sulla base destra.',
  },
  rightBlue: { en: 'I put the potion on the right base.', it: 'Metto la pozione blu sulla base destra.' },
  rightOrange: {
    en: 'I put the potion on the right base.',
    it: 'Metto la pozione arancione sulla base destra.',
  },
  rightPlaced: { en: 'I put the potion on the right base.', it: 'Metto la pozione sulla base destra.' },
  rightEmpty: {
    en: 'The base is empty. I have to lean on a potion',
    it: 'La base è vuota. Devo scegliere una pozione e appoggiarla qui per creare una miscela.',
  },
  rightFull: {
    en: "There is now a potion on the right base. Let's hope it's the right one.",
    it: "Sulla base di destra ora c'è una pozione, speriamo sia quella giusta.",
  },
  takeBack: {
    en: "I'll have that back. A decent machine returns what it can't use.",
    it: 'Questa me la riprendo. Una macchina seria restituisce quello che non le serve.',
  },
  burnerLeft: {
    en: 'I use the gas burner to heat the potion on the left.',
    it: 'Appoggio il generatore di gas per scaldare la pozione di sinistra.',
  },
  burnerRight: {
    en: 'I use the gas burner to heat the potion on the right.',
    it: 'Appoggio il generatore di gas per scaldare la pozione di destra.',
  },
  burnerTooSoonLeft: {
    en: 'Before putting the blowtorch down, I should heat up a potion.',
    it: 'Prima di appoggiare il bruciatore a gas, dovrei mettere una pozione da scaldare.',
  },
  burnerTooSoonRight: {
    en: 'Before putting the gas burner down, I should lean a potion to heat up on the base.',
    it: 'Prima di appoggiare il bruciatore a gas, dovrei mettere una pozione da scaldare.',
  },
  mixNeedsTwo: {
    en: 'Mmm ... no. Two potions are required to activate the mixer: one on each base.',
    it: 'Mmm... no. Per attivare il miscelatore sono necessarie due pozioni: una su ciascuna base.',
  },
  mixOrangeFirst: {
    en: 'Yup! I activated the mixer and got an orange blend. Now all that remains is to get the green one.',
    it: 'Sì! Ho attivato il miscelatore ottenendo una miscela arancione. Adesso non resta che ottenere quella verde.',
  },
  mixOrange: {
    en: 'Yup! I activated the mixer and got an orange blend.',
    it: 'Sì! Ho attivato il miscelatore ottenendo una miscela arancione.',
  },
  mixGreenFirst: {
    en: 'Yup! I activated the mixer and got a green blend.',
    it: 'Sì! Ho attivato il miscelatore ottenendo una miscela verde. Adesso non resta che ottenere quella arancione.',
  },
  mixGreen: {
    en: 'Yup! I activated the mixer and got a green blend.',
    it: 'Sì! Ho attivato il miscelatore ottenendo una miscela verde.',
  },
  mixNeedsHeat: {
    en: 'Everything seems to be in the right place ... but a heat source is missing.  I have to look for one.',
    it: 'Sembra tutto al posto giusto... ma manca una fonte di calore, devo cercarne una.',
  },
  mixWrongFlame: {
    en: 'There is a flame, but under the wrong potion. On the screen it burns under the orange one.',
    it: "La fiamma c'è, ma sotto la pozione sbagliata. Sullo schermo sta sotto quella arancione.",
  },
  burnerOnMixer: {
    en: "The mixer stirs, it doesn't cook. The flame belongs under a potion.",
    it: 'Il miscelatore mescola, non cuoce. La fiamma va sotto una pozione.',
  },
  mixOtherWay: {
    en: 'The green one goes on the right. On the screen the orange one stands on the left, over the flame.',
    it: 'Quella verde va a destra. Sullo schermo quella arancione sta a sinistra, sopra la fiamma.',
  },
  mixGlue: {
    en: 'Yup! Yup! I have created a very powerful vegetable glue ... Now all that remains is to pour it on the plant.',
    it: 'Sì! Sì! Ho creato una colla vegetale potentissima... Ora non resta che sversarla sulla pianta.',
  },
  mixFailed: {
    en: "No!  The blender mixed the potions, but it didn't result in anything useful.  I'll try again.",
    it: 'No! Il miscelatore ha unito le pozioni ma non ho ottenuto nulla di rilevante. Riproverò in altro modo.',
  },
  otherBlendFirst: {
    en: 'One blend is ready. It can wait here until the other one is.',
    it: "Una miscela è pronta. Può aspettare qui finché non è pronta anche l'altra.",
  },
  blendsTaken: {
    en: 'One orange, one green. Mixing is like cooking, only nobody asks for seconds.',
    it: 'Una arancione, una verde. È come cucinare, solo che nessuno chiede il bis.',
  },
  slide0: {
    en: 'When I was a teenager, I loved spending the afternoons at the school film club.  Good times!',
    it: 'Quando ero adolescente adoravo passare i pomeriggi al cineforum scolastico, bei ricordi!',
  },
  slide1: {
    en: 'The mad scientist was experimenting with this formula to create a vegetable glue, I suppose.',
    it: 'Lo scienziato pazzo stava sperimentando questa formulazione per ottenere una colla vegetale, suppongo.',
  },
  slide2: {
    en: 'I need an orange potion with a heat source to heat it up, and a green potion.',
    it: 'Mi serve una pozione arancione con sotto una fonte di calore e una pozione verde.',
  },
  slide3: {
    en: 'In painting, secondary colors are defined as those obtainable from the mixture of primary colors.',
    it: 'In pittura si definiscono colori secondari quelli ottenibili dalla miscela di colori primari (giallo, blu e rosso).',
  },
  handLook: {
    en: "A plant with a right hand, and it's holding the library door shut. It would take a very strong glue.",
    it: 'Una pianta con una mano destra, e tiene chiusa la porta della biblioteca. Ci vorrebbe una colla fortissima.',
  },
  handOnDoor: {
    en: "It won't open: that hand has hold of it, and now it wants me as well. Back, quickly!",
    it: 'Non si apre: la mano la tiene stretta, e adesso vuole anche me. Indietro, presto!',
  },
  handGlued: {
    en: "Stuck to the ceiling. It could wave to me, but it isn't in the mood.",
    it: "Incollata al soffitto. Potrebbe salutarmi, ma non è dell'umore giusto.",
  },
  shelves1: {
    en: 'Next to me, there is a chair leaning against a wall and two wooden shelves holding some books.',
    it: "Vicino a me, c'è una sedia appoggiata al muro e due mensole in legno su cui sono appoggiati dei libri.",
  },
  shelves2: {
    en: "The green books are about chemistry, while the red ones are about biology. I don't think they can help me.",
    it: 'I libri verdi sono di di chimica, mentre quelli rossi sono di biologia. Non penso mi possano servire.',
  },
  bookcase1: {
    en: "As I admire the large bookcase, I can't help but notice the terrible musty smell.",
    it: 'Mentre ammiro la grande libreria non posso fare a meno di sentire un terribile odore di polvere e di vecchio.',
  },
  bookcase2: {
    en: 'Agronomy, botany, astronomy and more statistics, mathematics ... here you can find books of all kinds.',
    it: 'Agronomia, botanica, astronomia e ancora statistica, matematica... qui si trovano libri di ogni genere.',
  },
  smallBookcase1: {
    en: 'A small library with other books. Some seem to have been here for years, some seem more recent.',
    it: 'Una piccola libreria con altri libri. Alcuni sembrano qui da anni, alcuni sembrano più recenti.',
  },
  blackboard1: {
    en: 'I look at the wooden blackboard, the white chalk, and the erase, and I remember my elementary school days ...',
    it: "Osservo la lavagna di legno, il gessetto bianco e il cancellino e ricordo i tempi della scuola, l'infanzia...",
  },
  blackboard2: {
    en: 'Written in chalk on the blackboard, there is a reference to page 61 of a book entitled ZIDAVEZ 2791, ...',
    it: 'Nel testo, scritto a gessetto sulla lavagna, si parla di un libro intitolato ZIDAVEZ 2791 che a pagina 61...',
  },
  blackboard3: {
    en: '... which contains some prophecy regarding the future formulation of Zodede Zuze.',
    it: '... contiene alcune profezie riguardanti future formulazioni della Zodede Zuze.',
  },
  blackboardLater: {
    en: "Analyzing problems on the blackboard, reading books, finding solutions -- I feel like I'm back in school!",
    it: 'Analizzare problemi scritti alla lavagna, leggere libri, trovare soluzioni, mi sembra di essere tornato a scuola.',
  },
  bookTaken: {
    en: 'ZIDAVEZ 2791, here it is! Sacred guide to past, present and future Zodede Zuze formulations.',
    it: 'ZIDAVEZ 2791, eccolo! Guida sacra alle formulazioni della Zodede Zuze passate, presenti e future.',
  },
  prophecy: {
    en: 'In the time of the end, THEY will come from very far away. After a thousand MOONS, humanity will FLOURISH again.',
    it: "Nel tempo della fine, LORO verranno da molto lontano. Dopo mille LUNE, l'umanità RIFIORIRÀ.",
  },
  iconPressed: {
    en: 'Pressing the center of the mirror causes the silkscreened icon to light up and emit a slight buzz.',
    it: "Premendo al centro dello specchio, l'icona serigrafata si illumina ed emette un leggero ronzio.",
  },
  iconsFailed: {
    en: "Damn, this puzzle is more complicated than expected. But I'm not giving up.",
    it: 'Accidenti, questo enigma è più complicato del previsto. Ma non mi arrendo.',
  },
  iconOrder: {
    en: 'The numbers are only for the inventory. The order must be written somewhere. In a library, say.',
    it: "I numeri servono solo per l'inventario. L'ordine dev'essere scritto da qualche parte. In una biblioteca, magari.",
  },
  bookWaits: {
    en: "The book is in my pocket. One tap on it, and I'll read aloud.",
    it: "Il libro ce l'ho in tasca. Un tocco, e leggo ad alta voce.",
  },
  iconsSolved: {
    en: 'Yup! I did it, I did it! A path is opening!',
    it: "Sì! Ce l'ho fatta, ce l'ho fatta! Si sta aprendo un varco!",
  },
  iconLit: {
    en: "This one is humming already, and won't stop. It seems to belong with others, in the right order.",
    it: "Questa ronza già, e non smette. Sembra far parte di un gruppo, nell'ordine giusto.",
  },
  iconDone: {
    en: "It's still humming. The wall has moved, so I'll let it enjoy itself.",
    it: 'Ronza ancora. Il muro si è mosso: la lascio divertirsi.',
  },
  iconRed: { en: "Red, and offended. I'll give it a moment.", it: 'Rossa, e offesa. Le lascio un momento.' },
  vaultDoor: {
    en: "No, this door is massive and locked, so I don't even try.  I have to find another way out.",
    it: "No, no! Questa porta è impenetrabile, non provo nemmeno. Devo trovare un'altra via di fuga.",
  },
  mosaic: {
    en: 'A mosaic ... am I in a sacred place? I also see an altar, candles and a strange stone on a plate ...',
    it: 'Un mosaico... sono in un luogo sacro? Vedo inoltre un altare, delle candele e uno strano sasso in un piatto...',
  },
  shattered: {
    en: "Yup! The mosaic is shattered, but I can't pass, because I'd cut myself. I need a carpet like in The Lantern Hollow!",
    it: 'Sì! Il mosaico è in frantumi, ma non posso passare, mi taglierei. Mi serve un tappeto come in The Lantern Hollow!',
  },
  carpetWhere: {
    en: 'A carpet… There was one, canary yellow, back in the capsule rooms, where Freedom lay down to rest.',
    it: "Un tappeto... Ce n'era uno color canarino, là nelle sale delle capsule, dove Freedom si è messo a riposare.",
  },
  swordOnMosaic: {
    en: 'The mosaic glass is sturdy enough to withstand the blows of this sword. I need something sharper.',
    it: 'Il vetro del mosaico è abbastanza robusto da reggere i colpi di questa spada. Serve qualcosa di più appuntito.',
  },
  carpetLaid: {
    en: 'The carpet covers the shards. After you, Tolvan. No, no, after you.',
    it: 'Il tappeto copre le schegge. Prego, Tolvan, dopo di te. No no, dopo di te.',
  },
  architect: {
    en: "So that's the Great Architect. At least the pencil is as I'd pictured it.",
    it: 'Ah, il Grande Architetto. Almeno la matita è come la immaginavo.',
  },
  eyeOpen: {
    en: "The eye! While it's open, it can be hurt. And it looks at me as if it knew.",
    it: "L'occhio! Finché è aperto si può colpire. E mi guarda come se lo sapesse.",
  },
  bossDead: {
    en: "It's over. Somebody should turn off the lights. Ah, they're going out by themselves.",
    it: 'È finita. Qualcuno dovrebbe spegnere le luci. Ah, si spengono da sole.',
  },
  promptSword: { en: 'USE SWORD WITH', it: 'USA SPADA CON' },
  promptPickaxe: { en: 'USE PEAK WITH', it: 'USA PICCONE CON' },
  promptPotion: { en: 'USE POTION WITH', it: 'USA POZIONE CON' },
  promptBurner: { en: 'USE GAS BURNER WITH', it: 'USA BRUCIATORE CON' },
  promptGlue: { en: 'USE GLUE WITH', it: 'USA COLLA CON' },
  promptCarpet: { en: 'USE CARPET WITH', it: 'USA TAPPETO CON' },
  nameBook: { en: 'BOOK', it: 'LIBRO' },
  nameCarpet: { en: 'CARPET', it: 'TAPPETO' },
  nameSunTile: { en: 'SUN TILE', it: 'MATTONELLA' },
  nameOrangeTree: { en: 'ORANGE', it: 'ARANCIO' },
  nameSign: { en: 'SIGNBOARD', it: 'INSEGNA' },
  nameLoophole: { en: 'LOOPHOLE', it: 'FERITOIA' },
  nameElevator: { en: 'ELEVATOR', it: 'ASCENSORE' },
  namePuddle: { en: 'PUDDLE', it: 'POZZA' },
  nameLockers: { en: 'CABINETS', it: 'ARMADIETTI' },
  nameOwl: { en: 'BARN OWL', it: 'BARBAGIANNI' },
  nameDisplay: { en: 'EXPOSITOR', it: 'ESPOSITORE' },
  nameShowcase: { en: 'SHOWCASE', it: 'VETRINETTA' },
  nameLeftHolder: { en: 'LEFT HOLDER', it: 'BASE SINISTRA' },
  nameRightHolder: { en: 'RIGHT HOLDER', it: 'BASE DESTRA' },
  nameHolderBurner: { en: 'HOLDER / GAS BURN.', it: 'BASE / BRUCIATORE' },
  namePotions: { en: 'POTIONS', it: 'POZIONI' },
  nameGlue: { en: 'GLUE', it: 'COLLA' },
  nameMixer: { en: 'MIXER', it: 'MISCELATORE' },
  nameFridge: { en: 'REFRIGERATOR', it: 'FRIGORIFERO' },
  namePlant: { en: 'PLANT', it: 'PIANTA' },
  nameProjector: { en: 'PROJECTOR', it: 'PROIETTORE' },
  nameIconF: { en: 'SACRED ICON 4', it: 'ICONA SACRA 4' },
  nameIconL: { en: 'SACRED ICON 2', it: 'ICONA SACRA 2' },
  nameIconS: { en: 'SACRED ICON 1', it: 'ICONA SACRA 1' },
  nameIconP: { en: 'SACRED ICON 3', it: 'ICONA SACRA 3' },
  nameVault: { en: 'VAULT', it: 'CRIPTA' },
  nameMosaic: { en: 'MOSAIC', it: 'MOSAICO' },
  nameBlackboard: { en: 'BLACKBOARD', it: 'LAVAGNA' },
  nameShelves: { en: 'SHELVES', it: 'MESOLE' },
  nameBookcase: { en: 'BOOKCHASE', it: 'LIBRERIA' },
  nameCamera: { en: 'CAMERA', it: 'TELECAMERA' },
  nameFallen: { en: 'PLANT MAN', it: 'UOMO PIANTA' },
  nameCapsule: { en: 'CAPSULE', it: 'CAPSULA' },
  nameCapsules1: { en: 'CAPSULE ROOM 1', it: 'SALA CAPSULE 1' },
  nameCapsules2: { en: 'CAPSULE ROOM 2', it: 'SALA CAPSULE 2' },
  nameCapsules3: { en: 'CAPSULE ROOM 3', it: 'SALA CAPSULE 3' },
  nameHall: { en: 'HALL', it: 'ATRIO' },
  nameLab: { en: 'LABORATORY', it: 'LABORATORIO' },
  nameLibrary: { en: 'LIBRARY', it: 'BIBLIOTECA' },
} satisfies Record<string, Line>;
