/*
 * Lists a server's alliances in one card, grouped by faction. `parFaction` turns the flat list
 * into groups, and each group becomes a row with its name followed by its alliances. The heading
 * counts the flat list, whatever the grouping.
 */
import { View } from 'react-native';
import type { Cle } from '@/i18n/catalogues';
import { useT } from '@/i18n/intl';
import { Card, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Point } from '@/ui/Point';
import type { AllianceServeur } from '../alliances';
import { parFaction } from '../plansServeur';
import { TagAlliance } from '../widgets/TagAlliance';
import { styles } from './styles';

/**
 * An alliance without a name shows its tag alone, which then also serves as its spoken label.
 */
export function AlliancesPresentes({
  alliances,
  regne,
}: {
  alliances: AllianceServeur[];
  regne: number | null;
}) {
  const { t } = useT();
  // The group without a faction has no id, so it takes `-` as its key, loses the coloured dot and
  // gets a label of its own. The cast is needed because a faction's translation key is put
  // together at run time, where the compiler can't check it.
  return (
    <Card style={styles.pile}>
      <Etiquette>{`🏰 ${t('serveurs.alliances.titre', { n: alliances.length })}`}</Etiquette>
      {alliances.length === 0 && (
        <Txt v="small" c="faint">
          {t('serveurs.alliances.aucune')}
        </Txt>
      )}
      {parFaction(alliances, regne).map(({ faction, alliances: siennes }) => (
        <View key={faction?.id ?? '-'} style={styles.rang}>
          {faction && <Point couleur={faction.couleur} />}
          <Txt v="smallB">
            {t(faction ? (`faction.${faction.id}` as Cle) : 'serveurs.alliances.sansFaction')}
          </Txt>
          {siennes.map((a) => (
            <View
              key={a.id}
              accessible
              accessibilityLabel={a.name ?? a.tag}
              style={[styles.ligne, styles.serree, styles.souple]}
            >
              <TagAlliance petit a={a} />
              {a.name && (
                <Txt v="caption" numberOfLines={1} style={styles.souple}>
                  {a.name}
                </Txt>
              )}
            </View>
          ))}
        </View>
      ))}
    </Card>
  );
}
