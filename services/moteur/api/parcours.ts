import { champs } from '@/core/lecture';
import { type Famille, json, refus } from '../../echange';
import { langueDuMail } from '../annonce';
import { arreter, lireParcours, partir } from '../parcours';
import { lireDemandeMoteur } from './compose';

const connecte = () => refus(401, 'Connecte-toi pour composer tes armées.');

/** The composition of all models, which goes on while the app is closed. An account has one. */
export const parcours: Famille = {
  'POST /api/parcours': async (recue, services) => {
    const lue = lireDemandeMoteur(recue);
    if ('statut' in lue) return lue;
    const { joueur, demande } = lue;
    const { data, research, heirloom, capitales, k, niveau50 } = demande;
    await partir(
      services,
      joueur,
      { data, research, heirloom, capitales, k, niveau50 },
      {
        mail: demande.mail === true,
        reglages: champs(demande.reglages),
        compte: typeof demande.compte === 'string' ? demande.compte : '',
        lang: langueDuMail(demande.lang),
      },
    );
    return json(await lireParcours(services, joueur.id));
  },

  'GET /api/parcours': async ({ url, utilisateur }, services) => {
    if (!utilisateur) return connecte();
    const parcours = await lireParcours(services, utilisateur.sub);
    if (!parcours) return json({ aucun: true });
    const deja = url.searchParams.get('deja')?.split(',') ?? [];
    const modeles = Object.entries(parcours.modeles).map(([modele, entree]) => [
      modele,
      deja.includes(modele) ? { ...entree, resultat: undefined } : entree,
    ]);
    return json({ ...parcours, modeles: Object.fromEntries(modeles) });
  },

  'POST /api/parcours/annuler': async ({ utilisateur }, services) => {
    if (!utilisateur) return connecte();
    await arreter(services, utilisateur.sub);
    return json({});
  },
};
