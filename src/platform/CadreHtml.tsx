import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

export type CadreHtmlProps = {
  html: string;
  /** What a browser's screen reader calls it. */
  titre: string;
  /** The address that the page believes to have. */
  adresse: string;
  /** Receives what the page posts through `ReactNativeWebView`. */
  onMessage: (message: string) => void;
};

/** A page built in memory, which runs its own scripts. Another page takes another `key`. */
export function CadreHtml({ html, adresse, onMessage }: CadreHtmlProps) {
  return (
    <WebView
      source={{ html, baseUrl: adresse }}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      originWhitelist={['*']}
      scrollEnabled={false}
      javaScriptEnabled
      domStorageEnabled
      androidLayerType="hardware"
      containerStyle={styles.vue}
      style={styles.vue}
    />
  );
}

const styles = StyleSheet.create({ vue: { backgroundColor: 'transparent' } });
