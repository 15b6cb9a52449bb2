import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { lireInstantane } from '@/composer/instantane';
import { useStocke } from '@/core/store';
import { vibrer } from '@/ui';
import type { ArmeeNotee, EtatDragon } from './armees';
import { dragonsPlaces, type Notation, noter } from './notation';

type Sujet = { compte?: string; armees: ArmeeNotee[]; etatDe: (id: string) => EtatDragon };

const lireBonus = () => {
  const { research, heirloom } = lireInstantane();
  return JSON.stringify([research, heirloom]);
};

/** Scores belong to the account, its bonuses, and the armies and dragons rated: they go when any of these changes. */
export function useNotation({ compte, armees, etatDe }: Sujet) {
  const [notation, setNotation] = useState<Notation>({ etat: 'repos' });
  const derniere = useRef(0);
  const data = dragonsPlaces(armees, etatDe);

  // A failure stays on the screen until the next try
  const oublier = useCallback(() => {
    derniere.current++;
    setNotation((avant) => (avant.notes || avant.etat === 'calcul' ? { etat: 'repos' } : avant));
  }, []);
  const bonus = useStocke(lireBonus);
  const sujet = JSON.stringify([compte, armees, data, compte && bonus]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is the end of a subject that counts
  useLayoutEffect(() => oublier, [sujet, oublier]);

  async function lancer() {
    const numero = ++derniere.current;
    setNotation({ etat: 'calcul' });
    const reponse = await noter({ data, armees }, compte !== undefined);
    if (numero !== derniere.current) return;
    setNotation(reponse);
    vibrer(reponse.notes ? 'succes' : 'erreur');
  }

  return { ...notation, lancer };
}
