/*
 * Holds the Brazilian Portuguese text of a strategy guide for a dragon war game as one static
 * object, with no logic of its own. Place names and a few recurring pieces of advice are defined
 * first, then woven by reference into the large guide object, which is the default export. Inside
 * it, categories hold objectives, objectives hold levers, and the situations, glossary and source
 * labels connect to these through string keys. Everything is evaluated once, top to bottom, when
 * the module loads, so the place names must precede the shared levers and those must precede the
 * guide; reordering these constants would throw a ReferenceError.
 */
import type { GuideData, GuideLever } from '../guide';

/** The places of the game that several levers name. */
const OU = {
  armee: 'Construtor de exército',
  centre: 'Construtor de exército (posição Centro)',
  tactiques: 'Fortaleza › Táticas de guerra',
  infrastructure: 'Fortaleza › Infraestrutura',
  soins: 'Fortaleza › Cuidados de dragão',
  carte: 'Mapa do mundo',
  rappel: 'Para lembrar',
  precieuses: 'Relíquias preciosas',
  reliques: 'Relíquias do dragão',
  experience: 'Combate / carne',
  alliance: 'Aliança',
  habitudes: 'Hábitos do dragão',
  attaque: 'Tática de ataque',
  achats: 'Baús / Mercado / Loja',
  ecloserie: 'Baús da incubadora / Mercado',
  marche: 'Mercado',
};

// the levers that serve several objectives
const ETOILES: GuideLever = {
  name: 'Ganhar uma estrela',
  source: 'etoiles',
  effect:
    'Cada estrela aumenta os quatro atributos do dragão e as tropas que ele leva. Ela é paga com as relíquias do próprio dragão e fica com você de um reinado para outro.',
  where: OU.reliques,
  kind: 'direct',
};
/**
 * The same object sits in three objectives: frapper-plus-fort, frapper-en-premier and globalement.
 * An edit here shows in all three, so the wording must suit damage, turn order and general growth
 * alike; advice for one goal belongs in an inline lever there. The level 16 threshold for the
 * vanguard ability is written out again in bonne-armee, in the ecrase situation and in the centre
 * glossary entry, so a change to the number has to be made in each of those places.
 */
const NIVEAU: GuideLever = {
  name: 'Subir o nível do dragão',
  source: 'niveau',
  effect:
    'O nível aumenta os atributos e a capacidade de tropas, e você o ganha jogando. Leve primeiro seu dragão do Centro ao nível 16: a habilidade de vanguarda não funciona antes disso.',
  where: OU.experience,
  kind: 'direct',
};
/**
 * Shared by frapper-plus-fort and globalement; the defensive objective has its own inline variant
 * about tanks, so edits here don't reach it. The 20% figure is stated only in this text, while the
 * affinite glossary entry says red lowers attributes by the same measure and neutral changes
 * nothing. Taken together, a base attribute of 100 reads as 120 on green, 100 on neutral and 80 on
 * red. Changing how green works therefore means rereading that entry too.
 */
const AFFINITE: GuideLever = {
  name: 'Jogar com afinidade VERDE',
  source: 'affinite',
  effect:
    'Um dragão que lidera uma tropa verde para ele ganha +20% de atributos, sem gastar nada. Procure a tropa que deixa seus três dragões no verde.',
  where: OU.armee,
  kind: 'direct',
};
/**
 * Shared by frapper-plus-fort, tenir-plus-longtemps and globalement, which is why the text names
 * damage, defence and attributes together. It is the one shared lever of kind bonus; the other
 * three are direct. Its caveat follows from two rules told elsewhere: the tree's levels survive a
 * reign change, but the House Level that unlocks each group goes back to the start. A level bought
 * in a high group is thus kept yet gives nothing until that House Level is regained, the reasoning
 * behind the advice in investir to fill low groups first.
 */
const PRECIEUSES: GuideLever = {
  name: 'Evoluir suas relíquias preciosas',
  source: 'heirloom',
  effect:
    'A árvore Crescimento de dragão soma pequenos bônus de dano, defesa e atributos. Os níveis dela são seus para sempre, mas cada bônus só vale quando seu Nível de Casa libera o grupo dele.',
  where: OU.precieuses,
  kind: 'bonus',
};

/**
 * Links here are plain strings. A lever's source names a SOURCE_META key, terms name GLOSSARY
 * keys, and a step's cat and obj name a category slug and an objective slug within it: combats
 * plus bonne-armee leads to "Montar um bom exército". Slugs stay French and unaccented while
 * labels are translated, so rename one only together with its references. Some where texts quote a
 * label after "Veja", and must follow its wording. The troop cycle (cavalry beats shields, shields
 * beat archers, archers beat lancers, lancers beat cavalry) is repeated from both sides in the
 * four refine options, so change them together.
 */
