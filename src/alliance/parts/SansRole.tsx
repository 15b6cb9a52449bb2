/*
 * Builds the page for someone without a role in an alliance: a sentence on where they stand, and a
 * button when there is something they can do. One translation key, worked out from the alliance's
 * answer, picks both the sentence and the button, so the two can't disagree.
 */
import { StyleSheet } from 'react-native';
import { useAuth } from '@/core/auth';
import { useT } from '@/i18n/intl';
import { Button, Card, Screen, Txt } from '@/ui';
import { Erreur } from '@/ui/etats/Erreur';
import { type AllianceGeree, langueDates, nomAlliance } from '../alliance';
import { useAction } from '../useAction';
import type { Gestion } from '../useGestion';
import { RetourServeur } from './RetourServeur';

/**
 * The first match wins, so the order matters: a visitor who isn't signed in is told of that even
 * when the alliance has a chief, and peutPrendre is looked at only when nothing above it applies.
 */
function explication({ connecte, absent, reprise, aUnChef, peutPrendre }: AllianceGeree) {
  if (!connecte) return 'gest.connexion';
  if (absent) return 'gest.absent';
  if (reprise) return 'gest.equipeAbsente';
  if (aUnChef) return 'gest.dejaGeree';
  return peutPrendre ? 'gest.prendreTexte' : 'gest.conditions';
}

/** Tells someone outside the leadership team how to get in. */
export function SansRole({ gestion }: { gestion: Gestion }) {
  const { t, locale } = useT();
  const { openAuth } = useAuth();
  const { rep, recharger } = gestion;
  const { occupe, echec, agir } = useAction(gestion, { sujet: t('gest.prendre'), relire: recharger });
  // One message shows at a time, and gestion's own error comes before that of the action.
  const erreur = gestion.erreur || echec;
  const cle = explication(rep);
  const { tag, serveur: n } = rep.alliance;
  // The 0 keeps the date valid without a reprise; the key gest.equipeAbsente is picked only when
  // there is one.
  const date = new Date(rep.reprise ?? 0).toLocaleDateString(langueDates(locale));
  return (
    <Screen title={nomAlliance(rep)} sous={t('gest.sous')}>
      <RetourServeur alliance={rep.alliance} />
      <Card style={styles.carte}>
        <Txt c="dim">{t(cle, { tag, n, date })}</Txt>
        {cle === 'gest.connexion' && (
          <Button label={t('gest.seConnecter')} onPress={() => openAuth('login')} />
        )}
        {cle === 'gest.prendreTexte' && (
          <Button
            label={`👑 ${t('gest.prendre')}`}
            occupe={occupe}
            onPress={() => agir({ action: 'prendre' })}
          />
        )}
        {!!erreur && <Erreur>{erreur}</Erreur>}
      </Card>
    </Screen>
  );
}

const styles = StyleSheet.create({ carte: { gap: 14 } });
