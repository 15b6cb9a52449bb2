import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press, Txt } from '@/ui';

type Props = { ouvert: boolean; onChange: (ouvert: boolean) => void; titre: string };

/** The head of a card that folds. */
export function EnteteCarte({
  ouvert,
  onChange,
  titre,
  resume,
  signe,
}: Props & { resume: string; signe: ReactNode }) {
  return (
    <Press
      retour="selection"
      echelle={0.99}
      accessibilityState={{ expanded: ouvert }}
      onPress={() => onChange(!ouvert)}
      style={styles.entete}
    >
      {signe}
      <View style={styles.textes}>
        <Txt v="h3" size={15}>
          {titre}
        </Txt>
        <Txt v="caption" c="dim">
          {resume}
        </Txt>
      </View>
      <Txt c="dim">{ouvert ? '▴' : '▾'}</Txt>
    </Press>
  );
}

/** The line that folds a section of a card. */
export function Pli({ ouvert, onChange, titre }: Props) {
  return (
    <Press
      retour="selection"
      accessibilityState={{ expanded: ouvert }}
      onPress={() => onChange(!ouvert)}
      style={styles.entete}
    >
      <Txt v="smallB" c="dim">{`${ouvert ? '▾' : '▸'} ${titre}`}</Txt>
    </Press>
  );
}

const styles = StyleSheet.create({
  entete: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  textes: { flex: 1, gap: 2 },
});
