/*
 * Supplies the English faction texts: names, leaders, descriptions and goals for five groups of
 * factions, plus place labels, a story passage and a two-paragraph commander announcement. The
 * groups s2 and s3 are written once as constants, then reused to derive s2b and s3x, so that only
 * what differs is spelled out again. Data flows one way, from these constants into the single
 * exported object, and nothing is computed from the numbers inside the sentences.
 */
import type { TextesOfficiels } from '../../textesOfficiels';

/**
 * Stands on its own because it is used twice below: whole as s2, and piece by piece for s2b, which
 * has a north and a south but no central. Changing Cregan Stark's description here changes it in
 * both groups. Changing the goals of north does not, since s2b writes its own list, whereas the
 * goals of south do carry over because that entry is reused as it is.
 */
const s2 = {
  north: {
    nom: 'Northern Westeros',
    chef: 'Cregan Stark',
    texte:
      'Cregan Stark has called his banners. The North is neither rich nor crowded, but nobody breaks its shields twice.',
    objectifs: ["Hold King's Landing.", 'Hold 4 capitals.', 'Hold 15 seats of power.', 'Hold Moat Cailin.'],
  },
  south: {
    nom: 'Southern Westeros',
    chef: 'Qoren Martell',
    texte:
      'Qoren Martell bows to no dragon. He lets the others tire themselves out, then opens the gates of Sunspear.',
    objectifs: ["Hold King's Landing.", 'Hold 4 capitals.', 'Hold 15 seats of power.', 'Hold Highgarden.'],
  },
  central: {
    nom: 'Central Westeros',
    chef: 'Rhaenyra Targaryen',
    texte:
      "Rhaenyra Targaryen watches the throne that was promised to her. From Dragonstone, King's Landing is only one flight away.",
    objectifs: ["Hold King's Landing.", 'Hold 4 capitals.', 'Hold 15 seats of power.', 'Hold Harrenhal.'],
  },
};

/**
 * Order matters to anyone comparing languages: the goals follow the same sequence as in the German
 * and Spanish texts, with King's Landing first, then two other places, then capitals, seats and
 * castles. Inserting a goal in one language only would shift the lists against each other. Strings
 * containing an apostrophe, such as King's Landing, use double quotes so that it needs no
 * escaping.
 */
const s3 = {
  westerlands: {
    nom: 'Westerlands',
    chef: 'Jason Lannister',
    texte:
      "Gold buys swords, and Jason Lannister has never counted either. The Westerlands start from Casterly Rock or Widow's Watch.",
    objectifs: [
      "Hold King's Landing.",
      'Hold Riverrun.',
      'Hold Pyke.',
      'Hold 4 capitals.',
      'Hold 20 seats of power.',
      'Hold 40 castles.',
    ],
  },
  stormlands: {
    nom: 'Stormlands',
    chef: 'Borros Baratheon',
    texte:
      "Borros Baratheon loves storms, feasts and wars, in no particular order. The Stormlands start from Storm's End or Ashen Vale.",
    objectifs: [
      "Hold King's Landing.",
      'Hold Dragonstone.',
      'Hold Harrenhal.',
      'Hold 4 capitals.',
      'Hold 20 seats of power.',
      'Hold 40 castles.',
    ],
  },
  vale: {
    nom: 'The Vale',
    chef: 'Jeyne Arryn',
    texte:
      'No army has ever climbed to the Eyrie uninvited, and Jeyne Arryn invites few people. The Vale starts from the Eyrie or Starfall.',
    objectifs: [
      "Hold King's Landing.",
      'Hold Winterfell.',
      'Hold Riverrun.',
      'Hold 4 capitals.',
      'Hold 20 seats of power.',
      'Hold 40 castles.',
    ],
  },
};

