import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FACTIONS } from '@/data/factions';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Etiquette } from '@/ui/Etiquette';
import { Rang } from '@/ui/Rang';
import { Pastille } from '@/ui/saisie/Pastille';
import { ACTION_EMOJI, type Action } from '../modele';
import type { PropsPlan } from '../usePlan';
import { ChoixAlliances } from '../widgets/ChoixAlliances';
import { PucePlan } from '../widgets/PucePlan';

/** The choices that an order and the brush have in common. */

type Choix<T> = { valeur: T; onChange: (valeur: T) => void };

export function Rubrique({ titre, children }: { titre: string; children: ReactNode }) {
  return (
    <View style={styles.rubrique}>
      <Etiquette>{titre}</Etiquette>
      {children}
    </View>
  );
}

export function ChoixAction({ actions, valeur, onChange }: Choix<Action> & { actions: readonly Action[] }) {
  const { t } = useT();
  return (
    <Rang>
      {[...new Set([...actions, valeur])].map((action) => (
        <PucePlan
          key={action}
          ton="or"
          label={`${ACTION_EMOJI[action]} ${t(`plans.act.${action}`)}`}
          actif={action === valeur}
          onPress={() => action !== valeur && onChange(action)}
        />
      ))}
    </Rang>
  );
}

export function ChoixPorteurs({
  ctl: { p, alliances, setAlliances },
  ...choix
}: PropsPlan & Choix<number[]>) {
  return (
    <ChoixAlliances
      {...choix}
      n={p.serveur}
      regne={p.regne}
      alliances={alliances}
      peutAjouter
      onAjout={(alliance) => setAlliances((avant) => [...avant, alliance])}
    />
  );
}

/** A zone may wear the colour of the faction that is to hold it. Null leaves it its owners'. */
export function ChoixCouleur({ regne, valeur, onChange }: Choix<string | null> & { regne: number }) {
  const { t } = useT();
  return (
    <Rubrique titre={t('plans.couleur')}>
      <Rang gap={8} accessibilityRole="radiogroup">
        <PucePlan
          label={t('plans.couleurAuto')}
          actif={valeur === null}
          accessibilityRole="radio"
          accessibilityState={{ checked: valeur === null }}
          onPress={() => onChange(null)}
        />
        {FACTIONS[regne]?.map(({ id, couleur }) => (
          <Pastille
            key={id}
            couleur={couleur}
            label={t(`faction.${id}` as Cle)}
            actif={valeur === couleur}
            onPress={() => onChange(valeur === couleur ? null : couleur)}
          />
        ))}
      </Rang>
    </Rubrique>
  );
}

const styles = StyleSheet.create({ rubrique: { gap: 7 } });
