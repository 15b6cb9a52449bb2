import { useEffect, useEffectEvent, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { useParametres } from '@/core/parametres';
import { useChargementDuCompte } from '@/core/useChargement';
import { type Traduction, useT } from '@/i18n/intl';
import { espace } from '@/i18n/typographie';
import { Card, EnAttente, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Erreur } from '@/ui/etats/Erreur';
import { Jauge } from '@/ui/etats/Jauge';
import { LogoDiscord } from '@/ui/LogoDiscord';
import { type EtatBotAlliance, etapesDe, lireEtatBot } from '../bot/etatBot';
import { Etapes, titreEtape } from '../bot/parts/Etapes';
import { EtatDuBot } from '../bot/parts/EtatDuBot';
import { EnteteCarte, Pli } from '../bot/parts/Pli';
import { useInvitation } from '../bot/useInvitation';
import { Boite } from '../parts/Boite';
import { Bouton } from '../parts/Bouton';
import { charger } from '../requetes';

const FONCTIONS = ['presence', 'ordres', 'rappels', 'maj', 'pointage', 'mp', 'outils'] as const;

function resumer(bot: EtatBotAlliance, avance: { n: number; total: number }, t: Traduction['t']) {
  const progression = ` · ${t('bot.site.progression', avance)}`;
  if (!bot.etat.relie) return t('bot.site.pasInstalle') + progression;
  if (!bot.serveur) return `✅ ${t('bot.site.actif')}`;
  const actif = `✅ ${t('gb.actifSur', { nom: bot.serveur.nom })}`;
  if (!bot.serveur.droits || !bot.etat.rangBot) return `${actif} · ⚠️ ${t('gb.aRegler')}`;
  return avance.n < avance.total ? actif + progression : actif;
}

type Props = {
  allianceId?: number | null;
  adhesionOk: boolean;
  /** The server page's answer: when that has been read again, so is the bot's state. */
  page: unknown;
  onOnglet: (onglet: 'alliance' | 'plans') => void;
};

/** What the alliance's bot does, and how far its set-up has come. Nothing carries over to another alliance. */
export function BotDiscord({ allianceId, adhesionOk, page, onOnglet }: Props) {
  const id = (adhesionOk && allianceId) || null;
  return <Carte key={id} id={id} page={page} onOnglet={onOnglet} />;
}

function Carte({ id, page, onOnglet }: Pick<Props, 'page' | 'onOnglet'> & { id: number | null }) {
  const { t, locale } = useT();
  const lecture = useChargementDuCompte(id ? `etatBot ${id}` : null, () =>
    charger(id ?? 0, '?etatBot=1', lireEtatBot),
  );
  const { valeur: bot, recharger } = lecture;
  const suivre = useEffectEvent((_page?: Props['page']) => (bot || lecture.echec) && recharger());
  useEffect(() => void suivre(page), [page]);
  // Some steps are taken in the chat's app, from which the leader then comes back
  useEffect(() => {
    const suivi = AppState.addEventListener('change', (etat) => etat === 'active' && suivre());
    return () => suivi.remove();
  }, []);
  const invite = useInvitation(id);
  const [ouvert, setOuvert] = useState(useParametres().bot === '1');
  const [miseEnPlace, setMiseEnPlace] = useState<boolean | null>(null);
  const etapes = bot ? etapesDe(bot) : [];
  const avance = { n: etapes.filter(({ fait }) => fait).length, total: etapes.length };
  const prochaine = etapes.find(({ fait }) => !fait);
  const serveur = bot?.etat.relie ? bot.serveur : null;
  const parcours = !serveur || (miseEnPlace ?? prochaine !== undefined);
  const onPlans = () => onOnglet('plans');
  const sansEtat = !id ? t('bot.site.pasInstalle') : lecture.echec ? t('plans.erreur') : '…';
  return (
    <Card pad={14} style={styles.carte}>
      <EnteteCarte
        ouvert={ouvert}
        onChange={setOuvert}
        titre={t('bot.site.titre')}
        resume={bot ? resumer(bot, avance, t) : sansEtat}
        signe={
          <View style={styles.logo}>
            <LogoDiscord taille={26} />
          </View>
        }
      />
      {bot && <Jauge pct={(100 * avance.n) / avance.total} couleur="#2E9E5B" />}
      {!ouvert &&
        (bot && prochaine ? (
          <Txt v="small" c="dim">
            ➡️ {t('bot.site.prochaine')}
            {espace(locale)}
            <Txt v="smallB">{titreEtape(prochaine, bot, t)}</Txt>
          </Txt>
        ) : (
          <View style={styles.vide} />
        ))}
      {ouvert && id && bot && serveur && (
        <>
          <EtatDuBot id={id} bot={bot} serveur={serveur} onPlans={onPlans} />
          <Pli ouvert={parcours} onChange={setMiseEnPlace} titre={t('gb.miseEnPlace', avance)} />
        </>
      )}
      {ouvert && parcours && (
        <>
          <Etiquette>{t('bot.site.ceQuIlFait')}</Etiquette>
          <Boite>
            {FONCTIONS.map((cle) => (
              <Txt key={cle} v="small">
                {t(`bot.site.f.${cle}`)}
              </Txt>
            ))}
          </Boite>
          <Etiquette>{t('bot.site.commentCaMarche')}</Etiquette>
          <Txt v="small" c="dim">
            {t('bot.site.fonctionnement')}
          </Txt>
          <Etiquette>{t('bot.site.parcours')}</Etiquette>
          {id && bot && <Etapes id={id} bot={bot} invite={invite} relire={recharger} onPlans={onPlans} />}
          {id && !bot && <EnAttente de={lecture} />}
          {!id && (
            <Boite ton="or">
              <Txt v="smallB">1. {t('bot.site.e.alliance')}</Txt>
              <Txt v="caption" c="dim">
                {t('bot.site.e.allianceT')}
              </Txt>
              <Bouton label={t('serveurs.ajouterOuRejoindre')} onPress={() => onOnglet('alliance')} />
            </Boite>
          )}
          {!!invite.echec && <Erreur>{invite.echec}</Erreur>}
          {invite.invitation && !bot?.etat.relie && (
            <Txt v="small" c="dim">
              {t('bot.site.apresInvitation')}
            </Txt>
          )}
        </>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 8 },
  vide: { height: 12 },
  logo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: 'rgba(88,101,242,.1)',
  },
});
