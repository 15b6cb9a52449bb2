import { StyleSheet, View } from 'react-native';
import { CONTACT_EMAIL } from '@/core/config';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { Button, Card, Press, Screen, Txt } from '@/ui';
import { useEnVue } from '@/ui/page/EnVue';
import { FormulaireContact } from './parts/FormulaireContact';
import { useContact } from './useContact';

/** Writing to the people who run the app. */
export function Contact() {
  const { t } = useT();
  const contact = useContact();
  return (
    <Screen title={t('contact.title')} eyebrow={t('contact.eyebrow')} sous={t('contact.intro')}>
      <Card style={styles.formulaire}>
        {contact.envoye ? <Merci onEncore={contact.recommencer} /> : <FormulaireContact {...contact} />}
      </Card>
      <Card style={styles.carte}>
        <Txt v="h3">{t('contact.aside.emailTitle')}</Txt>
        <Txt v="small" c="dim">
          {t('contact.aside.emailBody')}
        </Txt>
        <Press
          retour="selection"
          accessibilityRole="link"
          onPress={() => ouvrir(`mailto:${CONTACT_EMAIL}`)}
          style={styles.adresse}
        >
          <Txt v="bodyB" c="gold">
            {CONTACT_EMAIL}
          </Txt>
        </Press>
      </Card>
      <Card style={styles.carte}>
        <Txt v="h3">{t('contact.aside.communityTitle')}</Txt>
        <Txt v="small" c="dim">
          {t('contact.aside.communityBody')}
        </Txt>
        <Button
          variante="contour"
          taille="s"
          label={t('contact.aside.forumLink')}
          onPress={() => ouvrir('/forum')}
          style={styles.forum}
        />
      </Card>
    </Screen>
  );
}

function Merci({ onEncore }: { onEncore: () => void }) {
  const { t } = useT();
  // The form was longer: the page may stand below its top
  const vue = useEnVue('');
  return (
    <View ref={vue} style={styles.merci}>
      <Txt size={44} aria-hidden>
        📨
      </Txt>
      <Txt v="h2" center accessibilityRole="header">
        {t('contact.sent.title')}
      </Txt>
      <Txt c="dim" center>
        {t('contact.sent.body')}
      </Txt>
      <Button variante="contour" label={t('contact.sent.again')} onPress={onEncore} style={styles.encore} />
    </View>
  );
}

const styles = StyleSheet.create({
  formulaire: { gap: 14 },
  carte: { gap: 4 },
  adresse: { minHeight: 44, justifyContent: 'center', alignSelf: 'flex-start' },
  forum: { marginTop: 8 },
  merci: { alignItems: 'center', gap: 10, paddingVertical: 16 },
  encore: { alignSelf: 'center', marginTop: 6 },
});
