/*
 * Supplies the German faction texts as one constant object: faction names, leaders, descriptions,
 * goals and a few related labels. Two base groups, s2 and s3, are built first, and the exported
 * object then includes them whole and also derives the variants s2b and s3x from them. A change to
 * a base name, leader or description therefore reaches its variant too, while goals mostly have to
 * be edited per group. The type import is erased at compile time, so loading the module runs
 * nothing but these literals.
 */
import type { TextesOfficiels } from '../../textesOfficiels';

/**
 * Must stay above factions, which reads s2 while it is being built; a const used before its
 * initialisation throws at load time. There is no annotation here, so the shape is checked only
 * where s2 is placed into the typed object. In each goals array the first three entries are shared
 * by the three factions (Königsmund, 4 capitals, 15 seats), and the fourth is the faction's own
 * stronghold.
 */
const s2 = {
  north: {
    nom: 'Nördliches Westeros',
    chef: 'Cregan Stark',
    texte:
      'Cregan Stark hat seine Banner gerufen. Der Norden ist weder reich noch dicht besiedelt, doch niemand durchbricht seine Schilde ein zweites Mal.',
    objectifs: ['Halte Königsmund.', 'Halte 4 Hauptstädte.', 'Halte 15 Machtsitze.', 'Halte Maidengraben.'],
  },
  south: {
    nom: 'Südliches Westeros',
    chef: 'Qoren Martell',
    texte:
      'Qoren Martell verneigt sich vor keinem Drachen. Er lässt die anderen müde werden und öffnet dann die Tore von Sonnspeer.',
    objectifs: ['Halte Königsmund.', 'Halte 4 Hauptstädte.', 'Halte 15 Machtsitze.', 'Halte Rosengarten.'],
  },
  central: {
    nom: 'Zentrales Westeros',
    chef: 'Rhaenyra Targaryen',
    texte:
      'Rhaenyra Targaryen lässt den Thron nicht aus den Augen, der ihr versprochen wurde. Von Drachenstein nach Königsmund ist es nur ein Flügelschlag.',
    objectifs: ['Halte Königsmund.', 'Halte 4 Hauptstädte.', 'Halte 15 Machtsitze.', 'Halte Harrenhal.'],
  },
};

/**
 * Each faction has two or three named strongholds first, then the three counts 4, 20 and 40. The
 * variant s3x keeps the named places but lowers the counts to 3, 15 and 30. The descriptions also
 * name the two possible starting places, and s3x inherits those sentences, so a start that differs
 * between the groups would need its own texte there.
 */
const s3 = {
  westerlands: {
    nom: 'Die Westlande',
    chef: 'Jason Lennister',
    texte:
      'Gold kauft Schwerter, und Jason Lennister hat weder das eine noch die anderen je gezählt. Die Westlande beginnen in Casterlystein oder in Witwenwacht.',
    objectifs: [
      'Halte Königsmund.',
      'Halte Schnellwasser.',
      'Halte Peik.',
      'Halte 4 Hauptstädte.',
      'Halte 20 Machtsitze.',
      'Halte 40 Burgen.',
    ],
  },
  stormlands: {
    nom: 'Die Sturmlande',
    chef: 'Borros Baratheon',
    texte:
      'Borros Baratheon liebt Stürme, Festmähler und Kriege, in beliebiger Reihenfolge. Die Sturmlande beginnen in Sturmkap oder im Aschental.',
    objectifs: [
      'Halte Königsmund.',
      'Halte Drachenstein.',
      'Halte Harrenhal.',
      'Halte 4 Hauptstädte.',
      'Halte 20 Machtsitze.',
      'Halte 40 Burgen.',
    ],
  },
  vale: {
    nom: 'Das Grüne Tal',
    chef: 'Jeyne Arryn',
    texte:
      'Noch nie ist ein Heer ungeladen nach Hohenehr hinaufgestiegen, und Jeyne Arryn lädt selten ein. Das Grüne Tal beginnt in Hohenehr oder in Sternfall.',
    objectifs: [
      'Halte Königsmund.',
      'Halte Winterfell.',
      'Halte Schnellwasser.',
      'Halte 4 Hauptstädte.',
      'Halte 20 Machtsitze.',
      'Halte 40 Burgen.',
    ],
  },
};

