/*
 * Draws one research tier: a rail with its number on the left, its upgrade tiles on the right.
 * Each tile gets its level from `niveaux` by node id, with 0 for a guest or a node without an
 * entry, and receives `changer` to report a new one. A tier without nodes shows its note in a
 * dashed box instead.
 */
import { StyleSheet, View } from 'react-native';
import type { BrancheRecherche, PalierRecherche } from '@/data/recherche';
import { useT } from '@/i18n/intl';
import { plusLongMot } from '@/i18n/typographie';
import { Txt } from '@/ui';
import { encreSur } from '@/ui/encre';
import { F, R, useTheme } from '@/ui/theme';
import { colonnesRecherche, type Niveaux } from '../recherche';
import { Rangees } from './Rangees';
import { TuileAmelioration } from './TuileAmelioration';

type Props = {
  palier: PalierRecherche;
  accent: string;
  /**
   * Needed only for the key of the tier's note, as node labels are looked up by node id alone.
   */
  branche: BrancheRecherche;
  /** Null for a guest. */
  niveaux: Niveaux | null;
  changer: (id: string, niveau: number) => void;
  porte?: () => void;
  /** Nothing leads on from it. */
  dernier: boolean;
  /** The window's. */
  largeur: number;
};

export function PalierAmeliorations(props: Props) {
  const { palier, accent, branche, niveaux, changer, porte, dernier, largeur } = props;
  const { tc } = useT();
  const { trait } = useTheme();
  const { n, nodes, note } = palier;
  // Looked up when there is a note, and also when there are no nodes, because the dashed box then
  // needs a text. With nodes and no note it stays empty and no caption is drawn.
  const texte = note || !nodes.length ? tc(`research.tier.${branche}.${n}.note`, note) : '';
  // Translated before the columns are counted, since the longest word in the language shown is
  // what a tile has to hold, not the one in the catalogue's own label.
  const noms = nodes.map(({ id, label }) => tc(`research.node.${id}.label`, label));
  const colonnes = colonnesRecherche(largeur, plusLongMot(noms.join(' ')));
  return (
    <View style={styles.palier}>
      <View style={styles.rail}>
        <View style={[styles.numero, { backgroundColor: accent }]}>
          <Txt color={encreSur(accent)} maxFontSizeMultiplier={1.2} style={styles.chiffre}>
            {n}
          </Txt>
        </View>
        {!dernier && <View style={[styles.fil, { backgroundColor: trait }]} />}
      </View>
      <View style={styles.tuiles}>
        {nodes.length > 0 ? (
          <Rangees colonnes={colonnes}>
            {nodes.map((noeud) => (
              <TuileAmelioration
                key={noeud.id}
                noeud={noeud}
                niveau={niveaux?.[noeud.id] ?? 0}
                accent={accent}
                changer={changer}
                porte={porte}
              />
            ))}
          </Rangees>
        ) : (
          <View style={[styles.vide, { borderColor: trait }]}>
            <Txt v="small" c="dim">
              {texte}
            </Txt>
          </View>
        )}
        {nodes.length > 0 && !!texte && (
          <Txt v="caption" c="faint">
            {texte}
          </Txt>
        )}
      </View>
    </View>
  );
}

/**
 * The rail stretches to the height of the tiles beside it, and `fil` fills what the number leaves.
 * Its bottom margin of -10 carries the line past the tier's own box.
 */
const styles = StyleSheet.create({
  palier: { flexDirection: 'row', gap: 10 },
  rail: { width: 34, alignItems: 'center' },
  numero: { width: 34, height: 34, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  chiffre: { fontFamily: F.xb, fontSize: 15, lineHeight: 20 },
  // down to the next tier's number
  fil: { flex: 1, width: 2, marginTop: 6, marginBottom: -10 },
  tuiles: { flex: 1, gap: 8 },
  vide: { padding: 14, borderWidth: 1, borderStyle: 'dashed', borderRadius: R.row },
});
