/*
 * Supplies the Latin American Spanish faction texts, with names, leaders, descriptions and goals
 * grouped under the same keys as the German and English versions. Two constants carry the base
 * wording, and the exported object combines them with the s1 group, the two derived groups and
 * some single labels. The property names are part of the shared shape and stay as they are; only
 * the strings are translated. Everything is fixed when the module loads, with no function or later
 * step involved.
 */
import type { TextesOfficiels } from '../../textesOfficiels';

/**
 * Feeds both s2 and s2b. The three factions differ only in their last goal: Foso Cailin,
 * Altojardín or Harrenhal. The variant has no central faction, and there north takes over
 * Harrenhal, the place that belongs to central here. The counts, 4 capitals and 15 seats, are the
 * same in both groups, so a change to them must also be made in the list that s2b.north writes out
 * itself.
 */
const s2 = {
  north: {
    nom: 'Norte de Poniente',
    chef: 'Cregan Stark',
    texte:
      'Cregan Stark llamó a sus abanderados. El Norte no es rico ni tiene mucha gente, pero nadie rompe sus escudos dos veces.',
    objectifs: [
      'Mantén Desembarco del Rey.',
      'Mantén 4 capitales.',
      'Mantén 15 sedes del poder.',
      'Mantén Foso Cailin.',
    ],
  },
  south: {
    nom: 'Sur de Poniente',
    chef: 'Qoren Martell',
    texte:
      'Qoren Martell no se inclina ante ningún dragón. Deja que los demás se cansen y después abre las puertas de Lanza del Sol.',
    objectifs: [
      'Mantén Desembarco del Rey.',
      'Mantén 4 capitales.',
      'Mantén 15 sedes del poder.',
      'Mantén Altojardín.',
    ],
  },
  central: {
    nom: 'Poniente central',
    chef: 'Rhaenyra Targaryen',
    texte:
      'Rhaenyra Targaryen no le quita la vista al trono que le prometieron. De Rocadragón a Desembarco del Rey hay apenas un aletazo.',
    objectifs: [
      'Mantén Desembarco del Rey.',
      'Mantén 4 capitales.',
      'Mantén 15 sedes del poder.',
      'Mantén Harrenhal.',
    ],
  },
};

/**
 * Source of the name, leader and description for three of the four factions in s3x; goals are
 * given separately there. Place names recur between descriptions and goals, here and further down,
 * and need one spelling throughout: Rocadragón, for example, is a goal of the Tierras de la
 * Tormenta and also appears in the texts of both central factions.
 */
const s3 = {
  westerlands: {
    nom: 'Tierras del Oeste',
    chef: 'Jason Lannister',
    texte:
      'El oro compra espadas, y Jason Lannister nunca contó ni lo uno ni las otras. Las Tierras del Oeste salen de Roca Casterly o de Atalaya de la Viuda.',
    objectifs: [
      'Mantén Desembarco del Rey.',
      'Mantén Aguasdulces.',
      'Mantén Pyke.',
      'Mantén 4 capitales.',
      'Mantén 20 sedes del poder.',
      'Mantén 40 castillos.',
    ],
  },
  stormlands: {
    nom: 'Tierras de la Tormenta',
    chef: 'Borros Baratheon',
    texte:
      'A Borros Baratheon le gustan las tormentas, los banquetes y las guerras, en cualquier orden. Las Tierras de la Tormenta salen de Bastión de Tormentas o del Valle Ceniciento.',
    objectifs: [
      'Mantén Desembarco del Rey.',
      'Mantén Rocadragón.',
      'Mantén Harrenhal.',
      'Mantén 4 capitales.',
      'Mantén 20 sedes del poder.',
      'Mantén 40 castillos.',
    ],
  },
  vale: {
    nom: 'El Valle',
    chef: 'Jeyne Arryn',
    texte:
      'Ningún ejército subió jamás al Nido de Águilas sin invitación, y Jeyne Arryn invita poco. El Valle sale del Nido de Águilas o de Campoestrella.',
    objectifs: [
      'Mantén Desembarco del Rey.',
      'Mantén Invernalia.',
      'Mantén Aguasdulces.',
      'Mantén 4 capitales.',
      'Mantén 20 sedes del poder.',
      'Mantén 40 castillos.',
    ],
  },
};

