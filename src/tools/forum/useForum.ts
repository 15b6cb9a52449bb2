import { useState } from 'react';
import { useAuth } from '@/core/auth';
import { useAuRetour } from '@/core/useAuRetour';
import { useChargementDuCompte } from '@/core/useChargement';
import type { Categorie, Tri } from './donnees';
import { apresVote, lireQuestions } from './fil';
import { useVote } from './useVote';

export function useForum() {
  const compte = useAuth().user?.id;
  const [tri, setTri] = useState<Tri>('hot');
  const [categorie, setCategorie] = useState<Categorie>();
  const charge = useChargementDuCompte(`${tri} ${categorie}`, () => lireQuestions(tri, categorie, compte));
  // the player may have voted or answered on a question's own screen
  useAuRetour(charge.recharger);

  // The rows of another sort or filter stay while the new ones are awaited, but not once those have failed
  const [vues, setVues] = useState({ compte, questions: charge.valeur });
  const gardees =
    vues.compte === compte && !charge.echec && vues.questions?.length ? vues.questions : undefined;
  const questions = charge.valeur ?? gardees;
  if (questions !== vues.questions || compte !== vues.compte) setVues({ compte, questions });

  const voter = useVote(charge, (lues, cible, vote) =>
    'post_id' in cible ? lues.map((question) => apresVote(question, cible.post_id, vote)) : lues,
  );
  return { tri, setTri, categorie, setCategorie, charge, questions, voter };
}
