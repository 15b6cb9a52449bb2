/** What an answer may take, in ms. */
const PATIENCE = 15_000;

/** For what the services draw or compute while the call waits, or mail before they answer. */
export const PATIENCE_TRAVAIL = 30_000;

/** For what they send to a chat service: its members may be written to one after another. */
export const PATIENCE_ENVOI = 120_000;

/** What a phone with poor reception still sends, in bytes a ms. */
const DEBIT = 20;

export type Limite = {
  /** In ms, for an answer that takes the service longer. */
  patience?: number;
  /** How much is sent first: megabytes alone may take minutes. */
  octets?: number;
  /** Calls it off sooner. */
  signal?: AbortSignal;
};

/**
 * Gives up on a call that doesn't end: a phone would wait for ever. Its answer is then lost, and what it was to
 * write may have arrived all the same.
 */
export async function dansLeDelai<T>(
  appel: (signal: AbortSignal) => PromiseLike<T>,
  { patience = PATIENCE, octets = 0, signal }: Limite = {},
): Promise<T> {
  const arret = new AbortController();
  let horloge: ReturnType<typeof setTimeout> | undefined;
  let abandonner = () => {};
  // a call may hang before it looks at its signal
  const trop = new Promise<never>((_, refuser) => {
    const arreter = (raison: string) => {
      refuser(new Error(raison));
      arret.abort();
    };
    abandonner = () => arreter('called off');
    horloge = setTimeout(() => arreter('the service does not answer'), patience + octets / DEBIT);
  });
  signal?.addEventListener('abort', abandonner);
  if (signal?.aborted) abandonner();
  try {
    return await Promise.race([trop, appel(arret.signal)]);
  } finally {
    clearTimeout(horloge);
    signal?.removeEventListener('abort', abandonner);
  }
}

/** `fetch` for a library that reads the body itself and knows no limit: the body is there when it answers. */
export const fetchDansLeDelai: typeof fetch = (adresse, options) => {
  // whoever hands in a signal keeps the time
  if (options?.signal) return fetch(adresse, options);
  return dansLeDelai(async (signal) => {
    const reponse = await fetch(adresse, { ...options, signal });
    return new Response((await reponse.text()) || null, reponse);
  });
};

export const dormir = (ms: number) => new Promise<void>((fini) => setTimeout(fini, ms));
