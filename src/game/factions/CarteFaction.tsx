import { StyleSheet, View } from 'react-native';
import { bonusDepart, bonusDepartS4, type FactionVariante, type VarianteSaison } from '@/data/saisons';
import { type TextesOfficiels, texteFaction } from '@/data/textesOfficiels';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { motEntier } from '@/i18n/typographie';
import { Card, Txt } from '@/ui';
import { TRACES } from '@/ui/icones';
import { Puce } from '@/ui/texte/Puce';
import { F, useTheme } from '@/ui/theme';
import { Depliant } from '../Depliant';
import { Embleme } from '../Embleme';

/** The sign of each faction, by its id. */
const SIGNES = new Map([
  ['north', 'M12 3v18M4.2 7.5l15.6 9M19.8 7.5l-15.6 9'],
  ['south', TRACES.soleil],
  ['central', TRACES.flamme],
  ['westerlands', TRACES.couronne],
  ['stormlands', 'M13 3 6 13.5h5L10 21l8-11h-5.5z'],
  ['vale', 'M3 19 9.5 6l4 7.5L16 9l5 10z'],
  ['dorne', TRACES.soleil],
]);

type Props = {
  v: VarianteSaison;
  f: FactionVariante;
  jeu: TextesOfficiels;
  /** With the game's presentation and objectives. */
  complet?: boolean;
  /** With the start bonus of season 4. */
  s4?: boolean;
};

/** A faction as a variant of a season plays it. */
export function CarteFaction({ v, f, jeu, complet = false, s4 = false }: Props) {
  const { t } = useT();
  const { hx } = useTheme();
  const texte = texteFaction(jeu, v.id, f.id);
  if (!texte) return null;
  const bonus = s4 ? bonusDepartS4(f) : bonusDepart(v.regne, f);
  const lieu = (place: string) => t(`season.place.${place}` as Cle);
  const places = f.autreDepart
    ? t('factions.startOr', { a: lieu(f.capitale), b: motEntier(lieu(f.autreDepart)) })
    : lieu(f.capitale);
  return (
    <Card style={[styles.carte, { borderTopColor: f.couleur }, complet && styles.complete]}>
      <View style={styles.tete}>
        <Embleme couleur={f.couleur} signe={SIGNES.get(f.id) ?? ''} encre="#1A1712" taille={44} />
        <View style={styles.identite}>
          <Txt v="serif" accessibilityRole="header" style={styles.nom}>
            {texte.nom}
          </Txt>
          {!!texte.chef && (
            <Txt v="small" c="dim">
              {t('factions.leader', { name: texte.chef })}
            </Txt>
          )}
        </View>
      </View>
      {complet && !!texte.texte && (
        <Txt v="small" c="dim" style={styles.texte}>
          {texte.texte}
        </Txt>
      )}
      <View style={styles.depart}>
        <Txt v="smallB">{t('factions.start', { places })}</Txt>
        {bonus && (
          <Txt color={hx('7A5A1C')} style={styles.bonus}>
            {t('factions.startBonus', { bonus: t(`season.bonus.${bonus}`) })}
          </Txt>
        )}
      </View>
      {complet && texte.objectifs.length > 0 && (
        <Depliant
          entete={
            <Txt v="smallB" c="gold">
              {t('factions.goals')}
            </Txt>
          }
        >
          <View style={styles.objectifs}>
            {texte.objectifs.map((objectif) => (
              <Puce key={objectif}>{objectif}</Puce>
            ))}
            <Txt v="caption">{t('app.factions.objectifs')}</Txt>
          </View>
        </Depliant>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 12, borderTopWidth: 3 },
  complete: { paddingBottom: 6 },
  tete: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  identite: { flex: 1 },
  nom: { fontSize: 19, lineHeight: 24 },
  texte: { fontSize: 14, lineHeight: 21 },
  depart: { gap: 2 },
  bonus: {
    fontFamily: F.sb,
    fontSize: 12.5,
    lineHeight: 18,
    letterSpacing: 0.75,
    textTransform: 'uppercase',
  },
  objectifs: { gap: 6, paddingTop: 4, paddingBottom: 12 },
});
