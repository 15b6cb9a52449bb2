/*
 * Renders the contact form from the state of useContact: the kind of message, an optional name, an
 * address and the message itself. Edits go to the hook through changer, one key at a time, and the
 * button calls its soumettre. A failure appears just above the button and inside EnVue.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/intl';
import { espace } from '@/i18n/typographie';
import { Button, EnVue, Field, Notice, Pill, Txt } from '@/ui';
import { TYPES_CONTACT } from '../contact';
import type { useContact } from '../useContact';

/**
 * saisie and changer serve the fields; the rest stays together in contact, for sending and its
 * outcome.
 */
export function FormulaireContact({ saisie, changer, ...contact }: ReturnType<typeof useContact>) {
  const { t, locale } = useT();
  // The pills act as a single choice, since each compares its id with the one kind in saisie. The
  // known nickname is only a placeholder: the value stays what was typed, so an untouched name
  // field remains empty. It is chosen with || so that an empty nickname also gives way to the
  // general hint. The message stops at 5000 characters, cut off by the field itself.
  return (
    <>
      <View style={styles.types}>
        <Txt v="label">{t('contact.kindLabel')}</Txt>
        <View style={styles.pastilles}>
          {TYPES_CONTACT.map(({ id, cle }) => (
            <Pill key={id} label={t(cle)} actif={id === saisie.kind} onPress={() => changer({ kind: id })} />
          ))}
        </View>
      </View>
      <Field
        label={`${t('contact.field.nameLabel')}${espace(locale)}${t('contact.field.nameOptional')}`}
        placeholder={contact.pseudo || t('contact.field.namePlaceholder')}
        value={saisie.name}
        onChangeText={(texte) => changer({ name: texte })}
        autoCorrect={false}
        autoComplete="nickname"
      />
      <Field
        label={`${t('contact.field.emailLabel')}${espace(locale)}${t('contact.field.emailHint')}`}
        placeholder={t('contact.field.emailPlaceholder')}
        value={saisie.email}
        onChangeText={(texte) => changer({ email: texte })}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
      />
      <Field
        label={t('contact.field.messageLabel')}
        placeholder={t('contact.field.messagePlaceholder')}
        value={saisie.message}
        onChangeText={(texte) => changer({ message: texte })}
        multiline
        maxLength={5000}
        textAlignVertical="top"
        style={styles.message}
      />
      {contact.defi}
      {!!contact.echec && (
        <EnVue texte={contact.echec}>
          <Notice ton="erreur">{contact.echec}</Notice>
        </EnVue>
      )}
      <Button
        bloc
        taille="l"
        label={t(contact.occupe ? 'contact.submitting' : 'contact.submit')}
        occupe={contact.occupe}
        onPress={contact.soumettre}
      />
    </>
  );
}

/**
 * The message field starts at 132 high, to show from the outset that several lines are welcome.
 */
const styles = StyleSheet.create({
  types: { gap: 8 },
  pastilles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  message: { minHeight: 132 },
});
