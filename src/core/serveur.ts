import { couleurFaction } from '@/data/factions';
import { carteDe, serveurNum } from '@/data/regnes';
import { nombre } from './lecture';
import { ecrireTexte, lireJson, lireTexte, signaler, useStocke } from './store';

export const K_SERVEUR = 'df_serveur_v1';

/** The player's place in the game. A record of a newer version can hold more: it is kept. */
export interface ServeurJoueur {
  serveur?: number;
  date?: string;
  regne?: number;
  regneDate?: string;
  /** Null after a change of reign. */
  faction?: string | null;
  factionDate?: string;
}

/** The server's number in what a player typed, or null. */
export const serveurValide = (texte: string | null | undefined) => serveurNum(texte);

/** The stored record, or null when its text can't be read. */
function lireFiche(): ServeurJoueur | null {
  if (lireTexte(K_SERVEUR) === null) return {};
  const fiche = lireJson<unknown>(K_SERVEUR, null);
  return typeof fiche === 'object' && !Array.isArray(fiche) ? fiche : null;
}

const ecrireFiche = (fiche: ServeurJoueur) => ecrireTexte(K_SERVEUR, JSON.stringify(fiche));
const maintenant = () => new Date().toISOString();

/** The server's own reign, 1 to 4. */
export function lireRegneServeur(): number | null {
  const regne = nombre(lireFiche()?.regne);
  return [1, 2, 3, 4].includes(regne) ? regne : null;
}

/** The reign whose map and capitals count, 1 to 3. */
export function lireRegne(): number | null {
  const regne = lireRegneServeur();
  return regne && carteDe(regne);
}

/** The stored faction, which may be one of another reign: `useFaction` leaves that out. */
export function lireFaction(): string | null {
  const faction = lireFiche()?.faction;
  return typeof faction === 'string' && faction ? faction : null;
}

export function lireServeur(): number | null {
  const serveur = nombre(lireFiche()?.serveur);
  return Number.isInteger(serveur) && serveur > 0 ? serveur : null;
}

/** Changes the record and tells its holders. One that can't be read stays as it is. */
function changer(fiche: ServeurJoueur | null, changements: ServeurJoueur) {
  if (fiche && ecrireFiche({ ...fiche, ...changements })) signaler();
}

/** Another reign has other factions: the player's own is cleared. */
export function ecrireRegne(regne: number) {
  const fiche = lireFiche();
  const faction = fiche?.regne === regne ? {} : { faction: null };
  changer(fiche, { ...faction, regne, regneDate: maintenant() });
}

export function ecrireFaction(faction: string) {
  changer(lireFiche(), { faction, factionDate: maintenant() });
}

/** Tells nobody: whoever writes the server writes the reign and the faction after it. */
export function ecrireServeur(serveur: number) {
  ecrireFiche({ ...lireFiche(), serveur, date: maintenant() });
}

/** The player's faction, when the player's reign has it. */
function lireFactionValide(): string | null {
  const faction = lireFaction();
  return faction && couleurFaction(lireRegne() ?? 0, faction) ? faction : null;
}

export const useRegne = () => useStocke(lireRegne);
export const useFaction = () => useStocke(lireFactionValide);
