import { type ReactElement, type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View, type ViewInstance } from 'react-native';
import { EcranListe, type PoigneeListe } from '@/ui/page/EcranListe';

export const ECART = 16;

export type BlocComposeur = {
  /** The same from one drawing to the next. */
  cle: string;
  el: ReactElement;
  /** Touches the block above. */
  colle?: boolean;
};

/** Draws a composer's blocks in the entry screen's frame, and moves the page to the block `vers`. */
export type Rendu = (blocs: readonly BlocComposeur[], dessus?: ReactNode, vers?: string) => ReactElement;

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
  /** The block to which the page moves, as soon as it is drawn. */
  vers?: string;
};

/** The frame of the composer's long pages: blocks far from the window aren't built. */
export function EcranComposeur({ blocs, dessus, vers, ...page }: Props) {
  const poignee = useRef<PoigneeListe>(null);
  return (
    <View style={styles.plein}>
      <EcranListe
        {...page}
        ref={poignee}
        data={blocs}
        keyExtractor={({ cle }) => cle}
        renderItem={({ item: { cle, el, colle }, index }) => (
          <Bloc ecart={index > 0 && !colle} page={cle === vers ? poignee : null}>
            {el}
          </Bloc>
        )}
        gap={0}
        premiers={8}
        fenetre={11}
      />
      {dessus}
    </View>
  );
}

type PropsBloc = {
  ecart: boolean;
  /** Moves to this block. */
  page: RefObject<PoigneeListe | null> | null;
  children: ReactNode;
};

function Bloc({ ecart, page, children }: PropsBloc) {
  const vue = useRef<ViewInstance>(null);
  useEffect(() => page?.current?.amener(vue.current), [page]);
  return (
    <View ref={vue} style={ecart && styles.ecart}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ plein: { flex: 1 }, ecart: { marginTop: ECART } });
