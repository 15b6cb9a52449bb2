import { tenter } from '@/core/api';
import { champs, texte } from '@/core/lecture';

/** Asks for a plan on a server: a new one, or the copy of another. Done once it has a code. */
export async function creerPlan(serveur: number, body: object, compte?: string) {
  const { ok, statut, d } = await tenter(`/api/serveurs/${serveur}/plans`, { body, compte });
  const { id, raison } = champs(d);
  return { ok: ok && !!texte(id), statut, id: texte(id), raison: texte(raison) };
}

export type Creation = Awaited<ReturnType<typeof creerPlan>>;
