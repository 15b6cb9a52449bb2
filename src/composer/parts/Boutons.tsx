import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Icon, Press, Txt } from '@/ui';
import { Dore } from '@/ui/Dore';
import { encreSur } from '@/ui/encre';
import type { NomIcone } from '@/ui/icones';
import { alpha, F, R, useTheme } from '@/ui/theme';
import { OR, ROUGE } from './teintes';

type PropsBouton = {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

type PropsBoutonDoux = PropsBouton & {
  icone?: NomIcone;
  /** Shows a spinner in place of the icon, and takes no press. */
  occupe?: boolean;
  /** As wide as its parent. */
  bloc?: boolean;
  ton?: 'or' | 'rouge';
};

export function BoutonDoux({
  label,
  onPress,
  icone,
  disabled = false,
  occupe = false,
  bloc = false,
  ton = 'or',
  style,
}: PropsBoutonDoux) {
  const { hx, neg, sombre } = useTheme();
  const rouge = ton === 'rouge';
  const encre = rouge ? neg : hx('7A5A1C');
  const fond = rouge
    ? { borderColor: alpha(ROUGE, 0.35) }
    : { borderColor: alpha(OR, 0.4), backgroundColor: alpha(OR, sombre ? 0.16 : 0.08) };
  return (
    <Press
      prudent
      accessibilityLabel={label}
      accessibilityState={{ busy: occupe }}
      disabled={disabled || occupe}
      onPress={onPress}
      style={[styles.doux, fond, bloc && styles.bloc, style]}
    >
      {occupe ? (
        <ActivityIndicator size="small" color={encre} />
      ) : (
        icone && <Icon name={icone} size={16} stroke={2.1} color={encre} />
      )}
      <Txt center color={encre} style={styles.labelDoux}>
        {label}
      </Txt>
    </Press>
  );
}

/** The main action of a card; in a colour of its own when it repairs something. */
export function BoutonOr({ label, onPress, disabled, couleur, style }: PropsBouton & { couleur?: string }) {
  const { surOr } = useTheme();
  return (
    <Press
      prudent
      retour="moyen"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.or, couleur ? { backgroundColor: couleur } : styles.ombreOr, style]}
    >
      {!couleur && <Dore />}
      <Txt center color={couleur ? encreSur(couleur) : surOr} style={styles.labelOr}>
        {label}
      </Txt>
    </Press>
  );
}

const styles = StyleSheet.create({
  doux: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: R.pill,
  },
  bloc: { alignSelf: 'stretch' },
  labelDoux: { flexShrink: 1, fontFamily: F.sb, fontSize: 13.5, lineHeight: 18 },
  or: {
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 18,
    paddingVertical: 10,
    borderRadius: 23,
    overflow: 'hidden',
  },
  ombreOr: { boxShadow: `0 8px 22px ${alpha(OR, 0.3)}` },
  labelOr: { fontFamily: F.b, fontSize: 14.5, lineHeight: 19 },
});
