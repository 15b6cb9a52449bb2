import Svg, { Text as SvgText } from 'react-native-svg';
import { largeur } from './scene';

type Props = {
  texte: string;
  taille: number;
  graisse: '600' | '700';
  couleur: string;
  cerne: string;
  epaisseur: number;
  /** How far under the anchor its baseline lies. */
  ligne: number;
};

/** A name with a dark outline, centred on its anchor. */
export function TexteCerne({ texte, taille, graisse, couleur, cerne, epaisseur, ligne }: Props) {
  // room for capitals in the widest serif that a platform may have: what passes the drawing's edge is cut
  const demi = Math.ceil((largeur(texte, taille, 0.8) + taille) / 2);
  const dessus = Math.ceil(1.2 * taille);
  const commun = {
    x: demi,
    y: dessus,
    textAnchor: 'middle',
    fontFamily: 'serif',
    fontSize: taille,
    fontWeight: graisse,
  } as const;
  return (
    <Svg
      width={2 * demi}
      height={Math.ceil(1.7 * taille)}
      style={{ position: 'absolute', left: -demi, top: Math.round(ligne) - dessus }}
    >
      <SvgText {...commun} fill="none" stroke={cerne} strokeWidth={epaisseur} strokeLinejoin="round">
        {texte}
      </SvgText>
      <SvgText {...commun} fill={couleur}>
        {texte}
      </SvgText>
    </Svg>
  );
}
