/*
 * Fetches the tips for the present language and player and draws each one as a card with light
 * markup. The answer goes through `lireAstuces` into state; `blocs` then splits each body into
 * paragraphs and lists, and `enLigne` splits each line into plain and bold runs. The section stays
 * out of the page while there are no tips, and earlier tips stay up while a new request is open.
 */
import { useEffect, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { appel } from '@/core/api';
import { useAuth } from '@/core/auth';
import { useT } from '@/i18n/intl';
import { Card, Txt } from '@/ui';
import { type AstuceServeur, blocs, enLigne, lireAstuces } from '../astuces';

/** Advanced tips that the service writes; they can change without a new version of the app. */
export function ProTips({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t, locale } = useT();
  const { user } = useAuth();
  const [astuces, setAstuces] = useState<AstuceServeur[]>([]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another player may get other tips
  useEffect(() => {
    // Each run of the effect has its own flag, lowered by its cleanup. A late answer to an earlier
    // request is thus dropped, even if it comes after the newer one or after the unmount.
    let courante = true;
    appel('/api/tips', { locale }).then((reponse) => {
      const lues = lireAstuces(reponse);
      // A null result keeps the tips already shown. An empty list is truthy, so it does replace
      // them and the section disappears.
      if (courante && lues) setAstuces(lues);
    });
    return () => {
      courante = false;
    };
  }, [locale, user?.id]);

  if (astuces.length === 0) return null;
  return (
    <View style={[styles.astuces, style]}>
      <View style={styles.tete}>
        <Txt v="eyebrow" c="gold">
          {t('tips.eyebrow')}
        </Txt>
        <Txt v="serif" size={21} accessibilityRole="header">
          {t('tips.title')}
        </Txt>
      </View>
      {astuces.map(({ id, title, body }) => (
        <Card key={id} style={styles.astuce}>
          <Txt v="h3" size={16}>
            {title}
          </Txt>
          <MarkdownLite text={body} />
        </Card>
      ))}
    </View>
  );
}

/**
 * Whatever is not a `p` block is drawn as a list, numbered for `ol` and with bullets otherwise.
 * The numbers come from the position, so each list starts again at 1.
 */
function MarkdownLite({ text }: { text: string }) {
  const lus = useMemo(() => blocs(text), [text]);
  return (
    <View style={styles.corps}>
      {lus.map((bloc, i) =>
        bloc.type === 'p' ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: blocks have nothing else and hold no state
          <Ligne key={i} texte={bloc.texte} />
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: as above
          <View key={i} style={styles.liste}>
            {bloc.items.map((item, rang) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: as above
              <View key={rang} style={styles.item}>
                <Txt c="dim" style={[styles.texte, styles.marque]}>
                  {bloc.type === 'ol' ? `${rang + 1}.` : '•'}
                </Txt>
                <View style={styles.reste}>
                  <Ligne texte={item} />
                </View>
              </View>
            ))}
          </View>
        ),
      )}
    </View>
  );
}

/**
 * Bold runs are nested in the outer text so that they wrap with the words around them, and plain
 * runs can stay bare strings there. The bold ones repeat `styles.texte` to keep the same size and
 * line height under their own variant.
 */
const Ligne = ({ texte }: { texte: string }) => (
  <Txt c="dim" style={styles.texte}>
    {enLigne(texte).map((morceau, i) =>
      morceau.gras ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: runs of one text
        <Txt key={i} v="bodyB" style={styles.texte}>
          {morceau.texte}
        </Txt>
      ) : (
        morceau.texte
      ),
    )}
  </Txt>
);

const styles = StyleSheet.create({
  astuces: { gap: 10 },
  tete: { gap: 4, paddingHorizontal: 2 },
  astuce: { gap: 6 },
  corps: { gap: 8 },
  texte: { fontSize: 14, lineHeight: 21 },
  liste: { gap: 4, paddingLeft: 4 },
  item: { flexDirection: 'row', gap: 8 },
  marque: { minWidth: 14 },
  reste: { flex: 1 },
});
