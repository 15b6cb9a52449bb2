import { LinearGradient } from 'expo-linear-gradient';
import { useIsFocused, useRouter } from 'expo-router';
import { type ReactNode, useEffect } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/intl';
import { Txt } from '../texte/Txt';
import { alpha, F, LARGEUR_MAX, useTheme } from '../theme';
import { BoutonBarre } from './BoutonBarre';
import { BARRE_H } from './bas';
import type { useRafraichir } from './rafraichir';
import { replier } from './replier';
import { usePeutRevenir } from './usePeutRevenir';

type Props = {
  titre?: string;
  /** How far the page has scrolled. */
  y: SharedValue<number>;
  /** Where the compact title begins to show. */
  seuil?: number;
  /** Whether the back button shows; by default when the stack can go back. */
  retour?: boolean;
  fermer?: boolean;
  droite?: ReactNode;
  /** Shown as a button where nobody can pull a page down. */
  rafraichir?: ReturnType<typeof useRafraichir>;
};

/** A browser shows the page's title on its tab, in its history and in its bookmarks. */
function useTitreDuNavigateur(titre?: string) {
  const { t } = useT();
  const nom = t('common.appName');
  const actif = useIsFocused();
  useEffect(() => {
    if (Platform.OS === 'web' && actif) document.title = titre && titre !== nom ? `${titre} · ${nom}` : nom;
  }, [actif, titre, nom]);
}

/** The header that floats over a page: clear at its top, with a soft background once it has scrolled. */
export function Entete({ titre, y, seuil = 44, retour, fermer, droite, rafraichir }: Props) {
  const { rgb, ink } = useTheme();
  const { t } = useT();
  const { top } = useSafeAreaInsets();
  const router = useRouter();
  const peutRevenir = usePeutRevenir();
  useTitreDuNavigateur(titre);
  const fond = useAnimatedStyle(() => ({ opacity: replier(y.get(), seuil).fond }));
  const compact = useAnimatedStyle(() => {
    const { titre: opacity, montee } = replier(y.get(), seuil);
    return { opacity, transform: [{ translateY: montee }] };
  });

  return (
    <View style={[styles.calque, { height: top + BARRE_H + 22 }]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.inerte, fond]}>
        <LinearGradient
          colors={[alpha(rgb.bg2), alpha(rgb.bg2, 0.94), alpha(rgb.bg2, 0)]}
          locations={[0, 0.62, 1]}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <View style={[styles.barre, { marginTop: top }]}>
        <View style={styles.gauche}>
          {(retour ?? peutRevenir) && (
            <BoutonBarre
              icone={fermer ? 'fermer' : 'chevronG'}
              label={t(fermer ? 'plans.fermer' : 'dragon.notFoundBack')}
              onPress={() => (router.canGoBack() ? router.back() : router.replace('/'))}
            />
          )}
        </View>
        {/* a screen reader finds the title in the page */}
        <Animated.View aria-hidden style={[styles.centre, styles.inerte, compact]}>
          {!!titre && (
            <Txt numberOfLines={1} color={ink} style={styles.titre}>
              {titre}
            </Txt>
          )}
        </Animated.View>
        <View style={styles.droite}>
          {Platform.OS === 'web' && rafraichir && (
            <BoutonBarre
              icone="rafraichir"
              label={t('reco.controls.refresh')}
              occupe={rafraichir.demande}
              onPress={rafraichir.demander}
            />
          )}
          {droite}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  calque: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  inerte: { pointerEvents: 'none' },
  barre: {
    width: '100%',
    // its buttons stand over the edges of the page's column
    maxWidth: LARGEUR_MAX + 24,
    height: BARRE_H,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    paddingHorizontal: 12,
    pointerEvents: 'box-none',
  },
  gauche: { minWidth: 44, alignItems: 'flex-start', pointerEvents: 'box-none' },
  centre: { flex: 1, alignItems: 'center', paddingHorizontal: 8 },
  titre: { fontFamily: F.serif, fontSize: 16.5, letterSpacing: 0.2 },
  droite: {
    minWidth: 44,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 8,
    pointerEvents: 'box-none',
  },
});
