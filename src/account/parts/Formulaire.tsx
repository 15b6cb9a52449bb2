/*
 * Renders the e-mail form for both modes from what useConnexion returns; apart from focus it keeps
 * nothing itself. Each field passes its own key to changer and shows the value that comes back in
 * saisie. Submitting, asking for a password link and switching to sign-up all go through the hook,
 * which also supplies the messages and the defi element shown above them.
 */
import { useRef } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { Button, Card, EnVue, Field, Notice, Press, Txt } from '@/ui';
import type { useConnexion } from '../useConnexion';
import { Conditions } from './Conditions';
import { MotsDePasse } from './MotsDePasse';
import { Provenance } from './Provenance';

/** The form of an account with an e-mail address: a new one, or signing in. */
export function Formulaire({ mode, saisie, changer, ...connexion }: ReturnType<typeof useConnexion>) {
  const { erreur, info } = connexion;
  const { t } = useT();
  // These refs chain the return key through the form: the nickname moves on to the e-mail, and the
  // e-mail to the first password field, which MotsDePasse receives as premier.
  const email = useRef<TextInputInstance>(null);
  const password = useRef<TextInputInstance>(null);
  // A new account adds the nickname, the question of where the player heard of the app, and the
  // conditions. Signing in shows the forgotten password and the way to sign up instead.
  const nouveau = mode === 'signup';
  // Fields that move the focus use submitBehavior "submit", which sends the event without
  // blurring, so the keyboard doesn't close and open again between two fields. The !! before the
  // messages makes a boolean of them, since && would otherwise hand an empty string itself to the
  // card as a child. When both messages are set both are shown, and EnVue gets the error. The
  // submit button and the password link each have their own busy flag, so only the one at work
  // shows it.
  return (
    <Card style={styles.carte}>
      {nouveau && (
        <Field
          label={t('connexion.field.pseudo')}
          placeholder={t('connexion.field.pseudoPlaceholder')}
          value={saisie.pseudo}
          onChangeText={(texte) => changer({ pseudo: texte })}
          maxLength={24}
          autoCapitalize="words"
          autoCorrect={false}
          autoComplete="nickname"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => email.current?.focus()}
        />
      )}
      <Field
        ref={email}
        label={t('connexion.field.email')}
        placeholder={t('connexion.field.emailPlaceholder')}
        value={saisie.email}
        onChangeText={(texte) => changer({ email: texte })}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => password.current?.focus()}
      />
      <MotsDePasse
        mode={mode}
        saisie={saisie}
        changer={changer}
        premier={password}
        onEnvoi={connexion.soumettre}
      />
      {nouveau && (
        <>
          <Provenance valeur={saisie.heard_from} onChoix={(valeur) => changer({ heard_from: valeur })} />
          <Conditions accepte={saisie.accepte} onChange={(accepte) => changer({ accepte })} />
        </>
      )}
      {connexion.defi}
      {!!(erreur || info) && (
        <EnVue texte={erreur || info}>
          {!!erreur && <Notice ton="erreur">{erreur}</Notice>}
          {!!info && <Notice ton="ok">{info}</Notice>}
        </EnVue>
      )}
      <Button
        bloc
        taille="l"
        label={t(nouveau ? 'connexion.submit.signup' : 'connexion.submit.login')}
        occupe={connexion.occupe}
        onPress={connexion.soumettre}
      />
      {!nouveau && (
        <View style={styles.aides}>
          <Button
            variante="texte"
            taille="s"
            label={t('connexion.forgot')}
            occupe={connexion.lienDemande}
            onPress={connexion.demanderLien}
            style={styles.oubli}
          />
          <View style={styles.sansCompte}>
            <Txt v="small" c="dim">
              {t('connexion.noAccountYet')}
            </Txt>
            <Press retour="selection" onPress={() => connexion.choisirMode('signup')} style={styles.lien}>
              <Txt v="smallB" c="gold">
                {t('header.account.createAccount')}
              </Txt>
            </Press>
          </View>
        </View>
      )}
    </Card>
  );
}

/**
 * The sign-up link is only a short text, so a minimum height of 44 gives the finger enough to hit.
 */
const styles = StyleSheet.create({
  carte: { gap: 14 },
  aides: { alignItems: 'center', gap: 2 },
  oubli: { alignSelf: 'center' },
  sansCompte: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  lien: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 6 },
});
