import { StyleSheet, View } from 'react-native';
import { deuxPoints } from '@/i18n/typographie';
import { Card, Press, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Point } from '@/ui/Point';
import { enteteEquipe } from '../listes';
import type { PresencePlan } from '../reponse';
import type { PropsPlan } from '../usePlan';
import { type GroupePresence, grouperPresences } from './presences';

const SIGNES = { ok: '✅', retard: '⏳', non: '❌' };

const parStatut = (reponses: PresencePlan[]) =>
  Object.entries(SIGNES).map(([statut, signe]) => ({
    signe,
    noms: reponses.filter((reponse) => reponse.statut === statut).map(({ nom }) => nom),
  }));

/** What the players have answered to the bot, team by team. */
export function PanneauPresence({ ctl }: PropsPlan) {
  const { t, p, edit, rep } = ctl;
  if (!edit || rep.presences.length === 0) return null;
  return (
    <Card style={styles.carte}>
      <View style={styles.ligne}>
        <Etiquette style={styles.titre}>{`🤖 ${t('plans.bot.presence')}`}</Etiquette>
        <Press retour="selection" hitSlop={14} onPress={() => ctl.relireAlliances()}>
          <Txt v="caption" style={styles.lien}>{`↻ ${t('plans.bot.actualiser')}`}</Txt>
        </Press>
      </View>
      <Txt v="h3">
        {parStatut(rep.presences)
          .map(({ signe, noms }) => `${signe} ${noms.length}`)
          .join(' · ')}
      </Txt>
      {grouperPresences(rep.presences, p.equipes).map((groupe) => (
        <Groupe key={groupe.q?.id ?? '_'} ctl={ctl} {...groupe} />
      ))}
    </Card>
  );
}

function Groupe({ ctl, q, reponses, muets }: PropsPlan & GroupePresence) {
  const { texte, color } = enteteEquipe(ctl, q && { ...q, chef: undefined });
  return (
    <View style={styles.groupe}>
      <View style={styles.ligne}>
        <Point couleur={color} taille={12} cerne />
        <Txt v="smallB" style={styles.titre}>
          {texte}
        </Txt>
      </View>
      {parStatut(reponses).map(
        ({ signe, noms }) =>
          noms.length > 0 && (
            <Txt key={signe} v="small" style={styles.noms}>{`${signe} ${noms.join(', ')}`}</Txt>
          ),
      )}
      {muets.length > 0 && (
        <Txt v="small" c="faint" style={styles.noms}>
          {deuxPoints(`💤 ${ctl.t('plans.bot.muets')}`, muets.join(', '), ctl.locale)}
        </Txt>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 10 },
  ligne: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  titre: { flex: 1 },
  lien: { textDecorationLine: 'underline' },
  groupe: { gap: 3 },
  noms: { paddingLeft: 20 },
});
