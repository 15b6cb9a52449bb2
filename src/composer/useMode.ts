import { useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';
import { parmi } from '@/core/lecture';
import { useParametres } from '@/core/parametres';
import { lireTexte, tenterTexte } from '@/core/store';

export const MODES = ['auto', 'manuel'] as const;
export type ModeComposeur = (typeof MODES)[number];

const CLE = 'df_composeur_mode_v1';

/** The composer on show: the one that a link names, else the one last chosen on this device. */
export function useMode() {
  const navigation = useNavigation<{ setParams: (parametres: { mode: ModeComposeur }) => void }>();
  const demande = parmi(MODES, useParametres().mode);
  const [mode, setMode] = useState(() => demande ?? parmi(MODES, lireTexte(CLE)) ?? 'auto');
  useEffect(() => {
    if (demande) setMode(demande);
  }, [demande]);

  function choisirMode(choisi: ModeComposeur) {
    if (choisi === mode) return;
    setMode(choisi);
    tenterTexte(CLE, choisi);
    navigation.setParams({ mode: choisi });
  }
  return { mode, choisirMode };
}
