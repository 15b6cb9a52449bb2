import { useIsFocused } from 'expo-router';
import { useState } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { partagerFichier } from '@/platform/fichier';
import { Press, Txt } from '@/ui';
import { Image } from '@/ui/Image';
import { R } from '@/ui/theme';
import { BLANC, ENCRE } from '../carte/symboles';
import { Fermer } from '../parts/Fermer';
import type { PropsPlan } from '../usePlan';
import { adresseData, type ClePlanche, enFichier, type ImagePlan } from './images';
import { Alerte } from './parts/Alerte';
import { titreDe } from './texteDiscord';

/** The plan's pictures in a window of their own, each with its button. */
export function ApercuImages({ ctl }: PropsPlan) {
  const devant = useIsFocused();
  return devant && ctl.apercuImage && <Galerie ctl={ctl} images={ctl.apercuImage} />;
}

function Galerie({ ctl, images }: PropsPlan & { images: ImagePlan[] }) {
  const { t, fermerImage } = ctl;
  const { top, bottom } = useSafeAreaInsets();
  const [dernier, setDernier] = useState<{ cle: ClePlanche; etat: 'envoi' | 'ok' | 'erreur' } | null>(null);

  async function partager(image: ImagePlan) {
    setDernier({ cle: image.cle, etat: 'envoi' });
    const ok = await partagerFichier(enFichier(image), titreDe(ctl)).catch(() => false);
    setDernier({ cle: image.cle, etat: ok ? 'ok' : 'erreur' });
    if (ok) ctl.flash('image');
  }

  return (
    <Modal
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={fermerImage}
    >
      <View style={[styles.fond, { paddingTop: top }]}>
        <View style={[styles.colonne, styles.entete]}>
          <Txt v="h3" c="blanc" accessibilityRole="header" style={styles.souple}>
            {t('plans.imagesTitre', { n: images.length })}
          </Txt>
          <Fermer label={t('plans.fermer')} couleur={BLANC} cote={44} onPress={fermerImage} />
        </View>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.colonne, styles.images, { paddingBottom: bottom + 24 }]}
        >
          {images.map((image) => {
            const etat = dernier?.cle === image.cle && dernier.etat;
            return (
              <View key={image.cle} style={styles.bloc}>
                <Txt v="smallB" color="rgba(255,255,255,.8)">
                  {image.nom}
                </Txt>
                <Press
                  disabled={dernier?.etat === 'envoi'}
                  onPress={() => partager(image)}
                  style={styles.bouton}
                >
                  <Txt v="bodyB" center color={ENCRE} numberOfLines={2}>
                    {`${etat === 'ok' ? '✓' : '📲'} ${etat === 'envoi' ? '…' : t('plans.imagePhotos')}`}
                  </Txt>
                </Press>
                {etat === 'erreur' && <Alerte>{t('plans.erreur')}</Alerte>}
                <Image
                  source={{ uri: adresseData(image) }}
                  accessibilityLabel={image.nom}
                  contentFit="contain"
                  cachePolicy="none"
                  style={[styles.image, { aspectRatio: image.w / image.h }]}
                />
              </View>
            );
          })}
        </ScrollView>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  fond: { flex: 1, backgroundColor: '#14110D' },
  colonne: { width: '100%', maxWidth: 448, alignSelf: 'center', paddingHorizontal: 16 },
  entete: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  souple: { flex: 1 },
  images: { gap: 22 },
  bloc: { gap: 8 },
  bouton: {
    minHeight: 46,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: R.pill,
    backgroundColor: BLANC,
  },
  image: { width: '100%', borderRadius: R.row, backgroundColor: ENCRE },
});
