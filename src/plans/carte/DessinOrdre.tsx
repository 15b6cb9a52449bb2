/*
 * Draws the orders of the general map as SVG shapes, and their numbers as a separate component
 * that a caller can place on its own. An order is a trace with its steps, a pin, or both; with
 * neither, nothing is drawn, steps included. Sizes are multiplied by `s`, which is here a plain
 * number giving the length of one size unit in the drawing. Shapes are stacked from the widest to
 * the narrowest, so their order in the code is what makes the rims visible.
 */
import { memo } from 'react';
import { Circle, G, Path, Polygon } from 'react-native-svg';
import { TexteCarte } from '../../map/widgets/TexteCarte';
import type { Position } from '../geometrie';
import { ACTION_EMOJI, type Action } from '../modele';
import type { Dessin } from './scene';
import { BLANC, cerneDe, ENCRE, encreSur } from './symboles';
import { vers } from './traits';

type PropsTrace = {
  trace: NonNullable<Dessin['trace']>;
  col: string;
  act: Action;
  fort: boolean;
  halo: string | null;
  s: number;
};

export function Trace({ trace: { d, pointe, depart }, col, act, fort, halo, s }: PropsTrace) {
  // One stroke of the same path; the first width is for a strong order, the second for the others.
  // Dashes are scaled like the widths, so the pattern keeps its proportions.
  const trait = (couleur: string, choisi: number, autre: number, tirets?: [number, number]) => (
    <Path
      d={d}
      fill="none"
      stroke={couleur}
      strokeWidth={(fort ? choisi : autre) * s}
      strokeDasharray={tirets?.map((longueur) => longueur * s)}
      // round ends would fill the gaps
      strokeLinecap={tirets ? 'butt' : 'round'}
      strokeLinejoin="round"
    />
  );
  const cerne = { fill: col, stroke: cerneDe(col), strokeWidth: 1.6 * s };
  // At s = 1 a plain route stacks widths 8, 7.5, 4.5 and a dashed 1.3, each leaving the edges of
  // the one below in sight. `F2` is appended as an alpha, so `cerneDe` has to return a six-digit
  // hex colour.
  return (
    <>
      {halo && trait(halo, 16, 18)}
      {trait(`${cerne.stroke}F2`, 10, 8)}
      {act === 'route' ? (
        <>
          {trait(col, 9, 7.5)}
          {trait('#E9DCC0', 5.5, 4.5)}
          {trait(col, 1.3, 1.3, [3, 3])}
        </>
      ) : (
        trait(col, 6, 4.5, act === 'defense' ? [7, 5] : undefined)
      )}
      <Polygon points={pointe} {...cerne} strokeLinejoin="round" />
      <Circle cx={depart[0]} cy={depart[1]} r={4 * s} {...cerne} />
    </>
  );
}

function Epingle({
  point: [x, y],
  col,
  act,
  halo,
  s,
}: Omit<PropsTrace, 'trace' | 'fort'> & { point: Position }) {
  const [cy, r] = [y - 19 * s, 13 * s];
  // Offset of the points at 45 degrees on the lower part of the circle, where the sides of the tip
  // meet it. For y = 100 and s = 1 the centre is at 81, the tip at 96, and the sides join at about
  // 90.2; the large arc closes the pin over the top.
  const o = r / Math.SQRT2;
  return (
    <>
      {halo && <Circle cx={x} cy={cy} r={17 * s} fill={halo} />}
      <Path
        d={`M${x} ${y - 4 * s}L${x - o} ${cy + o}A${r} ${r} 0 1 1 ${x + o} ${cy + o}Z`}
        fill={col}
        stroke={cerneDe(col)}
        strokeWidth={2 * s}
        strokeLinejoin="round"
      />
      {/* a red flag would vanish on a red pin */}
      <Circle cx={x} cy={cy} r={9.8 * s} fill={BLANC} />
      <TexteCarte x={x} y={cy} texte={ACTION_EMOJI[act]} taille={12 * s} gras={false} />
    </>
  );
}

type Props = Dessin & { s: number };

/** One order of the general map, without its number. */
export const DessinOrdre = memo(function DessinOrdre(props: Omit<Props, 'id' | 'numero' | 'rond'>) {
  const { act, col, pale, fort, recent, trace, etapes, repere, s } = props;
  // Recent wins over strong when an order is both.
  const halo = recent ? 'rgba(217,164,65,.6)' : fort ? 'rgba(26,23,18,.22)' : null;
  if (!trace && !repere) return null;
  return (
    <G opacity={pale ? PALE : 1}>
      {trace && <Trace trace={trace} col={col} act={act} fort={fort} halo={halo} s={s} />}
      {etapes.map(([x, y], rang) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a route may pass a point twice
        <G key={rang}>
          <Circle cx={x} cy={y} r={6 * s} fill={BLANC} stroke={col} strokeWidth={1.8 * s} />
          <TexteCarte x={x} y={y + 0.4 * s} texte={rang + 1} taille={7.5 * s} couleur={ENCRE} />
        </G>
      ))}
      {repere && <Epingle point={repere} col={col} act={act} halo={halo} s={s} />}
    </G>
  );
});

/**
 * Read during a render, when the module has finished loading, so it may stand below the component
 * that uses it.
 */
const PALE = 0.22;

type PropsNumero = Pick<Props, 'numero' | 'col' | 'pale' | 'fort' | 's'> & {
  x: number;
  y: number;
  r: number;
  /** The colours of its several owners, joined by blanks. */
  points: string;
};

/**
 * `points` is a string so that the memo compares it by value; an array built anew by the caller
 * would differ each time.
 */
export const Numero = memo(function Numero({ x, y, r, numero, col, pale, fort, points, s }: PropsNumero) {
  const couleurs = points ? points.split(' ') : [];
  // Three digits need smaller type: 11 becomes 8.8 above 99.
  const taille = (fort ? 12.5 : 11) * (numero > 99 ? 0.8 : 1) * s;
  return (
    <G opacity={pale ? PALE : 1}>
      <Circle cx={x} cy={y} r={r} fill={col} stroke={cerneDe(col)} strokeWidth={(fort ? 3 : 2.2) * s} />
      <TexteCarte x={x} y={y + 0.5 * s} texte={numero} taille={taille} couleur={encreSur(col)} />
      {couleurs.map((couleur, i) => {
        // The dots fan out evenly around the angle π/2, 0.55 radian apart: two stand at ±0.275,
        // three at -0.55, 0 and 0.55. Their position makes the key, as two owners may have the
        // same colour.
        const [cx, cy] = vers([x, y], Math.PI / 2 + (i - (couleurs.length - 1) / 2) * 0.55, r + 2.5 * s);
        return (
          <Circle
            key={`${cx} ${cy}`}
            cx={cx}
            cy={cy}
            r={2.6 * s}
            fill={couleur}
            stroke={BLANC}
            strokeWidth={0.9 * s}
          />
        );
      })}
    </G>
  );
});
