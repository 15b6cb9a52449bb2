import { StyleSheet } from 'react-native';
import { REGNES } from '@/data/regnes';
import { useT } from '@/i18n/intl';
import { Glass, Press, Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { orSurEncre } from './Puce';

export type PropsRegnes = { regne: number; monRegne: number | null; onRegne: (regne: number) => void };

export function Regnes({ regne, monRegne, onRegne }: PropsRegnes) {
  const { t } = useT();
  const theme = useTheme();
  return (
    <Glass
      radius={R.pill}
      accessibilityRole="tablist"
      accessibilityLabel={t('carte.regnes')}
      style={styles.liste}
    >
      {REGNES.map((n) => {
        const actif = n === regne;
        return (
          <Press
            key={n}
            echelle={0.96}
            retour="selection"
            accessibilityRole="tab"
            accessibilityState={{ selected: actif }}
            onPress={() => onRegne(n)}
            style={[styles.onglet, actif && { backgroundColor: theme.ink }]}
          >
            <Txt v="label" color={actif ? theme.bg : theme.inkDim}>
              {t('regne.n', { n })}
            </Txt>
            {n === monRegne && (
              <Txt v="caption" color={actif ? orSurEncre(theme.sombre) : theme.faibleTexte}>
                {`· ${t('carte.tonRegne')}`}
              </Txt>
            )}
          </Press>
        );
      })}
    </Glass>
  );
}

const styles = StyleSheet.create({
  // the scroller around it would cut a shadow square
  liste: { flexDirection: 'row', padding: 3, boxShadow: [] },
  onglet: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: R.pill,
  },
});
