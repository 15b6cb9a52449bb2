import type { TextesCommandants } from '../../textesCommandants';

const REGLE = 'Bônus: este efeito só evolui nos ranks 1, 10 e 20.';

const commandants: TextesCommandants = {
  honneurs: 'Honrarias de comandante',
  traits: {
    cunning: 'Astúcia',
    dominant: 'Dominância',
    nimble: 'Agilidade',
    relentless: 'Implacabilidade',
    ruthless: 'Brutalidade',
    stalwart: 'Lealdade',
    volatile: 'Volatilidade',
    willful: 'Obstinação',
  },
  raretes: { common: 'Comum', uncommon: 'Incomum', rare: 'Raro', epic: 'Épico', legendary: 'Lendário' },
  talents: {
    talent_commander_youngrhaenyra_slot1_01: {
      nom: 'O Deleite do Reino',
      texte: [
        'Durante todo o combate: seus 3 dragões sofrem até 8% a menos de dano e ganham até 8% de Iniciativa.',
        REGLE,
        'Com um dragão com o traço Agilidade no exército, eles também sofrem até 4% a menos de dano de fogo.',
      ],
    },
    talent_commander_youngrhaenyra_slot2_01: {
      nom: 'Conselho Veloz',
      texte: [
        'Início de cada rodada: seu dragão com menos tropas tem até 50% de chance de ganhar Resistência por 1 rodada.',
        'Resistência: 20% a menos de dano sofrido.',
        'A chance é ×1,5 com um dragão com o traço Agilidade no exército.',
        REGLE,
        'Um dragão com Resistência também ganha até 10% de Iniciativa.',
      ],
    },
    talent_commander_youngrhaenyra_slot3_01: {
      nom: 'O Acerto de Contas da Herdeira',
      texte: [
        'Rodadas 3 e 6: o dragão inimigo que causou mais dano fica Enfraquecido e Lento por 2 rodadas.',
        'Enfraquecido: até 15% a menos de dano causado.',
        'Lento: até 15% a menos de Iniciativa.',
        'Se um inimigo já estiver Enfraquecido ou Lento, é a vez do próximo.',
        'Os dois efeitos duram 1 rodada a mais com um dragão com o traço Lealdade no exército.',
        REGLE,
        'O alvo também sofre até 5% a mais de dano.',
      ],
    },
    talent_commander_corlys_slot1_01: {
      nom: 'A Serpente Marinha',
      texte: [
        'Rodada 1: cada dragão inimigo tem até 50% de chance de ficar Vulnerável por 3 rodadas. A chance é ×1,5 com um dragão com o traço Astúcia no exército.',
        'Vulnerável: 10% a mais de dano sofrido.',
        REGLE,
        'Inimigos Vulneráveis também causam até 5% a menos de dano aos seus dragões.',
      ],
    },
    talent_commander_corlys_slot2_01: {
      nom: 'Bloqueio',
      texte: [
        'Início de cada rodada: o dragão inimigo mais forte recebe 1 acúmulo de Bloqueio (máx. 5). Cada acúmulo reduz em até 3% o dano que ele causa.',
        REGLE,
        'Com um dragão com o traço Implacabilidade no exército, cada acúmulo também reduz em até 2% a Iniciativa dele.',
      ],
    },
    talent_commander_corlys_slot3_01: {
      nom: 'A Armadilha de Derivamarca',
      texte: [
        'Rodadas 2, 4 e 6: os dragões inimigos recebem até 30% a menos de cura por 2 rodadas.',
        'Nessas rodadas, seus dragões sofrem até 5% a menos de dano.',
        REGLE,
        'Com um dragão com o traço Astúcia no exército, a cura cai até 10% a mais.',
      ],
    },
    talent_commander_daemon_slot1_01: {
      nom: 'O Príncipe Rebelde',
      texte: [
        'Rodada 2: uma salva de fogo atinge 3 dragões inimigos e causa até 120% de dano de fogo.',
        REGLE,
        'Com um dragão com o traço Volatilidade no exército, os alvos também sofrem Queimadura por até 3 rodadas.',
      ],
    },
    talent_commander_daemon_slot2_01: {
      nom: 'Coberto de Ouro',
      texte: [
        'Durante todo o combate: seu dragão do flanco direito causa até 20% a mais de dano de fogo.',
        REGLE,
        'Se esse dragão tiver o traço Brutalidade, o dano físico e o tático dele também sobem até 10%.',
      ],
    },
    talent_commander_daemon_slot3_01: {
      nom: 'Sem Trégua',
      texte: [
        'Início de cada rodada: cada dragão inimigo recebe 1 acúmulo de Sem Trégua (máx. 5). Cada acúmulo aumenta em até 2% o dano que ele sofre.',
        REGLE,
        'Ao atacar outros jogadores, seus dragões causam até 5% a mais de dano.',
      ],
    },
    talent_commander_criston_slot1_01: {
      nom: 'O Fazedor de Reis',
      texte: [
        'Durante todo o combate: seu dragão da vanguarda tem o efeito Reflexo.',
        'Reflexo: devolve ao atacante até 15% do dano sofrido.',
        'Reflexo é ×1,5 se o seu dragão da vanguarda tiver o traço Lealdade.',
        REGLE,
        'Seu dragão da vanguarda também sofre até 5% a menos de dano.',
      ],
    },
    talent_commander_criston_slot2_01: {
      nom: 'O Desafio da Vanguarda',
      texte: [
        'Início de cada rodada: seu dragão da vanguarda ganha 1 acúmulo de Desafio (máx. 6) para cada dragão inimigo que perdeu mais de 25% das tropas.',
        'Cada acúmulo aumenta em até 4% o dano que ele causa.',
        REGLE,
        'Dragão da vanguarda com Dominância: começa o combate com até 3 acúmulos.',
        'Dragão da vanguarda com Lealdade: cada acúmulo também reduz em até 1% o dano que ele sofre.',
      ],
    },
    talent_commander_criston_slot3_01: {
      nom: 'Atacar e Sumir',
      texte: [
        'Rodadas 1, 3 e 5: seus 2 dragões dos flancos ganham Vantagem e Esquiva por 1 rodada.',
        'Vantagem: até 15% a mais de dano causado.',
        'Esquiva: até 15% de chance de ignorar cada golpe.',
        REGLE,
        'Com um dragão com o traço Dominância no exército, eles também ganham até 6% de Iniciativa.',
      ],
    },
    talent_commander_youngalicent_slot1_01: {
      nom: 'A Graça dos Sete',
      texte: [
        'Início do combate: cada um dos seus dragões tem até 60% de chance de ganhar Resistência por 2 rodadas.',
        'Resistência: 20% a menos de dano sofrido.',
        REGLE,
        'Com um dragão com o traço Obstinação no exército, Resistência dura até 3 rodadas a mais.',
      ],
    },
    talent_commander_youngalicent_slot2_01: {
      nom: 'Aço sob a Seda',
      texte: [
        'Rodadas 2, 5 e 8: seu dragão que perdeu mais tropas recupera até 8% delas.',
        'Ele também fica imune a Sangramento, Pânico e Queimadura por 1 rodada.',
        REGLE,
        'Com um dragão com o traço Astúcia no exército, ele recupera até 3% a mais.',
      ],
    },
    talent_commander_youngalicent_slot3_01: {
      nom: 'O Farol dos Hightower',
      texte: [
        'Rodada 1: todo o seu exército tem até 60% de chance de ganhar Golpe Inicial.',
        'Golpe Inicial: o dragão age antes de quem não o tem.',
        'A cada rodada: quando seu dragão da vanguarda controla um inimigo, ele tem até 40% de chance de controlar mais 1.',
        'Controle: atordoar, desestabilizar, sobrepujar ou confundir.',
        REGLE,
        'Se o seu dragão da vanguarda tiver o traço Obstinação, essa chance sobe até 15%.',
      ],
    },
  },
};

export default commandants;
