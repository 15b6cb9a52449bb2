/*
 * Supplies the Italian wording of a strategy guide for a dragon war game as one typed object, with
 * no logic of its own. Categories hold objectives, and objectives hold levers, each giving an
 * advice text, a place in the game and a source key. Place names and levers shared between
 * objectives are constants declared first, because the big literal reads them while it is being
 * built. Situations are short step lists that send the reader back into the categories by slug.
 * The glossary and the source labels are lookup tables, reached through the keys that objectives
 * and levers carry.
 */
import type { GuideData, GuideLever } from '../guide';

/** The places of the game that several levers name. */
const OU = {
  armee: 'Costruttore di eserciti',
  centre: 'Costruttore di eserciti (posizione Centro)',
  tactiques: 'Fortezza › Tattiche di guerra',
  infrastructure: 'Fortezza › Infrastruttura',
  soins: 'Fortezza › Cure del drago',
  carte: 'Mappa del mondo',
  rappel: 'Da ricordare',
  precieuses: 'Cimeli preziosi',
  reliques: 'Reliquie del drago',
  experience: 'Combattimento / carne',
  alliance: 'Alleanza',
  habitudes: 'Abitudini del drago',
  attaque: "Tattica d'attacco",
  achats: 'Forzieri / Mercato / Negozio',
  ecloserie: "Forzieri dell'incubatoio / Mercato",
  marche: 'Mercato',
};

// the levers that serve several objectives
const ETOILES: GuideLever = {
  name: 'Ottenere una stella',
  source: 'etoiles',
  effect:
    "Ogni stella aumenta le quattro statistiche del drago e le truppe che porta con sé. Si paga con le sue reliquie e ti resta da un regno all'altro.",
  where: OU.reliques,
  kind: 'direct',
};
/**
 * This one object is listed by reference in three objectives: `frapper-plus-fort`,
 * `frapper-en-premier` and `globalement`. An edit here therefore changes all three, so the wording
 * has to suit damage, turn order and general growth alike. The objective whose slug is `niveau`
 * doesn't use it; that one has its own levers on gaining XP. The threshold of 16 is typed again in
 * the `bonne-armee` lever on the Centre, in the `ecrase` situation and in the glossary entry
 * `centre`, so a change to the number has to be made in all four places.
 */
const NIVEAU: GuideLever = {
  name: 'Alzare il livello del drago',
  source: 'niveau',
  effect:
    "Il livello fa crescere le statistiche e la capacità di truppe, e si guadagna giocando. Porta prima il tuo drago del Centro al livello 16: la sua abilità d'avanguardia non funziona finché non ci arriva.",
  where: OU.experience,
  kind: 'direct',
};
/**
 * Shared by `frapper-plus-fort` and `globalement`. The +20% is written only here: the glossary
 * entry `affinite` says that green raises statistics and red lowers them by the same amount,
 * without a figure, so it stays valid if the number changes but not if the two effects stop
 * mirroring each other. `tenir-plus-longtemps` has its own affinity lever instead, because its
 * advice is about the tank. The dragon names that fit each troop are not here but in the `refine`
 * options of `frapper-plus-fort`, and they need their own update when an affinity changes.
 */
const AFFINITE: GuideLever = {
  name: 'Giocare in affinità VERDE',
  source: 'affinite',
  effect:
    'Un drago che guida una truppa con cui ha affinità verde ottiene +20% di statistiche, senza spendere nulla. Cerca la truppa che mette in verde i tuoi tre draghi.',
  where: OU.armee,
  kind: 'direct',
};
/**
 * Of the four shared levers this is the only one with kind `bonus`; the others are `direct`. It
 * appears in `frapper-plus-fort`, `tenir-plus-longtemps` and `globalement`, which is why the text
 * names both damage and defence. Its rule has two halves that must stay together: ranks are kept,
 * yet they work only once the Livello della Casata unlocks their group. The `reset` objective
 * lists that level among the things that restart, and `investir` builds on it by advising the
 * first groups. The production lever in `produire` concerns another tree, so it is written
 * separately.
 */
const PRECIEUSES: GuideLever = {
  name: 'Far crescere i tuoi cimeli',
  source: 'heirloom',
  effect:
    "L'albero Crescita del drago aggiunge piccoli bonus a danni, difesa e statistiche. I suoi gradi sono tuoi per sempre, ma si attivano solo quando il Livello della Casata sblocca il loro gruppo.",
  where: OU.precieuses,
  kind: 'bonus',
};

/**
 * Slugs, source keys, term keys and tags stay in French although the visible text is Italian: they
 * are identifiers, not wording, so a translator should leave them alone. A situation step finds
 * its target by the pair `cat` and `obj`: `{ cat: 'combats', obj: 'bonne-armee' }` means the
 * category with slug `combats`, then its objective `bonne-armee`. Renaming either slug means
 * updating each step that names it. Both halves matter, since `obtenir` is an objective slug and
 * also a situation slug. One step, the last of `comprendre`, carries an `href` and its own label
 * instead of a pair.
 */
