import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SITE_PUBLIC } from '@/core/config';
import { useT } from '@/i18n/intl';
import { CadreHtml } from '@/platform/CadreHtml';
import { useTheme } from '@/ui/theme';
import { hasTurnstile, lireJeton, pageTurnstile } from '../antiRobot';

/** The anti-robot challenge. Nothing without a site key. */
export function Turnstile({ onToken }: { onToken: (jeton: string) => void }) {
  const { mode } = useTheme();
  const { locale } = useT();
  if (!hasTurnstile()) return null;
  const html = pageTurnstile(mode, locale);
  return (
    <View style={styles.boite}>
      <View style={styles.cadre}>
        <CadreHtml
          key={html}
          html={html}
          titre="captcha"
          adresse={SITE_PUBLIC}
          onMessage={(message) => onToken(lireJeton(message))}
        />
      </View>
    </View>
  );
}

/** A form's anti-robot token. It serves one request: `renouveler` drops it and runs the challenge again. */
export function useJeton() {
  const [jeton, setJeton] = useState('');
  const [generation, setGeneration] = useState(0);
  return {
    jeton,
    manque: hasTurnstile() && !jeton,
    renouveler() {
      setJeton('');
      setGeneration((n) => n + 1);
    },
    defi: <Turnstile key={generation} onToken={setJeton} />,
  };
}

const styles = StyleSheet.create({
  boite: { height: 70, alignItems: 'center' },
  cadre: { width: 304, height: 70 },
});
