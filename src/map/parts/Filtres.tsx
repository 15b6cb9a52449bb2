import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useT } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { CAT_ORDER, nivColor } from '../lieux';
import { type Comptes, type FiltreCarte, totalDe } from '../selection';
import { PuceFiltre } from './PuceFiltre';

/** A row that scrolls sideways. It is no wider than its content, so the map takes the touches beside it. */
export function Rangee({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.rangee}
      contentContainerStyle={styles.contenu}
    >
      {children}
    </ScrollView>
  );
}

export type PropsFiltres = {
  comptes: Comptes;
  filtre: FiltreCarte | null;
  onFiltre: (filtre: FiltreCarte | null) => void;
};

/** The chips of the categories, and under them those of the chosen one's levels. */
export function Filtres({ comptes, filtre, onFiltre }: PropsFiltres) {
  const { t, locale } = useT();
  const niveaux = [...((filtre && comptes.get(filtre.cat)) ?? [])].sort(([a], [b]) => a - b);
  return (
    <>
      <Rangee>
        {CAT_ORDER.filter((cat) => comptes.has(cat)).map((cat) => (
          <PuceFiltre
            key={cat}
            label={t(`carte.cat.${cat}`)}
            compte={nombre(totalDe(comptes, cat), locale)}
            actif={filtre?.cat === cat}
            onPress={() => onFiltre(filtre?.cat === cat ? null : { cat, niv: null })}
          />
        ))}
      </Rangee>
      {filtre && niveaux.length > 1 && (
        <Rangee key={filtre.cat}>
          <PuceFiltre
            petite
            label={t('carte.filtre.tousNiveaux')}
            actif={filtre.niv === null}
            onPress={() => onFiltre({ ...filtre, niv: null })}
          />
          {niveaux.map(([n, compte]) => (
            <PuceFiltre
              key={n}
              petite
              pastille={nivColor(n)}
              label={t('carte.filtre.niv', { n })}
              compte={compte}
              actif={filtre.niv === n}
              onPress={() => onFiltre({ ...filtre, niv: filtre.niv === n ? null : n })}
            />
          ))}
        </Rangee>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // as high as a row of chips even before they have come, or the map would jump at their arrival
  rangee: { flexGrow: 0, alignSelf: 'flex-start', maxWidth: '100%', minHeight: 42 },
  contenu: { alignItems: 'center', gap: 6, paddingHorizontal: 12, paddingVertical: 4 },
});
