import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/intl';
import { Card, Txt } from '@/ui';
import { Paragraphe } from './textes';

/** How the armies are played in the game. */
export function Styles() {
  const { t } = useT();
  return (
    <Card style={styles.carte}>
      <Txt v="serif" size={20} accessibilityRole="header">
        {t('presentoir.styles.t1')}
      </Txt>
      <Paragraphe>{t('presentoir.styles.p1')}</Paragraphe>
      {([2, 3, 4] as const).map((n) => (
        <Paragraphe key={n} titre={t(`presentoir.styles.t${n}`)}>
          {t(`presentoir.styles.p${n}`)}
        </Paragraphe>
      ))}
      <Paragraphe discret>{t('presentoir.styles.p5')}</Paragraphe>
    </Card>
  );
}

const styles = StyleSheet.create({ carte: { gap: 10 } });
