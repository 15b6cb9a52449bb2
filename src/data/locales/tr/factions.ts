import type { TextesOfficiels } from '../../textesOfficiels';

const s2 = {
  north: {
    nom: 'Kuzey Westeros',
    chef: 'Cregan Stark',
    texte:
      'Cregan Stark sancaklarını çağırdı. Kuzey ne zengindir ne kalabalık, ama kalkanlarını iki kez yaran olmadı.',
    objectifs: [
      'Elinde tut: Kralın Şehri.',
      'Elinde tut: 4 başkent.',
      'Elinde tut: 15 güç makamı.',
      'Elinde tut: Cailin Hendeği.',
    ],
  },
  south: {
    nom: 'Güney Westeros',
    chef: 'Qoren Martell',
    texte:
      "Qoren Martell hiçbir ejderhaya boyun eğmez. Başkalarının yorulmasını bekler, sonra Güneş Mızrağı'nın kapılarını açar.",
    objectifs: [
      'Elinde tut: Kralın Şehri.',
      'Elinde tut: 4 başkent.',
      'Elinde tut: 15 güç makamı.',
      'Elinde tut: Yüksekbahçe.',
    ],
  },
  central: {
    nom: 'Orta Westeros',
    chef: 'Rhaenyra Targaryen',
    texte:
      "Rhaenyra Targaryen kendisine söz verilen tahttan gözünü ayırmıyor. Ejderha Kayası'ndan Kralın Şehri'ne bir kanat çırpışı kadar yol var.",
    objectifs: [
      'Elinde tut: Kralın Şehri.',
      'Elinde tut: 4 başkent.',
      'Elinde tut: 15 güç makamı.',
      'Elinde tut: Harrenhal.',
    ],
  },
};

const s3 = {
  westerlands: {
    nom: 'Batı Toprakları',
    chef: 'Jason Lannister',
    texte:
      "Altın kılıç satın alır ve Jason Lannister ikisini de hiç saymamıştır. Batı Toprakları, Casterly Kayası'ndan veya Dul Gözcüsü'nden başlar.",
    objectifs: [
      'Elinde tut: Kralın Şehri.',
      'Elinde tut: Nehirova.',
      'Elinde tut: Pyke.',
      'Elinde tut: 4 başkent.',
      'Elinde tut: 20 güç makamı.',
      'Elinde tut: 40 kale.',
    ],
  },
  stormlands: {
    nom: 'Fırtına Toprakları',
    chef: 'Borros Baratheon',
    texte:
      "Borros Baratheon fırtınayı, ziyafeti ve savaşı sever; sırası fark etmez. Fırtına Toprakları, Fırtına Burnu'ndan veya Kül Vadisi'nden başlar.",
    objectifs: [
      'Elinde tut: Kralın Şehri.',
      'Elinde tut: Ejderha Kayası.',
      'Elinde tut: Harrenhal.',
      'Elinde tut: 4 başkent.',
      'Elinde tut: 20 güç makamı.',
      'Elinde tut: 40 kale.',
    ],
  },
  vale: {
    nom: 'Vadi',
    chef: 'Jeyne Arryn',
    texte:
      "Hiçbir ordu Kartal Yuvası'na davetsiz çıkamadı ve Jeyne Arryn pek az kişiyi davet eder. Vadi, Kartal Yuvası'ndan veya Yıldız Düşüşü'nden başlar.",
    objectifs: [
      'Elinde tut: Kralın Şehri.',
      'Elinde tut: Kışyarı.',
      'Elinde tut: Nehirova.',
      'Elinde tut: 4 başkent.',
      'Elinde tut: 20 güç makamı.',
      'Elinde tut: 40 kale.',
    ],
  },
};

