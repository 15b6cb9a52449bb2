/*
 * Shows the timers as a live countdown and lets the player remove one or clear those that have
 * ended. `useDecompte` gives the timers and a single instant, from which the list works out what
 * each row needs: whether it has ended, the whole seconds left and the share elapsed. Removals go
 * through `rappels`, which also cancels the notifications.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  FadeInUp,
  FadeOut,
  LinearTransition,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { borner } from '@/core/borner';
import { useT } from '@/i18n/intl';
import { Badge, Button, Card, IconButton, Txt } from '@/ui';
import { Dore } from '@/ui/Dore';
import { useEnVue } from '@/ui/page/EnVue';
import { alpha, useTheme } from '@/ui/theme';
import { deux, estFini, restant } from '../minuteur';
import { effacerTermines, supprimer } from '../rappels';
import { useDecompte } from '../useDecompte';

export function ListeMinuteurs({ actif }: { actif: boolean }) {
  const { t } = useT();
  const { minuteurs, maintenant } = useDecompte(actif);
  // `useState` keeps the first value, so this stays the instant of the first render. Only timers
  // started after it count as new and are brought into view.
  const [ouverture] = useState(maintenant);
  const finis = minuteurs.filter((minuteur) => estFini(minuteur, maintenant)).length;
  // Must stay below the hooks, which have to run in the same order whether or not the list is
  // empty.
  if (minuteurs.length === 0)
    return (
      <Txt v="small" c="faint" center>
        {t('timers.empty')}
      </Txt>
    );
  // For a timer from 1,000 to 61,000 ms seen at 31,500, a row gets 29 seconds and a share of about
  // 0.51. The divisor is at least 1, so a timer without length doesn't divide by zero.
  return (
    <View style={styles.liste}>
      {finis > 0 && (
        <Button
          variante="texte"
          taille="s"
          label={t('timers.clearDone', { n: finis })}
          onPress={effacerTermines}
          style={styles.effacer}
        />
      )}
      {minuteurs.map(({ id, title, startAt, endsAt }) => (
        <Ligne
          key={id}
          id={id}
          titre={title}
          neuf={startAt > ouverture}
          fini={endsAt <= maintenant}
          secondes={Math.max(0, Math.floor((endsAt - maintenant) / 1000))}
          part={borner((maintenant - startAt) / Math.max(1, endsAt - startAt), 0, 1)}
        />
      ))}
    </View>
  );
}

/**
 * Built once for the module, so that a tick doesn't give the rows new animation objects.
 */
const ARRIVEE = FadeInUp.duration(240);
const DEPART = FadeOut.duration(160);
const GLISSEMENT = LinearTransition.springify().damping(24).stiffness(240).mass(1);

/**
 * Plain values only, so that `memo` can compare them: an ended row keeps the same 0 seconds from
 * tick to tick and isn't rendered again.
 */
type PropsLigne = { id: string; titre: string; neuf: boolean; secondes: number; fini: boolean; part: number };

const Ligne = memo(function Ligne({ id, titre, neuf, secondes, fini, part }: PropsLigne) {
  const { t } = useT();
  const { rgb, inkFaint } = useTheme();
  // on a small phone it arrives below the form, out of sight, and the player would start it again
  const ligne = useEnVue(neuf ? id : null);
  // `restant` takes milliseconds. 3,725 seconds give 1, 2 and 5, shown as 01:02:05; the days
  // appear only above zero.
  const { d, h, m, s } = restant(secondes * 1000);
  const vert = { borderColor: alpha(rgb.pos, 0.4), backgroundColor: alpha(rgb.pos, 0.1) };
  return (
    <Animated.View entering={ARRIVEE} exiting={DEPART} layout={GLISSEMENT}>
      <Card pad={8} style={[styles.carte, fini && vert]}>
        <View ref={ligne} style={styles.ligne}>
          <Txt v="bodyB" numberOfLines={1} style={styles.titre}>
            {titre || t('timers.untitled')}
          </Txt>
          {fini ? (
            <Badge ton="vert" label={t('timers.done')} />
          ) : (
            <Txt v="num" size={18} accessibilityRole="timer">
              {`${d > 0 ? `${d}${t('timers.unit.dShort')} ` : ''}${[h, m, s].map(deux).join(':')}`}
            </Txt>
          )}
          <IconButton
            prudent
            name="fermer"
            taille={36}
            fond={false}
            couleur={inkFaint}
            accessibilityLabel={t('timers.remove')}
            onPress={() => supprimer(id)}
          />
        </View>
        {!fini && <Avancee part={part} />}
      </Card>
    </Animated.View>
  );
});

/** Takes a second to reach each new part, and so moves steadily from one tick to the next. */
function Avancee({ part }: { part: number }) {
  // Rounded to a hundredth of a percent: 0.12346 gives 12.35. On an 8-hour timer one such step
  // lasts 2.88 seconds, so ticks in between leave `pct` unchanged and start no animation.
  const pct = Math.round(part * 10_000) / 100;
  // Starts at the current share, so a bar mounted halfway doesn't grow from zero.
  const largeur = useSharedValue(pct);
  useEffect(() => largeur.set(withTiming(pct, { duration: 1000, easing: Easing.linear })), [pct, largeur]);
  const plein = useAnimatedStyle(() => ({ width: `${largeur.get()}%` }));
  return (
    <View style={[styles.piste, { backgroundColor: useTheme().trait }]}>
      <Animated.View style={[styles.plein, plein]}>
        <Dore />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  liste: { gap: 10 },
  effacer: { alignSelf: 'flex-end' },
  carte: { gap: 4, paddingLeft: 16 },
  ligne: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  titre: { flex: 1 },
  piste: { height: 5, marginRight: 8, marginBottom: 8, borderRadius: 3, overflow: 'hidden' },
  plein: { height: '100%', borderRadius: 3, overflow: 'hidden' },
});
