import { StyleSheet } from 'react-native';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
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

const DRAGONS_MIN = 3;

/** The player's best armies by one of three models. */
export function ComposeurClassique() {
  const { t, locale } = useT();
  const c = useComposeur();
  const { nonLu } = useAuth();
  const { demander, element } = useServeur();
  const lancer = (action: () => void) => c.garde(() => demander(action));
  const pret = c.ready && c.user !== null && c.owned >= DRAGONS_MIN;
  const charge = c.ready && (!c.user || c.synced);

  if (nonLu) return <EcranNonLu title={t('reco.title')} eyebrow={t('reco.eyebrow')} />;
  return (
    <Screen
      title={t('reco.title')}
      eyebrow={t('reco.eyebrow')}
      pied={charge && <Pied c={c} composer={() => lancer(() => c.lancer(c.objective))} />}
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
      {pret && <Commandes c={c} lancer={lancer} />}
      {!charge ? (
        <Txt c="dim">{t('common.loading')}</Txt>
      ) : !c.user ? (
        <Card style={styles.carte}>
          <Txt v="serif" size={20} center accessibilityRole="header">
            {t('reco.notConnected.heading')}
          </Txt>
          <Txt c="dim" center>
            {t('reco.notConnected.sub')}
          </Txt>
        </Card>
      ) : pret ? (
        <Resultat key={c.user.id} c={c} lancer={lancer} />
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
      <Confirmation {...c} />
    </Screen>
  );
}

/** The one thing to do next, if there is one. */
function Pied({ c, composer }: { c: ComposeurOuvert; composer: () => void }) {
  const { t } = useT();
  const action = !c.user
    ? { label: t('reco.notConnected.cta'), onPress: () => c.openAuth() }
    : c.owned < DRAGONS_MIN
      ? { label: t('reco.needThree.cta'), onPress: () => ouvrir('/fosse') }
      : { label: t('reco.controls.composeOne'), onPress: composer };
  const occupe = c.recoLoading || c.parcoursActif || c.etatDe(c.objective) !== 'none';
  if (c.user && c.owned >= DRAGONS_MIN && occupe) return null;
  return <Button bloc taille="l" {...action} />;
}

const styles = StyleSheet.create({
  carte: { alignItems: 'center', gap: 8, paddingVertical: 24 },
});
