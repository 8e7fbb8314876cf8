/*
 * Holds the spoken lines, action prompts and object names of one chapter as plain data, with each
 * entry pairing an English and an Italian text under a descriptive key. Nothing runs here beyond
 * building one object, and the type import is erased at compile time. Some entries also carry an
 * isGrave flag. Numbered keys such as grille1 to grille5 hold one thought split over consecutive
 * entries, but nothing in the object enforces that order, so whatever shows them has to pick the
 * keys in sequence. The upper-case prompt and name entries are short labels rather than sentences.
 */
import type { Line } from './line.ts';

/**
 * The closing satisfies check tests every entry against Line yet keeps the exact keys in the
 * inferred type, so a mistyped key such as CHAPTER3.gateLokced fails to compile; a Record<string,
 * Line> annotation would accept it. Entries without isGrave also lack it in their own type, so
 * code reading the flag generally should treat the entry as a Line. The two languages are written
 * separately: gateLocked mentions a fingerprint only in English, so edit each text by itself.
 * Prompts like promptCrowbar end on a preposition without a trailing space; joining one to
 * nameGate needs a separator, giving "USE CROWBAR WITH GATE VALVE".
 */
export const CHAPTER3 = {
  liftClosed: {
    en: 'Closed.',
    it: "L'ascensore è bloccato. Ora è tempo di scendere di un piano e iniziare a cercare l'SSD del Dr. Zirevu.",
  },
  liftTravelling: {
    en: "It's closed.",
    it: 'Accidenti, sono intrappolato! Quanto ci vorrà ad arrivare al piano meno uno?',
  },
  liftArrived: {
    en: "It's closed. Maybe I had to press the green buttonto open it.",
    it: "Sono arrivato al piano meno uno. Il pulsante verde dovrebbe aprire la porta dell'ascensore.",
  },
  descent: {
    en: "Down to floor minus one, then. Let's hope that nobody sees me.",
    it: 'Giù, al piano meno uno. Speriamo che non mi veda nessuno. E che vada tutto bene.',
  },
  panelBusy: {
    en: "The elevator is busy going down. I'm busy staying alive.",
    it: "L'ascensore è occupato a scendere. Io a restare vivo.",
  },
  hatchHalfOpen: {
    en: 'A half-open hatch, held by one small orange hook. Somebody has great faith in that hook.',
    it: 'Una botola mezza aperta, tenuta da un gancetto arancione. Qualcuno si fida molto di quel gancetto.',
  },
  owlAttacks: {
    en: 'An owl?! With a plant growing out of it?! The crowbar! Quick, the crowbar!',
    it: 'Un barbagianni?! Con una pianta addosso?! La spranga! Presto, la spranga!',
  },
  owlDodges: {
    en: "Up there it's quicker than I am. But once it dives it can't swerve.",
    it: 'Lassù è più svelto di me. Ma quando si tuffa non può più scansarsi.',
  },
  owlMoan: { en: 'Hoo… hoo.', it: 'Uuh... uuh.', isGrave: true },
  owlPromise: {
    en: "I'm sorry. I didn't want to hurt you. It's that plant that's steering you, isn't it? Hold on. As soon as we're out of here I'll find you a cure. I promise.",
    it: 'Scusami. Non volevo farti male. È quella pianta che ti comanda, vero? Resisti. Appena siamo fuori di qui ti trovo una cura. Promesso.',
    isGrave: true,
  },
  doorsOpen: {
    en: 'The doors are open. Somewhere down here is the tank where Dr. Zirevu lost his SSD.',
    it: "Le porte sono aperte. Da qualche parte, quaggiù, c'è la vasca in cui il dottor Zirevu ha perso l'SSD.",
  },
  doorShutAgain: {
    en: 'It had shut again. Right floor, green button, out I go.',
    it: 'Si era richiusa. Piano giusto, pulsante verde, e si esce.',
  },
  owlAsleep: {
    en: 'The owl is half asleep. Now and then the plant twitches.',
    it: 'Il barbagianni sonnecchia. Ogni tanto la pianta ha un fremito.',
  },
  panelDone: {
    en: 'The doors are open. I never press a button that has done its job.',
    it: 'Le porte sono aperte. Un pulsante che ha fatto il suo dovere non si disturba.',
  },
  hatchSprung: {
    en: 'The hatch sprang open on the way down. So much for the little orange hook.',
    it: 'La botola si è spalancata durante la discesa. Addio, gancetto arancione.',
  },
  hatchTooHigh: {
    en: 'Too high, even with a jump. Never mind: nobody loses an SSD on top of an elevator.',
    it: 'Troppo alta, anche saltando. Pazienza: nessuno perde un SSD sul tetto di un ascensore.',
  },
  emptyCan: {
    en: 'An empty oil can at my feet. Its oil is all over the floor.',
    it: "Un oliatore vuoto ai miei piedi. L'olio è tutto sul pavimento.",
  },
  noGreasyCan: {
    en: "It's greasy, and it's empty. Dirty hands for nothing? No, thank you.",
    it: 'È tutto unto, e non mi serve. Sporcarmi le mani per niente? No, grazie.',
  },
  canTaken: {
    en: "This can would carry liquid into the ID reader: one short circuit, ready to pour. It's mine.",
    it: 'Con questo oliatore porto del liquido fino al lettore: un cortocircuito pronto da versare. Lo prendo.',
  },
  greasyHands: {
    en: "I took that can with two fingers, and I'm greasy up to the elbows.",
    it: "L'ho preso con due dita, e sono unto fino ai gomiti. Chissà con tutta la mano.",
  },
  skylightShut: {
    en: 'Somebody has used the elevator and shut the hatch. So somebody has seen the owl. Bad news.',
    it: "Qualcuno ha usato l'ascensore e chiuso la botola. Quindi ha visto il barbagianni. Brutta notizia.",
  },
  noHiding: {
    en: "No hiding up there. I'm here to find that SSD and to run away with it.",
    it: "Lassù non mi nascondo. Sono qui per trovare quell'SSD e per portarmelo via.",
  },
  mannequin1: {
    en: 'Processing Center One. Here they make Zodede Zuze. And somewhere on this floor lies the SSD.',
    it: "Centro di Produzione Uno. Qui fanno la Zodede Zuze. E da qualche parte, su questo piano, c'è l'SSD.",
  },
  mannequin2: {
    en: 'A mannequin in a yellow jumpsuit, propped up on a gray stand. One of us two is nervous.',
    it: 'Un manichino in tuta gialla, appoggiato a un piedistallo grigio. Uno di noi due è nervoso.',
  },
  mannequin3: {
    en: 'That suit would make a good disguise. But there are no workers here to fool.',
    it: 'Quella tuta sarebbe un bel travestimento. Ma qui non ci sono operai da ingannare.',
  },
  mannequinBare: {
    en: 'The jumpsuit is gone! Either the dummy is alive, or somebody else is down here.',
    it: "La tuta è sparita! O il manichino è vivo, o quaggiù c'è qualcun altro.",
  },
  blueLightOne: {
    en: 'A blue light, shaped like a diamond, set into the metal wall.',
    it: 'Una luce blu, a forma di rombo, incassata nella parete di metallo.',
  },
  bentPlate: {
    en: 'Somebody has bent the wall open. From behind. With green fingers.',
    it: 'Qualcuno ha piegato la parete. Da dietro. Con dita verdi.',
  },
  blueLightTwo: {
    en: 'Another blue diamond of light. This one hums. Very softly, and out of tune.',
    it: "Un altro rombo di luce blu. Questo ronza. Piano piano, e un po' stonato.",
  },
  blueLightCold: {
    en: 'The wall is cold, even right beside it. Light-emitting diodes, no doubt about it.',
    it: "La parete è fredda, anche qui accanto. Diodi luminosi, non c'è dubbio.",
  },
  blueLightSnacks: {
    en: "I'm no electronics expert. But I see these every day: they make the snacks look fresh.",
    it: 'Non sono un esperto di elettronica. Ma ne vedo tutti i giorni: fanno sembrare fresche le merendine.',
  },
  gateLocked: {
    en: "It's closed. Sadly, there's no way to open or unlock it except with a fingerprint.",
    it: "Accidenti, il portone è chiuso e bloccato elettronicamente. Non c'è modo di smuoverlo.",
  },
  gateCrowbar: {
    en: 'This door is inviolable.',
    it: 'Per quanto io spinga, non si smuove di un millimetro. Questo portone è inviolabile.',
  },
  gateAcid: {
    en: "Acid on a gate that thick? I'd be here till Easter. Its lock must have thinner parts.",
    it: 'Acido su un portone così? Starei qui fino a Pasqua. La serratura avrà pure delle parti più sottili.',
  },
  readerRefuses: {
    en: "A fingerprint reader. It doesn't like mine. I'm stuck here because of a thumb.",
    it: 'Un lettore di impronte. La mia non gli piace. Sono bloccato qui per colpa di un pollice.',
  },
  readerDrain: {
    en: "Below it, a drain with dark, evil-smelling slime in it. We won't shake hands.",
    it: "Sotto c'è uno scolo, con una melma scura e maleodorante. Non ci daremo la mano.",
  },
  readerCrowbar: {
    en: 'Smashed, it would never open again. Four neat bolts: this wants a tool, not a temper.',
    it: 'A spaccarlo, non si apre mai più. Quattro bei bulloni: qui ci vuole un attrezzo, non un caratteraccio.',
  },
  readerCard: {
    en: "It doesn't want a card. It wants a thumb, with somebody important behind it.",
    it: 'Non vuole una tessera. Vuole un pollice, con dietro qualcuno di importante.',
  },
  readerBolts: {
    en: 'Four hex bolts hold the reader to the wall. And my new wrench is just their size.',
    it: 'Quattro bulloni esagonali tengono il lettore al muro. E la mia chiave nuova è della misura giusta.',
  },
  readerBoltsOut: {
    en: 'All four bolts are out. Only the cover plate is left.',
    it: 'I quattro bulloni sono fuori. Resta solo da togliere la placca.',
  },
  readerCircuit: {
    en: 'So far, so good. This circuit locks the gate. Now I must find a way to spoil its evening.',
    it: 'Fin qui, tutto bene. Questo circuito blocca il portone. Ora devo trovare il modo di rovinargli la serata.',
  },
  readerContainer: {
    en: 'A splash of something corrosive would do. I saw an oil can in the elevator: I could carry it in that.',
    it: 'Basterebbe uno schizzo di roba corrosiva. In ascensore ho visto un oliatore: potrei portarla con quello.',
  },
  readerEmptyCan: {
    en: 'I do have an oil can. But an empty can never opened a door.',
    it: "Un oliatore ce l'ho. Ma un oliatore vuoto non ha mai aperto una porta.",
  },
  readerNoOil: {
    en: "Oil wouldn't cause a short circuit, and there's none left in here anyway. I need some acid.",
    it: "L'olio non farebbe cortocircuito, e comunque è finito. Mi serve dell'acido.",
  },
  readerAcidIdea: {
    en: 'Acid on those wires: with a bit of luck the circuit shorts, and the gate gives in.',
    it: "Acido su quei fili: con un po' di fortuna va tutto in corto, e il portone si arrende.",
  },
  shortCircuit: {
    en: 'A little acid on the wires, a little into the circuit… It worked! Was that the gate unlocking?',
    it: "Un po' d'acido sui fili, un po' nel circuito... Ha funzionato! Era il portone che si sbloccava?",
  },
  afterShort: {
    en: 'It twinkles like a Christmas tree. Not quite a short circuit by the book. But it worked.',
    it: 'Lampeggia come un albero di Natale. Da manuale non è proprio un cortocircuito. Però ha funzionato.',
  },
  plantAlive: {
    en: 'Yet another plant that ZIDAVEZ has crossed with something. I have to cut it down.',
    it: "L'ennesima pianta che la ZIDAVEZ ha incrociato con qualcosa. Devo abbatterla.",
  },
  plantWakes: {
    en: "Those lips have noticed me. They're taking aim. The crowbar, before they kiss!",
    it: 'Quelle labbra mi hanno notato. Prendono la mira. La spranga, prima del bacio!',
  },
  plantTooHigh: {
    en: 'It holds its head too high for me. Better wait until it hangs down, out of breath.',
    it: 'Tiene la testa troppo alta. Meglio aspettare che la lasci pendere, senza fiato.',
  },
  plantClenched: {
    en: "It saw that jump coming. It won't be fooled again before it runs out of breath.",
    it: "Questo salto se l'aspettava. Prima che resti senza fiato, non ci casca più.",
  },
  plantDead1: {
    en: 'Those lips seemed to call me. They wanted to kiss me goodbye, and they meant goodbye.',
    it: "Quelle labbra sembravano chiamarmi. Volevano darmi un bacio d'addio. Soprattutto l'addio.",
  },
  plantDead2: {
    en: 'A neighbor of mine has one just like it. Hers is two inches tall and very polite.',
    it: 'Una mia vicina ne ha una identica. La sua è alta cinque centimetri ed è educatissima.',
  },
  barrelsEcho: {
    en: 'Empty barrels. They echo like a place that everybody has forgotten.',
    it: 'Barili vuoti. Rimbombano come un posto dimenticato da tutti.',
  },
  seedlingTank: {
    en: "A tank of green broth, with a seedling in it. I didn't know that seedlings wore crowns.",
    it: 'Una vasca di brodo verde, con dentro una piantina. Non sapevo che le piantine portassero la corona.',
  },
  sleeperTank: {
    en: 'Somebody is asleep in this one. Leaves for hair, roots for feet. I walk on tiptoe.',
    it: "In questa c'è qualcuno che dorme. Foglie per capelli, radici per piedi. Cammino in punta di piedi.",
  },
  greenTankCrowbar: {
    en: "Break the glass, and wake what's in there? I have enough friends on this floor.",
    it: "Rompere il vetro, e svegliare quello che c'è dentro? Di amici, su questo piano, ne ho già abbastanza.",
  },
  greenTankCan: {
    en: "Fill the can with that broth? There's no tap. And it's somebody's bath.",
    it: "Riempire l'oliatore con quel brodo? Non c'è un rubinetto. E poi è il bagno di qualcuno.",
  },
  grateLook: {
    en: "An iron grate. Behind it there's a kind of tunnel. A secret passage, if you ask me.",
    it: "Una grata di ferro. Dietro c'è una specie di galleria. Un passaggio segreto, secondo me.",
  },
  grateStuck: {
    en: "I can't move it.",
    it: 'Per quanta forza io abbia in corpo, non riesco a smuoverla di un millimetro. Dovrei far forza con un perno.',
  },
  gratePlant: {
    en: "There's no time to lose, I have to kill the plant!",
    it: "Devo sconfiggere la pianta, non c'è tempo da perdere!",
  },
  grateCrowbar: {
    en: "Let's try to unlock it.",
    it: 'Provo a smuovere la ruggine con il piede di porco, ormai sono esperto...',
  },
  liftCardRead: {
    en: 'The red card work correctly. The door is now open.',
    it: 'La tessera è stata letta correttamente. Ora che la porta è aperta, posso tornare in ascensore.',
  },
  liftNeedsCard: {
    en: 'I need the red access card to open it.',
    it: "La porta dell'ascensore è chiusa, serve la tessera rossa per riaprirla.",
  },
  liftHasCard: {
    en: 'The red card? Here it is, in my pocket. But the door wants to see it.',
    it: 'La tessera rossa? Eccola qui, in tasca. Ma la porta vuole vederla.',
  },
  sadTwo1: {
    en: 'That cursed mouth! Every day it tormented me. Every single day, and then…',
    it: 'Quella maledetta bocca! Mi tormentava tutti i giorni. Tutti i santi giorni, e poi...',
    isGrave: true,
  },
  sadTwo2: {
    en: "It's beaten, Zuro. All it can do now is wilt. Wait here, where it's safe, while I go back into the secret tunnel.",
    it: 'È sconfitta, Zuro. Ormai può solo appassire. Aspettami qui, al sicuro, mentre io torno nel tunnel segreto.',
  },
  sadTwo3: {
    en: "Into the Steam Tunnels? Be careful! They've been out of control since I lost my job. There are fires, and acid falls from the ceiling.",
    it: 'Nei Tunnel del Vapore? Stai attento! Da quando ho perso il lavoro sono fuori controllo. Ci sono incendi, e dal soffitto cade acido.',
  },
  sadTwo4: { en: '...', it: '...' },
  sadTwo5: { en: '...', it: '...' },
  sadReady: {
    en: "You really found it? Then I'm coming with you. The yellow suit? I was cold. I'm wearing it underneath.",
    it: "L'hai trovato davvero? Allora vengo con te. La tuta gialla? Avevo freddo. Ce l'ho sotto i vestiti.",
  },
  sadOne1: {
    en: "Hello? Don't be afraid, I'm Tolvan. I repair vending machines. You're shaking like a leaf. Can I help you?",
    it: "C'è qualcuno? Non aver paura, sono Tolvan. Riparo distributori. Tremi come una foglia. Posso aiutarti?",
    isGrave: true,
  },
  sadOne2: {
    en: "Leave me alone, please! I squeezed through those bars to get away from the mouth. It knows my name. And I've never done anything to anyone!",
    it: 'Lasciami in pace, ti prego! Sono passato tra quelle sbarre per sfuggire alla bocca. Sa come mi chiamo. E io non ho mai fatto niente a nessuno!',
    isGrave: true,
  },
  sadOne3: {
    en: "Whatever they did to you, I had no part in it. I'm stuck as well: out there is a gate that wants a fingerprint, and not mine. Let's stop this company together.",
    it: "Qualunque cosa ti abbiano fatto, io non c'entro. Sono bloccato anch'io: là fuori c'è un portone che vuole un'impronta, e non la mia. Fermiamola insieme, questa azienda.",
  },
  sadOne4: {
    en: 'My prints are no use: they deleted them together with my job. Zuro, maintenance. But take my wrench. It knows every bolt on this floor. And please, put an end to all this.',
    it: 'Le mie impronte non servono: le hanno cancellate insieme al mio posto. Zuro, manutenzione. Ma prendi la mia chiave inglese: conosce ogni bullone di questo piano. E ti prego, metti fine a tutto questo.',
  },
  sadOne5: {
    en: 'Soon ZIDAVEZ will be nothing but a bad memory, Zuro. And you will see your family again. You have my word.',
    it: 'Presto la ZIDAVEZ sarà solo un brutto ricordo, Zuro. E tu rivedrai la tua famiglia. Hai la mia parola.',
  },
  sadOne6: { en: '...', it: '...' },
  sadOne7: { en: '...', it: '...' },
  loneBarrel: {
    en: 'One barrel, all alone. The others must have found something better.',
    it: 'Un barile, tutto solo. Gli altri avranno trovato di meglio.',
  },
  gasDuct: {
    en: "The main gas pipe. It hisses, it drips, it rattles. I'd give it a week. It has given itself ten years.",
    it: 'Il condotto principale del gas. Soffia, gocciola, vibra. Io gli darei una settimana. Lui si è dato dieci anni.',
  },
  gasDuctWrench: {
    en: "One of these bolts holds the whole pipe together. I don't know which. I put the wrench away, slowly.",
    it: 'Uno di questi bulloni tiene su tutto il condotto. Non so quale. Metto via la chiave, piano piano.',
  },
  gasDuctCrowbar: {
    en: "Hit a gas pipe, with a fire around the corner? That's how floors get a skylight.",
    it: 'Prendere a sprangate un tubo del gas, con un incendio qui vicino? È così che nascono i lucernari.',
  },
  acidSign: {
    en: '"Corrosive acid may drip from above." I like that "may". It\'s so full of hope.',
    it: "«Possibile caduta di acido corrosivo dall'alto.» Bello, quel «possibile». Così pieno di speranza.",
  },
  fireSign: {
    en: '"No open flames." Nobody has told the flames.',
    it: "«Vietato usare fiamme libere.» Alle fiamme non l'ha detto nessuno.",
  },
  burningOil: {
    en: "Burning oil. It's the coziest corner down here, and that says it all.",
    it: "Olio che brucia. È l'angolo più accogliente di quaggiù, e ho detto tutto.",
  },
  higherFlames: {
    en: 'It roars louder than before. The flames have grown, and so has my respect for them.',
    it: 'Ruggisce più forte di prima. Le fiamme sono cresciute, e il mio rispetto con loro.',
  },
  gasSign: {
    en: '"Escaping gas can cause irreversible harm or death." How thoughtful to mention both.',
    it: '«Le fughe di gas possono causare danni irreversibili o la morte.» Gentili, a dirle tutte e due.',
  },
  gasStreams1: {
    en: 'So these are the notorious jets of hot gas. They can burn me. They can also finish the job.',
    it: 'Ecco i famigerati getti di gas bollente. Possono ustionarmi. E anche finire il lavoro.',
  },
  gasStreams2: {
    en: "Let me study the rhythm. Sooner or later there's a pause that's long enough for me.",
    it: 'Studiamo il ritmo. Prima o poi arriva una pausa abbastanza lunga per passare.',
  },
  acidTub1: {
    en: "At my feet, a tub of glowing acid. In case I'd taken this for an ordinary day.",
    it: "Ai miei piedi, una vasca di acido luminoso. Casomai l'avessi presa per una giornata normale.",
  },
  acidTub2: {
    en: "There's a skeleton in the middle. It seems to be having a nice, relaxing bath.",
    it: "In mezzo c'è uno scheletro. Sembra che si stia godendo un bel bagno rilassante.",
  },
  acidTub3: {
    en: "This can't be the tank of chlorophyll in which Dr. Zirevu hid.",
    it: 'Questa non può essere la vasca di clorofilla in cui si è nascosto il dottor Zirevu.',
  },
  acidTub4: {
    en: 'I worked that out by myself: otherwise he could never have told me the story.',
    it: 'Ci sono arrivato da solo: altrimenti non avrebbe mai potuto raccontarmelo.',
  },
  acidCircuit1: {
    en: 'I could pour some of this on the circuit and see. It worked in an adventure game once.',
    it: "Potrei versarne un po' sul circuito e vedere. Una volta, in un gioco d'avventura, ha funzionato.",
  },
  acidCircuit2: {
    en: 'The trouble is taking it along without burning my hands. I need a container.',
    it: 'Il guaio è portarlo via senza bruciarmi le mani. Mi serve un recipiente.',
  },
  acidFill: {
    en: "In you go, dear acid. Slowly… I've grown fond of this hand.",
    it: 'Dentro, caro acido. Piano... a questa mano ci sono affezionato.',
  },
  acidEats: {
    en: 'It would go in as a tool, and come out as a toothpick.',
    it: 'Ci entrerebbe un attrezzo, e ne uscirebbe uno stuzzicadenti.',
  },
  acidCanHint: {
    en: "I'm carrying an empty oil can. Filling it with acid would be a good idea. For once.",
    it: 'Ho con me un oliatore vuoto. Riempirlo di acido sarebbe una buona idea. Per una volta.',
  },
  magnetHigh: {
    en: 'A magnet, up there. Out of my reach, and climbing would end in a fall or a burn.',
    it: 'Una calamita, lassù. Non ci arrivo, e ad arrampicarsi si cade o ci si scotta.',
  },
  magnetTooFar: {
    en: "Still an arm's length too short. I'd need something to throw, and something to pull it back with.",
    it: 'Manca ancora mezzo metro. Ci vorrebbe qualcosa da lanciare, e qualcosa per tirarlo indietro.',
  },
  magnetRope: {
    en: "A rope with a hook would do both. If there's one on this floor, it's behind gate 2.",
    it: "Una corda con un gancio farebbe tutte e due le cose. Se su questo piano ce n'è una, è dietro il portone 2.",
  },
  magnetHalf: {
    en: 'Half of a good idea. A rope without a hook holds nothing, and a hook without a rope stays up there.',
    it: 'Mezza buona idea. Una corda senza gancio non prende niente, e un gancio senza corda resta lassù.',
  },
  magnetGrapple: {
    en: 'That magnet is just what I was looking for. And a rope with a hook is just what it needs.',
    it: 'Quella calamita è proprio quel che cercavo. E una corda con un gancio è proprio quel che ci vuole.',
  },
  magnetAim: {
    en: 'What an aim! Or what luck. Either way, things are going well. More or less.',
    it: 'Che mira! O che fortuna. Comunque le cose vanno bene. Più o meno.',
  },
  magnetTaken: {
    en: 'One magnet, packed. Now back to the chlorophyll tank, and to that glint in the floor.',
    it: 'Calamita presa. Ora di nuovo alla vasca di clorofilla, e a quel luccichio nel pavimento.',
  },
  gasLeak: {
    en: 'A leak of very hot gas up there. Better not to make myself at home.',
    it: "Lassù c'è una fuga di gas bollente. Meglio non mettersi comodi.",
  },
  slugsSeen: {
    en: "Slugs. As big as sofas. And fast asleep. I'd like my crowbar before that changes.",
    it: 'Lumaconi. Grossi come divani. E dormono sodo. Vorrei la spranga, prima che cambino idea.',
  },
  slugCurled: {
    en: "It has curled up as tight as a tire. It won't come out while I stand here.",
    it: 'Si è arrotolato stretto come una gomma da camion. Finché resto qui, non esce.',
  },
  slugTough: {
    en: "It's rubber all over. But after each attack it pants, with its tongue hanging out. That's my moment.",
    it: 'È tutto di gomma. Ma dopo ogni attacco ansima, con la lingua fuori. È il momento buono.',
  },
  slugBack: {
    en: 'Its back is all rubber. But that slug is a bad jumper: sooner or later it lands belly up.',
    it: 'La schiena è tutta di gomma. Ma a saltare non è capace: prima o poi cade a pancia in su.',
  },
  slugHides: {
    en: "It ducks while its fire is flying. After that it has to breathe in, and then it's my turn.",
    it: 'Si appiattisce finché il fuoco vola. Poi deve riprendere fiato, e allora tocca a me.',
  },
  slugsFirst: {
    en: 'Turn my back on a living slug? Not on this floor. First things first.',
    it: 'Dare le spalle a un lumacone vivo? Non su questo piano. Una cosa alla volta.',
  },
  welcomeBoard: {
    en: '"Welcome to Processing Center Two." The welcome has left a trail of slime.',
    it: '«Benvenuti al Centro di Produzione Due.» Il benvenuto ha lasciato una scia di bava.',
  },
  palletBarrels: {
    en: "Barrels on a pallet. My guess: everything that's poisonous in Zodede Zuze.",
    it: "Barili su un bancale. Secondo me è tutto ciò che di velenoso c'è nella Zodede Zuze.",
  },
  productionLine1: {
    en: "This must be the Zodede Zuze production line. But I can't see a tank anywhere.",
    it: "Dev'essere la linea di produzione della Zodede Zuze. Ma di vasche non ne vedo.",
  },
  productionLine2: {
    en: "The line stands still. It's late, and everybody seems to have gone home. If they have homes.",
    it: "La linea è ferma. È tarda sera, e sembra che siano tutti a casa. Se una casa ce l'hanno.",
  },
  palletBottles: {
    en: "Cartons full of empty bottles. I don't think they'll help me, and they don't think at all.",
    it: 'Scatoloni pieni di bottiglie vuote. Non credo che mi aiuteranno, e loro non credono a niente.',
  },
  ironGrate: { en: 'The grill is immovable.', it: 'Una griglia, inamovibile.' },
  ironGrateCrowbar: {
    en: "Nowhere to get any leverage. And nothing down there that's worth a blister.",
    it: "Non c'è un punto su cui far leva. E là sotto non c'è niente che valga una vescica.",
  },
  grille1: {
    en: "A metal grille under my feet. Something glints between the bars, but I can't tell what.",
    it: 'Sotto di me, una griglia di metallo. Tra le sbarre luccica qualcosa, ma non capisco che cosa.',
  },
  grille2: {
    en: "I tried to lift it with my bare hands. The grille is fine. My back isn't.",
    it: 'Ho provato a sollevarla a mani nude. La griglia sta benissimo. La mia schiena no.',
  },
  grille3: {
    en: "I give up, I can't reach that thing. But what if it came to me? I remember a day…",
    it: 'Mi arrendo, non ci arrivo. E se quella cosa venisse da me? Mi ricordo di quella volta...',
  },
  grille4: {
    en: '…when I found a little magnet in a drawer at work, shaped like a coffee cup. I picked it up…',
    it: "...che al lavoro, in un cassetto, ho trovato una calamita a forma di tazzina. L'ho presa in mano...",
  },
  grille5: {
    en: '…and up came the whole drawer: clips, screws, batteries. I must look for something magnetic.',
    it: '...e si è portata dietro tutto: graffette, viti, pile. Devo cercare qualcosa di magnetico.',
  },
  grilleCrowbar: {
    en: 'Nothing to lever against, no bolts, and the bars are too close together for the crowbar.',
    it: 'Niente su cui far leva, nessun bullone, e le sbarre sono troppo fitte per la spranga.',
  },
  grilleWrench: {
    en: "The wrench fits between the bars, but it can't grip that thing. And there are no bolts.",
    it: 'La chiave inglese passa tra le sbarre, ma non fa presa. E di bulloni non ce ne sono.',
  },
  grilleRope: {
    en: "With some force the rope goes through. But I can't lift a grille with a wet rope.",
    it: "Forzando un po', la corda passa. Ma con una corda bagnata non si solleva una griglia.",
  },
  grilleHook: {
    en: "The hook is too big to pass between the bars. And it can't lift the grille, either.",
    it: 'Il gancio è troppo grosso per passare tra le sbarre. E la griglia non la solleva nemmeno lui.',
  },
  grilleGrapple: {
    en: "The hook won't go through. But I have a feeling that this grapple's hour will come.",
    it: "Il gancio non passa. Ma ho la sensazione che l'ora di questo rampino arriverà.",
  },
  grilleMagnet: {
    en: 'I have the magnet, and it fits between the bars. Now I only have to go fishing.',
    it: "La calamita ce l'ho, e tra le sbarre ci passa. Adesso non resta che pescare.",
  },
  ssdHooked: {
    en: "Hooked! I can't believe it: Dr. Zirevu's SSD! To the elevator, and goodbye ZIDAVEZ.",
    it: "Agganciato! Non ci credo: è l'SSD del dottor Zirevu! In ascensore, e addio ZIDAVEZ.",
  },
  ssdFound: {
    en: 'The SSD is in good hands. The rest is up to my feet: out of ZIDAVEZ!',
    it: "L'SSD è in buone mani. Il resto tocca ai piedi: via dalla ZIDAVEZ!",
  },
  leftShelf1: {
    en: "A metal shelf fills the whole wall. It's full of dusty little bottles.",
    it: 'Uno scaffale di metallo occupa tutta la parete. È pieno di bottigliette impolverate.',
  },
  leftShelf2: {
    en: 'Some are empty, some are full, all are forgotten. Samples for quality control, perhaps.',
    it: 'Alcune vuote, alcune piene, tutte dimenticate. Forse campioni per il controllo qualità.',
  },
  leftShelf3: {
    en: 'How do you judge the quality of a drink full of neurotoxins? By how fast the taster falls?',
    it: 'Come si giudica la qualità di una bibita piena di neurotossine? Da quanto ci mette a cadere chi assaggia?',
  },
  rightShelf1: {
    en: "A metal shelf fills the whole wall. It's full of cardboard boxes. One of them, on the floor, is half open.",
    it: 'Uno scaffale di metallo occupa tutta la parete. È pieno di scatoloni. Uno, per terra, è mezzo aperto.',
  },
  rightShelf2: {
    en: "On the shelf they're all sealed. I can guess the contents: it's what everybody here is selling.",
    it: 'Quelli sullo scaffale sono tutti sigillati. Il contenuto lo indovino: quello che qui vendono tutti.',
  },
  rightShelf3: {
    en: "At the foot of the shelf, a half-open box. There's a blade in it, or something like a blade.",
    it: "Ai piedi dello scaffale, uno scatolone semiaperto. Dentro c'è una lama, o qualcosa di simile.",
  },
  rightShelf4: {
    en: "A closer look… It isn't a blade at all. It's a hook.",
    it: 'Guardando meglio... altro che lama. È un gancio.',
  },
  hookTaken: {
    en: "No idea how yet, but a hook always comes in handy. I'll take it.",
    it: 'Non so ancora come, ma un gancio può sempre servire. Lo prendo.',
  },
  grappleByHook: {
    en: "The rope from the tank, this hook, a good knot through the eye… and I have a climber's grapple!",
    it: "La corda della vasca, questo gancio, un bel nodo nell'occhiello... ed ecco un rampino da scalatore!",
  },
  rightShelfDone: {
    en: 'Only boxes are left. The hook has a better job now.',
    it: 'Restano solo scatoloni. Il gancio ha trovato un lavoro migliore.',
  },
  leftTank1: {
    en: 'A huge reserve of chlorophyll up there. It comes from the tank below and goes into that pipe.',
    it: "Lassù c'è un'enorme riserva di clorofilla. Viene dalla vasca qui sotto e finisce in quel tubo.",
  },
  leftTank2: {
    en: "I bet it's the same pipe that feeds the Zodede Zuze production line.",
    it: 'Scommetto che è lo stesso tubo che alimenta la linea di produzione della Zodede Zuze.',
  },
  rightTank1: {
    en: "Water from the tank at my feet. It's pumped up there and sent into that pipe.",
    it: 'Acqua della vasca che ho ai piedi. La pompano lassù e la mandano in quel tubo.',
  },
  rightTank2: {
    en: "That's the tube that fills the bottles of Zodede Zuze, up to the exact dose.",
    it: 'È il tubo che riempie le bottiglie di Zodede Zuze, fino alla dose esatta.',
  },
  chlorophyllBath: {
    en: 'Green, but it does me no harm: chlorophyll. Dr. Zirevu never said that it tickles.',
    it: 'È verde, ma non mi fa niente: clorofilla. Che fa il solletico, il Dr. Zirevu non me lo aveva detto.',
  },
  ropeTaken: {
    en: "A rope at the bottom of the tank, in excellent condition. By itself it's no use yet. I'll take it.",
    it: 'Una corda sul fondo, in ottimo stato. Da sola, per ora, non mi serve. La prendo.',
  },
  grappleByRope: {
    en: "A good rope! With my hook it would make… one knot… a climber's grapple. It already has.",
    it: 'Una bella corda! Col mio gancio diventerebbe... un nodo... un rampino da scalatore. Lo è già.',
  },
  vacuums: {
    en: 'Three vacuums keep the tank clean. Their mouths are too small to have swallowed an SSD.',
    it: 'Tre aspiratori tengono pulita la vasca. Hanno la bocca troppo piccola per aver ingoiato un SSD.',
  },
  badge: {
    en: 'A badge in the weeds: "Dr.". So this is where Dr. Zirevu hid. But his SSD isn\'t with it.',
    it: "Un cartellino tra le alghe: «Dr.». Allora è qui che si è nascosto il dottor Zirevu. Ma l'SSD non c'è.",
  },
  pod1: {
    en: "Something is asleep in there. It sucks its thumb. If that's a thumb.",
    it: 'Qui dentro dorme qualcosa. Si succhia il pollice. Se è un pollice.',
  },
  pod2: {
    en: 'I swim past on tiptoe.',
    it: 'Ci passo accanto nuotando in punta di piedi.',
  },
  fan1: {
    en: 'Behind that grille, hard to see, a fan is turning. All the bubbles come from there.',
    it: 'Dietro quella griglia, si vede appena, gira una ventola. Le bolle vengono tutte da lì.',
  },
  fan2: {
    en: "It blows outward, straight at me. So the SSD can't have ended up in there.",
    it: "Soffia verso l'esterno, dritto su di me. Quindi l'SSD là dentro non può esserci finito.",
  },
  suckers: {
    en: 'Little nozzles. They nibble at my sleeve like goldfish that smell of chlorine.',
    it: 'Bocchette. Mi mordicchiano la manica, come pesciolini che sanno di cloro.',
  },
  divingSuit: {
    en: "A diving suit with nobody in it. It's waving. That must be the current. Please.",
    it: 'Uno scafandro senza nessuno dentro. Saluta. Sarà la corrente. Ti prego.',
  },
  drownedMachine: {
    en: "A vending machine, twenty feet under. The lights are on. I've seen customers do worse to them.",
    it: "Un distributore, sette metri sott'acqua. Le luci sono accese. Ne ho visti trattati peggio dai clienti.",
  },
  porthole: {
    en: 'Thick glass, rows of bottles, and two eyes. I blink first.',
    it: 'Vetro spesso, file di bottiglie, e due occhi. Il primo a sbattere le palpebre sono io.',
  },
  scratches: {
    en: "Claw marks, in steel. Something wanted to get out of here very badly. And now it isn't here.",
    it: "Graffi, nell'acciaio. Qualcosa voleva uscire di qui a tutti i costi. E adesso qui non c'è.",
  },
  bottom1: {
    en: 'The bottom. No SSD, no monster. I was ready for both, and I miss only one of them.',
    it: 'Il fondo. Niente SSD e niente mostro. Ero pronto a tutti e due, e me ne manca uno solo.',
  },
  bottom2: {
    en: 'Nothing down here but me. Up again, before that changes.',
    it: 'Quaggiù ci sono solo io. Torniamo su, prima che le cose cambino.',
  },
  order1: {
    en: "Stop! These are the orders: 1. shut up 2. put your hands behind your head and move\nslowly 3. go in front of PC2's door and don't try to open it. Upon completion, new\norders follow. If you don't, you will try my TW-X59 Tesla Gun.",
    it: 'Fermi! Questi sono gli ordini: 1. non aprite la bocca 2. mettete le mani dietro la testa e muovetevi lentamente 3. fermatevi davanti al portone e non tentate di aprirlo. Al completamento, seguono nuovi ordini. Se non eseguite, proverete la mia TW-X59 Tesla Gun.',
  },
  order2: {
    en: 'Stop there.  Here is your new order:  First, put whatever objects you have with you on the floor -- the tiles, the bar, everything.  More orders will follow upon completion.',
    it: 'Fermi lì. Questi sono i nuovi ordini: 1 posate qualunque oggetto avete con voi per terra, le tessere, la spranga, ogni cosa. Seguono nuovi ordini appena avete finito.',
  },
  order3: {
    en: 'Here is your new order:  Stop in front of the fingerprint reader and remain still.  More orders will follow upon completion.',
    it: 'Questi sono i nuovi ordini. 1 fermatevi di fronte al lettore di impronte digitali e state immobili. Seguono nuovi ordini al completamento.',
  },
  order4: {
    en: 'Enter the elevator. We will go to Floor -2, in the ZIDAVEZ Security Center.',
    it: "Entrate in ascensore. Andremo al Piano -2, nell'ZIDAVEZ Security Center.",
  },
  guardPocket: {
    en: 'And what is that in your pocket? 1. Take it out. 2. Put it on the floor. 3. I am counting to ten, and I count fast.',
    it: 'E quello che hai in tasca? 1. Lo tiri fuori. 2. Lo posi per terra. 3. Conto fino a dieci, e conto in fretta.',
  },
  guardHey: { en: 'Hey!', it: 'Ehi!' },
  promptCrowbar: { en: 'USE CROWBAR WITH', it: 'USA SPRANGA CON' },
  promptOilCan: { en: 'USE OIL CAN WITH', it: 'USA OLIATORE CON' },
  promptAcid: { en: 'USE ACID CAN WITH', it: 'USA ACIDO CON' },
  promptRope: { en: 'USE ROPE WITH', it: 'USA CORDA CON' },
  promptHook: { en: 'USE HOOK WITH', it: 'USA GANCIO CON' },
  promptGrapple: { en: 'LAUNCH HOOK ON', it: 'USA RAMPINO CON' },
  promptMagnet: { en: 'USE MAGNET WITH', it: 'USA CALAMITA CON' },
  promptPutDown: { en: 'PUT IT ON THE GROUND', it: 'POSA PER TERRA' },
  promptWrench: { en: 'USE WRENCH WITH', it: 'USA CHIAVE INGLESE CON' },
  promptRedCard: { en: 'USE CARD WITH', it: 'USA TESSERA CON' },
  promptSsd: { en: 'USE SSD WITH', it: 'USA SSD CON' },
  nameLiftDoor: { en: 'ELEVATOR DOOR', it: 'PORTA ASCENSORE' },
  nameLift: { en: 'ELEVATOR', it: 'ASCENSORE' },
  namePanel: { en: 'BUTTONS PANEL', it: 'PULSANTIERA' },
  nameOwl: { en: 'BARN OWL', it: 'BARBAGIANNI' },
  nameHatch: { en: 'CEILING / OIL', it: 'BOTOLA / OLIO' },
  nameOilCup: { en: 'OIL CUP', it: 'COPPA DI OLIO' },
  nameGate: { en: 'GATE VALVE', it: 'PORTONE' },
  nameGrate: { en: 'IRON GRATE', it: 'GRATA DI FERRO' },
  nameLight: { en: 'LIGHT', it: 'LUCE' },
  nameBentPlate: { en: 'BENT PLATE', it: 'LAMIERA PIEGATA' },
  nameMannequin: { en: 'MANNEQUIN', it: 'MANICHINO' },
  nameReader: { en: 'ID READER', it: 'LETTORE ID' },
  nameCircuit: { en: 'CIRCUIT BOARD', it: 'CIRCUITO' },
  nameBarrels: { en: 'BARRELS', it: 'BARILI' },
  namePlant: { en: 'PLANT', it: 'PIANTA' },
  nameSadMan: { en: 'SAD MAN', it: 'UOMO TRISTE' },
  nameWrench: { en: 'WRENCH', it: 'CHIAVE INGLESE' },
  nameBarrel: { en: 'BARRELL', it: 'BARILE' },
  nameGasDuct: { en: 'GAS CONDUCT', it: 'CONDOTTO DEL GAS' },
  nameSign: { en: 'SIGN', it: 'CARTELLO' },
  nameBurningOil: { en: 'BURNING OIL', it: 'OLIO CHE BRUCIA' },
  nameSteamJet: { en: 'STEAM JET', it: 'GETTO DI VAPORE' },
  nameAcidTub: { en: 'TUB OF ACID', it: 'VASCA DI ACIDO' },
  nameMagnet: { en: 'MAGNET', it: 'CALAMITA' },
  namePallet: { en: 'PALLET', it: 'BANCALE' },
  nameLine: { en: 'PRODUCTION CHAIN', it: 'MACCHINARIO' },
  nameShelf: { en: 'SHELF', it: 'SCAFFALE' },
  nameHalfOpenBox: { en: 'HALF-OPEN BOX', it: 'SCATOLONE SEMIAPERTO' },
  nameTank: { en: 'TANK', it: 'CISTERNA' },
  nameLadder: { en: 'LADDER', it: 'SCALETTA' },
  nameRope: { en: 'ROPE', it: 'CORDA' },
  nameVacuum: { en: 'VACUUM CLEANER', it: 'ASPIRATORE' },
  nameFan: { en: 'REACTION FAN', it: 'VENTOLA' },
  nameBadge: { en: 'BADGE', it: 'CARTELLINO' },
  namePod: { en: 'POD', it: 'BACCELLO' },
  nameDivingSuit: { en: 'DIVING SUIT', it: 'SCAFANDRO' },
  nameScratches: { en: 'SCRATCHES', it: 'GRAFFI' },
  nameVendingMachine: { en: 'VENDING MACHINE', it: 'DISTRIBUTORE' },
  namePorthole: { en: 'PORTHOLE', it: 'OBLÒ' },
  nameBottom: { en: 'BOTTOM', it: 'FONDO' },
  nameSuckers: { en: 'SUCKERS', it: 'BOCCHETTE' },
} satisfies Record<string, Line>;
