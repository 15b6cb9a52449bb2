import type { ReactElement, ReactNode, RefObject } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { EcranListe } from '@/ui/page/EcranListe';

export const ECART = 16;

export type BlocComposeur = {
  /** The same from one drawing to the next. */
  cle: string;
  el: ReactElement;
  /** Touches the block above. */
  colle?: boolean;
};

/** Draws a composer's blocks in the entry screen's frame. */
export type Rendu = (blocs: readonly BlocComposeur[], dessus?: ReactNode) => ReactElement;

type Props = {
  title: string;
  eyebrow?: string;
  /** Under the title. */
  entete?: ReactNode;
  blocs: readonly BlocComposeur[];
  /** Lets the owner scroll the page. */
  liste?: RefObject<ScrollViewInstance | null>;
  /** Over everything else. */
  dessus?: ReactNode;
};

/** The frame of the composer's long pages: blocks far from the window aren't built. */
export const EcranComposeur = ({ blocs, dessus, ...page }: Props) => (
  <View style={styles.plein}>
    <EcranListe
      {...page}
      data={blocs}
      keyExtractor={({ cle }) => cle}
      renderItem={({ item: { el, colle }, index }) => (
        <View style={index > 0 && !colle && styles.ecart}>{el}</View>
      )}
      gap={0}
      premiers={8}
      fenetre={11}
    />
    {dessus}
  </View>
);

const styles = StyleSheet.create({ plein: { flex: 1 }, ecart: { marginTop: ECART } });
