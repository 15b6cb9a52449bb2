import { StyleSheet, View } from 'react-native';
import { findDragon } from '@/data/dragons';
import { affinityOf, type CodeTroupe } from '@/data/troupes';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { R } from '@/ui/theme';
import { TR } from '../../formats';
import { AFF } from './couleurs';

/** The troops that a dragon leads well or badly; the army's own is outlined. */
export function Affinites({
  id,
  troupe,
  petit = false,
}: {
  id: string;
  troupe: CodeTroupe;
  petit?: boolean;
}) {
  const { t } = useT();
  const dragon = findDragon(id);
  if (!dragon) return null;
  return (
    <View style={styles.ligne}>
      {[...Object.values(TR), 'siege' as const].map((cle) => {
        const affinite = affinityOf(dragon, cle);
        if (affinite === 'neutral') return null;
        const couleur = AFF[affinite];
        const forme = {
          backgroundColor: `${couleur}1A`,
          borderColor: cle === TR[troupe] ? couleur : 'transparent',
        };
        return (
          <View key={cle} style={[styles.affinite, forme]}>
            <Txt v="label" size={petit ? 10.5 : 12} c={affinite === 'green' ? 'pos' : 'neg'}>
              {t(`common.troop.${cle}`)}
            </Txt>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  ligne: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  affinite: { paddingHorizontal: 6, paddingVertical: 1, borderWidth: 1, borderRadius: R.pill },
});
