import { champs } from '@/core/lecture';
import { couleurFaction } from '@/data/factions';
import type { EtatTerritoires, ServeurJeu } from '@/servers/serveur';
import type { Sql } from '../base';
import { type Demande, type Famille, json, texteRogne, vide } from '../echange';
import { carteDuRegne } from '../royaume/carte';
import { exigerCompte, exigerServeur, refuser, type Serveur } from './droits';

const CHANGEMENTS_MAX = 5000;

/** Who holds what in the server's present reign. */
export async function etatDe(sql: Sql, { serveur, regne }: Serveur): Promise<EtatTerritoires> {
  const { rows } = await sql.query<{ i: number; faction: string | null; at: Date }>(
    'select i, faction, at from site.territoires where serveur = $1 and regne = $2',
    [serveur, regne],
  );
  return Object.fromEntries(rows.map(({ i, faction, at }) => [i, { f: faction, at: at.toISOString() }]));
}

async function exigerAmbassadeur(sql: Sql, demande: Demande) {
  const compte = exigerCompte(demande);
  const { serveur, regne, ambassadeur } = await exigerServeur(sql, demande);
  if (ambassadeur !== compte || !regne) throw refuser(403, 'ambassadeur');
  // Another reign's map may still be open, with the same numbers and factions
  if ((champs(demande.corps).regne ?? regne) !== regne) throw refuser(409, 'regne');
  return { n: serveur, regne };
}

/** Says of which reign the map was just changed or confirmed. */
const dater = (sql: Sql, n: number, regne: number) =>
  sql.query('update site.ambassadeurs set maj = now(), regne = $2 where serveur = $1', [n, regne]);

async function lireAnnuaire(base: Sql) {
  const { rows } = await base.query(
    // Each table is read once: looked up server by server, they keep everybody waiting for half a second
    `with s as materialized (select serveur, regne, ambassadeur from site.serveurs)
     select serveur, regne, ambassadeur is not null as "aAmbassadeur",
       coalesce(territoires, 0) as territoires, coalesce(alliances, '[]') as alliances
     from s
     left join (
       select serveur, regne, count(faction)::int as territoires from site.territoires group by 1, 2
     ) as t using (serveur, regne)
     left join (
       select serveur, json_agg(json_build_object(
         'tag', tag, 'name', name, 'color', color, 'faction', case when faction_regne = regne then faction end
       ) order by id) as alliances
       from site.alliances join s using (serveur) where not cedee group by 1
     ) as a using (serveur)
     order by serveur`,
  );
  return rows;
}

/** The directory, a server's record, and the map that its ambassador keeps. */
export const serveurs: Famille = {
  'GET /api/serveurs': async (_, { base }) => json({ serveurs: await lireAnnuaire(base) }),

  'GET /api/serveurs/:n': (demande, { base }) =>
    base.transaction(async (sql) => {
      const serveur = await exigerServeur(sql, demande);
      const compte = demande.utilisateur?.sub;
      const { rows: candidature } = await sql.query(
        'select from site.candidatures where user_id = $1 and serveur = $2',
        [compte, serveur.serveur],
      );
      return json({
        regne: serveur.regne,
        aAmbassadeur: serveur.ambassadeur !== null,
        maj: serveur.maj?.toISOString() ?? null,
        carte: await etatDe(sql, serveur),
        peutModifier: serveur.ambassadeur === compte,
        candidatureEnAttente: candidature.length > 0,
      } satisfies ServeurJeu);
    }, 'lecture'),

  'POST /api/serveurs/:n/territoire': async (demande, { base }) => {
    const { n, regne } = await exigerAmbassadeur(base, demande);
    const { territoires } = await carteDuRegne(regne);
    const { is, faction } = champs(demande.corps);
    if (!Array.isArray(is) || is.length === 0 || !is.every((i) => territoires.has(i)))
      throw refuser(400, 'territoire');
    if (faction !== null && !couleurFaction(regne, texteRogne(faction))) throw refuser(400, 'faction');
    // In one order: two requests that lock the same rows in opposite ones would wait for each other, and others behind them
    const choisis = [...new Set<number>(is)].sort((a, b) => a - b);
    const valeurs = [n, regne, choisis, texteRogne(faction) || null];
    await base.transaction(async (sql) => {
      await sql.query(
        `insert into site.changements (serveur, regne, i, faction, avant)
         select $1, $2, choisi, $4, t.faction from unnest($3::int[]) choisi
         left join site.territoires t on t.serveur = $1 and t.regne = $2 and t.i = choisi
         where t.faction is distinct from $4::text`,
        valeurs,
      );
      // A holder who is only confirmed keeps the date of the conquest
      await sql.query(
        `insert into site.territoires as t (serveur, regne, i, faction) select $1, $2, unnest($3::int[]), $4
         on conflict (serveur, regne, i) do update set faction = excluded.faction, at = now()
         where t.faction is distinct from excluded.faction`,
        valeurs,
      );
      await sql.query("delete from site.changements where serveur = $1 and at < now() - interval '31 days'", [
        n,
      ]);
      await dater(sql, n, regne);
    });
    return vide();
  },

  'POST /api/serveurs/:n/carte-ok': async (demande, { base }) => {
    const { n, regne } = await exigerAmbassadeur(base, demande);
    await dater(base, n, regne);
    return vide();
  },

  'GET /api/serveurs/:n/historique': async (demande, { base }) => {
    const { serveur, regne } = await exigerServeur(base, demande);
    const { rows } = await base.query(
      `select i, faction as f, avant, at from site.changements
       where serveur = $1 and regne = $2 and at > now() - interval '30 days'
       order by at desc, id desc limit ${CHANGEMENTS_MAX}`,
      [serveur, regne],
    );
    return json({ regne, changements: rows });
  },
};
