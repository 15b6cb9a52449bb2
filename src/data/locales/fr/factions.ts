/*
 * Holds the French faction texts for five groups, s1 to s3x, together with the mercenary offer, a
 * story paragraph and some labels. Two groups are declared on their own, then placed in the
 * exported object and reused to build their variants. This keeps names, leaders and descriptions
 * in a single place, while each variant that has other targets spells out its whole list of
 * objectives. Nothing is calculated: the numbers of capitals, seats and castles are plain words in
 * the sentences.
 */
import type { TextesOfficiels } from '../../textesOfficiels';

/**
 * Feeds both s2 and s2b in the object below, with different results for the two factions reused.
 * South is passed on as it is, so editing its objectives here changes both groups. North is copied
 * with a new list, so Moat Cailin appears in s2 and Harrenhal in s2b, and editing the list here
 * leaves s2b alone. Central is used by s2 only. The constant must stay above factions, which reads
 * it at load.
 */
const s2 = {
  north: {
    nom: 'Nord de Westeros',
    chef: 'Cregan Stark',
    texte:
      "Cregan Stark a convoqué ses bannières. Le Nord n'est ni riche ni peuplé, mais personne n'enfonce deux fois ses boucliers.",
    objectifs: [
      'Tenir Port-Réal.',
      'Tenir 4 capitales.',
      'Tenir 15 sièges du pouvoir.',
      'Tenir Moat Cailin.',
    ],
  },
  south: {
    nom: 'Sud de Westeros',
    chef: 'Qoren Martell',
    texte:
      "Qoren Martell ne s'incline devant aucun dragon. Il laisse les autres s'épuiser, puis il ouvre les portes de Lancehélion.",
    objectifs: ['Tenir Port-Réal.', 'Tenir 4 capitales.', 'Tenir 15 sièges du pouvoir.', 'Tenir Hautjardin.'],
  },
  central: {
    nom: 'Westeros central',
    chef: 'Rhaenyra Targaryen',
    texte:
      "Rhaenyra Targaryen ne quitte pas des yeux le trône qu'on lui a promis. De Peyredragon à Port-Réal, il n'y a qu'un coup d'aile.",
    objectifs: ['Tenir Port-Réal.', 'Tenir 4 capitales.', 'Tenir 15 sièges du pouvoir.', 'Tenir Harrenhal.'],
  },
};

/**
 * Six objectives per faction, in a fixed order: Port-Réal, two places of the faction's own, then 4
 * capitals, 20 seats of power and 40 castles. Vivesaigues is an objective of both westerlands and
 * vale, and both factions have it again in s3x, so a new spelling touches four lists. The
 * infinitive "Tenir" opens every objective; keep it when adding one so the list reads evenly.
 */
const s3 = {
  westerlands: {
    nom: "Terres de l'Ouest",
    chef: 'Jason Lannister',
    texte:
      "L'or achète les épées, et Jason Lannister n'a jamais compté ni l'un ni les autres. Les Terres de l'Ouest partent de Castral Roc ou de La Veuve.",
    objectifs: [
      'Tenir Port-Réal.',
      'Tenir Vivesaigues.',
      'Tenir Pyk.',
      'Tenir 4 capitales.',
      'Tenir 20 sièges du pouvoir.',
      'Tenir 40 châteaux.',
    ],
  },
  stormlands: {
    nom: "Terres de l'Orage",
    chef: 'Borros Baratheon',
    texte:
      "Borros Baratheon aime l'orage, les banquets et la guerre, dans le désordre. Les Terres de l'Orage partent d'Accalmie ou du Val d'Argile.",
    objectifs: [
      'Tenir Port-Réal.',
      'Tenir Peyredragon.',
      'Tenir Harrenhal.',
      'Tenir 4 capitales.',
      'Tenir 20 sièges du pouvoir.',
      'Tenir 40 châteaux.',
    ],
  },
  vale: {
    nom: 'Le Val',
    chef: 'Jeyne Arryn',
    texte:
      "Aucune armée n'est jamais montée aux Eyrié sans invitation, et Jeyne Arryn invite peu. Le Val part des Eyrié ou des Météores.",
    objectifs: [
      'Tenir Port-Réal.',
      'Tenir Winterfell.',
      'Tenir Vivesaigues.',
      'Tenir 4 capitales.',
      'Tenir 20 sièges du pouvoir.',
      'Tenir 40 châteaux.',
    ],
  },
};

