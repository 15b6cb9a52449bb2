// What moves the camera, on the display thread. A worklet isn't hoisted: each stands above its callers.
import {
  cancelAnimation,
  makeMutable,
  type SharedValue,
  withDecay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { RESSORT } from '@/ui/tokens';
import {
  borne,
  bornes,
  type CadreCamera,
  centreZone,
  glisser,
  type Point,
  type Pose,
  pincer,
  poseEntiere,
  poseEnVol,
  tracerVol,
  type Vol,
} from '../../camera';

export const DUREE_VOL = 520;
const DECELERATION = 0.998;
const DOUX = RESSORT.doux;

/** Shared values only, so that a worklet can capture the whole. Records in them are replaced, never changed. */
export const creerMobile = (zoomMax: number) => ({
  tx: makeMutable(0),
  ty: makeMutable(0),
  s: makeMutable(0.18),
  cadre: makeMutable<CadreCamera>({ w: 0, h: 0, haut: 0, bas: 0 }),
  sMin: makeMutable(0.1),
  sMax: makeMutable(zoomMax),
  /** Until then, every new frame shows the whole world. */
  touche: makeMutable(false),
  /** The flight under way, and how far it has come. */
  anim: makeMutable<Vol | null>(null),
  prog: makeMutable(1),
  panActif: makeMutable(false),
  /** The fingers have pinched since the first of them came down, and around which point last. */
  pince: makeMutable(false),
  foyer: makeMutable<Point>({ x: 0, y: 0 }),
  /** Counts the movements that have come to rest: each calls for a view report. */
  repos: makeMutable(0),
});

export type Mobile = ReturnType<typeof creerMobile>;

export function poseDe({ tx, ty, s }: Mobile): Pose {
  'worklet';
  return { tx: tx.get(), ty: ty.get(), s: s.get() };
}

function placer(mobile: Mobile, { tx, ty, s }: Pose) {
  'worklet';
  mobile.s.set(s);
  mobile.tx.set(tx);
  mobile.ty.set(ty);
}

function auRepos({ repos }: Mobile) {
  'worklet';
  repos.set(repos.get() + 1);
}

export function appliquer(mobile: Mobile, progres: number) {
  'worklet';
  const vol = mobile.anim.get();
  if (vol) placer(mobile, poseEnVol(vol, progres));
}

export function immobiliser(mobile: Mobile) {
  'worklet';
  mobile.anim.set(null);
  cancelAnimation(mobile.tx);
  cancelAnimation(mobile.ty);
  cancelAnimation(mobile.prog);
}

/** A finger or a flight takes the camera over. */
export function arreter(mobile: Mobile) {
  'worklet';
  immobiliser(mobile);
  mobile.touche.set(true);
}

function ralentir(temps: number) {
  'worklet';
  return 1 - (1 - temps) ** 3;
}

/** Flies `cible` under the screen point `ancre`; without a target, zooms around that point. */
export function lancer(mobile: Mobile, ancre: Point, cible: Point | null, echelle: number) {
  'worklet';
  arreter(mobile);
  const s1 = borne(echelle, mobile.sMin.get(), mobile.sMax.get());
  const atterrir = (fini?: boolean) => {
    'worklet';
    if (!fini) return;
    appliquer(mobile, 1);
    mobile.anim.set(null);
    auRepos(mobile);
  };
  mobile.prog.set(0);
  mobile.anim.set(tracerVol(poseDe(mobile), mobile.cadre.get(), ancre, cible, s1));
  mobile.prog.set(
    cible
      ? withTiming(1, { duration: DUREE_VOL, easing: ralentir }, atterrir)
      : withSpring(1, DOUX, atterrir),
  );
}

export function encadrer(mobile: Mobile, cadre: CadreCamera) {
  'worklet';
  mobile.cadre.set(cadre);
  const entiere = poseEntiere(cadre);
  if (!entiere) return;
  mobile.sMin.set(entiere.s);
  if (!mobile.touche.get()) {
    placer(mobile, entiere);
    auRepos(mobile);
  } else if ((mobile.anim.get()?.s1 ?? mobile.s.get()) < 0.999 * entiere.s) {
    lancer(mobile, centreZone(cadre), null, entiere.s);
  }
}

/** An axis springs back into its bounds; inside them it glides on, when it has a speed. */
function lacherAxe(mobile: Mobile, axe: SharedValue<number>, min: number, max: number, velocity: number) {
  'worklet';
  const finir = (fini?: boolean) => {
    'worklet';
    if (fini) auRepos(mobile);
  };
  const dedans = borne(axe.get(), min, max);
  if (dedans !== axe.get()) axe.set(withSpring(dedans, DOUX, finir));
  else if (velocity) axe.set(withDecay({ velocity, deceleration: DECELERATION, clamp: [min, max] }, finir));
  else auRepos(mobile);
}

/** The fingers have left, at a speed in pixels a second. */
export function lacher(mobile: Mobile, vitesse: Point) {
  'worklet';
  if (mobile.anim.get()) return;
  const s = mobile.s.get();
  if (s > mobile.sMax.get() || s < mobile.sMin.get()) {
    lancer(mobile, mobile.foyer.get(), null, s);
    return;
  }
  const { x0, x1, y0, y1 } = bornes(mobile.cadre.get(), s);
  lacherAxe(mobile, mobile.tx, x0, x1, vitesse.x);
  lacherAxe(mobile, mobile.ty, y0, y1, vitesse.y);
}

export function suivreDoigt(mobile: Mobile, dx: number, dy: number) {
  'worklet';
  const vol = mobile.anim.get();
  if (vol) {
    mobile.anim.set({ ...vol, px: vol.px + dx, py: vol.py + dy });
    return;
  }
  const { tx, ty, s } = poseDe(mobile);
  const { x0, x1, y0, y1 } = bornes(mobile.cadre.get(), s);
  mobile.tx.set(glisser(tx, dx, x0, x1));
  mobile.ty.set(glisser(ty, dy, y0, y1));
}

export function suivrePince(mobile: Mobile, facteur: number, foyer: Point) {
  'worklet';
  if (mobile.anim.get()) return;
  placer(
    mobile,
    pincer(poseDe(mobile), facteur, foyer, { sMin: mobile.sMin.get(), sMax: mobile.sMax.get() }),
  );
  mobile.foyer.set(foyer);
}
