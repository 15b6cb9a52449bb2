import { StyleSheet, View } from 'react-native';
import { Press, Txt } from '@/ui';
import { Rang } from '@/ui/Rang';
import { alpha, R, useTheme } from '@/ui/theme';
import { BLANC, ENCRE, OR } from '../carte/symboles';
import type { PropsPlan } from '../usePlan';
import { PucePlan } from '../widgets/PucePlan';

const NIVEAUX = [
  ['general', '🗺️'],
  ['detail', '🔍'],
] as const;

export function OngletsNiveau({ ctl: { t, p, niveau, groupes, changerNiveau } }: PropsPlan) {
  const theme = useTheme();
  return (
    <View
      accessibilityRole="tablist"
      style={[styles.onglets, { backgroundColor: alpha(theme.rgb.ink, 0.06) }]}
    >
      {NIVEAUX.map(([id, emoji]) => {
        const actif = id === niveau;
        return (
          <Press
            key={id}
            retour="selection"
            hitSlop={4}
            accessibilityRole="tab"
            accessibilityState={{ selected: actif }}
            onPress={() => changerNiveau(id)}
            style={[styles.onglet, actif && { backgroundColor: theme.ink }]}
          >
            <Txt v="label" size={13.5} numberOfLines={1} color={actif ? theme.bg : theme.inkDim}>
              {`${emoji} ${t(`plans.niveau.${id}`)}`}
            </Txt>
            {id === 'detail' && groupes.length > 0 && (
              <Txt
                v="label"
                size={11}
                color={actif ? ENCRE : theme.inkDim}
                style={[styles.compte, { backgroundColor: actif ? OR : theme.trait }]}
              >
                {p.els.filter(({ d }) => d).length}
              </Txt>
            )}
          </Press>
        );
      })}
    </View>
  );
}

/** The general map leaves the detail orders out: this says where they are. */
export function AnnonceDetail({ ctl: { t, niveau, groupes, nom, ouvrirDetail } }: PropsPlan) {
  const { trait } = useTheme();
  if (niveau !== 'general' || groupes.length === 0) return null;
  return (
    <Rang style={[styles.annonce, { borderColor: trait }]}>
      <Txt v="label" color={BLANC}>{`🔍 ${t('plans.detail.annonce')}`}</Txt>
      {groupes.map((groupe) => (
        <PucePlan
          key={groupe[0]}
          ton="sombre"
          label={`${groupe.map(nom).join(' · ')} ›`}
          onPress={() => ouvrirDetail(null, groupe)}
        />
      ))}
    </Rang>
  );
}

const styles = StyleSheet.create({
  onglets: { flexDirection: 'row', gap: 3, padding: 3, borderRadius: R.row },
  onglet: {
    flex: 1,
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 11,
  },
  compte: {
    minWidth: 20,
    textAlign: 'center',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: R.pill,
  },
  annonce: {
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: R.row,
    borderWidth: 1,
    backgroundColor: ENCRE,
  },
});
