import { StyleSheet, View } from 'react-native';
import { findDragon } from '@/data/dragons';
import { NomSerre } from '@/game/NomSerre';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { Etoiles } from './Etoiles';

type PropsLigne = { id: string; niveau: number; etoiles: number; nom: string };

export function LigneDragon({ id, niveau, etoiles, nom }: PropsLigne) {
  const { t } = useT();
  const rarete = findDragon(id)?.rarity;
  return (
    <View>
      <NomSerre v="serif" size={15} numberOfLines={2}>
        {nom}
      </NomSerre>
      <View style={styles.ligne}>
        <Txt v="caption">{`${rarete ? t(`common.rarity.${rarete}`) : ''} · ${t('as.niveau', { n: niveau })} ·`}</Txt>
        <Etoiles n={etoiles} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  ligne: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
});
