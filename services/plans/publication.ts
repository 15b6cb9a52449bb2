import { WEBHOOK_DISCORD } from '@/servers/alliances';
import { type Famille, texteRogne, vide } from '../echange';
import { lireFormulaire } from '../lecture';
import { numerosDe } from '../serveurs/alliances';
import { tenirCadence } from '../serveurs/cadence';
import { exigerCompte, refuser } from '../serveurs/droits';
import { webhookDe } from '../serveurs/webhook';
import { droitsSur, exigerPlan } from './acces';
import { imagesDe, messageDe, PUBLICATIONS } from './envoi';

const PATIENCE = 30_000;
const NOM_IMAGE = /^[\w-]{1,40}\.png$/;

/** A plan goes to the channel whose address an alliance has left. */
export const publicationParWebhook: Famille = {
  'POST /api/plans/:code/discord': async (demande, { base, secret, reseau }) => {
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
    // Without `wait` the chat answers before it knows. An error may quote the address: it goes no further
    const reponse = await reseau(`${adresse}?wait=true`, {
      method: 'POST',
      body,
      redirect: 'error',
      signal: AbortSignal.timeout(PATIENCE),
    }).catch(() => null);
    await reponse?.body?.cancel().catch(() => {});
    if (!reponse?.ok) throw refuser(502, 'discord');
    return vide();
  },
};
