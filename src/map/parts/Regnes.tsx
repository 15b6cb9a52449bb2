import { StyleSheet } from 'react-native';
import { REGNES } from '@/data/regnes';
import { useT } from '@/i18n/intl';
import { Glass, Press, Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { orSurEncre } from './PuceFiltre';

export type PropsRegnes = { regne: number; monRegne: number | null; onRegne: (regne: number) => void };

/** Past this many letters, three names don't fit a small phone: only the chosen reign keeps its own. */
const NOM_MAX = 9;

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
        const nom = t('regne.n', { n });
        const abrege = !actif && nom.length > NOM_MAX;
        return (
          <Press
            key={n}
            echelle={0.96}
            retour="selection"
            accessibilityRole="tab"
            accessibilityLabel={abrege ? nom : undefined}
            accessibilityState={{ selected: actif }}
            onPress={() => onRegne(n)}
            style={[styles.onglet, actif && { backgroundColor: theme.ink }]}
          >
            <Txt v="label" color={actif ? theme.bg : theme.inkDim}>
              {abrege ? n : nom}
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
    minWidth: 40,
    justifyContent: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: R.pill,
  },
});
