/*
 * Supplies the Spanish names, leaders, descriptions and objectives of the factions, grouped under
 * s1, s2, s2b, s3 and s3x, along with a few standalone texts. The s2 and s3 groups are built first
 * as separate constants, because the final object both includes them whole and derives s2b and s3x
 * from them. A derived faction copies its base entry and then replaces the list of objectives. An
 * edit to a base name, leader or description therefore reaches the derived group too, while an
 * edit to base objectives generally does not.
 */
import type { TextesOfficiels } from '../../textesOfficiels';

/**
 * The three factions share their first three objectives, and the fourth is each one's own: Foso
 * Cailin, Altojardín or Harrenhal. Compared with s1, the targets rise from 3 to 4 capitals and
 * from 10 to 15 seats of power. There is no type annotation here, so the shape is checked only
 * where factions uses the constant, and an extra key would not be reported there because it is no
 * longer a fresh literal.
 */
const s2 = {
  north: {
    nom: 'Norte de Poniente',
    chef: 'Cregan Stark',
    texte:
      'Cregan Stark ha llamado a sus banderizos. El Norte no es rico ni populoso, pero nadie rompe sus escudos dos veces.',
    objectifs: [
      'Controla Desembarco del Rey.',
      'Controla 4 capitales.',
      'Controla 15 sedes del poder.',
      'Controla Foso Cailin.',
    ],
  },
  south: {
    nom: 'Sur de Poniente',
    chef: 'Qoren Martell',
    texte:
      'Qoren Martell no se inclina ante ningún dragón. Deja que los demás se desgasten y luego abre las puertas de Lanza del Sol.',
    objectifs: [
      'Controla Desembarco del Rey.',
      'Controla 4 capitales.',
      'Controla 15 sedes del poder.',
      'Controla Altojardín.',
    ],
  },
  central: {
    nom: 'Poniente central',
    chef: 'Rhaenyra Targaryen',
    texte:
      'Rhaenyra Targaryen no aparta la vista del trono que le prometieron. De Rocadragón a Desembarco del Rey solo hay un aletazo.',
    objectifs: [
      'Controla Desembarco del Rey.',
      'Controla 4 capitales.',
      'Controla 15 sedes del poder.',
      'Controla Harrenhal.',
    ],
  },
};

/**
 * Each list names three places, then gives the counts: 4 capitals, 20 seats of power, 40 castles.
 * The s3x entries repeat the same three places with lower counts in lists of their own, so a
 * corrected place name has to be changed in both. Each description also names two starting places,
 * and that sentence is carried into s3x unchanged.
 */
const s3 = {
  westerlands: {
    nom: 'Tierras del Oeste',
    chef: 'Jason Lannister',
    texte:
      'El oro compra espadas, y Jason Lannister nunca ha contado ni lo uno ni las otras. Las Tierras del Oeste parten de Roca Casterly o de Atalaya de la Viuda.',
    objectifs: [
      'Controla Desembarco del Rey.',
      'Controla Aguasdulces.',
      'Controla Pyke.',
      'Controla 4 capitales.',
      'Controla 20 sedes del poder.',
      'Controla 40 castillos.',
    ],
  },
  stormlands: {
    nom: 'Tierras de la Tormenta',
    chef: 'Borros Baratheon',
    texte:
      'A Borros Baratheon le gustan las tormentas, los banquetes y las guerras, sin orden concreto. Las Tierras de la Tormenta parten de Bastión de Tormentas o del Valle Ceniciento.',
    objectifs: [
      'Controla Desembarco del Rey.',
      'Controla Rocadragón.',
      'Controla Harrenhal.',
      'Controla 4 capitales.',
      'Controla 20 sedes del poder.',
      'Controla 40 castillos.',
    ],
  },
  vale: {
    nom: 'El Valle',
    chef: 'Jeyne Arryn',
    texte:
      'Ningún ejército ha subido jamás al Nido de Águilas sin invitación, y Jeyne Arryn invita poco. El Valle parte del Nido de Águilas o de Campoestrella.',
    objectifs: [
      'Controla Desembarco del Rey.',
      'Controla Invernalia.',
      'Controla Aguasdulces.',
      'Controla 4 capitales.',
      'Controla 20 sedes del poder.',
      'Controla 40 castillos.',
    ],
  },
};

