import { type RefObject, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

export type CommandesVue = { reculer(): void; recharger(): void };

export type VueWebProps = {
  commandes: RefObject<CommandesVue | null>;
  adresse: string;
  /** Runs in each page before its own content. */
  script: string;
  sombre: boolean;
  fond: string;
  /** Says whether the view may follow a link. */
  suivre(adresse: string): boolean;
  surChargement(charge: boolean): void;
  surErreur(): void;
  surRecul(possible: boolean): void;
};

export function VueWeb(p: VueWebProps) {
  const vue = useRef<WebView<object>>(null);
  useImperativeHandle(p.commandes, () => ({
    reculer: () => vue.current?.goBack(),
    recharger: () => vue.current?.reload(),
  }));
  return (
    <WebView<object>
      ref={vue}
      source={{ uri: p.adresse }}
      injectedJavaScriptBeforeContentLoaded={p.script}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || p.suivre(url)}
      onLoadStart={() => p.surChargement(true)}
      onLoadEnd={() => p.surChargement(false)}
      onError={p.surErreur}
      onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && p.surErreur()}
      onNavigationStateChange={({ canGoBack }) => p.surRecul(canGoBack)}
      applicationNameForUserAgent="KorvaneApp/1.0"
      // every address passes through `suivre`
      originWhitelist={['*']}
      sharedCookiesEnabled
      domStorageEnabled
      javaScriptEnabled
      setSupportMultipleWindows={false}
      allowsBackForwardNavigationGestures
      pullToRefreshEnabled
      forceDarkOn={p.sombre}
      contentInsetAdjustmentBehavior="never"
      style={[styles.vue, { backgroundColor: p.fond }]}
    />
  );
}

const styles = StyleSheet.create({ vue: { flex: 1 } });
