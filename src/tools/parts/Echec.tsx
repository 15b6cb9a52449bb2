import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Button, Notice } from '@/ui';

type Props = { message: string; enCours: boolean; onReessayer: () => void };

/** A read that failed, told above what an earlier one still shows. */
export function Echec({ message, enCours, onReessayer }: Props) {
  const { t } = useT();
  return (
    <View role="alert" style={styles.echec}>
      <Notice ton="erreur">{message}</Notice>
      <Button
        variante="contour"
        taille="s"
        icone="rafraichir"
        label={t('erreur.reessayer')}
        occupe={enCours}
        onPress={() => onReessayer()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ echec: { gap: 10 } });
