import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Field } from '@/ui';
import { MARGE } from '@/ui/theme';
import { RANG_EMOJI, RANGS, STATUTS } from '../../membres';
import { PuceGestion } from '../../parts/PuceGestion';
import type { Filtres } from '../fiches';

const Bande = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.bande}
    contentContainerStyle={styles.puces}
  >
    {children}
  </ScrollView>
);

export function BarreFiltres({
  filtres,
  onChange,
}: {
  filtres: Filtres;
  onChange: (filtres: Filtres) => void;
}) {
  const { t } = useT();
  return (
    <View style={styles.barre}>
      <Field
        value={filtres.recherche}
        placeholder={t('gest.chercher')}
        accessibilityLabel={t('gest.chercher')}
        autoCorrect={false}
        autoCapitalize="none"
        returnKeyType="search"
        onChangeText={(recherche) => onChange({ ...filtres, recherche })}
      />
      <Bande>
        {(['tous', ...STATUTS] as const).map((statut) => (
          <PuceGestion
            key={statut}
            label={t(`gest.statut.${statut}`)}
            on={statut === filtres.statut}
            onPress={() => onChange({ ...filtres, statut })}
          />
        ))}
      </Bande>
      <Bande>
        {RANGS.map((rang) => (
          <PuceGestion
            key={rang}
            label={`${RANG_EMOJI[rang]} ${t(`gest.rang.${rang}`)}`}
            on={rang === filtres.rang}
            onPress={() => onChange({ ...filtres, rang: rang === filtres.rang ? null : rang })}
          />
        ))}
      </Bande>
    </View>
  );
}

const styles = StyleSheet.create({
  barre: { gap: 8 },
  bande: { marginHorizontal: -MARGE },
  puces: { gap: 6, paddingHorizontal: MARGE },
});
