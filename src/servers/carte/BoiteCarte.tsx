import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import type { Chargement } from '@/core/useChargement';
import { useT } from '@/i18n/intl';
import { MER } from '@/map/imagerie/couleurs';
import type { CarteTerritoires } from '@/map/imagerie/territoires';
import { EnAttente, Press } from '@/ui';
import { Image } from '@/ui/Image';
import { alpha, R, useTheme } from '@/ui/theme';
import { Calques, type Dessin } from './Calques';
import { valeurSous } from './forces';

type Props = {
  carte: CarteTerritoires;
  dessin: Dessin | null;
  /** The index picture's load, for as long as there is nothing to draw. */
  lecture: Chargement<unknown>;
  /** With null for a tap beside the territories. */
  onToucher: (i: number | null) => void;
};

export function BoiteCarte({ carte, dessin, lecture, onToucher }: Props) {
  const { t } = useT();
  const { trait, voile } = useTheme();
  const largeur = useRef(0);
  // In a browser only the start of a press has a position
  const appui = useRef({ x: Number.NaN, y: Number.NaN });

  function toucher() {
    const valeur = dessin && valeurSous(dessin.index, largeur.current, appui.current.x, appui.current.y);
    if (typeof valeur === 'number')
      onToucher(carte.territoires.some(({ i }) => i === valeur) ? valeur : null);
  }

  return (
    <View
      onLayout={({ nativeEvent }) => {
        largeur.current = nativeEvent.layout.width;
      }}
      style={[
        styles.boite,
        {
          aspectRatio: carte.w / carte.h,
          backgroundColor: dessin ? alpha(MER) : voile,
          boxShadow: `0 0 0 1px ${trait}`,
        },
      ]}
    >
      {dessin ? (
        <Press
          echelle={1}
          voile={1}
          retour="selection"
          accessibilityRole="image"
          accessibilityLabel={t('serveurs.carte.aria')}
          onPressIn={({ nativeEvent }) => {
            appui.current = { x: nativeEvent.locationX, y: nativeEvent.locationY };
          }}
          onPress={toucher}
          style={StyleSheet.absoluteFill}
        >
          <View aria-hidden style={styles.calques}>
            <Image
              source={{ uri: dessin.image }}
              contentFit="fill"
              cachePolicy="none"
              transition={0}
              style={StyleSheet.absoluteFill}
            />
            <Svg
              viewBox={`0 0 ${carte.w} ${carte.h}`}
              width="100%"
              height="100%"
              style={StyleSheet.absoluteFill}
            >
              <Calques dessin={dessin} />
            </Svg>
          </View>
        </Press>
      ) : (
        <EnAttente de={lecture} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  boite: { width: '100%', justifyContent: 'center', borderRadius: R.card, overflow: 'hidden' },
  calques: { flex: 1, pointerEvents: 'none' },
});
