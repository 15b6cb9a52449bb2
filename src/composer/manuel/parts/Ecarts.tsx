import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { pc } from '../../formats';
import { useSigne } from './couleurs';
import { forme } from './forme';

type Props = { frappe: number; tenue: number; enLigne?: boolean };

/** A change of strike, and of troops kept. */
export function Ecarts({ frappe, tenue, enLigne = false }: Props) {
  const { t, locale } = useT();
  const signe = useSigne();
  return (
    <View style={enLigne ? [forme.flot, { rowGap: 0 }] : styles.droite}>
      <Txt v="label" color={signe(frappe)}>
        {t('as.frappeGain', { v: pc(frappe, locale, 1) })}
      </Txt>
      <Txt v="caption" color={signe(tenue)}>
        {t('as.tenueGain', { v: pc(tenue, locale, 1) })}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({ droite: { alignItems: 'flex-end' } });
