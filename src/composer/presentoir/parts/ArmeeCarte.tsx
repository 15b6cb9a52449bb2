import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { findDragon } from '@/data/dragons';
import { DragonThumb } from '@/game/DragonThumb';
import { NomSerre } from '@/game/NomSerre';
import { Badge, Card, Press, Txt } from '@/ui';
import { F, R, useTheme } from '@/ui/theme';
import { enPourcent } from '../../formats';
import type { Lecture } from '../lecture';
import { type ArmeePresentoir, frappeur, niv1, nTot, tuileRasee } from '../rapport';
import { BoutonVariantes } from './BoutonVariantes';

type Props = {
  armee: ArmeePresentoir;
  /** Its place in its list, from 1. */
  rang?: number;
  lecture: Lecture;
  /** Too weak for fights. */
  faible?: boolean;
  onVariantes?: () => void;
};

function legende(armee: ArmeePresentoir, { t, locale, nom, aPortee }: Lecture) {
  const { reel, joueurs, bete } = armee;
  const forts = joueurs.at(-1) ?? niv1(armee);
  const duels = reel
    ? t('presentoir.reelNiveau', { g: reel.gagnes, n: reel.n })
    : !aPortee && t('presentoir.plusFort', { g: forts.gagnes, n: nTot(forts) });
  const chasse = t('presentoir.phraseArmee', {
    frappe: nom(frappeur(armee)),
    bete: enPourcent(bete.detruit, locale),
    beteGarde: enPourcent(bete.garde, locale),
  });
  return duels ? `${duels} · ${chasse}` : chasse;
}

export function ArmeeCarte({ armee, rang, lecture, faible = false, onVariantes }: Props) {
  const { t, locale, nom, troupe, aPortee } = lecture;
  const { voile } = useTheme();
  const duels = niv1(armee);
  return (
    <Card style={styles.carte}>
      <View style={styles.entete}>
        <Badge label={rang ? t('presentoir.armee', { n: rang }) : t('presentoir.armeeSeule')} />
        <Badge ton="vert" label={`${troupe(armee.troop)} · ${t('presentoir.verts', { n: armee.verts })}`} />
      </View>
      <View style={styles.tetes}>
        {armee.ids.map((id, i) => (
          <Tete key={id} id={id} nom={nom(id)} centre={i === 1} />
        ))}
      </View>
      <View style={[styles.chiffres, { backgroundColor: voile }]}>
        <View style={[styles.colonne, styles.large]}>
          <Chiffre
            valeur={`${duels.gagnes}/${nTot(duels)}`}
            label={t(aPortee ? 'presentoir.duelsPortee' : 'presentoir.duelsNiveau')}
          />
          <Chiffre valeur={tuileRasee(armee) ?? '—'} label={t('presentoir.tuileRasee')} />
        </View>
        <View style={styles.colonne}>
          <Chiffre valeur={enPourcent(duels.detruit, locale)} label={t('presentoir.detruit')} />
          <Chiffre valeur={enPourcent(duels.garde, locale)} label={t('presentoir.garde')} />
        </View>
      </View>
      <Txt v="small" c="dim">
        {legende(armee, lecture)}
      </Txt>
      {faible && (
        <Txt v="smallB" c="dim">
          {t('presentoir.armee.faible')}
        </Txt>
      )}
      {onVariantes && armee.variantes.length > 0 && (
        <BoutonVariantes
          label={t('presentoir.var.voir', { n: armee.variantes.length })}
          onPress={onVariantes}
        />
      )}
    </Card>
  );
}

const Chiffre = ({ valeur, label }: { valeur: string | number; label: string }) => (
  <Txt v="small" c="dim">
    <Txt style={styles.valeur}>{valeur}</Txt> {label}
  </Txt>
);

function Tete({ id, nom, centre }: { id: string; nom: string; centre: boolean }) {
  const { gold } = useTheme();
  const dragon = findDragon(id);
  return (
    <Press
      accessibilityRole="link"
      accessibilityLabel={nom}
      onPress={() => ouvrir(`/dragon/${id}`)}
      style={styles.tete}
    >
      <View style={[styles.cercle, centre ? [styles.centre, { borderColor: gold }] : styles.flanc]}>
        {dragon && <DragonThumb d={dragon} />}
      </View>
      <NomSerre v="label" center numberOfLines={2}>
        {nom}
      </NomSerre>
    </Press>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 12 },
  entete: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  tetes: { flexDirection: 'row', gap: 4 },
  tete: { flex: 1, alignItems: 'center', gap: 5 },
  cercle: { borderRadius: R.pill, overflow: 'hidden' },
  centre: { width: 64, height: 64, borderWidth: 2.5 },
  flanc: { width: 56, height: 56, marginTop: 8, borderWidth: 1.5, borderColor: 'rgba(184,134,47,0.45)' },
  chiffres: {
    flexDirection: 'row',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderRadius: R.row,
  },
  colonne: { gap: 4 },
  large: { flex: 1 },
  valeur: { fontFamily: F.b, fontVariant: ['tabular-nums'] },
});
