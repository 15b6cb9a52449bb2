import { StyleSheet } from 'react-native';
import type { Objet } from '@/core/lecture';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Press, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Rang } from '@/ui/Rang';
import { R, useTheme } from '@/ui/theme';
import { dirige } from '../../alliance';
import { Boite } from '../../parts/Boite';
import { Bouton } from '../../parts/Bouton';
import { Resultat } from '../../parts/Resultat';
import { poster } from '../../requetes';
import { lireSynchronisation } from '../../roles/rolesAlliance';
import { useAction } from '../../useAction';
import type { EtatBotAlliance, ServeurDiscord } from '../etatBot';

const REGLAGES = [
  ['🏗️', 'salons', '?onglet=equipe#salons'],
  ['⚜️', 'roles', '?onglet=roles'],
  ['💬', 'membres', ''],
  ['📋', 'pointage', '?onglet=pointage'],
  ['📊', 'kpi', '?onglet=kpi'],
  ['🌐', 'langue', '?onglet=equipe'],
] as const;

type Props = { id: number; bot: EtatBotAlliance; serveur: ServeurDiscord; onPlans: () => void };

/** How the bot is doing on its chat server; for a leader, what can be done about it. */
export function EtatDuBot({ id, bot: { etat, role }, serveur, onPlans }: Props) {
  const { t } = useT();
  const { trait } = useTheme();
  const { occupe, enCours, issue, agir } = useAction(
    { poster: (corps) => poster(id, corps) },
    { sujet: serveur.nom },
  );
  const bouton = (action: string, label: string, reussi: (j: Objet) => string) => (
    <Bouton
      label={label}
      occupe={enCours === action}
      disabled={occupe}
      onPress={() => agir({ action }, reussi)}
    />
  );
  function synchronise(j: Objet) {
    const bilan = lireSynchronisation(j);
    return t('roles.discordOk', { ...bilan, n: bilan.misAJour });
  }

  const constats: [boolean, string][] = [
    [true, t('gb.serveur', { nom: serveur.nom })],
    [serveur.droits, t(serveur.droits ? 'gb.droitsOk' : 'gb.droitsKo')],
    [etat.rangBot, t(etat.rangBot ? 'gb.rangOk' : 'roles.ordreTitre')],
    [serveur.salons, t(serveur.salons ? 'gb.salonsOk' : 'gb.salonsKo')],
    [etat.relies >= etat.membres, t('gb.relies', { n: etat.relies, total: etat.membres })],
    [true, t(serveur.boost >= 2 ? 'gb.boostIcones' : 'gb.boost', { n: serveur.boost })],
    [true, t('gb.plans', { n: etat.plansPublies })],
    [
      true,
      serveur.dernierPointage ? t('gb.pointage', { jour: serveur.dernierPointage }) : t('gb.pointageJamais'),
    ],
  ];
  return (
    <>
      <Etiquette>{t('gb.etat')}</Etiquette>
      {constats.map(([bon, constat]) => (
        <Boite key={constat} ton={bon ? undefined : 'or'}>
          <Txt v="small">
            {bon ? '✅' : '⚠️'} {constat}
          </Txt>
        </Boite>
      ))}
      {!serveur.droits && (
        <Txt v="small" c="dim">
          {t('sal.droitsTexte')}
        </Txt>
      )}
      {dirige(role) && (
        <>
          <Etiquette>{t('gb.actions')}</Etiquette>
          <Rang>
            {bouton('synchroniser', `↻ ${t('roles.discordMaintenant')}`, synchronise)}
            {bouton('proposer', `📋 ${t('gb.posterPointage')}`, () => t('gb.pointagePoste'))}
            {serveur.guide && bouton('reposterGuide', `📖 ${t('gb.guide')}`, () => t('gb.guideOk'))}
            <Bouton label={`⚔️ ${t('gb.publierPlan')}`} onPress={onPlans} />
          </Rang>
          <Resultat de={issue} />
          <Etiquette>{t('gb.reglages')}</Etiquette>
          {REGLAGES.map(([signe, cle, suite]) => (
            <Press
              key={cle}
              retour="selection"
              onPress={() => ouvrir(`/alliance/${id}${suite}`)}
              style={[styles.reglage, { borderColor: trait }]}
            >
              <Txt>{signe}</Txt>
              <Txt v="smallB" style={styles.texte}>
                {t(`gb.r.${cle}`)}
              </Txt>
              <Txt c="faint">›</Txt>
            </Press>
          ))}
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  reglage: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: R.row,
  },
  texte: { flex: 1 },
});
