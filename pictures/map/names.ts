// What the seats are called. The capitals and second starts are named by the interface's texts; all the others are made up here.
import { LOCALES, type Locale } from '@/i18n/locale';
import { CAPITALS, SECOND_STARTS } from './seats';
import { texts } from './texts';

type Names = Record<Locale, string>;

/** From north to south, in Latin, Cyrillic and Katakana: a map's seats take them in that order. */
const INVENTED = `
Hrimvald Хримвальд フリムヴァルド, Skorrow Скорроу スコロウ, Ulfmere Ульфмир ウルフミア, Varrhold Варрхольд ヴァルホルド,
Kaldrith Кальдрит カルドリス, Norrveld Норрвельд ノルヴェルド, Isgarn Исгарн イスガルン, Thurnvik Турнвик トゥルンヴィク,
Brakkel Браккель ブラッケル, Grimsarn Гримсарн グリムサルン, Hallowick Халловик ハロウィック, Ornskar Орнскар オルンスカル,
Vedrholm Ведрхольм ヴェドルホルム, Snaegill Снегилл スネギル, Dravholt Дравхольт ドラヴホルト, Eskmoor Эскмур エスクムーア,
Torvech Торвех トルヴェク, Rimewold Раймволд ライムウォルド, Jarnby Ярнби ヤルンビー, Holvern Холверн ホルヴァーン,
Askrow Аскроу アスクロウ, Murrgill Мурргилл ムルギル, Ketterfell Кеттерфелл ケターフェル, Wulmark Вулмарк ウルマーク,
Stennick Стенник ステニック, Harsk Харск ハルスク, Elkmarn Элкмарн エルクマルン, Fjorren Фьоррен フィヨレン,
Gaurwick Гаурвик ガウルウィック, Brennock Бреннок ブレノック, Yrsdale Ирсдейл イルスデイル, Coldrake Колдрейк コルドレイク,
Hethrow Хетроу ヘスロウ, Ragnholt Рагнхольт ラグンホルト, Ormsgill Ормсгилл オームズギル, Tarnholt Тарнхольт タルンホルト,
Skelmar Скельмар スケルマー, Dunvarr Дунварр ドゥンヴァル, Welkirk Уэлкирк ウェルカーク, Birkvane Бирквейн バークヴェイン,
Lornby Лорнби ローンビー, Kestwick Кествик ケストウィック, Aldgarth Альдгарт アルドガース, Huldren Хульдрен フルドレン,
Marrick Маррик マリック, Ostvane Оствейн オストヴェイン, Cairnlow Кернлоу ケアンロウ, Vinterby Винтерби ヴィンタービー,
Garsholm Гарсхольм ガルスホルム, Thessick Тессик セシック, Brandmoor Брандмур ブランドムーア, Udrey Удри ウドリー,
Pellock Пеллок ペロック, Saltrigg Солтригг ソルトリグ, Fenwarden Фенварден フェンウォーデン, Mirrowen Мирровен ミロウェン,
Sedgarth Седгарт セドガース, Eelmarsh Илмарш イールマーシュ, Quarlow Кварлоу クォーロウ, Reedmere Ридмир リードミア,
Corvath Корват コルヴァス, Aerlow Эрлоу エアロウ, Krayholm Крейхольм クレイホルム, Highcarn Хайкарн ハイカーン,
Wendlow Вендлоу ウェンドロウ, Talvern Талверн タルヴァーン, Issendal Иссендаль イッセンダル, Ottermere Оттермир オターミア,
Gullrick Галлрик ガルリック, Merrowick Мерровик メロウィック, Faldren Фальдрен ファルドレン, Withern Уитерн ウィザーン,
Elderwyke Элдервайк エルダーワイク, Pikemoor Пайкмур パイクムーア, Lyndhal Линдхал リンドハル, Avenmoor Авенмур アヴェンムーア,
Dorlish Дорлиш ドーリッシュ, Heronsey Херонси ヘロンジー, Calverne Кальверн カルヴァーン, Oswold Осволд オズウォルド,
Giltcrag Гилткрэг ギルトクラッグ, Brayle Брейл ブレイル, Tesserly Тессерли テサリー, Aurwick Аурвик アウルウィック,
Marlcombe Марлкомб マールコム, Redmarl Редмарл レッドマール, Yewbrook Юбрук ユーブルック, Castrel Кастрел カストレル,
Pendrell Пендрелл ペンドレル, Ivermont Ивермонт アイヴァモント, Halbeck Халбек ハルベック, Leovane Леовейн レオヴェイン,
Crownlea Краунли クラウンリー, Sorrelby Соррелби ソレルビー, Emberlow Эмберлоу エンバーロウ, Tavery Тавери タヴェリー,
Orvane Орвейн オーヴェイン, Bellmarch Беллмарч ベルマーチ, Hartwold Хартволд ハートウォルド, Galemouth Гейлмут ゲイルマス,
Clovermede Кловермид クローヴァミード, Jesmere Джесмир ジェスミア, Thundrel Тандрел サンドレル, Amberlea Амберли アンバーリー,
Vellacourt Веллакур ヴェラクール, Quinsel Квинсел クインセル, Rainscar Рейнскар レインスカー, Meadowyn Медоуин メドウィン,
Pomerel Померель ポムレル, Larkmont Ларкмонт ラークモント, Ferrowen Ферровен フェロウェン, Lisarne Лизарн リザルヌ,
Tempsey Темпси テンプシー, Orchelle Оршель オルシェル, Belvarre Бельварр ベルヴァール, Mistrel Мистрель ミストレル,
Vinmarch Винмарч ヴィンマーチ, Corlaine Корлейн コルレイン, Sablemont Сейблмонт セイブルモント, Aubrevale Обревейл オーブルヴェイル,
Maravel Маравель マラヴェル, Ochrelle Окрель オクレル, Tormessa Тормесса トルメッサ, Elvarro Эльварро エルヴァロ,
Zaffrane Заффран ザフラン, Qasmir Касмир カスミル, Almareth Альмарет アルマレス, Solvarra Сольварра ソルヴァラ,
Irrazel Ирразель イラゼル, Dunessa Дунесса ドゥネッサ, Kharsim Харсим ハルシム, Myrrhane Мирран ミラーン,
Azmerra Азмерра アズメラ, Tamarel Тамарель タマレル, Sirocca Сирокка シロッカ, Vashmar Вашмар ヴァシュマル,
Olivarre Оливарр オリヴァール, Nahrezza Нарецца ナレッツァ, Cindrava Синдрава シンドラヴァ`
  .trim()
  .split(/,\s/)
  .map((entry) => entry.split(' ') as [latin: string, cyrillic: string, katakana: string]);

