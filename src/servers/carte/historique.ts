import { liste, nombre, objet, texte } from '@/core/lecture';
import type { CarteTerritoires } from '@/map/imagerie/territoires';
import { type EtatTerritoires, instant } from '../serveur';
import { forcesDe } from './forces';

/** A territory went from `avant` to `f`. Lists of them are newest first. */
export type ChangementTerritoire = { i: number; f: string | null; avant: string | null; at: string };

export const JOURS = 30;
const JOUR = 86_400_000;
const LISTES = 60;

function lireChangement(lu: unknown): ChangementTerritoire | null {
  const at = objet(lu) && instant(lu.at);
  return at ? { i: nombre(lu.i), f: texte(lu.f) || null, avant: texte(lu.avant) || null, at } : null;
}

/** The changes of another reign are none of this map's. */
export const lireHistorique = (valeur: unknown, regne: number) =>
  objet(valeur) ? liste(valeur.regne === regne ? valeur.changements : [], lireChangement) : null;

/** The map as it stood at a time: every later change is undone. */
export function carteAu(
  etat: EtatTerritoires,
  changements: readonly ChangementTerritoire[],
  temps: number,
): EtatTerritoires {
  const ancien = { ...etat };
  for (const { i, avant, at } of changements) {
    if (Date.parse(at) <= temps) break;
    ancien[i] = { f: avant, at };
  }
  return ancien;
}

/** The last millisecond, in UTC, of the day so many days back. */
export const finDuJour = (jours: number, maintenant = Date.now()) =>
  (Math.floor(maintenant / JOUR) + 1 - jours) * JOUR - 1;

/** Each faction's share at the end of each day, the oldest first, and the top of a scale that holds them all. */
export function courbesDe(
  regne: number,
  carte: CarteTerritoires,
  etat: EtatTerritoires,
  changements: readonly ChangementTerritoire[],
  maintenant = Date.now(),
) {
  const jours = Array.from(
    { length: JOURS + 1 },
    (_, k) => forcesDe(regne, carte, carteAu(etat, changements, finDuJour(JOURS - k, maintenant))).factions,
  );
  const courbes = (jours[0] ?? []).map(({ id, couleur }, rang) => ({
    id,
    couleur,
    parts: jours.map((factions) => factions[rang]?.part ?? 0),
  }));
  return { courbes, haut: Math.max(0.05, ...courbes.flatMap(({ parts }) => parts)) * 1.15 };
}

/** The latest changes, by their date in UTC. */
export function parJournee(changements: readonly ChangementTerritoire[]) {
  const journees = new Map<string, ChangementTerritoire[]>();
  for (const changement of changements.slice(0, LISTES)) {
    const date = changement.at.slice(0, 10);
    journees.set(date, [...(journees.get(date) ?? []), changement]);
  }
  return [...journees];
}
