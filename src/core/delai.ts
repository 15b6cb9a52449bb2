const PATIENCE = 15_000;

/** Gives up on a call that doesn't end. */
export async function dansLeDelai<T>(appel: (signal: AbortSignal) => PromiseLike<T>): Promise<T> {
  const arret = new AbortController();
  let horloge: ReturnType<typeof setTimeout> | undefined;
  const trop = new Promise<never>((_, refuser) => {
    horloge = setTimeout(() => {
      refuser(new Error('the service does not answer'));
      arret.abort();
    }, PATIENCE);
  });
  try {
    return await Promise.race([appel(arret.signal), trop]);
  } finally {
    clearTimeout(horloge);
  }
}

export const dormir = (ms: number) => new Promise<void>((fini) => setTimeout(fini, ms));
