import { lireInstantane } from '@/composer/instantane';
import { tenter } from '@/core/api';
import { PATIENCE_TRAVAIL } from '@/core/delai';
import { champs, nombre, nombreOuNul, objet, texte } from '@/core/lecture';
import type { ArmeeNotee, EtatDragon } from './armees';

export type EtatNotation = 'repos' | 'calcul' | 'trop' | 'panne';

type PartsNote = {
  /** Shares from 0 to 1, against the beast of the army's level. */
  beteDetruit: number | null;
  beteGarde: number;
  /** The highest tile level that it clears; 0 for none. */
  tuile: number;
  /** From 0 to 5: see `PALIERS_JOUEURS`. */
  joueurs: number;
};

/** Why an army isn't rated, or its score out of 10. */
export type NoteArmee = { erreur: string } | { note: number; parts: PartsNote };

export type DemandeNote = {
  data: Record<string, EtatDragon & { owned: true }>;
  research: unknown;
  heirloom: unknown;
  armees: readonly ArmeeNotee[];
};

/** Each placed dragon once, in the order of the armies. */
export const dragonsPlaces = (armees: readonly ArmeeNotee[], etatDe: (id: string) => EtatDragon) =>
  Object.fromEntries(
    armees.flatMap(({ ids }) =>
      ids.flatMap((id) => (id ? [[id, { owned: true as const, ...etatDe(id) }]] : [])),
    ),
  ) as DemandeNote['data'];

function lireNote(valeur: unknown): NoteArmee | undefined {
  const { erreur, note, parts } = champs(valeur);
  if (erreur) return { erreur: texte(erreur) };
  if (typeof note !== 'number' || !objet(parts)) return undefined;
  return {
    note,
    parts: {
      beteDetruit: nombreOuNul(parts.beteDetruit),
      beteGarde: nombre(parts.beteGarde),
      tuile: nombre(parts.tuile),
      joueurs: nombre(parts.joueurs),
    },
  };
}

/** The notes follow the order of the armies. */
export type Notation = { etat: EtatNotation; notes?: (NoteArmee | undefined)[] };

/** Has the armies rated; research and heirlooms count for an account only. Never fails. */
export async function noter(
  { data, armees }: Pick<DemandeNote, 'data' | 'armees'>,
  connecte: boolean,
): Promise<Notation> {
  const { research, heirloom } = connecte ? lireInstantane() : { research: {}, heirloom: {} };
  const body: DemandeNote = { data, research, heirloom, armees };
  const { ok, statut, d } = await tenter('/api/noter', {
    body,
    auth: connecte,
    patience: PATIENCE_TRAVAIL,
  });
  if (statut === 429) return { etat: 'trop' };
  const { notes, indisponible } = champs(d);
  if (!ok || indisponible === true || !Array.isArray(notes)) return { etat: 'panne' };
  return { etat: 'repos', notes: notes.map(lireNote) };
}