/**
 * In the derived entries the spread comes first and objectifs second, because the later property
 * wins; swapped, the base goals would return. The array is replaced whole, not merged: s2b.north
 * keeps the name, leader and text of s2.north, but its last goal changes from Maidengraben to
 * Harrenhal. s2b.south is the very same object as s2.south, so a mutation would show in both.
 * Leaders in s1 are null, which readers must handle. The {0} in mercenaire is a placeholder for
 * the gold amount and must survive translation.
 */
const factions: TextesOfficiels = {
  s1: {
    north: {
      nom: 'Nördliches Westeros',
      chef: null,
      texte:
        'Winterfell hält sein Wort, wie es den Winter aushält. Vom Schnee bis zu den Sümpfen rückt der Norden geschlossen hinter seinen Schilden vor.',
      objectifs: ['Halte Königsmund.', 'Halte 3 Hauptstädte.', 'Halte 10 Machtsitze.', 'Halte Maidengraben.'],
    },
    south: {
      nom: 'Südliches Westeros',
      chef: null,
      texte:
        'Von den Feldern um Altsass bis zum Sand von Sonnspeer ist der Süden reich, geduldig und stolz. Niemand stellt schneller ein Heer auf.',
      objectifs: ['Halte Königsmund.', 'Halte 3 Hauptstädte.', 'Halte 10 Machtsitze.', 'Halte Rosengarten.'],
    },
    central: {
      nom: 'Zentrales Westeros',
      chef: null,
      texte:
        'Zwischen den Flüssen und dem Meer hütet die Mitte das Herz des Reiches. Von Drachenstein aus kann sie überall zuschlagen und von überall getroffen werden.',
      objectifs: ['Halte Königsmund.', 'Halte 3 Hauptstädte.', 'Halte 10 Machtsitze.', 'Halte Harrenhal.'],
    },
  },
  s2,
  s2b: {
    north: {
      ...s2.north,
      objectifs: ['Halte Königsmund.', 'Halte 4 Hauptstädte.', 'Halte 15 Machtsitze.', 'Halte Harrenhal.'],
    },
    south: s2.south,
  },
  s3,
  s3x: {
    westerlands: {
      ...s3.westerlands,
      objectifs: [
        'Halte Königsmund.',
        'Halte Schnellwasser.',
        'Halte Peik.',
        'Halte 3 Hauptstädte.',
        'Halte 15 Machtsitze.',
        'Halte 30 Burgen.',
      ],
    },
    stormlands: {
      ...s3.stormlands,
      objectifs: [
        'Halte Königsmund.',
        'Halte Drachenstein.',
        'Halte Harrenhal.',
        'Halte 3 Hauptstädte.',
        'Halte 15 Machtsitze.',
        'Halte 30 Burgen.',
      ],
    },
    vale: {
      ...s3.vale,
      objectifs: [
        'Halte Königsmund.',
        'Halte Winterfell.',
        'Halte Schnellwasser.',
        'Halte 3 Hauptstädte.',
        'Halte 15 Machtsitze.',
        'Halte 30 Burgen.',
      ],
    },
    dorne: {
      nom: 'Dorne',
      chef: 'Ulf der Weiße',
      texte:
        'Ulf der Weiße hat einen Drachen, großen Durst und keinen Herrn. Mit ihm beginnt Dorne in Sonnspeer oder auf Skagos.',
      objectifs: [
        'Halte Königsmund.',
        'Halte Altsass.',
        'Halte Sturmkap.',
        'Halte 3 Hauptstädte.',
        'Halte 15 Machtsitze.',
        'Halte 30 Burgen.',
      ],
    },
  },
  mercenaire: {
    nom: 'Söldner',
    texte: 'Schließe dich einer zufälligen Fraktion an und erhalte {0} zusätzliches Gold.',
  },
  charliex:
    'Das Reich glaubte, es gäbe drei Anwärter. Dann öffnete Dorne seine Tore für Ulf den Weißen, einen Drachenreiter, mit dem niemand gerechnet hatte, und lieh ihm seine Speere. Nun weht ein viertes Banner über dem Krieg, und auf der Straße nach Königsmund war es noch nie so eng.',
  entrainement: 'Ausbildungszeit der Truppen',
  lieux: { skagos: 'Skagos', coldmoat: '', standfast: '' },
  annonceCommandants: { titre: '', texte: [] },
};

export default factions;
