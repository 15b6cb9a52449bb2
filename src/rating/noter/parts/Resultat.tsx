import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { enPourcent } from '@/composer/formats';
import { type Traduction, useT } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { Trait, Txt } from '@/ui';
import { Jauge } from '@/ui/etats/Jauge';
import { F, useTheme } from '@/ui/theme';
import { PALIERS_JOUEURS } from '../armees';
import type { NoteArmee } from '../notation';

function duels(t: Traduction['t'], niveau: number) {
  const palier = PALIERS_JOUEURS[Math.min(niveau, PALIERS_JOUEURS.length) - 1];
  if (!palier) return t('noter.result.j0');
  const p = Number(palier);
  if (p > 0) return t('noter.result.jPlus', { p });
  return t(p < 0 ? 'noter.result.jMoins' : 'noter.result.jEgal');
}

/** An army's score and its parts, or why it has none. */
export function Resultat({ note }: { note: NoteArmee }) {
  const { t, locale } = useT();
  const { gold } = useTheme();
  if ('erreur' in note)
    return (
      <Txt v="smallB" c="neg">
        {t(note.erreur === 'armee_incomplete' ? 'noter.err.incomplete' : 'noter.err.unknown')}
      </Txt>
    );
  const { beteDetruit, beteGarde, tuile, joueurs } = note.parts;
  const garde =
    beteGarde > 0.005 ? ` · ${t('noter.result.garde', { p: enPourcent(beteGarde, locale) })}` : '';
  return (
    <Animated.View entering={FadeIn.duration(260)} style={styles.resultat}>
      <Trait />
      <View style={styles.score}>
        <Txt v="num" size={48} color={gold}>
          {nombre(note.note, locale, { minimumFractionDigits: 1, maximumFractionDigits: 1 })}
          <Txt v="h3" c="faint">
            /10
          </Txt>
        </Txt>
        <Jauge pct={10 * note.note} couleur={gold} style={styles.jauge} />
      </View>
      {beteDetruit !== null && (
        <>
          <Ligne libelle={`🐉 ${t('noter.result.bete')}`} valeur={enPourcent(beteDetruit, locale) + garde} />
          {tuile > 0 && (
            <Ligne
              libelle={`🏰 ${t('noter.result.tuiles')}`}
              valeur={t('noter.result.tuileNiv', { n: tuile })}
            />
          )}
          <Ligne libelle={`⚔️ ${t('noter.result.joueurs')}`} valeur={duels(t, joueurs)} />
        </>
      )}
    </Animated.View>
  );
}

const Ligne = ({ libelle, valeur }: { libelle: string; valeur: string }) => (
  <View style={styles.ligne}>
    <Txt v="small" c="dim" style={styles.libelle}>
      {libelle}
    </Txt>
    <Txt v="small" style={styles.valeur}>
      {valeur}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  resultat: { gap: 10 },
  score: { alignItems: 'center', gap: 6, marginVertical: 6 },
  jauge: { width: 128 },
  ligne: { flexDirection: 'row', gap: 12 },
  libelle: { flex: 1 },
  valeur: { maxWidth: '52%', fontFamily: F.b, textAlign: 'right' },
});
