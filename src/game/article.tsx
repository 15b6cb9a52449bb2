/** The texts of the long pages about the game. */
import { type ComponentProps, Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card, Trait, Txt } from '@/ui';
import { LienOr } from '@/ui/LienOr';
import { F, R, useTheme } from '@/ui/theme';

/**
 * Shared by both heading components; `TitreSerif` leaves out `sous` and has a smaller default
 * size.
 */
type PropsTitre = { children: ReactNode; sous?: string; taille?: number; style?: StyleProp<ViewStyle> };

/**
 * A heading with an optional dimmed line below it. The line height follows the size and is rounded
 * to whole units: 22 gives 27.28, so 27. `style` applies to the block around both texts, not to
 * the letters.
 */
export function Titre({ children, sous, taille = 22, style }: PropsTitre) {
  return (
    <View style={[styles.titre, style]}>
      <Txt
        v="serif"
        accessibilityRole="header"
        style={{ fontSize: taille, lineHeight: Math.round(taille * 1.24) }}
      >
        {children}
      </Txt>
      {!!sous && (
        <Txt c="dim" style={styles.sous}>
          {sous}
        </Txt>
      )}
    </View>
  );
}

/** The heading of a block. */
export const TitreSerif = ({ taille = 21, ...reste }: Omit<PropsTitre, 'sous'>) => (
  <Titre taille={taille} {...reste} />
);

/**
 * A heading inside a section, announced as a header like `Titre` but with a fixed size; `color` is
 * for a section that has its own.
 */
export function SousTitre({ children, color }: { children: ReactNode; color?: string }) {
  return (
    <Txt v="h3" accessibilityRole="header" color={color} style={styles.sousTitre}>
      {children}
    </Txt>
  );
}

/** A paragraph; `fort` for one that carries the page. */
export function Para({ children, fort = false }: { children: ReactNode; fort?: boolean }) {
  // When `fort` is false the style is `false` too, which React Native skips, so the paragraph
  // keeps the default font.
  return (
    <Txt c={fort ? 'ink' : 'dim'} style={fort && styles.fort}>
      {children}
    </Txt>
  );
}

/**
 * Without `couleur` the rule at the left is the theme's gold, which is what `Reponse` relies on.
 * The colour touches the rule alone, never the text.
 */
type PropsCitation = { children: ReactNode; couleur?: string; italique?: boolean };

/** What stands out of a page, such as words of the game. */
export function Citation({ children, couleur, italique = false }: PropsCitation) {
  const { gold } = useTheme();
  return (
    <View style={[styles.citation, { borderLeftColor: couleur ?? gold }]}>
      <Txt style={[styles.texteCitation, italique && styles.italique]}>{children}</Txt>
    </View>
  );
}

/** A page's short answer, which a player can read alone. */
export const Reponse = ({ children }: { children: ReactNode }) => <Citation>{children}</Citation>;

/**
 * A gold link at the size of the articles' text. `taille` is taken out of the accepted props
 * because the spread comes after it and would override 14.5.
 */
export const Lien = (props: Omit<ComponentProps<typeof LienOr>, 'taille'>) => (
  <LienOr taille={14.5} {...props} />
);

/** `couleur` is "#" and six digits. */
type PropsEtiquette = { label: string; couleur: string; plein?: boolean };

/**
 * A small pill in one colour: filled with a light tint when `plein`, outlined otherwise. The text
 * has the full colour in both forms.
 */
export function Etiquette({ label, couleur, plein = false }: PropsEtiquette) {
  // The suffixes are hexadecimal alphas, `1f` about 12% and `66` 40%. Appended to a short colour
  // such as "#abc" they would give five digits, which is no valid colour.
  const forme = plein ? { backgroundColor: `${couleur}1f` } : { borderWidth: 1, borderColor: `${couleur}66` };
  return (
    <View style={[styles.etiquette, forme]}>
      <Txt color={couleur} style={styles.texteEtiquette}>
        {label}
      </Txt>
    </View>
  );
}

/**
 * Questions and answers in one card, all of them open. The question is the React key, so no two in
 * a list may be the same.
 */
export function Faq({ titre, qa }: { titre: string; qa: readonly { q: string; a: string }[] }) {
  return (
    <View style={styles.faq}>
      <Titre>{titre}</Titre>
      <Card pad={0}>
        {qa.map(({ q, a }, i) => (
          <Fragment key={q}>
            {i > 0 && <Trait retrait={16} />}
            <View style={styles.question}>
              <Txt v="bodyB" accessibilityRole="header" style={styles.q}>
                {q}
              </Txt>
              <Txt c="dim" style={styles.a}>
                {a}
              </Txt>
            </View>
          </Fragment>
        ))}
      </Card>
    </View>
  );
}

/**
 * `fort` sets just the font family, so a strong paragraph keeps the size and line height of its
 * neighbours.
 */
const styles = StyleSheet.create({
  titre: { gap: 6 },
  sous: { fontSize: 14.5, lineHeight: 21 },
  sousTitre: { fontSize: 17, lineHeight: 23 },
  fort: { fontFamily: F.m },
  citation: { borderLeftWidth: 2, paddingLeft: 14 },
  texteCitation: { fontFamily: F.m, fontSize: 15.5, lineHeight: 23 },
  italique: { fontStyle: 'italic' },
  etiquette: { alignSelf: 'flex-start', borderRadius: R.pill, paddingHorizontal: 9, paddingVertical: 2 },
  texteEtiquette: { fontFamily: F.b, fontSize: 11.5, lineHeight: 16 },
  faq: { gap: 12 },
  question: { gap: 4, paddingHorizontal: 16, paddingVertical: 14 },
  q: { lineHeight: 21 },
  a: { fontSize: 14, lineHeight: 21 },
});
