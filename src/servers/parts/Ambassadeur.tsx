/*
 * Presents the ambassador's role in a card that folds, with the form to apply for it. Both the
 * fold and the application belong to the caller: this code shows them and reports changes through
 * `onOuvert` and the functions in `candidature`. Once the application is sent, thanks take the
 * form's place.
 */
import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { chiffresDe, couper } from '@/core/texte';
import { RegneChoix } from '@/game/choix';
import { useT } from '@/i18n/intl';
import { Button, Card, Field, Notice, Press, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Erreur } from '@/ui/etats/Erreur';
import { ChoixFaction } from '@/ui/saisie/ChoixFaction';
import type { Candidature } from '../useCandidature';
import { styles } from './styles';

type Props = { candidature: Candidature; ouvert: boolean; onOuvert: (ouvert: boolean) => void };

/**
 * The form is mounted only while the card is open. What was typed survives a fold because it lives
 * in `candidature` and not in the form.
 */
export function Ambassadeur({ candidature, ouvert, onOuvert }: Props) {
  const { t } = useT();
  return (
    <Card or style={styles.pile}>
      <Press
        retour="selection"
        echelle={0.99}
        hitSlop={14}
        accessibilityState={{ expanded: ouvert }}
        onPress={() => onOuvert(!ouvert)}
        style={styles.ligne}
      >
        <Txt v="h2" style={styles.reste}>{`🛡️ ${t('serveurs.amb.title')}`}</Txt>
        <Txt c="faint">{ouvert ? '▴' : '▾'}</Txt>
      </Press>
      {ouvert && (
        <>
          <Txt v="small" c="dim">
            {t('serveurs.amb.role')}
          </Txt>
          <Etiquette>{t('serveurs.amb.privileges')}</Etiquette>
          {(['p2', 'p3'] as const).map((gain) => (
            <View key={gain} style={propres.gain}>
              <Txt v="smallB" c="gold" aria-hidden>
                •
              </Txt>
              <Txt v="small" style={styles.reste}>
                {t(`serveurs.amb.${gain}`)}
              </Txt>
            </View>
          ))}
          {candidature.envoyee ? (
            <Notice ton="ok">{t('serveurs.amb.merci')}</Notice>
          ) : (
            <Formulaire {...candidature} />
          )}
        </>
      )}
    </Card>
  );
}

/**
 * Holds no state of its own: each field shows a value from `candidature` and sends its change back
 * through `changer`.
 */
function Formulaire({ changer, candidater, ...candidature }: Candidature) {
  const { t } = useT();
  // Signing in changes only the button's label here. The press calls `candidater` either way, so
  // that function has to deal with a visitor who isn't signed in.
  const { user } = useAuth();
  const { serveur, regne, faction, message, occupe, echec } = candidature;
  // The factions on offer depend on `regne`, so choosing another one also resets the faction to
  // null, or a choice from the former list would remain. Until a `regne` is chosen, the faction's
  // label and picker stay hidden. The server's number is cut to four digits and the message is
  // limited through `couper` with 1000.
  return (
    <>
      <Field
        label={t('serveurs.amb.serveur')}
        keyboardType="number-pad"
        value={serveur}
        onChangeText={(saisi) => changer({ serveur: chiffresDe(saisi).slice(0, 4) })}
        conteneur={propres.numero}
      />
      <Txt v="label">{t('regne.question')}</Txt>
      <RegneChoix compact value={regne} onChange={(choisi) => changer({ regne: choisi, faction: null })} />
      {regne && <Txt v="label">{t('serveurs.amb.faction')}</Txt>}
      {regne && (
        <ChoixFaction
          petit
          regne={regne}
          value={faction}
          onChange={(id) => changer({ regne, faction: id })}
        />
      )}
      <Field
        multiline
        textAlignVertical="top"
        placeholder={t('serveurs.amb.message')}
        accessibilityLabel={t('serveurs.amb.message')}
        value={message}
        onChangeText={(saisi) => changer({ message: couper(saisi, 1000) })}
        style={propres.message}
      />
      <Button
        bloc
        label={t(user ? 'serveurs.amb.envoyer' : 'serveurs.amb.connexion')}
        occupe={occupe}
        onPress={candidater}
      />
      {!!echec && <Erreur>{echec}</Erreur>}
    </>
  );
}

/**
 * The number's field is kept narrow to suit its few digits, and the message opens tall enough for
 * several lines.
 */
const propres = StyleSheet.create({
  gain: { flexDirection: 'row', gap: 8 },
  numero: { width: 120 },
  message: { minHeight: 88 },
});
