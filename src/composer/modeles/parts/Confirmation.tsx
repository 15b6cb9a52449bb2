import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Button, Sheet, Txt } from '@/ui';
import { LABEL } from '../../modele';
import { BoutonDoux } from '../../parts/Boutons';
import type { ComposeurOuvert } from '../useComposeur';

type Props = Pick<ComposeurOuvert, 'confirmation' | 'garderCalcul' | 'annulerEtContinuer'>;

/** Asks before an action puts an end to work that runs. Closing the sheet keeps the work. */
export function Confirmation({ confirmation, garderCalcul, annulerEtContinuer }: Props) {
  const { t } = useT();
  const model = confirmation?.model ?? 'parcours';
  return (
    <Sheet ouvert={confirmation !== null} onClose={garderCalcul} titre={t('reco.confirm.title')}>
      <View style={styles.colonne}>
        <Txt c="dim">
          {model === 'parcours'
            ? t('reco.confirm.bodyParcours')
            : t('reco.confirm.body', { model: t(`reco.controls.obj${LABEL[model]}`) })}
        </Txt>
        <Button bloc label={t('reco.confirm.keep')} onPress={garderCalcul} />
        <BoutonDoux bloc ton="rouge" label={t('reco.confirm.cancel')} onPress={annulerEtContinuer} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ colonne: { gap: 12 } });
