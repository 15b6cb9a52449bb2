import { View } from 'react-native';
import { somme } from '@/core/somme';
import { CODES_TROUPE } from '@/data/troupes';
import { IconButton, Toggle, Txt } from '@/ui';
import type { Assistant } from '../useAssistant';
import { forme } from './forme';
import { useMots } from './mots';
import { Pastille } from './Pastille';

/** Which lineup is edited, with which troop, at which level. */
export function Barre({ assistant }: { assistant: Assistant }) {
  const { t, troupe, chiffre } = useMots();
  const { lineups, n } = assistant;
  const notes = lineups.flatMap(({ note }) => note || []);
  const armees = lineups.map(({ note }, rang) => ({ note, rang }));
  return (
    <View style={forme.carte}>
      <View style={forme.flot}>
        {armees.map(({ note, rang }) => (
          <View key={rang} style={forme.flot}>
            <Pastille
              label={t('as.armee', { n: rang + 1 }) + (note ? ` · ${chiffre(note, 2)}` : '')}
              choisie={rang === n}
              onPress={() => assistant.setN(rang)}
            />
            {rang === n && lineups.length > 1 && (
              <IconButton
                prudent
                name="fermer"
                taille={36}
                accessibilityLabel={t('as.supprimer')}
                onPress={() => assistant.supprimerArmee(rang)}
              />
            )}
          </View>
        ))}
        {lineups.length < assistant.maxArmees && (
          <Pastille label={t('as.ajouter')} onPress={assistant.ajouterArmee} />
        )}
        {notes.length > 1 && (
          <Txt v="caption">
            {t('as.total', {
              k: notes.length,
              n: chiffre(somme(notes), 3),
            })}
          </Txt>
        )}
      </View>
      <View style={[forme.flot, { columnGap: 4 }]}>
        {CODES_TROUPE.map((code) => (
          <Pastille
            key={code}
            label={troupe(code)}
            choisie={code === assistant.troupe}
            onPress={() => assistant.changerTroupe(code, 'barre')}
            style={{ flexGrow: 1, paddingHorizontal: 8 }}
          />
        ))}
      </View>
      <View style={forme.ligne}>
        <Txt v="smallB" c="dim" style={forme.plein}>
          {t('as.niveau50')}
        </Txt>
        <Toggle label={t('as.niveau50')} value={assistant.niveau50} onChange={assistant.setNiveau50} />
      </View>
    </View>
  );
}
