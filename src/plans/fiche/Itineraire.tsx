import { StyleSheet, View } from 'react-native';
import { Txt } from '@/ui';
import { Rang } from '@/ui/Rang';
import { R, useTheme } from '@/ui/theme';
import { ARRIVEE, BLANC, DEPART, ENCRE, OR } from '../carte/symboles';
import { LIEU_EMOJI, type PointPlan } from '../modele';
import { Disque } from '../parts/Disque';
import type { PropsPlan } from '../usePlan';
import { Rubrique } from './choix';

export function Itineraire({ ctl, pts }: PropsPlan & { pts: PointPlan[] }) {
  const { t, lieux } = ctl;
  const categories = pts.flatMap((point) => lieux.get(point)?.[3] ?? []);
  const bilan = [...new Set(categories)].map(
    (categorie) =>
      `${categories.filter((autre) => autre === categorie).length} × ${LIEU_EMOJI[categorie]} ${t(`carte.cat.${categorie}`)}`,
  );
  return (
    <Rubrique titre={t('plans.itin.titre', { n: pts.length })}>
      {pts.map((point, rang) => (
        <Etape
          // biome-ignore lint/suspicious/noArrayIndexKey: a route may pass a point twice
          key={rang}
          ctl={ctl}
          point={point}
          rang={rang}
          bout={rang === 0 ? 'depart' : rang === pts.length - 1 ? 'arrivee' : null}
        />
      ))}
      {bilan.length > 0 && (
        <Txt v="caption" c="dim">
          {bilan.join(' · ')}
        </Txt>
      )}
    </Rubrique>
  );
}

export const BOUTS = {
  depart: { texte: '▶', fond: DEPART, encre: BLANC },
  arrivee: { texte: '■', fond: ARRIVEE, encre: BLANC },
};

type PropsEtape = PropsPlan & { point: PointPlan; rang: number; bout: keyof typeof BOUTS | null };

function Etape({ ctl: { t, terr, nomPoint, situer }, point, rang, bout }: PropsEtape) {
  const { ink, bg } = useTheme();
  const siege = terr.get(point);
  const { dans, coordonnees } = situer(point);
  return (
    <View style={styles.etape}>
      <Disque
        {...(bout ? BOUTS[bout] : { texte: rang, fond: ink, encre: bg })}
        cote={22}
        taille={bout ? 9 : 11}
      />
      <Rang style={styles.nom}>
        <Txt v="smallB">{nomPoint(point)}</Txt>
        {!!siege?.niv && (
          <Txt v="label" size={10.5} color={ENCRE} style={styles.niveau}>
            {`${siege.cap ? '★ ' : ''}${t('plans.niv', { n: siege.niv })}`}
          </Txt>
        )}
        <Txt v="caption">{[dans, coordonnees].filter(Boolean).join(' · ')}</Txt>
      </Rang>
      {bout && (
        <Txt v="eyebrow" size={9.5} style={styles.bout}>
          {t(`plans.itin.${bout}`)}
        </Txt>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  etape: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  nom: { flex: 1, rowGap: 0 },
  niveau: { paddingHorizontal: 6, paddingVertical: 1, borderRadius: R.pill, backgroundColor: OR },
  bout: { letterSpacing: 0.8 },
});
