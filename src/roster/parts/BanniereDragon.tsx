/*
 * Shows a dragon's full-length pictures in a sideways pager, with a dot for each when there are
 * several. The frame measures itself first, and that width sizes the pictures and turns the scroll
 * offset into a page number. The page then picks the dot that stretches. A dragon without such
 * pictures gets its thumbnail instead.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';
import { borner } from '@/core/borner';
import { imageSite } from '@/core/config';
import { COULEUR_RARETE, type DragonCatalogue } from '@/data/dragons';
import { DragonThumb } from '@/game/DragonThumb';
import { DISTANTS, HEADS } from '@/game/images';
import { useT } from '@/i18n/intl';
import { BARRE_H } from '@/ui';
import { Image } from '@/ui/Image';
import { LARGEUR_MAX, MARGE, R, RESSORT } from '@/ui/theme';

/** The dragon at full length, one picture after the other. */
export function DragonBanniere({ d, nom }: { d: DragonCatalogue; nom: string }) {
  const { t } = useT();
  // The banner begins below the safe area plus the height of the bar, so neither covers the
  // picture.
  const { top } = useSafeAreaInsets();
  // 0 until the first layout. The 2 taken off there are the frame's borders, one on each side, so
  // a picture fills exactly one page of the pager.
  const [largeur, setLargeur] = useState(0);
  const [page, setPage] = useState(0);
  const couleur = COULEUR_RARETE[d.rarity];
  // Matches on the start of the file name, so several pictures of one dragon come out in the order
  // of the list. This `nom` is a file name and hides the prop within the callback.
  const images = DISTANTS.official.filter((nom) => nom.startsWith(`${d.id}-fullbody`));
  const plusieurs = images.length > 1;
  // Keeps the 650 × 293 shape: a width of 328 gives a height of 148. Before the layout, 160 holds
  // the place.
  const taille = { width: largeur, height: largeur ? Math.round((largeur * 293) / 650) : 160 };

  return (
    <View style={{ paddingTop: top + BARRE_H + 4, paddingHorizontal: MARGE }}>
      <View
        style={[styles.cadre, { borderColor: `${couleur}54` }]}
        onLayout={(e) => setLargeur(Math.round(e.nativeEvent.layout.width) - 2)}
      >
        <LinearGradient colors={['#3a2c1c', '#17120c']} style={StyleSheet.absoluteFill} />
        <Lueur />
        <View style={[styles.tranche, { backgroundColor: couleur }]} />
        {images.length > 0 ? (
          <ScrollView
            horizontal
            pagingEnabled
            scrollEnabled={plusieurs}
            showsHorizontalScrollIndicator={false}
            scrollEventThrottle={32}
            onScroll={({ nativeEvent }) => {
              // Before the layout, dividing by a width of 0 would give NaN or Infinity as the
              // page.
              if (!largeur) return;
              // Rounding changes the dot halfway through a swipe: at width 328, an offset of 150
              // is still page 0 and 170 is page 1.
              const vue = Math.round(nativeEvent.contentOffset.x / largeur);
              // A bounce past either end gives a page outside the list, hence the bounds.
              setPage(borner(vue, 0, images.length - 1));
            }}
            style={{ marginTop: 14, marginBottom: plusieurs ? 34 : 18 }}
          >
            {images.map((image, i) => (
              <Image
                key={image}
                source={imageSite(`official/${image}`)}
                // its head, until the picture is there
                placeholder={HEADS[d.id]}
                placeholderContentFit="contain"
                contentFit="contain"
                transition={220}
                priority={i === 0 ? 'high' : 'low'}
                accessibilityLabel={nom}
                style={taille}
              />
            ))}
          </ScrollView>
        ) : (
          <DragonThumb d={d} taille={132} rond={false} style={styles.tete} />
        )}
        {plusieurs && (
          <View style={styles.points}>
            {images.map((image, i) => (
              <Point
                key={image}
                actif={i === page}
                couleur={couleur}
                label={t('dragon.img.dot', { n: i + 1 })}
              />
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

/** Gold light behind the dragon. */
const Lueur = () => (
  <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
    <Defs>
      <RadialGradient id="lueur" cx="50%" cy="50%" rx="50%" ry="55%">
        <Stop offset="0" stopColor="#C99A3E" stopOpacity={0.42} />
        <Stop offset="1" stopColor="#C99A3E" stopOpacity={0} />
      </RadialGradient>
    </Defs>
    <Rect width="100%" height="100%" fill="url(#lueur)" />
  </Svg>
);

/**
 * One dot of the pager, 20 wide when its picture is in view and 6 otherwise. The colour switches
 * at once while the width springs.
 */
function Point({ actif, couleur, label }: { actif: boolean; couleur: string; label: string }) {
  // Starts at its final width, so nothing moves on the first draw.
  const largeur = useSharedValue(actif ? 20 : 6);
  useEffect(() => {
    largeur.set(withSpring(actif ? 20 : 6, RESSORT.vif));
  }, [actif, largeur]);
  // Reads the shared value in a worklet, so the spring runs without drawing the component again.
  const anime = useAnimatedStyle(() => ({ width: largeur.get() }));
  return (
    <Animated.View
      accessibilityLabel={label}
      style={[styles.point, { backgroundColor: actif ? couleur : 'rgba(255,255,255,.45)' }, anime]}
    />
  );
}

/**
 * `points` lets touches through, so a swipe that starts on the dots still turns the page. The dots
 * reach 20 above the frame's bottom edge, within the margin of 34 kept under the pictures when
 * there are several.
 */
const styles = StyleSheet.create({
  cadre: {
    width: '100%',
    maxWidth: LARGEUR_MAX,
    alignSelf: 'center',
    borderWidth: 1,
    borderRadius: R.card,
    overflow: 'hidden',
  },
  tranche: { height: 4 },
  tete: { alignSelf: 'center', marginVertical: 22, backgroundColor: 'transparent', borderRadius: 0 },
  points: {
    position: 'absolute',
    bottom: 14,
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 6,
    pointerEvents: 'none',
  },
  point: { height: 6, borderRadius: 3 },
});
