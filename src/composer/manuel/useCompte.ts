import { useEffect, useMemo, useState } from 'react';
import { useAuth } from '@/core/auth';
import { condenser } from '@/core/condense';
import { ecouter, REHYDRATE } from '@/core/store';
import { useVisible } from '@/core/visibilite';
import { findDragon } from '@/data/dragons';
import { forces } from '../forces';
import { lireInstantane } from '../instantane';
import { lireNiveau50 } from '../reglages';
import { useReglages } from '../useReglages';
import { enLigne, lireSauvegardes, remplacerSauvegarde, type SauvegardeComposeur } from './sauvegardes';

/** What the assistant reads of the account. `joueur` changes only with what the engine is told. */
export function useCompte() {
  const { user, dirty, saving, saveNow } = useAuth();
  const { capitales } = useReglages();
  const [instantane, setInstantane] = useState(() => lireInstantane());
  // The switch is this screen's own: it falls back to the stored setting
  const [niveau50, setNiveau50] = useState(lireNiveau50);
  const [sauvegardes, setSauvegardes] = useState(lireSauvegardes);
  useEffect(
    () =>
      ecouter(REHYDRATE, () => {
        setInstantane(lireInstantane);
        setNiveau50(lireNiveau50());
        setSauvegardes(lireSauvegardes());
      }),
    [],
  );
  // An edit of the roster signals nothing, and the composer stays open in its tab meanwhile
  const { visible } = useVisible();
  useEffect(() => {
    if (visible) setInstantane(lireInstantane);
  }, [visible]);
  const { data, research, heirloom } = instantane;
  const joueur = useMemo(
    () => ({ data, research, heirloom, capitales, niveau50 }),
    [data, research, heirloom, capitales, niveau50],
  );
  return {
    user,
    visible,
    compte: data,
    possedes: useMemo(() => Object.keys(data).filter((id) => data[id]?.owned && findDragon(id)), [data]),
    joueur,
    /** Stands for what a fight knows of `joueur`. */
    empreinte: useMemo(() => condenser([forces(joueur), ...joueur.capitales].join()), [joueur]),
    niveau50,
    setNiveau50,
    sauvegardes,
    saving,
    enLigne: useMemo(() => !(dirty || saving) || enLigne(), [dirty, saving]),
    remplacer(cle: string, neuve?: SauvegardeComposeur) {
      if (!remplacerSauvegarde(cle, neuve)) return;
      setSauvegardes(lireSauvegardes());
      void saveNow();
    },
  };
}
