import { tenter } from '@/core/api';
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
      differer(action, ms) {
        const minuteur = setTimeout(action, ms);
        return () => clearTimeout(minuteur);
      },
    })
  );
}

/** A page shows the plan. Gives what to call when it closes. */
export function tenirDocument(code: string, plan: DocumentPlan) {
  if (enSouffrance.get(code)?.plan === plan) enSouffrance.get(code)?.lacher();
  return () => {
    plan.tracer(false);
    plan.montrer(false);
    if (!plan.nonEnvoye()) return;
    const lacher = () => {
      arreter();
      if (enSouffrance.get(code)?.plan === plan) enSouffrance.delete(code);
    };
    const arreter = plan.ecouter(() => plan.nonEnvoye() || lacher());
    enSouffrance.set(code, { plan, lacher });
  };
}
