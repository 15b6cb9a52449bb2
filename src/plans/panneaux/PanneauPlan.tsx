import { StyleSheet, View } from 'react-native';
import { couper } from '@/core/texte';
import { deuxPoints } from '@/i18n/typographie';
import { TagAlliance } from '@/servers/widgets/TagAlliance';
import { Card, Txt } from '@/ui';
import { Etiquette } from '@/ui/Etiquette';
import { Rang } from '@/ui/Rang';
import { R } from '@/ui/theme';
import { LIMITES } from '../modele';
import type { PropsPlan } from '../usePlan';
import { Saisie } from '../widgets/Saisie';
import { Equipes } from './Equipes';
import { HeurePlan } from './HeurePlan';

/** The plan's time, its alliances with their teams, and its instructions. */
export function PanneauPlan({ ctl }: PropsPlan) {
  const { t, p, edit } = ctl;
  const concernees = p.alliances.flatMap((id) => ctl.alParId.get(id) ?? []);
  return (
    <Card style={styles.carte}>
      <HeurePlan ctl={ctl} />
      {p.alliances.length > 0 && (
        <Rang>
          <Txt v="small" c="dim">
            {deuxPoints(t('plans.concernees'), '', ctl.locale).trimEnd()}
          </Txt>
          {concernees.map((alliance) => (
            <View key={alliance.id}>
              <TagAlliance a={alliance} petit />
            </View>
          ))}
        </Rang>
      )}
      {(edit ? p.alliances : p.equipes).length > 0 && <Equipes ctl={ctl} alliances={concernees} />}
      <View style={styles.consignes}>
        <Etiquette>{t('plans.instructions')}</Etiquette>
        {edit ? (
          <Saisie
            multiline
            value={p.body}
            maxLength={LIMITES.consignes}
            placeholder={t('plans.instructionsPlaceholder')}
            accessibilityLabel={t('plans.instructions')}
            onChangeText={(saisi) =>
              ctl.modifier((avant) => ({ ...avant, body: couper(saisi, LIMITES.consignes) }))
            }
            style={styles.champ}
          />
        ) : (
          <Txt selectable c={p.body ? 'ink' : 'faint'} style={styles.texte}>
            {p.body || '—'}
          </Txt>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  carte: { gap: 12, padding: 16 },
  consignes: { gap: 8 },
  champ: { minHeight: 112, borderRadius: R.row, fontSize: 16, lineHeight: 23 },
  texte: { fontSize: 14.5, lineHeight: 23 },
});
