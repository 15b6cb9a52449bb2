import { View } from 'react-native';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { lireServeur } from '@/core/serveur';
import { useStocke } from '@/core/store';
import { useT } from '@/i18n/intl';
import { Button, Card, Txt } from '@/ui';
import { Encart } from '@/ui/Encart';
import { styles } from './styles';

/** For whoever doesn't play on this server, or isn't signed in. `confirme` once the services have said so. */
export function CarteDuVisiteur({ n, confirme }: { n: number; confirme: boolean }) {
  const { t } = useT();
  const { user, openAuth } = useAuth();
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
  if (!confirme && mien === n) return null;
  return (
    <Card style={styles.pile}>
      <Txt v="small" c="dim">
        {t('serveurs.visiteTexte')}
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
