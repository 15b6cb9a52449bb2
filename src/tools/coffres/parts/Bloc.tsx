/*
 * Lays out one titled section of a page: heading, lead paragraph, the caller's children if there
 * are some, then a small note, which an empty string leaves out just as undefined does.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Para } from '@/game/article';
import { Card, Txt } from '@/ui';

type Props = { titre: string; chapeau: string; children?: ReactNode; note?: string };

export function Bloc({ titre, chapeau, children, note }: Props) {
  return (
    <Card style={styles.bloc}>
      <Txt v="h2" accessibilityRole="header">
        {titre}
      </Txt>
      <Para>{chapeau}</Para>
      {children}
      {!!note && (
        <Txt v="small" c="faint">
          {note}
        </Txt>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ bloc: { gap: 10 } });
