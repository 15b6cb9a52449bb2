import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FACTIONS } from '@/data/factions';
import { REGNES } from '@/data/regnes';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Press, Txt } from '@/ui';
import { Point } from '@/ui/Point';
import { R, useTheme } from '@/ui/theme';

/** On gold, and on a faction's colour, which is light in both themes. */
const ENCRE = '#1A1712';

type Props<V> = {
  value: V | null;
  /** Also called for what is already chosen. */
  onChange: (value: V) => void;
  compact?: boolean;
};

export function RegneChoix({ value, onChange, compact = false }: Props<number>) {
  const { t } = useT();
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={t('regne.label')} style={styles.choix}>
      {REGNES.map((regne) => (
        <PuceRadio
          key={regne}
          label={t('regne.n', { n: regne })}
          actif={value === regne}
          compact={compact}
          bord={1}
          couleur="#B8862F"
          encre={ENCRE}
          onPress={() => onChange(regne)}
        />
      ))}
    </View>
  );
}

export function FactionChoix({ regne, value, onChange, compact = false }: Props<string> & { regne: number }) {
  const { t } = useT();
  return (
    <View
      accessibilityRole="radiogroup"
      accessibilityLabel={t('faction.label')}
      style={[styles.choix, !compact && styles.centre]}
    >
      {FACTIONS[regne]?.map(({ id, couleur }) => (
        <PuceRadio
          key={id}
          label={t(`faction.${id}` as Cle)}
          actif={value === id}
          compact={compact}
          bord={2}
          couleur={couleur}
          encre={ENCRE}
          onPress={() => onChange(id)}
        >
          <Point couleur={value === id ? ENCRE : couleur} />
        </PuceRadio>
      ))}
    </View>
  );
}

type PropsRadio = {
  label: string;
  actif: boolean;
  compact: boolean;
  bord: number;
  /** Its fill once chosen, and the ink on it. */
  couleur: string;
  encre: string;
  onPress: () => void;
  children?: ReactNode;
};

function PuceRadio({ label, actif, compact, bord, couleur, encre, onPress, children }: PropsRadio) {
  const theme = useTheme();
  return (
    <Press
      retour="selection"
      accessibilityRole="radio"
      accessibilityState={{ checked: actif }}
      onPress={onPress}
      style={[
        styles.puce,
        compact && styles.compacte,
        {
          borderWidth: bord,
          backgroundColor: theme.verrePlus,
          // the light theme's glass border is white, and these often lie on a white card
          borderColor: theme.sombre ? theme.bord : theme.trait,
        },
        actif && { backgroundColor: couleur, borderColor: couleur },
      ]}
    >
      {children}
      <Txt v="label" size={compact ? 12.5 : 14} color={actif ? encre : theme.ink}>
        {label}
      </Txt>
    </Press>
  );
}

const styles = StyleSheet.create({
  choix: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  centre: { justifyContent: 'center' },
  puce: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingHorizontal: 16,
    borderRadius: R.pill,
  },
  compacte: { minHeight: 36, paddingHorizontal: 12 },
});
