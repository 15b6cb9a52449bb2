/** What the service holds after a change, or null when it didn't take it. */
type Prise<V> = { tenue: V } | null;

type Ecriture<V> = {
  /** What the screen showed before this change. */
  avant: V;
  /** Sends the change to a service that was last known to hold `tenue`. */
  envoyer(tenue: V): Promise<Prise<V>>;
  /** Shows again the last value that the service is known to hold. */
  remettre(valeur: V): void;
};

type File<V> = { fin: Promise<unknown>; restantes: number; tenue: V };

/**
 * Changes that show at once and are sent meanwhile. Those of one key leave one at a time, in
 * order; one that fails is put back, unless a newer one is about to replace it.
 */
export function creerEcritures<V>() {
  const files = new Map<string, File<V>>();
  return {
    /** Never fails. */
    ecrire(cle: string, { avant, envoyer, remettre }: Ecriture<V>): Promise<Prise<V>> {
      const file = files.get(cle) ?? { fin: Promise.resolve(), restantes: 0, tenue: avant };
      files.set(cle, file);
      file.restantes++;
      const fin = file.fin
        .then(() => envoyer(file.tenue))
        .catch(() => null)
        .then((prise) => {
          if (prise) file.tenue = prise.tenue;
          if (--file.restantes > 0) return prise;
          files.delete(cle);
          if (!prise) remettre(file.tenue);
          return prise;
        });
      file.fin = fin;
      return fin;
    },
    /** Whether a change of this key is still under way: a read must then leave its value alone. */
    enCours: (cle: string) => files.has(cle),
    /** Ends when all that was written so far is settled. */
    attendre: () => Promise.all(Array.from(files.values(), ({ fin }) => fin)),
  };
}
