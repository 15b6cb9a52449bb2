import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Press, Txt } from '@/ui';
import type { BlocComposeur, Rendu } from '../parts/EcranComposeur';
import { MethodDisclosure } from '../parts/MethodDisclosure';
import { NouvelleSaison } from '../parts/NouvelleSaison';
import { ProTips } from '../parts/ProTips';
import { RecoSeo } from '../parts/RecoSeo';
import { ReglagesCommuns } from '../parts/ReglagesCommuns';
import { useReglages } from '../useReglages';
import { Presentoir } from './Presentoir';

/** The composer's automatic mode: the showcase, with its settings and what stands under it. */
export function ComposeurComplet({ rendu }: { rendu: Rendu }) {
  const { t } = useT();
  const { user, ready } = useAuth();
  const reglages = useReglages();
  const { capitales, niveau50, regne } = reglages;
  const resume = [
    t('presentoir.resumeCapitales', { n: capitales.length }),
    t('presentoir.resumeNiveau50', { v: t(niveau50 ? 'presentoir.oui' : 'presentoir.non') }),
  ];
  const formulaire = (
    <View style={styles.reglages}>
      <NouvelleSaison />
      <ReglagesCommuns r={reglages} />
      <Press
        retour="selection"
        accessibilityRole="link"
        onPress={() => ouvrir('/reco/classique')}
        style={styles.lien}
      >
        <Txt v="small" c="faint" style={styles.souligne}>
          {t('presentoir.classique')}
        </Txt>
      </Press>
    </View>
  );
  const methode = (
    <View style={styles.pied}>
      <ProTips />
      <MethodDisclosure />
    </View>
  );
  const pied: BlocComposeur[] = [{ cle: 'pied', el: methode }];
  if (!ready || !user) pied.push({ cle: 'pied-faq', el: <RecoSeo /> });

  return (
    <Presentoir
      capitales={capitales}
      niveau50={niveau50}
      regne={regne}
      reglages={formulaire}
      resumeReglages={resume.join(' · ')}
      pied={pied}
      rendu={rendu}
    />
  );
}

const styles = StyleSheet.create({
  reglages: { gap: 16 },
  lien: { minHeight: 44, alignSelf: 'flex-start', justifyContent: 'center' },
  souligne: { textDecorationLine: 'underline' },
  pied: { gap: 24, marginTop: 8 },
});
