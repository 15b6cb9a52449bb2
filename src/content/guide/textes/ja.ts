/*
 * Supplies the Japanese text of the strategy guide as one typed constant, with no logic of its
 * own. Categories hold objectives and objectives hold levers, while the player situations are
 * ordered steps that point back into that tree by category and objective slug. The remaining two
 * parts are lookup tables: an objective's terms are glossary keys, and a lever's source is a key
 * into the table of labels and icons. Place names and levers that serve several objectives are
 * defined once at the top and reused by reference, so they must be declared before the guide
 * object that reads them.
 */
import type { GuideData, GuideLever } from '../guide';

/** The places of the game that several levers name. */
const OU = {
  armee: '軍団の編成画面',
  centre: '軍団の編成画面（センター）',
  tactiques: '要塞 › 戦争タクティクス',
  infrastructure: '要塞 › インフラ',
  soins: '要塞 › ドラゴンケア',
  carte: 'ワールドマップ',
  rappel: '覚えておくこと',
  precieuses: 'エアルーム',
  reliques: 'ドラゴンの遺物',
  experience: '戦闘 / 肉',
  alliance: 'アライアンス',
  habitudes: 'ドラゴンのハビット',
  attaque: '攻撃の戦術',
  achats: '宝箱 / マーケット / ショップ',
  ecloserie: '孵化場の宝箱 / マーケット',
  marche: 'マーケット',
};

// the levers that serve several objectives
const ETOILES: GuideLever = {
  name: 'スターを1つ増やす',
  source: 'etoiles',
  effect:
    'スターが増えるたび、ドラゴンの4つのステータスと率いる兵が増える。そのドラゴン自身の遺物で上げられ、レインが変わっても残る。',
  where: OU.reliques,
  kind: 'direct',
};
/**
 * Listed under the objectives for hitting harder, acting first and raising a dragon overall, so a
 * wording change here shows in all three and has to make sense in each. The level 16 threshold is
 * also written out in the lever on choosing the centre first, in the third step of the `ecrase`
 * situation and in the glossary entry `centre`; change all four together. Unlike the star lever,
 * this one must not promise lasting gains, because the season texts say dragon levels go back to
 * the start when a reign ends.
 */
const NIVEAU: GuideLever = {
  name: 'ドラゴンのレベルを上げる',
  source: 'niveau',
  effect:
    'レベルはステータスと兵力を伸ばし、遊んでいれば自然に上がる。まずはセンターのドラゴンをレベル16にしよう。先鋒スキルはそれまで発動しない。',
  where: OU.experience,
  kind: 'direct',
};
/**
 * Shared by the objectives for hitting harder and raising a dragon overall. The +20% is written
 * only here; the glossary entry `affinite` gives the rule without the number: green raises stats,
 * red lowers them by the same amount, neutral leaves them alone. Taken together, a stat of 100
 * counts as 120 in green, 100 in neutral and 80 in red. If the figure changes, this is the one
 * place to edit, but if the symmetry between green and red changes, the glossary must follow. The
 * objective on lasting longer has its own affinity lever, worded for tanks, and does not pick up
 * edits made here.
 */
const AFFINITE: GuideLever = {
  name: '緑の相性で戦う',
  source: 'affinite',
  effect:
    '相性が緑の兵種を率いるドラゴンは、何も消費せずにステータスが+20%になる。3体そろって緑になる兵種を探そう。',
  where: OU.armee,
  kind: 'direct',
};
/**
 * Shared by the objectives for hitting harder, lasting longer and raising a dragon overall, which
 * is why the text covers damage, defence and stats at once. It is a `bonus`, not a `direct` lever.
 * The rule to keep is that a rank is permanent but idle until the house level reaches its cluster,
 * and the `reset` objective lists house level among the things that start over. For example, the
 * production ranks that the `produire` objective places at house level 12 survive into a new
 * reign, yet add nothing until level 12 is reached again. The `investir` objective builds its
 * advice on this.
 */
const PRECIEUSES: GuideLever = {
  name: 'エアルームを育てる',
  source: 'heirloom',
  effect:
    '「ドラゴンの成長」ツリーは、ダメージ、防御、ステータスに小さなボーナスを加える。ランクは永久に残るが、ハウスレベルがそのクラスターに届くまでは働かない。',
  where: OU.precieuses,
  kind: 'bonus',
};

/**
 * Slugs and keys are identifiers and stay in French; only the displayed strings are translated. A
 * step with `cat: 'combats', obj: 'bonne-armee'` needs that exact pair to exist below, so rename
 * both ends together. Some `where` strings quote a Japanese label inside 「」, such as 「先手を取る」, and
 * must be edited by hand when that label changes. Numbers in the prose depend on each other: five
 * armies of three dragons give the 15 in `obtenir`, and one habit per two stars up to 10 gives the
 * five unlocks at 2, 4, 6, 8 and 10.
 */
