import { useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { vibrer } from '@/ui';
import { useTheme } from '@/ui/theme';

type Props = {
  /** Days back: 0 is the right end. */
  valeur: number;
  max: number;
  label: string;
  onChange: (valeur: number) => void;
};

const POUCE = 26;
const FLECHES: Partial<Record<string, number>> = { ArrowLeft: 1, ArrowRight: -1 };

export function Curseur({ valeur, max, label, onChange }: Props) {
  const { gold, trait, surface } = useTheme();
  const geste = useRef({ largeur: 0, gauche: 0, dite: valeur }).current;
  const borner = (jours: number) => Math.min(max, Math.max(0, jours));
  const reculer = (jours: number) => onChange(borner(valeur + jours));

  function suivre({ nativeEvent: { pageX } }: GestureResponderEvent) {
    const course = geste.largeur - POUCE;
    if (course <= 0) return;
    const jours = borner(max - Math.round(((pageX - geste.gauche - POUCE / 2) / course) * max));
    if (jours === geste.dite) return;
    geste.dite = jours;
    vibrer('selection');
    onChange(jours);
  }

  function saisir(evenement: GestureResponderEvent) {
    geste.gauche = evenement.nativeEvent.pageX - evenement.nativeEvent.locationX;
    geste.dite = valeur;
    suivre(evenement);
    // Keeps Android's scroll view from taking the touch over
    return true;
  }

  const place = `${(100 * (max - valeur)) / max}%` as const;
  return (
    <View
      accessible
      focusable
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      aria-valuemin={0}
      aria-valuemax={max}
      aria-valuenow={max - valeur}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => reculer(nativeEvent.actionName === 'increment' ? -1 : 1)}
      onKeyDown={({ nativeEvent }) => {
        const jours = FLECHES[nativeEvent.key];
        if (jours) reculer(jours);
      }}
      onLayout={({ nativeEvent }) => {
        geste.largeur = nativeEvent.layout.width;
      }}
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={saisir}
      onResponderMove={suivre}
      style={[styles.zone, SANS_DEFILEMENT]}
    >
      <View style={[styles.piste, { backgroundColor: trait }]}>
        <View style={[styles.parcouru, { left: place, backgroundColor: gold }]} />
        <View style={[styles.pouce, { left: place, borderColor: gold, backgroundColor: surface }]} />
      </View>
    </View>
  );
}

/** Or a browser scrolls the page under the finger. */
const SANS_DEFILEMENT = { touchAction: 'none', userSelect: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  zone: { height: 44, justifyContent: 'center', paddingHorizontal: POUCE / 2 },
  piste: { height: 6, justifyContent: 'center', borderRadius: 3, pointerEvents: 'none' },
  parcouru: { position: 'absolute', right: 0, height: 6, borderRadius: 3 },
  pouce: {
    position: 'absolute',
    width: POUCE,
    height: POUCE,
    marginLeft: -POUCE / 2,
    borderRadius: POUCE / 2,
    borderWidth: 3,
  },
});
