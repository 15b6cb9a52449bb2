/*
 * Shows a plan's teams under a heading that folds, grouped by alliance. The same blocks serve
 * readers and editors: `edit` decides whether a team is a plain line with its colour and players
 * or a full form, and whether players and teams can be added. What is open and what the teams
 * contain both live in `ctl`, so nothing here keeps state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/i18n/intl';
import { deuxPoints } from '@/i18n/typographie';
import type { AllianceServeur } from '@/servers/alliances';
import { TagAlliance } from '@/servers/widgets/TagAlliance';
import { Press, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Point } from '@/ui/Point';
import { useTheme } from '@/ui/theme';
import type { EquipePlan } from '../modele';
import { joueursEquipe } from '../ordres';
import type { PropsPlan } from '../usePlan';
import { PucePlan } from '../widgets/PucePlan';
import { EquipeEdition } from './EquipeEdition';
import { JoueursAlliance } from './JoueursAlliance';

/** The teams of the alliances concerned, folded until they are asked for. */
export function Equipes({ ctl, alliances }: PropsPlan & { alliances: AllianceServeur[] }) {
  const { t, p, edit, equipesOuvertes: ouvertes } = ctl;
  const { trait } = useTheme();
  const nombre = p.equipes.length;
  // The sign on the right is an arrow up when open; when closed, an editor gets an invitation in
  // words and a reader an arrow down. The blocks exist only while open, so folding also drops what
  // the forms hold locally, such as a pending question about deletion.
  return (
    <View style={[styles.section, { borderColor: trait }]}>
      <Press
        retour="selection"
        echelle={0.99}
        accessibilityState={{ expanded: ouvertes }}
        onPress={() => ctl.setEquipesOuvertes(!ouvertes)}
        style={styles.entete}
      >
        <Etiquette>{`👥 ${t('plans.equipes.titre')}${nombre ? ` · ${nombre}` : ''}`}</Etiquette>
        <Txt v="label" c="gold" style={styles.souple}>
          {ouvertes ? '▴' : edit ? t('plans.equipes.diviser') : '▾'}
        </Txt>
      </Press>
      {ouvertes && (
        <View style={styles.blocs}>
          {alliances.map((alliance) => (
            <BlocAlliance key={alliance.id} ctl={ctl} alliance={alliance} />
          ))}
          {edit && <Txt v="caption">{t('plans.equipes.aide')}</Txt>}
        </View>
      )}
    </View>
  );
}

function BlocAlliance({ ctl, alliance }: PropsPlan & { alliance: AllianceServeur }) {
  const { t, edit } = ctl;
  // Filtering keeps the same team objects, which `EquipeEdition` relies on when it looks for a
  // player's other team.
  const equipes = ctl.p.equipes.filter(({ al }) => al === alliance.id);
  // A reader is spared an alliance without teams, but an editor still needs its block, since the
  // button that adds the first team is in it.
  if (!edit && equipes.length === 0) return null;
  return (
    <View style={styles.bloc}>
      <TagAlliance a={alliance} petit />
      {edit && <JoueursAlliance ctl={ctl} alliance={alliance} />}
      {equipes.map((q) =>
        edit ? (
          <EquipeEdition key={q.id} ctl={ctl} q={q} al={alliance} />
        ) : (
          <LigneEquipe key={q.id} q={q} couleur={q.c ?? alliance.color} />
        ),
      )}
      {edit && (
        <PucePlan
          tirets
          label={`+ ${t('plans.equipes.ajouter')}`}
          onPress={() => ctl.ajouterEquipe(alliance.id)}
          style={styles.ajouter}
        />
      )}
    </View>
  );
}

function LigneEquipe({ q, couleur }: { q: EquipePlan; couleur: string }) {
  const locale = useLocale();
  // With members Ana and Bo, and Bo as leader, this is "👑 Bo, Ana". Without members it is the
  // trimmed free text, and when that is empty too the name stands alone.
  const joueurs = joueursEquipe(q);
  return (
    <View style={styles.ligne}>
      <View style={styles.point}>
        <Point couleur={couleur} taille={12} cerne />
      </View>
      <Txt v="smallB" style={styles.souple}>
        {q.nom || '?'}
        {!!joueurs && (
          <Txt v="small" c="dim">
            {deuxPoints('', joueurs, locale)}
          </Txt>
        )}
      </Txt>
    </View>
  );
}

/**
 * `ligne` doesn't centre its children, so the dot stays beside the first line when the players run
 * over several; the padding of `point` brings it down to the text.
 */
const styles = StyleSheet.create({
  section: { borderTopWidth: 1, borderBottomWidth: 1 },
  entete: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  souple: { flexShrink: 1 },
  blocs: { gap: 14, paddingBottom: 14 },
  bloc: { gap: 8 },
  ajouter: { alignSelf: 'flex-start' },
  ligne: { flexDirection: 'row', gap: 8 },
  point: { paddingTop: 4 },
});
