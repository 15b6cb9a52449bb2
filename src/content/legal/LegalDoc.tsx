import { StyleSheet, View } from 'react-native';
import { EXPLOITANT } from '@/core/config';
import { ouvrir } from '@/core/liens';
import { useT } from '@/i18n/intl';
import { useTextes } from '@/i18n/useTextes';
import { EnAttente, Group, Notice, Row, Screen, Txt } from '@/ui';
import { Puces, Riche } from '@/ui/texte/Riche';
import { F } from '@/ui/theme';
import { type CleDocument, remplir, sansDeuxPoints } from './document';
import { LEGAL } from './textesLegaux';

const DOCUMENTS = [
  ['/mentions-legales', 'mentions'],
  ['/confidentialite', 'confidentialite'],
  ['/cgu', 'cgu'],
] as const;

const RICHE = { grasHerite: true, email: true };
const CORPS = { fontFamily: F.r, fontSize: 15, lineHeight: 23.5 };

export function LegalDoc({ doc }: { doc: CleDocument }) {
  const { locale } = useT();
  const { textes, ...attente } = useTextes(LEGAL, locale);
  if (!textes)
    return (
      <Screen>
        <EnAttente de={attente} />
      </Screen>
    );

  const { shell } = textes;
  const { title, updated, sections } = textes[doc];
  const ecrire = (texte: string) => remplir(texte, EXPLOITANT, shell.absent);
  return (
    <Screen eyebrow={shell.eyebrow} title={title} gap={26}>
      <View style={styles.date}>
        <Txt v="small" c="faint" style={styles.petit}>
          {shell.updated.replace('{date}', updated)}
        </Txt>
        {!!shell.notice && <Notice ton="or">{shell.notice}</Notice>}
      </View>
      {sections.map(({ h, b }) => (
        <View key={h} style={styles.section}>
          <Txt accessibilityRole="header" style={styles.titre}>
            {h}
          </Txt>
          {b.map((bloc) =>
            typeof bloc === 'string' ? (
              <Txt key={bloc} c="dim" style={CORPS}>
                <Riche texte={ecrire(bloc)} {...RICHE} />
              </Txt>
            ) : (
              <Puces key={bloc[0]} items={bloc.map(ecrire)} corps={CORPS} riche={RICHE} />
            ),
          )}
        </View>
      ))}
      <Group titre={sansDeuxPoints(shell.seeAlso)}>
        {DOCUMENTS.filter(([, cle]) => cle !== doc).map(([chemin, cle]) => (
          <Row key={cle} icone="document" titre={shell[cle]} onPress={() => ouvrir(chemin)} />
        ))}
      </Group>
    </Screen>
  );
}

export const CGU = () => <LegalDoc doc="cgu" />;
export const Confidentialite = () => <LegalDoc doc="confidentialite" />;
export const MentionsLegales = () => <LegalDoc doc="mentions" />;

const styles = StyleSheet.create({
  date: { gap: 12, marginTop: -16 },
  petit: { fontSize: 13 },
  section: { gap: 10 },
  titre: { fontFamily: F.serif, fontSize: 18, lineHeight: 24, letterSpacing: 0.2 },
});
