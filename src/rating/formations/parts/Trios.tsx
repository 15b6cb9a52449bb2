import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CodeTroupe } from '@/data/troupes';
import { Trio } from '@/game/Trio';
import { useT } from '@/i18n/intl';
import { Card, Trait, Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import type { TrioMesure } from '../formes';
import { nomTroupe } from '../questions';

type Props = { trios: readonly TrioMesure[] };

/** The strongest trios, ranked. */
export const Podium = ({ trios }: Props) => (
  <Card pad={0}>
    <Rangees trios={trios} classees />
  </Card>
);

export function CarteTroupe({ troupe, trios }: Props & { troupe: CodeTroupe }) {
  const { t } = useT();
  return (
    <Card pad={0}>
      <Txt v="serif" size={16} accessibilityRole="header" aria-level={3} style={styles.titre}>
        {t('formations.troops.card', { troop: nomTroupe(t, troupe) })}
      </Txt>
      <Rangees trios={trios} />
    </Card>
  );
}

function Rangees({ trios, classees = false }: Props & { classees?: boolean }) {
  const { t } = useT();
  const { orVoile, hx } = useTheme();
  return trios.map(({ ids, troupe, rel }, i) => (
    <Fragment key={ids.join()}>
      {i > 0 && <Trait retrait={16} />}
      <View style={styles.rangee}>
        <View style={styles.entete}>
          {classees && (
            <>
              <View style={[styles.rang, { backgroundColor: orVoile }]}>
                <Txt v="label" color={hx('7A5A1C')} style={styles.chiffres}>
                  {i + 1}
                </Txt>
              </View>
              <Txt v="eyebrow" c="dim" numberOfLines={1} style={styles.troupe}>
                {nomTroupe(t, troupe)}
              </Txt>
            </>
          )}
          <Txt v="label" c={classees ? 'ink' : 'faint'} style={styles.chiffres}>
            {t('formations.strength', { rel })}
          </Txt>
        </View>
        <Trio ids={ids} taille={classees ? 48 : 42} />
      </View>
    </Fragment>
  ));
}

const styles = StyleSheet.create({
  titre: { paddingHorizontal: 16, paddingTop: 16 },
  rangee: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  entete: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
  rang: {
    minWidth: 24,
    height: 24,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: R.pill,
  },
  troupe: { flex: 1 },
  chiffres: { fontVariant: ['tabular-nums'] },
});
