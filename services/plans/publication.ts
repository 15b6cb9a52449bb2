import { WEBHOOK_DISCORD } from '@/servers/alliances';
import { passer } from '../affluence';
import { type Demande, type Famille, type Services, texteRogne, vide } from '../echange';
import { lireFormulaire } from '../lecture';
import { numerosDe } from '../serveurs/alliances';
import { tenirCadence } from '../serveurs/cadence';
import { exigerCompte, refuser } from '../serveurs/droits';
import { webhookDe } from '../serveurs/webhook';
import { appelant } from '../tours';
import { droitsSur, exigerPlan } from './acces';
import { imagesDe, messageDe, PUBLICATIONS } from './envoi';

const PATIENCE = 30_000;
const NOM_IMAGE = /^[\w-]{1,40}\.png$/;

/** What leaves, and where to. A function of its own: one that waits for the chat would keep the whole form. */
async function preparer(demande: Demande, { base, secret }: Services) {
  const compte = exigerCompte(demande);
  const formulaire = await lireFormulaire(demande);
  const content = messageDe(formulaire);
  const images = await imagesDe(formulaire);
  if (!content) throw refuser(400, 'envoi');
  const voulue = texteRogne(formulaire.get('alliance'));

  const { adresse, roles } = await base.transaction(async (sql) => {
    const stocke = await exigerPlan(sql, demande.params.code);
    const { monAlliance, ambassadeur } = await droitsSur(sql, compte, stocke);
    const alliance = (await numerosDe(sql, stocke.plan.serveur)).find((id) => String(id) === voulue);
    if (!alliance) throw refuser(404, 'alliance');
    if (!ambassadeur && alliance !== monAlliance) throw refuser(403, 'membre');
    const adresse = await webhookDe(sql, secret, alliance);
    if (!adresse || !WEBHOOK_DISCORD.test(adresse)) throw refuser(409, 'salon');
    await tenirCadence(sql, `publication ${compte}`, PUBLICATIONS);
    const roles = stocke.plan.equipes.flatMap(({ al, role }) => (al === alliance && role) || []);
    return { adresse, roles: [...new Set(roles)] };
  });

  const body = new FormData();
  // Whatever the text says, it calls nobody but the roles of the plan's teams
  body.set('payload_json', JSON.stringify({ content, allowed_mentions: { parse: [], roles } }));
  for (const [rang, { nom, octets }] of images.entries()) {
    const fichier = new Blob([octets], { type: 'image/png' });
    body.set(`files[${rang}]`, fichier, NOM_IMAGE.test(nom) ? nom : `plan-${rang + 1}.png`);
  }
  return { adresse, body };
}

/** A plan goes to the channel whose address an alliance has left. */
export const publicationParWebhook: Famille = {
  'POST /api/plans/:code/discord': async (demande, services) => {
    const { adresse, body } = await preparer(demande, services);
    // The chat may take half a minute: nobody else waits for that
    demande.liberer?.();
    const envoyer = () =>
      // Without `wait` the chat answers before it knows. An error may quote the address: it goes no further
      services
        .reseau(`${adresse}?wait=true`, {
          method: 'POST',
          body,
          redirect: 'error',
          signal: AbortSignal.timeout(PATIENCE),
        })
        .catch(() => null);
    // One at a time of each account: some are 30 MB, and they go on when their sender has left
    const file = `chat for ${exigerCompte(demande)}`;
    const reponse = await passer(file, 1, 1, envoyer, appelant.getStore()?.depart);
    await reponse?.body?.cancel().catch(() => {});
    if (!reponse?.ok) throw refuser(502, 'discord');
    return vide();
  },
};
