/*
 * Lets the user change a whole number by tapping a button, holding it, or typing over the number.
 * Buttons, screen-reader actions and the text field all end in `poser` of `usePas`, which clamps
 * the number and calls `onChange` only if it moved. The owner holds the value that is drawn, while
 * `usePas` keeps the last number given out, so fast repeats don't wait for a render. A hold runs
 * on the timer of `repeter` until release, a limit, `disabled` or unmount.
 */
import { memo, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { borner } from '@/core/borner';
import { useT } from '@/i18n/intl';
import { Icon } from '../Icon';
import { Press } from '../Press';
import { relief } from '../Surfaces';
import { Txt } from '../texte/Txt';
import { alpha, F, RESSORT, useTheme } from '../theme';
import { vibrer } from '../vibrer';
import { lireSaisie, repeter, TENU } from './steps';

type Props = {
  value: number;
  min: number;
  max: number;
  /**
   * Receives numbers already clamped to `min` and `max`, and only when they differ from the last
   * one given out or drawn.
   */
  onChange: (valeur: number) => void;
  /** "#" and six digits. */
  accent?: string;
  size?: 'md' | 'sm';
  disabled?: boolean;
  /**
   * Sets the circle's diameter ahead of `size`, which still decides the icon.
   */
  compact?: boolean;
  label?: string;
  /** Called by every press in place of a change, for a player who may not edit yet. */
  porte?: () => void;
};

/** A whole number to step, to hold or to type. */
export const Stepper = memo(function Stepper(props: Props) {
  const { value, min, max, accent = '#B8862F', size = 'md', disabled, compact, label, porte } = props;
  const theme = useTheme();
  const { t } = useT();
  const { poser, avancer, tenir, lacher } = usePas(props);
  const [ecrit, setEcrit] = useState(false);
  const diametre = compact ? 34 : size === 'sm' ? 36 : 40;
  // Room for the digits of `max`, so the buttons don't shift as the value grows: 60 gives 10 * 2 +
  // 8 = 28, while 9 gives 18 and is raised to 26.
  const largeur = Math.max(26, 10 * `${max}`.length + 8);

  // Wraps what a button or an action does. The order matters: a disabled stepper does nothing, not
  // even ask the gate, and a gate replaces the change altogether. Otherwise the text field closes
  // first, so the stepped number is shown in place of the typed text.
  const presser = (agir: () => void) => () => {
    // a screen reader's actions reach a disabled button too
    if (disabled) return;
    if (porte) return porte();
    setEcrit(false);
    agir();
  };

  const tuile = (sens: -1 | 1) => {
    // At its limit a button looks and is announced as disabled, but still takes presses: the gate
    // hears them, and without a gate `poser` finds nothing to change.
    const auBout = sens < 0 ? value <= min : value >= max;
    const nom = t(sens < 0 ? 'app.saisie.diminuer' : 'app.saisie.augmenter');
    return (
      <Press
        retour={auBout ? 'aucun' : 'selection'}
        echelle={auBout ? 1 : 0.88}
        voile={auBout ? 1 : 0.86}
        disabled={disabled}
        accessibilityLabel={label ? `${label} · ${nom}` : nom}
        accessibilityState={{ disabled: disabled || auBout }}
        delayLongPress={TENU}
        onPress={presser(() => avancer(sens))}
        onLongPress={presser(() => tenir(sens))}
        onPressOut={lacher}
        style={styles.cible}
      >
        <View
          style={[
            styles.cercle,
            {
              width: diametre,
              height: diametre,
              backgroundColor: theme.verrePlus,
              borderColor: sens > 0 && !auBout ? `${accent}66` : alpha(theme.rgb.ink, 0.14),
              boxShadow: relief(theme),
              opacity: auBout ? 0.3 : disabled ? 0.6 : 1,
            },
          ]}
        >
          <Icon name={sens < 0 ? 'moins' : 'ajouter'} size={size === 'sm' ? 16 : 18} stroke={2.2} />
        </View>
      </Press>
    );
  };

  return (
    <View style={[styles.rangee, { gap: compact ? 0 : size === 'sm' ? 2 : 4 }]}>
      {tuile(-1)}
      {ecrit ? (
        <Champ
          value={value}
          max={max}
          largeur={largeur}
          label={label}
          onNombre={poser}
          onFin={() => setEcrit(false)}
        />
      ) : (
        <Press
          retour="aucun"
          echelle={1}
          voile={0.6}
          disabled={disabled}
          accessibilityRole="adjustable"
          accessibilityLabel={label}
          aria-valuemin={min}
          aria-valuemax={max}
          aria-valuenow={value}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) =>
            presser(() => avancer(nativeEvent.actionName === 'increment' ? 1 : -1))()
          }
          onPress={porte ?? (() => setEcrit(true))}
          style={[styles.valeur, { minWidth: largeur }]}
        >
          <Valeur value={value} />
        </Press>
      )}
      {tuile(1)}
    </View>
  );
});

