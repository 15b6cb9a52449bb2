import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { ouvrir } from '@/core/liens';
import { useParametres } from '@/core/parametres';
import { useChargement } from '@/core/useChargement';
import { useT } from '@/i18n/intl';
import { Txt } from '@/ui';
import { useTheme } from '@/ui/theme';
import { envoyerDesabonnement } from './liaisons';
import { LienTexte } from './parts/LienTexte';
import { PageCarte } from './parts/PageCarte';

const TEXTES = {
  ok: ['unsub.title', 'unsub.body'],
  reabonne: ['unsub.undoneTitle', 'unsub.undoneBody'],
  erreur: ['unsub.errorTitle', 'unsub.errorBody'],
  injoignable: ['app.site.erreur.titre', 'app.site.erreur.corps'],
} as const;

/** Where the unsubscribe link of an announcement leads: it has worked when the page is read. */
export function Desabonnement() {
  const { t } = useT();
  const { gold } = useTheme();
  const { u = '', t: signature = '' } = useParametres();
  // the link whose effect the player has taken back
  const [repris, setRepris] = useState('');
  const undo = repris !== '' && repris === signature;
  const { valeur, enCours, recharger } = useChargement(`${u} ${signature} ${undo}`, () =>
    envoyerDesabonnement(u, signature, undo),
  );
  const etat = enCours ? undefined : valeur;

  const accueil = <LienTexte c="dim" label={t('connexion.backHome')} onPress={() => ouvrir('/')} />;
  if (!etat)
    return (
      <PageCarte pad={24} pied={accueil}>
        <ActivityIndicator color={gold} />
        <Txt c="dim" center>
          {t('unsub.working')}
        </Txt>
      </PageCarte>
    );
  const [titre, corps] = TEXTES[etat];
  return (
    <PageCarte pad={24} pied={accueil}>
      <Txt v="display" size={28} center accessibilityRole="header">
        {/* at this size the line would break inside the word */}
        {t(titre).replace('e-mail', 'e\u2011mail')}
      </Txt>
      <Txt c="dim" center>
        {t(corps)}
      </Txt>
      {etat === 'ok' && (
        <LienTexte role="button" label={t('unsub.undo')} onPress={() => setRepris(signature)} />
      )}
      {etat === 'injoignable' && <LienTexte role="button" label={t('app.reessayer')} onPress={recharger} />}
      {etat === 'erreur' && <LienTexte label={t('unsub.contact')} onPress={() => ouvrir('/contact')} />}
    </PageCarte>
  );
}
