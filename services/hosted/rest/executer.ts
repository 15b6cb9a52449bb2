import { enTantQue, type Sql } from '../../base';
import { type Demande, json, Refus, type Services } from '../../echange';
import { porteur } from '../auth/jetons';
import { type Enonce, refuser } from './requete';

// Of the database's refusals; any other one is the request's fault too
const STATUTS: Record<string, number> = { 23503: 409, 23505: 409, 53100: 507, PT429: 429 };

/** What the database says of a refusal: it quotes what came, be it megabytes. */
const citer = (texte?: string) => texte?.slice(0, 500) ?? null;

/** The records of a query as one JSON text, with their number. */
export const enLignes = (lignes: string) =>
  `select coalesce(json_agg(ligne), '[]')::text as corps, count(*)::integer as nombre from (${lignes}) l (ligne)`;

type Lecture = (
  sql: Sql,
  requete: string,
  parametres: string[],
) => Promise<{ corps: string; nombre: number }>;

const enUneFois: Lecture = async (sql, requete, parametres) => {
  const { rows } = await sql.query<{ corps: string; nombre: number }>(requete, parametres);
  return rows[0] ?? { corps: '', nombre: 0 };
};

/** In signs, and in rows as on the hosted service. The hundred questions that the app lists take less, however long they are. */
const LECTURE_MAXIMALE = 2e6;
const LIGNES_MAX = 1000;
const PAR_PARTIE = 20;

/** Gives the records of a query until there is enough of them: all that players write is anybody's to ask for. */
export const parParties: Lecture = async (sql, requete, parametres) => {
  await sql.query(`declare lignes cursor for select ligne::text from (${requete}) l (ligne)`, parametres);
  const lignes: string[] = [];
  let signes = 0;
  for (let suite = true; suite; ) {
    const { rows } = await sql.query<{ ligne: string }>(`fetch ${PAR_PARTIE} from lignes`);
    for (const { ligne } of rows) {
      lignes.push(ligne);
      signes += ligne.length;
    }
    suite = rows.length === PAR_PARTIE && signes < LECTURE_MAXIMALE && lignes.length < LIGNES_MAX;
  }
  return { corps: `[${lignes}]`, nombre: lignes.length };
};

/** Runs a statement with the caller's rights; gives its rows as one JSON text, or the empty text. */
export async function executer(
  demande: Demande,
  { base }: Services,
  enonce: Enonce,
  requete: string,
  lire = enUneFois,
) {
  const { utilisateur, entetes } = demande;
  const jeton = porteur(entetes.authorization);
  // A guest's client sends the project's public key in place of an access token
  if (jeton && !utilisateur && jeton !== entetes.apikey) refuser(401, 'PGRST301', 'JWT expired or invalid');
  try {
    return await enTantQue(base, utilisateur, async (transaction) => {
      const { corps, nombre } = await lire(transaction, requete, enonce.parametres);
      if (!corps || !entetes.accept?.startsWith('application/vnd.pgrst.object+json')) return corps;
      if (nombre !== 1) refuser(406, 'PGRST116', 'JSON object requested, multiple (or no) rows returned');
      return corps.slice(1, -1);
    });
  } catch (erreur) {
    const { code, message, detail, hint } = erreur as Record<string, string | undefined>;
    if (erreur instanceof Refus || !code) throw erreur;
    const statut = code === '42501' ? (utilisateur ? 403 : 401) : (STATUTS[code] ?? 400);
    throw new Refus(
      json({ code, message: citer(message), details: citer(detail), hint: citer(hint) }, statut),
    );
  }
}
