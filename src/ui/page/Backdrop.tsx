import { memo, useId } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Defs, LinearGradient, RadialGradient, Rect, Stop } from 'react-native-svg';
import { useTheme } from '../theme';

/** A glow: colour, centre as a share of the window, radii on a window 1000 wide, opacity by day and night. */
const LUEURS = [
  {
    nom: 'or',
    rgb: '184,134,47',
    x: 0.08,
    y: 0.04,
    rx: 1.5 * 1000,
    ry: 1.9 * 640,
    jour: 0.26,
    nuit: 0.2,
    fin: 0.62,
  },
  {
    nom: 'braise',
    rgb: '212,73,31',
    x: 0.92,
    y: 0.12,
    rx: 1.5 * 760,
    ry: 1.9 * 520,
    jour: 0.16,
    nuit: 0.13,
    fin: 0.6,
  },
  {
    nom: 'vert',
    rgb: '46,158,91',
    x: 0.5,
    y: 1,
    rx: 1.5 * 900,
    ry: 1.7 * 640,
    jour: 0.13,
    nuit: 0.1,
    fin: 0.6,
  },
  {
    nom: 'bleu',
    rgb: '59,111,212',
    x: 0.84,
    y: 0.72,
    rx: 1.5 * 640,
    ry: 1.9 * 460,
    jour: 0.12,
    nuit: 0.1,
    fin: 0.6,
  },
];

/** The app's background. Takes nothing, so that only a new window size or theme draws it again. */
export const Backdrop = memo(function Backdrop() {
  const { bg, bg2, sombre } = useTheme();
  const { width, height } = useWindowDimensions();
  // several backdrops live at once: a gradient's name holds for the whole page of a browser
  const id = useId().replace(/[^a-z0-9]/gi, '');
  const echelle = Math.max(width, 360) / 1000;
  return (
    <View style={[StyleSheet.absoluteFill, styles.fond, { backgroundColor: bg }]}>
      <Svg width={width} height={height}>
        <Defs>
          <LinearGradient id={`p${id}`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset={0} stopColor={bg2} />
            <Stop offset={0.4} stopColor={bg} />
            <Stop offset={1} stopColor={bg} />
          </LinearGradient>
          {LUEURS.map(({ nom, rgb, x, y, rx, ry, jour, nuit, fin }) => (
            <RadialGradient
              key={nom}
              id={nom + id}
              gradientUnits="userSpaceOnUse"
              cx={0}
              cy={0}
              r={rx * echelle}
              // a browser's radial gradients are round
              gradientTransform={`translate(${x * width} ${y * height}) scale(1 ${ry / rx})`}
            >
              <Stop offset={0} stopColor={`rgb(${rgb})`} stopOpacity={sombre ? nuit : jour} />
              <Stop offset={fin} stopColor={`rgb(${rgb})`} stopOpacity={0} />
            </RadialGradient>
          ))}
        </Defs>
        {['p', ...LUEURS.map(({ nom }) => nom)].map((nom) => (
          <Rect key={nom} width={width} height={height} fill={`url(#${nom}${id})`} />
        ))}
      </Svg>
    </View>
  );
});

const styles = StyleSheet.create({ fond: { overflow: 'hidden', pointerEvents: 'none' } });
