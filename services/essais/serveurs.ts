import type { Services } from './lancer';

type Compte = Awaited<ReturnType<Services['joueur']>>;

/** A request of this account, or of a guest: a POST with a body, a GET without. */
export async function demander(
  { url }: Services,
  compte: { jeton: string } | null,
  chemin: string,
  corps?: unknown,
  method = corps === undefined ? 'GET' : 'POST',
) {
  const reponse = await fetch(url + chemin, {
    method,
    headers: compte ? { authorization: `Bearer ${compte.jeton}` } : {},
    body: JSON.stringify(corps),
  });
  return { statut: reponse.status, d: await reponse.json().catch(() => null) };
}

type Place = {
  /** A new one when absent; a journey hands in its `player`. */
  compte?: Compte;
  serveur?: number;
  regne?: number | null;
  /** A tag. The first to name it founds the alliance; the others are accepted, unless `enAttente`. */
  alliance?: string;
  enAttente?: boolean;
  ambassadeur?: boolean;
};

/** A player whose cloud copy names a server: 12, in reign 3, unless told otherwise. `alliance` is 0 without one. */
export async function joueurSur(services: Services, place: Place = {}) {
  const { serveur = 12, regne = 3, alliance: tag } = place;
  const compte = place.compte ?? (await services.joueur());
  const data = { df_serveur_v1: JSON.stringify({ serveur, regne }) };
  await compte.supabase.from('user_state').upsert({ user_id: compte.id, data }).throwOnError();
  if (place.ambassadeur)
    await services.controler('lignes/site.ambassadeurs', [{ serveur, user_id: compte.id, regne }]);
  if (!tag) return { ...compte, alliance: 0 };

  const chemin = `/api/serveurs/${serveur}/alliances`;
  const { d } = await demander(services, compte, chemin, { action: 'ajouter', tag });
  const alliance: number = d.alliance.id;
  await demander(services, compte, chemin, { action: 'rejoindre', id: alliance });
  if (!place.enAttente)
    await services.controler('sql', `update site.adhesions set ok = true where user_id = '${compte.id}'`);
  return { ...compte, alliance };
}