/**
 * A map's seats store these keys, and kingdom.ts deals them out by their place in the list.
 * Adding, moving or respelling an entry therefore changes the keys of existing seats. There have
 * to be at least as many names as a map has seats without a given one, or two seats would share a
 * key.
 */
export const INVENTED_KEYS = INVENTED.map(([latin]) => latin.toLowerCase());

/** What some seats are called after, around their name (`*`), in the order of `LOCALES`. */
const TITLES = [
  'Castel-*|* Hall|Castel *|Schloss *|Castillo *|Castillo *|Castelo *|Замок *|* Şatosu|*城',
  'Tour-*|* Tower|Torre *|Turm *|Torre *|Torre *|Torre *|Башня *|* Kulesi|*の塔',
  'Fort-*|* Keep|Forte *|Burg *|Fuerte *|Fuerte *|Forte *|Форт *|* Kalesi|*砦',
].map((forms) => forms.split('|'));

/**
 * The rank is the language's position in LOCALES, by which the title forms and the loaded
 * catalogues are ordered too. Reordering LOCALES without the forms in TITLES would give names the
 * titles of another language.
 */
const inEachLanguage = (name: (locale: Locale, rank: number) => string) =>
  Object.fromEntries(LOCALES.map(({ code }, rank) => [code, name(code, rank)])) as Names;

/** Every seat of the three maps, by its key. */
export async function seatNames(): Promise<Record<string, Names>> {
  // Promise.all keeps the order of LOCALES whichever catalogue arrives first, so a rank finds its
  // own language below.
  const catalogues = await Promise.all(LOCALES.map(({ code }) => texts(code)));
  // Each of these keys needs a text under season.place in each language. The lookup does not
  // check, and a missing text would leave the name undefined.
  const given = Object.keys({ ...CAPITALS, ...SECOND_STARTS }).map((key) => [
    key,
    inEachLanguage((_, rank) => catalogues[rank]![`season.place.${key}`]!),
  ]);
  const invented = INVENTED.map(([latin, ru, ja], i) => {
    // Only Russian and Japanese have a spelling of their own; the other languages fall back to the
    // Latin one.
    const own: Partial<Names> = { ru, ja };
    // Only short names take a title: a label has to fit between its neighbours
    const title = latin.length <= 7 ? TITLES[i % 5] : undefined;
    // The remainder of i by 5 picks the title, and 3 and 4 have none, so at least two names in
    // five stay plain. Skorrow, at 1 and with 7 letters, becomes Tour-Skorrow in the first form
    // and Башня Скорроу in Russian. Hrimvald, at 0, has 8 letters and stays as it is. The Latin
    // length decides for all languages, so a seat has a title in all of them or in none.
    const names = inEachLanguage((locale, rank) => (title?.[rank] ?? '*').replace('*', own[locale] ?? latin));
    return [INVENTED_KEYS[i], names];
  });
  // Of two equal keys the later one wins, so an invented name must not match the key of a capital
  // or second start.
  return Object.fromEntries([...given, ...invented]);
}
