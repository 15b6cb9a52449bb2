/*
 * Draws two strips of pills that edit one filter object held by the parent. A press sends a copy
 * of `value` with one field changed, so the other choices survive, and a pill lights up only once
 * the parent passes the new value back.
 */
import { StyleSheet, View } from 'react-native';
import type { Race, Rarete } from '@/data/dragons';
import { useT } from '@/i18n/intl';
import { Pill } from '@/ui';
import { Bande } from '@/ui/Bande';
import { useTheme } from '@/ui/theme';
import type { Filtre } from '../fosse';

/**
 * Null means no restriction and gives the "all" pill. As a key it becomes the string "null",
 * distinct from the rarity names.
 */
const RARETES: readonly (Rarete | null)[] = [null, 'Legendary', 'Epic', 'Rare'];
const RACES: readonly (Race | null)[] = [null, 'Champion', 'Guerrier', 'Chasseur', 'Sentinelle'];

type Props = { value: Filtre; onChange: (filtre: Filtre) => void };

/**
 * The owned pill toggles, while rarity and race behave like radio buttons: pressing the active one
 * sends the same value again, and only the null pill clears it.
 */
export function Filtres({ value, onChange }: Props) {
  const { t } = useT();
  const { trait } = useTheme();
  return (
    <View style={styles.filtres}>
      <Bande>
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
      </Bande>
      <Bande>
        {RACES.map((race) => (
          <Pill
            key={race}
            label={t(race ? `common.breed.${race}` : 'common.rarityFilter.all')}
            actif={value.race === race}
            onPress={() => onChange({ ...value, race })}
          />
        ))}
      </Bande>
    </View>
  );
}

const styles = StyleSheet.create({
  filtres: { gap: 10 },
  separation: { width: 1, height: 20, alignSelf: 'center' },
});
