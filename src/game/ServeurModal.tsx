/*
 * Holds a draft of server, reign and faction, filled from what is stored, and writes it when the
 * player confirms. The reign decides which factions are offered, so that question appears after a
 * reign is chosen. Confirming checks the three answers in order, writes them, reads them back, and
 * closes the window just when all were kept.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { track } from '@/core/api';
import { useAuth } from '@/core/auth';
import {
  ecrireFaction,
  ecrireRegne,
  ecrireServeur,
  lireFaction,
  lireRegne,
  lireRegneServeur,
  lireServeur,
  serveurValide,
} from '@/core/serveur';
import { chiffresDe } from '@/core/texte';
import { FACTIONS } from '@/data/factions';
import { FactionChoix, RegneChoix } from '@/game/choix';
import { useT } from '@/i18n/intl';
import { Button, Field, Txt } from '@/ui';
import { Fenetre } from '@/ui/calques/Fenetre';

/**
 * Names the answer that an error belongs to, so that each message stands by its own question.
 */
type Fait = 'serveur' | 'regne' | 'faction';

type Props = {
  /** Without "Later". */
  obligatoire: boolean;
  onPlusTard: () => void;
  /**
   * `true` after a successful save, `false` when a mandatory window is closed without one.
   */
  onFerme: (enregistre: boolean) => void;
};

/** Asks where the account plays: server, reign and faction, all three at once. */
export function ServeurModal({ obligatoire, onPlusTard, onFerme }: Props) {
  const { t } = useT();
  const { saveNow } = useAuth();
  // The field edits text, so a missing server becomes an empty string rather than "null".
  const [serveur, setServeur] = useState(() => String(lireServeur() ?? ''));
  // The reader is passed without being called: React runs it at the first render and leaves the
  // draft alone afterwards.
  const [regne, setRegne] = useState(lireRegne);
  const [faction, setFaction] = useState(lireFaction);
  const [erreurs, setErreurs] = useState<readonly Fait[]>([]);
  // Storage didn't keep the answers; unlike `erreurs`, this is judged anew at each attempt that
  // gets past the checks.
  const [refuse, setRefuse] = useState(false);

  // Clears one question's error as soon as its answer changes, and leaves the others. The filter
  // also removes repeats left by several failed attempts.
  const corriger = (fait: Fait) => setErreurs(erreurs.filter((autre) => autre !== fait));
  // the faction of another reign stays chosen in case the player comes back to it
  const duRegne = regne && FACTIONS[regne]?.some(({ id }) => id === faction) ? faction : null;

  // Nothing is written until all three answers are present.
  function enregistrer() {
    const numero = serveurValide(serveur);
    // One missing answer is reported per attempt. With neither server nor reign, the first press
    // marks the server, and the reign is marked by a later press once the server is valid.
    if (!numero || !regne || !duRegne) {
      const manque = !numero ? 'serveur' : !regne ? 'regne' : 'faction';
      return setErreurs([...erreurs, manque]);
    }
    ecrireServeur(numero);
    // clears the faction of another reign, so the faction comes last
    ecrireRegne(regne);
    ecrireFaction(duRegne);
    // Comparing what is read back with what was meant is how a failed write shows itself here.
    const garde = lireServeur() === numero && lireRegneServeur() === regne && lireFaction() === duRegne;
    // the save bar says so too, but under this window
    setRefuse(!garde);
    // The window stays open with its message, so the player can try again; no event is sent and no
    // save is started.
    if (!garde) return;
    track('serveur_renseigne', { serveur: numero, regne, faction: duRegne });
    // Not awaited: the window closes at once, whatever time the save takes.
    void saveNow();
    onFerme(true);
  }

  // Closing an optional window counts as "Later"; a mandatory one has no such answer and reports
  // that nothing was saved.
  return (
    <Fenetre onClose={obligatoire ? () => onFerme(false) : onPlusTard}>
      <View style={styles.colonne}>
        <Txt v="serif" size={20} center accessibilityRole="header">
          {t('serveur.titre')}
        </Txt>
        <Txt v="small" c="dim" center>
          {t(obligatoire ? 'serveur.corpsObligatoire' : 'serveur.corps')}
        </Txt>
        <Field
          autoFocus
          keyboardType="number-pad"
          returnKeyType="done"
          placeholder={t('serveur.placeholder')}
          accessibilityLabel={t('serveur.titre')}
          value={serveur}
          onChangeText={(saisi) => {
            // Cleans the input at every keystroke and cuts it to four characters; whether the
            // number is valid is judged on confirming.
            setServeur(chiffresDe(saisi).slice(0, 4));
            corriger('serveur');
          }}
          onSubmitEditing={enregistrer}
          erreur={erreurs.includes('serveur') ? t('serveur.invalide') : undefined}
          style={styles.numero}
        />
        <Question>{t('regne.question')}</Question>
        <View style={styles.centre}>
          <RegneChoix
            value={regne}
            onChange={(choisi) => {
              setRegne(choisi);
              corriger('regne');
            }}
          />
        </View>
        <Txt v="caption" center>
          {t('regne.aide')}
        </Txt>
        {erreurs.includes('regne') && <Erreur>{t('regne.requis')}</Erreur>}
        {regne !== null && (
          <>
            <Question>{t('faction.question')}</Question>
            <FactionChoix
              regne={regne}
              value={duRegne}
              onChange={(choisie) => {
                setFaction(choisie);
                corriger('faction');
              }}
            />
            {erreurs.includes('faction') && <Erreur>{t('faction.requis')}</Erreur>}
          </>
        )}
        {refuse && <Erreur>{t('app.sauvegarde.refus')}</Erreur>}
        <Button bloc label={t('serveur.enregistrer')} onPress={enregistrer} style={styles.enregistrer} />
        {!obligatoire && <Button bloc variante="texte" label={t('serveur.plusTard')} onPress={onPlusTard} />}
      </View>
    </Fenetre>
  );
}

const Question = ({ children }: { children: ReactNode }) => (
  <Txt v="bodyB" center style={styles.question}>
    {children}
  </Txt>
);

/**
 * The polite live region lets a screen reader announce the message when it appears, without
 * interrupting.
 */
const Erreur = ({ children }: { children: ReactNode }) => (
  <Txt v="caption" c="neg" center accessibilityLiveRegion="polite">
    {children}
  </Txt>
);

const styles = StyleSheet.create({
  colonne: { gap: 10 },
  numero: { fontSize: 18, fontWeight: '700', textAlign: 'center' },
  question: { marginTop: 8 },
  centre: { alignItems: 'center' },
  enregistrer: { marginTop: 8 },
});