/**
 * The s1 names repeat those of s2 as separate literals, so renaming Northern Westeros takes an
 * edit in both places, while s2b follows s2. In s3x three entries copy their s3 counterpart and
 * then override objectifs; for the Westerlands this turns 4 capitals, 20 seats and 40 castles into
 * 3, 15 and 30, with Riverrun and Pyke unchanged. Dorne has no base entry to spread from and is
 * therefore written in full. It is the fourth contender that the charliex passage tells of, so the
 * two should change together.
 */
const factions: TextesOfficiels = {
  s1: {
    north: {
      nom: 'Northern Westeros',
      chef: null,
      texte:
        'Winterfell keeps its word as it keeps its winters. From the snows to the marshes, the North marches as one behind its shields.',
      objectifs: ["Hold King's Landing.", 'Hold 3 capitals.', 'Hold 10 seats of power.', 'Hold Moat Cailin.'],
    },
    south: {
      nom: 'Southern Westeros',
      chef: null,
      texte:
        'From the fields of Oldtown to the sands of Sunspear, the South is rich, patient and proud. Nobody raises an army faster.',
      objectifs: ["Hold King's Landing.", 'Hold 3 capitals.', 'Hold 10 seats of power.', 'Hold Highgarden.'],
    },
    central: {
      nom: 'Central Westeros',
      chef: null,
      texte:
        'Between the rivers and the sea, the center holds the heart of the realm. From Dragonstone it can strike anywhere, and be struck from everywhere.',
      objectifs: ["Hold King's Landing.", 'Hold 3 capitals.', 'Hold 10 seats of power.', 'Hold Harrenhal.'],
    },
  },
  s2,
  s2b: {
    north: {
      ...s2.north,
      objectifs: ["Hold King's Landing.", 'Hold 4 capitals.', 'Hold 15 seats of power.', 'Hold Harrenhal.'],
    },
    south: s2.south,
  },
  s3,
  s3x: {
    westerlands: {
      ...s3.westerlands,
      objectifs: [
        "Hold King's Landing.",
        'Hold Riverrun.',
        'Hold Pyke.',
        'Hold 3 capitals.',
        'Hold 15 seats of power.',
        'Hold 30 castles.',
      ],
    },
    stormlands: {
      ...s3.stormlands,
      objectifs: [
        "Hold King's Landing.",
        'Hold Dragonstone.',
        'Hold Harrenhal.',
        'Hold 3 capitals.',
        'Hold 15 seats of power.',
        'Hold 30 castles.',
      ],
    },
    vale: {
      ...s3.vale,
      objectifs: [
        "Hold King's Landing.",
        'Hold Winterfell.',
        'Hold Riverrun.',
        'Hold 3 capitals.',
        'Hold 15 seats of power.',
        'Hold 30 castles.',
      ],
    },
    dorne: {
      nom: 'Dorne',
      chef: 'Ulf the White',
      texte:
        'Ulf the White has a dragon, a great thirst and no master. Behind him, Dorne starts from Sunspear or Skagos.',
      objectifs: [
        "Hold King's Landing.",
        'Hold Oldtown.',
        "Hold Storm's End.",
        'Hold 3 capitals.',
        'Hold 15 seats of power.',
        'Hold 30 castles.',
      ],
    },
  },
  mercenaire: { nom: 'Mercenary', texte: 'Join a random faction and receive {0} extra gold.' },
  charliex:
    "The realm thought it had three contenders. Then Dorne opened its gates to Ulf the White, a dragonrider nobody had counted on, and lent him its spears. A fourth banner now flies over the war, and the road to King's Landing has never been so crowded.",
  entrainement: 'Troop Training Time',
  lieux: { skagos: 'Skagos', coldmoat: 'Coldmoat', standfast: 'Standfast' },
  annonceCommandants: {
    titre: 'Commanders are coming',
    texte: [
      'The great names of Westeros are ready to lead your armies. Awaken them, raise their talents and give each army the commander it deserves.',
      'What you invest in a commander stays with you from one Reign to the next.',
    ],
  },
};

/**
 * Importers all receive this one object, and the entries shared between groups are not copied for
 * them. Treat it as read-only: writing to s2.south would alter s2b.south as well.
 */
export default factions;