/**
 * Spreading s3.vale and then setting objectifs keeps El Valle, Jeyne Arryn and the description,
 * and replaces all six goals: Invernalia and Aguasdulces remain, while 4, 20 and 40 become 3, 15
 * and 30. All six must be listed, since leaving one out would drop it instead of falling back to
 * the base. In s1, chef is an explicit null because those factions have no leader, not an empty
 * name. The {0} in mercenaire can move within the sentence to suit the grammar, but the token
 * itself has to stay intact.
 */
const factions: TextesOfficiels = {
  s1: {
    north: {
      nom: 'Norte de Poniente',
      chef: null,
      texte:
        'Invernalia cumple su palabra igual que aguanta el invierno. De la nieve a los pantanos, el Norte avanza unido detrás de sus escudos.',
      objectifs: [
        'Mantén Desembarco del Rey.',
        'Mantén 3 capitales.',
        'Mantén 10 sedes del poder.',
        'Mantén Foso Cailin.',
      ],
    },
    south: {
      nom: 'Sur de Poniente',
      chef: null,
      texte:
        'De los campos de Antigua a las arenas de Lanza del Sol, el Sur es rico, paciente y orgulloso. Nadie arma un ejército más rápido.',
      objectifs: [
        'Mantén Desembarco del Rey.',
        'Mantén 3 capitales.',
        'Mantén 10 sedes del poder.',
        'Mantén Altojardín.',
      ],
    },
    central: {
      nom: 'Poniente central',
      chef: null,
      texte:
        'Entre los ríos y el mar, el centro cuida el corazón del reino. Desde Rocadragón puede atacar en todas partes, y de todas partes lo pueden atacar.',
      objectifs: [
        'Mantén Desembarco del Rey.',
        'Mantén 3 capitales.',
        'Mantén 10 sedes del poder.',
        'Mantén Harrenhal.',
      ],
    },
  },
  s2,
  s2b: {
    north: {
      ...s2.north,
      objectifs: [
        'Mantén Desembarco del Rey.',
        'Mantén 4 capitales.',
        'Mantén 15 sedes del poder.',
        'Mantén Harrenhal.',
      ],
    },
    south: s2.south,
  },
  s3,
  s3x: {
    westerlands: {
      ...s3.westerlands,
      objectifs: [
        'Mantén Desembarco del Rey.',
        'Mantén Aguasdulces.',
        'Mantén Pyke.',
        'Mantén 3 capitales.',
        'Mantén 15 sedes del poder.',
        'Mantén 30 castillos.',
      ],
    },
    stormlands: {
      ...s3.stormlands,
      objectifs: [
        'Mantén Desembarco del Rey.',
        'Mantén Rocadragón.',
        'Mantén Harrenhal.',
        'Mantén 3 capitales.',
        'Mantén 15 sedes del poder.',
        'Mantén 30 castillos.',
      ],
    },
    vale: {
      ...s3.vale,
      objectifs: [
        'Mantén Desembarco del Rey.',
        'Mantén Invernalia.',
        'Mantén Aguasdulces.',
        'Mantén 3 capitales.',
        'Mantén 15 sedes del poder.',
        'Mantén 30 castillos.',
      ],
    },
    dorne: {
      nom: 'Dorne',
      chef: 'Ulf el Blanco',
      texte:
        'Ulf el Blanco tiene un dragón, mucha sed y ningún patrón. Detrás de él, Dorne sale de Lanza del Sol o de Skagos.',
      objectifs: [
        'Mantén Desembarco del Rey.',
        'Mantén Antigua.',
        'Mantén Bastión de Tormentas.',
        'Mantén 3 capitales.',
        'Mantén 15 sedes del poder.',
        'Mantén 30 castillos.',
      ],
    },
  },
  mercenaire: { nom: 'Mercenario', texte: 'Únete a una facción al azar y recibe {0} de oro extra.' },
  charliex:
    'El reino creía que había tres contendientes. Entonces Dorne le abrió las puertas a Ulf el Blanco, un jinete de dragón que nadie esperaba, y le prestó sus lanzas. Ahora una cuarta bandera ondea sobre la guerra, y el camino a Desembarco del Rey nunca estuvo tan lleno.',
  entrainement: 'Tiempo de entrenamiento de tropas',
  lieux: { skagos: 'Skagos', coldmoat: '', standfast: '' },
  annonceCommandants: { titre: '', texte: [] },
};

/**
 * Checking against TextesOfficiels happens at the constant, so a wrongly typed value is reported
 * in this module and not where it is imported. The check covers the shape only; a wrong count or
 * place inside a sentence still compiles.
 */
export default factions;
