/*
 * Holds the Latin American Spanish wording for commanders, with the same talent keys, line order
 * and figures as the English text. Trait and rarity names come first, then one entry per talent
 * with its name and a list of lines to be read in order. The first line says when the effect acts,
 * the following ones explain the states it mentions, and a shared rule sentence introduces the
 * bonus. Because every amount is written into the sentences, a change of balance has to be made by
 * hand in each language.
 */
import type { TextesCommandants } from '../../textesCommandants';

/**
 * One wording for the rule that opens the bonus part of every talent. What follows it progresses
 * in three steps, at ranks 1, 10 and 20, so rank 15 gives the same bonus as rank 10. Moving the
 * constant within a list changes the meaning: in Consejo Veloz the ×1,5 line stands above it and
 * belongs to the main effect, while the 10 % of Iniciativa stands below it and is the bonus.
 */
const REGLE = 'Bonus: este efecto solo avanza en los rangos 1, 10 y 20.';

/**
 * Traits are nouns here, unlike the English adjectives, so sentences say that a dragon has a trait
 * ("con Agilidad") instead of describing the dragon with it. A new line should use the noun
 * exactly as listed in traits. Numbers use a decimal comma and a space before the percent sign.
 * Stacks are called "carga", with the maximum in brackets: if the stacks simply add up, Bloqueo
 * reaches 5 × 3 % = 15 % less damage, Sin Tregua 5 × 2 % = 10 % more damage taken, and Reto 6 × 4
 * % = 24 % more damage dealt.
 */
