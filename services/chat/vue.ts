import { echapper } from '../page';
import type { ServeurChat, Usager } from './bot';

export type SalonLu = { id: string; nom: string; categorie: string | null; lecteurs: string[] | null };
/** How many have given an answer to a plan. */
export type CompteReponses = { plan: string; statut: string; nombre: number };
export type MessageLu = {
  id: string;
  texte: string;
  plan: string | null;
  images: number;
  reponses: CompteReponses[];
};

type Vue = {
  chat: ServeurChat;
  tag: string | undefined;
  moi: Usager;
  fermes: boolean;
  salons: SalonLu[];
  salon: SalonLu;
  messages: MessageLu[];
  prives: MessageLu[];
  avis: string | undefined;
};

export const INTERRUPTEURS = {
  droits: 'The bot may manage channels and roles',
  ordre: "The bot's role is on top",
  pseudos: 'The bot may manage nicknames',
  liste: 'The bot may read the member list',
  boost: 'Boost level 2',
};

const REPONSES = { ok: '✅', retard: '⏳', non: '❌' };

/** What the app's texts promise of a bot, and this one lacks. */
const MANQUES = [
  'It does nothing by the clock: no reminder before a battle, no 14:00 UTC form, no weekly, monthly or season report. Leaders post the form and the reports from the app.',
  "It doesn't update a posted plan, and pings no team. Post the plan again after a change.",
  'It has no “My orders” button. Send the plan privately: each player then gets their own orders.',
  "It doesn't know /dragon, /place or /time, keeps no player ranking, and sets no role icons.",
  'Its check-in form is a link into the app, where only the leadership team can fill it in.',
];

/** The list is unfolded until the server is linked, which is when a leader first reads it. */
const avertissement = (deplie: boolean) => `<aside>
<b>This is a stand-in, not Discord.</b> There is no real bot, and nothing reaches your players. Whoever opens this page can act as any user and read everything.
<details${deplie ? ' open' : ''}><summary>What this bot doesn't do</summary>
<ul>${MANQUES.map((manque) => `<li>${manque}</li>`).join('')}</ul></details></aside>`;

const STYLE = `<style>
  aside { padding: 12px; border: 2px solid var(--or); border-radius: 12px; font-size: 14px }
  summary { padding-top: 8px; font-weight: 600; cursor: pointer }
  ul { display: grid; gap: 4px; margin: 8px 0 0; padding-left: 20px }
  h2 { margin: 28px 0 8px; font-size: 13px; letter-spacing: .08em; text-transform: uppercase; opacity: .75 }
  nav { display: flex; flex-wrap: wrap; gap: 6px }
  nav a { padding: 6px 12px; border-radius: 18px; color: inherit; background: #8882; text-decoration: none }
  nav a[aria-current] { color: var(--sur-or); background: var(--or) }
  article, [role=status] { margin: 8px 0; padding: 12px; border-radius: 12px; background: #5865f21a; overflow-wrap: anywhere }
  article p { margin: 0; white-space: pre-wrap }
  article img { display: block; max-width: 100%; margin-top: 8px; border-radius: 8px }
  small { display: block; margin-top: 6px; opacity: .75 }
  .rang { display: flex; gap: 8px; margin-top: 8px }
  .rang button { width: auto; margin: 0; white-space: nowrap }
  label { margin: 8px 0 }
  [type=checkbox] { width: 20px; min-height: 20px; margin: 0 10px 0 0; vertical-align: -4px; accent-color: var(--or) }
</style>`;

const champ = (nom: string, invite: string, bouton: string, limite: number) =>
  `<div class="rang"><input name="${nom}" aria-label="${invite}" placeholder="${invite}" maxlength="${limite}" required autocomplete="off"><button>${bouton}</button></div>`;

const geste = (nom: string, contenu: string) =>
  `<form method="post"><input type="hidden" name="geste" value="${nom}">${contenu}</form>`;