const factions: TextesOfficiels = {
  s1: {
    north: {
      nom: 'Kuzey Westeros',
      chef: null,
      texte:
        'Kışyarı sözünü de kışını da tutar. Karlardan bataklıklara kadar Kuzey, kalkanlarının ardında tek vücut ilerler.',
      objectifs: [
        'Elinde tut: Kralın Şehri.',
        'Elinde tut: 3 başkent.',
        'Elinde tut: 10 güç makamı.',
        'Elinde tut: Cailin Hendeği.',
      ],
    },
    south: {
      nom: 'Güney Westeros',
      chef: null,
      texte:
        "Eski Şehir'in tarlalarından Güneş Mızrağı'nın kumlarına kadar Güney zengin, sabırlı ve gururludur. Kimse ondan hızlı ordu toplayamaz.",
      objectifs: [
        'Elinde tut: Kralın Şehri.',
        'Elinde tut: 3 başkent.',
        'Elinde tut: 10 güç makamı.',
        'Elinde tut: Yüksekbahçe.',
      ],
    },
    central: {
      nom: 'Orta Westeros',
      chef: null,
      texte:
        "Nehirlerle deniz arasında, diyarın kalbi ortadadır. Ejderha Kayası'ndan her yere vurabilir, her yerden de vurulabilir.",
      objectifs: [
        'Elinde tut: Kralın Şehri.',
        'Elinde tut: 3 başkent.',
        'Elinde tut: 10 güç makamı.',
        'Elinde tut: Harrenhal.',
      ],
    },
  },
  s2,
  s2b: {
    north: {
      ...s2.north,
      objectifs: [
        'Elinde tut: Kralın Şehri.',
        'Elinde tut: 4 başkent.',
        'Elinde tut: 15 güç makamı.',
        'Elinde tut: Harrenhal.',
      ],
    },
    south: s2.south,
  },
  s3,
  s3x: {
    westerlands: {
      ...s3.westerlands,
      objectifs: [
        'Elinde tut: Kralın Şehri.',
        'Elinde tut: Nehirova.',
        'Elinde tut: Pyke.',
        'Elinde tut: 3 başkent.',
        'Elinde tut: 15 güç makamı.',
        'Elinde tut: 30 kale.',
      ],
    },
    stormlands: {
      ...s3.stormlands,
      objectifs: [
        'Elinde tut: Kralın Şehri.',
        'Elinde tut: Ejderha Kayası.',
        'Elinde tut: Harrenhal.',
        'Elinde tut: 3 başkent.',
        'Elinde tut: 15 güç makamı.',
        'Elinde tut: 30 kale.',
      ],
    },
    vale: {
      ...s3.vale,
      objectifs: [
        'Elinde tut: Kralın Şehri.',
        'Elinde tut: Kışyarı.',
        'Elinde tut: Nehirova.',
        'Elinde tut: 3 başkent.',
        'Elinde tut: 15 güç makamı.',
        'Elinde tut: 30 kale.',
      ],
    },
    dorne: {
      nom: 'Dorne',
      chef: 'Beyaz Ulf',
      texte:
        "Beyaz Ulf'un bir ejderhası, büyük bir susuzluğu var; efendisi yok. Onun ardında Dorne, Güneş Mızrağı'ndan veya Skagos'tan başlar.",
      objectifs: [
        'Elinde tut: Kralın Şehri.',
        'Elinde tut: Eski Şehir.',
        'Elinde tut: Fırtına Burnu.',
        'Elinde tut: 3 başkent.',
        'Elinde tut: 15 güç makamı.',
        'Elinde tut: 30 kale.',
      ],
    },
  },
  mercenaire: { nom: 'Paralı Asker', texte: 'Rastgele bir fraksiyona katıl ve {0} fazladan altın al.' },
  charliex:
    "Diyar üç talibi olduğunu sanıyordu. Sonra Dorne, kimsenin hesaba katmadığı ejderha binicisi Beyaz Ulf'a kapılarını açtı ve ona mızraklarını verdi. Artık savaşın üzerinde dördüncü bir sancak dalgalanıyor ve Kralın Şehri'ne giden yol hiç bu kadar kalabalık olmamıştı.",
  entrainement: 'Birlik Eğitim Süresi',
  lieux: { skagos: 'Skagos', coldmoat: '', standfast: '' },
  annonceCommandants: { titre: '', texte: [] },
};

export default factions;
