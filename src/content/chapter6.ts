/*
 * Holds the spoken lines, action prompts and object names of one chapter, set on a beach, each as
 * an English and an Italian text under one key. Nothing here decides when a line is shown; code
 * that reads a key makes that choice, so the wording has to fit the moment the key stands for.
 * Several lines lean on one another: numbered keys such as treasure1 to treasure4 form one
 * conversation, and later remarks take up facts told earlier. A change to one text can therefore
 * make another one untrue, in either language.
 */
import type { Line } from './line.ts';

/**
 * Checking with satisfies instead of a type annotation keeps the exact keys, so a misspelt key
 * fails to compile, while each entry must still be a full Line. The hurtKid lines alone set
 * isGrave. Six prompts end in WITH or CON without a trailing space, so whatever follows must bring
 * its own; BUY, EAT and PLAY THE FIFE are complete. Don't identify things by their text:
 * nameBoardwalk and nameGangway are both PASSERELLA in Italian. Counts are plain words: armsFence
 * says eight arms, so oneArmLess says seven. The line dive quotes buoyWarning, whereas
 * diveUnwarned makes sense without it.
 */
export const CHAPTER6 = {
  greeting: {
    en: "Hello! Hot today, isn't it? Even my shadow is looking for some shade.",
    it: "Ciao! Che caldo, oggi, vero? Anche la mia ombra cerca un po' d'ombra.",
  },
  girlLost: {
    en: "Hot? I'm on fire! My sunscreen was right here beside me, and now it's gone. If it doesn't turn up I'll have to go home. With skin like mine, that means running.",
    it: 'Caldo? Io vado a fuoco! La mia crema solare era proprio qui accanto, ed è sparita. Se non salta fuori devo tornarmene a casa. E con la mia pelle, di corsa.',
  },
  girlPromise: {
    en: "Get into the shade, I'll find it. At last I can open all those doors.",
    it: "Mettiti all'ombra, te la trovo io. Finalmente posso aprire quelle porte.",
  },
  girlSeesTube: {
    en: "That tube you're carrying… No, I'm seeing things. It's the sun.",
    it: 'Quel tubetto che hai lì... No, ho le traveggole. È il sole.',
  },
  girlThanks: {
    en: "My sunscreen! I'm not letting it out of my sight again. You're an angel, do you know that? Thank you, thank you, thank you!",
    it: 'La mia crema! Non la perdo più di vista. Sei un angelo, lo sai? Grazie, grazie, grazie!',
  },
  girlModest: {
    en: "Oh, it was nothing. A bit of sand, a green rake… Now I'm off to look for shells. Somebody has been digging again.",
    it: "Figurati, non è niente. Un po' di sabbia, un rastrello verde... Ora vado a cercare conchiglie. Qualcuno ha ricominciato a scavare.",
  },
  askSunscreen: {
    en: 'Excuse me, have you seen a tube of sunscreen? It went missing around here.',
    it: 'Chiedo scusa, cerco un tubetto di crema solare. È sparito da queste parti.',
  },
  notSeen: {
    en: "Sunscreen? No, I haven't seen any. I'm sorry.",
    it: "Una crema? No, non l'ho vista. Mi dispiace.",
  },
  enjoySun: {
    en: "Hot? It's heaven! The sea, the sun, and nobody who wants anything from me. Until just now.",
    it: 'Caldo? È un paradiso! Il mare, il sole e nessuno che voglia qualcosa da me. Fino a un attimo fa.',
  },
  startled: { en: '!?', it: '!?' },
  silent: { en: '...', it: '...' },
  kidRebuff: {
    en: "I don't talk to strangers. And this is my sand.",
    it: 'Io non parlo con gli sconosciuti. E questa sabbia è mia.',
  },
  sunsetToo: { en: 'Hello. Are you waiting for the sunset, too?', it: 'Ciao. Aspetti anche tu il tramonto?' },
  restroomLatch: {
    en: "Such a small latch, and it guards the last privacy on earth. I'd better leave it alone.",
    it: "Un chiavistello così piccolo, e custodisce l'ultima privacy del mondo. Meglio non toccarlo.",
  },
  cabin1: {
    en: 'When the wind blows, this changing room hums. Softly, and a little flat. Like me in the shower.',
    it: "Quando c'è vento questa cabina canticchia. Piano, e un po' stonata. Come me sotto la doccia.",
  },
  cabin2: {
    en: "All these closed doors, and I'd love to open every one. But I'm on vacation, and nobody has asked me to.",
    it: "Tutte queste porte chiuse, e le aprirei una per una. Ma sono in vacanza, e nessuno me l'ha chiesto.",
  },
  cabin3: {
    en: "Changing rooms. I don't need one, I came in my trunks. The bus driver got used to it.",
    it: "Cabine per cambiarsi. Non mi serve: sono venuto già in costume. L'autista si è abituato.",
  },
  lifeguardSorry: {
    en: "Sorry, I can't help you now! My binoculars have vanished from the tower, and without them half the sea is on its own. I have to find them.",
    it: 'Scusa, adesso non posso aiutarti! Mi è sparito il binocolo dalla torretta, e senza quello mezzo mare è abbandonato a sé stesso. Devo ritrovarlo.',
  },
  binocularsBack: {
    en: 'Are these yours? They were in a changing room, on the floor, watching nobody.',
    it: 'È tuo questo? Era in una cabina, per terra. Non sorvegliava nessuno.',
  },
  kidStory: {
    en: 'In a changing room? The thief must have taken it for the restroom! Only one visitor asked me the way there afterwards: the kid with the red cap, always on his own. All day long he buries things in the sand.',
    it: "In una cabina? Il ladro l'avrà scambiata per il bagno! E dopo il furto uno solo mi ha chiesto dov'è: il bambino col cappellino rosso, sempre per conto suo. Tutto il giorno seppellisce cose nella sabbia.",
  },
  kidWorry: {
    en: "Buries things? Then I'm afraid a certain sunscreen has had its funeral, too.",
    it: 'Seppellisce cose? Allora temo che anche una certa crema solare abbia avuto il suo funerale.',
  },
  rakeAdvice: {
    en: "Look where the sand is loose and wet, and rake it. There's a green plastic rake at my tower. Nobody ever came back for it. Take it!",
    it: "Cerca dove la sabbia è smossa e bagnata, e rastrella. Alla mia torretta c'è un rastrello di plastica verde che nessuno ha mai reclamato. Prendilo!",
  },
  shellsGreeting: {
    en: "Me again! I'm off to look for shells. A vacation is hard work.",
    it: 'Rieccomi! Vado a cercare conchiglie. La vacanza è un lavoraccio.',
  },
  buoyAdvice: {
    en: "If you go for a swim, stay on this side of the yellow buoy. Beyond it there are jellyfish, and they never look where they're going.",
    it: 'Se fai il bagno, resta di qua dalla boa gialla. Di là ci sono le meduse, e non guardano mai dove vanno.',
  },
  buoyWarning: {
    en: 'Stop! Come back at once! Nobody goes past the buoy with the yellow flag without the right equipment!',
    it: "Alt! Torna subito indietro! Senza l'attrezzatura adatta è vietato superare la boa con la bandiera gialla!",
  },
  towerEmpty: {
    en: 'Nobody up there. Today the sea is looking after itself.',
    it: "Lassù non c'è nessuno. Oggi il mare si sorveglia da solo.",
  },
  towerWhistle: { en: '...', it: '...' },
  towerFlag: {
    en: 'Nobody in the tower. Only the flag is on duty, and it waves at everyone.',
    it: "Nella torretta non c'è nessuno. Di servizio c'è solo la bandiera, che saluta tutti.",
  },
  rakeNotMine: {
    en: "A green rake hangs here. I don't touch other people's tools. Not unless the lifeguard says so.",
    it: 'Qui è appeso un rastrello verde. Gli attrezzi altrui non li tocco. A meno che non me lo dica la bagnina.',
  },
  ditch: {
    en: 'A wet ditch in the sand, a clear sign that a child has been playing with a shovel and a pail.',
    it: 'Sabbia smossa e bagnata: segno evidente che un bambino ha giocato con paletta e secchiello.',
  },
  onlySand1: {
    en: 'Nothing but sand. And under the sand, as I now know, more sand.',
    it: 'Solo sabbia. E sotto la sabbia, adesso lo so, altra sabbia.',
  },
  onlySand2: {
    en: 'Empty. At least now it looks like a garden.',
    it: 'Vuoto. Almeno adesso sembra un giardino zen.',
  },
  coinsFound: {
    en: 'Coins! The turnstile at the boardwalk will be pleased. They always are.',
    it: 'Monete! Il tornello della passerella sarà contento. I tornelli lo sono sempre.',
  },
  turnstile: {
    en: 'Clink, and it turns. No change, no receipt: I feel right at home.',
    it: 'Clinc, e gira. Niente resto, niente scontrino: mi sento a casa.',
  },
  pearlTaken: {
    en: 'A shell with a pearl in it! Somebody in this town will pay for that.',
    it: 'Una conchiglia con la perla! In questa città qualcuno la pagherà bene.',
  },
  boardwalk: {
    en: 'This boardwalk leads to the long promenade of Tidalville, a quiet seaside town. If you have coins.',
    it: 'Questa passerella porta al lungo viale di Tidalville, una tranquilla città di mare. Se hai monete.',
  },
  seaLater: {
    en: "A gangway into the sea. I'll swim later. First I want to settle in.",
    it: 'Una passerella che porta in mare. Il bagno lo faccio dopo. Prima mi ambiento.',
  },
  seaNoSunscreen: {
    en: 'A gangway into the sea. Sadly, no tube of sunscreen is floating there.',
    it: 'Una passerella che porta in mare. Purtroppo non ci galleggia nessun tubetto di crema.',
  },
  seaGirlFirst: {
    en: "A gangway into the sea. First the girl gets her tube back, or she'll be done before I'm dry.",
    it: 'Una passerella che porta in mare. Prima riporto il tubetto alla ragazza, o sarà cotta prima che io sia asciutto.',
  },
  reeds: {
    en: 'The reeds whistle in the wind. One moment a cheerful tune, the next a sad one. Behind them are only rocks, and nothing calls me there yet.',
    it: 'Le canne fischiano nel vento. Un motivo allegro, poi uno triste. Dietro ci sono solo scogli, e per ora niente mi chiama laggiù.',
  },
  reedsAtSunset: {
    en: 'The reeds whistle in the wind, now cheerful, now sad. Why was the lifeguard kneeling by the showers, with the kid?',
    it: 'Le canne fischiano nel vento, ora allegre, ora tristi. Perché la bagnina era in ginocchio alle docce, col bambino?',
  },
  reedsUnarmed: {
    en: 'The reeds whistle, a cheerful tune, then a sad one. The sad one is for bare toes among killer crabs. The dealer in town had something for crabs.',
    it: 'Le canne fischiano, un motivo allegro, poi uno triste. Quello triste è per chi va a piedi nudi fra i granchi assassini. Il negoziante in città aveva qualcosa per i granchi.',
  },
  ball: {
    en: 'A beach ball. Round, light, without a care. My role model.',
    it: 'Un pallone. Rotondo, leggero, senza pensieri. Il mio modello.',
  },
  shower: {
    en: 'Aah. Cool spray, warm wind, the smell of the sea. And nothing here needs repairing.',
    it: "Aah. Spruzzi freschi, vento caldo, profumo di mare. E non c'è niente da riparare.",
  },
  hurtKid1: {
    en: "That's blood! What happened to the kid?",
    it: 'Ma è sangue! Che cosa è successo al bambino?',
    isGrave: true,
  },
  hurtKid2: {
    en: "I was gone for one minute, and he slipped off to the reef behind the reeds. To the killer crabs! It's only a scratch. But he swears there's a bottle out there, with paper in it.",
    it: "Mi sono allontanata un minuto, e lui era già alla scogliera dietro le canne, in mezzo ai granchi assassini! È solo un graffio. Ma giura che là in fondo c'è una bottiglia, con dentro un foglio.",
    isGrave: true,
  },
  hurtKid3: { en: '...', it: '...', isGrave: true },
  waterGunHope: {
    en: 'This gun should rid the reef behind the reeds of killer crabs. I hope the crabs know it.',
    it: 'Questa pistola libererà la scogliera dietro le canne dai granchi assassini. Spero che lo sappiano.',
  },
  perfectWave: {
    en: "The sunset comes every day, man. I'm waiting for the perfect wave. It comes when it comes.",
    it: "Il tramonto arriva tutti i giorni, amico. Io aspetto l'onda perfetta. Lei arriva quando vuole.",
  },
  barWelcome: {
    en: 'Welcome to the Paradise Bar! A croissant, some fish and chips, or just a bit of shade? The shade is free.',
    it: "Benvenuto al Paradise Bar! Un cornetto, un fritto misto o solo un po' d'ombra? L'ombra è gratis.",
  },
  barAtDusk: {
    en: "Good evening! The shade is sold out, the night took all of it. If you're looking for the old sailor: he's down on the beach with his parrot, rigging his boat by the gangway.",
    it: "Buonasera! L'ombra è finita, se l'è presa tutta la notte. Se cerchi il vecchio marinaio: è giù a metà spiaggia col pappagallo, e prepara la barca.",
  },
  barAtPearl: {
    en: "A pearl? I couldn't give you change in croissants for a year. The dealer farther along buys what shines.",
    it: 'Una perla? Dovrei darti il resto in cornetti per un anno. Il negoziante più avanti compra tutto quello che luccica.',
  },
  pearlSunHat: {
    en: 'How lovely! But I have two already, and only two ears. Try the dealer on the promenade.',
    it: 'Che bella! Ma ne ho già due, e due sole orecchie. Prova dal negoziante sul lungomare.',
  },
  pearlNewspaper: {
    en: 'It says here that pearls are going up. Sell it to the dealer on the promenade before I turn the page.',
    it: 'Qui dice che le perle sono in rialzo. Vendila al negoziante sul lungomare, prima che io giri pagina.',
  },
  barThanks: {
    en: "Thank you! Eat it while it's warm. And watch out for the seagulls, they work on commission.",
    it: 'Grazie! Mangialo finché è caldo. E attento ai gabbiani: lavorano a percentuale.',
  },
  snackWaits: {
    en: "It smells wonderful. A few coins on the counter, and it's mine.",
    it: 'Che profumo. Due monete sul bancone, ed è mio.',
  },
  notHungry: { en: "Tempting. But I'm not hungry anymore.", it: 'Che tentazione. Ma non ho più fame.' },
  hunger: {
    en: "Is that a storm coming? No, it's my stomach. I'd better have my snack first.",
    it: 'Sta arrivando un temporale? No, è il mio stomaco. Meglio mettere prima qualcosa sotto i denti.',
  },
  eaten: {
    en: 'Gone in three bites. The storm has passed.',
    it: 'Sparito in tre morsi. Il temporale è passato.',
  },
  vendingMachine: {
    en: "A vending machine. It hums half a tone too low. I'm on vacation. I'm on vacation.",
    it: 'Un distributore. Ronza mezzo tono sotto. Sono in vacanza. Sono in vacanza.',
  },
  posters: {
    en: 'ZIDAVEZ again. Even its advertising goes to the beach. On its own, I hope.',
    it: 'Di nuovo la ZIDAVEZ. Perfino la sua pubblicità va al mare. Da sola, spero.',
  },
  flowers: {
    en: "Flowers with eyes. They look at me as if I'd stepped on one of them.",
    it: 'Fiori con gli occhi. Mi guardano come se ne avessi calpestato uno.',
  },
  noCoinsForMachine: {
    en: "I never pay a machine that I haven't opened. Professional pride.",
    it: 'Non pago mai un distributore che non ho aperto. Orgoglio professionale.',
  },
  tubeFirst: {
    en: 'Later. First this tube goes back to its owner, while there is still some of her to rub it on.',
    it: 'Dopo. Prima il tubetto torna dalla proprietaria, finché resta qualcosa da spalmare.',
  },
  dealerGreeting: {
    en: "Come closer, my friend! Would you like to buy, or would you like to sell? I'm happy either way.",
    it: 'Avvicinati, amico mio! Vuoi comprare o vuoi vendere? A me va bene tutto.',
  },
  goodDeal: {
    en: "You've made a good deal, my friend! I can hardly bear to watch.",
    it: 'Hai fatto un affare, amico mio! Non ho quasi il coraggio di guardare.',
  },
  rakeDull: {
    en: 'A rake? Dull, my friend, very dull. Bring me something precious. Something that shines.',
    it: 'Un rastrello? Noioso, amico mio, molto noioso. Portami qualcosa di prezioso. Qualcosa che luccica.',
  },
  coinsTooFew: {
    en: "For those few coins you'd get a compass at best, and I have none left. Buy yourself a snack, my friend.",
    it: 'Con quelle poche monete ci compri al massimo una bussola, e le ho finite. Fatti uno spuntino, amico mio.',
  },
  enoughForGun: {
    en: "Now that is money! It's enough for my powerful water gun. There it lies, waiting for you.",
    it: 'Questi sì che sono soldi! Bastano per la mia potentissima pistola ad acqua. È lì che ti aspetta.',
  },
  noCompasses: {
    en: "Sold out, my friend. Those are only for show, they all point at me. I'll get real ones later.",
    it: 'Finite, amico mio. Quelle sono da vetrina: indicano tutte me. Le vere mi arrivano più tardi.',
  },
  realCompasses: {
    en: "They've come! Real compasses, they point north and nowhere else. But money won't do, my friend. Show me something nobody else can show me.",
    it: "Sono arrivate! Bussole vere, indicano il nord e nient'altro. Ma i soldi non bastano, amico mio. Fammi vedere qualcosa che nessun altro può farmi vedere.",
  },
  mapForCompass: {
    en: "A treasure map! May I? One second… two… ah. That was worth it. Take a compass, my friend. And when you're rich, remember who gave you the north.",
    it: 'Una mappa del tesoro! Posso? Un secondo... due... ah. Ne valeva la pena. Prendi una bussola, amico mio. E quando sarai ricco, ricordati chi ti ha dato il nord.',
  },
  compassOwned: {
    en: 'One compass points north. Two would start arguing.',
    it: 'Una bussola indica il nord. Due si metterebbero a discutere.',
  },
  gunTooDear: {
    en: "The water gun is on special today! But not that special. It's too little, my friend.",
    it: 'La pistola ad acqua oggi è in offerta speciale! Ma non così speciale. È troppo poco, amico mio.',
  },
  gunPraise: {
    en: "Imported! One squirt, and every crab leaves the rocks. I've never seen it, but it says so on the box.",
    it: "Roba d'importazione! Uno spruzzo, e i granchi lasciano gli scogli. Io non l'ho mai visto, ma c'è scritto sulla scatola.",
  },
  treasure1: {
    en: 'Come closer, lad. Centuries ago a treasure went down in the waters of Tidalville. Everyone has looked for it. I have looked for it. Nobody has found so much as a button.',
    it: "Vieni qui, ragazzo. Secoli fa un tesoro colò a picco nelle acque di Tidalville. L'hanno cercato tutti. L'ho cercato io. Nessuno ha mai trovato nemmeno un bottone.",
  },
  treasure2: {
    en: 'Treasure! Treasure! Craaa! Not a button!',
    it: 'Tesoro! Tesoro! Craaa! Nemmeno un bottone!',
  },
  treasure3: {
    en: 'Calm down, Carioca! And you, lad? Any news of the treasure?',
    it: 'Buono, Carioca! E tu, ragazzo? Hai notizie del tesoro?',
  },
  treasure4: {
    en: 'No news yet. I only got here this morning.',
    it: 'Ancora nessuna notizia. Sono arrivato solo stamattina.',
  },
  mapFound: {
    en: "What's that bottle you've got there, lad? By all the winds, you've found the treasure map! Get yourself a compass, and we set sail. I'll wait here on the beach.",
    it: 'Che bottiglia è, quella? Per tutti i venti, hai trovato la mappa del tesoro! Procurati una bussola, ragazzo, e si salpa. Io ti aspetto qui in spiaggia.',
  },
  lighthouse: {
    en: "The lighthouse. Something is climbing up it, and it isn't the keeper.",
    it: 'Il faro. Qualcosa ci si arrampica, e non è il guardiano.',
  },
  mapLook: {
    en: 'A coast, a cross, and beneath it eight wavy lines. Seaweed, I suppose.',
    it: 'Una costa, una croce e sotto otto linee ondulate. Alghe, immagino.',
  },
  settingSail: { en: 'Setting sail! Setting sail! Craaa!', it: 'Si salpa! Si salpa! Craaa!' },
  sailorWaits: {
    en: 'Something in your pocket is pointing north, lad. Hand it over!',
    it: 'Hai qualcosa in tasca che indica il nord, ragazzo. Dammelo!',
  },
  allAboard: {
    en: 'That needle is more honest than I am. All aboard, lad! And hold on to your trunks.',
    it: "Quell'ago è più onesto di me. A bordo, ragazzo! E tieniti stretto il costume.",
  },
  dive: {
    en: 'The right equipment, she said. I have trunks and a deep breath.',
    it: "L'attrezzatura adatta, diceva. Ho un costume e un bel respiro.",
  },
  diveUnwarned: {
    en: 'No mask, no tank, no flippers. I have trunks and a deep breath.',
    it: 'Niente maschera, niente bombole, niente pinne. Ho un costume e un bel respiro.',
  },
  boat: {
    en: "A small boat with a patched sail. Without a compass we'd be lost before the first wave.",
    it: 'Una barchetta con la vela rattoppata. Senza bussola ci perderemmo prima della prima onda.',
  },
  sailorFirst: {
    en: 'An old sailor stands at the far end of the promenade. Somebody who looks at the sea like that has something to tell.',
    it: "In fondo al lungomare c'è un vecchio marinaio. Chi guarda il mare così ha qualcosa da raccontare.",
  },
  shellFirst: {
    en: 'My coins are gone, but one heap of wet sand is left on this beach. Over there, by the reeds.',
    it: 'Le monete sono finite, ma su questa spiaggia resta un mucchio di sabbia bagnata. Laggiù, vicino alle canne.',
  },
  sailorHere: {
    en: "There's the old sailor, down here on the beach! And he can't take his eyes off my bottle.",
    it: 'Ecco il vecchio marinaio, quaggiù in spiaggia! E non stacca gli occhi dalla mia bottiglia.',
  },
  sailorGone: {
    en: "The old sailor is gone. A man like that doesn't go home. He goes down to the beach, to his boat.",
    it: "Il vecchio marinaio non c'è più. Uno così non va a casa. Va giù in spiaggia, alla sua barca.",
  },
  snackFirst: {
    en: "My stomach stayed behind at the Paradise Bar. A few coins, and we'd be together again.",
    it: 'Il mio stomaco è rimasto al Paradise Bar. Bastano poche monete per riunirci.',
  },
  dolphinMet: {
    en: "A dolphin! It looks at me as if I were late. And now it's swimming ahead.",
    it: 'Un delfino! Mi guarda come se fossi in ritardo. E adesso mi fa strada.',
  },
  crystalTaken: {
    en: 'A crystal as big as a melon, and a little fife beneath it. Why is it getting dark all of a sudden?',
    it: "Un cristallo grande come un melone, e sotto un piccolo piffero. Perché si fa buio all'improvviso?",
  },
  crabDizzy: {
    en: 'Dizzy! Over it now, before it has counted its legs.',
    it: 'È stordito! Ora lo salto, prima che si riconti le zampe.',
  },
  armsShut: {
    en: 'The water breaks on its arms. I need a moment when they open, or somebody who opens them.',
    it: "L'acqua si infrange sulle braccia. Mi serve il momento in cui si aprono, o qualcuno che le apra.",
  },
  armsFence: {
    en: 'Eight arms before its face, like a fence. When it spits, the fence has to open.',
    it: 'Otto braccia davanti alla faccia, come una staccionata. Quando sputa, però, deve aprirla.',
  },
  armsGlow: {
    en: 'They glow, and they open. Now, right in the face!',
    it: 'Si accendono e si aprono. Adesso, dritto in faccia!',
  },
  armsReel: {
    en: 'Now it has forgotten what all those arms are for. Shoot!',
    it: 'Adesso non sa più a che servono tutte quelle braccia. Spara!',
  },
  oneArmLess: {
    en: 'One arm has had enough. Seven to go.',
    it: 'Un braccio ne ha abbastanza. Ne restano sette.',
  },
  lastArm: {
    en: 'One arm is left, and it is making a fist.',
    it: 'Resta un braccio solo, e mi mostra il pugno.',
  },
  dolphinReady: {
    en: 'The dolphin is waiting over there, and it looks at my fife.',
    it: 'Il delfino aspetta laggiù. Vuole musica.',
  },
  dolphinResting: {
    en: 'Only bubbles. The dolphin is still catching its breath.',
    it: 'Solo bolle. Il delfino sta ancora riprendendo fiato.',
  },
  octopusBeaten: {
    en: 'Eight arms, and not one of them waved goodbye. The treasure of Tidalville is found!',
    it: 'Otto braccia, e nemmeno un saluto. Ho trovato il tesoro di Tidalville!',
  },
  buttons: {
    en: 'And what was it sitting on? Gold buttons! Off a whole fleet of captains.',
    it: "E su che cosa stava seduto? Bottoni d'oro! Di un'intera flotta di capitani.",
  },
  shares: {
    en: 'One for the sailor, one for the parrot. Carioca will have to learn a new sentence.',
    it: 'Uno al marinaio, uno al pappagallo. Carioca dovrà imparare una frase nuova.',
  },
  newSentence: { en: 'One button! One button! Craaa!', it: 'Un bottone! Un bottone! Craaa!' },
  promptBinoculars: { en: 'USE BINOCULAR WITH', it: 'USA BINOCOLO CON' },
  promptRake: { en: 'USE RAKE WITH', it: 'USA RASTRELLO CON' },
  promptSunscreen: { en: 'USE SUNSCREEN WITH', it: 'USA CREMA CON' },
  promptPearl: { en: 'USE PEARL SHELL WITH', it: 'USA PERLA CON' },
  promptMoney: { en: 'BUY', it: 'COMPRA' },
  promptEat: { en: 'EAT', it: 'MANGIA' },
  promptMap: { en: 'USE TREASURE MAP WITH', it: 'USA MAPPA CON' },
  promptCompass: { en: 'USE COMPASS WITH', it: 'USA BUSSOLA CON' },
  promptFife: { en: 'PLAY THE FIFE', it: 'SUONA IL PIFFERO' },
  nameShowers: { en: 'PUBLIC SHOWER', it: 'DOCCIA PUBBLICA' },
  nameLifeguard: { en: 'LIFEGUARD', it: 'BAGNINA' },
  nameHammock: { en: 'HAMMOCK', it: 'AMACA' },
  nameKid: { en: 'KID', it: 'BAMBINO' },
  nameSandcastle: { en: 'SANDCASTLE', it: 'CASTELLO DI SABBIA' },
  nameMap: { en: 'TREASURE MAP', it: 'MAPPA DEL TESORO' },
  nameReef: { en: 'ROCKS', it: 'SCOGLIERA' },
  nameCrystal: { en: 'CRYSTAL', it: 'CRISTALLO' },
  nameWaterGun: { en: 'WATERGUN', it: 'PISTOLA AD ACQUA' },
  nameCompass: { en: 'COMPASS', it: 'BUSSOLA' },
  nameFishChips: { en: 'FISH & CHIPS', it: 'FRITTO MISTO' },
  nameCroissant: { en: 'CROISSANT', it: 'CORNETTO' },
  nameBarmaid: { en: 'BARMAID', it: 'BARISTA' },
  nameDealer: { en: 'DEALER', it: 'NEGOZIANTE' },
  nameSailor: { en: 'SAILOR MAN', it: 'MARINAIO' },
  nameSunscreen: { en: 'SUNSCREEN', it: 'CREMA SOLARE' },
  nameSurfer: { en: 'SURFER', it: 'SURFISTA' },
  nameUmbrella: { en: 'BEACH UMBRELLA', it: 'OMBRELLONE' },
  nameBackToBeach: { en: 'BACK TO BEACH', it: 'TORNA IN SPIAGGIA' },
  nameTower: { en: 'LIFEGUARD TOWER', it: 'TORRETTA' },
  nameBall: { en: 'BEACH BALL', it: 'PALLONE' },
  nameBoardwalk: { en: 'BOARDWALK', it: 'PASSERELLA' },
  nameGangway: { en: 'GANGWAY', it: 'PASSERELLA' },
  nameBoat: { en: 'BOAT', it: 'BARCA' },
  nameOyster: { en: 'OYSTER', it: 'OSTRICA' },
  nameCoins: { en: 'COINS', it: 'MONETE' },
  nameRestroom: { en: 'RESTROOM', it: 'BAGNO' },
  nameCabin: { en: 'CHANGING ROOM', it: 'CABINA' },
  nameWetSand: { en: 'WET SAND', it: 'SABBIA BAGNATA' },
  nameBinoculars: { en: 'BINOCULARS', it: 'BINOCOLO' },
  nameGirl: { en: 'GIRL', it: 'RAGAZZA' },
  nameBeachGoer: { en: 'BEACHGOER', it: 'BAGNANTE' },
  nameFlowers: { en: 'FLOWERS', it: 'FIORI' },
  namePosters: { en: 'POSTERS', it: 'MANIFESTI' },
  nameVendingMachine: { en: 'VENDING MACHINE', it: 'DISTRIBUTORE' },
} satisfies Record<string, Line>;
