import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { couper } from '@/core/texte';
import { type Traduction, useT } from '@/i18n/intl';
import { deuxPoints } from '@/i18n/typographie';
import { Button, Card, IconButton, Txt } from '@/ui';
import { Rang } from '@/ui/Rang';
import { langueDates } from '../../alliance';
import { ecrireJour, enTitre } from '../../jours';
import { Bouton } from '../../parts/Bouton';
import { Choix } from '../../parts/Choix';
import { Resultat } from '../../parts/Resultat';
import { aPreremplir, type PointageJour } from '../jour';
import type { Journee } from '../useJournee';

const DATE_DU_PLAN = {
  day: 'numeric',
  month: 'short',
  hour: '2-digit',
  minute: '2-digit',
  timeZone: 'UTC',
} as const;

function plansOfferts(
  { plan, planChoisi, plansProches }: PointageJour,
  { t, locale }: Pick<Traduction, 't' | 'locale'>,
) {
  const proches = plansProches.map(({ id, title, at }) => ({
    v: id,
    label: `${couper(title || t('plans.sansTitre'), 50)} · ${new Date(at).toLocaleString(langueDates(locale), DATE_DU_PLAN)} UTC`,
  }));
  const lointain = plan && planChoisi && planChoisi !== '-' && !proches.some(({ v }) => v === planChoisi);
  return [
    { v: '', label: t('pt.site.planAuto') },
    ...proches,
    ...(lointain ? [{ v: plan.id, label: plan.title || t('plans.sansTitre') }] : []),
    { v: '-', label: t('pt.site.planAucun') },
  ];
}

function PlanDuJour({ plan }: Pick<PointageJour, 'plan'>) {
  const { t, locale } = useT();
  if (!plan)
    return (
      <Txt v="small" c="dim">
        🗺️ {t('pt.sansPlanSite')}
      </Txt>
    );
  return (
    <Txt v="small">
      {deuxPoints(`🗺️ ${t('pt.planDuJour')}`, '', locale)}
      <Txt
        v="smallB"
        c="gold"
        accessibilityRole="link"
        onPress={() => ouvrir(`/p/${plan.id}`)}
        style={styles.lien}
      >
        {plan.title || t('plans.sansTitre')}
      </Txt>
      {` · ${plan.at.slice(11, 16)} UTC${plan.teleport ? ` · 🏠\u00a0${t('pt.teleportDemande')}` : ''}`}
    </Txt>
  );
}

type Props = { jour: PointageJour; journee: Journee; peutEcrire: boolean; discord: boolean };

/** A tap on a row changes its words and never its height: the rows below would move under the finger. */
export function EnteteJour({ jour, journee, peutEcrire, discord }: Props) {
  const { t, locale } = useT();
  const langue = langueDates(locale);
  const { occupes } = journee;
  const { valide_at, valide_par } = jour.formulaire;
  const pointages = jour.lignes.flatMap(({ pointage }) => pointage ?? []);
  const auteurs = [...new Set(pointages.map(({ par }) => par).filter(Boolean))].join(', ');
  const n = aPreremplir(jour).length;
  const fleche = (sens: 1 | -1) => (
    <IconButton
      name={sens < 0 ? 'chevronG' : 'chevronD'}
      accessibilityLabel={sens < 0 ? '◀' : '▶'}
      taille={44}
      fond={false}
      onPress={() => journee.avancer(sens)}
    />
  );
  return (
    <View style={styles.colonne}>
      <Card pad={6} style={styles.jour}>
        {fleche(-1)}
        <View style={styles.date}>
          <Txt v="h3" center numberOfLines={1}>
            {enTitre(ecrireJour(jour.jour, langue, { weekday: 'long', day: 'numeric', month: 'long' }))}
          </Txt>
          <Txt v="caption" center>
            {t('pt.site.fenetre')}
          </Txt>
        </View>
        {fleche(1)}
      </Card>
      <Card pad={14} style={styles.carte}>
        <PlanDuJour plan={jour.plan} />
        {peutEcrire && (
          <>
            <Txt v="label" c="dim">
              🔗 {t('pt.site.relierPlan')}
            </Txt>
            <Choix
              titre={t('pt.site.relierPlan')}
              valeur={jour.planChoisi ?? ''}
              options={plansOfferts(jour, { t, locale })}
              onChange={(plan) => journee.relierPlan(plan || null)}
            />
          </>
        )}
        <Txt v="smallB" numberOfLines={1}>
          {`📋 ${pointages.length}/${jour.lignes.length} ${t('pt.pointes')}`}
          {!!auteurs && <Txt v="small" c="dim">{` · ✍️ ${t('pt.remplipar')} ${auteurs}`}</Txt>}
        </Txt>
        <Txt v="small" c={valide_at ? 'pos' : 'dim'}>
          {valide_at
            ? `✅ ${t('pt.validePar', { pseudo: valide_par ?? '?' })} ${new Date(valide_at).toLocaleString(langue, { dateStyle: 'short', timeStyle: 'short' })}`
            : `⏳ ${t('pt.enAttente')}`}
        </Txt>
        {peutEcrire && (
          <Rang>
            <Button
              taille="s"
              label={`✅ ${t('pt.valider')}`}
              occupe={occupes.includes('valider')}
              onPress={journee.valider}
              style={styles.bouton}
            />
            {journee.suggere && (
              <Bouton
                ton="contour"
                label={`💡 ${t('pt.site.depuisDiscord', { n })}`}
                occupe={occupes.includes('discord')}
                disabled={n === 0}
                onPress={journee.preremplir}
                style={styles.bouton}
              />
            )}
            {discord && (
              <Bouton
                ton="contour"
                label={`📤 ${t('pt.site.proposer')}`}
                occupe={occupes.includes('proposer')}
                onPress={journee.proposer}
                style={styles.bouton}
              />
            )}
          </Rang>
        )}
        <View style={styles.issue}>
          <Resultat de={journee.issue} />
        </View>
      </Card>
      <Txt v="caption">{t(jour.plan?.teleport ? 'pt.site.aideTele' : 'pt.site.aide')}</Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  colonne: { gap: 10 },
  jour: { flexDirection: 'row', alignItems: 'center' },
  date: { flex: 1 },
  carte: { gap: 8, paddingBottom: 6 },
  lien: { textDecorationLine: 'underline' },
  bouton: { width: '100%', minHeight: 40, paddingHorizontal: 8 },
  issue: { minHeight: 19, marginTop: -4 },
});
