import type { Locale } from './locale';

/**
 * `() => import('./file')`, whose default export is the text. In a browser that file and what it imports are
 * a script of their own, unless another script imports them too: so a text imports only types, and its parts.
 */
export type Source<T> = () => Promise<{ default: T }>;

/** A text in one language. It is on its way while there is neither `textes` nor `echec`. */
export type Lecture<T> = {
  /** The same record for as long as the app runs. After a failure the French one, if that could be had. */
  textes?: T;
  echec: boolean;
};

export interface Famille<T> {
  /** The languages that have a text of their own, French first. */
  locales: readonly Locale[];
  /** What there is now; sends for what was never asked for. A phone always answers with the text. */
  lire(locale: string): Lecture<T>;
  /** For the services and the commands. Fails only when French can't be had either. */
  charger(locale: string): Promise<T>;
  /** Sends again for what could not be fetched. */
  relancer(locale: string): void;
  /** Tells when `lire` may have another answer. */
  ecouter(ecouteur: () => void): () => void;
}

type Table<T, Traduit> = {
  /** The record itself for a text that is to come with the app's first script. */
  fr: Source<T> | T;
  traductions: Partial<Record<Exclude<Locale, 'fr'>, Source<Traduit>>>;
  /** What a language reads that the table lacks: French, unless this says English. */
  sinon?: 'en';
  /** Makes a language's record of its file and the French one, once. If it throws, French serves. */
  fondre?: (traduit: Traduit, francais: T) => T;
};

/** How long a fetch may take before French stands in for it. A late answer still counts. */
export const PATIENCE = 8000;

const ATTENTE = { echec: false };
const ECHEC = { echec: true };

/** The bundler's `import()` hands over at once a module that needs no fetch, which on a phone is every one. */
type Import<T> = ReturnType<Source<T>> & { _result?: { default?: T } };

/**
 * A text that is another language's but for a few departures. The two stay files of their own: one that
 * imported the other would move it into a browser's first script.
 */
export const surcouche =
  <T, Ecarts>(base: Source<T>, ecarts: Source<Ecarts>, poser: (base: T, ecarts: Ecarts) => T): Source<T> =>
  () => {
    const imports: [Import<T>, Import<Ecarts>] = [base(), ecarts()];
    const [dessous, dessus] = [imports[0]._result?.default, imports[1]._result?.default];
    if (dessous === undefined || dessus === undefined)
      return Promise.all(imports).then(([a, b]) => ({ default: poser(a.default, b.default) }));
    const _result = { default: poser(dessous, dessus) };
    return Object.assign(Promise.resolve(_result), { _result });
  };

/** One file, evaluated once. */
function fichier<T>(source: Source<T>, prevenir: () => void) {
  let lecture: Lecture<T> | undefined;
  let aRelancer = false;
  const poser = (nouvelle: Lecture<T>) => {
    lecture = nouvelle;
    prevenir();
  };

  function demander(): Lecture<T> {
    aRelancer = false;
    let promesse: Import<T>;
    try {
      promesse = source();
    } catch {
      // the file is there and broken: another try would end alike
      return ECHEC;
    }
    const present = promesse._result?.default;
    if (present !== undefined) return { textes: present, echec: false };
    const montre = setTimeout(() => poser(ECHEC), PATIENCE);
    promesse
      .then(
        (module) => poser(module.default === undefined ? ECHEC : { textes: module.default, echec: false }),
        () => {
          aRelancer = true;
          poser(ECHEC);
        },
      )
      .finally(() => clearTimeout(montre));
    // during another try, what stands in stays on the screen
    return lecture ?? ATTENTE;
  }

  return {
    lire() {
      lecture ??= demander();
      return lecture;
    },
    relancer() {
      if (aRelancer) poser(demander());
    },
  };
}

/** The loader of long texts: a family is one table, a language one line of it. */
export function famille<T extends object, Traduit = T>(table: Table<T, Traduit>): Famille<T> {
  const { fr, traductions, sinon = 'fr', fondre } = table;
  const ecouteurs = new Set<() => void>();
  const prevenir = () => {
    for (const ecouteur of [...ecouteurs]) ecouteur();
  };
  const ecouter = (ecouteur: () => void) => {
    ecouteurs.add(ecouteur);
    return () => void ecouteurs.delete(ecouteur);
  };

  const resident = { textes: fr as T, echec: false };
  const francais =
    typeof fr === 'function' ? fichier(fr as Source<T>, prevenir) : { lire: () => resident, relancer() {} };
  const fichiers = new Map(
    Object.entries(traductions).map(([code, source]) => [code, fichier(source, prevenir)]),
  );
  const servie = (locale: string) => (locale === 'fr' || fichiers.has(locale) ? locale : sinon);

  let remplacant: Lecture<T> | undefined;
  function repli(): Lecture<T> {
    const lecture = francais.lire();
    if (!lecture.textes) return lecture;
    remplacant ??= { textes: lecture.textes, echec: true };
    return remplacant;
  }

  const fondues = new Map<string, Lecture<T>>();
  function lire(locale: string): Lecture<T> {
    const code = servie(locale);
    const propre = fichiers.get(code)?.lire();
    if (!propre) return francais.lire();
    if (propre.echec) return repli();
    if (!fondre) return propre as Lecture<unknown> as Lecture<T>;
    const base = francais.lire();
    if (!base.textes) return base;
    if (propre.textes === undefined) return ATTENTE;
    let fondue = fondues.get(code);
    if (!fondue) {
      try {
        fondue = { textes: fondre(propre.textes, base.textes), echec: false };
      } catch {
        fondue = repli();
      }
      fondues.set(code, fondue);
    }
    return fondue;
  }

  function relancer(locale: string) {
    fichiers.get(servie(locale))?.relancer();
    francais.relancer();
  }

  async function charger(locale: string): Promise<T> {
    relancer(locale);
    for (;;) {
      const { textes, echec } = lire(locale);
      if (textes) return textes;
      if (echec) throw new Error(`The texts in "${locale}" could not be loaded`);
      await new Promise<void>((reprendre) => {
        const arreter = ecouter(() => {
          arreter();
          reprendre();
        });
      });
    }
  }

  return { locales: ['fr', ...fichiers.keys()] as Locale[], lire, charger, relancer, ecouter };
}
