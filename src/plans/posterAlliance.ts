import { tenter } from '@/core/api';
import { type Objet, objet } from '@/core/lecture';

/** One action on a server's alliances. Never fails: `statut` is 0 without an answer, and `d` empty without JSON. */
export async function posterAlliance(n: number, body: Objet) {
  const { ok, statut, d } = await tenter(`/api/serveurs/${n}/alliances`, { body });
  return { ok, statut, d: objet(d) ? d : {} };
}
