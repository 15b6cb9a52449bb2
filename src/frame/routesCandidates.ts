// In a browser's build, metro.config.js hands the router this in place of its own reader of paths. That one builds
// and sorts patterns for every screen of every tab at each call: three times at the start, then at each move. It is
// given only the screens that the path can name. This can go when the router keeps its patterns.
import { getStateFromPath as lire } from 'expo-router/build/fork/getStateFromPath';

type Ecrans = Record<string, string | { path?: string; screens?: Ecrans }>;

function candidats(ecrans: Ecrans, chemin: string): Ecrans {
  return Object.fromEntries(
    Object.entries(ecrans).flatMap(([nom, ecran]): [string, Ecrans[string]][] => {
      if (typeof ecran !== 'string')
        return [[nom, { ...ecran, screens: candidats(ecran.screens ?? {}, chemin) }]];
      const [mot = ''] = /^[\w-]*/.exec(ecran) ?? [];
      return chemin.includes(mot) ? [[nom, ecran]] : [];
    }),
  );
}

export const getStateFromPath: typeof lire = (chemin, options, segments) =>
  lire(chemin, options && { ...options, screens: candidats(options.screens as Ecrans, chemin) }, segments);
