import type { VueCarte } from './camera';

const INTERVALLE = 100;

/** Carries a camera's view reports past the screen to what draws them: at most one in 100 ms, the latest winning. */
export function creerCanal() {
  let derniere: VueCarte | null = null;
  let recepteur: ((vue: VueCarte) => void) | null = null;
  let attente: ReturnType<typeof setTimeout> | undefined;
  let livree: VueCarte | null = null;

  function livrer() {
    attente = undefined;
    if (!recepteur || !derniere || derniere === livree) return;
    livree = derniere;
    attente = setTimeout(livrer, INTERVALLE);
    recepteur(derniere);
  }

  return {
    /** The camera's `onVue`. */
    envoyer(vue: VueCarte) {
      derniere = vue;
      if (attente === undefined) livrer();
    },
    /** The one receiver starts from the latest report. Gives what ends its listening. */
    ecouter(recevoir: (vue: VueCarte) => void) {
      recepteur = recevoir;
      livrer();
      return () => {
        clearTimeout(attente);
        attente = undefined;
        recepteur = null;
        livree = null;
      };
    },
  };
}

export type Canal = ReturnType<typeof creerCanal>;
