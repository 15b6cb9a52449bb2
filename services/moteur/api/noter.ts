import { champs } from '@/core/lecture';
import { ARMEES_MAX } from '@/data/limites';
import { type Famille, json, refus } from '../../echange';
import { demandeur, tenirCadence } from '../../serveurs/cadence';
import { calculer } from '../taches';

const NOTATIONS = { fois: 60, minutes: 60 };
/** Of one address: a whole alliance may sit behind it. */
export const NOTATIONS_SANS_COMPTE = { fois: 600, minutes: 60 };

/** Scores for armies that a player put together, with an account or without. */
export const notation: Famille = {
  'POST /api/noter': async (recue, { base, secret }) => {
    const { data, research, heirloom, armees } = champs(recue.corps);
    if (!Array.isArray(armees) || armees.length > ARMEES_MAX) return refus(400, 'Cinq armées au plus.');
    const cle = `noter ${demandeur(recue, secret)}`;
    await base.transaction((sql) =>
      tenirCadence(sql, cle, recue.utilisateur ? NOTATIONS : NOTATIONS_SANS_COMPTE),
    );
    const demande = { data, research, heirloom, armees };
    const { notes } = champs(await calculer(cle, { travail: 'noterArmees', demande }));
    return notes ? json({ notes }) : json({ indisponible: true }, 503);
  },
};
