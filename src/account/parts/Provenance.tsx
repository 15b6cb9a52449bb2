import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Group, Icon, Press, Row, Sheet, Txt } from '@/ui';
import { boiteDeChamp } from '@/ui/saisie/Field';
import { F, useTheme } from '@/ui/theme';
import { PROVENANCES } from '../connexion';

type Props = { valeur: string; onChoix: (valeur: string) => void };

/** Where a new player heard of the app. */
export function Provenance({ valeur, onChoix }: Props) {
  const theme = useTheme();
  const { t } = useT();
  const [ouvert, setOuvert] = useState(false);
  const choisie = PROVENANCES.find((reponse) => reponse.valeur === valeur);
  const label = t('connexion.heard.label');
  const reponse = t(choisie?.cle ?? 'connexion.heard.choose');
  return (
    <View style={styles.colonne}>
      <Txt v="label">{label}</Txt>
      <Press
        retour="selection"
        echelle={0.985}
        accessibilityLabel={`${label} ${reponse}`}
        accessibilityState={{ expanded: ouvert }}
        onPress={() => setOuvert(true)}
        style={[boiteDeChamp(theme), styles.boite]}
      >
        <Txt c={choisie ? 'ink' : 'faint'} style={styles.reponse}>
          {reponse}
        </Txt>
        <Icon name="chevronB" size={18} color={theme.inkFaint} />
      </Press>
      <Sheet ouvert={ouvert} onClose={() => setOuvert(false)} titre={label}>
        <Group>
          {PROVENANCES.map(({ valeur: stockee, cle }) => (
            <Row
              key={stockee}
              titre={t(cle)}
              chevron={false}
              droite={stockee === valeur && <Icon name="coche" size={18} stroke={2.4} color={theme.gold} />}
              onPress={() => {
                onChoix(stockee);
                setOuvert(false);
              }}
            />
          ))}
        </Group>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  colonne: { gap: 6 },
  boite: { gap: 10 },
  reponse: { flex: 1, fontFamily: F.m, fontSize: 16 },
});
