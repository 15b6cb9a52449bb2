import { useEffect, useMemo, useRef, useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import { type CadreCamera, centreZone, sertEncore, type VueCarte, vueDe } from '../../camera';
import { MAX_ZOOM } from '../../monde';
import { appliquer, creerMobile, encadrer, immobiliser, lancer, type Mobile } from './mouvements';
import { type SurTap, useGestes } from './useGestes';

type Options = { onVue: (vue: VueCarte) => void; onTap: SurTap; zoomMax?: number };

/** A listener, where a reaction would leave the styles that were made before it one frame behind the others. */
function suivreVols(mobile: Mobile) {
  'worklet';
  mobile.prog.addListener(0, (progres) => appliquer(mobile, progres));
}

function eteindre(mobile: Mobile) {
  'worklet';
  immobiliser(mobile);
  mobile.prog.removeListener(0);
}

/** Tells the script thread of a view when the last one no longer serves, and when a movement comes to rest. */
function useRapports({ tx, ty, s, cadre, repos }: Mobile, onVue: Options['onVue']) {
  const envoye = useSharedValue<VueCarte | null>(null);
  useAnimatedReaction(
    () => ({ vue: vueDe({ tx: tx.get(), ty: ty.get(), s: s.get() }, cadre.get()), repos: repos.get() }),
    (etat, avant) => {
      const { vue } = etat;
      if (!vue.w || !vue.h) return;
      const derniere = envoye.get();
      if (derniere && etat.repos === avant?.repos && sertEncore(derniere, vue)) return;
      envoye.set(vue);
      scheduleOnRN(onVue, vue);
    },
  );
}

const commandes = (mobile: Mobile) => ({
  /** To call whenever the gesture area or its free band changes. */
  poserCadre: (cadre: CadreCamera) => scheduleOnUI(encadrer, mobile, cadre),

  /** Flies a world point under a point of the area, by default the centre of the band. */
  voler: (x: number, y: number, echelle: number, px?: number, py?: number) =>
    scheduleOnUI(() => {
      'worklet';
      const centre = centreZone(mobile.cadre.get());
      lancer(mobile, { x: px ?? centre.x, y: py ?? centre.y }, { x, y }, echelle);
    }),

  /** Multiplies the scale, around the centre of the band. */
  zoomer: (facteur: number) =>
    scheduleOnUI(() => {
      'worklet';
      lancer(mobile, centreZone(mobile.cadre.get()), null, mobile.s.get() * facteur);
    }),
});

/** A camera over the world. Moving it draws nothing anew: only its view reports and taps reach React. */
export function useCamera({ zoomMax = MAX_ZOOM, ...rappels }: Options) {
  const [mobile] = useState(() => creerMobile(zoomMax));
  const derniers = useRef(rappels);
  useEffect(() => {
    derniers.current = rappels;
  });
  const [{ onVue, onTap }] = useState<Options>(() => ({
    onVue: (vue) => derniers.current.onVue(vue),
    onTap: (...tap) => derniers.current.onTap(...tap),
  }));

  useEffect(() => mobile.sMax.set(zoomMax), [mobile, zoomMax]);
  useEffect(() => {
    scheduleOnUI(suivreVols, mobile);
    return () => scheduleOnUI(eteindre, mobile);
  }, [mobile]);
  useRapports(mobile, onVue);

  const { tx, ty, s, cadre } = mobile;
  return {
    tx,
    ty,
    s,
    cadre,
    gestes: useGestes(mobile, onTap),
    ...useMemo(() => commandes(mobile), [mobile]),
  };
}

/** The record is new at each render; its members, but for `gestes`, never change. */
export type CameraCarte = ReturnType<typeof useCamera>;
