/*
 * Shows one cluster of a relic tree as a card: a header with number, gate and progress, then
 * either its tiles or, while it is locked, a text about the gate. The ranks stay in the parent's
 * `nodes` record. A tile's rank is read under the key that `nodeId` builds from tree, place and
 * node, and the same key goes to the tile as `cle` beside `setNode`, so that it can name the entry
 * it was drawn from.
 */
import { StyleSheet, View } from 'react-native';
import { type ArbreRelique, type GrappeRelique, nodeId } from '@/data/reliques';
import { useT } from '@/i18n/intl';
import { parentheses, pourcentage } from '@/i18n/typographie';
import { Card, Txt } from '@/ui';
import { encreSur, encreTexte } from '@/ui/encre';
import { Jauge } from '@/ui/etats/Jauge';
import { F, R, useTheme } from '@/ui/theme';
import { avancement } from '../reliques';
import { Rangees } from './Rangees';
import { TuileRelique } from './TuileRelique';

type Props = {
  arbre: ArbreRelique;
  /** In the tree, from 0. */
  place: number;
  grappe: GrappeRelique;
  /**
   * Ranks by node key. A node without an entry is drawn with 0.
   */
  nodes: Record<string, number>;
  /**
   * Decided by the parent. When false, the tiles are not mounted at all, so no rank can be changed
   * from this card.
   */
  ouverte: boolean;
  colonnes: number;
  setNode: (cle: string, rang: number) => void;
  porte?: () => void;
};

export function GrappeReliques({ arbre, place, grappe, nodes, ouverte, colonnes, setNode, porte }: Props) {
  const { t, tc, locale } = useT();
  const theme = useTheme();
  const { id, accent } = arbre;
  // A list with this single pair limits the figures to one cluster. The place goes along with it
  // because node keys contain it.
  const { rangs, total, pct } = avancement(id, [[place, grappe]], nodes);
  const { gate } = grappe;
  // Text keys count from 0 like `place`, while the header shows `place + 1`: the third cluster has
  // place 2, reads its texts under a key ending in `.c2` and is titled 3.
  const cle = `heirloom.${id}.c${place}`;
  const commun = { accent, setNode, porte };
  // The two digits added to the accent are a hex alpha: 26 is 38 of 255, about 15 %. This holds
  // only while `accent` is written as # and six digits.
  const teinte = ouverte
    ? { backgroundColor: `${accent}26`, color: encreTexte(accent, theme.sombre) }
    : { backgroundColor: theme.voile, color: theme.faibleTexte };
  return (
    <Card pad={14} style={[styles.carte, !ouverte && styles.fermee]}>
      <View style={styles.tete}>
        <View style={[styles.numero, { backgroundColor: accent }]}>
          <Txt color={encreSur(accent)} maxFontSizeMultiplier={1.2} style={styles.chiffre}>
            {place + 1}
          </Txt>
        </View>
        <Txt v="h3" accessibilityRole="header" aria-level={2}>
          {t('reliques.cluster.title', { n: place + 1 })}
        </Txt>
        <Txt color={teinte.color} style={[styles.pilule, { backgroundColor: teinte.backgroundColor }]}>
          {t(ouverte ? 'reliques.cluster.gate' : 'reliques.cluster.lockedGate', { gate })}
        </Txt>
        <Txt v="caption" c="faint" style={styles.compte}>
          {rangs}/{total} · {pourcentage(pct, locale, '')}
        </Txt>
      </View>
      <Jauge pct={pct} couleur={accent} />
      {ouverte ? (
        <>
          <TuileRelique
            {...commun}
            cle={nodeId(id, place, 'a')}
            titre={tc(`${cle}.ampName`, grappe.ampName)}
            effet={parentheses(t('reliques.amp.body'), tc(`${cle}.ampEffect`, grappe.ampEffect), locale)}
            valeur={nodes[nodeId(id, place, 'a')] ?? 0}
            max={grappe.ampMax}
            amplificateur
          />
          <Rangees colonnes={colonnes}>
            {grappe.nodes.map(({ name, effect, max }, k) => (
              <TuileRelique
                {...commun}
                key={nodeId(id, place, k)}
                cle={nodeId(id, place, k)}
                titre={tc(`${cle}.n${k}.name`, name)}
                effet={tc(`${cle}.n${k}.effect`, effect)}
                valeur={nodes[nodeId(id, place, k)] ?? 0}
                max={max}
              />
            ))}
          </Rangees>
        </>
      ) : (
        <Txt v="small" c="dim">
          {t('reliques.cluster.lockedBody', { gate })}
        </Txt>
      )}
    </Card>
  );
}

/**
 * `compte` takes the free space on its left, which pushes the progress to the end of the header
 * row.
 */
const styles = StyleSheet.create({
  carte: { gap: 10 },
  fermee: { opacity: 0.7 },
  tete: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  numero: { width: 26, height: 26, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  chiffre: { fontFamily: F.xb, fontSize: 13, lineHeight: 17 },
  pilule: {
    fontFamily: F.sb,
    fontSize: 11,
    lineHeight: 15,
    borderRadius: R.pill,
    paddingHorizontal: 8,
    paddingVertical: 2,
    overflow: 'hidden',
  },
  compte: { marginLeft: 'auto' },
});
