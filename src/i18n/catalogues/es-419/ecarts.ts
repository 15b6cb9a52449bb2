import type { Catalogue } from '../../catalogues';

/** What Latin America says otherwise than Spain: every other text is read from `es`. */
const ecarts: Catalogue = {
  m: {
    'ameliorations.branch.soins': 'Cuidado de dragones',
    'ameliorations.footnote':
      'El signo «≈» indica un máximo aún por confirmar en el juego. Con una cuenta, lo que registras se guarda a medida que avanzas.',
    'ameliorations.introRich':
      'Las mejoras del feudo (Infraestructura · Tácticas de guerra · Cuidado de dragones) se <b>reinician en cada campaña</b> — al contrario de las <a>reliquias</a>, que son permanentes. Copia donde vas, nivel por nivel, tal como aparece en tu juego.',
    'ameliorations.modal.body':
      'Inicia sesión para registrar tus mejoras, guardar tu progreso y recibir tus recomendaciones.',
    'as.astuce':
      'Toca un dragón para ver quién lo ayuda más, y otro para seguir a los dos. Arrastra un retrato a otro espacio para intercambiarlos.',
    'as.calculChoix': 'El asistente busca el mejor dragón para este espacio ({place})…',
    'as.complete': 'Medido con {noms} en el espacio restante',
    'as.duos': 'Mejores parejas para los otros dos espacios',
    'as.erreur': 'El cálculo falló, vuelve a intentarlo.',
    'as.niveau50': 'Todos en nivel 50',
    'as.puissance': 'Poder',
    'as.repere':
      'Las diferencias se miden frente al ejército que saldría con un compañero promedio de tu foso.',
    'as.rosterVide': 'Agrega primero tus dragones a tu foso.',
    'as.suivre': 'Seguir a este dragón: el asistente busca lo que más lo ayuda',
    'as.vide': 'Pon un dragón en cualquier espacio y el asistente se encarga del resto.',
    'blog.cat.armees.blurb': 'Composición, tipo de tropa, afinidad, slots, tamaño.',
    'blog.cat.dragons.blurb': 'Rareza, razas, cómo obtenerlos, evolución, cuál subir.',
    'blog.cat.recompenses.blurb': 'Cómo obtener cada cosa, eventos, campaña, Vuzo Max.',
    'bot.site.besoinEquipe':
      'Esta alianza ya tiene quien la administre: solo su equipo directivo puede vincular el bot.',
    'bot.site.e.alliance': 'Agregar tu alianza o unirte a ella',
    'bot.site.e.allianceT':
      'Agrega tu alianza o pide entrar en ella. En cuanto un líder te acepte, se desbloquea el resto.',
    'bot.site.e.gestion': 'Un líder asume la administración de la alianza',
    'bot.site.e.gestionT':
      'El líder que asume la administración nombra después a los gobernadores y los consejeros.',
    'bot.site.e.inviterT':
      'Necesitas el permiso «Administrar servidor» en Discord. ¿No lo tienes? Copia el enlace para tu admin.',
    'bot.site.f.maj': '🔄 Cambias el plan en el sitio y el mensaje de Discord se actualiza solo',
    'bot.site.fonctionnement':
      'Los líderes preparan los planes, la lista de jugadores y los equipos en el sitio; el bot los lleva a Discord. Los jugadores no instalan nada: dan su nombre en el juego una sola vez, con /name.',
    'breedDesc.Champion': 'Protector versátil: aguanta, contraataca y frena los ataques del enemigo.',
    'breedDesc.Sentinelle':
      'Corazón del apoyo táctico: sanación, mejoras y daño táctico que mantienen al ejército en pie.',
    'breedStat.Champion': 'Versátil',
    'carte.cat.dragonsanctum': 'Santuario de Señor de los dragones',
    'carte.introRegnes':
      'Cada reinado tiene su propio mapa: sedes del poder, castillos, santuarios y recursos cambian de lugar. Elige un reinado, busca un lugar o unas coordenadas, o toca un tipo para ver todos sus lugares, nivel por nivel.',
    'cmd.role.warlord': 'Señor de la guerra',
    'codes.expired': 'Códigos vencidos',
    'codes.propose.erreur': 'No se puede comprobar ahorita. Inténtalo de nuevo en un momento.',
    'codes.step3':
      'Inicia sesión en tu cuenta, pega el código y confirma — la recompensa llega directo al juego.',
    'codes.updatedLabel': 'Última revisión',
    'coffres.answer':
      'La recompensa del centro es rara el 65 % de las veces, épica el 25 % y legendaria el 10 %; las otras dos son raras el 90 % y épicas el 10 %. Un legendario específico sale en el {legPct} % de las aperturas. Hay un lote de élite épico garantizado cada {eliteEpic} tiradas, y uno legendario cada {eliteLeg}.',
    'coffres.calc.result':
      'Tiradas: {pulls}. Tienes un {pct} % de probabilidad de conseguir al menos un fragmento de {dragon}. En promedio hacen falta {avg} tiradas.',
    'coffres.calc.title': '¿Cuántas aperturas para un dragón específico?',
    'coffres.method.text':
      'Son los valores de la pantalla de probabilidades del juego al 4 de octubre de 2026. Pueden haber cambiado desde entonces: en caso de duda, manda el juego.',
    'coffres.perDragonLine': '{pct} % para un {rarity} específico ({n} dragones de esta rareza)',
    'coffres.reign.lead':
      'En cada reinado entran dragones nuevos en los dos cofres. La proporción de cada rareza no cambia, así que la probabilidad de que te toque un dragón específico baja un poco.',
    'commandants.facts.power': 'Cada talento suma poder a tu cuenta: {p1} en rango 1, {p20} en rango 20.',
    'commandants.game.1': 'Completa misiones y eventos para despertar comandantes nuevos.',
    'commandants.game.2':
      'Mejora talentos para fortalecer permanentemente a cada comandante a lo largo de cada reinado.',
    'common.cta.composeArmy': 'Armar mi ejército',
    'composer.gate.title': 'Arma tu foso',
    'composer.infoTip':
      'En el juego, abre tu dragón: su poder y sus tropas aparecen abajo en el centro de tu pantalla. Las tropas que anotas cuentan en combate mientras superen nuestra estimación, que crece con el dragón; el poder sirve para ordenar tus dragones.',
    'composer.ownedSuffix': 'poseídos',
    'composer.row.owned': 'Poseído',
    'composer.row.powerPlaceholder': 'poder',
    'composer.row.powerShort': 'Poder',
    'composer.row.powerTroops': 'Poder y tropas',
    'composeurs.sousTitre':
      'Dos formas de hacerlo: la IA arma todos tus ejércitos de una sola vez, o los armas tú con un asistente que simula cada combate.',
    'composeurs.titre': 'Arma tus ejércitos',
    'compte.completeness.todo': 'Completa tu información para ejércitos más precisos.',
    'compte.footnote':
      'Una sección pasa a <b>100%</b> en cuanto la confirmas, aunque algunos valores estén en 0 (una mejora aún sin desbloquear es una respuesta válida y no te penaliza).',
    'compte.gate.body':
      'Inicia sesión para registrar los datos de tu cuenta y obtener tus ejércitos calibrados.',
    'compte.section.amelio_soins': 'Cuidado de dragones',
    'connexion.err.generic': 'Ocurrió un error.',
    'connexion.err.heard': 'Cuéntanos cómo nos conociste 🙂',
    'connexion.forgot': '¿Olvidaste tu contraseña?',
    'connexion.heard.label': '¿Cómo nos conociste?',
    'connexion.reset.needEmail': 'Ingresa primero tu correo y luego toca «¿Olvidaste tu contraseña?».',
    'connexion.sent.body':
      'Enviamos un enlace de confirmación a {email}. Ábrelo para activar tu cuenta y vuelve para iniciar sesión.',
    'connexion.sent.spam': '¿No te llegó? Mira en la carpeta de spam o vuelve a intentarlo en unos minutos.',
    'contact.err.captchaFail': 'La verificación antirrobots falló. Recarga la página y vuelve a intentarlo.',
    'contact.err.sendFail': 'No se pudo enviar.',
    'contact.intro':
      '¿Una idea para mejorar la guía, un dato que corregir, una pregunta o un error? Cuéntanoslo: así avanza la herramienta.',
    'contact.kind.bug': 'Reportar un error',
    'contact.sent.body': 'Lo leemos todo. Si dejaste tu correo, podremos responderte.',
    'discordLier.erreur.texte':
      'No se pudo vincular. Usa otra vez /connect en Discord y vuelve a intentarlo.',
    'discordLier.erreur.titre': 'No funcionó',
    'discordLier.expire.titre': 'Enlace vencido',
    'dragon.faq.a.formation':
      '{trio}. Tropa: {troop}. De los {trios} tríos simulados por la IA, todos en nivel {level} y con {stars}★, ninguno rinde más con {name}.',
    'dragon.faq.a.troopsNone':
      'Ninguna tropa da un bono a {name}: elige la que ayude a los otros dos dragones.',
    'faction.allyDoneTitle': 'Nos vemos en un momento.',
    'faction.checking': 'Verificando…',
    'faction.powerLabel': 'Tu poder',
    'faction.sendErr': 'No se pudo enviar. Vuelve a intentarlo.',
    'factions.answer':
      'Temporadas 1 y 2: el Norte, el Sur y el Centro. Temporada 3: las Tierras del Oeste, las Tierras de la Tormenta y el Valle, más Dorne en algunos servidores. Temporada 4: las cuatro. Ninguna facción da un bono de combate por sí misma: lo da la capital en la que empieza.',
    'factions.bestBody':
      'Aquella cuya capital ayuda a las tropas que usas de verdad. Su bono inicial solo te sirve si tus dragones están en verde con esas tropas. Y no olvides la ventaja de tropa: equivale a ±7 % en cada golpe.',
    'factions.chooseBody':
      'Sí, al principio del reinado, cuando el juego te lo pide. Como equilibra los bandos, ponte de acuerdo con tu alianza antes de elegir: más vale un bono modesto que una alianza partida en dos.',
    'factions.dorneBody':
      'En la temporada 3, un poco. Las otras tres facciones parten de una capital que da +5 % de ataque a una tropa: Escudos, Piqueros o Caballería. Dorne parte de Lanza del Sol, que acorta un 5 % el entrenamiento de las tropas, o de Skagos, una sede del poder sin bono. En la temporada 4 la diferencia desaparece: Lanza del Sol también da un bono de combate.',
    'factions.noBonusBody':
      'No por sí misma. Los bonos vienen de las capitales: aquella en la que empieza tu facción y todas las que conquiste después. Se suman, y una capital perdida se lleva el suyo.',
    'factions.noBonusTitle': '¿Una facción da algún bono?',
    'factions.s3.intro':
      'Los bandos dan paso a las facciones. Cada una tiene dos puntos de partida posibles: su capital o una sede del poder en el otro extremo de Poniente.',
    'factions.startBonus': 'Bono inicial: {bonus}',
    'footer.link.noter': 'Calificar mis ejércitos',
    'footer.link.reco': 'Armar mi ejército',
    'formations.cta.body':
      'Estas referencias valen para una cuenta promedio. El compositor, en cambio, simula los combates con tus dragones.',
    'formations.cta.button': 'Armar mis ejércitos',
    'formations.method':
      'Medido simulando hasta el final los combates de {trios} tríos, con dragones en nivel {level}, {stars}★ y {habits} hábitos subidos. Con tu cuenta las diferencias cambian: eso es lo que calcula el compositor.',
    'formations.tier.B': 'Tier B — sólidos, y a menudo subestimados',
    'formations.top.sub':
      'Cada trío combate con su mejor colocación y su mejor tropa, contra 36 ejércitos de referencia y contra la bestia. Dragones en nivel {level}, con {stars}★ y los hábitos desbloqueados en nivel {habits}. La fuerza suma tropas destruidas y tropas conservadas, en % de la primera.',
    'formations.what.habits.body':
      'Un épico con tres hábitos subidos puede superar a un legendario que los tenga en cero.',
    'formations.what.stars.body':
      'Muchas órdenes cambian con una estrella específica. Busca el umbral, no solo una estrella más.',
    'formations.what.troop.body':
      'La afinidad verde es un bono, no una regla. Y si tus cinco ejércitos llevan la misma tropa, un solo rival puede contrarrestarlos todos.',
    'forum.form.bodyPlaceholder':
      'Da algo de contexto (opcional): tu nivel, tus dragones, lo que ya probaste…',
    'forum.form.publishError': 'No se pudo publicar.',
    'forum.form.published': 'Tu pregunta se publicó.',
    'fosse.empty': 'Ningún dragón. Agrega uno desde su tarjeta.',
    'fosse.filter.owned': 'Los que tengo',
    'fosse.summary.owned': '{owned} en tu foso',
    'gb.boost': 'Mejoras del servidor, nivel {n}: íconos de rol en el nivel 2',
    'gb.boostIcones': 'Mejoras del servidor, nivel {n}: íconos junto a los nombres ✓',
    'gest.activite.relancer': 'Por contactar ({n}): respondieron a menos de la mitad de los planes',
    'gest.ajouter': 'Agregar',
    'gest.ajouterListe': 'Agregar la lista',
    'gest.conditions':
      'Para administrar esta alianza en el sitio tienes que ser miembro aceptado: únete a ella en la página del servidor («Tu alianza»).',
    'gest.connexion': 'El panel está reservado al equipo directivo de la alianza. Inicia sesión para entrar.',
    'gest.dejaGeree':
      'Esta alianza la administra su equipo directivo. Para formar parte de él, pide a tu líder que te nombre (pestaña «Equipo»).',
    'gest.equipe.ajouter': 'Agregar al equipo directivo',
    'gest.equipe.aucunCompte':
      'Ninguna otra cuenta del sitio es miembro aceptado de la alianza. Para nombrar a alguien, antes tiene que crear una cuenta, unirse a la alianza en la página del servidor («Tu alianza») y ser aceptado.',
    'gest.equipe.transmettreSur':
      '¿Nombrar a {pseudo} líder de la alianza en el sitio? Tú pasarás a ser gobernador.',
    'gest.equipeAbsente':
      'Todo el equipo directivo está ausente de este servidor. Si nadie ha vuelto el {date}, un miembro podrá asumir la administración.',
    'gest.f.puissance': 'Poder',
    'gest.lien': 'Panel',
    'gest.prendre': 'Asumir la administración',
    'gest.prendreTexte':
      'Nadie administra esta alianza en el sitio. Asumir su administración es llevar la lista de miembros, ver quién está activo y nombrar gobernadores y consejeros.',
    'gest.resume': 'Miembros: {n} · activos: {actifs} · en pausa: {pause} · se fueron: {partis}',
    'gest.sous': 'El panel de la alianza: sus miembros, su actividad y quién se encarga de qué.',
    'gest.statut.parti': 'Se fueron',
    'gest.supprimerSur':
      '¿Eliminar la ficha de {pseudo}? (Si el jugador se fue, mejor ponle el estado «Se fueron»).',
    'gest.vide': 'Aún no hay miembros: agrégalos arriba (puedes pegar toda la lista de una sola vez).',
    'guide.tool.minuteursDesc': 'Cuenta regresiva + notificación para tus mejoras, marchas y escudos.',
    'home.s4.body':
      'Las facciones, los comandantes, un mapa nuevo y todos los dragones que cambiaron desde la temporada 3.',
    'home.tool.body':
      'Qué dragones juntar, en qué posición y con qué tropa: todo verificado combate por combate.',
    'home.tool.eyebrow': 'Creamos',
    'lia.demander': 'Pedirles en privado su nombre en el juego ({n})',
    'lia.manquants': 'En el sitio, pero no en Discord ({n})',
    'mail.parcours.title': '«Componer todo» terminó',
    'menu.sub.coffres': 'Tus probabilidades de sacar el dragón que buscas',
    'menu.sub.reliques': 'Tus bonos permanentes',
    'method.g2':
      'Lo que los tres se aportan: la habilidad de vanguardia del Centro, los bonos, los estados aplicados al enemigo, la provocación, la curación, el control.',
    'method.g4':
      'El tiempo: las tropas que disminuyen golpe tras golpe, el orden de turnos recalculado en cada ronda, el empate tras diez rondas.',
    'method.intro':
      'La IA no mira el poder que muestra el juego. Simula cada ejército posible, ronda por ronda, teniendo en cuenta:',
    'mp.m.bravo.titre': '👏 **Felicitaciones, de parte de [{tag}]**',
    'mp.m.relance.texte': 'Te vimos poco estos días. ¿Todo bien? Dinos si necesitas un descanso.',
    'mp.site.m.bravo': 'Felicitaciones',
    'mp.site.m.relance': 'Te extrañamos',
    'mp.site.texteFacultatif': 'Agrega unas palabras tuyas (opcional)',
    'news.intro':
      'Todos los dragones agregados desde que salió el juego, del más reciente al más antiguo. Abre una ficha para ver su orden, sus afinidades de tropa y sus hábitos.',
    'noter.account.body':
      'Tus ejércitos se califican con los datos de tu cuenta: niveles, estrellas, hábitos, reliquias y mejoras.',
    'noter.add': 'Agregar un ejército',
    'noter.err.tooMany': 'Calificaste muchos ejércitos en esta hora. Vuelve a intentarlo un poco más tarde.',
    'noter.err.unknown': 'No se pudo leer un dragón de este ejército: revisa su nivel y sus estrellas.',
    'noter.submit': 'Calificar mis ejércitos',
    'noter.title': 'Califica tus ejércitos',
    'nudge.dragon.measured.how':
      'Medido en {trios} tríos, con todos los dragones en nivel {level}, {stars}★ y {habits} hábitos subidos. El compositor toma la nota de cada dragón y luego simula sus propios combates con tu cuenta: sus ejércitos pueden ser otros.',
    'nudge.sub': 'Tú ingresas tus dragones y te damos el orden, las posiciones y la tropa — y el porqué.',
    'perso.failed': 'El cálculo no se completó. Vuelve a intentarlo en un momento.',
    'perso.note':
      'Calculada el {date}. Todos tus dragones se compararon en nivel {level}, el del más alto que tienes.',
    'plans.aide.poserTel': 'Para colocar: mantén presionado (½ segundo). Al deslizar se mueve el mapa.',
    'plans.ajoute': 'Agregado: {quoi} n.º {n}',
    'plans.al.creer': 'Agregar la alianza',
    'plans.al.discordEquipe':
      'Esta alianza ya tiene quien la administre: solo su equipo directivo puede conectar su canal.',
    'plans.aucuneAllianceServeurPass': 'No hay alianzas registradas: agrega la tuya abajo y luego elígela.',
    'plans.bot.ajouter': 'Agregar el bot al Discord de [{tag}]',
    'plans.bot.crMembres': 'Plan enviado en privado a los miembros ({n}).',
    'plans.bot.etape1':
      'Invita al bot al Discord de la alianza. Necesitas el permiso «Administrar servidor».',
    'plans.bot.ou.prives': 'cada uno en privado (sus órdenes)',
    'plans.bot.pourquoi':
      'Tus jugadores dicen debajo de cada plan si van a estar (✅), y tú ves aquí sus respuestas. El bot también puede enviar a cada uno las órdenes de su equipo, en privado (📋).',
    'plans.concernees': 'Alianzas involucradas',
    'plans.conflit': '{qui} acaba de editar este plan a la vez que tú: tus últimos cambios no se guardaron.',
    'plans.equipes.erreur': 'La lista no se guardó: tienes que ser jugador de este servidor.',
    'plans.equipes.listeVide': 'Agrega primero a los jugadores de la alianza (arriba) y luego elígelos aquí.',
    'plans.erreur': 'No funcionó. Vuelve a intentarlo.',
    'plans.erreurEnregistrement': 'Sin guardar: revisa tu conexión',
    'plans.introuvable': 'Este plan no existe o se eliminó.',
    'plans.publieErreur': 'Discord lo rechazó: revisa el canal de la alianza',
    'presentoir.compteChange': 'tu cuenta cambió desde esta composición',
    'presentoir.erreur': 'El cálculo no se completó. Vuelve a intentarlo en un momento.',
    'presentoir.styles.p3':
      'Una casilla que no desgastas lo suficiente te manda de vuelta a casa. La tropa de Asedio está hecha para eso: tu abrecaminos pasa al primer intento.',
    'presentoir.var.lot':
      '{entre} en lugar de {sort}: {duels} de {n} duelos, {garde} pt de tropas conservadas en promedio',
    'prio.w.relic': 'Reliquias · Crecimiento de dragón',
    'prio.w.soin': 'Mejoras · Cuidado de dragones',
    'pt.site.aideSalons':
      'Cada día a las 14:00 UTC, el bot publica el formulario en el canal de administración; cada lunes, el día 1 del mes y al final de la temporada, los informes en el canal de KPI. Reserva el canal de administración a los líderes en los ajustes de Discord.',
    'pt.site.depuisDiscord': 'Completar según Discord ({n})',
    'pt.site.memeSalon': 'el mismo que el de administración',
    'pt.site.nonEnregistre': 'Todavía no: una anotación no se guardó. Revisa la lista y vuelve a intentarlo.',
    'pt.site.pointeursAide':
      'Para agregar a alguien, marca «Puede pasar lista» en su ficha, en la pestaña «Miembros».',
    'pt.site.salonGestion': 'Canal de administración (formulario de las 14:00 UTC, informe del día)',
    'pt.site.sansSalon': 'Elige primero un canal de administración en la pestaña «Equipo».',
    'pt.site.valideDiscord':
      '✅ Pase de lista confirmado: el informe del día va al canal de administración de Discord.',
    'pt.site.valideSeul':
      '✅ Pase de lista confirmado. Sin canal de administración, el bot no publica el informe.',
    'pt.valideOk':
      '✅ Pase de lista confirmado: el informe del día está publicado en el canal de administración.',
    'reco.confirm.bodyParcours': '«Componer todo» sigue en curso. Si continúas, se cancela.',
    'reco.controls.capitals.noCombat':
      'Sin efecto en los combates: {list}. Sus bonos sirven para otras cosas.',
    'reco.controls.objChasse': 'Caza confiable',
    'reco.intro.mid':
      '— cada ejército posible se simula ronda por ronda con tus niveles, tus estrellas, tus hábitos, tus mejoras y tus reliquias, y cada dragón se usa una sola vez.',
    'reco.intro.pre': 'No calificamos tus dragones:',
    'reco.notConnected.heading': 'Arma tu mejor ejército',
    'reco.parcours.failed': 'no se completó',
    'reco.pro.benchedRest': '(no quedan espacios): {names}.',
    'reco.pro.summary': 'Tienes {owned} dragones · ejércitos armados: {armies}, sin repetir dragón',
    'reco.progress.failed': 'El cálculo no se completó. No pierdes nada: repítelo cuando quieras.',
    'reco.restants.aRefaire': 'Tus ejércitos principales o tus ajustes cambiaron: repite el cálculo.',
    'reco.restants.bouton':
      'Armar {k, plural, one {1 ejército} other {# ejércitos}} con los dragones restantes',
    'reco.restants.erreur': 'El cálculo no se completó. Vuelve a intentarlo en un momento.',
    'reco.restants.relancer':
      'Rearmar {k, plural, one {1 ejército} other {# ejércitos}} con los dragones restantes',
    'reco.seo.a2':
      'Toma cada trío de tu foso, en las 6 colocaciones y con las 4 tropas, y simula los combates ronda por ronda con las reglas del juego tal como las conocemos. Cada ejército se juzga frente a la bestia de tu nivel y a 36 ejércitos de referencia. Después, los tres modelos reúnen tus cinco ejércitos.',
    'reco.seo.noterLink': 'Deja que la IA los califique gratis',
    'reco.seo.q3': '¿Es confiable?',
    'reco.seo.title': 'Cómo arma la IA tus ejércitos',
    'reco.siege.bonus': 'Tus bonos de asedio:',
    'reco.siege.limites2':
      'Es una estimación, con los PV de cada lugar del reinado. Los bonos de asedio suelen ir de +3 % a +60 %: elige el más cercano al tuyo. Antes hay que vencer a los ejércitos que defienden.',
    'reco.siege.texte2':
      'En un asedio solo cuentan las tropas, no el nivel de los dragones: cada una quita 6 PV por golpe si es de Asedio y 2 si es de otro tipo, multiplicados por tus bonos de asedio.',
    'reco.why.boosted':
      '{dragon} golpea aquí un {pct} % más fuerte que su promedio en tus {n} ejércitos posibles.',
    'reco.why.leftovers':
      'Formado con los dragones que quedan tras tus cuatro primeros ejércitos: ocupa el espacio, pero no lo mandes contra bestias grandes.',
    'reco.why.resultPvp':
      'En promedio, frente a los 36 ejércitos de referencia y a la bestia: destruye el {dest} % del enemigo y conserva el {keep} % de tus tropas.',
    'reco.why.troop':
      'Tropa: {troop}, {n}/3 en verde. Elegida simulando el combate con los bonos de tu cuenta, no por el color.',
    'reco.why.troopMixTested': 'Cada ejército se probó con las 4 tropas y se queda con la mejor.',
    'reliques.footnote':
      'Con una cuenta, lo que registras se guarda a medida que avanzas. Los árboles proceden de capturas de jugadores; algunos nombres de nodos se completaron a partir de primeros planos.',
    'reliques.houseLevel.body':
      'Desbloquea los grupos y reactiva tus bonos. Se reinicia cada temporada — vuelve a subirlo cuanto antes.',
    'reliques.intro':
      'Tus bonos permanentes, que conservas de una temporada a otra. Cópialos tal como aparecen en tu juego: cada grupo tiene su amplificador en el centro, y tu Nivel de Casa abre los grupos.',
    'role.aide.intendant': 'La lista de miembros: llegadas, salidas, solicitudes de ingreso.',
    'role.aide.moral': 'Los recordatorios, las advertencias y las felicitaciones, en privado.',
    'roles.ajouter': 'Agregar',
    'roles.ajouterCoches': 'Agregar los marcados ({n})',
    'roles.cocheAide': 'Marca uno o varios jugadores y agrégalos de una sola vez.',
    'roles.cocheGrades': 'Marca varios jugadores para darles el mismo grado de una sola vez.',
    'roles.discordDroits':
      'El bot aún no tiene permiso para administrar roles y apodos: vuelve a invitarlo una vez.',
    'roles.enregistreDiscord':
      'Guardado ✓ — el bot actualiza Discord (roles, íconos, canales) en menos de un minuto.',
    'roles.iconesNon':
      'Los íconos junto a los nombres requieren el nivel 2 de mejoras del servidor (7 mejoras): el bot los pondrá automáticamente en cuanto el servidor lo alcance. Mientras tanto, el emoji en el apodo (abajo) cumple la misma función.',
    'roles.iconesOui':
      'Tu servidor tiene el nivel 2 de mejoras: nuestros íconos aparecen junto a los nombres.',
    'roles.intro':
      'Da a cada uno su rol: su cargo (lo que hace), su grado (su participación) y su especialidad en combate. El bot los asigna en Discord, con su ícono, y abre a cada uno los canales de su tarea.',
    'roles.ordreTexte':
      'Ajustes del servidor → Roles: arrastra el rol «Korvane» hasta el principio de la lista. Si no, Discord no deja que el bot ordene los roles (ni, por tanto, que muestre el ícono correcto junto a los nombres).',
    'roles.pasRelie':
      'El servidor de Discord aún no está vinculado: los roles se guardan en el sitio y pasarán a Discord en cuanto lo esté.',
    'roles.pseudosTexte':
      'Para poner «emoji + nombre en el juego», el bot tiene que poder administrar apodos. Vuelve a invitarlo una vez (no se pierde nada) y luego toca «Actualizar Discord».',
    's4.answer':
      'La temporada 4 se juega en un mapa nuevo de Poniente, entre cuatro facciones: las Tierras del Oeste, las Tierras de la Tormenta, el Valle y Dorne. También es la temporada en la que llegan los comandantes. Ninguna facción da un bono de combate por sí misma: lo da la capital inicial.',
    's4.cmd.cta.body':
      'Valores en rango 20, rasgos que activan los talentos, costo, capacidad de tropas: todo está en la página de comandantes. Ya puedes registrar allí los tuyos.',
    's4.cmd.pitch.corlys':
      'Desarma al enemigo. Dragones Vulnerables enfrente, uno de ellos cada vez más débil, menos curación para el rival y aliados que aguantan mejor.',
    's4.cmd.pitch.daemon':
      'Ataque puro. Una ráfaga de fuego sobre tres enemigos en la ronda 2, aún más fuego en el flanco derecho, enemigos que reciben más daño y un bono contra otros jugadores.',
    's4.dr.nerf.tashix':
      'uno de sus hábitos tiene la mitad de probabilidades de actuar contra un Desgarrasombras que tenga cierto hábito.',
    's4.dragons.intro':
      'Esto es lo que cambió en las habilidades de los dragones desde principios de octubre. Es lo que contará para tus ejércitos de la temporada 4.',
    's4.mapimg.intro':
      'Dos puntos de partida por facción: su capital, que da el bono, o una segunda sede en el otro extremo de Poniente. Los dos están en el mapa.',
    's4.prep.body':
      'Arma tus ejércitos, vigila los dragones debilitados y ve por las capitales que dan un bono a tus tropas.',
    's4.prep.cta': 'Armar mis ejércitos',
    'saison.fait': 'Hecho: tus datos volvieron al inicio de temporada. Tienes 7 días para deshacerlo.',
    'sal.droitsFait': 'Hecho, volver a revisar',
    'sal.droitsTexte':
      'Para crear los canales y ajustar sus accesos, el bot necesita «Administrar canales» y «Administrar roles». Vuelve a invitarlo una vez: Discord solo actualiza sus permisos, no se pierde nada.',
    'sal.err.discord': 'Discord lo rechazó. Vuelve a intentarlo en un momento.',
    'sal.err.droits': 'El bot aún no puede administrar canales y roles: actualiza sus permisos arriba.',
    'serveurs.ajouterMienneAide':
      'Agrégala con el mismo tag y color que en el juego. Tú entras directamente, y los demás miembros se unirán después.',
    'serveurs.ajouterOuRejoindre': 'Agregar mi alianza o unirme',
    'serveurs.alliancesAide':
      'Todos los planes comparten las alianzas del servidor. Toca la tuya para editarla, o agrega la que falte.',
    'serveurs.amb.connexion': 'Crea tu cuenta para postularte',
    'serveurs.amb.envoyer': 'Enviar mi postulación',
    'serveurs.amb.erreur': 'No se pudo enviar la postulación. Vuelve a intentarlo en un momento.',
    'serveurs.amb.merci': 'Postulación recibida. Te responderemos pronto por correo.',
    'serveurs.avis.erreur': 'El mensaje no se envió. Vuelve a intentarlo.',
    'serveurs.avis.regles':
      'Estrategia, alianzas, comentarios sobre el mapa: entre jugadores del servidor y con respeto. Sin insultos ni ataques personales; un mensaje reportado tres veces desaparece.',
    'serveurs.avis.signale': 'Reportado, gracias.',
    'serveurs.avis.signaler': 'Reportar',
    'serveurs.avis.trop': 'Enviaste muchos mensajes: vuelve a intentarlo en un momento.',
    'serveurs.candidatureEnAttente': 'Estamos revisando tu postulación a embajador de este servidor.',
    'serveurs.carte.aideMulti':
      'Toca los territorios uno por uno: los asignarás todos de una sola vez a su facción.',
    'serveurs.carte.refus': 'El cambio no se guardó. Vuelve a intentarlo.',
    'serveurs.carteOk.aide': '¿Nada cambió de manos? Confírmalo: cuenta como una actualización.',
    'serveurs.histo.titre': 'Lo que cambió',
    'serveurs.intro':
      'Los servidores que los jugadores registraron en el sitio. Cuando un servidor tiene embajador, su mapa muestra qué facción controla cada territorio, sobre nuestro mapa de su reinado.',
    'serveurs.ouvrirGestion': 'Panel de la alianza',
    'thread.reply.error': 'No se pudo publicar.',
    'tier.faq.a6':
      'No tal cual: compara todos los dragones en nivel {level}, con {stars}★ y {habits} hábitos subidos. Para saber lo que valen los tuyos, calcula tu propia tier list o usa el compositor: los dos parten de TU cuenta.',
    'tier.formations.mesure':
      'Ordenadas por tropas destruidas y conservadas, con todos los dragones en nivel {level} y {stars}★.',
    'tier.intro':
      'Los {count} dragones clasificados del tier S (los más fuertes) al tier C — la IA pone a sus ejércitos a COMBATIR, no califica a ojo.',
    'tier.method.equal':
      'Todos los dragones están en la misma cuenta: mismo nivel, mismas estrellas, mismos hábitos, ningún bono.',
    'tier.method.topten':
      'Se comparan con la misma pareja: para cada una de las 666 parejas de otros dragones, ¿quién es el mejor tercero? La nota de un dragón es su puesto promedio en todas esas parejas.',
    'timers.empty': 'Aún no hay temporizadores. Inicia arriba tu primera cuenta regresiva.',
    'timers.intro':
      'Inicia una cuenta regresiva para cada mejora, entrenamiento, marcha o escudo, y recibe una notificación en cuanto termine. Se guarda en tu dispositivo.',
    'timers.notif.bodyFallback': 'Tu cuenta regresiva terminó.',
    'tip.22':
      'Tus reliquias preciosas siguen desbloqueadas, pero sus bonos dependen de tu Nivel de Casa, que se reinicia.',
    'tip.23':
      'Tu facción no da ningún bono por sí misma: los dan las capitales que controla, y se pierden con ellas.',
    'tip.25':
      'Cuidado al contrarrestar: cambia de tropa solo si espiaste la del rival. Si no, quédate con tu mejor tropa.',
    'unsub.body':
      'Ya no te enviaremos los anuncios del sitio por correo. Tu cuenta y todos tus datos se quedan exactamente como están.',
    'unsub.undo': '¿Fue un error? Volver a suscribirme',
    'unsub.undoneBody': 'Volverás a recibir los anuncios del sitio. Son poco frecuentes.',
    'app.carte.geographie':
      'Este mapa no es la geografía del juego: lo dibujó Korvane. Sus costas, sus territorios, sus lugares, sus coordenadas y sus cifras son nuestros, y no coinciden con los de tu servidor.',
    'app.connexion.motDePasseChange': 'Tu contraseña cambió. Inicia sesión con la nueva.',
    'app.introuvable.site': 'Abrir esta página en el sitio',
    'app.minuteurs.alarmesExactes':
      'Android puede retrasar tus avisos. Permite las alarmas para que suenen a tiempo.',
    'app.nonLu.corps':
      'Tus datos aún no llegan a este dispositivo, así que todavía no puedes registrar nada. Revisa tu conexión y vuelve a intentarlo.',
    'app.nonLu.titre': 'No se pudo cargar tu cuenta',
    'app.noter.guest.body':
      'Lo que ingresas se queda en este dispositivo y puede perderse (app eliminada, otro dispositivo). Crea una cuenta gratis para conservarlo.',
    'app.notifs.ouvrirReglages': 'Abrir los ajustes del celular',
    'app.notifs.web': 'Las notificaciones solo funcionan en la app instalada en un celular.',
    'app.panne.corps': 'Lo que guardaste sigue ahí.',
    'app.panne.titre': 'No se pudo mostrar esta página',
    'app.sansReponse': 'Sin respuesta: mira si funcionó antes de reintentar.',
    'app.sauvegarde.cedees':
      'La versión de tu cuenta reemplazó cambios sin guardar de este dispositivo: {quoi}.',
    'app.sauvegarde.echec': 'No se pudo guardar. Todo sigue en este dispositivo.',
    'app.sauvegarde.refus': 'Almacenamiento lleno en este dispositivo: tu último cambio no se guardó.',
    'app.site.erreur.corps': 'Revisa tu conexión y vuelve a intentarlo.',
    'app.tropSouvent': 'Lo hiciste muchas veces: vuelve a intentarlo más tarde.',
  },
  c: {
    'dragon.arrax.ordreName': 'Golpe Repentino',
    'dragon.arulix.ordreText':
      'Rondas pares: físico +15%, escalando a +40% en la ronda 8. 6★+: 25% Debilitamiento.',
    'dragon.caraxes.habit.3': 'Decaimiento masivo',
    'dragon.caraxes.ordreName': 'Descarga Infernal',
    'dragon.crimson.habit.4': 'Azote de las alimañas',
    'dragon.daemoros.habit.2': 'Velo de las sombras',
    'dragon.dawnseeker.habit.2': 'Claro de luz',
    'dragon.feskar.habit.0': 'Vínculo resiliente',
    'dragon.feskar.habit.2': 'Hoguera de esmeralda',
    'dragon.feskar.habit.3': 'Agilidad mental',
    'dragon.feskar.ordreText':
      'Reduce el daño físico del enemigo más fuerte (−12%). Rondas 2,5,8: táctico +100% al enemigo más débil.',
    'dragon.jagadrix.habit.3': 'Agilidad mental',
    'dragon.jagadrix.ordreName': 'Susurros Pérfidos',
    'dragon.malachite.habit.1': 'Vigor sagaz',
    'dragon.malachite.ordreName': 'Llamado del Protector',
    'dragon.meleys.habit.3': 'Poder abrupto',
    'dragon.moondancer.name': 'Danzarina Lunar',
    'dragon.nyrena.ordreName': 'Minar',
    'dragon.seasmoke.ordreText':
      'Rondas 2,4,7,9: táctico +90%, quita hasta 3 mejoras enemigas. 6★+: Furia Infecciosa (bloquea la curación).',
    'dragon.shadowrend.habit.1': 'Resiliencia ágil',
    'dragon.shadowrend.name': 'Desgarrasombras',
    'dragon.shimmer.habit.0': 'Fuerza aplastante',
    'dragon.smoketail.habit.2': 'Desarmado',
    'dragon.smoketail.habit.4': 'Latigazo del campeón',
    'dragon.smoketail.name': 'Cola de Humo',
    'dragon.smoketail.ordreName': 'Velo de Fuego',
    'dragon.smoketail.ordreText':
      'Rondas 2,5,8: fuego +75% a 2 enemigos de la misma línea, y gana Evasión (10% de ignorar cada golpe, 20% si alcanza a un Campeón enemigo). A 10★: rondas 3,6,9, fuego de +30% a +75% (según el rango de Latigazo del campeón) a 3 enemigos de cualquier línea, triplicado contra los Campeones.',
    'dragon.solstryker.habit.2': 'Asalto opresor',
    'dragon.starshower.name': 'Lluvia de Estrellas',
    'dragon.sunfyre.ordreText':
      'Rondas impares: táctico +110% a 1 enemigo, y +45% a un 2.º enemigo adyacente. Debajo del 75% de capacidad de tropas: Erupción solar, fuego +70% a 3 enemigos con 30% de Quemadura. Debajo del 50%: daño duplicado y Resistencia hasta el final del combate.',
    'dragon.tashix.habit.2': 'Artimaña astuta',
    'dragon.tashix.habit.3': 'Artimaña de combate',
    'dragon.thunderstrike.habit.0': 'Embestida de combate',
    'dragon.thunderstrike.habit.3': 'Rompe armaduras',
    'dragon.thunderstrike.habit.4': 'Asalto aturdidor',
    'dragon.vaeldra.habit.4': 'Llamado de la sirena',
    'dragon.vaeldra.ordreName': 'Señuelo',
    'dragon.venator.habit.3': 'Rompe armaduras',
    'dragon.venator.name': 'Venator',
    'dragon.vesper.name': 'Víspera',
    'dragon.vhagar.habit.2': 'Manto del eclipse',
    'dragon.vhagar.ordreName': 'Vínculos Ardientes',
    'dragon.zivern.habit.0': 'Maestría de combate',
    'heirloom.dragon.c0.ampName': 'Amplificador de crecimiento de dragón I',
    'heirloom.dragon.c0.n1.name': 'Centinela: Daño recibido de los defensores de recursos',
    'heirloom.dragon.c0.n2.name': 'Cazador: Daño contra los defensores de recursos',
    'heirloom.dragon.c0.n3.name': 'Cazador: Daño recibido de los defensores de recursos',
    'heirloom.dragon.c0.n4.name': 'Guerrero: Daño contra los defensores de recursos',
    'heirloom.dragon.c0.n5.name': 'Guerrero: Daño recibido de los defensores de recursos',
    'heirloom.dragon.c0.n6.name': 'Campeón: Daño contra los defensores de recursos',
    'heirloom.dragon.c0.n7.name': 'Campeón: Daño recibido de los defensores de recursos',
    'heirloom.dragon.c1.ampName': 'Amplificador de crecimiento de dragón II',
    'heirloom.dragon.c2.ampName': 'Amplificador de crecimiento de dragón III',
    'heirloom.dragon.c3.ampName': 'Amplificador de crecimiento de dragón IV',
    'heirloom.dragon.c4.ampName': 'Amplificador de crecimiento de dragón V',
    'heirloom.dragon.c5.ampName': 'Amplificador de crecimiento de dragón VI',
    'heirloom.dragon.c6.ampName': 'Amplificador de crecimiento de dragón VII',
    'heirloom.dragon.c7.ampName': 'Amplificador de crecimiento de dragón VIII',
    'heirloom.dragon.c8.ampName': 'Amplificador de crecimiento de dragón IX',
    'heirloom.realm.c0.ampName': 'Amplificador de Expansión de reino I',
    'heirloom.realm.c0.n1.name': 'Fortaleza: optimización del costo de madera',
    'heirloom.realm.c0.n2.name': 'Fortaleza: optimización del costo de piedra',
    'heirloom.realm.c0.n3.name': 'Fortaleza: optimización del costo de hierro',
    'heirloom.realm.c1.ampName': 'Amplificador de Expansión de reino II',
    'heirloom.realm.c2.ampName': 'Amplificador de Expansión de reino III',
    'heirloom.realm.c2.n0.name': 'Asedio: daño contra ciudades',
    'heirloom.realm.c2.n1.name': 'Asedio: daño contra castillos',
    'heirloom.realm.c3.ampName': 'Amplificador de Expansión de reino IV',
    'heirloom.realm.c3.n0.name': 'Asedio: daño contra túneles',
    'heirloom.realm.c3.n1.name': 'Asedio: daño contra muelles y puentes',
    'heirloom.realm.c4.ampName': 'Amplificador de Expansión de reino V',
    'heirloom.realm.c4.n0.name': 'Asedio: daño contra sedes del poder',
    'heirloom.realm.c4.n1.name': 'Velocidad de marcha: casillas en posesión',
    'heirloom.realm.c4.n2.name': 'Velocidad de marcha: casillas no poseídas',
    'heirloom.realm.c5.ampName': 'Amplificador de Expansión de reino VI',
    'heirloom.realm.c6.ampName': 'Amplificador de Expansión de reino VII',
    'heirloom.realm.c6.n1.name': 'Asedio: daño contra fortalezas',
    'heirloom.realm.c6.n2.name': 'Bono de saqueo',
    'heirloom.realm.c7.ampName': 'Amplificador de Expansión de reino VIII',
    'heirloom.realm.c7.n1.name': 'Casillas en posesión: Daño recibido',
    'heirloom.realm.c7.n2.name': 'Casillas en posesión: Daño del defensor',
    'heirloom.realm.c8.ampName': 'Amplificador de Expansión de reino IX',
    'heirloom.realm.c8.n1.name': 'Asedio: daño contra fortalezas',
    'heirloom.realm.c8.n2.name': 'Asedio: daño contra varios puntos de interés',
    'heirloom.realm.c8.n3.name': 'Asedio: daño contra sedes del poder',
    'heirloom.tree.dragon.blurb':
      'Bonos de combate permanentes para tus dragones, por raza (Centinela · Cazador · Guerrero · Campeón) y luego todas las razas.',
    'heirloom.tree.dragon.label': 'Crecimiento de dragón',
    'heirloom.tree.realm.blurb':
      'Bonos permanentes de economía, territorio y asedio: producción, capacidad, velocidad de marcha, daño de asedio.',
    'heirloom.tree.realm.label': 'Expansión de reino',
    'research.branch.soins': 'Cuidado de dragones',
    'research.node.inf_banneret.effect': '−costo de entrenamiento de las tropas.',
    'research.node.tac_defrob.effect': '−daño recibido de los enemigos del juego (PvE).',
    'research.node.tac_repos.effect': 'Tus refuerzos llegan a una guarnición más rápido.',
    'research.node.tac_siege.effect': '+daño de asedio (puntos y sedes del poder).',
    'research.node.tac_slots.effect': 'Desbloquea un espacio de ejército más (hasta 5).',
  },
};

export default ecarts;
