import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { MONO } from '@/ui/texte/Riche';
import { useTheme } from '@/ui/theme';

export function CodesExpires({ codes }: { codes: readonly string[] }) {
  const { t } = useT();
  return (
    <View style={styles.bloc}>
      <Txt v="h3" c="faint" accessibilityRole="header">
        {t('codes.expired')}
      </Txt>
      <Txt v="caption">{t('codes.expiredNote')}</Txt>
      <View style={styles.puces}>
        {codes.map((code, rang) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the site may list a code twice
          <CodeExpire key={rang} code={code} />
        ))}
      </View>
    </View>
  );
}

function CodeExpire({ code }: { code: string }) {
  return (
    <View style={[styles.puce, { borderColor: useTheme().trait }]}>
      <Txt c="faint" size={12.5} style={styles.code}>
        {code}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  bloc: { gap: 6 },
  puces: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 4 },
  puce: { maxWidth: '100%', paddingHorizontal: 9, paddingVertical: 4, borderRadius: 8, borderWidth: 1 },
  code: { fontFamily: MONO, fontWeight: '600', textDecorationLine: 'line-through' },
});
