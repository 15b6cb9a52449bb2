/*
 * Builds the account page of a signed-in player: progress and sections at the top, then timers and
 * settings, then the way out. Only the top part depends on the account having been read; the rest
 * stays in place, so the player can still sign out when reading failed. Sections reads the
 * progress once and hands it down to the groups, while Sortie keeps its own busy state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '@/core/auth';
import { ouvrir } from '@/core/liens';
import { detacherJeton } from '@/core/notifs';
import { useStocke } from '@/core/store';
import { useT } from '@/i18n/intl';
import { Button, Card, CompteNonLu, Group, Row, Txt } from '@/ui';
import { F, useTheme } from '@/ui/theme';
import {
  allValidated,
  GROUP_LABEL,
  type GroupeId,
  lienParcours,
  nextSection,
  overallPercent,
  readProgress,
} from '../parcours';
import { Anneau } from './Anneau';
import { GroupeSections } from './GroupeSections';
import { RangeeReglages } from './RangeeReglages';
import { RangeeServeur } from './RangeeServeur';

export function CompteRenseigne() {
  const { t } = useT();
  const { nonLu } = useAuth();
  return (
    <>
      {/* an account that wasn't read would look as if it had been emptied */}
      {nonLu ? <CompteNonLu /> : <Sections />}
      <Group>
        <Row
          icone="horloge"
          titre={t('header.nav.minuteurs')}
          sous={t('menu.sub.minuteurs')}
          onPress={() => ouvrir('/minuteurs')}
        />
        <RangeeReglages />
      </Group>
      <Sortie />
    </>
  );
}

function Sections() {
  const { t, rich } = useT();
  const { hx } = useTheme();
  // One reading serves the ring, the text, the button and the groups below, so they can't disagree
  // within a render.
  const progres = useStocke(readProgress);
  // Empty once no section is left, and the button to continue then goes away. That button uses
  // lienParcours, which keeps the player in the journey, unlike the rows of the groups.
  const suivante = nextSection(progres);
  // The groups come out in the order in which GROUP_LABEL declares its keys. Object.keys returns
  // plain strings, hence the cast to GroupeId.
  return (
    <>
      <Card or style={styles.bilan}>
        <Anneau pct={overallPercent(progres)} taille={72} />
        <View style={styles.textes}>
          <Txt v="eyebrow" color={hx('7A5A1C')}>
            {t('compte.completeness.label')}
          </Txt>
          <Txt c="dim">
            {t(allValidated(progres) ? 'compte.completeness.done' : 'compte.completeness.todo')}
          </Txt>
        </View>
      </Card>
      <View style={styles.actions}>
        {suivante && (
          <Button
            label={t('compte.cta.continue')}
            style={styles.action}
            onPress={() => ouvrir(lienParcours(suivante))}
          />
        )}
        <Button
          variante="contour"
          label={t('compte.cta.seeArmies')}
          style={styles.action}
          onPress={() => ouvrir('/reco')}
        />
      </View>
      <RangeeServeur />
      {(Object.keys(GROUP_LABEL) as GroupeId[]).map((groupe) => (
        <GroupeSections key={groupe} groupe={groupe} progres={progres} />
      ))}
      <Txt v="caption" c="dim">
        {rich('compte.footnote', {
          // The translation marks a passage with b, and this function renders it. It repeats the
          // variant and colour of the surrounding text, so that only the weight differs.
          b: (texte) => (
            <Txt v="caption" c="dim" style={styles.gras}>
              {texte}
            </Txt>
          ),
        })}
      </Txt>
    </>
  );
}

function Sortie() {
  const { t } = useT();
  const { signOut } = useAuth();
  const [encours, setEncours] = useState(false);
  // Detaches the phone from the account's notifications, then ends the session. The order is a
  // rule: signOut waits until the detachment is done. encours is set before the first await and
  // disables the row, so a second tap meanwhile does nothing.
  async function sortir() {
    setEncours(true);
    await detacherJeton();
    await signOut();
    // without network an expired session can outlast the attempt
    setEncours(false);
  }
  // No chevron, because the row acts in place and doesn't open a page.
  return (
    <Group>
      <Row
        danger
        chevron={false}
        icone="sortie"
        titre={t('compte.signOut')}
        disabled={encours}
        onPress={sortir}
      />
    </Group>
  );
}

const styles = StyleSheet.create({
  bilan: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  textes: { flex: 1, gap: 4 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  // side by side where both fit, else each across the page
  action: { flexGrow: 1 },
  gras: { fontFamily: F.b },
});
