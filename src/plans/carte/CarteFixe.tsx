/*
 * Lays out the page's map at a fixed place and turns presses on it into plan actions. The width
 * measured by `onLayout` runs through all of it: the general map uses it to turn a press into
 * index pixels, the detail map to work out which part of the world fits its frame. Until `carte`
 * and `index` are there, a waiting box stands in for both. In detail, the computed view serves
 * twice, to draw the world and to read presses back, so the two must stay in step.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import Svg from 'react-native-svg';
import { borner } from '@/core/borner';
import { PlanMonde } from '@/map/widgets/PlanMonde';
import { EnAttente } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { Symbole } from '../parts/Symbole';
import type { PropsPlan } from '../usePlan';
import { agirDetail, agirGeneral } from './appuis';
import { BoutonCarte, BoutonTerminer, ToastTrace } from './boutons';
import { CalqueGeneral } from './CalqueGeneral';
import { CoucheDetail } from './CoucheDetail';
import { cadreDetail } from './detail';
import type { Vue } from './Fenetre';
import { Peinture } from './Peinture';
import { PucesOuverts } from './PucesOuverts';
import { Surface } from './Surface';
import { MER_PEINTE, MER_PROFONDE } from './symboles';
import { useFondPlan } from './useFondPlan';

/** The map on the plan's page: the whole kingdom, or the open territories. It neither pans nor zooms. */
export function CarteFixe({ ctl }: PropsPlan) {
  const { trait } = useTheme();
  // Zero until the first layout; presses are ignored and the detail view stays null till then, as
  // both would divide by it or by a scale drawn from it.
  const [largeur, setLargeur] = useState(0);
  const { t, carte, index, enDetail } = ctl;
  // The inner view is the one measured, since the outer one is wider by its border on both sides.
  return (
    <View style={[styles.carte, { borderColor: trait }]}>
      {enDetail && <PucesOuverts ctl={ctl} />}
      <View onLayout={({ nativeEvent }) => setLargeur(nativeEvent.layout.width)}>
        {!carte || !index ? (
          <View style={styles.attente}>
            <EnAttente de={ctl.attenteCarte} />
          </View>
        ) : (
          <>
            {enDetail ? (
              <DetailCadre ctl={ctl} largeur={largeur} />
            ) : (
              <CarteGenerale ctl={ctl} largeur={largeur} {...index} />
            )}
            <View style={styles.coin}>
              <BoutonCarte label={t('plans.pleinEcran')} onPress={() => ctl.setPlein(true)}>
                <Symbole nom="plein" />
              </BoutonCarte>
            </View>
            <View style={styles.bas}>
              <ToastTrace ctl={ctl} />
              <BoutonTerminer ctl={ctl} />
            </View>
          </>
        )}
      </View>
    </View>
  );
}

function CarteGenerale({ ctl, largeur, w, h }: PropsPlan & { largeur: number; w: number; h: number }) {
  // The surface keeps the ratio w / h, so one factor, w / largeur, serves both axes: with w = 500
  // shown 250 wide, a press at (100, 60) falls on index pixel (200, 120).
  return (
    <Surface
      label={ctl.t('plans.aria')}
      onAppui={([x, y], long) => largeur && agirGeneral(ctl, [(x * w) / largeur, (y * w) / largeur], long)}
      style={{ aspectRatio: w / h, backgroundColor: MER_PEINTE }}
    >
      <Peinture uri={useFondPlan(ctl)} place={styles.toute} />
      <Svg width="100%" height="100%" viewBox={`0 0 ${w} ${h}`} style={styles.toute}>
        <CalqueGeneral ctl={ctl} />
      </Svg>
    </Surface>
  );
}

function DetailCadre({ ctl, largeur }: PropsPlan & { largeur: number }) {
  const { index, ouverts } = ctl;
  // A window 800 high gives a frame of 448.
  const hauteur = Math.round(borner(0.56 * useWindowDimensions().height, 320, 560));
  const vue = useMemo(() => {
    if (!index || !largeur) return null;
    const { x, y, s } = cadreDetail(index, ouverts, largeur, hauteur);
    // Half the frame in world units: 360 pixels at s = 0.5 give dx = 360, hence a box 720 units
    // wide that fills the frame exactly.
    const [dx, dy] = [largeur / (2 * s), hauteur / (2 * s)];
    return { x0: x - dx, y0: y - dy, x1: x + dx, y1: y + dy, s };
  }, [index, ouverts, largeur, hauteur]);
  return (
    <Surface
      label={ouverts.map(ctl.nom).join(', ')}
      onAppui={([x, y], long) => vue && agirDetail(ctl, vue.x0 + x / vue.s, vue.y0 + y / vue.s, vue.s, long)}
      style={{ height: hauteur, backgroundColor: MER_PROFONDE }}
    >
      {vue && <MondeFixe key={`${vue.x0} ${vue.y0} ${vue.s}`} ctl={ctl} vue={vue} />}
    </Surface>
  );
}

/** Reads its view once: give it a key. */
function MondeFixe({ ctl, vue }: PropsPlan & { vue: Vue }) {
  const { geo, index } = ctl;
  // The initialiser runs on mount alone, so a changed view would leave these values behind. The
  // caller's key holds x0, y0 and s, the three numbers they are made from, and so mounts a new
  // world.
  const [{ tx, ty, s }] = useState(() => ({
    tx: makeMutable(-vue.x0 * vue.s),
    ty: makeMutable(-vue.y0 * vue.s),
    s: makeMutable(vue.s),
  }));
  return (
    <PlanMonde tx={tx} ty={ty} s={s}>
      {geo && index && <CoucheDetail {...{ ctl, geo, index, vue, s }} />}
    </PlanMonde>
  );
}

const styles = StyleSheet.create({
  carte: { overflow: 'hidden', borderRadius: R.card, borderWidth: 1 },
  attente: { aspectRatio: 519 / 827, justifyContent: 'center', padding: 16 },
  toute: { position: 'absolute', left: 0, top: 0, right: 0, bottom: 0 },
  coin: { position: 'absolute', top: 8, right: 8 },
  bas: {
    position: 'absolute',
    left: 12,
    right: 12,
    bottom: 12,
    alignItems: 'center',
    gap: 8,
    pointerEvents: 'box-none',
  },
});
