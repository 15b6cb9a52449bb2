/*
 * Supplies the Latin American Spanish wording for a set of game strategy guides, as one constant
 * object with no logic of its own. Shared interface labels sit under ui, and the articles sit
 * under guides, keyed by topic. An article carries its title, metadata and lead, then ordered
 * sections and a closing list of question and answer pairs. Data flows one way: the literal is
 * checked against GuidesDict when compiled, built once when the module loads, and handed out
 * through the default export. The import is type-only, so it disappears from the emitted
 * JavaScript and creates no runtime dependency on longGuide.
 */
import type { GuidesDict } from '../longGuide';

/**
 * The annotation checks keys and value shapes, but not whether the prose agrees with itself, so
 * repeated facts must be edited together. Star costs appear as a list, as running totals and in
 * the FAQ: 15 + 40 + 100 + 180 = 335 for 4★, adding 300 + 500 gives 1135 for 6★, and adding 800 +
 * 1250 + 2000 + 3000 gives 8185 for 10★. Changing one price shifts each later total. Counts are
 * also written as words: hubMetaDesc says five guides, and an after paragraph says four effects,
 * matching the list above it. Keep {date} in updated literal, since it is a placeholder and not
 * prose.
 */
const dict: GuidesDict = {
  ui: {
    eyebrow: 'Guía',
    hubTitle: 'Guías de Zave ru Vizuzur: Azizarudad',
    hubLead:
      'Las respuestas a las preguntas que se hace todo jugador: dónde colocar sus dragones, qué tropa darles, qué hábitos y qué estrellas subir, y cómo progresar sin pagar.',
    hubMetaTitle: 'Guías de Azizarudad: colocación, afinidades, hábitos, estrellas',
    hubMetaDesc:
      'Cinco guías para Zave ru Vizuzur: Azizarudad: colocación, afinidades, hábitos, estrellas y cómo progresar sin pagar.',
    faq: 'Preguntas frecuentes',
    ctaTitle: 'Deja que la IA haga el cálculo',
    ctaBody:
      'El compositor simula los combates con tus propios dragones (niveles, estrellas, hábitos, reliquias preciosas) y te da tus 5 mejores ejércitos, con colocación y tropa incluidas.',
    ctaButton: 'Armar mis ejércitos',
    others: 'Las otras guías',
    updated: 'Actualizada el {date}',
  },
  guides: {
    placement: {
      title: 'Dónde colocar tus dragones',
      metaTitle: 'Azizarudad: la colocación de los dragones',
      metaDesc:
        'Centro, flancos y habilidad de vanguardia: cómo colocar tus tres dragones en Zave ru Vizuzur: Azizarudad.',
      lead: 'Los mismos tres dragones forman un ejército distinto según cómo los ordenes. La colocación no cuesta nada, y decide qué habilidad se activa y quién golpea a quién.',
      sections: [
        {
          h: 'Tres posiciones, no cuatro',
          p: [
            'Un ejército tiene tres posiciones: el flanco izquierdo, el centro y el flanco derecho. Cuando el juego habla de «vanguardia», se refiere al centro. No hay un cuarto dragón que buscar ni una posición que desbloquear delante de las otras.',
            'Estas posiciones no valen lo mismo. El dragón del centro extiende su aura a todo el ejército, y solo él usa su habilidad de vanguardia. Así que elígelo primero, por lo que aporta a los otros dos más que por su cifra de poder.',
          ],
        },
        {
          h: 'La habilidad de vanguardia',
          p: [
            'Cada dragón tiene una habilidad de vanguardia, que solo funciona con dos condiciones: estar en el centro y tener al menos nivel 16. En un flanco no hace nada. Como los niveles se reinician en cada reinado, la pierdes cada vez durante un tiempo.',
            'Esta habilidad también puede beneficiar a un flanco, y solo a uno. Es el flanco izquierdo cuando el centro es un guerrero o un centinela, y el flanco derecho cuando es un campeón o un cazador. Si intercambias tus dos flancos, cambia el dragón que recibe la ayuda.',
          ],
          list: [
            'Al principio del reinado, lleva tu centro al nivel 16 antes que a los otros dos.',
            'Lee el efecto en la ficha del dragón y pon en ese lado al que mejor lo aproveche.',
            'Si cambias de centro, revisa tus flancos: puede que el lado beneficiado ya sea otro.',
          ],
        },
        {
          h: 'Quién golpea a quién',
          p: [
            'Cada posición tiene enfrente una posición enemiga: esa es su línea. Una habilidad apunta a la «misma línea», a una línea vecina o a cualquiera, y su texto lo indica. Salvo que diga otra cosa, un flanco golpea su propia línea y luego el centro, nunca el flanco opuesto. El centro, en cambio, puede alcanzar todas las líneas.',
            'La colocación decide, por tanto, quién trabaja con quién. Un dragón que debilita su propia línea solo ayuda a los aliados capaces de golpear a ese objetivo: colocado en el lado opuesto a tu atacante, prepara a un enemigo al que este quizá no llegue nunca. Lee las tres órdenes preguntándote dónde cae cada efecto.',
          ],
        },
        {
          h: 'Veinticuatro pruebas para un solo trío',
          p: [
            'Tres dragones se colocan de seis maneras, y cada una se juega con cuatro tipos de tropa: veinticuatro combinaciones. Para comparar dos en el juego, cambia una sola cosa y ataca objetivos parecidos. Repite la prueba, porque algunas órdenes se activan al azar y un solo informe puede engañar.',
            'Probarlo todo así costaría muchas tropas. El compositor de Korvane simula esas combinaciones, con tus dragones tal como están, y te da la colocación y la tropa que mejor resultado obtienen. Solo te queda confirmarlo en un informe de combate real.',
          ],
        },
      ],
      faq: [
        {
          q: '¿La vanguardia es una cuarta posición?',
          a: 'No. Es el nombre que el juego da al centro: un ejército solo tiene tres posiciones.',
        },
        {
          q: '¿Por qué no funciona mi habilidad de vanguardia?',
          a: 'El dragón está en un flanco o aún no tiene nivel 16. Hacen falta las dos condiciones a la vez, y el nivel hay que recuperarlo en cada reinado.',
        },
        {
          q: '¿De verdad la colocación cambia el resultado?',
          a: 'Sí: fija el aura del ejército, la habilidad de vanguardia activa, el flanco beneficiado y los objetivos de cada dragón. No compensa una gran diferencia de nivel, pero puede decidir un combate reñido.',
        },
      ],
    },
    affinities: {
      title: 'Afinidades: qué tropa elegir',
      metaTitle: 'Azizarudad: afinidades y tipos de tropa',
      metaDesc:
        'Afinidad verde, ventajas y mejoras: cómo elegir la tropa de un ejército en Zave ru Vizuzur: Azizarudad.',
      lead: 'La tropa de un ejército actúa dos veces: sobre las estadísticas de tus dragones y frente a la tropa rival. El primer efecto es el más fuerte, y el único que solo depende de ti.',
      sections: [
        {
          h: 'Un ejército, una sola tropa',
          p: [
            'Los tres dragones de un ejército llevan el mismo tipo de tropa. Cuatro tipos sirven para combatir: la caballería, los piqueros, los arqueros y los escudos. El asedio va aparte: débil contra todos los demás, sirve para desgastar los edificios una vez vencidos sus defensores.',
            'La tropa solo se cambia en la fortaleza o en una guarnición. Un ejército en marcha conserva la tropa con la que salió: mira tu objetivo antes de enviarlo, no por el camino.',
          ],
        },
        {
          h: 'Verde, neutra o roja',
          p: [
            'Cada dragón tiene una afinidad con cada tropa, que se muestra con un color al armar el ejército. La verde da +20 % a sus estadísticas; la roja, −20 %; la neutra, nada. Se cuenta dragón por dragón: en un mismo ejército, uno puede tener el aumento y su vecino quedarse sin él.',
            'La afinidad de asedio no interviene en los combates de dragones. Y hoy por hoy es la única que a veces es roja. La pérdida que hay que vigilar es, por tanto, más discreta: un dragón neutro en un puesto que podría ocupar uno verde.',
          ],
          list: [
            'Busca primero la tropa que ponga en verde a tus tres dragones.',
            'Si ninguna lo consigue, reserva el verde para el dragón que más daño hace. Uno neutro se justifica cuando su orden hace funcionar al trío.',
            'No copies la tropa «de moda» en tu servidor: vale por los dragones de quienes la usan.',
          ],
        },
        {
          h: 'El triángulo de tropas',
          p: [
            'Lo que se conoce como triángulo es un ciclo de cuatro. La caballería vence a los escudos, los escudos vencen a los arqueros, los arqueros vencen a los piqueros y los piqueros vencen a la caballería. La tropa con ventaja gana cerca de un 7 % en cada golpe, y la otra pierde lo mismo.',
            'Es útil, pero menos que una afinidad verde. Dejar una tropa verde para contrarrestar suele hacerte perder más de lo que ganas. Contrarresta solo una tropa que hayas visto o espiado, y de preferencia con otro ejército que ya sea verde con el tipo adecuado.',
          ],
        },
        {
          h: 'Lo que más pesa',
          list: [
            'Las mejoras de tu tropa, tanto de daño como de defensa. Cuentan poco al principio del reinado, y superan a todo lo demás a medida que las subes.',
            'La afinidad verde: +20 % de estadísticas para cada dragón que la tenga, gratis y desde el primer día.',
            'Una capital controlada por tu facción: algunas dan +5 % a un tipo de tropa, mientras no cambien de manos.',
            'El triángulo: ±7 %, pero según el rival, así que unas veces a tu favor y otras en tu contra.',
          ],
          after: [
            'Estos cuatro efectos no siempre señalan la misma tropa. El compositor los sopesa juntos, con las mejoras y las capitales que le indiques.',
          ],
        },
      ],
      faq: [
        {
          q: '¿Qué da una afinidad verde?',
          a: '+20 % a las estadísticas del dragón, mientras su ejército lleve esa tropa. Los otros dos dragones solo tienen ese aumento si también son verdes.',
        },
        {
          q: '¿Qué tropa vence a cuál?',
          a: 'La caballería vence a los escudos, que vencen a los arqueros, que vencen a los piqueros, que vencen a la caballería. La ventaja es de cerca de un 7 % por golpe.',
        },
        {
          q: '¿Cuenta la afinidad de asedio?',
          a: 'No en los combates de dragones. Así que no descartes a un dragón de tus ejércitos de combate porque sea rojo con asedio.',
        },
      ],
    },
    habits: {
      title: 'Hábitos: cuáles subir',
      metaTitle: 'Azizarudad: los hábitos de los dragones',
      metaDesc:
        'Desbloqueo, marcas, núcleos y prioridades: cómo subir los hábitos en Zave ru Vizuzur: Azizarudad.',
      lead: 'Los hábitos se conservan de un reinado a otro, y los recursos para subirlos escasean. Más vale saber adónde va cada núcleo antes de gastarlo.',
      sections: [
        {
          h: 'Un hábito cada dos estrellas',
          p: [
            'Cada dragón tiene cinco hábitos, que se suman a su orden. Los abren sus estrellas, no su nivel, y siempre en la misma secuencia:',
          ],
          list: [
            '2 estrellas: hábito 1',
            '4 estrellas: hábito 2',
            '6 estrellas: hábito 3',
            '8 estrellas: hábito 4',
            '10 estrellas: hábito 5',
          ],
        },
        {
          h: 'Subir un hábito',
          p: [
            'Un hábito abierto sube del nivel 1 al nivel 5, y su efecto crece a cada paso. Cada paso se paga con dos recursos: marcas de la raza del dragón y núcleos de su rareza. Un núcleo legendario solo sirve, por tanto, para los legendarios.',
            'Eso te dice qué dragones compiten entre sí. Dos dragones de la misma raza se disputan tus marcas, y dos de la misma rareza, tus núcleos. Si no comparten ni una ni otra, puedes subir los dos sin que uno retrase al otro.',
          ],
        },
        {
          h: 'Cuáles subir primero',
          list: [
            'Los de tu ejército principal. Libra tus combates más duros, y ahí es donde una pequeña ganancia cambia un resultado.',
            'Los que afectan a varios dragones. Reforzar a los aliados o debilitar al enemigo beneficia a todo el trío.',
            'Los que sirven al papel del dragón: su daño si es un atacante, su supervivencia si es un tanque. Cuando un hábito refuerce la orden, a menudo el quinto, míralo de cerca.',
            'Los que actúan en cada combate, antes que los que esperan una condición que tu trío rara vez cumple. El nombre no basta: lee el efecto.',
          ],
          after: [
            'No gastes nada en un dragón que se queda en reserva, aunque sea legendario. Sus hábitos no hacen nada mientras no combata, y siempre estarás a tiempo de subirlos el día que tenga un puesto.',
          ],
        },
        {
          h: 'La vanguardia no es un hábito',
          p: [
            'La habilidad de vanguardia sigue otras reglas. No pide estrellas, ni marcas, ni núcleos: se activa cuando el dragón está en el centro y tiene nivel 16. Los hábitos, en cambio, no dependen de su nivel, y los encuentras intactos al empezar el reinado siguiente.',
          ],
        },
      ],
      faq: [
        {
          q: '¿Cuándo se desbloquea el quinto hábito?',
          a: 'Con 10 estrellas, el rango máximo. Es una meta lejana: juzga a un dragón por los hábitos que puedas abrir pronto.',
        },
        {
          q: '¿Qué hace falta para subir un hábito?',
          a: 'Marcas de la raza del dragón y núcleos de su rareza. El juego muestra lo que cuesta cada nivel: léelo antes de lanzarte.',
        },
        {
          q: '¿La habilidad de vanguardia es un hábito?',
          a: 'No. No cuenta entre los cinco, y solo depende de la posición del dragón y de su nivel.',
        },
      ],
    },
    stars: {
      title: 'Estrellas: dónde poner tus reliquias',
      metaTitle: 'Azizarudad: las estrellas y su precio en reliquias',
      metaDesc:
        'Qué da una estrella, cuántas reliquias cuesta y qué dragones subir en Zave ru Vizuzur: Azizarudad.',
      lead: 'Una estrella refuerza a un dragón para siempre, pero cada una cuesta más que la anterior. La clave está en saber en qué rango parar, y con quién seguir.',
      sections: [
        {
          h: 'Lo que da una estrella',
          list: [
            'Estadísticas: cerca de +20 % de las estadísticas base del dragón en cada rango.',
            'Tropas: el dragón lleva más, así que golpea más fuerte y aguanta más tiempo.',
            'Hábitos: uno nuevo en cada rango par. En algunos dragones, la orden también gana un efecto en un rango concreto.',
          ],
          after: [
            'Sobre todo, las estrellas sobreviven a la temporada, mientras que los niveles se reinician. El primer día de un reinado, son ellas las que te dan ventaja.',
          ],
        },
        {
          h: 'Lo que cuesta cada rango',
          p: [
            'Las estrellas se pagan con las reliquias del propio dragón: las de otro no cuentan. Este es el precio de cada rango para un dragón épico; para otra rareza, lee el costo que muestra el juego.',
          ],
          list: [
            '1★ (eclosión): 15 reliquias',
            '2★: 40 · 3★: 100 · 4★: 180',
            '5★: 300 · 6★: 500 · 7★: 800',
            '8★: 1250 · 9★: 2000 · 10★: 3000',
          ],
        },
        {
          h: 'Concentrar, y buscar los rangos pares',
          p: [
            'No eliges lo que sale de un cofre, pero sí el cofre, el evento y lo que te llevas del mercado. Dirige todas esas elecciones hacia los dragones de tu ejército principal. Una estrella en un dragón que combate sirve todos los días; en uno de reserva, espera.',
            'Entre esos dragones, avanza de rango par en rango par, porque cada uno abre un hábito. Un épico llega a 4★ con 335 reliquias en total, y a 6★ con 1135. Solo el último rango ya pide 3000: lleva a todo tu trío a un buen rango antes de subir a uno solo hasta el final.',
          ],
        },
        {
          h: '¿Qué pasa con las reliquias que sobran?',
          p: [
            'Cuando un dragón está al máximo, sus nuevas reliquias se convierten en polvo, que se cambia en el mercado. No se pierden, pero eso no es motivo para buscarlas: guarda tus llaves para un cofre cuyos dragones aún tengan estrellas por ganar.',
          ],
        },
      ],
      faq: [
        {
          q: '¿Se pierden las estrellas con la nueva temporada?',
          a: 'No, son permanentes, como los hábitos. Lo que se reinicia son los niveles, las mejoras y el nivel de Casa.',
        },
        {
          q: '¿Cuántas reliquias hacen falta para 10 estrellas?',
          a: 'Para un dragón épico, 8185 en total, eclosión incluida. La décima estrella, por sí sola, cuesta 3000.',
        },
        {
          q: '¿Hay que subir las estrellas de todos los dragones?',
          a: 'Sube las estrellas cuyas reliquias ya tengas, porque no sirven para ningún otro dragón. Pero no gastes oro ni llaves en un dragón que no usas.',
        },
      ],
    },
    'free-to-play': {
      title: 'Progresar sin pagar',
      metaTitle: 'Azizarudad F2P: las prioridades',
      metaDesc:
        'Un ejército, una tropa y los recursos gratuitos de la temporada: progresar sin pagar en Zave ru Vizuzur: Azizarudad.',
      lead: 'Sin pagar, tendrás menos reliquias y núcleos que otros. Lo que sí está en tus manos es no desperdiciar ninguno y aprovechar todo lo que da la temporada.',
      sections: [
        {
          h: 'Un ejército a la vez',
          p: [
            'El juego permite cinco ejércitos, es decir, quince puestos que cubrir, pero un combate solo enfrenta a tres dragones con otros tres. Los recursos repartidos entre quince dragones nunca coinciden en el mismo combate. Consolida un ejército y luego pasa al siguiente; mientras tanto, los demás hacen las tareas pequeñas con lo que tengas.',
            'Lo más difícil es elegir esos tres dragones, porque los de mayor rareza no siempre forman el mejor trío. Registra tu foso en Korvane: el compositor busca tus mejores ejércitos entre los dragones que tienes, y el primero te dice cuáles subir.',
          ],
        },
        {
          h: 'Una sola tropa, la adecuada',
          p: [
            'Las mejoras de daño y de defensa se pagan tropa por tropa, y se rehacen en cada reinado. Si subes las cuatro, avanzas lento en todas. Elige la tropa con la que tus dragones principales son verdes y sube primero esa: sumas la afinidad y las mejoras. Si tu segundo ejército puede llevar la misma, las aprovecha sin que pagues nada más.',
          ],
        },
        {
          h: 'Estrellas y hábitos para los titulares',
          list: [
            'Reliquias: cuando puedas elegir, quédate con las de un dragón de tu ejército, y guarda tus llaves de evento para el día en que uno de ellos esté destacado.',
            'Marcas: sirven para toda una raza. Las que des a un suplente le faltarán al titular de la misma raza.',
            'Núcleos: sirven para toda una rareza. No los gastes en un dragón nuevo antes de saber qué puesto ocupará.',
          ],
        },
        {
          h: 'Lo que la temporada da gratis',
          list: [
            'La carne da niveles sin combatir. Se pierde al final del reinado: úsala en cuanto tu ejército principal pueda subir.',
            'Los pueblos controlados rinden sin que compres nada. Lee lo que da cada uno, y no faltes cuando tu alianza ataque alguno.',
            'Las escaramuzas te enfrentan a los defensores de tus propias casillas para ganar XP, una vez desbloqueada la mejora.',
            'Las misiones diarias dan poco a la vez, pero vuelven cada día del reinado. Hazlas primero cuando tengas poco tiempo.',
            'Los santuarios controlados dan pergaminos de Señor de los dragones: una razón más para jugar en una alianza activa.',
          ],
        },
        {
          h: 'Saber a quién subir antes de gastar',
          p: [
            'Tu mejor ejército de hoy suele estar formado por los dragones que subiste primero, no por los mejores que tienes. En el compositor, activa «Como si todos mis dragones fueran de nivel 50»: la diferencia de nivel desaparece y ves los ejércitos a los que aspirar. Si un dragón olvidado se gana ahí un puesto, dale primero carne, y tus núcleos cuando haya demostrado lo que vale.',
          ],
        },
      ],
      faq: [
        {
          q: '¿Se puede jugar bien a Azizarudad sin pagar?',
          a: 'Sí, si aceptas tener menos ejércitos fuertes que quien gasta mucho, y menos estrellas. La afinidad, la colocación y los ataques por oleadas con tu alianza no se compran.',
        },
        {
          q: '¿Cuál es la prioridad de quien juega gratis?',
          a: 'Un ejército de tres dragones verdes con la misma tropa. Dale tu carne, tus mejoras, tus marcas y tus núcleos antes de reforzar los siguientes.',
        },
        {
          q: '¿La carne se conserva de un reinado a otro?',
          a: 'No, desaparece al final del reinado. No sirve de nada guardarla para el siguiente.',
        },
      ],
    },
  },
};

/**
 * A default export has no fixed name, so an importing module picks its own, which lets several
 * language modules all call their constant dict without clashing. Importers receive a reference to
 * this one object, not a copy: const only prevents rebinding the variable, and nothing here
 * freezes the contents. Treat it as read-only, because filling {date} in place, for example, would
 * leave the first date in the text for each later reader in the same process. Build a new string
 * from the template instead.
 */
export default dict;
