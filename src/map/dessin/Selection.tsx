import { memo, useEffect, useId } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';
import { borne } from '../camera';
import { aspectIcone, type IconesCarte, type PoiCarte } from '../lieux';
import { Ancre, type StyleAncre } from '../widgets/Ancre';
import { Lots } from './Lots';
import { Marqueur } from './Marqueur';
import { TexteCerne } from './TexteCerne';

const CercleAnime = Animated.createAnimatedComponent(Circle);

const DEMI = 80;
const CENTRE = { cx: DEMI, cy: DEMI };
const RAYON = 20;
const LUEUR = 'rgb(232,183,101)';
/** In milliseconds: both ripples, and one. */
const DUREE = 1500;
const ONDE = 900;

function Onde({ horloge, retard }: { horloge: SharedValue<number>; retard: number }) {
  const onde = useAnimatedProps(() => {
    const k = (horloge.get() - retard) / ONDE;
    return { r: RAYON + 58 * borne(k, 0, 1), strokeOpacity: k >= 0 && k <= 1 ? 0.75 * (1 - k) : 0 };
  });
  return (
    <CercleAnime {...CENTRE} fill="none" stroke="rgb(240,200,120)" strokeWidth={3} animatedProps={onde} />
  );
}

type Props = {
  p: PoiCarte;
  nom: string;
  style: StyleAncre;
  ping: number;
  icones: IconesCarte | null;
  s: SharedValue<number>;
};

/**
 * The mark of the selected place, and the place once more: where the whole map shows, the rings of its territory hide
 * it. The mark ripples whenever `ping` changes.
 */
export const Selection = memo(function Selection({ p, nom, style, ping, icones, s }: Props) {
  const degrade = `lueur${useId().replace(/\W/g, '')}`;
  const horloge = useSharedValue(DUREE);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the place and the ping are the reasons to play again
  useEffect(() => {
    horloge.set(0);
    horloge.set(withTiming(DUREE, { duration: DUREE, easing: Easing.linear }));
  }, [horloge, p, ping]);

  return (
    <>
      <Ancre x={p[0]} y={p[1]} style={style}>
        <Svg width={2 * DEMI} height={2 * DEMI} style={styles.marque}>
          <Defs>
            <RadialGradient id={degrade} gradientUnits="userSpaceOnUse" {...CENTRE} r={54}>
              <Stop offset={0} stopColor={LUEUR} stopOpacity={0.45} />
              <Stop offset={1} stopColor={LUEUR} stopOpacity={0} />
            </RadialGradient>
          </Defs>
          <Circle {...CENTRE} r={54} fill={`url(#${degrade})`} />
          <Circle {...CENTRE} r={RAYON} fill="none" stroke="rgba(20,16,10,.55)" strokeWidth={6} />
          <Circle {...CENTRE} r={RAYON} fill="none" stroke="#F0C878" strokeWidth={3} />
          <Onde horloge={horloge} retard={0} />
          <Onde horloge={horloge} retard={500} />
        </Svg>
        {!!nom && (
          <TexteCerne
            texte={nom}
            taille={17}
            graisse="700"
            couleur="#F7DFA8"
            cerne="rgba(16,13,9,.92)"
            epaisseur={4}
            ligne={40}
          />
        )}
      </Ancre>
      <Lots
        lieux={[{ i: 0, lieu: p }]}
        s={s}
        dessiner={({ i, lieu }, echelle) => (
          <Marqueur
            key={i}
            lieu={lieu}
            aspect={aspectIcone(lieu[2], icones)}
            px={0}
            eclat="normal"
            style={echelle}
          />
        )}
      />
    </>
  );
});

const styles = StyleSheet.create({ marque: { position: 'absolute', left: -DEMI, top: -DEMI } });
