/*
 * Draws one row of the server directory, which comes in three kinds: a heading with its count, a
 * line of server cells, or a single alliance found with its server. `genre` picks the kind, and
 * the two early returns leave the alliance for the end. Pressing a cell or an alliance opens the
 * server's page.
 */
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { couleurFaction } from '@/data/factions';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Card, Press, Txt } from '@/ui';
import { Point } from '@/ui/Point';
import { R, useTheme } from '@/ui/theme';
import { COLONNES, type Rangee, type ResumeServeur } from '../annuaire';
import { TagAlliance } from '../widgets/TagAlliance';
import { styles } from './styles';

/**
 * Column positions, made once. Rows map over these and not over their servers, so each row has the
 * same number of slots.
 */
const PLACES = Array.from({ length: COLONNES }, (_, place) => place);

export function RangeeAnnuaire({ rangee, mien }: { rangee: Rangee; mien: number | null }) {
  const { t } = useT();
  if (rangee.genre === 'regne')
    return (
      <Txt v="h3" accessibilityRole="header" style={propres.titre}>
        {rangee.regne ? t('regne.n', { n: rangee.regne }) : t('serveurs.regneInconnu')}
        <Txt c="faint">{` · ${rangee.nombre}`}</Txt>
      </Txt>
    );
  if (rangee.genre === 'serveurs')
    return (
      <View style={styles.ligne}>
        {PLACES.map((place) => {
          // Undefined past the end of a short row. The empty `View` still holds the place, so the
          // last servers keep the width of those above.
          const resume = rangee.serveurs[place];
          return (
            <View key={place} style={styles.reste}>
              {resume && <CaseServeur resume={resume} mien={resume.serveur === mien} />}
            </View>
          );
        })}
      </View>
    );
  // The first two kinds have returned by now, so the type is narrowed to a row with an alliance
  // and the server it is on.
  const {
    alliance,
    de: { serveur, regne },
  } = rangee;
  // The colour also decides the label: without one the dot is dropped and the text says there is
  // no faction. The translation key is thus built only for a faction that has a colour.
  const couleur = couleurFaction(regne ?? 0, alliance.faction ?? '');
  return (
    <Press retour="selection" echelle={0.98} onPress={() => ouvrir(`/serveurs/${serveur}`)}>
      <Card plat pad={12} radius={R.row} style={[styles.rang, styles.serree]}>
        <TagAlliance a={alliance} />
        {alliance.name && <Txt v="smallB">{alliance.name}</Txt>}
        <Txt
          v="small"
          c="dim"
        >{`· ${t('serveurs.n', { n: serveur })}${regne ? ` · ${t('regne.n', { n: regne })}` : ''} ·`}</Txt>
        <View style={[styles.ligne, styles.serree]}>
          {couleur && <Point couleur={couleur} />}
          <Txt v="small" c="dim">
            {t(couleur ? (`faction.${alliance.faction}` as Cle) : 'serveurs.alliances.sansFaction')}
          </Txt>
        </View>
      </Card>
    </Press>
  );
}

/**
 * One server of the grid. The viewer's own gets a gold border.
 */
function CaseServeur({
  resume: { serveur, aAmbassadeur, territoires, alliances },
  mien,
}: {
  resume: ResumeServeur;
  mien: boolean;
}) {
  const { t } = useT();
  const { gold } = useTheme();
  // Shows three tags at most. With five alliances, the first three are joined and `+2` follows in
  // a text of its own, so that shortening the tags can't cut it off.
  const tags = alliances
    .slice(0, 3)
    .map(({ tag }) => tag)
    .join(' · ');
  // Goes only into the spoken label. On screen the map emoji stands for it, and the house replaces
  // that on the viewer's own server.
  const carte = aAmbassadeur
    ? `${t('serveurs.carteTenue')} · ${t('serveurs.territoires', { n: territoires })}`
    : t('serveurs.sansAmbassadeur');
  return (
    <Press
      retour="selection"
      echelle={0.95}
      accessibilityLabel={`${t('serveurs.n', { n: serveur })} · ${carte}`}
      onPress={() => ouvrir(`/serveurs/${serveur}`)}
    >
      <Card
        plat
        pad={10}
        radius={R.row}
        style={[propres.case, mien && { borderWidth: 2, borderColor: gold }]}
      >
        <View style={[styles.ligne, styles.serree, styles.ecarte]}>
          <Txt v="num" size={19}>
            {serveur}
          </Txt>
          {(mien || aAmbassadeur) && <Txt v="small">{mien ? '🏠' : '🗺️'}</Txt>}
        </View>
        {!!tags && (
          <View style={[styles.ligne, styles.serree]}>
            <Txt v="caption" size={11} numberOfLines={1} style={styles.souple}>
              {tags}
            </Txt>
            {alliances.length > 3 && <Txt v="caption" size={11}>{`+${alliances.length - 3}`}</Txt>}
          </View>
        )}
      </Card>
    </Press>
  );
}

/**
 * The minimum height keeps a cell without tags from shrinking to its number.
 */
const propres = StyleSheet.create({
  titre: { marginTop: 8 },
  case: { minHeight: 62, justifyContent: 'center' },
});
