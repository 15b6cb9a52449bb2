import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Button, Press, Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { useTouchable } from '@/ui/useTouchable';
import type { SectionId } from '../parcours';
import { cleValider, useValidation } from '../useValidation';

/** The card by which a signed-in player says that a section is filled in. */
export function SectionValidate({ section }: { section: SectionId }) {
  const { hx, surface } = useTheme();
  const { t } = useT();
  const { visible, parcours, done: fait, busy, valider, step, total } = useValidation(section);
  // the words change once the button is no longer busy: other words would move it under the finger
  const [done, setDone] = useState(fait);
  if (!busy && done !== fait) setDone(fait);
  const pointerEvents = useTouchable();
  if (!visible) return null;
  return (
    <LinearGradient colors={[hx('FCF3DE'), surface]} locations={[0, 0.92]} style={styles.carte}>
      <View style={styles.textes}>
        {parcours && (
          <Txt v="eyebrow" color={hx('7A5A1C')}>
            {t('sectionValidate.journeyStep', { step, total })}
          </Txt>
        )}
        <Txt v="smallB" color={hx('7A5A1C')}>
          {t(done ? 'sectionValidate.done' : 'sectionValidate.prompt')}
        </Txt>
      </View>
      <View style={[styles.actions, { pointerEvents }]}>
        {parcours && (
          <Press retour="selection" style={styles.plusTard} onPress={() => ouvrir('/compte')}>
            <Txt v="smallB" c="dim">
              {t('common.later')}
            </Txt>
          </Press>
        )}
        <Button label={t(cleValider({ parcours, done }))} occupe={busy} onPress={valider} />
      </View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  carte: {
    gap: 12,
    padding: 16,
    borderRadius: R.card,
    borderWidth: 1,
    borderColor: 'rgba(184,134,47,.5)',
    boxShadow: '0 8px 24px rgba(184,134,47,.14)',
  },
  textes: { gap: 4 },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 6,
    rowGap: 8,
  },
  plusTard: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
});
