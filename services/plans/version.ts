import type { ContenuPlan } from '@/plans/modele';
import { empreinte } from '@/plans/nettoyage';

type Version = ContenuPlan & { updated: string };

/**
 * What becomes of a save: the stamp to store it under, "pareil" when it says what is stored already (a save
 * may be sent twice), or "conflit". An editor's own older stamp conflicts too: they may have two devices.
 * A forced save that names the version it overwrites (`ecrase`) spares any other: it may have been long on its way.
 */
export function juger(
  stockee: Version,
  contenu: ContenuPlan,
  { base, force, ecrase }: { base?: unknown; force?: unknown; ecrase?: unknown },
  maintenant: number,
): 'pareil' | 'conflit' | Date {
  if (empreinte(contenu) === empreinte(stockee)) return 'pareil';
  const tampon = Date.parse(stockee.updated);
  const attendue = force === true ? (ecrase ?? stockee.updated) : base;
  if (typeof attendue !== 'string' || Date.parse(attendue) !== tampon) return 'conflit';
  return new Date(Math.max(maintenant, tampon + 1));
}
