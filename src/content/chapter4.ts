/*
 * Holds the text of one game chapter as plain data: each entry pairs an English string with its
 * Italian counterpart under a key that names the moment, object or prompt it belongs to. No code
 * runs here beyond building the object, so when a line appears, and who speaks it, is decided by
 * whoever reads the key. Spoken lines come first, and numbered keys such as starving1 to starving4
 * read as successive steps of one exchange. Short capitalised labels follow, split into prompt
 * keys for using an item and name keys for the things on screen. The imported type is needed only
 * at compile time, to check the entries.
 */
import type { Line } from './line.ts';

/**
 * Using satisfies checks each entry against Line yet keeps the exact keys, so a misspelt
 * CHAPTER4.leaf9 fails to compile; annotating the constant as Record<string, Line> would lose
 * that. Entries without isGrave pass, so absence is legal, and the flag can't be derived from the
 * text: starving4 and growl are both '...', but only starving4 sets it. Identify things by key,
 * not by label: nameBanana and nameBananaTree both read BANANA in English but BANANA and BANANO in
 * Italian. Prompts end in WITH or CON, leaving room for a target: promptPrisonKey plus
 * nameCellDoor reads USE KEY WITH JAIL DOOR.
 */
export const CHAPTER4 = {
  leaf1: {
    en: "Days without bread. I'd take it stale. I'd take the wrapper. And this leaf leads to a bunch of bananas.",
    it: 'Giorni senza pane. Lo mangerei duro. Mangerei la carta. E questa foglia porta dritto a un casco di banane.',
  },
  leaf2: {
    en: 'They questioned me for hours, and I said nothing. This cell is what my silence cost me.',
    it: 'Mi hanno interrogato per ore e non ho detto niente. Questa cella è il prezzo del mio silenzio.',
  },
  leaf3: {
    en: 'Once I shook a banana loose. It had hardly landed when a mouse ate it. And left no tip.',
    it: "Una banana l'avevo fatta cadere. Appena a terra, un topo se l'è mangiata. Senza lasciare la mancia.",
  },
  leaf4: {
    en: 'But the leaf reaches right through the bars. If I pull it, the whole tree will have to listen.',
    it: 'Però la foglia arriva fin dentro le sbarre. Se la tiro, tutta la pianta dovrà darmi retta.',
  },
  bunchSways: {
    en: 'Pulling hard on the banana leaf, I cause the bunch of bananas to sway.',
    it: 'Tirando forte una foglia di banano ho smosso la pianta e il casco di banane ora ondeggia.',
  },
  wrongMoment: {
    en: "Wrong moment. I won't give up: I'll pull when the bunch swings toward me. This leaf is my only hope.",
    it: 'Troppo presto. Ma non mi arrendo: tirerò quando il casco viene verso di me. È la mia sola speranza.',
  },
  bananaFalls: {
    en: 'With another pull of the leaf at the right moment, I cause a banana to fall.',
    it: 'Con un ulteriore tiro verso di me della foglia, al momento giusto, ho fatto staccare dal casco una banana.',
  },
  mouseBait: {
    en: "I once read that bananas are what mice like best. Let's see whether the mouse has read it, too.",
    it: "Ho letto che la banana è il frutto preferito dei topi. Vediamo se l'ha letto anche il topo.",
  },
  keyTooFar: {
    en: "There's the key! But from here I only get leaves in my face. If I stood a little closer…",
    it: "Ecco la chiave! Ma da qui ho solo foglie in faccia. Se fossi un po' più vicino...",
  },
  keyTaken: {
    en: "Got it, got it! In the rush to kill the mouse, the skeleton didn't notice anything. I have the key!",
    it: "Presa, l'ho presa! Nella foga di uccidere il topo lo scheletro non si è accorto di niente. Ho la chiave!",
  },
  leafAfterKey: {
    en: "For days I've watched that tree through bars. With the key I may soon shake its leaf in person.",
    it: 'Da giorni guardo quella pianta tra le sbarre. Con la chiave, forse, presto le stringo la foglia.',
  },
  cellLocked: {
    en: 'The door is locked and I am watched over by that skeleton. Getting out of here seems impossible.',
    it: 'La porta è chiusa a chiave e sono sorvegliato a vista da quello scheletro. Uscire di qui sembra impossibile.',
  },
  guardHasKey: {
    en: "Locked. And the key hangs on the guard's belt, the only part of him that isn't bone.",
    it: "Chiusa. E la chiave è appesa alla cintura della guardia: l'unica cosa che non è d'osso.",
  },
  useTheKey: {
    en: "I have the key, so I only need to use it. He's armed, but he always looks straight ahead.",
    it: "La chiave ce l'ho, basta usarla. Lui è armato, ma guarda sempre dritto davanti a sé.",
  },
  doorOpen: {
    en: "The door is open! I'm almost free. Between me and freedom lies only a leg trap.",
    it: "La porta è aperta! Sono quasi libero. Tra me e la libertà c'è solo una tagliola.",
  },
  trapAhead: {
    en: "If I simply walk out, that trap will keep my legs. We've always gone everywhere together.",
    it: 'Se esco camminando, la tagliola si tiene le mie gambe. E noi siamo sempre andati dappertutto insieme.',
  },
  trapJump: {
    en: 'Nobody walks past that trap. But nobody ever said anything about jumping.',
    it: 'Camminando, di lì non si passa. Ma di saltare non ha mai parlato nessuno.',
  },
  escaped: { en: "I've got it, I've got it! I am free!", it: "E' andata, è andata! Sono libero!" },
  owl1: {
    en: "I stroke its soft feathers, as I have for days. It does the owl good. For me there's no pardon.",
    it: "Gli accarezzo le piume morbide, come faccio da giorni. A lui fa bene. Per me non c'è perdono.",
    isGrave: true,
  },
  owl2: {
    en: 'It attacked me, and I had a crowbar. It seemed fair then. Now its pain weighs on me, too.',
    it: 'Lui mi ha attaccato, io avevo una spranga. Allora mi sembrava giusto. Ora il suo dolore è anche mio.',
    isGrave: true,
  },
  owl3: {
    en: "Look what I've done to it. I'm not crying. It's the damp. It's extremely damp in here.",
    it: "Guarda che cosa gli ho fatto. Non sto piangendo. È l'umidità. C'è un'umidità tremenda, qui.",
    isGrave: true,
  },
  guardFirst: {
    en: 'Not with that guard at my back. First he goes to pieces, then I go sightseeing.',
    it: 'Non con quella guardia alle spalle. Prima va in pezzi lui, poi vado in giro io.',
  },
  guardLeaps: {
    en: 'He leaps wherever I stand, and never looks down. What if I stood right beside the leg trap?',
    it: 'Salta sempre dove sono io, e non guarda mai in basso. E se mi mettessi proprio accanto alla tagliola?',
  },
  guardDead: {
    en: 'Snap! Rest in pieces, you weed-ridden carcass!',
    it: 'Clac! Riposa in pezzi, carcassa infestata dalle erbacce!',
  },
  watched: {
    en: "They're watching me all the time. Reinforcements may be on their way. Better not think about it.",
    it: 'Mi osservano di continuo. Forse stanno già arrivando i rinforzi. Meglio non pensarci.',
  },
  cameraStill: {
    en: 'This one has stopped turning since I cut the wire. The other one is watching for two.',
    it: "Da quando ho tagliato il filo, questa non gira più. L'altra guarda per due.",
  },
  warningSign: {
    en: '"Danger! Do not feed the prisoner." So that\'s it. And I thought they had forgotten me.',
    it: '«Pericolo! Non dare cibo al prigioniero.» Ecco perché. E io che pensavo a una dimenticanza.',
  },
  bananaTree: {
    en: "There it is, and I can touch it. Thanks to its precious fruit I'm free. More or less.",
    it: 'Eccolo, finalmente posso toccarlo. Grazie al suo prezioso frutto sono libero. Più o meno.',
  },
  noFruit: {
    en: "No, barn owls don't eat fruit. They're very strict about it. What lives under the tree is another matter.",
    it: 'No, i barbagianni non mangiano frutta. Su questo sono irremovibili. Quello che vive sotto la pianta, invece...',
  },
  digHint: {
    en: "With the pickaxe I could get at the earth under this floor. Where there's earth, there are worms.",
    it: "Col piccone arriverei alla terra sotto il pavimento. E dove c'è terra ci sono i lombrichi.",
  },
  shovelTooWide: {
    en: 'The tree has cracked the floor, but not wide enough for a shovel. It takes something pointed.',
    it: 'La pianta ha crepato il pavimento, ma non abbastanza per la pala. Serve qualcosa di appuntito.',
  },
  wormsTaken: {
    en: "Earthworms! Plenty, fresh and nourishing. A little disgusting, but I'm not the one who eats them.",
    it: "Lombrichi! Tanti, freschi e nutrienti. Un po' schifosi, ma non devo mangiarli io.",
  },
  bones1: {
    en: "A huge pile of skeletons. If I don't get out of here soon, they'll have to move up for me.",
    it: "Un'enorme pila di scheletri. Se non fossi evaso, presto avrebbero dovuto stringersi e farmi posto.",
  },
  bones2: {
    en: "A week ago this would have scared me to death. Now it's simply part of the furniture.",
    it: "Una settimana fa sarei morto di paura. Adesso fa semplicemente parte dell'arredamento.",
  },
  bones3: {
    en: "The chlorophyll hasn't got into these yet. All the same, I'd rather not turn my back on them.",
    it: 'Questi la clorofilla non li ha ancora presi. Comunque, preferisco non voltargli le spalle.',
  },
  ownDoorShut: {
    en: "It has shut by itself. To search my cell I need the key again. I'm escaping in reverse.",
    it: 'Si è richiusa da sola. Per frugare nella cella mi serve di nuovo la chiave. Evado al contrario.',
  },
  zuroDoorShut: {
    en: "Shut. But that's no longer a problem: the key is right here in my pocket.",
    it: "Chiusa. Ma non è più un problema: la chiave ce l'ho qui in tasca.",
  },
  doorTurned: {
    en: "One turn, and it's open. The key goes straight back into my pocket. I know myself.",
    it: 'Un giro, ed è aperta. La chiave torna subito in tasca. Mi conosco.',
  },
  firstFreeZuro: {
    en: 'The door is open. First I free Zuro, then we work out how to escape. In that order.',
    it: "La porta è aperta. Prima libero Zuro, poi studiamo la fuga. In quest'ordine.",
  },
  inAgain: {
    en: "One turn of the key, and in I go. I'm getting good at this. It's worrying.",
    it: 'Un giro di chiave ed eccomi dentro. Sto diventando bravo. È preoccupante.',
  },
  zuroPlea: {
    en: "Tolvan! You're leaving without trying to free me?  I'm hungry and thirsty, and you have the key. Help me, please free me!",
    it: 'Tolvan, Tolvan! Te ne vai senza nemmeno liberarmi di prigione!? Ho fame e sete e tu hai la chiave, Aiutami, aiutami, perfavore liberami!',
    isGrave: true,
  },
  zuroCalls: { en: 'Tolvan, Tolvan!', it: 'Tolvan, Tolvan!' },
  despair1: {
    en: "Hold on, Zuro! The guard is in pieces and I have his key. I'm coming to get you out.",
    it: 'Resisti, Zuro! La guardia è in pezzi e io ho la sua chiave. Vengo a tirarti fuori.',
  },
  despair2: {
    en: "W-we'll never get out of here alive. N-nobody ever has. I've c-counted them.",
    it: "N-non usciremo mai vivi di qui. N-non c'è mai riuscito nessuno. Li ho c-contati.",
    isGrave: true,
  },
  plan1: {
    en: "Here's the plan. I'll look for a way out along the corridor. You stay around here and search everything for something useful: a tool, a weapon, a sandwich.",
    it: "Ecco il piano. Io cerco una via d'uscita lungo il corridoio. Tu resti da queste parti e cerchi dappertutto qualcosa di utile: un attrezzo, un'arma, un panino.",
  },
  plan2: {
    en: "A-all right. I'll st-start with the pile of skeletons. They l-look as if they had time to p-put things away.",
    it: "V-va bene. C-comincio dalla pila di scheletri. Hanno l'aria di chi ha avuto tempo di m-mettere via le cose.",
  },
  nothing1: { en: 'Zuro! Have you found anything?', it: 'Zuro! Hai trovato qualcosa?' },
  nothing2: {
    en: "N-nothing yet. Only b-bones. I'll k-keep looking as soon as they s-stop looking at me.",
    it: 'A-ancora niente. Solo ossa. C-continuo appena s-smettono di guardarmi.',
  },
  searchOwnCell: {
    en: "N-nothing yet. I'll k-keep looking here. Have you s-searched your own cell?",
    it: "A-ancora niente. C-continuo a cercare qui. E la t-tua cella, l'hai frugata?",
  },
  shovel1: {
    en: 'The gun is off, Zuro! And you? Anything useful?',
    it: 'Il cannone è spento, Zuro! E tu? Trovato qualcosa di utile?',
  },
  shovel2: {
    en: 'A sh-shovel! It was under the skeletons. G-good for digging. And f-for hitting.',
    it: 'Una p-pala! Era sotto gli scheletri. V-va bene per scavare. E anche per p-picchiare.',
  },
  shovel3: {
    en: "A shovel! Well done! …But I don't see one. Where is it?",
    it: "Una pala! Bravo! ...Però non la vedo. Dov'è?",
  },
  shovel4: {
    en: 'Ag-gainst the wall, under the c-camera, next to the skeletons. I p-put it where everyone can see it, so that nobody looks.',
    it: "C-contro il muro, sotto la t-telecamera, accanto agli scheletri. L'ho messa dove la vedono tutti, così non la g-guarda nessuno.",
  },
  card1: {
    en: 'T-Tolvan, I found something else! It was under a skull. I s-said sorry and took it.',
    it: "T-Tolvan, ho trovato un'altra cosa! Era sotto un teschio. Ho chiesto s-scusa e l'ho presa.",
  },
  card2: {
    en: 'An access card! Thank you, Zuro. Wait for my orders here. There are two skeletons out there holding their breath. If they get up, it was nice to know you.',
    it: 'Una tessera! Grazie, Zuro. Aspetta qui i miei ordini. Là fuori ci sono due scheletri che trattengono il respiro. Se si alzano, è stato bello conoscerti.',
  },
  card3: { en: 'See you soon, Zuro. Wait here.', it: 'A presto, Zuro. Aspettami qui.' },
  card4: {
    en: "I w-won't move. I'm g-good at that. Good luck, Tolvan.",
    it: 'N-non mi muovo. In q-questo sono bravo. Buona fortuna, Tolvan.',
  },
  starving1: {
    en: "Zuro! I heard you calling and nearly died of fright. What's happened?",
    it: 'Zuro! Ti ho sentito chiamare e sono quasi morto di paura. Che cosa è successo?',
    isGrave: true,
  },
  starving2: {
    en: "I kn-know how fond you are of the b-barn owl. I'm so s-sorry. I th-think it's dying.",
    it: 'S-so quanto sei affezionato al b-barbagianni. Mi dispiace t-tanto. Credo che stia m-morendo.',
    isGrave: true,
  },
  starving3: {
    en: "No. Not now. It must be starving, that's all. It needs something nourishing, and I'm going to find it.",
    it: 'No. Non adesso. Avrà solo una gran fame. Gli serve qualcosa di nutriente, e io lo trovo.',
    isGrave: true,
  },
  starving4: { en: '...', it: '...', isGrave: true },
  withYou1: {
    en: 'Fr-Freedom has fallen asleep on my arm. M-my arm, too.',
    it: 'Fr-Freedom si è addormentato sul mio braccio. Anche il b-braccio.',
  },
  withYou2: {
    en: "I'm r-right behind you, Tolvan. If anything comes, I'm f-far behind you.",
    it: 'S-sono proprio dietro di te, Tolvan. Se arriva qualcosa, sono m-molto dietro di te.',
  },
  mattress1: {
    en: "I've slept on this for days, and on some lump in it. Now that I see it up close, I feel sick.",
    it: 'Ci ho dormito sopra per giorni, con qualcosa sotto la schiena. Adesso che lo guardo bene, ho la nausea.',
  },
  mattress2: {
    en: "Wait, there's something under the mattress… Is that a hand?",
    it: "Un momento, c'è qualcosa sotto il materasso... È una mano?",
  },
  mattress3: {
    en: "No, it's a glove. It may be good for nothing. I'll take it all the same.",
    it: 'No, è un guanto. Magari non serve a niente. Lo prendo lo stesso.',
  },
  gloveDamp: {
    en: 'Damp, and it smells of mold. At this point, so do I.',
    it: "È umido e sa di muffa. A questo punto, anch'io.",
  },
  mattressEmpty: {
    en: "My old damp mattress. There's nothing else under it. There's hardly anything in it.",
    it: "Il mio vecchio materasso umido. Sotto non c'è altro. E dentro, quasi niente.",
  },
  hole1: {
    en: 'Water seeps out of a hole in the wall, like a spring. A spring with a past, and with something stuck in it.',
    it: 'Da un buco nel muro filtra acqua, come da una sorgente. Una sorgente con un passato, e con qualcosa dentro.',
  },
  hole2: {
    en: "It may be dirty, or worse. But it kept me alive, so I won't say a word against it.",
    it: 'Sarà sporca, o peggio. Ma mi ha tenuto in vita, quindi non ne parlo male.',
  },
  hole3: {
    en: 'The damp made wild herbs grow here. They were my breakfast, my lunch and my dinner.',
    it: "Con l'umidità qui sono cresciute erbe selvatiche. Colazione, pranzo e cena.",
  },
  hole4: {
    en: "Bitter, with a hint of lawn. I didn't ask for the recipe. And what's stuck in there is no herb.",
    it: 'Amare, con una nota di prato. Al cuoco niente complimenti. E quello che è incastrato là dentro non è erba.',
  },
  hole5: {
    en: 'Somebody dug this years ago to escape. He got a few inches closer to freedom.',
    it: "Qualcuno l'ha scavato anni fa per fuggire. È arrivato a qualche centimetro dalla partenza.",
  },
  hole6: {
    en: "I'll reach in. Please, anything but a dead mouse…",
    it: 'Ci infilo la mano. Tutto, ma non un topo morto...',
  },
  holeGlove: {
    en: 'A glove! Well, I could hardly hope for fresh fish.',
    it: "Un guanto! Be', non potevo certo sperare nel pesce fresco.",
  },
  holeEmpty: {
    en: "Now there's only water in the hole. Ice cold, in case anyone asks.",
    it: "Adesso nel buco c'è solo acqua. Gelata, se a qualcuno interessa.",
  },
  candle: {
    en: 'A stub of a candle, and nothing to light it with. For days it has been purely decorative.',
    it: 'Un mozzicone di candela, e niente per accenderlo. Da giorni è puramente decorativo.',
  },
  otherGlove: {
    en: 'It would be good to look for the other glove too, it has to be around here. At least I hope...',
    it: "Sarebbe bene cercare anche l'altro guanto, deve essere da queste parti. Almeno spero...",
  },
  owlInBed: {
    en: "How did you get onto the bed? Hold on, my friend. I'll find you something to eat as fast as I can. Wait for me.",
    it: 'E tu come sei salito sul letto? Resisti, amico mio. Ti trovo qualcosa da mangiare, più in fretta che posso. Aspettami.',
    isGrave: true,
  },
  wormsOffer: {
    en: 'I found these worms under the banana tree. They look good. Well, they look nourishing.',
    it: "Ho trovato questi vermi sotto il banano. Sembrano buoni. Be', nutrienti. Li vuoi?",
  },
  owlRecovers: {
    en: "Yes, you look like you're in great shape.  You're recovering!",
    it: 'Sì, sì, mi sembri in gran forma, ti stai riprendendo!',
  },
  owlNamed: {
    en: "I'll call you Freedom. Because soon we'll be out of here, and free for good. That's a promise.",
    it: 'Ti chiamerò Freedom, libertà. Perché presto usciremo di qui, e saremo liberi per sempre. È una promessa.',
  },
  keyToLeave: {
    en: "To open the prison door, I'd have to use the key in my trouser pocket.",
    it: 'Per aprire la porta della prigione, dovrei utilizzare la chiave che è qui nella tasca dei pantaloni.',
  },
  keyToLeaveZuro: {
    en: 'The door closes automatically.  You need the key in your trouser pocket.',
    it: 'La porta si richiude in automatico, serve di nuovo la chiave, è qui nella tasca dei pantaloni.',
  },
  zuroMattress: {
    en: "Zuro's mattress, as filthy as mine. In its prisons ZIDAVEZ treats everybody alike.",
    it: 'Il materasso di Zuro, lurido come il mio. Nelle sue prigioni la ZIDAVEZ tratta tutti allo stesso modo.',
  },
  thorns: {
    en: "Ouch! Thorns! And I can't see a thing back here.",
    it: 'Ahi! Spine! E qua dietro non si vede niente.',
  },
  glovesDark: {
    en: "With the gloves on I won't get pricked. But it's too dark. I need some light.",
    it: 'Coi guanti non mi pungo. Ma è troppo buio: mi serve una luce.',
  },
  lightReveals: {
    en: 'The light reveals ... the bones of an ex-con, enveloped in the brambles.  Wow.',
    it: 'Ed ecco la luce che svela... che il rovo avvolge un ex detenuto, di cui ora rimangono solo le ossa. Wow.',
  },
  nowISee: {
    en: 'Now I can see! A former prisoner, wrapped in wild brambles full of sharp thorns.',
    it: 'Ora ci vedo! Un ex detenuto, avvolto in un rovo selvatico pieno di spine appuntite.',
  },
  redGlimmer: {
    en: 'Something red glimmers among the leaves. It looks like a tool.',
    it: 'Tra le foglie luccica qualcosa di rosso. Sembra un attrezzo da lavoro.',
  },
  needGloves: {
    en: "I need gloves. In my own cell, under the mattress, there's a lump that feels as if it had fingers.",
    it: "Mi servono dei guanti. Nella mia cella, sotto il materasso, c'è un bozzo che sembra avere le dita.",
  },
  wallDrawings: {
    en: 'His wife, his child, their house. And sixty bolts. He counts them when he misses the other three.',
    it: 'Sua moglie, suo figlio, la loro casa. E sessanta bulloni. Li conta quando gli mancano gli altri tre.',
    isGrave: true,
  },
  rummage: {
    en: 'I could rummage in there for something useful. Gloves first, though.',
    it: 'Potrei frugare lì dentro in cerca di qualcosa di utile. Prima, però, i guanti.',
  },
  shearsFound: {
    en: "There's a pair of pruning shears entangled in the brambles.  They seem to be in good condition and might come in handy, so I take them.",
    it: "Impigliata nei rovi c'è una cesoia per potare, sembra in buone condizioni, la prendo, potrebbe tornarmi utile.",
  },
  shearsGone: {
    en: "I took all that was useful: the shears. What's left is leaves, thorns and him.",
    it: "Di utile c'erano le cesoie, e le ho prese. Restano foglie, spine e lui.",
  },
  gardening: {
    en: "Gardening is a fine hobby. But there's nothing else here, and this isn't the moment.",
    it: "Il giardinaggio è un bell'hobby. Ma qui non c'è altro, e non è il momento.",
  },
  bramblesEmpty: {
    en: "There's nothing useful left in these brambles.",
    it: 'Tra questi rovi non è rimasto niente di utile.',
  },
  laserCannon: {
    en: 'Curse! A laser cannon is chasing me, help!',
    it: 'Maledizione! Un cannone laser mi sta inseguendo, aiuto!',
  },
  entranceSign: {
    en: '"ZIDAVEZ Security Area. Entrance." They brought me in this way. It feels like years ago.',
    it: '«Area di sicurezza ZIDAVEZ. Ingresso.» Mi hanno portato dentro da qui. Sembrano passati anni.',
  },
  kitOpened: {
    en: "An emergency kit! What a stroke of luck. I'll open it and take everything there is.",
    it: "Un kit di emergenza! Che colpo di fortuna. Lo apro e prendo tutto quello che c'è.",
  },
  kitEmpty: {
    en: "It would be a stroke of luck if it weren't empty. But there's something under the table…",
    it: "Sarebbe un colpo di fortuna, se non fosse vuoto. Ma c'è qualcosa sotto il tavolo...",
  },
  lampTaken: {
    en: "It looks like a disposable lamp. I'll take it. I've been in the dark long enough.",
    it: 'Sembra una lampada usa e getta. La prendo: al buio ci sono stato abbastanza.',
  },
  kitNothing: {
    en: "There's nothing more of use here. Not even a bandage.",
    it: "Qui non c'è più niente di utile. Nemmeno un cerotto.",
  },
  bannerWire: {
    en: "Behind the banner a red wire runs up to the gun's rail. I'd need something that cuts.",
    it: 'Dietro lo stendardo un filo rosso sale fino al binario del cannone. Servirebbe qualcosa che tagli.',
  },
  bannerDusted: {
    en: 'I could beat the dust out of it. But there are years of it, and I only have one nose.',
    it: 'Potrei batterne via la polvere. Ma sono anni di polvere, e ho un naso solo.',
  },
  tryTheShears: {
    en: "I'll try to cut the red wire with the shears and see what happens.  I was lucky upstairs!",
    it: 'Provo a tranciare il filo rosso con le cesoie e vediamo cosa succede! Al piano superiore sono stato fortunato!',
  },
  tellZuro: {
    en: 'Quiet up there at last. Zuro should hear of this. He knows every door down here.',
    it: 'Finalmente silenzio, lassù. Zuro deve saperlo. Conosce ogni porta, qui sotto.',
  },
  wireCut: {
    en: 'Wire cut, shears ruined. But the gun on the ceiling is off: I can stand still again.',
    it: 'Filo tagliato, cesoie rovinate. Ma il cannone sul soffitto è spento: posso di nuovo stare fermo.',
  },
  password: {
    en: "It wants a password I don't know. And guessing has never been my strong point.",
    it: 'Vuole una password che non conosco. E tirare a indovinare non è mai stato il mio forte.',
  },
  noPowerCut: {
    en: "I could cut its power. It still wouldn't tell me anything.",
    it: 'Potrei tagliargli la corrente. Ma non mi direbbe niente lo stesso.',
  },
  liftBroken: {
    en: 'Out of order. Besides, I no longer have the card for it.',
    it: "Fuori servizio. E poi la tessera non ce l'ho più.",
  },
  liftCard: {
    en: "The card would work, I suppose. The elevator wouldn't: closed for maintenance.",
    it: "La tessera funzionerebbe, immagino. L'ascensore no: è in manutenzione.",
  },
  pot1: {
    en: "A pot with a seedling. Looking at it makes me feel lonely, and I couldn't say why.",
    it: 'Un vaso con un germoglio. A guardarlo mi sento solo, e non saprei dire perché.',
  },
  pot2: {
    en: "A red banner hangs above the pot. It's been there for years: I can smell the dust.",
    it: 'Sopra il vaso pende uno stendardo rosso. È lì da anni: si sente odore di polvere.',
  },
  chair1: {
    en: 'An office chair! As a child I could spin on one of these for hours. Just once…',
    it: 'Una sedia da ufficio! Da bambino ci giravo per ore. Un giro solo...',
  },
  chair2: {
    en: "Playtime is over. Mankind is waiting, and I'm dizzy.",
    it: "Basta giocare. L'umanità aspetta, e a me gira la testa.",
  },
  pickaxeHeld: {
    en: 'A pickaxe! And a skeleton holding on to it, very firmly for somebody so dead.',
    it: 'Un piccone! E uno scheletro che lo stringe, con molta forza per uno così morto.',
  },
  minersLamp: {
    en: "His lamp is still burning. But it's bolted to his helmet, and his helmet to him.",
    it: "La sua lampada è ancora accesa. Ma è avvitata all'elmetto, e l'elmetto a lui.",
  },
  pickaxeTaken: {
    en: 'A pickaxe! Good for digging. And good for skeletons, if they insist.',
    it: 'Un piccone! Buono per scavare. E buono per gli scheletri, se insistono.',
  },
  cardNeeded: {
    en: "Shut. It takes an access card, and I don't have one.",
    it: "È chiusa. Serve una tessera, e io non ce l'ho.",
  },
  cardInPocket: {
    en: "Shut. The card in my pocket should open it. That's what cards are for.",
    it: 'È chiusa. La tessera che ho in tasca dovrebbe aprirla. Le tessere servono a questo.',
  },
  cardScreams: {
    en: "The reader is red and refuses my card. And somebody is screaming in there. I'm suddenly in no hurry.",
    it: 'Il lettore è rosso e rifiuta la tessera. E là dentro qualcuno urla. Di colpo non ho più fretta.',
  },
  growl: { en: '...', it: '...' },
  atTheBack: {
    en: 'Watch out! A skeleton with a ball and chain, at the back of the room! First him, then the computers.',
    it: 'Attenzione! Uno scheletro con palla e catena, in fondo alla stanza! Prima lui, poi i computer.',
  },
  notLeaving: {
    en: "I am weak and exhausted, and my back is killing me, but I'm not leaving until I've gotten rid of you!",
    it: 'Sono stanco, debilitato e ho mal di schiena, ma sappi che non uscirò di qui prima di averti eliminato!',
  },
  lasherParries: {
    en: 'His arms are everywhere. But when he lashes out at nothing, he stumbles.',
    it: 'Ha braccia dappertutto. Ma quando colpisce a vuoto, inciampa.',
  },
  leaperFlies: {
    en: "Nothing stops him in the air. I'll run through below, and strike once he has landed.",
    it: 'In volo non lo ferma niente. Gli passo sotto di corsa, e colpisco appena è atterrato.',
  },
  chainWhirls: {
    en: "That chain keeps everything away. I'll wait until he doubles over, out of breath.",
    it: 'Con quella catena non ci si avvicina. Aspetto che si pieghi in due, senza fiato.',
  },
  fan: {
    en: 'Icy air. This thing cools the servers of ZIDAVEZ. And my enthusiasm.',
    it: 'Aria gelida. Questo coso raffredda i server della ZIDAVEZ. E il mio entusiasmo.',
  },
  server1: {
    en: 'A server full of company secrets. It hums, like somebody who knows something.',
    it: 'Un server pieno di segreti aziendali. Ronza come uno che la sa lunga.',
  },
  server2: {
    en: "The second server: more secrets, and an odd hum. In a vending machine I'd change the belt.",
    it: 'Il secondo server: altri segreti, e un ronzio strano. In un distributore cambierei la cinghia.',
  },
  shieldUp: {
    en: 'It all bounces off that shield. But when his charge misses me, he has to put it down.',
    it: 'Su quello scudo rimbalza tutto. Ma se mi carica e mi manca, deve abbassarlo.',
  },
  tooLow: {
    en: "From down here I only hit his shins. When his eyes turn red, I'll jump and strike!",
    it: 'Da quaggiù gli colpisco solo gli stinchi. Quando gli occhi gli diventano rossi, salto e colpisco!',
  },
  knight: {
    en: "A knight's armor, as cold as this whole place. I hope there's nobody left in it.",
    it: "L'armatura di un cavaliere, fredda come tutto il posto. Spero che dentro non ci sia più nessuno.",
  },
  reinforcements: {
    en: "Behind the gate stand rows of skeletons, asleep on their feet. I'll breathe more quietly.",
    it: 'Dietro il cancello, file di scheletri che dormono in piedi. Respiro più piano.',
  },
  kingAsleep: {
    en: 'A king sits up there in the dark. Very thin, very still. And that sword was surely his.',
    it: "Là, al buio, siede un re. Magrissimo, immobile. E quella spada è senz'altro sua.",
  },
  throneEmpty: {
    en: "The throne is empty, the king is beaten. Freedom can't be far now.",
    it: 'Il trono è vuoto, il re è sconfitto. La libertà non può essere lontana.',
  },
  undergroundShut: {
    en: "A heavy door without a handle. It opens when the king allows it. Or when there's no king.",
    it: "Una porta pesante, senza maniglia. Si apre quando vuole il re. O quando il re non c'è più.",
  },
  orangeTree: {
    en: 'A majestic orange tree, down here! It goes up through the ceiling. So hope can do that, too.',
    it: 'Un arancio maestoso, quaggiù! Sale oltre il soffitto. Quindi può farlo anche la speranza.',
  },
  farewell1: {
    en: "There's daylight up there, Zuro! We only have to climb. After you.",
    it: "Lassù c'è luce, Zuro! Basta arrampicarsi. Prima tu.",
  },
  farewell2: {
    en: "I c-can't. I'm afraid of heights. I always c-count how far it is to the ground.",
    it: 'N-non posso. Soffro di vertigini. Conto sempre q-quanti metri mancano a terra.',
  },
  farewell3: {
    en: "Then wait right here, under the tree. Freedom comes with me, inside my jacket. I'll be back for you: I promised you'd see your family again, and I still owe you that.",
    it: "Allora aspettami proprio qui, sotto l'albero. Freedom viene con me, dentro la giacca. Torno a prenderti: ti ho promesso che rivedrai la tua famiglia, e quel debito ce l'ho ancora.",
  },
  farewell4: {
    en: "I'll b-be here. I c-can count the oranges.",
    it: 'S-sarò qui. P-posso contare le arance.',
  },
  dig1: {
    en: "The first crack! The tree has done the groundwork. I'll keep at it.",
    it: "La prima crepa! Il grosso l'ha già fatto la pianta. Insisto.",
  },
  dig2: {
    en: 'Earth, I can see earth! A little deeper.',
    it: "Terra, vedo la terra! Ancora un po' più giù.",
  },
  dig3: {
    en: 'Something down there is wriggling. One more blow.',
    it: 'Là sotto qualcosa si muove. Ancora un colpo.',
  },
  dig4: {
    en: 'There they are, and none of them looks pleased.',
    it: "Eccoli. E nessuno ha l'aria contenta.",
  },
  mouse: {
    en: 'It looks out and nods to me. Between us: it was the best meal this prison has ever served.',
    it: 'Si affaccia e mi fa un cenno. Detto tra noi: il miglior pranzo mai servito in questa prigione.',
  },
  treeSpared: {
    en: "This tree got me out of prison. I'm not giving it a haircut.",
    it: 'Questa pianta mi ha tirato fuori di prigione. Non le taglio niente.',
  },
  guardSearched: {
    en: 'In his pocket there is a shopping list: "Mousetraps." In a way, he got one.',
    it: "In tasca ha la lista della spesa: «Trappole per topi». In un certo senso, una l'ha presa.",
  },
  bonesNoWorms: {
    en: 'No worms in there: nobody has left them anything. Worms want earth.',
    it: 'Qui niente vermi: non gli hanno lasciato niente. I vermi vogliono la terra.',
  },
  keyForDoor: {
    en: "The key fits the cell door, over there on the right. It doesn't fit Zuro.",
    it: 'La chiave va nella porta della cella, lì a destra. In Zuro non entra.',
  },
  calledForCard: {
    en: "O-over here! I've found s-something else! You'll w-want it before you go out there.",
    it: "S-sono qui! Ho trovato un'altra c-cosa! Ti serve, p-prima di andare là fuori.",
  },
  calledForOwl: {
    en: "C-come back to the cells! It's the b-barn owl! I'm at the b-banana tree!",
    it: 'T-torna alle celle! È il b-barbagianni! Sono vicino al b-banano!',
  },
  owlFirst: {
    en: "Not now. First the owl gets something to eat. The computers won't starve.",
    it: 'Non adesso. Prima il barbagianni deve mangiare. I computer non muoiono di fame.',
  },
  wormsUnderTree: {
    en: 'Nourishing, and no fruit. Worms! There must be earth under that tree, and a pickaxe gets me there.',
    it: "Nutriente, e niente frutta. Lombrichi! Sotto quella pianta c'è la terra, e con un piccone ci arrivo.",
  },
  wormsOnWay: {
    en: "Don't worry, Zuro. I have the worms. I'm taking them to my cell right now.",
    it: 'Tranquillo, Zuro. I vermi ce li ho. Glieli porto subito, nella mia cella.',
  },
  zuroNotHungry: {
    en: "N-no, thank you. I'm n-not that hungry. N-not yet.",
    it: 'N-no, grazie. N-non ho così tanta fame. N-non ancora.',
  },
  holeLit: {
    en: "By the light I can see it: something with fingers is stuck in there. I'll have to reach in.",
    it: 'Con la luce si vede: là dentro è incastrato qualcosa con le dita. Mi toccherà infilarci la mano.',
  },
  holeDug: {
    en: "Somebody has dug here before me. It got him nowhere, and it's solid rock.",
    it: 'Qui ha già scavato qualcuno. Non è arrivato da nessuna parte, e sotto è roccia.',
  },
  askForCard: {
    en: "Shut. It takes an access card. Zuro is turning everything over back there: I'll ask him.",
    it: 'È chiusa. Serve una tessera. Zuro sta frugando dappertutto, di là: chiedo a lui.',
  },
  readerGreen: {
    en: 'Still shut, but the reader has turned green. Now it will take the card.',
    it: 'È ancora chiusa, ma il lettore è diventato verde. Adesso la tessera la accetta.',
  },
  noKeyhole: {
    en: 'No keyhole anywhere. This door only speaks to cards.',
    it: 'Nessuna serratura. Questa porta parla solo con le tessere.',
  },
  steelWins: {
    en: 'A scratch in the steel, and a pain in my wrists. The reader looks more promising.',
    it: "Un graffio nell'acciaio e i polsi a pezzi. Col lettore ho più speranze.",
  },
  noCardSlot: {
    en: 'It wants a password, not a card. I have the right answer to the wrong question.',
    it: 'Vuole una password, non una tessera. Ho la risposta giusta alla domanda sbagliata.',
  },
  serverBeaten: {
    en: "Tempting. But I repair machines. I've never hit one that didn't deserve it.",
    it: 'Sarei tentato. Ma io le macchine le riparo. Non ne ho mai colpita una che non lo meritasse.',
  },
  potEarth: {
    en: 'A handful of earth, and the seedling needs it. A big tree must have more to spare.',
    it: 'Un pugno di terra, e serve al germoglio. Una pianta grande ne avrà di più.',
  },
  guardBreathes: {
    en: "A guard, lying very still. Bones don't need to hold their breath. This one does.",
    it: 'Una guardia, immobile. Le ossa non hanno bisogno di trattenere il fiato. Questa sì.',
  },
  guardStill: {
    en: "Now he's really lying still. I've checked. With my foot.",
    it: 'Adesso è immobile davvero. Ho controllato. Col piede.',
  },
  chainsRattle: {
    en: "Ice cold, and a chain rattles at the far left. These computers aren't alone.",
    it: 'Si gela, e in fondo a sinistra sferraglia una catena. Questi computer non sono soli.',
  },
  convictDown: {
    en: "His iron ball has stopped crying. I think it's relieved.",
    it: 'La sua palla di ferro ha smesso di piangere. Secondo me è sollevata.',
  },
  crownDoorFree: {
    en: 'A click, out in the corridor. The door with the crown: now it will take my card!',
    it: 'Un clic, là fuori in corridoio. La porta con la corona: adesso accetta la tessera!',
  },
  kingParries: {
    en: "He sees me coming. I'll jump when his eyes turn red, or while his sword is stuck.",
    it: 'Mi vede arrivare. Meglio saltare quando ha gli occhi rossi, o quando gli si pianta la spada.',
  },
  kingLeaps: {
    en: "He's going to leap! When he lands, his sword will stick in the floor. Then I jump at him.",
    it: 'Sta per saltare! Quando atterra, la spada gli resta piantata a terra. Allora gli salto addosso.',
  },
  knightDown: {
    en: 'The shield was the better half of him.',
    it: 'Lo scudo era la sua metà migliore.',
  },
  kingDown: {
    en: "Without his crown he's only a very tall pile of bones.",
    it: "Senza corona è solo un mucchio d'ossa molto alto.",
  },
  gateSleeps: {
    en: "I could open it. But then they'd all be awake, and I only have two hands.",
    it: 'Potrei aprirlo. Ma poi sarebbero tutti svegli, e io ho solo due mani.',
  },
  doormat: {
    en: "A doormat on loose boards. Down here I'd rather not be that welcome. I'll jump over it.",
    it: 'Uno zerbino su assi traballanti. Quaggiù preferisco non essere il benvenuto. Lo scavalco con un salto.',
  },
  daylight: {
    en: "A hole in the ceiling, and daylight in it. I'd almost forgotten the color.",
    it: "Un buco nel soffitto, e oltre c'è la luce del giorno. Avevo quasi scordato di che colore fosse.",
  },
  waits1: {
    en: "Th-thirty-one, th-thirty-two… Go on, Tolvan. I'm only at the f-first branch.",
    it: 'T-trentuno, t-trentadue... Vai pure, Tolvan. Sono solo al p-primo ramo.',
  },
  waits2: {
    en: "T-take care of Freedom. And of yourself. In that order, if you're in a h-hurry.",
    it: "A-abbi cura di Freedom. E di te. In q-quest'ordine, se hai fretta.",
  },
  promptPrisonKey: { en: 'USE KEY WITH', it: 'USA CHIAVE CON' },
  promptGloves: { en: 'USE GLOVES WITH', it: 'USA GUANTI CON' },
  promptLight: { en: 'USE LIGHT WITH', it: 'USA LUCE CON' },
  promptShears: { en: 'USE SHEARS WITH', it: 'USA CESOIE CON' },
  promptShovel: { en: 'USE SHOVEL WITH', it: 'USA PALA CON' },
  promptPurpleCard: { en: 'USE CARD WITH', it: 'USA TESSERA CON' },
  promptPickaxe: { en: 'USE PEAK WITH', it: 'USA PICCONE CON' },
  promptWorms: { en: 'USE WORMS WITH', it: 'USA VERMI CON' },
  promptSword: { en: 'USE SWORD WITH', it: 'USA SPADA CON' },
  nameLeaf: { en: 'BANANA LEAF', it: 'FOGLIA DEL BANANO' },
  nameBanana: { en: 'BANANA', it: 'BANANA' },
  nameKey: { en: 'KEY', it: 'CHIAVE' },
  nameOwl: { en: 'BARN OWL', it: 'BARBAGIANNI' },
  nameCellDoor: { en: 'JAIL DOOR', it: 'PORTA' },
  nameTrap: { en: 'TRAP', it: 'TRAPPOLA' },
  namePutTrap: { en: 'POSE TRAP', it: 'POSA TRAPPOLA' },
  nameCamera: { en: 'CAMERA', it: 'TELECAMERA' },
  nameSearchShovel: { en: 'SEARCH', it: 'CERCA PALA' },
  nameShovel: { en: 'SHOVEL', it: 'PALA' },
  nameWarning: { en: 'SIGN', it: 'CARTELLO' },
  nameBananaTree: { en: 'BANANA', it: 'BANANO' },
  nameWorms: { en: 'WORMS', it: 'VERMI' },
  nameBones: { en: 'PILE OF SKELETONS', it: 'PILA DI SCHELETRI' },
  nameMouse: { en: 'MOUSE', it: 'TOPO' },
  nameGuard: { en: 'GUARD', it: 'GUARDIA' },
  nameSkeleton: { en: 'SKELETON', it: 'SCHELETRO' },
  nameKing: { en: 'KING', it: 'RE' },
  nameDoormat: { en: 'DOORMAT', it: 'ZERBINO' },
  nameZuro: { en: 'ZURO', it: 'ZURO' },
  nameCorridor: { en: 'CORRIDOR', it: 'CORRIDOIO' },
  nameCard: { en: 'PURPLE CARD', it: 'TESSERA VIOLA' },
  nameMattress: { en: 'MATTRESS', it: 'MATERASSO' },
  nameDrawings: { en: 'DRAWINGS', it: 'DISEGNI' },
  nameCandle: { en: 'CANDLE', it: 'CANDELA' },
  nameExcavation: { en: 'EXCAVATION', it: 'SCAVO' },
  nameHole: { en: 'HOLE', it: 'BUCO' },
  nameBramble: { en: 'BRAMBLE', it: 'ROVO' },
  nameSign: { en: 'SIGN', it: 'SCRITTA' },
  nameDoor: { en: 'DOOR', it: 'PORTA' },
  nameTortureChamber: { en: 'TORTURE CHAMBER', it: 'SALA TORTURE' },
  nameKit: { en: 'EMERGENCY KIT', it: 'KIT EMERGENZA' },
  nameComputer1: { en: 'COMPUTER 1', it: 'COMPUTER 1' },
  nameComputer2: { en: 'COMPUTER 2', it: 'COMPUTER 2' },
  nameComputer3: { en: 'COMPUTER 3', it: 'COMPUTER 3' },
  nameChair: { en: 'CHAIR', it: 'SEDIA' },
  namePot: { en: 'VASE', it: 'VASO' },
  nameBanner: { en: 'BANNER', it: 'STENDARDO' },
  namePickaxe: { en: 'PEAK', it: 'PICCONE' },
  nameLift: { en: 'ELEVATOR', it: 'ASCENSORE' },
  nameServer1: { en: 'SERVER 1', it: 'SERVER 1' },
  nameServer2: { en: 'SERVER 2', it: 'SERVER 2' },
  nameFan: { en: 'FAN', it: 'VENTOLA' },
  nameSwords: { en: 'SWORDS', it: 'SPADE' },
  nameKnight: { en: 'KNIGHT', it: 'CAVALIERE' },
  nameGate: { en: 'GATE', it: 'CANCELLO' },
  nameThrone: { en: 'KING CHAMBER', it: 'STANZA DEL RE' },
  nameUnderground: { en: 'UNDERGROUND', it: 'SOTTERRANEO' },
  nameOrangeTree: { en: 'ORANGE TREE', it: 'ARANCIO' },
  nameGoUp: { en: 'GO UP', it: 'SALI' },
} satisfies Record<string, Line>;
