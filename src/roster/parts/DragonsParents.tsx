/*
 * Closes a dragon's page with up to eight others of its breed, as tiles in two columns, then links
 * to the pit, the tier list and the factions. Tiles and links all navigate through `ouvrir`.
 */
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { DRAGONS, type DragonCatalogue } from '@/data/dragons';
import { DragonThumb } from '@/game/DragonThumb';
import { NomSerre } from '@/game/NomSerre';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { Press, Txt } from '@/ui';
import { LienOr } from '@/ui/LienOr';
import { R, useTheme } from '@/ui/theme';
import { Rangees } from './Rangees';

/** Other dragons of the same breed, and where to read on. */
export function RelatedDragons({ d }: { d: DragonCatalogue }) {
  const { t } = useT();
  const { verre, bord } = useTheme();
  // A function from id to name, called for each tile's text and its spoken label.
  const nom = useNomDragon();
  // Leaves out the dragon itself, then keeps the first eight in catalogue order; ownership and
  // level play no part.
  const parents = DRAGONS.filter(({ id, breed }) => breed === d.breed && id !== d.id).slice(0, 8);
  // With no relative the whole block goes, the three links included. It stands after the hooks,
  // which must run on every draw.
  if (parents.length === 0) return null;
  return (
    <View style={styles.bloc}>
      <Txt v="serif" size={21} accessibilityRole="header">
        {t('dragon.related.title', { breed: t(`common.breed.${d.breed}`) })}
      </Txt>
      <Rangees colonnes={2}>
        {parents.map((parent) => (
          <Press
            key={parent.id}
            retour="selection"
            accessibilityRole="link"
            accessibilityLabel={nom(parent.id)}
            onPress={() => ouvrir(`/dragon/${parent.id}`)}
            style={[styles.tuile, { backgroundColor: verre, borderColor: bord }]}
          >
            <DragonThumb d={parent} taille={38} />
            <NomSerre v="smallB" numberOfLines={2} style={styles.nom}>
              {nom(parent.id)}
            </NomSerre>
          </Press>
        ))}
      </Rangees>
      <View>
        <LienOr label={t('dragon.related.all', { n: DRAGONS.length })} onPress={() => ouvrir('/fosse')} />
        <LienOr label={t('dragon.related.tier')} onPress={() => ouvrir('/tier-list')} />
        <LienOr label={t('dragon.related.factions')} onPress={() => ouvrir('/factions')} />
      </View>
    </View>
  );
}

/**
 * `nom` takes the width beside the thumbnail, so a long name wraps inside its tile instead of
 * pushing past the edge.
 */
const styles = StyleSheet.create({
  bloc: { gap: 8 },
  tuile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 8,
    borderWidth: 1,
    borderRadius: R.row,
  },
  nom: { flex: 1 },
});
