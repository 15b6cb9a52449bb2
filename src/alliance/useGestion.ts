import { useCallback, useState } from 'react';
import { ErreurApi } from '@/core/api';
import { echecDe } from '@/core/echec';
import { type Objet, propre, texte } from '@/core/lecture';
import { useChargementDuCompte } from '@/core/useChargement';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { useToast, vibrer } from '@/ui';
import { type AllianceGeree, lireAllianceGeree } from './alliance';
import { charger, poster } from './requetes';

/** An alliance that has been read, and the way to change it. */
export type Gestion = {
  rep: AllianceGeree;
  occupe: boolean;
  /** What the last write or later read failed with; empty otherwise. */
  erreur: string;
  effacerErreur(): void;
  recharger(): Promise<void>;
  /**
   * Writes, reads the alliance again however that went, and tells whether the write was taken. A toast says of a
   * failure what `erreur` would say too far from the button that was pressed: `loin`.
   */
  agir(corps: Objet & { action: string }, loin?: boolean): Promise<boolean>;
};

const REFUS = { pseudo: 'gest.pseudoPris', sansPseudo: 'gest.sansPseudo' } as const;

export function useGestion(id: number) {
  const { t } = useT();
  const toast = useToast();
  const [occupe, setOccupe] = useState(false);
  const [erreur, setErreur] = useState('');
  const effacerErreur = useCallback(() => setErreur(''), []);
  const lecture = useChargementDuCompte(`alliance ${id}`, () => charger(id, '', lireAllianceGeree));
  const { valeur: rep, recharger } = lecture;

  const [echecVu, setEchecVu] = useState<unknown>();
  if (lecture.erreur !== echecVu) {
    setEchecVu(lecture.erreur);
    if (rep && lecture.erreur instanceof ErreurApi) {
      const disparue = lecture.erreur.status === 404;
      // why a write has failed stays, when the read after it fails too
      setErreur((avant) => (disparue ? t('gest.introuvable') : avant || t('plans.erreur')));
    }
  }

  const agir: Gestion['agir'] = async (corps, loin) => {
    setOccupe(true);
    setErreur('');
    const { ok, statut, j } = await poster(id, corps);
    setOccupe(false);
    const refus = texte(j.error) || t(propre<Cle>(REFUS, texte(j.raison)) ?? echecDe(statut));
    if (!ok && loin) toast(refus, 'erreur');
    else if (!ok) {
      vibrer('erreur');
      setErreur(refus);
    }
    // A write that failed may have arrived unheard, now or at an earlier try, or be somebody else's by now
    const relecture = recharger();
    if (ok) await relecture;
    return ok;
  };

  const gestion: Gestion | undefined = rep && { rep, occupe, erreur, effacerErreur, recharger, agir };
  return { lecture, gestion };
}
