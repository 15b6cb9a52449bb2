import { champs, textes } from '@/core/lecture';
import { couper } from '@/core/texte';
import { couleurFaction } from '@/data/factions';
import {
  type AllianceServeur,
  COULEUR,
  JOUEURS_MAX,
  NOM_ALLIANCE_MAX,
  PALETTE,
  pseudoPropre,
  TAG_MAX,
  WEBHOOK_DISCORD,
} from '@/plans/alliances';
import { figure } from '@/plans/panneaux/joueurs';
import type { Sql } from '../base';
import { poserColonnes } from '../colonnes';
import { type Famille, json, texte, vide } from '../echange';
import { demandesPour, rejoindre, repondre } from './adhesions';
import { tenirCadence } from './cadence';
import { allianceDe, exigerJoueur, exigerServeur, peutAccepter, refuser } from './droits';
import { sceller } from './webhook';

const CREATIONS = { fois: 40, minutes: 24 * 60 };

/** A server's alliances as the app reads them, in the order in which they were registered. */
export async function alliancesDe(sql: Sql, n: number): Promise<AllianceServeur[]> {
  const { rows } = await sql.query<AllianceServeur>(
    `select a.id, tag, name, color, case when faction_regne = s.regne then faction end as faction,
       webhook is not null as discord, a.id in (select alliance from site.bots) as bot, joueurs
     from site.alliances a join site.serveurs s using (serveur) where serveur = $1 order by a.id`,
    [n],
  );
  return rows;
}

/** The columns that a request sets: what it leaves out stays as it is. */
function colonnesDe(corps: Record<string, unknown>, regne: number | null, secret: Buffer) {
  const colonnes: Record<string, unknown> = {};
  if ('tag' in corps) {
    // The form shows capitals whatever is typed
    colonnes.tag = couper(texte(corps.tag).toUpperCase(), TAG_MAX).trim();
    if (!colonnes.tag) throw refuser(400, 'tag');
  }
  if ('name' in corps) colonnes.name = couper(texte(corps.name), NOM_ALLIANCE_MAX) || null;
  if ('color' in corps) {
    colonnes.color = texte(corps.color);
    if (!COULEUR.test(texte(corps.color))) throw refuser(400, 'couleur');
  }
  if ('faction' in corps) {
    if (corps.faction !== null && !couleurFaction(regne ?? 0, texte(corps.faction)))
      throw refuser(400, 'faction');
    colonnes.faction = texte(corps.faction) || null;
    colonnes.faction_regne = regne;
  }
  if ('webhook' in corps) {
    const adresse = texte(corps.webhook);
    if (adresse && (adresse.length > 300 || !WEBHOOK_DISCORD.test(adresse))) throw refuser(400, 'webhook');
    colonnes.webhook = adresse ? sceller(secret, adresse) : null;
  }
  if ('joueurs' in corps) {
    if (!Array.isArray(corps.joueurs)) throw refuser(400, 'joueurs');
    colonnes.joueurs = [...new Set(corps.joueurs.map(pseudoPropre).filter(Boolean))].slice(0, JOUEURS_MAX);
  }
  return colonnes;
}

/** What changed from `avant` to `voulus`, done to the stored list: another editor's changes since then stay. */
function fusionnerJoueurs(stockes: string[], avant: string[], voulus: string[]) {
  const restent = stockes.filter((nom) => voulus.includes(nom) || !avant.includes(nom));
  const joueurs = [...restent, ...voulus.filter((nom) => !avant.includes(nom) && !figure(restent, nom))];
  if (joueurs.length > JOUEURS_MAX) throw refuser(409, 'plein');
  return joueurs;
}

async function porteuseDuTag(sql: Sql, n: number, tag: unknown) {
  const { rows } = await sql.query<{ id: number }>(
    'select id from site.alliances where serveur = $1 and upper(tag) = upper($2)',
    [n, tag],
  );
  return rows[0]?.id;
}

/** The alliances of a server, which its players keep together, and who is in which. */
export const alliancesDuServeur: Famille = {
  'GET /api/serveurs/:n/alliances': async (demande, { base }) => {
    const { serveur } = await exigerServeur(base, demande);
    return json({ demandes: await demandesPour(base, demande.utilisateur?.sub, serveur) });
  },

  'POST /api/serveurs/:n/alliances': (demande, { base, secret }) =>
    base.transaction(async (sql) => {
      const { serveur: n, regne, ambassadeur, compte } = await exigerJoueur(sql, demande);
      const corps = champs(demande.corps);
      const lire = async (id: unknown) => {
        const alliance = (await alliancesDe(sql, n)).find((a) => a.id === id || String(a.id) === id);
        if (!alliance) throw refuser(404, 'alliance');
        return alliance;
      };

      switch (corps.action) {
        case 'ajouter': {
          const colonnes = colonnesDe({ tag: '', ...corps }, regne, secret);
          const existante = await porteuseDuTag(sql, n, colonnes.tag);
          if (existante) return json({ raison: 'tag', alliance: await lire(existante) }, 409);
          await tenirCadence(sql, `alliance ${compte}`, CREATIONS);
          const { rows } = await sql.query<{ id: number }>(
            'insert into site.alliances (serveur, tag, color, fondateur) values ($1, $2, $3, $4) returning id',
            [n, colonnes.tag, PALETTE[0], compte],
          );
          const { id } = await lire(rows[0]?.id);
          await poserColonnes(sql, 'alliances', 'id', id, colonnes);
          return json({ alliance: await lire(id) });
        }
        case 'modifier':
        case 'faction': {
          const { id, joueurs } = await lire(corps.id);
          const changes = corps.action === 'faction' ? { faction: corps.faction } : corps;
          const colonnes = colonnesDe(changes, regne, secret);
          if (Array.isArray(colonnes.joueurs) && Array.isArray(corps.avant))
            colonnes.joueurs = fusionnerJoueurs(joueurs, textes(corps.avant), colonnes.joueurs);
          // A rival who could change the channel would receive the alliance's plans
          if (
            'webhook' in colonnes &&
            compte !== ambassadeur &&
            (await allianceDe(sql, compte, n)) !== id &&
            !(await peutAccepter(sql, compte, id))
          )
            throw refuser(403, 'alliance');
          if (((await porteuseDuTag(sql, n, colonnes.tag)) ?? id) !== id) throw refuser(409, 'tag');
          await poserColonnes(sql, 'alliances', 'id', id, colonnes);
          return json({ alliance: await lire(id) });
        }
        case 'rejoindre':
          await rejoindre(sql, compte, n, corps.id === null ? null : (await lire(corps.id)).id);
          return vide();
        case 'valider':
        case 'refuser':
          await repondre(sql, compte, n, texte(corps.user), corps.action === 'valider');
          return vide();
        default:
          throw refuser(400, 'action');
      }
    }),
};
