import type { TextesOfficiels } from '../../textesOfficiels';

const s2 = {
  north: {
    nom: 'Westeros settentrionale',
    chef: 'Cregan Stark',
    texte:
      'Cregan Stark ha chiamato a raccolta i vessilli. Il Nord non è né ricco né popoloso, ma nessuno sfonda i suoi scudi due volte.',
    objectifs: [
      'Tieni Approdo del Re.',
      'Tieni 4 capitali.',
      'Tieni 15 seggi del potere.',
      'Tieni Moat Cailin.',
    ],
  },
  south: {
    nom: 'Westeros meridionale',
    chef: 'Qoren Martell',
    texte:
      'Qoren Martell non si inchina a nessun drago. Lascia che gli altri si logorino, poi apre le porte di Lancia del Sole.',
    objectifs: [
      'Tieni Approdo del Re.',
      'Tieni 4 capitali.',
      'Tieni 15 seggi del potere.',
      'Tieni Alto Giardino.',
    ],
  },
  central: {
    nom: 'Westeros centrale',
    chef: 'Rhaenyra Targaryen',
    texte:
      "Rhaenyra Targaryen non distoglie lo sguardo dal trono che le è stato promesso. Da Roccia del Drago, Approdo del Re è a un battito d'ali.",
    objectifs: [
      'Tieni Approdo del Re.',
      'Tieni 4 capitali.',
      'Tieni 15 seggi del potere.',
      'Tieni Harrenhal.',
    ],
  },
};

const s3 = {
  westerlands: {
    nom: "Terre dell'Ovest",
    chef: 'Jason Lannister',
    texte:
      "L'oro compra le spade, e Jason Lannister non ha mai contato né l'uno né le altre. Le Terre dell'Ovest partono da Castel Granito o da Guardia della Vedova.",
    objectifs: [
      'Tieni Approdo del Re.',
      'Tieni Delta delle Acque.',
      'Tieni Pyke.',
      'Tieni 4 capitali.',
      'Tieni 20 seggi del potere.',
      'Tieni 40 castelli.',
    ],
  },
  stormlands: {
    nom: 'Terre della Tempesta',
    chef: 'Borros Baratheon',
    texte:
      "Borros Baratheon ama le tempeste, i banchetti e la guerra, non per forza in quest'ordine. Le Terre della Tempesta partono da Capo Tempesta o dalla Valle di Cenere.",
    objectifs: [
      'Tieni Approdo del Re.',
      'Tieni Roccia del Drago.',
      'Tieni Harrenhal.',
      'Tieni 4 capitali.',
      'Tieni 20 seggi del potere.',
      'Tieni 40 castelli.',
    ],
  },
  vale: {
    nom: 'La Valle',
    chef: 'Jeyne Arryn',
    texte:
      "Nessun esercito è mai salito al Nido dell'Aquila senza invito, e Jeyne Arryn invita di rado. La Valle parte dal Nido dell'Aquila o da Stelle al Tramonto.",
    objectifs: [
      'Tieni Approdo del Re.',
      'Tieni Grande Inverno.',
      'Tieni Delta delle Acque.',
      'Tieni 4 capitali.',
      'Tieni 20 seggi del potere.',
      'Tieni 40 castelli.',
    ],
  },
};

const factions: TextesOfficiels = {
  s1: {
    north: {
      nom: 'Westeros settentrionale',
      chef: null,
      texte:
        "Grande Inverno mantiene la parola come affronta l'inverno. Dalle nevi alle paludi, il Nord avanza compatto dietro i suoi scudi.",
      objectifs: [
        'Tieni Approdo del Re.',
        'Tieni 3 capitali.',
        'Tieni 10 seggi del potere.',
        'Tieni Moat Cailin.',
      ],
    },
    south: {
      nom: 'Westeros meridionale',
      chef: null,
      texte:
        'Dai campi di Vecchia Città alle sabbie di Lancia del Sole, il Sud è ricco, paziente e fiero. Nessuno raduna un esercito più in fretta.',
      objectifs: [
        'Tieni Approdo del Re.',
        'Tieni 3 capitali.',
        'Tieni 10 seggi del potere.',
        'Tieni Alto Giardino.',
      ],
    },
    central: {
      nom: 'Westeros centrale',
      chef: null,
      texte:
        'Tra i fiumi e il mare, il centro custodisce il cuore del reame. Da Roccia del Drago può colpire ovunque, e da ovunque può essere colpito.',
      objectifs: [
        'Tieni Approdo del Re.',
        'Tieni 3 capitali.',
        'Tieni 10 seggi del potere.',
        'Tieni Harrenhal.',
      ],
    },
  },
  s2,
  s2b: {
    north: {
      ...s2.north,
      objectifs: [
        'Tieni Approdo del Re.',
        'Tieni 4 capitali.',
        'Tieni 15 seggi del potere.',
        'Tieni Harrenhal.',
      ],
    },
    south: s2.south,
  },
  s3,
  s3x: {
    westerlands: {
      ...s3.westerlands,
      objectifs: [
        'Tieni Approdo del Re.',
        'Tieni Delta delle Acque.',
        'Tieni Pyke.',
        'Tieni 3 capitali.',
        'Tieni 15 seggi del potere.',
        'Tieni 30 castelli.',
      ],
    },
    stormlands: {
      ...s3.stormlands,
      objectifs: [
        'Tieni Approdo del Re.',
        'Tieni Roccia del Drago.',
        'Tieni Harrenhal.',
        'Tieni 3 capitali.',
        'Tieni 15 seggi del potere.',
        'Tieni 30 castelli.',
      ],
    },
    vale: {
      ...s3.vale,
      objectifs: [
        'Tieni Approdo del Re.',
        'Tieni Grande Inverno.',
        'Tieni Delta delle Acque.',
        'Tieni 3 capitali.',
        'Tieni 15 seggi del potere.',
        'Tieni 30 castelli.',
      ],
    },
    dorne: {
      nom: 'Dorne',
      chef: 'Ulf il Bianco',
      texte:
        'Ulf il Bianco ha un drago, una gran sete e nessun padrone. Dietro di lui, Dorne parte da Lancia del Sole o da Skagos.',
      objectifs: [
        'Tieni Approdo del Re.',
        'Tieni Vecchia Città.',
        'Tieni Capo Tempesta.',
        'Tieni 3 capitali.',
        'Tieni 15 seggi del potere.',
        'Tieni 30 castelli.',
      ],
    },
  },
  mercenaire: { nom: 'Mercenario', texte: "Unisciti a una fazione a caso e ricevi {0} monete d'oro in più." },
  charliex:
    'Il reame credeva di avere tre contendenti. Poi Dorne ha aperto le porte a Ulf il Bianco, un cavaliere di draghi su cui nessuno contava, e gli ha prestato le sue lance. Ora un quarto vessillo sventola sulla guerra, e la strada per Approdo del Re non è mai stata così affollata.',
  entrainement: 'Tempo di addestramento delle truppe',
  lieux: { skagos: 'Skagos', coldmoat: '', standfast: '' },
  annonceCommandants: { titre: '', texte: [] },
};

export default factions;
