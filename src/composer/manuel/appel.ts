import { tenter, track } from '@/core/api';
import { PATIENCE_TRAVAIL } from '@/core/delai';
import { type Objet, objet } from '@/core/lecture';

type Action = 'fiches' | 'assister' | 'ajuster' | 'ameliorerTroupe' | 'habitudes';

/** The service's answer about a player's records; null when the request has failed. */
export async function appelAssistant(joueur: Objet, action: Action, champs?: Objet, signal?: AbortSignal) {
  const debut = Date.now();
  const { ok, d } = await tenter('/api/composer-manuel', {
    body: { ...joueur, action, ...champs },
    patience: PATIENCE_TRAVAIL,
    signal,
  });
  if (!signal?.aborted && !(ok && action === 'fiches'))
    track('cm_appel', { action, ms: Date.now() - debut, ok });
  return ok && objet(d) ? d : null;
}
