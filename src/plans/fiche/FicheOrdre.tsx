import { StyleSheet, View } from 'react-native';
import { deuxPoints, lister } from '@/i18n/typographie';
import { TagAlliance } from '@/servers/widgets/TagAlliance';
import { Txt } from '@/ui';
import { Erreur } from '@/ui/etats/Erreur';
import { Point } from '@/ui/Point';
import { Rang } from '@/ui/Rang';
import { territoiresDe } from '../geometrie';
import { ACTION_EMOJI, enLigne, estFrontiere } from '../modele';
import { couleurEquipe, equipesDe, joueursEquipe, libelleAction } from '../ordres';
import { Fermer } from '../parts/Fermer';
import type { PropsPlan } from '../usePlan';
import { Itineraire } from './Itineraire';
import { Contour, Explication, type PropsOrdre, ReglagesOrdre } from './ReglagesOrdre';

/** The chosen order: a reader sees what is to be done, an editor changes it in place. */
export function FicheOrdre({ ctl }: PropsPlan) {
  const { t, p, el: ordre, limite } = ctl;
  if (!ordre) return null;
  const genre = t(`plans.k.${estFrontiere(ordre) ? 'frontiere' : ordre.k}`);
  const montre =
    ctl.enDetail && territoiresDe(ctl.geo, ordre).every((territoire) => ctl.ouverts.includes(territoire));
  return (
    <View style={styles.fiche}>
      <View style={styles.rangee}>
        <Txt v="h2" size={18} accessibilityRole="header" style={styles.large}>
          {`${ACTION_EMOJI[ordre.act]} ${t('plans.numero', { quoi: genre, n: p.els.indexOf(ordre) + 1 })}`}
        </Txt>
        <Fermer label={t('plans.fermer')} onPress={() => ctl.setChoisi(null)} />
      </View>
      {enLigne(ordre.k) ? (
        <Itineraire ctl={ctl} pts={ordre.pts} />
      ) : (
        <Txt v="small" c="dim">
          {lister(ordre.pts.map(ctl.nomC), ctl.locale)}
        </Txt>
      )}
      {!montre && <Contour label={`🔍 ${t('plans.detail.voir')}`} onPress={() => ctl.ouvrirDetail(ordre)} />}
      {ctl.edit ? (
        <ReglagesOrdre key={ordre.id} ctl={ctl} ordre={ordre} />
      ) : (
        <Consignes ctl={ctl} ordre={ordre} />
      )}
      {limite && <Erreur>{t('plans.limite', limite)}</Erreur>}
    </View>
  );
}

function Consignes({ ctl: { t, locale, p, alliances, alParId }, ordre }: PropsOrdre) {
  return (
    <View style={styles.consignes}>
      <Txt>
        {libelleAction(ordre, t)}
        {ordre.h && <Txt v="bodyB">{` · ${ordre.h} UTC`}</Txt>}
      </Txt>
      <Explication action={ordre.act} />
      {ordre.al.length > 0 && (
        <Rang>
          {ordre.al
            .flatMap((id) => alParId.get(id) ?? [])
            .map((alliance) => (
              <TagAlliance key={alliance.id} a={alliance} />
            ))}
        </Rang>
      )}
      {equipesDe(ordre, p.equipes).map((equipe) => (
        <View key={equipe.id} style={styles.rangee}>
          <Point couleur={couleurEquipe(equipe, alliances)} taille={12} cerne />
          <Txt v="smallB" style={styles.large}>
            {equipe.nom || '?'}
            {!!joueursEquipe(equipe) && (
              <Txt v="small" c="dim">
                {deuxPoints('', joueursEquipe(equipe), locale)}
              </Txt>
            )}
          </Txt>
        </View>
      ))}
      {!!ordre.note && <Txt selectable>{ordre.note}</Txt>}
    </View>
  );
}

const styles = StyleSheet.create({
  fiche: { gap: 14 },
  consignes: { gap: 8 },
  rangee: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  large: { flex: 1 },
});
