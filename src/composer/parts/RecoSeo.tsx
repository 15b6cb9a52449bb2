/*
 * Lays out a page of presentation: a title and lead, a card for each strong point, questions that
 * fold open, and a link to `/noter`. The arrays hold keys and numbers from which the translation
 * keys are built, so a new entry also needs its texts in the catalogues. Each `Question` keeps its
 * own open state, so several can be open at once.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Card, IconPath, Press, Txt } from '@/ui';
import { alpha, F, RESSORT, useTheme } from '@/ui/theme';

/**
 * `p1` leads to both `engine.p1.title` and `engine.p1.body`, and `trace` is the SVG path of the
 * icon. `as const` keeps each `cle` an exact value instead of any string, and so the keys built
 * from it.
 */
const POINTS = [
  { cle: 'p1', trace: 'M4 7h7M4 12h11M4 17h5M17 19V5M14 8l3-3 3 3' },
  {
    cle: 'p2',
    trace: 'M12 4a8 8 0 1 0 0 16 8 8 0 0 0 0-16ZM12 9a3 3 0 1 0 0 6 3 3 0 0 0 0-6Z',
  },
  { cle: 'p3', trace: 'M4 20v-6h4v6M10 20V6h4v14M16 20v-9h4v9M3 20h18' },
] as const;

/**
 * Each number names a pair, such as `reco.seo.q1` with `reco.seo.a1`, and number 1 is the one that
 * starts open.
 */
const QUESTIONS = [1, 2, 3, 4] as const;

/** What the composer does, for who has no account yet. */
export function RecoSeo() {
  const { t } = useT();
  const { rgb } = useTheme();
  return (
    <View style={[styles.page, { borderTopColor: alpha(rgb.ink, 0.1) }]}>
      <Txt v="serif" accessibilityRole="header" style={styles.titre}>
        {t('reco.seo.title')}
      </Txt>
      <Txt c="dim" style={styles.chapeau}>
        {t('reco.seo.lead')}
      </Txt>
      {POINTS.map(({ cle, trace }) => (
        <Atout key={cle} trace={trace} titre={t(`engine.${cle}.title`)} texte={t(`engine.${cle}.body`)} />
      ))}
      <Txt v="serif" accessibilityRole="header" style={styles.faq}>
        {t('reco.seo.faqTitle')}
      </Txt>
      <View style={[styles.questions, { borderBottomColor: alpha(rgb.ink, 0.08) }]}>
        {QUESTIONS.map((n) => (
          <Question key={n} q={t(`reco.seo.q${n}`)} a={t(`reco.seo.a${n}`)} ouverteAuDebut={n === 1} />
        ))}
      </View>
      <View style={styles.noter}>
        <Txt c="dim" style={styles.texte}>
          {t('reco.seo.noterPre')}
        </Txt>
        <Press
          retour="selection"
          accessibilityRole="link"
          onPress={() => ouvrir('/noter')}
          style={styles.lien}
        >
          <Txt c="gold" style={[styles.texte, styles.texteLien]}>
            {t('reco.seo.noterLink')}
          </Txt>
        </Press>
      </View>
    </View>
  );
}

function Atout({ trace, titre, texte }: { trace: string; titre: string; texte: string }) {
  // The wash behind the icon is stronger in the dark theme, 0.22 against 0.12.
  const { gold, rgb, sombre } = useTheme();
  return (
    <Card pad={20} style={styles.atout}>
      <View style={[styles.badge, { backgroundColor: alpha(rgb.gold, sombre ? 0.22 : 0.12) }]}>
        <IconPath d={trace} size={18} stroke={2} color={gold} />
      </View>
      <Txt style={styles.titreAtout}>{titre}</Txt>
      <Txt c="dim" style={styles.texteAtout}>
        {texte}
      </Txt>
    </Card>
  );
}

type PropsQuestion = { q: string; a: string; ouverteAuDebut: boolean };

function Question({ q, a, ouverteAuDebut }: PropsQuestion) {
  const { rgb } = useTheme();
  // The prop gives just the first value: changing it later neither opens nor closes the question.
  const [ouverte, setOuverte] = useState(ouverteAuDebut);
  // The angle starts where the first state wants it, so a question that begins open does not swing
  // on arrival. At 45 degrees the plus looks like a cross.
  const tour = useSharedValue(ouverte ? 45 : 0);
  useEffect(() => {
    tour.set(withSpring(ouverte ? 45 : 0, RESSORT.vif));
  }, [ouverte, tour]);
  const tourne = useAnimatedStyle(() => ({ transform: [{ rotate: `${tour.get()}deg` }] }));
  // `expanded` tells a screen reader what the turned sign shows, so the sign itself is hidden from
  // it. The answer is mounted only while the question is open.
  return (
    <View style={[styles.question, ouverte && styles.ouverte, { borderTopColor: alpha(rgb.ink, 0.08) }]}>
      <Press
        echelle={0.99}
        retour="selection"
        accessibilityState={{ expanded: ouverte }}
        onPress={() => setOuverte(!ouverte)}
        style={styles.enonce}
      >
        <Txt style={styles.texteQuestion}>{q}</Txt>
        <Animated.View aria-hidden style={[styles.signe, tourne]}>
          <Txt c="gold" style={styles.plus}>
            +
          </Txt>
        </Animated.View>
      </Press>
      {ouverte && (
        <Txt c="dim" style={[styles.texte, styles.reponse]}>
          {a}
        </Txt>
      )}
    </View>
  );
}

/**
 * A question on one line fills its touch area exactly: 22 of text and twice 11 of padding make 44.
 * Those 11 and the 3 of `question` give the 14 to the rule. When open, the margin of -5 on
 * `reponse` leaves 6 of the lower 11 between question and answer, and `ouverte` sets the bottom
 * padding to 14, because the answer has no touch area to add to it.
 */
const styles = StyleSheet.create({
  page: { gap: 14, paddingTop: 24, borderTopWidth: 1 },
  titre: { fontSize: 24, lineHeight: 30 },
  chapeau: { lineHeight: 23 },
  atout: { gap: 6 },
  badge: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 6,
    borderRadius: 18,
  },
  titreAtout: { fontFamily: F.b, fontSize: 16, lineHeight: 22 },
  texteAtout: { fontSize: 14, lineHeight: 21 },
  faq: { marginTop: 14, fontSize: 21, lineHeight: 27 },
  questions: { borderBottomWidth: 1 },
  // with the room that the question's touch area takes, its text is 14 from both rules
  question: { paddingVertical: 3, borderTopWidth: 1 },
  ouverte: { paddingBottom: 14 },
  enonce: { minHeight: 44, flexDirection: 'row', alignItems: 'flex-start', gap: 14, paddingVertical: 11 },
  texteQuestion: { flex: 1, fontFamily: F.sb, fontSize: 15.5, lineHeight: 22 },
  signe: { marginTop: 1 },
  plus: { fontSize: 20, lineHeight: 22 },
  texte: { fontSize: 14.5, lineHeight: 22 },
  reponse: { marginTop: -5 },
  noter: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, marginTop: 6 },
  lien: { minHeight: 44, justifyContent: 'center' },
  texteLien: { fontFamily: F.sb, textDecorationLine: 'underline' },
});
