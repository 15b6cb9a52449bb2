/*
 * Draws the floating tab bar and turns taps into navigation. The navigator's routes are narrowed
 * to those with an entry in `onglets`; the measured width of the row then gives the width of one
 * tab, by which a highlight slides to the chosen one. Each tab is memoized and reaches the
 * navigator through a shared ref, so a move redraws few of them. The whole bar slips away while
 * the keyboard is up.
 */
import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { memo, type RefObject, useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Icon } from '../Icon';
import type { NomIcone } from '../icones';
import { Press } from '../Press';
import { Glass } from '../Surfaces';
import { useGlissiere } from '../saisie/useGlissiere';
import { Txt } from '../texte/Txt';
import { alpha, F, useTheme } from '../theme';
import { ONGLETS_H, useBasOnglets } from './bas';

/** Between the bar's edge and the highlight. */
const JEU = 6;

type Props = Pick<BottomTabBarProps, 'state' | 'emitter' | 'navigateToTab'> & {
  /** The tabs to show, by route name. */
  onglets: Partial<Record<string, { icone: NomIcone; label: string }>>;
};

export function TabBar({ state, emitter, navigateToTab, onglets }: Props) {
  const { sombre, rgb } = useTheme();
  // The navigator hands over new functions at each move, on any tab's stack
  const navigateur = useRef({ emitter, navigateToTab });
  // Has no dependency list, so it runs after each commit and a tap finds the latest functions,
  // while the ref itself stays the same object for the memoized tabs.
  useEffect(() => {
    navigateur.current = { emitter, navigateToTab };
  });
  const bas = useBasOnglets();
  const [largeur, setLargeur] = useState(0);
  // A route without an entry is left out, so positions here can differ from `state.index`. That is
  // why the chosen tab is looked up by key.
  const montres = state.routes.flatMap(({ key, name }) => {
    const onglet = onglets[name];
    return onglet ? [{ key, ...onglet }] : [];
  });
  // For a hidden route `findIndex` gives -1, raised to 0 so that the highlight has a valid place.
  // `actif` compares keys instead, so no tab is then marked as selected.
  const choisi = Math.max(
    0,
    montres.findIndex(({ key }) => key === state.routes[state.index]?.key),
  );
  // The width of one tab: a row of 400 with four tabs gives (400 - 12) / 4 = 97. It is 0 until the
  // first layout, and the highlight is not drawn before then.
  const place = largeur > 0 ? (largeur - 2 * JEU) / montres.length : 0;
  const glisse = useGlissiere(choisi, place);

  // From 0, with the bar in place, to 1, with the bar gone.
  const clavier = useSharedValue(0);
  useEffect(() => {
    const ecoutes = [
      Keyboard.addListener('keyboardDidShow', () => clavier.set(withTiming(1, { duration: 160 }))),
      Keyboard.addListener('keyboardDidHide', () => clavier.set(withTiming(0, { duration: 200 }))),
    ];
    // Without this, the listeners would outlive the bar and go on driving its shared value.
    return () => {
      for (const ecoute of ecoutes) ecoute.remove();
    };
  }, [clavier]);
  // The bar's height and its distance from the edge take it just off the screen, and 24 more
  // clears the rest: with `bas` at 34 it moves down by 120.
  const cache = useAnimatedStyle(() => ({
    opacity: 1 - clavier.get(),
    transform: [{ translateY: clavier.get() * (ONGLETS_H + bas + 24) }],
  }));

  return (
    <View style={[styles.calque, { bottom: bas }]}>
      <Animated.View style={[styles.barre, cache]}>
        <Glass
          radius={ONGLETS_H / 2}
          // the page's text would show through the labels
          style={[styles.plein, { backgroundColor: alpha(rgb.vFond) }]}
        >
          <View
            accessibilityRole="tablist"
            style={styles.rangee}
            onLayout={(e) => setLargeur(e.nativeEvent.layout.width)}
          >
            {place > 0 && (
              <Animated.View
                style={[styles.choix, sombre ? styles.choixNuit : styles.choixJour, { width: place }, glisse]}
              />
            )}
            {montres.map(({ key, icone, label }) => (
              <Onglet
                key={key}
                cle={key}
                icone={icone}
                label={label}
                actif={key === state.routes[state.index]?.key}
                navigateur={navigateur}
              />
            ))}
          </View>
        </Glass>
      </Animated.View>
    </View>
  );
}

type PropsOnglet = {
  cle: string;
  icone: NomIcone;
  label: string;
  actif: boolean;
  navigateur: RefObject<Pick<Props, 'emitter' | 'navigateToTab'>>;
};

/**
 * `memo` compares props one by one. They are plain values and a stable ref, so when the route
 * changes only the tabs whose `actif` flips render again; an inline function passed as a prop
 * would undo this.
 */
const Onglet = memo(({ cle, icone, label, actif, navigateur }: PropsOnglet) => {
  const { sombre, orTexte, faibleTexte } = useTheme();
  const couleur = actif ? (sombre ? '#D9AE54' : orTexte) : faibleTexte;
  return (
    <Press
      echelle={0.92}
      voile={1}
      retour="selection"
      accessibilityRole="tab"
      accessibilityState={{ selected: actif }}
      accessibilityLabel={label}
      style={styles.onglet}
      onPress={() => {
        const { emitter, navigateToTab } = navigateur.current;
        // Emitted for the current tab too, so that its screen can react to the tap. The switch
        // comes after, since a listener may prevent it.
        const appui = emitter.emit({ type: 'tabPress', target: cle, canPreventDefault: true });
        if (!actif && !appui.defaultPrevented) navigateToTab(cle);
      }}
      onLongPress={() => navigateur.current.emitter.emit({ type: 'tabLongPress', target: cle })}
    >
      <Icon name={icone} size={23} stroke={actif ? 1.9 : 1.7} color={couleur} />
      <Txt
        numberOfLines={1}
        maxFontSizeMultiplier={1.1}
        color={couleur}
        style={[styles.label, actif && styles.labelActif]}
      >
        {label}
      </Txt>
    </Press>
  );
});

/**
 * The highlight is inset by `JEU` on its sides, and its radius is reduced by as much, which keeps
 * its curve parallel to the bar's.
 */
const styles = StyleSheet.create({
  calque: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingHorizontal: 14,
    pointerEvents: 'box-none',
  },
  barre: { width: '100%', maxWidth: 460, height: ONGLETS_H },
  plein: { flex: 1 },
  rangee: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: JEU },
  choix: {
    position: 'absolute',
    left: JEU,
    top: JEU,
    bottom: JEU,
    borderRadius: ONGLETS_H / 2 - JEU,
    borderWidth: 1,
    pointerEvents: 'none',
  },
  choixJour: { backgroundColor: 'rgba(184,134,47,.15)', borderColor: 'rgba(184,134,47,.28)' },
  choixNuit: { backgroundColor: 'rgba(184,134,47,.24)', borderColor: 'rgba(184,134,47,.34)' },
  onglet: {
    flex: 1,
    height: ONGLETS_H,
    borderRadius: ONGLETS_H / 2,
    outlineOffset: -8,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
  },
  label: { fontFamily: F.sb, fontSize: 10.5, lineHeight: 13 },
  labelActif: { fontFamily: F.b },
});
