/*
 * Asks for a four-digit code, has the services check it, and passes the opened access up to the
 * parent. Any other verdict is shown under the field. `useBlocage` counts down a lock by itself,
 * and `libre` joins that countdown to the request in flight: while either lasts, the field, the
 * button and the submission are all closed.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { tenter } from '@/core/api';
import { chiffresDe } from '@/core/texte';
import { useEcranActif } from '@/core/visibilite';
import { useT } from '@/i18n/intl';
import { Field, Txt, vibrer } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { F } from '@/ui/theme';
import { type Acces, duree, lireVerdict } from './acces';
import { Grand } from './Grand';

/** The seconds that a lock has left, read just after each has passed, and only while the screen is seen. */
function useBlocage() {
  const { actif } = useEcranActif();
  // The instant the lock ends, in milliseconds, and not a count of what is left, so time spent
  // away from the screen is counted too. Zero lies in the past and means no lock.
  const [fin, setFin] = useState(0);
  // The last reading of the clock. The seconds shown derive from it, so they change only when it
  // is set.
  const [horloge, setHorloge] = useState(Date.now);
  // Runs again when the screen comes back or a new lock starts, and reads the clock at once, which
  // corrects a count left stale meanwhile.
  useEffect(() => {
    if (!actif) return;
    let attente: ReturnType<typeof setTimeout>;
    const lire = () => {
      const maintenant = Date.now();
      setHorloge(maintenant);
      // Sleeps until the shown second changes. With 4300 ms left it waits 308 ms, and the count
      // goes from 5 to 4. On a whole second the remainder is 0, so a full 1000 is used instead.
      // The extra 8 ms land the reading past the boundary, where an early one would still give the
      // old figure. Once the end is reached no timer is set.
      if (fin > maintenant) attente = setTimeout(lire, ((fin - maintenant) % 1000 || 1000) + 8);
    };
    lire();
    return () => clearTimeout(attente);
  }, [actif, fin]);
  return {
    secondes: Math.max(0, Math.ceil((fin - horloge) / 1000)),
    bloquer(secondes: number) {
      const maintenant = Date.now();
      // Set from the same instant as the end, so a lock of 300 s opens on 300. An older reading
      // would show too many seconds for one render.
      setHorloge(maintenant);
      setFin(maintenant + secondes * 1000);
    },
  };
}

export function SaisieDuCode({ onOuvert }: { onOuvert: (acces: Acces) => void }) {
  const { t } = useT();
  const [code, setCode] = useState('');
  const [verifie, setVerifie] = useState(false);
  const [verdict, setVerdict] = useState<ReturnType<typeof lireVerdict>>();
  const { secondes, bloquer } = useBlocage();
  const libre = !verifie && secondes === 0;

  async function submitCode() {
    // Checked here as well as on the button, because the keyboard's go key calls this directly.
    if (!libre || code.length !== 4) return;
    setVerifie(true);
    setVerdict(undefined);
    const lu = lireVerdict(await tenter('/api/faction/unlock', { body: { code }, auth: false }));
    setVerifie(false);
    setVerdict(lu);
    // A failed check says nothing about the code, so it stays in the field for another try.
    if (lu.genre === 'echec') return;
    vibrer(lu.genre === 'ouvert' ? 'succes' : 'erreur');
    // Returns before the field is emptied, as the parent now replaces this step. `code` is still
    // the one that was sent.
    if (lu.genre === 'ouvert') return onOuvert({ code, allie: lu.allie });
    setCode('');
    // A lock's verdict prints no text of its own: the message comes from the countdown started
    // here.
    if (lu.genre === 'bloque') bloquer(lu.secondes);
  }

  return (
    <>
      <Txt v="serif" center accessibilityRole="header">
        {t('faction.title')}
      </Txt>
      <Txt c="dim" center>
        {t('faction.lockedSub')}
      </Txt>
      <Etiquette style={styles.centre}>{t('faction.codeLabel')}</Etiquette>
      <Field
        autoFocus
        keyboardType="number-pad"
        returnKeyType="go"
        placeholder="••••"
        accessibilityLabel={t('faction.codeLabel')}
        editable={libre}
        value={code}
        onChangeText={(saisi) => {
          // Cut to the length that `submitCode` requires.
          setCode(chiffresDe(saisi).slice(0, 4));
          // The old verdict was about another code, so it goes as soon as typing resumes.
          setVerdict(undefined);
        }}
        onSubmitEditing={submitCode}
        conteneur={!libre && styles.eteint}
        style={[styles.centre, styles.code]}
      />
      <Txt v="smallB" c="neg" center accessibilityLiveRegion="polite" style={styles.message}>
        {secondes > 0 && t('faction.locked', { time: duree(secondes, t) })}
        {verdict?.genre === 'echec' && t('faction.sendErr')}
        {verdict?.genre === 'faux' && t('faction.wrong')}
        {verdict?.genre === 'faux' && verdict.reste > 0 && (
          <Txt v="small" c="faint">{` · ${t('faction.remaining', { n: verdict.reste })}`}</Txt>
        )}
      </Txt>
      <Grand
        label={t(verifie ? 'faction.checking' : 'faction.enter')}
        disabled={!libre || code.length !== 4}
        onPress={submitCode}
      />
    </>
  );
}

/**
 * `message` keeps its height while empty, so the button doesn't jump when a verdict appears.
 */
const styles = StyleSheet.create({
  centre: { textAlign: 'center' },
  code: { fontFamily: F.xb, fontSize: 30, letterSpacing: 14 },
  eteint: { opacity: 0.5 },
  message: { minHeight: 19 },
});
