import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { Sheet, toast } from '@/ui';
import { FicheOrdre } from '../fiche/FicheOrdre';
import type { PropsPlan } from '../usePlan';
import { PleinEcran } from './PleinEcran';

/** The time that a sheet takes to slide away: a phone shows one window after the other. */
const RELAIS = 280;

/** What lies over the page: the chosen order's sheet, or the full-screen map. */
export function Fenetres({ ctl }: PropsPlan) {
  const { t, plein, limite } = ctl;
  const choisi = ctl.el !== null;
  const [montre, setMontre] = useState(plein);
  if (montre !== plein && !choisi) setMontre(plein);
  useEffect(() => {
    if (montre === plein) return;
    const attente = setTimeout(() => setMontre(plein), RELAIS);
    return () => clearTimeout(attente);
  }, [montre, plein]);

  // A toast would lie under either window: those say it themselves
  const aDire = limite && !plein && !choisi ? t('plans.limite', limite) : null;
  useEffect(() => {
    if (aDire) toast(aDire, 'erreur');
  }, [aDire]);

  // Both are windows of their own, which would cover whatever screen has come in front
  const devant = useIsFocused();
  return (
    <>
      <Sheet ouvert={devant && choisi && !plein && !montre} onClose={() => ctl.setChoisi(null)}>
        <FicheOrdre ctl={ctl} />
      </Sheet>
      {devant && plein && montre && <PleinEcran ctl={ctl} />}
    </>
  );
}
