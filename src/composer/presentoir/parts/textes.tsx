import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/i18n/intl';
import { espace } from '@/i18n/typographie';
import { Txt } from '@/ui';
import { F } from '@/ui/theme';
import { Encart } from '../../parts/Encart';

type Props = {
  /** Its first words, in bold. */
  titre?: string;
  children: string;
};

export function Paragraphe({ titre, discret = false, children }: Props & { discret?: boolean }) {
  const locale = useLocale();
  return (
    <Txt v={discret ? 'small' : 'body'} c={discret ? 'dim' : 'ink'}>
      {titre && (
        <Txt v={discret ? 'smallB' : 'bodyB'} style={styles.gras}>
          {titre + espace(locale)}
        </Txt>
      )}
      {children}
    </Txt>
  );
}

export const Note = (props: Props) => (
  <Encart compact>
    <Paragraphe discret {...props} />
  </Encart>
);

/** The heading of a list of armies. */
export const Intertitre = ({
  titre,
  sous,
  children,
}: {
  titre: string;
  sous: string;
  children?: ReactNode;
}) => (
  <View style={styles.intertitre}>
    <Txt v="serif" size={20} accessibilityRole="header">
      {titre}
    </Txt>
    {children}
    <Paragraphe discret>{sous}</Paragraphe>
  </View>
);

const styles = StyleSheet.create({ gras: { fontFamily: F.b }, intertitre: { gap: 6, marginTop: 8 } });
