/*
 * Turns the engine's latest report into a panel with the steps, a bar, a count with the time left
 * and the place in the queue. A reference point kept between renders is updated by `reperer`, and
 * `resteEstime` sets the present counts against it to get the seconds that remain. The report may
 * be null or partial, and the lines that need a number stay out until it is known. `Barre`
 * receives just the share done and animates it by itself.
 */
import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { borner } from '@/core/borner';
import { LoadingTips } from '@/game/LoadingTips';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { nombre } from '@/i18n/nombre';
import { EnVue, Icon, Txt } from '@/ui';
import { alpha, F, R, useTheme } from '@/ui/theme';
import { type Repere, reperer, resteEstime } from '../progression';
import type { AvancementCalcul } from '../taches';
import { Encart } from './Encart';

type Props = {
  progress: AvancementCalcul | null;
  /** One model by itself: the player has just asked for it here, and it ends with the screen. */
  seul?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** How far the engine is with the player's armies. */
export function Progression({ progress, seul = false, style }: Props) {
  const { t, locale } = useT();
  const { gold, voile } = useTheme();
  // With no report, a `total` of 0 leaves the bar without a share and a `place` of 0 hides the
  // queue line. That line needs a place above 1 and shows one less: place 3 gives 2. `attente` is
  // in seconds and is shown as whole minutes, at least one.
  const { done = 0, total = 0, step, steps, since, attente = 60, place = 0, reprise } = progress ?? {};
  const repere = useRef<Repere | null>(null);
  // Updated during the render and not in an effect, because the estimate just below needs a point
  // that already fits these counts. A ref holds it from one render to the next without causing
  // another.
  repere.current = reperer(repere.current, { done, total, step, since }, Date.now());
  // Null means that there is no estimate, while 0 is a real one, hence the test against null
  // further down. Less than 60 seconds reads as soon; above that, minutes are rounded up, so 61
  // seconds shows 2.
  const reste = repere.current && resteEstime({ done, total }, repere.current, Date.now());

  const titre = (
    <Txt v="serif" size={18} accessibilityRole="header">
      {t('reco.progress.title')}
    </Txt>
  );
  return (
    <Encart style={[styles.panneau, style]}>
      {seul ? <EnVue texte="">{titre}</EnVue> : titre}
      {steps && step !== undefined && <Etapes etapes={steps} actuelle={step} />}
      {step !== undefined && (
        <Txt v="eyebrow" c="gold">
          {t('reco.progress.step', { n: step, total: steps?.length ?? 1 })}
        </Txt>
      )}
      <Barre part={total > 0 ? borner(done / total, 0, 1) : undefined} />
      {total > 0 && (
        <Txt v="small">
          {t('reco.progress.countTrios', { done: nombre(done, locale), total: nombre(total, locale) })}
          {reste !== null &&
            `  · ${reste < 60 ? t('reco.progress.etaSoon') : t('reco.progress.eta', { min: Math.ceil(reste / 60) })}`}
        </Txt>
      )}
      {reprise && <Txt v="small">{t('reco.progress.resume')}</Txt>}
      {place > 1 && (
        <Txt v="small">
          {t('reco.progress.queue', { n: place - 1, min: Math.max(1, Math.ceil(attente / 60)) })}
        </Txt>
      )}
      <Txt v="small" c="dim">
        {t('reco.progress.note')}
      </Txt>
      {!seul && (
        <View style={[styles.depart, { borderLeftColor: gold, backgroundColor: voile }]}>
          <Txt v="small">{t('reco.progress.leave')}</Txt>
        </View>
      )}
      <LoadingTips />
    </Encart>
  );
}

function Etapes({ etapes, actuelle }: { etapes: readonly Cle[]; actuelle: number }) {
  const { t } = useT();
  const { hx, gold, ink, inkFaint, rgb } = useTheme();
  return (
    <View style={styles.etapes}>
      {etapes.map((cle, i) => {
        // Steps count from 1 and the index from 0. With `actuelle` at 2, step 1 is filled with
        // gold and ticked, step 2 has a gold ring over a pale fill, and step 3 has a faint number
        // and no ring.
        const n = i + 1;
        const faite = n < actuelle;
        const encre = faite ? hx('7A5A1C') : n === actuelle ? ink : inkFaint;
        const disque = {
          borderColor: n > actuelle ? 'transparent' : gold,
          backgroundColor: faite ? gold : n === actuelle ? alpha(rgb.gold, 0.16) : alpha(rgb.ink, 0.08),
        };
        return (
          <View key={cle} style={styles.etape}>
            <View style={[styles.disque, disque]}>
              {faite ? (
                <Icon name="coche" size={12} stroke={3} color="#FFFFFF" />
              ) : (
                <Txt v="label" size={11} color={encre}>
                  {n}
                </Txt>
              )}
            </View>
            <Txt v="small" color={encre} style={[styles.texte, n === actuelle && styles.actuelle]}>
              {t(cle)}
            </Txt>
          </View>
        );
      })}
    </View>
  );
}

/** Pulses at full width while nobody knows how much there is to do. */
function Barre({ part }: { part?: number }) {
  const { rgb } = useTheme();
  // Starting at the target width means that the first drawing does not grow from empty.
  const largeur = useSharedValue(part ?? 1);
  const opacite = useSharedValue(1);
  const inconnue = part === undefined;
  useEffect(() => {
    largeur.set(withTiming(part ?? 1, { duration: 500 }));
  }, [part, largeur]);
  // Kept apart from the width so that progress from one known share to another does not touch the
  // opacity. When the share becomes known, the 200 ms fade replaces the endless pulse.
  useEffect(() => {
    opacite.set(
      inconnue ? withRepeat(withTiming(0.35, { duration: 800 }), -1, true) : withTiming(1, { duration: 200 }),
    );
  }, [inconnue, opacite]);
  // The width is rounded to a tenth of a percent: a share of 0.3333 gives 33.3%.
  const anime = useAnimatedStyle(() => ({
    opacity: opacite.get(),
    width: `${Math.round(1000 * largeur.get()) / 10}%`,
  }));
  return (
    <View style={[styles.piste, { backgroundColor: alpha(rgb.ink, 0.08) }]}>
      <Animated.View style={[styles.barre, anime]} />
    </View>
  );
}

const styles = StyleSheet.create({
  panneau: { gap: 10 },
  etapes: { gap: 8 },
  etape: { flexDirection: 'row', gap: 10 },
  disque: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 11,
  },
  texte: { flex: 1, paddingTop: 1 },
  actuelle: { fontFamily: F.b },
  piste: { height: 8, borderRadius: R.pill, overflow: 'hidden' },
  barre: { height: 8, borderRadius: R.pill, backgroundColor: '#B8862F' },
  depart: { paddingHorizontal: 12, paddingVertical: 10, borderLeftWidth: 3, borderRadius: 8 },
});
