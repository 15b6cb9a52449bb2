import { StyleSheet, View } from 'react-native';
import { FACTIONS } from '@/data/factions';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { lister } from '@/i18n/typographie';
import type { TerritoireCarte } from '@/map/imagerie/territoires';
import { Button, Card, Pill, Txt } from '@/ui';
import { BoutonFaction } from '@/ui/saisie/ChoixFaction';
import { R, useTheme } from '@/ui/theme';
import { styles } from '../parts/styles';
import type { EtatTerritoires } from '../serveur';

type Props = {
  regne: number;
  territoires: readonly TerritoireCarte[];
  multiple: boolean;
  etat: EtatTerritoires;
  nom: (siege: string) => string;
  occupe: boolean;
  /** Absent for a viewer who can't edit. */
  onPoser?: (faction: string | null) => void;
  onVider: () => void;
};

export function CarteSelection({ regne, territoires, multiple, etat, nom, occupe, onPoser, onVider }: Props) {
  const { t, locale } = useT();
  const { orVoile } = useTheme();
  const [premier] = territoires;
  if (!premier)
    return (
      <Card plat>
        <Txt v="small" c="dim">
          {t(`serveurs.carte.${multiple ? 'aideMulti' : onPoser ? 'aideAmbassadeur' : 'aide'}`)}
        </Txt>
      </Card>
    );
  // Of several territories none is marked as the holder
  const tenant = multiple ? undefined : (etat[premier.i]?.f ?? null);
  return (
    <Card style={styles.pile}>
      {multiple ? (
        <View style={styles.serree}>
          <Txt v="h3">{t('serveurs.carte.selection', { n: territoires.length })}</Txt>
          <Txt v="small" c="dim">
            {lister(
              territoires.map(({ siege }) => nom(siege)),
              locale,
            )}
          </Txt>
        </View>
      ) : (
        <View style={styles.serree}>
          <View style={styles.rang}>
            <Txt v="h2" accessibilityRole="header">
              {nom(premier.siege)}
            </Txt>
            {premier.cap && (
              <View style={[propres.capitale, { backgroundColor: orVoile }]}>
                <Txt v="label" c="gold">
                  {t('serveurs.carte.capitale')}
                </Txt>
              </View>
            )}
          </View>
          {!!premier.niv && <Txt v="caption">{t('serveurs.carte.niveau', { n: premier.niv })}</Txt>}
          <Txt c="dim">
            {tenant
              ? t('serveurs.carte.tenuPar', { faction: t(`faction.${tenant}` as Cle) })
              : t('serveurs.carte.personne')}
          </Txt>
        </View>
      )}
      {onPoser && (
        <View accessibilityRole="radiogroup" style={styles.rang}>
          {FACTIONS[regne]?.map(({ id, couleur }) => (
            <BoutonFaction
              key={id}
              id={id}
              couleur={couleur}
              actif={tenant === id}
              disabled={occupe}
              onPress={() => onPoser(id)}
            />
          ))}
          <Pill
            label={t('serveurs.carte.aucune')}
            actif={tenant === null}
            accessibilityRole="radio"
            accessibilityState={{ checked: tenant === null }}
            disabled={occupe}
            onPress={() => onPoser(null)}
          />
        </View>
      )}
      {multiple && <Button taille="s" variante="texte" label={t('serveurs.carte.vider')} onPress={onVider} />}
    </Card>
  );
}

const propres = StyleSheet.create({
  capitale: { paddingHorizontal: 9, paddingVertical: 3, borderRadius: R.pill },
});
