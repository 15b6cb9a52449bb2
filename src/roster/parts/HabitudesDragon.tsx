/*
 * Lists a dragon's five habits, each with a stepper, and ends with a vanguard block for the
 * dragons that have one. The names come from the catalogue record `d`, the player's values from
 * `s`, and `Reglage` sends changes back through `set`. While `sorti` is false the list can be read
 * but takes no touches.
 */
import { StyleSheet, View } from 'react-native';
import { VANGUARD_LEVEL, vanguardOf } from '@/data/avantGardes';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { CarteRarete, type Edition } from './CarteRarete';
import { HABITUDES, Reglage } from './Reglage';

export function HabitudesDragon({ d, s, set, porte, sorti }: Edition) {
  const { t, tc } = useT();
  return (
    <CarteRarete d={d}>
      <View>
        <Txt v="serif" size={21} accessibilityRole="header">
          {t('dragon.habits.title')}
        </Txt>
        <Txt v="small" c="dim">
          {t('dragon.habits.sub')}
        </Txt>
      </View>
      <View style={!sorti && styles.inerte}>
        {HABITUDES.map((champ, i) => {
          // Names, text keys and stepper fields are matched by place: with i = 3 the row is
          // numbered 4 and uses `d.habits[3]`, the key ending in `habit.3` and the fourth field.
          // An empty or missing name gives a dimmed row with the "unknown" text and no stepper.
          const francais = d.habits[i];
          const habitude = tc(`dragon.${d.id}.habit.${i}`, francais);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a habit is known by its place
            <View key={i} style={[styles.ligne, !francais && styles.inconnue]}>
              <Txt
                v="small"
                c={francais ? 'ink' : 'faint'}
                style={[styles.souple, !francais && styles.italique]}
              >
                {i + 1}. {francais ? habitude : t('dragon.habits.unknown')}
              </Txt>
              {!!francais && (
                <Reglage size="sm" id={d.id} set={set} s={s} champ={champ} label={habitude} porte={porte} />
              )}
            </View>
          );
        })}
      </View>
      <AvantGarde id={d.id} />
    </CarteRarete>
  );
}

/**
 * The hooks run before the early return, so their order is the same whether or not the dragon has
 * a vanguard.
 */
function AvantGarde({ id }: { id: string }) {
  const { t } = useT();
  const { orVoile, orBord } = useTheme();
  const avantGarde = vanguardOf(id);
  if (!avantGarde) return null;
  // Built at run time, so the compiler can't check it. The casts to `Cle` accept that, and each
  // vanguard key needs both a `.name` and a `.text` entry.
  const cle = `vanguard.${avantGarde.key}`;
  return (
    <View style={[styles.avantGarde, { backgroundColor: orVoile, borderColor: orBord }]}>
      <Txt v="eyebrow" c="gold">
        {t('dragon.vanguard.title')}
      </Txt>
      <Txt v="bodyB">{t(`${cle}.name` as Cle)}</Txt>
      <Txt v="small" c="dim">
        {t(`${cle}.text` as Cle)}
      </Txt>
      <Txt v="caption" c="faint">
        {t('dragon.vanguard.note', { level: VANGUARD_LEVEL })}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  inerte: { pointerEvents: 'none' },
  ligne: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 8 },
  inconnue: { opacity: 0.6 },
  italique: { fontStyle: 'italic' },
  souple: { flex: 1 },
  avantGarde: { gap: 4, padding: 14, borderWidth: 1, borderRadius: R.row },
});
