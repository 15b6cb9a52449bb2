import { G, Path } from 'react-native-svg';
import { type LibellePose, POLICE_CARTE } from '@/map/imagerie/noms';
import { traceTerritoire } from '@/map/imagerie/peinture';
import type { IndexTerritoires } from '@/map/imagerie/territoires';
import { CalqueNoms } from '@/map/widgets/CalqueNoms';

/** The map as the player sees it, on the page and on the poster alike. */
export type Dessin = {
  index: IndexTerritoires;
  image: string;
  choisis: readonly number[];
  liste: readonly LibellePose[];
};

/** A drawing that names no font gets a serif one from a browser. */
export const POLICE = POLICE_CARTE ?? 'sans-serif';

/** What lies over the painted map, in index pixels: the chosen territories, then the seats' names. */
export function Calques({ dessin: { index, choisis, liste } }: { dessin: Dessin }) {
  return (
    <G fontFamily={POLICE}>
      {choisis.map((i) => {
        const { fond, cerne } = traceTerritoire(index, i);
        return (
          <G key={i}>
            <Path d={fond} fill="#FFFFFF" fillOpacity={0.35} />
            <Path d={cerne} fill="#1A1712" />
          </G>
        );
      })}
      <CalqueNoms liste={liste} />
    </G>
  );
}
