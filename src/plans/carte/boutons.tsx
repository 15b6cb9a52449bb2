/*
 * Draws a round button with free content, a button that ends the shape being drawn, and a message
 * that offers to edit or undo what was just added. The last two keep no state: they read the draft
 * or the toast from the plan's controller, render nothing while it is absent, and act by calling
 * the controller back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press, Txt } from '@/ui';
import { alpha, F, R, useTheme } from '@/ui/theme';
import { pointsRequis } from '../modele';
import { Symbole } from '../parts/Symbole';
import type { PropsPlan } from '../usePlan';
import { BLANC, DEPART, ENCRE } from './symboles';

/** What floats over a plan's maps. */

export const OMBRE = '0 3px 12px rgba(0,0,0,.28)';

/**
 * `label` goes to screen readers only, so `children` must carry the visible sign.
 */
type PropsBouton = { label: string; onPress: () => void; children: ReactNode };

export function BoutonCarte({ label, onPress, children }: PropsBouton) {
  const { rgb } = useTheme();
  return (
    <Press
      accessibilityLabel={label}
      hitSlop={4}
      onPress={onPress}
      style={[styles.rond, { backgroundColor: alpha(rgb.surface, 0.96) }]}
    >
      {children}
    </Press>
  );
}

/** Arrows and markers end by themselves. */
export function BoutonTerminer({ ctl: { t, brouillon, terminer } }: PropsPlan) {
  // Past this line a draft exists. Its button shows at once but stays disabled until the draft has
  // the number of points its kind requires.
  if (!brouillon || brouillon.k === 'fleche') return null;
  const { k, pts } = brouillon;
  return (
    <Press
      retour="moyen"
      disabled={pts.length < pointsRequis(k)}
      onPress={() => terminer()}
      style={styles.terminer}
    >
      <Txt color={BLANC} style={styles.texteTerminer}>{`✓ ${t('plans.terminer')} (${pts.length})`}</Txt>
    </Press>
  );
}

export function ToastTrace({ ctl }: PropsPlan) {
  const { t, toast } = ctl;
  if (!toast) return null;
  // `toast` is the value of this render, so its id stays readable while these calls change the
  // state. Clearing the toast takes the message away.
  const modifier = () => {
    ctl.changerOutil('main');
    ctl.setChoisi(toast.id);
    ctl.setToast(null);
  };
  // The `status` role lets assistive technology announce the message without moving the focus.
  return (
    <View role="status" style={styles.toast}>
      <Txt v="label" color={BLANC} numberOfLines={2} style={styles.texteToast}>
        {`✓ ${t('plans.ajoute', { quoi: t(`plans.k.${toast.k}`), n: toast.n })}`}
      </Txt>
      <Press hitSlop={4} onPress={modifier} style={styles.action}>
        <Txt v="label" color={BLANC}>
          {t('plans.al.modifier')}
        </Txt>
      </Press>
      <Press
        hitSlop={4}
        accessibilityLabel={t('plans.annulerAction')}
        onPress={() => ctl.annuler()}
        style={styles.action}
      >
        <Symbole nom="annuler" couleur={BLANC} cote={16} />
      </Press>
    </View>
  );
}

/**
 * Actions 34 high and a padding of 5 above and below make the toast at least 44 high, so a radius
 * of 22 rounds its ends fully. `flexShrink` makes a long text give way before the two actions do.
 */
const styles = StyleSheet.create({
  rond: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: OMBRE,
  },
  terminer: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: R.pill,
    backgroundColor: DEPART,
    boxShadow: OMBRE,
  },
  texteTerminer: { fontFamily: F.xb, fontSize: 14 },
  toast: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    padding: 5,
    paddingLeft: 14,
    borderRadius: 22,
    backgroundColor: ENCRE,
    boxShadow: OMBRE,
  },
  texteToast: { flexShrink: 1 },
  action: {
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: 9,
    borderRadius: R.pill,
    backgroundColor: 'rgba(255,255,255,.16)',
  },
});
