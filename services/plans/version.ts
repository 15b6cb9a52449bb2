import type { ContenuPlan } from '@/plans/modele';
import { empreinte } from '@/plans/nettoyage';

type Version = ContenuPlan & { updated: string };

/**
 * What becomes of a save: the stamp to store it under, "pareil" when it says what is stored already (a save
 * may be sent twice), or "conflit". An editor's own older stamp conflicts too: they may have two devices.
 */
export function juger(
  stockee: Version,
  contenu: ContenuPlan,
  { base, force }: { base?: unknown; force?: unknown },
  maintenant: number,
): 'pareil' | 'conflit' | Date {
  if (empreinte(contenu) === empreinte(stockee)) return 'pareil';
  const tampon = Date.parse(stockee.updated);
  if (force !== true && (typeof base !== 'string' || Date.parse(base) !== tampon)) return 'conflit';
  return new Date(Math.max(maintenant, tampon + 1));
}
