/*
 * Leads a visitor through three steps in one card: a code, a short form, then the invitation. No
 * step number is kept. What is shown follows from which of `acces` and `entree` has been set, and
 * each step hands its result up through a callback that sets the next one. The code and its side,
 * ally or member, travel along to the end, as both the request and the closing command need them.
 * Nothing here clears either state, so the steps only go forward.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { tenter } from '@/core/api';
import { PATIENCE_TRAVAIL } from '@/core/delai';
import { champs, texte } from '@/core/lecture';
import { ouvrir } from '@/core/liens';
import { couper } from '@/core/texte';
import { useBrouillon } from '@/core/useBrouillon';
import { useT } from '@/i18n/intl';
import { Card, Field, Screen, Txt } from '@/ui';
import { Erreur } from '@/ui/etats/Erreur';
import { LogoDiscord } from '@/ui/LogoDiscord';
import { MONO } from '@/ui/texte/Riche';
import { R, useTheme } from '@/ui/theme';
import { useEnvoi } from '@/ui/useEnvoi';
import { type Acces, candidatureFaction, type Fiche, ficheVide, refusDe } from './acces';
import { Champ, ChampsDuMembre } from './ChampsDuMembre';
import { Grand, JAUNE, VOILE_VIOLET } from './Grand';
import { SaisieDuCode } from './SaisieDuCode';

/**
 * What a successful join leaves for the last step. An empty `lien` is allowed, and hides the
 * button there.
 */
type Entree = { pseudo: string; lien: string };

/**
 * A hook, because it reads the theme: call it at the top of a component. The lighter shade goes
 * with the dark theme.
 */
const useAccent = () => (useTheme().sombre ? '#9BA4FF' : '#4F5BE0');

/** The door to one faction's Discord: a code, a few words about oneself, the invitation. */
export function Faction() {
  const { t } = useT();
  const accent = useAccent();
  const { height } = useWindowDimensions();
  const [acces, setAcces] = useState<Acces>();
  const [entree, setEntree] = useState<Entree>();
  // The minimum height, 62% of the window, gives `justifyContent` some room to centre the card in.
  // `acces` is tested before `entree`, since both later steps spread it into their props.
  return (
    <Screen>
      <View style={[styles.page, { minHeight: 0.62 * height }]}>
        <View style={styles.enseigne}>
          <LogoDiscord taille={20} couleur={accent} />
          <Txt v="eyebrow" color={accent}>
            {t('faction.eyebrow')}
          </Txt>
        </View>
        <Card pad={20} style={[styles.carte, acces?.allie && !entree && styles.alliee]}>
          {!acces ? (
            <SaisieDuCode onOuvert={setAcces} />
          ) : !entree ? (
            <Formulaire {...acces} onEntre={setEntree} />
          ) : (
            <Invitation {...acces} {...entree} />
          )}
        </Card>
      </View>
    </Screen>
  );
}

/**
 * Allies and members share this form and its `send`. An ally fills in the name alone, and the
 * other fields go out with their blank values.
 */
