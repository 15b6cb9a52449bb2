import { useMemo } from 'react';
import { norm } from '../membres';
import type { ContenuOnglet } from '../onglets';
import { Attente } from '../parts/Attente';
import { EnteteJour } from './parts/EnteteJour';
import { LignePointage } from './parts/LignePointage';
import { type EntreesJournee, type Journee, useJournee } from './useJournee';

/** The attendance tab. */
export function usePointage({
  peutEcrire,
  ...entrees
}: EntreesJournee & { peutEcrire: boolean }): ContenuOnglet & Pick<Journee, 'attendre'> {
  const journee = useJournee(entrees);
  const { tenu, poser, attendre } = journee;
  const lignes = useMemo(
    () =>
      tenu?.lignes.map((l) => ({
        cle: `pt-${l.id}`,
        rendu: () => (
          <LignePointage
            l={l}
            tele={tenu.plan?.teleport ?? false}
            suggestion={tenu.suggestions.get(norm(l.pseudo))}
            peutEcrire={peutEcrire}
            onPoser={poser}
          />
        ),
      })) ?? [],
    [tenu, peutEcrire, poser],
  );
  return {
    lignes,
    attendre,
    avant: tenu ? (
      <EnteteJour
        jour={tenu}
        journee={journee}
        peutEcrire={peutEcrire}
        discord={entrees.gestion.rep.alliance.discord}
      />
    ) : (
      <Attente de={journee.lecture} />
    ),
  };
}
