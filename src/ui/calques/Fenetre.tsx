import { type ReactNode, useEffect } from 'react';
import { Modal, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useT } from '@/i18n/intl';
import { AuDessusDuClavier } from '../page/clavier';
import { Glass } from '../Surfaces';
import { tapDouble } from '../tapDouble';
import { alpha, RESSORT, useTheme } from '../theme';

/** A small window for a short choice, shown for as long as its owner draws it. */
export function Fenetre({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const theme = useTheme();
  const { t } = useT();
  const { height } = useWindowDimensions();
  const p = useSharedValue(0);
  useEffect(() => p.set(withSpring(1, RESSORT.rebond)), [p]);
  const anime = useAnimatedStyle(() => ({
    opacity: Math.min(1, 1.4 * p.get()),
    transform: [{ scale: 0.94 + 0.06 * p.get() }],
  }));
  return (
    <Modal
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <AuDessusDuClavier style={styles.plein}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('plans.fermer')}
          onPress={(evenement) => !tapDouble(evenement) && onClose()}
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor: alpha(theme.rgb.shadow, theme.sombre ? 0.55 : 0.4) },
          ]}
        />
        <View pointerEvents="box-none" style={styles.centre}>
          <Animated.View style={[styles.fenetre, anime]}>
            <Glass modal style={styles.verre}>
              <ScrollView
                bounces={false}
                overScrollMode="never"
                showsVerticalScrollIndicator={false}
                keyboardShouldPersistTaps="handled"
                style={{ maxHeight: 0.82 * height }}
                contentContainerStyle={styles.contenu}
              >
                {children}
              </ScrollView>
            </Glass>
          </Animated.View>
        </View>
      </AuDessusDuClavier>
    </Modal>
  );
}

const styles = StyleSheet.create({
  plein: { flex: 1 },
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  // shrinks to what the keyboard leaves
  fenetre: { width: '100%', maxWidth: 400, flexShrink: 1 },
  verre: { flexShrink: 1 },
  contenu: { padding: 22 },
});
