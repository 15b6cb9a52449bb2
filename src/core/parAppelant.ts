/** Lets each caller have so much work under way at a time: what they ask for beyond that keeps only them waiting. */
export function parAppelant(nombre: number) {
  const files = new Map<string, (() => void)[]>();

  return async <T>(qui: string, travail: () => Promise<T>): Promise<T> => {
    const file = files.get(qui) ?? [];
    files.set(qui, file);
    const { promise: tour, resolve: entrer } = Promise.withResolvers<void>();
    // Not at once: the embedded database would answer hundreds of requests in a row before anybody else is heard
    if (file.push(entrer) <= nombre) setImmediate(entrer);
    await tour;
    try {
      return await travail();
    } finally {
      file.splice(file.indexOf(entrer), 1);
      const suivant = file[nombre - 1];
      if (suivant) setImmediate(suivant);
      if (file.length === 0) files.delete(qui);
    }
  };
}
