import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Press, Txt } from '@/ui';
import { alpha, F, R, useTheme } from '@/ui/theme';
import { OR } from './teintes';

type PropsChoix = {
  label: string;
  /** A second line. */
  sous?: string;
  actif: boolean;
  onPress: () => void;
  /** A circle for one short label. */
  rond?: boolean;
  /** Filled with ink, not gold, once chosen. */
  encre?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function Choix({ label, sous, actif, onPress, rond, encre, style }: PropsChoix) {
  const theme = useTheme();
  const fond = encre ? theme.ink : alpha(OR);
  const couleur = actif ? (encre ? theme.bg : theme.surOr) : theme.hx(sous ? '3A352C' : '6B6557');
  return (
    <Press
      retour="selection"
      accessibilityLabel={sous ? `${label}, ${sous}` : label}
      accessibilityState={{ selected: actif }}
      onPress={onPress}
      style={[
        styles.choix,
        {
          backgroundColor: actif ? fond : theme.verrePlus,
          borderColor: actif ? fond : alpha(theme.rgb.ink, 0.14),
        },
        sous !== undefined && styles.choixDouble,
        rond && styles.rond,
        style,
      ]}
    >
      <Txt v="label" size={rond ? 14 : undefined} color={couleur}>
        {label}
      </Txt>
      {sous !== undefined && (
        <Txt color={actif ? couleur : theme.faibleTexte} style={styles.sous}>
          {sous}
        </Txt>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  choix: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: R.pill,
  },
  choixDouble: { alignItems: 'flex-start', borderRadius: R.row },
  rond: { minWidth: 40, paddingHorizontal: 0 },
  sous: { fontFamily: F.sb, fontSize: 10.5, lineHeight: 14 },
});
