/*
 * Lets the player send a code to the site and shows the verdict under the field. Typing goes
 * through saisir, which normalises the text and clears the last verdict; the button and the
 * keyboard's send key both go through envoyer. The answer is stored with the code it was given
 * for, and is drawn only while the field still holds that code.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { couper } from '@/core/texte';
import { useT } from '@/i18n/intl';
import { Button, Card, Field, Txt } from '@/ui';
import { MONO } from '@/ui/texte/Riche';
import { rewardsText } from '../recompenses';
import { proposer, type ReponseProposition } from '../sources';

const CODE_MAX = 24;

/** `verifie`: the site is known to check codes. */
export function Proposer({ verifie, apresAjout }: { verifie: boolean; apresAjout: () => void }) {
  const { t, locale } = useT();
  const [code, setCode] = useState('');
  const [envoi, setEnvoi] = useState(false);
  const [reponse, setReponse] = useState<(ReponseProposition & { pour: string }) | null>(null);

  function saisir(saisi: string) {
    // a capital can be longer than its letter: ß gives SS
    setCode(couper(saisi.toUpperCase(), CODE_MAX));
    setReponse(null);
  }

  async function envoyer() {
    // The send key isn't held back by the button's busy state, so the check sits here; a code made
    // of spaces is not sent either.
    if (envoi || !code.trim()) return;
    setEnvoi(true);
    setReponse(null);
    // There is no try here: proposer turns a failure into "erreur", so the line that ends the busy
    // state is reached.
    const recue = await proposer(code);
    setEnvoi(false);
    // code is the text as it stood when sending began. Send ABC, type ABCD before the answer
    // comes, and the verdict is stored for ABC and stays hidden.
    setReponse({ ...recue, pour: code });
    // "deja" is shown in the same colour as "ok" but adds nothing, so it doesn't call apresAjout.
    if (recue.etat === 'ok') apresAjout();
  }

  return (
    <Card style={styles.carte}>
      <Txt v="h3" accessibilityRole="header">
        {t('codes.propose.title')}
      </Txt>
      {verifie && (
        <Txt v="small" c="dim">
          {t('codes.propose.sub')}
        </Txt>
      )}
      <View style={styles.rangee}>
        <Field
          accessibilityLabel={t('codes.propose.title')}
          placeholder={t('codes.propose.placeholder')}
          value={code}
          maxLength={CODE_MAX}
          autoCapitalize="characters"
          autoCorrect={false}
          spellCheck={false}
          returnKeyType="send"
          onChangeText={saisir}
          onSubmitEditing={envoyer}
          conteneur={styles.champ}
          style={styles.code}
        />
        <Button label={t('codes.propose.btn')} occupe={envoi} onPress={envoyer} style={styles.bouton} />
      </View>
      {/* Another code may have been typed meanwhile */}
      {reponse?.pour === code && (
        <Txt v="smallB" role="alert" c={reponse.etat === 'ok' || reponse.etat === 'deja' ? 'pos' : 'neg'}>
          {t(`codes.propose.${reponse.etat}`)}
          {reponse.rewards.length > 0 && ` — ${rewardsText(reponse.rewards, locale)}`}
        </Txt>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 8 },
  rangee: { flexDirection: 'row', gap: 8, marginTop: 4 },
  champ: { flex: 1 },
  code: { fontFamily: MONO, fontWeight: '700', letterSpacing: 1.2 },
  bouton: { alignSelf: 'center' },
});
