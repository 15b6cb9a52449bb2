import { randomUUID } from 'node:crypto';
import { champs } from '@/core/lecture';
import { couper } from '@/core/texte';
import { couleurFaction } from '@/data/factions';
import { REGNES, serveurNum } from '@/data/regnes';
import { CATALOGUES } from '@/i18n/catalogues';
import { estLocale, type Locale } from '@/i18n/locale';
import { resolve } from '@/i18n/messages';
import type { Sql } from '../base';
import { type Demande, type Famille, Refus, texteRogne, vide } from '../echange';
import { egaux, signer } from '../hosted/auth/jetons';
import { echapper, page } from '../page';
import { rendreCadence, tenirCadence } from './cadence';
import { exigerCompte, lireServeur, refuser } from './droits';

const ENVOIS = { fois: 5, minutes: 24 * 60 };

type Candidature = {
  id: string;
  user_id: string;
  serveur: number;
  regne: number;
  locale: Locale;
  pseudo: string;
  email: string | null;
};

const signature = (secret: Buffer, id: string) => signer(secret, `candidature:${id}`);

/** Mail programs make a link of any address: the only one to open in an application is ours. */
const sansLiens = (mots: string) => mots.replace(/:\/\/|\.(?=\p{L})/gu, '$& ');

/** The application that a signed link names. An accepted one is gone, so its link works once. */
async function candidatureDuLien(sql: Sql, secret: Buffer, { params: { id = '' }, url }: Demande) {
  if (!egaux(url.searchParams.get('t') ?? '', signature(secret, id)))
    throw new Refus(page('This link is not valid', '', 403));
  const { rows } = await sql.query<Candidature>(
    `select c.*, site.pseudo(user_id) as pseudo, email
     from site.candidatures c join auth.users u on u.id = user_id where c.id = $1`,
    [id],
  );
  if (!rows[0])
    throw new Refus(
      page('Nothing left to do', '<p>This application was accepted, or a newer one replaces it.</p>', 410),
    );
  return rows[0];
}

/** The server's reign comes from its players: the one applied for only tells it while there is none. */
async function nommer(sql: Sql, { id, user_id, serveur, regne }: Candidature) {
  await sql.query(
    `insert into site.ambassadeurs (serveur, user_id, regne) values ($1, $2, $3)
     on conflict (serveur) do update set user_id = excluded.user_id`,
    [serveur, user_id, regne],
  );
  await sql.query('delete from site.candidatures where id = $1', [id]);
}

/** Becoming an ambassador: the application goes to the contact address, with the link that accepts it. */
export const candidatures: Famille = {
  'POST /api/serveurs/candidature': async (demande, { base, courrier, reglages, origine, secret }) => {
    const compte = exigerCompte(demande);
    const corps = champs(demande.corps);
    const serveur = serveurNum(corps.serveur);
    const regne = REGNES.find((connu) => connu === corps.regne);
    const faction = texteRogne(corps.faction);
    if (!serveur || !regne) throw refuser(400, 'incomplet');
    if (faction && !couleurFaction(regne, faction)) throw refuser(400, 'faction');
    const envois = `candidature ${compte}`;
    const pseudo = await base.transaction(async (sql) => {
      await tenirCadence(sql, envois, ENVOIS);
      return (await sql.query<Candidature>('select site.pseudo($1) as pseudo', [compte])).rows[0]?.pseudo;
    });
    // A new one, so that the link of an earlier mail can't accept what that mail didn't say
    const id = randomUUID();
    const parti = await courrier.envoyer({
      a: reglages.contact,
      sujet: `${pseudo} <${demande.utilisateur?.email}> applies as ambassador of server ${serveur}`,
      texte: `Reign ${regne}, faction ${faction || 'not given'}.\nTo accept:`,
      lien: `${origine}/api/candidatures/${id}?t=${signature(secret, id)}`,
      citation: sansLiens(couper(texteRogne(corps.message), 1000)),
    });
    if (!parti) {
      await base.transaction((sql) => rendreCadence(sql, envois));
      throw refuser(502, 'courrier');
    }
    // Only now does it replace an earlier one: without its mail nobody could accept it
    await base.query(
      `insert into site.candidatures (id, user_id, serveur, regne, locale) values ($1, $2, $3, $4, $5)
       on conflict (user_id, serveur) do update
         set id = excluded.id, regne = excluded.regne, locale = excluded.locale, at = now()`,
      [id, compte, serveur, regne, estLocale(corps.locale) ? corps.locale : 'en'],
    );
    return vide();
  },

  // Mail programs open links by themselves: only the button accepts
  'GET /api/candidatures/:id': async (demande, { base, secret }) => {
    const { serveur, pseudo } = await candidatureDuLien(base, secret, demande);
    const tenu = (await lireServeur(base, serveur))?.ambassadeur;
    return page(
      `Ambassador of server ${serveur}`,
      `<p>${echapper(pseudo)} would keep its map${tenu ? ', in place of its present ambassador' : ''}.</p>
<form method="post"><button>Accept</button></form>`,
    );
  },

  'POST /api/candidatures/:id': async (demande, { base, secret, courrier, origine }) => {
    const { serveur, pseudo, email, locale } = await base.transaction(async (sql) => {
      const candidature = await candidatureDuLien(sql, secret, demande);
      await nommer(sql, candidature);
      return candidature;
    });
    const { m } = await CATALOGUES.charger(locale);
    if (email)
      await courrier.envoyer({
        a: email,
        sujet: resolve(m['serveurs.n'] ?? '', { n: serveur }, locale),
        texte: m['serveurs.tuEsAmbassadeur'] ?? '',
        lien: `${origine}/serveurs/${serveur}?onglet=carte`,
      });
    return page('Accepted', `<p>${echapper(pseudo)} is the ambassador of server ${serveur}.</p>`);
  },
};
