/*
 * Gives the French text for commander honours, dragon traits, rarities and fifteen talents, three
 * for each of five commanders. A talent is looked up by its identifier and yields a title and a
 * list of sentences meant to be read from top to bottom: the main effect and the definitions of
 * its terms, then REGLE, then the bonus. The module holds data only and does its work once at
 * load, when REGLE is inserted into each list and the finished object is exported. The figures are
 * written into the sentences, so they have to be kept in step with the real effects by hand.
 */
import type { TextesCommandants } from '../../textesCommandants';

/**
 * Double quotes are used because the sentence contains an apostrophe, as in many of the strings
 * below. "Cet effet" refers to the entries that follow, not to those before. In
 * talent_commander_criston_slot2_01, two sentences come after it, one for a Dominant and one for
 * an Éprouvé vanguard dragon, and both belong to the bonus. A new bonus line must therefore go
 * below REGLE and a new main-effect line above it. Since the lists hold the string's value, a
 * change made here shows up in all fifteen talents.
 */
const REGLE = "Bonus : cet effet ne progresse qu'aux rangs 1, 10 et 20.";

/**
 * Trait labels mix word classes, and the sentences depend on it: Ruse is a noun, hence "un dragon
 * de trait Ruse", while Agile or Volontaire directly follow "dragon". Swapping a noun for an
 * adjective means rewording the sentences, not just replacing a word. Ceilings are written either
 * as "jusqu'à" or as "au plus"; dropping either would turn a maximum into a fixed value. Durations
 * add up across lines: in talent_commander_youngalicent_slot1_01, Résistance lasts 2 rounds and
 * the bonus adds up to 3, giving at most 5. The two flank dragons and the vanguard together make
 * the "3 dragons" of the first talent.
 */
