import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type Compte, useAuth } from '@/core/auth';
import { useT } from '@/i18n/intl';
import { Button } from './Button';
import { useBas } from './bas';
import { Glass } from './Surfaces';
import { Txt } from './Txt';
import { F, R, RESSORT, useTheme } from './theme';

type Props = Pick<Compte, 'user' | 'dirty' | 'saving' | 'flash' | 'pulled' | 'saveNow'>;

/** Tells signed-in players what of theirs is not in the cloud yet, and when it is. */
export function SaveBar() {
  return <BarreSauvegarde {...useAuth()} />;
}

export function BarreSauvegarde({ user, dirty, saving, flash, pulled, saveNow }: Props) {
  const { hx } = useTheme();
  const { t } = useT();
  const bas = useBas();
  const due = !user ? null : flash ? 'flash' : pulled ? 'pulled' : dirty ? 'dirty' : null;
  // what fades away keeps its last content
  const [dernier, setDernier] = useState(due);
  const montre = due ?? dernier;
  const p = useSharedValue(0);
  useEffect(() => {
    if (due) {
      setDernier(due);
      p.set(withSpring(1, RESSORT.rebond));
      return;
    }
    let revenue = false;
    const demonter = () => {
      if (!revenue) setDernier(null);
    };
    p.set(
      withTiming(0, { duration: 180 }, (fini) => {
        if (fini) scheduleOnRN(demonter);
      }),
    );
    return () => {
      revenue = true;
    };
  }, [due, p]);
  const anime = useAnimatedStyle(() => ({
    opacity: p.get(),
    transform: [{ translateY: (1 - p.get()) * 20 }],
  }));

  if (!montre) return null;
  const note = montre === 'flash' ? t('savebar.saved') : montre === 'pulled' ? t('savebar.pulled') : '';
  return (
    <View style={[styles.calque, { bottom: bas - 8 }]}>
      <Animated.View style={anime}>
        <Glass
          modal
          radius={R.pill}
          style={{ borderColor: note ? 'rgba(110,154,78,.5)' : 'rgba(184,134,47,.4)' }}
        >
          <View style={[styles.rangee, note ? styles.avecNote : styles.avecBouton]}>
            {note ? (
              <Txt role="status" color={hx('2F6B3E')} style={styles.note}>
                {note}
              </Txt>
            ) : (
              <>
                <Txt v="small" c="dim" numberOfLines={2} style={styles.texte}>
                  {t('savebar.dirty')}
                </Txt>
                <Button
                  taille="s"
                  label={t('savebar.save')}
                  occupe={saving}
                  onPress={() => void saveNow()}
                  style={styles.bouton}
                />
              </>
            )}
          </View>
        </Glass>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  calque: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  rangee: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingLeft: 18,
    paddingVertical: 6,
  },
  avecNote: { paddingRight: 18 },
  avecBouton: { paddingRight: 6 },
  note: { fontFamily: F.b, fontSize: 13.5, lineHeight: 19 },
  texte: { flexShrink: 1, fontFamily: F.m },
  bouton: { alignSelf: 'center' },
});
