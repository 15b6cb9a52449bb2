import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent, ViewInstance } from 'react-native';
import {
  type LongPressGestureConfig,
  useLongPressGesture,
  useSimultaneousGestures,
} from 'react-native-gesture-handler';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { creerCanal } from '@/map/canal';
import { MAX_ZOOM, WORLD_H, WORLD_W } from '@/map/monde';
import { useCamera } from '@/map/widgets/camera/useCamera';
import { LARGEUR_MAX } from '@/ui/theme';
import { versIndex } from '../geometrie';
import type { Controleur } from '../usePlan';
import { agirDetail, agirGeneral } from './appuis';
import { cadreDetail } from './detail';
import { APPUI_LONG } from './symboles';

/** The finger that lifts from a long press may still count as a tap. */
const APRES_UNE_POSE = 350;

/** The full-screen map's camera: where it flies, and what its presses do. `haut` is where its area begins. */
export function useCameraPlan(ctl: Controleur, haut: number | null) {
  const { enDetail, index } = ctl;
  const [{ w, h }, setTaille] = useState({ w: 0, h: 0 });
  const [canal] = useState(creerCanal);
  const sLargeur = w ? w / WORLD_W : 0.18;
  /** The scale at which the general map opens, and its symbols have their own size: a desktop's isn't blown up. */
  const sDepart = 1.6 * Math.min(sLargeur, LARGEUR_MAX / WORLD_W);

  const dernier = useRef(ctl);
  const pose = useRef(0);
  useEffect(() => {
    dernier.current = ctl;
  });
  const appuyer = useCallback((x: number, y: number, echelle: number, long: boolean) => {
    if (long) pose.current = Date.now();
    else if (Date.now() - pose.current < APRES_UNE_POSE) return;
    const plan = dernier.current;
    if (plan.enDetail) agirDetail(plan, x, y, echelle, long);
    else agirGeneral(plan, versIndex(x, y), long);
  }, []);

  const camera = useCamera({
    onVue: canal.envoyer,
    onTap: (x, y, echelle) => appuyer(x, y, echelle, false),
    zoomMax: enDetail ? MAX_ZOOM : Math.min(MAX_ZOOM, 3 * sLargeur),
  });
  const { tx, ty, s, poserCadre, voler } = camera;
  const appuiLong = useMemo<LongPressGestureConfig>(
    () => ({
      minDuration: APPUI_LONG,
      maxDistance: 10,
      onActivate: ({ x, y }) => {
        'worklet';
        scheduleOnRN(appuyer, (x - tx.get()) / s.get(), (y - ty.get()) / s.get(), s.get(), true);
      },
    }),
    [appuyer, tx, ty, s],
  );

  useEffect(() => {
    if (w && h) poserCadre({ w, h, haut: 0, bas: h });
  }, [w, h, poserCadre]);

  // When a bar above grows, the land stays under the finger
  const hautConnu = useRef(haut);
  useEffect(() => {
    const ecart = (hautConnu.current ?? haut ?? 0) - (haut ?? 0);
    hautConnu.current = haut;
    if (!ecart) return;
    scheduleOnUI(() => {
      'worklet';
      ty.set(ty.get() + ecart);
    });
  }, [haut, ty]);

  // Not for another height: the bars above grow and shrink all the time while the player draws
  const zone = useRef<ViewInstance>(null);
  const cadree = useRef('');
  const ouverts = enDetail ? ctl.ouverts.join() : '';
  useEffect(() => {
    const but = `${w} ${ouverts} ${!!index}`;
    if (!w || !h || cadree.current === but) return;
    // The chips of the open territories come with the flight: it is made again once their height is told
    cadree.current = Math.abs((zone.current?.getBoundingClientRect?.().height || h) - h) < 2 ? but : '';
    if (!ouverts) return voler(WORLD_W / 2, WORLD_H / 2, sDepart);
    if (!index) return;
    const cadre = cadreDetail(index, ouverts.split(',').map(Number), w, h);
    voler(cadre.x, cadre.y, cadre.s);
  }, [w, h, sDepart, ouverts, index, voler]);

  return {
    zone,
    camera,
    canal,
    sDepart,
    gestes: useSimultaneousGestures(camera.gestes, useLongPressGesture(appuiLong)),
    mesurer: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setTaille({ w: layout.width, h: layout.height }),
  };
}
