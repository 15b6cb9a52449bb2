import { type ReactNode, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Position } from '../geometrie';
import { APPUI_LONG } from './symboles';

type Props = {
  label: string;
  /** With the position inside the surface, and whether the press was a long one. */
  onAppui: (position: Position, long: boolean) => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A map that stays in place, on a page that scrolls. */
export function Surface({ label, onAppui, style, children }: Props) {
  // In a browser neither a click nor a long press says where it was: the finger is noted as it comes down
  const doigt = useRef<Position | null>(null);
  const appuyer = (long: boolean) => {
    if (doigt.current) onAppui(doigt.current, long);
    doigt.current = null;
  };
  return (
    <View
      onStartShouldSetResponderCapture={({ nativeEvent: { locationX, locationY } }) => {
        doigt.current = [locationX, locationY];
        return false;
      }}
      style={[styles.surface, style]}
    >
      <Pressable
        accessibilityRole="image"
        accessibilityLabel={label}
        delayLongPress={APPUI_LONG}
        onPress={() => appuyer(false)}
        onLongPress={() => appuyer(true)}
        style={StyleSheet.absoluteFill}
      >
        <View style={[StyleSheet.absoluteFill, styles.dessin]}>{children}</View>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  surface: { overflow: 'hidden', userSelect: 'none' },
  dessin: { pointerEvents: 'none' },
});
