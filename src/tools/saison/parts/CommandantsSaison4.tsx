import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { ouvrir } from '@/core/liens';
import { COMMANDANTS, type Commandant } from '@/data/commandants';
import { INFOS } from '@/data/infosCommandants';
import { TEXTES_COMMANDANTS, type TextesCommandants } from '@/data/textesCommandants';
import { Etiquette, Para } from '@/game/article';
import { useT } from '@/i18n/intl';
import { useTextes } from '@/i18n/useTextes';
import { Button, Card, EnAttente, Txt } from '@/ui';
import { encreSur } from '@/ui/encre';
import { F, useTheme } from '@/ui/theme';
import { ROLE_COULEUR, ROLE_ENCRE } from '../saison4';

export function CommandantsSaison4() {
  const { t, locale } = useT();
  const { textes, ...attente } = useTextes(TEXTES_COMMANDANTS, locale);
  return (
    <View style={styles.colonne}>
      {textes ? (
        COMMANDANTS.map((commandant) => (
          <Portrait key={commandant.k} commandant={commandant} textes={textes} />
        ))
      ) : (
        <EnAttente de={attente} />
      )}
      <LinearGradient
        colors={['#1A1712', '#1A1712', '#6B2A14']}
        start={{ x: 0, y: 1 }}
        end={{ x: 1, y: 0 }}
        style={styles.suite}
      >
        <Txt v="serif" size={20} c="blanc" accessibilityRole="header">
          {t('s4.cmd.cta.title')}
        </Txt>
        <Txt color="rgba(255,255,255,.75)">{t('s4.cmd.cta.body')}</Txt>
        <Button bloc label={t('s4.cmd.link')} onPress={() => ouvrir('/commandants')} />
      </LinearGradient>
    </View>
  );
}

function Portrait({
  commandant: { k, role, ids, talents },
  textes,
}: {
  commandant: Commandant;
  textes: TextesCommandants;
}) {
  const { t } = useT();
  const { mode } = useTheme();
  const couleur = ROLE_COULEUR[role];
  const encre = ROLE_ENCRE[mode][role];
  const { obtain, traits } = INFOS.commanders[k];
  return (
    <Card pad={0} style={styles.carte}>
      <LinearGradient
        colors={[couleur, `${couleur}55`]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.barre}
      />
      <View style={styles.corps}>
        <View>
          <View style={styles.ligne}>
            <Txt v="serif" size={19} accessibilityRole="header" aria-level={3} style={styles.large}>
              {t(`cmd.name.${k}`)}
            </Txt>
            <Etiquette plein label={t(`cmd.role.${role}`)} couleur={encre} />
          </View>
          <Txt v="small" c="faint">
            {t('commandants.card.obtain', { how: t(`commandants.obtain.${obtain}`) })}
          </Txt>
        </View>
        <Para>{t(`s4.cmd.pitch.${k}`)}</Para>
        <View style={[styles.ligne, styles.traits]}>
          <Txt v="smallB" c="dim">
            {t('s4.cmd.best')}
          </Txt>
          {traits.map((trait) => (
            <Etiquette key={trait} label={textes.traits[trait]} couleur={encre} />
          ))}
        </View>
        <View style={styles.talents}>
          <Txt v="eyebrow" c="faint">
            {t('s4.cmd.talents')}
          </Txt>
          {ids.map((id, i) => (
            <View key={id} style={styles.ligne}>
              <View style={[styles.disque, { backgroundColor: couleur }]}>
                <Txt v="caption" color={encreSur(couleur)} maxFontSizeMultiplier={1} style={styles.rang}>
                  {i + 1}
                </Txt>
              </View>
              <Txt v="smallB" c="dim" style={styles.large}>
                {textes.talents[id]?.nom ?? talents[i]}
              </Txt>
            </View>
          ))}
        </View>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  colonne: { gap: 14, marginTop: 6 },
  carte: { overflow: 'hidden' },
  barre: { height: 6 },
  corps: { gap: 12, padding: 16 },
  ligne: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  large: { flex: 1 },
  traits: { flexWrap: 'wrap' },
  talents: { gap: 6 },
  disque: { width: 20, height: 20, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  rang: { fontFamily: F.b },
  suite: { gap: 10, padding: 18, borderRadius: 18 },
});
