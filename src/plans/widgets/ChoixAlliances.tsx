import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AllianceServeur } from '@/servers/alliances';
import { FormAlliance } from '@/servers/widgets/FormAlliance';
import { PuceAjouter, PuceAlliance } from '@/servers/widgets/PuceAlliance';

type Props = {
  n: number;
  regne: number;
  alliances: readonly AllianceServeur[];
  /** Ids, in the order in which they were chosen. */
  valeur: readonly number[];
  onChange: (ids: number[]) => void;
  /** An alliance registered from here that wasn't on offer. */
  onAjout?: (alliance: AllianceServeur) => void;
  peutAjouter?: boolean;
};

export function ChoixAlliances({ n, regne, alliances, valeur, onChange, onAjout, peutAjouter }: Props) {
  const [formulaire, setFormulaire] = useState(false);

  // A tag that was taken gives the alliance that has it, which may be listed and chosen already
  function finir(alliance: AllianceServeur | null) {
    setFormulaire(false);
    if (!alliance) return;
    if (!alliances.some(({ id }) => id === alliance.id)) onAjout?.(alliance);
    if (!valeur.includes(alliance.id)) onChange([...valeur, alliance.id]);
  }

  return (
    <View style={styles.colonne}>
      <View style={styles.puces}>
        {alliances.map((a) => {
          const choisie = valeur.includes(a.id);
          if (a.ancienne && !choisie) return null;
          return (
            <PuceAlliance
              key={a.id}
              a={a}
              vive={choisie}
              suite={choisie ? '✓' : null}
              accessibilityRole="checkbox"
              accessibilityLabel={a.name ?? a.tag}
              accessibilityState={{ checked: choisie }}
              onPress={() => onChange(choisie ? valeur.filter((id) => id !== a.id) : [...valeur, a.id])}
            />
          );
        })}
        {peutAjouter && !formulaire && <PuceAjouter onPress={() => setFormulaire(true)} />}
      </View>
      {formulaire && <FormAlliance n={n} regne={regne} onFini={finir} />}
    </View>
  );
}

const styles = StyleSheet.create({
  colonne: { gap: 10 },
  puces: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
});
