import type { TextesOfficiels } from '../../textesOfficiels';

const s2 = {
  north: {
    nom: 'Norte de Westeros',
    chef: 'Cregan Stark',
    texte:
      'Cregan Stark convocou seus vassalos. O Norte não é rico nem populoso, mas ninguém rompe seus escudos duas vezes.',
    objectifs: [
      'Mantenha Porto Real.',
      'Mantenha 4 capitais.',
      'Mantenha 15 sedes do poder.',
      'Mantenha Fosso Cailin.',
    ],
  },
  south: {
    nom: 'Sul de Westeros',
    chef: 'Qoren Martell',
    texte:
      'Qoren Martell não se curva a nenhum dragão. Deixa os outros se cansarem e depois abre os portões de Lançassolar.',
    objectifs: [
      'Mantenha Porto Real.',
      'Mantenha 4 capitais.',
      'Mantenha 15 sedes do poder.',
      'Mantenha Jardim de Cima.',
    ],
  },
  central: {
    nom: 'Westeros Central',
    chef: 'Rhaenyra Targaryen',
    texte:
      'Rhaenyra Targaryen não tira os olhos do trono que lhe prometeram. De Pedra do Dragão a Porto Real, é só um bater de asas.',
    objectifs: [
      'Mantenha Porto Real.',
      'Mantenha 4 capitais.',
      'Mantenha 15 sedes do poder.',
      'Mantenha Harrenhal.',
    ],
  },
};

const s3 = {
  westerlands: {
    nom: 'Terras Ocidentais',
    chef: 'Jason Lannister',
    texte:
      'Ouro compra espadas, e Jason Lannister nunca economizou em nenhum dos dois. As Terras Ocidentais partem de Rochedo Casterly ou de Vigia da Viúva.',
    objectifs: [
      'Mantenha Porto Real.',
      'Mantenha Correrrio.',
      'Mantenha Pyke.',
      'Mantenha 4 capitais.',
      'Mantenha 20 sedes do poder.',
      'Mantenha 40 castelos.',
    ],
  },
  stormlands: {
    nom: 'Terras da Tempestade',
    chef: 'Borros Baratheon',
    texte:
      'Borros Baratheon adora tempestades, banquetes e guerras, em qualquer ordem. As Terras da Tempestade partem de Ponta Tempestade ou do Vale das Cinzas.',
    objectifs: [
      'Mantenha Porto Real.',
      'Mantenha Pedra do Dragão.',
      'Mantenha Harrenhal.',
      'Mantenha 4 capitais.',
      'Mantenha 20 sedes do poder.',
      'Mantenha 40 castelos.',
    ],
  },
  vale: {
    nom: 'O Vale',
    chef: 'Jeyne Arryn',
    texte:
      'Nenhum exército jamais subiu ao Ninho da Águia sem convite, e Jeyne Arryn convida pouco. O Vale parte do Ninho da Águia ou de Tombastela.',
    objectifs: [
      'Mantenha Porto Real.',
      'Mantenha Winterfell.',
      'Mantenha Correrrio.',
      'Mantenha 4 capitais.',
      'Mantenha 20 sedes do poder.',
      'Mantenha 40 castelos.',
    ],
  },
};

const factions: TextesOfficiels = {
  s1: {
    north: {
      nom: 'Norte de Westeros',
      chef: null,
      texte:
        'Winterfell cumpre a palavra como aguenta o inverno. Da neve aos pântanos, o Norte avança unido atrás de seus escudos.',
      objectifs: [
        'Mantenha Porto Real.',
        'Mantenha 3 capitais.',
        'Mantenha 10 sedes do poder.',
        'Mantenha Fosso Cailin.',
      ],
    },
    south: {
      nom: 'Sul de Westeros',
      chef: null,
      texte:
        'Dos campos de Vilavelha às areias de Lançassolar, o Sul é rico, paciente e orgulhoso. Ninguém monta um exército mais rápido.',
      objectifs: [
        'Mantenha Porto Real.',
        'Mantenha 3 capitais.',
        'Mantenha 10 sedes do poder.',
        'Mantenha Jardim de Cima.',
      ],
    },
    central: {
      nom: 'Westeros Central',
      chef: null,
      texte:
        'Entre os rios e o mar, o centro guarda o coração do reino. De Pedra do Dragão, pode atacar em toda parte, e de toda parte pode ser atacado.',
      objectifs: [
        'Mantenha Porto Real.',
        'Mantenha 3 capitais.',
        'Mantenha 10 sedes do poder.',
        'Mantenha Harrenhal.',
      ],
    },
  },
  s2,
  s2b: {
    north: {
      ...s2.north,
      objectifs: [
        'Mantenha Porto Real.',
        'Mantenha 4 capitais.',
        'Mantenha 15 sedes do poder.',
        'Mantenha Harrenhal.',
      ],
    },
    south: s2.south,
  },
  s3,
  s3x: {
    westerlands: {
      ...s3.westerlands,
      objectifs: [
        'Mantenha Porto Real.',
        'Mantenha Correrrio.',
        'Mantenha Pyke.',
        'Mantenha 3 capitais.',
        'Mantenha 15 sedes do poder.',
        'Mantenha 30 castelos.',
      ],
    },
    stormlands: {
      ...s3.stormlands,
      objectifs: [
        'Mantenha Porto Real.',
        'Mantenha Pedra do Dragão.',
        'Mantenha Harrenhal.',
        'Mantenha 3 capitais.',
        'Mantenha 15 sedes do poder.',
        'Mantenha 30 castelos.',
      ],
    },
    vale: {
      ...s3.vale,
      objectifs: [
        'Mantenha Porto Real.',
        'Mantenha Winterfell.',
        'Mantenha Correrrio.',
        'Mantenha 3 capitais.',
        'Mantenha 15 sedes do poder.',
        'Mantenha 30 castelos.',
      ],
    },
    dorne: {
      nom: 'Dorne',
      chef: 'Ulf, o Branco',
      texte:
        'Ulf, o Branco, tem um dragão, muita sede e nenhum senhor. Atrás dele, Dorne parte de Lançassolar ou de Skagos.',
      objectifs: [
        'Mantenha Porto Real.',
        'Mantenha Vilavelha.',
        'Mantenha Ponta Tempestade.',
        'Mantenha 3 capitais.',
        'Mantenha 15 sedes do poder.',
        'Mantenha 30 castelos.',
      ],
    },
  },
  mercenaire: { nom: 'Mercenário', texte: 'Entre em uma facção aleatória e receba {0} de ouro a mais.' },
  charliex:
    'O reino achava que tinha três pretendentes. Então Dorne abriu os portões para Ulf, o Branco, um montador de dragão com quem ninguém contava, e lhe emprestou suas lanças. Agora um quarto estandarte tremula sobre a guerra, e a estrada para Porto Real nunca esteve tão cheia.',
  entrainement: 'Tempo de treinamento das tropas',
  lieux: { skagos: 'Skagos', coldmoat: '', standfast: '' },
  annonceCommandants: { titre: '', texte: [] },
};

export default factions;
