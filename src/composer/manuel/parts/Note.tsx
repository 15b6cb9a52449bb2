import { View } from 'react-native';
import { somme } from '@/core/somme';
import { Txt } from '@/ui';
import { Jauge } from '@/ui/etats/Jauge';
import { useTheme } from '@/ui/theme';
import { enPourcent, pct } from '../../formats';
import { BoutonOr } from '../../parts/Boutons';
import type { EvaluationArmee } from '../protocole';
import type { Assistant } from '../useAssistant';
import { Carte } from './Carte';
import { useCouleurs } from './couleurs';
import { forme } from './forme';
import { useMots } from './mots';
import { Tuile } from './Tuile';

export type PropsEvaluation = { assistant: Assistant; aj: EvaluationArmee };

/** A complete lineup's figures, and where it is saved. */
export function Note({
  assistant,
  aj: {
    ajustement: { mesure },
  },
}: PropsEvaluation) {
  const { t, chiffre, locale } = useMots();
  const { gold } = useTheme();
  const couleurs = useCouleurs();
  const tuile = (quoi: keyof typeof couleurs, valeur: string) => (
    <Tuile label={t(`as.${quoi}`)} valeur={valeur} sous={t(`as.${quoi}Val`)} couleur={couleurs[quoi]} />
  );
  const detail = (quoi: 'tues' | 'garde' | 'tuiles' | 'bete', valeur: string) => (
    <Txt v="small" c="dim" style={forme.plein}>
      {t(`as.m.${quoi}`)} <Txt v="smallB">{valeur}</Txt>
    </Txt>
  );
  const { sauvActuelle, saving } = assistant;
  const enCours = sauvActuelle !== undefined && saving;
  const aSauver = sauvActuelle ? 'as.sauverMaj' : 'as.sauver';
  const tues = somme(mesure.kills) || 1;
  return (
    <Carte titre={t('as.noteArmee')}>
      <View style={forme.tuiles}>
        {tuile('frappe', chiffre(mesure.frappe))}
        {tuile('vitesse', mesure.vitesse ? chiffre(mesure.vitesse, 1) : '—')}
      </View>
      <View style={forme.tuiles}>
        {tuile('tenue', enPourcent(mesure.garde, locale))}
        {tuile('victoires', `${mesure.duels}/${mesure.nDuels}`)}
      </View>
      <Txt v="caption">{t('presentoir.duelGagne')}</Txt>
      <Txt v="caption">{`${t('as.regleFrappe')} · ${t('as.note', { n: chiffre(mesure.note, 3) })}`}</Txt>
      {assistant.dejaSauvee ? (
        <Txt v="smallB" c="pos">{`✓ ${t('as.sauvee')}`}</Txt>
      ) : (
        <BoutonOr
          label={t(enCours ? 'common.saving' : aSauver)}
          disabled={enCours || assistant.calcul !== ''}
          onPress={assistant.sauver}
        />
      )}
      <View style={forme.tuiles}>
        {detail('tues', enPourcent(mesure.detruit, locale))}
        {detail('garde', enPourcent(mesure.garde, locale))}
      </View>
      <View style={forme.tuiles}>
        {detail('tuiles', chiffre(mesure.tuile, 2))}
        {detail('bete', chiffre(mesure.chasse, 2))}
      </View>
      <Txt v="small" c="dim">
        {t('as.m.tient', { n: mesure.tient, total: mesure.nDuels })}
      </Txt>
      {assistant.ids.map((id, siege) => {
        const part = pct((mesure.kills[siege] ?? 0) / tues);
        return (
          <View key={id} style={forme.serre}>
            <View style={forme.ligne}>
              <Txt v="smallB" style={forme.plein}>
                {assistant.nom(id)}
              </Txt>
              <Txt v="caption">{t('as.partTues', { n: part })}</Txt>
            </View>
            <Jauge pct={part} couleur={gold} h={4} />
          </View>
        );
      })}
    </Carte>
  );
}
