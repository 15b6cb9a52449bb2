import { capacitesDe } from '../combat/combattant';
import { TAGS, type TagCombat } from '../combat/volets';
import type { DragonPossede } from '../joueur';

function voletsDe(dragon: DragonPossede) {
  const { ordre, habitudes } = capacitesDe(dragon);
  return [...ordre, ...habitudes];
}

/** The part of a dragon's abilities that applies a state. */
export const poseur = (dragon: DragonPossede, tag: TagCombat) =>
  voletsDe(dragon).flatMap((volet) => (volet.genre === 'etat' && volet.etat === tag ? [volet] : []))[0];

export const apports = (dragon: DragonPossede) => TAGS.filter((tag) => poseur(dragon, tag));

export function besoins(dragon: DragonPossede) {
  const volets = voletsDe(dragon);
  return TAGS.filter((tag) => volets.some(({ si }) => si?.etat === tag && si.avec > (si.sans ?? 1)));
}

/** The states that one dragon applies and another gains from. */
export const raisons = (de: DragonPossede, pour: DragonPossede) =>
  de === pour
    ? []
    : besoins(pour)
        .filter((tag) => poseur(de, tag))
        .map((effet) => ({ de: de.fiche.id, effet, pour: pour.fiche.id }));
