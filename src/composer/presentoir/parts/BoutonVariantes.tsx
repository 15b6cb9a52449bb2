import { StyleSheet } from 'react-native';
import { Press, Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';

export function BoutonVariantes({ label, onPress }: { label: string; onPress: () => void }) {
  const { gold } = useTheme();
  return (
    <Press retour="selection" hitSlop={4} onPress={onPress} style={[styles.bouton, { borderColor: gold }]}>
      <Txt v="label" c="gold">
        {label}
      </Txt>
    </Press>
  );
}

const styles = StyleSheet.create({
  bouton: {
    minHeight: 36,
    alignSelf: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: R.pill,
  },
});
