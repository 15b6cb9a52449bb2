import { ScrollView, StyleSheet } from 'react-native';
import { phaseSuivante } from '../edition';
import type { PropsPlan } from '../usePlan';
import { PucePlan } from '../widgets/PucePlan';

export function BarrePhases({
  ctl: { t, edit, phase, phases, setPhase },
  plein,
}: PropsPlan & { plein?: boolean }) {
  // A chosen phase keeps the bar, or nothing could lead back to all of them
  if (phases.length < (edit ? 1 : 2) && phase === null) return null;
  const suivante = edit ? phaseSuivante(phases) : null;
  const offertes = phase === null || phases.includes(phase) ? phases : [...phases, phase].sort();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.barre}
      contentContainerStyle={[styles.puces, plein && styles.plein]}
    >
      <PucePlan label={t('plans.phasesToutes')} actif={phase === null} onPress={() => setPhase(null)} />
      {offertes.map((n) => (
        <PucePlan key={n} label={t('plans.phase', { n })} actif={phase === n} onPress={() => setPhase(n)} />
      ))}
      {suivante !== null && phase !== suivante && (
        <PucePlan
          tirets
          label={`+ ${t('plans.phase', { n: suivante })}`}
          onPress={() => setPhase(suivante)}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  barre: { flexGrow: 0, flexShrink: 0 },
  puces: { gap: 6 },
  plein: { paddingHorizontal: 8, paddingBottom: 6 },
});
