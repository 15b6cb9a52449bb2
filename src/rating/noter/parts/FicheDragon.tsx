import { StyleSheet, View } from 'react-native';
import type { DragonCatalogue } from '@/data/dragons';
import { ETOILES_MAX, NIVEAU_MAX } from '@/data/limites';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { Button, IconButton, Press, Txt } from '@/ui';
import { Fenetre } from '@/ui/calques/Fenetre';
import { encre } from '@/ui/encre';
import { Stepper } from '@/ui/saisie/Stepper';
import { R, useTheme } from '@/ui/theme';
import { type EtatDragon, POSITIONS, RC, type RefEmplacement } from '../armees';
import { Portrait } from './Portrait';

type Props = {
  place: RefEmplacement;
  d: DragonCatalogue;
  etat: EtatDragon;
  onChange: (id: string, etat: Partial<EtatDragon>) => void;
  onClose: () => void;
  onChanger: () => void;
  onRetirer: () => void;
};

const TUILES = [
  { champ: 'level', max: NIVEAU_MAX, signe: '' },
  { champ: 'stars', max: ETOILES_MAX, signe: ' ★' },
] as const;

export function FicheDragon({ place, d, etat, onChange, onClose, onChanger, onRetirer }: Props) {
  const { t, tc } = useT();
  const { sombre, voile } = useTheme();
  const nom = useNomDragon()(d.id);
  return (
    <Fenetre onClose={onClose}>
      <View style={styles.fiche}>
        <View style={styles.rangee}>
          <Portrait d={d} max={60} />
          <View style={styles.libre}>
            <Txt v="eyebrow">{t(POSITIONS[place.s])}</Txt>
            <Txt v="serif" size={18} accessibilityRole="header">
              {nom}
            </Txt>
            <Txt v="caption" color={encre(RC[d.rarity], sombre)}>
              {t(`common.rarity.${d.rarity}`)} · {t(`common.breed.${d.breed}`)}
            </Txt>
          </View>
          <IconButton
            name="fermer"
            taille={36}
            accessibilityLabel={t('tabbar.more.close')}
            onPress={onClose}
          />
        </View>
        <View style={styles.rangee}>
          {TUILES.map(({ champ, max, signe }) => (
            <View key={champ} style={[styles.tuile, { backgroundColor: voile }]}>
              <Txt v="caption">{t(`composer.row.${champ}`) + signe}</Txt>
              <Stepper
                value={etat[champ]}
                min={1}
                max={max}
                label={`${nom} · ${t(`composer.row.${champ}`)}`}
                onChange={(valeur) => onChange(d.id, { [champ]: valeur })}
              />
            </View>
          ))}
        </View>
        <View>
          <Txt v="eyebrow">{t('noter.habits')}</Txt>
          {d.habits.map((habitude, i) => {
            const label = tc(`dragon.${d.id}.habit.${i}`, habitude);
            return (
              <View key={habitude} style={[styles.rangee, styles.habitude]}>
                <Txt v="small" numberOfLines={3} style={styles.libre}>
                  {i + 1}. {label}
                </Txt>
                <Stepper
                  size="sm"
                  value={etat.habits[i] ?? 0}
                  min={0}
                  max={5}
                  label={label}
                  onChange={(niveau) =>
                    onChange(d.id, { habits: etat.habits.map((avant, k) => (k === i ? niveau : avant)) })
                  }
                />
              </View>
            );
          })}
        </View>
        <View style={styles.rangee}>
          <Button label={t('noter.done')} onPress={onClose} style={styles.libre} />
          <Button variante="contour" label={t('noter.change')} onPress={onChanger} />
        </View>
        <Press retour="moyen" onPress={onRetirer} style={styles.retirer}>
          <Txt v="smallB" c="neg" center>
            {t('noter.removeDragon')}
          </Txt>
        </Press>
      </View>
    </Fenetre>
  );
}

const styles = StyleSheet.create({
  fiche: { gap: 14 },
  rangee: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  libre: { flex: 1 },
  tuile: { flex: 1, alignItems: 'center', paddingTop: 8, paddingBottom: 4, borderRadius: R.row },
  habitude: { minHeight: 48 },
  retirer: { minHeight: 44, marginVertical: -8, justifyContent: 'center' },
});
