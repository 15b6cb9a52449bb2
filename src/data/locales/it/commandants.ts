/*
 * Contains the Italian labels and descriptions for commander talents, keyed by the same
 * identifiers as the Spanish and French tables. Each talent pairs a title with an ordered array of
 * sentences, and that array has the same number of entries, in the same order, in all three
 * languages. REGLE is placed inside every array and divides the main effect from the bonus. The
 * object is assembled once at load and exported as the default, with no functions and no state
 * that changes afterwards in this module.
 */
import type { TextesCommandants } from '../../textesCommandants';

/**
 * Ranks 1, 10 and 20 are named only in this sentence, so a change to them needs one edit here and
 * one in the same constant of each other language. It is an ordinary array entry with no marker:
 * code that wants to style it or split a talent around it would have to compare strings or rely on
 * position. Position varies, though. It is the second entry in talent_commander_daemon_slot2_01
 * but the sixth in talent_commander_youngrhaenyra_slot3_01, so a fixed index would not work.
 */
const REGLE = 'Bonus: questo effetto aumenta solo ai ranghi 1, 10 e 20.';

/**
 * All trait labels are adjectives in Italian, so sentences can say "un drago Agile" without the
 * word for trait. Changing a number may also change the word before it: "fino all'8%" and "fino
 * all'1%" take the elided form, while "fino al 4%" does not, and the added apostrophe then calls
 * for double quotes. Some limits can be worked out from the text. In
 * talent_commander_daemon_slot3_01 each enemy gains 1 charge per round with a maximum of 5, so the
 * limit is reached at the start of round 5. In talent_commander_criston_slot2_01, three enemies
 * past the 25% loss give 3 charges a round, so 6 is reached in two rounds.
 */
