import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useT } from '@/i18n/intl';
import { Press, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { F } from '@/ui/theme';
import type { PoiCarte } from '../lieux';

type Props = {
  lieu: PoiCarte;
  nom: string;
  onPick: (lieu: PoiCarte) => void;
  /** The name's font; the medium one is dimmer too. */
  police?: string;
  style?: StyleProp<ViewStyle>;
};

/** A place in a list: its name, and its category at the right. */
export function LigneLieu({ lieu, nom, onPick, police = F.sb, style }: Props) {
  const { t } = useT();
  return (
    <Press
      echelle={0.99}
      voile={0.7}
      retour="selection"
      onPress={() => onPick(lieu)}
      style={[styles.ligne, style]}
    >
      <Txt numberOfLines={1} c={police === F.m ? 'dim' : 'ink'} style={[styles.nom, { fontFamily: police }]}>
        {nom}
      </Txt>
      <Etiquette style={styles.categorie}>{t(`carte.cat.${lieu[5]}`)}</Etiquette>
    </Press>
  );
}

const styles = StyleSheet.create({
  ligne: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  nom: { flex: 1 },
  categorie: { maxWidth: '45%', textAlign: 'right' },
});
