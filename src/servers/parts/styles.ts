import { StyleSheet } from 'react-native';

/** The few arrangements that nearly every block of the servers' pages is made of. */
export const styles = StyleSheet.create({
  pile: { gap: 12 },
  serree: { gap: 4 },
  rang: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  ligne: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ecarte: { justifyContent: 'space-between' },
  reste: { flex: 1 },
  souple: { flexShrink: 1 },
});
