/*
 * Shows which alliance the viewer belongs to, and offers the button that opens an alliance's
 * management.
 */
import { View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Button, Txt } from '@/ui';
import { monAlliance, type PlansServeur } from '../plansServeur';
import { TagAlliance } from '../widgets/TagAlliance';
import { styles } from './styles';

/** The viewer's alliance, and whether it has accepted them. */
export function MonAlliance({ d, avecNom }: { d: PlansServeur; avecNom?: boolean }) {
  const { t } = useT();
  const alliance = monAlliance(d);
  // The hourglass needs `ok` to be exactly false. Without any membership it is undefined, and a
  // plain falsy test would announce a request that was never made.
  return (
    <View style={styles.rang}>
      {alliance ? (
        <View>
          <TagAlliance a={alliance} />
        </View>
      ) : (
        <Txt c="dim">{t('plans.aucuneAlliance')}</Txt>
      )}
      {avecNom && alliance?.name && (
        <Txt v="bodyB" style={styles.souple}>
          {alliance.name}
        </Txt>
      )}
      {d.adhesion?.ok === false && <Txt v="smallB" c="gold">{`⏳ ${t('plans.enAttente')}`}</Txt>}
    </View>
  );
}

/**
 * Makes no check of its own: whoever renders it decides if the viewer should see it.
 * `CarteDuMembre` does so for an accepted member.
 */
export function BoutonGestion({ id }: { id: number }) {
  const { t } = useT();
  return (
    <Button
      taille="s"
      variante="encre"
      label={`🏰 ${t('serveurs.ouvrirGestion')}`}
      onPress={() => ouvrir(`/alliance/${id}`)}
    />
  );
}
