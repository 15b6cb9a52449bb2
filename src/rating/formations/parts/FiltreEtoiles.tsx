import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Press, Txt } from '@/ui';
import { F, R, useTheme } from '@/ui/theme';

type Props = { niveaux: readonly number[]; niveau: number; onChange: (niveau: number) => void };

export function FiltreEtoiles({ niveaux, niveau, onChange }: Props) {
  const { t } = useT();
  const { gold, verrePlus, bord } = useTheme();
  const label = t('formations.filter.label');
  return (
    <View style={styles.filtre}>
      <Txt v="eyebrow">{label}</Txt>
      <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.grille}>
        {niveaux.map((etoiles) => {
          const choisi = etoiles === niveau;
          return (
            <View key={etoiles} style={styles.case}>
              <Press
                retour="selection"
                accessibilityRole="radio"
                accessibilityLabel={`${etoiles}★`}
                accessibilityState={{ checked: choisi }}
                onPress={() => onChange(etoiles)}
                style={[
                  styles.puce,
                  { backgroundColor: choisi ? gold : verrePlus, borderColor: choisi ? gold : bord },
                ]}
              >
                <Txt c={choisi ? 'surOr' : 'ink'} style={styles.texte}>
                  {etoiles}★
                </Txt>
              </Press>
            </View>
          );
        })}
      </View>
      <Txt v="caption">{t('formations.filter.note')}</Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  filtre: { gap: 8 },
  grille: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 6, marginHorizontal: -3 },
  case: { width: '20%', paddingHorizontal: 3 },
  puce: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: R.pill,
    borderWidth: 1,
  },
  texte: { fontFamily: F.b },
});
