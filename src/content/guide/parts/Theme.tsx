import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { ouvrir } from '@/core/liens';
import { Card, ChevronPli, Press, Trait, Txt } from '@/ui';
import { F, useTheme } from '@/ui/theme';
import { Chevron } from '../../parts/Chevron';
import { cheminObjectif, type GuideCategory } from '../guide';

const APPUI = { echelle: 0.985, voile: 0.7, retour: 'selection' } as const;
/** Where the category's label starts, after its dot. */
const RETRAIT = 38;

type Props = { c: GuideCategory; ouvert: boolean; onToggle: () => void };

/** A category, which unfolds into its objectives. */
export function Theme({ c: categorie, ouvert, onToggle }: Props) {
  const { inkFaint } = useTheme();
  return (
    <Card pad={0} style={styles.carte}>
      <Press {...APPUI} accessibilityState={{ expanded: ouvert }} style={styles.rangee} onPress={onToggle}>
        <View style={[styles.point, { backgroundColor: categorie.accent }]} />
        <View style={styles.textes}>
          <Txt style={styles.titre}>{categorie.label}</Txt>
          <Txt v="small" c="faint">
            {categorie.blurb}
          </Txt>
        </View>
        <Txt v="caption" style={styles.compte}>
          {categorie.objectives.length}
        </Txt>
        <ChevronPli ouvert={ouvert} color={inkFaint} />
      </Press>
      {ouvert && (
        <Animated.View entering={FadeIn.duration(180)}>
          {categorie.objectives.map(({ slug, label }) => (
            <Fragment key={slug}>
              <Trait retrait={RETRAIT} />
              <Press
                {...APPUI}
                style={[styles.rangee, styles.objectif]}
                onPress={() => ouvrir(cheminObjectif(categorie.slug, slug))}
              >
                <Txt style={styles.nom}>{label}</Txt>
                <Chevron />
              </Press>
            </Fragment>
          ))}
        </Animated.View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { overflow: 'hidden' },
  rangee: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 13,
    // a browser's focus ring stays inside the card, which clips it
    borderRadius: 16,
    outlineOffset: -4,
  },
  point: { width: 10, height: 10, borderRadius: 5 },
  textes: { flex: 1, gap: 1 },
  titre: { fontFamily: F.b },
  compte: { fontFamily: F.b, fontVariant: ['tabular-nums'] },
  objectif: { paddingLeft: RETRAIT },
  nom: { flex: 1, fontFamily: F.m },
});
