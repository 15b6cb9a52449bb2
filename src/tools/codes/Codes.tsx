import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Reponse } from '@/game/article';
import { Murmure } from '@/game/Murmure';
import { useT } from '@/i18n/intl';
import { deuxPoints, lister } from '@/i18n/typographie';
import { Card, Screen, Txt } from '@/ui';
import { useTheme } from '@/ui/theme';
import { Echec } from '../parts/Echec';
import { checkedLabel, type EtatCodes, jamaisVerifie } from './etat';
import { CodesActifs } from './parts/CodesActifs';
import { CodesExpires } from './parts/CodesExpires';
import { ModeDEmploi } from './parts/ModeDEmploi';
import { Proposer } from './parts/Proposer';
import { useCodes } from './useCodes';

export function Codes() {
  const { t } = useT();
  const { gold } = useTheme();
  const { etat, lecture, echec, charger } = useCodes();
  // nothing is promised of a site before it has shown that it asks the portal
  const verifie = !!etat && !jamaisVerifie(etat);
  return (
    <Screen
      eyebrow={t('common.gameName')}
      title={t('codes.title')}
      sous={verifie ? t('codes.intro') : undefined}
      gap={22}
      refreshing={lecture && !!etat}
      onRefresh={charger}
    >
      {etat && <Resume etat={etat} />}
      {echec && <Echec message={t('codes.propose.erreur')} enCours={lecture} onReessayer={charger} />}
      {!etat && lecture && (
        <Card style={styles.attente}>
          <ActivityIndicator color={gold} />
          <Txt c="dim">{t('common.loading')}</Txt>
        </Card>
      )}
      {verifie && <CodesActifs codes={etat.active} />}
      {(etat ? verifie : echec) && <Proposer verifie={verifie} apresAjout={charger} />}
      {!!etat?.expired.length && <CodesExpires codes={etat.expired} />}
      <ModeDEmploi sousUneListe={!!etat?.active.length} />
      <Murmure source="codes" corps={t('nudge.codes.body')} sous={t('nudge.sub')} />
    </Screen>
  );
}

function Resume({ etat }: { etat: EtatCodes }) {
  const { t, locale } = useT();
  if (jamaisVerifie(etat)) return <Reponse>{t('codes.neverChecked')}</Reponse>;
  const date = checkedLabel(etat.checkedAt);
  const codes = etat.active.map(({ code }) => code);
  return (
    <View style={styles.resume}>
      <Txt v="caption">{`${deuxPoints(t('codes.updatedLabel'), date, locale)} · ${t('codes.auto')}`}</Txt>
      <Reponse>
        {codes.length > 0
          ? t('codes.answer', { n: codes.length, list: lister(codes, locale), date })
          : t('codes.answerNone', { date })}
      </Reponse>
    </View>
  );
}

const styles = StyleSheet.create({
  resume: { gap: 12 },
  attente: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
});
