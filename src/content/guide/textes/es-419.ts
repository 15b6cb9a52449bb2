/*
 * Holds the Latin American Spanish text of a game guide as one typed constant and exports it.
 * Place names and advice entries that recur are declared first, then reused inside the large
 * object, so a wording change reaches each spot that uses the constant. Within that object,
 * categories contain objectives and objectives contain levers, while situations and glossary terms
 * connect to them through string keys. There is no logic here: order in the arrays and agreement
 * between keys are what a maintainer has to preserve. Slugs, keys and tags are mostly French
 * identifiers, not display text, so they stay as they are when the Spanish wording changes.
 */
import type { GuideData, GuideLever } from '../guide';

/** The places of the game that several levers name. */
const OU = {
  armee: 'Constructor de ejércitos',
  centre: 'Constructor de ejércitos (posición Centro)',
  tactiques: 'Fortaleza › Tácticas de guerra',
  infrastructure: 'Fortaleza › Infraestructura',
  soins: 'Fortaleza › Cuidado de dragones',
  carte: 'Mapa del mundo',
  rappel: 'Para recordar',
  precieuses: 'Reliquias preciadas',
  reliques: 'Reliquias del dragón',
  experience: 'Combate / carne',
  alliance: 'Alianza',
  habitudes: 'Hábitos del dragón',
  attaque: 'Táctica de ataque',
  achats: 'Cofres / Mercado / Tienda',
  ecloserie: 'Cofres del criadero / Mercado',
  marche: 'Mercado',
};

// the levers that serve several objectives
const ETOILES: GuideLever = {
  name: 'Ganar una estrella',
  source: 'etoiles',
  effect:
    'Cada estrella aumenta las cuatro estadísticas del dragón y las tropas que lleva. Se paga con sus propias reliquias y la conservas de un reinado a otro.',
  where: OU.reliques,
  kind: 'direct',
};
/**
 * Listed in three objectives: hitting harder, striking first and making a dragon progress. The
 * level 16 threshold is written out again in the lever about choosing the Centro first, in the
 * first situation's step about levels and in the glossary entry for the Centro, so a changed
 * threshold has to be edited in all of them. Unlike stars, levels are lost: the guide says
 * elsewhere that each reign puts dragons back at level 1, which is why this text promises nothing
 * lasting.
 */
const NIVEAU: GuideLever = {
  name: 'Subir el nivel del dragón',
  source: 'niveau',
  effect:
    'El nivel hace crecer las estadísticas y la capacidad de tropas, y se gana jugando. Lleva primero a tu dragón del Centro al nivel 16: antes, su habilidad de vanguardia no funciona.',
  where: OU.experience,
  kind: 'direct',
};
/**
 * Shared by the objectives on hitting harder and on making a dragon progress. The 20 % figure
 * appears only here; the glossary entry says that red lowers the statistics by the same amount
 * green raises them, so the two texts depend on each other. By those rules a statistic of 100
 * becomes 120 with a green troop, stays 100 with a neutral one and drops to 80 with a red one. If
 * the bonus and the penalty ever differ, the glossary sentence has to change as well.
 */
const AFFINITE: GuideLever = {
  name: 'Jugar con afinidad VERDE',
  source: 'affinite',
  effect:
    'Un dragón que lleva una tropa verde para él gana +20 % de estadísticas, sin gastar nada. Busca la tropa que ponga en verde a tus tres dragones.',
  where: OU.armee,
  kind: 'direct',
};
/**
 * Marked as a bonus, whereas the other three shared levers are direct, and placed after stronger
 * advice in the three objectives that list it. The text separates owning a rank from having it
 * active: ranks survive a reign, but the Nivel de Casa that unlocks their group starts over. The
 * lever about starting with the first groups, under investing for future reigns, relies on the
 * same rule, so both must tell the same story. The source key is heirloom, which is also how the
 * label table at the end of the guide names this origin.
 */
const PRECIEUSES: GuideLever = {
  name: 'Desarrollar tus reliquias preciadas',
  source: 'heirloom',
  effect:
    'El árbol Crecimiento de dragón suma pequeños bonos de daño, defensa y estadísticas. Sus rangos son tuyos para siempre, pero solo se activan cuando tu Nivel de Casa desbloquea su grupo.',
  where: OU.precieuses,
  kind: 'bonus',
};

/**
 * Several strings must match across the object. A step's cat and obj pair names a category slug
 * and an objective slug inside it: combats with bonne-armee leads to «Armar un buen ejército».
 * Renaming a slug means updating each step that points to it; one step uses an href and its own
 * label instead. Entries in terms are GLOSSARY keys, and each lever's source is a SOURCE_META key.
 * Some where texts quote a label, as in «Golpear primero», so rewording that label leaves the
 * quotation behind. Double asterisks mark emphasis within intros and belong to the text.
 */
