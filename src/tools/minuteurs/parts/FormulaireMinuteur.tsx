/*
 * Collects a title and a duration, stores the timer through `lancer`, then hands it to `rappeler`,
 * whose hook also supplies the state of the banner. A preset fills the same state that the field
 * and the tiles edit, so it can still be adjusted before the start.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { track } from '@/core/api';
import { useT } from '@/i18n/intl';
import { Button, Card, Field, Pill, Txt, toast } from '@/ui';
import { Bande } from '../../../ui/Bande';
import { lancer, MODELES, restant } from '../minuteur';
import { useRappels } from '../useRappels';
import { BandeauRappels } from './BandeauRappels';
import { TuileDuree } from './TuileDuree';

/**
 * Each `champ` is a key of `duree`. Hours stop at 23 and minutes at 59, so the longest timer is 30
 * days, 23 hours and 59 minutes, or 44,639 minutes.
 */
const TUILES = [
  { champ: 'd', unite: 'timers.unit.days', max: 30 },
  { champ: 'h', unite: 'timers.unit.hours', max: 23 },
  { champ: 'm', unite: 'timers.unit.minutes', max: 59 },
] as const;

export function FormulaireMinuteur({ actif, reveil }: { actif: boolean; reveil: number }) {
  const { t } = useT();
  const { etat, rappeler, autoriser } = useRappels(actif, reveil);
  const [titre, setTitre] = useState('');
  const [duree, setDuree] = useState({ d: 0, h: 8, m: 0 });
  // The initial 0 days, 8 hours and 0 minutes give 480. A total of 0 disables the start button.
  const minutes = duree.d * 1440 + duree.h * 60 + duree.m;

  function demarrer() {
    const minuteur = lancer(titre, minutes);
    // Returning here keeps the title and the duration, so the player can press again without
    // retyping.
    if (!minuteur) return toast(t('plans.erreur'), 'erreur');
    track('minuteur_lance', { minutes });
    setTitre('');
    Keyboard.dismiss();
    // Comes after the store has accepted the timer, so no reminder is asked for one that the list
    // lacks.
    rappeler(minuteur);
  }

  return (
    <Card style={styles.carte}>
      <View style={styles.groupe}>
        <Txt v="caption">{t('timers.form.presetsLabel')}</Txt>
        <Bande>
          {MODELES.map(({ key, min }) => (
            <Pill
              key={key}
              label={t(key)}
              onPress={() => {
                setTitre(t(key));
                // 1440 minutes become 1 day, 0 hours, 0 minutes. The extra `s` from `restant`
                // enters the state too, but neither the total nor the tiles read it.
                setDuree(restant(min * 60_000));
              }}
            />
          ))}
        </Bande>
      </View>
      <Field
        label={t('timers.form.titleLabel')}
        placeholder={t('timers.form.titlePlaceholder')}
        value={titre}
        maxLength={80}
        returnKeyType="done"
        onChangeText={setTitre}
      />
      <View style={styles.groupe}>
        <Txt v="label">{t('timers.form.durationLabel')}</Txt>
        <View style={styles.tuiles}>
          {TUILES.map(({ champ, unite, max }) => (
            <TuileDuree
              key={champ}
              unite={t(unite)}
              valeur={duree[champ]}
              max={max}
              onChange={(valeur) => setDuree((avant) => ({ ...avant, [champ]: valeur }))}
            />
          ))}
        </View>
      </View>
      <Button
        bloc
        prudent
        taille="l"
        icone="horloge"
        label={t('timers.form.start')}
        disabled={minutes === 0}
        onPress={demarrer}
      />
      <BandeauRappels etat={etat} onAutoriser={autoriser} />
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 14 },
  groupe: { gap: 8 },
  tuiles: { flexDirection: 'row', gap: 8 },
});
