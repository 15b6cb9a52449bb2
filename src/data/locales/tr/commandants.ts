import type { TextesCommandants } from '../../textesCommandants';

const REGLE = 'Bonus: Bu etki yalnızca 1, 10 ve 20. rütbelerde artar.';

const commandants: TextesCommandants = {
  honneurs: 'Komutan Onurları',
  traits: {
    cunning: 'Kurnaz',
    dominant: 'Baskın',
    nimble: 'Çevik',
    relentless: 'Amansız',
    ruthless: 'Acımasız',
    stalwart: 'Sarsılmaz',
    volatile: 'Çok Yönlü',
    willful: 'Azimli',
  },
  raretes: {
    common: 'Sıradan',
    uncommon: 'Sıra Dışı',
    rare: 'Nadir',
    epic: 'Epik',
    legendary: 'Efsanevi',
  },
  talents: {
    talent_commander_youngrhaenyra_slot1_01: {
      nom: 'Diyarın Neşesi',
      texte: [
        "Savaş boyunca: 3 ejderhan %8'e kadar daha az hasar alır ve %8'e kadar İnisiyatif kazanır.",
        REGLE,
        "Orduda Çevik bir ejderha varsa %4'e kadar daha az ateş hasarı da alırlar.",
      ],
    },
    talent_commander_youngrhaenyra_slot2_01: {
      nom: 'Hızlı Öğüt',
      texte: [
        "Her turun başında: en az birliği olan ejderhan %50'ye varan ihtimalle 1 tur Direnç kazanır.",
        'Direnç: %20 daha az hasar alınır.',
        'Orduda Çevik bir ejderha varsa ihtimal ×1,5 olur.',
        REGLE,
        "Direnç kazanan ejderha %10'a kadar İnisiyatif de kazanır.",
      ],
    },
    talent_commander_youngrhaenyra_slot3_01: {
      nom: 'Vârisin Hesaplaşması',
      texte: [
        'Tur 3 ve 6: en çok hasar veren düşman ejderha 2 tur boyunca Zayıflar ve Yavaşlar.',
        "Zayıflama: %15'e kadar daha az hasar verilir.",
        "Yavaşlama: %15'e kadar daha az İnisiyatif.",
        'Zaten Zayıflamış veya Yavaşlamış bir düşmanın yerine sıradaki seçilir.',
        'Orduda Sarsılmaz bir ejderha varsa iki etki de 1 tur daha uzun sürer.',
        REGLE,
        "Hedef %5'e kadar daha fazla hasar da alır.",
      ],
    },
    talent_commander_corlys_slot1_01: {
      nom: 'Deniz Yılanı',
      texte: [
        "Tur 1: her düşman ejderha %50'ye varan ihtimalle 3 tur boyunca Savunmasız kalır. Orduda Kurnaz bir ejderha varsa ihtimal ×1,5 olur.",
        'Savunmasız: %10 daha fazla hasar alınır.',
        REGLE,
        "Savunmasız düşmanlar ejderhalarına %5'e kadar daha az hasar da verir.",
      ],
    },
    talent_commander_corlys_slot2_01: {
      nom: 'Abluka',
      texte: [
        "Her turun başında: en güçlü düşman ejderha 1 Abluka yükü alır (en fazla 5). Her yük verdiği hasarı %3'e kadar düşürür.",
        REGLE,
        "Orduda Amansız bir ejderha varsa her yük İnisiyatifini de %2'ye kadar düşürür.",
      ],
    },
    talent_commander_corlys_slot3_01: {
      nom: 'Driftmark Tuzağı',
      texte: [
        "Tur 2, 4 ve 6: düşman ejderhalar 2 tur boyunca %30'a kadar daha az iyileşir.",
        "Bu turlarda ejderhaların %5'e kadar daha az hasar alır.",
        REGLE,
        "Orduda Kurnaz bir ejderha varsa iyileşme %10'a kadar daha düşer.",
      ],
    },
    talent_commander_daemon_slot1_01: {
      nom: 'Serseri Prens',
      texte: [
        "Tur 2: bir ateş yaylımı 3 düşman ejderhaya isabet eder ve %120'ye kadar ateş hasarı verir.",
        REGLE,
        'Orduda Çok Yönlü bir ejderha varsa hedefler 3 tura kadar Yanar.',
      ],
    },
    talent_commander_daemon_slot2_01: {
      nom: 'Altına Bürünmüş',
      texte: [
        "Savaş boyunca: sağ kanattaki ejderhan %20'ye kadar daha fazla ateş hasarı verir.",
        REGLE,
        "Bu ejderha Acımasız ise fiziksel ve taktik hasarı da %10'a kadar artar.",
      ],
    },
    talent_commander_daemon_slot3_01: {
      nom: 'Aman Yok',
      texte: [
        "Her turun başında: her düşman ejderha 1 Aman Yok yükü alır (en fazla 5). Her yük aldığı hasarı %2'ye kadar artırır.",
        REGLE,
        "Diğer oyunculara saldırdığında ejderhaların %5'e kadar daha fazla hasar verir.",
      ],
    },
    talent_commander_criston_slot1_01: {
      nom: 'Kral Yapan',
      texte: [
        'Savaş boyunca: öncü ejderhan Yansıtma etkisine sahiptir.',
        "Yansıtma: alınan hasarın %15'e kadarını saldırana geri gönderir.",
        'Öncü ejderhan Sarsılmaz ise Yansıtma ×1,5 olur.',
        REGLE,
        "Öncü ejderhan %5'e kadar daha az hasar da alır.",
      ],
    },
    talent_commander_criston_slot2_01: {
      nom: 'Öncünün Meydan Okuması',
      texte: [
        "Her turun başında: öncü ejderhan, birliklerinin %25'inden fazlasını kaybetmiş her düşman ejderha için 1 Meydan Okuma yükü kazanır (en fazla 6).",
        "Her yük verdiği hasarı %4'e kadar artırır.",
        REGLE,
        'Baskın öncü ejderha: savaşa en fazla 3 yükle başlar.',
        "Sarsılmaz öncü ejderha: her yük aldığı hasarı da %1'e kadar düşürür.",
      ],
    },
    talent_commander_criston_slot3_01: {
      nom: 'Vur ve Kaybol',
      texte: [
        'Tur 1, 3 ve 5: kanatlardaki 2 ejderhan 1 tur boyunca Avantaj ve Kaçınma kazanır.',
        "Avantaj: %15'e kadar daha fazla hasar verilir.",
        "Kaçınma: her darbeyi %15'e varan ihtimalle yok sayar.",
        REGLE,
        "Orduda Baskın bir ejderha varsa %6'ya kadar İnisiyatif de kazanırlar.",
      ],
    },
    talent_commander_youngalicent_slot1_01: {
      nom: "Yedi'nin Lütfu",
      texte: [
        "Savaş başı: ejderhalarının her biri %60'a varan ihtimalle 2 tur Direnç kazanır.",
        'Direnç: %20 daha az hasar alınır.',
        REGLE,
        'Orduda Azimli bir ejderha varsa Direnç 3 tura kadar daha uzun sürer.',
      ],
    },
    talent_commander_youngalicent_slot2_01: {
      nom: 'İpeğin Altındaki Çelik',
      texte: [
        "Tur 2, 5 ve 8: en çok birlik kaybeden ejderhan bunların %8'e kadarını geri kazanır.",
        'Ayrıca 1 tur boyunca Kanama, Panik ve Yanmaya karşı bağışıktır.',
        REGLE,
        "Orduda Kurnaz bir ejderha varsa %3'e kadar daha fazlasını geri kazanır.",
      ],
    },
    talent_commander_youngalicent_slot3_01: {
      nom: "Hightower'ın Feneri",
      texte: [
        "Tur 1: tüm ordun %60'a varan ihtimalle İlk Vuruş kazanır.",
        'İlk Vuruş: ejderha, bu etkisi olmayanlardan önce hareket eder.',
        "Her tur: öncü ejderhan bir düşmanı kontrol ettiğinde %40'a varan ihtimalle 1 düşmanı daha kontrol eder.",
        'Kontrol: sersemletme, sendeletme, ezme veya şaşırtma.',
        REGLE,
        "Öncü ejderhan Azimli ise bu ihtimal %15'e kadar artar.",
      ],
    },
  },
};

export default commandants;
