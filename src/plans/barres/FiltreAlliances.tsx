import { StyleSheet } from 'react-native';
import { couleurClaire } from '@/servers/alliances';
import { Press, Txt } from '@/ui';
import { Rang } from '@/ui/Rang';
import { R, useTheme } from '@/ui/theme';
import { BLANC, ENCRE } from '../carte/symboles';
import { alliancesDuPlan } from '../listes';
import type { PropsPlan } from '../usePlan';
import { PucePlan } from '../widgets/PucePlan';

export function FiltreAlliances({ ctl }: PropsPlan) {
  const { t, rep, filtre, setFiltre } = ctl;
  const theme = useTheme();
  const alliances = alliancesDuPlan(ctl);
  // A filter that is set stays in reach, whatever became of its orders
  if (alliances.length < 2 && filtre === null) return null;
  return (
    <Rang>
      <Txt v="small" c="dim" style={styles.titre}>
        {t('plans.filtre')}
      </Txt>
      <PucePlan label={t('plans.tous')} actif={filtre === null} onPress={() => setFiltre(null)} />
      {alliances.map(({ id, tag, name, color }) => {
        const actif = filtre === id;
        return (
          <Press
            key={id}
            retour="selection"
            hitSlop={4}
            accessibilityLabel={name ?? tag}
            accessibilityState={{ selected: actif }}
            onPress={() => setFiltre(actif ? null : id)}
            style={[styles.pilule, { borderColor: color, backgroundColor: actif ? color : theme.verrePlus }]}
          >
            <Txt v="label" color={actif ? (couleurClaire(color) ? ENCRE : BLANC) : theme.ink}>
              {`[${tag}]${id === rep.monAlliance ? ` · ${t('plans.moi')}` : ''}`}
            </Txt>
          </Press>
        );
      })}
    </Rang>
  );
}

const styles = StyleSheet.create({
  titre: { width: '100%' },
  pilule: {
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: 11,
    borderWidth: 2,
    borderRadius: R.pill,
  },
});
