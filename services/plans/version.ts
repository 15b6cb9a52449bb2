import type { ContenuPlan } from '@/plans/modele';
import { empreinte } from '@/plans/nettoyage';

type Version = ContenuPlan & { updated: string };

/** What became of a save: the stamp of the version that it made, or null when a later one of its editor replaced it. */
export type Sort = Date | null;

/** Whether one of these saves made the stored version. */
export const faitePar = ({ updated }: Pick<Version, 'updated'>, sorts: ReadonlyMap<unknown, Sort>) =>
  [...sorts.values()].some((sort) => sort?.getTime() === Date.parse(updated));

/** That of no version: the app then reads the plan again. */
const AILLEURS = new Date(0);

/**
 * Gives the stamp of the version that a save made: a new one, later than the stored version's, when it is to be
 * stored now. Null for a conflict. An editor's own older stamp conflicts too: they may have two devices. `sorts`
 * tells of this save and of those that it comes from: what has come late is not stored over what followed it, and
 * an editor whose last answer was lost doesn't stand in their own way. A forced save that names the version it
 * overwrites (`ecrase`) spares any other: it may have been long on its way.
 */
export function juger(
  stockee: Version,
  contenu: ContenuPlan,
  { base, force, ecrase, envoi }: { base?: unknown; force?: unknown; ecrase?: unknown; envoi?: unknown },
  sorts: ReadonlyMap<unknown, Sort>,
  maintenant: number,
): Date | null {
  const sort = sorts.get(envoi);
  if (sort !== undefined) return sort ?? AILLEURS;
  const tampon = Date.parse(stockee.updated);
  if (empreinte(contenu) === empreinte(stockee)) return new Date(tampon);
  const attendue = force === true ? (ecrase ?? stockee.updated) : base;
  const suit = typeof attendue === 'string' && Date.parse(attendue) === tampon;
  // One that comes from a replaced save, and not from what replaced it, was made in another window
  const ecarte = force !== true && [...sorts.values()].includes(null);
  if (!faitePar(stockee, sorts) && (!suit || ecarte)) return null;
  return new Date(Math.max(maintenant, tampon + 1));
}
