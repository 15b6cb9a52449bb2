import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Dore } from './Dore';
import { Icon } from './Icon';
import type { NomIcone } from './icones';
import { Press, type PropsPress } from './Press';
import { relief } from './Surfaces';
import { Txt } from './texte/Txt';
import { alpha, F, type Jetons, R, useTheme } from './theme';

type VarianteBouton = 'or' | 'encre' | 'vert' | 'danger' | 'contour' | 'texte';

const TAILLES = {
  s: { hauteur: 36, texte: 13, icone: 16, marge: 14 },
  m: { hauteur: 46, texte: 14.5, icone: 18, marge: 22 },
  l: { hauteur: 52, texte: 15.5, icone: 18, marge: 22 },
};

const CREME = '#FFF8EC';

/** Fill, content colour and what else a variant adds; the gold one is filled by its gradient. */
function habiller(variante: VarianteBouton, theme: Jetons) {
  const ombre = `0 6px 18px ${alpha(theme.rgb.shadow, 0.16)}`;
  switch (variante) {
    case 'or':
      return { encre: theme.surOr, forme: { boxShadow: '0 8px 22px rgba(184,134,47,0.30)' } };
    case 'encre':
      return { encre: theme.bg, forme: { backgroundColor: theme.ink, boxShadow: ombre } };
    case 'vert':
      return { encre: CREME, forme: { backgroundColor: theme.vert, boxShadow: ombre } };
    case 'danger':
      return { encre: CREME, forme: { backgroundColor: '#B4452E', boxShadow: ombre } };
    case 'contour':
      return {
        encre: theme.ink,
        forme: {
          backgroundColor: theme.verrePlus,
          borderWidth: 1,
          borderColor: theme.bord,
          boxShadow: relief(theme, [2, 8, 0.06]),
        },
      };
    case 'texte':
      return { encre: theme.orTexte, forme: { paddingHorizontal: 6 } };
  }
}

type Props = Omit<PropsPress, 'children' | 'retour'> & {
  label: string;
  variante?: VarianteBouton;
  taille?: keyof typeof TAILLES;
  /** Before and after the label. */
  icone?: NomIcone;
  iconeFin?: NomIcone;
  /** Shows a spinner in place of its content, at the same size, and takes no press. */
  occupe?: boolean;
  /** As wide as its parent. */
  bloc?: boolean;
};

export function Button({
  label,
  variante = 'or',
  taille = 'm',
  icone,
  iconeFin,
  occupe = false,
  bloc = false,
  disabled = false,
  style,
  ...reste
}: Props) {
  const { encre, forme } = habiller(variante, useTheme());
  const { hauteur, texte, icone: cote, marge } = TAILLES[taille];
  const plein = variante !== 'contour' && variante !== 'texte';
  return (
    <Press
      accessibilityLabel={label}
      accessibilityState={{ busy: occupe }}
      prudent={variante === 'danger'}
      {...reste}
      disabled={disabled || occupe}
      retour={variante === 'or' ? 'moyen' : 'leger'}
      style={[
        styles.bouton,
        { minHeight: hauteur, minWidth: hauteur, paddingHorizontal: marge },
        bloc && styles.bloc,
        forme,
        style,
      ]}
    >
      {variante === 'or' && <Dore />}
      {plein && <View style={styles.filet} />}
      <View style={[styles.contenu, occupe && styles.cache]}>
        {icone && <Icon name={icone} size={cote} stroke={2} color={encre} />}
        <Txt
          center
          numberOfLines={2}
          color={encre}
          style={[styles.label, { fontSize: texte }, variante === 'texte' && styles.lien]}
        >
          {label}
        </Txt>
        {iconeFin && <Icon name={iconeFin} size={cote} stroke={2.2} color={encre} />}
      </View>
      {occupe && <ActivityIndicator size="small" color={encre} style={StyleSheet.absoluteFill} />}
    </Press>
  );
}

const styles = StyleSheet.create({
  bouton: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingVertical: 4,
    borderRadius: R.pill,
    overflow: 'hidden',
  },
  contenu: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8 },
  cache: { opacity: 0 },
  bloc: { alignSelf: 'stretch' },
  filet: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 1,
    backgroundColor: 'rgba(255,255,255,.42)',
    pointerEvents: 'none',
  },
  label: { flexShrink: 1, fontFamily: F.b, lineHeight: 22 },
  lien: { fontFamily: F.sb },
});
