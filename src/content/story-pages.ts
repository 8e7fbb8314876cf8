import type { Line } from './line.ts';

/** How it begins. One text for each picture. */
export const INTRODUCTION: readonly Line[] = [
  {
    en: 'Davi Town, late afternoon. Tolvan Brennick repairs vending machines, and there is hardly one in the area that he has not had in pieces on his floor. He is washing his hands when the telephone rings.',
    it: "Davi Town, tardo pomeriggio. Tolvan Brennick ripara distributori automatici, e in zona non ce n'è quasi nessuno che non abbia smontato sul pavimento. Si sta lavando le mani quando squilla il telefono.",
  },
  {
    en: 'It is a Mrs. Dazura, from the front desk of ZIDAVEZ, the plant research company in Harsh Town. The machine in their refreshment room has stopped working, and nobody can say how it happened. Could he come today?',
    it: 'È la signora Dazura, della reception della ZIDAVEZ, la società di Harsh Town che fa ricerca sulle piante. Il distributore della sala ristoro non funziona più, e nessuno sa dire come sia successo. Potrebbe venire oggi stesso?',
  },
  {
    en: "An hour of traffic later, it is dark. Of all the windows in Harsh Town only those of ZIDAVEZ are still lit, and their light is green. Half an hour's work, thinks Tolvan, and takes his toolbox out of the van. At the very most.",
    it: "Un'ora di traffico dopo è già buio. Di tutte le finestre di Harsh Town sono accese solo quelle della ZIDAVEZ, e la loro luce è verde. Mezz'ora di lavoro, pensa Tolvan, e prende dal furgone la cassetta degli attrezzi. Al massimo.",
  },
];

/** How it ends. One text for each picture. */
export const ENDING: readonly Line[] = [
  {
    en: 'The great eye closes and does not open again. A long sigh runs through every floor of ZIDAVEZ: the roots let go of the walls, the mouths fall shut, the pumps stand still. For the first time in years it is quiet enough to hear the city outside.',
    it: "Il grande occhio si chiude e non si riapre più. Per tutti i piani della ZIDAVEZ corre un lungo sospiro: le radici lasciano i muri, le bocche si chiudono, le pompe si fermano. Per la prima volta dopo anni c'è abbastanza silenzio da sentire la città, là fuori.",
  },
  {
    en: 'Tolvan could walk straight out of the front door. Instead he climbs back down the orange tree, the owl Freedom on his shoulder. At the bottom sits Zuro, exactly where he was told to wait. “I kn-knew it,” he says. “I c-counted the oranges. Two hundred and six.”',
    it: "Tolvan potrebbe uscire dritto dalla porta principale. Invece torna giù per l'arancio, con il barbagianni Freedom sulla spalla. In fondo c'è Zuro, esattamente dove gli era stato detto di aspettare. «Lo s-sapevo», dice. «Ho c-contato le arance. Duecentosei.»",
  },
  {
    en: '“All for nothing,” says Tolvan. “The guard made me put the SSD on the floor.” Zuro turns red and pulls off a shoe. That night everybody was looking at Tolvan and nobody at Zuro: nobody ever does. The SSD is warm, it smells a little, and it works.',
    it: "«Tutto per niente», dice Tolvan. «La guardia mi ha fatto posare l'SSD per terra.» Zuro arrossisce e si sfila una scarpa. Quella sera tutti guardavano Tolvan e nessuno guardava Zuro: non lo guarda mai nessuno. L'SSD è caldo, puzza un po' e funziona.",
  },
  {
    en: 'In the back yard, behind the garbage, a cat is keeping Dr. Zirevu warm. He has one good lung, half a cookie and no voice left. Tolvan holds up the SSD, and the doctor nods, one colleague to another. Then, at last, somebody calls an ambulance.',
    it: "Nel cortile sul retro, dietro la spazzatura, un gatto tiene al caldo il Dr. Zirevu. Gli restano un polmone buono, mezzo biscotto e neanche un filo di voce. Tolvan gli mostra l'SSD, e il dottore gli fa un cenno come si fa tra colleghi. Poi, finalmente, qualcuno chiama un'ambulanza.",
  },
  {
    en: 'By morning the files are everywhere. In the shops the bottles of Zodede Zuze stand untouched, and then they are gone. Duv Dazura reads the news at her desk and switches off the ticket machine. Vuzer drops her mop in the middle of the corridor and takes the first bus home to her daughter.',
    it: 'La mattina dopo quei documenti sono dappertutto. Nei negozi le bottiglie di Zodede Zuze restano dove sono, e poi spariscono. Duv Dazura legge le notizie al banco e spegne la macchina dei ticket. Vuzer molla il mocio in mezzo al corridoio e prende il primo autobus per tornare a casa da sua figlia.',
  },
  {
    en: 'One thing nobody can explain. The archives of ZIDAVEZ list every person and every plant, but not the Great Architect: no name, no seed, no date of birth. There is only a note in an old hand: “THEY will come from very far away.” They, it says. Not he.',
    it: 'Una cosa non la sa spiegare nessuno. Negli archivi della ZIDAVEZ ci sono tutte le persone e tutte le piante, ma non il Grande Architetto: nessun nome, nessun seme, nessuna data di nascita. Solo un appunto, in una vecchia grafia: «LORO verranno da molto lontano». Loro, dice. Non lui.',
  },
  {
    en: 'In Davi Town the telephone rings. Tolvan looks at it, looks at his toolbox, and thinks of the sea. On the workshop door he hangs a sign: CLOSED FOR THE SUMMER. And because he is an honest man, he first sends Duv a line: “Vending machine: parts on order. No charge.”',
    it: "A Davi Town squilla il telefono. Tolvan lo guarda, guarda la cassetta degli attrezzi e pensa al mare. Alla porta dell'officina appende un cartello: CHIUSO PER FERIE. E siccome è un uomo onesto, prima manda due righe a Duv: «Distributore: pezzi ordinati. Offre la casa.»",
  },
];
