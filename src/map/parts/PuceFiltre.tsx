import { StyleSheet } from 'react-native';
import { Press, Txt } from '@/ui';
import { Point } from '@/ui/Point';
import { R, useTheme } from '@/ui/theme';

type Props = {
  label: string;
  compte?: string | number;
  actif: boolean;
  /** The colour of a dot before the label. */
  pastille?: string;
  petite?: boolean;
  onPress: () => void;
};

/** The gold that reads on ink, which is pale in the dark theme. */
export const orSurEncre = (sombre: boolean) => (sombre ? '#7A5A1C' : '#E2C47E');

/** A chip that floats over the map: opaque, or names would show through; inverted when it is active. */
export function PuceFiltre({ label, compte, actif, pastille, petite = false, onPress }: Props) {
  const theme = useTheme();
  const forme = actif
    ? { backgroundColor: theme.ink, borderColor: petite ? theme.ink : theme.gold }
    : { backgroundColor: theme.surface, borderColor: theme.bord };
  return (
    <Press
      retour="selection"
      hitSlop={{ top: 5, bottom: 5 }}
      accessibilityState={{ selected: actif }}
      onPress={onPress}
      style={[styles.puce, { minHeight: petite ? 32 : 34 }, forme]}
    >
      {!!pastille && <Point couleur={pastille} taille={10} />}
      <Txt v="smallB" size={petite ? 12 : 12.5} numberOfLines={1} color={actif ? theme.bg : theme.inkDim}>
        {label}
      </Txt>
      {compte !== undefined && (
        <Txt v="caption" color={actif ? orSurEncre(theme.sombre) : theme.faibleTexte} style={styles.compte}>
          {compte}
        </Txt>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  puce: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: R.pill,
    borderWidth: 1,
  },
  compte: { fontVariant: ['tabular-nums'] },
});
