/*
 * Shows one chip for each open territory, followed by a hint. A chip gets its close button only
 * while two or more territories are open, so the last one can't be closed from this row. Closing
 * goes through the plan's controller, whose `ouverts` then decides which chips remain.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/ui';
import { Rang } from '@/ui/Rang';
import { R, useTheme } from '@/ui/theme';
import { Fermer } from '../parts/Fermer';
import type { PropsPlan } from '../usePlan';

/**
 * Territory numbers serve as React keys, so `ouverts` must hold no duplicates.
 */
export function PucesOuverts({
  ctl: { t, ouverts, nom, fermerTerr },
  plein,
}: PropsPlan & { plein?: boolean }) {
  const theme = useTheme();
  return (
    <Rang
      style={[
        styles.rangee,
        { backgroundColor: plein ? theme.surface : theme.verre, borderColor: theme.trait },
      ]}
    >
      {ouverts.map((territoire) => (
        <View
          key={territoire}
          style={[styles.puce, { backgroundColor: theme.ink }, ouverts.length > 1 && styles.avecCroix]}
        >
          <Txt v="label" color={theme.bg}>{`🔍 ${nom(territoire)}`}</Txt>
          {ouverts.length > 1 && (
            <Fermer
              label={t('plans.detail.masquer')}
              couleur={theme.bg}
              cote={22}
              onPress={() => fermerTerr(territoire)}
            />
          )}
        </View>
      ))}
      <Txt v="caption" size={11.5}>
        {t('plans.aide.detail.voisins')}
      </Txt>
    </Rang>
  );
}

/**
 * `paddingRight` wins over `paddingHorizontal`: a chip with a cross has 10 on its left and 3 on
 * its right.
 */
const styles = StyleSheet.create({
  rangee: { paddingHorizontal: 10, paddingVertical: 7, borderBottomWidth: 1 },
  puce: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderRadius: R.pill,
  },
  avecCroix: { paddingRight: 3 },
});
