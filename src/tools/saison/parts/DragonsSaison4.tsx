import { StyleSheet, View } from 'react-native';
import { Para, SousTitre } from '@/game/article';
import { TeteDragon } from '@/game/TeteDragon';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { useTheme } from '@/ui/theme';
import { AUTRES } from '../saison4';
import { Partie } from './Partie';
import { TableCumuls } from './TableCumuls';

export function DragonsSaison4() {
  const { t, tc } = useT();
  const { posTexte, braiseTexte, hx } = useTheme();
  const nom = (id: string) => tc(`dragon.${id}.name`, id);
  const groupes = [
    ['buff', posTexte],
    ['nerf', braiseTexte],
    ['change', hx('3A352C')],
  ] as const;
  return (
    <Partie titre={t('s4.dragons.title')}>
      <Para>{t('s4.dragons.intro')}</Para>
      <View style={styles.groupe}>
        <SousTitre>{t('s4.dragons.stacks.title')}</SousTitre>
        <Para>{t('s4.dragons.stacks.body')}</Para>
      </View>
      <TableCumuls nom={nom} />
      {groupes.map(([groupe, couleur]) => (
        <View key={groupe} style={styles.groupe}>
          <SousTitre color={couleur}>{t(`s4.dragons.${groupe}.title`)}</SousTitre>
          {AUTRES[groupe].map((id) => (
            <View key={id} style={styles.ligne}>
              <TeteDragon id={id} />
              <Txt c="dim" style={styles.texte}>
                <Txt v="bodyB">{nom(id)}</Txt>
                {` — ${t(`s4.dr.${groupe}.${id}` as Cle)}`}
              </Txt>
            </View>
          ))}
        </View>
      ))}
      <Para fort>{t('s4.dragons.engine')}</Para>
    </Partie>
  );
}

const styles = StyleSheet.create({
  groupe: { gap: 8, marginTop: 8 },
  ligne: { flexDirection: 'row', gap: 10 },
  texte: { flex: 1 },
});
