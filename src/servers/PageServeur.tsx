import { useParametres } from '@/core/parametres';
import { serveurNum } from '@/data/regnes';
import { useT } from '@/i18n/intl';
import { Button, Card, Screen, Txt } from '@/ui';
import { versAnnuaire } from './parts/EnteteServeur';
import { styles } from './parts/styles';
import { VueServeur } from './VueServeur';

export function PageServeur() {
  const { t } = useT();
  const n = serveurNum(useParametres().n);
  // Nothing carries over from one server to the next
  if (n) return <VueServeur key={n} n={n} />;
  return (
    <Screen title={t('serveurs.eyebrow')}>
      <Card style={styles.pile}>
        <Txt c="dim">{t('serveurs.inconnu')}</Txt>
        <Button variante="contour" label={`‹ ${t('serveurs.retour')}`} onPress={versAnnuaire} />
      </Card>
    </Screen>
  );
}
