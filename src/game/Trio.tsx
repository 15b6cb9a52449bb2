/*
 * Lays out a trio of dragons side by side, each with its head and name, and opens a dragon's page
 * at a tap. The order on screen is that of `ids`.
 */
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { findDragon } from '@/data/dragons';
import { Press } from '@/ui';
import { F } from '@/ui/theme';
import { DragonThumb } from './DragonThumb';
import { NomSerre } from './NomSerre';
import { useNomDragon } from './useNomDragon';

/**
 * The ids serve as React keys, so they must differ within a trio.
 */
type Props = {
  /** Left flank, centre, right flank. */
  ids: readonly string[];
  taille?: number;
  /** The dragon to point out. */
  fort?: string;
};

export function Trio({ ids, taille = 46, fort }: Props) {
  const nommer = useNomDragon();
  return (
    <View style={styles.trio}>
      {ids.map((id) => {
        // An id that the catalogue doesn't know loses its picture; its name and link are still
        // drawn.
        const d = findDragon(id);
        const nom = nommer(id);
        return (
          <Press
            key={id}
            accessibilityRole="link"
            accessibilityLabel={nom}
            style={styles.dragon}
            onPress={() => ouvrir(`/dragon/${id}`)}
          >
            {d && <DragonThumb d={d} taille={taille} />}
            <NomSerre center numberOfLines={2} c={id === fort ? 'gold' : 'ink'} style={styles.nom}>
              {nom}
            </NomSerre>
          </Press>
        );
      })}
    </View>
  );
}

/**
 * Equal flex gives three dragons a third of the row each, whatever the length of their names.
 */
const styles = StyleSheet.create({
  trio: { flexDirection: 'row' },
  dragon: { flex: 1, alignItems: 'center', gap: 5 },
  nom: { fontFamily: F.sb, fontSize: 12, lineHeight: 15 },
});
