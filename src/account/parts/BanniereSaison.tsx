/*
 * Shows a tappable banner that leads to the season page, with a second link inside it to the
 * factions. The picture lies behind as an absolute layer, and the text sits in a gradient that
 * darkens downwards to keep it readable. Both layers fade towards the same night colour that the
 * banner has as its background, which is why the colours are literals here and don't come from the
 * theme, apart from the small ember dot.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { imageSite } from '@/core/config';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Button, Press, Txt } from '@/ui';
import { Image } from '@/ui/Image';
import { R, useTheme } from '@/ui/theme';

const NUIT = '#0B0907';
/**
 * The same colour as NUIT (0B0907 is 11, 9, 7) with no opacity. A gradient between the two changes
 * only in opacity; if NUIT changes, this and the other rgba(11,9,7) values have to follow.
 */
const CLAIR = 'rgba(11,9,7,0)';

/** Announces season 4. It is dark in both themes, with or without its picture. */
export function BanniereSaison() {
  const { t } = useT();
  const { ember } = useTheme();
  // Shared by the whole banner and its main button, so both lead to the same page.
  const decouvrir = () => ouvrir('/saison-4');
  return (
    <Press conteneur echelle={0.985} voile={0.96} style={styles.banniere} onPress={decouvrir}>
      <Paysage />
      <LinearGradient
        colors={[CLAIR, 'rgba(11,9,7,.55)', 'rgba(11,9,7,.96)']}
        locations={[0, 0.45, 0.8]}
        style={styles.contenu}
      >
        <View style={styles.pastille}>
          <View style={[styles.braise, { backgroundColor: ember }]} />
          <Txt v="eyebrow" c="blanc">
            {t('home.s4.eyebrow')}
          </Txt>
        </View>
        <Txt v="h1" c="blanc" accessibilityRole="header" aria-level={2} style={styles.titre}>
          {t('home.s4.title')}
        </Txt>
        <Txt v="small" color="rgba(255,255,255,.78)">
          {t('home.s4.body')}
        </Txt>
        <View style={styles.actions}>
          <Button taille="s" iconeFin="fleche" label={t('home.s4.cta')} onPress={decouvrir} />
          <Press style={styles.factions} onPress={() => ouvrir('/factions')}>
            <Txt v="label" c="blanc">
              {t('home.s4.cta2')}
            </Txt>
          </Press>
        </View>
      </LinearGradient>
    </Press>
  );
}

/** The picture before a sky of embers, which stands alone while it is missing. */
function Paysage() {
  // Later siblings paint over earlier ones, so the order matters: embers, picture, then the fade.
  // The fade is clear down to 60% of the height, 114 of 190, and reaches NUIT at the bottom edge,
  // where it meets the banner's background without a visible line.
  return (
    <View style={styles.paysage}>
      <LinearGradient
        colors={['#B4481F', '#5A2814', NUIT]}
        start={{ x: 1, y: 0.1 }}
        end={{ x: 0.2, y: 0.9 }}
        style={StyleSheet.absoluteFill}
      />
      <Image
        source={imageSite('official/moondancer-accueil.webp')}
        contentFit="cover"
        contentPosition="top right"
        transition={200}
        style={styles.image}
      />
      <LinearGradient colors={[CLAIR, NUIT]} locations={[0.6, 1]} style={StyleSheet.absoluteFill} />
    </View>
  );
}

/**
 * The picture layer is absolute and adds no height, so contenu alone decides how tall the banner
 * is. Its top padding of 128 lets the text begin 62 above the end of the 190 high picture; change
 * one of these and the overlap moves. The hidden overflow clips the picture to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  banniere: { borderRadius: R.card, overflow: 'hidden', backgroundColor: NUIT },
  paysage: { position: 'absolute', top: 0, left: 0, right: 0, height: 190 },
  image: { alignSelf: 'flex-end', width: '92%', maxWidth: 400, height: '100%', opacity: 0.95 },
  contenu: { gap: 8, paddingTop: 128, paddingHorizontal: 18, paddingBottom: 18 },
  pastille: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 7,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: R.pill,
    backgroundColor: 'rgba(11,9,7,.55)',
  },
  braise: { width: 6, height: 6, borderRadius: 3 },
  titre: { fontSize: 25, lineHeight: 28 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 6 },
  factions: {
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: R.pill,
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,.34)',
    backgroundColor: 'rgba(255,255,255,.12)',
  },
});
