/*
 * Shows the plan's map under a camera moved by gestures and buttons. `useCameraPlan` supplies the
 * shared values that move the world, and the channel from which `Monde` takes the views it draws
 * for. `Monde` then picks the detail layer or the general one, each drawn for that view and
 * carried along by the camera until the next. The gesture view is mounted even before the data
 * arrive, so it can be measured while the waiting box covers it.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';
import type { Canal } from '@/map/canal';
import type { IndexTerritoires } from '@/map/imagerie/territoires';
import { useVue } from '@/map/widgets/camera/useVue';
import { PlanMonde } from '@/map/widgets/PlanMonde';
import { EnAttente, Icon } from '@/ui';
import { useTheme } from '@/ui/theme';
import type { PropsPlan } from '../usePlan';
import { BoutonCarte } from './boutons';
import { CalqueGeneral } from './CalqueGeneral';
import { CoucheDetail } from './CoucheDetail';
import { Fenetre, fenetreDe, placeIndex, type Vue } from './Fenetre';
import { Peinture } from './Peinture';
import { MER_PEINTE, MER_PROFONDE } from './symboles';
import { useCameraPlan } from './useCameraPlan';
import { useFondPlan } from './useFondPlan';

/** The map under a camera, with its zoom buttons. It takes the height that is left; its children lie over it. */
export function CarteMobile({ ctl, children }: PropsPlan & { children: ReactNode }) {
  // Top of the zone within its parent, null before the first layout; the camera hook receives it
  // either way.
  const [haut, setHaut] = useState<number | null>(null);
  const { t, enDetail } = ctl;
  const { ink } = useTheme();
  const { zone, camera, canal, sDepart, gestes, mesurer } = useCameraPlan(ctl, haut);
  // The sea colour and the end of the waiting box both hang on this. `Monde` tests the same two
  // values, and draws nothing without them.
  const prete = ctl.geo && ctl.index;
  return (
    <View ref={zone} style={styles.zone} onLayout={({ nativeEvent }) => setHaut(nativeEvent.layout.y)}>
      <GestureDetector gesture={gestes}>
        <View
          accessibilityRole="image"
          accessibilityLabel={t('plans.aria')}
          onLayout={mesurer}
          style={[styles.zone, prete && { backgroundColor: enDetail ? MER_PROFONDE : MER_PEINTE }]}
        >
          <PlanMonde tx={camera.tx} ty={camera.ty} s={camera.s}>
            <Monde ctl={ctl} canal={canal} s={camera.s} sDepart={sDepart} />
          </PlanMonde>
        </View>
      </GestureDetector>
      {!prete && (
        <View style={[StyleSheet.absoluteFill, styles.attente]}>
          <EnAttente de={ctl.attenteCarte} />
        </View>
      )}
      <View style={styles.zoom}>
        <BoutonCarte label={t('plans.agrandir')} onPress={() => camera.zoomer(1.5)}>
          <Icon name="ajouter" size={20} color={ink} />
        </BoutonCarte>
        <BoutonCarte label={t('plans.reduire')} onPress={() => camera.zoomer(1 / 1.5)}>
          <Icon name="moins" size={20} color={ink} />
        </BoutonCarte>
      </View>
      {children}
    </View>
  );
}

function Monde({
  ctl,
  canal,
  s,
  sDepart,
}: PropsPlan & { canal: Canal; s: SharedValue<number>; sDepart: number }) {
  // Read here and not in `CarteMobile`, so that a new view need not render the gestures and
  // buttons again.
  const vue = useVue(canal);
  const { geo, index } = ctl;
  if (!vue || !geo || !index) return null;
  if (ctl.enDetail) return <CoucheDetail {...{ ctl, geo, index, vue, s }} />;
  // Zoom relative to the starting scale: a view at 0.6 after a start at 0.2 gives 3.
  return <CoucheGenerale ctl={ctl} index={index} vue={vue} zoom={vue.s / sDepart} />;
}

function CoucheGenerale({
  ctl,
  index,
  vue,
  zoom,
}: PropsPlan & { index: IndexTerritoires; vue: Vue; zoom: number }) {
  // Kept between renders because `Peinture` is memoised and compares this object by identity; a
  // new one for each view would render the picture again.
  const place = useMemo(() => placeIndex(index), [index]);
  return (
    <>
      <Peinture uri={useFondPlan(ctl)} place={place} />
      <Fenetre boite={fenetreDe(vue, index)} s={vue.s}>
        <CalqueGeneral ctl={ctl} zoom={zoom} />
      </Fenetre>
    </>
  );
}

const styles = StyleSheet.create({
  zone: { flex: 1, overflow: 'hidden' },
  attente: { justifyContent: 'center', padding: 16 },
  zoom: { position: 'absolute', top: 8, right: 8, gap: 6 },
});