const commandants: TextesCommandants = {
  honneurs: 'Honneurs de commandant',
  traits: {
    cunning: 'Ruse',
    dominant: 'Dominant',
    nimble: 'Agile',
    relentless: 'Implacable',
    ruthless: 'Impitoyable',
    stalwart: 'Éprouvé',
    volatile: 'Volatile',
    willful: 'Volontaire',
  },
  raretes: {
    common: 'Ordinaire',
    uncommon: 'Insolite',
    rare: 'Rare',
    epic: 'Épique',
    legendary: 'Légendaire',
  },
  talents: {
    talent_commander_youngrhaenyra_slot1_01: {
      nom: 'Le Délice du royaume',
      texte: [
        "Pendant tout le combat : tes 3 dragons subissent jusqu'à 8 % de dégâts en moins et gagnent jusqu'à 8 % d'Initiative.",
        REGLE,
        "Avec un dragon Agile dans l'armée, ils subissent aussi jusqu'à 4 % de dégâts de feu en moins.",
      ],
    },
    talent_commander_youngrhaenyra_slot2_01: {
      nom: 'Prompt Conseil',
      texte: [
        "Début de chaque manche : ton dragon qui a le moins de troupes a jusqu'à 50 % de chances de gagner Résistance pendant 1 manche.",
        'Résistance : 20 % de dégâts subis en moins.',
        "Les chances sont ×1,5 avec un dragon Agile dans l'armée.",
        REGLE,
        "Un dragon sous Résistance gagne aussi jusqu'à 10 % d'Initiative.",
      ],
    },
    talent_commander_youngrhaenyra_slot3_01: {
      nom: "Le Jugement de l'héritière",
      texte: [
        'Manches 3 et 6 : le dragon ennemi qui a infligé le plus de dégâts est Affaibli et Ralenti pendant 2 manches.',
        "Affaibli : jusqu'à 15 % de dégâts infligés en moins.",
        "Ralenti : jusqu'à 15 % d'Initiative en moins.",
        'Un ennemi déjà Affaibli ou Ralenti laisse sa place au suivant.',
        "Les deux effets durent 1 manche de plus avec un dragon Éprouvé dans l'armée.",
        REGLE,
        "La cible subit aussi jusqu'à 5 % de dégâts en plus.",
      ],
    },
    talent_commander_corlys_slot1_01: {
      nom: 'Le Serpent de mer',
      texte: [
        "Manche 1 : chaque dragon ennemi a jusqu'à 50 % de chances de devenir Vulnérable pendant 3 manches. Les chances sont ×1,5 avec un dragon de trait Ruse dans l'armée.",
        'Vulnérable : 10 % de dégâts subis en plus.',
        REGLE,
        "Les ennemis Vulnérables infligent aussi jusqu'à 5 % de dégâts en moins à tes dragons.",
      ],
    },
    talent_commander_corlys_slot2_01: {
      nom: 'Blocus',
      texte: [
        "Début de chaque manche : le dragon ennemi le plus fort reçoit 1 charge de Blocus (5 au maximum). Chaque charge réduit les dégâts qu'il inflige de 3 % au plus.",
        REGLE,
        "Avec un dragon Implacable dans l'armée, chaque charge réduit aussi son Initiative de 2 % au plus.",
      ],
    },
    talent_commander_corlys_slot3_01: {
      nom: 'Le Piège de Lamarck',
      texte: [
        "Manches 2, 4 et 6 : les dragons ennemis reçoivent jusqu'à 30 % de soins en moins pendant 2 manches.",
        "Pendant ces manches, tes dragons subissent jusqu'à 5 % de dégâts en moins.",
        REGLE,
        "Avec un dragon de trait Ruse dans l'armée, les soins baissent encore de 10 % au plus.",
      ],
    },
    talent_commander_daemon_slot1_01: {
      nom: 'Le Prince vaurien',
      texte: [
        "Manche 2 : une salve de feu touche 3 dragons ennemis et inflige jusqu'à 120 % de dégâts de feu.",
        REGLE,
        "Avec un dragon Volatile dans l'armée, les cibles subissent aussi Brûlure pendant 3 manches au plus.",
      ],
    },
    talent_commander_daemon_slot2_01: {
      nom: "Drapé d'or",
      texte: [
        "Pendant tout le combat : ton dragon du flanc droit inflige jusqu'à 20 % de dégâts de feu en plus.",
        REGLE,
        'Si ce dragon est Impitoyable, ses dégâts physiques et tactiques augmentent aussi de 10 % au plus.',
      ],
    },
    talent_commander_daemon_slot3_01: {
      nom: 'Sans quartier',
      texte: [
        "Début de chaque manche : chaque dragon ennemi reçoit 1 charge de Sans quartier (5 au maximum). Chaque charge augmente les dégâts qu'il subit de 2 % au plus.",
        REGLE,
        "Quand tu attaques d'autres joueurs, tes dragons infligent jusqu'à 5 % de dégâts en plus.",
      ],
    },
    talent_commander_criston_slot1_01: {
      nom: 'Le Faiseur de rois',
      texte: [
        "Pendant tout le combat : ton dragon d'avant-garde a l'effet Reflet.",
        "Reflet : renvoie à l'attaquant jusqu'à 15 % des dégâts subis.",
        "Reflet est ×1,5 si ton dragon d'avant-garde est Éprouvé.",
        REGLE,
        "Ton dragon d'avant-garde subit aussi jusqu'à 5 % de dégâts en moins.",
      ],
    },
    talent_commander_criston_slot2_01: {
      nom: "Défi de l'avant-garde",
      texte: [
        "Début de chaque manche : ton dragon d'avant-garde gagne 1 charge de Défi (6 au maximum) par dragon ennemi qui a perdu plus de 25 % de ses troupes.",
        "Chaque charge augmente les dégâts qu'il inflige de 4 % au plus.",
        REGLE,
        "Dragon d'avant-garde Dominant : il commence le combat avec 3 charges au plus.",
        "Dragon d'avant-garde Éprouvé : chaque charge réduit aussi les dégâts qu'il subit de 1 % au plus.",
      ],
    },
    talent_commander_criston_slot3_01: {
      nom: 'Frapper et disparaître',
      texte: [
        'Manches 1, 3 et 5 : tes 2 dragons de flanc gagnent Avantage et Esquive pendant 1 manche.',
        "Avantage : jusqu'à 15 % de dégâts infligés en plus.",
        "Esquive : jusqu'à 15 % de chances d'ignorer chaque coup.",
        REGLE,
        "Avec un dragon Dominant dans l'armée, ils gagnent aussi jusqu'à 6 % d'Initiative.",
      ],
    },
    talent_commander_youngalicent_slot1_01: {
      nom: 'La Grâce des Sept',
      texte: [
        "Début du combat : chacun de tes dragons a jusqu'à 60 % de chances de gagner Résistance pendant 2 manches.",
        'Résistance : 20 % de dégâts subis en moins.',
        REGLE,
        "Avec un dragon Volontaire dans l'armée, Résistance dure jusqu'à 3 manches de plus.",
      ],
    },
    talent_commander_youngalicent_slot2_01: {
      nom: "L'Acier sous la soie",
      texte: [
        "Manches 2, 5 et 8 : ton dragon qui a perdu le plus de troupes en récupère jusqu'à 8 %.",
        'Il est aussi immunisé contre Saignement, Panique et Brûlure pendant 1 manche.',
        REGLE,
        "Avec un dragon de trait Ruse dans l'armée, il en récupère jusqu'à 3 % de plus.",
      ],
    },
    talent_commander_youngalicent_slot3_01: {
      nom: 'Le Phare de Hautetour',
      texte: [
        "Manche 1 : toute ton armée a jusqu'à 60 % de chances de gagner Frappe Initiale.",
        "Frappe Initiale : le dragon agit avant ceux qui ne l'ont pas.",
        "Chaque manche : quand ton dragon d'avant-garde contrôle un ennemi, il a jusqu'à 40 % de chances d'en contrôler 1 de plus.",
        'Contrôle : étourdir, faire chanceler, submerger ou désorienter.',
        REGLE,
        "Si ton dragon d'avant-garde est Volontaire, ces chances augmentent de 15 % au plus.",
      ],
    },
  },
};

/**
 * The default export carries no fixed name, so an importing module can call it what it likes, and
 * renaming the constant here affects only this module. What callers do depend on is the set of
 * keys: the trait, rarity and talent identifiers match those of the Spanish and Italian tables,
 * and a key renamed in one language alone would leave its lookup returning undefined there.
 */
export default commandants;
