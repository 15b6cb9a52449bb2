/*
 * Draws the page on chest odds for one chosen reign. The reign is the only state: picking another
 * redraws the answer, the chest blocks, the guarantees and the calculator, while the event's
 * figures stay the same. The numbers come from the tables in chances, and vedettes works out those
 * of the featured dragons.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Para, Reponse } from '@/game/article';
import { RegneChoix } from '@/game/choix';
import { Murmure } from '@/game/Murmure';
import { useT } from '@/i18n/intl';
import { Screen, Txt } from '@/ui';
import { num, vedettes } from './calcul';
import { COFFRES, chestOf, KINDS, milieuDe, REIGNS, type Reign } from './chances';
import { Bloc } from './parts/Bloc';
import { Calculateur } from './parts/Calculateur';
import { CarteRegne } from './parts/CarteRegne';
import { Cases } from './parts/Cases';
import { regneDeDepart, retenirRegne } from './regne';

export function Coffres() {
  const { t, locale } = useT();
  // The function itself is passed, not its result, so React runs it on the first render only.
  const [regne, setRegne] = useState(regneDeDepart);
  // Puts the event chest beside the reign's two, so that the list of guarantees can look up all
  // three by kind.
  const coffres = { ...COFFRES.reigns[regne], event: COFFRES.event };
  // May be undefined, as a chest need not have a middle slot; the answer at the top is then left
  // out.
  const milieu = milieuDe(coffres.standard);
  // Takes no reign. For a featured legendary, 0.71 times 7 is 4.97, shown as 5.
  const evenement = vedettes();

  // The state redraws this page, and retenirRegne is given the same pick outside React; a change
  // made through setRegne alone would skip it.
  function choisir(choisi: Reign) {
    setRegne(choisi);
    retenirRegne(choisi);
  }

  return (
    <Screen eyebrow={t('coffres.eyebrow')} title={t('coffres.title')} sous={t('coffres.intro')}>
      {milieu && (
        <Reponse>
          {t('coffres.answer', {
            legPct: num(milieu.perDragon.legendary ?? 0, locale),
            eliteEpic: coffres.standard.pity.epic,
            eliteLeg: coffres.standard.pity.legendary,
          })}
        </Reponse>
      )}
      <View style={styles.regne}>
        <Txt v="label">{t('coffres.reign.pick')}</Txt>
        <RegneChoix value={regne} onChange={(choisi) => choisir(choisi as Reign)} />
      </View>

      {KINDS.map((kind) => (
        <Bloc key={kind} titre={t(`coffres.kind.${kind}`)} chapeau={t(`coffres.${kind}.lead`)}>
          <Cases coffre={chestOf(regne, kind)} />
        </Bloc>
      ))}

      <Bloc titre={t('coffres.elite.title')} chapeau={t('coffres.elite.lead')} note={t('coffres.elite.note')}>
        {([...KINDS, 'event'] as const).map((kind) => (
          <Para key={kind}>
            {t(`coffres.elite.${kind}`, { epic: coffres[kind].pity.epic, leg: coffres[kind].pity.legendary })}
          </Para>
        ))}
      </Bloc>

      <Bloc
        titre={t('coffres.kind.event')}
        chapeau={t('coffres.event.lead', {
          ...evenement,
          epic: num(evenement.epic, locale),
          leg: num(evenement.leg, locale),
        })}
        note={t('coffres.event.note')}
      />

      <Bloc titre={t('coffres.reign.title')} chapeau={t('coffres.reign.lead')} note={t('coffres.reign.note')}>
        {REIGNS.map((n) => (
          <CarteRegne key={n} regne={n} actuel={n === regne} />
        ))}
      </Bloc>

      <Calculateur regne={regne} />
      <Bloc titre={t('coffres.method.title')} chapeau={t('coffres.method.text')} />
      <Murmure source="coffres" corps={t('nudge.codes.body')} sous={t('nudge.sub')} />
    </Screen>
  );
}

const styles = StyleSheet.create({ regne: { gap: 8 } });