function Formulaire({ code, allie, onEntre }: Acces & { onEntre: (entree: Entree) => void }) {
  const { t } = useT();
  const { hx } = useTheme();
  const accent = useAccent();
  // Built once, at mount, so that the draft's starting value and the one put back after sending
  // are the same object. At UTC+2 the device gives -120, which becomes a `tzOffset` of 2.
  const [vide] = useState(() => ficheVide(new Date().getTimezoneOffset()));
  // Power and hours are looked up in the game, and a phone may end the app meanwhile
  const [fiche, setFiche] = useBrouillon('faction', vide);
  // `refus` words a reply that `send` has marked as not ok, going by its status and whether its
  // body can be read.
  const { occupe, echec, montrer, envoyer } = useEnvoi({
    refus: (reponse) => t(refusDe(reponse)),
  });
  // Merges into the previous form, so a field names only what it changes and the others keep their
  // values.
  const changer = (changes: Partial<Fiche>) => setFiche((avant) => ({ ...avant, ...changes }));

  async function send() {
    // A name made of spaces counts as missing and nothing is sent. The trim serves this test
    // alone: the name goes out as typed.
    if (!fiche.pseudo.trim()) return montrer(t('faction.needPseudo'));
    const fait = await envoyer(async () => {
      const reponse = await tenter('/api/faction/join', {
        body: candidatureFaction(code, fiche),
        auth: false,
        patience: PATIENCE_TRAVAIL,
      });
      // Success is judged by a `link` key in the body and not by the status, so a reply without
      // one is treated as a refusal. `in` looks at the key, whatever its value.
      return { ...reponse, ok: 'link' in champs(reponse.d) };
    });
    // After a failure the form stays open with its draft, ready to be sent again.
    if (!fait) return;
    // Emptying the draft doesn't touch `fiche` in this call, which still holds the values of its
    // own render. The next line therefore passes on the name that was sent, not a blank.
    setFiche(vide);
    onEntre({ pseudo: fiche.pseudo, lien: texte(champs(fait.d).link) });
  }

  // With a single field to fill in, the ally's keyboard opens at once and its go key sends the
  // form. Members have more fields below the name, so only the button sends theirs.
  return (
    <>
      <Txt v="eyebrow" color={allie ? hx('3A2E00') : accent} style={allie && styles.pilule}>
        {t(allie ? 'faction.allyTag' : 'faction.welcomeEyebrow')}
      </Txt>
      <Txt v="serif" accessibilityRole="header">
        {t(allie ? 'faction.allyTitle' : 'faction.formTitle')}
      </Txt>
      <Txt c="dim">{t(allie ? 'faction.allySub' : 'faction.formSub')}</Txt>
      <Champ label={t('faction.pseudoLabel')}>
        <Field
          autoCorrect={false}
          autoCapitalize="none"
          accessibilityLabel={t('faction.pseudoLabel')}
          placeholder={t('faction.pseudoPh')}
          value={fiche.pseudo}
          onChangeText={(saisi) => changer({ pseudo: couper(saisi, 40) })}
          {...(allie && { autoFocus: true, returnKeyType: 'go', onSubmitEditing: send })}
        />
      </Champ>
      {!allie && <ChampsDuMembre fiche={fiche} changer={changer} />}
      {!!echec && <Erreur>{echec}</Erreur>}
      <Grand
        label={t(occupe ? 'faction.sending' : allie ? 'faction.allySubmit' : 'faction.send')}
        disabled={occupe}
        onPress={send}
        {...(allie && { fond: JAUNE.vif, encre: JAUNE.encre })}
      />
    </>
  );
}

/**
 * Allies also get a command to copy, built from the code of the first step and the name of the
 * second: code 4821 and name Loups give `/ally code:4821 faction:Loups`.
 */
function Invitation({ code, allie, pseudo, lien }: Acces & Entree) {
  const { t } = useT();
  const accent = useAccent();
  return (
    <>
      <View style={[styles.badge, { backgroundColor: allie ? JAUNE.voile : VOILE_VIOLET }]}>
        <LogoDiscord taille={34} couleur={allie ? JAUNE.fonce : accent} />
      </View>
      <Txt v="serif" center accessibilityRole="header">
        {t(allie ? 'faction.allyDoneTitle' : 'faction.doneTitle')}
      </Txt>
      <Txt c="dim" center>
        {t(allie ? 'faction.allyDoneSub' : 'faction.doneSub')}
      </Txt>
      {allie && (
        <Card plat pad={12} radius={R.row}>
          <Txt v="caption">{t('faction.allyCmdHint')}</Txt>
          <Txt selectable style={styles.commande}>{`/ally code:${code} faction:${pseudo}`}</Txt>
        </Card>
      )}
      {!!lien && (
        <Grand
          logo
          label={t('faction.joinBtn')}
          onPress={() => ouvrir(lien)}
          {...(allie && { fond: JAUNE.fonce, encre: JAUNE.encre })}
        />
      )}
    </>
  );
}

/**
 * `alliee` is worn by the card only while the ally's form is open. The badge's radius is half its
 * side, which makes it a circle: change both together.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'center', gap: 14 },
  enseigne: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  carte: { gap: 12 },
  alliee: { borderTopWidth: 4, borderTopColor: JAUNE.vif },
  pilule: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: R.pill,
    backgroundColor: JAUNE.voile,
  },
  badge: {
    width: 68,
    height: 68,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 34,
  },
  commande: { fontFamily: MONO, fontWeight: '700' },
});
