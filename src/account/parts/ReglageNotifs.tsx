import { Linking, Platform, StyleSheet, View } from 'react-native';
import { CATEGORIES, type Categorie } from '@/core/notifs';
import { useT } from '@/i18n/intl';
import { Button, Card, Group, Notice, Row, Toggle, Txt } from '@/ui';
import type { NomIcone } from '@/ui/icones';
import { useNotifications } from '../useNotifications';

const ICONE_CATEGORIE: Record<Categorie, NomIcone> = {
  minuteurs: 'horloge',
  compos: 'composer',
  codes: 'cadeau',
  actus: 'nouveau',
};

/** One switch per kind of notification, and the way out when the phone blocks them all. */
export function ReglageNotifs() {
  const { t } = useT();
  const { prefs, permission, activer, basculerCategorie } = useNotifications();
  return (
    <View style={styles.bloc}>
      <Group titre={t('app.reglages.notifs')}>
        {CATEGORIES.map((categorie) => (
          <Row
            key={categorie}
            icone={ICONE_CATEGORIE[categorie]}
            titre={t(`app.notifs.${categorie}`)}
            sous={t(`app.notifs.${categorie}.sub`)}
            droite={
              <Toggle
                label={t(`app.notifs.${categorie}`)}
                value={prefs[categorie] && permission === 'accordee'}
                disabled={permission === 'refusee' || permission === 'indisponible'}
                onChange={(voulue) => void basculerCategorie(categorie, voulue)}
              />
            }
          />
        ))}
      </Group>
      {Platform.OS === 'web' && <Notice>{t('app.notifs.web')}</Notice>}
      {permission === 'refusee' && (
        <Card or style={styles.refus}>
          <Txt v="small">{t('app.notifs.refusees')}</Txt>
          <Button
            variante="contour"
            taille="s"
            label={t('app.notifs.ouvrirReglages')}
            onPress={() => Linking.openSettings().catch(() => {})}
          />
        </Card>
      )}
      {permission === 'a-demander' && (
        <Button bloc variante="contour" icone="cloche" label={t('app.notifs.activer')} onPress={activer} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bloc: { gap: 12 },
  refus: { gap: 12 },
});
