import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

/** The gold that fills a button or a thumb; its parent clips it. */
export function Dore() {
  return <LinearGradient colors={['#C99A3E', '#B8862F']} style={[StyleSheet.absoluteFill, styles.inerte]} />;
}

const styles = StyleSheet.create({ inerte: { pointerEvents: 'none' } });
