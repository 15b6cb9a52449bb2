/*
 * Lists the available languages in a sheet and marks the current one with a tick. A tap sets the
 * language through the i18n hook and closes the sheet; whether it is open is up to the parent.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/intl';
import { LOCALES } from '@/i18n/locale';
import { Card, Icon, Row, Sheet, Trait, Txt } from '@/ui';
import { useTheme } from '@/ui/theme';

export function ChoixLangue({ ouvert, onClose }: { ouvert: boolean; onClose: () => void }) {
  const { t, locale, setLocale } = useT();
  const { gold } = useTheme();
  // A separator comes before each row but the first, so three languages would get two lines.
  return (
    <Sheet ouvert={ouvert} onClose={onClose} titre={t('lang.ariaChoose')}>
      <Card plat pad={0} style={styles.carte}>
        {LOCALES.map(({ code, label }, i) => (
          <Fragment key={code}>
            {i > 0 && <Trait retrait={16} />}
            <Row
              titre={label}
              chevron={false}
              droite={code === locale && <Icon name="coche" size={18} stroke={2.6} color={gold} />}
              onPress={() => {
                // Tapping the language already in use takes the same path, so it simply closes the
                // sheet.
                setLocale(code);
                onClose();
              }}
            />
          </Fragment>
        ))}
      </Card>
      <Txt v="caption" center style={styles.note}>
        {t('lang.autoNotice')}
      </Txt>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  carte: { overflow: 'hidden' },
  note: { marginTop: 12, marginHorizontal: 12 },
});
