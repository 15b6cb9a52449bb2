import { StyleSheet } from 'react-native';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { DRAGONS_MIN } from '@/data/limites';
import { LogoDuJeu } from '@/game/LogoDuJeu';
import { useT } from '@/i18n/intl';
import { espace } from '@/i18n/typographie';
import { Button, Card, EcranNonLu, Screen, Txt } from '@/ui';
import { ProTips } from '../parts/ProTips';
import { useServeur } from '../useServeur';
import { Commandes } from './parts/Commandes';
import { Confirmation } from './parts/Confirmation';
import { Resultat } from './parts/Resultat';
import { type ComposeurOuvert, useComposeur } from './useComposeur';

/** The player's best armies by one of three models. */
export function ComposeurClassique() {
  const { t, locale } = useT();
  const composeur = useComposeur();
  const { nonLu } = useAuth();
  const { demander, element } = useServeur();
  const lancer = (action: () => void) => composeur.garde(() => demander(action));
  const pret = composeur.ready && composeur.user !== null && composeur.owned >= DRAGONS_MIN;
  const charge = composeur.ready && (!composeur.user || composeur.synced);

  if (nonLu) return <EcranNonLu title={t('reco.title')} eyebrow={t('reco.eyebrow')} />;
  return (
    <Screen
      title={t('reco.title')}
      eyebrow={t('reco.eyebrow')}
      pied={
        charge && (
          <Pied composeur={composeur} composer={() => lancer(() => composeur.lancer(composeur.objective))} />
        )
      }
    >
      <Txt v="small" c="dim">
        {t('reco.intro.pre')}
        {espace(locale)}
        <Txt v="smallB">{t('reco.intro.emph')}</Txt>
        {espace(locale)}
        {t('reco.intro.mid')}
        {espace(locale)}
        <Txt v="small" c="faint">
          {t('reco.intro.note')}
        </Txt>
      </Txt>
      {pret && <Commandes composeur={composeur} lancer={lancer} />}
      {!charge ? (
        <Txt c="dim">{t('common.loading')}</Txt>
      ) : !composeur.user ? (
        <Card style={styles.carte}>
          <Txt v="serif" size={20} center accessibilityRole="header">
            {t('reco.notConnected.heading')}
          </Txt>
          <Txt c="dim" center>
            {t('reco.notConnected.sub')}
          </Txt>
        </Card>
      ) : pret ? (
        <Resultat key={composeur.user.id} composeur={composeur} lancer={lancer} />
      ) : (
        <Card style={styles.carte}>
          <LogoDuJeu largeur={180} hauteur={90} />
          <Txt v="serif" size={20} center accessibilityRole="header">
            {t('reco.needThree.heading')}
          </Txt>
          <Txt c="dim" center>
            {t('reco.needThree.body')}
          </Txt>
        </Card>
      )}
      {pret && <ProTips />}
      {element}
      <Confirmation {...composeur} />
    </Screen>
  );
}

/** The one thing to do next, if there is one. */
function Pied({ composeur, composer }: { composeur: ComposeurOuvert; composer: () => void }) {
  const { t } = useT();
  const action = !composeur.user
    ? { label: t('reco.notConnected.cta'), onPress: () => composeur.openAuth() }
    : composeur.owned < DRAGONS_MIN
      ? { label: t('reco.needThree.cta'), onPress: () => ouvrir('/fosse') }
      : { label: t('reco.controls.composeOne'), onPress: composer };
  const occupe =
    composeur.recoLoading || composeur.parcoursActif || composeur.etatDe(composeur.objective) !== 'none';
  if (composeur.user && composeur.owned >= DRAGONS_MIN && occupe) return null;
  return <Button bloc prudent taille="l" {...action} />;
}

const styles = StyleSheet.create({
  carte: { alignItems: 'center', gap: 8, paddingVertical: 24 },
});
