import { couper } from '@/core/texte';
import { auPlus } from '../affluence';
import { donnerPseudo, gestionDuChat, lier, recevoirPrives, repondreAuPlan } from '../alliances/commandes';
import { type Sql, sansBoucles } from '../base';
import {
  type Demande,
  type Famille,
  Refus,
  redirection,
  type Services,
  type Traitement,
  texteRogne,
} from '../echange';
import { lireFormulaire } from '../lecture';
import { page } from '../page';
import { type Cadence, empreinte, tenirCadence } from '../serveurs/cadence';
import { botDe } from './bot';
import {
  type CompteReponses,
  INTERRUPTEURS,
  type MessageLu,
  type SalonLu,
  vueAccueil,
  vueServeur,
} from './vue';

/** What the bot answers to whoever gave a command. */
const AVIS = new Map(
  Object.entries({
    lie: 'This server is linked to the alliance.',
    codeInconnu: 'That code is wrong, used or too old. Ask the app for a new one.',
    serveurPris: 'This server is linked to another alliance.',
    pasLie: 'Link this server first: /link code:…',
    nomme: 'Thanks: I know who you are now.',
    nomInconnu: "That name isn't on the alliance's list. Check it, or ask a leader to add it.",
    nomPris: 'Somebody else has given that name.',
    repondu: 'Your answer is noted.',
    planInconnu: 'This plan takes no more answers.',
    sansFiche: 'Give your name first: /name …',
    prives: "You will get the leaders' private messages again.",
    sansPrives: 'You will get no more private messages from the leaders.',
    complet: 'This server takes no more users.',
    inconnue: 'This stand-in knows only /link, /name, /stop and /start.',
  }),
);

/** In signs. The page lets nobody type more, and a form takes 128 kB: comparing names of that length takes minutes. */
const SAISIE = 100;

/** What one address may add: hundreds of thousands in an hour would fill the disk, and push out the servers of others. */
const USAGERS = { fois: 300, minutes: 60 };
const SERVEURS = { fois: 50, minutes: 60 };

/** Of one chat server. An alliance has 600 sheets at most, and a change to one of them may look at every user. */
const USAGERS_MAX = 1000;

const compterAjout = (sql: Sql, { adresse }: Demande, { secret }: Services, quoi: string, cadence: Cadence) =>
  tenirCadence(sql, `${quoi} ${empreinte(adresse, secret)}`, cadence);

/** How many chat servers the page lists, those that have an alliance first, and how many others stay: the newest. */
const SERVEURS_MONTRES = 100;
const SERVEURS_GARDES = 1000;

// A few at a time: somebody waits for it
const EFFACEMENT = `delete from chat.serveurs where id in (
  select id from chat.serveurs where id not in (select serveur from site.bots)
  order by id::bigint desc offset ${SERVEURS_GARDES} limit 100)`;

const introuvable = () => new Refus(page('There is no such chat server', '', 404));

/** The server, channel and user that an address names: its first channel and its owner when it doesn't. */
async function situer(sql: Sql, services: Services, { params, url }: Demande) {
  const chat = await botDe(sql, services)?.serveur(params.serveur ?? '');
  const { rows: salons } = await sql.query<SalonLu>(
    'select * from chat.salons where serveur = $1 order by id::bigint',
    [chat?.id],
  );
  const salon = salons.find(({ id }) => id === params.salon) ?? salons[0];
  const moi = chat?.usagers.find(({ id }) => id === url.searchParams.get('u')) ?? chat?.usagers[0];
  if (!chat || !salon || !moi) throw introuvable();
  return { sql, chat, salons, salon, moi, gestion: await gestionDuChat(sql, services, chat.id) };
}

type Situation = Awaited<ReturnType<typeof situer>>;

async function messagesDe({ sql, gestion }: Situation, ou: string) {
  const { rows } = await sql.query<MessageLu>(
    'select id, texte, plan, nombre_images as images from chat.messages where $1 in (salon, destinataire) order by id::bigint',
    [ou],
  );
  // Counted by the database, once for all messages: thousands may stand under the same plan
  const { rows: comptes } = await sansBoucles<CompteReponses>(
    sql,
    `select plan, statut, count(*)::int as nombre from site.presences join site.annonces using (alliance, plan, jour)
     where alliance = $1 and plan = any($2) group by plan, statut`,
    [gestion?.alliance.id, rows.map(({ plan }) => plan)],
  );
  return rows.map((ligne) => ({ ...ligne, reponses: comptes.filter(({ plan }) => plan === ligne.plan) }));
}

function commander({ sql, chat, salon, moi, gestion }: Situation, ligne: string) {
  const [, commande, suite = ''] = /^\/(link|name|stop|start)\b(?:\s*code:)?(.*)/s.exec(ligne) ?? [];
  const valeur = suite.trim();
  if (!commande) return 'inconnue';
  if (commande === 'link') return lier(sql, chat.id, salon.id, valeur);
  if (!gestion) return 'pasLie';
  return commande === 'name'
    ? donnerPseudo(gestion, moi, valeur)
    : recevoirPrives(gestion, moi, commande === 'start');
}

