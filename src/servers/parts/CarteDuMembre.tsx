/*
 * Shows members their alliance on this server and what they can do about it: set its missing
 * faction, open its management, change alliance, join one or answer requests. What appears depends
 * on whether the membership is accepted, pending or absent. Joining, changing and answering all
 * lead to the alliance tab through `vue.mener`.
 */
import { View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Button, Card, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { ChoixFaction } from '@/ui/saisie/ChoixFaction';
import { monAlliance, type PlansServeur } from '../plansServeur';
import type { Vue } from '../useVueServeur';
import { BoutonGestion, MonAlliance } from './MonAlliance';
import { styles } from './styles';

export function CarteDuMembre({ vue, d, regne }: { vue: Vue; d: PlansServeur; regne: number | null }) {
  const { t } = useT();
  const alliance = monAlliance(d);
  // Set only once the alliance has accepted the member. While the request is pending, `alliance`
  // exists but this stays undefined, which hides the faction picker and the management button.
  const acceptee = d.adhesion?.ok ? alliance : undefined;
  const demandes = vue.donnees.demandes.length;
  const versAlliance = () => vue.mener('alliance');
  // The buttons' row is left out when it would be empty, as the card's spacing would still count
  // it. That happens with a pending membership and no requests to answer.
  return (
    <Card style={styles.pile}>
      <View style={styles.rang}>
        <Etiquette>{t('plans.tonAlliance')}</Etiquette>
        <MonAlliance d={d} />
      </View>
      {acceptee && !acceptee.faction && regne && (
        <>
          <Txt v="small" c="dim">
            {t('serveurs.alliances.taFaction')}
          </Txt>
          <ChoixFaction
            petit
            regne={regne}
            disabled={vue.factionOccupee}
            onChange={(faction) => vue.poserFaction(acceptee.id, faction)}
          />
        </>
      )}
      {(acceptee || !alliance || demandes > 0) && (
        <View style={styles.rang}>
          {acceptee && <BoutonGestion id={acceptee.id} />}
          {acceptee && (
            <Button taille="s" variante="contour" label={t('plans.changer')} onPress={versAlliance} />
          )}
          {!alliance && <Button taille="s" label={t('serveurs.rejoindreAlliance')} onPress={versAlliance} />}
          {demandes > 0 && (
            <Button
              taille="s"
              variante="vert"
              label={`🔔 ${t('plans.demandes', { n: demandes })}`}
              onPress={versAlliance}
            />
          )}
        </View>
      )}
    </Card>
  );
}
