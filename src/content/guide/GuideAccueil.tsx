import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { MESURES } from '@/data/mesures';
import { useT } from '@/i18n/intl';
import { Group, Row, Screen, Txt } from '@/ui';
import { Riche } from '@/ui/texte/Riche';
import { LienFleche } from '../parts/LienFleche';
import { SansTexte } from '../parts/SansTexte';
import { objectiveCount } from './guide';
import { OUTILS } from './outils';
import { CarteSituation } from './parts/CarteSituation';
import { Theme } from './parts/Theme';
import { useGuideData } from './useGuideData';

/** The three ways into the guide: by situation, by tool, by theme. */
export function GuideAccueil() {
  const { t } = useT();
  const { guide, francais, attente } = useGuideData();
  const [deplie, setDeplie] = useState<string>();
  if (!guide || !francais) return <SansTexte titre={t('guide.view.crumb')} attente={attente} />;

  return (
    <Screen eyebrow={t('guide.home.eyebrow')} title={t('guide.home.title')} gap={24}>
      <Txt c="dim" style={styles.accroche}>
        <Riche
          texte={`${t('guide.home.leadPrefix')}**${t('guide.home.leadHighlight')}**${t('guide.home.leadSuffix')}`}
        />
      </Txt>
      <View style={styles.liste}>
        {guide.SITUATIONS.map((situation, i) => (
          <CarteSituation key={situation.slug} situation={situation} n={i + 1} />
        ))}
      </View>
      <View style={styles.liste}>
        <Entete titre={t('guide.home.toolsTitle')} sous={t('guide.home.toolsSub')} />
        <Group>
          {OUTILS.map(({ href, key, desc, icone }) => (
            <Row
              key={href}
              icone={icone}
              titre={t(key)}
              sous={t(desc, { n: MESURES.length })}
              onPress={() => ouvrir(href)}
            />
          ))}
        </Group>
      </View>
      <View style={styles.liste}>
        <Entete titre={t('guide.home.byTheme')} sous={t('guide.home.byThemeSub')} />
        {guide.GUIDE.map((categorie) => (
          <Theme
            key={categorie.slug}
            c={categorie}
            ouvert={deplie === categorie.slug}
            onToggle={() => setDeplie(deplie === categorie.slug ? undefined : categorie.slug)}
          />
        ))}
      </View>
      <View>
        <Txt v="small" c="faint">
          {t('guide.home.subjectsCount', { count: objectiveCount(francais) })}
        </Txt>
        <LienFleche label={t('guide.home.allQuestions')} href="/savoir" />
      </View>
    </Screen>
  );
}

const Entete = ({ titre, sous }: { titre: string; sous: string }) => (
  <View style={styles.entete}>
    <Txt v="h2" accessibilityRole="header">
      {titre}
    </Txt>
    <Txt v="small" c="dim">
      {sous}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  accroche: { marginTop: -16 },
  liste: { gap: 10 },
  entete: { gap: 3, marginBottom: 2 },
});
