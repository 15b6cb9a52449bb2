/*
 * Draws each placed name as outlined text, with a numbered disc when it has a level. Positions and
 * sizes come ready-made in the list, so nothing is measured here. The layer is memoized: it
 * redraws when it gets another array, not when one is changed in place.
 */
import { memo } from 'react';
import { Circle, G } from 'react-native-svg';
import { NIV_COULEUR } from '../imagerie/couleurs';
import type { LibellePose } from '../imagerie/noms';
import { TexteCarte } from './TexteCarte';

const ENCRE = '#1A1712';
const BLANC = '#FFFFFF';

/**
 * A level of 0 or none draws no disc. Levels above 5 share the fifth colour but keep their own
 * number, which turns white from 3 up.
 */
function Nom({ label, tx, cy, taille, grand, niv, d, bx0, tw }: LibellePose) {
  const couleur = grand ? ENCRE : '#3A352C';
  return (
    <G>
      <TexteCarte
        x={tx}
        y={cy}
        texte={label}
        taille={taille}
        gras={grand}
        couleur={couleur}
        largeur={tw}
        halo={3}
      />
      {!!niv && (
        <>
          <Circle
            cx={bx0}
            cy={cy}
            r={d / 2}
            fill={NIV_COULEUR[Math.min(5, niv) - 1]}
            stroke={BLANC}
            strokeWidth={1.2}
          />
          <TexteCarte x={bx0} y={cy + 0.5} texte={niv} taille={0.72 * d} couleur={niv >= 3 ? BLANC : ENCRE} />
        </>
      )}
    </G>
  );
}

/** The seats' names, inside a drawing whose view box is the map's index picture. */
export const CalqueNoms = memo(function CalqueNoms({ liste }: { liste: readonly LibellePose[] }) {
  return (
    <G>
      {liste.map((pose) => (
        <Nom key={pose.i} {...pose} />
      ))}
    </G>
  );
});