const guide: GuideData = {
  GUIDE: [
    {
      slug: 'debuter',
      label: 'Estou começando',
      icon: '🧭',
      blurb: 'O básico, as prioridades, as armadilhas.',
      accent: '#7C6A4E',
      objectives: [
        {
          slug: 'le-jeu',
          label: 'Entender a lógica do jogo',
          intro:
            '**Por que ler isto:** quase todas as suas decisões vêm de três ideias. Um combate se ganha na **preparação**, e uma conta se constrói sobre o que é **permanente**.',
          terms: ['etoiles', 'attrition'],
          levers: [
            {
              name: 'Tudo se decide ANTES do combate',
              source: 'base',
              effect:
                'Um exército tem 3 dragões e um único tipo de tropa. O combate é automático, em até 10 rodadas: seu papel é escolher os dragões, a posição deles e a tropa.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'As estrelas ficam, os níveis recomeçam',
              source: 'base',
              effect:
                'Um reinado dura cerca de 8 semanas, e depois os níveis, as pesquisas e a Fortaleza voltam ao início. Você mantém seus dragões, com as estrelas e os hábitos: é aí que sua conta cresce.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Um defensor se desgasta',
              source: 'base',
              effect:
                'Um defensor não recupera as tropas entre dois ataques. Por isso, um alvo forte demais para um exército pode cair no ataque seguinte. Contra um jogador, ataque de novo sem demora: ele pode chamar reforços.',
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'par-ou-commencer',
          label: 'Saber por onde começar',
          intro:
            '**Seus primeiros dias** se resumem a três prioridades. Enquanto elas avançam, o resto pode esperar.',
          levers: [
            {
              name: 'Seguir a campanha',
              source: 'base',
              effect:
                'Os objetivos dela te dizem o que fazer em seguida e te recompensam por isso. É ela também que aumenta o nível máximo dos seus dragões: se você a deixar de lado, eles param de subir.',
              where: 'Campanha',
              kind: 'direct',
            },
            {
              name: 'Construir UM bom exército',
              source: 'compo',
              effect:
                'Escolha três dragões verdes com a mesma tropa e dê prioridade a eles: carne, tropas, pesquisas. Um exército sólido toma tiles (as casas do mapa) que custariam caro a três exércitos medianos. Seus outros dragões já podem cuidar dos pequenos.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Nunca deixar a Fortaleza parada',
              source: 'amelioration',
              effect:
                'Os níveis dela abrem construções e pesquisas, e a campanha pede o nível 10 antes do fim do reinado. Mantenha seus construtores ocupados e comece a obra mais longa antes de sair do jogo.',
              where: 'Fortaleza',
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'erreurs',
          label: 'Evitar os erros de iniciante',
          intro: '**Três armadilhas** custam semanas aos novos jogadores. Evitá-las não custa nada.',
          levers: [
            {
              name: 'Não subir todos os seus dragões ao mesmo tempo',
              source: 'base',
              effect:
                'Um dragão que fica no fosso não ganha combate nenhum. Reserve sua carne, suas Marcas e seus Núcleos para os que têm vaga em um exército.',
              where: 'Fosso de Dragões',
              kind: 'direct',
            },
            {
              name: 'Não confiar só no número de poder',
              source: 'affinite',
              effect:
                'O poder não leva em conta a afinidade, o posicionamento nem o entrosamento entre os dragões. Olhe as cores antes do número: um dragão neutro deixa passar o bônus que um verde teria.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Não gastar nada sem saber para quem',
              source: 'base',
              effect:
                'Abrir um baú é sempre um sorteio. Decida primeiro qual dragão você quer fortalecer e depois veja qual baú ou qual oferta tem as relíquias dele.',
              where: OU.achats,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'combats',
      label: 'Vencer meus combates',
      icon: '⚔️',
      blurb: 'Dano, sobrevivência, composição.',
      accent: '#A8503A',
      objectives: [
        {
          slug: 'frapper-plus-fort',
          label: 'Bater mais forte',
          intro:
            '**Por quê:** sem vencedor depois de 10 rodadas, o combate empata e não rende nenhum saque. Seu dano vem dos seus dragões, mas também do **tipo de tropa** deles:',
          terms: ['affinite', 'force', 'intelligence', 'instinct', 'centre'],
          tags: ['dégâts', 'puissance', 'attaque', 'type de troupe', 'affinité'],
          levers: [
            {
              name: 'Melhorar o dano da SUA tropa',
              source: 'amelioration',
              effect:
                'Cada tropa tem sua própria pesquisa de dano, que vale para todos os exércitos desse tipo. Vá fundo na que você usa, em vez de subir um pouco das quatro.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Melhorar o atributo de ataque',
              source: 'amelioration',
              effect:
                'A Força determina o dano físico; o Instinto, o dano tático; a Inteligência, o fogo. Leia a Ordem do seu melhor atacante e suba o atributo dele e o dano da raça dele.',
              where: OU.soins,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
            AFFINITE,
            {
              name: 'Subir os hábitos ofensivos',
              source: 'habitudes',
              effect:
                'Comece pelo dragão que mais causa dano nos seus relatórios de combate. Leia o efeito antes de pagar: um bônus de fogo não serve de nada para um dragão de dano físico.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Mirar no hábito que reforça a Ordem',
              source: 'habitudes',
              effect:
                'O hábito de set, em geral o quinto, melhora a Ordem do dragão. O de Brumacauda, por exemplo, abre com 10★: é um projeto de longo prazo, para um dragão que você vai continuar usando.',
              where: 'Hábitos + Ordem do dragão',
              kind: 'direct',
            },
            {
              name: 'Preferir os hábitos que ajudam o trio',
              source: 'habitudes',
              effect:
                'Um hábito que fortalece os aliados ou enfraquece o inimigo beneficia vários atacantes. Procure-os nos seus três dragões, a começar pelo do Centro.',
              where: 'Hábitos dos três dragões',
              kind: 'direct',
            },
            PRECIEUSES,
            {
              name: 'Levar vantagem sobre uma tropa que você VIU',
              source: 'tactique',
              effect:
                'A cavalaria vence os escudos, que vencem os arqueiros, que vencem os lanceiros, que vencem a cavalaria. O ganho é menor que o de uma afinidade verde: não sacrifique seus verdes por essa vantagem.',
              where: 'Espionagem + Construtor de exército',
              kind: 'bonus',
            },
          ],
          refine: {
            question: 'Qual tropa você usa?',
            options: [
              {
                slug: 'piquier',
                label: 'Lanceiros',
                intro: 'Veja o que faz um exército de **lanceiros** bater mais forte:',
                levers: [
                  {
                    name: 'Melhorar o dano dos lanceiros',
                    source: 'amelioration',
                    effect:
                      'Suba « Dano dos piqueiros » antes do dano das outras tropas. Seus lanceiros levam vantagem sobre a cavalaria e sofrem contra os arqueiros.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Escalar dragões VERDES com lanceiros',
                    source: 'affinite',
                    effect:
                      'Entre os lendários, por exemplo: Syrax, Caraxes, Carmesim, Venator ou Vermithor. Entre os épicos: Rhysarion, Vaeldra ou Tessarion. Entre os raros: Jagadrix ou Bevlorin.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'arc',
                label: 'Arqueiros',
                intro: 'Veja o que faz um exército de **arqueiros** bater mais forte:',
                levers: [
                  {
                    name: 'Melhorar o dano dos arqueiros',
                    source: 'amelioration',
                    effect:
                      'Suba « Dano dos arqueiros » antes do dano das outras tropas. Seus arqueiros levam vantagem sobre os lanceiros e sofrem contra os escudos.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Escalar dragões VERDES com arqueiros',
                    source: 'affinite',
                    effect:
                      'Entre os lendários, por exemplo: Vhagar, Syrax, Fumaresia, Carmesim ou Moondancer. Entre os épicos: Daemoros, Tashix ou Zivern. Entre os raros: Solstryker, Antares ou Arrax.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'cavalerie',
                label: 'Cavalaria',
                intro: 'Veja o que faz um exército de **cavalaria** bater mais forte:',
                levers: [
                  {
                    name: 'Melhorar o dano da cavalaria',
                    source: 'amelioration',
                    effect:
                      'Suba « Dano da cavalaria » antes do dano das outras tropas. Sua cavalaria leva vantagem sobre os escudos e sofre contra os lanceiros.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Escalar dragões VERDES com cavalaria',
                    source: 'affinite',
                    effect:
                      'Entre os lendários, por exemplo: Caraxes, Kalspire, Malaquita, Fumaresia ou Meleys. Entre os épicos: Vermax, Feskar ou Umbracanto. Entre os raros: Fulgoris, Tormentário ou Arulix.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bouclier',
                label: 'Escudos',
                intro: 'Veja o que faz um exército de **portadores de escudo** bater mais forte:',
                levers: [
                  {
                    name: 'Melhorar o dano dos escudos',
                    source: 'amelioration',
                    effect:
                      'Suba « Dano dos portadores de escudo » antes do dano das outras tropas. Seus escudos levam vantagem sobre os arqueiros e sofrem contra a cavalaria.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Escalar dragões VERDES com escudos',
                    source: 'affinite',
                    effect:
                      'Entre os lendários, por exemplo: Vhagar, Kalspire, Malaquita, Venator ou Vermithor. Entre os épicos: Vermax, Rhysarion ou Velar. Entre os raros: Tenebrifendor, Vesper ou Nyrena.',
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
          label: 'Aguentar mais tempo',
          intro:
            '**Por quê:** um dragão bate com as tropas que lhe restam e se retira quando elas acabam. Então aguentar melhor é também bater forte até o fim:',
          terms: ['instinct', 'intelligence', 'initiative', 'centre', 'aura'],
          tags: ['défense', 'survie', 'encaisser', 'réduction de dégâts', 'soin'],
          levers: [
            {
              name: 'Melhorar a defesa da SUA tropa',
              source: 'amelioration',
              effect:
                'Cada tropa tem sua pesquisa de defesa, que reduz o dano que ela sofre. Suba a do seu exército principal assim que a fileira dela abrir.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Melhorar o atributo de defesa',
              source: 'amelioration',
              effect:
                'O Instinto protege do físico; a Inteligência, do tático; a Iniciativa, do fogo. Veja nos seus relatórios o que mais te machuca e suba o atributo que protege contra isso.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Levar um tanque ou um curandeiro',
              source: 'compo',
              effect:
                'Vhagar e Vaeldra atraem os ataques básicos com a Provocação, o que poupa seus atacantes. Malaquita e Bevlorin devolvem tropas aos aliados durante o combate.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Escolher o Centro pela aura',
              source: 'compo',
              effect:
                'A aura do Centro cobre o exército inteiro. Coloque ali um dragão de aura protetora e resistente o bastante para durar: os flancos inimigos se voltam contra ele quando a linha deles fica vazia.',
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Subir os hábitos defensivos',
              source: 'habitudes',
              effect:
                'Procure os que reduzem o dano sofrido ou devolvem tropas. Suba-os primeiro no dragão que se retira antes dos outros nos seus relatórios.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Dar estrelas ao elo mais fraco',
              source: 'etoiles',
              effect:
                'Uma estrela traz ao mesmo tempo atributos para aguentar e tropas para durar. As primeiras custam bem menos que as últimas: é em um dragão atrasado que uma estrela sai mais barata.',
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Deixar seu tanque no verde também',
              source: 'affinite',
              effect:
                'A afinidade verde também aumenta os atributos de defesa. Um tanque neutro fica sem esse bônus, logo ele, que leva os golpes.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Sair com as tropas completas',
              source: 'compo',
              effect:
                'As tropas são a vida do seu exército. Complete as tropas de cada dragão antes de sair e depois aumente a capacidade de tropas dele.',
              where: 'Veja « Aumentar meus exércitos »',
              kind: 'bonus',
            },
            {
              name: 'Perder menos tropas no PvE',
              source: 'amelioration',
              effect:
                '« Defesa robusta » reduz o dano sofrido contra os inimigos do jogo (PvE). Ela poupa tropas todo dia, mas não faz nada contra um jogador.',
              where: OU.tactiques,
              kind: 'bonus',
            },
            {
              name: 'Enfraquecer o inimigo antes da vez dele',
              source: 'tactique',
              effect:
                'Um inimigo que já perdeu tropas bate mais fraco. Por isso, agir antes dele reduz suas próprias perdas.',
              where: 'Veja « Atacar primeiro »',
              kind: 'bonus',
            },
            PRECIEUSES,
          ],
        },
        {
          slug: 'frapper-en-premier',
          label: 'Atacar primeiro',
          intro:
            '**Por quê:** os dragões agem por ordem de Iniciativa, e essa ordem é recalculada a cada rodada. Quem sai na frente desgasta o inimigo antes de levar os golpes dele.',
          terms: ['initiative'],
          tags: ['initiative', 'vitesse', 'premier'],
          levers: [
            {
              name: 'Melhorar a Iniciativa de todos os seus dragões',
              source: 'amelioration',
              effect:
                '« Primeira chama » aumenta a Iniciativa de cada um dos seus dragões. Você ganha em dobro, porque esse atributo também protege do fogo.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Mexer na ordem do turno',
              source: 'compo',
              effect:
                'Algumas Ordens dão Golpe Inicial a um aliado, outras deixam o inimigo lento. É assim que Syrax pode passar Caraxes para a frente e, de quebra, reforçar o fogo dele.',
              where: 'Construtor de exército + Ordem do dragão',
              kind: 'direct',
            },
            {
              name: 'Achar os hábitos de Iniciativa',
              source: 'habitudes',
              effect:
                'Leia os hábitos do seu trio: os que aumentam sua Iniciativa ou baixam a do adversário podem inverter a ordem. Depois confira em um relatório quem age primeiro.',
              where: OU.habitudes,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
          ],
        },
        {
          slug: 'bonne-armee',
          label: 'Montar um bom exército',
          intro:
            '**Por quê:** três dragões entrosados costumam valer mais que os três de maior poder. E mudar de composição não exige nenhum recurso raro.',
          terms: ['centre', 'affinite'],
          tags: ['armée', 'composition', 'centre', 'type de troupe'],
          levers: [
            {
              name: 'Partir do seu melhor atacante',
              source: 'compo',
              effect:
                'Monte o exército em torno dele e escolha os outros dois entre seus dragões verdes com a mesma tropa: o exército inteiro lidera o MESMO tipo de tropa.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Escolher o Centro primeiro',
              source: 'compo',
              effect:
                'A aura dele alcança o exército inteiro, e só ele usa a habilidade de vanguarda, a partir do nível 16. Escolha-o pelo que ele traz para os outros dois.',
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Combinar hábitos e Ordens',
              source: 'habitudes',
              effect:
                'Um dragão prepara, outro aproveita. Baixar o Instinto inimigo ajuda seu dano físico, baixar a Iniciativa ajuda seu fogo: junte dragões que se completam.',
              where: 'Hábitos + Ordem do dragão',
              kind: 'direct',
            },
            {
              name: 'Ocupar o flanco que o Centro ajuda',
              source: 'compo',
              effect:
                'A habilidade de vanguarda também ajuda um flanco: o esquerdo, com um Guerreiro ou uma Sentinela no Centro; o direito, com um Campeão ou um Caçador. Coloque ali o dragão que mais aproveita.',
              where: OU.centre,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'cible-difficile',
          label: 'Vencer um alvo mais forte que eu',
          intro:
            '**Por quê:** você não precisa ganhar o primeiro combate. O que conta é o total de tropas que seus ataques tiram do defensor.',
          terms: ['attrition'],
          tags: ['défaite', 'vagues', 'usure', 'tuile'],
          levers: [
            {
              name: 'Atacar em ondas',
              source: 'tactique',
              effect:
                'Mande seus exércitos um atrás do outro, o mais forte primeiro: cada um encontra o defensor como o anterior o deixou. Leia o primeiro relatório antes de insistir e desista se mal o arranhou. Não demore contra os dragões selvagens da temporada 4: as tropas deles voltam com o tempo.',
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: 'Chamar sua aliança',
              source: 'tactique',
              effect:
                'As ondas dos seus aliados se somam às suas. Marquem um horário de chegada e combinem antes de sair quem vai finalizar o alvo.',
              where: OU.alliance,
              kind: 'bonus',
            },
            {
              name: 'Voltar mais forte',
              source: 'etoiles',
              effect:
                'Se a cada onda você perde bem mais tropas que o inimigo, o alvo é grande demais por enquanto. Alguns níveis ou uma estrela saem mais barato que um quartel vazio.',
              where: 'Veja « Deixar um dragão mais forte »',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'dragon-fort',
      label: 'Deixar um dragão mais forte',
      icon: '',
      blurb: 'Nível, estrelas, hábitos.',
      accent: '#B0832F',
      objectives: [
        {
          slug: 'globalement',
          label: 'Evoluir um dragão',
          intro:
            '**Por quê:** um dragão cresce de várias maneiras, que não usam os mesmos recursos. Quando uma trava, avance em outra:',
          terms: ['etoiles', 'habitudes', 'affinite'],
          tags: ['évolution', 'puissance', 'dragon'],
          levers: [
            ETOILES,
            NIVEAU,
            {
              name: 'Subir os hábitos dele',
              source: 'habitudes',
              effect:
                'Um hábito abre a cada duas estrelas e sobe até o nível 5. Esses níveis são permanentes: invista-os em um dragão que você ainda vai usar no próximo reinado.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Melhorar a raça e os atributos dele',
              source: 'amelioration',
              effect:
                'As pesquisas de atributos beneficiam todos os seus dragões; as de dano e defesa, uma única raça. No dano, comece pela raça que mais causa dano nos seus exércitos.',
              where: OU.soins,
              kind: 'direct',
            },
            AFFINITE,
            PRECIEUSES,
          ],
        },
        {
          slug: 'niveau',
          label: 'Subir de nível mais rápido',
          intro:
            '**Por quê:** cada reinado devolve seus dragões ao nível 1. Subir de novo depressa te dá mais atributos e tropas enquanto o mapa ainda está em disputa.',
          terms: [],
          tags: ['niveau', 'xp', 'viande'],
          levers: [
            {
              name: 'Emendar combates que dá para ganhar',
              source: 'carte',
              effect:
                'Tiles, feras e dragões selvagens dão XP. Mire em alvos que você vence com poucas perdas: assim você já sai de novo, em vez de repor as tropas.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Dar a carne ao seu exército principal',
              source: 'base',
              effect:
                'A carne faz um dragão subir na hora, sem combate, e se perde no fim do reinado. Se ele parou de subir, é o teto da campanha: avance nela primeiro.',
              where: 'Carne + campanha',
              kind: 'direct',
            },
            {
              name: 'Ganhar mais XP por combate',
              source: 'amelioration',
              effect:
                '« Treinamento de combate » aumenta a XP que seus dragões ganham lutando. Quanto mais cedo no reinado você subir essa pesquisa, mais combates ela tem para render.',
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'etoiles',
          label: 'Ganhar estrelas',
          intro:
            '**Por quê:** uma estrela dá atributos e tropas, e as de número par abrem um hábito. Nenhuma troca de reinado tira isso de você.',
          terms: ['etoiles'],
          tags: ['étoiles', 'reliques', 'star rank'],
          levers: [
            {
              name: 'Juntar as relíquias DESSE dragão',
              source: 'etoiles',
              effect:
                'Cada dragão tem suas próprias relíquias, que vêm dos baús, dos eventos, da campanha e do mercado. O custo sobe a cada estrela: quando puder escolher, mire no dragão mais perto de uma estrela par.',
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Gastar o pó',
              source: 'etoiles',
              effect:
                'As relíquias de um dragão que já tem 10★ viram pó. Ele é gasto no mercado: veja o que há por lá para os dragões que você usa.',
              where: OU.marche,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'habitudes',
          label: 'Subir os hábitos',
          intro:
            '**Por quê:** com as mesmas estrelas, são os hábitos que separam dois exemplares do mesmo dragão. Eles ficam de um reinado para outro, então cada escolha pesa por muito tempo.',
          terms: ['habitudes'],
          tags: ['habitudes', 'noyaux', 'marques'],
          levers: [
            {
              name: 'Gastar Marcas e Núcleos no lugar certo',
              source: 'habitudes',
              effect:
                'Um nível de hábito custa Marcas da raça do dragão e Núcleos da raridade dele. Priorize seu exército principal, começando pelos efeitos que agem em todo combate.',
              where: 'Hábitos do dragão (Marcas + Núcleos)',
              kind: 'direct',
            },
            {
              name: 'Abrir o próximo hábito',
              source: 'etoiles',
              effect:
                'Os cinco hábitos são desbloqueados com 2★, 4★, 6★, 8★ e 10★. Leia o próximo antes de torrar seus Núcleos: talvez valha a pena guardá-los para ele.',
              where: 'Estrelas do dragão',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'stats',
          label: 'Entender os quatro atributos',
          intro:
            '**Por quê:** cada tipo de dano opõe um atributo do atacante a um atributo do alvo. Conhecer esses três duelos evita que você suba um atributo que seu dragão não usa.',
          terms: ['force', 'instinct', 'intelligence', 'initiative'],
          tags: ['force', 'instinct', 'intelligence', 'initiative', 'stats'],
          levers: [
            {
              name: 'Força',
              source: 'base',
              effect:
                'Determina o dano físico, contra o Instinto do alvo, e não protege de nada. É o atributo dos Guerreiros.',
              where: 'Pesquisa Poder de Valíria + estrelas/nível',
              kind: 'direct',
            },
            {
              name: 'Instinto',
              source: 'base',
              effect:
                'Determina o dano tático, contra a Inteligência do alvo, e protege do físico. É o atributo das Sentinelas.',
              where: 'Pesquisa Instinto de Conquistador + estrelas/nível',
              kind: 'direct',
            },
            {
              name: 'Inteligência',
              source: 'base',
              effect:
                'Determina o dano de fogo, contra a Iniciativa do alvo, e protege do tático. É o atributo dos Caçadores.',
              where: 'Pesquisa Sabedoria de Valíria + estrelas/nível',
              kind: 'direct',
            },
            {
              name: 'Iniciativa',
              source: 'base',
              effect:
                'Decide quem age primeiro e protege do fogo. Não aumenta nenhum tipo de dano, mas serve para todos os dragões.',
              where: 'Pesquisa Primeira chama + estrelas/nível',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'armees',
      label: 'Aumentar meus exércitos',
      icon: '📊',
      blurb: 'Mais tropas, mais exércitos.',
      accent: '#6E763F',
      objectives: [
        {
          slug: 'plus-de-troupes',
          label: 'Levar mais tropas',
          intro:
            '**Por quê:** as tropas são ao mesmo tempo o dano e a vida de um dragão. A capacidade de tropas dele cresce de três maneiras:',
          terms: ['etoiles'],
          tags: ['troupes', 'capacité', "taille d'armée"],
          levers: [
            {
              name: 'Dar mais tropas a todos os dragões de uma vez',
              source: 'amelioration',
              effect:
                '« Exército do dragão » soma tropas a cada dragão, ou seja, três vezes por exército. Ela aparece quatro vezes na árvore: pegue-a assim que abrir.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Subir os três dragões do exército',
              source: 'niveau',
              effect:
                'A capacidade de tropas cresce com o nível de cada dragão. Um dragão atrasado leva menos, e a linha dele corre o risco de ceder primeiro.',
              where: OU.experience,
              kind: 'direct',
            },
            {
              name: 'Ganhar capacidade permanente',
              source: 'etoiles',
              effect:
                'Cada estrela aumenta a capacidade de tropas do dragão. Ao contrário do nível e das pesquisas, esse ganho continua lá no primeiro dia do reinado seguinte.',
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Ter tropas de reserva',
              source: 'amelioration',
              effect:
                '« Quartel » aumenta sua reserva de tropas. Mais capacidade não serve de nada se faltam tropas para preenchê-la: guarde o bastante para refazer seu exército principal depois de uma derrota.',
              where: OU.infrastructure,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'plus-d-armees',
          label: 'Colocar mais exércitos em campo',
          intro:
            '**Por quê:** um exército a mais é um alvo a mais ao mesmo tempo, ou uma onda a mais no mesmo alvo. Seus dragões da reserva finalmente ganham XP em combate.',
          tags: ['slots', 'armées', 'extension'],
          levers: [
            {
              name: 'Desbloquear um slot de exército',
              source: 'amelioration',
              effect:
                'Cada nível da pesquisa « Extensão de exército » abre um slot, até 5 exércitos. Pegue o próximo assim que tiver três dragões e tropas para colocar nele.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Dar um papel a cada exército',
              source: 'tactique',
              effect:
                'Um dragão só pode estar em um exército: não desmonte o melhor para equilibrar os outros. Deixe os combates difíceis para ele e passe aos demais os tiles pequenos e os alvos já desgastados.',
              where: 'Construtor de exército + Mapa do mundo',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'plus-dragons',
      label: 'Ter mais dragões',
      icon: '✨',
      blurb: 'Baús, relíquias, presentes.',
      accent: '#7E6488',
      objectives: [
        {
          slug: 'obtenir',
          label: 'Conseguir novos dragões',
          intro:
            '**Por quê:** cinco exércitos pedem quinze dragões, e um dragão obtido é seu para sempre. Veja como consegui-los:',
          tags: ['obtenir', 'dragons', 'coffres', 'reliques'],
          levers: [
            {
              name: 'Abrir o baú grátis todo dia',
              source: 'etoiles',
              effect:
                'O baú da incubadora dá uma abertura por dia. Guarde suas chaves de vidro de dragão para um baú de evento com um dragão em destaque que te interesse: ali ele sai com muito mais frequência.',
              where: 'Incubadora',
              kind: 'direct',
            },
            {
              name: 'Juntar relíquias para chocar um dragão',
              source: 'etoiles',
              effect:
                'São necessárias 15 relíquias de um dragão para chocá-lo. Veja quais estão quase lá: umas poucas relíquias podem te trazer o terceiro verde que falta.',
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Resgatar o que o jogo te dá',
              source: 'base',
              effect:
                'A campanha e os eventos também dão relíquias. Leia as recompensas antes de começar e lembre-se de resgatá-las.',
              where: 'Campanha / eventos',
              kind: 'direct',
            },
            {
              name: 'Saber o que você está comprando',
              source: 'boutique',
              effect:
                'Algumas ofertas vendem um dragão lendário, ou uma estrela para um dragão específico, mas nada te obriga a comprar. Antes de pagar, confira se o conteúdo é garantido e se esse dragão tem vaga nos seus exércitos.',
              where: OU.achats,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'gratuits',
          label: 'Pegar os dragões de presente',
          intro:
            '**Por quê:** dois dragões foram dados de presente fora dos baús. Os dois são verdes com lanceiros, o que já é um começo de exército.',
          tags: ['gratuit', 'vaeldra', 'dawnseeker', 'vuzo'],
          levers: [
            {
              name: 'Vaeldra, ao vincular sua conta',
              source: 'base',
              effect:
                'Esse Guerreiro épico é a recompensa por vincular uma conta Vuzo Max, onde passa Razu ve Dizan. Confira no jogo se a oferta ainda está valendo. Se você não tem conta para vincular, as relíquias dele também saem no baú da incubadora.',
              where: 'Conta ↔ Vuzo Max',
              kind: 'direct',
            },
            {
              name: 'Buscadora da Aurora, presente de lançamento',
              source: 'base',
              effect:
                'Essa Sentinela rara foi dada aos jogadores do pré-registro. Se você começou depois, as relíquias dela saem no baú da incubadora.',
              where: 'Pré-registro / Incubadora',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'ressources',
      label: 'Ter mais recursos',
      icon: '💰',
      blurb: 'Produção, armazenamento, ouro.',
      accent: '#4E7A52',
      objectives: [
        {
          slug: 'produire',
          label: 'Produzir mais recursos',
          intro:
            '**Por quê:** obras, pesquisas e tropas consomem os mesmos estoques. Descubra o recurso que sempre acaba primeiro e ataque esse problema:',
          tags: ['production', 'ressources', 'nourriture', 'bois', 'pierre', 'fer', 'farm'],
          levers: [
            {
              name: 'Subir a produção cedo',
              source: 'amelioration',
              effect:
                'Celeiro de grãos, Serraria, Pedreira e Fundição aumentam sua produção por hora. Um nível pesquisado no começo do reinado rende por semanas; no fim, já não dá tempo de ele se pagar.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Tomar tiles melhores',
              source: 'carte',
              effect:
                'Cada tile de recurso tem um nível e defensores. Conforme seu exército cresce, mire no nível mais alto que ele vence sem grandes perdas.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Abrir espaço',
              source: 'amelioration',
              effect:
                'Produzir mais não adianta se o seu estoque já está no teto. Se ele está cheio toda vez que você entra, é o armazenamento que precisa subir.',
              where: 'Veja « Armazenar mais, perder menos »',
              kind: 'bonus',
            },
            {
              name: 'Garantir uma produção permanente',
              source: 'heirloom',
              effect:
                'A árvore Expansão do reino aumenta a produção de madeira, pedra e ferro a partir do Nível de Casa 12. O ganho por nível é pequeno, mas volta em todo reinado.',
              where: OU.precieuses,
              kind: 'bonus',
            },
          ],
          refine: {
            question: 'Qual recurso está faltando?',
            options: [
              {
                slug: 'nourriture',
                label: 'Comida',
                levers: [
                  {
                    name: 'Subir o Celeiro de grãos',
                    source: 'amelioration',
                    effect:
                      'Cada nível de « Celeiro de grãos » soma comida por hora. As relíquias preciosas não produzem comida: por isso essa pesquisa conta ainda mais.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Tomar tiles de comida',
                    source: 'carte',
                    effect:
                      'Procure-os perto da sua Fortaleza. Com trajetos curtos, dá para tomar mais deles ao longo do dia.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bois',
                label: 'Madeira',
                levers: [
                  {
                    name: 'Subir a Serraria',
                    source: 'amelioration',
                    effect:
                      'Cada nível de « Serraria » soma madeira por hora. Os níveis da Fortaleza precisam dela: leia o custo do próximo para saber quanto.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Tomar tiles de madeira',
                    source: 'carte',
                    effect:
                      'Tome-os antes de faltar, não no dia em que uma obra estiver esperando. Comece pelos que seu segundo exército consegue vencer sozinho.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'pierre',
                label: 'Pedra',
                levers: [
                  {
                    name: 'Subir a Pedreira',
                    source: 'amelioration',
                    effect:
                      'Cada nível de « Pedreira » soma pedra por hora. Se é a pedra que atrasa seu próximo nível de Fortaleza, passe essa pesquisa na frente das outras três.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Tomar tiles de pedra',
                    source: 'carte',
                    effect:
                      'Conte os que você já controla. Quando um recurso vive faltando, a causa costuma ser tiles tomados sem critério.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'fer',
                label: 'Ferro',
                levers: [
                  {
                    name: 'Subir a Fundição',
                    source: 'amelioration',
                    effect:
                      'Cada nível de « Fundição » soma ferro por hora. Os níveis da Fortaleza pedem ferro: suba essa pesquisa antes que a falta dele os trave.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Tomar tiles de ferro',
                    source: 'carte',
                    effect:
                      'Localize os de nível mais alto ao seu redor e espione os defensores. Um tile forte demais para um exército pode cair em duas ondas.',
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
          label: 'Armazenar mais, perder menos',
          intro:
            '**Por quê:** um estoque tem teto e pode ser pilhado. O que você perde assim foi produzido à toa.',
          tags: ['stockage', 'entrepôt', 'pillage'],
          levers: [
            {
              name: 'Ampliar o Armazém',
              source: 'amelioration',
              effect:
                '« Armazém » eleva seu teto de armazenamento e protege recursos contra pilhagem: veja no jogo quanto. Suba-o o bastante para guardar uma noite de produção.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Gastar ANTES de sair do jogo',
              source: 'tactique',
              effect:
                'Ninguém saqueia o que você já gastou. Comece uma obra, uma pesquisa e um treino de tropas antes de sair, e lembre-se do escudo de paz se a guerra estiver chegando.',
              where: 'Fortaleza + Quartel',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'or',
          label: 'Ter mais ouro',
          intro:
            '**Por quê:** o ouro abre baús, então vira relíquias e estrelas que ficam. Para ter mais, comece desperdiçando menos.',
          tags: ['or', 'gold', 'mercenaire'],
          levers: [
            {
              name: 'Resgatar tudo e economizar',
              source: 'base',
              effect:
                'Procure o ouro nas recompensas das missões, da campanha e dos eventos. Evite trocá-lo por recursos básicos no mercado: você pode produzi-los, e o reinado seguinte os apaga.',
              where: 'Missões / eventos / Mercado',
              kind: 'direct',
            },
            {
              name: 'Avaliar a opção Mercenário',
              source: 'base',
              effect:
                'Ela paga um prêmio em ouro, uma única vez, mas o jogo sorteia sua facção. Fale antes com sua aliança: você corre o risco de passar o reinado em outra facção.',
              where: 'Escolha da facção',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'vitesse',
      label: 'Ir mais rápido, pagar menos',
      icon: '⏱️',
      blurb: 'Marchas, treinamento, custos.',
      accent: '#3F767C',
      objectives: [
        {
          slug: 'marche',
          label: 'Acelerar minhas marchas',
          intro:
            '**Por quê:** um exército na estrada não ganha nada. Trajetos mais curtos são mais combates por dia e reforços que chegam a tempo.',
          tags: ['marche', 'vitesse'],
          levers: [
            {
              name: 'Acelerar todos os seus exércitos',
              source: 'amelioration',
              effect:
                '« Marcha rápida » aumenta a velocidade de marcha de todos os seus exércitos. Se os alvos continuam longe, é melhor aproximar sua Fortaleza: dá para realocá-la a cada dois dias.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Reforçar uma guarnição mais rápido',
              source: 'amelioration',
              effect:
                '« Mudança de posição rápida » leva seus reforços mais depressa a uma guarnição. Suba-a se você costuma defender com sua aliança; para farmar, ela não ajuda em nada.',
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'entrainer',
          label: 'Treinar minhas tropas mais rápido e mais barato',
          intro:
            '**Por quê:** cada combate custa tropas, ou seja, tempo e recursos. Em uma guerra longa, quem refaz os exércitos mais rápido fica com o terreno.',
          tags: ['entraînement', 'troupes', 'coût', 'efficacité'],
          levers: [
            {
              name: 'Encurtar o treinamento',
              source: 'amelioration',
              effect:
                '« Recrutamento rápido » reduz o tempo de treinamento. É sua prioridade se os dragões ficam esperando tropas com os estoques cheios.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Pagar menos pelas suas tropas',
              source: 'amelioration',
              effect:
                '« Barganha de vassalos » reduz o custo de treinamento. É sua prioridade se o treinamento para por falta de recursos.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'A eficiência rende cada vez menos',
              source: 'base',
              effect:
                'Ela reduz custos e durações, mas cada ponto economiza um pouco menos que o anterior. Compare o número exibido antes e depois de um nível para saber quando partir para outra coisa.',
              where: 'Pesquisas + relíquias preciosas',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'territoire',
      label: 'Tomar território',
      icon: '🗺️',
      blurb: 'Tiles, sedes do poder, farm.',
      accent: '#8A5C3A',
      objectives: [
        {
          slug: 'prendre-point',
          label: 'Tomar um tile ou um ponto',
          intro:
            '**Por quê:** uma conquista tem duas etapas: vencer os defensores e depois desgastar a durabilidade do local. Em um alvo grande, passe cada etapa a um exército diferente.',
          terms: ['attrition'],
          tags: ['tuile', 'point', 'vagues', 'usure'],
          levers: [
            {
              name: 'Primeiro os defensores, DEPOIS as tropas de cerco',
              source: 'tactique',
              effect:
                'Mande seus exércitos de combate, em ondas se for preciso. A tropa de cerco vem depois: ela desgasta um local três vezes mais rápido, mas é fraca contra todas as outras.',
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: 'Mandar o exército certo',
              source: 'compo',
              effect:
                'Abaixo do nível 10, a tropa que defende um tile é conhecida. Se você tem vários exércitos bons, escolha o que leva vantagem sobre ela.',
              where: 'Veja « Montar um bom exército »',
              kind: 'direct',
            },
            {
              name: 'Dividir o trabalho',
              source: 'tactique',
              effect:
                'Contra uma estrutura, o que conta é o número de tropas, não o nível dos dragões. Os mais fortes da aliança vencem os defensores, e todos os outros podem levar tropas de cerco.',
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'sieges',
          label: 'Tomar uma sede do poder',
          intro:
            '**Por quê:** as sedes do poder, do nível 1 ao nível 5, definem a classificação da sua facção. Porto Real é o maior prêmio do mapa.',
          tags: ['siège', 'port-réal', 'faction'],
          levers: [
            {
              name: 'Preparar seu dano com antecedência',
              source: 'amelioration',
              effect:
                'Antes de tudo é preciso vencer os exércitos que defendem: o dano da sua tropa vem primeiro. Depois, « Precisão de cerco » acelera o trabalho na estrutura.',
              where: 'Veja « Bater mais forte »',
              kind: 'direct',
            },
            {
              name: 'Atacar em grupo e segurar a posição',
              source: 'tactique',
              effect:
                'Marquem um horário, aproximem suas Fortalezas e façam as ondas chegarem juntas. Planejem a guarnição antes do assalto: uma sede do poder tomada ainda precisa ser mantida.',
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'farmer',
          label: 'Saber onde farmar',
          intro:
            '**Por quê:** nem todo alvo dá a mesma coisa. Parta do que está faltando e escolha o alvo mais próximo que dá isso.',
          tags: ['farm', 'xp', 'bêtes', 'chevaliers'],
          levers: [
            {
              name: 'Feras e tiles para XP',
              source: 'carte',
              effect:
                'As feras e os dragões selvagens fazem seus dragões subir; os tiles ainda dão recursos. Se os seus combates estão empatando, desça um nível: empate não rende nenhum saque.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Cavaleiros andantes para fragmentos rúnicos',
              source: 'carte',
              effect:
                'Só eles dão esses fragmentos, que pagam níveis de relíquias preciosas. Por isso, o que você tira deles vai junto para o reinado seguinte.',
              where: OU.carte,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'duree',
      label: 'Pensar no longo prazo (temporadas)',
      icon: '🗓️',
      blurb: 'O que fica, onde investir, com quem jogar.',
      accent: '#5C6396',
      objectives: [
        {
          slug: 'reset',
          label: 'Preparar a troca de reinado',
          intro:
            '**Por quê:** mais ou menos a cada 8 semanas, parte da sua conta volta ao início. Saber qual evita pagar caro pelo que vai sumir.',
          terms: ['etoiles'],
          tags: ['saison', 'reign', 'reset', 'permanent'],
          levers: [
            {
              name: 'O que você MANTÉM',
              source: 'base',
              effect:
                'Seus dragões e seus ovos, as estrelas e os hábitos deles, os níveis das suas relíquias preciosas e sua aliança. Quanto ao ouro e aos itens não gastos, pergunte a um aliado que já passou por uma troca de reinado.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'O que VOLTA ao início',
              source: 'base',
              effect:
                'O nível dos dragões, as pesquisas, os níveis da Fortaleza, o Nível de Casa e sua facção. A carne e os recursos se perdem: gaste-os enquanto ainda servem para alguma coisa.',
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'investir',
          label: 'Investir nos próximos reinados',
          intro:
            '**Por quê:** a cada reinado, todo mundo refaz os níveis e as pesquisas. A diferença duradoura entre duas contas vem do que elas investiram no que é permanente.',
          tags: ['investir', 'heirlooms', 'house level', 'priorité'],
          levers: [
            {
              name: 'Investir o que é raro no que é permanente',
              source: 'base',
              effect:
                'Invista seu ouro, suas chaves e seus Núcleos nas estrelas e nos hábitos de alguns dragões. Para o que volta ao início, use só o que você produz, principalmente no fim do reinado.',
              where: 'Estrelas + hábitos',
              kind: 'direct',
            },
            {
              name: 'Começar pelos primeiros grupos',
              source: 'heirloom',
              effect:
                'Os níveis ficam, mas os bônus dependem do seu Nível de Casa, que volta ao início. Por isso, um nível colocado em um grupo baixo rende por mais tempo em cada reinado.',
              where: OU.precieuses,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'factions',
          label: 'Escolher minha facção e minha aliança',
          intro:
            '**Por quê:** sua facção muda com o reinado, sua aliança vai com você. São os jogadores ao seu redor que decidem o que você vai conseguir tomar.',
          tags: ['faction', 'alliance', 'mercenaire'],
          levers: [
            {
              name: 'Escolher COM sua aliança',
              source: 'base',
              effect:
                'A facção é escolhida no começo do reinado, e o jogo equilibra os lados. Combinem antes, com uma segunda opção, e evitem a opção Mercenário se quiserem ficar juntos.',
              where: OU.alliance,
              kind: 'direct',
            },
            {
              name: 'O bônus vem das capitais',
              source: 'base',
              effect:
                'Nenhuma facção dá bônus por si só. Cada capital controlada dá um, que vai embora com ela: não monte seus exércitos em cima de um bônus que você pode perder amanhã.',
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
      label: 'Estou apanhando nos combates',
      icon: '😤',
      hook: 'Uma sequência de derrotas costuma ter uma causa simples. Confira nesta ordem, do grátis ao mais caro:',
      steps: [
        {
          text: 'Reveja sua composição: três dragões verdes com a mesma tropa, com capacidade completa, e um Centro escolhido pela aura.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Olhe o que você está atacando. Um alvo forte demais pede várias ondas, ou fica para depois.',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
        {
          text: 'Tire o atraso nos níveis, começando pelo Centro: a habilidade de vanguarda dele só funciona a partir do nível 16.',
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
        {
          text: 'Suba os hábitos já abertos desses três dragões, e de nenhum outro por enquanto.',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: 'Concentre suas pesquisas no dano da tropa que você usa.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
      ],
      note: 'Mude uma coisa de cada vez e releia o relatório de combate. Assim você sabe o que funcionou.',
    },
    {
      slug: 'bloque',
      label: 'Não saio do lugar…',
      icon: '🧱',
      hook: 'Quando tudo fica lento, muitas vezes é uma coisa só que segura o resto. Descubra qual:',
      steps: [
        {
          text: 'Seu exército vive na estrada? Desbloqueie mais um para tocar duas coisas ao mesmo tempo.',
          to: { cat: 'armees', obj: 'plus-d-armees' },
        },
        {
          text: 'Suas obras estão esperando? Ache o recurso que falta e reforce a produção dele.',
          to: { cat: 'ressources', obj: 'produire' },
        },
        {
          text: 'Os tiles do próximo nível não caem? Volte a investir tudo nos seus três melhores dragões.',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
        {
          text: 'Seus dragões pararam de subir? Devem estar no teto: avance na campanha.',
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
      ],
      note: 'Alguns objetivos de campanha dependem da sua aliança ou da sua facção. Se é um deles que está travando, pergunte onde seus exércitos seriam úteis.',
    },
    {
      slug: 'rattraper',
      label: 'Alcançar os jogadores mais fortes',
      icon: '📈',
      hook: 'Você não vai alcançá-los em tudo ao mesmo tempo. Mas um exército bem escolhido pode fazer bonito:',
      steps: [
        {
          text: 'Invista suas Marcas e seus Núcleos em três dragões, em vez de quinze.',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: 'Especialize-se em uma tropa: é uma só pesquisa de dano para subir, em vez de quatro.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'Guarde o que é raro para o que é permanente. É assim que a diferença diminui de um reinado para outro.',
          to: { cat: 'duree', obj: 'investir' },
        },
        {
          text: 'Enquanto isso, evite o duelo: desgaste os exércitos grandes em ondas, com sua aliança.',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
      ],
      note: 'O próximo reinado apaga a vantagem deles em níveis e pesquisas, não em estrelas. Os primeiros dias são sua melhor chance.',
    },
    {
      slug: 'quel-dragon',
      label: 'Qual dragão devo subir?',
      icon: '',
      hook: 'O dragão certo é o que tem vaga no seu exército. Então parta do exército:',
      steps: [
        {
          text: 'Ache a tropa para a qual você tem três bons dragões verdes e escolha seu Centro entre eles.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Falta um? Escolha sua tropa na página abaixo: ela cita dragões verdes de cada raridade.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'No seu trio, veja qual dragão causa mais dano e qual atributo ele usa para atacar. Ele vem primeiro, junto com o Centro.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'Dê seus recursos primeiro a esse trio. Um segundo exército já pode sair com os dragões que sobram.',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
      ],
      note: 'A raridade não decide tudo: um épico com muitas estrelas pode render mais que um lendário recém-chocado. Compare os atributos e as tropas nas fichas deles, no jogo.',
    },
    {
      slug: 'obtenir',
      label: 'Onde achar relíquias, ouro e recursos?',
      icon: '🎁',
      hook: 'Cada coisa tem sua fonte, e todas têm um caminho grátis. Vá direto à que está faltando:',
      steps: [
        {
          text: 'Relíquias: os baús, os eventos, a campanha e o mercado.',
          to: { cat: 'dragon-fort', obj: 'etoiles' },
        },
        {
          text: 'Dragões: junte as relíquias deles para chocá-los, e a incubadora te dá uma abertura por dia.',
          to: { cat: 'plus-dragons', obj: 'obtenir' },
        },
        {
          text: 'Ouro: resgate todas as suas recompensas e não o gaste com o que você pode produzir.',
          to: { cat: 'ressources', obj: 'or' },
        },
        {
          text: 'Comida, madeira, pedra e ferro: as pesquisas de produção e os tiles.',
          to: { cat: 'ressources', obj: 'produire' },
        },
      ],
    },
    {
      slug: 'comprendre',
      label: 'Não entendo o jogo',
      icon: '❓',
      hook: 'O jogo mostra muitos números, mas se apoia em poucas regras. Leia nesta ordem:',
      steps: [
        {
          text: 'Comece pelas três ideias que explicam quase tudo.',
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Aprenda qual atributo serve para atacar e qual serve para defender.',
          to: { cat: 'dragon-fort', obj: 'stats' },
        },
        {
          text: 'Veja como três dragões e uma tropa formam um exército.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Saiba o que fica no fim de um reinado antes de gastar qualquer coisa rara.',
          to: { cat: 'duree', obj: 'reset' },
        },
        {
          text: 'Ainda tem uma palavra ou uma regra que você não entendeu? Procure nas respostas.',
          to: { href: '/savoir', label: 'Todas as perguntas' },
        },
      ],
    },
    {
      slug: 'debute',
      label: 'Estou começando',
      icon: '🆕',
      hook: 'Boas-vindas a Westeros. Três leituras curtas bastam para começar bem:',
      steps: [
        {
          text: 'Entenda como se ganha um combate e o que você mantém de um reinado para outro.',
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Cuide de três coisas: a campanha, um exército e sua Fortaleza.',
          to: { cat: 'debuter', obj: 'par-ou-commencer' },
        },
        {
          text: 'Antes do seu primeiro gasto grande, leia as armadilhas a evitar.',
          to: { cat: 'debuter', obj: 'erreurs' },
        },
      ],
    },
  ],
  GLOSSARY: {
    force: {
      term: 'A Força',
      what: 'O atributo do dano físico. Ela é medida contra o Instinto do alvo e só serve para atacar.',
    },
    instinct: {
      term: 'O Instinto',
      what: 'O atributo do dano tático, medido contra a Inteligência do alvo. Na defesa, o Instinto reduz o dano físico.',
    },
    intelligence: {
      term: 'A Inteligência',
      what: 'O atributo do dano de fogo, medido contra a Iniciativa do alvo. Na defesa, a Inteligência reduz o dano tático.',
    },
    initiative: {
      term: 'A Iniciativa',
      what: 'O atributo que define a ordem de ação em cada rodada: quem tem mais age primeiro. Ela também reduz o dano de fogo sofrido.',
    },
    affinite: {
      term: 'A afinidade',
      what: 'O quanto um dragão se dá bem com um tipo de tropa, mostrado por uma cor quando você monta o exército. Verde aumenta os atributos dele; vermelha os reduz na mesma medida; neutra não muda nada.',
    },
    etoiles: {
      term: 'As estrelas (Star Rank)',
      what: 'O grau permanente de um dragão, de 1 a 10, pago com as relíquias dele. Cada estrela soma atributos e tropas, e uma a cada duas abre um hábito.',
    },
    habitudes: {
      term: 'Os hábitos',
      what: 'As cinco habilidades que um dragão desbloqueia com as estrelas, além da Ordem. Cada uma sobe do nível 1 ao nível 5 com Marcas e Núcleos, e nunca desce.',
    },
    centre: {
      term: 'O Centro',
      what: 'A posição do meio, entre os dois flancos, que o jogo chama de « vanguarda ». O dragão dela espalha sua aura por todo o exército e, a partir do nível 16, ativa sua habilidade de vanguarda.',
    },
    aura: {
      term: 'Uma aura',
      what: 'Um efeito que entra em ação na abertura do combate, antes dos primeiros golpes. A do dragão colocado no Centro alcança o exército inteiro.',
    },
    attrition: {
      term: 'O desgaste (attrition)',
      what: 'As tropas que um defensor perde não voltam entre dois ataques. Por isso, as « ondas » se somam: uma derrota pode preparar a vitória seguinte.',
    },
  },
  SOURCE_META: {
    amelioration: { label: 'Melhorias', icon: '🔬' },
    etoiles: { label: 'Estrelas (relíquias)', icon: '⭐' },
    habitudes: { label: 'Hábitos', icon: '🧬' },
    heirloom: { label: 'Relíquias preciosas', icon: '🏛️' },
    affinite: { label: 'Afinidade', icon: '🟢' },
    niveau: { label: 'Nível', icon: '📈' },
    compo: { label: 'Composição', icon: '♟️' },
    carte: { label: 'Mapa', icon: '🗺️' },
    boutique: { label: 'Loja', icon: '🛒' },
    tactique: { label: 'Tática', icon: '🎯' },
    base: { label: 'Para lembrar', icon: '📌' },
  },
};

/**
 * Being a default export, the object gets its local name from whoever imports it. Importers share
 * this one instance, and the reused levers inside it are shared as well: writing to the stars
 * lever under one objective would alter it under the other two, so treat the data as read-only and
 * copy before changing anything.
 */
export default guide;
