import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { useAimant } from '@/platform/aimant';
import { Press, Txt } from '@/ui';
import { LARGEUR_MAX, MARGE, R, useTheme } from '@/ui/theme';
import { MODES, type ModeComposeur } from '../useMode';

const ECART = 12;

type Props = { mode: ModeComposeur; onChoisir: (mode: ModeComposeur) => void };

/** The two composers' cards, side by side. */
export function ChoixComposeur({ mode, onChoisir }: Props) {
  const { t } = useT();
  const { gold, trait, surface, ember } = useTheme();
  const largeur = Math.round(0.84 * Math.min(useWindowDimensions().width - 2 * MARGE, LARGEUR_MAX));
  const pas = largeur + ECART;
  const bande = useRef<ScrollViewInstance>(null);
  const aimant = useAimant(pas, (x) => onChoisir(x > pas / 2 - 1 ? 'manuel' : 'auto'));
  const amener = useCallback(() => bande.current?.scrollTo({ x: mode === 'auto' ? 0 : pas }), [mode, pas]);
  useEffect(() => void amener(), [amener]);
  return (
    <View style={styles.colonne}>
      <Txt v="small" c="dim">
        {t('composeurs.sousTitre')}
      </Txt>
      <ScrollView
        {...aimant.bande}
        ref={bande}
        horizontal
        accessibilityRole="tablist"
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={amener}
        style={[styles.bande, aimant.bande.style]}
        contentContainerStyle={styles.cartes}
      >
        {MODES.map((sien) => {
          const choisi = sien === mode;
          const teinte = { backgroundColor: surface, borderColor: choisi ? gold : trait };
          return (
            <Press
              key={sien}
              echelle={0.98}
              retour="selection"
              accessibilityRole="tab"
              accessibilityLabel={t(`composeurs.${sien}.titre`)}
              accessibilityState={{ selected: choisi }}
              onPress={() => onChoisir(sien)}
              style={[styles.carte, teinte, { width: largeur }, choisi && styles.choisie, aimant.carte]}
            >
              <View style={styles.tete}>
                <Txt v="serif" size={16} style={styles.titre}>
                  {t(`composeurs.${sien}.titre`)}
                </Txt>
                {sien === 'manuel' && (
                  <View style={[styles.badge, { backgroundColor: ember }]}>
                    <Txt v="eyebrow" c="blanc" size={9}>
                      {t('composeurs.manuel.badge')}
                    </Txt>
                  </View>
                )}
              </View>
              <Txt v="small" c="dim">
                {t(`composeurs.${sien}.texte`)}
              </Txt>
              {choisi && <View style={[styles.pointe, teinte]} />}
            </Press>
          );
        })}
      </ScrollView>
      <Txt v="caption" center>
        {t('composeurs.glisser')}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  colonne: { gap: 4 },
  bande: { marginHorizontal: -MARGE },
  cartes: { gap: ECART, paddingHorizontal: MARGE, paddingTop: 8, paddingBottom: 14 },
  carte: { gap: 6, padding: 14, borderWidth: 2, borderRadius: 18 },
  choisie: { boxShadow: '0 3px 10px rgba(184,134,47,.22)' },
  tete: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  titre: { flexShrink: 1 },
  badge: { paddingHorizontal: 7, paddingVertical: 3, borderRadius: R.pill },
  pointe: {
    position: 'absolute',
    bottom: -8,
    alignSelf: 'center',
    width: 14,
    height: 14,
    borderRightWidth: 2,
    borderBottomWidth: 2,
    transform: [{ rotate: '45deg' }],
  },
});
