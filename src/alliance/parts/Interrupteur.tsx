/*
 * Lays out a title, an optional help line and a switch in one row, with the switch's state held by
 * the parent.
 */
import { StyleSheet, View } from 'react-native';
import { Toggle, Txt } from '@/ui';

type Props = {
  /**
   * Drawn before the title, but left out of the switch's own label.
   */
  signe?: string;
  titre: string;
  /**
   * An empty string counts as no help line.
   */
  aide?: string;
  value: boolean;
  onChange: (value: boolean) => void;
};

/** A switch beside its words; without a help line they are a remark, and dimmed. */
export function Interrupteur({ signe, titre, aide, ...reste }: Props) {
  return (
    <View style={styles.rangee}>
      <View style={styles.textes}>
        <Txt v={aide ? 'smallB' : 'caption'} c={aide ? 'ink' : 'dim'}>
          {signe ? `${signe} ${titre}` : titre}
        </Txt>
        {!!aide && (
          <Txt v="caption" c="dim">
            {aide}
          </Txt>
        )}
      </View>
      <Toggle label={titre} {...reste} />
    </View>
  );
}

const styles = StyleSheet.create({
  rangee: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  textes: { flex: 1, gap: 2 },
});
