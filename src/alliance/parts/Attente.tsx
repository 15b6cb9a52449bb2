import type { ComponentProps } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { EnAttente } from '@/ui';

/** A tab's wait, as high as the screen: a page that got shorter would slide from under the finger. */
export function Attente(props: ComponentProps<typeof EnAttente>) {
  return (
    <View style={{ minHeight: useWindowDimensions().height }}>
      <EnAttente {...props} />
    </View>
  );
}
