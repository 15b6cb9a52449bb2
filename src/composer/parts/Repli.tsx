import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ChevronPli, Press, Txt } from '@/ui';
import { useTheme } from '@/ui/theme';

type Props = {
  titre: string;
  resume?: string;
  /** Stands before the title. */
  pastille?: ReactNode;
  ouvert: boolean;
  onToggle: () => void;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A fold that its holder opens and closes. */
export function Repli({ titre, resume, pastille, ouvert, onToggle, children, style }: Props) {
  const { gold } = useTheme();
  return (
    <View style={style}>
      <Press
        echelle={0.985}
        retour="selection"
        accessibilityState={{ expanded: ouvert }}
        onPress={onToggle}
        style={styles.tete}
      >
        {pastille}
        <View style={styles.titres}>
          <Txt v="serif" size={16}>
            {titre}
          </Txt>
          {resume !== undefined && <Txt v="caption">{resume}</Txt>}
        </View>
        <ChevronPli ouvert={ouvert} size={18} stroke={2.4} color={gold} />
      </Press>
      {ouvert && children}
    </View>
  );
}

const styles = StyleSheet.create({
  tete: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10 },
  titres: { flex: 1 },
});
