import { StyleSheet, type TextProps } from 'react-native';
import { F, type Jetons, useTheme } from '../theme';
import { Lettres } from './Lettres';

type Variante = keyof typeof variantes;
export type Teinte =
  'ink' | 'dim' | 'faint' | 'gold' | 'ember' | 'pos' | 'neg' | 'surOr' | 'blanc' | 'eyebrow' | 'pill';

function couleur(theme: Jetons, teinte: Teinte): string {
  switch (teinte) {
    case 'dim':
      return theme.inkDim;
    case 'faint':
      return theme.faibleTexte;
    case 'pill':
      return theme.pillInk;
    case 'gold':
      return theme.orTexte;
    case 'ember':
      return theme.braiseTexte;
    case 'pos':
      return theme.posTexte;
    case 'blanc':
      return '#FFFFFF';
    default:
      return theme[teinte];
  }
}

const parDefaut = (v: Variante): Teinte => (v === 'eyebrow' ? v : v === 'caption' ? 'faint' : 'ink');

/** The heading levels that a browser's screen reader tells; the others are of the second level. */
const NIVEAUX: Partial<Record<Variante, number>> = { display: 1, h1: 1, h3: 3 };

type Props = TextProps & {
  v?: Variante;
  c?: Teinte;
  color?: string;
  center?: boolean;
  /** Replaces the variant's font size; the line height keeps its proportion. */
  size?: number;
};

export function Txt({ v = 'body', c = parDefaut(v), color, center, size, style, ...reste }: Props) {
  const theme = useTheme();
  const { fontSize, lineHeight } = variantes[v];
  return (
    <Lettres
      maxFontSizeMultiplier={1.25}
      aria-level={reste.accessibilityRole === 'header' ? (NIVEAUX[v] ?? 2) : undefined}
      {...reste}
      style={[
        variantes[v],
        { color: color ?? couleur(theme, c) },
        center && styles.centre,
        size !== undefined && { fontSize: size, lineHeight: Math.round((lineHeight * size) / fontSize) },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({ centre: { textAlign: 'center' } });

const variantes = StyleSheet.create({
  display: { fontFamily: F.xb, fontSize: 34, lineHeight: 36, letterSpacing: -0.85 },
  serif: { fontFamily: F.serif, fontSize: 26, lineHeight: 31, letterSpacing: 0.26 },
  h1: { fontFamily: F.xb, fontSize: 28, lineHeight: 31, letterSpacing: -0.6 },
  h2: { fontFamily: F.b, fontSize: 20, lineHeight: 25, letterSpacing: -0.3 },
  h3: { fontFamily: F.b, fontSize: 16.5, lineHeight: 22, letterSpacing: -0.1 },
  body: { fontFamily: F.r, fontSize: 15, lineHeight: 22 },
  bodyB: { fontFamily: F.sb, fontSize: 15, lineHeight: 22 },
  small: { fontFamily: F.r, fontSize: 13.5, lineHeight: 19 },
  smallB: { fontFamily: F.sb, fontSize: 13.5, lineHeight: 19 },
  caption: { fontFamily: F.m, fontSize: 12, lineHeight: 16 },
  eyebrow: { fontFamily: F.b, fontSize: 11, lineHeight: 14, letterSpacing: 1.54, textTransform: 'uppercase' },
  label: { fontFamily: F.b, fontSize: 12.5, lineHeight: 16 },
  num: { fontFamily: F.xb, fontSize: 30, lineHeight: 32, letterSpacing: -0.6, fontVariant: ['tabular-nums'] },
});
