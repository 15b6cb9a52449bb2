/*
 * Shows a checkbox with its label, and the links to the legal documents below it. It holds no
 * state: the parent passes in whether the box is ticked and receives the opposite value on a tap.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Icon, Press, Txt } from '@/ui';
import { useTheme } from '@/ui/theme';
import { LiensLegaux } from './LiensLegaux';

/**
 * onChange receives the new value, not an event, so a parent can store it as it comes.
 */
type Props = { accepte: boolean; onChange: (accepte: boolean) => void };

/** The box to tick, and beside it (a screen reader must reach them) the documents that it speaks of. */
export function Conditions({ accepte, onChange }: Props) {
  const { gold, inkFaint } = useTheme();
  const { t } = useT();
  // The whole row is the checkbox, label included, and reports its state to assistive technology.
  // The links stay outside this Press, so a tap on one of them doesn't tick the box.
  return (
    <View>
      <Press
        echelle={0.99}
        retour="selection"
        accessibilityRole="checkbox"
        accessibilityState={{ checked: accepte }}
        onPress={() => onChange(!accepte)}
        style={styles.rangee}
      >
        <View
          style={[
            styles.case,
            accepte ? { backgroundColor: gold, borderColor: gold } : { borderColor: inkFaint },
          ]}
        >
          {accepte && <Icon name="coche" size={15} stroke={3} color="#FFFFFF" />}
        </View>
        <Txt v="small" c="dim" style={styles.texte}>
          {t('connexion.accept.label')}
        </Txt>
      </Press>
      <View style={styles.liens}>
        <LiensLegaux />
      </View>
    </View>
  );
}

/**
 * The box has its 1.5 border in both states and only the colours change, so ticking it doesn't
 * shift the label.
 */
const styles = StyleSheet.create({
  rangee: { flexDirection: 'row', gap: 10, paddingTop: 4 },
  case: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    borderWidth: 1.5,
  },
  texte: { flex: 1 },
  liens: { marginLeft: 26 },
});
