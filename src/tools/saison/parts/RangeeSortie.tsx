import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { findDragon, type Rarete } from '@/data/dragons';
import { DragonThumb } from '@/game/DragonThumb';
import { HEADS } from '@/game/images';
import { TeteDragon } from '@/game/TeteDragon';
import { dateLongue } from '@/i18n/date';
import { useT } from '@/i18n/intl';
import { motEntier } from '@/i18n/typographie';
import { Icon, Press, Txt } from '@/ui';
import { useTheme } from '@/ui/theme';
import { aVenir, type Sortie } from '../sorties';

const COULEURS: Record<Rarete, string> = { Legendary: '#B8862F', Epic: '#7E6488', Rare: '#4E7A9A' };

export function RangeeSortie({ sortie }: { sortie: Sortie }) {
  const { t, tc, locale } = useT();
  const { inkFaint } = useTheme();
  const { id, date, epithet } = sortie;
  const dragon = findDragon(id);
  if (!dragon) return null;
  const nom = tc(`dragon.${id}.name`, dragon.nameFr);
  const faits = [t(`common.rarity.${dragon.rarity}`), t(`common.breed.${dragon.breed}`)];
  if (date) faits.push(dateLongue(date, locale));

  return (
    <Press
      echelle={0.985}
      voile={0.7}
      retour="selection"
      accessibilityLabel={nom}
      style={styles.rangee}
      onPress={() => ouvrir(`/dragon/${id}`)}
    >
      {HEADS[id] ? <TeteDragon id={id} taille={52} /> : <DragonThumb d={dragon} taille={52} />}
      <View style={styles.textes}>
        <View style={styles.noms}>
          <Txt v="serif" size={17}>
            {nom}
          </Txt>
          {!!epithet && <Txt v="caption">{epithet}</Txt>}
          {aVenir(sortie, Date.now()) && (
            <Txt v="eyebrow" c="gold">
              {t('news.upcoming')}
            </Txt>
          )}
        </View>
        <View style={styles.faits}>
          <View style={[styles.point, { backgroundColor: COULEURS[dragon.rarity] }]} />
          <Txt v="small" c="dim" size={12.5} style={styles.textes}>
            {faits.map((fait) => motEntier(fait).replaceAll(' ', '\u00a0')).join(' · ')}
          </Txt>
        </View>
      </View>
      <Icon name="chevronD" size={16} stroke={2.2} color={inkFaint} />
    </Press>
  );
}

const styles = StyleSheet.create({
  rangee: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 16,
  },
  textes: { flex: 1, gap: 3 },
  noms: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  faits: { flexDirection: 'row', gap: 6 },
  point: { width: 8, height: 8, marginTop: 5, borderRadius: 4 },
});
