/*
 * Holds the Brazilian Portuguese wording of a set of strategy guides as one static object, with no
 * functions and no logic. The ui branch carries the labels shared by the hub and the guide pages,
 * while guides maps a slug-like key to a full article. An article goes from title and meta texts
 * to a lead, then ordered sections, then a faq of question and answer pairs. Array order is the
 * reading order, so moving an entry changes the argument of the text. The import is type-only and
 * disappears at build time, which leaves this module with no runtime dependency.
 */
import type { GuidesDict } from '../longGuide';

/**
 * The annotation has the literal checked against GuidesDict here, so a wrong shape is reported
 * beside the text. Sections combine h with p, list and after as needed: "O que pesa mais" has no
 * p, so a reader of this data must accept its absence. Keep {date} verbatim in updated, since
 * nothing here fills it. The star prices feed totals written by hand elsewhere: 15 + 40 + 100 +
 * 180 = 335 for 4★, plus 300 + 500 = 1.135 for 6★, plus 800 + 1.250 + 2.000 + 3.000 = 8.185 for
 * 10★. Changing one price means recomputing the later sums, including the faq answer.
 */
const dict: GuidesDict = {
  ui: {
    eyebrow: 'Guia',
    hubTitle: 'Guias de Zave ru Vizuzur: Azizarudad',
    hubLead:
      'As respostas para as perguntas que todo jogador faz: onde posicionar os dragões, qual tropa dar a eles, quais hábitos e estrelas subir, como progredir sem pagar.',
    hubMetaTitle: 'Guias de Azizarudad: posicionamento, afinidades, hábitos, estrelas',
    hubMetaDesc:
      'Zave ru Vizuzur: Azizarudad: posicionamento dos dragões, afinidades e tipos de tropa, hábitos, estrelas e relíquias, como jogar sem pagar.',
    faq: 'Perguntas frequentes',
    ctaTitle: 'Deixe a IA fazer a conta',
    ctaBody:
      'O montador de exércitos simula os combates com os seus próprios dragões (níveis, estrelas, hábitos, relíquias preciosas) e entrega seus 5 melhores exércitos, com posicionamento e tropa.',
    ctaButton: 'Montar meus exércitos',
    others: 'Os outros guias',
    updated: 'Atualizado em {date}',
  },
  guides: {
    placement: {
      title: 'Posicionamento: onde colocar seus dragões',
      metaTitle: 'Azizarudad: o posicionamento dos dragões',
      metaDesc:
        'Centro, flancos e habilidade de vanguarda: como posicionar seus três dragões em Zave ru Vizuzur: Azizarudad.',
      lead: 'Os mesmos três dragões formam exércitos diferentes conforme a posição de cada um. O posicionamento não custa nada e decide qual habilidade se ativa e quem ataca quem.',
      sections: [
        {
          h: 'Três posições, não quatro',
          p: [
            'Um exército tem três posições: o flanco esquerdo, o centro e o flanco direito. Quando o jogo fala em «vanguarda», está falando do centro. Não há um quarto dragão para achar, nem uma posição para desbloquear na frente das outras.',
            'Essas posições não valem o mesmo. O dragão do centro espalha sua aura por todo o exército, e só ele usa a habilidade de vanguarda. Por isso, escolha-o primeiro, pelo que ele traz para os outros dois, e não pelo número de poder.',
          ],
        },
        {
          h: 'A habilidade de vanguarda',
          p: [
            'Todo dragão tem uma habilidade de vanguarda, que só funciona com duas condições: estar no centro e ter pelo menos o nível 16. Em um flanco, ela não faz nada. Como os níveis voltam ao início a cada reinado, você sempre fica um tempo sem ela.',
            'Essa habilidade também pode dar um bônus a um flanco, e só a um. É o flanco esquerdo quando o centro é um Guerreiro ou uma Sentinela, e o flanco direito quando é um Campeão ou um Caçador. Por isso, inverter seus dois flancos muda o dragão que recebe o bônus.',
          ],
          list: [
            'No começo do reinado, leve seu centro ao nível 16 antes dos outros dois.',
            'Leia o bônus na ficha do dragão e coloque desse lado quem vai aproveitá-lo melhor.',
            'Se trocar o centro, reveja seus flancos: o lado beneficiado pode ter mudado.',
          ],
        },
        {
          h: 'Quem ataca quem',
          p: [
            'Cada posição fica de frente para uma posição inimiga: é a linha dela. Uma habilidade mira a «mesma linha», uma linha vizinha ou qualquer uma, e o texto dela diz qual. Salvo indicação em contrário, um flanco ataca a própria linha, depois o centro, nunca o flanco oposto. Já o centro alcança todas as linhas.',
            'Por isso, o posicionamento decide quem trabalha junto. Um dragão que enfraquece a própria linha só ajuda os aliados capazes de atingir aquele alvo: do lado oposto ao do seu atacante, ele prepara um inimigo que esse atacante talvez nunca acerte. Leia as três ordens e veja quem cada efeito atinge.',
          ],
        },
        {
          h: 'Vinte e quatro testes para um único trio',
          p: [
            'Há seis maneiras de posicionar três dragões, e cada uma pode ser usada com quatro tipos de tropa: vinte e quatro combinações. Para comparar duas no jogo, mude uma coisa só e ataque alvos parecidos. Repita o teste, porque algumas ordens disparam ao acaso e um único relatório pode enganar.',
            'Testar tudo assim custaria muitas tropas. O montador de exércitos do Korvane simula essas combinações com seus dragões do jeito que estão e indica o posicionamento e a tropa que se saem melhor. Só falta você confirmar em um relatório de combate de verdade.',
          ],
        },
      ],
      faq: [
        {
          q: 'A vanguarda é uma quarta posição?',
          a: 'Não. É o nome que o jogo dá ao centro: um exército só tem três posições.',
        },
        {
          q: 'Por que minha habilidade de vanguarda não funciona?',
          a: 'O dragão está em um flanco, ou ainda não chegou ao nível 16. As duas condições são necessárias ao mesmo tempo, e o nível precisa ser reconquistado a cada reinado.',
        },
        {
          q: 'O posicionamento muda mesmo o resultado?',
          a: 'Sim: ele define a aura do exército, a habilidade de vanguarda ativa, o flanco beneficiado e os alvos de cada um. Não compensa uma grande diferença de nível, mas pode virar um combate apertado.',
        },
      ],
    },
    affinities: {
      title: 'Afinidades: qual tropa escolher',
      metaTitle: 'Azizarudad: afinidades e tipos de tropa',
      metaDesc:
        'Afinidade verde, vantagens e melhorias: como escolher a tropa de um exército em Zave ru Vizuzur: Azizarudad.',
      lead: 'A tropa de um exército age duas vezes: nos atributos dos seus dragões e diante da tropa adversária. O primeiro efeito é o mais forte, e o único que só depende de você.',
      sections: [
        {
          h: 'Um exército, uma única tropa',
          p: [
            'Os três dragões de um exército lideram o mesmo tipo de tropa. Quatro tipos servem para lutar: cavalaria, lanceiros, arqueiros e escudos. O cerco é um caso à parte: fraco contra todos os outros, serve para desgastar as construções depois de vencidos os defensores.',
            'A tropa só pode ser trocada na fortaleza ou em uma guarnição. Um exército em marcha fica com a tropa com que saiu: olhe seu alvo antes de enviá-lo, não no caminho.',
          ],
        },
        {
          h: 'Verde, neutra ou vermelha',
          p: [
            'Cada dragão tem uma afinidade com cada tropa, mostrada por uma cor quando você monta o exército. A verde dá +20% aos atributos dele; a vermelha, −20%; a neutra, nada. Ela conta dragão por dragão: no mesmo exército, um pode ter o bônus e o vizinho ficar sem.',
            'A afinidade de cerco não conta nos combates de dragões. E hoje ela é a única que às vezes é vermelha. Por isso, o prejuízo que merece atenção é mais discreto: um dragão neutro em uma vaga que um dragão verde poderia ocupar.',
          ],
          list: [
            'Procure primeiro a tropa que deixa seus três dragões no verde.',
            'Se nenhuma conseguir, garanta o verde para o dragão que mais causa dano. Um neutro se justifica quando a ordem dele faz o trio funcionar.',
            'Não copie a tropa «da moda» no seu servidor: o valor dela vem dos dragões de quem a usa.',
          ],
        },
        {
          h: 'O triângulo das tropas',
          p: [
            'O chamado triângulo é um ciclo de quatro. A cavalaria vence os escudos, os escudos vencem os arqueiros, os arqueiros vencem os lanceiros e os lanceiros vencem a cavalaria. A tropa em vantagem ganha cerca de 7% em cada golpe, e a outra perde o mesmo tanto.',
            'É útil, mas pesa menos que uma afinidade verde. Largar uma tropa verde por essa vantagem, na maioria das vezes, faz você perder mais do que ganha. Só busque a vantagem contra uma tropa que você viu ou espionou, e de preferência com outro exército, que já seja verde no tipo certo.',
          ],
        },
        {
          h: 'O que pesa mais',
          list: [
            'As melhorias da sua tropa, tanto de dano quanto de defesa. Elas contam pouco no começo do reinado e passam na frente do resto conforme você as sobe.',
            'A afinidade verde: +20% de atributos para cada dragão que a tem, de graça e desde o primeiro dia.',
            'Uma capital controlada pela sua facção: algumas dão +5% a um tipo de tropa, enquanto não mudarem de mãos.',
            'O triângulo: ±7%, mas conforme o adversário, ou seja, ora a seu favor, ora contra você.',
          ],
          after: [
            'Esses quatro efeitos nem sempre apontam para a mesma tropa. O montador de exércitos pesa todos juntos, com as melhorias e as capitais que você informa.',
          ],
        },
      ],
      faq: [
        {
          q: 'O que uma afinidade verde dá?',
          a: '+20% aos atributos do dragão, enquanto o exército dele liderar essa tropa. Os outros dois dragões só têm esse bônus se também forem verdes.',
        },
        {
          q: 'Qual tropa vence qual?',
          a: 'A cavalaria vence os escudos, que vencem os arqueiros, que vencem os lanceiros, que vencem a cavalaria. A vantagem é de cerca de 7% por golpe.',
        },
        {
          q: 'A afinidade de cerco conta?',
          a: 'Não nos combates de dragões. Então não tire um dragão dos seus exércitos de combate só porque ele é vermelho com cerco.',
        },
      ],
    },
    habits: {
      title: 'Hábitos: quais subir',
      metaTitle: 'Azizarudad: os hábitos dos dragões',
      metaDesc:
        'Desbloqueio, marcas, núcleos e prioridades: como subir os hábitos em Zave ru Vizuzur: Azizarudad.',
      lead: 'Os hábitos ficam de um reinado para outro, e os recursos para subi-los são raros. Por isso, é melhor saber para onde vai cada núcleo antes de gastá-lo.',
      sections: [
        {
          h: 'Um hábito a cada duas estrelas',
          p: [
            'Cada dragão tem cinco hábitos, que se somam à ordem dele. São as estrelas que os abrem, não o nível, e sempre na mesma sequência:',
          ],
          list: [
            '2 estrelas: hábito 1',
            '4 estrelas: hábito 2',
            '6 estrelas: hábito 3',
            '8 estrelas: hábito 4',
            '10 estrelas: hábito 5',
          ],
        },
        {
          h: 'Subir um hábito',
          p: [
            'Um hábito aberto sobe do nível 1 ao nível 5, e o efeito cresce a cada passo. Cada passo custa dois recursos: marcas da linhagem (a raça do dragão) e núcleos da raridade dele. Por isso, um núcleo lendário só serve para lendários.',
            'Isso mostra quais dragões concorrem entre si. Dois dragões da mesma raça disputam suas marcas; dois da mesma raridade, seus núcleos. Se não têm nem uma nem outra em comum, você pode subir os dois sem que um atrase o outro.',
          ],
        },
        {
          h: 'Quais subir primeiro',
          list: [
            'Os do seu exército principal. É ele que trava seus combates mais difíceis, e é aí que um pequeno ganho muda o desfecho.',
            'Os que afetam vários dragões. Fortalecer os aliados ou enfraquecer o inimigo beneficia o trio inteiro.',
            'Os que combinam com o papel do dragão: o dano para um atacante, a sobrevivência para um tanque. Quando um hábito reforça a ordem, em geral o quinto, olhe para ele com atenção.',
            'Os que agem em todo combate, antes dos que dependem de uma condição que seu trio raramente cumpre. O nome não basta: leia o efeito.',
          ],
          after: [
            'Não gaste nada com um dragão que fica no banco, mesmo lendário. Os hábitos dele não fazem nada enquanto ele não luta, e sempre haverá tempo de subi-los no dia em que ele tiver uma vaga.',
          ],
        },
        {
          h: 'A vanguarda não é um hábito',
          p: [
            'A habilidade de vanguarda segue outras regras. Ela não pede estrelas, marcas nem núcleos: ativa-se quando o dragão está no centro e tem o nível 16. Já os hábitos não dependem do nível dele, e você os encontra intactos no começo do reinado seguinte.',
          ],
        },
      ],
      faq: [
        {
          q: 'Quando o quinto hábito é desbloqueado?',
          a: 'Com 10 estrelas, o máximo. É um objetivo distante: avalie um dragão pelos hábitos que você pode abrir em breve.',
        },
        {
          q: 'O que é preciso para subir um hábito?',
          a: 'Marcas da linhagem do dragão e núcleos da raridade dele. O jogo mostra o custo de cada nível: leia antes de começar.',
        },
        {
          q: 'A habilidade de vanguarda é um hábito?',
          a: 'Não. Ela não está entre os cinco e só depende da posição e do nível do dragão.',
        },
      ],
    },
    stars: {
      title: 'Estrelas: onde investir suas relíquias',
      metaTitle: 'Azizarudad: estrelas e custo em relíquias',
      metaDesc:
        'O que uma estrela dá, quanto custa em relíquias e quais dragões subir em Zave ru Vizuzur: Azizarudad.',
      lead: 'Uma estrela fortalece um dragão para sempre, mas cada uma custa mais que a anterior. O segredo é saber em qual parar e com quais dragões ir além.',
      sections: [
        {
          h: 'O que uma estrela dá',
          list: [
            'Atributos: cerca de +20% dos atributos básicos do dragão a cada nível de estrela.',
            'Tropas: o dragão leva mais, então bate mais forte e aguenta mais tempo.',
            'Hábitos: um novo a cada nível par de estrela. Em alguns dragões, a ordem também ganha um efeito em uma estrela específica.',
          ],
          after: [
            'Acima de tudo, as estrelas sobrevivem à temporada, enquanto os níveis dos dragões voltam ao início. No primeiro dia de um reinado, é com elas que você sai na frente.',
          ],
        },
        {
          h: 'Quanto custa cada nível de estrela',
          p: [
            'As estrelas são pagas com as relíquias do próprio dragão: as de outro não contam. Este é o preço de cada nível para um dragão épico; para outra raridade, leia o custo exibido no jogo.',
          ],
          list: [
            '1★ (eclosão): 15 relíquias',
            '2★: 40 · 3★: 100 · 4★: 180',
            '5★: 300 · 6★: 500 · 7★: 800',
            '8★: 1.250 · 9★: 2.000 · 10★: 3.000',
          ],
        },
        {
          h: 'Concentrar, e mirar nos níveis pares',
          p: [
            'Você não escolhe o que sai de um baú, mas escolhe o baú, o evento e o que pega no mercado. Direcione todas essas escolhas para os dragões do seu exército principal. Uma estrela em um dragão que luta serve todo dia; em um dragão reserva, ela fica esperando.',
            'Entre esses dragões, avance de nível par em nível par, porque cada um abre um hábito. Um épico chega a 4★ com 335 relíquias no total, e a 6★ com 1.135. Só o último nível pede 3.000: leve o trio todo a um bom patamar antes de empurrar um único dragão até o fim.',
          ],
        },
        {
          h: 'O que acontece com as relíquias que sobram?',
          p: [
            'Quando um dragão está no máximo, as novas relíquias dele viram pó, que você troca no mercado. Ou seja, elas não se perdem, mas isso não é motivo para ir atrás delas: guarde suas chaves para um baú cujos dragões ainda têm estrelas a ganhar.',
          ],
        },
      ],
      faq: [
        {
          q: 'As estrelas se perdem na nova temporada?',
          a: 'Não, elas são permanentes, como os hábitos. O que volta ao início são os níveis, as melhorias e o nível de Casa.',
        },
        {
          q: 'Quantas relíquias são necessárias para 10 estrelas?',
          a: 'Para um dragão épico, 8.185 no total, contando a eclosão. Só a décima estrela custa 3.000.',
        },
        {
          q: 'Vale a pena subir as estrelas de todos os dragões?',
          a: 'Pegue as estrelas para as quais você já tem as relíquias, já que elas não servem para nenhum outro dragão. Mas não gaste ouro nem chaves com um dragão que você não usa.',
        },
      ],
    },
    'free-to-play': {
      title: 'Free-to-play: progredir sem pagar',
      metaTitle: 'Azizarudad sem pagar (F2P): as prioridades',
      metaDesc:
        'Um exército, uma tropa e os recursos grátis da temporada: como progredir sem pagar em Zave ru Vizuzur: Azizarudad.',
      lead: 'Sem pagar, você vai ter menos relíquias e núcleos que outros jogadores. O que está nas suas mãos é não desperdiçar nenhum e pegar tudo o que a temporada dá.',
      sections: [
        {
          h: 'Um exército de cada vez',
          p: [
            'O jogo permite cinco exércitos, ou seja, quinze vagas para preencher, mas um combate só opõe três dragões a outros três. Recursos espalhados por quinze dragões nunca se juntam no mesmo combate. Consolide um exército e só então passe ao próximo; até lá, os outros fazem as tarefas pequenas com o que você tem.',
            'O mais difícil é escolher esses três dragões, porque os mais raros nem sempre formam o melhor trio. Registre seu fosso no Korvane: o montador busca seus melhores exércitos entre os dragões que você tem, e o primeiro deles mostra quais subir.',
          ],
        },
        {
          h: 'Uma única tropa, a certa',
          p: [
            'As melhorias de dano e de defesa são separadas por tropa e precisam ser refeitas a cada reinado. Quem investe nas quatro avança devagar em todas. Pegue a tropa com a qual seus dragões principais são verdes e suba essa primeiro: você soma a afinidade às melhorias. Se o seu segundo exército puder usar a mesma, ele aproveita sem custo extra.',
          ],
        },
        {
          h: 'Estrelas e hábitos para os titulares',
          list: [
            'Relíquias: quando puder escolher, pegue as de um dragão do seu exército, e guarde suas chaves de evento para o dia em que um deles estiver em destaque.',
            'Marcas: servem para uma raça inteira. As que você dá a um reserva vão faltar ao titular da mesma raça.',
            'Núcleos: servem para uma raridade inteira. Não os gaste com um dragão novo antes de saber qual vaga ele vai ocupar.',
          ],
        },
        {
          h: 'O que a temporada dá de graça',
          list: [
            'A carne dá níveis sem combate. Ela se perde no fim do reinado: use-a assim que seu exército principal puder subir.',
            'As cidades controladas rendem sem que você compre nada. Leia o que cada uma dá e esteja lá quando sua aliança atacar uma.',
            'Depois de desbloquear a melhoria, os conflitos permitem lutar contra os defensores das suas próprias casas para ganhar XP.',
            'As missões diárias dão pouco de cada vez, mas voltam todos os dias do reinado. Faça-as primeiro quando tiver pouco tempo.',
            'Os santuários controlados dão pergaminhos do Senhor dos Dragões: mais um motivo para jogar em uma aliança ativa.',
          ],
        },
        {
          h: 'Saber quem subir antes de gastar',
          p: [
            'Seu melhor exército de hoje costuma ser feito dos dragões que você subiu primeiro, não dos melhores que você tem. No montador de exércitos, ative «Como se todos os meus dragões fossem nível 50»: a diferença de nível some, e você vê os exércitos que vale a pena buscar. Se um dragão esquecido ganhar uma vaga ali, dê carne a ele primeiro, e seus núcleos quando ele provar seu valor.',
          ],
        },
      ],
      faq: [
        {
          q: 'Dá para jogar bem Azizarudad sem pagar?',
          a: 'Sim, se você aceitar ter menos exércitos fortes e menos estrelas do que quem gasta muito. A afinidade, o posicionamento e os ataques em ondas com sua aliança não se compram.',
        },
        {
          q: 'Qual é a prioridade de quem joga de graça?',
          a: 'Um exército de três dragões verdes com a mesma tropa. Dê a ele sua carne, suas melhorias, suas marcas e seus núcleos antes de reforçar os próximos.',
        },
        {
          q: 'A carne passa de um reinado para outro?',
          a: 'Não, ela desaparece no fim do reinado. Não adianta guardar para o próximo.',
        },
      ],
    },
  },
};

/**
 * Importers receive this one object, not a copy, and it is not frozen: assigning to a field would
 * change the text for the other importers too, so build new strings when filling placeholders.
 * Facts are repeated as prose, with nothing linking them. The level 16 condition appears in the
 * placement section, its list, its faq and again under habits; the 20% affinity and 7% triangle
 * figures also recur in the affinities faq. The "vinte e quatro" combinations come from 3 × 2 × 1
 * = 6 placements times 4 troop types, so a fifth fighting troop would make it thirty, in the
 * heading as well as the paragraph.
 */
export default dict;
