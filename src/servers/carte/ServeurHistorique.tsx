/*
 * Shows the past of a map: a slider to go back to a day, a curve of each faction's share and a
 * journal of the latest changes. One loaded list, newest first, feeds all three; slider and curve
 * rebuild a past day by undoing changes from today's holders. The chosen day is kept by the
 * caller: it leaves through `onJour`, together with the holders of that day, and comes back as
 * `jour`. A new `etat` therefore has to bring a new list, or the undoing would start from the
 * wrong point.
 */
import { memo, useEffect, useMemo, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Line, Polyline, Text as SvgText } from 'react-native-svg';
import { useChargement } from '@/core/useChargement';
import { couleurFaction } from '@/data/factions';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { deuxPoints } from '@/i18n/typographie';
import type { CarteTerritoires } from '@/map/imagerie/territoires';
import { type LibellesSieges, nomDe } from '@/map/lieux';
import { Card, EnAttente, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Point } from '@/ui/Point';
import { useTheme } from '@/ui/theme';
import { ecrireDate } from '../dates';
import { lireDuServeur } from '../lireDuServeur';
import { styles } from '../parts/styles';
import type { EtatTerritoires } from '../serveur';
import { POLICE } from './Calques';
import { Curseur } from './Curseur';
import { pourcent } from './forces';
import {
  type ChangementTerritoire,
  carteAu,
  courbesDe,
  finDuJour,
  JOURS,
  lireHistorique,
  parJournee,
} from './historique';
import { useSurPlace } from './useSurPlace';

type Props = {
  n: number;
  regne: number;
  carte: CarteTerritoires;
  /** Today's holders. */
  etat: EtatTerritoires;
  noms: LibellesSieges | null;
  /** How many days back the map is; null is today. */
  jour: number | null;
  /**
   * Both arguments are null for today; otherwise they are the number of days back and the holders
   * at the end of that day.
   */
  onJour: (jour: number | null, etat: EtatTerritoires | null) => void;
};

/**
 * The props that a part needs, plus the list, which can't be null here: the parts are drawn only
 * once it has been read.
 */
type AvecChangements<Cles extends keyof Props> = Pick<Props, Cles> & { changements: ChangementTerritoire[] };

export function ServeurHistorique({ n, regne, carte, etat, noms, jour, onJour }: Props) {
  const { t } = useT();
  // A history of another reign reads as an empty list, and so shows the message for no changes,
  // not a failure.
  const lecture = useChargement(`${n} ${regne}`, (signal) =>
    lireDuServeur(`/${n}/historique`, (valeur) => lireHistorique(valeur, regne), { auth: false, signal }),
  );
  const { valeur: changements, recharger } = lecture;
  // The holders that the list was last loaded for. It starts with the first `etat`, so mounting
  // doesn't load twice.
  const etatLu = useRef(etat);
  useEffect(() => {
    // The comparison also keeps a new `recharger` alone from starting a load.
    if (etatLu.current !== etat) recharger();
    etatLu.current = etat;
  }, [etat, recharger]);

  // The card stays out of the page during the first load, and appears with the list or with a
  // failure.
  if (!changements && !lecture.echec) return null;
  return (
    <Card style={styles.pile}>
      <Etiquette>{t('serveurs.histo.titre')}</Etiquette>
      {!changements ? (
        <EnAttente de={lecture} />
      ) : changements.length === 0 ? (
        <Txt v="small" c="faint">
          {t('serveurs.histo.vide')}
        </Txt>
      ) : (
        <>
          <ChoixDuJour etat={etat} changements={changements} jour={jour} onJour={onJour} />
          <Courbe regne={regne} carte={carte} etat={etat} changements={changements} jour={jour} />
          <Journal regne={regne} carte={carte} noms={noms} changements={changements} />
        </>
      )}
    </Card>
  );
}

function ChoixDuJour({ etat, changements, jour, onJour }: AvecChangements<'etat' | 'jour' | 'onJour'>) {
  const { t, locale } = useT();
  // `retenir` notes where `vue` stands on the screen, and the hook scrolls the page back by the
  // difference after the next render. It must therefore run before `onJour`.
  const { vue, retenir } = useSurPlace();

  // `jours` counts back from today, which is 0. From today to 3 the two tests differ and the place
  // is held; from 3 to 5 both are false and nothing above moves.
  function choisir(jours: number) {
    // Between today and the past a banner and the means to edit come and go, above the finger
    if ((jours === 0) !== (jour === null)) retenir();
    // Always starts from today's `etat`, not from the past day on show, because the list leads
    // back from today. With 1, the changes made since the end of yesterday, in UTC, are undone.
    if (jours) onJour(jours, carteAu(etat, changements, finDuJour(jours)));
    else onJour(null, null);
  }

  // Without `collapsable={false}` Android may drop this plain view from the native tree, and there
  // would be nothing to measure.
  return (
    <View ref={vue} collapsable={false}>
      <View style={[styles.ligne, styles.ecarte]}>
        <Txt v="smallB" style={styles.souple}>
          {t('serveurs.histo.revoir')}
        </Txt>
        {/* On a phone the map's banner is out of sight from here */}
        {jour !== null && (
          <Txt v="smallB" c="gold">
            {ecrireDate(finDuJour(jour), 'jourPasse', locale)}
          </Txt>
        )}
      </View>
      <Curseur valeur={jour ?? 0} max={JOURS} label={t('serveurs.histo.revoir')} onChange={choisir} />
      <View style={[styles.ligne, styles.ecarte]}>
        <Txt v="caption">{t('serveurs.histo.ilYa30')}</Txt>
        <Txt v="caption">{t('serveurs.histo.aujourdhui')}</Txt>
      </View>
    </View>
  );
}

