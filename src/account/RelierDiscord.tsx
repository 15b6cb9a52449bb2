import { useEffect, useRef, useState } from 'react';
import { useAuth } from '@/core/auth';
import { useParametres } from '@/core/parametres';
import { useT } from '@/i18n/intl';
import { Button, Txt } from '@/ui';
import { type EtatLiaison, relierDiscord } from './liaisons';
import { LienTexte } from './parts/LienTexte';
import { PageCarte } from './parts/PageCarte';

const SIGNES: Record<EtatLiaison, string> = {
  attente: '🔗',
  ok: '✅',
  erreur: '⚠️',
  expire: '⚠️',
  injoignable: '⚠️',
};

/** Where the chat bot's link leads: it ties the player's Discord account to the one of the app. */
export function RelierDiscord() {
  const { t } = useT();
  const { ready, user, openAuth } = useAuth();
  const { code = '' } = useParametres();
  const [etat, setEtat] = useState<EtatLiaison>('attente');
  const [essai, setEssai] = useState(0);
  const invite = ready && !user;
  const id = ready ? user?.id : undefined;

  // a code works once: the answer for a player is kept, and never asked for again unless it is lost
  const demandes = useRef(new Map<string, Promise<EtatLiaison>>());
  useEffect(() => {
    if (!id) return;
    const cle = `${id} ${code} ${essai}`;
    const demande = demandes.current.get(cle) ?? relierDiscord(id, code);
    demandes.current.set(cle, demande);
    let actuelle = true;
    demande.then((suite) => actuelle && setEtat(suite));
    return () => {
      actuelle = false;
    };
  }, [id, code, essai]);

  const montre = etat === 'attente' && invite ? 'connexion' : etat;
  return (
    <PageCarte pad={28}>
      <Txt size={34} aria-hidden>
        {SIGNES[etat]}
      </Txt>
      <Txt v="serif" size={24} center accessibilityRole="header">
        {t(montre === 'injoignable' ? 'app.site.erreur.titre' : `discordLier.${montre}.titre`)}
      </Txt>
      <Txt c="dim" center>
        {t(montre === 'injoignable' ? 'app.site.erreur.corps' : `discordLier.${montre}.texte`)}
      </Txt>
      {montre === 'injoignable' && (
        <LienTexte
          role="button"
          label={t('app.reessayer')}
          onPress={() => {
            setEtat('attente');
            setEssai(essai + 1);
          }}
        />
      )}
      {invite && <Button bloc label={t('discordLier.seConnecter')} onPress={() => openAuth('login')} />}
    </PageCarte>
  );
}
