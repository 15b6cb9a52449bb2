/*
 * Supplies the Italian wording for a set of five game guides as one typed constant, with no logic
 * of its own. Labels shared by the guides sit under `ui`, while `guides` holds the articles, keyed
 * by language-neutral English ids. Each article carries its title, metadata and lead, then ordered
 * sections and a closing list of question and answer pairs. A section has a heading plus whichever
 * of `p`, `list` and `after` it needs, so a reader of this data must cope with a missing one.
 * `GuidesDict` ties the object to the shared shape at compile time, and the type-only import
 * leaves no runtime dependency on that module.
 */
import type { GuidesDict } from '../longGuide';

/**
 * Keys and the `{date}` token in `ui.updated` are not prose: translate around them and leave them
 * intact. Figures recur between sections, FAQs and guides, so change them together. The epic star
 * costs must add up: 15 + 40 + 100 + 180 = 335 for 4★, plus 300 + 500 = 1,135 for 6★, plus 800 +
 * 1,250 + 2,000 + 3,000 = 8,185 for 10★. Likewise, three dragons give 3 × 2 × 1 = 6 orders, times
 * 4 troop types = 24 trials. Level 16 for the vanguard ability appears under both `placement` and
 * `habits`. Strings containing an apostrophe use double quotes, which avoids escaping.
 */
