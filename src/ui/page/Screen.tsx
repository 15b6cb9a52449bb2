import { useIsFocused } from 'expo-router';
import { type ReactNode, useRef } from 'react';
import { type ScrollViewInstance, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LARGEUR_MAX, MARGE, useTheme } from '../theme';
import { Backdrop } from './Backdrop';
import { BARRE_H, usePlaceEnBas } from './bas';
import { AuDessusDuClavier, DEFILER_FERME, useChampVisible } from './clavier';
import { Entete } from './Entete';
import { PageDefilante } from './EnVue';
import { GrandTitre } from './GrandTitre';
import { Pied } from './Pied';
import { tirette, useRafraichir } from './rafraichir';

type Props = {
  children?: ReactNode;
  title?: string;
  eyebrow?: string;
  sous?: string;
  /** Whether the back button shows; by default when the stack can go back. */
  retour?: boolean;
  /** Gives the back button its closing form. */
  fermer?: boolean;
  /** Actions at the right of the header. */
  droite?: ReactNode;
  /** False for a page that stays in place. */
  defile?: boolean;
  /** Floats above the bottom of the page. */
  pied?: ReactNode;
  refreshing?: boolean;
  onRefresh?: () => void;
  marge?: number;
  gap?: number;
  style?: StyleProp<ViewStyle>;
  /** A picture or panel across the very top, under the header. */
  entete?: ReactNode;
};

/** The frame of a page: backdrop, header, title, and a column that stays clear of everything that floats. */
export function Screen({
  children,
  title,
  eyebrow,
  sous,
  retour,
  fermer,
  droite,
  defile = true,
  pied,
  refreshing = false,
  onRefresh,
  marge = MARGE,
  gap = 16,
  style,
  entete,
}: Props) {
  const { bg, gold } = useTheme();
  const haut = useSafeAreaInsets().top + BARRE_H;
  const { fin, fixe } = usePlaceEnBas();
  const page = useRef<ScrollViewInstance>(null);
  const y = useSharedValue(0);
  const suivre = useAnimatedScrollHandler((e) => y.set(e.contentOffset.y));
  const rafraichir = useRafraichir(refreshing, onRefresh);
  useChampVisible(page, useIsFocused());

  const marges = {
    paddingTop: defile && entete ? 0 : haut + 4,
    paddingBottom: (defile ? fin : fixe) + (pied ? 64 : 0),
    paddingHorizontal: marge,
  };
  const colonne = (
    <View style={[styles.colonne, !defile && styles.plein, { gap }, style]}>
      <GrandTitre title={title} eyebrow={eyebrow} sous={sous} y={y} marge={marge === 0 ? MARGE : 0} />
      {children}
    </View>
  );

  return (
    <View style={[styles.plein, { backgroundColor: bg }]}>
      <Backdrop />
      <AuDessusDuClavier style={styles.plein}>
        {defile ? (
          <Animated.ScrollView
            ref={page}
            onScroll={suivre}
            scrollEventThrottle={16}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={DEFILER_FERME}
            showsVerticalScrollIndicator={false}
            refreshControl={onRefresh && tirette(rafraichir, gold, haut)}
            contentContainerStyle={marges}
          >
            {entete && <View style={{ marginHorizontal: -marge, marginBottom: 18 }}>{entete}</View>}
            <PageDefilante.Provider value={page}>{colonne}</PageDefilante.Provider>
          </Animated.ScrollView>
        ) : (
          <View style={[styles.plein, marges]}>{colonne}</View>
        )}
      </AuDessusDuClavier>
      <Entete
        titre={title}
        y={y}
        seuil={defile && entete ? 140 : 44}
        retour={retour}
        fermer={fermer}
        droite={droite}
        rafraichir={defile && onRefresh ? rafraichir : undefined}
      />
      {pied && <Pied>{pied}</Pied>}
    </View>
  );
}

const styles = StyleSheet.create({
  plein: { flex: 1 },
  colonne: { width: '100%', maxWidth: LARGEUR_MAX, alignSelf: 'center' },
});
