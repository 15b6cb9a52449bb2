import { StyleSheet } from 'react-native';

/** The layouts that the assistant's blocks share. */
export const forme = StyleSheet.create({
  plein: { flex: 1 },
  carte: { gap: 10 },
  pile: { gap: 8 },
  serre: { gap: 3 },
  suite: { marginTop: 8 },
  ligne: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tuiles: { flexDirection: 'row', gap: 8 },
  flot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 6 },
  debut: { alignSelf: 'flex-start' },
});
