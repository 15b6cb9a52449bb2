import { ErreurApi, type ReponseApi, tenter } from '@/core/api';
import { PATIENCE_ENVOI } from '@/core/delai';
import { echecDe } from '@/core/echec';
import { champs, type Objet } from '@/core/lecture';
import type { Cle } from '@/i18n/catalogues';

/** The actions by which the bot writes to all members, or changes their roles. */
const A_TOUS = ['mp', 'demanderPseudos', 'relierDiscord', 'roles', 'synchroniser', 'salonsBot'];

/** How a write ended: `j` is empty without an answer that is a record. */
type ReponseEcriture = { ok: boolean; statut: number; j: Objet };

/** Reads an alliance; `selecteur` is empty or begins with "?". Never fails. */
export const lire = (id: number, selecteur = ''): Promise<ReponseApi> =>
  tenter(`/api/alliances/${id}${selecteur}`);

const places = new Set<() => void>();

/** Tells when the service refuses a write to this player: another leader has changed their place by then. */
export function suivrePlace(relire: () => void) {
  places.add(relire);
  return () => void places.delete(relire);
}

/** Never fails. What waits for something else first names its `compte`: somebody else may have signed in meanwhile. */
export async function poster(
  id: number,
  corps: Objet & { action: string },
  compte?: string,
): Promise<ReponseEcriture> {
  const patience = A_TOUS.includes(corps.action) ? PATIENCE_ENVOI : undefined;
  const { ok, statut, d } = await tenter(`/api/alliances/${id}`, { body: corps, patience, compte });
  if (statut === 403) for (const relire of places) relire();
  return { ok, statut, j: champs(d) };
}

/** What a write that has failed reads, by its status. */
export const refusDe = (statut: number, refus?: Cle): Cle =>
  statut === 403 ? 'gest.equipeChangee' : echecDe(statut, refus);

/** A read for `useChargement`: the sound record, or an `ErreurApi` whose `status` is 0 without an answer. */
export async function charger<T>(
  id: number,
  selecteur: string,
  lecteur: (d: unknown) => T | null,
): Promise<T> {
  const { ok, statut, d } = await lire(id, selecteur);
  const valeur = ok ? lecteur(d) : null;
  if (valeur === null) throw new ErreurApi(statut, d);
  return valeur;
}
