import type { Base } from '../../base';
import { codeAuHasard, creerJeton, DUREE_ACCES, egaux, hacher, signer } from './jetons';

/** A row of auth.users; its times as texts. */
export type Compte = {
  id: string;
  email: string;
  encrypted_password: string | null;
  email_confirmed_at: string | null;
  raw_app_meta_data: { provider: string; providers: string[] };
  raw_user_meta_data: Record<string, unknown>;
  created_at: string;
};

// Rows travel as JSON, so that times keep the form in which the hosted service writes them
const trouver = async (base: Base, colonne: 'id' | 'email', valeur: string) => {
  const { rows } = await base.query<{ compte: Compte }>(
    `select to_jsonb(u) as compte from auth.users u where ${colonne} = $1`,
    [valeur],
  );
  return rows[0]?.compte;
};

export const compteParEmail = (base: Base, email: string) => trouver(base, 'email', email);
export const compteParId = (base: Base, id: string) => trouver(base, 'id', id);

export type NouveauCompte = Omit<Compte, 'id' | 'created_at'>;

/** Takes the place of one whose address nobody has confirmed, with the links to that. */
export async function creerCompte(base: Base, nouveau: NouveauCompte) {
  await base.query('delete from auth.users where email = $1 and email_confirmed_at is null', [nouveau.email]);
  const { rows } = await base.query<{ compte: Compte }>(
    `insert into auth.users as u
       (email, encrypted_password, email_confirmed_at, raw_app_meta_data, raw_user_meta_data)
     select email, encrypted_password, email_confirmed_at, raw_app_meta_data, raw_user_meta_data
     from json_populate_record(null::auth.users, $1::text::json)
     returning to_jsonb(u) as compte`,
    [JSON.stringify(nouveau)],
  );
  return (rows[0] as { compte: Compte }).compte;
}

/** Takes the new password hashed. Ends every session but the one that asks: whoever knew the old one is out. */
export async function changerMotDePasse(base: Base, compte: string, garde: string, session?: string) {
  await base.query('update auth.users set encrypted_password = $2 where id = $1', [compte, garde]);
  await base.query('delete from auth.sessions where user_id = $1 and id is distinct from $2', [
    compte,
    session ?? null,
  ]);
}

/** An account as the client library reads it. */
export const compteVu = (compte: Compte) => ({
  id: compte.id,
  aud: 'authenticated',
  role: 'authenticated',
  email: compte.email,
  email_confirmed_at: compte.email_confirmed_at ?? undefined,
  app_metadata: compte.raw_app_meta_data,
  user_metadata: compte.raw_user_meta_data,
  created_at: compte.created_at,
});

// A refresh token is the session, the number of refreshes before it, and our signature over both.
const jetonDeSuite = (secret: Buffer, session: string, numero: number) => {
  const texte = `${session}.${numero}`;
  return `${texte}.${signer(secret, `refresh:${texte}`)}`;
};

function session(secret: Buffer, compte: Compte, id: string, numero: number) {
  return {
    access_token: creerJeton(secret, { sub: compte.id, email: compte.email, session_id: id }),
    token_type: 'bearer',
    expires_in: DUREE_ACCES,
    expires_at: Math.floor(Date.now() / 1000) + DUREE_ACCES,
    refresh_token: jetonDeSuite(secret, id, numero),
    user: compteVu(compte),
  };
}

export async function ouvrirSession(base: Base, secret: Buffer, compte: Compte) {
  const { rows } = await base.query<{ id: string }>(
    'insert into auth.sessions (user_id) values ($1) returning id',
    [compte.id],
  );
  return session(secret, compte, (rows[0] as { id: string }).id, 0);
}

/**
 * The next session for a refresh token. The token before the newest one is taken too and gets the newest
 * again: its answer may have been lost on the way, or two windows asked at once. An older one was copied:
 * the whole session ends.
 */
export async function suivreSession(base: Base, secret: Buffer, jeton: string) {
  const [id = '', numeroTexte = ''] = jeton.split('.');
  const numero = Number(numeroTexte);
  if (!egaux(jeton, jetonDeSuite(secret, id, numero))) return null;
  const { rows } = await base.query<{ user_id: string; refreshes: number }>(
    `update auth.sessions set refreshes = greatest(refreshes, $2 + 1)
     where id = $1 and refreshes - $2 in (0, 1) returning user_id, refreshes`,
    [id, numero],
  );
  const suite = rows[0];
  const compte = suite && (await compteParId(base, suite.user_id));
  if (compte) return session(secret, compte, id, suite.refreshes);
  await base.query('delete from auth.sessions where id = $1', [id]);
  return null;
}

type Usage = 'signup' | 'recovery' | 'pkce';

/** A code that works once: of a mail's link, or of a return from a provider. The former ones hold on: anybody may ask. */
export async function creerCode(
  base: Base,
  compte: string,
  usage: Usage,
  minutes: number,
  { defi, nouveau }: { defi?: string; nouveau?: NouveauCompte } = {},
) {
  const code = codeAuHasard();
  await base.query('delete from auth.one_time_tokens where expires_at < now()');
  await base.query(
    `insert into auth.one_time_tokens (token_hash, user_id, kind, code_challenge, compte, expires_at)
     values ($1, $2, $3, $4, $5, now() + make_interval(mins => $6))`,
    [hacher(code), compte, usage, defi ?? null, nouveau ?? null, minutes],
  );
  return code;
}

/** Uses a code up, and the others of its account; gives that account and what the code was made with. */
export async function prendreCode(base: Base, code: string, usage: Usage) {
  const { rows } = await base.query<{
    user_id: string;
    code_challenge: string | null;
    compte: NouveauCompte | null;
  }>(
    `with pris as (
       delete from auth.one_time_tokens where token_hash = $1 and kind = $2 and expires_at > now()
       returning user_id, code_challenge, compte
     ), autres as (
       delete from auth.one_time_tokens
       where token_hash <> $1 and kind = $2 and user_id in (select user_id from pris)
     ) select * from pris`,
    [hacher(code), usage],
  );
  const pris = rows[0];
  const compte = pris && (await compteParId(base, pris.user_id));
  return compte ? { compte, defi: pris.code_challenge, nouveau: pris.compte } : null;
}
