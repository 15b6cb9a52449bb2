import { tenter } from '@/core/api';
import { reserveDe } from './attente';
import { creerDocument, type DocumentPlan } from './document';

/** Plans whose page was closed before their last changes were saved. They go on trying while the app lives. */
const enSouffrance = new Map<string, { plan: DocumentPlan; lacher: () => void }>();

/** The plan as its page left it when something is still unsent, else a new one. */
export function documentDe(code: string): DocumentPlan {
  const chemin = `/api/plans/${code}`;
  return (
    enSouffrance.get(code)?.plan ??
    creerDocument({
      lire: (signal) => tenter(chemin, { signal }),
      ecrire: (body, signal) => tenter(chemin, { method: 'PUT', body, signal, keepalive: true }),
      reserve: reserveDe(code),
      differer(action, ms) {
        const minuteur = setTimeout(action, ms);
        return () => clearTimeout(minuteur);
      },
    })
  );
}

/**
 * A page shows the plan. Gives what to call when it closes: from then on no header tells of a failed save or
 * of a conflict, so `prevenir` does, once for each.
 */
export function tenirDocument(code: string, plan: DocumentPlan, prevenir: (titre: string) => void) {
  if (enSouffrance.get(code)?.plan === plan) enSouffrance.get(code)?.lacher();
  return () => {
    plan.tracer(false);
    plan.montrer(false);
    if (!plan.nonEnvoye()) return;
    const lacher = () => {
      arreter();
      if (enSouffrance.get(code)?.plan === plan) enSouffrance.delete(code);
    };
    const dits = new Set<string>();
    const suivre = () => {
      if (!plan.nonEnvoye()) return lacher();
      const { p, conflit, sauve } = plan.lire();
      const echec = conflit ? 'conflit' : sauve === 'erreur' && sauve;
      if (!echec || dits.has(echec)) return;
      dits.add(echec);
      prevenir(p?.title.trim() ?? '');
    };
    const arreter = plan.ecouter(suivre);
    enSouffrance.set(code, { plan, lacher });
    suivre();
  };
}