/** Steps from the value that it last gave out: the owner may be slower to draw it than a held button to repeat. */
function usePas(props: Props) {
  // The latest props, for the timer of a hold: its callback outlives the render that started it
  // and would otherwise keep that render's limits and `onChange`.
  const dernier = useRef(props);
  // The number that the next step starts from, which may be ahead of `props.value`.
  const courante = useRef(props.value);
  const arreter = useRef(() => {});
  useLayoutEffect(() => {
    dernier.current = props;
  });
  // Runs only when the owner's value changes. Without the dependency, any render of a slow owner
  // would put the old value back in the middle of a hold and repeat steps.
  useLayoutEffect(() => {
    courante.current = props.value;
  }, [props.value]);
  // Unmounting during a hold brings no release, so the timer is stopped here.
  useEffect(() => () => arreter.current(), []);

  /** Tells whether the value moved. */
  const poser = (voulue: number) => {
    const { min, max, onChange } = dernier.current;
    const prochaine = borner(voulue, min, max);
    // At a limit the clamped number equals the current one: with a maximum of 60, asking for 61
    // from 60 gives 60 again. The false returned here is also what ends a hold.
    if (prochaine === courante.current) return false;
    // Recorded before `onChange`, so a step that follows before the next render counts from the
    // new number.
    courante.current = prochaine;
    onChange(prochaine);
    return true;
  };
  const avancer = (sens: number) => poser(courante.current + sens);
  const lacher = () => arreter.current();
  const tenir = (sens: number) => {
    // Ends an earlier hold first; its stop function is about to be overwritten, and its timer
    // could no longer be reached.
    lacher();
    // `disabled` is read again at each step, so a stepper disabled during a hold stops at the next
    // one.
    arreter.current = repeter(
      () => !dernier.current.disabled && avancer(sens),
      () => vibrer('selection'),
    );
  };
  return { poser, avancer, tenir, lacher };
}

function Valeur({ value }: { value: number }) {
  // The number last shown. It starts as the first value, so mounting plays no bounce.
  const montree = useRef(value);
  const echelle = useSharedValue(1);
  const anime = useAnimatedStyle(() => ({ transform: [{ scale: echelle.get() }] }));
  useEffect(() => {
    if (montree.current === value) return;
    montree.current = value;
    // Jumps to 1.2 so that the spring on the next line has a distance to come back from.
    echelle.set(1.2);
    echelle.set(withSpring(1, RESSORT.rebond));
  }, [value, echelle]);
  return (
    <Animated.View style={anime}>
      <Txt style={[styles.nombre, styles.ligne]}>{value}</Txt>
    </Animated.View>
  );
}

type PropsChamp = {
  value: number;
  max: number;
  largeur: number;
  label?: string;
  onNombre: (nombre: number) => void;
  onFin: () => void;
};

/** Keeps showing what is typed, while the clamped number already counts. */
function Champ({ value, max, largeur, label, onNombre, onFin }: PropsChamp) {
  const theme = useTheme();
  // Seeded once, when the field opens; later values don't overwrite what is being typed.
  const [texte, setTexte] = useState(`${value}`);
  // At least 36 wide to type in, yet it takes up only `largeur`: for 28 the margins are (28 - 36)
  // / 2 = -4 on each side.
  const champ = Math.max(largeur, 36);
  return (
    <TextInput
      autoFocus
      selectTextOnFocus
      keyboardType="number-pad"
      returnKeyType="done"
      maxLength={`${max}`.length + 1}
      maxFontSizeMultiplier={1.25}
      selectionColor={theme.gold}
      cursorColor={theme.gold}
      keyboardAppearance={theme.mode}
      accessibilityLabel={label}
      value={texte}
      onChangeText={(nouveau) => {
        setTexte(nouveau);
        const nombre = lireSaisie(nouveau);
        // An empty text or a lone minus gives null and leaves the last number standing, so
        // clearing the field doesn't set it to the minimum.
        if (nombre !== null) onNombre(nombre);
      }}
      onBlur={onFin}
      onSubmitEditing={onFin}
      style={[
        styles.champ,
        styles.nombre,
        {
          width: champ,
          // the buttons stay where the thumb left them
          marginHorizontal: (largeur - champ) / 2,
          color: theme.ink,
          backgroundColor: theme.verrePlus,
          borderColor: alpha(theme.rgb.ink, 0.18),
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  rangee: { flexDirection: 'row', alignItems: 'center' },
  cible: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  cercle: { borderRadius: 20, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  valeur: { height: 44, alignItems: 'center', justifyContent: 'center' },
  nombre: { fontFamily: F.b, fontSize: 16, fontVariant: ['tabular-nums'] },
  ligne: { lineHeight: 22 },
  champ: {
    height: 36,
    padding: 0,
    textAlign: 'center',
    borderRadius: 8,
    borderWidth: 1,
    // a browser's own frame around a focused field
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
