import { objet } from './lecture';
import { changer, lireFosse } from './player';
import { ecrireTexte, lireJson, lireTexte, signaler } from './store';

export const SAISON_ID = '2026-09-24';
/** From then on the game has put every dragon back to level 1, and emptied research and house. */
export const SAISON_DEBUT = '2026-09-24T14:00:00Z';
export const K_SAISON = 'df_saison_v1';

const DELAI_ANNULATION = 7 * 24 * 3600 * 1000;

const FOSSE = 'df_player_v1';
const RECHERCHE = 'df_research_v1';
const RELIQUES = 'df_heirloom_v1';

/** Whether the player let the app follow the game's reset. */
export interface ChoixSaison {
  saison: string;
  choix: 'oui' | 'non';
  date: string;
  /** The texts of the records before the reset, by store key. */
  avant?: Record<string, string>;
}

export function lireSaison(): ChoixSaison | null {
  const choix = lireJson<unknown>(K_SAISON, null);
  return objet(choix) && choix.saison ? (choix as unknown as ChoixSaison) : null;
}

export function peutAnnuler(choix = lireSaison()): boolean {
  return (
    choix?.saison === SAISON_ID &&
    choix.choix === 'oui' &&
    objet(choix.avant) &&
    Date.now() - Date.parse(choix.date) < DELAI_ANNULATION
  );
}

const decision = (choix: 'oui' | 'non', avant?: Record<string, string>): [string, string] => [
  K_SAISON,
  JSON.stringify({ saison: SAISON_ID, choix, date: new Date().toISOString(), avant } satisfies ChoixSaison),
];

/**
 * Writes all of the texts or none. On a full store the way back goes through the same states, so that it
 * always has the room it needs.
 */
function ecrireTout(textes: [cle: string, texte: string][]): boolean {
  const avant: [string, string | null][] = [];
  for (const [cle, texte] of textes) {
    avant.unshift([cle, lireTexte(cle)]);
    if (ecrireTexte(cle, texte)) continue;
    for (const [ecrite, ancien] of avant) ecrireTexte(ecrite, ancien);
    return false;
  }
  return true;
}

/** Follows the game's reset in the player's records. The season stays undecided when the store is full. */
export function remiseSaison() {
  const avant = [FOSSE, RECHERCHE, RELIQUES].flatMap((cle) => {
    const texte = lireTexte(cle);
    return texte === null ? [] : [[cle, texte]];
  });
  let fosse = lireFosse();
  for (const [id, dragon] of Object.entries(fosse)) {
    if (!dragon?.owned) continue;
    fosse = changer(fosse, id, {
      level: 1,
      power: undefined,
      powerAt: undefined,
      troops: undefined,
      troopsAt: undefined,
    });
  }
  const reliques = lireJson<unknown>(RELIQUES, {});
  ecrireTout([
    // first, since nothing may change before its copy is safe
    decision('oui', Object.fromEntries(avant)),
    [FOSSE, JSON.stringify(fosse)],
    [RECHERCHE, JSON.stringify({ nodes: {} })],
    [RELIQUES, JSON.stringify({ ...(objet(reliques) ? reliques : {}), houseLevel: 0 })],
  ]);
  signaler();
}

export function garderSaison() {
  ecrireTexte(...decision('non'));
}

/** Puts the records back as they were before the reset. Tells whether it could. */
export function annulerRemise(): boolean {
  const choix = lireSaison();
  if (!choix?.avant || !peutAnnuler(choix)) return false;
  const avant = [FOSSE, RECHERCHE, RELIQUES].flatMap((cle): [string, string][] => {
    const texte = choix.avant?.[cle];
    return typeof texte === 'string' ? [[cle, texte]] : [];
  });
  // the decision first: without its copies there is room for the records
  if (!ecrireTout([decision('non'), ...avant])) return false;
  signaler();
  return true;
}
