import { useEffect, useMemo, useState } from 'react';
import { useT } from '@/i18n/intl';
import type { PlanBataille } from './modele';
import { useEquipes } from './panneaux/useEquipes';
import { useJoueurs } from './panneaux/useJoueurs';
import { usePartage } from './partage/usePartage';
import type { ReponsePlan } from './reponse';
import { heureDe } from './temps';
import type { DocumentOuvert } from './useDocument';
import { useEdition } from './useEdition';
import { useRoyaume } from './useRoyaume';
import { useVie } from './useVie';

export type PlanCharge = DocumentOuvert & { p: PlanBataille; rep: ReponsePlan };

/** The time in UTC. Its tick also keeps the countdowns fresh. */
function useHorloge(visible: boolean) {
  const [horloge, setHorloge] = useState(() => heureDe(Date.now()));
  useEffect(() => {
    if (!visible) return;
    const regler = () => setHorloge(heureDe(Date.now()));
    regler();
    const battement = setInterval(regler, 15_000);
    return () => clearInterval(battement);
  }, [visible]);
  return horloge;
}

/** What every block of a plan's page is given, once the plan is there. */
export function usePlan(id: string, { plan, visible, ...etat }: PlanCharge) {
  const { t, locale } = useT();
  const { p, rep, alliances } = etat;
  const royaume = useRoyaume(p.serveur, p.regne);
  const edition = useEdition(plan, p, rep, royaume.geo);

  return {
    id,
    t,
    locale,
    ...etat,
    ...royaume,
    ...edition,
    ...useVie(id, p.serveur, plan),
    ...useEquipes({ p, alliances, t }, edition),
    ...useJoueurs(plan, p.serveur),
    ...usePartage(plan, { id, p, alliances, t, locale, nomC: royaume.nomC }),
    horloge: useHorloge(visible),
    alParId: useMemo(() => new Map(alliances.map((alliance) => [alliance.id, alliance])), [alliances]),
    charger: plan.charger,
    enregistrer: plan.enregistrer,
    aJour: plan.aJour,
    setAlliances: plan.setAlliances,
    relireAlliances: plan.relireAlliances,
  };
}

export type Controleur = ReturnType<typeof usePlan>;
export type PropsPlan = { ctl: Controleur };