const coche = (nom: string, libelle: string, oui: unknown) =>
  `<label><input type="checkbox" name="${nom}"${oui ? ' checked' : ''}>${libelle}</label>`;

const lien = (adresse: string, libelle: string, courant = false) =>
  `<a href="${echapper(adresse)}"${courant ? ' aria-current="true"' : ''}>${echapper(libelle)}</a>`;

function message({ id, texte, plan, images, reponses }: MessageLu) {
  const boutons = Object.entries(REPONSES).map(
    ([statut, signe]) =>
      `<button name="statut" value="${statut}">${signe} ${reponses.find((r) => r.statut === statut)?.nombre ?? 0}</button>`,
  );
  return `<article><p>${echapper(texte).replace(/\*\*(.+?)\*\*/g, '<b>$1</b>')}</p>
${Array.from({ length: images }, (_, i) => `<img src="/chat/images/${id}/${i + 1}" alt="Picture ${i + 1}">`).join('')}
${plan ? geste('repondre', `<input type="hidden" name="plan" value="${echapper(plan)}"><div class="rang">${boutons.join('')}</div>`) : ''}</article>`;
}

const fil = (messages: MessageLu[]) => messages.map(message).join('') || '<small>Nothing yet.</small>';

export const vueAccueil = (serveurs: { id: string; nom: string }[]) => `${STYLE}
${avertissement(true)}
<h2>Add the bot to a new server</h2>${geste('creer', champ('nom', 'Server name', 'Add the bot', 90))}
${serveurs.length > 0 ? '<h2>Servers</h2>' : ''}<nav>${serveurs.map(({ id, nom }) => lien(`/chat/${id}`, nom)).join('')}</nav>`;

export function vueServeur({ chat, tag, moi, fermes, salons, salon, messages, prives, avis }: Vue) {
  const adresse = (ou: string, qui: string) => `/chat/channels/${chat.id}/${ou}?u=${qui}`;
  const noms = (ids: string[]) =>
    echapper(
      [...chat.roles, ...chat.usagers]
        .filter(({ id }) => ids.includes(id))
        .map(({ nom }) => nom)
        .join(', '),
    );
  const interrupteurs = Object.entries(INTERRUPTEURS).map(([nom, libelle]) =>
    coche(nom, libelle, chat[nom as keyof typeof INTERRUPTEURS]),
  );
  return `${STYLE}
${avertissement(!tag)}
<p>${tag ? `Linked to [${echapper(tag)}]` : 'Not linked to an alliance'} · ${lien('/chat', 'all servers')}</p>
${avis ? `<p role="status">🤖 ${echapper(avis)}</p>` : ''}
<h2>You are</h2>
<nav>${chat.usagers.map((u) => lien(adresse(salon.id, u.id), u.surnom ?? u.nom, u === moi)).join('')}</nav>
<small>Your roles: ${noms(moi.roles) || 'none'}</small>
${geste('arriver', champ('nom', 'Chat name', 'Join', 32))}
<h2>Channels</h2>
<nav>${salons.map((s) => lien(adresse(s.id, moi.id), `#${s.nom}`, s === salon)).join('')}</nav>
<small>${salon.categorie ? `${echapper(salon.categorie)} · ` : ''}Meant for: ${salon.lecteurs ? noms(salon.lecteurs) || 'the owner' : 'everyone'}</small>
${fil(messages)}
${geste('commande', champ('texte', 'Command', 'Send', 100))}
<small>/link code:… · /name … · /stop · /start</small>
<h2>Your private messages</h2>${fil(prives)}
<h2>Roles</h2><p>${noms(chat.roles.map(({ id }) => id)) || 'None yet.'}</p>
<h2 id="bot">Switches</h2>
${geste('regler', `${interrupteurs.join('')}${coche('fermes', 'My private messages are closed', fermes)}<button>Save</button>`)}
${moi.proprietaire ? '' : geste('partir', '<button>Leave the server</button>')}`;
}
