/*
 * Provides the Spanish wording for commander talents: a heading, the labels for eight dragon
 * traits and five rarities, and a name with an ordered list of sentences for each of fifteen
 * talent ids. Everything is a constant object built once when the module loads and handed out
 * through the default export. No battle effect is computed here, so changing a percentage changes
 * only what the player reads. In every talent, the shared REGLE sentence stands between the lines
 * for the main effect and the lines for the bonus, which makes the order inside each list part of
 * its meaning.
 */
import type { TextesCommandants } from '../../textesCommandants';

/**
 * All fifteen talents reuse this sentence, so the ranks are edited in one place for this language.
 * Its "este efecto" points to what comes after it in the list. In talent_commander_daemon_slot1_01
 * the order is fire volley, REGLE, burn, so the limit to ranks 1, 10 and 20 is stated for the burn
 * and not for the volley. Moving the entry would change which effect the reader takes for the
 * bonus. The constant must also stay above commandants: the object literal reads it while the
 * module loads, and a const read before its declaration throws a ReferenceError.
 */
const REGLE = 'Bonus: este efecto solo progresa en los rangos 1, 10 y 20.';

/**
 * Keys are identifiers and stay untranslated; only the values are Spanish. Trait labels are nouns
 * here, which is why the sentences say "con el rasgo Agilidad". Those sentences repeat the label
 * by hand instead of reading it from traits, so renaming nimble means editing each sentence that
 * names it. "Hasta" marks a ceiling, and multipliers apply to the figure given: up to 50 % with
 * ×1,5 becomes up to 75 %, and a Reflejo of up to 15 % becomes up to 22,5 %. Resistencia is
 * defined in two talents, both times as 20 %, so those two lines must change together.
 */
