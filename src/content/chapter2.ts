/*
 * Holds the wording of one chapter as a plain lookup table: spoken lines first, then the "USE …
 * WITH" prompts, then the names of things, each in English and Italian. There is no logic here, so
 * when a text appears, and in what order, is up to the code that looks it up by key. Numbered keys
 * such as meeting1 to meeting11 form a conversation by their wording alone; nothing in the table
 * links one to the next or stops one being skipped. The two languages are written separately and
 * often carry different jokes or hints, so an edit to one may leave the other telling something
 * else. The import is type-only and vanishes at runtime, which leaves this module as pure data.
 */
import type { Line } from './line.ts';

/**
 * The closing `satisfies` checks each entry against Line but keeps the exact key names in the
 * type, so a mistyped key in `CHAPTER2.someKey` fails to compile; annotating the constant as
 * Record<string, Line> would lose that. It also means isGrave is in the inferred type only of
 * entries that set it, as greetGuard3 does. A repeated key is a compile error. The object is not
 * frozen, and importers share it, so a write in one place shows everywhere. Some texts state facts
 * of play: readerGranted and readerDone speak of three tries, elevatorLocked of a red card, so
 * they must change along with those rules.
 */
export const CHAPTER2 = {
  wayBackRefused: {
    en: "Go back? No. It's time to save humankind. I never thought I'd say that before dinner.",
    it: "Tornare indietro? Non è il momento: se Duv mi vede adesso, dà l'allarme.",
  },
  thornPlant: {
    en: 'An enormous plant full of thorns has taken over the whole ceiling up there. It pays no rent, I suppose.',
    it: "Lassù una pianta enorme, piena di spine, si è presa tutto il soffitto. L'affitto non lo pagherà di certo.",
  },
  foldersEvidence: {
    en: 'Clinical records, a whole box of them. But the evidence is on an SSD, and an SSD weighs less.',
    it: 'Questi faldoni li devo buttare. Le prove che cerco stanno tutte su un SSD, che pesa pure meno.',
  },
  roots: {
    en: 'These must be the roots of the plant on the ceiling. It lives upside down, like half this company.',
    it: 'Saranno le radici della pianta lassù. Vive a testa in giù, come mezza azienda.',
  },
  scanner1: {
    en: 'A body scanner. It beeps at everybody and stops nobody. I have had colleagues like that.',
    it: 'Un body scanner. Suona per tutti e non ferma nessuno. Ho avuto colleghi così.',
  },
  scanner2: {
    en: 'It has found a screwdriver, a pencil and some crumbs. It sounds disappointed.',
    it: 'Ha trovato un cacciavite, una matita e qualche briciola. Sembra deluso.',
  },
  innocentPlea: {
    en: "Please… be one of the heroes! There has to be one. I've been waiting since the coffee break.",
    it: 'La prego, sia uno dei buoni! E non mi spari! Aspetto qui dalla pausa caffè.',
  },
  innocentAnswer: {
    en: "I'm not even armed. You're seeing things. Put that can down, please.",
    it: 'Sono uno dei buoni, e non sono armato. Lei ha le allucinazioni: smetta di bere quella roba.',
  },
  innocent2Denial: {
    en: 'You have seen nothing! Nothing at all! And I have seen nobody seeing it.',
    it: 'Lei non ha visto niente! Niente di niente! E adesso vada per la sua strada.',
  },
  innocent2Answer: {
    en: 'Seen what? That stuff you drink is making you paranoid.',
    it: 'Visto che cosa? Quella roba che beve la sta facendo diventare paranoico.',
  },
  greetGuard1: { en: 'Good evening, officer. Quiet night?', it: 'Buonasera, agente. Serata tranquilla?' },
  greetGuard2: {
    en: "I've seen odd doctors in here. One of them barked. But you beat them all.",
    it: 'Di dottori strani, qui dentro, ne ho visti. Uno abbaiava. Ma lei li batte tutti.',
  },
  greetGuard3: {
    en: "I'm n-new. I'm on my way to the Center for Disease. We're st-starting a clown therapy.",
    it: 'S-sono nuovo. Vado alla Gestione delle Malattie. Stiamo iniziando una c-clownterapia.',
    isGrave: true,
  },
  greetGuard4: {
    en: "Ha! Clown therapy! Off with you, clown, through that door. I have to keep watch, and I can't do it laughing.",
    it: 'Ah ah! La clownterapia! Su, pagliaccio, passi da quella porta e sparisca. Devo fare la guardia, e se rido non ci riesco.',
  },
  callGuard: { en: 'Guard...', it: 'Signora guardia...' },
  guardSilent: { en: '...', it: '...' },
  guardSlamClown: { en: "Don't move!", it: 'Giù le mani da quella porta! Da che circo è scappato?' },
  guardGetUp: {
    en: 'And where are you off to in that get-up? Over here, and say good evening like everybody else.',
    it: 'E dove crede di andare, conciato così? Venga qui, e dica buonasera come fanno tutti.',
  },
  guardLastWarning: {
    en: "That makes three. There won't be a fourth time: I count to three, and then I draw.",
    it: "E tre. Una quarta volta non c'è: io conto fino a tre, poi tiro fuori la pistola.",
  },
  guardSlamPlain: { en: "Don't move!", it: 'Giù le mani da quella porta, zuccone!' },
  guardNobodyPasses: {
    en: 'Whoever leaves needs a good reason. Fresh air is not a reason.',
    it: 'Di qui non passa nessuno. Sono stato chiaro?',
  },
  guardNoPermission: {
    en: 'Hey! Where are you going? Come here, at once!',
    it: 'Senza permesso non esce nessuno. Nemmeno io, e mi pesa.',
  },
  guardPapers: {
    en: 'Leaving needs a good reason. Leaving with those papers needs a better one. Over here!',
    it: 'Uscire con dei documenti in mano? Voglio un buon motivo. Uno solo, ma buono.',
    isGrave: true,
  },
  folders1: {
    en: "Where do you think you're going? Stop hanging around! Those are documents. You're taking them to the press, aren't you? One more step and I shoot.",
    it: 'Dove crede di andare? La smetta di gironzolare! Quelli sono documenti. Li porta ai giornali, eh? Un altro passo e sparo.',
  },
  folders2: {
    en: "To the press? They're garbage! Dr. Zorozaza told me to get rid of them. You saw her gathering them.",
    it: "Ai giornali? È spazzatura! Me l'ha detto la dottoressa Zorozaza, di buttarli. L'ha vista anche lei, mentre li raccoglieva.",
    isGrave: true,
  },
  folders3: {
    en: '…I did. Go, then, through this door here, and be back at once. And leave the plant out there in peace: she has eaten nothing since lunch, poor thing.',
    it: '...È vero. Vada, è questa porta qui, ma torni subito. E lasci in pace la pianta là fuori: è da pranzo che non mangia niente, poverina.',
  },
  folders4: { en: "I'm going.", it: 'Ci metto un attimo. Scusi il disturbo.' },
  evacuationPlan: {
    en: 'The evacuation map. All arrows lead to one door, and somebody has drawn teeth on it.',
    it: "La mappa di evacuazione, in caso d'incendio. Sull'uscita qualcuno ha disegnato dei denti.",
  },
  extinguisherLook: {
    en: 'A fire extinguisher. Finally something in here that I understand.',
    it: 'Un estintore. Finalmente qualcosa che capisco.',
  },
  extinguisherColour: {
    en: 'Red, the color of the fire it puts out in an emergency. Somebody gave that some thought.',
    it: 'È rosso, il colore del fuoco che deve spegnere in caso di emergenza. Qualcuno ci ha pensato su.',
  },
  extinguisherStudyPlant: {
    en: 'Not yet. Before I grab things like this, I should take a look at that eye plant.',
    it: "Non ancora. Prima studio la pianta con l'occhio: avrà un punto debole. Poi penso all'arma.",
  },
  guardExtinguisher: {
    en: "Hands off that extinguisher! And come here. That's an order!",
    it: "Giù le mani da quell'estintore! E venga qui. È un ordine!",
    isGrave: true,
  },
  questioning1: { en: "Here… I'm sorry.", it: 'Eccomi. Sono qui.', isGrave: true },
  questioning2: {
    en: "I've been watching you. What were you doing with that extinguisher? Taking off the red nose doesn't fool me. Who are you really, and what do you want here? Talk, or you'll end up as fertilizer.",
    it: "La tengo d'occhio da un pezzo. Perché armeggiava con quell'estintore? Togliersi il naso rosso non serve, non m'inganna. Chi è lei davvero, e che cosa ci fa qui? Parli, o finisce come concime.",
  },
  questioning3: {
    en: "Dr. Brennick! A friend of Duv's, in my trial period at the Center. Dr. Zorozaza sent me to take an ad off that board, but the plant won't let me through. Ask her yourself!",
    it: 'Dottor Brennick! Un amico di Duv, in prova al Centro. La dottoressa Zorozaza mi ha mandato a staccare un annuncio dalla bacheca, ma la pianta non mi fa passare. Lo chieda a lei!',
    isGrave: true,
  },
  questioning4: {
    en: "Hm. I don't buy it, but it's stupid enough to be true. I stood there when she hired you, but I was on guard, not listening. You stay right there while I ask her. If she says no, this ends badly.",
    it: "Mah. La storia non mi convince, però è abbastanza assurda da essere vera. Quando l'ha assunta c'ero anch'io, ma facevo la guardia, mica ascoltavo. Lei resti fermo lì, io vado a chiederglielo. Se dice di no, per lei finisce male.",
  },
  questioning5: {
    en: "All right, I'll wait. Maybe I'll pass the time with a game.",
    it: 'Non mi muovo. E poi dove andrei, col cancello laser acceso?',
    isGrave: true,
  },
  questioning6: {
    en: "The laser gate is live, and the hybrid with the eye runs it: cross it and you're toast. And behind the emergency exit waits a carnivorous plant without mercy. I'm very fond of her.",
    it: "Appunto. Il cancello laser è acceso e lo controlla la pianta ibrida di sorveglianza: chi passa resta fulminato. E all'uscita di emergenza c'è una pianta carnivora senza pietà. Le voglio bene.",
  },
  extinguisherFireOnly: {
    en: 'This might come in handy. But only in a fire, says the label. I should read that again.',
    it: "Mi potrebbe servire? Sì, ma solo in caso d'incendio, dice l'etichetta. Meglio rileggerla.",
  },
  extinguisherStunIdea: {
    en: 'Or maybe not. A good load of foam in that eye could stun the hybrid. Shall I take it?',
    it: "O forse no. Uno spruzzo di polvere in quell'occhio potrebbe stordire la pianta ibrida. Lo prendo?",
  },
  extinguisherTry: {
    en: 'It will probably fail. But the guard is away, so at least nobody will laugh.',
    it: "Probabilmente non funzionerà. Ma la guardia non c'è: tanto vale provare.",
  },
  emptyHolder: {
    en: 'Without the extinguisher the holder looks like a coat rack. For a very small coat.',
    it: 'Senza estintore, il supporto sembra un attaccapanni. Per una giacca molto piccola.',
  },
  eyeDisgust: {
    en: 'A plant with a giant eye. What an abominable sight! It probably thinks the same of me.',
    it: 'Una pianta con un occhio gigante. Che abominio! Chissà che cosa pensa lei di me.',
  },
  eyeBlocks: {
    en: "Let me through, I have to get to the bulletin board! …Fine. I'll find a way to stun you.",
    it: 'Fammi passare, devo arrivare alla bacheca! ...E va bene. Troverò il modo di liberarmi di te.',
  },
  eyeSilence: { en: '...', it: '...' },
  eyeThreat: {
    en: "Stop that, or I'll empty this extinguisher into your eye.",
    it: 'Smettila di resistere, o ti brucio la retina con questa polvere irritante.',
  },
  eyeOpenWide: {
    en: "Open wide! You'll be sorry that you ever stood in my way.",
    it: 'Apri bene! Ti pentirai di avermi sbarrato la strada.',
  },
  eyeBurns: { en: "It burns, doesn't it?", it: 'Brucia, eh?' },
  eyeLast: { en: '...', it: 'Brucia, eh?' },
  eyeFirst: {
    en: 'The guard is gone, but the eye plant misses nothing. I have to deal with that one first.',
    it: "La guardia non c'è, ma la pianta con l'occhio vede tutto. Prima devo occuparmi di lei.",
  },
  anxious1: {
    en: 'I have to find a way through that laser gate.',
    it: 'Devo trovare il modo di passare quel cancello laser.',
  },
  anxious2: {
    en: 'Nothing but ads. Nothing I could use.',
    it: 'Solo pubblicità. Niente che mi serva.',
  },
  anxious3: {
    en: "I can't… breathe… Help!",
    it: "Mi manca l'aria. Questo è un posto malato.",
    isGrave: true,
  },
  boardTakeAd: { en: "There's the ad. I'll take it.", it: "Ecco l'annuncio. Lo prendo." },
  board1: {
    en: "Maybe there's something useful on this board. Let's take a look.",
    it: "Chissà se in questa bacheca c'è qualcosa di utile. Diamo un'occhiata.",
  },
  board2: {
    en: "One more camera filming me. If there's anything useful here, that isn't it.",
    it: "Un'altra telecamera che mi riprende. Se qui c'è qualcosa di utile, non è lei.",
  },
  board3: {
    en: 'Lower down: two sticky notes and an ad for Zodede Zuze. The smile on it is disturbing.',
    it: 'Più in basso: due foglietti e una pubblicità della Zodede Zuze. Quel sorriso è inquietante.',
  },
  board4: {
    en: 'First note: "Zodede Zuze. Taste the future." I\'d rather wait until it\'s served.',
    it: 'Primo foglietto: «Zodede Zuze. Assaggia il futuro.» Preferisco aspettare che sia pronto.',
  },
  board5: {
    en: 'Second note: "Zodede Zuze. Not a desire, a necessity." That\'s not a slogan, that\'s a threat.',
    it: 'Secondo foglietto: «Zodede Zuze. Non un desiderio, una necessità.» Più che uno slogan è una minaccia.',
  },
  board6: {
    en: 'The job ad hung here: they want a new doctor. To replace Dr. Zirevu, I suppose.',
    it: "Qui c'era l'offerta di lavoro: cercano un nuovo medico. Per sostituire il dottor Zirevu, immagino.",
  },
  readerNoCard: {
    en: 'A label on the machine: "INSERT CARD". I like machines that say what they want.',
    it: 'Senza tessera dubito che il cancello laser si spenga e mi lasci passare.',
  },
  readerError403: {
    en: '"403 - FORBIDDEN". No permission to reach this resource. Machines like to be asked more than once.',
    it: '«403 - VIETATO». Non ho il permesso di accedere. Alle macchine certe cose vanno chieste più volte.',
  },
  readerError503: {
    en: '"503 - SERVICE UNAVAILABLE". The server is overloaded at the moment. So am I.',
    it: '«503 - SERVIZIO ASSENTE». Il server al momento è sovraccarico. Come me.',
  },
  readerGranted: {
    en: 'As my grandfather used to say: whoever knocks three times has earned the door.',
    it: "Diceva mio nonno: chi bussa tre volte, la porta se l'è guadagnata.",
  },
  readerDone: {
    en: 'Green light. Three tries: my best result with a machine all day.',
    it: 'Luce verde. Tre tentativi: con una macchina, il mio miglior risultato di oggi.',
  },
  zirevuGate: {
    en: 'Dr. Zirevu used to work behind this. The card has to go in before I can.',
    it: 'Qui dietro lavorava il dottor Zirevu. Per entrare devo inserire la sua tessera.',
  },
  blueCardNeeded: {
    en: 'The blue card…',
    it: 'La guardia avrà parlato con la dottoressa: ora posso andare. Ma ci vuole la tessera.',
  },
  restroomLocked: {
    en: 'The restrooms are locked. The guard keeps the key, and the guard is with the doctor.',
    it: "I bagni sono chiusi. La chiave ce l'ha la guardia, e la guardia è dalla dottoressa.",
  },
  restroomForced: {
    en: 'Force that door open now? The guard would shoot me.',
    it: 'Forzare quella porta adesso? La guardia mi spara.',
  },
  knifeCameras: {
    en: "A knife, here, under all these cameras? Better not. I don't look good on film.",
    it: 'Un coltello, qui, sotto tutte queste telecamere? Meglio di no. In video vengo male.',
  },
  emergencyExit: {
    en: "The emergency exit. Something behind it is chewing. I'll come back when I have a reason to.",
    it: "L'uscita di emergenza. Là dietro qualcosa mastica. Ci torno quando avrò un motivo.",
  },
  elevatorLocked: {
    en: "The elevator door is locked. It wants a red access card, and it isn't in a hurry.",
    it: "La porta dell'ascensore è chiusa. Vuole una tessera d'accesso rossa, e non ha fretta.",
  },
  elevatorTryCard: {
    en: "Locked, and it wants a red access card. I've found one. That should go in here.",
    it: 'È chiusa e vuole una tessera rossa. Io ne ho trovata una: potrei provarla.',
  },
  elevatorWrongColour: {
    en: 'Wrong color: this card is blue.',
    it: 'Colore sbagliato: questa tessera è blu, ce ne vuole una rossa.',
  },
  stopWho: {
    en: "Colleague! I can't find a patient's record. Would you be so kind… Wait. Who are you?",
    it: 'Collega! Non trovo più la cartella di un paziente. Sarebbe così gentile... Un momento. Lei chi è?',
  },
  stopBoard: {
    en: 'This is no time for sightseeing. Go and look at the bulletin board. We are not a university.',
    it: "Non è il momento di fare il turista. Vada a vedere la bacheca. Questa non è un'università.",
  },
  stopOperatingRoom: {
    en: 'That is the operating room. The restroom for the humanoids is somewhere else: outside.',
    it: "Quella è la sala operatoria. Il bagno degli umanoidi è da un'altra parte: là fuori.",
  },
  stopWards: {
    en: "That is the patients' ward. The restroom for the humanoids is somewhere else: outside.",
    it: "Quella è la corsia dei pazienti. Il bagno degli umanoidi è da un'altra parte: là fuori.",
  },
  meeting1: {
    en: 'Take that clown mask off this instant, or I call the guard and open disciplinary proceedings! This center has rules of conduct. Two hundred pages. Guard!',
    it: 'Si tolga subito quella maschera da pagliaccio, o chiamo la guardia e apro un provvedimento disciplinare! Questo centro ha delle regole di condotta. Duecento pagine. Guardia!',
  },
  meeting2: {
    en: 'Please, not the guard! He has such a temper. I came dressed like this for a very precise reason.',
    it: "La prego, la guardia no! Ha un caratteraccio. Risolviamola fra noi due. Se sono vestito così, c'è un motivo ben preciso.",
    isGrave: true,
  },
  meeting3: {
    en: 'I should hope so. This is a maximum-security center. How did you get in looking like that? And who are you? Identify yourself! Guard!',
    it: 'Lo spero bene. Questo è un centro di massima sicurezza. Come ha fatto a entrare conciato così? E chi è lei? Si identifichi! Guardia!',
  },
  meeting4: {
    en: "Wait, please, before you call security! I'm… a friend… of Duv's. And why would a friend of Duv's be dressed as a clown? Go on. Guess.",
    it: 'Aspetti a chiamare la sicurezza! Io sono... un amico... di Duv. E perché mai un amico di Duv sarebbe vestito da pagliaccio? Su. Indovini.',
    isGrave: true,
  },
  meeting5: {
    en: 'Ah! Now I see. You have just graduated in medicine, you make ends meet as a vet in a circus, and Duv told you about the vacancy in my ward.',
    it: 'Ah! Mi ha spaventata. Ora capisco: si è appena laureato in medicina, per arrivare a fine mese fa il veterinario in un circo, e Duv le ha parlato del posto libero in reparto.',
  },
  meeting6: {
    en: "Amazing! Did you specialize in psychology? I had asked Duv to warn you: no time to take my makeup off. I'm on leave, and the elephant wants me back soon.",
    it: "Sono senza parole. È specializzata in psicologia? Avevo chiesto a Duv di avvisarla che non avrei fatto in tempo a struccarmi. Sono in permesso, e l'elefante mi rivuole presto.",
  },
  meeting7: {
    en: 'Duv forgets everything, always staring at that phone. I am Dr. Zuzaz Zorozaza. Your trial period begins now. First of all, take the job ad off the bulletin board.',
    it: "Duv si dimentica tutto, sempre con gli occhi sul telefono. Io sono la dottoressa Zuzaz Zorozaza. Il suo periodo di prova comincia adesso. Per prima cosa, stacchi l'annuncio di lavoro dalla bacheca.",
  },
  meeting8: {
    en: "I doubt that it's the phone. Dr. Brennick, a pleasure. You mean the orange ad, out in the corridor, under the camera?",
    it: 'Dubito che sia colpa del telefono. Dottor Brennick, piacere. Intende quello arancione, qui fuori in corridoio, sotto la telecamera?',
  },
  meeting9: {
    en: 'That one. And forget Duv: relationships between colleagues are forbidden and severely punished. Nor do we care for odd guesses about the health of colleagues, or of the people of Harsh Town.',
    it: 'Quello. Che memoria visiva! E si dimentichi di Duv: le relazioni tra colleghi sono vietate e severamente punite. E niente strane ipotesi sulla salute dei colleghi, o della gente di Harsh Town.',
  },
  meeting10: {
    en: "I guessed nothing. I only said it's not the phone. And don't worry, I have no plans to ask Duv out.",
    it: "Non ho fatto ipotesi. Ho solo detto che il telefono non c'entra. E non vedere più Duv non sarà un problema. Letteralmente.",
  },
  meeting11: {
    en: "Then fetch that ad. Meanwhile I'll finish sorting the folders for the trash. And the coat and the nose stay here: in the trial period you work in your own clothes.",
    it: "Allora vada a prendere l'annuncio. Io intanto finisco di scegliere i faldoni da buttare. Camice e naso restano qui: durante la prova si lavora coi propri vestiti.",
  },
  adReminder: {
    en: "The ad, Dr. Brennick. Orange, on the bulletin board, under the camera. I'm still sorting.",
    it: "L'annuncio, dottor Brennick. Arancione, in bacheca, sotto la telecamera. Io sto ancora scegliendo.",
  },
  ad1: {
    en: 'Very good, Dr. Brennick. The ad in your hand is exactly the one.',
    it: "Molto bene, dottor Brennick. L'annuncio è proprio quello che ha in mano.",
  },
  ad2: {
    en: "And quick-witted, too. Guard, you may go. I've said enough about this colleague. I asked you to pay more attention to him, not to see spies everywhere.",
    it: 'E anche sveglio. Guardia, può andare. Di questo collega ho già detto abbastanza: gli porti più rispetto, e la smetta di vedere spie dappertutto.',
  },
  ad3: {
    en: "Thank you. All the mistrust that Dr. Zirevu's affair left behind can't be easy for you.",
    it: "Grazie. Tutta la paranoia che ha lasciato il caso del dottor Zirevu non dev'essere facile da gestire.",
  },
  ad4: {
    en: "Sadly, it isn't. They are still looking for him; his trail ends in the refreshment room. As an employee you are entitled to a locker. Here is the key. Yours is the one next to the operating-room door.",
    it: 'Purtroppo no. Lo cercano ancora: le sue tracce finiscono in sala ristoro. Come dipendente ha diritto a un armadietto. Ecco la chiave. Il suo è il primo dei quattro, accanto alla porta della sala operatoria.',
  },
  ad5: {
    en: "One more task. The center's restroom, which serves the patients and me, is overrun by wild plants. Get rid of the one in the sink. With care, it is very aggressive. Do it, and you are almost hired.",
    it: 'Un altro incarico. Il bagno del centro, che usiamo i pazienti e io, è invaso da piante fuori controllo. Elimini quella nel lavandino. Con cautela: è molto aggressiva. Se ci riesce, si consideri quasi assunto.',
  },
  ad6: {
    en: "I'll go at once. The key goes on my own ring, with all the other keys I can't explain.",
    it: "Agli ordini! Della pianta nel lavandino mi sbarazzo io, in un modo o nell'altro.",
  },
  ad7: {
    en: 'And beware of the plants. They are naughty.',
    it: 'Mi piace il suo ottimismo. Non sarebbe compito suo, ma qualcuno ha manomesso la testa della guardia: dice che le piante sono innocue. Se scopre che vuole far male a una pianta, ci seppellisce tutti e due.',
  },
  sinkReminder: {
    en: "Find a way to get rid of the plant in the sink. Then bring me the evidence. I'll be in the wards, with my patient.",
    it: 'Trovi il modo di eliminare la pianta nel lavandino. Poi mi porti la prova. Sarò in corsia, dal mio paziente.',
  },
  doctorAway: {
    en: "The doctor has gone to her patient. That's the door with the bed over it.",
    it: 'La dottoressa è andata dal suo paziente. È la porta col letto disegnato sopra.',
  },
  desk: {
    en: "A desk, and on it a picture of a woman's inner organs, for all to see. Right beside the cookies.",
    it: "Una scrivania, con un quadro inquietante sull'anatomia di una donna. Proprio accanto ai biscotti.",
  },
  smallLibrary1: {
    en: 'A small library with a few blue folders.',
    it: 'Una piccola libreria con qualche faldone blu.',
  },
  recordsOnly: {
    en: 'No, nothing useful. Only medical records.',
    it: 'No, niente di utile. Solo cartelle cliniche.',
  },
  archive1: {
    en: 'A big library with a great many folders.',
    it: 'In questo archivio ci saranno almeno cinquanta faldoni.',
  },
  boxEarly: {
    en: "Some folders in a box, nothing special. The evidence I'm after is on an SSD.",
    it: 'Dei faldoni in uno scatolone, niente di speciale. Le prove che cerco sono su un SSD.',
  },
  boxTaken: {
    en: 'These must be the folders that the doctor wants thrown away. Heavy reading.',
    it: 'Saranno questi i faldoni che la dottoressa vuole buttare. Letture pesanti.',
  },
  ownLocker1: {
    en: 'A row of four lockers, all of them closed.',
    it: 'Una fila di quattro armadietti. Questo è chiuso.',
  },
  ownLocker2: {
    en: 'This one is mine. I try the key… and the padlock opens.',
    it: 'Questo è il mio. Provo la chiave... e il lucchetto si apre.',
  },
  ownLocker3: {
    en: 'Is it empty, or am I in luck? I open the left door…',
    it: "Sarà vuoto o sarò fortunato? Apro l'anta sinistra...",
  },
  ownLocker4: {
    en: '…and the right one. Nothing. First shelf, second shelf, third shelf: all empty.',
    it: '...e la destra. Niente. Primo ripiano, secondo, terzo: tutti vuoti.',
  },
  ownLocker5: {
    en: "Damn. I haven't searched the bottom of it yet. I'll look. You never know.",
    it: 'Accidenti. Non ho ancora guardato sul fondo. Ci guardo, non si sa mai.',
  },
  ownLocker6: {
    en: 'A Swiss army knife! A little rusty, but it should still work. We have that in common.',
    it: "Un coltellino svizzero! Un po' arrugginito, ma dovrebbe funzionare. Come me.",
  },
  ownLocker7: {
    en: 'Now my locker really is empty. A career begins.',
    it: 'Adesso il mio armadietto è proprio vuoto. Comincia una carriera.',
  },
  manualShut: {
    en: "The locker is shut. I'd need the key to its padlock.",
    it: "L'armadietto è chiuso. Ci vorrebbe la chiave del lucchetto.",
  },
  keyDoesNotFit: {
    en: "The padlock doesn't care for this key. Something less polite would have to open it.",
    it: 'Il lucchetto non si apre con questa chiave: non è il mio. Ci vorrebbe qualcosa di meno educato.',
  },
  crowbarIdea: {
    en: "The crowbar I've just found could open this in seconds.",
    it: 'Il piede di porco che ho appena trovato lo aprirebbe in pochi secondi.',
  },
  crowbarForces: { en: "Let's try to open it with the crowbar.", it: 'Proviamo a forzarlo.' },
  manualContents: {
    en: 'A skull that I have no use for, and a little book.',
    it: 'Un teschio, che non mi serve, e un libretto.',
  },
  manualRead: {
    en: 'The little book is the manual of a safe! I have to find that safe. And its combination.',
    it: 'Il libretto è il manuale di una cassaforte! Devo trovare quella cassaforte.',
  },
  manualSearch: {
    en: 'The safe must be somewhere in this center. I have to look for it.',
    it: "La cassaforte dev'essere da qualche parte nel centro. Devo cercarla subito.",
  },
  colaShut: { en: 'Another locker.', it: 'Non si apre.' },
  colaContents: {
    en: 'Full of Zodede Zuze, up to the top! I swear that this filth will soon be over.',
    it: 'È pieno di Zodede Zuze, fino in cima! Giuro che questa porcheria finirà presto.',
  },
  lastShut: {
    en: 'The last locker. Shut, like the others.',
    it: "L'ultimo armadietto. Chiuso, come gli altri.",
  },
  lastTornPaper: {
    en: 'A torn piece of paper with some combination. Nothing I can use. Not yet.',
    it: 'Una combinazione strappata. Non me ne faccio niente: per ora la lascio qui.',
  },
  lastTakeHalf: {
    en: "A torn sheet with a drawing: it's the combination of the safe! I'll take it.",
    it: 'Un foglio strappato con un disegno: è la combinazione della cassaforte! Lo prendo.',
  },
  lastEmpty1: {
    en: 'Only folders in here, and I already have what I came for: the combination.',
    it: "Quello che mi serviva l'ho già preso. I faldoni non m'interessano.",
  },
  lastEmpty2: {
    en: "A piece of the combination was in here. It's in good hands now.",
    it: "Qui dentro solo faldoni. Quello che cercavo, la combinazione, ce l'ho con me.",
  },
  tornCombination: {
    en: "The sheet with the safe's combination is torn. I need the other half.",
    it: "Il foglio con la combinazione è strappato. Mi serve l'altra metà.",
  },
  cabinetShut: {
    en: 'The operating-room cabinet. Padlocked, like all the others.',
    it: "L'armadietto della sala operatoria. Col lucchetto, come tutti gli altri.",
  },
  cabinetContents: {
    en: 'A piece of paper with a strange code, gloves, small scissors and a skull. Somebody misses that skull.',
    it: 'Un foglietto con uno strano disegno, guanti, forbicine e un teschio. A qualcuno quel teschio manca.',
  },
  cabinetTakeHalf: {
    en: "That piece of paper is a torn sheet with the safe's combination!",
    it: 'Quel foglietto è un foglio strappato col disegno della combinazione!',
  },
  cabinetEmpty: {
    en: "I've already found what I needed.",
    it: "Quello che mi serviva l'ho già preso. Il resto non m'interessa.",
  },
  operatingTable: {
    en: 'The operating table and its giant monitor. And up above, two lamps and a dollar. Nobody knows why.',
    it: 'Il lettino operatorio col suo monitor gigante. E lassù, due lampade e un dollaro. Chissà perché.',
  },
  behindMonitor: {
    en: "There's something behind that monitor. The safe, perhaps?",
    it: "C'è qualcosa dietro il monitor. Forse la cassaforte?",
  },
  safeFound: { en: "Yes! I've found it!", it: "Sì, è la cassaforte! L'ho trovata!" },
  safeNeedsCode: {
    en: "Here's the safe. Now I have to work out the combination, and hope there's something inside.",
    it: 'Ecco la cassaforte. Ora devo capire la combinazione, e sperare che dentro ci sia qualcosa.',
  },
  safeOpens: {
    en: 'I follow the drawing, step by step… It works! At the first try!',
    it: 'Seguo le istruzioni del disegno... Funziona! Al primo colpo!',
  },
  safeContents: {
    en: 'A pile of money… and a scalpel. Very sharp. Of the two, the useful one.',
    it: 'Un mucchio di soldi... e un bisturi. Affilatissimo. Dei due, quello utile.',
  },
  safeTakeScalpel: {
    en: 'Into my pocket with it. Carefully. In a certain sink, somebody is still waiting for me.',
    it: "Me lo metto in tasca. Con molta attenzione. In un certo lavandino c'è ancora chi mi aspetta.",
  },
  safeMoney: {
    en: "All this dirty money. But it's time to save humanity, and that isn't for sale.",
    it: "Quanti soldi sporchi. Ma è ora di salvare l'umanità, e quella non è in vendita.",
  },
  xray1: {
    en: 'An X-ray machine, I suppose. The sign says: radiation.',
    it: 'Un macchinario per le radiografie, immagino. Il cartello dice: radiazioni.',
  },
  xray2: {
    en: 'The bed is empty. And this is no time for an X-ray.',
    it: 'Il lettino è vuoto. E non è il momento di fare una radiografia.',
  },
  pottedPlant: {
    en: 'A plant in a pot, nothing special. And yet it gives me a strange feeling of loneliness.',
    it: 'Una pianta in vaso, niente di speciale. Eppure anche questa mi dà uno strano senso di solitudine.',
  },
  showHand: {
    en: 'I should show the doctor the hand that I cut off the hybrid plant.',
    it: 'Dovrei consegnare alla dottoressa la mano che ho tagliato alla pianta ibrida.',
  },
  hand1: {
    en: "Done. Here's what is left of the plant from the sink.",
    it: 'Fatto. Ecco quel che resta della pianta del lavandino.',
  },
  hand2: {
    en: 'Very good! Your chances of being hired have gone up. And while you are here, and there is still time: may I introduce patient zero? His health is failing. He is about to die.',
    it: "Molto bene! Le sue probabilità di essere assunto sono salite. E visto che è qui, e finché c'è tempo: le presento il paziente zero. La sua salute peggiora. Sta per morire.",
  },
  hand3: {
    en: 'Patient zero? The first plant humanoid you made here? Why is a plant growing out of his mouth? What was the aim? Why are you doing all this?',
    it: 'Paziente zero? Il primo umanoide pianta che avete creato? Perché gli cresce una pianta dalla bocca? Qual era lo scopo? Perché fate tutto questo?',
  },
  hand4: {
    en: 'The first, yes. A progressive volunteer, an activist for free research. We implanted a genetically modified seed in his spine, to take over his nervous system. But an adverse reaction, for reasons that nobody…',
    it: 'Il primo, sì. Un volontario progressista, attivista per la libera ricerca. Gli abbiamo impiantato nella spina dorsale un seme geneticamente modificato, che doveva prendere il controllo del sistema nervoso, ma...',
  },
  hand5: {
    en: "All right. And the purple liquid in the drip, is that an anesthetic? Why don't you use it to ease his pain?",
    it: 'Va bene, mi risparmi i dettagli. E il liquido viola nella flebo? È un anestetico? Perché non lo usa per alleviargli il dolore?',
  },
  hand6: {
    en: "It is no anesthetic, but that is not why I don't use it. It is our own formula, based on glyphosate: for putting down unwanted humanoids and, when needed, for weeding the grounds.",
    it: 'Non è un anestetico, per questo non lo uso. È una nostra formula a base di glifosato: serve a sopprimere gli umanoidi indesiderati e, quando occorre, a diserbare il giardino.',
  },
  hand7: {
    en: "Now I must watch him. I inject it when his condition collapses, not before: we can't cut his life short by even a second. He fought for free research. Now he is a cursed guinea pig, and must not complain.",
    it: 'Ora devo sorvegliarlo. Gliela inietto appena le sue condizioni crollano, non prima. Ha lottato per la libera ricerca: adesso è una maledetta cavia, e non si deve lamentare.',
  },
  hand8: {
    en: 'One last thing: go and throw out the box with the folders I have collected.',
    it: "Un'ultima cosa: vada a buttare lo scatolone con i faldoni che ho raccolto.",
  },
  hand9: { en: "I'll see to it at once.", it: 'Ci penso subito.' },
  report1: {
    en: "I'm back. All the folders are in the bin. Is there anything else I can do for you?",
    it: "Eccomi. Ho buttato tutti i faldoni. Posso esserle ancora d'aiuto?",
  },
  report2: {
    en: 'Very good. That is all for today. Come back tomorrow at eight, with your résumé.',
    it: 'No, grazie, non serve altro. Molto bene. Per oggi è tutto. Torni domani alle otto, col curriculum.',
  },
  reportShort: { en: "I'm back. I threw out all the folders.", it: 'Eccomi. Ho buttato tutti i faldoni.' },
  doctorSilent: { en: '...', it: '...' },
  bed1Look: {
    en: "An empty bed. The monitor is on, but there's no signal.",
    it: "Un letto vuoto. Il monitor è acceso, ma non c'è segnale.",
  },
  bed1Clock: {
    en: "Up there on the right, a clock. And it works! I'd stopped believing in those.",
    it: "Lassù a destra c'è un orologio. E funziona! Non ci speravo più.",
  },
  bed3Look: {
    en: 'A bed with a little potted plant on it. Is that… a patient?',
    it: 'Un letto con sopra una piantina in vaso. È... un paziente?',
  },
  drawersClosed: {
    en: "The doctor is here. I can't open the drawers.",
    it: "C'è la dottoressa. I cassetti non li posso aprire.",
  },
  bed4Look: {
    en: 'A former patient. Better touch nothing, or the doctor will grow suspicious.',
    it: 'Un ex paziente.',
  },
  bed4Second: {
    en: "The doctor is here. I can't open the drawers.",
    it: "Meglio non toccare niente, o la dottoressa s'insospettisce.",
  },
  wardClock: {
    en: 'A clock that ticks. Everything else in here only beeps.',
    it: 'Un orologio che ticchetta. Tutto il resto, qui dentro, fa solo bip.',
  },
  patientZero1: {
    en: 'Patient zero. His eyes are shut, but two of his leaves follow me.',
    it: 'Il paziente zero. Ha gli occhi chiusi, ma due foglie mi seguono.',
  },
  patientZero2: {
    en: "I'd like to help him. I don't even know whether to call a doctor or a gardener.",
    it: 'Vorrei aiutarlo. Non so nemmeno se chiamare un medico o un giardiniere.',
  },
  patientZeroDead: {
    en: "He's at rest. Nobody will call him patient zero anymore.",
    it: 'Ora riposa. Nessuno lo chiamerà più paziente zero.',
  },
  dripLook: { en: 'A drip with a purple liquid.', it: 'Una flebo con un liquido viola.' },
  dripSyringe: {
    en: 'Syringe in hand, I could draw some of the poison. But how, without being seen?',
    it: "Con la siringa in mano potrei prendere un po' di veleno, senza farmi vedere. Ma come?",
  },
  dripHint: {
    en: 'She sees me in her monitor. But when the beeping falters, she looks down and takes notes.',
    it: 'Mi vede riflesso nel monitor. Ma quando il bip perde un colpo, abbassa gli occhi e prende appunti.',
  },
  dripCaught1: {
    en: 'Put that syringe down and keep away from the poison! I can see you in the monitor.',
    it: 'Posi quella siringa e stia lontano dal veleno! La vedo riflesso nel monitor.',
  },
  dripCaught2: {
    en: 'Dr. Brennick! Put that syringe away at once, and keep away from the poison.',
    it: 'Dottor Brennick! Metta subito via quella siringa, e stia lontano dal veleno.',
  },
  dripCaught3: {
    en: 'What are you doing there? Turn around and show me.',
    it: 'Che cosa sta facendo? Si giri subito, non la vedo.',
  },
  dripDrawn: {
    en: 'Now, while she writes! A little poison into the syringe…',
    it: "Adesso, mentre scrive! Prendo un po' di veleno con la siringa...",
  },
  dripDone: {
    en: "I have all the poison I need. There's a sentence I never rehearsed.",
    it: 'Ho tutto il veleno che mi serve. Ecco una frase che non pensavo di dover dire.',
  },
  fight0: {
    en: 'This plant is very aggressive. It wants to strangle me! Fight back, or leave?',
    it: 'Questa pianta è molto aggressiva. Sembra che mi voglia strangolare.',
  },
  fightTooSoon: {
    en: 'Up there it feels nothing. When its blow misses me, the hand stays on the floor: that is the moment.',
    it: 'Lassù non sente niente. Se il colpo va a vuoto, la mano resta a terra: quello è il momento.',
  },
  fight1: {
    en: 'A hit! Back off now, and strike again when it attacks again.',
    it: 'Colpita! Ma è ancora viva. Meglio arretrare, e poi colpire ancora.',
  },
  fight2: {
    en: "Another hit. The next one will be the last, I'm sure of it.",
    it: "Un altro colpo. Mi sembra in difficoltà: il prossimo sarà l'ultimo, sono sicuro.",
  },
  fight3: {
    en: 'Done! The knife is broken, but never mind: the plant is in agony.',
    it: 'Fatto! Il coltellino si è rotto, pazienza: la pianta è in agonia.',
  },
  fightTooFar: {
    en: 'Half a step too short. I have to get nearer while its hand lies there.',
    it: 'Manca mezzo passo. Devo avvicinarmi, finché la mano è a terra.',
  },
  bombFight: {
    en: 'Pods from above, a whip from the front. But when that mouth lies there panting, it is my turn.',
    it: "Baccelli dall'alto, una frusta davanti. Ma quando quella bocca resta a terra col fiatone, tocca a me.",
  },
  bombTooSoon: {
    en: 'Too tough. That mouth is soft only while it lies on the floor, out of breath.',
    it: 'Troppo dura. Quella bocca è tenera solo quando resta a terra, senza fiato.',
  },
  bombDead: {
    en: 'The plant has run out of air, and the scalpel has snapped. A fair exchange.',
    it: "La pianta ha finito l'aria, e il bisturi si è spezzato. Uno scambio equo.",
  },
  bombGuarded: {
    en: 'It has fought for that toilet like a dragon for its gold. Nobody guards an empty one.',
    it: 'Ha difeso quel gabinetto come un drago il suo oro. Nessuno fa la guardia a un gabinetto vuoto.',
  },
  handTaken: {
    en: "I'm sorry I had to do that. But there's no place for you in this world.",
    it: "Mi dispiace di averlo fatto. Ma in questo mondo per te non c'è posto.",
  },
  plantAlive: {
    en: "It's still alive. I'd better get out of here until I have another knife.",
    it: 'È ancora viva. Qualcosa mi dice di non andare oltre.',
  },
  scalpelHint: {
    en: 'Maybe the scalpel can cut the plant in the sink.',
    it: 'Forse il bisturi può tagliare la pianta nel lavandino, alla base. Dovrei provare.',
  },
  plantCut: { en: 'Cut! And this time it stays cut.', it: 'Tagliata! E stavolta resta tagliata.' },
  plantDead: {
    en: 'A dirty mirror. That plant has finally died.',
    it: 'Schizzi di clorofilla verde sul vetro: è tutto quel che resta di quella pianta malefica.',
  },
  crowbarSink: {
    en: 'The crowbar is useless here.',
    it: 'Qui il piede di porco è inutile. Per tagliare la pianta serve un coltello affilato.',
  },
  leafDryer1: {
    en: "A dryer for leaves? I've had enough of this madness.",
    it: 'Un asciugatore per foglie? Ne ho abbastanza di questa follia.',
  },
  leafDryer2: { en: 'Damn, what a deafening noise!', it: 'Lo accendo. Accidenti, che rumore assordante!' },
  soap1: {
    en: 'On my left, a soap dispenser. A green one, this time.',
    it: "Alla mia sinistra c'è un dispenser di sapone verde.",
  },
  soap1Right: {
    en: 'On my right, a soap dispenser. A green one, this time.',
    it: "Alla mia destra c'è un dispenser di sapone verde.",
  },
  soap2: {
    en: 'Above me hangs a giant plant full of rotting red fruit, in a cloud of insects.',
    it: "Sopra di me c'è una pianta gigante, piena di frutti rossi marci e circondata da insetti.",
  },
  soap3: {
    en: "This plant looks dangerous and aggressive, too. I'd better be careful.",
    it: 'Anche questa pianta sembra pericolosa e aggressiva. Meglio fare attenzione.',
  },
  soap4: {
    en: 'If one of those fruits lands on my head, the fumes could stun me. The insects would do the rest.',
    it: 'Se uno di quei frutti marci mi cade in testa, i vapori mi stordiscono. Al resto pensano gli insetti.',
  },
  fruitRattle: {
    en: "That fruit sounds like a rattlesnake. Maybe it's about to strike.",
    it: 'Sembra che quel frutto abbia dei sonagli: un avvertimento. Si prepara a colpirmi?',
  },
  crowbarFruit: {
    en: 'The crowbar is useless here. Maybe I have to dodge those fruits and run back when they fall.',
    it: 'Dovrei schivare i frutti correndo indietro quando cadono? Di certo qui il piede di porco è inutile.',
  },
  strangeUrinals: {
    en: 'A very strange smell comes out of these urinals. Minty. With a hint of hunger.',
    it: 'Da questi orinatoi esce un odore stranissimo. Menta. Con una punta di fame.',
  },
  plungerOpen: {
    en: 'I open the door. On the toilet sits a green plunger.',
    it: "Apro la porta: sul water c'è uno sturalavandini verde. Altri ricordi d'infanzia.",
  },
  plungerClose: {
    en: 'Childhood memories… I close the door. This is no time to reminisce.',
    it: 'Richiudo. Non è il momento dei ricordi.',
  },
  skeleton1: {
    en: 'Wh… what?! From the skull down, that looks like… a skeleton!',
    it: 'Apriamo questa porta.',
  },
  skeleton2: {
    en: 'A skeleton. And a plant sticking out of the toilet.',
    it: 'Uno scheletro. E una pianta che spunta dal water.',
  },
  skeleton3: {
    en: 'Wait. What is the skeleton holding in its hand?',
    it: "Aspetta. Che cos'ha in mano lo scheletro?",
  },
  skeleton4: {
    en: "A red card! This was a chemist from the labs, perhaps. I'll take it.",
    it: 'Una tessera rossa! Forse era un chimico dei laboratori. La prendo.',
  },
  skeleton5: {
    en: "Rest in peace. And thank you for holding on to it. I'll take the elevator for both of us.",
    it: "Riposa in pace. E grazie di averla tenuta stretta. L'ascensore lo prendo io, per tutti e due.",
  },
  tropicalPlant: {
    en: 'A tropical carnivorous plant. It ate the insects that its rotten fruit drew in. Not anymore.',
    it: 'Una pianta carnivora tropicale. Mangiava gli insetti attirati dai suoi frutti marci. Ora non più.',
  },
  unsorted1: {
    en: 'This must be the bin for unsorted waste.',
    it: "Questo dev'essere il bidone dell'indifferenziata.",
  },
  unsorted2: { en: 'What a stink!', it: 'Che puzza!' },
  unsortedRefusal: {
    en: 'This one is for unsorted waste. Getting it wrong could make them suspicious.',
    it: "Questo è per l'indifferenziata. Se sbaglio bidone, potrebbero insospettirsi.",
  },
  binReminder: {
    en: "Time to tell the doctor that the job is done. Then I'll come back and look around.",
    it: 'È ora di dire alla dottoressa che ho finito. Poi torno qui a indagare.',
  },
  unsortedSting: {
    en: "Let's see if there's anything useful in here… Ouch!",
    it: "Vediamo se qui dentro c'è qualcosa di utile... Ahi!",
  },
  unsortedSyringe: {
    en: "A syringe. It pricked me, and I hope I won't get sick. I'll take it.",
    it: 'Mi sono punto con una siringa, spero di non ammalarmi. La prendo.',
  },
  syringeLook: { en: 'An empty syringe.', it: 'Una siringa.' },
  unsortedNoMore: {
    en: "I've been stung once. It's too dangerous in there, I'm done with this bin.",
    it: 'Mi sono già punto una volta. È troppo pericoloso, qui dentro non cerco più.',
  },
  organic1: { en: 'A compost bin, it seems.', it: "Un bidone dell'organico, pare." },
  organic2: {
    en: 'The banana I once stepped on belonged in here. So did my dignity.',
    it: 'La banana su cui sono scivolato andava buttata qui. E anche la mia dignità.',
  },
  organicRefusal: {
    en: 'This bin is for the staff. Getting it wrong could make them suspicious.',
    it: "Questo è per l'organico. Se sbaglio bidone, potrebbero insospettirsi.",
  },
  organicSearch: {
    en: "Nothing useful, and everything is rotting. I'd only catch something.",
    it: "Niente di utile, è tutta roba marcia. Qui si rischia un'infezione.",
  },
  paper1: { en: 'The second-to-last bin: paper.', it: 'Il penultimo bidone: quello della carta.' },
  paper2: {
    en: "It's yellow, the color of the sun. I dimly remember it.",
    it: 'È giallo, il colore del sole. Me lo ricordo vagamente.',
  },
  paperThrow: {
    en: "Job done. Time to tell the doctor. And then I'll be back here.",
    it: 'Butto i faldoni. Ora lo dico alla dottoressa. E poi torno qui.',
  },
  paperSearch1: {
    en: "Let's see: registers, odd papers, books…",
    it: 'Vediamo: registri, carte varie, libri...',
  },
  paperSearch2: { en: 'No, nothing else.', it: "No, nient'altro di utile." },
  plastic1: { en: 'The last bin is the one for plastic.', it: "L'ultimo bidone è quello della plastica." },
  plastic2: { en: 'Light blue, my favorite color.', it: 'Azzurro, il mio colore preferito.' },
  plasticRefusal: {
    en: "This bin is for plastic. And the binders wouldn't fit in anyway.",
    it: "Questo è per la plastica. E i raccoglitori comunque non c'entrerebbero.",
  },
  plasticSearch: {
    en: 'Anything useful in here? …No, nothing special.',
    it: "C'è qualcosa di utile qui dentro? ...No, niente di speciale.",
  },
  yardRubbish1: {
    en: 'A heap of garbage, and in it a bowling pin. Somebody rolled a strike and moved on.',
    it: "Un mucchio di spazzatura, con un birillo in mezzo. Qualcuno ha fatto strike e se n'è andato.",
  },
  yardRubbish2: {
    en: 'What a fright! A cat is hiding in there, gnawing a fish bone.',
    it: "Che spavento! Lì dentro c'è un gatto che rosicchia una lisca di pesce.",
  },
  pitcherPlant: {
    en: "A carnivorous plant. I have to find a way past it, and the ladder isn't the solution.",
    it: "Un'enorme pianta carnivora, di guardia. Devo trovare il modo di passare, e la scala non è la soluzione.",
  },
  pitcherEmptySyringe: {
    en: 'My syringe is empty. Maybe I could fill it with something that kills this plant.',
    it: 'La siringa è vuota. Forse potrei riempirla con qualcosa che uccida la pianta.',
  },
  pitcherAir: {
    en: "Injecting air into a carnivorous plant won't help. The syringe is empty.",
    it: 'Iniettare aria alla pianta carnivora non serve a niente. La siringa è vuota.',
  },
  pitcherReady: {
    en: 'The syringe with the poison is ready. In my hand, it should get me out of this.',
    it: 'La siringa col veleno è pronta. Presa in mano, dovrebbe liberarmi da questa piantaccia.',
  },
  pitcherPoisoned: {
    en: 'I got some of the poison in, not all of it. I hope it works anyway.',
    it: "Le ho iniettato un po' di veleno, non tutto. Speriamo che funzioni lo stesso.",
  },
  pitcherDead: {
    en: 'Withered. It still looks at me as if I were dessert.',
    it: 'Appassita. E mi guarda ancora come se fossi il dolce.',
  },
  siteFence: {
    en: 'Bolted from the other side, and too high to jump. But from that ledge up there…',
    it: "Chiuso dall'altra parte, e troppo alto per saltarlo. Ma da quel cornicione lassù...",
  },
  hole1: {
    en: 'A construction site, with work in progress. It looks a bit like a small crater.',
    it: 'Uno scavo, con i lavori in corso. Sembra il buco di un piccolo meteorite.',
  },
  hole2: {
    en: "Let's look inside… workmen's tools. And a crowbar among them.",
    it: 'Guardiamo dentro... attrezzi da operaio. E in mezzo, un piede di porco.',
  },
  hole3: {
    en: "I'm taking it. It's time to save humanity, whatever it costs. Even a few padlocks.",
    it: "Lo prendo. È ora di salvare l'umanità, costi quel che costi. Anche qualche lucchetto.",
  },
  hole4: { en: 'Nothing else of use in this hole.', it: "Nello scavo non c'è altro di utile." },
  cardForGuard: {
    en: "Dr. Zirevu's card, under this man's nose? It would be my last question of the evening.",
    it: 'La tessera del dottor Zirevu, sotto il suo naso? Sarebbe la mia ultima domanda della serata.',
  },
  handForGuard: {
    en: 'He is fond of plants. This is no moment to show him a piece of one.',
    it: 'Lui alle piante vuole bene. Meglio non mostrargliene un pezzo.',
  },
  adBackOnBoard: {
    en: "I've only just taken it down. The doctor is waiting for it.",
    it: "L'ho appena staccato. La dottoressa lo aspetta.",
  },
  cardForBoard: {
    en: 'A board takes drawing pins. The card goes into the reader beside it.',
    it: 'In bacheca ci vanno le puntine. La tessera va nel lettore qui accanto.',
  },
  readerRedCard: {
    en: "This reader is happy with the blue card. Red is the elevator's color.",
    it: "A questo lettore basta la tessera blu. Quella rossa è per l'ascensore.",
  },
  foamForGate: {
    en: "Foam doesn't stop light. But it would stop an eye.",
    it: 'La polvere non ferma la luce. Un occhio, invece, sì.',
  },
  crowbarElevator: {
    en: 'Solid steel. The crowbar would only leave a signature. It wants a red card.',
    it: 'Acciaio pieno. Il piede di porco ci lascerebbe solo la firma. Vuole una tessera rossa.',
  },
  knifeLocker: {
    en: 'Rusty knife against padlock: I know who wins. I need something heavier.',
    it: 'Coltellino arrugginito contro lucchetto: so già chi vince. Mi serve qualcosa di più pesante.',
  },
  syringeForDoctor: {
    en: "Better not show her the syringe. I need it when she isn't looking.",
    it: 'Meglio non mostrarle la siringa. Mi serve quando non guarda.',
  },
  syringeForPatient: {
    en: 'Not him, he has been pricked enough. The purple liquid in his drip, though…',
    it: "Lui no, l'hanno già bucato abbastanza. Il liquido viola della sua flebo, invece...",
  },
  poisonKept: {
    en: 'There is one dose, and it has an appointment with the plant in the yard.',
    it: 'La dose è una sola, e ha un appuntamento con la pianta nel cortile.',
  },
  foldersBack: {
    en: 'They have only just left these shelves. Out with them, to the paper bin.',
    it: 'Da questi scaffali sono appena usciti. Via, nel bidone della carta.',
  },
  poisonForPatient: {
    en: 'No. I came to save people. This is for the plant in the yard.',
    it: 'No. Sono qui per salvare la gente. Questo è per la pianta nel cortile.',
  },
  crowbarSafe: {
    en: 'This steel would bend the crowbar. It wants its combination.',
    it: 'Questo acciaio piegherebbe il piede di porco. Vuole la sua combinazione.',
  },
  foldersForHeap: {
    en: 'A heap is not a bin. One of those over there must be for paper.',
    it: 'Un mucchio non è un bidone. Uno di quelli là sarà per la carta.',
  },
  foldersForPlant: {
    en: 'It would eat them, binders and all. But the doctor said the bin.',
    it: 'Se li mangerebbe, raccoglitori compresi. Ma la dottoressa ha detto di buttarli nel bidone.',
  },
  poisonSink: {
    en: 'This one is dying already. The big one in the yard needs it more.',
    it: 'Questa sta già morendo. Serve di più a quella grande, nel cortile.',
  },
  promptBlueCard: { en: 'USE CARD WITH', it: 'USA TESSERA CON' },
  promptJobAd: { en: 'USE JOB AD WITH', it: 'USA ANNUNCIO CON' },
  promptFireExtinguisher: { en: 'USE FIRE EXT. WITH', it: 'USA ESTINTORE CON' },
  promptKnife: { en: 'USE KNIFE WITH', it: 'USA COLTELLINO CON' },
  promptEmptySyringe: { en: 'USE VOID SYRINGE WITH', it: 'USA SIRINGA VUOTA CON' },
  promptPoison: { en: 'USE POSION WITH', it: 'USA VELENO CON' },
  promptCrowbar: { en: 'USE CROWBAR WITH', it: 'USA PIEDE DI PORCO CON' },
  promptHand: { en: 'USE HAND WITH', it: 'USA MANO CON' },
  promptRedCard: { en: 'USE RED CARD WITH', it: 'USA TESSERA ROSSA CON' },
  promptFoldersBox: { en: 'USE BOX WITH', it: 'USA SCATOLONE CON' },
  promptCombination: { en: 'USE COMBINATION WITH', it: 'USA COMBINAZIONE CON' },
  promptScalpel: { en: 'USE SCALPEL WITH', it: 'USA BISTURI CON' },
  nameScanner: { en: 'SCANNER', it: 'SCANNER' },
  nameClock: { en: 'CLOCK', it: 'OROLOGIO' },
  namePerson: { en: 'PERSON', it: 'PERSONA' },
  nameEntrance: { en: 'ENTRANCE', it: 'INGRESSO' },
  nameLadder: { en: 'LADDER', it: 'SCALA' },
  nameExit: { en: 'EXIT', it: 'USCITA' },
  nameElevator: { en: 'ELEVATOR', it: 'ASCENSORE' },
  nameEvilPlant: { en: 'EVIL PLANT', it: 'PIANTA MINACCIOSA' },
  nameLeafDryer: { en: 'LEAF DRYER', it: 'ASCIUGA FOGLIE' },
  nameWardDoctor: { en: 'FEMALE DOCTOR', it: 'DOTTORESSA' },
  nameDoctor: { en: 'DOCTOR', it: 'DOTTORESSA' },
  nameLibrary: { en: 'LIBRARY', it: 'LIBRERIA' },
  nameSinkPlant: { en: 'PLANT IN THE SINK', it: 'PIANTA NEL LAVANDINO' },
  nameSink: { en: 'SINK', it: 'LAVANDINO' },
  nameDrip: { en: 'POISON DRIP', it: 'FLEBO CON VELENO' },
  nameToiletDoor: { en: 'TOILET DOOR', it: 'SERVIZI IGIENICI' },
  nameUrinals: { en: 'URINALS', it: 'ORINATOI' },
  namePitcherPlant: { en: 'PITCHER PLANT', it: 'PIANTA CARNIVORA' },
  nameCarnivorousPlant: { en: 'CARNIVOROUS PLANT', it: 'PIANTA CARNIVORA' },
  namePlant: { en: 'PLANT', it: 'PIANTA' },
  nameOldFolders: { en: 'OLD FOLDERS', it: 'VECCHI FALDONI' },
  nameLaserGate: { en: 'LASER GATE', it: 'CANCELLO LASER' },
  nameDesk: { en: 'DESK', it: 'BANCONE' },
  nameRoots: { en: 'ROOTS', it: 'RADICE' },
  nameCardReader: { en: 'CARD READER', it: 'LETTORE DI TESSERE' },
  nameEvacuationMap: { en: 'EVACUATION MAP', it: 'PIANO DI EVACUAZIONE' },
  nameGuard: { en: 'GUARD', it: 'GUARDIA' },
  nameTable: { en: 'BED / MONITOR', it: 'LETTINO / MONITOR' },
  nameHand: { en: 'CUTTED HAND', it: 'MANO TAGLIATA' },
  nameExtinguisher: { en: 'FIRE EXTINGUISHER', it: 'ESTINTORE' },
  namePaperBin: { en: 'PAPER BIN', it: 'BIDONE (CARTA)' },
  nameCamera: { en: 'CAMERA', it: 'TELECAMERA' },
  nameXray: { en: 'X-RAY MACHINE', it: 'MACCHINARIO' },
  nameCreepyPlant: { en: 'CREEPY PLANT', it: 'PIANTA UMANOIDE' },
  namePottedPlant: { en: 'POTTED PLANT', it: 'PIANTA NEL VASO' },
  nameOrganicBin: { en: 'STAFF BIN', it: 'BIDONE (ORGANICO)' },
  nameBoard: { en: 'BOARD', it: 'BACHECA' },
  nameLocker: { en: 'LOCKER', it: 'ARMADIETTO' },
  nameGroundHole: { en: 'GROUND HOLE', it: 'CANTIERE' },
  nameUnsortedBin: { en: 'UNSORTED BIN', it: 'BIDONE (INDIFF.)' },
  namePlasticBin: { en: 'PLASTIC BIN', it: 'BIDONE (PLASTICA)' },
  nameGarbage: { en: 'GARBAGE', it: 'SPAZZATURA' },
  nameCorridor: { en: 'CORRIDOR', it: 'CORRIDOIO' },
  nameSoapDispenser: { en: 'SOAP DISPENSER', it: 'DISPENSER DI SAPONE' },
  nameHospital: { en: 'HOSPITAL', it: 'OSPEDALE' },
  nameBed: { en: 'BED', it: 'LETTO' },
  nameEmergencyExit: { en: 'EMERGENCY EXIT', it: 'USCITA DI EMERGENZA' },
  nameEyePlant: { en: 'EYE PLANT', it: 'PIANTA OCCHIO' },
  nameWards: { en: 'WARDS', it: 'CORSIE' },
  nameSafe: { en: 'SAFE', it: 'CASSAFORTE' },
  nameFence: { en: 'FENCE', it: 'STECCATO' },
} satisfies Record<string, Line>;