/**
 * Order matters in the derived entries: the spread comes first and objectifs after it, since the
 * later property wins. For s3x.vale, the spread brings in "El Valle", its leader, its text and the
 * 40-castle list; the next property then replaces that list with the 30-castle one. With the
 * spread last, the s3 counts would return. Dorne is written out in full because s3 has no such
 * entry to copy. Leaders are null throughout s1, so readers of chef must handle that. Keep {0}
 * intact in mercenaire.texte: it marks where the amount of gold goes, and nothing here fills it
 * in.
 */
const factions: TextesOfficiels = {
  s1: {
    north: {
      nom: 'Norte de Poniente',
      chef: null,
      texte:
        'Invernalia cumple su palabra igual que aguanta el invierno. De las nieves a los pantanos, el Norte avanza como un solo hombre tras sus escudos.',
      objectifs: [
        'Controla Desembarco del Rey.',
        'Controla 3 capitales.',
        'Controla 10 sedes del poder.',
        'Controla Foso Cailin.',
      ],
    },
    south: {
      nom: 'Sur de Poniente',
      chef: null,
      texte:
        'De los campos de Antigua a las arenas de Lanza del Sol, el Sur es rico, paciente y orgulloso. Nadie levanta un ejército más deprisa.',
      objectifs: [
        'Controla Desembarco del Rey.',
        'Controla 3 capitales.',
        'Controla 10 sedes del poder.',
        'Controla Altojardín.',
      ],
    },
    central: {
      nom: 'Poniente central',
      chef: null,
      texte:
        'Entre los ríos y el mar, el centro guarda el corazón del reino. Desde Rocadragón puede golpear en todas partes, y de todas partes pueden golpearlo.',
      objectifs: [
        'Controla Desembarco del Rey.',
        'Controla 3 capitales.',
        'Controla 10 sedes del poder.',
        'Controla Harrenhal.',
      ],
    },
  },
  s2,
  s2b: {
    north: {
      ...s2.north,
      objectifs: [
        'Controla Desembarco del Rey.',
        'Controla 4 capitales.',
        'Controla 15 sedes del poder.',
        'Controla Harrenhal.',
      ],
    },
    south: s2.south,
  },
  s3,
  s3x: {
    westerlands: {
      ...s3.westerlands,
      objectifs: [
        'Controla Desembarco del Rey.',
        'Controla Aguasdulces.',
        'Controla Pyke.',
        'Controla 3 capitales.',
        'Controla 15 sedes del poder.',
        'Controla 30 castillos.',
      ],
    },
    stormlands: {
      ...s3.stormlands,
      objectifs: [
        'Controla Desembarco del Rey.',
        'Controla Rocadragón.',
        'Controla Harrenhal.',
        'Controla 3 capitales.',
        'Controla 15 sedes del poder.',
        'Controla 30 castillos.',
      ],
    },
    vale: {
      ...s3.vale,
      objectifs: [
        'Controla Desembarco del Rey.',
        'Controla Invernalia.',
        'Controla Aguasdulces.',
        'Controla 3 capitales.',
        'Controla 15 sedes del poder.',
        'Controla 30 castillos.',
      ],
    },
    dorne: {
      nom: 'Dorne',
      chef: 'Ulf el Blanco',
      texte:
        'Ulf el Blanco tiene un dragón, mucha sed y ningún amo. Tras él, Dorne parte de Lanza del Sol o de Skagos.',
      objectifs: [
        'Controla Desembarco del Rey.',
        'Controla Antigua.',
        'Controla Bastión de Tormentas.',
        'Controla 3 capitales.',
        'Controla 15 sedes del poder.',
        'Controla 30 castillos.',
      ],
    },
  },
  mercenaire: { nom: 'Mercenario', texte: 'Únete a una facción al azar y recibe {0} de oro adicional.' },
  charliex:
    'El reino creía tener tres aspirantes. Entonces Dorne abrió sus puertas a Ulf el Blanco, un jinete de dragón con el que nadie contaba, y le prestó sus lanzas. Ahora ondea un cuarto estandarte sobre la guerra, y el camino a Desembarco del Rey nunca ha estado tan concurrido.',
  entrainement: 'Tiempo de entrenamiento de las tropas',
  lieux: { skagos: 'Skagos', coldmoat: '', standfast: '' },
  annonceCommandants: { titre: '', texte: [] },
};

/**
 * s2b.south is the very object stored in s2.south, not a copy, so code that changed one at run
 * time would change the other. Use the exported tree as read-only data.
 */
export default factions;
