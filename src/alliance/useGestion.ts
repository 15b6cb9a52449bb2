import { useCallback, useEffect, useState } from 'react';
import { ErreurApi } from '@/core/api';
import { type Objet, propre, texte } from '@/core/lecture';
import { useChargementDuCompte } from '@/core/useChargement';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { vibrer } from '@/ui';
import { type AllianceGeree, lireAllianceGeree } from './alliance';
import { charger, poster, refusDe, suivrePlace } from './requetes';

/** An alliance that has been read, and the way to change it. */
export type Gestion = {
  rep: AllianceGeree;
  occupe: boolean;
  /** What the last write or later read failed with; empty otherwise. */
  erreur: string;
  effacerErreur(): void;
  recharger(): Promise<void>;
  /** Says it in `erreur`. */
  montrer(refus: string): void;
  /**
   * Writes, reads the alliance again however that went, and tells whether the write was taken. `dire` says why not
   * where `erreur` would stand too far from what was pressed.
   */
  agir(corps: Objet & { action: string }, dire?: (refus: string) => void): Promise<boolean>;
};

const REFUS = { pseudo: 'gest.pseudoPris', sansPseudo: 'gest.sansPseudo' } as const;

export function useGestion(id: number) {
  const { t } = useT();
  const [occupe, setOccupe] = useState(false);
  const [erreur, setErreur] = useState('');
  const effacerErreur = useCallback(() => setErreur(''), []);
  const montrer = useCallback((refus: string) => {
    vibrer('erreur');
    setErreur(refus);
  }, []);
  const lecture = useChargementDuCompte(`alliance ${id}`, () => charger(id, '', lireAllianceGeree));
  const { valeur: rep, recharger } = lecture;
  useEffect(() => suivrePlace(recharger), [recharger]);

  const [echecVu, setEchecVu] = useState<unknown>();
  if (lecture.erreur !== echecVu) {
    setEchecVu(lecture.erreur);
    if (rep && lecture.erreur instanceof ErreurApi) {
      const disparue = lecture.erreur.status === 404;
      // why a write has failed stays, when the read after it fails too
      setErreur((avant) => (disparue ? t('gest.introuvable') : avant || t('plans.erreur')));
    }
  }

  const agir: Gestion['agir'] = async (corps, dire = montrer) => {
    setOccupe(true);
    setErreur('');
    const { ok, statut, j } = await poster(id, corps);
    setOccupe(false);
    if (!ok) dire(texte(j.error) || t(propre<Cle>(REFUS, texte(j.raison)) ?? refusDe(statut)));
    // A write that failed may have arrived unheard, now or at an earlier try, or be somebody else's by now
    const relecture = recharger();
    if (ok) await relecture;
    return ok;
  };

  const gestion: Gestion | undefined = rep && {
    rep,
    occupe,
    erreur,
    effacerErreur,
    montrer,
    recharger,
    agir,
  };
  return { lecture, gestion };
}
