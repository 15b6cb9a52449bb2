import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useT } from '@/i18n/intl';
import { Card, Txt } from '@/ui';
import { Puce } from '@/ui/texte/Puce';
import { alpha, F, R, useTheme } from '@/ui/theme';
import { Repli } from './Repli';

const POINTS = ['method.g1', 'method.g2', 'method.g3', 'method.g4', 'method.g5'] as const;

/** How the engine finds the armies, for who wants to know. */
export function MethodDisclosure({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useT();
  const { gold, orBord, rgb, sombre } = useTheme();
  const [ouvert, setOuvert] = useState(false);
  const question = (
    <View style={[styles.question, { backgroundColor: gold }]}>
      <Txt c="surOr" style={styles.signe}>
        ?
      </Txt>
    </View>
  );
  return (
    <Card style={[styles.carte, { borderColor: orBord }, style]}>
      <Repli
        titre={t('method.title')}
        pastille={question}
        ouvert={ouvert}
        onToggle={() => setOuvert(!ouvert)}
      >
        <View style={styles.corps}>
          <Txt v="bodyB" size={14}>
            {t('method.intro')}
          </Txt>
          {POINTS.map((cle) => (
            <Puce key={cle} taille={13.5}>
              {t(cle)}
            </Puce>
          ))}
          <View
            style={[
              styles.secret,
              { borderLeftColor: gold, backgroundColor: alpha(rgb.gold, sombre ? 0.14 : 0.06) },
            ]}
          >
            <Txt c="dim" style={styles.texteSecret}>
              {t('method.secret')}
            </Txt>
          </View>
        </View>
      </Repli>
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { paddingVertical: 6 },
  question: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
  },
  signe: { fontFamily: F.xb, fontSize: 13, lineHeight: 17 },
  corps: { gap: 12, paddingTop: 6, paddingBottom: 12 },
  secret: {
    marginTop: 4,
    paddingHorizontal: 14,
    paddingVertical: 11,
    borderLeftWidth: 2,
    borderRadius: R.row,
  },
  texteSecret: { fontFamily: F.m, fontSize: 13, lineHeight: 20 },
});
