/*
 * Tells someone who isn't at home on server `n` what they can do: sign up, go to their own server
 * or state which one it is. Being signed out is settled first, then the case where nothing can be
 * said yet, and the card comes last.
 */
import { View } from 'react-native';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { lireServeur } from '@/core/serveur';
import { useStocke } from '@/core/store';
import { useT } from '@/i18n/intl';
import { Button, Card, Txt } from '@/ui';
import { Encart } from '@/ui/Encart';
import { monAlliance, type PlansServeur } from '../plansServeur';
import { styles } from './styles';

/** For whoever doesn't play on this server, or isn't signed in: `d` is there once the services have said so. */
export function CarteDuVisiteur({ n, d }: { n: number; d: PlansServeur | null }) {
  const { t } = useT();
  const { user, openAuth } = useAuth();
  // The viewer's own server as stored on the device, which can be known before `d` arrives. All
  // hooks are called above the early returns, so their order never changes.
  const mien = useStocke(lireServeur);
  if (!user)
    return (
      <Encart style={styles.pile}>
        <Txt v="small" c="dim">
          {t('serveurs.connexionTexte')}
        </Txt>
        <Button taille="s" label={t('serveurs.avis.connexion')} onPress={() => openAuth('signup')} />
      </Encart>
    );
  // On what the device holds to be the viewer's own server, nothing is shown until `d` is there,
  // rather than greeting them as a visitor.
  if (!d && mien === n) return null;
  // The alliance that still counts them as accepted here, or a falsy value, which picks the
  // general text.
  const gardee = d?.adhesion?.ok && monAlliance(d);
  return (
    <Card style={styles.pile}>
      <Txt v="small" c="dim">
        {gardee ? t('gest.absent', { tag: gardee.tag, n }) : t('serveurs.visiteTexte')}
      </Txt>
      <View style={styles.rang}>
        {mien && mien !== n && (
          <Button
            taille="s"
            label={`🏠 ${t('serveurs.allerMonServeur', { n: mien })}`}
            onPress={() => ouvrir(`/serveurs/${mien}?onglet=plans`)}
          />
        )}
        <Button
          taille="s"
          variante="contour"
          label={t(mien ? 'serveurs.changerServeur' : 'serveurs.indiquerServeur')}
          onPress={() => ouvrir('/compte')}
        />
      </View>
    </Card>
  );
}
