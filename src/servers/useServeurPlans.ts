import { useChargementDuCompte } from '@/core/useChargement';
import { lireDuServeur } from './lireDuServeur';
import { lireDemandes, lirePlansServeur } from './plansServeur';

export type DonneesServeur = ReturnType<typeof useServeurPlans>;

/** The viewer's plans and alliance on a server, and the join requests that they may answer. */
export function useServeurPlans(n: number) {
  const plans = useChargementDuCompte(`${n}`, (signal) =>
    lireDuServeur(`/${n}/plans`, lirePlansServeur, { signal }),
  );
  const demandes = useChargementDuCompte(`${n}`, (signal) =>
    lireDuServeur(`/${n}/alliances`, lireDemandes, { signal }),
  );
  return {
    d: plans.valeur ?? null,
    /** There is no `d` because its read has failed. */
    echec: plans.echec && !plans.valeur,
    demandes: demandes.valeur ?? [],
    async charger() {
      await Promise.all([plans.recharger(), demandes.recharger()]);
    },
  };
}
