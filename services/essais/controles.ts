import { posix } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import type { PGlite } from '@electric-sql/pglite';
import { champs } from '@/core/lecture';
import { viderBase } from '../base';
import type { Message } from '../courrier';
import { type Demande, type Famille, json, type Reponse, texteRogne, vide } from '../echange';
import { creerCompte } from '../hosted/auth/comptes';
import { hacherMotDePasse } from '../hosted/auth/motDePasse';
import { avancer as avancerTaches, retenir as retenirTaches } from '../moteur/taches';
import { codeDiscord, lienDesabonnement } from '../site/liaisons';

/** What a test imposes on the next requests to some endpoint. */
type Regle = {
  /** Any method when absent. */
  methode?: string;
  /** A path, of the services or of a request that they send; "*" stands for one of its pieces. */
  chemin: string;
  /** How many requests it holds for: one when absent. */
  fois?: number;
  /** Milliseconds before the answer. */
  delai?: number;
  /** The status to answer with; 0 cuts the connection. When absent the endpoint answers itself. */
  statut?: number;
  corps?: unknown;
};

/** A request as a test reads it back. */
type Trace = { methode: string; chemin: string; entetes: Demande['entetes']; corps: unknown };

const TRACES_GARDEES = 500;

/** A form's fields, and of its files their name, type and size. */
function decrire(formulaire: FormData) {
  const champs: Record<string, unknown> = {};
  formulaire.forEach((valeur, champ) => {
    champs[champ] =
      typeof valeur === 'string' ? valeur : { nom: valeur.name, type: valeur.type, taille: valeur.size };
  });
  return champs;
}

/** The controls of a test, under /__test/. They exist only where the services are started for tests. */
export function creerControles(base: PGlite, messages: Message[]) {
  let regles: Regle[] = [];
  let traces: Trace[] = [];
  let envois: (Trace & { redirection: string })[] = [];

  /** Notes a request; gives the answer that a test has fixed for it, if any. */
  function intercepter({ methode, url, entetes, corps }: Demande) {
    traces = [
      ...traces.slice(1 - TRACES_GARDEES),
      { methode, chemin: url.pathname + url.search, entetes, corps },
    ];
    return imposer(methode, url);
  }

  /** Notes what the services send to another machine. Unless a test has fixed an answer, it can't be reached. */
  const reseau: typeof fetch = async (adresse, options) => {
    const envoi = new Request(adresse, options);
    const corps =
      options?.body instanceof FormData ? decrire(options.body) : await envoi.json().catch(() => undefined);
    const entetes = Object.fromEntries(envoi.headers);
    envois = [
      ...envois.slice(1 - TRACES_GARDEES),
      { methode: envoi.method, chemin: envoi.url, entetes, corps, redirection: envoi.redirect },
    ];
    const fixee = await imposer(envoi.method, new URL(envoi.url));
    if (!fixee?.statut) throw new TypeError('fetch failed');
    return new Response(fixee.corps?.toString(), { status: fixee.statut, headers: fixee.entetes });
  };

  async function imposer(methode: string, url: URL): Promise<Reponse | null> {
    const regle = regles.find(
      (r) => (r.methode ?? methode) === methode && posix.matchesGlob(url.pathname, r.chemin),
    );
    if (!regle) return null;
    regle.fois = (regle.fois ?? 1) - 1;
    regles = regles.filter(({ fois }) => fois !== 0);
    await setTimeout(regle.delai ?? 0);
    if (regle.statut === undefined) return null;
    return regle.corps === undefined ? vide(regle.statut) : json(regle.corps, regle.statut);
  }

  const famille: Famille = {
    'POST /__test/regles': ({ corps }) => {
      regles.push(corps as Regle);
      return vide();
    },

    'GET /__test/demandes': () => json(traces),

    'GET /__test/envois': () => json(envois),

    'GET /__test/courrier': () => json(messages),

    // What the announcements and the chat bot would send to a player
    'GET /__test/liens/:compte': ({ params: { compte = '' } }, services) =>
      json({
        desabonnement: lienDesabonnement(services, compte),
        discord: codeDiscord(services, compte),
        discordExpire: codeDiscord(services, compte, Date.now() - 1),
      }),

    'POST /__test/comptes': async ({ corps }) => {
      const { email, password, pseudo } = champs(corps);
      const compte = await creerCompte(base, {
        email: texteRogne(email),
        encrypted_password: await hacherMotDePasse(texteRogne(password)),
        email_confirmed_at: new Date().toISOString(),
        raw_app_meta_data: { provider: 'email', providers: ['email'] },
        raw_user_meta_data: { pseudo },
      });
      return json({ id: compte.id });
    },

    // Rows of any table ("user_state", "site.comptes"), past all rights
    'GET /__test/lignes/:table': async ({ params }) =>
      json((await base.query(`select * from ${params.table}`)).rows),

    'POST /__test/lignes/:table': async ({ params, corps }) => {
      const colonnes = Object.keys((corps as object[])[0] ?? {}).map((cle) => `"${cle}"`);
      await base.query(
        `insert into ${params.table} (${colonnes})
         select ${colonnes} from json_populate_recordset(null::${params.table}, $1::text::json)`,
        [JSON.stringify(corps)],
      );
      return vide();
    },

    // Statements past all rights; gives the rows of the last one
    'POST /__test/sql': async ({ corps }) => json((await base.exec(texteRogne(corps))).at(-1)?.rows),

    // Holds the engine's new jobs back, lets them take one more step, or lets them run
    'POST /__test/moteur': async ({ corps }) => {
      const { retenir, avancer } = champs(corps);
      if (avancer) await avancerTaches();
      else retenirTaches(retenir === true);
      return vide();
    },

    'POST /__test/remise': async () => {
      await viderBase(base);
      messages.length = 0;
      retenirTaches(false);
      regles = [];
      traces = [];
      envois = [];
      return vide();
    },
  };

  return { famille, intercepter, reseau };
}
