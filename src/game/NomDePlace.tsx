import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/ui';

/** The name of a place in a trio. It has room for two lines, so that a long flank keeps the three places level. */
export const NomDePlace = (props: ComponentProps<typeof Txt>) => (
  <View style={styles.cadre}>
    <Txt center {...props} />
  </View>
);

const styles = StyleSheet.create({
  cadre: { alignSelf: 'stretch', justifyContent: 'flex-end', minHeight: 32 },
});
