import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { DragonCatalogue } from '@/data/dragons';
import { NomSerre } from '@/game/NomSerre';
import { useNomDragon } from '@/game/useNomDragon';
import { useT } from '@/i18n/intl';
import { Field, Icon, Press, Sheet, Txt } from '@/ui';
import { useTheme } from '@/ui/theme';
import { type ArmeeNotee, type EtatDragon, POSITIONS, type RefEmplacement } from '../armees';
import { chercher } from '../recherche';
import { Portrait } from './Portrait';

type Props = {
  /** The slot to fill; the sheet is open while there is one. */
  place: RefEmplacement | null;
  armees: readonly ArmeeNotee[];
  connu: (id: string) => boolean;
  etatDe: (id: string) => EtatDragon;
  onChoisir: (place: RefEmplacement, id: string) => void;
  onClose: () => void;
};

export function ChoixDragon({ place, armees, connu, etatDe, onChoisir, onClose }: Props) {
  const { t, locale } = useT();
  const { inkFaint } = useTheme();
  const { height } = useWindowDimensions();
  const nom = useNomDragon();
  const [recherche, setRecherche] = useState('');
  // Still drawn while the sheet slides shut
  const [derniere, setDerniere] = useState(place);
  if (place && place !== derniere) {
    setDerniere(place);
    setRecherche('');
  }
  const { a = 0, s = 0 } = derniere ?? {};
  const groupes = derniere ? chercher(recherche, nom, connu, locale) : [];
  const pris = armees[a]?.ids.filter((_, i) => i !== s) ?? [];
  return (
    <Sheet ouvert={!!place} onClose={onClose} titre={`${t('noter.pickTitle')} · ${t(POSITIONS[s])}`}>
      <View style={[styles.contenu, { minHeight: 0.6 * height }]}>
        <Field
          value={recherche}
          onChangeText={setRecherche}
          placeholder={t('noter.search')}
          accessibilityLabel={t('noter.search')}
          autoCorrect={false}
          autoCapitalize="none"
          returnKeyType="search"
          droite={<Icon name="recherche" size={18} color={inkFaint} />}
        />
        {groupes.map(({ titre, dragons }) => (
          <View key={titre} style={styles.groupe}>
            {(groupes.length > 1 || titre === 'noter.mine') && <Txt v="eyebrow">{t(titre)}</Txt>}
            <View style={styles.grille}>
              {dragons.map((d) => (
                <Tete
                  key={d.id}
                  d={d}
                  nom={nom(d.id)}
                  etat={connu(d.id) ? etatDe(d.id) : undefined}
                  pris={pris.includes(d.id)}
                  onPress={() => place && onChoisir(place, d.id)}
                />
              ))}
            </View>
          </View>
        ))}
      </View>
    </Sheet>
  );
}

type PropsTete = {
  d: DragonCatalogue;
  nom: string;
  /** Of one of the player's dragons. */
  etat?: EtatDragon;
  /** It holds another slot of this army. */
  pris: boolean;
  onPress: () => void;
};

function Tete({ d, nom, etat, pris, onPress }: PropsTete) {
  const { t } = useT();
  return (
    <Press retour="selection" accessibilityLabel={nom} disabled={pris} onPress={onPress} style={styles.tete}>
      <Portrait d={d} max={68} />
      <NomSerre v="caption" c="ink" size={11.5} largeur={11} center numberOfLines={2}>
        {nom}
      </NomSerre>
      {etat && (
        <Txt v="caption" size={10.5} numberOfLines={1}>
          {t('noter.lvl', { n: etat.level })} · ★{etat.stars}
        </Txt>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  contenu: { gap: 16 },
  groupe: { gap: 10 },
  grille: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14, marginHorizontal: -4 },
  tete: { width: '25%', alignItems: 'center', gap: 3, paddingHorizontal: 1 },
});
