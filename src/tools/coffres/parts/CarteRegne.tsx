/*
 * Draws the card of one reign: the size of its standard chest and the dragons that came with it,
 * each a chip that opens the dragon's page. The current reign's card differs only in its border
 * and padding.
 */
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { findDragon } from '@/data/dragons';
import { DragonThumb } from '@/game/DragonThumb';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { Press, Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { COFFRES, chestOf, poolOf, type Reign } from '../chances';

/** What a reign adds to the chests. */
export function CarteRegne({ regne, actuel }: { regne: Reign; actuel: boolean }) {
  const { t } = useT();
  const { gold, trait } = useTheme();
  // Holds this reign's arrivals alone, while the size shown counts the earlier ones too: reign 3
  // lists two dragons for a pool of 38. Reign 1 adds none, so it gets the base text and no chips.
  const nouveaux = COFFRES.addedByReign[regne];
  return (
    <View style={[styles.carte, actuel && styles.actuelle, { borderColor: actuel ? gold : trait }]}>
      <Txt v="h3" accessibilityRole="header">
        {t('coffres.reign.n', { n: regne })}
      </Txt>
      <Txt v="small" c="dim">
        {t('coffres.reign.size', { n: poolOf(chestOf(regne, 'standard')).size })}
      </Txt>
      <Txt v="small" c="faint">
        {t(nouveaux.length > 0 ? 'coffres.reign.added' : 'coffres.reign.base')}
      </Txt>
      {nouveaux.length > 0 && (
        <View style={styles.puces}>
          {nouveaux.map((id) => (
            <Nouveau key={id} id={id} />
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * A component for each chip, because its hooks can't be called in the parent's map, whose length
 * changes with the reign.
 */
function Nouveau({ id }: { id: string }) {
  const nomDe = useNomDragon();
  const dragon = findDragon(id);
  return (
    <Press
      retour="selection"
      accessibilityRole="link"
      hitSlop={4}
      onPress={() => ouvrir(`/dragon/${id}`)}
      style={[styles.puce, { backgroundColor: useTheme().voile }]}
    >
      {dragon && <DragonThumb d={dragon} taille={28} />}
      <Txt v="smallB">{nomDe(id)}</Txt>
    </Press>
  );
}

/**
 * actuelle keeps the content in place: 11.5 of padding and 1.5 of border make 13, the same as 12
 * and 1.
 */
const styles = StyleSheet.create({
  carte: { gap: 4, padding: 12, borderRadius: R.row, borderWidth: 1 },
  actuelle: { padding: 11.5, borderWidth: 1.5 },
  puces: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 2 },
  puce: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 4,
    paddingRight: 12,
    borderRadius: R.pill,
  },
});
