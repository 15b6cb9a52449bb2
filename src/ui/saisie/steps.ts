/** What a held button needs of time. `dans` gives the way to call it off. */
type Horloge = {
  maintenant: () => number;
  dans: (ms: number, faire: () => void) => () => void;
};

const HORLOGE: Horloge = {
  maintenant: () => performance.now(),
  dans: (ms, faire) => {
    const attente = setTimeout(faire, ms);
    return () => clearTimeout(attente);
  },
};

/** How long a button is down before it counts as held. */
export const TENU = 360;

/**
 * Steps at once, then again and again, faster and faster, until it is stopped or `pas` says that it went
 * nowhere. Each step is felt, but never two within 45 ms: they would blur into a buzz.
 */
export function repeter(pas: () => boolean, sentir: () => void, horloge = HORLOGE): () => void {
  let intervalle = 110;
  let senti = Number.NEGATIVE_INFINITY;
  let arrete = false;
  let annuler = () => {};

  const avancer = () => {
    if (!pas()) return;
    const maintenant = horloge.maintenant();
    if (maintenant - senti > 45) {
      senti = maintenant;
      sentir();
    }
    if (arrete) return;
    annuler = horloge.dans(intervalle, avancer);
    intervalle = Math.max(35, intervalle - 10);
  };
  avancer();

  return () => {
    arrete = true;
    annuler();
  };
}

/** The whole number in a text as it is being typed, or null while there is none. */
export function lireSaisie(texte: string): number | null {
  const nombre = Number.parseInt(texte.normalize('NFKC').replace(/[^\d-]/g, ''), 10);
  return Number.isNaN(nombre) ? null : nombre;
}
