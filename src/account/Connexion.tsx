import { StyleSheet, View } from 'react-native';
import { useParametres } from '@/core/parametres';
import { BRAND } from '@/game/images';
import { useT } from '@/i18n/intl';
import { Button, Card, Notice, Screen, Segmented, Txt } from '@/ui';
import { Image } from '@/ui/Image';
import { lireArrivee } from './connexion';
import { Formulaire } from './parts/Formulaire';
import { Fournisseurs } from './parts/Fournisseurs';
import { useConnexion } from './useConnexion';

/** Creating an account, or signing in. The screen closes by itself when the player is signed in. */
export function Connexion() {
  const { t } = useT();
  const arrivee = lireArrivee(useParametres());
  const connexion = useConnexion(arrivee.mode);
  const { mode } = connexion;
  return (
    <Screen retour fermer gap={12}>
      {connexion.envoye ? (
        <BoiteMail email={connexion.saisie.email.trim()} onRetour={connexion.revenir} />
      ) : (
        <>
          <View style={styles.tete}>
            <Image
              source={BRAND['vozor-logo']}
              contentFit="contain"
              accessibilityLabel={t('connexion.logoAlt')}
              style={styles.logo}
            />
            <Txt v="h1" center accessibilityRole="header">
              {t(mode === 'signup' ? 'connexion.title.signup' : 'connexion.title.login')}
            </Txt>
            <Txt v="small" c="dim" center>
              {t('connexion.subtitle')}
            </Txt>
          </View>
          {arrivee.reussite && mode === 'login' && <Notice ton="ok">{t(arrivee.reussite)}</Notice>}
          <Segmented
            options={[
              { value: 'signup', label: t('connexion.tab.signup') },
              { value: 'login', label: t('connexion.tab.login') },
            ]}
            value={mode}
            onChange={connexion.choisirMode}
          />
          <Fournisseurs enCours={connexion.fournisseur} onChoix={connexion.continuerAvec} />
          <Formulaire {...connexion} />
        </>
      )}
    </Screen>
  );
}

/** Tells a new player to confirm the address. */
function BoiteMail({ email, onRetour }: { email: string; onRetour: () => void }) {
  const { t } = useT();
  return (
    <Card pad={24} style={styles.boite}>
      <Txt size={46} aria-hidden>
        📬
      </Txt>
      <Txt v="h1" center accessibilityRole="header">
        {t('connexion.sent.title')}
      </Txt>
      <Txt c="dim" center style={styles.texte}>
        {t('connexion.sent.body', { email })}
      </Txt>
      <Button bloc taille="l" label={t('connexion.sent.back')} onPress={onRetour} style={styles.retour} />
      <Txt v="caption" center>
        {t('connexion.sent.spam')}
      </Txt>
    </Card>
  );
}

const styles = StyleSheet.create({
  tete: { alignItems: 'center', gap: 8, paddingBottom: 6 },
  logo: { width: 150, height: 48 },
  boite: { alignItems: 'center', gap: 12 },
  // a long address breaks instead of widening the card
  texte: { width: '100%' },
  retour: { marginTop: 8 },
});
