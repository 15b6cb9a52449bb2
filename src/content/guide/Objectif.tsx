import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { useParametres } from '@/core/parametres';
import { useT } from '@/i18n/intl';
import { Group, Pill, Row, Screen, Txt } from '@/ui';
import { MarkdownLite } from '@/ui/texte/MarkdownLite';
import { Introuvable } from '../parts/Introuvable';
import { SansTexte } from '../parts/SansTexte';
import { cheminObjectif, trouverObjectif } from './guide';
import { Glossaire } from './parts/Glossaire';
import { Levers } from './parts/Levers';
import { Pastilles } from './parts/Pastilles';
import { Precision } from './parts/Precision';
import { BoutonSommaire } from './parts/Sommaire';
import { useGuideData } from './useGuideData';

/** One objective, and the levers that get a player there. */
export function Objectif() {
  const { t } = useT();
  const { cat = '', obj = '' } = useParametres();
  const { guide, francais, attente } = useGuideData();
  // held here, so that they outlast the wait for another language
  const [terme, setTerme] = useState<string>();
  const [option, setOption] = useState<string>();
  const titre = t('guide.view.crumb');
  if (!guide || !francais) return <SansTexte titre={titre} attente={attente} />;
  const page = trouverObjectif(guide, francais, cat, obj);
  if (!page) return <Introuvable titre={titre} texte={t('app.contenus.introuvable')} />;

  const { categorie, objectif } = page;
  const { tags = [], refine } = objectif;
  const autres = categorie.objectives.filter(({ slug }) => slug !== obj);
  return (
    <Screen
      eyebrow={`${titre} · ${categorie.label}`}
      title={objectif.label}
      gap={22}
      droite={<BoutonSommaire guide={guide} actif={cheminObjectif(cat, obj)} />}
    >
      <MarkdownLite text={objectif.intro} style={styles.intro} />
      <Glossaire terms={objectif.terms} glossaire={guide.GLOSSARY} ouvert={terme} onChange={setTerme} />
      {refine && <Precision refine={refine} sm={guide.SOURCE_META} choix={option} onChange={setOption} />}
      <Levers levers={objectif.levers} sm={guide.SOURCE_META} />
      {tags.length > 0 && (
        <View style={styles.mots}>
          <Txt v="eyebrow" accessibilityRole="header" style={styles.titreMots}>
            {t('guide.view.keywords')}
          </Txt>
          <Pastilles>
            {tags.map((mot) => (
              <Pill
                key={mot}
                label={`#${mot}`}
                onPress={() => ouvrir(`/savoir?q=${encodeURIComponent(mot)}`)}
              />
            ))}
          </Pastilles>
        </View>
      )}
      {autres.length > 0 && (
        <Group titre={`${t('guide.view.otherNeeds')} · ${categorie.label}`}>
          {autres.map(({ slug, label }) => (
            <Row key={slug} titre={label} onPress={() => ouvrir(cheminObjectif(cat, slug))} />
          ))}
        </Group>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  intro: { marginTop: -12 },
  mots: { gap: 8 },
  titreMots: { marginLeft: 4 },
});