const commandants: TextesCommandants = {
  honneurs: 'Honores de comandante',
  traits: {
    cunning: 'Astucia',
    dominant: 'Dominio',
    nimble: 'Agilidad',
    relentless: 'Implacabilidad',
    ruthless: 'Inclemencia',
    stalwart: 'Robustez',
    volatile: 'Volatilidad',
    willful: 'Obstinación',
  },
  raretes: { common: 'Común', uncommon: 'Poco común', rare: 'Raro', epic: 'Épico', legendary: 'Legendario' },
  talents: {
    talent_commander_youngrhaenyra_slot1_01: {
      nom: 'El deleite del reino',
      texte: [
        'Durante todo el combate: tus 3 dragones reciben hasta un 8 % menos de daño y ganan hasta un 8 % de Iniciativa.',
        REGLE,
        'Con un dragón con el rasgo Agilidad en el ejército, también reciben hasta un 4 % menos de daño de fuego.',
      ],
    },
    talent_commander_youngrhaenyra_slot2_01: {
      nom: 'Consejo presto',
      texte: [
        'Al empezar cada ronda: tu dragón con menos tropas tiene hasta un 50 % de probabilidad de ganar Resistencia durante 1 ronda.',
        'Resistencia: un 20 % menos de daño recibido.',
        'La probabilidad es ×1,5 con un dragón con el rasgo Agilidad en el ejército.',
        REGLE,
        'Un dragón con Resistencia también gana hasta un 10 % de Iniciativa.',
      ],
    },
    talent_commander_youngrhaenyra_slot3_01: {
      nom: 'El ajuste de cuentas de la heredera',
      texte: [
        'Rondas 3 y 6: el dragón enemigo que más daño haya infligido queda Debilitado y Ralentizado durante 2 rondas.',
        'Debilitado: hasta un 15 % menos de daño infligido.',
        'Ralentizado: hasta un 15 % menos de Iniciativa.',
        'Si un enemigo ya está Debilitado o Ralentizado, le toca al siguiente.',
        'Ambos efectos duran 1 ronda más con un dragón con el rasgo Robustez en el ejército.',
        REGLE,
        'El objetivo también recibe hasta un 5 % más de daño.',
      ],
    },
    talent_commander_corlys_slot1_01: {
      nom: 'La Serpiente Marina',
      texte: [
        'Ronda 1: cada dragón enemigo tiene hasta un 50 % de probabilidad de quedar Vulnerable durante 3 rondas. La probabilidad es ×1,5 con un dragón con el rasgo Astucia en el ejército.',
        'Vulnerable: un 10 % más de daño recibido.',
        REGLE,
        'Los enemigos Vulnerables también infligen hasta un 5 % menos de daño a tus dragones.',
      ],
    },
    talent_commander_corlys_slot2_01: {
      nom: 'Bloqueo naval',
      texte: [
        'Al empezar cada ronda: el dragón enemigo más fuerte recibe 1 carga de Bloqueo (5 como máximo). Cada carga reduce hasta un 3 % el daño que inflige.',
        REGLE,
        'Con un dragón con el rasgo Implacabilidad en el ejército, cada carga también reduce hasta un 2 % su Iniciativa.',
      ],
    },
    talent_commander_corlys_slot3_01: {
      nom: 'La trampa de Marcaderiva',
      texte: [
        'Rondas 2, 4 y 6: los dragones enemigos reciben hasta un 30 % menos de curación durante 2 rondas.',
        'En esas rondas, tus dragones reciben hasta un 5 % menos de daño.',
        REGLE,
        'Con un dragón con el rasgo Astucia en el ejército, la curación baja hasta un 10 % más.',
      ],
    },
    talent_commander_daemon_slot1_01: {
      nom: 'El Príncipe Canalla',
      texte: [
        'Ronda 2: una andanada de fuego alcanza a 3 dragones enemigos e inflige hasta un 120 % de daño de fuego.',
        REGLE,
        'Con un dragón con el rasgo Volatilidad en el ejército, los objetivos también sufren Quemadura hasta 3 rondas.',
      ],
    },
    talent_commander_daemon_slot2_01: {
      nom: 'Envuelto en oro',
      texte: [
        'Durante todo el combate: tu dragón del flanco derecho inflige hasta un 20 % más de daño de fuego.',
        REGLE,
        'Si ese dragón tiene el rasgo Inclemencia, su daño físico y táctico también sube hasta un 10 %.',
      ],
    },
    talent_commander_daemon_slot3_01: {
      nom: 'Sin cuartel',
      texte: [
        'Al empezar cada ronda: cada dragón enemigo recibe 1 carga de Sin cuartel (5 como máximo). Cada carga aumenta hasta un 2 % el daño que recibe.',
        REGLE,
        'Cuando atacas a otros jugadores, tus dragones infligen hasta un 5 % más de daño.',
      ],
    },
    talent_commander_criston_slot1_01: {
      nom: 'El Hacedor de Reyes',
      texte: [
        'Durante todo el combate: tu dragón de vanguardia tiene el efecto Reflejo.',
        'Reflejo: devuelve al atacante hasta un 15 % del daño recibido.',
        'Reflejo es ×1,5 si tu dragón de vanguardia tiene el rasgo Robustez.',
        REGLE,
        'Tu dragón de vanguardia también recibe hasta un 5 % menos de daño.',
      ],
    },
    talent_commander_criston_slot2_01: {
      nom: 'El desafío de la vanguardia',
      texte: [
        'Al empezar cada ronda: tu dragón de vanguardia gana 1 carga de Desafío (6 como máximo) por cada dragón enemigo que haya perdido más del 25 % de sus tropas.',
        'Cada carga aumenta hasta un 4 % el daño que inflige.',
        REGLE,
        'Dragón de vanguardia con Dominio: empieza el combate con un máximo de 3 cargas.',
        'Dragón de vanguardia con Robustez: cada carga también reduce hasta un 1 % el daño que recibe.',
      ],
    },
    talent_commander_criston_slot3_01: {
      nom: 'Golpear y desvanecerse',
      texte: [
        'Rondas 1, 3 y 5: tus 2 dragones de los flancos ganan Ventaja y Evasión durante 1 ronda.',
        'Ventaja: hasta un 15 % más de daño infligido.',
        'Evasión: hasta un 15 % de probabilidad de ignorar cada golpe.',
        REGLE,
        'Con un dragón con el rasgo Dominio en el ejército, también ganan hasta un 6 % de Iniciativa.',
      ],
    },
    talent_commander_youngalicent_slot1_01: {
      nom: 'La gracia de los Siete',
      texte: [
        'Inicio del combate: cada uno de tus dragones tiene hasta un 60 % de probabilidad de ganar Resistencia durante 2 rondas.',
        'Resistencia: un 20 % menos de daño recibido.',
        REGLE,
        'Con un dragón con el rasgo Obstinación en el ejército, Resistencia dura hasta 3 rondas más.',
      ],
    },
    talent_commander_youngalicent_slot2_01: {
      nom: 'Acero bajo la seda',
      texte: [
        'Rondas 2, 5 y 8: tu dragón que más tropas haya perdido recupera hasta un 8 % de ellas.',
        'También es inmune a Sangrado, Pánico y Quemadura durante 1 ronda.',
        REGLE,
        'Con un dragón con el rasgo Astucia en el ejército, recupera hasta un 3 % más.',
      ],
    },
    talent_commander_youngalicent_slot3_01: {
      nom: 'El faro de los Hightower',
      texte: [
        'Ronda 1: todo tu ejército tiene hasta un 60 % de probabilidad de ganar Golpe Inicial.',
        'Golpe Inicial: el dragón actúa antes que los que no lo tienen.',
        'Cada ronda: cuando tu dragón de vanguardia controla a un enemigo, tiene hasta un 40 % de probabilidad de controlar a 1 más.',
        'Control: aturdir, desestabilizar, abrumar o confundir.',
        REGLE,
        'Si tu dragón de vanguardia tiene el rasgo Obstinación, esa probabilidad sube hasta un 15 %.',
      ],
    },
  },
};

/**
 * Importers all receive this same object, not a copy, because a module is evaluated once and then
 * cached. Treat it as read-only: sorting or splicing a texte array in place would alter the list
 * for every other user of the Spanish texts, and could separate REGLE from the bonus it
 * introduces.
 */
export default commandants;
