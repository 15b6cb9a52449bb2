/** What anybody may send, wherever to. A player's whole record takes about a tenth of it. */
export const TAILLE_COMMUNE = 128 * 1024;

/** What one caller keeps in memory while they send, wait or read. `ceder` lets it go. */
type Charge = { qui: string; octets: number; ceder: () => void };

/** In bytes, of all callers together: ten leaders who publish at once, with pictures of 12 MB each, fit in. */
const CHARGE_MAXIMALE = 160e6;

const charges = new Set<Charge>();
let total = 0;

function oublier(charge: Charge) {
  if (charges.delete(charge)) total -= charge.octets;
}

const somme = (siennes: Charge[]) => siennes.reduce((octets, charge) => octets + charge.octets, 0);

/** The largest of whoever keeps most: nobody else pays for one who sends without end, or never reads. */
function laPlusLourde() {
  const parts = [...Map.groupBy(charges, ({ qui }) => qui).values()];
  const plusGrosse = parts.reduce((a, b) => (somme(b) > somme(a) ? b : a));
  return plusGrosse.reduce((a, b) => (b.octets > a.octets ? b : a));
}

/** Counts memory against a caller: `ajouter` for what comes, `rendre` when all of it is gone. */
export function charger(qui: string, ceder: () => void) {
  const charge: Charge = { qui, octets: 0, ceder };
  charges.add(charge);
  return {
    ajouter(octets: number) {
      if (!charges.has(charge)) return;
      charge.octets += octets;
      total += octets;
      while (total > CHARGE_MAXIMALE) {
        const lourde = laPlusLourde();
        oublier(lourde);
        lourde.ceder();
      }
    },
    rendre: () => oublier(charge),
  };
}

/** In bytes: what a caller's requests may weigh at a time, and all uploads of plans and pictures together. */
const PART = 512e3;
const GRANDES = 48e6;
/** Of a request without a body: its answer takes memory too. */
const POIDS_MINIMAL = 16e3;

/** In milliseconds, between two requests that fill a caller's share: enough for others to be answered. */
const RELACHE = 20;

type File = { poids: number; attente: { poids: number; entrer: () => void }[] };

const files = new Map<string, File>();

/**
 * Runs a piece of work once what is under way in the same queue leaves room for it, or nothing is. Only who asks
 * for much at a time ever waits.
 */
async function passer<T>(cle: string, poids: number, capacite: number, travail: () => Promise<T>) {
  const file = files.get(cle) ?? { poids: 0, attente: [] };
  files.set(cle, file);
  const avancer = () => {
    // In their order: a large one would wait for ever while smaller ones go on coming
    for (let place = file.attente[0]; place; place = file.attente[0]) {
      if (file.poids > 0 && file.poids + place.poids > capacite) break;
      file.attente.shift();
      file.poids += place.poids;
      place.entrer();
    }
    if (file.poids === 0 && files.get(cle) === file) files.delete(cle);
  };
  await new Promise<void>((entrer) => {
    file.attente.push({ poids, entrer });
    avancer();
  });
  try {
    return await travail();
  } finally {
    setTimeout(() => {
      file.poids -= poids;
      avancer();
    }, RELACHE);
  }
}

/** Answers a request when it is its caller's turn. A `lourde` one takes much, however short it is. */
export function aSonTour<T>(qui: string, octets: number, lourde: boolean, repondre: () => Promise<T>) {
  if (octets <= TAILLE_COMMUNE)
    return passer(qui, lourde ? PART / 2 : Math.max(octets, POIDS_MINIMAL), PART, repondre);
  // One row of megabytes at a time: meanwhile the embedded database answers nobody
  return lourde ? passer('rows', octets, 0, repondre) : passer('uploads', octets, GRANDES, repondre);
}
