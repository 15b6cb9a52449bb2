/*
 * Draws an order in the detail view in two halves that live in different spaces. `LigneOrdre`
 * works inside the SVG in index pixels and turns screen sizes into them with `px`; `MarquesOrdre`
 * places anchored views whose counter-scale lets it use screen pixels directly. Both get their
 * points from `situer`, with the same lift above the ground, so the line meets the rings. The
 * draft goes through the same code, told apart by a null number.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { G, Path, Polygon } from 'react-native-svg';
import { Ancre, useContreEchelle } from '@/map/widgets/Ancre';
import { type Geo, MX, MY, type Position, posPoint } from '../geometrie';
import { enLigne, type Genre, type PointPlan, surface } from '../modele';
import { Disque } from '../parts/Disque';
import { hauteurMarque } from './detail';
import { BLANC } from './symboles';
import { ligneDroite, milieu } from './traits';

/** An order, or the drawing in progress, in the detail view. Sizes are screen pixels. */
type Sujet = { geo: Geo; pts: readonly PointPlan[]; col: string; fort: boolean; opacite: number };

/**
 * A point without a position is dropped, so the result may be shorter than `pts`, or empty. `dy`
 * is in screen pixels and negative, which is upwards.
 */
const situer = ({ geo, pts }: Pick<Sujet, 'geo' | 'pts'>) =>
  pts.flatMap((point) => {
    const position = posPoint(geo, point);
    return position ? { position, dy: -hauteurMarque(point) } : [];
  });

/** `px` is the length of a screen pixel in the drawing. */
export const LigneOrdre = memo(function LigneOrdre(props: Sujet & { tirets: boolean; px: number }) {
  const { col, fort, opacite, tirets, px } = props;
  const positions = situer(props).map(({ position: [x, y], dy }): Position => [x, y + dy * px]);
  const ligne = ligneDroite(positions, px, fort);
  if (!ligne) return null;
  // The white stroke lies under the coloured one and shows 2 pixels on each side of a strong line,
  // 1.5 otherwise. Dashes get flat ends: round ones on a width of 5 would cut the gap of 6 to 1.
  return (
    <G opacity={opacite} strokeLinejoin="round">
      <Path
        d={ligne.d}
        fill="none"
        stroke="rgba(255,255,255,.95)"
        strokeWidth={(fort ? 9 : 7) * px}
        strokeLinecap="round"
      />
      <Path
        d={ligne.d}
        fill="none"
        stroke={col}
        strokeWidth={(fort ? 5 : 4) * px}
        strokeLinecap={tirets ? 'butt' : 'round'}
        strokeDasharray={tirets ? [9 * px, 6 * px] : undefined}
      />
      <Polygon points={ligne.pointe} fill={col} stroke={BLANC} strokeWidth={1.6 * px} />
    </G>
  );
});

const centre = (x: number, y: number, r: number) =>
  ({ position: 'absolute', left: x - r, top: y - r }) as const;

type PropsCercle = { cy?: number; r: number; w: number; couleur: string; fond?: string; tirets?: boolean };

export function Cercle({ cy = 0, r, w, couleur, fond, tirets }: PropsCercle) {
  // A view's border lies inside its box, so the side includes `w` to put the middle of the ring at
  // `r`, as an SVG stroke would. With r = 13 and w = 3 the side is 29, and the ring runs from 11.5
  // to 14.5.
  const cote = 2 * r + w;
  const anneau = { width: cote, height: cote, borderRadius: cote / 2, borderWidth: w, borderColor: couleur };
  return (
    <View style={[centre(0, cy, cote / 2), anneau, { backgroundColor: fond }, tirets && styles.tirets]} />
  );
}

type PropsJeton = {
  cx: number;
  cy: number;
  r: number;
  fond: string;
  bord: number;
  texte: string | number;
  taille: number;
};

/**
 * Here `r` reaches the outer edge, unlike in `Cercle`: the side is 2 * r whatever the border.
 */
