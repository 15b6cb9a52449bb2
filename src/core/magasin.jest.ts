/** A local store for tests that run without a browser. `plein` makes it refuse what is written. */
export function poserMagasin() {
  const textes = new Map<string, string>();
  const magasin = { textes, plein: false };
  Object.assign(globalThis, {
    localStorage: {
      get length() {
        return textes.size;
      },
      key: (i: number) => [...textes.keys()][i] ?? null,
      getItem: (cle: string) => textes.get(cle) ?? null,
      removeItem: (cle: string) => textes.delete(cle),
      setItem(cle: string, texte: string) {
        if (magasin.plein) throw new Error('full');
        textes.set(cle, texte);
      },
    },
  });
  return magasin;
}
