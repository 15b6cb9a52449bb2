import { champs } from '@/core/lecture';
import { intlLocale } from '@/i18n/messages';
import { type Famille, json, texteRogne } from '../../echange';

type Astuce = readonly [title: string, body: string];

/** Advanced tips, each as a title and a short text with lists and bold words. */
const ASTUCES: Readonly<Record<string, readonly Astuce[]>> = {
  fr: [
    [
      'Regarde avant de frapper',
      "1. Espionne la cible et lis **sa troupe**\n2. Prends celle qui la bat\u00a0: **+7\u00a0%** sur chaque coup\n3. Pas d'espion\u00a0? Garde la troupe conseillée",
    ],
    [
      'Attaque par vagues',
      "Un défenseur **ne récupère pas** entre deux attaques.\n\n- Ouvre avec l'armée qui détruit le plus\n- Finis avec celle qui garde le plus de troupes",
    ],
    [
      'Trois dragons avant dix',
      'Monte ensemble les dragons de **ta première armée**, puis passe à la suivante. Dix dragons à moitié montés perdent contre trois qui sont prêts.',
    ],
  ],
  en: [
    [
      'Look before you strike',
      '1. Scout the target and read **its troop**\n2. Take the one that beats it: **+7%** on every blow\n3. No scout? Keep the recommended troop',
    ],
    [
      'Attack in waves',
      'A defender **does not recover** between two attacks.\n\n- Open with the army that destroys the most\n- Finish with the one that keeps the most troops',
    ],
    [
      'Three dragons before ten',
      'Raise the dragons of **your first army** together, then move on to the next. Ten half-raised dragons lose to three that are ready.',
    ],
  ],
  de: [
    [
      'Erst schauen, dann zuschlagen',
      '1. Späh das Ziel aus und prüfe **seine Truppe**\n2. Nimm den passenden Konter: **+7 %** auf jeden Schlag\n3. Kein Späher? Behalte die empfohlene Truppe',
    ],
    [
      'Greif in Wellen an',
      'Ein Verteidiger **erholt sich nicht** zwischen zwei Angriffen.\n\n- Beginne mit der Armee, die am meisten vernichtet\n- Schick zuletzt die Armee, die am wenigsten Truppen verliert',
    ],
    [
      'Lieber drei Drachen als zehn',
      'Zieh die Drachen **deiner ersten Armee** gemeinsam hoch und geh dann zur nächsten über. Zehn halb fertige Drachen verlieren gegen drei, die bereit sind.',
    ],
  ],
  es: [
    [
      'Mira antes de golpear',
      '1. Espía el objetivo y lee **su tropa**\n2. Elige la que la vence: **+7 %** en cada golpe\n3. ¿Sin espía? Quédate con la tropa recomendada',
    ],
    [
      'Ataca por oleadas',
      'Un defensor **no se recupera** entre dos ataques.\n\n- Abre con el ejército que más destruye\n- Termina con el que más tropas conserva',
    ],
    [
      'Tres dragones antes que diez',
      'Sube juntos los dragones de **tu primer ejército** y luego pasa al siguiente. Diez dragones a medias pierden contra tres que están listos.',
    ],
  ],
  it: [
    [
      'Guarda prima di colpire',
      '1. Spia il bersaglio e leggi **la sua truppa**\n2. Prendi quella che la batte: **+7%** a ogni colpo\n3. Niente spia? Tieni la truppa consigliata',
    ],
    [
      'Attacca a ondate',
      "Un difensore **non si riprende** tra due attacchi.\n\n- Apri con l'esercito che distrugge di più\n- Chiudi con quello che conserva più truppe",
    ],
    [
      'Tre draghi prima di dieci',
      'Fai crescere insieme i draghi del **tuo primo esercito**, poi passa al successivo. Dieci draghi a metà perdono contro tre già pronti.',
    ],
  ],
  'pt-BR': [
    [
      'Olhe antes de atacar',
      '1. Espione o alvo e leia **a tropa dele**\n2. Use a que vence essa tropa: **+7%** em cada golpe\n3. Sem espião? Fique com a tropa recomendada',
    ],
    [
      'Ataque em ondas',
      'Um defensor **não se recupera** entre dois ataques.\n\n- Comece com o exército que mais destrói\n- Termine com o que mais conserva tropas',
    ],
    [
      'Três dragões antes de dez',
      'Evolua juntos os dragões do **seu primeiro exército** e só depois passe ao próximo. Dez dragões pela metade perdem para três que estão prontos.',
    ],
  ],
  ru: [
    [
      'Сначала смотри, потом бей',
      '1. Разведай цель и узнай **её войска**\n2. Возьми те, что их побеждают: **+7 %** к каждому удару\n3. Нет разведчика? Оставь рекомендованные войска',
    ],
    [
      'Атакуй волнами',
      'Защитник **не восстанавливается** между двумя атаками.\n\n- Начни с армии, которая больше всего уничтожает\n- Закончи той, которая сохраняет больше войск',
    ],
    [
      'Сначала три дракона, потом десять',
      'Развивай вместе драконов **своей первой армии**, а затем переходи к следующей. Десять недоразвитых драконов проиграют трём готовым.',
    ],
  ],
  tr: [
    [
      'Vurmadan önce bak',
      '1. Hedefi gözetle ve **birliğini** öğren\n2. Onu yenen birliği seç: her vuruşta **+%7**\n3. Casusun yok mu? Önerilen birlikte kal',
    ],
    [
      'Dalgalar hâlinde saldır',
      'Savunan, iki saldırı arasında **toparlanamaz**.\n\n- En çok birlik yok eden orduyla başla\n- En çok birlik koruyanla bitir',
    ],
    [
      'On değil, önce üç ejderha',
      '**İlk ordunun** ejderhalarını birlikte geliştir, sonra diğerine geç. Yarım kalmış on ejderha, hazır olan üçüne yenilir.',
    ],
  ],
  ja: [
    [
      '攻撃の前に偵察',
      '1. 目標を偵察して**敵の兵種**を確かめる\n2. それに勝つ兵種を選ぶ：一撃ごとに**+7%**\n3. 偵察できないときは、おすすめの兵種のままで',
    ],
    [
      '波状攻撃をかける',
      '防衛側は攻撃と攻撃の間に**回復しません**。\n\n- 最も多く倒す軍団で始める\n- 最も兵を残せる軍団で仕上げる',
    ],
    [
      '10体より、まず3体',
      '**第1軍団**のドラゴンをまとめて育ててから、次の軍団に移りましょう。育てかけの10体は、仕上がった3体に負けます。',
    ],
  ],
};

/** The tips under the composer, which can change without a new version of the app. */
export const astuces: Famille = {
  'POST /api/tips': ({ corps }) => {
    const locale = intlLocale(texteRogne(champs(corps).locale));
    const choisies = Object.hasOwn(ASTUCES, locale) ? ASTUCES[locale] : ASTUCES.en;
    return json({ tips: choisies?.map(([title, body], i) => ({ id: `astuce-${i + 1}`, title, body })) });
  },
};
