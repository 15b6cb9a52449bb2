/*
 * Draws two round buttons in a column at the right edge and reports each press through `onZoom`.
 * It holds no scale and knows no limits: the callback gets a multiplier, above 1 to come closer,
 * below 1 to draw back.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Glass, Icon, Press } from '@/ui';
import type { NomIcone } from '@/ui/icones';
import { useTheme } from '@/ui/theme';

/**
 * Zooming out passes the inverse, 1 / 1.6 = 0.625, so one press on each button multiplies back to
 * 1.
 */
const PAS = 1.6;

function Rond({ icone, label, onPress }: { icone: NomIcone; label: string; onPress: () => void }) {
  const { ink } = useTheme();
  return (
    <Press hitSlop={6} accessibilityLabel={label} onPress={onPress} style={styles.zone}>
      <Glass radius={24} interactif style={styles.rond}>
        <Icon name={icone} size={22} stroke={2.1} color={ink} />
      </Glass>
    </Press>
  );
}

export function Zoom({ bas, onZoom }: { bas: number; onZoom: (facteur: number) => void }) {
  const { t } = useT();
  return (
    <View style={[styles.colonne, { bottom: bas }]}>
      <Rond icone="ajouter" label={t('carte.zoomIn')} onPress={() => onZoom(PAS)} />
      <Rond icone="moins" label={t('carte.zoomOut')} onPress={() => onZoom(1 / PAS)} />
    </View>
  );
}

/**
 * `box-none` lets touches in the gap between the buttons reach what lies beneath.
 */
const styles = StyleSheet.create({
  colonne: { position: 'absolute', right: 12, gap: 10, pointerEvents: 'box-none' },
  zone: { borderRadius: 24 },
  rond: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
