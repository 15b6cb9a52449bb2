import { Text as SvgText } from 'react-native-svg';
import { POLICE_CARTE } from '@/map/imagerie/noms';

/** How far a baseline lies under the middle of its text, in ems. */
export const LIGNE_DE_BASE = 0.36;
const HALO = 'rgba(255,255,255,.92)';

type Props = {
  /** Its middle. */
  x: number;
  y: number;
  texte: string | number;
  taille: number;
  couleur?: string;
  gras?: boolean;
  /** The width that was reckoned with: the text is fitted to it. */
  largeur?: number;
  /** The width of a white outline. */
  halo?: number;
};

export function TexteCarte({ x, y, texte, taille, couleur, gras = true, largeur, halo }: Props) {
  const commun = {
    x,
    y: y + LIGNE_DE_BASE * taille,
    fontSize: taille,
    fontFamily: POLICE_CARTE,
    fontWeight: gras ? '800' : '600',
    textAnchor: 'middle',
    ...(largeur ? ({ textLength: largeur, lengthAdjust: 'spacingAndGlyphs' } as const) : null),
  } as const;
  return (
    <>
      {!!halo && (
        <SvgText {...commun} fill={HALO} stroke={HALO} strokeWidth={halo} strokeLinejoin="round">
          {texte}
        </SvgText>
      )}
      <SvgText {...commun} fill={couleur}>
        {texte}
      </SvgText>
    </>
  );
}
