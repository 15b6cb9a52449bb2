import { serveurNum } from '@/data/regnes';
import type { Sql } from '../base';
import { type Demande, json, Refus } from '../echange';

/** An account's id as its token gives it; undefined for a guest, who has no right. */
type Compte = string | undefined;

export type Serveur = { serveur: number; regne: number | null; ambassadeur: string | null; maj: Date | null };

/** The alliance that a player is in (`ok`), or has asked to join. */
type Adhesion = { id: number; ok: boolean };

/** A refusal to throw, with the reason that the app tells apart. */
export const refuser = (statut: number, raison: string) => new Refus(json({ raison }, statut));

export async function lireServeur(sql: Sql, n: number): Promise<Serveur | null> {
  return (await sql.query<Serveur>('select * from site.serveurs where serveur = $1', [n])).rows[0] ?? null;
}

/** The server that the path names as ":n". */
export async function exigerServeur(sql: Sql, { params }: Demande): Promise<Serveur> {
  const n = serveurNum(params.n);
  const serveur = n && (await lireServeur(sql, n));
  if (!serveur) throw refuser(404, 'serveur');
  return serveur;
}

export function exigerCompte({ utilisateur }: Demande): string {
  if (!utilisateur) throw refuser(401, 'connexion');
  return utilisateur.sub;
}

/** The path's server, and the caller if they play on it. */
export async function exigerJoueur(sql: Sql, demande: Demande) {
  const compte = exigerCompte(demande);
  const serveur = await exigerServeur(sql, demande);
  if (!(await joueSur(sql, compte, serveur.serveur))) throw refuser(403, 'membre');
  return { ...serveur, compte };
}

const existe = async (sql: Sql, requete: string, valeurs: unknown[]) =>
  (await sql.query(requete, valeurs)).rows.length > 0;

/** Their cloud copy names this server. */
export const joueSur = (sql: Sql, compte: Compte, n: number) =>
  existe(sql, 'select from site.joueurs where user_id = $1 and serveur = $2', [compte, n]);

/** An ambassador who plays elsewhere by now speaks for nobody here. */
export const estAmbassadeur = (sql: Sql, compte: Compte, n: number) =>
  existe(
    sql,
    'select from site.ambassadeurs join site.joueurs using (user_id, serveur) where user_id = $1 and serveur = $2',
    [compte, n],
  );

/** Of the leadership team of their alliance there: that ends with the membership. */
export const estDirigeant = (sql: Sql, compte: Compte, n: number) =>
  existe(sql, 'select from site.equipes where user_id = $1 and serveur = $2', [compte, n]);

/** Their place on this server, kept while they are away. A request that nobody is left to answer is none. */
export async function adhesionDe(sql: Sql, compte: Compte, n: number): Promise<Adhesion | null> {
  const { rows } = await sql.query<Adhesion>(
    `select alliance as id, ok from site.adhesions a where user_id = $1 and serveur = $2
       and (ok or exists (select from site.tenants where alliance = a.alliance))`,
    [compte, n],
  );
  return rows[0] ?? null;
}

/** The id of the alliance that has accepted them: only while they play on this server, as its rights sleep with it. */
export async function allianceDe(sql: Sql, compte: Compte, n: number): Promise<number | null> {
  const { rows } = await sql.query<{ alliance: number }>(
    'select alliance from site.adherents where user_id = $1 and serveur = $2 and ok',
    [compte, n],
  );
  return rows[0]?.alliance ?? null;
}
