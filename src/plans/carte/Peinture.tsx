/*
 * Shows a picture stretched over a given box, which stays in place and empty while `uri` is null;
 * a caller should keep `place` stable, since the memo compares it by identity.
 */
import { memo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/ui/Image';

/** A picture that the app has painted, stretched over its place. */
export const Peinture = memo(function Peinture({ uri, place }: { uri: string | null; place: ViewStyle }) {
  return (
    <View style={place}>
      {uri && (
        <Image
          source={{ uri }}
          accessible={false}
          contentFit="fill"
          cachePolicy="none"
          allowDownscaling={false}
          loading="eager"
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
});
