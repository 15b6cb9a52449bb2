import type { ReponseApi } from '@/core/api';
import { analyserIndex } from '@/map/imagerie/territoires';
import type { OrdrePlan, PlanBataille } from './modele';

export const ordre = (champs: Partial<OrdrePlan> = {}): OrdrePlan => ({
  id: 'a',
  k: 'repere',
  pts: [1],
  act: 'attaque',
  al: [],
  h: null,
  note: '',
  c: null,
  ph: 1,
  ...champs,
});

export const plan = (champs: Partial<PlanBataille> = {}): PlanBataille => ({
  title: '',
  body: '',
  at: null,
  els: [],
  equipes: [],
  alliances: [7],
  serveur: 12,
  regne: 3,
  auteur: 'Ana',
  updated: new Date(0).toISOString(),
  ...champs,
});

export const repondre = (statut: number, d: unknown = null): ReponseApi => ({
  ok: statut === 200,
  statut,
  d,
});

/** An index picture whose every pixel is given by a function. */
export const indexDe = (w: number, h: number, valeur: (x: number, y: number) => number) =>
  analyserIndex({
    w,
    h,
    canal: Uint8Array.from({ length: w * h }, (_, i) => valeur(i % w, Math.floor(i / w))),
  });

/** A clock that moves only when it is told to, and lets promises settle between its timers. */
export function creerHorloge() {
  const minuteurs = new Set<{ quand: number; action: () => void }>();
  let maintenant = 0;
  const souffler = () => new Promise((fini) => setImmediate(fini));
  return {
    maintenant: () => maintenant,
    differer(action: () => void, ms: number) {
      const minuteur = { quand: maintenant + ms, action };
      minuteurs.add(minuteur);
      return () => void minuteurs.delete(minuteur);
    },
    async avancer(ms: number) {
      const fin = maintenant + ms;
      for (await souffler(); ; await souffler()) {
        const [prochain] = [...minuteurs].sort((a, b) => a.quand - b.quand);
        if (!prochain || prochain.quand > fin) break;
        minuteurs.delete(prochain);
        maintenant = prochain.quand;
        prochain.action();
      }
      maintenant = fin;
    },
  };
}