const commandants: TextesCommandants = {
  honneurs: 'Honores de comandante',
  traits: {
    cunning: 'Astucia',
    dominant: 'Dominio',
    nimble: 'Agilidad',
    relentless: 'Implacabilidad',
    ruthless: 'Inclemencia',
    stalwart: 'Inalterabilidad',
    volatile: 'Volatilidad',
    willful: 'Obstinación',
  },
  raretes: { common: 'Común', uncommon: 'Poco común', rare: 'Raro', epic: 'Épico', legendary: 'Legendario' },
  talents: {
    talent_commander_youngrhaenyra_slot1_01: {
      nom: 'Delicia del Reino',
      texte: [
        'Todo el combate: tus 3 dragones reciben hasta 8 % menos de daño y obtienen hasta 8 % de Iniciativa.',
        REGLE,
        'Si tu ejército tiene un dragón con Agilidad, también reciben hasta 4 % menos de daño de fuego.',
      ],
    },
    talent_commander_youngrhaenyra_slot2_01: {
      nom: 'Consejo Veloz',
      texte: [
        'Inicio de cada ronda: tu dragón con menos tropas tiene hasta 50 % de probabilidad de obtener Resistencia por 1 ronda.',
        'Resistencia: 20 % menos de daño recibido.',
        'La probabilidad es ×1,5 si tu ejército tiene un dragón con Agilidad.',
        REGLE,
        'Un dragón con Resistencia también obtiene hasta 10 % de Iniciativa.',
      ],
    },
    talent_commander_youngrhaenyra_slot3_01: {
      nom: 'Juicio de la Heredera',
      texte: [
        'Rondas 3 y 6: el dragón enemigo que haya causado más daño queda Debilitado y Ralentizado por 2 rondas.',
        'Debilitado: hasta 15 % menos de daño infligido.',
        'Ralentizado: hasta 15 % menos de Iniciativa.',
        'Si un enemigo ya está Debilitado o Ralentizado, le toca al que sigue.',
        'Los dos efectos duran 1 ronda más si tu ejército tiene un dragón con Inalterabilidad.',
        REGLE,
        'El objetivo también recibe hasta 5 % más de daño.',
      ],
    },
    talent_commander_corlys_slot1_01: {
      nom: 'La Serpiente Marina',
      texte: [
        'Ronda 1: cada dragón enemigo tiene hasta 50 % de probabilidad de quedar Vulnerable por 3 rondas. La probabilidad es ×1,5 si tu ejército tiene un dragón con Astucia.',
        'Vulnerable: 10 % más de daño recibido.',
        REGLE,
        'Los enemigos Vulnerables también les causan hasta 5 % menos de daño a tus dragones.',
      ],
    },
    talent_commander_corlys_slot2_01: {
      nom: 'Bloqueo',
      texte: [
        'Inicio de cada ronda: el dragón enemigo más fuerte recibe 1 carga de Bloqueo (máximo 5). Cada carga baja hasta 3 % el daño que causa.',
        REGLE,
        'Si tu ejército tiene un dragón con Implacabilidad, cada carga también baja hasta 2 % su Iniciativa.',
      ],
    },
    talent_commander_corlys_slot3_01: {
      nom: 'Trampa de Driftmark',
      texte: [
        'Rondas 2, 4 y 6: los dragones enemigos reciben hasta 30 % menos de curación por 2 rondas.',
        'Durante esas rondas, tus dragones reciben hasta 5 % menos de daño.',
        REGLE,
        'Si tu ejército tiene un dragón con Astucia, la curación baja hasta 10 % más.',
      ],
    },
    talent_commander_daemon_slot1_01: {
      nom: 'El Príncipe Rebelde',
      texte: [
        'Ronda 2: una ráfaga de fuego golpea a 3 dragones enemigos y causa hasta 120 % de daño de fuego.',
        REGLE,
        'Si tu ejército tiene un dragón con Volatilidad, los objetivos también sufren Quemadura hasta por 3 rondas.',
      ],
    },
    talent_commander_daemon_slot2_01: {
      nom: 'Cubierto de Oro',
      texte: [
        'Todo el combate: tu dragón del flanco derecho causa hasta 20 % más de daño de fuego.',
        REGLE,
        'Si ese dragón tiene Inclemencia, su daño físico y táctico también sube hasta 10 %.',
      ],
    },
    talent_commander_daemon_slot3_01: {
      nom: 'Sin Tregua',
      texte: [
        'Inicio de cada ronda: cada dragón enemigo recibe 1 carga de Sin Tregua (máximo 5). Cada carga sube hasta 2 % el daño que recibe.',
        REGLE,
        'Al atacar a otros jugadores, tus dragones causan hasta 5 % más de daño.',
      ],
    },
    talent_commander_criston_slot1_01: {
      nom: 'El Hacedor de Reyes',
      texte: [
        'Todo el combate: tu dragón de vanguardia tiene el efecto Reflejo.',
        'Reflejo: le regresa al atacante hasta 15 % del daño recibido.',
        'Reflejo es ×1,5 si tu dragón de vanguardia tiene Inalterabilidad.',
        REGLE,
        'Tu dragón de vanguardia también recibe hasta 5 % menos de daño.',
      ],
    },
    talent_commander_criston_slot2_01: {
      nom: 'Reto de la Vanguardia',
      texte: [
        'Inicio de cada ronda: tu dragón de vanguardia obtiene 1 carga de Reto (máximo 6) por cada dragón enemigo que haya perdido más de 25 % de sus tropas.',
        'Cada carga sube hasta 4 % el daño que causa.',
        REGLE,
        'Dragón de vanguardia con Dominio: empieza el combate hasta con 3 cargas.',
        'Dragón de vanguardia con Inalterabilidad: cada carga también baja hasta 1 % el daño que recibe.',
      ],
    },
    talent_commander_criston_slot3_01: {
      nom: 'Golpear y Desaparecer',
      texte: [
        'Rondas 1, 3 y 5: tus 2 dragones de los flancos obtienen Ventaja y Evasión por 1 ronda.',
        'Ventaja: hasta 15 % más de daño infligido.',
        'Evasión: hasta 15 % de probabilidad de ignorar cada golpe.',
        REGLE,
        'Si tu ejército tiene un dragón con Dominio, también obtienen hasta 6 % de Iniciativa.',
      ],
    },
    talent_commander_youngalicent_slot1_01: {
      nom: 'Gracia de los Siete',
      texte: [
        'Inicio del combate: cada uno de tus dragones tiene hasta 60 % de probabilidad de obtener Resistencia por 2 rondas.',
        'Resistencia: 20 % menos de daño recibido.',
        REGLE,
        'Si tu ejército tiene un dragón con Obstinación, Resistencia dura hasta 3 rondas más.',
      ],
    },
    talent_commander_youngalicent_slot2_01: {
      nom: 'Acero bajo la Seda',
      texte: [
        'Rondas 2, 5 y 8: tu dragón que haya perdido más tropas recupera hasta 8 % de ellas.',
        'También es inmune a Sangrado, Pánico y Quemadura por 1 ronda.',
        REGLE,
        'Si tu ejército tiene un dragón con Astucia, recupera hasta 3 % más.',
      ],
    },
    talent_commander_youngalicent_slot3_01: {
      nom: 'Faro de Hightower',
      texte: [
        'Ronda 1: todo tu ejército tiene hasta 60 % de probabilidad de obtener Golpe Inicial.',
        'Golpe Inicial: el dragón actúa antes que los que no lo tienen.',
        'Cada ronda: cuando tu dragón de vanguardia controla a un enemigo, tiene hasta 40 % de probabilidad de controlar a 1 más.',
        'Control: aturdir, desestabilizar, abrumar o confundir.',
        REGLE,
        'Si tu dragón de vanguardia tiene Obstinación, esa probabilidad sube hasta 15 %.',
      ],
    },
  },
};

/**
 * State names such as Resistencia, Vulnerable or Quemadura have no entry of their own; they exist
 * only inside the sentences above. Renaming one therefore means searching all the lists, including
 * bonus lines: Quemadura occurs both in El Príncipe Rebelde, which inflicts it, and in Acero bajo
 * la Seda, which grants immunity to it.
 */
export default commandants;
