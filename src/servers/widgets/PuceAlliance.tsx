import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/intl';
import { Press, Txt } from '@/ui';
import { Point } from '@/ui/Point';
import type { PropsPress } from '@/ui/Press';
import { alpha, F, R, useTheme } from '@/ui/theme';
import type { AllianceServeur } from '../alliances';

type Props = Omit<PropsPress, 'children' | 'style'> & {
  a: AllianceServeur;
  /** Bordered and tinted in the alliance's colour. */
  vive: boolean;
  /** After the tag. */
  suite?: string | null;
};

export function PuceAlliance({ a, vive, suite, ...reste }: Props) {
  const theme = useTheme();
  const teinte = vive
    ? { borderColor: a.color, backgroundColor: `${a.color}26` }
    : { borderColor: theme.trait, backgroundColor: theme.verre };
  return (
    <Press retour="selection" hitSlop={3} {...reste} style={[styles.puce, teinte]}>
      <Point couleur={a.color} taille={12} cerne />
      <Txt c={vive ? 'ink' : 'dim'} style={styles.tag}>
        {a.tag}
      </Txt>
      {!!suite && (
        <Txt v="smallB" size={13} numberOfLines={1} style={styles.suite}>
          {suite}
        </Txt>
      )}
    </Press>
  );
}

/** Ends a row of alliances, and opens the form for one more. */
export function PuceAjouter({ onPress }: { onPress: () => void }) {
  const { t } = useT();
  const { rgb } = useTheme();
  return (
    <Press
      retour="selection"
      hitSlop={3}
      onPress={onPress}
      style={[styles.puce, styles.tirets, { borderColor: alpha(rgb.ink, 0.3) }]}
    >
      <Txt v="label" c="dim" size={13}>
        {`+ ${t('plans.al.ajouter')}`}
      </Txt>
    </Press>
  );
}

const styles = StyleSheet.create({
  puce: {
    minHeight: 38,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 11,
    borderRadius: R.pill,
    borderWidth: 2,
  },
  tirets: { borderWidth: 1, borderStyle: 'dashed' },
  tag: { fontFamily: F.xb, fontSize: 13, lineHeight: 18 },
  suite: { flexShrink: 1 },
});
