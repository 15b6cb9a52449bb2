import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { aide } from '../aide';
import { ARRIVEE, BLANC } from '../carte/symboles';
import { Fermer } from '../parts/Fermer';
import type { PropsPlan } from '../usePlan';

const CROIX = 32;
/** A line of the sentence, and the two of the gesture under it. */
const LIGNE = 18;
const GESTE = 32;

export function BandeauAide({ ctl, plein }: PropsPlan & { plein?: boolean }) {
  const { t, brouillon, retouche, exigePose, enDetail } = ctl;
  const echelle = Math.min(useWindowDimensions().fontScale, 1.25);
  const theme = useTheme();
  const limite = plein ? ctl.limite : null;
  const enCours = brouillon !== null || retouche !== null;
  const [fond, encre] = limite
    ? [ARRIVEE, BLANC]
    : enCours
      ? [theme.ink, theme.bg]
      : [theme.orVoile, theme.hx('7A5A1C')];
  // The first tap brings a cross and other words, for which the page's map would drop under the finger
  const reserve = exigePose && !plein;
  const minHeight = reserve ? ((enDetail ? 3 : 2) * LIGNE + GESTE) * echelle : undefined;
  return (
    <View style={[styles.bandeau, { backgroundColor: fond }, !plein && styles.arrondi]}>
      <View aria-live="polite" style={[styles.textes, { minHeight }]}>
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
      {enCours ? (
        <Fermer label={t('plans.annulerTrace')} couleur={encre} cote={CROIX} onPress={ctl.annulerTrace} />
      ) : (
        reserve && <View style={styles.croix} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bandeau: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  arrondi: { borderRadius: R.row },
  textes: { flex: 1, justifyContent: 'center', gap: 2 },
  geste: { opacity: 0.9 },
  croix: { width: CROIX },
});
