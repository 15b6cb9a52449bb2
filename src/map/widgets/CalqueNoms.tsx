import { memo } from 'react';
import { Circle, G, Text as SvgText } from 'react-native-svg';
import { NIV_COULEUR } from '../imagerie/couleurs';
import { type LibellePose, POLICE_CARTE } from '../imagerie/noms';

const HALO = 'rgba(255,255,255,.92)';
const ENCRE = '#1A1712';
/** How far a baseline lies under the middle of its text, in ems. */
const LIGNE = 0.36;

function Nom({ label, tx, cy, taille, grand, niv, d, bx0, tw }: LibellePose) {
  const nom = {
    x: tx,
    y: cy + taille * LIGNE,
    fontSize: taille,
    fontWeight: grand ? '800' : '600',
    textLength: tw,
    lengthAdjust: 'spacingAndGlyphs',
  } as const;
  return (
    <G>
      <SvgText {...nom} fill={HALO} stroke={HALO} strokeWidth={3} strokeLinejoin="round">
        {label}
      </SvgText>
      <SvgText {...nom} fill={grand ? ENCRE : '#3A352C'}>
        {label}
      </SvgText>
      {niv ? (
        <>
          <Circle
            cx={bx0}
            cy={cy}
            r={d / 2}
            fill={NIV_COULEUR[Math.min(5, niv) - 1]}
            stroke="#FFFFFF"
            strokeWidth={1.2}
          />
          <SvgText
            x={bx0}
            y={cy + 0.5 + d * 0.72 * LIGNE}
            fontSize={d * 0.72}
            fontWeight="800"
            fill={niv >= 3 ? '#FFFFFF' : ENCRE}
          >
            {niv}
          </SvgText>
        </>
      ) : null}
    </G>
  );
}

/** The seats' names, inside a drawing whose view box is the map's index picture. */
export const CalqueNoms = memo(function CalqueNoms({ liste }: { liste: readonly LibellePose[] }) {
  return (
    <G fontFamily={POLICE_CARTE} textAnchor="middle">
      {liste.map((pose) => (
        <Nom key={pose.i} {...pose} />
      ))}
    </G>
  );
});