const guide: GuideData = {
  GUIDE: [
    {
      slug: 'debuter',
      label: 'Estoy empezando',
      icon: '🧭',
      blurb: 'Lo básico, las prioridades, las trampas.',
      accent: '#7C6A4E',
      objectives: [
        {
          slug: 'le-jeu',
          label: 'Entender la lógica del juego',
          intro:
            '**Por qué leer esto:** casi todas tus decisiones salen de tres ideas. Un combate se gana en la **preparación**, y una cuenta se construye sobre lo que es **permanente**.',
          terms: ['etoiles', 'attrition'],
          levers: [
            {
              name: 'Todo se decide ANTES del combate',
              source: 'base',
              effect:
                'Un ejército son 3 dragones y un solo tipo de tropa. El combate se desarrolla solo, en 10 rondas como máximo: a ti te toca elegir los dragones, su posición y su tropa.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Las estrellas se quedan, los niveles no',
              source: 'base',
              effect:
                'Un reinado dura unas 8 semanas; después, los niveles, las investigaciones y la Fortaleza empiezan de nuevo. Conservas tus dragones, sus estrellas y sus hábitos: ahí es donde crece tu cuenta.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Un defensor se desgasta',
              source: 'base',
              effect:
                'Un defensor no recupera sus tropas entre dos ataques. Por eso, un objetivo demasiado fuerte para un ejército puede caer con el siguiente. Contra un jugador, no pierdas tiempo: puede pedir refuerzos.',
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'par-ou-commencer',
          label: 'Saber por dónde empezar',
          intro:
            '**Tus primeros días** se resumen en tres prioridades. Mientras avancen, lo demás puede esperar.',
          levers: [
            {
              name: 'Seguir la campaña',
              source: 'base',
              effect:
                'Sus objetivos te dicen qué hacer a continuación y te recompensan por hacerlo. También es la que sube el nivel máximo de tus dragones: si la dejas de lado, los frenas.',
              where: 'Campaña',
              kind: 'direct',
            },
            {
              name: 'Armar UN buen ejército',
              source: 'compo',
              effect:
                'Elige tres dragones verdes con la misma tropa y dales prioridad: carne, tropas, investigaciones. Un ejército sólido conquista casillas que a tres ejércitos mediocres les saldrían muy caras. Tus otros dragones ya pueden ocuparse de las pequeñas.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'No dejar nunca parada la Fortaleza',
              source: 'amelioration',
              effect:
                'Sus niveles abren los edificios y las investigaciones, y la campaña pide el nivel 10 antes de que acabe el reinado. Mantén ocupados a tus constructores e inicia la construcción más larga antes de desconectarte.',
              where: 'Fortaleza',
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'erreurs',
          label: 'Evitar los errores de principiante',
          intro: '**Tres trampas** les cuestan semanas a los jugadores nuevos. Evitarlas no cuesta nada.',
          levers: [
            {
              name: 'No subir todos tus dragones a la vez',
              source: 'base',
              effect:
                'Un dragón que se queda en el foso no gana ningún combate. Reserva tu carne, tus Marcas y tus Núcleos para los que tienen un puesto en un ejército.',
              where: 'Foso de Dragones',
              kind: 'direct',
            },
            {
              name: 'No confiar solo en la cifra de poder',
              source: 'affinite',
              effect:
                'El poder no cuenta la afinidad, ni la colocación, ni cómo se entienden los dragones. Mira los colores antes que la cifra: un dragón neutro se pierde el bono que tendría uno verde.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'No gastar nada sin saber para quién',
              source: 'base',
              effect:
                'Abrir un cofre no deja de ser un sorteo. Decide primero qué dragón quieres reforzar y luego mira qué cofre o qué oferta contiene sus reliquias.',
              where: OU.achats,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'combats',
      label: 'Ganar mis combates',
      icon: '⚔️',
      blurb: 'Daño, supervivencia, composición.',
      accent: '#A8503A',
      objectives: [
        {
          slug: 'frapper-plus-fort',
          label: 'Golpear más fuerte',
          intro:
            '**Por qué:** sin vencedor tras 10 rondas, el combate se estanca y no da botín. Tu daño viene de tus dragones, pero también de su **tipo de tropa**:',
          terms: ['affinite', 'force', 'intelligence', 'instinct', 'centre'],
          tags: ['dégâts', 'puissance', 'attaque', 'type de troupe', 'affinité'],
          levers: [
            {
              name: 'Mejorar el daño de TU tropa',
              source: 'amelioration',
              effect:
                'Cada tropa tiene su propia investigación de daño, que sirve a todos los ejércitos de ese tipo. Sube a fondo la que usas en vez de un poco las cuatro.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Mejorar la estadística que golpea',
              source: 'amelioration',
              effect:
                'La Fuerza impulsa el daño físico; el Instinto, el táctico; la Inteligencia, el de fuego. Lee la Orden de tu mejor atacante y sube su estadística y el daño de su raza.',
              where: OU.soins,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
            AFFINITE,
            {
              name: 'Subir los hábitos ofensivos',
              source: 'habitudes',
              effect:
                'Empieza por el dragón que más daño hace en tus informes de combate. Lee el efecto antes de pagar: un bono de fuego no le sirve de nada a un dragón que hace daño físico.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Buscar el hábito que refuerza la Orden',
              source: 'habitudes',
              effect:
                'El hábito de conjunto, a menudo el quinto, mejora la Orden del dragón. El de Cola de Humo, por ejemplo, se abre con 10★: es un proyecto a largo plazo, para un dragón que vas a seguir usando.',
              where: 'Hábitos + Orden del dragón',
              kind: 'direct',
            },
            {
              name: 'Preferir los hábitos que sirven al trío',
              source: 'habitudes',
              effect:
                'Un hábito que refuerza a los aliados o debilita al enemigo beneficia a varios atacantes. Búscalos en tus tres dragones, empezando por el del Centro.',
              where: 'Hábitos de los tres dragones',
              kind: 'direct',
            },
            PRECIEUSES,
            {
              name: 'Contrarrestar una tropa que ya VISTE',
              source: 'tactique',
              effect:
                'La caballería vence a los escudos, que vencen a los arqueros, que vencen a los lanceros, que vencen a la caballería. Se gana menos que con una afinidad verde: no sacrifiques tus verdes por contrarrestar.',
              where: 'Espionaje + Constructor de ejércitos',
              kind: 'bonus',
            },
          ],
          refine: {
            question: '¿Qué tropa usas?',
            options: [
              {
                slug: 'piquier',
                label: 'Lanceros',
                intro: 'Esto es lo que hace golpear más fuerte a un ejército de **lanceros**:',
                levers: [
                  {
                    name: 'Mejorar el daño de los lanceros',
                    source: 'amelioration',
                    effect:
                      'Sube «Daño de los piqueros» antes que el daño de las demás tropas. Tus lanceros tienen ventaja sobre la caballería y sufren contra los arqueros.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Alinear dragones VERDES con lanceros',
                    source: 'affinite',
                    effect:
                      'Entre los legendarios, por ejemplo: Syrax, Caraxes, Carmesí, Venator o Vermithor. Entre los épicos: Rhysarion, Vaeldra o Tessarion. Entre los raros: Jagadrix o Bevlorin.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'arc',
                label: 'Arqueros',
                intro: 'Esto es lo que hace golpear más fuerte a un ejército de **arqueros**:',
                levers: [
                  {
                    name: 'Mejorar el daño de los arqueros',
                    source: 'amelioration',
                    effect:
                      'Sube «Daño de los arqueros» antes que el daño de las demás tropas. Tus arqueros tienen ventaja sobre los lanceros y sufren contra los escudos.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Alinear dragones VERDES con arqueros',
                    source: 'affinite',
                    effect:
                      'Entre los legendarios, por ejemplo: Vhagar, Syrax, Bruma, Carmesí o Danzarina Lunar. Entre los épicos: Daemoros, Tashix o Zivern. Entre los raros: Solstryker, Antares o Arrax.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'cavalerie',
                label: 'Caballería',
                intro: 'Esto es lo que hace golpear más fuerte a un ejército de **caballería**:',
                levers: [
                  {
                    name: 'Mejorar el daño de la caballería',
                    source: 'amelioration',
                    effect:
                      'Sube «Daño de la caballería» antes que el daño de las demás tropas. Tu caballería tiene ventaja sobre los escudos y sufre contra los lanceros.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Alinear dragones VERDES con caballería',
                    source: 'affinite',
                    effect:
                      'Entre los legendarios, por ejemplo: Caraxes, Kalspire, Malaquita, Bruma o Meleys. Entre los épicos: Vermax, Feskar o Canto de Sombras. Entre los raros: Resplandor, Trueno o Arulix.',
                    where: OU.armee,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bouclier',
                label: 'Escudos',
                intro: 'Esto es lo que hace golpear más fuerte a un ejército de **escudos**:',
                levers: [
                  {
                    name: 'Mejorar el daño de los escudos',
                    source: 'amelioration',
                    effect:
                      'Sube «Daño de los portadores de escudo» antes que el daño de las demás tropas. Tus escudos tienen ventaja sobre los arqueros y sufren contra la caballería.',
                    where: OU.tactiques,
                    kind: 'direct',
                  },
                  {
                    name: 'Alinear dragones VERDES con escudos',
                    source: 'affinite',
                    effect:
                      'Entre los legendarios, por ejemplo: Vhagar, Kalspire, Malaquita, Venator o Vermithor. Entre los épicos: Vermax, Rhysarion o Velar. Entre los raros: Desgarrasombras, Víspera o Nyrena.',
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
          label: 'Aguantar más tiempo',
          intro:
            '**Por qué:** un dragón golpea con las tropas que le quedan, y se retira cuando se le acaban. Así que resistir mejor los golpes es también golpear fuerte hasta el final:',
          terms: ['instinct', 'intelligence', 'initiative', 'centre', 'aura'],
          tags: ['défense', 'survie', 'encaisser', 'réduction de dégâts', 'soin'],
          levers: [
            {
              name: 'Mejorar la defensa de TU tropa',
              source: 'amelioration',
              effect:
                'Cada tropa tiene su investigación de defensa, que reduce el daño que recibe. Sube la de tu ejército principal en cuanto se abra su fila.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Mejorar la estadística que resiste el golpe',
              source: 'amelioration',
              effect:
                'El Instinto protege del daño físico; la Inteligencia, del táctico; la Iniciativa, del fuego. Mira en tus informes qué te hace más daño y sube la estadística que lo frena.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Llevar un tanque o un sanador',
              source: 'compo',
              effect:
                'Vhagar y Vaeldra atraen los ataques básicos con su Provocación, lo que protege a tus atacantes. Malaquita y Bevlorin devuelven tropas a sus aliados durante el combate.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Elegir el Centro por su aura',
              source: 'compo',
              effect:
                'El aura del Centro cubre a todo el ejército. Pon ahí un dragón con un aura protectora y lo bastante sólido para durar: los flancos enemigos se vuelven contra él cuando su línea queda vacía.',
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Subir los hábitos defensivos',
              source: 'habitudes',
              effect:
                'Busca los que reducen el daño recibido o devuelven tropas. Súbelos primero en el dragón que antes se retira en tus informes.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Dar estrellas al eslabón débil',
              source: 'etoiles',
              effect:
                'Una estrella aporta a la vez estadísticas para resistir golpes y tropas para durar. Las primeras cuestan mucho menos que las últimas: donde más barata sale una estrella es en un dragón rezagado.',
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Poner en verde también a tu tanque',
              source: 'affinite',
              effect:
                'La afinidad verde también aumenta las estadísticas que defienden. Un tanque neutro se queda sin ese bono, y es justo él quien se lleva los golpes.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Salir con todas las tropas',
              source: 'compo',
              effect:
                'Las tropas son la vida de tu ejército. Llena cada dragón antes de salir y después aumenta su capacidad de tropas.',
              where: 'Ver «Agrandar mis ejércitos»',
              kind: 'bonus',
            },
            {
              name: 'Perder menos tropas en PvE',
              source: 'amelioration',
              effect:
                '«Defensa robusta» reduce el daño recibido de los enemigos del juego (PvE). Te ahorra tropas cada día, pero no hace nada contra un jugador.',
              where: OU.tactiques,
              kind: 'bonus',
            },
            {
              name: 'Debilitar al enemigo antes de su turno',
              source: 'tactique',
              effect:
                'Un enemigo que ya perdió tropas golpea menos fuerte. Actuar antes que él reduce, por tanto, tus propias bajas.',
              where: 'Ver «Golpear primero»',
              kind: 'bonus',
            },
            PRECIEUSES,
          ],
        },
        {
          slug: 'frapper-en-premier',
          label: 'Golpear primero',
          intro:
            '**Por qué:** los dragones actúan por orden de Iniciativa, y ese orden se recalcula en cada ronda. El que se adelanta desgasta al enemigo antes de recibir sus golpes.',
          terms: ['initiative'],
          tags: ['initiative', 'vitesse', 'premier'],
          levers: [
            {
              name: 'Mejorar la Iniciativa de todos tus dragones',
              source: 'amelioration',
              effect:
                '«Primera llama» aumenta la Iniciativa de cada uno de tus dragones. Ganas por dos lados, porque esa estadística también protege del fuego.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Alterar el orden de turnos',
              source: 'compo',
              effect:
                'Algunas Órdenes dan Golpe Inicial a un aliado y otras ralentizan al enemigo. Así, Syrax puede adelantar a Caraxes y, de paso, reforzar su fuego.',
              where: 'Constructor de ejércitos + Orden del dragón',
              kind: 'direct',
            },
            {
              name: 'Localizar los hábitos de Iniciativa',
              source: 'habitudes',
              effect:
                'Lee los hábitos de tu trío: los que suben tu Iniciativa o bajan la del rival pueden invertir el orden. Revisa después en un informe quién actúa primero.',
              where: OU.habitudes,
              kind: 'direct',
            },
            ETOILES,
            NIVEAU,
          ],
        },
        {
          slug: 'bonne-armee',
          label: 'Armar un buen ejército',
          intro:
            '**Por qué:** tres dragones que se entienden suelen valer más que tus tres cifras de poder más altas. Y cambiar de composición no exige ningún recurso escaso.',
          terms: ['centre', 'affinite'],
          tags: ['armée', 'composition', 'centre', 'type de troupe'],
          levers: [
            {
              name: 'Partir de tu mejor atacante',
              source: 'compo',
              effect:
                'Construye el ejército a su alrededor y elige a los otros dos entre tus dragones verdes con la misma tropa: todo el ejército lleva el MISMO tipo de tropa.',
              where: OU.armee,
              kind: 'direct',
            },
            {
              name: 'Elegir primero el Centro',
              source: 'compo',
              effect:
                'Su aura llega a todo el ejército, y solo él usa su habilidad de vanguardia, a partir del nivel 16. Elígelo por lo que aporta a los otros dos.',
              where: OU.centre,
              kind: 'direct',
            },
            {
              name: 'Combinar hábitos y Órdenes',
              source: 'habitudes',
              effect:
                'Un dragón prepara y otro aprovecha. Bajar el Instinto enemigo ayuda a tu daño físico, y bajar su Iniciativa ayuda a tu fuego: junta dragones que remen en la misma dirección.',
              where: 'Hábitos + Orden del dragón',
              kind: 'direct',
            },
            {
              name: 'Ocupar el flanco al que ayuda el Centro',
              source: 'compo',
              effect:
                'La habilidad de vanguardia también ayuda a un flanco: al izquierdo con un Guerrero o un Centinela en el Centro, al derecho con un Campeón o un Cazador. Coloca ahí al dragón que más la aproveche.',
              where: OU.centre,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'cible-difficile',
          label: 'Vencer a un objetivo más fuerte que yo',
          intro:
            '**Por qué:** no necesitas ganar el primer combate. Lo que cuenta es el total de tropas que tus ataques le quitan al defensor.',
          terms: ['attrition'],
          tags: ['défaite', 'vagues', 'usure', 'tuile'],
          levers: [
            {
              name: 'Atacar por oleadas',
              source: 'tactique',
              effect:
                'Envía tus ejércitos uno tras otro, primero el más fuerte: cada uno encuentra al defensor como lo dejó el anterior. Lee el primer informe antes de insistir, y déjalo si apenas lo dañaste. No te demores contra los dragones salvajes de la temporada 4: sus tropas se recuperan con el tiempo.',
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: 'Llamar a tu alianza',
              source: 'tactique',
              effect:
                'Las oleadas de tus aliados se suman a las tuyas. Acuerda con ellos una hora de llegada y, antes de salir, quién debe rematar el objetivo.',
              where: OU.alliance,
              kind: 'bonus',
            },
            {
              name: 'Volver más fuerte',
              source: 'etoiles',
              effect:
                'Si cada oleada te cuesta mucho más de lo que quita, el objetivo te queda grande por hoy. Unos niveles o una estrella te costarán menos que un cuartel vacío.',
              where: 'Ver «Hacer más fuerte a un dragón»',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'dragon-fort',
      label: 'Hacer más fuerte a un dragón',
      icon: '',
      blurb: 'Nivel, estrellas, hábitos.',
      accent: '#B0832F',
      objectives: [
        {
          slug: 'globalement',
          label: 'Hacer progresar a un dragón',
          intro:
            '**Por qué:** un dragón crece de varias maneras, que no usan los mismos recursos. Cuando una se trabe, avanza por otra:',
          terms: ['etoiles', 'habitudes', 'affinite'],
          tags: ['évolution', 'puissance', 'dragon'],
          levers: [
            ETOILES,
            NIVEAU,
            {
              name: 'Subir sus hábitos',
              source: 'habitudes',
              effect:
                'Se abre un hábito cada dos estrellas, y sube hasta el nivel 5. Esos niveles son permanentes: dáselos a un dragón que vas a seguir usando en el próximo reinado.',
              where: OU.habitudes,
              kind: 'direct',
            },
            {
              name: 'Mejorar su raza y sus estadísticas',
              source: 'amelioration',
              effect:
                'Las investigaciones de estadísticas benefician a todos tus dragones; las de daño y defensa, a una sola raza. Para el daño, empieza por la raza que más causa en tus ejércitos.',
              where: OU.soins,
              kind: 'direct',
            },
            AFFINITE,
            PRECIEUSES,
          ],
        },
        {
          slug: 'niveau',
          label: 'Subir de nivel más rápido',
          intro:
            '**Por qué:** cada reinado devuelve tus dragones al nivel 1. Recuperarlo rápido te da más estadísticas y tropas cuando el mapa aún está por conquistar.',
          terms: [],
          tags: ['niveau', 'xp', 'viande'],
          levers: [
            {
              name: 'Encadenar combates que puedas ganar',
              source: 'carte',
              effect:
                'Las casillas, las bestias y los dragones salvajes dan XP. Elige objetivos que venzas con pocas bajas: vuelves a salir de inmediato en vez de reponer tropas.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Dar la carne a tu ejército principal',
              source: 'base',
              effect:
                'La carne sube a un dragón de inmediato, sin combatir, y se pierde al final del reinado. Si ya no sube, es el tope de la campaña: avanza primero en ella.',
              where: 'Carne + campaña',
              kind: 'direct',
            },
            {
              name: 'Ganar más XP por combate',
              source: 'amelioration',
              effect:
                '«Entrenamiento de combate» aumenta la XP que ganan tus dragones al luchar. Mientras más temprano la subas en el reinado, en más combates te rendirá.',
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'etoiles',
          label: 'Ganar estrellas',
          intro:
            '**Por qué:** una estrella da estadísticas y tropas, y los rangos pares abren un hábito. Ningún cambio de reinado te la quita.',
          terms: ['etoiles'],
          tags: ['étoiles', 'reliques', 'star rank'],
          levers: [
            {
              name: 'Reunir las reliquias de ESE dragón',
              source: 'etoiles',
              effect:
                'Cada dragón tiene sus propias reliquias, que salen de los cofres, los eventos, la campaña y el mercado. El costo sube con cada rango: cuando puedas elegir, apuesta por el dragón más cercano a un rango par.',
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Gastar el polvo',
              source: 'etoiles',
              effect:
                'Las reliquias de un dragón que ya tiene 10★ se convierten en polvo. Se gasta en el mercado: mira qué ofrece para los dragones que usas.',
              where: OU.marche,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'habitudes',
          label: 'Subir los hábitos',
          intro:
            '**Por qué:** con las mismas estrellas, son los hábitos los que distinguen dos ejemplares del mismo dragón. Se conservan de un reinado a otro, así que cada elección cuenta durante mucho tiempo.',
          terms: ['habitudes'],
          tags: ['habitudes', 'noyaux', 'marques'],
          levers: [
            {
              name: 'Gastar Marcas y Núcleos donde importa',
              source: 'habitudes',
              effect:
                'Un nivel de hábito cuesta Marcas de la raza del dragón y Núcleos de su rareza. Atiende primero a tu ejército principal, empezando por los efectos que actúan en cada combate.',
              where: 'Hábitos del dragón (Marcas + Núcleos)',
              kind: 'direct',
            },
            {
              name: 'Abrir el siguiente hábito',
              source: 'etoiles',
              effect:
                'Los cinco hábitos se desbloquean con 2★, 4★, 6★, 8★ y 10★. Lee el próximo antes de agotar tus Núcleos: quizá merezca que los guardes.',
              where: 'Estrellas del dragón',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'stats',
          label: 'Entender las cuatro estadísticas',
          intro:
            '**Por qué:** cada tipo de daño enfrenta una estadística del atacante con una de su objetivo. Conocer estos tres duelos te evita subir una estadística que tu dragón no usa.',
          terms: ['force', 'instinct', 'intelligence', 'initiative'],
          tags: ['force', 'instinct', 'intelligence', 'initiative', 'stats'],
          levers: [
            {
              name: 'Fuerza',
              source: 'base',
              effect:
                'Impulsa el daño físico, contra el Instinto del objetivo, y no protege de nada. Es la estadística de los Guerreros.',
              where: 'Investigación Poder de Valyria + estrellas/nivel',
              kind: 'direct',
            },
            {
              name: 'Instinto',
              source: 'base',
              effect:
                'Impulsa el daño táctico, contra la Inteligencia del objetivo, y protege del físico. Es la estadística de los Centinelas.',
              where: 'Investigación Instinto de Conquistador + estrellas/nivel',
              kind: 'direct',
            },
            {
              name: 'Inteligencia',
              source: 'base',
              effect:
                'Impulsa el daño de fuego, contra la Iniciativa del objetivo, y protege del táctico. Es la estadística de los Cazadores.',
              where: 'Investigación Sabiduría de Valyria + estrellas/nivel',
              kind: 'direct',
            },
            {
              name: 'Iniciativa',
              source: 'base',
              effect:
                'Decide quién actúa primero y protege del fuego. No impulsa ningún tipo de daño, pero sirve a todos los dragones.',
              where: 'Investigación Primera llama + estrellas/nivel',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'armees',
      label: 'Agrandar mis ejércitos',
      icon: '📊',
      blurb: 'Más tropas, más ejércitos.',
      accent: '#6E763F',
      objectives: [
        {
          slug: 'plus-de-troupes',
          label: 'Llevar más tropas',
          intro:
            '**Por qué:** las tropas son a la vez el daño y la vida de un dragón. Su capacidad de tropas crece de tres maneras:',
          terms: ['etoiles'],
          tags: ['troupes', 'capacité', "taille d'armée"],
          levers: [
            {
              name: 'Dar más tropas a todos tus dragones a la vez',
              source: 'amelioration',
              effect:
                '«Ejército del dragón» suma tropas a cada dragón, es decir, tres veces por ejército. Aparece cuatro veces en el árbol: súbela en cuanto se abra.',
              where: OU.soins,
              kind: 'direct',
            },
            {
              name: 'Subir a los tres dragones del ejército',
              source: 'niveau',
              effect:
                'La capacidad de tropas crece con el nivel de cada dragón. Uno rezagado lleva menos, y su línea puede ser la primera en ceder.',
              where: OU.experience,
              kind: 'direct',
            },
            {
              name: 'Sumar tropas que se quedan',
              source: 'etoiles',
              effect:
                'Cada estrella aumenta la capacidad de tropas del dragón. A diferencia del nivel y de las investigaciones, eso sigue ahí el primer día del reinado siguiente.',
              where: OU.reliques,
              kind: 'direct',
            },
            {
              name: 'Tener con qué llenarlos',
              source: 'amelioration',
              effect:
                '«Cuartel» aumenta tu reserva de tropas. De nada sirve que un dragón lleve más tropas si no las tienes: guarda lo necesario para rehacer tu ejército principal tras una derrota.',
              where: OU.infrastructure,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'plus-d-armees',
          label: 'Desplegar más ejércitos',
          intro:
            '**Por qué:** un ejército más es un objetivo más al mismo tiempo, o una oleada más sobre el mismo. Tus dragones de reserva por fin ganan XP en combate.',
          tags: ['slots', 'armées', 'extension'],
          levers: [
            {
              name: 'Desbloquear un espacio de ejército',
              source: 'amelioration',
              effect:
                'Cada nivel de la investigación «Extensión de ejército» abre un espacio, hasta 5 ejércitos. Desbloquea otro en cuanto tengas tres dragones y tropas que poner en él.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Dar una función a cada ejército',
              source: 'tactique',
              effect:
                'Un dragón solo sirve en un ejército: no desarmes el mejor para equilibrar los demás. Déjale los combates duros, y encarga a los otros las casillas pequeñas y los objetivos ya desgastados.',
              where: 'Constructor de ejércitos + Mapa del mundo',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'plus-dragons',
      label: 'Tener más dragones',
      icon: '✨',
      blurb: 'Cofres, reliquias, regalos.',
      accent: '#7E6488',
      objectives: [
        {
          slug: 'obtenir',
          label: 'Obtener dragones nuevos',
          intro:
            '**Por qué:** cinco ejércitos requieren quince dragones, y el dragón que obtienes es tuyo para siempre. Así es como llegan:',
          tags: ['obtenir', 'dragons', 'coffres', 'reliques'],
          levers: [
            {
              name: 'Abrir el cofre gratis cada día',
              source: 'etoiles',
              effect:
                'El cofre del criadero regala una apertura al día. Guarda tus llaves de vidriagón para un cofre de evento con un dragón destacado que te interese: ahí sale mucho más a menudo.',
              where: 'Criadero',
              kind: 'direct',
            },
            {
              name: 'Reunir las reliquias de la eclosión',
              source: 'etoiles',
              effect:
                'Hacen falta 15 reliquias de un dragón para que eclosione. Mira cuáles están a punto: unas pocas reliquias pueden darte el tercer verde que te falta.',
              where: OU.ecloserie,
              kind: 'direct',
            },
            {
              name: 'Reclamar lo que te da el juego',
              source: 'base',
              effect:
                'La campaña y los eventos también dan reliquias. Lee sus recompensas antes de empezar, y acuérdate de reclamarlas.',
              where: 'Campaña / eventos',
              kind: 'direct',
            },
            {
              name: 'Comprar con criterio',
              source: 'boutique',
              effect:
                'Algunas ofertas venden un dragón legendario, o una estrella para un dragón concreto, pero nada te obliga a comprar. Antes de pagar, revisa que el contenido está garantizado y que ese dragón tiene un puesto en tus ejércitos.',
              where: OU.achats,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'gratuits',
          label: 'Llévate los dragones de regalo',
          intro:
            '**Por qué:** se regalaron dos dragones fuera de los cofres. Los dos son verdes con lanceros, lo que ya es el principio de un ejército.',
          tags: ['gratuit', 'vaeldra', 'dawnseeker', 'vuzo'],
          levers: [
            {
              name: 'Vaeldra, al vincular tu cuenta',
              source: 'base',
              effect:
                'Este Guerrero épico es la recompensa por vincular una cuenta de Vuzo Max, donde se transmite Razu ve Dizan. Revisa en el juego que la oferta sigue vigente. Si no tienes una cuenta que vincular, sus reliquias también salen en el cofre del criadero.',
              where: 'Cuenta ↔ Vuzo Max',
              kind: 'direct',
            },
            {
              name: 'Buscamanecer, regalo de lanzamiento',
              source: 'base',
              effect:
                'Este Centinela raro se regaló a los jugadores que hicieron el pre-registro. Si empezaste más tarde, sus reliquias salen en el cofre del criadero.',
              where: 'Pre-registro / Criadero',
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'ressources',
      label: 'Tener más recursos',
      icon: '💰',
      blurb: 'Producción, almacenamiento, oro.',
      accent: '#4E7A52',
      objectives: [
        {
          slug: 'produire',
          label: 'Producir más recursos',
          intro:
            '**Por qué:** construcciones, investigaciones y tropas dependen de las mismas reservas. Fíjate en qué recurso se te acaba siempre primero y ocúpate de ese:',
          tags: ['production', 'ressources', 'nourriture', 'bois', 'pierre', 'fer', 'farm'],
          levers: [
            {
              name: 'Subir pronto la producción',
              source: 'amelioration',
              effect:
                'Granero, Aserradero, Cantera y Fundición aumentan tu producción por hora. Un nivel subido al principio del reinado rinde durante semanas; al final, ya no hay tiempo de recuperar la inversión.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Tomar mejores casillas',
              source: 'carte',
              effect:
                'Cada casilla de recursos tiene un nivel y unos defensores. A medida que crezca tu ejército, ataca el nivel más alto que venza sin muchas bajas.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Hacer espacio',
              source: 'amelioration',
              effect:
                'Producir más no sirve de nada si tus reservas ya están al tope. Si las encuentras llenas cada vez que te conectas, lo que hay que subir es el almacenamiento.',
              where: 'Ver «Almacenar más, perder menos»',
              kind: 'bonus',
            },
            {
              name: 'Sumar una producción permanente',
              source: 'heirloom',
              effect:
                'El árbol Expansión de reino aumenta la producción de madera, piedra y hierro a partir del Nivel de Casa 12. Cada rango da poco, pero lo recuperas en cada reinado.',
              where: OU.precieuses,
              kind: 'bonus',
            },
          ],
          refine: {
            question: '¿Qué recurso te falta?',
            options: [
              {
                slug: 'nourriture',
                label: 'Comida',
                levers: [
                  {
                    name: 'Subir el Granero',
                    source: 'amelioration',
                    effect:
                      'Cada nivel de «Granero» suma comida por hora. Las reliquias preciadas no la producen, así que esta investigación cuenta todavía más.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Tomar casillas de comida',
                    source: 'carte',
                    effect:
                      'Búscalas cerca de tu Fortaleza. Con trayectos cortos puedes conquistar más en un día.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'bois',
                label: 'Madera',
                levers: [
                  {
                    name: 'Subir el Aserradero',
                    source: 'amelioration',
                    effect:
                      'Cada nivel de «Aserradero» suma madera por hora. Hace falta para los niveles de la Fortaleza: lee el costo del próximo para saber cuánta.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Tomar casillas de madera',
                    source: 'carte',
                    effect:
                      'Conquístalas antes de que te falte, no el día en que una construcción está esperando. Empieza por las que tu segundo ejército pueda vencer solo.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'pierre',
                label: 'Piedra',
                levers: [
                  {
                    name: 'Subir la Cantera',
                    source: 'amelioration',
                    effect:
                      'Cada nivel de «Cantera» suma piedra por hora. Si es la piedra lo que retrasa tu próximo nivel de Fortaleza, ponla por delante de los otros tres recursos.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Tomar casillas de piedra',
                    source: 'carte',
                    effect:
                      'Cuenta las que ya controlas. Una escasez que se repite suele venir de casillas conquistadas al azar.',
                    where: OU.carte,
                    kind: 'direct',
                  },
                ],
              },
              {
                slug: 'fer',
                label: 'Hierro',
                levers: [
                  {
                    name: 'Subir la Fundición',
                    source: 'amelioration',
                    effect:
                      'Cada nivel de «Fundición» suma hierro por hora. Los niveles de la Fortaleza lo piden: sube esta investigación antes de que el hierro los frene.',
                    where: OU.infrastructure,
                    kind: 'direct',
                  },
                  {
                    name: 'Tomar casillas de hierro',
                    source: 'carte',
                    effect:
                      'Localiza las más altas a tu alrededor y espía a sus defensores. Una casilla demasiado fuerte para un ejército puede caer en dos oleadas.',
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
          label: 'Almacenar más, perder menos',
          intro:
            '**Por qué:** las reservas tienen un tope, y pueden saquearlas. Lo que pierdes así lo produjiste para nada.',
          tags: ['stockage', 'entrepôt', 'pillage'],
          levers: [
            {
              name: 'Agrandar el Almacén',
              source: 'amelioration',
              effect:
                '«Almacén» sube tu tope de almacenamiento y protege recursos del saqueo: mira en el juego cuántos. Súbelo lo bastante para que quepa una noche de producción.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Gastar ANTES de desconectarte',
              source: 'tactique',
              effect:
                'Un recurso gastado no se puede saquear. Pon en marcha una construcción, una investigación y tropas antes de irte, y piensa en el escudo de paz si se acerca la guerra.',
              where: 'Fortaleza + Cuartel',
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'or',
          label: 'Tener más oro',
          intro:
            '**Por qué:** el oro abre cofres, así que se convierte en reliquias y estrellas que se quedan. Tener más empieza por desperdiciar menos por el camino.',
          tags: ['or', 'gold', 'mercenaire'],
          levers: [
            {
              name: 'Reclamarlo todo y ahorrar',
              source: 'base',
              effect:
                'Busca el oro en las recompensas de las misiones, la campaña y los eventos. Evita cambiarlo en el mercado por recursos básicos: puedes producirlos, y el reinado siguiente los borra.',
              where: 'Misiones / eventos / Mercado',
              kind: 'direct',
            },
            {
              name: 'Sopesar la opción Mercenario',
              source: 'base',
              effect:
                'Te paga un premio de oro, una sola vez, pero el juego elige tu facción al azar. Consúltalo antes con tu alianza: podrías pasar el reinado en otro bando.',
              where: 'Elección de facción',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'vitesse',
      label: 'Ir más rápido, pagar menos',
      icon: '⏱️',
      blurb: 'Marchas, entrenamiento, costos.',
      accent: '#3F767C',
      objectives: [
        {
          slug: 'marche',
          label: 'Acelerar mis marchas',
          intro:
            '**Por qué:** un ejército en camino no gana nada. Acortar sus trayectos significa más combates al día y refuerzos que llegan a tiempo.',
          tags: ['marche', 'vitesse'],
          levers: [
            {
              name: 'Acelerar todos tus ejércitos',
              source: 'amelioration',
              effect:
                '«Marcha rápida» aumenta la velocidad de marcha de todos tus ejércitos. Si tus objetivos siguen lejos, mejor acerca tu Fortaleza: puedes trasladarla cada dos días.',
              where: OU.tactiques,
              kind: 'direct',
            },
            {
              name: 'Reforzar antes una guarnición',
              source: 'amelioration',
              effect:
                '«Cambio de posición rápido» lleva antes tus refuerzos a una guarnición. Súbela si defiendes a menudo con tu alianza; para farmear no te aporta nada.',
              where: OU.tactiques,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'entrainer',
          label: 'Entrenar mis tropas más rápido y más barato',
          intro:
            '**Por qué:** cada combate te cuesta tropas y, por tanto, tiempo y recursos. En una guerra larga, conserva el terreno quien antes rehace sus ejércitos.',
          tags: ['entraînement', 'troupes', 'coût', 'efficacité'],
          levers: [
            {
              name: 'Acortar el entrenamiento',
              source: 'amelioration',
              effect:
                '«Reclutamiento rápido» reduce el tiempo de entrenamiento. Es tu prioridad si tus dragones esperan sus tropas mientras tus reservas están llenas.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'Pagar menos por tus tropas',
              source: 'amelioration',
              effect:
                '«Regateo de abanderados» reduce el costo de entrenamiento. Es tu prioridad si el entrenamiento se detiene por falta de recursos.',
              where: OU.infrastructure,
              kind: 'direct',
            },
            {
              name: 'La eficiencia rinde cada vez menos',
              source: 'base',
              effect:
                'Reduce costos y tiempos, pero cada punto ahorra un poco menos que el anterior. Compara la cifra que aparece antes y después de un nivel para saber cuándo pasar a otra cosa.',
              where: 'Investigaciones + reliquias preciadas',
              kind: 'bonus',
            },
          ],
        },
      ],
    },
    {
      slug: 'territoire',
      label: 'Conquistar territorio',
      icon: '🗺️',
      blurb: 'Casillas, asientos del poder, farmeo.',
      accent: '#8A5C3A',
      objectives: [
        {
          slug: 'prendre-point',
          label: 'Conquistar una casilla o un punto',
          intro:
            '**Por qué:** una conquista tiene dos fases: vencer a los defensores y luego desgastar la durabilidad del lugar. Con un objetivo grande, encarga cada fase a un ejército distinto.',
          terms: ['attrition'],
          tags: ['tuile', 'point', 'vagues', 'usure'],
          levers: [
            {
              name: 'Primero los defensores, DESPUÉS las tropas de asedio',
              source: 'tactique',
              effect:
                'Envía tus ejércitos de combate, por oleadas si hace falta. La tropa de asedio va después: desgasta un lugar tres veces más rápido, pero es débil contra todas las demás.',
              where: OU.attaque,
              kind: 'direct',
            },
            {
              name: 'Enviar el ejército adecuado',
              source: 'compo',
              effect:
                'Por debajo del nivel 10, se sabe qué tropa defiende una casilla. Si tienes varios ejércitos buenos, elige el que la contrarreste.',
              where: 'Ver «Armar un buen ejército»',
              kind: 'direct',
            },
            {
              name: 'Repartir el trabajo',
              source: 'tactique',
              effect:
                'Contra una estructura cuenta el número de tropas, no el nivel de los dragones. Los más fuertes de la alianza vencen a los defensores, y todos los demás pueden aportar tropas de asedio.',
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'sieges',
          label: 'Conquistar un asiento del poder',
          intro:
            '**Por qué:** los asientos del poder, del nivel 1 al nivel 5, deciden la clasificación de tu facción. Desembarco del Rey es el mayor premio del mapa.',
          tags: ['siège', 'port-réal', 'faction'],
          levers: [
            {
              name: 'Preparar tu daño con anticipación',
              source: 'amelioration',
              effect:
                'Primero hay que vencer a los ejércitos que defienden: el daño de tu tropa tiene prioridad. «Precisión de asedio» acelera después el trabajo sobre la estructura.',
              where: 'Ver «Golpear más fuerte»',
              kind: 'direct',
            },
            {
              name: 'Ir juntos, y quedarse',
              source: 'tactique',
              effect:
                'Fija una hora con tus aliados, acerca tu Fortaleza al objetivo junto con las suyas y haz que las oleadas lleguen agrupadas. Prepara la guarnición antes del asalto: después de conquistar un asiento del poder, hay que mantenerlo.',
              where: OU.alliance,
              kind: 'bonus',
            },
          ],
        },
        {
          slug: 'farmer',
          label: 'Saber dónde farmear',
          intro:
            '**Por qué:** no todos los objetivos dan lo mismo. Parte de lo que te falta y elige el más cercano que lo dé.',
          tags: ['farm', 'xp', 'bêtes', 'chevaliers'],
          levers: [
            {
              name: 'Bestias y casillas para la XP',
              source: 'carte',
              effect:
                'Las bestias y los dragones salvajes hacen subir a tus dragones; las casillas, además, dan recursos. Si tus combates se estancan, baja un nivel: un combate estancado no da botín.',
              where: OU.carte,
              kind: 'direct',
            },
            {
              name: 'Caballeros errantes para los fragmentos rúnicos',
              source: 'carte',
              effect:
                'Solo ellos dan estos fragmentos, con los que se compran rangos de reliquias preciadas. Lo que sacas de ellos te acompaña, por tanto, al reinado siguiente.',
              where: OU.carte,
              kind: 'direct',
            },
          ],
        },
      ],
    },
    {
      slug: 'duree',
      label: 'Durar a largo plazo (temporadas)',
      icon: '🗓️',
      blurb: 'Qué se queda, dónde invertir, con quién jugar.',
      accent: '#5C6396',
      objectives: [
        {
          slug: 'reset',
          label: 'Preparar el cambio de reinado',
          intro:
            '**Por qué:** cada 8 semanas, más o menos, una parte de tu cuenta se reinicia. Saber cuál te evita pagar caro lo que va a desaparecer.',
          terms: ['etoiles'],
          tags: ['saison', 'reign', 'reset', 'permanent'],
          levers: [
            {
              name: 'Lo que CONSERVAS',
              source: 'base',
              effect:
                'Tus dragones y tus huevos, sus estrellas y sus hábitos, los rangos de tus reliquias preciadas y tu alianza. Para el oro y los objetos sin gastar, pregunta a un aliado que ya haya vivido un cambio de reinado.',
              where: OU.rappel,
              kind: 'direct',
            },
            {
              name: 'Lo que SE REINICIA',
              source: 'base',
              effect:
                'El nivel de los dragones, las investigaciones, los niveles de la Fortaleza, el Nivel de Casa y tu facción. La carne y los recursos se pierden: gástalos mientras aún sirvan.',
              where: OU.rappel,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'investir',
          label: 'Invertir en los próximos reinados',
          intro:
            '**Por qué:** en cada reinado, todos rehacen sus niveles y sus investigaciones. La diferencia duradera entre dos cuentas viene de lo que cada una invirtió en lo permanente.',
          tags: ['investir', 'heirlooms', 'house level', 'priorité'],
          levers: [
            {
              name: 'Reservar lo escaso para lo permanente',
              source: 'base',
              effect:
                'Invierte tu oro, tus llaves y tus Núcleos en las estrellas y los hábitos de unos pocos dragones. Para lo que empieza de nuevo, confórmate con lo que produces, sobre todo al final del reinado.',
              where: 'Estrellas + hábitos',
              kind: 'direct',
            },
            {
              name: 'Empezar por los primeros grupos',
              source: 'heirloom',
              effect:
                'Los rangos se quedan, pero sus bonos dependen de tu Nivel de Casa, que se reinicia. Por eso, un rango puesto en un grupo bajo está activo más tiempo en cada reinado.',
              where: OU.precieuses,
              kind: 'direct',
            },
          ],
        },
        {
          slug: 'factions',
          label: 'Elegir facción y alianza',
          intro:
            '**Por qué:** tu facción cambia con el reinado, y tu alianza te acompaña. Son los jugadores que te rodean quienes deciden lo que podrás conquistar.',
          tags: ['faction', 'alliance', 'mercenaire'],
          levers: [
            {
              name: 'Elegir CON tu alianza',
              source: 'base',
              effect:
                'La facción se elige al principio del reinado, y el juego equilibra los bandos. Ponte de acuerdo antes con tu alianza, con una segunda opción, y evita la opción Mercenario si quieres seguir con los tuyos.',
              where: OU.alliance,
              kind: 'direct',
            },
            {
              name: 'El bono viene de las capitales',
              source: 'base',
              effect:
                'Ninguna facción da un bono por sí misma. Cada capital controlada da uno, que se pierde con ella: no bases tus ejércitos en un bono que puedes perder mañana.',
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
      label: 'Me aplastan en combate',
      icon: '😤',
      hook: 'Una racha de derrotas suele tener una causa sencilla. Revisa esto en orden, de lo gratis a lo más caro:',
      steps: [
        {
          text: 'Repasa tu composición: tres dragones verdes con la misma tropa, llenos de tropas, y un Centro elegido por su aura.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Mira qué atacas. Un objetivo demasiado fuerte se conquista en varias oleadas, o más adelante.',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
        {
          text: 'Ponte al día con los niveles, empezando por el Centro: su habilidad de vanguardia no se activa hasta el nivel 16.',
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
        {
          text: 'Sube los hábitos ya abiertos de esos tres dragones, y de ningún otro por ahora.',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: 'Concentra tus investigaciones en el daño de la tropa que usas.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
      ],
      note: 'Cambia una sola cosa a la vez y vuelve a leer el informe de combate. Así sabrás qué funcionó.',
    },
    {
      slug: 'bloque',
      label: 'Ya no avanzo…',
      icon: '🧱',
      hook: 'Cuando todo va lento, suele haber una sola cosa que frena el resto. Busca cuál:',
      steps: [
        {
          text: '¿Tu ejército siempre está en camino? Desbloquea otro para hacer dos cosas a la vez.',
          to: { cat: 'armees', obj: 'plus-d-armees' },
        },
        {
          text: '¿Tus construcciones están esperando? Encuentra el recurso que falta y refuerza su producción.',
          to: { cat: 'ressources', obj: 'produire' },
        },
        {
          text: '¿No puedes con las casillas del siguiente nivel? Vuelve a concentrar tus recursos en tus tres mejores dragones.',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
        {
          text: '¿Tus dragones ya no suben? Seguramente están en el tope: avanza en la campaña.',
          to: { cat: 'dragon-fort', obj: 'niveau' },
        },
      ],
      note: 'Algunos objetivos de la campaña dependen de tu alianza o de tu facción. Si te frena uno de ellos, pregunta dónde serían útiles tus ejércitos.',
    },
    {
      slug: 'rattraper',
      label: 'Alcanzar a los jugadores más fuertes',
      icon: '📈',
      hook: 'No los alcanzarás en todo a la vez. Pero un ejército bien elegido puede dar pelea:',
      steps: [
        {
          text: 'Pon tus Marcas y tus Núcleos en tres dragones en vez de en quince.',
          to: { cat: 'dragon-fort', obj: 'habitudes' },
        },
        {
          text: 'Especialízate en una tropa: solo tendrás una investigación de daño que subir en vez de cuatro.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'Guarda lo escaso para lo permanente. Así se acorta la distancia de un reinado a otro.',
          to: { cat: 'duree', obj: 'investir' },
        },
        {
          text: 'Mientras tanto, evita el duelo: desgasta los ejércitos grandes por oleadas, con tu alianza.',
          to: { cat: 'combats', obj: 'cible-difficile' },
        },
      ],
      note: 'El próximo reinado borra su ventaja en niveles e investigaciones, no en estrellas. Sus primeros días son tu mejor oportunidad.',
    },
    {
      slug: 'quel-dragon',
      label: '¿Qué dragón debo subir?',
      icon: '',
      hook: 'El dragón adecuado es el que tiene un puesto en tu ejército. Así que empieza por el ejército:',
      steps: [
        {
          text: 'Encuentra la tropa con la que tienes tres buenos dragones verdes y elige tu Centro entre ellos.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: '¿Te falta uno? Elige tu tropa en la página de abajo: te propone dragones verdes de cada rareza.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'En tu trío, fíjate en el dragón que más daño hace y en la estadística con la que golpea. Tiene prioridad, junto con el Centro.',
          to: { cat: 'combats', obj: 'frapper-plus-fort' },
        },
        {
          text: 'Da tus recursos primero a ese trío. Un segundo ejército ya puede salir con los dragones que quedan.',
          to: { cat: 'dragon-fort', obj: 'globalement' },
        },
      ],
      note: 'La rareza no lo decide todo: un épico con muchas estrellas puede superar a un legendario recién salido del huevo. Compara sus estadísticas y sus tropas en sus fichas, dentro del juego.',
    },
    {
      slug: 'obtenir',
      label: '¿Dónde encuentro reliquias, oro y recursos?',
      icon: '🎁',
      hook: 'Cada cosa tiene su fuente, y todas tienen una vía gratuita. Ve directo a la que te falta:',
      steps: [
        {
          text: 'Reliquias: los cofres, los eventos, la campaña y el mercado.',
          to: { cat: 'dragon-fort', obj: 'etoiles' },
        },
        {
          text: 'Dragones: sus reliquias los hacen eclosionar, y el criadero te regala una apertura al día.',
          to: { cat: 'plus-dragons', obj: 'obtenir' },
        },
        {
          text: 'Oro: reclama todas tus recompensas y no lo desperdicies en lo que puedes producir.',
          to: { cat: 'ressources', obj: 'or' },
        },
        {
          text: 'Comida, madera, piedra y hierro: las investigaciones de producción y las casillas.',
          to: { cat: 'ressources', obj: 'produire' },
        },
      ],
    },
    {
      slug: 'comprendre',
      label: 'No entiendo el juego',
      icon: '❓',
      hook: 'El juego muestra muchas cifras, pero se apoya en pocas reglas. Léelas en este orden:',
      steps: [
        {
          text: 'Empieza por las tres ideas que lo explican casi todo.',
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Aprende qué estadística golpea y cuál resiste el golpe.',
          to: { cat: 'dragon-fort', obj: 'stats' },
        },
        {
          text: 'Mira cómo tres dragones y una tropa forman un ejército.',
          to: { cat: 'combats', obj: 'bonne-armee' },
        },
        {
          text: 'Ten claro qué se queda al final de un reinado antes de gastar nada escaso.',
          to: { cat: 'duree', obj: 'reset' },
        },
        {
          text: '¿Aún se te escapa una palabra o una regla? Búscala en las respuestas.',
          to: { href: '/savoir', label: 'Todas las preguntas' },
        },
      ],
    },
    {
      slug: 'debute',
      label: 'Estoy empezando',
      icon: '🆕',
      hook: 'Te damos la bienvenida a Westeros. Bastan tres lecturas cortas para empezar bien:',
      steps: [
        {
          text: 'Entiende cómo se gana un combate y qué conservarás de un reinado a otro.',
          to: { cat: 'debuter', obj: 'le-jeu' },
        },
        {
          text: 'Ocúpate de tres cosas: la campaña, un ejército y tu Fortaleza.',
          to: { cat: 'debuter', obj: 'par-ou-commencer' },
        },
        {
          text: 'Antes de tu primer gran gasto, lee las trampas que conviene evitar.',
          to: { cat: 'debuter', obj: 'erreurs' },
        },
      ],
    },
  ],
  GLOSSARY: {
    force: {
      term: 'La Fuerza',
      what: 'La estadística del daño físico. Se enfrenta al Instinto del objetivo y solo sirve para atacar.',
    },
    instinct: {
      term: 'El Instinto',
      what: 'La estadística del daño táctico, que se enfrenta a la Inteligencia del objetivo. En defensa, el Instinto reduce el daño físico.',
    },
    intelligence: {
      term: 'La Inteligencia',
      what: 'La estadística del daño de fuego, que se enfrenta a la Iniciativa del objetivo. En defensa, la Inteligencia reduce el daño táctico.',
    },
    initiative: {
      term: 'La Iniciativa',
      what: 'La estadística que fija el orden de acción en cada ronda: la más alta actúa primero. También reduce el daño de fuego recibido.',
    },
    affinite: {
      term: 'La afinidad',
      what: 'Lo bien que se entiende un dragón con un tipo de tropa, que se muestra con un color al armar el ejército. Si es verde, sube sus estadísticas; si es roja, las baja en la misma medida; si es neutra, no cambia nada.',
    },
    etoiles: {
      term: 'Las estrellas (Rango Estelar)',
      what: 'El rango permanente de un dragón, de 1 a 10, que se paga con sus propias reliquias. Cada estrella suma estadísticas y tropas, y una de cada dos abre un hábito.',
    },
    habitudes: {
      term: 'Los hábitos',
      what: 'Las cinco habilidades que un dragón desbloquea con sus estrellas, además de su Orden. Cada una sube del nivel 1 al nivel 5 con Marcas y Núcleos, y nunca vuelve a bajar.',
    },
    centre: {
      term: 'El Centro',
      what: 'La posición del medio, entre los dos flancos, que el juego llama «vanguardia». Su dragón extiende su aura a todo el ejército y, desde el nivel 16, activa su habilidad de vanguardia.',
    },
    aura: {
      term: 'Un aura',
      what: 'Un efecto que se activa al empezar el combate, antes de los primeros golpes. La del dragón colocado en el Centro llega a todo el ejército.',
    },
    attrition: {
      term: 'El desgaste (atrición)',
      what: 'Las tropas que pierde un defensor no vuelven entre dos ataques. Por eso las «oleadas» se suman: una derrota puede preparar la victoria siguiente.',
    },
  },
  SOURCE_META: {
    amelioration: { label: 'Mejoras', icon: '🔬' },
    etoiles: { label: 'Estrellas (reliquias)', icon: '⭐' },
    habitudes: { label: 'Hábitos', icon: '🧬' },
    heirloom: { label: 'Reliquias preciadas', icon: '🏛️' },
    affinite: { label: 'Afinidad', icon: '🟢' },
    niveau: { label: 'Nivel', icon: '📈' },
    compo: { label: 'Composición', icon: '♟️' },
    carte: { label: 'Mapa', icon: '🗺️' },
    boutique: { label: 'Tienda', icon: '🛒' },
    tactique: { label: 'Táctica', icon: '🎯' },
    base: { label: 'Para recordar', icon: '📌' },
  },
};

/**
 * The guide is the sole export, so the place names and shared levers can be reached only through
 * it. Each shared lever is one object referenced from several arrays, not a copy per objective:
 * changing a field of the star lever at run time in one objective would change it in the other two
 * as well. Code that needs a variant should therefore build a new object and leave this one
 * untouched.
 */
export default guide;
