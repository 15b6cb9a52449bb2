/*
 * Supplies the Turkish wording for the same guide structure as the Portuguese dictionary, again as
 * plain data built once when the module loads. Interface labels sit apart from the articles, and
 * the articles use the same five keys in both languages, so a lookup by key finds the matching
 * topic whichever dictionary is used. The keys are identifiers and stay untranslated; only the
 * values are Turkish. Inside an article the faq restates points from the sections in shorter form,
 * so the two have to be edited together. Nothing here reads or computes anything, and consistency
 * between the passages rests on the wording itself.
 */
import type { GuidesDict } from '../longGuide';

/**
 * Strings with an apostrophe before a Turkish suffix, as in "%7'dir", are in double quotes;
 * switching them to single quotes without escaping would end the string early. Turkish puts the
 * percent sign before the number, so +%20 and ±%7 are correct as written, and the dot in 1.250 is
 * a thousands separator. hubMetaDesc says "beş rehber", which matches the five keys under guides,
 * so adding or removing a guide makes that count stale. The key 'free-to-play' needs its quotes
 * because of the hyphens. In updated, {date} is a token to leave untranslated, although the words
 * around it may move.
 */
const dict: GuidesDict = {
  ui: {
    eyebrow: 'Rehber',
    hubTitle: 'Zave ru Vizuzur: Azizarudad rehberleri',
    hubLead:
      'Her oyuncunun sorduğu soruların yanıtları: ejderhalar nereye yerleştirilir, onlara hangi birlik verilir, hangi alışkanlıklar ve yıldızlar yükseltilir, para harcamadan nasıl ilerlenir.',
    hubMetaTitle: 'Azizarudad rehberleri: yerleşim, yakınlık, alışkanlık, yıldız',
    hubMetaDesc:
      'Zave ru Vizuzur: Azizarudad için beş rehber: yerleşim, yakınlıklar, alışkanlıklar, yıldızlar ve para harcamadan ilerleme.',
    faq: 'Sık sorulan sorular',
    ctaTitle: 'Hesabı yapay zekâ yapsın',
    ctaBody:
      'Ordu kurucu, savaşları senin ejderhalarınla (seviyeler, yıldızlar, alışkanlıklar, değerli yadigârlar) simüle eder; en iyi 5 ordunu yerleşimi ve birliğiyle verir.',
    ctaButton: 'Ordumu kur',
    others: 'Diğer rehberler',
    updated: 'Güncelleme: {date}',
  },
  guides: {
    placement: {
      title: 'Yerleşim: hangi ejderha nereye',
      metaTitle: 'Azizarudad: ejderha yerleşimi',
      metaDesc:
        "Merkez, kanatlar ve öncü yeteneği: Zave ru Vizuzur: Azizarudad'da üç ejderhanı nasıl yerleştirirsin.",
      lead: 'Aynı üç ejderha, sıraları değişince aynı ordu olmaz. Yerleşim bedavadır; hangi yeteneğin devreye gireceğini ve kimin kime vuracağını da o belirler.',
      sections: [
        {
          h: 'Dört değil, üç yer',
          p: [
            'Bir orduda üç yer vardır: sol kanat, merkez ve sağ kanat. Oyun «öncü» derken merkezi kasteder. Yani ne dördüncü bir ejderha vardır ne de diğerlerinin önünde açılacak bir yer.',
            'Bu yerler eşit değildir. Merkezdeki ejderha aurasını tüm orduya yayar ve öncü yeteneğini yalnızca o kullanır. Bu yüzden önce onu seç; güç rakamına değil, diğer ikisine katkısına bak.',
          ],
        },
        {
          h: 'Öncü yeteneği',
          p: [
            'Her ejderhanın bir öncü yeteneği vardır ve yalnızca iki koşulla çalışır: merkezde olmak ve en az 16. seviyede olmak. Kanatta hiçbir şey yapmaz. Seviyeler her hükümranlıkta sıfırlandığı için onu her seferinde bir süreliğine kaybedersin.',
            'Bu yetenek bir kanada da bonus verebilir, ama yalnızca birine. Merkezde Savaşçı veya Gözcü varsa sol kanada, Şampiyon veya Avcı varsa sağ kanada. Yani iki kanadının yerini değiştirirsen bonusu alan ejderha da değişir.',
          ],
          list: [
            'Hükümranlığın başında merkezini diğer ikisinden önce 16. seviyeye getir.',
            'Bonusu ejderhanın kartından oku, sonra o tarafa bundan en iyi yararlanacak olanı koy.',
            'Merkezi değiştirirsen kanatlarını gözden geçir: desteklenen taraf değişmiş olabilir.',
          ],
        },
        {
          h: 'Kim kime vurur',
          p: [
            'Her ejderhanın karşısında bir düşman durur: bu onun hattıdır. Bir yetenek «aynı hattı», komşu bir hattı ya da herhangi birini hedefler; hangisi olduğu metninde yazar. Aksi belirtilmedikçe kanat önce kendi hattına, sonra merkeze vurur, öbür kanada asla vurmaz. Merkez ise tüm hatlara ulaşabilir.',
            'Demek ki kimin kiminle çalışacağını yerleşim belirler. Kendi hattını zayıflatan bir ejderha, yalnızca o hedefe vurabilen müttefiklere yardım eder: saldırganının ters tarafındaysa, onun belki hiç dokunamayacağı bir düşmanı hazırlar. Emirlerin üçünü de her etkinin nereye düştüğünü düşünerek oku.',
          ],
        },
        {
          h: 'Tek bir üçlü için yirmi dört deneme',
          p: [
            'Üç ejderha altı farklı biçimde yerleşir, her biri de dört birlik türüyle oynanır: yirmi dört kombinasyon. Oyunda ikisini karşılaştırmak için tek bir şeyi değiştir ve benzer hedeflere saldır. Denemeyi tekrarla, çünkü bazı Emirler rastgele tetiklenir ve tek bir rapor yanıltabilir.',
            "Hepsini böyle denemek çok birliğe mal olur. Korvane'in ordu kurucusu bu kombinasyonları ejderhalarının şimdiki hâliyle simüle eder; en iyi sonucu veren yerleşimi ve birliği söyler. Sana da bunu gerçek bir savaş raporunda doğrulamak kalır.",
          ],
        },
      ],
      faq: [
        {
          q: 'Öncü dördüncü bir yer mi?',
          a: 'Hayır. Oyunun merkeze verdiği addır: bir orduda yalnızca üç yer vardır.',
        },
        {
          q: 'Öncü yeteneğim neden çalışmıyor?',
          a: 'Ejderha ya kanattadır ya da henüz 16. seviyede değildir. İki koşul birlikte gerekir ve seviye her hükümranlıkta yeniden kazanılır.',
        },
        {
          q: 'Yerleşim sonucu gerçekten değiştirir mi?',
          a: 'Evet: ordunun aurasını, etkin öncü yeteneğini, desteklenen kanadı ve herkesin hedeflerini belirler. Büyük bir seviye farkını kapatmaz ama başa baş bir savaşı çevirebilir.',
        },
      ],
    },
    affinities: {
      title: 'Yakınlık: hangi birliği seçmeli',
      metaTitle: 'Azizarudad: yakınlıklar ve birlik türleri',
      metaDesc:
        "Yeşil yakınlık, karşı birlikler ve yükseltmeler: Zave ru Vizuzur: Azizarudad'da bir ordunun birliği nasıl seçilir.",
      lead: 'Bir ordunun birliği iki kez etki eder: ejderhalarının statlarına ve rakibin birliğine karşı. İlki daha güçlüdür ve yalnızca sana bağlı olan da odur.',
      sections: [
        {
          h: 'Bir ordu, tek birlik',
          p: [
            'Bir ordunun üç ejderhası aynı birlik türünü yönetir. Savaş için dört tür vardır: süvari, mızraklılar, okçular ve kalkanlılar. Kuşatma ayrıdır: diğer hepsine karşı zayıftır, savunucuları yenilmiş binaları yıpratmaya yarar.',
            'Birlik yalnızca kalede veya bir garnizonda değiştirilir. Yürüyüşteki ordu yola çıktığı birlikle kalır: hedefine yolda değil, orduyu göndermeden önce bak.',
          ],
        },
        {
          h: 'Yeşil, nötr veya kırmızı',
          p: [
            'Her ejderhanın her birlikle bir yakınlığı, yani uyumu vardır; ordu kurarken renkle gösterilir. Yeşilse statlarına +%20, kırmızıysa −%20 verir; nötrse hiçbir şey. Her ejderha için ayrı sayılır: aynı orduda biri bonusu alırken yanındaki almayabilir.',
            'Kuşatma yakınlığı ejderha savaşlarında işlemez. Şu an kırmızı olabilen tek yakınlık da odur. Dikkat etmen gereken kayıp bu yüzden daha sinsidir: yeşil bir ejderhanın durabileceği yerdeki nötr bir ejderha.',
          ],
          list: [
            'Önce üç ejderhanı da yeşil yapan birliği ara.',
            'Hiçbiri yapmıyorsa yeşili hasarını veren ejderhaya ayır. Nötr bir ejderha, Emri üçlüyü işletiyorsa yerini hak eder.',
            'Sunucunda «moda» olan birliği kopyalama: değeri, onu oynayanların ejderhalarından gelir.',
          ],
        },
        {
          h: 'Birlik üçgeni',
          p: [
            'Üçgen denen şey aslında dörtlü bir döngüdür. Süvari kalkanlıları, kalkanlılar okçuları, okçular mızraklıları, mızraklılar da süvariyi yener. Üstün olan birlik her vuruşta yaklaşık %7 kazanır, diğeri de o kadar kaybeder.',
            'Bu işe yarar ama yeşil yakınlıktan küçüktür. Karşı birlik için yeşil bir birliği bırakmak çoğu zaman kazandırdığından fazlasını kaybettirir. Yalnızca gördüğün veya gözetlediğin bir birliğe karşı seçim yap; tercihen doğru türde zaten yeşil olan başka bir orduyla.',
          ],
        },
        {
          h: 'En çok ne ağır basar',
          list: [
            'Birliğinin hasar ve savunma yükseltmeleri. Hükümranlığın başında etkileri azdır, yükselttikçe diğer her şeyin önüne geçerler.',
            'Yeşil yakınlık: ilgili her ejderhaya ücretsiz ve ilk günden +%20 stat.',
            'Fraksiyonunun elindeki bir başkent: bazıları, el değiştirmedikleri sürece bir birlik türüne +%5 verir.',
            'Üçgen: ±%7, ama rakibe göre; yani bazen lehine, bazen aleyhine.',
          ],
          after: [
            'Bu dört etki her zaman aynı birliği göstermez. Ordu kurucu, girdiğin yükseltmeler ve başkentlerle hepsini birlikte tartar.',
          ],
        },
      ],
      faq: [
        {
          q: 'Yeşil yakınlık ne verir?',
          a: 'Ordusu o birliği yönettiği sürece ejderhanın statlarına +%20. Diğer iki ejderha bu bonusu ancak kendileri de yeşilse alır.',
        },
        {
          q: 'Hangi birlik hangisini yener?',
          a: "Süvari kalkanlıları, kalkanlılar okçuları, okçular mızraklıları, mızraklılar da süvariyi yener. Avantaj vuruş başına yaklaşık %7'dir.",
        },
        {
          q: 'Kuşatma yakınlığı önemli mi?',
          a: 'Ejderha savaşlarında değil. Bu yüzden bir ejderhayı kuşatmada kırmızı diye savaş ordularından çıkarma.',
        },
      ],
    },
    habits: {
      title: 'Alışkanlıklar: hangilerini yükseltmeli',
      metaTitle: 'Azizarudad: ejderha alışkanlıkları',
      metaDesc:
        "Açma, damgalar, çekirdekler ve öncelikler: Zave ru Vizuzur: Azizarudad'da alışkanlıklar nasıl yükseltilir.",
      lead: 'Alışkanlıklar hükümranlık değişse de kalır, onları yükselten şeyler ise nadirdir. Bu yüzden her çekirdeğin nereye gideceğini harcamadan önce bilmek gerekir.',
      sections: [
        {
          h: 'İki yıldızda bir alışkanlık',
          p: [
            'Her ejderhanın, Emrine ek olarak beş alışkanlığı vardır. Onları seviyesi değil yıldızları açar, hep de aynı sırayla:',
          ],
          list: [
            '2 yıldız: alışkanlık 1',
            '4 yıldız: alışkanlık 2',
            '6 yıldız: alışkanlık 3',
            '8 yıldız: alışkanlık 4',
            '10 yıldız: alışkanlık 5',
          ],
        },
        {
          h: 'Bir alışkanlığı yükseltmek',
          p: [
            'Açılan bir alışkanlık 1. seviyeden 5. seviyeye çıkar ve etkisi her adımda büyür. Her adım iki kaynakla ödenir: ejderhanın ırkına ait cins damgaları ve nadirliğine ait çekirdekler. Yani efsanevi bir çekirdek yalnızca efsanevilere yarar.',
            'Bu, hangi ejderhaların birbirine rakip olduğunu da gösterir. Aynı ırktan iki ejderha damgalarını, aynı nadirlikten iki ejderha çekirdeklerini paylaşır. Irkları da nadirlikleri de farklıysa biri diğerini geciktirmeden ikisini de yükseltebilirsin.',
          ],
        },
        {
          h: 'Önce hangileri',
          list: [
            'Ana ordunun alışkanlıkları. En zor savaşlarını o verir ve küçük bir kazanç sonucu orada değiştirir.',
            'Birden çok ejderhayı etkileyenler. Müttefikleri güçlendirmek veya düşmanı zayıflatmak tüm üçlüye yarar.',
            'Ejderhanın rolüne hizmet edenler: saldırganda hasar, tankta hayatta kalma. Bir alışkanlık Emri güçlendiriyorsa (çoğunlukla beşincisi) ona yakından bak.',
            'Üçlünün nadiren sağladığı bir koşulu bekleyenlerden önce, her savaşta işleyenler. Adı yetmez: etkisini oku.',
          ],
          after: [
            'Efsanevi bile olsa yedekte bekleyen bir ejderhaya hiçbir şey harcama. Savaşmadığı sürece alışkanlıkları bir işe yaramaz; yer bulduğu gün yükseltmek için geç kalmış olmazsın.',
          ],
        },
        {
          h: 'Öncü yeteneği alışkanlık değildir',
          p: [
            'Öncü yeteneğinin kuralları başkadır. Ne yıldız ister ne damga ne de çekirdek: ejderha merkezdeyse ve 16. seviyedeyse devreye girer. Alışkanlıklar ise seviyesine bağlı değildir; sonraki hükümranlığın başında onları bıraktığın gibi bulursun.',
          ],
        },
      ],
      faq: [
        {
          q: 'Beşinci alışkanlık ne zaman açılır?',
          a: 'En yüksek rütbe olan 10 yıldızda. Bu uzak bir hedeftir: bir ejderhayı yakında açabileceğin alışkanlıklara göre değerlendir.',
        },
        {
          q: 'Bir alışkanlığı yükseltmek için ne gerekir?',
          a: 'Ejderhanın ırkına ait cins damgaları ve nadirliğine ait çekirdekler. Oyun her seviyenin maliyetini gösterir: başlamadan önce oku.',
        },
        {
          q: 'Öncü yeteneği bir alışkanlık mı?',
          a: 'Hayır. Beşinden biri sayılmaz; yalnızca ejderhanın yerine ve seviyesine bağlıdır.',
        },
      ],
    },
    stars: {
      title: 'Yıldızlar: yadigârları nereye harcamalı',
      metaTitle: 'Azizarudad: yıldızlar ve yadigâr maliyeti',
      metaDesc:
        "Zave ru Vizuzur: Azizarudad'da bir yıldız ne verir, kaç yadigâra mal olur ve hangi ejderhalar yükseltilir.",
      lead: 'Yıldız bir ejderhayı kalıcı olarak güçlendirir ama her biri öncekinden pahalıdır. Bütün ustalık hangi rütbede duracağını ve kimin için devam edeceğini bilmekte yatar.',
      sections: [
        {
          h: 'Bir yıldız ne verir',
          list: [
            'Stat: her rütbede ejderhanın temel statlarına yaklaşık +%20.',
            'Birlik: ejderha daha fazlasını taşır, dolayısıyla daha sert vurur ve daha uzun dayanır.',
            'Alışkanlık: her çift rütbede bir yenisi. Bazı ejderhalarda Emir de belirli bir rütbede yeni bir etki kazanır.',
          ],
          after: [
            'En önemlisi, seviyeler sıfırlanırken yıldızlar sezon bitince de kalır. Bir hükümranlığın ilk gününde seni öne geçiren onlardır.',
          ],
        },
        {
          h: 'Her rütbenin bedeli',
          p: [
            'Yıldızlar ejderhanın kendi yadigârlarıyla ödenir: başkasınınkiler sayılmaz. Destansı bir ejderha için her rütbenin bedeli aşağıda; başka bir nadirlik için oyunda gösterilen maliyete bak.',
          ],
          list: [
            '1★ (yumurtadan çıkma): 15 yadigâr',
            '2★: 40 · 3★: 100 · 4★: 180',
            '5★: 300 · 6★: 500 · 7★: 800',
            '8★: 1.250 · 9★: 2.000 · 10★: 3.000',
          ],
        },
        {
          h: 'Yoğunlaş ve çift rütbeleri hedefle',
          p: [
            'Sandıktan ne çıkacağını seçemezsin ama sandığı, etkinliği ve pazardan ne alacağını seçersin. Bu seçimlerin hepsini ana ordunun ejderhalarına yönelt. Savaşan bir ejderhadaki yıldız her gün işe yarar; yedektekinde ise bekler.',
            'Bu ejderhalar arasında çift rütbeden çift rütbeye ilerle, çünkü her biri bir alışkanlık açar. Bir destansı toplam 335 yadigârla 4★, 1.135 yadigârla 6★ olur. Son rütbe tek başına 3.000 ister: birini sonuna kadar götürmeden önce tüm üçlünü iyi bir rütbeye getir.',
          ],
        },
        {
          h: 'Fazla yadigârlara ne olur?',
          p: [
            'Bir ejderha en üst rütbedeyse yeni yadigârları, pazarda takas edilen toza dönüşür. Yani boşa gitmezler ama bu, peşlerine düşmek için bir neden değildir: anahtarlarını, ejderhalarının hâlâ kazanacak yıldızı olan bir sandığa sakla.',
          ],
        },
      ],
      faq: [
        {
          q: 'Yeni sezonda yıldızlar kaybolur mu?',
          a: "Hayır, alışkanlıklar gibi onlar da kalıcıdır. Sıfırlananlar seviyeler, yükseltmeler ve Hanedan Seviyesi'dir.",
        },
        {
          q: '10 yıldız için kaç yadigâr gerekir?',
          a: 'Destansı bir ejderha için yumurtadan çıkma dâhil toplam 8.185. Yalnızca 10. yıldız 3.000 tutar.',
        },
        {
          q: 'Tüm ejderhaların yıldızları yükseltilmeli mi?',
          a: 'Yadigârları elinde olan yıldızları al, çünkü o yadigârlar başka hiçbir ejderhaya yaramaz. Ama oynamadığın bir ejderha için ne altın ne de anahtar harca.',
        },
      ],
    },
    'free-to-play': {
      title: 'Ücretsiz oyun: para harcamadan ilerlemek',
      metaTitle: "Azizarudad'da ücretsiz oyun (F2P): öncelikler",
      metaDesc:
        "Bir ordu, bir birlik ve sezonun ücretsiz kaynakları: Zave ru Vizuzur: Azizarudad'da para harcamadan ilerlemek.",
      lead: 'Para harcamazsan yadigârın ve çekirdeğin başkalarından az olur. Sana düşen, hiçbirini ziyan etmemek ve sezonun verdiği her şeyi almaktır.',
      sections: [
        {
          h: 'Her seferinde tek ordu',
          p: [
            'Oyun beş orduya, yani doldurulacak on beş yere izin verir ama bir savaşta yalnızca üç ejderha üç ejderhayla karşılaşır. On beş ejderhaya dağıtılan imkânlar hiçbir zaman aynı savaşta buluşmaz. Bir orduyu sağlamlaştır, sonra sıradakine geç; o zamana kadar diğerleri elindekilerle küçük işleri görür.',
            "En zoru bu üç ejderhayı seçmektir, çünkü en nadirler her zaman en iyi üçlüyü oluşturmaz. Çukurundaki ejderhaları gir: Korvane'in ordu kurucusu sahip olduklarınla en iyi ordularını arar; ilk ordu da hangilerini yükselteceğini gösterir.",
          ],
        },
        {
          h: 'Tek birlik, ama doğru olanı',
          p: [
            'Hasar ve savunma yükseltmeleri her birlik için ayrı ödenir ve her hükümranlıkta yeniden yapılır. Dördünü birden kovalamak, her yerde yavaş ilerlemek demektir. Ana ejderhalarının yeşil olduğu birliği seç ve önce onu yükselt: yakınlıkla yükseltmeleri birleştirirsin. İkinci ordun da aynı birliği oynayabiliyorsa ek bir bedel olmadan bundan yararlanır.',
          ],
        },
        {
          h: 'Yıldızlar ve alışkanlıklar oynayanlara',
          list: [
            'Yadigârlar: seçme şansın varsa ordundaki bir ejderhanınkileri al, etkinlik anahtarlarını da onlardan birinin öne çıktığı güne sakla.',
            'Damgalar: bütün bir ırka yarar. Yedeğe verirsen aynı ırktan as ejderhana yetmez.',
            'Çekirdekler: bütün bir nadirliğe yarar. Hangi yeri alacağını bilmeden yeni bir ejderhaya harcama.',
          ],
        },
        {
          h: 'Sezonun ücretsiz verdikleri',
          list: [
            'Et savaşmadan seviye kazandırır. Hükümranlık bitince kaybolur: ana ordun yükselebildiği anda kullan.',
            'Elde tutulan şehirler hiçbir şey satın almadan kazandırır. Her birinin ne verdiğini oku ve ittifakın birine saldırırken orada ol.',
            'Çarpışmalar, yükseltmesi açıldıktan sonra kendi karelerinin savunucularıyla savaşıp deneyim kazanmanı sağlar.',
            'Günlük görevler bir seferde az verir ama hükümranlığın her günü yenilenir. Vaktin azsa önce onları yap.',
            'Elde tutulan mabetler Ejderhalordu Parşömenleri verir: aktif bir ittifakta oynamak için bir neden daha.',
          ],
        },
        {
          h: 'Harcamadan önce kimi yükselteceğini bil',
          p: [
            'Bugünkü en iyi ordun çoğu zaman sahip olduğun en iyi ejderhalardan değil, ilk yükselttiklerinden oluşur. Ordu kurucuda «Tüm ejderhalarım 50. seviyedeymiş gibi» seçeneğini aç: seviye farkı silinir ve hedeflemen gereken orduları görürsün. İhmal ettiğin bir ejderha orada yer buluyorsa ona önce et ver, çekirdeklerini ise kendini kanıtlayınca.',
          ],
        },
      ],
      faq: [
        {
          q: 'Azizarudad para harcamadan iyi oynanır mı?',
          a: 'Evet, yeter ki güçlü ordularının ve yıldızlarının çok harcayan birininkinden az olacağını kabul et. Yakınlık, yerleşim ve ittifakınla dalga dalga saldırmak parayla alınmaz.',
        },
        {
          q: 'Ücretsiz oynayanın önceliği nedir?',
          a: 'Aynı birlikle yeşil olan üç ejderhadan kurulu bir ordu. Sonrakileri güçlendirmeden önce etini, yükseltmelerini, damgalarını ve çekirdeklerini ona ver.',
        },
        {
          q: 'Et bir hükümranlıktan diğerine kalır mı?',
          a: 'Hayır, hükümranlık bitince yok olur. Sonraki için biriktirmenin anlamı yok.',
        },
      ],
    },
  },
};

/**
 * The figures here are typed separately from the Portuguese ones, so a balance change has to be
 * made in both dictionaries: star prices, the 335, 1.135 and 8.185 totals, level 16, and the
 * percentages. Some lists depend on their neighbours: the habits paragraph ends with a colon and
 * reads properly only if the list from 2 to 10 stars follows it, one habit per two stars, so 6
 * stars means habit 3. Text in after closes a section and refers back to the list above it, as "Bu
 * dört etki" does with its four items; adding a fifth item would make that wording wrong.
 */
export default dict;
