import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { type Traduction, useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { Rang } from '@/ui/Rang';
import { alpha, useTheme } from '@/ui/theme';
import { dirige } from '../../alliance';
import { Boite } from '../../parts/Boite';
import { Bouton } from '../../parts/Bouton';
import { type EtapeBot, type EtatBotAlliance, etapesDe } from '../etatBot';
import type { useInvitation } from '../useInvitation';

export function titreEtape({ cle }: EtapeBot, { etat }: EtatBotAlliance, t: Traduction['t']) {
  if (cle === 'rangBot') return t('roles.ordreTitre');
  const n = cle === 'pointeurs' || cle === 'relies' ? etat[cle] : etat.membres;
  return t(`bot.site.e.${cle}`, { n, total: etat.membres });
}

type Props = {
  id: number;
  bot: EtatBotAlliance;
  invite: ReturnType<typeof useInvitation>;
  relire: () => void;
  onPlans: () => void;
};

function ActionEtape({
  cle,
  id,
  bot,
  invite: { invitation, occupe, copie, inviter, copier },
  relire,
  onPlans,
}: Props & Pick<EtapeBot, 'cle'>) {
  const { t } = useT();
  const vers = (label: string, suite = '') => (
    <Bouton label={label} onPress={() => ouvrir(`/alliance/${id}${suite}`)} />
  );
  const copiee = `✓ ${t('bot.site.copie')}`;
  switch (cle) {
    case 'alliance':
      return null;
    case 'gestion':
      return vers(`👑 ${t('gest.prendre')}`);
    case 'inviter':
      return (
        bot.botDispo && (
          <Rang>
            <Bouton label={`🤖 ${t('plans.bot.inviter')}`} occupe={occupe} onPress={inviter} />
            {invitation && (
              <Bouton
                ton="contour"
                label={copie === 'invit' ? copiee : `📋 ${t('bot.site.copierPourAdmin')}`}
                onPress={() => copier(invitation.installation, 'invit')}
              />
            )}
          </Rang>
        )
      );
    case 'lier': {
      const commande = t('plans.bot.commande', { code: invitation?.code });
      return (
        invitation && (
          <Bouton mono label={copie === 'lier' ? '✓' : commande} onPress={() => copier(commande, 'lier')} />
        )
      );
    }
    case 'salons':
      return bot.etat.relie && vers(`🏗️ ${t('bot.site.creerSalons')}`, '?onglet=equipe#salons');
    case 'membres':
      return vers(`👥 ${t('bot.site.ouvrirListe')}`);
    case 'roles':
      return vers(`⚜️ ${t('bot.site.donnerRoles')}`, '?onglet=roles');
    case 'rangBot':
      return <Bouton label={`↻ ${t('sal.droitsFait')}`} onPress={relire} />;
    case 'pointeurs':
      return vers(`🖊️ ${t('bot.site.choisir')}`, '?onglet=equipe');
    case 'relies':
      return (
        <Bouton
          label={copie === 'annonce' ? copiee : `📋 ${t('bot.site.copierAnnonce')}`}
          onPress={() => copier(t('bot.site.annonce'), 'annonce')}
        />
      );
    case 'plan':
      return <Bouton label={`⚔️ ${t('serveurs.onglet.plans')}`} onPress={onPlans} />;
  }
}

export function Etapes(props: Props) {
  const { t } = useT();
  const { gold, trait, rgb } = useTheme();
  const { bot } = props;
  const etapes = etapesDe(bot);
  const prochaine = etapes.find(({ fait }) => !fait);
  return etapes.map((etape, i) => {
    const { cle, fait, chef } = etape;
    const ton = fait ? 'vert' : etape === prochaine ? 'or' : undefined;
    const permise = !chef || dirige(bot.role) || (cle === 'gestion' && bot.peutPrendre);
    return (
      <Boite key={cle} ton={ton} style={[styles.etape, !ton && [styles.avenir, { borderColor: trait }]]}>
        <View
          style={[styles.disque, { backgroundColor: fait ? '#2E9E5B' : ton ? gold : alpha(rgb.ink, 0.08) }]}
        >
          <Txt v="label" c={ton ? 'blanc' : 'dim'}>
            {fait ? '✓' : i + 1}
          </Txt>
        </View>
        <View style={styles.corps}>
          <Txt v="smallB" c={fait ? 'dim' : 'ink'}>
            {titreEtape(etape, bot, t)}
            {chef && <Txt v="caption" c="dim">{`  👑\u00a0${t('bot.site.chef')}`}</Txt>}
          </Txt>
          {!fait && (
            <Txt v="caption" c="dim">
              {t(cle === 'rangBot' ? 'roles.ordreTexte' : `bot.site.e.${cle}T`)}
            </Txt>
          )}
          {!fait &&
            (permise ? (
              <ActionEtape {...props} cle={cle} />
            ) : (
              <Txt v="label" c="gold">
                {t('bot.site.demandeChef')}
              </Txt>
            ))}
        </View>
      </Boite>
    );
  });
}

const styles = StyleSheet.create({
  etape: { flexDirection: 'row', gap: 10 },
  avenir: { borderWidth: 1, backgroundColor: 'transparent' },
  disque: { alignItems: 'center', justifyContent: 'center', width: 24, height: 24, borderRadius: 12 },
  corps: { flex: 1, gap: 6, paddingTop: 2 },
});
