/*
 * Supplies the Turkish text of a game guide as one typed data object, with no logic of its own.
 * Categories hold objectives, objectives hold levers, and some objectives add a question whose
 * options carry narrower levers. A second section starts from a player's problem and sends each
 * step back into that tree by category and objective slug, or to a page path. Levers and
 * objectives also point by key into the source labels and the glossary at the end. Place names and
 * repeated levers are constants declared first, because the big literal reads them while the
 * module loads.
 */
import type { GuideData, GuideLever } from '../guide';

/** The places of the game that several levers name. */
const OU = {
  armee: 'Ordu kurma ekranı',
  centre: 'Ordu kurma ekranı (Merkez konumu)',
  tactiques: 'Kale › Savaş Taktikleri',
  infrastructure: 'Kale › Altyapı',
  soins: 'Kale › Ejderha Bakımı',
  carte: 'Dünya haritası',
  rappel: 'Aklında tut',
  precieuses: 'Değerli kalıntılar',
  reliques: 'Ejderhanın kalıntıları',
  experience: 'Savaş / et',
  alliance: 'İttifak',
  habitudes: 'Ejderhanın alışkanlıkları',
  attaque: 'Saldırı taktiği',
  achats: 'Sandıklar / Pazar / Dükkân',
  ecloserie: 'Kuluçkahane sandıkları / Pazar',
  marche: 'Pazar',
};

// the levers that serve several objectives
const ETOILES: GuideLever = {
  name: 'Bir yıldız kazan',
  source: 'etoiles',
  effect:
    'Her yıldız ejderhanın dört statını ve taşıdığı birlikleri artırır. Bedeli o ejderhanın kendi kalıntılarıyla (yadigârlarıyla) ödenir ve hükümranlık değişse de sende kalır.',
  where: OU.reliques,
  kind: 'direct',
};
/**
 * Listed under hitting harder, striking first and improving a dragon overall. Each list holds a
 * reference to this one object, so an edit here changes all three places, and text that suits only
 * one objective belongs in a separate lever there. The level 16 threshold for the Centre's
 * vanguard ability is also written out in the army-building objective, in the first situation and
 * in the glossary entry for the Centre, so a change to that number has to be made in each of them
 * by hand.
 */
const NIVEAU: GuideLever = {
  name: 'Ejderhanın seviyesini yükselt',
  source: 'niveau',
  effect:
    "Seviye, statları ve birlik kapasitesini büyütür; oynadıkça kazanılır. Önce Merkez'deki ejderhanı 16. seviyeye getir: öncü yeteneği daha önce çalışmaz.",
  where: OU.experience,
  kind: 'direct',
};
/**
 * Shared by the hit-harder and overall-improvement objectives. The +20% is stated only here, while
 * the glossary entry says that red affinity lowers stats at the same rate and that neutral changes
 * nothing. Read together, a base stat of 100 becomes 120 on green, stays 100 on neutral and falls
 * to 80 on red, so changing the figure here also changes what the glossary sentence implies. The
 * tank lever in the endurance objective is worded separately because it speaks of defensive stats.
 */
const AFFINITE: GuideLever = {
  name: 'YEŞİL uyumla oyna',
  source: 'affinite',
  effect:
    'Kendisi için yeşil olan birliği yöneten ejderha, hiçbir şey harcamadan +%20 stat kazanır. Üç ejderhanı da yeşil yapan birliği ara.',
  where: OU.armee,
  kind: 'direct',
};
/**
 * Marked as a bonus, unlike the other three shared levers, which are direct: its text promises
 * small contributions that work only once the House Level has opened the cluster. That matches the
 * season objectives, where tiers survive a change of reign but the House Level resets, so an owned
 * tier can sit idle until the level is regained. It is reused for hitting harder, lasting longer
 * and overall improvement. The production lever under resources has the same source key but covers
 * another tree, so it stays separate.
 */
const PRECIEUSES: GuideLever = {
  name: 'Değerli kalıntılarını geliştir',
  source: 'heirloom',
  effect:
    'Değerli kalıntıların (yadigârların) Ejderha Gelişimi ağacı hasara, savunmaya ve statlara küçük katkılar yapar. Kademeleri hep sende kalır ama ancak Hanedan Seviyen o kümeyi açınca işler.',
  where: OU.precieuses,
  kind: 'bonus',
};

/**
 * Slugs and keys are identifiers, so they stay untranslated while labels change. Each cat and obj
 * pair in SITUATIONS must name an existing category and an objective inside it: combats with
 * bonne-armee opens the army-building objective. Likewise, each terms entry needs a GLOSSARY key
 * and each lever source a SOURCE_META key. Plain strings in where that begin with Bkz. quote a
 * category or objective label word for word, so renaming a label means updating those quotes too.
 * Rules such as the troop counter cycle and the stat pairings are repeated in several texts and
 * must keep agreeing.
 */
