/*
 * Lays out the editable values of one dragon: boxes for level and stars, two text fields for power
 * and troops, then a row for each habit. The steppers go through `Reglage`, the fields through
 * `changerPuissance` and `changerTroupes`, and both end in `set` with the dragon's id. The values
 * themselves live in the record `s`; the only state kept here is whether the help text is open.
 */
import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { DragonJoueur, Modifier } from '@/core/player';
import type { DragonCatalogue } from '@/data/dragons';
import { useT } from '@/i18n/intl';
import { Badge, Field, Icon, Notice, Press, Txt } from '@/ui';
import { R, useTheme } from '@/ui/theme';
import { changerPuissance, changerTroupes } from '../saisie';
import { ETOILES, HABITUDES, NIVEAU, Reglage } from './Reglage';

type Props = {
  d: DragonCatalogue;
  s: DragonJoueur;
  /**
   * Put in front of the accessibility labels of level, stars, power and troops, since "level"
   * alone wouldn't tell a screen reader's user which dragon of the list it belongs to.
   */
  nom: string;
  set: Modifier;
};

/** Everything that an owned dragon has: level, stars, power, troops and its five habits. */
export function ReglagesDragon({ d, s, nom, set }: Props) {
  const { t, tc } = useT();
  const { id } = d;
  return (
    <View style={styles.reglages}>
      <View style={styles.cases}>
        <Case titre={t('composer.row.level')}>
          <Reglage
            size="sm"
            id={id}
            set={set}
            s={s}
            champ={NIVEAU}
            label={`${nom} · ${t('composer.row.level')}`}
          />
        </Case>
        <Case titre={t('composer.row.stars')} etoile>
          <Reglage
            size="sm"
            id={id}
            set={set}
            s={s}
            champ={ETOILES}
            label={`${nom} · ${t('composer.row.stars')}`}
          />
        </Case>
      </View>
      <Puissance id={id} power={s.power} troops={s.troops} nom={nom} set={set} />
      <View>
        {HABITUDES.map((champ, i) => {
          // The place i links the name, its text key and the stepper's field: the third habit has
          // i = 2, uses the key ending in `habit.2` and is numbered 3.
          const habitude = tc(`dragon.${id}.habit.${i}`, d.habits[i]);
          return (
            <View key={d.habits[i]} style={styles.habitude}>
              <Txt v="small" style={styles.texte}>
                {i + 1}. {habitude}
              </Txt>
              <Reglage size="sm" id={id} set={set} s={s} champ={champ} label={habitude} />
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The boxes grow to share the row, and `cases` lets the second one wrap below when the width is
 * short.
 */
function Case({ titre, etoile, children }: { titre: string; etoile?: boolean; children: ReactNode }) {
  const { voile } = useTheme();
  return (
    <View style={[styles.case, { backgroundColor: voile }]}>
      <View style={styles.titre}>
        {etoile && (
          <Svg width={14} height={14} viewBox="0 0 24 24">
            <Path d="m12 2 3 6.6 7 .8-5.2 4.8 1.4 7L12 17.7l-6.2 3.5 1.4-7L2 9.4l7-.8z" fill="#F5C518" />
          </Svg>
        )}
        <Txt v="caption" c="dim">
          {titre}
        </Txt>
      </View>
      {children}
    </View>
  );
}

/**
 * The two values are passed instead of the whole record, which is what makes the memo useful: a
 * step of the level leaves `power` and `troops` as they were, and the fields aren't drawn again.
 */
type PropsPuissance = Pick<DragonJoueur, 'power' | 'troops'> & { id: string; nom: string; set: Modifier };

/**
 * The two fields treat zero differently. A power of 0 shows an empty field with its placeholder,
 * while a troop count of 0 is shown as 0 and only null or undefined leaves that field empty. Text
 * goes out at each keystroke; for power the record is handed along too, for troops the text alone
 * is enough.
 */
const Puissance = memo(function Puissance({ id, power, troops, nom, set }: PropsPuissance) {
  const { t } = useT();
  // Kept in this component, so opening the help redraws neither the steppers nor the habits. It
  // starts closed again whenever the settings are mounted anew.
  const [aide, setAide] = useState(false);
  // Shared by both fields. `as const` keeps the literal types, as a keyboard type widened to
  // string wouldn't fit the prop. `maxLength` counts characters, so any separator typed uses up
  // one of the 12.
  const chiffres = { keyboardType: 'number-pad', returnKeyType: 'done', maxLength: 12 } as const;
  return (
    <View style={styles.puissance}>
      <View style={styles.titre}>
        <View style={styles.intitule}>
          <Txt v="label">{t('composer.row.powerTroops')}</Txt>
          <Badge label={t('composer.row.recommendedOptional')} />
        </View>
        <Press
          retour="selection"
          hitSlop={8}
          accessibilityLabel={t('composer.infoTip')}
          accessibilityState={{ expanded: aide }}
          onPress={() => setAide(!aide)}
          style={styles.info}
        >
          <Icon name="info" size={18} />
        </Press>
      </View>
      {aide && <Notice ton="or">{t('composer.infoTip')}</Notice>}
      <View style={styles.cases}>
        <Field
          {...chiffres}
          label={t('composer.row.powerShort')}
          placeholder={t('composer.row.powerPlaceholder')}
          accessibilityLabel={`${nom} · ${t('composer.row.powerShort')}`}
          value={power ? `${power}` : ''}
          onChangeText={(texte) => set(id, (dragon) => changerPuissance(dragon, texte))}
          conteneur={styles.champ}
        />
        <Field
          {...chiffres}
          label={t('composer.row.troopsLabel')}
          placeholder={t('composer.row.troopsPlaceholder')}
          accessibilityLabel={`${nom} · ${t('composer.row.troopsLabel')}`}
          value={`${troops ?? ''}`}
          onChangeText={(texte) => set(id, changerTroupes(texte))}
          conteneur={styles.champ}
        />
      </View>
    </View>
  );
});

/**
 * With a minimum of 120 for each `champ` and a gap of 10, the two fields need a width of 250 to
 * stay side by side; below that the second wraps under the first and each takes the full row.
 */
const styles = StyleSheet.create({
  reglages: { gap: 14 },
  cases: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  case: { flexGrow: 1, alignItems: 'center', gap: 2, paddingVertical: 8, borderRadius: R.tuile },
  titre: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  intitule: { flex: 1, flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 6 },
  puissance: { gap: 8 },
  info: { padding: 4 },
  champ: { flex: 1, minWidth: 120 },
  habitude: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8 },
  texte: { flex: 1 },
});
