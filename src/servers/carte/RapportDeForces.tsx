/*
 * Draws the balance of power on a map: a stacked bar of shares, the factions ranked by what they
 * hold, and a table of seats held at each level. The shares and the ranking arrive ready in
 * `forces`, while the table is counted here from `carte` and `etat`, so all three props have to
 * describe the same moment. Nothing is kept between renders. Territories held by nobody go through
 * the same helpers as a faction, with null as their id.
 */
import { StyleSheet, View } from 'react-native';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { LIBRE, NIV_COULEUR } from '@/map/imagerie/couleurs';
import type { CarteTerritoires } from '@/map/imagerie/territoires';
import { Card, Trait, Txt, useLargeurUtile } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { alpha, F, useTheme } from '@/ui/theme';
import { styles } from '../parts/styles';
import type { EtatTerritoires } from '../serveur';
import { type Forces, pourcent, siegesParNiveau } from './forces';

type Props = { forces: Forces; carte: CarteTerritoires; etat: EtatTerritoires };

export function RapportDeForces({ forces: { factions, classees, partLibre }, carte, etat }: Props) {
  const { t, locale } = useT();
  const { trait } = useTheme();
  // Beside five columns a faction's name would break inside its words: it then stands above them
  const etroit = useLargeurUtile() < 320;
  // Narrow rows wrap: the name takes the full width and the columns share the line below. Wide
  // rows keep one line, where five columns of 41 already take 205.
  const ligne = [propres.rangee, etroit && propres.empilee];
  const colonne = [propres.colonne, etroit && propres.etendue];
  // Levels come in rising order, without the territories that have none, so a row of the table can
  // add up to less than the faction's count above. The heading and each row walk this same list,
  // which keeps the columns aligned.
  const niveaux = siegesParNiveau(carte, etat);
  // It carries no share, so it joins the factions in the table only. Its null id is what `tenus`
  // matches for a seat without a holder.
  const personne = { id: null, couleur: alpha(LIBRE) };
  const nom = (id: string | null) => t(id ? (`faction.${id}` as Cle) : 'serveurs.carte.libre');
  const point = (couleur: string) => (
    <View style={[propres.point, { backgroundColor: couleur, borderColor: trait }]} />
  );
  // Nobody's row passes no `detail`, and so has no second line.
  const rangee = (id: string | null, couleur: string, part: number, detail?: string) => (
    <View key={id} style={styles.ligne}>
      {point(couleur)}
      <View style={styles.reste}>
        <Txt v="bodyB">{nom(id)}</Txt>
        {detail && <Txt v="caption">{detail}</Txt>}
      </View>
      <Txt v="num" size={17} c={id ? 'ink' : 'faint'}>
        {pourcent(part, locale)}
      </Txt>
    </View>
  );
  // The bar keeps the order of `factions`, so colours stay in place when the ranking below
  // changes. Shares of 40% and 35% leave 25% of the background in sight, the same 25% as nobody's
  // row. Levels above 5 share the fifth colour: level 7 gives index 4.
  return (
    <Card style={styles.pile}>
      <Etiquette>{t('serveurs.forces.titre')}</Etiquette>
      <View style={[propres.barre, { backgroundColor: trait }]}>
        {factions.map(({ id, couleur, part }) => (
          <View key={id} style={[styles.souple, { width: `${100 * part}%`, backgroundColor: couleur }]} />
        ))}
      </View>
      {classees.map(({ id, couleur, part, compte, capitales }) =>
        rangee(id, couleur, part, t('serveurs.forces.detail', { n: compte, cap: capitales })),
      )}
      {rangee(null, personne.couleur, partLibre)}
      <Trait />
      <View style={ligne}>
        <Txt v="label" c="dim" style={etroit ? propres.auDessus : styles.reste}>
          {t('serveurs.forces.niveaux')}
        </Txt>
        {niveaux.map(({ niveau }) => (
          <View key={niveau} style={colonne}>
            <View style={[propres.niveau, { backgroundColor: NIV_COULEUR[Math.min(5, niveau) - 1] }]}>
              <Txt v="label" color={niveau >= 3 ? '#FFFFFF' : '#1A1712'}>
                {niveau}
              </Txt>
            </View>
          </View>
        ))}
      </View>
      {[...factions, personne].map(({ id, couleur }) => (
        <View key={id} style={ligne}>
          <View style={[propres.rangee, etroit ? propres.auDessus : styles.reste]}>
            {point(couleur)}
            <Txt v="caption" c="ink" style={propres.nom}>
              {nom(id)}
            </Txt>
          </View>
          {niveaux.map(({ niveau, total, tenus }) => (
            <Txt
              key={niveau}
              v="caption"
              center
              numberOfLines={1}
              size={11}
              maxFontSizeMultiplier={1}
              style={colonne}
            >
              <Txt
                v="caption"
                c={tenus(id) ? 'ink' : 'faint'}
                size={11}
                maxFontSizeMultiplier={1}
                style={tenus(id) > 0 && propres.gras}
              >
                {tenus(id)}
              </Txt>
              {`/${total}`}
            </Txt>
          ))}
        </View>
      ))}
    </Card>
  );
}

/**
 * The fixed width of `colonne` puts the counts under their level's disc. Those counts ignore the
 * system's font scaling and stay on one line, or they would outgrow it.
 */
const propres = StyleSheet.create({
  barre: { height: 12, flexDirection: 'row', borderRadius: 6, overflow: 'hidden' },
  point: { width: 12, height: 12, borderRadius: 6, borderWidth: 1 },
  rangee: { flexDirection: 'row', alignItems: 'center' },
  empilee: { flexWrap: 'wrap', rowGap: 4 },
  auDessus: { width: '100%' },
  nom: { flex: 1, marginLeft: 6 },
  colonne: { width: 41, alignItems: 'center' },
  etendue: { flexGrow: 1 },
  niveau: { width: 22, height: 22, alignItems: 'center', justifyContent: 'center', borderRadius: 11 },
  gras: { fontFamily: F.b },
});
