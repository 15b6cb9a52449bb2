import { StyleSheet } from 'react-native';
import { Txt } from '@/ui';

/** A member's name and group, on one line that takes what room is left. */
export function Nom({ pseudo, groupe }: { pseudo: string; groupe?: string | null }) {
  return (
    <Txt v="label" size={14} numberOfLines={1} style={styles.nom}>
      {pseudo}
      {!!groupe && <Txt v="caption">{` · ${groupe}`}</Txt>}
    </Txt>
  );
}

const styles = StyleSheet.create({ nom: { flexGrow: 1, flexShrink: 1 } });
