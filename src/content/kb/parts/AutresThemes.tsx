import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Press, Section, Txt } from '@/ui';
import { encreTexte } from '@/ui/encre';
import { R, useTheme } from '@/ui/theme';
import { accentVoile } from '../../accents';
import { CATEGORIES } from '../categories';
import type { AccesSavoir } from '../useSavoir';

export function AutresThemes({ sauf, savoir }: { sauf: string; savoir: AccesSavoir }) {
  const { t } = useT();
  const { sombre } = useTheme();
  const teindre = (accent: string) => ({
    backgroundColor: accentVoile(accent, sombre ? 0.2 : 0.07),
    borderColor: accentVoile(accent, sombre ? 0.45 : 0.22),
  });
  return (
    <Section eyebrow={t('kb.title')} style={styles.section}>
      <View style={styles.puces}>
        {CATEGORIES.filter(({ slug }) => slug !== sauf).map((categorie) => (
          <Press
            key={categorie.slug}
            retour="selection"
            style={[styles.puce, teindre(categorie.accent)]}
            onPress={() => ouvrir(`/savoir/${categorie.slug}`)}
          >
            <Txt v="smallB" color={encreTexte(categorie.accent, sombre)}>
              {savoir.label(categorie)}
            </Txt>
          </Press>
        ))}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 12 },
  puces: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  puce: {
    minHeight: 38,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: R.pill,
    borderWidth: 1,
  },
});