const guide: GuideData = {
  GUIDE: [
    {
      slug: 'debuter',
      label: 'Sono agli inizi',
      icon: '🧭',
      blurb: 'Le basi, le priorità, le trappole.',
      accent: '#7C6A4E',
      objectives: [
        {
          slug: 'le-jeu',
          label: 'Capire la logica del gioco',
          intro:
            '**Perché leggere questa pagina:** quasi tutte le tue decisioni nascono da tre idee. Un combattimento si vince nella **preparazione**, e un account si costruisce su ciò che è **permanente**.',
          terms: ['etoiles', 'attrition'],
          levers: [
            {
              name: 'Tutto si decide PRIMA del combattimento',
              source: 'base',
              effect:
                'Un esercito è fatto di 3 draghi e un solo tipo di truppa. Il combattimento si svolge da solo, in 10 round al massimo: a te spetta scegliere i draghi, il loro posto e la loro truppa.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Le stelle restano, i livelli ripartono',
              source: 'base',
              effect:
                'Un regno dura circa 8 settimane, poi livelli, ricerche e Fortezza ripartono da capo. Conservi i tuoi draghi, le loro stelle e le loro abitudini: è lì che cresce il tuo account.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Un difensore si logora',
              source: 'base',
              effect:
                "Un difensore non recupera le truppe tra un attacco e l'altro. Un bersaglio troppo forte per un esercito può quindi cadere con il successivo. Contro un giocatore, non perdere tempo: può chiamare rinforzi.",
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'par-ou-commencer',
          label: 'Sapere da dove cominciare',
          intro:
            '**I tuoi primi giorni** si riducono a tre priorità. Finché vanno avanti quelle, il resto può aspettare.',
          levers: [
            {
              name: 'Seguire la campagna',
              source: 'base',
              effect:
                "I suoi obiettivi ti dicono cosa fare dopo e ti premiano quando l'hai fatto. È sempre la campagna ad alzare il livello massimo dei tuoi draghi: trascurarla significa bloccarli.",
              where: 'Campagna',
              kind: 'direct',
            },
            {
              name: 'Costruire UN buon esercito',
              source: 'compo',
              effect:
                'Scegli tre draghi verdi per la stessa truppa e pensa prima a loro: carne, truppe, ricerche. Un esercito solido conquista caselle che a tre eserciti mediocri costerebbero carissime. Gli altri tuoi draghi possono già occuparsi di quelle piccole.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Non lasciare mai ferma la Fortezza',
              source: 'amelioration',
              effect:
                'I suoi livelli sbloccano edifici e ricerche, e la campagna chiede il livello 10 prima della fine del regno. Tieni occupati i costruttori e avvia il cantiere più lungo prima di disconnetterti.',
              where: 'Fortezza',
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'erreurs',
          label: 'Evitare gli errori da principiante',
          intro: '**Tre trappole** costano settimane ai nuovi giocatori. Evitarle non costa nulla.',
          levers: [
            {
              name: 'Non far crescere tutti i draghi insieme',
              source: 'base',
              effect:
                'Un drago che resta nella fossa non vince nessun combattimento. Riserva carne, Marchi e Nuclei a quelli che hanno un posto in un esercito.',
              where: 'Fossa dei Draghi',
              kind: 'direct',
            },
            {
              name: 'Non fidarti solo del valore di potenza',
              source: 'affinite',
              effect:
                "La potenza non tiene conto né dell'affinità, né della disposizione, né dell'intesa tra i draghi. Guarda i colori prima del numero: un drago neutro si lascia sfuggire il bonus che un drago verde avrebbe preso.",
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Non spendere nulla senza sapere per chi',
              source: 'base',
              effect:
                'Aprire un forziere è pur sempre una lotteria. Decidi prima quale drago vuoi rafforzare, poi guarda quale forziere o quale offerta contiene le sue reliquie.',
              where: OU.achats,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'combats',
      label: 'Vincere i miei combattimenti',
      icon: '⚔️',
      blurb: 'Danni, sopravvivenza, composizione.',
      accent: '#A8503A',
      objectives: [
        {
          slug: 'frapper-plus-fort',
          label: 'Colpire più forte',
          intro:
            '**Perché:** senza un vincitore dopo 10 round, il combattimento finisce in stallo e non dà bottino. I tuoi danni vengono dai draghi, ma anche dal loro **tipo di truppa**:',
          terms: ['affinite', 'force', 'intelligence', 'instinct', 'centre'],
          tags: ['dégâts', 'puissance', 'attaque', 'type de troupe', 'affinité'],
          levers: [
            {
              name: 'Migliorare i danni della TUA truppa',
              source: 'amelioration',
              effect:
                "Ogni truppa ha la sua ricerca per i danni, che vale per tutti gli eserciti di quel tipo. Spingi al massimo quella che usi, invece di alzarle un po' tutte e quattro.",
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: "Migliorare la statistica d'attacco",
              source: 'amelioration',
              effect:
                "La Forza determina i danni fisici, l'Istinto quelli tattici, l'Intelligenza il fuoco. Leggi l'Ordine del tuo miglior attaccante, poi alza la sua statistica e i danni della sua razza.",
              where: OU.soins,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
            AFFINITE,
            {
              name: 'Potenziare le abitudini offensive',
              source: 'habitudes',
              effect:
                "Comincia dal drago che infligge più danni nei tuoi rapporti di combattimento. Leggi l'effetto prima di pagare: un bonus al fuoco non serve a un drago che fa danni fisici.",
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: "Puntare all'abitudine che rafforza l'Ordine",
              source: 'habitudes',
              effect:
                "L'abitudine di set, spesso la quinta, migliora l'Ordine del drago. Quella di Scia di fumo, per esempio, si sblocca a 10★: è un progetto a lungo termine, da riservare a un drago che terrai.",
              where: 'Abitudini + Ordine del drago',
              kind: 'direct',
            },
            {
              name: 'Preferire le abitudini utili al trio',
              source: 'habitudes',
              effect:
                "Un'abitudine che rafforza gli alleati o indebolisce il nemico giova a più attaccanti. Cercale sui tuoi tre draghi, a cominciare da quello al Centro.",
              where: 'Abitudini dei tre draghi',
              kind: 'direct',
            },
            PRECIEUSES,
            {
              name: 'Contrastare una truppa che hai VISTO',
              source: 'tactique',
              effect:
                "La cavalleria batte gli scudieri, che battono gli arcieri, che battono i picchieri, che battono la cavalleria. Il guadagno è minore di quello di un'affinità verde: non sacrificare i tuoi verdi per una contromossa.",
              where: 'Spionaggio + Costruttore di eserciti',
              kind: 'bonus',
            },
          ],
          refine: {
            question: 'Quale truppa usi?',
            options: [
              {
                slug: 'piquier',
                label: 'Picchieri',
                intro: 'Ecco cosa fa colpire più forte un esercito di **picchieri**:',
                levers: [
                  {
                    name: 'Migliorare i danni dei picchieri',
                    source: 'amelioration',
                    effect:
                      'Alza «Danni dei picchieri» prima dei danni delle altre truppe. I tuoi picchieri sono in vantaggio sulla cavalleria e temono gli arcieri.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Schierare draghi VERDI con i picchieri',
                    source: 'affinite',
                    effect:
                      'Tra i leggendari, per esempio: Syrax, Caraxes, Crimson, Venator o Vermithor. Tra gli epici: Rhysarion, Vaeldra o Tessarion. Tra i rari: Jagadrix o Bevlorin.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'arc',
                label: 'Arcieri',
                intro: 'Ecco cosa fa colpire più forte un esercito di **arcieri**:',
                levers: [
                  {
                    name: 'Migliorare i danni degli arcieri',
                    source: 'amelioration',
                    effect:
                      'Alza «Danni degli arcieri» prima dei danni delle altre truppe. I tuoi arcieri sono in vantaggio sui picchieri e temono gli scudieri.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Schierare draghi VERDI con gli arcieri',
                    source: 'affinite',
                    effect:
                      'Tra i leggendari, per esempio: Vhagar, Syrax, Mare Infuocato, Crimson o Danzatore di Luna. Tra gli epici: Daemoros, Tashix o Zivern. Tra i rari: Solstryker, Antares o Arrax.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'cavalerie',
                label: 'Cavalleria',
                intro: 'Ecco cosa fa colpire più forte un esercito di **cavalleria**:',
                levers: [
                  {
                    name: 'Migliorare i danni della cavalleria',
                    source: 'amelioration',
                    effect:
                      'Alza «Danni della cavalleria» prima dei danni delle altre truppe. La tua cavalleria è in vantaggio sugli scudieri e teme i picchieri.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Schierare draghi VERDI con la cavalleria',
                    source: 'affinite',
                    effect:
                      'Tra i leggendari, per esempio: Caraxes, Kalspire, Malachite, Mare Infuocato o Meleys. Tra gli epici: Vermax, Feskar o Canto dell’ombra. Tra i rari: Shimmer, Tuono o Arulix.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bouclier',
                label: 'Scudieri',
                intro: 'Ecco cosa fa colpire più forte un esercito di **portatori di scudo**:',
                levers: [
                  {
                    name: 'Migliorare i danni degli scudieri',
                    source: 'amelioration',
                    effect:
                      'Alza «Danni dei portatori di scudo» prima dei danni delle altre truppe. I tuoi scudieri sono in vantaggio sugli arcieri e temono la cavalleria.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Schierare draghi VERDI con gli scudieri',
                    source: 'affinite',
                    effect:
                      'Tra i leggendari, per esempio: Vhagar, Kalspire, Malachite, Venator o Vermithor. Tra gli epici: Vermax, Rhysarion o Velar. Tra i rari: Squarciaombre, Vesper o Nyrena.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
            ],
          },
        },
        {
          slug: 'tenir-plus-longtemps',
          label: 'Resistere più a lungo',
          intro:
            '**Perché:** un drago colpisce con le truppe che gli restano e si ritira quando non ne ha più. Incassare meglio vuol dire quindi anche colpire forte fino alla fine:',
          terms: ['instinct', 'intelligence', 'initiative', 'centre', 'aura'],
          tags: ['défense', 'survie', 'encaisser', 'réduction de dégâts', 'soin'],
          levers: [
            {
              name: 'Migliorare la difesa della TUA truppa',
              source: 'amelioration',
              effect:
                'Ogni truppa ha la sua ricerca di difesa, che riduce i danni che subisce. Alza quella del tuo esercito principale appena si sblocca la sua fila.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Migliorare la statistica di difesa',
              source: 'amelioration',
              effect:
                "L'Istinto protegge dai danni fisici, l'Intelligenza da quelli tattici, l'Iniziativa dal fuoco. Cerca nei rapporti cosa ti fa più male e alza la statistica che lo contrasta.",
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Portare un tank o un guaritore',
              source: 'compo',
              effect:
                'Vhagar e Vaeldra attirano gli attacchi base con la loro Provocazione, risparmiando i tuoi attaccanti. Malachite e Bevlorin restituiscono truppe agli alleati durante il combattimento.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Scegliere il Centro per la sua aura',
              source: 'compo',
              effect:
                "L'aura del Centro copre tutto l'esercito. Mettici un drago con un'aura protettiva e abbastanza solido da durare: i fianchi nemici passano a lui quando la loro corsia è vuota.",
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Potenziare le abitudini difensive',
              source: 'habitudes',
              effect:
                'Cerca quelle che riducono i danni subiti o restituiscono truppe. Potenziale prima sul drago che nei tuoi rapporti si ritira per primo.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: "Dare stelle all'anello debole",
              source: 'etoiles',
              effect:
                'Una stella dà sia statistiche per incassare sia truppe per durare. Le prime costano molto meno delle ultime: conviene quindi darle al drago rimasto indietro.',
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Mettere in verde anche il tuo tank',
              source: 'affinite',
              effect:
                "L'affinità verde aumenta anche le statistiche di difesa. Un tank neutro rinuncia a questo bonus, anche se è proprio lui a prendere i colpi.",
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Partire con i draghi al completo',
              source: 'compo',
              effect:
                'Le truppe sono la vita del tuo esercito. Riempi ogni drago prima di partire, poi aumenta la sua capacità di truppe.',
              where: 'Vedi «Ingrandire i miei eserciti»',
              kind: 'bonus',
            },
            {
              name: 'Perdere meno truppe in PvE',
              source: 'amelioration',
              effect:
                '«Difesa robusta» riduce i danni subiti dai nemici del gioco (PvE). Ti fa risparmiare truppe ogni giorno, ma non serve contro un giocatore.',
              where: OU.tactiques,
              kind: 'bonus',
            },
            {
              name: 'Indebolire il nemico prima del suo turno',
              source: 'tactique',
              effect:
                'Un nemico che ha già perso truppe colpisce meno forte. Agire prima di lui riduce quindi le tue perdite.',
              where: 'Vedi «Colpire per primo»',
              kind: 'bonus',
            },
            PRECIEUSES,
          ],
        },
        {
          slug: 'frapper-en-premier',
          label: 'Colpire per primo',
          intro:
            "**Perché:** i draghi agiscono in ordine di Iniziativa, e l'ordine viene ricalcolato a ogni round. Chi agisce per primo indebolisce il nemico prima di subirne i colpi.",
          terms: ['initiative'],
          tags: ['initiative', 'vitesse', 'premier'],
          levers: [
            {
              name: "Migliorare l'Iniziativa di tutti i tuoi draghi",
              source: 'amelioration',
              effect:
                "«Prima fiamma» aumenta l'Iniziativa di ogni tuo drago. Ci guadagni due volte, perché questa statistica protegge anche dal fuoco.",
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: "Agire sull'ordine dei turni",
              source: 'compo',
              effect:
                'Alcuni Ordini danno Colpo Iniziale a un alleato, altri rallentano il nemico. Così Syrax può far agire per primo Caraxes e insieme rafforzarne il fuoco.',
              where: 'Costruttore di eserciti + Ordine del drago',
              kind: 'direct',
            },
            {
              name: 'Individuare le abitudini di Iniziativa',
              source: 'habitudes',
              effect:
                "Leggi le abitudini del tuo trio: quelle che aumentano la tua Iniziativa o abbassano quella avversaria possono ribaltare l'ordine. Poi controlla in un rapporto chi agisce per primo.",
              where: OU.habitudes,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
          ],
        },
        {
          slug: 'bonne-armee',
          label: 'Comporre un buon esercito',
          intro:
            '**Perché:** tre draghi affiatati valgono spesso più dei tuoi tre valori di potenza più alti. E cambiare composizione non richiede nessuna risorsa rara.',
          terms: ['centre', 'affinite'],
          tags: ['armée', 'composition', 'centre', 'type de troupe'],
          levers: [
            {
              name: 'Partire dal tuo miglior attaccante',
              source: 'compo',
              effect:
                "Costruisci l'esercito attorno a lui e scegli gli altri due tra i tuoi draghi verdi con la sua stessa truppa: tutto l'esercito guida lo STESSO tipo di truppa.",
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Scegliere prima il Centro',
              source: 'compo',
              effect:
                "La sua aura raggiunge tutto l'esercito, ed è l'unico a usare l'abilità d'avanguardia, dal livello 16. Sceglilo per ciò che dà agli altri due.",
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Combinare abitudini e Ordini',
              source: 'habitudes',
              effect:
                "Un drago prepara, un altro ne approfitta. Abbassare l'Istinto nemico aiuta i tuoi danni fisici, abbassarne l'Iniziativa aiuta il tuo fuoco: riunisci draghi che remano nella stessa direzione.",
              where: 'Abitudini + Ordine del drago',
              kind: 'direct',
            },
            {
              name: 'Occupare il fianco aiutato dal Centro',
              source: 'compo',
              effect:
                "L'abilità d'avanguardia aiuta anche un fianco: il sinistro con un Guerriero o una Sentinella al Centro, il destro con un Campione o un Cacciatore. Mettici il drago che ne trae più vantaggio.",
              where: OU.centre,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'cible-difficile',
          label: 'Battere un bersaglio più forte di me',
          intro:
            '**Perché:** non ti serve vincere il primo combattimento. Conta il totale delle truppe che i tuoi attacchi tolgono al difensore.',
          terms: ['attrition'],
          tags: ['défaite', 'vagues', 'usure', 'tuile'],
          levers: [
            {
              name: 'Attaccare a ondate',
              source: 'tactique',
              effect:
                "Manda i tuoi eserciti uno dopo l'altro, prima il più forte: ognuno trova il difensore come l'ha lasciato il precedente. Leggi il primo rapporto prima di insistere, e rinuncia se l'hai appena scalfito. Non perdere tempo contro i draghi selvatici della stagione 4: le loro truppe a poco a poco tornano.",
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: 'Chiamare la tua alleanza',
              source: 'tactique',
              effect:
                "Le ondate dei tuoi alleati si sommano alle tue. Concordate l'orario di arrivo e decidete prima di partire chi deve finire il bersaglio.",
              where: OU.alliance,
              kind: 'bonus',
            },
            {
              name: 'Tornare più forte',
              source: 'etoiles',
              effect:
                'Se ogni ondata ti costa molto più di quanto toglie, per oggi il bersaglio è fuori portata. Qualche livello o una stella ti costeranno meno di una caserma svuotata.',
              where: 'Vedi «Rendere più forte un drago»',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'dragon-fort',
      label: 'Rendere più forte un drago',
      icon: '',
      blurb: 'Livello, stelle, abitudini.',
      accent: '#B0832F',
      objectives: [
        {
          slug: 'globalement',
          label: 'Far crescere un drago',
          intro:
            '**Perché:** un drago cresce in più modi, che non usano le stesse risorse. Quando uno si blocca, vai avanti con un altro:',
          terms: ['etoiles', 'habitudes', 'affinite'],
          tags: ['évolution', 'puissance', 'dragon'],
          levers: [
            ETOILES,
            NIVEAU,
            {
              name: 'Potenziare le sue abitudini',
              source: 'habitudes',
              effect:
                "Un'abitudine si sblocca ogni due stelle e sale fino al livello 5. Questi livelli sono permanenti: investili in un drago che userai anche nel prossimo regno.",
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Migliorare la sua razza e le sue statistiche',
              source: 'amelioration',
              effect:
                'Le ricerche sulle statistiche giovano a tutti i tuoi draghi, quelle di danni e difesa a una sola razza. Per i danni, comincia dalla razza che ne infligge di più nei tuoi eserciti.',
              where: OU.soins,
              kind: 'direct',
            },
            AFFINITE,
            PRECIEUSES,
          ],
        },
        {
          slug: 'niveau',
          label: 'Salire di livello più in fretta',
          intro:
            '**Perché:** ogni regno riporta i tuoi draghi al livello 1. Risalire in fretta ti dà più statistiche e più truppe quando la mappa è ancora da conquistare.',
          terms: [],
          tags: ['niveau', 'xp', 'viande'],
          levers: [
            {
              name: 'Inanellare combattimenti alla tua portata',
              source: 'carte',
              effect:
                'Caselle, bestie e draghi selvatici danno XP. Scegli bersagli che batti con poche perdite: riparti subito invece di dover addestrare nuove truppe.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Dare la carne al tuo esercito principale',
              source: 'base',
              effect:
                'La carne fa salire subito un drago, senza combattere, e va persa alla fine del regno. Se il drago non sale più, ha raggiunto il limite fissato dalla campagna: prima porta avanti quella.',
              where: 'Carne + campagna',
              kind: 'direct',
            },
            {
              name: 'Guadagnare più XP a combattimento',
              source: 'amelioration',
              effect:
                '«Addestramento al combattimento» aumenta gli XP che i tuoi draghi guadagnano combattendo. Prima la alzi, più combattimenti ne beneficeranno nel corso del regno.',
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'etoiles',
          label: 'Ottenere stelle',
          intro:
            "**Perché:** una stella dà statistiche e truppe, e i ranghi pari sbloccano un'abitudine. Nessun cambio di regno te la toglie.",
          terms: ['etoiles'],
          tags: ['étoiles', 'reliques', 'star rank'],
          levers: [
            {
              name: 'Raccogliere le reliquie di QUEL drago',
              source: 'etoiles',
              effect:
                'Ogni drago ha le sue reliquie, che vengono da forzieri, eventi, campagna e mercato. Il costo sale a ogni rango: quando puoi scegliere, punta al drago più vicino a un rango pari.',
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Spendere la polvere',
              source: 'etoiles',
              effect:
                'Le reliquie di un drago già a 10★ diventano polvere. Si spende al mercato: guarda cosa offre per i draghi che usi.',
              where: OU.marche,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'habitudes',
          label: 'Potenziare le abitudini',
          intro:
            "**Perché:** a parità di stelle, sono le abitudini a distinguere due esemplari dello stesso drago. Restano da un regno all'altro, quindi ogni scelta conta a lungo.",
          terms: ['habitudes'],
          tags: ['habitudes', 'noyaux', 'marques'],
          levers: [
            {
              name: 'Spendere Marchi e Nuclei dove servono',
              source: 'habitudes',
              effect:
                'Un livello di abitudine costa Marchi della razza del drago e Nuclei della sua rarità. Pensa prima al tuo esercito principale, cominciando dagli effetti che agiscono in ogni combattimento.',
              where: 'Abitudini del drago (Marchi + Nuclei)',
              kind: 'direct',
            },
            {
              name: "Sbloccare l'abitudine successiva",
              source: 'etoiles',
              effect:
                'Le cinque abitudini si sbloccano a 2★, 4★, 6★, 8★ e 10★. Leggi la prossima prima di finire i Nuclei: forse vale la pena tenerli per quella.',
              where: 'Stelle del drago',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'stats',
          label: 'Capire le quattro statistiche',
          intro:
            "**Perché:** ogni tipo di danno oppone una statistica dell'attaccante a una del bersaglio. Conoscere questi tre duelli ti evita di alzare una statistica che il tuo drago non usa.",
          terms: ['force', 'instinct', 'intelligence', 'initiative'],
          tags: ['force', 'instinct', 'intelligence', 'initiative', 'stats'],
          levers: [
            {
              name: 'Forza',
              source: 'base',
              effect:
                "Determina i danni fisici, contro l'Istinto del bersaglio, e non protegge da nulla. È la statistica dei Guerrieri.",
              where: 'Ricerca Potenza di Valyria + stelle/livello',
              kind: 'direct',
            },
            {
              name: 'Istinto',
              source: 'base',
              effect:
                "Determina i danni tattici, contro l'Intelligenza del bersaglio, e protegge da quelli fisici. È la statistica delle Sentinelle.",
              where: 'Ricerca Istinto del Conquistatore + stelle/livello',
              kind: 'direct',
            },
            {
              name: 'Intelligenza',
              source: 'base',
              effect:
                "Determina i danni da fuoco, contro l'Iniziativa del bersaglio, e protegge da quelli tattici. È la statistica dei Cacciatori.",
              where: 'Ricerca Saggezza di Valyria + stelle/livello',
              kind: 'direct',
            },
            {
              name: 'Iniziativa',
              source: 'base',
              effect:
                'Decide chi agisce per primo e protegge dal fuoco. Non determina nessun tipo di danno, ma serve a tutti i draghi.',
              where: 'Ricerca Prima fiamma + stelle/livello',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'armees',
      label: 'Ingrandire i miei eserciti',
      icon: '📊',
      blurb: 'Più truppe, più eserciti.',
      accent: '#6E763F',
      objectives: [
        {
          slug: 'plus-de-troupes',
          label: 'Portare più truppe',
          intro:
            '**Perché:** le truppe sono insieme i danni e la vita di un drago. La sua capacità di truppe cresce in tre modi:',
          terms: ['etoiles'],
          tags: ['troupes', 'capacité', "taille d'armée"],
          levers: [
            {
              name: 'Dare più truppe a tutti i draghi in una volta',
              source: 'amelioration',
              effect:
                "«Esercito del drago» aggiunge truppe a ogni drago, quindi tre volte per esercito. Compare quattro volte nell'albero: prendi questa ricerca appena si sblocca.",
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: "Far salire i tre draghi dell'esercito",
              source: 'niveau',
              effect:
                'La capacità di truppe cresce con il livello di ogni drago. Chi resta indietro ne porta meno, e la sua corsia rischia di cedere per prima.',
              where: OU.experience,
              kind: 'direct',
            },
            {
              name: 'Aggiungere truppe che restano',
              source: 'etoiles',
              effect:
                "Ogni stella aumenta la capacità di truppe del drago. A differenza di livello e ricerche, questo guadagno c'è ancora il primo giorno del regno successivo.",
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Avere di che riempirli',
              source: 'amelioration',
              effect:
                "«Caserma» amplia la tua riserva di truppe. Un drago più capiente non serve se non puoi riempirlo: tieni da parte quanto basta per ricostituire l'esercito principale dopo una sconfitta.",
              where: OU.infrastructure,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'plus-d-armees',
          label: 'Schierare più eserciti',
          intro:
            "**Perché:** un esercito in più è un bersaglio in più nello stesso momento, o un'ondata in più sullo stesso bersaglio. I tuoi draghi di riserva guadagnano finalmente XP in combattimento.",
          tags: ['slots', 'armées', 'extension'],
          levers: [
            {
              name: 'Sbloccare uno slot esercito',
              source: 'amelioration',
              effect:
                "Ogni livello della ricerca «Espansione dell'esercito» apre uno slot, fino a 5 eserciti. Prendi il successivo appena hai tre draghi e le truppe da metterci.",
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Dare un ruolo a ogni esercito',
              source: 'tactique',
              effect:
                'Un drago sta in un solo esercito: non smontare il migliore per equilibrare gli altri. Lascia a lui i combattimenti duri e affida ai successivi le caselle piccole e i bersagli già logorati.',
              where: 'Costruttore di eserciti + Mappa del mondo',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'plus-dragons',
      label: 'Avere più draghi',
      icon: '✨',
      blurb: 'Forzieri, reliquie, regali.',
      accent: '#7E6488',
      objectives: [
        {
          slug: 'obtenir',
          label: 'Ottenere nuovi draghi',
          intro:
            '**Perché:** cinque eserciti richiedono quindici draghi, e un drago ottenuto è tuo per sempre. Ecco da dove arrivano:',
          tags: ['obtenir', 'dragons', 'coffres', 'reliques'],
          levers: [
            {
              name: 'Aprire ogni giorno il forziere gratuito',
              source: 'etoiles',
              effect:
                "Il forziere dell'incubatoio regala un'apertura al giorno. Tieni le chiavi di vetro di drago per un forziere evento con un drago in evidenza che ti interessa: lì esce molto più spesso.",
              where: 'Incubatoio',
              kind: 'direct',
            },
            {
              name: 'Raccogliere le reliquie per la schiusa',
              source: 'etoiles',
              effect:
                "Servono 15 reliquie di un drago per farne schiudere l'uovo. Guarda a quali manca poco: poche reliquie possono darti il terzo verde che ti manca.",
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Ritirare ciò che il gioco ti dà',
              source: 'base',
              effect:
                'Anche la campagna e gli eventi danno reliquie. Leggi le ricompense prima di cominciare, e ricordati di ritirarle.',
              where: 'Campagna / eventi',
              kind: 'direct',
            },
            {
              name: 'Comprare con criterio',
              source: 'boutique',
              effect:
                'Alcune offerte vendono un drago leggendario o una stella per un drago preciso, ma nulla ti obbliga a comprare. Prima di pagare, controlla che il contenuto sia garantito e che quel drago abbia un posto nei tuoi eserciti.',
              where: OU.achats,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'gratuits',
          label: 'Ritirare i draghi in regalo',
          intro:
            "**Perché:** due draghi sono stati regalati al di fuori dei forzieri. Sono entrambi verdi con i picchieri, ed è già l'inizio di un esercito.",
          tags: ['gratuit', 'vaeldra', 'dawnseeker', 'vuzo'],
          levers: [
            {
              name: 'Vaeldra, collegando il tuo account',
              source: 'base',
              effect:
                "Questo Guerriero epico premia il collegamento di un account Vuzo Max, dove va in onda Razu ve Dizan. Controlla nel gioco che l'offerta sia ancora valida. Se non hai un account da collegare, le sue reliquie escono anche dal forziere dell'incubatoio.",
              where: 'Account ↔ Vuzo Max',
              kind: 'direct',
            },
            {
              name: 'Cerca Alba, il regalo di lancio',
              source: 'base',
              effect:
                "Questa Sentinella rara era in regalo per i giocatori preregistrati. Se hai cominciato dopo, le sue reliquie escono dal forziere dell'incubatoio.",
              where: 'Preregistrazione / Incubatoio',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'ressources',
      label: 'Avere più risorse',
      icon: '💰',
      blurb: 'Produzione, deposito, oro.',
      accent: '#4E7A52',
      objectives: [
        {
          slug: 'produire',
          label: 'Produrre più risorse',
          intro:
            '**Perché:** cantieri, ricerche e truppe attingono alle stesse scorte. Individua la risorsa che ti finisce sempre per prima e parti da quella:',
          tags: ['production', 'ressources', 'nourriture', 'bois', 'pierre', 'fer', 'farm'],
          levers: [
            {
              name: 'Alzare presto la produzione',
              source: 'amelioration',
              effect:
                'Granaio, Segheria, Cava e Fonderia aumentano la tua produzione oraria. Un livello preso a inizio regno rende per settimane; preso alla fine, non fa più in tempo a ripagarsi.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Prendere caselle migliori',
              source: 'carte',
              effect:
                'Ogni casella di risorse ha un livello e dei difensori. Man mano che il tuo esercito cresce, punta al livello più alto che batte senza grosse perdite.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Fare spazio',
              source: 'amelioration',
              effect:
                'Produrre di più non serve se le scorte sono già al limite. Se le ritrovi piene a ogni accesso, è il deposito che devi ampliare.',
              where: 'Vedi «Immagazzinare di più, perdere di meno»',
              kind: 'bonus',
            },
            {
              name: 'Aggiungere una produzione permanente',
              source: 'heirloom',
              effect:
                "L'albero Espansione del reame aumenta la produzione di legno, pietra e ferro dal Livello della Casata 12. Il guadagno per grado è piccolo, ma lo ritrovi a ogni regno.",
              where: OU.precieuses,
              kind: 'bonus',
            },
          ],
          refine: {
            question: 'Quale risorsa ti manca?',
            options: [
              {
                slug: 'nourriture',
                label: 'Cibo',
                levers: [
                  {
                    name: 'Migliorare il Granaio',
                    source: 'amelioration',
                    effect:
                      'Ogni livello di «Granaio» aumenta la produzione oraria di cibo. I cimeli non ne producono: questa ricerca conta ancora di più.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Prendere caselle di cibo',
                    source: 'carte',
                    effect:
                      'Cercale vicino alla tua Fortezza. Con tragitti brevi ne prendi di più in una giornata.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bois',
                label: 'Legno',
                levers: [
                  {
                    name: 'Migliorare la Segheria',
                    source: 'amelioration',
                    effect:
                      'Ogni livello di «Segheria» aumenta la produzione oraria di legno. Ne serve per i livelli della Fortezza: leggi il costo del prossimo per sapere quanto.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Prendere caselle di legno',
                    source: 'carte',
                    effect:
                      'Prendile prima di restare senza, non il giorno in cui un cantiere aspetta. Comincia da quelle che il tuo secondo esercito può battere da solo.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'pierre',
                label: 'Pietra',
                levers: [
                  {
                    name: 'Migliorare la Cava',
                    source: 'amelioration',
                    effect:
                      'Ogni livello di «Cava» aumenta la produzione oraria di pietra. Se è la pietra a ritardare il prossimo livello della Fortezza, dalle la precedenza sulle altre tre.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Prendere caselle di pietra',
                    source: 'carte',
                    effect:
                      'Conta quelle che hai già. Una carenza che torna di continuo nasce spesso da caselle prese a caso.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'fer',
                label: 'Ferro',
                levers: [
                  {
                    name: 'Migliorare la Fonderia',
                    source: 'amelioration',
                    effect:
                      'Ogni livello di «Fonderia» aumenta la produzione oraria di ferro. I livelli della Fortezza ne richiedono: alza questa ricerca prima che il ferro li blocchi.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Prendere caselle di ferro',
                    source: 'carte',
                    effect:
                      'Individua le più alte intorno a te e spia i loro difensori. Una casella troppo forte per un esercito può cadere in due ondate.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
            ],
          },
        },
        {
          slug: 'stocker',
          label: 'Immagazzinare di più, perdere di meno',
          intro:
            "**Perché:** le scorte hanno un limite e possono essere saccheggiate. Ciò che perdi così, l'hai prodotto per niente.",
          tags: ['stockage', 'entrepôt', 'pillage'],
          levers: [
            {
              name: 'Ampliare il Magazzino',
              source: 'amelioration',
              effect:
                '«Magazzino» alza il limite del deposito e protegge dal saccheggio una parte delle risorse: controlla nel gioco quante. Alzalo abbastanza da contenere una notte di produzione.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Spendere PRIMA di disconnetterti',
              source: 'tactique',
              effect:
                'Una risorsa spesa non si può saccheggiare. Avvia un cantiere, una ricerca e un addestramento prima di uscire, e pensa allo scudo di pace se la guerra si avvicina.',
              where: 'Fortezza + Caserma',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'or',
          label: 'Avere più oro',
          intro:
            "**Perché:** l'oro apre i forzieri, quindi diventa reliquie e stelle che restano. Per averne di più, comincia col perderne meno per strada.",
          tags: ['or', 'gold', 'mercenaire'],
          levers: [
            {
              name: 'Ritirare tutto, poi risparmiare',
              source: 'base',
              effect:
                "Cerca l'oro nelle ricompense di missioni, campagna ed eventi. Evita di scambiarlo al mercato con risorse di base: puoi produrle, e il regno successivo le cancella.",
              where: 'Missioni / eventi / Mercato',
              kind: 'direct',
            },
            {
              name: "Valutare l'opzione Mercenario",
              source: 'base',
              effect:
                'Ti dà un premio in oro, una volta sola, ma il gioco estrae a sorte la tua fazione. Parlane prima con la tua alleanza: rischi di passare il regno in un altro schieramento.',
              where: 'Scelta della fazione',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'vitesse',
      label: 'Fare prima, pagare meno',
      icon: '⏱️',
      blurb: 'Marce, addestramento, costi.',
      accent: '#3F767C',
      objectives: [
        {
          slug: 'marche',
          label: 'Accelerare le mie marce',
          intro:
            '**Perché:** un esercito in viaggio non guadagna nulla. Accorciare i tragitti significa più combattimenti al giorno e rinforzi che arrivano in tempo.',
          tags: ['marche', 'vitesse'],
          levers: [
            {
              name: 'Accelerare tutti i tuoi eserciti',
              source: 'amelioration',
              effect:
                '«Marcia rapida» aumenta la velocità di marcia di tutti i tuoi eserciti. Se i bersagli restano lontani, avvicina piuttosto la Fortezza: puoi ricollocarla ogni due giorni.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Rinforzare più in fretta una guarnigione',
              source: 'amelioration',
              effect:
                '«Riposizionamento rapido» fa arrivare prima i tuoi rinforzi in una guarnigione. Alza questa ricerca se difendi spesso con la tua alleanza; per farmare non ti dà nulla.',
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'entrainer',
          label: 'Addestrare truppe più in fretta, spendendo meno',
          intro:
            '**Perché:** ogni combattimento ti costa truppe, quindi tempo e risorse. In una guerra lunga, tiene il campo chi ricostituisce più in fretta i suoi eserciti.',
          tags: ['entraînement', 'troupes', 'coût', 'efficacité'],
          levers: [
            {
              name: "Accorciare l'addestramento",
              source: 'amelioration',
              effect:
                '«Reclutamento rapido» riduce il tempo di addestramento. È la tua priorità se i draghi aspettano le truppe mentre le scorte sono piene.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Pagare meno le tue truppe',
              source: 'amelioration',
              effect:
                "«Trattative con gli alfieri» riduce il costo di addestramento. È la tua priorità se l'addestramento si ferma per mancanza di risorse.",
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: "L'efficienza rende sempre meno",
              source: 'base',
              effect:
                "Riduce costi e tempi, ma ogni punto fa guadagnare un po' meno del precedente. Confronta il valore mostrato prima e dopo un livello per capire quando passare ad altro.",
              where: 'Ricerche + cimeli',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'territoire',
      label: 'Conquistare territorio',
      icon: '🗺️',
      blurb: 'Caselle, seggi del potere, farm.',
      accent: '#8A5C3A',
      objectives: [
        {
          slug: 'prendre-point',
          label: 'Prendere una casella o un punto',
          intro:
            '**Perché:** una conquista si fa in due tempi: battere i difensori, poi logorare la durabilità del luogo. Su un bersaglio grosso, affida ogni fase a un esercito diverso.',
          terms: ['attrition'],
          tags: ['tuile', 'point', 'vagues', 'usure'],
          levers: [
            {
              name: "Prima i difensori, POI le truppe d'assedio",
              source: 'tactique',
              effect:
                "Manda i tuoi eserciti da combattimento, a ondate se serve. La truppa d'assedio viene dopo: logora un luogo tre volte più in fretta, ma è debole contro tutte le altre.",
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: "Mandare l'esercito adatto",
              source: 'compo',
              effect:
                'Sotto il livello 10, la truppa che difende una casella è nota. Se hai più di un buon esercito, scegli quello che la contrasta.',
              where: 'Vedi «Comporre un buon esercito»',
              kind: 'direct',
            },
            {
              name: 'Dividersi il lavoro',
              source: 'tactique',
              effect:
                "Contro una struttura conta il numero di truppe, non il livello dei draghi. I più forti dell'alleanza battono i difensori, e tutti gli altri possono portare truppe d'assedio.",
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'sieges',
          label: 'Prendere un seggio del potere',
          intro:
            '**Perché:** i seggi del potere, dal livello 1 al livello 5, decidono la classifica della tua fazione. Approdo del Re è il premio più grosso della mappa.',
          tags: ['siège', 'port-réal', 'faction'],
          levers: [
            {
              name: 'Preparare i danni in anticipo',
              source: 'amelioration',
              effect:
                "Prima bisogna battere gli eserciti in difesa: i danni della tua truppa hanno la precedenza. «Precisione d'assedio» accelera poi il lavoro sulla struttura.",
              where: 'Vedi «Colpire più forte»',
              kind: 'direct',
            },
            {
              name: 'Andarci insieme, e restare',
              source: 'tactique',
              effect:
                "Fissate un orario, avvicinate le vostre Fortezze e fate arrivare le ondate una dietro l'altra. Pensate alla guarnigione prima dell'assalto: un seggio del potere conquistato va poi tenuto.",
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'farmer',
          label: 'Sapere dove farmare',
          intro:
            '**Perché:** non tutti i bersagli danno le stesse cose. Parti da ciò che ti manca, poi scegli il più vicino che lo dà.',
          tags: ['farm', 'xp', 'bêtes', 'chevaliers'],
          levers: [
            {
              name: 'Bestie e caselle per gli XP',
              source: 'carte',
              effect:
                'Bestie e draghi selvatici fanno salire i tuoi draghi; le caselle aggiungono anche risorse. Se i tuoi combattimenti finiscono in stallo, scendi di un livello: uno stallo non dà bottino.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Cavalieri erranti per i frammenti di rune',
              source: 'carte',
              effect:
                'Solo loro danno questi frammenti, con cui si pagano i gradi dei cimeli. Ciò che ne ricavi ti resta quindi anche nel regno successivo.',
              where: OU.carte,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'duree',
      label: 'Durare nel tempo (stagioni)',
      icon: '🗓️',
      blurb: 'Cosa resta, dove investire, con chi giocare.',
      accent: '#5C6396',
      objectives: [
        {
          slug: 'reset',
          label: 'Preparare il cambio di regno',
          intro:
            '**Perché:** ogni 8 settimane circa, una parte del tuo account riparte da capo. Sapere quale ti evita di pagare caro ciò che sta per sparire.',
          terms: ['etoiles'],
          tags: ['saison', 'reign', 'reset', 'permanent'],
          levers: [
            {
              name: 'Cosa CONSERVI',
              source: 'base',
              effect:
                "I tuoi draghi e le tue uova, le loro stelle e abitudini, i gradi dei tuoi cimeli e la tua alleanza. Per l'oro e gli oggetti non spesi, chiedi a un alleato che ha già vissuto un cambio di regno.",
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Cosa RIPARTE da capo',
              source: 'base',
              effect:
                'Il livello dei draghi, le ricerche, i livelli della Fortezza, il Livello della Casata e la tua fazione. Carne e risorse vanno perse: spendile finché possono ancora servire.',
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'investir',
          label: 'Investire per i prossimi regni',
          intro:
            '**Perché:** a ogni regno tutti rifanno livelli e ricerche. Il divario duraturo tra due account nasce da quanto hanno investito nei progressi permanenti.',
          tags: ['investir', 'heirlooms', 'house level', 'priorité'],
          levers: [
            {
              name: 'Investire le risorse rare in ciò che resta',
              source: 'base',
              effect:
                'Metti oro, chiavi e Nuclei nelle stelle e nelle abitudini di pochi draghi. Per ciò che riparte da capo, fatti bastare quello che produci, soprattutto a fine regno.',
              where: 'Stelle + abitudini',
              kind: 'direct',
            },
            {
              name: 'Cominciare dai primi gruppi',
              source: 'heirloom',
              effect:
                'I gradi restano, ma i loro bonus dipendono dal Livello della Casata, che riparte da capo. Un grado in uno dei primi gruppi resta quindi attivo più a lungo in ogni regno.',
              where: OU.precieuses,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'factions',
          label: 'Scegliere fazione e alleanza',
          intro:
            '**Perché:** la tua fazione cambia con il regno, la tua alleanza ti segue. Sono i giocatori intorno a te a decidere cosa potrai conquistare.',
          tags: ['faction', 'alliance', 'mercenaire'],
          levers: [
            {
              name: 'Scegliere CON la tua alleanza',
              source: 'base',
              effect:
                "La fazione si sceglie all'inizio del regno, e il gioco bilancia gli schieramenti. Mettetevi d'accordo prima, con una seconda scelta, ed evitate l'opzione Mercenario se volete restare insieme.",
              where: OU.alliance,
              kind: 'direct',
            },
            {
              name: 'Il bonus viene dalle capitali',
              source: 'base',
              effect:
                'Nessuna fazione dà un bonus di per sé. Ogni capitale controllata ne dà uno, che se ne va con lei: non costruire i tuoi eserciti su un bonus che domani puoi perdere.',
              where: OU.rappel,
              kind: 'bonus',
            },
          ],
        },
      ],
    },
  ],
  SITUATIONS: [
    {
      slug: 'ecrase',
      label: 'In combattimento mi fanno a pezzi',
      icon: '😤',
      hook: "Una serie di sconfitte ha spesso una causa semplice. Controlla in quest'ordine, da ciò che è gratis a ciò che costa di più:",
      steps: [
        {
          text: 'Rivedi la composizione: tre draghi verdi per la stessa truppa, pieni di truppe, e un Centro scelto per la sua aura.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Guarda cosa attacchi. Un bersaglio troppo forte si prende in più ondate, o più tardi.',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
        {
          text: "Recupera i livelli, cominciando dal Centro: la sua abilità d'avanguardia si attiva al livello 16.",
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
        {
          text: 'Potenzia le abitudini già sbloccate di questi tre draghi, e per ora di nessun altro.',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: 'Concentra le ricerche sui danni della truppa che usi.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
      ],
      note: 'Cambia una cosa alla volta e rileggi il rapporto di combattimento. Saprai cosa ha funzionato.',
    },
    {
      slug: 'bloque',
      label: 'Non vado più avanti…',
      icon: '🧱',
      hook: 'Quando tutto rallenta, spesso è una cosa sola a frenare il resto. Scopri quale:',
      steps: [
        {
          text: 'Il tuo esercito è sempre in marcia? Sblocca un altro esercito per fare due cose insieme.',
          to: { cat: 'armees', obj: 'plus-d-armees' },
        },
        {
          text: 'I cantieri aspettano? Trova la risorsa che manca e rafforzane la produzione.',
          to: { cat: 'ressources', obj: 'produire' },
        },
        {
          text: 'Le caselle del livello successivo ti resistono? Concentra di nuovo tutto sui tuoi tre draghi migliori.',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
        {
          text: 'I tuoi draghi non salgono più? Probabilmente sono al limite: porta avanti la campagna.',
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
      ],
      note: 'Alcuni obiettivi della campagna dipendono dalla tua alleanza o dalla tua fazione. Se a bloccarti è uno di questi, chiedi dove sarebbero utili i tuoi eserciti.',
    },
    {
      slug: 'rattraper',
      label: 'Raggiungere i giocatori più forti',
      icon: '📈',
      hook: 'Non li raggiungerai in tutto allo stesso tempo. Ma un esercito ben scelto può dire la sua:',
      steps: [
        {
          text: 'Metti Marchi e Nuclei su tre draghi invece che su quindici.',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: 'Specializzati in una truppa: hai una sola ricerca per i danni da spingere invece di quattro.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: "Riserva le risorse rare ai progressi permanenti. È così che il divario si riduce da un regno all'altro.",
          to: { cat: 'duree', obj: 'investir' },
        },
        {
          text: 'Nel frattempo evita il duello: logora i grossi eserciti a ondate, con la tua alleanza.',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
      ],
      note: 'Il prossimo regno cancella il loro vantaggio in livelli e ricerche, non in stelle. I suoi primi giorni sono la tua occasione migliore.',
    },
    {
      slug: 'quel-dragon',
      label: 'Quale drago devo far crescere?',
      icon: '',
      hook: "Il drago giusto è quello che ha un posto nel tuo esercito. Parti quindi dall'esercito:",
      steps: [
        {
          text: 'Trova la truppa per cui hai tre buoni draghi verdi e scegli tra loro il tuo Centro.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Te ne manca uno? Scegli la tua truppa nella pagina qui sotto: ti indica draghi verdi di ogni rarità.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'Nel tuo trio, individua il drago che infligge più danni e la statistica con cui colpisce. Ha la precedenza, insieme al Centro.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'Dai le tue risorse prima a questo trio. Un secondo esercito può già uscire con i draghi che restano.',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
      ],
      note: 'La rarità non decide tutto: un epico con molte stelle può fare meglio di un leggendario appena nato. Confronta statistiche e truppe sulle loro schede, nel gioco.',
    },
    {
      slug: 'obtenir',
      label: 'Dove trovo reliquie, oro e risorse?',
      icon: '🎁',
      hook: "Ogni cosa ha la sua fonte, e per tutte c'è una via gratuita. Vai dritto a quella che ti manca:",
      steps: [
        {
          text: 'Reliquie: i forzieri, gli eventi, la campagna e il mercato.',
          to: { cat: 'dragon-fort', obj: 'etoiles' },
        },
        {
          text: "Draghi: nascono dalle loro reliquie, e l'incubatoio ti regala un'apertura al giorno.",
          to: { cat: 'plus-dragons', obj: 'obtenir' },
        },
        {
          text: 'Oro: ritira tutte le ricompense e non spenderlo per ciò che puoi produrre.',
          to: { cat: 'ressources', obj: 'or' },
        },
        {
          text: 'Cibo, legno, pietra, ferro: le ricerche di produzione e le caselle.',
          to: { cat: 'ressources', obj: 'produire' },
        },
      ],
    },
    {
      slug: 'comprendre',
      label: 'Non capisco il gioco',
      icon: '❓',
      hook: "Il gioco mostra molti numeri, ma si regge su poche regole. Leggile in quest'ordine:",
      steps: [
        {
          text: 'Comincia dalle tre idee che spiegano quasi tutto.',
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Impara quali statistiche servono a colpire e quali a incassare.',
          to: { cat: 'dragon-fort', obj: 'stats' },
        },
        {
          text: 'Guarda come tre draghi e una truppa fanno un esercito.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Ricorda cosa resta alla fine di un regno, prima di spendere qualcosa di raro.',
          to: { cat: 'duree', obj: 'reset' },
        },
        {
          text: 'Ti sfugge ancora una parola o una regola? Cercala tra le risposte.',
          to: { href: '/savoir', label: 'Tutte le domande' },
        },
      ],
    },
    {
      slug: 'debute',
      label: 'Sono agli inizi',
      icon: '🆕',
      hook: 'Benvenuto a Westeros. Per partire bene bastano tre brevi letture:',
      steps: [
        {
          text: "Scopri come si vince un combattimento e cosa conserverai da un regno all'altro.",
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Occupati di tre cose: la campagna, un esercito, la tua Fortezza.',
          to: { cat: 'debuter', obj: 'par-ou-commencer' },
        },
        {
          text: 'Prima della tua prima grossa spesa, leggi le trappole da evitare.',
          to: { cat: 'debuter', obj: 'erreurs' },
        },
      ],
    },
  ],
  GLOSSARY: {
    force: {
      term: 'La Forza',
      what: "La statistica dei danni fisici. Si confronta con l'Istinto del bersaglio e serve solo ad attaccare.",
    },
    instinct: {
      term: "L'Istinto",
      what: "La statistica dei danni tattici, che si confronta con l'Intelligenza del bersaglio. In difesa, l'Istinto riduce i danni fisici.",
    },
    intelligence: {
      term: "L'Intelligenza",
      what: "La statistica dei danni da fuoco, che si confronta con l'Iniziativa del bersaglio. In difesa, l'Intelligenza riduce i danni tattici.",
    },
    initiative: {
      term: "L'Iniziativa",
      what: "La statistica che fissa l'ordine di azione a ogni round: chi ce l'ha più alta agisce per primo. Riduce anche i danni da fuoco subiti.",
    },
    affinite: {
      term: "L'affinità",
      what: "La dimestichezza di un drago con un tipo di truppa, mostrata a colori quando componi l'esercito. Se è verde aumenta le sue statistiche, se è rossa le abbassa di altrettanto, se è neutra non cambia nulla.",
    },
    etoiles: {
      term: 'Le stelle (Star Rank)',
      what: "Il rango permanente di un drago, da 1 a 10, pagato con le sue reliquie. Ogni stella aggiunge statistiche e truppe, e una su due sblocca un'abitudine.",
    },
    habitudes: {
      term: 'Le abitudini',
      what: 'Le cinque abilità che un drago sblocca con le stelle, oltre al suo Ordine. Ognuna sale dal livello 1 al livello 5 con Marchi e Nuclei, e non scende mai.',
    },
    centre: {
      term: 'Il Centro',
      what: "Il posto in mezzo, tra i due fianchi, che il gioco chiama «avanguardia». Il suo drago estende l'aura a tutto l'esercito e, dal livello 16, attiva la sua abilità d'avanguardia.",
    },
    aura: {
      term: "Un'aura",
      what: "Un effetto che si attiva all'inizio del combattimento, prima che partano i colpi. Quella del drago al Centro raggiunge tutto l'esercito.",
    },
    attrition: {
      term: "L'usura (attrito)",
      what: "Le truppe che un difensore perde non tornano tra un attacco e l'altro. Le «ondate» quindi si sommano: una sconfitta può preparare la vittoria successiva.",
    },
  },
  SOURCE_META: {
    amelioration: { label: 'Potenziamenti', icon: '🔬' },
    etoiles: { label: 'Stelle (reliquie)', icon: '⭐' },
    habitudes: { label: 'Abitudini', icon: '🧬' },
    heirloom: { label: 'Cimeli preziosi', icon: '🏛️' },
    affinite: { label: 'Affinità', icon: '🟢' },
    niveau: { label: 'Livello', icon: '📈' },
    compo: { label: 'Composizione', icon: '♟️' },
    carte: { label: 'Mappa', icon: '🗺️' },
    boutique: { label: 'Negozio', icon: '🛒' },
    tactique: { label: 'Tattica', icon: '🎯' },
    base: { label: 'Da ricordare', icon: '📌' },
  },
};

/**
 * Before changing entries, keep the ties inside the object intact. Each `terms` key needs a
 * `GLOSSARY` entry, and each lever `source` a `SOURCE_META` entry. Some `where` texts quote a
 * label, as «Colpire per primo» does, and being plain strings they don't follow a renamed label.
 * Several intros count what comes below: `erreurs` announces three traps and has three levers, so
 * adding a fourth makes the sentence false. `terms`, `tags`, `refine` and a situation's `note` are
 * absent in places, so readers of the object must cope without them. Shared levers are single
 * objects, so changing one in place alters each objective listing it.
 */
export default guide;