/** Does what a form asks; gives what changes in the page's query. */
async function agir(situation: Situation, formulaire: FormData): Promise<{ u?: string; avis?: string }> {
  const { sql, chat, moi, gestion } = situation;
  const lire = (nom: string) => couper(texteRogne(formulaire.get(nom)), SAISIE);
  switch (lire('geste')) {
    case 'commande':
      return { avis: await commander(situation, lire('texte')) };
    case 'repondre':
      return { avis: gestion ? await repondreAuPlan(gestion, moi, lire('plan'), lire('statut')) : 'pasLie' };
    case 'arriver': {
      if (chat.usagers.length >= USAGERS_MAX) return { avis: 'complet' };
      const { rows } = await sql.query<{ u: string }>(
        'insert into chat.usagers (serveur, nom) values ($1, $2) returning id as u',
        [chat.id, lire('nom')],
      );
      return { ...rows[0] };
    }
    case 'partir':
      await sql.query('delete from chat.usagers where id = $1 and not proprietaire', [moi.id]);
      return {};
    case 'regler':
      for (const nom of Object.keys(INTERRUPTEURS))
        await sql.query(`update chat.serveurs set ${nom} = $2 where id = $1`, [chat.id, formulaire.has(nom)]);
      await sql.query('update chat.usagers set prives_fermes = $2 where id = $1', [
        moi.id,
        formulaire.has('fermes'),
      ]);
      return {};
    default:
      return { avis: 'inconnue' };
  }
}

const montrer: Traitement = (demande, services) =>
  services.base.transaction(async (sql) => {
    const situation = await situer(sql, services, demande);
    const { moi, salon, gestion } = situation;
    const { rows: fermes } = await sql.query('select from chat.usagers where id = $1 and prives_fermes', [
      moi.id,
    ]);
    const vue = vueServeur({
      ...situation,
      tag: gestion?.alliance.tag,
      fermes: fermes.length > 0,
      messages: await messagesDe(situation, salon.id),
      prives: await messagesDe(situation, moi.id),
      avis: AVIS.get(demande.url.searchParams.get('avis') ?? ''),
    });
    return page(situation.chat.nom, vue);
  }, 'lecture');

const recevoir: Traitement = async (demande, services) => {
  const formulaire = await lireFormulaire(demande);
  return services.base.transaction(async (sql) => {
    const situation = await situer(sql, services, demande);
    if (formulaire.get('geste') === 'arriver') await compterAjout(sql, demande, services, 'chat', USAGERS);
    const requete = new URLSearchParams({ u: situation.moi.id, ...(await agir(situation, formulaire)) });
    return redirection(`/chat/channels/${situation.chat.id}/${situation.salon.id}?${requete}`);
  });
};

/** The page that plays the chat service. Whoever opens it may be any user, and see every channel. */
export const chat: Famille = {
  'GET /chat': async (_, { base, reglages }) => {
    if (!reglages.chat) throw introuvable();
    const { rows } = await base.query<{ id: string; nom: string }>(
      `select * from (
         select id, nom from chat.serveurs
         order by id in (select serveur from site.bots) desc, id::bigint desc limit $1
       ) as montres order by id::bigint`,
      [SERVEURS_MONTRES],
    );
    return page('Chat servers', vueAccueil(rows));
  },

  'POST /chat': async (demande, services) => {
    const { base, reglages } = services;
    if (!reglages.chat) throw introuvable();
    await base.transaction(async (sql) => {
      await compterAjout(sql, demande, services, 'chat servers', SERVEURS);
      await sql.query(EFFACEMENT);
    });
    const { rows } = await base.query<{ id: string }>(
      `with serveur as (insert into chat.serveurs (nom) values ($1) returning id),
         salon as (insert into chat.salons (serveur, nom) select id, 'general' from serveur),
         role as (insert into chat.roles (serveur, nom, couleur) select id, 'Cavalry', '#FB8C00' from serveur),
         usager as (insert into chat.usagers (serveur, nom, proprietaire) select id, 'owner', true from serveur)
       select id from serveur`,
      [texteRogne((await lireFormulaire(demande)).get('nom'))],
    );
    return redirection(`/chat/${rows[0]?.id}`);
  },

  'GET /chat/:serveur': montrer,
  'POST /chat/:serveur': recevoir,
  'GET /chat/channels/:serveur/:salon': montrer,
  'POST /chat/channels/:serveur/:salon': recevoir,

  'GET /chat/images/:message/:n': async ({ params, adresse }, { base, reglages }) => {
    // One at a time: the database writes ten megabytes in one piece
    const { rows } = await auPlus(1, 'pictures of the chat', adresse, () =>
      base.query<{ image: string | null }>(
        "select encode(images[$2::text::int], 'base64') as image from chat.messages where id = $1",
        [params.message, params.n],
      ),
    );
    if (!reglages.chat || !rows[0]?.image) throw introuvable();
    return {
      statut: 200,
      corps: Buffer.from(rows[0].image, 'base64'),
      entetes: { 'content-type': 'image/png' },
    };
  },
};
