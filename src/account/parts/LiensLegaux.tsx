import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Press, Txt } from '@/ui';

const DOCUMENTS = [
  { chemin: '/cgu', cle: 'footer.legal.cgu' },
  { chemin: '/confidentialite', cle: 'footer.legal.privacy' },
] as const;

/** The two documents that a player accepts with an account. */
export function LiensLegaux() {
  const { t } = useT();
  return (
    <View style={styles.rangee}>
      {DOCUMENTS.map(({ chemin, cle }, i) => (
        <Fragment key={chemin}>
          {i > 0 && <Txt v="caption">·</Txt>}
          <Press
            retour="selection"
            accessibilityRole="link"
            hitSlop={8}
            onPress={() => ouvrir(chemin)}
            style={styles.lien}
          >
            <Txt v="caption" c="gold" style={styles.texte}>
              {t(cle)}
            </Txt>
          </Press>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rangee: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  lien: { minHeight: 32, justifyContent: 'center', paddingHorizontal: 6 },
  texte: { textDecorationLine: 'underline' },
});
