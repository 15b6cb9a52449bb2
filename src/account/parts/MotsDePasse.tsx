import { type Ref, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Field, Press, Txt } from '@/ui';
import { encre } from '@/ui/encre';
import { alpha, useTheme } from '@/ui/theme';
import type { Mode, Saisie } from '../connexion';
import { forceMotDePasse } from '../motDePasse';

/** By strength, from 0 to 4. */
const COULEURS_FORCE = ['#C2453166', '#C24531', '#C9982E', '#6E9A4E', '#3E8A52'] as const;

type Props = {
  mode: Mode;
  saisie: Saisie;
  changer: (changements: Partial<Saisie>) => void;
  premier: Ref<TextInputInstance>;
  /** "Go" on the keyboard, when signing in. */
  onEnvoi: () => void;
};

/** The password, and for a new account its strength and a second time. */
export function MotsDePasse({ mode, saisie, changer, premier, onEnvoi }: Props) {
  const { t } = useT();
  const [montre, setMontre] = useState(false);
  const second = useRef<TextInputInstance>(null);
  const nouveau = mode === 'signup';
  const { password, confirmation } = saisie;
  const egaux = password === confirmation;
  const commun = {
    secureTextEntry: !montre,
    autoCapitalize: 'none',
    autoCorrect: false,
    autoComplete: nouveau ? 'new-password' : 'current-password',
  } as const;
  return (
    <>
      <View style={styles.groupe}>
        <Field
          ref={premier}
          label={t('connexion.field.password')}
          placeholder={t(
            nouveau
              ? 'connexion.field.passwordPlaceholderSignup'
              : 'connexion.field.passwordPlaceholderLogin',
          )}
          {...commun}
          value={password}
          onChangeText={(texte) => changer({ password: texte })}
          returnKeyType={nouveau ? 'next' : 'go'}
          submitBehavior={nouveau ? 'submit' : 'blurAndSubmit'}
          onSubmitEditing={() => (nouveau ? second.current?.focus() : onEnvoi())}
          droite={
            // an empty field needs its whole width for the rule
            !!(password || montre) && (
              <Press retour="selection" onPress={() => setMontre(!montre)} style={styles.montrer}>
                <Txt v="smallB" c="gold">
                  {t(montre ? 'connexion.field.hide' : 'connexion.field.show')}
                </Txt>
              </Press>
            )
          }
        />
        {nouveau && !!password && <Force niveau={forceMotDePasse(password)} />}
      </View>
      {nouveau && (
        <Field
          ref={second}
          label={t('connexion.field.confirm')}
          placeholder={t('connexion.field.confirmPlaceholder')}
          {...commun}
          value={confirmation}
          onChangeText={(texte) => changer({ confirmation: texte })}
          erreur={confirmation && !egaux ? t('connexion.confirm.mismatch') : undefined}
          aide={confirmation && egaux ? t('connexion.confirm.match') : undefined}
        />
      )}
    </>
  );
}

function Force({ niveau }: { niveau: number }) {
  const { rgb, sombre } = useTheme();
  const { t } = useT();
  const couleur = COULEURS_FORCE[niveau] ?? COULEURS_FORCE[0];
  return (
    <View style={styles.force}>
      {[1, 2, 3, 4].map((barre) => (
        <View
          key={barre}
          style={[styles.barre, { backgroundColor: barre <= niveau ? couleur : alpha(rgb.ink, 0.1) }]}
        />
      ))}
      <Txt v="caption" color={encre(couleur.slice(0, 7), sombre)} style={styles.mot}>
        {t(`connexion.strength.${niveau}` as Cle)}
      </Txt>
    </View>
  );
}

const styles = StyleSheet.create({
  groupe: { gap: 8 },
  montrer: { minHeight: 44, justifyContent: 'center', paddingLeft: 12 },
  force: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  barre: { flex: 1, height: 4, borderRadius: 2 },
  mot: { minWidth: 62, textAlign: 'right' },
});