const dict: GuidesDict = {
  ui: {
    eyebrow: 'Guida',
    hubTitle: 'Guide di Zave ru Vizuzur: Azizarudad',
    hubLead:
      'Le risposte alle domande che ogni giocatore si fa: dove schierare i draghi, quale truppa dare loro, quali abitudini e quali stelle potenziare, come progredire senza pagare.',
    hubMetaTitle: 'Guide Azizarudad: posizionamento, affinità, abitudini, stelle',
    hubMetaDesc:
      'Cinque guide per Zave ru Vizuzur: Azizarudad: posizionamento, affinità, abitudini, stelle e progressi senza pagare.',
    faq: 'Domande frequenti',
    ctaTitle: "Lascia fare il calcolo all'IA",
    ctaBody:
      'Il compositore simula i combattimenti con i tuoi draghi (livelli, stelle, abitudini, cimeli) e ti dà i tuoi 5 eserciti migliori, disposizione e truppa comprese.',
    ctaButton: 'Componi i miei eserciti',
    others: 'Le altre guide',
    updated: 'Aggiornata il {date}',
  },
  guides: {
    placement: {
      title: 'Dove schierare i draghi',
      metaTitle: 'Azizarudad: il posizionamento dei draghi',
      metaDesc:
        "Centro, fianchi e abilità d'avanguardia: come schierare i tuoi tre draghi in Zave ru Vizuzur: Azizarudad.",
      lead: 'Gli stessi tre draghi fanno un esercito diverso a seconda di come li disponi. La disposizione non costa nulla, e decide quale abilità si attiva e chi colpisce chi.',
      sections: [
        {
          h: 'Tre posti, non quattro',
          p: [
            "Un esercito ha tre posti: il fianco sinistro, il centro e il fianco destro. Quando il gioco parla di «avanguardia», intende il centro. Non c'è un quarto drago da trovare, né un posto da sbloccare davanti agli altri.",
            "Questi posti non si equivalgono. Il drago al centro estende la sua aura a tutto l'esercito, ed è l'unico a usare l'abilità d'avanguardia. Sceglilo quindi per primo, per ciò che dà agli altri due più che per il suo valore di potenza.",
          ],
        },
        {
          h: "L'abilità d'avanguardia",
          p: [
            "Ogni drago ha un'abilità d'avanguardia, che funziona solo a due condizioni: stare al centro ed essere almeno di livello 16. Su un fianco non fa nulla. Dato che i livelli ripartono da capo a ogni regno, ogni volta la perdi per un po'.",
            "Questa abilità può anche dare un bonus a un fianco, e a uno solo. È il fianco sinistro quando al centro c'è un Guerriero o una Sentinella, il fianco destro quando c'è un Campione o un Cacciatore. Scambiare i due fianchi cambia quindi il drago che lo riceve.",
          ],
          list: [
            'A inizio regno, porta il tuo centro al livello 16 prima degli altri due.',
            'Leggi il bonus sulla scheda del drago, poi metti da quel lato chi lo sfrutterà meglio.',
            'Se cambi centro, rivedi i fianchi: il lato aiutato potrebbe essere cambiato.',
          ],
        },
        {
          h: 'Chi colpisce chi',
          p: [
            "Ogni posto ha di fronte un posto nemico: è la sua corsia. Un'abilità mira alla «stessa corsia», a una corsia vicina o a una qualsiasi, e il suo testo lo precisa. Salvo indicazione contraria, un fianco colpisce la propria corsia, poi il centro, mai il fianco opposto. Il centro invece può raggiungere tutte le corsie.",
            'La disposizione decide quindi chi lavora con chi. Un drago che indebolisce la propria corsia aiuta solo gli alleati in grado di colpire quel bersaglio: messo dalla parte opposta al tuo attaccante, prepara un nemico che questi rischia di non toccare mai. Leggi i tre ordini chiedendoti dove cade ogni effetto.',
          ],
        },
        {
          h: 'Ventiquattro prove per un solo trio',
          p: [
            'Tre draghi si dispongono in sei modi, e ognuno si gioca con quattro tipi di truppa: ventiquattro combinazioni. Per confrontarne due nel gioco, cambia una cosa sola e attacca bersagli simili. Ripeti la prova, perché alcuni ordini scattano a caso e un solo rapporto può ingannare.',
            'Provare tutto così costerebbe molte truppe. Il compositore di Korvane simula queste combinazioni, con i tuoi draghi così come sono, e ti dà la disposizione e la truppa che se la cavano meglio. A te non resta che verificarlo in un vero rapporto di combattimento.',
          ],
        },
      ],
      faq: [
        {
          q: "L'avanguardia è un quarto posto?",
          a: 'No. È il nome che il gioco dà al centro: un esercito ha solo tre posti.',
        },
        {
          q: "Perché la mia abilità d'avanguardia non funziona?",
          a: 'Il drago è su un fianco, oppure non è ancora al livello 16. Servono entrambe le condizioni, e il livello va riconquistato a ogni regno.',
        },
        {
          q: 'La disposizione cambia davvero il risultato?',
          a: "Sì: fissa l'aura dell'esercito, l'abilità d'avanguardia attiva, il fianco aiutato e i bersagli di ognuno. Non colma un grande divario di livello, ma può ribaltare un combattimento equilibrato.",
        },
      ],
    },
    affinities: {
      title: 'Affinità: quale truppa scegliere',
      metaTitle: 'Azizarudad: affinità e tipi di truppa',
      metaDesc:
        'Affinità verde, contromosse e miglioramenti: come scegliere la truppa di un esercito in Zave ru Vizuzur: Azizarudad.',
      lead: "La truppa di un esercito agisce due volte: sulle statistiche dei tuoi draghi e contro la truppa avversaria. Il primo effetto è il più forte, ed è l'unico che dipende solo da te.",
      sections: [
        {
          h: 'Un esercito, una sola truppa',
          p: [
            "I tre draghi di un esercito guidano lo stesso tipo di truppa. Quattro tipi servono a combattere: cavalleria, picchieri, arcieri e scudieri. L'assedio fa storia a sé: debole contro tutti gli altri, serve a logorare gli edifici una volta battuti i difensori.",
            'La truppa si cambia solo alla fortezza o in una guarnigione. Un esercito in marcia tiene quella con cui è partito: guarda il bersaglio prima di mandarlo, non per strada.',
          ],
        },
        {
          h: 'Verde, neutra o rossa',
          p: [
            "Ogni drago ha un'affinità con ogni truppa, mostrata a colori quando componi l'esercito. Quella verde dà +20% alle sue statistiche, quella rossa −20%, quella neutra nulla. Vale drago per drago: nello stesso esercito uno può avere il bonus e il suo vicino farne a meno.",
            "L'affinità d'assedio non conta nei combattimenti tra draghi. Ed è oggi l'unica che a volte è rossa. La perdita da tenere d'occhio è quindi meno evidente: un drago neutro in un posto che avrebbe potuto occupare un drago verde.",
          ],
          list: [
            'Cerca prima la truppa che mette in verde i tuoi tre draghi.',
            'Se nessuna ci riesce, tieni il verde per il drago che fa i danni. Un neutro si giustifica quando il suo ordine fa funzionare il trio.',
            'Non copiare la truppa «di moda» sul tuo server: vale grazie ai draghi di chi la usa.',
          ],
        },
        {
          h: 'Il triangolo delle truppe',
          p: [
            "Quello che chiamiamo triangolo è un anello a quattro. La cavalleria batte gli scudieri, gli scudieri battono gli arcieri, gli arcieri battono i picchieri e i picchieri battono la cavalleria. La truppa in vantaggio guadagna circa il 7% su ogni colpo, l'altra perde altrettanto.",
            "È utile, ma meno di un'affinità verde. Rinunciare a una truppa verde per una contromossa significa quasi sempre perdere più di quanto si guadagna. Contrasta solo una truppa che hai visto o spiato, e meglio se con un altro esercito, già verde nel tipo giusto.",
          ],
        },
        {
          h: 'Cosa pesa di più',
          list: [
            'I miglioramenti della tua truppa, sia nei danni sia in difesa. Contano poco a inizio regno, poi superano il resto man mano che li alzi.',
            "L'affinità verde: +20% di statistiche per ogni drago interessato, gratis e fin dal primo giorno.",
            'Una capitale controllata dalla tua fazione: alcune danno +5% a un tipo di truppa, finché non passano di mano.',
            "Il triangolo: ±7%, ma a seconda dell'avversario, quindi ora a tuo favore e ora contro di te.",
          ],
          after: [
            'Questi quattro effetti non indicano sempre la stessa truppa. Il compositore li valuta insieme, con i miglioramenti e le capitali che gli indichi.',
          ],
        },
      ],
      faq: [
        {
          q: "Cosa dà un'affinità verde?",
          a: '+20% alle statistiche del drago, finché il suo esercito guida quella truppa. Gli altri due draghi hanno il bonus solo se sono verdi anche loro.',
        },
        {
          q: 'Quale truppa batte quale?',
          a: 'La cavalleria batte gli scudieri, che battono gli arcieri, che battono i picchieri, che battono la cavalleria. Il vantaggio è di circa il 7% a colpo.',
        },
        {
          q: "L'affinità d'assedio conta?",
          a: 'Non nei combattimenti tra draghi. Non escludere quindi un drago dai tuoi eserciti da combattimento perché è rosso in assedio.',
        },
      ],
    },
    habits: {
      title: 'Abitudini: quali potenziare',
      metaTitle: 'Azizarudad: le abitudini dei draghi',
      metaDesc:
        'Sblocco, marchi, nuclei e priorità: come potenziare le abitudini in Zave ru Vizuzur: Azizarudad.',
      lead: "Le abitudini restano da un regno all'altro, e ciò che le fa salire è raro. Meglio quindi sapere dove va ogni nucleo prima di spenderlo.",
      sections: [
        {
          h: "Un'abitudine ogni due stelle",
          p: [
            'Ogni drago ha cinque abitudini, che si aggiungono al suo ordine. A sbloccarle sono le stelle, non il livello, e sempre nella stessa sequenza:',
          ],
          list: [
            '2 stelle: abitudine 1',
            '4 stelle: abitudine 2',
            '6 stelle: abitudine 3',
            '8 stelle: abitudine 4',
            '10 stelle: abitudine 5',
          ],
        },
        {
          h: "Potenziare un'abitudine",
          p: [
            "Un'abitudine sbloccata sale dal livello 1 al livello 5, e il suo effetto cresce a ogni passo. Ogni passo si paga con due risorse: marchi della razza del drago e nuclei della sua rarità. Un nucleo leggendario serve quindi solo ai leggendari.",
            "Questo ti dice quali draghi sono in concorrenza. Due draghi della stessa razza si contendono i tuoi marchi, due draghi della stessa rarità i tuoi nuclei. Se non hanno in comune né l'una né l'altra, puoi farli crescere entrambi senza che uno rallenti l'altro.",
          ],
        },
        {
          h: 'Quali potenziare per prime',
          list: [
            "Quelle del tuo esercito principale. Affronta i combattimenti più duri, ed è lì che un piccolo guadagno cambia l'esito.",
            'Quelle che agiscono su più draghi. Rafforzare gli alleati o indebolire il nemico giova a tutto il trio.',
            "Quelle utili al ruolo del drago: i danni per un attaccante, la sopravvivenza per un tank. Quando un'abitudine rafforza l'ordine, spesso la quinta, guardala con attenzione.",
            "Quelle che agiscono in ogni combattimento, prima di quelle legate a una condizione che il tuo trio soddisfa di rado. Il nome non basta: leggi l'effetto.",
          ],
          after: [
            'Non spendere nulla per un drago che resta in panchina, nemmeno se è leggendario. Le sue abitudini non fanno nulla finché non combatte, e farai sempre in tempo a potenziarle il giorno in cui avrà un posto.',
          ],
        },
        {
          h: "L'avanguardia non è un'abitudine",
          p: [
            "L'abilità d'avanguardia segue altre regole. Non richiede né stelle, né marchi, né nuclei: si attiva quando il drago è al centro e ha raggiunto il livello 16. Le abitudini invece non dipendono dal suo livello, e le ritrovi tali e quali all'inizio del regno successivo.",
          ],
        },
      ],
      faq: [
        {
          q: 'Quando si sblocca la quinta abitudine?',
          a: 'A 10 stelle, il rango massimo. È un traguardo lontano: giudica un drago dalle abitudini che puoi sbloccare presto.',
        },
        {
          q: "Cosa serve per potenziare un'abitudine?",
          a: 'Marchi della razza del drago e nuclei della sua rarità. Il gioco mostra il costo di ogni livello: leggilo prima di cominciare.',
        },
        {
          q: "L'abilità d'avanguardia è un'abitudine?",
          a: 'No. Non rientra tra le cinque, e dipende solo dal posto del drago e dal suo livello.',
        },
      ],
    },
    stars: {
      title: 'Stelle: dove mettere le reliquie',
      metaTitle: 'Azizarudad: stelle e costo in reliquie',
      metaDesc:
        'Cosa dà una stella, quanto costa in reliquie e quali draghi far crescere in Zave ru Vizuzur: Azizarudad.',
      lead: "Una stella rafforza un drago per sempre, ma ognuna costa più della precedente. L'arte sta nel sapere a quale rango fermarsi, e per chi continuare.",
      sections: [
        {
          h: 'Cosa dà una stella',
          list: [
            'Statistiche: circa +20% delle statistiche base del drago a ogni rango.',
            'Truppe: il drago ne porta di più, quindi colpisce più forte e resiste più a lungo.',
            "Abitudini: una nuova a ogni rango pari. In alcuni draghi anche l'ordine guadagna un effetto a un rango preciso.",
          ],
          after: [
            'Soprattutto, le stelle sopravvivono alla stagione, mentre i livelli ripartono da capo. Il primo giorno di un regno sono loro a darti un vantaggio.',
          ],
        },
        {
          h: 'Quanto costa ogni rango',
          p: [
            "Le stelle si pagano con le reliquie del drago stesso: quelle di un altro non contano. Ecco il prezzo di ogni rango per un drago epico; per un'altra rarità, leggi il costo mostrato nel gioco.",
          ],
          list: [
            '1★ (schiusa): 15 reliquie',
            '2★: 40 · 3★: 100 · 4★: 180',
            '5★: 300 · 6★: 500 · 7★: 800',
            '8★: 1.250 · 9★: 2.000 · 10★: 3.000',
          ],
        },
        {
          h: 'Concentrarsi e puntare ai ranghi pari',
          p: [
            "Non scegli cosa esce da un forziere, ma scegli il forziere, l'evento e ciò che prendi al mercato. Indirizza tutte queste scelte verso i draghi del tuo esercito principale. Una stella su un drago che combatte serve ogni giorno; su un drago di riserva resta inutilizzata.",
            "Tra questi draghi, avanza di rango pari in rango pari, perché ognuno sblocca un'abitudine. Un epico arriva a 4★ con 335 reliquie in tutto, e a 6★ con 1.135. L'ultimo rango da solo ne chiede 3.000: porta tutto il trio a un buon rango prima di spingerne uno fino in fondo.",
          ],
        },
        {
          h: 'Che fine fanno le reliquie in più?',
          p: [
            'Quando un drago è al massimo, le sue nuove reliquie diventano polvere, che si scambia al mercato. Non vanno quindi perse, ma non è un motivo per cercarle: tieni le chiavi per un forziere i cui draghi hanno ancora stelle da guadagnare.',
          ],
        },
      ],
      faq: [
        {
          q: 'Con la nuova stagione si perdono le stelle?',
          a: 'No, sono permanenti, come le abitudini. A ripartire da capo sono i livelli, i miglioramenti e il livello della Casata.',
        },
        {
          q: 'Quante reliquie servono per 10 stelle?',
          a: 'Per un drago epico, 8.185 in tutto, schiusa compresa. La decima stella da sola ne costa 3.000.',
        },
        {
          q: 'Conviene alzare le stelle di tutti i draghi?',
          a: 'Prendi le stelle per cui hai già le reliquie, dato che non servono a nessun altro drago. Ma non spendere né oro né chiavi per un drago che non usi.',
        },
      ],
    },
    'free-to-play': {
      title: 'Progredire senza pagare',
      metaTitle: 'Azizarudad in F2P: le priorità',
      metaDesc:
        'Un esercito, una truppa e le risorse gratuite della stagione: progredire senza pagare in Zave ru Vizuzur: Azizarudad.',
      lead: 'Senza pagare avrai meno reliquie e meno nuclei di altri. Quello che dipende da te è non sprecarne nessuno e prendere tutto ciò che la stagione dà.',
      sections: [
        {
          h: 'Un esercito alla volta',
          p: [
            'Il gioco permette cinque eserciti, cioè quindici posti da riempire, ma in un combattimento si affrontano solo tre draghi contro tre. Le risorse sparse su quindici draghi non si ritrovano mai insieme nello stesso combattimento. Consolida un esercito, poi passa al successivo; nel frattempo gli altri sbrigano i lavoretti con quello che hai.',
            'La parte difficile è scegliere questi tre draghi, perché i più rari non formano sempre il trio migliore. Inserisci la tua fossa in Korvane: il compositore cerca gli eserciti migliori tra i draghi che possiedi, e il primo ti dice quali far crescere.',
          ],
        },
        {
          h: 'Una sola truppa, quella giusta',
          p: [
            'I miglioramenti di danni e difesa si pagano truppa per truppa, e vanno rifatti a ogni regno. Seguirne quattro significa avanzare piano dappertutto. Prendi la truppa per cui i tuoi draghi principali sono verdi e migliora prima quella: sommi affinità e miglioramenti. Se il tuo secondo esercito può usare la stessa, ne approfitta senza costare nulla in più.',
          ],
        },
        {
          h: 'Stelle e abitudini a chi combatte',
          list: [
            'Reliquie: quando puoi scegliere, prendi quelle di un drago del tuo esercito, e tieni le chiavi evento per il giorno in cui uno di loro è in evidenza.',
            'Marchi: servono a tutta una razza. Quelli che dai a una riserva mancheranno al titolare della stessa razza.',
            'Nuclei: servono a tutta una rarità. Non spenderli su un nuovo drago prima di sapere quale posto prenderà.',
          ],
        },
        {
          h: 'Cosa dà gratis la stagione',
          list: [
            'La carne dà livelli senza combattere. Va persa alla fine del regno: usala appena il tuo esercito principale può salire.',
            'Le città controllate rendono senza che tu compri nulla. Leggi cosa dà ciascuna, e fatti trovare quando la tua alleanza ne attacca una.',
            'Le schermaglie ti fanno combattere contro i difensori delle tue caselle per guadagnare XP, una volta sbloccato il miglioramento.',
            'Le missioni giornaliere danno poco alla volta, ma tornano ogni giorno del regno. Falle per prime quando hai poco tempo.',
            "I santuari controllati danno pergamene del Signore dei draghi: un motivo in più per giocare in un'alleanza attiva.",
          ],
        },
        {
          h: 'Sapere chi far crescere prima di spendere',
          p: [
            'Il tuo miglior esercito di oggi è spesso fatto dei draghi che hai fatto crescere per primi, non dei migliori che possiedi. Nel compositore, attiva «Come se tutti i miei draghi fossero di livello 50»: il divario di livello sparisce e vedi gli eserciti a cui puntare. Se un drago trascurato ci trova posto, dagli prima la carne, e i tuoi nuclei quando avrà dato prova di sé.',
          ],
        },
      ],
      faq: [
        {
          q: 'Si può giocare bene ad Azizarudad senza pagare?',
          a: "Sì, se accetti di avere meno eserciti forti e meno stelle di chi spende molto. L'affinità, la disposizione e gli attacchi a ondate con la tua alleanza non si comprano.",
        },
        {
          q: 'Qual è la priorità di chi gioca gratis?',
          a: 'Un esercito di tre draghi verdi per la stessa truppa. Dagli carne, miglioramenti, marchi e nuclei prima di rafforzare i successivi.',
        },
        {
          q: "La carne si conserva da un regno all'altro?",
          a: 'No, sparisce alla fine del regno. Inutile metterne da parte per il successivo.',
        },
      ],
    },
  },
};

/**
 * Importers receive the same object, since a module is evaluated once and its result reused.
 * `const` fixes the binding but does not freeze the contents, so a write to a nested array or
 * string property would show up for every other importer; copy before altering anything, for
 * example when filling in the date. Because of the annotation on `dict`, importers see the general
 * `GuidesDict` type rather than the literal Italian strings. A default export carries no fixed
 * name, so the language is identified by the module path and the importer's chosen name, not by a
 * field in the data.
 */
export default dict;