/**
 * Units of the drawing, not pixels. The style `courbe` takes its aspect ratio from the same two
 * numbers, so the drawing fills its box.
 */
const L = 320;
const H = 90;

function Courbe({
  regne,
  carte,
  etat,
  changements,
  jour,
}: AvecChangements<'regne' | 'carte' | 'etat' | 'jour'>) {
  const { t, locale } = useT();
  const { trait, ink, faibleTexte } = useTheme();
  // Counts every territory for each of 31 days, hence the memo. `jour` is not a dependency: moving
  // the slider only moves the dashed line. `haut` is never zero, so the heights can be divided by
  // it: a best share of 0.4 gives 0.46, and its point stands at about 12 of 90 from the top.
  const { courbes, haut } = useMemo(
    () => courbesDe(regne, carte, etat, changements),
    [regne, carte, etat, changements],
  );
  // Day 0 is the oldest and `JOURS` is today, the reverse of `jour`, which counts back. Hence
  // `JOURS - jour` for the dashed line: 15 days back falls at 160, the middle.
  const x = (k: number) => (k / JOURS) * L;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={t('serveurs.histo.courbe')}
      style={propres.courbe}
    >
      <Svg width="100%" height="100%" viewBox={`0 0 ${L} ${H}`}>
        {[0.25, 0.5, 0.75].map((part) => (
          <Line key={part} x1={0} x2={L} y1={H * part} y2={H * part} stroke={trait} />
        ))}
        <SvgText x={2} y={10} fontSize={9} fontFamily={POLICE} fill={faibleTexte}>
          {pourcent(haut, locale)}
        </SvgText>
        {courbes.map(({ id, couleur, parts }) => (
          <Polyline
            key={id}
            points={parts.map((part, k) => `${x(k)},${H - (part / haut) * H}`).join(' ')}
            fill="none"
            stroke={couleur}
            strokeWidth={2.5}
            strokeLinejoin="round"
          />
        ))}
        {jour !== null && (
          <Line x1={x(JOURS - jour)} x2={x(JOURS - jour)} y1={0} y2={H} stroke={ink} strokeDasharray="3 3" />
        )}
      </Svg>
    </View>
  );
}

// Not drawn again while the slider moves
const Journal = memo(function Journal({
  regne,
  carte,
  noms,
  changements,
}: AvecChangements<'regne' | 'carte' | 'noms'>) {
  // The memo holds because no prop here follows the slider. One that did, such as `jour`, would
  // draw the whole journal again at each step.
  const { t, locale } = useT();
  const siege = (numero: number) =>
    nomDe(carte.territoires.find(({ i }) => i === numero)?.siege ?? '?', noms, locale);
  // Draws either side of a change; `nouveau` adds the arrow and the stronger text. The fixed
  // colour stands in when the reign has none for the holder.
  const tenant = (faction: string | null, nouveau = false) => (
    <View style={[styles.ligne, styles.serree]}>
      {nouveau && (
        <Txt v="small" c="faint">
          →
        </Txt>
      )}
      <Point taille={8} couleur={couleurFaction(regne, faction ?? '') ?? '#CFC6B4'} />
      <Txt v={nouveau ? 'smallB' : 'small'} c={nouveau ? 'ink' : 'dim'}>
        {t(faction ? (`faction.${faction}` as Cle) : 'serveurs.carte.libre')}
      </Txt>
    </View>
  );
  // One territory can change hands several times in a day, so a row's key needs the time as well
  // as the number. The name's colon comes from `deuxPoints`, and the space after it is trimmed
  // because `columnGap` already sets the distance.
  return (
    <ScrollView nestedScrollEnabled style={propres.journal} contentContainerStyle={styles.pile}>
      {parJournee(changements).map(([date, siens]) => (
        <View key={date} style={propres.journee}>
          <Txt v="label" c="gold">
            {ecrireDate(date, 'journee', locale)}
          </Txt>
          {siens.map(({ i, avant, f, at }) => (
            <View key={`${i} ${at}`} style={[styles.rang, propres.changement]}>
              <Txt v="smallB">{deuxPoints(siege(i), '', locale).trimEnd()}</Txt>
              {tenant(avant)}
              {tenant(f, true)}
            </View>
          ))}
        </View>
      ))}
    </ScrollView>
  );
});

/**
 * Beyond `maxHeight` the journal scrolls inside its own box, which is why it allows nested
 * scrolling.
 */
const propres = StyleSheet.create({
  // Its days stand under the slider's
  courbe: { aspectRatio: L / H, marginHorizontal: 13 },
  journal: { maxHeight: 260 },
  journee: { gap: 6 },
  changement: { columnGap: 6, rowGap: 0 },
});
