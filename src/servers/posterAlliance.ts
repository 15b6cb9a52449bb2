import { tenter } from '@/core/api';
import { type Objet, objet } from '@/core/lecture';

/**
 * One action on a server's alliances. Never fails: `statut` is 0 without an answer, and `d` empty without JSON. What
 * follows another write names its `compte`: somebody else may have signed in meanwhile.
 */
export async function posterAlliance(n: number, body: Objet, compte?: string) {
  const { ok, statut, d } = await tenter(`/api/serveurs/${n}/alliances`, { body, compte });
  return { ok, statut, d: objet(d) ? d : {} };
}
