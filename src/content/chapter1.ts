/*
 * Gathers the first chapter's spoken lines, item prompts and hotspot names in one table, each with
 * an English and an Italian text. There is no logic here: code reaches a text through its key, and
 * when it is spoken is settled elsewhere. Entries that differ only by a number at the end are the
 * turns of one conversation and make sense only in that order. Many objects have several lines,
 * one for each state of the story, such as a drain that is clogged, holds keys or is empty.
 */
import type { Line } from './line.ts';

/**
 * The satisfies clause at the end checks every entry against Line and still keeps the exact keys,
 * so a misspelt key fails to compile; a plain Record<string, Line> annotation would forget which
 * keys exist. Entries with equal English are not duplicates: promptKeys and promptVendingKey both
 * read USE KEY WITH, but the Italian tells CHIAVI from CHIAVETTA. The two languages are also free
 * versions of each other. In bucket, only the Italian mentions a leaking pipe, so a changed hint
 * has to be checked in both. Only some lines carry isGrave; elsewhere it is simply absent.
 */
export const CHAPTER1 = {
  ticketMenu: {
    en: "1 employees, 2 suppliers, 3 journalists… It takes a manual to get a number. I'd better ask at the desk.",
    it: 'Tasto 1 dipendenti, 2 fornitori, 3 giornalisti... Serve un manuale per un numeretto. Meglio chiedere al banco.',
  },
  ticketChoice: {
    en: 'Look like you do this every day. Two, suppliers… pound key… Enter. Flawless.',
    it: 'Faccio finta di essere pratico. Due, fornitori... cancelletto... Invio. Impeccabile.',
  },
  ticketPrinting: {
    en: "It's printing. You can hear it think about every single digit.",
    it: 'Sta stampando. Si sente che riflette su ogni singola cifra.',
  },
  ticketEnough: {
    en: "I already have my ticket. With two I'd look greedy.",
    it: "Il mio biglietto ce l'ho già. Con due sembrerei ingordo.",
  },
  greeting1: {
    en: 'Good evening! Can I help you, or are you only here for the aquarium?',
    it: "Buonasera! Posso aiutarla, o è qui solo per l'acquario?",
  },
  greeting2: {
    en: "Good evening. Tolvan Brennick. Mrs. Dazura called me about a broken vending machine. Sorry I'm late: the traffic stood so still that people were making friends.",
    it: 'Buonasera. Tolvan Brennick. Mi ha chiamato la signora Dazura per un distributore guasto. Scusi il ritardo: il traffico era così fermo che la gente faceva amicizia.',
  },
  greeting3: {
    en: "Mrs. Dazura, that's me. But we're the same age, so call me Duv, or I'll feel like my own aunt. And forget the delay: for traffic, Harsh Town is a dreadful place.",
    it: 'La signora Dazura sono io. Ma abbiamo la stessa età: chiamami Duv, sennò mi sento mia zia. E lascia stare il ritardo: il traffico, a Harsh Town, è tremendo.',
  },
  greeting4: {
    en: "All right, Duv, I'm ready to start. Where is the poor machine?",
    it: "D'accordo, Duv, io sono pronto. Dov'è il povero distributore?",
  },
  greeting5: {
    en: "First you take a ticket. Yes, even when there's no line. At the machine over there: option two, suppliers, then the pound key, then Enter.",
    it: "Prima si prende il biglietto. Sì, anche se non c'è fila. Alla macchinetta laggiù: opzione due, fornitori, poi cancelletto, poi Invio.",
  },
  askForTicket: {
    en: "And the ticket? It does more good on my desk than in your pocket. Unless you've grown fond of it.",
    it: 'E il biglietto? Serve di più sul mio banco che nella tua tasca. A meno che non ti ci sia affezionato.',
  },
  ticketWaits: {
    en: 'Your ticket is hanging out of the machine. It has been waving at you for a while.',
    it: "Il tuo biglietto penzola dalla macchinetta. È un po' che ti saluta.",
  },
  registered: {
    en: 'Perfect. Tolvan Brennick, supplier, number one of one. The broken machine is in the refreshment room: the corridor under the green sign, next to the restrooms.',
    it: 'Perfetto. Tolvan Brennick, fornitore, numero uno di uno. Il distributore guasto è in sala ristoro: corridoio col cartello verde, accanto ai bagni.',
  },
  comeBack: {
    en: "Hey! Back here, please! Nobody goes in there until I know what they're doing in this building.",
    it: 'Ehi! Indietro, prego! Là dentro non va nessuno, se prima non so che cosa ci fa in questo edificio.',
  },
  bringKeyAndTea: {
    en: "Tolvan, if you please… before you go I'd like both: the vending key and my hot tea. One out of two is a lovely start.",
    it: 'Tolvan, per cortesia... prima di andare vorrei tutte e due le cose: la chiavetta e il mio tè caldo. Una su due è un ottimo inizio.',
  },
  employeeAreaWarning: {
    en: 'Hey! Staff only beyond the red sign. One more step and I call security, and they never bring good news.',
    it: 'Ehi! Oltre il cartello rosso, solo personale autorizzato. Un altro passo e chiamo la sicurezza, che non porta mai buone notizie.',
  },
  doctorAtDesk: {
    en: 'Hey, Doctor! Staff only beyond the red sign, and staff comes past my desk first. Or I call security.',
    it: 'Ehi, dottore! Oltre il cartello rosso, solo personale autorizzato. E prima si passa dal mio banco, o chiamo la sicurezza.',
  },
  repairReport: {
    en: "I've written down the spare parts. It's a long list. They take about a week; I'll call you as soon as they reach the warehouse.",
    it: 'Ho segnato i pezzi di ricambio. È una lista lunga. Ci vorrà una settimana circa: ti telefono appena arrivano in magazzino.',
  },
  teaRequest: {
    en: "Then I'll wait for your call. Listen… the smile comes with the job, but I don't feel too well. Would you fetch me a hot lemon tea? Take my key and have a drink yourself. It's on ZIDAVEZ.",
    it: 'Allora aspetto la tua telefonata. Senti... sorrido per contratto, ma non mi sento tanto bene. Mi prenderesti un tè caldo al limone? Tieni la mia chiavetta e bevi qualcosa anche tu. Offre la ZIDAVEZ.',
  },
  acceptErrand: {
    en: 'One hot lemon tea, right away. Those machines still work. So far.',
    it: 'Un tè caldo al limone, subito. Quelle macchine funzionano ancora. Per ora.',
  },
  errandReminder: {
    en: "Before you go, Tolvan: my key back on this desk, and a hot tea beside it. After that you're a free man.",
    it: 'Prima di andare, Tolvan: la mia chiavetta su questo banco, e accanto un tè caldo. Dopo sei un uomo libero.',
  },
  keyMissing: {
    en: "Lemon, and hot! You've saved my evening. Now only my vending key, and you're a free man.",
    it: 'Al limone, e caldo! Mi hai salvato la serata. Adesso manca solo la mia chiavetta, e sei un uomo libero.',
  },
  teaMissing: {
    en: 'My key, thank you. And that lemon I smell: is it a hot tea, or just your soap?',
    it: 'La chiavetta, grazie. E questo profumo di limone: è un tè caldo, o ti sei solo lavato bene?',
  },
  keyTooSoon: {
    en: "Keep the key a little longer. Without it there's no tea, and without tea there's no Duv.",
    it: "Tieni la chiavetta ancora un po'. Senza chiavetta niente tè, e senza tè niente Duv.",
  },
  goodbyeDuv: {
    en: 'Goodbye, Tolvan. And take care out there. Harsh Town is an odd place, and after dark it stops hiding it.',
    it: 'Ciao, Tolvan. E stai attento, là fuori. Harsh Town è un posto strano, e col buio smette di nasconderlo.',
  },
  goodbyeTolvan: { en: "Goodbye, Duv. Drink it while it's hot.", it: 'Ciao, Duv. Bevilo finché è caldo.' },
  washHands: {
    en: 'A free man! Only one stop before the long drive home: the restroom. Its floor must be dry by now.',
    it: 'Un uomo libero! Solo una sosta prima del viaggio: il bagno. Il pavimento ormai sarà asciutto.',
  },
  drippingPipe: {
    en: "Home? Somewhere down the corridor a pipe is dripping. I can't drive off while something drips.",
    it: 'A casa? In fondo al corridoio un tubo gocciola. E finché qualcosa gocciola, io non riesco ad andarmene.',
  },
  stuckGrate: {
    en: "Home? With a stuck grate in the ladies' room, and keys under it? I've never left anything stuck.",
    it: 'A casa? Con una griglia bloccata nel bagno delle donne, e sotto delle chiavi? Non ho mai lasciato niente di bloccato.',
  },
  keysInPocket: {
    en: "Home? With Vuzer's keys in my pocket? They say STOREROOM, and they say it very nicely.",
    it: "A casa? Con le chiavi di Vuzer in tasca? C'è scritto RIPOSTIGLIO, e c'è scritto molto bene.",
  },
  keysAtDesk: {
    en: 'Lost keys belong at the desk. Right after a little look around.',
    it: "Le chiavi smarrite vanno consegnate al banco. Subito dopo un'occhiata in giro.",
  },
  hideCard: {
    en: "Show Duv a doctor's card? She'd ask where the doctor is. I'd rather show it to a lock.",
    it: "Mostrare a Duv la tessera di un dottore? Mi chiederebbe dov'è il dottore. Meglio mostrarla a una serratura.",
  },
  clown1: {
    en: 'Doctor?! With a red nose? If this is meant to get my attention, congratulations. Now explain yourself, or I call security.',
    it: 'Dottore?! Col naso rosso? Se voleva farsi notare, complimenti. Adesso però si spieghi, o chiamo la sicurezza.',
  },
  clown2: {
    en: "No, no, please, not security! It's… it's all a misun… a mistel… a misunderstanding!",
    it: 'No, no, la prego, la sicurezza no! È... è tutto un malin... un mantel... un malinteso!',
  },
  clown3: {
    en: "Security, for this? I've seen far worse in this building. You and your clown therapy! Go on, back to the staff area with you, please. Clowns frighten me.",
    it: "La sicurezza per così poco? In questo palazzo ho visto ben di peggio. Lei e la sua clownterapia! Su, torni nell'area del personale, per favore. I pagliacci mi fanno paura.",
  },
  clown4: { en: '...', it: '...' },
  clown5: { en: '...', it: '...' },
  redSign: {
    en: "She wants me gone, and thinks I work here. So it's the red sign for me: staff only.",
    it: 'Mi vuole fuori dai piedi, e crede che io lavori qui. Allora vado al cartello rosso: solo personale autorizzato.',
  },
  streetDoor: {
    en: "The way out. Leave now? I've only just survived the traffic!",
    it: "L'uscita. Andarmene adesso? Sono appena sopravvissuto al traffico!",
  },
  stillInside: {
    en: "Still the way out. And I'm still in.",
    it: "È sempre l'uscita. E io sono sempre dentro.",
  },
  noSleepAtHome: {
    en: "Home? With the future of mankind in my pocket? I wouldn't sleep a wink.",
    it: "A casa? Col futuro dell'umanità in tasca? Non chiuderei occhio.",
  },
  streetAsClown: {
    en: "Out there, at night, with a red nose? That's how legends start in this town.",
    it: 'Là fuori, di notte, col naso rosso? In questa città le leggende cominciano così.',
  },
  aquarium: {
    en: 'A big aquarium and very few fish. They keep their distance, like everyone in here.',
    it: 'Un acquario enorme e pochissimi pesci. Si tengono a distanza, come tutti qua dentro.',
  },
  plant: {
    en: 'The soil is bone dry. A company that lives on plants, and nobody waters the plant.',
    it: "La terra è secchissima. Un'azienda che vive di piante, e la pianta non la annaffia nessuno.",
  },
  teaForPlant: {
    en: 'Tea for the plant? Duv would never forgive me. And the plant would want one every evening.',
    it: 'Il tè alla pianta? Duv non me lo perdonerebbe. E la pianta ne vorrebbe uno tutte le sere.',
  },
  monitor: {
    en: "Hey, that's the ice level of Comet Gherkin 3! It isn't even out yet!",
    it: 'Ehi, ma quello è il livello di ghiaccio di Comet Gherkin 3! Non è ancora nemmeno uscito!',
  },
  companyName: {
    en: 'ZIDAVEZ. And in small print: IN + PLANT = IMPLANT. A pun, I fear. What an odd company.',
    it: 'ZIDAVEZ. E sotto, in piccolo: IN + PLANT = IMPLANT. Temo che sia un gioco di parole.',
  },
  cleaner1: { en: 'Good evening!', it: 'Buonasera!' },
  cleaner2: {
    en: "Good? I'm scrubbing the floor of the most talked-about research center in the grimmest town there is. Show me the good part and I'll scrub that, too.",
    it: 'Buona? Sto lavando il pavimento del centro di ricerca più chiacchierato della città più cupa che ci sia. Mi mostri la parte buona, che lavo anche quella.',
  },
  cleaner3: {
    en: "I hardly know the town, I live in Davi Town. Have you been here long? I'm Tolvan, the vending-machine technician. There's a fault in the refreshment room.",
    it: "La città la conosco poco, io abito a Davi Town. Lei vive qui da molto? Sono Tolvan, il tecnico dei distributori. C'è un guasto in sala ristoro.",
  },
  cleaner4: {
    en: "Far too long. Since my husband left I can't afford better. He hasn't seen our girl in three years. I'm Vuzer. And now let me work: the cameras watch me, and they never take a break.",
    it: "Da troppo. Da quando mio marito se n'è andato non posso permettermi di meglio. Nostra figlia, lui, non la vede da tre anni. Io sono Vuzer. E ora mi lasci lavorare: le telecamere mi guardano, e loro la pausa non la fanno.",
    isGrave: true,
  },
  cleaner5: {
    en: "Then I won't keep you. Have a quiet evening, Vuzer.",
    it: 'Allora non la trattengo. Buon lavoro, Vuzer.',
  },
  cleaner6: {
    en: 'You too, Tolvan. And watch out for the wet patch.',
    it: 'Anche a lei, Tolvan. E attento al bagnato.',
  },
  noTea: {
    en: 'No tea, thank you. We drank it at breakfast, when there were three of us. It would only make me sadder.',
    it: 'No, grazie, niente tè. Lo bevevo a colazione, quando a colazione eravamo in tre. Mi metterebbe solo tristezza.',
    isGrave: true,
  },
  noCoffee: {
    en: "Coffee? I'm upset enough as it is. I'd end up mopping the ceiling.",
    it: 'Il caffè? Sono già abbastanza nervosa e agitata. Finirei per lavare anche il soffitto.',
  },
  greetCleanerFirst: {
    en: "Pass that lady without a good evening? It would break my heart. And my mother's.",
    it: 'Passare davanti a quella signora senza un buonasera? Mi piangerebbe il cuore. E anche a mia madre.',
  },
  mensRoomStop: {
    en: "Stop! That floor is still wet. Nobody goes in until it's dry, and I've got all evening.",
    it: 'Fermo! Il pavimento è ancora bagnato. Lì non entra nessuno finché non asciuga, e io ho tutta la sera.',
  },
  ladiesRoomStop: {
    en: "Stop! The floor's wet. And even if it weren't: read the door. It says ladies.",
    it: "Fermo! È bagnato. E anche se fosse asciutto, legga la porta. C'è scritto «donne».",
  },
  wetFloorSign: {
    en: '"Caution, slippery floor." The floor shines, as if to prove the point.',
    it: '«Attenzione, pavimento scivoloso.» E il pavimento luccica, come per dargli ragione.',
  },
  lostKeysNote: {
    en: 'A pink note: "LOST: my keys, somewhere between mop and restroom. Reward: my gratitude. Vuzer."',
    it: 'Un foglietto rosa: «SMARRITE le mie chiavi, tra il mocio e il bagno. Ricompensa: la mia gratitudine. Vuzer.»',
  },
  wantedDocument: {
    en: 'Underneath, a wanted notice: Dr. Zirevu. No word of what he did, but a very large reward.',
    it: "Sotto c'è un avviso: si cerca il dottor Zirevu. Non dice che cosa ha fatto, ma la ricompensa è enorme.",
  },
  clock: {
    en: 'The clock has stopped. In here not even time dares to leave early.',
    it: "L'orologio è fermo. Qua dentro nemmeno il tempo osa uscire prima.",
  },
  extinguisher: {
    en: 'A fire extinguisher. Red as… well, as a fire extinguisher.',
    it: "Un estintore. Rosso come... be', come un estintore.",
  },
  town: {
    en: 'Harsh Town. I only come for work. They tell strange legends about it; in none of them does anyone find parking.',
    it: 'Harsh Town. Ci vengo solo per lavoro. Si raccontano strane leggende, e in nessuna si trova parcheggio.',
  },
  cleanerGone: {
    en: 'The cleaning lady has gone. A good moment to look around. Out of professional interest.',
    it: "La signora delle pulizie se n'è andata. Buon momento per guardarsi intorno. Interesse professionale.",
  },
  toolsLeft: {
    en: "She's already gone, and left a bucket and a mop behind. Nobody leaves a good mop without a reason.",
    it: "Se n'è già andata, e ha lasciato qui secchio e mocio. Nessuno lascia un buon mocio senza motivo.",
  },
  mop: {
    en: 'The mop stands there, alone and forsaken. I know that look from school dances.',
    it: "Il mocio è rimasto solo e abbandonato. Quell'aria la conosco: le feste della scuola.",
  },
  bucket: {
    en: "It's only the janitor's cleaning bucket. It looks as if it wanted to come along. Shall I take it?",
    it: "Solo un secchio delle pulizie. Ma se in bagno c'è un tubo che perde, l'acqua la raccoglie lui. Lo prendo?",
  },
  bucketTaken: { en: 'Hired. The pay is water.', it: 'Assunto. La paga è in acqua.' },
  emptyBucket: {
    en: "This bucket wants something that drips. I know the feeling: I want something that's broken.",
    it: 'Questo secchio cerca qualcosa che gocciola. Lo capisco: io cerco sempre qualcosa di rotto.',
  },
  doorLocked: { en: 'The door is locked.', it: 'La porta è chiusa.' },
  storeroomTag: {
    en: "A broom, says the door. STOREROOM, says the tag on Vuzer's keys. I sense a connection.",
    it: "Una scopa, dice la porta. RIPOSTIGLIO, dice l'etichetta delle chiavi di Vuzer. Intuisco un nesso.",
  },
  cardInPocket: {
    en: "ACCESS DENIED, says the reader. The blue card in my pocket doesn't count: it wants to see it, every time.",
    it: 'ACCESSO NEGATO, dice il lettore. La tessera blu in tasca non gli basta: vuole vederla, ogni volta.',
  },
  noKeyhole: {
    en: 'No keyhole, only a reader for cards. It looks down on keys.',
    it: "Niente serratura, solo un lettore di tessere. Le chiavi le guarda dall'alto in basso.",
  },
  faceUncovered: {
    en: "I need something for my face, or Duv will know me. In the men's room there was a plant with a red berry…",
    it: "Mi serve qualcosa per la faccia, o Duv mi riconosce. Nel bagno degli uomini c'era una pianta con una bacca rossa...",
  },
  noseInPocket: {
    en: 'I have a red nose in my pocket. It does more good on my face.',
    it: 'Ho un naso rosso in tasca. Mi serve di più in faccia.',
  },
  soapScent: {
    en: "Pink, thick, sweet… Strawberry soap, I'd say. Or jam that took a wrong turn.",
    it: 'Rosa, denso, dolce... Direi sapone alla fragola. O marmellata che ha sbagliato strada.',
  },
  bottleIdea: {
    en: "This soap would free that stuck drain grate. And there's an empty little bottle. Shall I fill it?",
    it: "Questo sapone sbloccherebbe la griglia dello scolo. E qui c'è una bottiglietta vuota. La riempio?",
  },
  enoughSoap: {
    en: "One grate, one bottle. With any more soap I'd be opening a laundry.",
    it: 'Una griglia, una bottiglietta. Con altro sapone aprirei una lavanderia.',
  },
  wrongDrain: {
    en: "Right soap, wrong drain. The stuck grate with the keys is next door, in the ladies' room.",
    it: 'Sapone giusto, scolo sbagliato. La griglia con le chiavi è qui accanto, dalle signore.',
  },
  noRefill: {
    en: 'I could fill them up again. But a grate asked first.',
    it: "Potrei riempirli io. Ma c'è una griglia che l'ha chiesto prima.",
  },
  emptyDispensers: {
    en: 'Soap dispensers, all empty. Whoever saw that coming, please raise a dirty hand.',
    it: "Dispenser di sapone, tutti vuoti. Chi se l'aspettava alzi la mano. Quella sporca.",
  },
  handDryer: {
    en: 'An electric hand dryer. It promises dry hands in ten seconds.',
    it: 'Un asciugamani elettrico. Promette mani asciutte in dieci secondi.',
  },
  dryerNoise: {
    en: "What a racket! My hands are as wet as before, but now I'm deaf as well.",
    it: 'Che baccano! Le mani sono bagnate come prima, in compenso sono sordo.',
  },
  urinals: {
    en: 'Urinals. A matter between men, and best left at that.',
    it: "Orinatoi. Faccende da uomini, e non c'è altro da vedere.",
  },
  plantInUrinal: {
    en: "At last, what I came for! …But there's a plant looking up at me. I can hold it until Davi Town.",
    it: 'Finalmente, ero qui per questo! ...Ma da lì dentro mi guarda una pianta. Resisto fino a Davi Town.',
  },
  signAndDrain: {
    en: 'A sign on the wall: "Wash your hands." And a drain in the floor, for whatever is left of the advice.',
    it: 'Al muro un cartello: «Lavarsi le mani». E sotto, uno scolo: il consiglio è finito lì.',
  },
  plantInToilet: {
    en: "A plant is growing out of the bowl! And it's thriving. Every door in this place is a surprise.",
    it: "C'è una pianta che cresce nel water! E sta benissimo. In questo posto ogni porta è una sorpresa.",
  },
  plunger: {
    en: 'A plunger! As a boy I finished a whole video game armed with nothing else. Good times.',
    it: 'Uno sturalavandini! Da bambino ho finito un intero videogioco armato solo di quello. Bei tempi.',
  },
  toiletStink: {
    en: 'Ugh! Somebody gave up halfway. Best to flush, shut the door and never speak of it.',
    it: "Puah! Qualcuno si è arreso a metà. Meglio tirare l'acqua, chiudere la porta e non parlarne più.",
  },
  raisedSeat: {
    en: 'Should I look under the seat? …No. Some mysteries may stay mysteries.',
    it: 'Guardo sotto la tavoletta? ...No. Certi misteri possono restare misteri.',
  },
  drinkingPlant: {
    en: "There's a live plant in this sink. It drinks like a person: in gulps, until its berry is all red.",
    it: "C'è una pianta viva in questo lavandino. Beve come una persona: a sorsate, finché la bacca è tutta rossa.",
  },
  pipeVoice: {
    en: 'Did the pipe of this sink just cry for help? …It did. Very softly, but with excellent diction.',
    it: "Il tubo del lavandino ha appena gridato aiuto? ...Sì. Pianissimo, ma con un'ottima dizione.",
  },
  sinkPlant: {
    en: "How can a plant live in a sink? It looks like holly. Or like butcher's broom, which nobody knows.",
    it: 'Come fa una pianta a vivere in un lavandino? Somiglia a un pungitopo. Che infatti punge.',
  },
  clownNoseIdea: {
    en: "That big red berry looks just like a clown's nose. I have an idea. I'm not proud of it.",
    it: "Quella grossa bacca rossa sembra il naso di un pagliaccio. Ho un'idea. Non ne vado fiero.",
  },
  noseOn: {
    en: 'A doctor with a red nose. Either they let me pass, or they keep me for observation.',
    it: 'Un dottore col naso rosso. O mi fanno passare, o mi ricoverano.',
  },
  brokenSink: {
    en: 'A battered sink without a faucet. It has retired from public life.',
    it: 'Un lavandino malridotto, senza rubinetto. Si è ritirato a vita privata.',
  },
  pipe: {
    en: 'The pipe up there is rusty and leaks. Vending machines are so much better behaved.',
    it: 'Il tubo lassù è arrugginito e perde. I distributori sono molto più educati.',
  },
  cloggedDrain: {
    en: "The drain has given up. It's overflowing, and the puddle has plans for the whole room.",
    it: 'Lo scolo si è arreso. Trabocca, e la pozza ha dei progetti per tutta la stanza.',
  },
  leakingPipe: {
    en: 'It all drips from that leaking pipe. If I caught the water, the drain could get its breath back.',
    it: 'Viene tutto da quel tubo che perde. Finché gocciola, lo scolo non riprende fiato.',
  },
  bucketForLeak: {
    en: 'It all drips from that leaking pipe. And I carry a bucket that was born for this.',
    it: 'Viene tutto da quel tubo che perde. E io ho con me un secchio nato per questo.',
  },
  bucketPlaced: {
    en: 'Drip… drip… into the bucket. Half of all repairs are a bucket in the right place.',
    it: 'Plic... plic... nel secchio. Metà delle riparazioni è un secchio al posto giusto.',
  },
  keysInDrain: {
    en: 'There are keys down there! But the grate is stuck. I need something slippery.',
    it: 'Ci sono delle chiavi là sotto! Ma la griglia è bloccata. Mi serve qualcosa di scivoloso.',
  },
  soapForGrate: {
    en: "Keys below, a stuck grate above, and soap in my pocket. That's nearly a plan.",
    it: 'Sotto le chiavi, sopra una griglia bloccata, e in tasca il sapone. È quasi un piano.',
  },
  grateFree: {
    en: 'A little soap, and it slides open. It even smells better now.',
    it: "Un po' di sapone, e scivola via. Adesso profuma pure.",
  },
  emptyDrain: {
    en: 'The drain is empty now. It looks a little lonely without its keys.',
    it: "Lo scolo ora è vuoto. Senza le chiavi è un po' giù.",
  },
  keysFound: {
    en: "Vuzer's keys! The tag says STOREROOM. One little look, and she gets them back.",
    it: "Le chiavi di Vuzer! L'etichetta dice RIPOSTIGLIO. Un'occhiatina, e gliele rendo.",
  },
  keysAtCubicle: {
    en: 'The tag on these keys says STOREROOM. Not a word about toilets.',
    it: "L'etichetta di queste chiavi dice RIPOSTIGLIO. Di gabinetti non parla.",
  },
  crying: { en: '...', it: '...', isGrave: true },
  occupied: {
    en: "It's taken! Leave me alone… I don't feel well.",
    it: 'È occupato! Mi lasci in pace... non mi sento bene.',
    isGrave: true,
  },
  vuzerFound: {
    en: "That's Vuzer. Poor thing, she won't be out for a while. Nobody will see me at the dryer.",
    it: "È Vuzer. Poveretta, ne avrà per un bel po'. All'asciugatrice non mi vedrà nessuno.",
  },
  brokenMachineLook: {
    en: 'Somebody smashed this machine… and left on green feet. Vandals, these days! Shall I look what can be saved?',
    it: "Qualcuno ha sfondato il distributore... e se n'è andato su due piedi verdi. Che vandali! Vediamo che cosa si salva.",
  },
  brokenMachineSurvey: {
    en: "Glass, coil, coin slot, flap… It would be quicker to note the parts I don't have to order.",
    it: 'Vetro, spirale, gettoniera, sportello... Farei prima a segnare i pezzi da non ordinare.',
  },
  reportToDuv: {
    en: "All noted. Duv should hear it at the desk, and sitting down: it's a long list.",
    it: 'Tutto segnato. Ora lo dico a Duv, al banco. Meno male che è seduta: la lista è lunga.',
  },
  outOfOrder: {
    en: "Out of order, and the reason I came. Its list of parts belongs on Duv's desk.",
    it: 'Fuori servizio: sono venuto per lui. Il posto della lista dei ricambi è il banco di Duv.',
  },
  partsOrdered: {
    en: "Out of order, and the reason I came. Its parts take a week. With this town's traffic, two.",
    it: 'Fuori servizio: sono venuto per lui. I ricambi arrivano tra una settimana. Col traffico di qui, due.',
  },
  doorKeysOnly: {
    en: 'These keys are for doors. The machines only listen to the one that Duv keeps.',
    it: 'Queste sono per le porte. Le macchine danno retta solo alla chiavetta di Duv.',
  },
  coffeeMachine: {
    en: 'Espresso, long espresso, double espresso. No coins: it wants a vending key.',
    it: 'Espresso, espresso lungo, doppio espresso. Niente monete: vuole la chiavetta.',
  },
  coffeeForKey: {
    en: "Espresso, long espresso, double espresso. No coins: it wants Duv's vending key, and that's in my pocket.",
    it: 'Espresso, espresso lungo, doppio espresso. Niente monete: vuole la chiavetta di Duv, e quella è in tasca mia.',
  },
  brewing: {
    en: 'My espresso is on its way. A few seconds… That little motor runs like a dream.',
    it: 'Arriva il mio espresso. Qualche secondo... Quel motorino è una meraviglia.',
  },
  cupTaken: {
    en: 'Got it. The plastic of this cup is oddly soft. It almost seems to hold my hand.',
    it: 'Ecco fatto. La plastica del bicchiere è stranamente morbida. Sembra quasi che mi tenga per mano.',
  },
  teaTaken: {
    en: 'One hot lemon tea for Duv. Now walk slowly, and look as if that were easy.',
    it: "Un tè caldo al limone per Duv. Ora piano piano, con l'aria di chi lo fa tutti i giorni.",
  },
  drinkItHot: {
    en: "First I'll drink the coffee I have, while it's hot. There's an order to things.",
    it: "Prima bevo il caffè che ho, finché è caldo. C'è un ordine nelle cose.",
  },
  espresso: {
    en: 'An espresso, creamy and barely sweetened. Simply delicious. This machine will go far.',
    it: 'Un espresso cremoso, appena zuccherato. Semplicemente delizioso. Questa macchina farà strada.',
  },
  oneCoffeeOnly: {
    en: 'One coffee is enough. After the second I start repairing things that work.',
    it: 'Un caffè basta. Dopo il secondo comincio a riparare le cose che funzionano.',
  },
  teaMachine: {
    en: "Lemon tea, peach tea, green tea. Three teas, one pipe. I've seen the blueprints.",
    it: 'Tè al limone, alla pesca, verde. Tre tè, un tubo solo. Ho visto gli schemi.',
  },
  teaForKey: {
    en: 'Lemon tea, peach tea, green tea. Lemon for Duv, then, and the key in my pocket pays for it.',
    it: 'Tè al limone, alla pesca, verde. Al limone, per Duv. E paga la chiavetta che ho in tasca.',
  },
  ownCoffeeFirst: {
    en: "My own coffee first. Duv's tea would only go cold watching me drink.",
    it: 'Prima il mio caffè. Il tè di Duv si fredderebbe a guardarmi bere.',
  },
  teaBrewing: {
    en: 'Hot lemon tea for Duv. It takes its time, like every good tea.',
    it: 'Tè caldo al limone per Duv. Se la prende comoda, come ogni buon tè.',
  },
  cleanerAche: {
    en: 'Oh, my stomach… And I only had one of those free drinks. Please, leave me alone for a while.',
    it: "Ahi, la pancia... Eppure ho bevuto solo una di quelle bibite gratis. La prego, mi lasci un po' da sola.",
    isGrave: true,
  },
  leaveCleaner: {
    en: "Get well soon, Vuzer. I'll leave on tiptoe.",
    it: 'Si rimetta presto, Vuzer. Esco in punta di piedi.',
    isGrave: true,
  },
  keepKeys: {
    en: "I'll give her the keys later. First I'll explore ZIDAVEZ a little. She needs rest now, not keys.",
    it: "Le chiavi gliele rendo dopo. Prima esploro un po' la ZIDAVEZ. A lei adesso serve riposo, non le chiavi.",
  },
  bucketForVuzer: {
    en: "A bucket, for her stomach? She shakes her head. She'd rather have the restroom.",
    it: 'Un secchio, per la pancia? Scuote la testa. Preferisce il bagno.',
  },
  mintyChairs: {
    en: "The chairs smell of mint and have green stains. Thanks, I'll stand.",
    it: 'Le sedie sanno di menta e hanno macchie verdi. Grazie, resto in piedi.',
  },
  vuzerLeft: {
    en: "Vuzer isn't here anymore, only her green stains. Whoever felt as she did has run to the restroom.",
    it: "Vuzer non c'è più, ci sono solo le sue macchie verdi. Chi stava male come lei è corso in bagno.",
  },
  tvInterference: {
    en: "Nothing but static. And it's still the most normal thing in this strange place.",
    it: 'Solo interferenze. Ed è comunque la cosa più normale di questo strano posto.',
  },
  waterCooler: {
    en: 'The office water cooler. It has heard every secret of ZIDAVEZ, and all it says is "glug".',
    it: "Il boccione dell'ufficio. Ha sentito tutti i segreti della ZIDAVEZ, e sa dire solo «glu».",
  },
  freeWater: {
    en: "The water is free. In this building I'd call that suspicious.",
    it: "L'acqua è gratis. In questo palazzo, la cosa mi insospettisce.",
  },
  arcade: {
    en: "No! They made a sequel to Doctor Pudding's Lighthouse! And nobody told me!",
    it: 'No! È uscito il seguito di «Il faro del dottor Budino»! E nessuno mi ha detto niente!',
  },
  arcadeWantsCoins: {
    en: 'It wants a coin, as in the good old days. A vending key has no sense of adventure.',
    it: "Vuole una moneta, come ai bei tempi. La chiavetta non ha spirito d'avventura.",
  },
  trash: {
    en: 'An overflowing trash can. The only thing in this room that never runs out.',
    it: "Un cestino strapieno. L'unica cosa in questa sala che non finisce mai.",
  },
  shelvesGlimpse: {
    en: 'One bulb, and a tired one. Shelves… and cleaning products, if my nose is right.',
    it: "Una lampadina sola, e pure stanca. Scaffali... e prodotti per le pulizie, se il naso non m'inganna.",
  },
  shelvesContents: {
    en: 'Bleach, ammonia, floor wax, a spider, limescale remover, glass cleaner, another spider…',
    it: 'Candeggina, ammoniaca, cera, un ragno, anticalcare, lavavetri, un altro ragno...',
  },
  cleaningTools: {
    en: 'Brooms, mops, brushes. A whole army, and only Vuzer to command it.',
    it: "Scope, moci, spazzoloni. Un esercito intero, e a comandarlo c'è solo Vuzer.",
  },
  eyesInWall: {
    en: 'Two eyes in the wall. We look at each other, and agree that nobody saw anything.',
    it: "Due occhi nel muro. Ci guardiamo, e siamo d'accordo: nessuno ha visto niente.",
  },
  greenBasin: {
    en: 'A green basin full of wet clothes. The laundry is right next door. So close.',
    it: "Una bacinella verde, piena di panni. La lavanderia è proprio qui accanto. C'erano quasi.",
  },
  cleanScent: {
    en: 'It smells clean here. And something clinks, like a coin… outside, somewhere high up.',
    it: 'Qui si sente profumo di pulito. E un tintinnio, come di moneta... fuori, da qualche parte in alto.',
  },
  cleanScentAndCoin: {
    en: 'It smells clean here. And something clinks, like a coin… Ah, yes. My pocket.',
    it: 'Qui si sente profumo di pulito. E un tintinnio, come di moneta... Ah, già. La mia tasca.',
  },
  yard1: {
    en: 'Months of garbage, a stink with seniority… and a hand sticking out of it. Did that hand just move?',
    it: 'Spazzatura di mesi, una puzza con tanto di anzianità di servizio... e una mano che spunta. Si è mossa?',
  },
  yard2: {
    en: "Gray buildings, far-off echoes, and nobody to take the garbage out. Not even when it beckons. It's beckoning!",
    it: "Palazzi grigi, echi lontani e nessuno che porti via l'immondizia. Nemmeno adesso che mi saluta!",
  },
  yard3: { en: '?!', it: '?!', isGrave: true },
  yard4: {
    en: 'Help… me! I am Zirevu, a doctor at ZIDAVEZ. In there they cross plants with humans! And they make Zodede Zuze, a drink that hides a plan to depopulate the world: the plan of the Great Architect, a being whose origin nobody knows.',
    it: "Aiuto! Sono Zirevu, medico alla ZIDAVEZ. Là dentro incrociano piante e umani! E producono la Zodede Zuze, una bibita che nasconde un piano per sfoltire l'umanità: quello del Grande Architetto, un essere di cui nessuno conosce l'origine.",
  },
  yard5: {
    en: 'For years I tried to bring them down from within. But in an age of scientism, censorship and moral decay nobody believes anything anymore, and they carry on without restraint. I had lost all hope. Until, one day…',
    it: "Per anni ho cercato di abbatterli dall'interno. Ma in un'epoca di scientismo, censura e decadenza morale nessuno crede più a niente, e loro proseguono indisturbati. Avevo perso ogni speranza. Finché, un giorno...",
  },
  yard6: {
    en: '…I copied a whole server of evidence onto an SSD. They found me out. In my panic I hid in a tank of chlorophyll and lost it there. As I fled I fell and pierced a lung. And yet I live…',
    it: "...ho copiato su un SSD un intero server di prove. Mi hanno scoperto. Nel panico mi sono nascosto in una vasca di clorofilla, e l'ho perso lì. Fuggendo sono caduto e mi sono perforato un polmone. Eppure vivo...",
  },
  yard7: {
    en: '…thanks to this garbage. For days I have hidden behind it and lived on snacks and sweet drinks. The vending machine in the refreshment room needed some persuading. Young man, the future of mankind is in your hands: you are the chosen one!',
    it: "...grazie a questa spazzatura. Da giorni mi nascondo qui dietro e vivo di merendine e bibite. Il distributore della sala ristoro ho dovuto convincerlo. Giovane, il futuro dell'umanità è nelle tue mani: tu sei il prescelto!",
  },
  yard8: {
    en: 'I can help you no further. But I have a level-1 access card. It opens the Center for Disease, where the horror begins. And the laundry. Take it!',
    it: "Di più non posso fare. Ma ho una tessera di livello 1. Apre la Gestione delle Malattie, dove comincia l'orrore. E la lavanderia. Prendila!",
  },
  blueCardCall: { en: 'The blue card! Come back!', it: 'La tessera blu! Torna indietro!' },
  callZirevu: { en: 'Dr. Zirevu? …Dr. Zirevu!', it: 'Dottor Zirevu? ...Dottor Zirevu!', isGrave: true },
  zirevuSilent: { en: '...', it: '...' },
  frog: {
    en: 'A frog, in the drain! Finally somebody here who looks pleased to see me.',
    it: 'Una rana, nello scolo! Finalmente qualcuno che sembra contento di vedermi.',
  },
  sewage: {
    en: 'Green sewage running down the wall, and what a stench. What kind of company is this?',
    it: 'Liquame verde che cola lungo il muro, e che puzza. Ma che razza di azienda è?',
  },
  cat: {
    en: 'A stray cat. It looks at me as if I were the one going through the garbage.',
    it: 'Un gatto randagio. Mi guarda come se a frugare nella spazzatura fossi io.',
  },
  earthPile: {
    en: "A heap of fresh earth. I'd rather not know what they planted.",
    it: 'Un cumulo di terra appena smossa. Preferisco non sapere che cosa hanno piantato.',
  },
  barbedWire: {
    en: 'Barbed wire. To keep people out, or something in? It feels like a barracks, not a company.',
    it: "Filo spinato. Per non far entrare, o per non far uscire? Sembra una caserma, non un'azienda.",
  },
  dryingRack: {
    en: 'A big yellow cloth with the ZIDAVEZ logo on the rack. Even a reputation needs a wash now and then.',
    it: 'Sullo stendino, un grande telo giallo col logo ZIDAVEZ. Anche la reputazione, ogni tanto, va lavata.',
  },
  stillDryer: {
    en: "This dryer isn't running, and there's nothing to see in its porthole.",
    it: "Questa asciugatrice è ferma, e nell'oblò non si vede niente.",
  },
  brokenDryer: {
    en: 'Broken, with wet rags at the bottom. Not my field: I only repair things that sell snacks.',
    it: 'È guasta, con degli stracci bagnati sul fondo. Non è il mio ramo: io riparo cose che vendono merendine.',
  },
  coatSeen: {
    en: "There's a doctor's coat going around in there! In that I'd pass for a doctor. Like a real spy.",
    it: 'Là dentro gira un camice da dottore! Con quello passerei per un medico. Come una vera spia.',
  },
  checkOnVuzer: {
    en: "While it dries, I must be sure that nobody sees me. Where is Vuzer? She didn't look well…",
    it: "Mentre asciuga, devo assicurarmi che nessuno mi veda. Dov'è Vuzer? Non aveva una bella cera...",
  },
  coatOn: {
    en: 'It fits. Dr. Brennick: no degree, but excellent sleeves. "Staff only"? That\'s me.',
    it: 'Mi sta a pennello. Dottor Brennick: niente laurea, ma ottime maniche. «Solo personale autorizzato»? Eccolo.',
  },
  dryerEmpty: {
    en: 'The dryer is empty now. It has done enough for one evening.',
    it: "L'asciugatrice ora è vuota. È rimasto solo un profumo di pulito.",
  },
  washingMachines: {
    en: 'All busy. And the coats above still drip. Somebody in this company gets very dirty.',
    it: 'Tutte al lavoro. E i camici lassù gocciolano ancora. In questa azienda qualcuno si sporca parecchio.',
  },
  promptTicket: { en: 'USE TICKET WITH', it: 'USA TICKET CON' },
  promptKeys: { en: 'USE KEY WITH', it: 'USA CHIAVI CON' },
  promptBucket: { en: 'USE BUCKET WITH', it: 'USA SECCHIO CON' },
  promptSoap: { en: 'USE SOAP WITH', it: 'USA SAPONE CON' },
  promptCoffee: { en: 'DRINK COFFEE', it: 'BEVI IL CAFFÈ' },
  promptTea: { en: 'USE TEA WITH', it: "USA IL TE' CON" },
  promptVendingKey: { en: 'USE KEY WITH', it: 'USA CHIAVETTA CON' },
  promptBlueCard: { en: 'USE CARD WITH', it: 'USA TESSERA CON' },
  promptSprig: { en: 'USE THE BUTCHER BROOM TO MASK YOURSELF', it: 'USA IL PUNGITOPO PER MASCHERARTI' },
  nameCamera: { en: 'CAMERA', it: 'TELECAMERA' },
  nameCorridor: { en: 'CORRIDOR', it: 'CORRIDOIO' },
  nameEntrance: { en: 'ENTRANCE', it: 'INGRESSO' },
  nameFrontDoor: { en: 'FRONT DOOR', it: 'USCITA' },
  nameHazardSign: { en: 'HAZARD SIGN', it: 'CARTELLO' },
  nameBarbedWire: { en: 'BARBED WIRE', it: 'FILO SPINATO' },
  namePottedPlant: { en: 'PLANT IN A VASE', it: 'PIANTA NEL VASO' },
  nameNotice: { en: 'NOTICE', it: 'NOTA' },
  nameClock: { en: 'WATCH', it: 'OROLOGIO' },
  nameExtinguisher: { en: 'FIRE EXTINGUISHER', it: 'ESTINTORE' },
  nameAquarium: { en: 'AQUARIUM', it: 'ACQUARIO' },
  nameSinkPlant: { en: 'PLANT IN THE SINK', it: 'PIANTA NEL LAVANDINO' },
  nameSink: { en: 'SINK', it: 'LAVANDINO' },
  nameTea: { en: 'HOT TEA', it: 'TÈ CALDO' },
  nameCoffee: { en: 'COFFEE', it: "CAFFE'" },
  nameVendingMachine: { en: 'VENDING MACHINE', it: 'DISTRIBUTORE' },
  nameTrash: { en: 'TRASH', it: 'SPAZZATURA' },
  nameWaterCooler: { en: 'WATER DISPENSER', it: 'EROGATORE' },
  nameDryer: { en: 'DRYER', it: 'ASCIUGATRICE' },
  nameDoctor: { en: 'DOCTOR', it: 'DOTTORE' },
  nameBlueCard: { en: 'BLUE CARD', it: 'TESSERA BLU' },
  nameClothesline: { en: 'CLOTHESLINE', it: 'STENDINO' },
  nameEarthPile: { en: 'EARTH PILE', it: 'CUMULO DI TERRA' },
  nameWashingMachines: { en: 'WASHING MACHINES', it: 'LAVATRICI' },
  nameCat: { en: 'CAT', it: 'GATTO' },
  nameCleaningTools: { en: 'CLEANING TOOLS', it: 'ATTREZZI' },
  nameGreenBasin: { en: 'GREEN BASIN', it: 'BACINELLA VERDE' },
  nameHole: { en: 'HOLE IN THE WALL', it: 'BUCO NEL MURO' },
  nameShelves: { en: 'SHELVES', it: 'SCAFFALI' },
  nameArcade: { en: 'ARCADE CABINET', it: 'CABINATO ARCADE' },
  nameSoapDispensers: { en: 'SOAP DISPENSERS', it: 'DISPENSER DI SAPONE' },
  nameHandDryer: { en: 'HAND-DRYER', it: 'ASCIUGAMANI' },
  nameUrinals: { en: 'URINALS', it: 'ORINATOI' },
  nameCleaner: { en: 'JANITOR', it: 'ADDETTA PULIZIE' },
  nameBucket: { en: 'RED BUCKET', it: 'SECCHIO' },
  nameMop: { en: 'MOP', it: 'MOCIO' },
  nameFloorDrain: { en: 'FLOOR DRAIN', it: 'GRIGLIA DI SCOLO' },
  nameGrid: { en: 'GRID', it: 'GRIGLIA' },
  nameVendingKey: { en: 'VENDING MACHINE KEY', it: 'CHIAVETTA DISTRIBUTORI' },
  nameTicketMachine: { en: 'TICKET MACHINE', it: 'PRENOTA TICKET' },
  nameTicket: { en: 'TICKET', it: 'TICKET' },
  nameReceptionist: { en: 'RECEPTIONIST', it: 'IMPIEGATA' },
  nameChairs: { en: 'CHAIRS', it: 'SEDIE' },
  nameCleanerOnChairs: { en: 'JANITOR', it: 'ADDETTA ALLE PULIZIE' },
  nameDrainAndLeak: { en: 'FLOOR DRAIN / LEAK', it: 'GRIGLIA / PERDITA' },
  nameBunchOfKeys: { en: 'BUNCH OF KEYS', it: 'MAZZO DI CHIAVI' },
  nameLeak: { en: 'LEAK', it: 'PERDITA' },
  nameScreen: { en: 'SCREEN', it: 'SCHERMO' },
  nameSign: { en: 'SIGN', it: 'INSEGNA' },
  nameWindow: { en: 'WINDOW', it: 'FINESTRA' },
  nameMensRoom: { en: "MEN'S ROOM", it: 'BAGNO UOMINI' },
  nameLadiesRoom: { en: "LADIES' ROOM", it: 'BAGNO DONNE' },
  nameRefreshmentRoom: { en: 'REFRESHMENT ROOM', it: 'SALA RISTORO' },
  nameStoreroom: { en: 'STOREROOM', it: 'RIPOSTIGLIO' },
  nameLaundry: { en: 'LAUNDRY', it: 'LAVANDERIA' },
  nameYard: { en: 'BACK YARD', it: 'RETRO' },
  nameCubicle: { en: 'STALL', it: 'CABINA' },
  nameToilet: { en: 'TOILET', it: 'WATER' },
  nameCoatRack: { en: 'COAT RACK', it: 'ATTACCAPANNI' },
  nameSewage: { en: 'SEWAGE', it: 'LIQUAME' },
} satisfies Record<string, Line>;
