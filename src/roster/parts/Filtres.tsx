import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Race, Rarete } from '@/data/dragons';
import { useT } from '@/i18n/intl';
import { Pill } from '@/ui';
import { MARGE, useTheme } from '@/ui/theme';
import type { Filtre } from '../fosse';

const RARETES: readonly (Rarete | null)[] = [null, 'Legendary', 'Epic', 'Rare'];
const RACES: readonly (Race | null)[] = [null, 'Champion', 'Guerrier', 'Chasseur', 'Sentinelle'];

type Props = { value: Filtre; onChange: (filtre: Filtre) => void };

export function Filtres({ value, onChange }: Props) {
  const { t } = useT();
  const { trait } = useTheme();
  return (
    <View style={styles.filtres}>
      <Defilante>
        <Pill
          icone="coche"
          label={t('fosse.filter.owned')}
          actif={value.possedes}
          onPress={() => onChange({ ...value, possedes: !value.possedes })}
        />
        <View style={[styles.separation, { backgroundColor: trait }]} />
        {RARETES.map((rarete) => (
          <Pill
            key={rarete}
            label={t(rarete ? `common.rarityPlural.${rarete}` : 'common.rarityFilter.all')}
            actif={value.rarete === rarete}
            onPress={() => onChange({ ...value, rarete })}
          />
        ))}
      </Defilante>
      <Defilante>
        {RACES.map((race) => (
          <Pill
            key={race}
            label={t(race ? `common.breed.${race}` : 'common.rarityFilter.all')}
            actif={value.race === race}
            onPress={() => onChange({ ...value, race })}
          />
        ))}
      </Defilante>
    </View>
  );
}

/** Pills that run to the edges of the screen. */
const Defilante = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.bande}
    contentContainerStyle={styles.pilules}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  filtres: { gap: 8 },
  bande: { marginHorizontal: -MARGE, flexGrow: 0 },
  pilules: { gap: 8, paddingHorizontal: MARGE, alignItems: 'center' },
  separation: { width: 1, height: 20 },
});
