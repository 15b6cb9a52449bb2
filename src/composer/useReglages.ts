import { useMemo } from 'react';
import { useAuth } from '@/core/auth';
import { ecrireRegne, useRegne } from '@/core/serveur';
import { useStocke } from '@/core/store';
import { type CapitaleMoteur, REGNE_DEFAUT } from '@/data/regnes';
import { ecrireCapitales, ecrireNiveau50, lireNiveau50, readCapitales } from './reglages';

/** The settings that change what the engine computes. Every screen that shows them moves together. */
export function useReglages() {
  const { saveNow } = useAuth();
  const regneCompte = useRegne();
  const regne = regneCompte ?? REGNE_DEFAUT;
  const niveau50 = useStocke(lireNiveau50);
  const texte = useStocke(() => readCapitales().join());
  const capitales = useMemo(() => (texte ? (texte.split(',') as CapitaleMoteur[]) : []), [texte]);

  return {
    capitales,
    niveau50,
    /** The recorded reign, and the one that counts without it. */
    regneCompte,
    regne,
    setCapitales: (ids: readonly string[]) => void ecrireCapitales(ids),
    toggleCapitale(id: CapitaleMoteur) {
      ecrireCapitales(capitales.includes(id) ? capitales.filter((c) => c !== id) : [...capitales, id]);
    },
    setNiveau50: ecrireNiveau50,
    changerRegne(choisi: number) {
      if (choisi === regneCompte) return;
      ecrireRegne(choisi);
      if (choisi === regne) return;
      // another reign's capitals give other bonuses
      ecrireCapitales([]);
      void saveNow();
    },
  };
}

export type ReglagesComposeur = ReturnType<typeof useReglages>;
