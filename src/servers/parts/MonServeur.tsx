/*
 * Gives the viewer a shortcut to their own server, with direct entries to three of its tabs.
 * Without a known server it turns into an invitation to name one in the account, and a signed-out
 * visitor then sees nothing.
 */
import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Card, Press, Txt } from '@/ui';
import { R } from '@/ui/theme';
import { EMOJI_ONGLET } from '../onglets';
import { LienSouligne } from './LienSouligne';
import { styles } from './styles';

/**
 * `sansAmbassadeur` is worked out by the caller, which also decides what pressing the link does.
 */
type Props = { n: number | null; sansAmbassadeur: boolean; onAmbassadeur: () => void };

export function MonServeur({ n, sansAmbassadeur, onAmbassadeur }: Props) {
  const { t } = useT();
  const { user } = useAuth();
  // With no server number, the result is either the link to the account or the falsy `user`, which
  // React doesn't draw.
  if (!n)
    return (
      user && (
        <Press onPress={() => ouvrir('/compte')}>
          <Card or plat>
            <Txt v="bodyB">{`🏠 ${t('serveurs.indiquerServeur')} ›`}</Txt>
          </Card>
        </Press>
      )
    );
  // The tab goes into the address as `onglet`, so server 12 and the map give
  // `/serveurs/12?onglet=carte`. The `avis` tab has no shortcut. `reste` on each shortcut is meant
  // for sharing the row's width.
  return (
    <Card or style={styles.pile}>
      <Txt v="eyebrow" c="gold">{`🏠 ${t('serveurs.tonServeur')}`}</Txt>
      <Press accessibilityRole="link" onPress={() => ouvrir(`/serveurs/${n}`)}>
        <Txt v="h1">{`${t('serveurs.n', { n })} ›`}</Txt>
      </Press>
      <View style={styles.ligne}>
        {(['plans', 'carte', 'alliance'] as const).map((onglet) => (
          <Press key={onglet} onPress={() => ouvrir(`/serveurs/${n}?onglet=${onglet}`)} style={styles.reste}>
            <Card plat pad={10} radius={R.row} style={propres.raccourci}>
              <Txt center size={18} aria-hidden>
                {EMOJI_ONGLET[onglet]}
              </Txt>
              <Txt center v="label">
                {t(`serveurs.onglet.${onglet}`)}
              </Txt>
            </Card>
          </Press>
        ))}
      </View>
      {sansAmbassadeur && (
        <View>
          <Txt v="small" c="dim">
            {t('serveurs.sansAmbassadeurTon')}
          </Txt>
          <LienSouligne label={`${t('serveurs.amb.title')} ›`} onPress={onAmbassadeur} />
        </View>
      )}
    </Card>
  );
}

/**
 * Little side padding, as three labels have to fit side by side.
 */
const propres = StyleSheet.create({ raccourci: { paddingHorizontal: 2 } });
