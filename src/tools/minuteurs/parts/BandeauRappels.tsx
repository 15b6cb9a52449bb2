/*
 * Turns the state of the reminders into one message at most. What the player can still grant
 * becomes a bar that calls `onAutoriser`, a refusal leads to the system settings, and the app's
 * own switch being off is only told.
 */
import { Linking, Platform, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Button, Icon, Notice, Press, Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import type { EtatRappels } from '../useRappels';

type Props = { etat: EtatRappels | null; onAutoriser: () => void };

/** Why the end of a timer won't be told on time, and the way to mend it. */
export function BandeauRappels({ etat, onAutoriser }: Props) {
  const { t } = useT();
  const { orVoile, orTexte } = useTheme();
  switch (etat) {
    // Both are answered by the same callback, so they share one bar and differ only in icon and
    // wording.
    case 'a-demander':
    case 'inexacte':
      return (
        <Press
          retour="selection"
          onPress={() => onAutoriser()}
          style={[styles.barre, { backgroundColor: orVoile }]}
        >
          <View>
            <Icon name={etat === 'inexacte' ? 'horloge' : 'cloche'} size={18} color={orTexte} />
          </View>
          <Txt v="smallB" c="gold" style={styles.texte}>
            {t(etat === 'inexacte' ? 'app.minuteurs.alarmesExactes' : 'timers.notif.enable')}
          </Txt>
        </Press>
      );
    // The way out is in the system settings here. If they fail to open, the error is swallowed and
    // the notice stays.
    case 'refusee':
      return (
        <View>
          <Notice>{t('app.minuteurs.notifRefusee')}</Notice>
          <Button
            variante="texte"
            taille="s"
            iconeFin="chevronD"
            label={t('app.notifs.ouvrirReglages')}
            onPress={() => Linking.openSettings().catch(() => {})}
          />
        </View>
      );
    case 'coupee':
      return <Notice>{t('app.minuteurs.notifCoupee')}</Notice>;
    // A null `etat` lands here too. Off the web the expression is false, which React renders as
    // nothing.
    default:
      // there from the first frame, so that the list below doesn't jump
      return Platform.OS === 'web' && <Notice>{t('app.notifs.web')}</Notice>;
  }
}

const styles = StyleSheet.create({
  barre: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 9,
    borderRadius: R.row,
  },
  texte: { flexShrink: 1 },
});
