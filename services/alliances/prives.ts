import type { CompteRenduEnvoi } from '@/alliance/bot/compteRendu';
import { type DestinatairesPrives, LISTES, MESSAGE_MAX, MODELES } from '@/alliance/bot/destinataires';
import { liste, parmi } from '@/core/lecture';
import { couper } from '@/core/texte';
import { texteRogne } from '../echange';
import { refuser } from '../serveurs/droits';
import { bornesDe, chiffresDe } from './bilans';
import { effectifDe, type Fiche } from './fiches';
import { type Corps, exigerLien, type Gestion, identifiant } from './gestion';

/** In signs: a plan at its limits would bring sixteen times as much to each of six hundred members. */
export const TEXTE_MAX = 10_000;

type Destinataire = Pick<Fiche, 'pseudo'> & Partial<Fiche>;

/** A sheet stays tied to a user who has left the chat server, but the bot can't write to them. */
const surLeChat = ({ lien }: Gestion, usager: string | null) =>
  lien?.chat.usagers.some(({ id }) => id === usager) ?? false;

export async function envoyerPrives(
  gestion: Gestion,
  destinataires: Destinataire[],
  textePour: (pseudo: string) => string,
): Promise<CompteRenduEnvoi> {
  const { bot } = exigerLien(gestion);
  const cr: CompteRenduEnvoi = { envoyes: [], fermes: [], nonRelies: [], desactives: [] };
  const messages: { pseudo: string; usager: string; texte: string }[] = [];
  for (const { pseudo, usager, sans_prives } of destinataires) {
    if (!usager || !surLeChat(gestion, usager)) cr.nonRelies.push(pseudo);
    else if (sans_prives) cr.desactives.push(pseudo);
    else messages.push({ pseudo, usager, texte: couper(textePour(pseudo), TEXTE_MAX) });
  }
  const arrives = await bot.ecrireEnPrive(messages);
  for (const { pseudo, usager } of messages) cr[arrives.has(usager) ? 'envoyes' : 'fermes'].push(pseudo);
  return cr;
}

/** The lists come from the last seven days. Nobody on a break is reproached. */
export async function lireDestinataires(gestion: Gestion): Promise<DestinatairesPrives> {
  const fiches = await effectifDe(gestion);
  const semaine = await chiffresDe(gestion, await bornesDe(gestion, 'semaine'));
  const actifs = (membres: { pseudo: string }[]) =>
    fiches
      .filter(({ statut, pseudo }) => statut === 'actif' && membres.some((m) => m.pseudo === pseudo))
      .map(({ pseudo }) => pseudo);
  return {
    discord: gestion.lien !== null,
    listes: {
      relancer: actifs(semaine.aRelancer),
      nonTenus: actifs(semaine.nonTenus),
      pasTele: actifs(semaine.membres.filter(({ teleOk, teleDemande }) => teleOk < teleDemande)),
      tous: fiches.map(({ pseudo }) => pseudo),
    },
    membres: fiches.map(({ id, pseudo, usager }) => ({ id, pseudo, relie: surLeChat(gestion, usager) })),
  };
}

export async function messagePrive(gestion: Gestion, corps: Corps) {
  const { t, pseudo } = gestion;
  const { tag } = gestion.alliance;
  const modele = parmi(MODELES, corps.modele);
  const mot = couper(texteRogne(corps.texte), MESSAGE_MAX);
  if (!modele || (modele === 'libre' && !mot)) throw refuser(400, 'texte');
  const message = [
    ...(modele === 'libre' ? [] : [t(`mp.m.${modele}.titre`, { tag }), t(`mp.m.${modele}.texte`)]),
    mot,
    t('mp.signe', { pseudo, tag }),
  ].filter(Boolean);

  const nommee = parmi(LISTES, corps.liste);
  const noms = nommee ? (await lireDestinataires(gestion)).listes[nommee] : [];
  const ids = liste(corps.membres, identifiant);
  const fiches = (await effectifDe(gestion)).filter((f) =>
    nommee ? noms.includes(f.pseudo) : ids.includes(f.id),
  );
  if (fiches.length === 0) throw refuser(400, 'personne');
  return { cr: await envoyerPrives(gestion, fiches, () => message.join('\n')) };
}
