import { api, type OptionsApi } from '@/core/api';

/** A record under /api/serveurs, as its reader finds it. A refusal and an answer that can't be read both fail. */
export async function lireDuServeur<T>(
  chemin: string,
  lire: (valeur: unknown) => T | null,
  options: OptionsApi,
) {
  const lu = lire(await api(`/api/serveurs${chemin}`, options));
  if (lu === null) throw new Error(`Unreadable answer of /api/serveurs${chemin}`);
  return lu;
}