const commandants: TextesCommandants = {
  honneurs: 'Onori del comandante',
  traits: {
    cunning: 'Astuto',
    dominant: 'Dominante',
    nimble: 'Agile',
    relentless: 'Implacabile',
    ruthless: 'Spietato',
    stalwart: 'Incrollabile',
    volatile: 'Volubile',
    willful: 'Ostinato',
  },
  raretes: {
    common: 'Comune',
    uncommon: 'Non comune',
    rare: 'Raro',
    epic: 'Epico',
    legendary: 'Leggendario',
  },
  talents: {
    talent_commander_youngrhaenyra_slot1_01: {
      nom: 'La Delizia del Regno',
      texte: [
        "Per tutto il combattimento: i tuoi 3 draghi subiscono fino all'8% di danni in meno e ottengono fino all'8% di Iniziativa.",
        REGLE,
        "Con un drago Agile nell'esercito, subiscono anche fino al 4% di danni da fuoco in meno.",
      ],
    },
    talent_commander_youngrhaenyra_slot2_01: {
      nom: 'Consiglio tempestivo',
      texte: [
        'Inizio di ogni round: il tuo drago con meno truppe ha fino al 50% di probabilità di ottenere Resistenza per 1 round.',
        'Resistenza: 20% di danni subiti in meno.',
        "La probabilità è ×1,5 con un drago Agile nell'esercito.",
        REGLE,
        'Un drago con Resistenza ottiene anche fino al 10% di Iniziativa.',
      ],
    },
    talent_commander_youngrhaenyra_slot3_01: {
      nom: "La resa dei conti dell'erede",
      texte: [
        'Round 3 e 6: il drago nemico che ha inflitto più danni è Indebolito e Rallentato per 2 round.',
        'Indebolito: fino al 15% di danni inflitti in meno.',
        'Rallentato: fino al 15% di Iniziativa in meno.',
        'Un nemico già Indebolito o Rallentato viene saltato: tocca al successivo.',
        "Entrambi gli effetti durano 1 round in più con un drago Incrollabile nell'esercito.",
        REGLE,
        'Il bersaglio subisce anche fino al 5% di danni in più.',
      ],
    },
    talent_commander_corlys_slot1_01: {
      nom: 'Il Serpente di Mare',
      texte: [
        "Round 1: ogni drago nemico ha fino al 50% di probabilità di diventare Vulnerabile per 3 round. La probabilità è ×1,5 con un drago Astuto nell'esercito.",
        'Vulnerabile: 10% di danni subiti in più.',
        REGLE,
        'I nemici Vulnerabili infliggono anche fino al 5% di danni in meno ai tuoi draghi.',
      ],
    },
    talent_commander_corlys_slot2_01: {
      nom: 'Blocco navale',
      texte: [
        'Inizio di ogni round: il drago nemico più forte riceve 1 carica di Blocco (max 5). Ogni carica riduce i danni che infligge fino al 3%.',
        REGLE,
        "Con un drago Implacabile nell'esercito, ogni carica riduce anche la sua Iniziativa fino al 2%.",
      ],
    },
    talent_commander_corlys_slot3_01: {
      nom: 'La trappola di Driftmark',
      texte: [
        'Round 2, 4 e 6: i draghi nemici ricevono fino al 30% di cure in meno per 2 round.',
        'In questi round, i tuoi draghi subiscono fino al 5% di danni in meno.',
        REGLE,
        "Con un drago Astuto nell'esercito, le cure calano ancora fino al 10%.",
      ],
    },
    talent_commander_daemon_slot1_01: {
      nom: 'Il Principe Canaglia',
      texte: [
        'Round 2: una salva di fuoco colpisce 3 draghi nemici e infligge fino al 120% di danni da fuoco.',
        REGLE,
        "Con un drago Volubile nell'esercito, i bersagli subiscono anche Ustione per un massimo di 3 round.",
      ],
    },
    talent_commander_daemon_slot2_01: {
      nom: "Ammantato d'oro",
      texte: [
        'Per tutto il combattimento: il tuo drago sul fianco destro infligge fino al 20% di danni da fuoco in più.',
        REGLE,
        'Se quel drago è Spietato, anche i suoi danni fisici e tattici aumentano fino al 10%.',
      ],
    },
    talent_commander_daemon_slot3_01: {
      nom: 'Senza quartiere',
      texte: [
        'Inizio di ogni round: ogni drago nemico riceve 1 carica di Senza quartiere (max 5). Ogni carica aumenta i danni che subisce fino al 2%.',
        REGLE,
        'Quando attacchi altri giocatori, i tuoi draghi infliggono fino al 5% di danni in più.',
      ],
    },
    talent_commander_criston_slot1_01: {
      nom: 'Il creatore di re',
      texte: [
        "Per tutto il combattimento: il tuo drago d'avanguardia ha l'effetto Riflesso.",
        "Riflesso: rimanda all'attaccante fino al 15% dei danni subiti.",
        "Riflesso è ×1,5 se il tuo drago d'avanguardia è Incrollabile.",
        REGLE,
        "Il tuo drago d'avanguardia subisce anche fino al 5% di danni in meno.",
      ],
    },
    talent_commander_criston_slot2_01: {
      nom: "La sfida dell'avanguardia",
      texte: [
        "Inizio di ogni round: il tuo drago d'avanguardia ottiene 1 carica di Sfida (max 6) per ogni drago nemico che ha perso più del 25% delle truppe.",
        'Ogni carica aumenta i danni che infligge fino al 4%.',
        REGLE,
        "Drago d'avanguardia Dominante: inizia il combattimento con un massimo di 3 cariche.",
        "Drago d'avanguardia Incrollabile: ogni carica riduce anche i danni che subisce fino all'1%.",
      ],
    },
    talent_commander_criston_slot3_01: {
      nom: 'Colpire e svanire',
      texte: [
        'Round 1, 3 e 5: i tuoi 2 draghi sui fianchi ottengono Vantaggio e Schivata per 1 round.',
        'Vantaggio: fino al 15% di danni inflitti in più.',
        'Schivata: fino al 15% di probabilità di ignorare ogni colpo.',
        REGLE,
        "Con un drago Dominante nell'esercito, ottengono anche fino al 6% di Iniziativa.",
      ],
    },
    talent_commander_youngalicent_slot1_01: {
      nom: 'La grazia dei Sette',
      texte: [
        'Inizio del combattimento: ognuno dei tuoi draghi ha fino al 60% di probabilità di ottenere Resistenza per 2 round.',
        'Resistenza: 20% di danni subiti in meno.',
        REGLE,
        "Con un drago Ostinato nell'esercito, Resistenza dura fino a 3 round in più.",
      ],
    },
    talent_commander_youngalicent_slot2_01: {
      nom: 'Acciaio sotto la seta',
      texte: [
        "Round 2, 5 e 8: il tuo drago che ha perso più truppe ne recupera fino all'8%.",
        'È anche immune a Sanguinamento, Panico e Ustione per 1 round.',
        REGLE,
        "Con un drago Astuto nell'esercito, ne recupera fino al 3% in più.",
      ],
    },
    talent_commander_youngalicent_slot3_01: {
      nom: 'Il faro di Hightower',
      texte: [
        'Round 1: tutto il tuo esercito ha fino al 60% di probabilità di ottenere Colpo Iniziale.',
        "Colpo Iniziale: il drago agisce prima di chi non ce l'ha.",
        "Ogni round: quando il tuo drago d'avanguardia controlla un nemico, ha fino al 40% di probabilità di controllarne 1 in più.",
        'Controllo: stordire, far barcollare, sopraffare o confondere.',
        REGLE,
        "Se il tuo drago d'avanguardia è Ostinato, questa probabilità aumenta fino al 15%.",
      ],
    },
  },
};

/**
 * The annotation on the constant has already checked the object against TextesCommandants, so
 * importers get that declared type and not the narrower one of the literal. To add a talent, use
 * the same identifier in each language table, keep REGLE between main effect and bonus, and reuse
 * the exact capitalised effect names, such as Resistenza or Ustione, because several talents refer
 * to the same effect by that word.
 */
export default commandants;
