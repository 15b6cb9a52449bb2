import { StyleSheet, View } from 'react-native';
import { Txt } from '@/ui';
import { F, R, useTheme } from '@/ui/theme';
import { type AllianceServeur, couleurClaire } from '../alliances';

type Props = { a: Pick<AllianceServeur, 'tag' | 'color'>; petit?: boolean };

export function TagAlliance({ a: { tag, color }, petit }: Props) {
  const { trait } = useTheme();
  return (
    // The ring keeps the white and the black pill from melting into the page
    <View
      style={[
        styles.pilule,
        petit && styles.petite,
        { backgroundColor: color, boxShadow: `inset 0 0 0 1px ${trait}` },
      ]}
    >
      <Txt
        color={couleurClaire(color) ? '#1A1712' : '#FFFFFF'}
        style={[styles.tag, petit && styles.petitTag]}
      >
        {`[${tag}]`}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  pilule: { alignSelf: 'flex-start', paddingHorizontal: 8, paddingVertical: 2, borderRadius: R.pill },
  petite: { paddingHorizontal: 6, paddingVertical: 0 },
  tag: { fontFamily: F.xb, fontSize: 12, lineHeight: 17 },
  petitTag: { fontSize: 11, lineHeight: 16 },
});
