import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { espace } from '@/i18n/typographie';
import { Choix } from '../../parts/Choix';
import type { RapportPresentoir } from '../rapport';
import { Paragraphe } from './textes';

const ONGLETS = ['combat', 'farm', 'sieges', 'roster'] as const;
export type Onglet = (typeof ONGLETS)[number];

/** What was played, and against whom. */
export function Resume({ rapport: { dragons, trios, adversaires } }: { rapport: RapportPresentoir }) {
  const { t, locale } = useT();
  function contre({ mode, n, portee }: RapportPresentoir['adversaires']) {
    if (mode !== 'reels') return t('presentoir.adversairesFictifs');
    if (portee === null || portee === 1) return t('presentoir.adversairesReels', { n });
    return t('presentoir.adversairesPortee', { n, f: portee.toFixed(2) });
  }
  const jouees = t(trios === 1 ? 'presentoir.resumeUne' : 'presentoir.resume', {
    dragons,
    trios: nombre(trios, locale),
  });
  const phrases = [jouees, contre(adversaires), t('presentoir.duelGagne')];
  return <Paragraphe discret>{phrases.join(espace(locale))}</Paragraphe>;
}

export function Onglets({ onglet, onChoisir }: { onglet: Onglet; onChoisir: (onglet: Onglet) => void }) {
  const { t } = useT();
  return (
    <View style={styles.onglets}>
      {ONGLETS.map((cle) => (
        <Choix
          key={cle}
          label={t(`presentoir.onglet.${cle}`)}
          actif={cle === onglet}
          onPress={() => onChoisir(cle)}
          style={styles.onglet}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  onglets: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  onglet: { flexGrow: 1, paddingHorizontal: 10 },
});
