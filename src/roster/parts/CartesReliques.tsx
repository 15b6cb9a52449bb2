/*
 * Two cards of the heirloom screen: one edits the house level through a Stepper, the other sums up
 * a tree with its advice and a progress gauge. Both keep no state: levels come in as props, and an
 * edit goes out through `changer`.
 */
import { StyleSheet, View } from 'react-native';
import type { ArbreRelique } from '@/data/reliques';
import { useT } from '@/i18n/intl';
import { pourcentage } from '@/i18n/typographie';
import { Card, Txt } from '@/ui';
import { encreTexte } from '@/ui/encre';
import { Jauge } from '@/ui/etats/Jauge';
import { Stepper } from '@/ui/saisie/Stepper';
import { useTheme } from '@/ui/theme';
import { avancement } from '../reliques';

/**
 * `porte` is passed on to the Stepper untouched, and is undefined when the caller gives none.
 */
type PropsMaison = { niveau: number; changer: (n: number) => void; porte?: () => void };

export function CarteMaison({ niveau, changer, porte }: PropsMaison) {
  const { t } = useT();
  // Also the Stepper's label, so the control is announced under the same name as the card's title.
  const titre = t('reliques.houseLevel.title');
  return (
    <Card style={styles.carte}>
      <View style={styles.ligne}>
        <Txt v="h3" style={styles.souple}>
          {titre}
        </Txt>
        <Stepper value={niveau} min={0} max={200} label={titre} onChange={changer} porte={porte} />
      </View>
      <Txt v="small" c="dim">
        {t('reliques.houseLevel.body')}
      </Txt>
    </Card>
  );
}

type PropsArbre = { arbre: ArbreRelique; nodes: Record<string, number> };

export function CarteArbre({ arbre, nodes }: PropsArbre) {
  const { t, tc, locale } = useT();
  const { sombre } = useTheme();
  const { id, accent, blurb, clusters } = arbre;
  // Each cluster goes in paired with its key. The one `pct` feeds both the gauge and the figure,
  // so they cannot disagree.
  const { pct } = avancement(id, [...clusters.entries()], nodes);
  return (
    <Card style={styles.carte}>
      <Txt v="small" c="dim">
        {tc(`heirloom.tree.${id}.blurb`, blurb)}
      </Txt>
      <Txt v="smallB" color={encreTexte(accent, sombre)}>
        {t('reliques.tree.advice')}
      </Txt>
      <View style={styles.ligne}>
        <Jauge pct={pct} couleur={accent} h={10} style={styles.souple} />
        <Txt v="smallB">{pourcentage(pct, locale, '')}</Txt>
      </View>
    </Card>
  );
}

/**
 * `souple` takes the width left in a row, so the Stepper or the percentage keeps its own size.
 */
const styles = StyleSheet.create({
  carte: { gap: 8 },
  ligne: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  souple: { flex: 1 },
});
