/*
 * Shows a label between a minus and a plus button and forwards each press to its callback. It
 * neither holds nor computes a number: the owner reacts to `onMoins` or `onPlus` and passes a new
 * `label`.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../Icon';
import { Press } from '../Press';
import { Txt } from '../texte/Txt';
import { F, R, useTheme } from '../theme';

type Props = {
  label: string;
  /**
   * Called at the end of a range too, so the owner must clamp or set `disabled`, which blocks both
   * buttons together.
   */
  onMoins: () => void;
  onPlus: () => void;
  disabled?: boolean;
  /** The label's least width, so that the buttons stay in place. */
  largeur?: number;
};

/** Minus, a label, plus: the bounds and what the label reads are the caller's. */
export function Pas({ label, onMoins, onPlus, disabled, largeur = 64 }: Props) {
  const theme = useTheme();
  // Both buttons come from here. The label goes into the spoken name, so "3" gives "3 −" and "3
  // +". The arrow around `onPress` keeps the press event from the owner's callback.
  const bouton = (icone: 'moins' | 'ajouter', signe: string, onPress: () => void) => (
    <Press
      retour="selection"
      hitSlop={6}
      disabled={disabled}
      accessibilityLabel={`${label} ${signe}`}
      onPress={() => onPress()}
      style={[styles.bouton, { backgroundColor: theme.voile }]}
    >
      <Icon name={icone} size={16} stroke={2.2} color={theme.ink} />
    </Press>
  );
  return (
    <View style={[styles.pas, { backgroundColor: theme.verrePlus, borderColor: theme.trait }]}>
      {bouton('moins', '−', onMoins)}
      <Txt center style={[styles.label, { minWidth: largeur }]}>
        {label}
      </Txt>
      {bouton('ajouter', '+', onPlus)}
    </View>
  );
}

const styles = StyleSheet.create({
  pas: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    padding: 3,
    borderRadius: R.pill,
    borderWidth: 1,
  },
  bouton: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  label: { fontFamily: F.b, fontSize: 14, lineHeight: 19, fontVariant: ['tabular-nums'] },
});
