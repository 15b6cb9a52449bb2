import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import type { Boite } from '@/map/monde';
import { MX, MY, versIndex } from '../geometrie';

/** A rectangle of the world, and the screen pixels of one of its units. */
export type Vue = Boite & { s: number };
type Taille = { w: number; h: number };

/** Where the index picture lies in the world. */
export const placeIndex = ({ w, h }: Taille) =>
  ({ position: 'absolute', left: MX(0), top: MY(0), width: 4 * w, height: 4 * h }) as const;

/** The index pixels under a view: one at least. */
export function fenetreDe(vue: Boite, { w, h }: Taille): Boite {
  const [gauche, haut] = versIndex(vue.x0, vue.y0);
  const [droite, bas] = versIndex(vue.x1, vue.y1);
  const [x0, y0] = [Math.max(0, Math.floor(gauche)), Math.max(0, Math.floor(haut))];
  return {
    x0,
    y0,
    x1: Math.max(x0 + 1, Math.min(w, Math.ceil(droite))),
    y1: Math.max(y0 + 1, Math.min(h, Math.ceil(bas))),
  };
}

/** A drawing in index pixels inside the world: as large as the view only, and as sharp as the screen. */
export function Fenetre({
  boite: { x0, y0, x1, y1 },
  s,
  children,
}: {
  boite: Boite;
  s: number;
  children: ReactNode;
}) {
  const taille = { width: 4 * (x1 - x0) * s, height: 4 * (y1 - y0) * s };
  return (
    <View style={[styles.fenetre, taille, { left: MX(x0), top: MY(y0), transform: [{ scale: 1 / s }] }]}>
      <Svg {...taille} viewBox={`${x0} ${y0} ${x1 - x0} ${y1 - y0}`}>
        {children}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ fenetre: { position: 'absolute', transformOrigin: '0 0' } });
