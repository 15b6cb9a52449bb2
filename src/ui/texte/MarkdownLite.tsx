import { memo, useMemo } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { F, R, useTheme } from '../theme';
import { analyser, type Bloc } from './markdown';
import { LECTURE, LECTURE_DENSE, MONO, Puces, Riche } from './Riche';
import { Txt } from './Txt';

type Props = { text: string; dense?: boolean; style?: StyleProp<ViewStyle> };

/** A long text: guides, answers of the knowledge base, legal documents. */
export function MarkdownLite({ text, dense = false, style }: Props) {
  const blocs = useMemo(() => analyser(text), [text]);
  return (
    <View style={[{ gap: dense ? 9 : 12 }, style]}>
      {blocs.map((bloc, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: blocks have nothing else and hold no state
        <Dessin key={i} bloc={bloc} corps={dense ? LECTURE_DENSE : LECTURE} premier={i === 0} />
      ))}
    </View>
  );
}

const Dessin = memo(function Dessin({
  bloc,
  corps,
  premier,
}: {
  bloc: Bloc;
  corps: TextStyle;
  premier: boolean;
}) {
  const theme = useTheme();
  switch (bloc.type) {
    case 'p':
      return (
        <Txt c="dim" style={corps}>
          <Riche texte={bloc.texte} />
        </Txt>
      );
    case 'titre':
      return (
        <Txt v={bloc.niveau < 3 ? 'h2' : 'h3'} accessibilityRole="header" style={!premier && styles.titre}>
          <Riche texte={bloc.texte} />
        </Txt>
      );
    case 'liste':
      return <Puces items={bloc.items} numeros={bloc.ordonnee ? bloc.numeros : undefined} corps={corps} />;
    case 'tableau':
      return <Tableau {...bloc} corps={corps} />;
    case 'code':
      return (
        <View style={[styles.code, { backgroundColor: theme.voile, borderColor: theme.trait }]}>
          <Txt style={styles.texteCode}>{bloc.lignes.join('\n').trim()}</Txt>
        </View>
      );
  }
});

function Tableau({ entete, lignes, corps }: { entete?: string[]; lignes: string[][]; corps: TextStyle }) {
  const theme = useTheme();
  const rangees = entete ? [entete, ...lignes] : lignes;
  const colonnes = Array.from({ length: Math.max(...rangees.map((rangee) => rangee.length)) }, (_, i) => i);
  const large = colonnes.length > 3;

  const tableau = (
    <View style={[styles.tableau, large && styles.large, { borderColor: theme.trait }]}>
      {rangees.map((rangee, y) => {
        const tete = rangee === entete;
        return (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: rows have nothing else and hold no state
            key={y}
            style={[
              styles.rangee,
              y > 0 && { borderTopWidth: 1, borderColor: theme.trait },
              tete && { backgroundColor: theme.voile },
            ]}
          >
            {colonnes.map((x) => (
              <View
                key={x}
                style={[
                  large ? styles.celluleLarge : styles.cellule,
                  x > 0 && { borderLeftWidth: 1, borderColor: theme.trait },
                ]}
              >
                <Txt c={tete ? 'ink' : 'dim'} style={[corps, styles.texteCellule, tete && styles.texteTete]}>
                  <Riche texte={rangee[x] ?? ''} />
                </Txt>
              </View>
            ))}
          </View>
        );
      })}
    </View>
  );
  if (!large) return tableau;
  return (
    <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false}>
      {tableau}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  titre: { marginTop: 6 },
  code: { borderWidth: 1, borderRadius: R.row, paddingHorizontal: 14, paddingVertical: 11 },
  texteCode: { fontFamily: MONO, fontSize: 13, lineHeight: 20 },
  tableau: { borderWidth: 1, borderRadius: R.row, overflow: 'hidden' },
  large: { alignSelf: 'flex-start' },
  rangee: { flexDirection: 'row' },
  cellule: { flex: 1, paddingHorizontal: 10, paddingVertical: 8 },
  celluleLarge: { width: 112, paddingHorizontal: 10, paddingVertical: 8 },
  texteCellule: { fontSize: 13.5, lineHeight: 19 },
  texteTete: { fontFamily: F.b, fontSize: 12.5 },
});