const guide: GuideData = {
  GUIDE: [
    {
      slug: 'debuter',
      label: '初心者です',
      icon: '🧭',
      blurb: '基本、優先順位、落とし穴。',
      accent: '#7C6A4E',
      objectives: [
        {
          slug: 'le-jeu',
          label: 'ゲームの仕組みを理解する',
          intro:
            '**読む理由:** 3つの基本を押さえれば、君が迷うことはほとんどなくなる。戦闘は**準備**で決まり、アカウントの強さは**永続**する要素で決まる。',
          terms: ['etoiles', 'attrition'],
          levers: [
            {
              name: '勝負は戦闘の前に決まる',
              source: 'base',
              effect:
                '軍団はドラゴン3体と兵種1つでできている。戦闘は最大10ラウンドで自動的に進む。君の仕事は、ドラゴンと配置と兵種を選ぶことだ。',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'スターは残り、レベルは戻る',
              source: 'base',
              effect:
                'レインは約8週間続き、終わるとレベル、リサーチ、要塞は最初に戻る。ドラゴンとそのスター、ハビットは残る。アカウントが本当に育つのはここだ。',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: '防衛側は消耗する',
              source: 'base',
              effect:
                '防衛側の兵は、攻撃と攻撃の間に回復しない。1つの軍団では強すぎる相手も、次の軍団で倒せることがある。プレイヤー相手なら、増援を呼ばれる前に素早くたたみかけよう。',
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'par-ou-commencer',
          label: '何から始めるかを知る',
          intro: '**最初の数日**に優先することは3つだけだ。これが進んでいれば、ほかは後回しでいい。',
          levers: [
            {
              name: 'キャンペーンを進める',
              source: 'base',
              effect:
                'キャンペーンの目標は次にやることを示し、達成すれば報酬ももらえる。ドラゴンのレベル上限を上げるのもキャンペーンなので、放っておくと育成が止まる。',
              where: 'キャンペーン',
              kind: 'direct',
            },
            {
              name: '強い軍団をまず1つ作る',
              source: 'compo',
              effect:
                '同じ兵種が緑のドラゴンを3体選び、肉も兵もリサーチも最優先で回そう。並の軍団3つでは大損害になるタイルも、強い軍団1つなら取れる。小さなタイルは、ほかのドラゴンに今から任せていい。',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: '要塞の建設を止めない',
              source: 'amelioration',
              effect:
                '要塞の段階が上がると建物とリサーチが解放され、キャンペーンではレインの終了までに段階10が求められる。建築士を遊ばせず、ログアウト前にはいちばん長い工事を始めよう。',
              where: '要塞',
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'erreurs',
          label: '初心者の失敗を避ける',
          intro: '初心者が何週間も損をする**3つの落とし穴**がある。知っていれば簡単に避けられる。',
          levers: [
            {
              name: '全ドラゴンを同時に育てるな',
              source: 'base',
              effect:
                'ピットで待機しているだけのドラゴンは、育てても勝ちにつながらない。肉、マーク、コアは、軍団で出番のあるドラゴンのために取っておこう。',
              where: 'ドラゴンピット',
              kind: 'direct',
            },
            {
              name: '戦力の数字だけを信じるな',
              source: 'affinite',
              effect:
                '戦力には、相性も配置もドラゴンどうしの噛み合いも含まれない。数字より先に色を見よう。中立のドラゴンは、緑なら得られたボーナスを逃している。',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: '育てるドラゴンを決めずに使うな',
              source: 'base',
              effect:
                '宝箱は結局くじ引きだ。まず強くしたいドラゴンを決め、その遺物が入っている宝箱やオファーを探そう。',
              where: OU.achats,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'combats',
      label: '戦闘に勝つ',
      icon: '⚔️',
      blurb: 'ダメージ、生存力、編成。',
      accent: '#A8503A',
      objectives: [
        {
          slug: 'frapper-plus-fort',
          label: '火力を上げる',
          intro:
            '**理由:** 10ラウンドで決着がつかないと膠着となり、戦利品は手に入らない。ダメージはドラゴンだけでなく、率いる**兵種**でも変わる：',
          terms: ['affinite', 'force', 'intelligence', 'instinct', 'centre'],
          tags: ['dégâts', 'puissance', 'attaque', 'type de troupe', 'affinité'],
          levers: [
            {
              name: '使う兵種のダメージを上げる',
              source: 'amelioration',
              effect:
                '兵種ごとにダメージのリサーチがあり、その兵種のすべての軍団に効く。4つを少しずつではなく、使う兵種を一気に伸ばそう。',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: '攻撃に使うステータスを上げる',
              source: 'amelioration',
              effect:
                '力は物理ダメージ、本能は戦術ダメージ、知性は炎ダメージを伸ばす。エースのコマンドを読み、そのステータスと種族のダメージを上げよう。',
              where: OU.soins,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
            AFFINITE,
            {
              name: '攻撃系のハビットを上げる',
              source: 'habitudes',
              effect:
                '戦闘レポートで最もダメージを出しているドラゴンから始めよう。支払う前に効果を読むこと。物理で攻撃するドラゴンに、炎のボーナスは意味がない。',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'コマンドを強化するハビットを目指す',
              source: 'habitudes',
              effect:
                'ドラゴンのコマンドを強化するセットのハビットは、多くの場合5つ目だ。たとえばスモークテイルなら10★で解放される。長期の目標になるので、使い続けるドラゴンに絞ろう。',
              where: 'ドラゴンのハビット + コマンド',
              kind: 'direct',
            },
            {
              name: 'トリオ全体に効くハビットを優先する',
              source: 'habitudes',
              effect:
                '味方を強化したり敵を弱らせたりするハビットは、複数のアタッカーの助けになる。センターから順に、3体のハビットを確認しよう。',
              where: '3体のドラゴンのハビット',
              kind: 'direct',
            },
            PRECIEUSES,
            {
              name: '確認できた兵種にだけ対策する',
              source: 'tactique',
              effect:
                '騎兵は盾兵に、盾兵は弓兵に、弓兵は槍兵に、槍兵は騎兵に強い。ただし効果は緑の相性より小さい。対策のために緑を捨てるな。',
              where: '偵察 + 軍団の編成画面',
              kind: 'bonus',
            },
          ],
          refine: {
            question: '使っている兵種は？',
            options: [
              {
                slug: 'piquier',
                label: '槍兵',
                intro: '**槍兵**の軍団の火力を上げる方法はこれだ：',
                levers: [
                  {
                    name: '槍兵のダメージを上げる',
                    source: 'amelioration',
                    effect: 'ほかの兵種より先に「槍兵のダメージ」を上げよう。槍兵は騎兵に強く、弓兵に弱い。',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: '槍兵が緑のドラゴンを並べる',
                    source: 'affinite',
                    effect:
                      'たとえばレジェンダリーなら、シアラックス、カラクセス、クリムゾン、ヴェナトル、ヴァーミソー。エピックなら、リサリオン、ヴァエルドラ、テサリオン。レアなら、ジャガドリクス、ベヴロリン。',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'arc',
                label: '弓兵',
                intro: '**弓兵**の軍団の火力を上げる方法はこれだ：',
                levers: [
                  {
                    name: '弓兵のダメージを上げる',
                    source: 'amelioration',
                    effect: 'ほかの兵種より先に「弓兵のダメージ」を上げよう。弓兵は槍兵に強く、盾兵に弱い。',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: '弓兵が緑のドラゴンを並べる',
                    source: 'affinite',
                    effect:
                      'たとえばレジェンダリーなら、ヴァーガー、シアラックス、シースモーク、クリムゾン、ムーンダンサー。エピックなら、ダエモロス、タシクス、ジヴェルン。レアなら、ソルストライカー、アンタレス、アラックス。',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'cavalerie',
                label: '騎兵',
                intro: '**騎兵**の軍団の火力を上げる方法はこれだ：',
                levers: [
                  {
                    name: '騎兵のダメージを上げる',
                    source: 'amelioration',
                    effect: 'ほかの兵種より先に「騎兵のダメージ」を上げよう。騎兵は盾兵に強く、槍兵に弱い。',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: '騎兵が緑のドラゴンを並べる',
                    source: 'affinite',
                    effect:
                      'たとえばレジェンダリーなら、カラクセス、カルスパイア、マラカイト、シースモーク、メレイズ。エピックなら、バーマックス、フェスカー、シャドウソング。レアなら、シマー、サンダーストライク、アリュリクス。',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bouclier',
                label: '盾兵',
                intro: '**盾兵**の軍団の火力を上げる方法はこれだ：',
                levers: [
                  {
                    name: '盾兵のダメージを上げる',
                    source: 'amelioration',
                    effect: 'ほかの兵種より先に「盾兵のダメージ」を上げよう。盾兵は弓兵に強く、騎兵に弱い。',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: '盾兵が緑のドラゴンを並べる',
                    source: 'affinite',
                    effect:
                      'たとえばレジェンダリーなら、ヴァーガー、カルスパイア、マラカイト、ヴェナトル、ヴァーミソー。エピックなら、バーマックス、リサリオン、ヴェラール。レアなら、シャドウレンド、ヴェスパー、ニレナ。',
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
          label: 'もっと長く耐える',
          intro:
            '**理由:** ドラゴンは残っている兵で攻撃し、兵が尽きると撤退する。打たれ強くなれば、最後まで高い火力も保てる：',
          terms: ['instinct', 'intelligence', 'initiative', 'centre', 'aura'],
          tags: ['défense', 'survie', 'encaisser', 'réduction de dégâts', 'soin'],
          levers: [
            {
              name: '使う兵種の防御を上げる',
              source: 'amelioration',
              effect:
                '兵種ごとに防御のリサーチがあり、受けるダメージを減らす。その段階が解放されたら、主力軍団の兵種からすぐに上げよう。',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: '守りに使うステータスを上げる',
              source: 'amelioration',
              effect:
                '本能は物理を、知性は戦術を、先制は炎を防ぐ。レポートでいちばん痛い攻撃を見つけ、それに対応するステータスを上げよう。',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'タンクか回復役を連れていく',
              source: 'compo',
              effect:
                'ヴァーガーとヴァエルドラは挑発で通常攻撃を引きつけ、アタッカーを守る。マラカイトとベヴロリンは、戦闘中に味方の兵を回復する。',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'オーラでセンターを選ぶ',
              source: 'compo',
              effect:
                'センターのオーラは軍団全体に及ぶ。守りのオーラを持ち、長く耐えられるドラゴンを置こう。敵のサイドは、正面のレーンが空くとセンターを狙ってくる。',
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: '防御系のハビットを上げる',
              source: 'habitudes',
              effect:
                '被ダメージを減らすものや、兵を回復するものを探そう。レポートで最初に撤退しているドラゴンから上げるといい。',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'いちばん弱いドラゴンにスターをつける',
              source: 'etoiles',
              effect:
                'スターは、耐えるためのステータスと粘るための兵を同時に増やす。序盤のスターは終盤よりずっと安いので、育成の遅れたドラゴンほど伸ばしやすい。',
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'タンクも緑にする',
              source: 'affinite',
              effect:
                '緑の相性は守りのステータスも上げる。タンクが中立だと、いちばん攻撃を受けるドラゴンにこのボーナスが乗らない。',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: '兵を満タンにして出発する',
              source: 'compo',
              effect: '兵は軍団の体力そのものだ。出発前に全ドラゴンの兵を補充し、そのうえで兵力を増やそう。',
              where: '「軍団を大きくする」を参照',
              kind: 'bonus',
            },
            {
              name: 'PvEでの兵の損失を減らす',
              source: 'amelioration',
              effect:
                '「堅固な防御」は、ゲーム内の敵（PvE）から受けるダメージを減らす。毎日の兵の節約になるが、プレイヤー相手には効かない。',
              where: OU.tactiques,
              kind: 'bonus',
            },
            {
              name: '敵が動く前に削る',
              source: 'tactique',
              effect: 'すでに兵を失った敵は火力が落ちる。先に行動すれば、こちらの損失も減る。',
              where: '「先手を取る」を参照',
              kind: 'bonus',
            },
            PRECIEUSES,
          ],
        },
        {
          slug: 'frapper-en-premier',
          label: '先手を取る',
          intro:
            '**理由:** ドラゴンは先制（イニシアチブ）の高い順に行動し、その順番はラウンドごとに決め直される。先に動けば、攻撃を受ける前に敵を削れる。',
          terms: ['initiative'],
          tags: ['initiative', 'vitesse', 'premier'],
          levers: [
            {
              name: '全ドラゴンの先制を上げる',
              source: 'amelioration',
              effect:
                '「最初の炎」は、すべてのドラゴンの先制を上げる。このステータスは炎も防ぐので、一石二鳥だ。',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: '行動順を操作する',
              source: 'compo',
              effect:
                '味方に先制攻撃を与えるコマンドもあれば、敵を減速させるコマンドもある。たとえばシアラックスはカラクセスを先に動かし、同時にその炎も強化できる。',
              where: '軍団の編成画面 + ドラゴンのコマンド',
              kind: 'direct',
            },
            {
              name: '先制に関わるハビットを見つける',
              source: 'habitudes',
              effect:
                'トリオのハビットを読もう。味方の先制を上げるものや敵の先制を下げるものは、行動順をひっくり返せる。誰が先に動いたかは、レポートで確かめよう。',
              where: OU.habitudes,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
          ],
        },
        {
          slug: 'bonne-armee',
          label: '強い軍団を編成する',
          intro:
            '**理由:** 噛み合った3体は、戦力の上位3体より強いことが多い。しかも編成を変えるのに、貴重な資源はいらない。',
          terms: ['centre', 'affinite'],
          tags: ['armée', 'composition', 'centre', 'type de troupe'],
          levers: [
            {
              name: 'いちばんのアタッカーから考える',
              source: 'compo',
              effect:
                'その1体を軸に軍団を組み、残りの2体は同じ兵種で緑になるドラゴンから選ぼう。軍団は全員で同じ兵種を率いる。',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'センターを最初に決める',
              source: 'compo',
              effect:
                'センターのオーラは軍団全体に及び、レベル16から先鋒スキルを使えるのもセンターだけだ。ほかの2体に何を与えられるかで選ぼう。',
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'ハビットとコマンドを連携させる',
              source: 'habitudes',
              effect:
                '1体が仕込み、別の1体が活かす。敵の本能を下げれば物理ダメージが、先制を下げれば炎が通りやすくなる。狙いの同じドラゴンを集めよう。',
              where: 'ドラゴンのハビット + コマンド',
              kind: 'direct',
            },
            {
              name: 'センターが支援するサイドを活かす',
              source: 'compo',
              effect:
                '先鋒スキルは片方のサイドも支援する。センターがウォリアーかセンチネルなら左、チャンピオンかハンターなら右だ。いちばん恩恵の大きいドラゴンをそこに置こう。',
              where: OU.centre,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'cible-difficile',
          label: '格上の相手を倒す',
          intro:
            '**理由:** 最初の戦闘に勝つ必要はない。大事なのは、一連の攻撃で防衛側の兵を合計どれだけ削れるかだ。',
          terms: ['attrition'],
          tags: ['défaite', 'vagues', 'usure', 'tuile'],
          levers: [
            {
              name: '波状攻撃をかける',
              source: 'tactique',
              effect:
                '強い軍団から順に、続けて送り込もう。どの軍団も、前の軍団が削ったところから戦える。最初のレポートを読み、ほとんど削れていなければ引こう。シーズン4の野生のドラゴンは時間で兵が戻るので、間を空けるな。',
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: 'アライアンスに協力を頼む',
              source: 'tactique',
              effect:
                '味方の攻撃は君の攻撃に上乗せされる。到着時刻を合わせ、誰がとどめを刺すかを出発前に決めておこう。',
              where: OU.alliance,
              kind: 'bonus',
            },
            {
              name: '強くなって出直す',
              source: 'etoiles',
              effect:
                '毎回、削る量よりずっと多くの兵を失うなら、今の君には荷が重い。兵舎を空にするより、レベルやスターを少し上げるほうが安くつく。',
              where: '「ドラゴンを強くする」を参照',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'dragon-fort',
      label: 'ドラゴンを強くする',
      icon: '',
      blurb: 'レベル、スター、ハビット。',
      accent: '#B0832F',
      objectives: [
        {
          slug: 'globalement',
          label: 'ドラゴンを総合的に育てる',
          intro:
            '**理由:** ドラゴンの育て方はいくつもあり、使う資源がそれぞれ違う。1つが行き詰まったら、別の方法を進めよう：',
          terms: ['etoiles', 'habitudes', 'affinite'],
          tags: ['évolution', 'puissance', 'dragon'],
          levers: [
            ETOILES,
            NIVEAU,
            {
              name: 'ハビットを強化する',
              source: 'habitudes',
              effect:
                'ハビットはスター2つごとに1つ解放され、レベル5まで上がる。このレベルは永続なので、次のレインでも使うドラゴンにつぎ込もう。',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: '種族とステータスを強化する',
              source: 'amelioration',
              effect:
                'ステータスのリサーチは全ドラゴンに、ダメージと防御のリサーチは1つの種族にだけ効く。ダメージは、軍団でいちばんダメージを与えている種族から始めよう。',
              where: OU.soins,
              kind: 'direct',
            },
            AFFINITE,
            PRECIEUSES,
          ],
        },
        {
          slug: 'niveau',
          label: 'もっと速くレベルを上げる',
          intro:
            '**理由:** レインが変わるたび、ドラゴンはレベル1に戻る。速く上げ直せば、マップがまだ空いているうちにステータスと兵で優位に立てる。',
          terms: [],
          tags: ['niveau', 'xp', 'viande'],
          levers: [
            {
              name: '勝てる戦闘を繰り返す',
              source: 'carte',
              effect:
                'タイル、ビースト、野生のドラゴンからはXPが手に入る。少ない損失で勝てる相手を狙おう。兵を作り直さずに、すぐ次へ向かえる。',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: '肉は主力軍団に与える',
              source: 'base',
              effect:
                '肉は戦闘なしでドラゴンのレベルをすぐに上げるが、レインの終了時に消える。レベルが上がらなくなったらキャンペーンによる上限なので、先にそちらを進めよう。',
              where: '肉 + キャンペーン',
              kind: 'direct',
            },
            {
              name: '1戦あたりのXPを増やす',
              source: 'amelioration',
              effect:
                '「戦闘訓練」は、ドラゴンが戦闘で得るXPを増やす。レインの早い時期に上げるほど、効果の乗る戦闘が多くなる。',
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'etoiles',
          label: 'スターを増やす',
          intro:
            '**理由:** スターはステータスと兵を増やし、偶数のランクではハビットも解放する。レインが変わっても失われない。',
          terms: ['etoiles'],
          tags: ['étoiles', 'reliques', 'star rank'],
          levers: [
            {
              name: 'そのドラゴンの遺物を集める',
              source: 'etoiles',
              effect:
                '遺物はドラゴンごとに別で、宝箱、イベント、キャンペーン、マーケットで手に入る。コストはランクごとに上がる。選べるときは、偶数のランクにいちばん近いドラゴンを狙おう。',
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'ダストを使う',
              source: 'etoiles',
              effect:
                'すでに10★のドラゴンの遺物はダストになる。ダストはマーケットで使えるので、使っているドラゴン向けの品がないか見てみよう。',
              where: OU.marche,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'habitudes',
          label: 'ハビットを上げる',
          intro:
            '**理由:** スターが同じなら、同じドラゴンどうしの差はハビットで決まる。レインが変わっても残るので、1つ1つの選択が長く効いてくる。',
          terms: ['habitudes'],
          tags: ['habitudes', 'noyaux', 'marques'],
          levers: [
            {
              name: 'マークとコアを使う場所を選ぶ',
              source: 'habitudes',
              effect:
                'ハビットのレベル上げには、そのドラゴンの種族のマークと、同じレア度のコアが必要だ。主力軍団を優先し、どの戦闘でも働く効果から上げよう。',
              where: 'ドラゴンのハビット（マーク + コア）',
              kind: 'direct',
            },
            {
              name: '次のハビットを解放する',
              source: 'etoiles',
              effect:
                '5つのハビットは2★、4★、6★、8★、10★で解放される。コアを使い切る前に、次のハビットを読もう。取っておく価値があるかもしれない。',
              where: 'ドラゴンのスター',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'stats',
          label: '4つのステータスを理解する',
          intro:
            '**理由:** ダメージは種類ごとに、攻撃側のステータスと対象のステータスの勝負になる。この3つの対応を知っていれば、ドラゴンが使わないステータスを上げずに済む。',
          terms: ['force', 'instinct', 'intelligence', 'initiative'],
          tags: ['force', 'instinct', 'intelligence', 'initiative', 'stats'],
          levers: [
            {
              name: '力',
              source: 'base',
              effect:
                '物理ダメージを伸ばす（対象の本能で軽減される）。守りには働かない。ウォリアーのステータスだ。',
              where: 'リサーチ「ヴァリリアの力」 + スター／レベル',
              kind: 'direct',
            },
            {
              name: '本能',
              source: 'base',
              effect:
                '戦術ダメージを伸ばす（対象の知性で軽減される）。物理も防ぐ。センチネルのステータスだ。',
              where: 'リサーチ「征服者の本能」 + スター／レベル',
              kind: 'direct',
            },
            {
              name: '知性',
              source: 'base',
              effect: '炎ダメージを伸ばす（対象の先制で軽減される）。戦術も防ぐ。ハンターのステータスだ。',
              where: 'リサーチ「ヴァリリアの叡智」 + スター／レベル',
              kind: 'direct',
            },
            {
              name: '先制',
              source: 'base',
              effect:
                '誰が先に動くかを決め、炎を防ぐ。どのダメージも伸ばさないが、すべてのドラゴンの役に立つ。',
              where: 'リサーチ「最初の炎」 + スター／レベル',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'armees',
      label: '軍団を大きくする',
      icon: '📊',
      blurb: 'もっと多くの兵と軍団を。',
      accent: '#6E763F',
      objectives: [
        {
          slug: 'plus-de-troupes',
          label: '率いる兵を増やす',
          intro: '**理由:** 兵の数は、ドラゴンの火力であり体力でもある。兵力を増やす方法は3つある：',
          terms: ['etoiles'],
          tags: ['troupes', 'capacité', "taille d'armée"],
          levers: [
            {
              name: '全ドラゴンの兵をまとめて増やす',
              source: 'amelioration',
              effect:
                '「ドラゴンの軍勢」は各ドラゴンの兵を増やすので、軍団では3体分の効果になる。ツリーに4回登場するので、解放されたらすぐに取ろう。',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: '軍団の3体すべてを育てる',
              source: 'niveau',
              effect:
                '兵力は各ドラゴンのレベルとともに増える。育成の遅れたドラゴンは兵が少なく、そのレーンが最初に崩れやすい。',
              where: OU.experience,
              kind: 'direct',
            },
            {
              name: 'ずっと残る兵力を増やす',
              source: 'etoiles',
              effect:
                'スターが増えるたび、ドラゴンの兵力も増える。レベルやリサーチと違い、この伸びは次のレインの初日にも残っている。',
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: '補充できるだけの兵を持つ',
              source: 'amelioration',
              effect:
                '「兵舎」は予備の兵の上限を増やす。兵力が大きくても、補充できなければ意味がない。負けたあとに主力軍団を立て直せるだけの兵を残しておこう。',
              where: OU.infrastructure,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'plus-d-armees',
          label: '軍団の数を増やす',
          intro:
            '**理由:** 軍団が1つ増えれば、別の目標を同時に狙うことも、同じ目標にもう1波送ることもできる。控えのドラゴンも、ようやく戦闘でXPを稼げる。',
          tags: ['slots', 'armées', 'extension'],
          levers: [
            {
              name: '軍団枠を解放する',
              source: 'amelioration',
              effect:
                'リサーチ「軍隊の拡張」はレベルごとに枠を1つ解放し、最大5軍団になる。ドラゴン3体と兵がそろったら、すぐに次の枠を取ろう。',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: '軍団ごとに役割を決める',
              source: 'tactique',
              effect:
                'ドラゴンは1つの軍団にしか入れない。戦力を均等にしようとして最強の軍団を崩すな。厳しい戦闘はその軍団に任せ、残りには小さなタイルや消耗した相手を担当させよう。',
              where: '軍団の編成画面 + ワールドマップ',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'plus-dragons',
      label: 'ドラゴンを増やす',
      icon: '✨',
      blurb: '宝箱、遺物、プレゼント。',
      accent: '#7E6488',
      objectives: [
        {
          slug: 'obtenir',
          label: '新しいドラゴンを手に入れる',
          intro:
            '**理由:** 5軍団には15体のドラゴンが必要で、一度手に入れたドラゴンはずっと君のものだ。入手方法はこれだ：',
          tags: ['obtenir', 'dragons', 'coffres', 'reliques'],
          levers: [
            {
              name: '無料の宝箱を毎日開ける',
              source: 'etoiles',
              effect:
                '孵化場の宝箱は1日1回無料で開けられる。ドラゴングラスの鍵は、欲しいドラゴンがピックアップされたイベント宝箱まで取っておこう。出る確率がずっと高い。',
              where: '孵化場',
              kind: 'direct',
            },
            {
              name: '孵化に必要な遺物を集める',
              source: 'etoiles',
              effect:
                'ドラゴンの孵化には、その遺物が15個必要だ。あと少しのドラゴンを確認しよう。あと数個の遺物で、足りなかった3体目の緑が手に入るかもしれない。',
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'もらえるものは受け取る',
              source: 'base',
              effect:
                'キャンペーンやイベントでも遺物がもらえる。取りかかる前に報酬を確認し、受け取りも忘れないようにしよう。',
              where: 'キャンペーン / イベント',
              kind: 'direct',
            },
            {
              name: '中身を確かめてから買う',
              source: 'boutique',
              effect:
                'レジェンダリードラゴンや、特定のドラゴンのスターを売るオファーもあるが、買う必要はない。支払う前に、中身が確定か、そのドラゴンに軍団での出番があるかを確かめよう。',
              where: OU.achats,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'gratuits',
          label: '配布ドラゴンを受け取る',
          intro:
            '**理由:** 宝箱以外で配布されたドラゴンが2体いる。どちらも槍兵が緑なので、軍団づくりの出発点になる。',
          tags: ['gratuit', 'vaeldra', 'dawnseeker', 'vuzo'],
          levers: [
            {
              name: 'アカウント連携でヴァエルドラ',
              source: 'base',
              effect:
                'このエピックのウォリアーは、Razu ve Dizanを配信しているVuzo Maxのアカウントを連携した報酬だ。特典がまだ続いているかは、ゲーム内で確かめよう。連携するアカウントがなくても、遺物は孵化場の宝箱から出る。',
              where: 'アカウント ↔ Vuzo Max',
              kind: 'direct',
            },
            {
              name: 'リリース記念のドーンシーカー',
              source: 'base',
              effect:
                'このレアのセンチネルは、事前登録したプレイヤーに配布された。あとから始めた場合でも、遺物は孵化場の宝箱から出る。',
              where: '事前登録 / 孵化場',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'ressources',
      label: '資源を増やす',
      icon: '💰',
      blurb: '生産、貯蔵、ゴールド。',
      accent: '#4E7A52',
      objectives: [
        {
          slug: 'produire',
          label: '資源の生産を増やす',
          intro:
            '**理由:** 建設もリサーチも兵も、同じ蓄えから支払う。いつも最初に尽きる資源を見つけ、そこから手を打とう：',
          tags: ['production', 'ressources', 'nourriture', 'bois', 'pierre', 'fer', 'farm'],
          levers: [
            {
              name: '生産は早めに上げる',
              source: 'amelioration',
              effect:
                '穀物倉、製材所、採石場、鋳造所は毎時の生産を増やす。レインの序盤に上げれば何週間も稼いでくれるが、終盤では元を取る時間がない。',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'より良いタイルを取る',
              source: 'carte',
              effect:
                '資源タイルにはそれぞれレベルがあり、防衛部隊がいる。軍団の成長に合わせて、大きな損失なしで勝てる最高のレベルを狙おう。',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: '貯蔵の上限を増やす',
              source: 'amelioration',
              effect:
                '蓄えが上限に達していたら、生産を増やしても意味がない。ログインのたびに満杯なら、上げるべきは貯蔵だ。',
              where: '「多く貯めて、損を減らす」を参照',
              kind: 'bonus',
            },
            {
              name: '永続の生産を上乗せする',
              source: 'heirloom',
              effect:
                '「王国の拡大」ツリーは、ハウスレベル12から木材、石材、鉄の生産を増やす。ランクごとの伸びは小さいが、どのレインでも効果が戻ってくる。',
              where: OU.precieuses,
              kind: 'bonus',
            },
          ],
          refine: {
            question: '足りない資源は？',
            options: [
              {
                slug: 'nourriture',
                label: '食料',
                levers: [
                  {
                    name: '穀物倉を上げる',
                    source: 'amelioration',
                    effect:
                      '「穀物倉」はレベルごとに毎時の食料を増やす。エアルームでは食料が増えないぶん、このリサーチが重要になる。',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: '食料のタイルを取る',
                    source: 'carte',
                    effect: '要塞の近くで探そう。移動が短ければ、1日に取れる数が増える。',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bois',
                label: '木材',
                levers: [
                  {
                    name: '製材所を上げる',
                    source: 'amelioration',
                    effect:
                      '「製材所」はレベルごとに毎時の木材を増やす。木材は要塞の段階を上げるのに必要だ。次の段階のコストを見て、必要な量を確かめよう。',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: '木材のタイルを取る',
                    source: 'carte',
                    effect:
                      '工事が止まってからではなく、足りなくなる前に取ろう。2番手の軍団だけで勝てるタイルから始めるといい。',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'pierre',
                label: '石材',
                levers: [
                  {
                    name: '採石場を上げる',
                    source: 'amelioration',
                    effect:
                      '「採石場」はレベルごとに毎時の石材を増やす。要塞の次の段階が石材待ちなら、ほかの3つより優先しよう。',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: '石材のタイルを取る',
                    source: 'carte',
                    effect:
                      '保有している石材タイルを数えてみよう。いつも足りなくなるのは、たいていタイルを行き当たりばったりで取っているせいだ。',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'fer',
                label: '鉄',
                levers: [
                  {
                    name: '鋳造所を上げる',
                    source: 'amelioration',
                    effect:
                      '「鋳造所」はレベルごとに毎時の鉄を増やす。要塞の段階には鉄が必要なので、鉄不足で止まる前にこのリサーチを上げよう。',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: '鉄のタイルを取る',
                    source: 'carte',
                    effect:
                      '周りでいちばんレベルの高いタイルを見つけ、防衛部隊を偵察しよう。1つの軍団では強すぎるタイルも、2回の攻撃なら落とせることがある。',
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
          label: '多く貯めて、損を減らす',
          intro:
            '**理由:** 蓄えには上限があり、略奪されることもある。あふれたり奪われたりすれば、せっかくの生産が無駄になる。',
          tags: ['stockage', 'entrepôt', 'pillage'],
          levers: [
            {
              name: '倉庫を広げる',
              source: 'amelioration',
              effect:
                '「倉庫」は貯蔵の上限を上げ、資源を略奪から守る。守られる量はゲーム内で確かめよう。ひと晩の生産が収まるまで上げるといい。',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'ログアウトの前に使う',
              source: 'tactique',
              effect:
                '使った資源は略奪されない。離れる前に建設、リサーチ、兵の訓練を始め、戦争が近いなら平和シールドも考えよう。',
              where: '要塞 + 兵舎',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'or',
          label: 'ゴールドを増やす',
          intro:
            '**理由:** ゴールドで宝箱を開ければ、ずっと残る遺物とスターになる。増やす第一歩は、無駄づかいを減らすことだ。',
          tags: ['or', 'gold', 'mercenaire'],
          levers: [
            {
              name: 'すべて受け取り、貯める',
              source: 'base',
              effect:
                'クエスト、キャンペーン、イベントの報酬でゴールドを探そう。マーケットで基本資源と交換するのは避けよう。資源は自分で生産できるし、次のレインで消えてしまう。',
              where: 'クエスト / イベント / マーケット',
              kind: 'direct',
            },
            {
              name: '傭兵になるかを見極める',
              source: 'base',
              effect:
                '一度だけゴールドがもらえるが、ファクションはランダムで決まる。まずアライアンスに相談しよう。そのレインを別の陣営で過ごすことになりかねない。',
              where: 'ファクションの選択',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'vitesse',
      label: 'より速く、より安く',
      icon: '⏱️',
      blurb: '行軍、訓練、コスト。',
      accent: '#3F767C',
      objectives: [
        {
          slug: 'marche',
          label: '行軍を速くする',
          intro:
            '**理由:** 移動している間、軍団は何も稼げない。移動が短くなれば1日の戦闘が増え、増援も間に合う。',
          tags: ['marche', 'vitesse'],
          levers: [
            {
              name: '全軍団の速度を上げる',
              source: 'amelioration',
              effect:
                '「迅速な行軍」は、すべての軍団の行軍速度を上げる。それでも目標が遠いなら、要塞のほうを近づけよう。移転は2日ごとにできる。',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: '守備隊への増援を速める',
              source: 'amelioration',
              effect:
                '「迅速な配置換え」は、増援が守備隊に着くのを速める。アライアンスでよく防衛するなら上げよう。ファームには役立たない。',
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'entrainer',
          label: '兵を速く安く訓練する',
          intro:
            '**理由:** 戦うたびに兵を失い、時間と資源がかかる。長い戦争では、軍団を速く立て直せる側が土地を守り抜く。',
          tags: ['entraînement', 'troupes', 'coût', 'efficacité'],
          levers: [
            {
              name: '訓練を短くする',
              source: 'amelioration',
              effect:
                '「迅速な徴兵」は訓練時間を減らす。資源は満杯なのにドラゴンが兵を待っているなら、これが最優先だ。',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: '兵のコストを下げる',
              source: 'amelioration',
              effect: '「旗主との交渉」は訓練コストを減らす。資源不足で訓練が止まるなら、これが最優先だ。',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: '効率の効果は少しずつ薄れる',
              source: 'base',
              effect:
                '効率はコストと時間を減らすが、1ポイントの効果は上げるほど小さくなる。レベル上げの前後で表示を比べ、切り上げどきを見極めよう。',
              where: 'リサーチ + エアルーム',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'territoire',
      label: '領地を取る',
      icon: '🗺️',
      blurb: 'タイル、権力の座、ファーム。',
      accent: '#8A5C3A',
      objectives: [
        {
          slug: 'prendre-point',
          label: 'タイルや拠点を取る',
          intro:
            '**理由:** 占領は2段階で進む。防衛部隊を倒し、それから耐久度を削る。大きな目標では、段階ごとに別の軍団を使おう。',
          terms: ['attrition'],
          tags: ['tuile', 'point', 'vagues', 'usure'],
          levers: [
            {
              name: 'まず防衛部隊、攻城兵器はそのあと',
              source: 'tactique',
              effect:
                'まず戦闘用の軍団を、必要なら波状で送ろう。攻城兵器はそのあとだ。3倍の速さで耐久度を削るが、ほかのどの兵種にも弱い。',
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: '相手に合った軍団を送る',
              source: 'compo',
              effect:
                'レベル10未満のタイルは、守っている兵種がわかる。強い軍団が複数あるなら、その兵種に有利なものを選ぼう。',
              where: '「強い軍団を編成する」を参照',
              kind: 'direct',
            },
            {
              name: '役割を分担する',
              source: 'tactique',
              effect:
                '建造物に対しては、ドラゴンのレベルではなく兵の数がものを言う。アライアンスの強者が防衛部隊を倒せば、ほかの全員が攻城兵器で貢献できる。',
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'sieges',
          label: '権力の座を取る',
          intro:
            '**理由:** レベル1からレベル5まである権力の座が、ファクションの順位を決める。マップ最大の獲物はキングズ・ランディングだ。',
          tags: ['siège', 'port-réal', 'faction'],
          levers: [
            {
              name: '火力を前もって整える',
              source: 'amelioration',
              effect:
                'まず守っている軍団を倒す必要があるので、兵種のダメージが最優先だ。そのあとは「攻城の精度」が建造物の攻略を速める。',
              where: '「火力を上げる」を参照',
              kind: 'direct',
            },
            {
              name: '一緒に攻め、そのまま守る',
              source: 'tactique',
              effect:
                '時刻を決め、要塞を近づけ、攻撃をまとめて到着させよう。守備隊は突撃の前に決めておくこと。奪った権力の座は、守り続けなければならない。',
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'farmer',
          label: 'どこでファームするかを知る',
          intro:
            '**理由:** 手に入るものは相手によって違う。足りないものを決め、それが手に入るいちばん近い相手を選ぼう。',
          tags: ['farm', 'xp', 'bêtes', 'chevaliers'],
          levers: [
            {
              name: 'XPならビーストとタイル',
              source: 'carte',
              effect:
                'ビーストと野生のドラゴンでドラゴンが育ち、タイルなら資源も手に入る。戦闘が膠着するなら、レベルを1つ下げよう。膠着では戦利品が出ない。',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'ルーンの破片なら放浪の騎士',
              source: 'carte',
              effect:
                'この欠片を落とすのは放浪の騎士だけで、エアルームのランク上げに使う。だから、その成果は次のレインにも引き継がれる。',
              where: OU.carte,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'duree',
      label: '長く戦い続ける（シーズン）',
      icon: '🗓️',
      blurb: '残るもの、投資先、仲間選び。',
      accent: '#5C6396',
      objectives: [
        {
          slug: 'reset',
          label: 'レインの切り替えに備える',
          intro:
            '**理由:** 約8週間ごとに、アカウントの一部が最初に戻る。何が戻るかを知っていれば、消えるものに大金を払わずに済む。',
          terms: ['etoiles'],
          tags: ['saison', 'reign', 'reset', 'permanent'],
          levers: [
            {
              name: '残るもの',
              source: 'base',
              effect:
                'ドラゴンと卵、そのスターとハビット、エアルームのランク、そしてアライアンス。ゴールドと未使用のアイテムについては、レインの切り替わりを経験した味方に聞いてみよう。',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: '最初に戻るもの',
              source: 'base',
              effect:
                'ドラゴンのレベル、リサーチ、要塞の段階、ハウスレベル、ファクション。肉と資源は消えるので、役に立つうちに使おう。',
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'investir',
          label: 'この先のレインに投資する',
          intro:
            '**理由:** レベルとリサーチは、レインごとに全員がやり直す。長い目で見た差は、永続する要素に何をつぎ込んだかで決まる。',
          tags: ['investir', 'heirlooms', 'house level', 'priorité'],
          levers: [
            {
              name: '貴重なものは永続するものへ',
              source: 'base',
              effect:
                'ゴールド、鍵、コアは、少数のドラゴンのスターとハビットにつぎ込もう。最初に戻るものは、特にレインの終盤では、自分で生産したぶんでまかなおう。',
              where: 'スター + ハビット',
              kind: 'direct',
            },
            {
              name: '最初のクラスターから始める',
              source: 'heirloom',
              effect:
                'ランクは残るが、ハウスレベルは最初に戻るので、上げ直すまでボーナスは働かない。低いクラスターのランクほど、毎回のレインで長く働く。',
              where: OU.precieuses,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'factions',
          label: 'ファクションとアライアンスを選ぶ',
          intro:
            '**理由:** ファクションはレインごとに変わるが、アライアンスは続く。どこまで攻め取れるかは、君の仲間しだいだ。',
          tags: ['faction', 'alliance', 'mercenaire'],
          levers: [
            {
              name: 'アライアンスと一緒に選ぶ',
              source: 'base',
              effect:
                'ファクションはレインの開始時に選び、ゲームが陣営のバランスを取る。第2希望まで事前に決めておき、一緒にいたいなら傭兵は避けよう。',
              where: OU.alliance,
              kind: 'direct',
            },
            {
              name: 'ボーナスは首都で決まる',
              source: 'base',
              effect:
                'ファクション自体にボーナスはない。保持している首都ごとに1つ得られ、首都を失えば消える。明日なくなるかもしれないボーナスを前提に軍団を組むな。',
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
      label: '戦闘でボロ負けする',
      icon: '😤',
      hook: '連敗の原因は単純なことが多い。タダでできることから、この順に確かめよう：',
      steps: [
        {
          text: '編成を見直そう。同じ兵種が緑の3体を、兵を満タンにして並べ、センターはオーラで選ぶ。',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: '攻撃する相手を見直そう。強すぎる相手は、波状攻撃で倒すか、後回しにする。',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
        {
          text: 'センターから順にレベルを上げよう。先鋒スキルはレベル16まで発動しない。',
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
        {
          text: 'この3体の解放済みのハビットを上げよう。今はほかのドラゴンには使わない。',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: 'リサーチは、使っている兵種のダメージに集中しよう。',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
      ],
      note: '一度に変えるのは1つだけにして、戦闘レポートを読み返そう。何が効いたのかがわかる。',
    },
    {
      slug: 'bloque',
      label: '行き詰まってしまった…',
      icon: '🧱',
      hook: '何もかも進まないときも、原因はたいてい1つだ。それを探そう：',
      steps: [
        {
          text: '軍団がいつも移動中？軍団をもう1つ解放して、2つのことを同時に進めよう。',
          to: { cat: 'armees', obj: 'plus-d-armees' },
        },
        {
          text: '工事が止まっている？足りない資源を見つけて、生産を強化しよう。',
          to: { cat: 'ressources', obj: 'produire' },
        },
        {
          text: '次のレベルのタイルに勝てない？持てるものをすべて、最強の3体に集め直そう。',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
        {
          text: 'ドラゴンのレベルが上がらない？おそらく上限だ。キャンペーンを進めよう。',
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
      ],
      note: 'キャンペーンの目標には、アライアンスやファクションしだいのものもある。それで止まっているなら、君の軍団がどこで役立つか聞いてみよう。',
    },
    {
      slug: 'rattraper',
      label: '上位勢に追いつきたい',
      icon: '📈',
      hook: 'すべての面で一度に追いつくことはできない。それでも、厳選した軍団1つなら渡り合える：',
      steps: [
        {
          text: 'マークとコアは、15体ではなく3体に使おう。',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: '兵種を1つに絞ろう。伸ばすダメージのリサーチが、4つから1つになる。',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: '貴重なものは、永続するもののために取っておこう。そうすればレインごとに差が縮まる。',
          to: { cat: 'duree', obj: 'investir' },
        },
        {
          text: 'それまでは1対1を避け、アライアンスと波状攻撃で大軍を削ろう。',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
      ],
      note: '次のレインでレベルとリサーチの差は消えるが、スターの差は残る。最初の数日が最大のチャンスだ。',
    },
    {
      slug: 'quel-dragon',
      label: 'どのドラゴンを育てるべき？',
      icon: '',
      hook: '育てるべきは、軍団で出番のあるドラゴンだ。だから軍団から考えよう：',
      steps: [
        {
          text: '強い緑のドラゴンが3体そろう兵種を見つけ、その中からセンターを選ぼう。',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: '1体足りない？下のページで兵種を選ぶと、レア度ごとに緑のドラゴンがわかる。',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'トリオの中で最もダメージを出すドラゴンと、攻撃に使うステータスを確かめよう。そのドラゴンとセンターが最優先だ。',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: '資源はまずこのトリオに回そう。残りのドラゴンで、2つ目の軍団は今からでも出せる。',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
      ],
      note: 'レア度がすべてではない。スターの多いエピックは、孵化したてのレジェンダリーを上回ることがある。ゲーム内の詳細画面で、ステータスと兵数を比べよう。',
    },
    {
      slug: 'obtenir',
      label: '遺物、ゴールド、資源はどこで手に入る？',
      icon: '🎁',
      hook: 'それぞれに入手先があり、どれも無課金で手に入る。足りないものから見ていこう：',
      steps: [
        {
          text: '遺物：宝箱、イベント、キャンペーン、マーケット。',
          to: { cat: 'dragon-fort', obj: 'etoiles' },
        },
        {
          text: 'ドラゴン：遺物を集めると孵化する。孵化場の宝箱は1日1回無料で開けられる。',
          to: { cat: 'plus-dragons', obj: 'obtenir' },
        },
        {
          text: 'ゴールド：報酬はすべて受け取り、自分で生産できるものには使わないようにしよう。',
          to: { cat: 'ressources', obj: 'or' },
        },
        {
          text: '食料、木材、石材、鉄：生産のリサーチとタイル。',
          to: { cat: 'ressources', obj: 'produire' },
        },
      ],
    },
    {
      slug: 'comprendre',
      label: 'ゲームがよくわからない',
      icon: '❓',
      hook: '数字は多いが、土台になるルールは少ない。この順に読もう：',
      steps: [
        {
          text: 'まずは、ゲームの土台になる3つの基本を押さえよう。',
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'どのステータスが攻撃に、どれが防御に効くのかを覚えよう。',
          to: { cat: 'dragon-fort', obj: 'stats' },
        },
        {
          text: 'ドラゴン3体と兵種1つで、軍団がどう成り立つかを見よう。',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: '貴重なものを使う前に、レインの終わりに何が残るかを覚えておこう。',
          to: { cat: 'duree', obj: 'reset' },
        },
        {
          text: 'まだわからない用語やルールがある？「攻略知識」で検索しよう。',
          to: { href: '/savoir', label: 'すべての質問' },
        },
      ],
    },
    {
      slug: 'debute',
      label: '初心者です',
      icon: '🆕',
      hook: 'ウェスタロスへようこそ。短い記事を3つ読めば、いいスタートが切れる：',
      steps: [
        {
          text: '戦闘の勝ち方と、レインをまたいで残るものを理解しよう。',
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'キャンペーン、軍団1つ、要塞の3つに取り組もう。',
          to: { cat: 'debuter', obj: 'par-ou-commencer' },
        },
        {
          text: '初めて大きな出費をする前に、避けるべき落とし穴を読もう。',
          to: { cat: 'debuter', obj: 'erreurs' },
        },
      ],
    },
  ],
  GLOSSARY: {
    force: {
      term: '力',
      what: '物理ダメージを伸ばすステータスで、対象の本能で軽減される。攻撃にだけ働く。',
    },
    instinct: {
      term: '本能',
      what: '戦術ダメージを伸ばすステータスで、対象の知性で軽減される。守りでは、物理ダメージを減らす。',
    },
    intelligence: {
      term: '知性',
      what: '炎ダメージを伸ばすステータスで、対象の先制で軽減される。守りでは、戦術ダメージを減らす。',
    },
    initiative: {
      term: '先制',
      what: '各ラウンドの行動順を決めるステータスで、高いほうから動く。受ける炎ダメージも減らす。',
    },
    affinite: {
      term: '相性',
      what: 'ドラゴンが各兵種をどれだけ得意とするかを示し、軍団の編成時に色で表示される。緑ならステータスが上がり、赤なら同じだけ下がり、中立なら変わらない。',
    },
    etoiles: {
      term: 'スター（スターランク）',
      what: 'ドラゴンの永続のランクで、1から10まであり、そのドラゴン自身の遺物で上げる。スターごとにステータスと兵が増え、2つごとにハビットが解放される。',
    },
    habitudes: {
      term: 'ハビット',
      what: 'コマンドとは別に、スターで解放される5つのスキル。マークとコアでレベル1からレベル5まで上がり、下がることはない。',
    },
    centre: {
      term: 'センター',
      what: '両サイドに挟まれた中央の位置で、ゲーム内では「先鋒」と呼ばれる。ここのドラゴンは軍団全体にオーラを広げ、レベル16からは先鋒スキルも発動する。',
    },
    aura: {
      term: 'オーラ',
      what: '戦闘の開始時、最初の攻撃より前にかかる効果。センターのドラゴンのオーラは軍団全体に及ぶ。',
    },
    attrition: {
      term: '消耗（削り）',
      what: '防衛側が失った兵は、攻撃と攻撃の間に戻らない。だから「波状攻撃」は積み重なり、1回の敗北が次の勝利の布石になる。',
    },
  },
  SOURCE_META: {
    amelioration: { label: 'リサーチ', icon: '🔬' },
    etoiles: { label: 'スター（遺物）', icon: '⭐' },
    habitudes: { label: 'ハビット', icon: '🧬' },
    heirloom: { label: 'エアルーム', icon: '🏛️' },
    affinite: { label: '相性', icon: '🟢' },
    niveau: { label: 'レベル', icon: '📈' },
    compo: { label: '編成', icon: '♟️' },
    carte: { label: 'マップ', icon: '🗺️' },
    boutique: { label: 'ショップ', icon: '🛒' },
    tactique: { label: '戦術', icon: '🎯' },
    base: { label: '覚えておくこと', icon: '📌' },
  },
};

/**
 * As a default export the object gets its name from the importer, and each importer receives the
 * same instance. Treat it as read-only: the shared levers sit in several objectives as one object,
 * so changing `ETOILES` through one objective would change it in the other two as well. Before
 * adding or removing entries, check the prose around them, since several introductions state a
 * count. The objectives `le-jeu`, `par-ou-commencer` and `erreurs` each announce three points and
 * hold three levers, and the `debute` situation promises three short articles and has three steps.
 */
export default guide;