export function Jeton({ cx, cy, r, bord, ...disque }: PropsJeton) {
  return (
    <Disque {...disque} cote={2 * r} style={[centre(cx, cy, r), { borderWidth: bord, borderColor: BLANC }]} />
  );
}

/** The point that an order's number hangs from, and how far from it the number stands. */
function placerNumero(k: Genre, points: ReturnType<typeof situer>): [Position, Position] | null {
  // First point of the middle segment: 4 points give 1, so the number stands by the second of
  // three segments. With no points the slice is empty and the result null; with one, `b` falls
  // back to `a`.
  const rang = enLigne(k) ? Math.floor((points.length - 1) / 2) : 0;
  const [a, b = a] = points.slice(rang);
  if (!a || !b) return null;
  if (k === 'repere') return [a.position, [20, a.dy - 18]];
  const parmi = surface(k) ? points : [a, b];
  const ancre = milieu(parmi.map(({ position }) => position));
  // The mean lift, so the number follows marks of unequal height.
  const dy = parmi.reduce((somme, point) => somme + point.dy, 0) / parmi.length;
  if (surface(k)) return [ancre, [0, dy - 20]];
  const [ex, ey] = [b.position[0] - a.position[0], b.position[1] - a.position[1]];
  // Scales the perpendicular to 18 pixels: a segment of (30, 40) has length 50, so part = 0.36 and
  // the offset is (-14.4, 10.8) before the lift. The 1 avoids a division by zero when both points
  // coincide.
  const part = 18 / (Math.hypot(ex, ey) || 1);
  return [ancre, [-ey * part, dy + ex * part]];
}

type Props = Sujet & {
  k: Genre;
  /** Null for the drawing in progress. */
  numero: number | null;
  s: SharedValue<number>;
};

/** A ring on each point, the steps of a route, and the order's number. */
export const MarquesOrdre = memo(function MarquesOrdre(props: Props) {
  const { k, numero, col, fort, opacite, s } = props;
  const style = [useContreEchelle(s), { opacity: opacite }];
  const points = situer(props);
  const esquisse = numero === null;
  // A draft has rings of 16 for a surface and 15 otherwise; an order has 13 on a line and 15
  // elsewhere, plus 2 when strong.
  const r = esquisse ? (surface(k) ? 16 : 15) : (enLigne(k) ? 13 : 15) + (fort ? 2 : 0);
  const place = esquisse ? null : placerNumero(k, points);
  // A draft on a line labels each point, with the arrow on the first because its rank 0 is falsy;
  // a finished order labels the steps of a `parcours` after the first. The fill appends `33`, an
  // alpha of 0.2, so `col` must be a six-digit hex colour there.
  return (
    <>
      {points.map(({ position: [x, y], dy }, rang) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a route may pass a point twice
        <Ancre key={rang} x={MX(x)} y={MY(y)} style={style}>
          <Cercle
            cy={dy}
            r={r}
            w={k === 'repere' ? 3.5 : 3}
            couleur={col}
            tirets={surface(k)}
            fond={surface(k) && !esquisse ? `${col}33` : undefined}
          />
          {(esquisse ? enLigne(k) : k === 'parcours' && rang > 0) && (
            <Jeton
              cx={13}
              cy={dy - 13}
              r={esquisse ? 8.5 : 8}
              fond={col}
              bord={esquisse ? 0 : 1.5}
              texte={rang || '▶'}
              taille={10}
            />
          )}
        </Ancre>
      ))}
      {place && !esquisse && (
        <Ancre x={MX(place[0][0])} y={MY(place[0][1])} style={style}>
          <Jeton
            cx={place[1][0]}
            cy={place[1][1]}
            r={fort ? 13.5 : 11.7}
            fond={col}
            bord={fort ? 3 : 2.4}
            texte={numero}
            taille={(fort ? 13 : 11.5) * (numero > 99 ? 0.8 : 1)}
          />
        </Ancre>
      )}
    </>
  );
});

const styles = StyleSheet.create({ tirets: { borderStyle: 'dashed' } });