/**
 * A spread copies only the top level of an entry, which is enough here because the one nested
 * value, objectifs, is replaced straight after. In s3x.stormlands the name, leader and text come
 * from s3, while 4 capitals, 20 seats and 40 castles become 3, 15 and 30. "Ulf le Blanc" is typed
 * in dorne.chef, in dorne.texte and in charliex, so a new spelling needs all three. In
 * mercenaire.texte, {0} stands before a plural noun, so the sentence is worded for amounts above
 * one.
 */
const factions: TextesOfficiels = {
  s1: {
    north: {
      nom: 'Nord de Westeros',
      chef: null,
      texte:
        "Winterfell tient parole comme il tient l'hiver. Des neiges aux marais, le Nord avance d'un seul pas derrière ses boucliers.",
      objectifs: [
        'Tenir Port-Réal.',
        'Tenir 3 capitales.',
        'Tenir 10 sièges du pouvoir.',
        'Tenir Moat Cailin.',
      ],
    },
    south: {
      nom: 'Sud de Westeros',
      chef: null,
      texte:
        'Des champs de Villevieille aux sables de Lancehélion, le Sud est riche, patient et fier. Personne ne lève une armée plus vite que lui.',
      objectifs: [
        'Tenir Port-Réal.',
        'Tenir 3 capitales.',
        'Tenir 10 sièges du pouvoir.',
        'Tenir Hautjardin.',
      ],
    },
    central: {
      nom: 'Westeros central',
      chef: null,
      texte:
        'Entre les fleuves et la mer, le centre tient le cœur du royaume. Depuis Peyredragon, il peut frapper partout, et on peut le frapper de partout.',
      objectifs: [
        'Tenir Port-Réal.',
        'Tenir 3 capitales.',
        'Tenir 10 sièges du pouvoir.',
        'Tenir Harrenhal.',
      ],
    },
  },
  s2,
  s2b: {
    north: {
      ...s2.north,
      objectifs: [
        'Tenir Port-Réal.',
        'Tenir 4 capitales.',
        'Tenir 15 sièges du pouvoir.',
        'Tenir Harrenhal.',
      ],
    },
    south: s2.south,
  },
  s3,
  s3x: {
    westerlands: {
      ...s3.westerlands,
      objectifs: [
        'Tenir Port-Réal.',
        'Tenir Vivesaigues.',
        'Tenir Pyk.',
        'Tenir 3 capitales.',
        'Tenir 15 sièges du pouvoir.',
        'Tenir 30 châteaux.',
      ],
    },
    stormlands: {
      ...s3.stormlands,
      objectifs: [
        'Tenir Port-Réal.',
        'Tenir Peyredragon.',
        'Tenir Harrenhal.',
        'Tenir 3 capitales.',
        'Tenir 15 sièges du pouvoir.',
        'Tenir 30 châteaux.',
      ],
    },
    vale: {
      ...s3.vale,
      objectifs: [
        'Tenir Port-Réal.',
        'Tenir Winterfell.',
        'Tenir Vivesaigues.',
        'Tenir 3 capitales.',
        'Tenir 15 sièges du pouvoir.',
        'Tenir 30 châteaux.',
      ],
    },
    dorne: {
      nom: 'Dorne',
      chef: 'Ulf le Blanc',
      texte:
        'Ulf le Blanc a un dragon, une grande soif et pas de maître. Derrière lui, Dorne part de Lancehélion ou de Skagos.',
      objectifs: [
        'Tenir Port-Réal.',
        'Tenir Villevieille.',
        'Tenir Accalmie.',
        'Tenir 3 capitales.',
        'Tenir 15 sièges du pouvoir.',
        'Tenir 30 châteaux.',
      ],
    },
  },
  mercenaire: {
    nom: 'Mercenaire',
    texte: "Rejoins une faction au hasard et reçois {0} pièces d'or en plus.",
  },
  charliex:
    "Le royaume se croyait partagé entre trois prétendants. Puis Dorne a ouvert ses portes à Ulf le Blanc, un dragonnier que personne n'attendait, et lui a prêté ses lances. Une quatrième bannière flotte désormais sur la guerre, et la route de Port-Réal n'a jamais été aussi encombrée.",
  entrainement: "Temps d'entraînement des troupes",
  lieux: { skagos: 'Skagos', coldmoat: '', standfast: '' },
  annonceCommandants: { titre: '', texte: [] },
};

/**
 * Groups do not all have the same factions: s2b has no central and only s3x has dorne. Code that
 * walks this object should take the keys from the group at hand instead of assuming a common set.
 */
export default factions;
