import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { type NomIcone, TRACES } from './icones';
import { useTheme } from './theme';

type Dessin = { size?: number; color?: string; stroke?: number };

export function Icon({ name, ...dessin }: Dessin & { name: NomIcone }) {
  return (
    <Cadre {...dessin}>
      <Path d={TRACES[name]} />
      {name === 'composer' && (
        <>
          <Circle cx={12} cy={6.4} r={2.7} />
          <Circle cx={5.4} cy={16.4} r={2.7} />
          <Circle cx={18.6} cy={16.4} r={2.7} />
        </>
      )}
    </Cadre>
  );
}

/** Draws outlines of the caller on the icons' grid of 24: stroked, or filled when it names a fill. */
export function IconPath({ d, ...dessin }: Dessin & { d: string | string[]; fill?: string }) {
  return (
    <Cadre {...dessin}>
      {[d].flat().map((trace) => (
        <Path key={trace} d={trace} />
      ))}
    </Cadre>
  );
}

function Cadre({
  size = 22,
  color,
  stroke = 1.7,
  fill,
  children,
}: Dessin & { fill?: string; children: ReactNode }) {
  const { ink } = useTheme();
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill={fill ?? 'none'}
      stroke={fill ? 'none' : (color ?? ink)}
      strokeWidth={stroke}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={styles.dessin}
    >
      {children}
    </Svg>
  );
}

// a browser paints what has no position under what has one, such as a gradient
const styles = StyleSheet.create({ dessin: { position: 'relative' } });