const guide: GuideData = {
  GUIDE: [
    {
      slug: 'debuter',
      label: 'Yeni başlıyorum',
      icon: '🧭',
      blurb: 'Temeller, öncelikler, tuzaklar.',
      accent: '#7C6A4E',
      objectives: [
        {
          slug: 'le-jeu',
          label: 'Oyunun mantığını anlamak',
          intro:
            '**Bunu neden okumalısın:** neredeyse tüm kararların üç fikirden doğar. Savaş **hazırlıkta** kazanılır, hesap da **kalıcı** olanın üzerine kurulur.',
          terms: ['etoiles', 'attrition'],
          levers: [
            {
              name: 'Her şey savaştan ÖNCE belli olur',
              source: 'base',
              effect:
                'Bir ordu, 3 ejderha ve tek bir birlik türüdür. Savaş en fazla 10 turda kendiliğinden oynanır: sana düşen ejderhaları, yerlerini ve birliklerini seçmektir.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Yıldızlar kalır, seviyeler sıfırlanır',
              source: 'base',
              effect:
                'Bir hükümranlık yaklaşık 8 hafta sürer; sonra seviyeler, araştırmalar ve Kale baştan başlar. Ejderhaların, yıldızları ve alışkanlıkları sende kalır: hesabın asıl burada büyür.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Savunan yıpranır',
              source: 'base',
              effect:
                'Savunan, iki saldırı arasında birliklerini geri kazanmaz. Bu yüzden ilk ordunun deviremediği hedefi ikincisi devirebilir. Oyuncuya karşı elini çabuk tut: takviye çağırabilir.',
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'par-ou-commencer',
          label: 'Nereden başlayacağını bilmek',
          intro: '**İlk günlerde** üç önceliğin var. Bunlar ilerledikçe gerisi bekleyebilir.',
          levers: [
            {
              name: 'Seferi takip et',
              source: 'base',
              effect:
                'Hedefleri sırada ne olduğunu söyler, yapınca da seni ödüllendirir. Ejderhalarının seviye sınırını yükselten de odur: seferi ihmal edersen onları da durdurursun.',
              where: 'Sefer',
              kind: 'direct',
            },
            {
              name: 'TEK bir iyi ordu kur',
              source: 'compo',
              effect:
                'Aynı birlikle yeşil olan üç ejderha seç ve önceliği onlara ver: et, birlik, araştırma. Sağlam bir ordu, üç vasat orduya çok pahalıya patlayacak kareleri alır. Diğer ejderhaların bu arada küçüklerle ilgilenebilir.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: "Kale'yi asla boş bekletme",
              source: 'amelioration',
              effect:
                'Kademeleri binaları ve araştırmaları açar; sefer de hükümranlık bitmeden 10. kademeyi ister. İnşaatçılarını meşgul tut, oyundan çıkmadan önce en uzun inşaatı başlat.',
              where: 'Kale',
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'erreurs',
          label: 'Acemi hatalarından kaçınmak',
          intro: '**Üç tuzak** yeni oyunculara haftalar kaybettirir. Onlardan kaçınmak ise bedava.',
          levers: [
            {
              name: 'Tüm ejderhalarını aynı anda yükseltme',
              source: 'base',
              effect:
                'Çukurda bekleyen ejderha savaş kazanmaz. Etini, Damgalarını ve Çekirdeklerini bir orduda yeri olanlara ayır.',
              where: 'Ejderha Çukuru',
              kind: 'direct',
            },
            {
              name: 'Yalnızca güç rakamına güvenme',
              source: 'affinite',
              effect:
                'Güç rakamı ne uyumu ne yerleşimi ne de ejderhaların birbiriyle anlaşmasını sayar. Rakamdan önce renklere bak: nötr bir ejderha, yeşil olanın alacağı bonusu kaçırır.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Kimin için olduğunu bilmeden harcama',
              source: 'base',
              effect:
                'Sandık açmak sonuçta şans işidir. Önce hangi ejderhayı güçlendireceğine karar ver, sonra kalıntılarının hangi sandıkta veya teklifte olduğuna bak.',
              where: OU.achats,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'combats',
      label: 'Savaşlarımı kazanmak',
      icon: '⚔️',
      blurb: 'Hasar, hayatta kalma, kompozisyon.',
      accent: '#A8503A',
      objectives: [
        {
          slug: 'frapper-plus-fort',
          label: 'Daha sert vurmak',
          intro:
            '**Neden:** 10 turun sonunda kazanan yoksa savaş berabere biter ve ganimet getirmez. Hasarın ejderhalarından gelir ama onların **birlik türü** de belirleyicidir:',
          terms: ['affinite', 'force', 'intelligence', 'instinct', 'centre'],
          tags: ['dégâts', 'puissance', 'attaque', 'type de troupe', 'affinité'],
          levers: [
            {
              name: 'KENDİ birliğinin hasarını geliştir',
              source: 'amelioration',
              effect:
                'Her birliğin kendi hasar araştırması vardır ve o türdeki tüm ordulara yarar. Dördünden biraz biraz almak yerine oynadığını sonuna kadar ilerlet.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Vuran statı geliştir',
              source: 'amelioration',
              effect:
                'Fiziksel hasarı Güç, taktik hasarı İçgüdü, ateş hasarını Zekâ belirler. En iyi saldırganının Emrini oku, sonra onun statını ve ırkının hasarını yükselt.',
              where: OU.soins,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
            AFFINITE,
            {
              name: 'Saldırı alışkanlıklarını yükselt',
              source: 'habitudes',
              effect:
                'Savaş raporlarında en çok hasar veren ejderhadan başla. Ödemeden önce etkiyi oku: ateş bonusu, fiziksel vuran bir ejderhanın işine yaramaz.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Emri güçlendiren alışkanlığı hedefle',
              source: 'habitudes',
              effect:
                'Çoğunlukla beşinci olan set alışkanlığı, ejderhanın Emrini geliştirir. Örneğin Dumankuyruk için bu alışkanlık 10★ ile açılır: uzun vadeli bir iştir, elinde tutacağın bir ejderhaya sakla.',
              where: 'Ejderhanın alışkanlıkları + Emri',
              kind: 'direct',
            },
            {
              name: 'Üçlüye yarayan alışkanlıkları tercih et',
              source: 'habitudes',
              effect:
                "Müttefikleri güçlendiren veya düşmanı zayıflatan bir alışkanlık birkaç saldırgana birden yarar. Merkez'dekinden başlayarak üç ejderhanda da bunları ara.",
              where: 'Üç ejderhanın alışkanlıkları',
              kind: 'direct',
            },
            PRECIEUSES,
            {
              name: 'GÖRDÜĞÜN birliğe karşı birlik seç',
              source: 'tactique',
              effect:
                'Süvari kalkanlıları, kalkanlılar okçuları, okçular mızraklıları, mızraklılar da süvariyi yener. Kazanç yeşil uyumunkinden küçüktür: karşı birlik uğruna yeşillerini feda etme.',
              where: 'Casusluk + Ordu kurma ekranı',
              kind: 'bonus',
            },
          ],
          refine: {
            question: 'Hangi birlikle oynuyorsun?',
            options: [
              {
                slug: 'piquier',
                label: 'Mızraklılar',
                intro: '**Mızraklılarla** daha sert vurmanın yolları şunlar:',
                levers: [
                  {
                    name: 'Mızraklıların hasarını geliştir',
                    source: 'amelioration',
                    effect:
                      'Diğer birliklerin hasarından önce « Mızraklı Hasarı » araştırmasını yükselt. Mızraklıların süvariye karşı üstün, okçulara karşı zayıftır.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Mızraklılarla YEŞİL ejderhaları sahaya sür',
                    source: 'affinite',
                    effect:
                      'Örneğin efsanevilerden: Syrax, Caraxes, Kankızılı, Venator veya Vermithor. Destansılardan: Rhysarion, Vaeldra veya Tessarion. Nadirlerden: Jagadrix veya Bevlorin.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'arc',
                label: 'Okçular',
                intro: '**Okçularla** daha sert vurmanın yolları şunlar:',
                levers: [
                  {
                    name: 'Okçuların hasarını geliştir',
                    source: 'amelioration',
                    effect:
                      'Diğer birliklerin hasarından önce « Okçu Hasarı » araştırmasını yükselt. Okçuların mızraklılara karşı üstün, kalkanlılara karşı zayıftır.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Okçularla YEŞİL ejderhaları sahaya sür',
                    source: 'affinite',
                    effect:
                      'Örneğin efsanevilerden: Vhagar, Syrax, Denizdumanı, Kankızılı veya Ay Dansçısı. Destansılardan: Daemoros, Tashix veya Zivern. Nadirlerden: Solstryker, Antares veya Arrax.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'cavalerie',
                label: 'Süvari',
                intro: '**Süvariyle** daha sert vurmanın yolları şunlar:',
                levers: [
                  {
                    name: 'Süvarinin hasarını geliştir',
                    source: 'amelioration',
                    effect:
                      'Diğer birliklerin hasarından önce « Süvari Hasarı » araştırmasını yükselt. Süvarin kalkanlılara karşı üstün, mızraklılara karşı zayıftır.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Süvariyle YEŞİL ejderhaları sahaya sür',
                    source: 'affinite',
                    effect:
                      'Örneğin efsanevilerden: Caraxes, Kalspire, Malakit, Denizdumanı veya Meleys. Destansılardan: Vermax, Feskar veya Gölge Şarkısı. Nadirlerden: Işıltı, Yıldırım Vuruşu veya Arulix.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bouclier',
                label: 'Kalkanlılar',
                intro: '**Kalkanlılarla** daha sert vurmanın yolları şunlar:',
                levers: [
                  {
                    name: 'Kalkanlıların hasarını geliştir',
                    source: 'amelioration',
                    effect:
                      'Diğer birliklerin hasarından önce « Kalkanlı Hasarı » araştırmasını yükselt. Kalkanlıların okçulara karşı üstün, süvariye karşı zayıftır.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Kalkanlılarla YEŞİL ejderhaları sahaya sür',
                    source: 'affinite',
                    effect:
                      'Örneğin efsanevilerden: Vhagar, Kalspire, Malakit, Venator veya Vermithor. Destansılardan: Vermax, Rhysarion veya Velar. Nadirlerden: Gölgeyırtık, Vesper veya Nyrena.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
            ],
          },
        },
        {
          slug: 'tenir-plus-longtemps',
          label: 'Daha uzun dayanmak',
          intro:
            '**Neden:** ejderha elinde kalan birliklerle vurur, birliği bitince de çekilir. Yani darbelere iyi dayanmak, sonuna kadar sert vurmak demektir:',
          terms: ['instinct', 'intelligence', 'initiative', 'centre', 'aura'],
          tags: ['défense', 'survie', 'encaisser', 'réduction de dégâts', 'soin'],
          levers: [
            {
              name: 'KENDİ birliğinin savunmasını geliştir',
              source: 'amelioration',
              effect:
                'Her birliğin, aldığı hasarı azaltan bir savunma araştırması vardır. Sırası açılır açılmaz ana ordununkini yükselt.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Darbeyi karşılayan statı geliştir',
              source: 'amelioration',
              effect:
                'İçgüdü fiziksel hasardan, Zekâ taktik hasardan, İnisiyatif ateşten korur. Raporlarında canını en çok neyin yaktığını bul ve onu karşılayan statı yükselt.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Yanına bir tank veya şifacı al',
              source: 'compo',
              effect:
                'Vhagar ve Vaeldra, Kışkırtma ile temel saldırıları üzerlerine çekip saldırganlarını korur. Malakit ve Bevlorin savaş sırasında müttefiklerine birlik geri kazandırır.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: "Merkez'i aurasına göre seç",
              source: 'compo',
              effect:
                "Merkez'in aurası tüm orduyu kapsar. Oraya aurası koruyan ve ayakta kalacak kadar sağlam bir ejderha koy: düşman kanatları, kendi hatları boşalınca ona yönelir.",
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Savunma alışkanlıklarını yükselt',
              source: 'habitudes',
              effect:
                'Alınan hasarı azaltanları veya birlik geri kazandıranları ara. Önce raporlarında ilk çekilen ejderhada yükselt.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Zayıf halkaya yıldız ver',
              source: 'etoiles',
              effect:
                'Yıldız hem dayanmak için stat hem de ayakta kalmak için birlik getirir. İlk yıldızlar sonrakilerden çok daha ucuzdur: en ucuz yıldız, geride kalmış ejderhanınkidir.',
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Tankını da yeşil yap',
              source: 'affinite',
              effect:
                'Yeşil uyum savunan statları da artırır. Nötr bir tank, darbeleri alan kendisi olduğu hâlde bu bonustan yoksun kalır.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Yola tam birlikle çık',
              source: 'compo',
              effect:
                'Birlikler ordunun canıdır. Yola çıkmadan her ejderhanın birliklerini tamamla, sonra birlik kapasitesini artır.',
              where: 'Bkz. « Ordularımı büyütmek »',
              kind: 'bonus',
            },
            {
              name: "PvE'de daha az birlik kaybet",
              source: 'amelioration',
              effect:
                '« Sağlam Savunma », oyun düşmanlarından (PvE) alınan hasarı azaltır. Her gün birlik tasarrufu sağlar ama oyunculara karşı işe yaramaz.',
              where: OU.tactiques,
              kind: 'bonus',
            },
            {
              name: 'Düşmanı sırası gelmeden yıprat',
              source: 'tactique',
              effect:
                'Birlik kaybetmiş bir düşman daha zayıf vurur. Yani ondan önce davranmak senin kayıplarını da azaltır.',
              where: 'Bkz. « İlk vuran olmak »',
              kind: 'bonus',
            },
            PRECIEUSES,
          ],
        },
        {
          slug: 'frapper-en-premier',
          label: 'İlk vuran olmak',
          intro:
            '**Neden:** ejderhalar İnisiyatif sırasıyla hareket eder ve bu sıra her tur yeniden hesaplanır. Öne geçen, darbe yemeden düşmanı yıpratır.',
          terms: ['initiative'],
          tags: ['initiative', 'vitesse', 'premier'],
          levers: [
            {
              name: 'Tüm ejderhalarının İnisiyatifini geliştir',
              source: 'amelioration',
              effect:
                '« İlk Alev », her ejderhanın İnisiyatifini artırır. Bu stat ateşten de koruduğu için iki kez kazanırsın.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Hamle sırasını lehine çevir',
              source: 'compo',
              effect:
                "Bazı Emirler bir müttefike İlk Vuruş verir, bazıları düşmanı yavaşlatır. Syrax böylece Caraxes'i öne geçirebilir, üstelik ateşini de güçlendirir.",
              where: 'Ordu kurma ekranı + ejderhanın Emri',
              kind: 'direct',
            },
            {
              name: 'İnisiyatif alışkanlıklarını bul',
              source: 'habitudes',
              effect:
                'Üçlünün alışkanlıklarını oku: senin İnisiyatifini artıranlar veya rakibinkini düşürenler sırayı tersine çevirebilir. Sonra ilk kimin hareket ettiğini bir raporda kontrol et.',
              where: OU.habitudes,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
          ],
        },
        {
          slug: 'bonne-armee',
          label: 'İyi bir ordu kurmak',
          intro:
            '**Neden:** birbiriyle anlaşan üç ejderha, çoğu zaman güç rakamı en yüksek üç ejderhandan iyidir. Üstelik kompozisyon değiştirmek hiçbir nadir kaynak istemez.',
          terms: ['centre', 'affinite'],
          tags: ['armée', 'composition', 'centre', 'type de troupe'],
          levers: [
            {
              name: 'En iyi saldırganından yola çık',
              source: 'compo',
              effect:
                'Orduyu onun etrafında kur, diğer ikisini de aynı birlikle yeşil olan ejderhalarından seç: tüm ordu AYNI birlik türünü yönetir.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: "Önce Merkez'i seç",
              source: 'compo',
              effect:
                'Aurası tüm orduya ulaşır; 16. seviyeden itibaren öncü yeteneğini kullanan da yalnızca odur. Onu diğer ikisine katkısına göre seç.',
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Alışkanlıkları ve Emirleri birbirine bağla',
              source: 'habitudes',
              effect:
                'Bir ejderha hazırlar, diğeri yararlanır. Düşmanın İçgüdüsünü düşürmek fiziksel hasarına, İnisiyatifini düşürmek ateşine yarar: birbirini tamamlayan ejderhaları bir araya getir.',
              where: 'Ejderhanın alışkanlıkları + Emri',
              kind: 'direct',
            },
            {
              name: "Merkez'in desteklediği kanadı kullan",
              source: 'compo',
              effect:
                "Öncü yeteneği bir kanada da yardım eder: Merkez'de Savaşçı veya Nöbetçi varsa sola, Şampiyon veya Avcı varsa sağa. Bundan en çok yararlanacak ejderhayı oraya koy.",
              where: OU.centre,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'cible-difficile',
          label: 'Benden güçlü bir hedefi yenmek',
          intro:
            '**Neden:** ilk savaşı kazanman gerekmez. Önemli olan, saldırılarının savunandan toplamda ne kadar birlik götürdüğüdür.',
          terms: ['attrition'],
          tags: ['défaite', 'vagues', 'usure', 'tuile'],
          levers: [
            {
              name: 'Dalgalar hâlinde saldır',
              source: 'tactique',
              effect:
                'Ordularını en güçlüden başlayarak art arda gönder: her biri savunanı öncekinin bıraktığı hâlde bulur. Israr etmeden önce ilk raporu oku; doğru dürüst hasar veremediysen vazgeç. 4. sezonun vahşi ejderhalarına karşı oyalanma: birlikleri zamanla geri gelir.',
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: 'İttifakını çağır',
              source: 'tactique',
              effect:
                'Müttefiklerinin dalgaları seninkilere eklenir. Onlarla bir varış saati belirle ve hedefi kimin bitireceğini yola çıkmadan kararlaştır.',
              where: OU.alliance,
              kind: 'bonus',
            },
            {
              name: 'Güçlenip geri dön',
              source: 'etoiles',
              effect:
                'Her dalgada verdirdiğinden çok daha fazla kayıp veriyorsan hedef bugünlük fazla büyük demektir. Birkaç seviye veya bir yıldız, boşalmış bir kışladan ucuza gelir.',
              where: 'Bkz. « Bir ejderhayı güçlendirmek »',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'dragon-fort',
      label: 'Bir ejderhayı güçlendirmek',
      icon: '',
      blurb: 'Seviye, yıldızlar, alışkanlıklar.',
      accent: '#B0832F',
      objectives: [
        {
          slug: 'globalement',
          label: 'Bir ejderhayı her yönden geliştirmek',
          intro:
            '**Neden:** bir ejderha, farklı kaynaklar kullanan birkaç yoldan büyür. Biri tıkanınca diğerinden ilerle:',
          terms: ['etoiles', 'habitudes', 'affinite'],
          tags: ['évolution', 'puissance', 'dragon'],
          levers: [
            ETOILES,
            NIVEAU,
            {
              name: 'Alışkanlıklarını yükselt',
              source: 'habitudes',
              effect:
                'İki yıldızda bir yeni bir alışkanlık açılır ve 5. seviyeye kadar çıkar. Bu seviyeler kalıcıdır: onları sonraki hükümranlıkta da oynayacağın bir ejderhaya ver.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Irkını ve statlarını geliştir',
              source: 'amelioration',
              effect:
                'Stat araştırmaları tüm ejderhalarına, hasar ve savunma araştırmaları tek bir ırka yarar. Hasar için, ordularında en çok hasar veren ırktan başla.',
              where: OU.soins,
              kind: 'direct',
            },
            AFFINITE,
            PRECIEUSES,
          ],
        },
        {
          slug: 'niveau',
          label: 'Daha hızlı seviye atlamak',
          intro:
            '**Neden:** her hükümranlık ejderhalarını 1. seviyeye döndürür. Çabuk toparlanırsan harita henüz paylaşılmamışken daha çok statın ve birliğin olur.',
          terms: [],
          tags: ['niveau', 'xp', 'viande'],
          levers: [
            {
              name: 'Kazanabileceğin savaşları art arda yap',
              source: 'carte',
              effect:
                'Kareler, canavarlar ve vahşi ejderhalar XP verir. Az kayıpla yendiğin hedefleri seç: birliklerini yenilemek yerine hemen yeniden yola çıkarsın.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Eti ana orduna ver',
              source: 'base',
              effect:
                'Et, ejderhaya savaşmadan anında seviye atlatır ve hükümranlık bitince kaybolur. Ejderha artık yükselmiyorsa sefer sınırına takılmıştır: önce seferi ilerlet.',
              where: 'Et + sefer',
              kind: 'direct',
            },
            {
              name: 'Savaş başına daha çok XP kazan',
              source: 'amelioration',
              effect:
                "« Savaş Eğitimi », ejderhalarının savaşarak kazandığı XP'yi artırır. Hükümranlıkta ne kadar erken yükseltirsen o kadar çok savaşta kazandırır.",
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'etoiles',
          label: 'Yıldız kazanmak',
          intro:
            '**Neden:** yıldız stat ve birlik verir, çift rütbeler de bir alışkanlık açar. Hiçbir hükümranlık değişimi onu elinden almaz.',
          terms: ['etoiles'],
          tags: ['étoiles', 'reliques', 'star rank'],
          levers: [
            {
              name: 'O EJDERHANIN kalıntılarını topla',
              source: 'etoiles',
              effect:
                'Her ejderhanın kendi kalıntıları vardır; sandıklardan, etkinliklerden, seferden ve pazardan gelirler. Bedel her rütbede artar: seçme şansın varsa çift rütbeye en yakın ejderhayı hedefle.',
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Tozunu harca',
              source: 'etoiles',
              effect:
                'Zaten 10★ olan bir ejderhanın kalıntıları toza dönüşür. Toz pazarda harcanır: oynadığın ejderhalar için neler sunulduğuna bak.',
              where: OU.marche,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'habitudes',
          label: 'Alışkanlıkları yükseltmek',
          intro:
            '**Neden:** yıldızlar eşitken aynı ejderhanın iki kopyasını alışkanlıklar ayırır. Hükümranlık değişse de kalırlar, bu yüzden her seçimin etkisi uzun sürer.',
          terms: ['habitudes'],
          tags: ['habitudes', 'noyaux', 'marques'],
          levers: [
            {
              name: 'Damgaları ve Çekirdekleri doğru yere harca',
              source: 'habitudes',
              effect:
                'Bir alışkanlık seviyesi, ejderhanın ırkına ait Damgalara ve nadirliğine ait Çekirdeklere mal olur. Her savaşta işleyen etkilerden başlayarak önce ana ordunu geliştir.',
              where: 'Ejderhanın alışkanlıkları (Damgalar + Çekirdekler)',
              kind: 'direct',
            },
            {
              name: 'Sıradaki alışkanlığı aç',
              source: 'etoiles',
              effect:
                'Beş alışkanlık 2★, 4★, 6★, 8★ ve 10★ ile açılır. Çekirdeklerini bitirmeden sıradakini oku: belki de biriktirmeye değer.',
              where: 'Ejderhanın yıldızları',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'stats',
          label: 'Dört statı anlamak',
          intro:
            '**Neden:** her hasar türü, saldıranın bir statını hedefin bir statıyla karşı karşıya getirir. Bu üç düelloyu bilirsen ejderhanın kullanmadığı bir statı boşuna yükseltmezsin.',
          terms: ['force', 'instinct', 'intelligence', 'initiative'],
          tags: ['force', 'instinct', 'intelligence', 'initiative', 'stats'],
          levers: [
            {
              name: 'Güç',
              source: 'base',
              effect:
                'Hedefin İçgüdüsüne karşı fiziksel hasarı belirler, hiçbir şeyden korumaz. Savaşçıların statıdır.',
              where: 'Valyria Gücü araştırması + yıldız/seviye',
              kind: 'direct',
            },
            {
              name: 'İçgüdü',
              source: 'base',
              effect:
                'Hedefin Zekâsına karşı taktik hasarı belirler ve fiziksel hasardan korur. Nöbetçilerin statıdır.',
              where: 'Fatih İçgüdüsü araştırması + yıldız/seviye',
              kind: 'direct',
            },
            {
              name: 'Zekâ',
              source: 'base',
              effect:
                'Hedefin İnisiyatifine karşı ateş hasarını belirler ve taktik hasardan korur. Avcıların statıdır.',
              where: 'Valyria Bilgeliği araştırması + yıldız/seviye',
              kind: 'direct',
            },
            {
              name: 'İnisiyatif',
              source: 'base',
              effect:
                'İlk kimin hareket edeceğini belirler ve ateşten korur. Hiçbir hasar türünü artırmaz ama her ejderhaya yarar.',
              where: 'İlk Alev araştırması + yıldız/seviye',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'armees',
      label: 'Ordularımı büyütmek',
      icon: '📊',
      blurb: 'Daha çok birlik, daha çok ordu.',
      accent: '#6E763F',
      objectives: [
        {
          slug: 'plus-de-troupes',
          label: 'Daha çok birlik taşımak',
          intro:
            '**Neden:** birlikler bir ejderhanın hem hasarı hem canıdır. Birlik kapasitesi üç yoldan büyür:',
          terms: ['etoiles'],
          tags: ['troupes', 'capacité', "taille d'armée"],
          levers: [
            {
              name: 'Tüm ejderhalarına birden birlik ekle',
              source: 'amelioration',
              effect:
                '« Ejderha Ordusu » her ejderhaya birlik ekler, yani ordu başına üç kez kazandırır. Ağaçta dört kez karşına çıkar: açılır açılmaz al.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Ordunun üç ejderhasını da yükselt',
              source: 'niveau',
              effect:
                'Birlik kapasitesi her ejderhanın seviyesiyle büyür. Geride kalan daha az birlik taşır ve ilk çöken hat onunki olabilir.',
              where: OU.experience,
              kind: 'direct',
            },
            {
              name: 'Kalıcı birlik ekle',
              source: 'etoiles',
              effect:
                'Her yıldız ejderhanın birlik kapasitesini artırır. Seviye ve araştırmaların aksine bu kazanç, sonraki hükümranlığın ilk gününde de yerindedir.',
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Dolduracak birliğin olsun',
              source: 'amelioration',
              effect:
                '« Kışla » yedek birlik kapasiteni büyütür. Dolduramadıktan sonra daha büyük bir ejderha işe yaramaz: bir yenilgiden sonra ana ordunu yeniden kuracak kadar birlik sakla.',
              where: OU.infrastructure,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'plus-d-armees',
          label: 'Daha çok ordu çıkarmak',
          intro:
            '**Neden:** bir ordu daha, aynı anda bir hedef daha ya da aynı hedefe bir dalga daha demektir. Yedek ejderhaların da nihayet savaşta XP kazanır.',
          tags: ['slots', 'armées', 'extension'],
          levers: [
            {
              name: 'Bir ordu yuvası aç',
              source: 'amelioration',
              effect:
                '« Ordu Genişletme » araştırmasının her seviyesi bir yuva açar; en fazla 5 ordu. İçine koyacak üç ejderhan ve birliğin olur olmaz sıradakini al.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Her orduya bir görev ver',
              source: 'tactique',
              effect:
                'Bir ejderha yalnızca bir orduda yer alır: diğerlerini dengelemek için en iyisini bozma. Zor savaşları ona bırak, küçük kareleri ve yıpranmış hedefleri ötekilere ver.',
              where: 'Ordu kurma ekranı + Dünya haritası',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'plus-dragons',
      label: 'Daha çok ejderha edinmek',
      icon: '✨',
      blurb: 'Sandıklar, kalıntılar, hediyeler.',
      accent: '#7E6488',
      objectives: [
        {
          slug: 'obtenir',
          label: 'Yeni ejderhalar edinmek',
          intro:
            '**Neden:** beş ordu on beş ejderha ister ve edindiğin ejderha hep senin kalır. Geldikleri yerler şunlar:',
          tags: ['obtenir', 'dragons', 'coffres', 'reliques'],
          levers: [
            {
              name: 'Ücretsiz sandığı her gün aç',
              source: 'etoiles',
              effect:
                'Kuluçkahane sandığı günde bir açılış hediye eder. Ejderha camı anahtarlarını, öne çıkan ejderhası ilgini çeken bir etkinlik sandığına sakla: orada çok daha sık düşer.',
              where: 'Kuluçkahane',
              kind: 'direct',
            },
            {
              name: 'Yumurtadan çıkaracak kalıntıları topla',
              source: 'etoiles',
              effect:
                'Bir ejderhayı yumurtadan çıkarmak için 15 kalıntısı gerekir. Hangilerinin buna çok yakın olduğuna bak: birkaç kalıntı, eksik olan üçüncü yeşilini getirebilir.',
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Oyunun verdiklerini topla',
              source: 'base',
              effect:
                'Sefer ve etkinlikler de kalıntı verir. Başlamadan önce ödüllerini oku ve almayı unutma.',
              where: 'Sefer / etkinlikler',
              kind: 'direct',
            },
            {
              name: 'Ne aldığını bilerek satın al',
              source: 'boutique',
              effect:
                'Bazı teklifler efsanevi bir ejderha veya belirli bir ejderha için yıldız satar ama satın almak zorunda değilsin. Ödemeden önce içeriğin garanti olduğundan ve o ejderhanın ordularında yeri olduğundan emin ol.',
              where: OU.achats,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'gratuits',
          label: 'Hediye ejderhaları almak',
          intro:
            '**Neden:** iki ejderha sandıkların dışında hediye edildi. İkisi de mızraklılarla yeşil; bu da bir ordunun başlangıcı demek.',
          tags: ['gratuit', 'vaeldra', 'dawnseeker', 'vuzo'],
          levers: [
            {
              name: 'Vaeldra, hesabını bağlayınca',
              source: 'base',
              effect:
                "Bu destansı Savaşçı, Razu ve Dizan'ın yayınlandığı Vuzo Max'te bir hesap bağlamanın ödülüdür. Teklifin hâlâ sürüp sürmediğini oyunda kontrol et. Bağlayacak hesabın yoksa kalıntıları kuluçkahane sandığından da düşer.",
              where: 'Hesap ↔ Vuzo Max',
              kind: 'direct',
            },
            {
              name: 'Şafakarayan, çıkış hediyesi',
              source: 'base',
              effect:
                'Bu nadir Nöbetçi, ön kayıt yaptıran oyunculara hediye edilmişti. Daha sonra başladıysan kalıntıları kuluçkahane sandığından düşer.',
              where: 'Ön kayıt / Kuluçkahane',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'ressources',
      label: 'Daha çok kaynak edinmek',
      icon: '💰',
      blurb: 'Üretim, depolama, altın.',
      accent: '#4E7A52',
      objectives: [
        {
          slug: 'produire',
          label: 'Daha çok kaynak üretmek',
          intro:
            '**Neden:** inşaatlar, araştırmalar ve birlikler aynı stoktan beslenir. Hep ilk tükenen kaynağı bul ve ona yüklen:',
          tags: ['production', 'ressources', 'nourriture', 'bois', 'pierre', 'fer', 'farm'],
          levers: [
            {
              name: 'Üretimi erken yükselt',
              source: 'amelioration',
              effect:
                'Tahıl Ambarı, Kereste Atölyesi, Taş Ocağı ve Dökümhane saatlik üretimini artırır. Hükümranlığın başında alınan seviye haftalarca kazandırır; sonunda alınanın masrafını çıkaracak vakti kalmaz.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Daha iyi kareler al',
              source: 'carte',
              effect:
                'Her kaynak karesinin bir seviyesi ve savunucuları vardır. Ordun büyüdükçe, büyük kayıp vermeden yenebildiği en yüksek seviyeyi hedefle.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Yer aç',
              source: 'amelioration',
              effect:
                'Stokun zaten tavandaysa daha çok üretmek işe yaramaz. Oyuna her girişinde dolu buluyorsan yükseltmen gereken depolamadır.',
              where: 'Bkz. « Daha çok depolamak, daha az kaybetmek »',
              kind: 'bonus',
            },
            {
              name: 'Kalıcı üretim ekle',
              source: 'heirloom',
              effect:
                "Krallık Genişlemesi ağacı, Hanedan Seviyesi 12'den itibaren odun, taş ve demir üretimini artırır. Kademe başına kazanç küçüktür ama her hükümranlıkta geri gelir.",
              where: OU.precieuses,
              kind: 'bonus',
            },
          ],
          refine: {
            question: 'Hangi kaynağın eksik?',
            options: [
              {
                slug: 'nourriture',
                label: 'Yiyecek',
                levers: [
                  {
                    name: "Tahıl Ambarı'nı yükselt",
                    source: 'amelioration',
                    effect:
                      '« Tahıl Ambarı » her seviyede saatlik yiyecek üretimini artırır. Değerli kalıntılar yiyecek üretmez: bu araştırma o yüzden daha da önemlidir.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Yiyecek kareleri al',
                    source: 'carte',
                    effect:
                      "Onları Kale'nin yakınında ara. Yol kısa olursa gün içinde daha fazlasını alırsın.",
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bois',
                label: 'Odun',
                levers: [
                  {
                    name: "Kereste Atölyesi'ni yükselt",
                    source: 'amelioration',
                    effect:
                      '« Kereste Atölyesi » her seviyede saatlik odun üretimini artırır. Kale kademeleri odun ister: ne kadar gerektiğini sıradakinin maliyetinden oku.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Odun kareleri al',
                    source: 'carte',
                    effect:
                      'Onları inşaatın beklediği gün değil, odunun bitmeden al. İkinci ordunun tek başına yenebildiklerinden başla.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'pierre',
                label: 'Taş',
                levers: [
                  {
                    name: "Taş Ocağı'nı yükselt",
                    source: 'amelioration',
                    effect:
                      '« Taş Ocağı » her seviyede saatlik taş üretimini artırır. Sıradaki Kale kademeni geciktiren taşsa onu diğer üçünün önüne al.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Taş kareleri al',
                    source: 'carte',
                    effect:
                      'Elindekileri say. Sürekli tekrarlayan bir eksik, çoğu zaman rastgele alınmış karelerden kaynaklanır.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'fer',
                label: 'Demir',
                levers: [
                  {
                    name: "Dökümhane'yi yükselt",
                    source: 'amelioration',
                    effect:
                      '« Dökümhane » her seviyede saatlik demir üretimini artırır. Kale kademeleri demir ister: demir onları tıkamadan bu araştırmayı yükselt.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Demir kareleri al',
                    source: 'carte',
                    effect:
                      'Çevrendeki en yüksek seviyelileri bul ve savunucularını gözetle. Tek orduyla alınamayan kare iki dalgada düşebilir.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
            ],
          },
        },
        {
          slug: 'stocker',
          label: 'Daha çok depolamak, daha az kaybetmek',
          intro:
            '**Neden:** stokun bir tavanı vardır ve yağmalanabilir. Bu yolla kaybettiğini boşuna üretmiş olursun.',
          tags: ['stockage', 'entrepôt', 'pillage'],
          levers: [
            {
              name: "Depo'yu büyüt",
              source: 'amelioration',
              effect:
                '« Depo » depolama tavanını yükseltir ve kaynakların bir kısmını yağmadan korur: miktarını oyundan oku. Bir gecelik üretim sığacak kadar yükselt.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Oyundan çıkmadan ÖNCE harca',
              source: 'tactique',
              effect:
                'Harcanmış kaynak yağmalanamaz. Gitmeden önce bir inşaat, bir araştırma ve birlik eğitimi başlat; savaş yaklaşıyorsa barış kalkanını da düşün.',
              where: 'Kale + Kışla',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'or',
          label: 'Daha çok altın edinmek',
          intro:
            '**Neden:** altın sandık açar, yani kalıntılara ve kalıcı yıldızlara dönüşür. Altın biriktirmenin ilk adımı onu boşa harcamamaktır.',
          tags: ['or', 'gold', 'mercenaire'],
          levers: [
            {
              name: 'Hepsini topla, sonra biriktir',
              source: 'base',
              effect:
                'Altını görevlerin, seferin ve etkinliklerin ödüllerinde ara. Pazarda temel kaynaklarla takas etmekten kaçın: onları üretebilirsin, üstelik sonraki hükümranlık hepsini siler.',
              where: 'Görevler / etkinlikler / Pazar',
              kind: 'direct',
            },
            {
              name: 'Paralı Asker seçeneğini tart',
              source: 'base',
              effect:
                'Sana bir defalık altın primi verir ama fraksiyonunu oyun kurayla belirler. Önce ittifakınla konuş: hükümranlığı başka bir tarafta geçirebilirsin.',
              where: 'Fraksiyon seçimi',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'vitesse',
      label: 'Hızlanmak, daha az ödemek',
      icon: '⏱️',
      blurb: 'Yürüyüşler, eğitim, maliyetler.',
      accent: '#3F767C',
      objectives: [
        {
          slug: 'marche',
          label: 'Yürüyüşlerimi hızlandırmak',
          intro:
            '**Neden:** yoldaki ordu hiçbir şey kazanmaz. Yolu kısaltmak, günde daha çok savaş ve zamanında yetişen takviyeler demektir.',
          tags: ['marche', 'vitesse'],
          levers: [
            {
              name: 'Tüm ordularını hızlandır',
              source: 'amelioration',
              effect:
                "« Hızlı Yürüyüş » tüm ordularının yürüyüş hızını artırır. Hedeflerin yine de uzaktaysa Kale'ni yaklaştır: iki günde bir taşıyabilirsin.",
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Garnizonu daha hızlı takviye et',
              source: 'amelioration',
              effect:
                '« Hızlı Konum Değişimi » takviyelerini garnizona daha çabuk ulaştırır. İttifakınla sık savunma yapıyorsan yükselt; farm yaparken sana bir şey katmaz.',
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'entrainer',
          label: 'Birliklerimi daha hızlı ve ucuza eğitmek',
          intro:
            '**Neden:** her savaş birliğe, yani zamana ve kaynağa mal olur. Uzun bir savaşta toprağı, ordularını en hızlı yenileyen elinde tutar.',
          tags: ['entraînement', 'troupes', 'coût', 'efficacité'],
          levers: [
            {
              name: 'Eğitimi kısalt',
              source: 'amelioration',
              effect:
                '« Hızlı Toplama » eğitim süresini azaltır. Stokların doluyken ejderhaların birlik bekliyorsa önceliğin budur.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Birliklerini daha ucuza getir',
              source: 'amelioration',
              effect:
                '« Sancaktar Pazarlığı » eğitim maliyetini azaltır. Eğitim kaynak yetmediği için duruyorsa önceliğin budur.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Verimliliğin getirisi gitgide azalır',
              source: 'base',
              effect:
                'Maliyetleri ve süreleri düşürür ama her puan bir öncekinden biraz daha az kazandırır. Ne zaman başka şeye geçeceğini anlamak için bir seviyeden önceki ve sonraki rakamı karşılaştır.',
              where: 'Araştırmalar + değerli kalıntılar',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'territoire',
      label: 'Toprak almak',
      icon: '🗺️',
      blurb: 'Kareler, güç makamları, farm.',
      accent: '#8A5C3A',
      objectives: [
        {
          slug: 'prendre-point',
          label: 'Bir kareyi veya noktayı almak',
          intro:
            '**Neden:** fetih iki aşamada olur: önce savunucuları yenmek, sonra yerin dayanıklılığını tüketmek. Büyük bir hedefte her aşamayı ayrı bir orduya ver.',
          terms: ['attrition'],
          tags: ['tuile', 'point', 'vagues', 'usure'],
          levers: [
            {
              name: 'Önce savunucular, SONRA kuşatma birlikleri',
              source: 'tactique',
              effect:
                'Savaş ordularını gönder, gerekirse dalgalar hâlinde. Kuşatma birliği sonra gelir: bir yeri üç kat hızlı yıpratır ama diğer tüm birliklere karşı zayıftır.',
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: 'Uygun orduyu gönder',
              source: 'compo',
              effect:
                '10. seviyenin altında, bir kareyi hangi birliğin savunduğu bellidir. Birkaç iyi ordun varsa ona üstün geleni seç.',
              where: 'Bkz. « İyi bir ordu kurmak »',
              kind: 'direct',
            },
            {
              name: 'İşi paylaş',
              source: 'tactique',
              effect:
                'Bir yapıya karşı ejderhaların seviyesi değil, birlik sayısı önemlidir. İttifakın en güçlüleri savunucuları yener, geri kalan herkes kuşatma birliği getirebilir.',
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'sieges',
          label: 'Bir güç makamını almak',
          intro:
            "**Neden:** 1. seviyeden 5. seviyeye güç makamları, fraksiyonunun sıralamasını belirler. Haritanın en büyük ödülü Kralın Şehri'dir.",
          tags: ['siège', 'port-réal', 'faction'],
          levers: [
            {
              name: 'Hasarını önceden hazırla',
              source: 'amelioration',
              effect:
                'Önce savunmadaki orduları yenmek gerekir: öncelik birliğinin hasarındadır. « Kuşatma İsabeti » ardından yapıyı daha hızlı yıpratmanı sağlar.',
              where: 'Bkz. « Daha sert vurmak »',
              kind: 'direct',
            },
            {
              name: 'Birlikte git ve orada kal',
              source: 'tactique',
              effect:
                'İttifakınla bir saat belirle; Kaleler yaklaşsın, dalgalar peş peşe varsın. Garnizonu hücumdan önce planla: alınan güç makamını bir de elde tutmak gerekir.',
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'farmer',
          label: 'Nerede farm yapacağını bilmek',
          intro:
            '**Neden:** her hedef aynı şeyi vermez. Eksiğinden yola çık, sonra onu veren en yakın hedefi seç.',
          tags: ['farm', 'xp', 'bêtes', 'chevaliers'],
          levers: [
            {
              name: 'XP için canavarlar ve kareler',
              source: 'carte',
              effect:
                'Canavarlar ve vahşi ejderhalar ejderhalarına seviye atlatır; kareler buna kaynak da ekler. Savaşların berabere bitiyorsa bir seviye aşağı in: beraberlik ganimet getirmez.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Rünik parçalar için gezgin şövalyeler',
              source: 'carte',
              effect:
                'Değerli kalıntı kademeleri için gereken bu parçaları yalnızca onlar verir. Yani onlardan kazandığın, sonraki hükümranlığa seninle gelir.',
              where: OU.carte,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'duree',
      label: 'Uzun vadede ayakta kalmak (sezonlar)',
      icon: '🗓️',
      blurb: 'Ne kalır, nereye yatırım yapmalı, kiminle oynamalı.',
      accent: '#5C6396',
      objectives: [
        {
          slug: 'reset',
          label: 'Hükümranlık değişimine hazırlanmak',
          intro:
            '**Neden:** yaklaşık 8 haftada bir hesabının bir kısmı baştan başlar. Hangi kısım olduğunu bilirsen yok olacak bir şeye servet ödemezsin.',
          terms: ['etoiles'],
          tags: ['saison', 'reign', 'reset', 'permanent'],
          levers: [
            {
              name: 'Sende KALANLAR',
              source: 'base',
              effect:
                'Ejderhaların ve yumurtaların, yıldızları ve alışkanlıkları, değerli kalıntılarının kademeleri ve ittifakın. Altın ve harcanmamış eşyalar için daha önce hükümranlık değiştirmiş bir müttefikine sor.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'SIFIRLANANLAR',
              source: 'base',
              effect:
                'Ejderhaların seviyesi, araştırmalar, Kale kademeleri, Hanedan Seviyesi ve fraksiyonun. Et ve kaynaklar kaybolur: hâlâ işe yarayacakken harca.',
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'investir',
          label: 'Sonraki hükümranlıklara yatırım yapmak',
          intro:
            '**Neden:** her hükümranlıkta herkes seviyelerini ve araştırmalarını baştan yapar. İki hesap arasındaki asıl farkı kalıcı yatırımlar yaratır.',
          tags: ['investir', 'heirlooms', 'house level', 'priorité'],
          levers: [
            {
              name: 'Nadir olanı kalıcı olana yatır',
              source: 'base',
              effect:
                'Altınını, anahtarlarını ve Çekirdeklerini birkaç ejderhanın yıldızlarına ve alışkanlıklarına yatır. Sıfırlanacak şeyler için, özellikle hükümranlığın sonunda, ürettiğinle yetin.',
              where: 'Yıldızlar + alışkanlıklar',
              kind: 'direct',
            },
            {
              name: 'İlk kümelerden başla',
              source: 'heirloom',
              effect:
                'Kademeler kalır ama bonusları, sıfırlanan Hanedan Seviyeni bekler. Bu yüzden alt kümelerdeki bir kademe her hükümranlıkta daha uzun süre çalışır.',
              where: OU.precieuses,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'factions',
          label: 'Fraksiyon ve ittifak seçmek',
          intro:
            '**Neden:** fraksiyonun hükümranlıkla değişir, ittifakın seninle gelir. Neleri alabileceğini çevrendeki oyuncular belirler.',
          tags: ['faction', 'alliance', 'mercenaire'],
          levers: [
            {
              name: 'İttifakınla BİRLİKTE seç',
              source: 'base',
              effect:
                'Fraksiyon hükümranlığın başında seçilir ve oyun tarafları dengeler. İttifakınla önceden anlaş, ikinci bir tercih de belirle; onlarla kalmak istiyorsan Paralı Asker seçeneğinden uzak dur.',
              where: OU.alliance,
              kind: 'direct',
            },
            {
              name: 'Bonus başkentlerden gelir',
              source: 'base',
              effect:
                'Hiçbir fraksiyon kendi başına bonus vermez. Elde tutulan her başkent bir bonus verir, başkent gidince o da gider: ordularını yarın kaybedebileceğin bir bonusun üzerine kurma.',
              where: OU.rappel,
              kind: 'bonus',
            },
          ],
        },
      ],
    },
  ],
  SITUATIONS: [
    {
      slug: 'ecrase',
      label: 'Savaşta eziliyorum',
      icon: '😤',
      hook: 'Üst üste yenilgilerin nedeni çoğu zaman basittir. Ücretsizden en pahalıya, şu sırayla kontrol et:',
      steps: [
        {
          text: 'Kompozisyonunu gözden geçir: aynı birlikle yeşil, birlikleri dolu üç ejderha ve aurası için seçilmiş bir Merkez.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Neye saldırdığına bak. Fazla güçlü bir hedef birkaç dalgada ya da daha sonra alınır.',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
        {
          text: "Merkez'den başlayarak seviye açığını kapat: öncü yeteneği 16. seviyeyi bekler.",
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
        {
          text: 'Bu üç ejderhanın açık alışkanlıklarını yükselt; şimdilik başkasınınkini değil.',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: 'Araştırmalarını oynadığın birliğin hasarına yoğunlaştır.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
      ],
      note: 'Her seferinde tek bir şeyi değiştir ve savaş raporunu yeniden oku. Neyin işe yaradığını böyle anlarsın.',
    },
    {
      slug: 'bloque',
      label: 'Artık ilerleyemiyorum…',
      icon: '🧱',
      hook: 'Her şey yavaşladığında çoğu zaman ilerlemeni tıkayan tek bir şey vardır. Hangisi olduğunu bul:',
      steps: [
        {
          text: 'Ordun hep yolda mı? İki işi birden yürütmek için bir ordu daha aç.',
          to: { cat: 'armees', obj: 'plus-d-armees' },
        },
        {
          text: 'İnşaatların bekliyor mu? Eksik kaynağı bul ve üretimini artır.',
          to: { cat: 'ressources', obj: 'produire' },
        },
        {
          text: 'Sonraki seviyenin kareleri direniyor mu? Tüm imkânlarını yeniden en iyi üç ejderhana ver.',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
        {
          text: 'Ejderhaların artık yükselmiyor mu? Büyük olasılıkla sınıra ulaştılar: seferi ilerlet.',
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
      ],
      note: 'Bazı sefer hedefleri ittifakına veya fraksiyonuna bağlıdır. Takıldığın onlardan biriyse ordularının nerede işe yarayacağını sor.',
    },
    {
      slug: 'rattraper',
      label: 'Daha güçlü oyunculara yetişmek',
      icon: '📈',
      hook: 'Onlara her alanda birden yetişemezsin. Ama iyi seçilmiş bir ordu onlarla boy ölçüşebilir:',
      steps: [
        {
          text: 'Damgalarını ve Çekirdeklerini on beş yerine üç ejderhaya ver.',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: 'Tek bir birlikte uzmanlaş: dört yerine tek bir hasar araştırmasını ilerletirsin.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'Nadir olanı kalıcı olana sakla. Fark, hükümranlıktan hükümranlığa böyle kapanır.',
          to: { cat: 'duree', obj: 'investir' },
        },
        {
          text: 'O zamana kadar düellodan kaçın: büyük orduları ittifakınla dalga dalga yıprat.',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
      ],
      note: 'Sonraki hükümranlık seviye ve araştırmadaki üstünlüklerini siler, yıldızlardakini değil. En iyi fırsatın, hükümranlığın ilk günleridir.',
    },
    {
      slug: 'quel-dragon',
      label: 'Hangi ejderhayı yükseltmeliyim?',
      icon: '',
      hook: 'Doğru ejderha, ordunda yeri olandır. O hâlde ordudan yola çık:',
      steps: [
        {
          text: "Üç iyi ejderhanın yeşil olduğu birliği bul ve Merkez'ini onların arasından seç.",
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Biri eksik mi? Aşağıdaki sayfada birliğini seç: her nadirlikten yeşil ejderhalar orada listelenir.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: "Üçlünde en çok hasar veren ejderhayı ve hangi statla vurduğunu bul. Öncelik, Merkez'le birlikte onundur.",
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'Kaynaklarını önce bu üçlüye ver. Kalan ejderhalarla ikinci bir ordu şimdiden yola çıkabilir.',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
      ],
      note: 'Her şeyi nadirlik belirlemez: bol yıldızlı bir destansı, yumurtadan yeni çıkmış bir efsaneviyi geçebilir. Statlarını ve birliklerini oyundaki kartlarından karşılaştır.',
    },
    {
      slug: 'obtenir',
      label: 'Kalıntı, altın ve kaynak nerede bulunur?',
      icon: '🎁',
      hook: 'Her şeyin bir kaynağı, hepsinin de ücretsiz bir yolu var. Doğrudan eksiğine git:',
      steps: [
        {
          text: 'Kalıntılar: sandıklar, etkinlikler, sefer ve pazar.',
          to: { cat: 'dragon-fort', obj: 'etoiles' },
        },
        {
          text: 'Ejderhalar: kalıntılarıyla yumurtadan çıkarlar, kuluçkahane de günde bir açılış hediye eder.',
          to: { cat: 'plus-dragons', obj: 'obtenir' },
        },
        {
          text: 'Altın: tüm ödüllerini topla ve onu üretebileceğin şeylere harcama.',
          to: { cat: 'ressources', obj: 'or' },
        },
        {
          text: 'Yiyecek, odun, taş, demir: üretim araştırmaları ve kareler.',
          to: { cat: 'ressources', obj: 'produire' },
        },
      ],
    },
    {
      slug: 'comprendre',
      label: 'Oyunu anlamıyorum',
      icon: '❓',
      hook: 'Oyun çok rakam gösterir ama az sayıda kurala dayanır. Onları şu sırayla oku:',
      steps: [
        {
          text: 'Neredeyse her şeyi açıklayan üç fikirle başla.',
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Hangi statın vurduğunu, hangisinin darbeyi karşıladığını öğren.',
          to: { cat: 'dragon-fort', obj: 'stats' },
        },
        {
          text: 'Üç ejderhayla bir birliğin nasıl ordu olduğunu gör.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Nadir bir şey harcamadan önce hükümranlık sonunda nelerin kaldığını öğren.',
          to: { cat: 'duree', obj: 'reset' },
        },
        {
          text: 'Hâlâ anlamadığın bir kelime veya kural mı var? Yanıtlarda ara.',
          to: { href: '/savoir', label: 'Tüm sorular' },
        },
      ],
    },
    {
      slug: 'debute',
      label: 'Yeni başlıyorum',
      icon: '🆕',
      hook: "Westeros'a hoş geldin. İyi bir başlangıç için üç kısa yazı yeter:",
      steps: [
        {
          text: 'Bir savaşın nasıl kazanıldığını ve hükümranlık değişince sende nelerin kalacağını anla.',
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Üç şeyle ilgilen: sefer, bir ordu ve Kale.',
          to: { cat: 'debuter', obj: 'par-ou-commencer' },
        },
        {
          text: 'İlk büyük harcamandan önce kaçınman gereken tuzakları oku.',
          to: { cat: 'debuter', obj: 'erreurs' },
        },
      ],
    },
  ],
  GLOSSARY: {
    force: {
      term: 'Güç',
      what: 'Fiziksel hasarın statı. Hedefin İçgüdüsüyle karşılaştırılır ve yalnızca saldırıda işe yarar.',
    },
    instinct: {
      term: 'İçgüdü',
      what: 'Taktik hasarın statı; hedefin Zekâsıyla karşılaştırılır. Savunmada İçgüdü fiziksel hasarı azaltır.',
    },
    intelligence: {
      term: 'Zekâ',
      what: 'Ateş hasarının statı; hedefin İnisiyatifiyle karşılaştırılır. Savunmada Zekâ taktik hasarı azaltır.',
    },
    initiative: {
      term: 'İnisiyatif',
      what: 'Her turda hamle sırasını belirleyen stat: en yüksek olan önce oynar. Alınan ateş hasarını da azaltır.',
    },
    affinite: {
      term: 'Uyum',
      what: 'Bir ejderhanın bir birlik türüne yatkınlığı; ordu kurarken renkle gösterilir. Yeşilse statlarını artırır; kırmızıysa aynı oranda düşürür; nötrse bir şey değişmez.',
    },
    etoiles: {
      term: 'Yıldızlar (Star Rank)',
      what: 'Bir ejderhanın 1 ile 10 arasındaki kalıcı rütbesi; kendi kalıntılarıyla (yadigârlarıyla) ödenir. Her yıldız stat ve birlik ekler, iki yıldızda bir de alışkanlık açılır.',
    },
    habitudes: {
      term: 'Alışkanlıklar',
      what: 'Bir ejderhanın Emrine ek olarak yıldızlarıyla açtığı beş yetenek. Her biri Damga ve Çekirdeklerle 1. seviyeden 5. seviyeye çıkar ve asla geri düşmez.',
    },
    centre: {
      term: 'Merkez',
      what: 'İki kanadın arasındaki orta yer; oyun buna « öncü » der. Buradaki ejderha aurasını tüm orduya yayar ve 16. seviyeden itibaren öncü yeteneğini kullanır.',
    },
    aura: {
      term: 'Aura',
      what: "Savaşın başında, ilk darbelerden önce devreye giren etki. Merkez'deki ejderhanın aurası tüm orduya ulaşır.",
    },
    attrition: {
      term: 'Yıpratma (attrition)',
      what: 'Savunanın kaybettiği birlikler iki saldırı arasında geri gelmez. Bu yüzden « dalgalar » birbirine eklenir: bir yenilgi, sonraki zaferi hazırlayabilir.',
    },
  },
  SOURCE_META: {
    amelioration: { label: 'Geliştirmeler', icon: '🔬' },
    etoiles: { label: 'Yıldızlar (kalıntılar)', icon: '⭐' },
    habitudes: { label: 'Alışkanlıklar', icon: '🧬' },
    heirloom: { label: 'Değerli kalıntılar', icon: '🏛️' },
    affinite: { label: 'Uyum', icon: '🟢' },
    niveau: { label: 'Seviye', icon: '📈' },
    compo: { label: 'Kompozisyon', icon: '♟️' },
    carte: { label: 'Harita', icon: '🗺️' },
    boutique: { label: 'Dükkân', icon: '🛒' },
    tactique: { label: 'Taktik', icon: '🎯' },
    base: { label: 'Aklında tut', icon: '📌' },
  },
};

/**
 * A default export lets the importing module choose the local name. The module is evaluated once,
 * so importers share this same object and its nested levers: treat it as read-only, since changing
 * a shared lever through one objective would show up under the others that list it.
 */
export default guide;
