import { champs } from '@/core/lecture';
import { type Famille, refus, texteRogne, vide } from '../echange';
import { estEmail } from '../hosted/auth/entrees';
import { demandeur, tenirCadence } from '../serveurs/cadence';

const GENRES = new Set(['suggestion', 'contact', 'bug']);
/** One caller mustn't use up what the mail server allows, nor fill the disk where messages go to the console. */
const MESSAGES = { fois: 10, minutes: 60 };

/** The contact form. The app looks for "e-mail" and "court" in the refusals. */
export const contact: Famille = {
  'POST /api/contact': async (recue, { base, courrier, reglages, secret }) => {
    const demande = champs(recue.corps);
    const genre = texteRogne(demande.kind);
    const nom = texteRogne(demande.name);
    const email = texteRogne(demande.email);
    const message = texteRogne(demande.message);
    if (!GENRES.has(genre)) return refus(400, 'Type de message inconnu.');
    if (email && !estEmail(email)) return refus(400, 'Adresse e-mail invalide.');
    if (message.length < 3) return refus(400, 'Message trop court.');
    if (message.length > 5000 || nom.length > 5000) return refus(400, 'Message trop long.');
    // People don't see this field: whoever fills it in is a machine, and needn't know that we noticed
    if (texteRogne(demande.company)) return vide();
    await base.transaction((sql) => tenirCadence(sql, `contact ${demandeur(recue, secret)}`, MESSAGES));
    const parti = await courrier.envoyer({
      a: reglages.contact,
      sujet: `${genre} from ${nom || 'a guest'}${email && ` <${email}>`}`,
      citation: message,
    });
    return parti ? vide() : refus(502, 'Le message n’est pas parti.');
  },
};
