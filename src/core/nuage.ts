import { dansLeDelai } from './delai';
import { jeton, supabase } from './supabase';
import type { Nuage } from './synchro';

/** A user's row of `user_state`. */
export function nuageDe(id: string): Nuage {
  /** Without this user's session the service would answer that there is no row. */
  const demander = <T>(
    appel: (signal: AbortSignal) => PromiseLike<{ data: T; error: { message: string } | null }>,
    octets?: number,
  ): Promise<T> =>
    dansLeDelai(
      async (signal) => {
        if (!(await jeton(id))) throw new Error('no session');
        const { data, error } = await appel(signal);
        if (error) throw new Error(error.message);
        return data;
      },
      { octets },
    );
  const ligne = () => supabase.from('user_state');

  return {
    lire: () =>
      demander((signal) =>
        ligne().select('data,updated_at').eq('user_id', id).abortSignal(signal).maybeSingle(),
      ),
    dater: async () => {
      const lue = await demander((signal) =>
        ligne().select('updated_at').eq('user_id', id).abortSignal(signal).maybeSingle(),
      );
      return lue?.updated_at ?? null;
    },
    async remplacer(data, updated_at, lu) {
      const octets = JSON.stringify(data).length;
      if (lu === null)
        return demander(async (signal) => {
          const { error } = await ligne().insert({ user_id: id, data, updated_at }).abortSignal(signal);
          // the row exists by now
          if (error?.code === '23505') return { data: false, error: null };
          return { data: true, error };
        }, octets);
      const touchees = await demander(
        (signal) =>
          ligne()
            .update({ data, updated_at })
            .eq('user_id', id)
            .eq('updated_at', lu)
            .select('updated_at')
            .abortSignal(signal),
        octets,
      );
      return (touchees?.length ?? 0) > 0;
    },
  };
}
