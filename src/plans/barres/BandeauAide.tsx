import { StyleSheet, View } from 'react-native';
import { Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { aide } from '../aide';
import { ARRIVEE, BLANC } from '../carte/symboles';
import { Fermer } from '../parts/Fermer';
import type { PropsPlan } from '../usePlan';

export function BandeauAide({ ctl, plein }: PropsPlan & { plein?: boolean }) {
  const { t, brouillon, retouche, exigePose } = ctl;
  const theme = useTheme();
  const limite = plein ? ctl.limite : null;
  const enCours = brouillon !== null || retouche !== null;
  const [fond, encre] = limite
    ? [ARRIVEE, BLANC]
    : enCours
      ? [theme.ink, theme.bg]
      : [theme.orVoile, theme.hx('7A5A1C')];
  return (
    <View style={[styles.bandeau, { backgroundColor: fond }, !plein && styles.arrondi]}>
      <View aria-live="polite" style={styles.textes}>
        <Txt v="smallB" size={13} color={encre}>
          {limite ? t('plans.limite', limite) : aide(ctl, t, ctl.nomPoint)}
        </Txt>
        {exigePose && (
          <Txt
            v="caption"
            size={11.5}
            color={encre}
            style={styles.geste}
          >{`👉 ${t('plans.aide.poserTel')}`}</Txt>
        )}
      </View>
      {enCours && <Fermer label={t('plans.annulerTrace')} couleur={encre} onPress={ctl.annulerTrace} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bandeau: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  arrondi: { borderRadius: R.row },
  textes: { flex: 1, gap: 2 },
  geste: { opacity: 0.9 },
});
