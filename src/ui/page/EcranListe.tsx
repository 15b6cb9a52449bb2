/*
 * Lays out a page around a virtualised list: background, large title, rows, fixed header and an
 * optional floating foot. The list runs behind the header, so its content is padded by the
 * header's height. Its scroll position lives in one shared value, which the title, the header and
 * `amener` read. The owner can hold the scroll view through `liste`, or ask through `ref` for one
 * view to be brought into sight.
 */
import { useIsFocused } from 'expo-router';
import {
  type ReactElement,
  type ReactNode,
  type Ref,
  type RefObject,
  useCallback,
  useImperativeHandle,
  useRef,
} from 'react';
import {
  type ListRenderItem,
  type ScrollViewInstance,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useReducedMotion,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LARGEUR_MAX, MARGE, useTheme } from '../theme';
import { Backdrop } from './Backdrop';
import { BARRE_H, usePlaceEnBas } from './bas';
import { AuDessusDuClavier, DEFILER_FERME, useChampVisible } from './clavier';
import { Entete } from './Entete';
import { GrandTitre } from './GrandTitre';
import { Pied } from './Pied';
import { tirette, useRafraichir } from './rafraichir';
import { useRangees } from './useRangees';

type Props<T> = {
  title?: string;
  eyebrow?: string;
  sous?: string;
  /** Under the title, before the first row. */
  entete?: ReactNode;
  /** Actions at the right of the header. */
  droite?: ReactNode;
  data: readonly T[];
  renderItem: ListRenderItem<T>;
  keyExtractor: (item: T) => string;
  /** When it changes, the rows are drawn again. */
  extraData?: unknown;
  /** In place of the rows when there are none. */
  vide?: ReactElement;
  /**
   * Comes after the last row, 16 below it, and scrolls with the page, unlike `pied`.
   */
  fin?: ReactNode;
  /** Floats above the bottom of the page. */
  pied?: ReactNode;
  refreshing?: boolean;
  /**
   * Without it there is neither a pull to refresh nor a refresh in the header.
   */
  onRefresh?: () => void;
  /** Between two rows. */
  gap?: number;
  /** How many rows are built at first, and then per batch. */
  premiers?: number;
  lot?: number;
  /** How many screens of rows are kept. */
  fenetre?: number;
  /** Lets the owner scroll the page. */
  liste?: RefObject<ScrollViewInstance | null>;
  ref?: Ref<PoigneeListe>;
};

export type PoigneeListe = {
  /** Scrolls a view of the page to just under the header. */
  amener(vue: ViewInstance | null): void;
};

/** `Screen` for long lists: only the rows near the visible ones are built. */
export function EcranListe<T>(props: Props<T>) {
  // `props` is kept whole as well, because `useRangees` takes it further down; `renderItem`
  // reaches the list by that way and isn't passed to it here.
  const {
    title,
    eyebrow,
    sous,
    entete,
    droite,
    vide,
    fin,
    pied,
    onRefresh,
    gap = 12,
    lot = 6,
    fenetre = 7,
  } = props;
  const propre = useRef<ScrollViewInstance>(null);
  // The owner's ref replaces the page's own, so scrolling, the keyboard hook and the owner work on
  // the same scroll view.
  const page = props.liste ?? propre;
  const { bg, gold } = useTheme();
  // The height hidden by the header: the safe area and the bar. The rows start 4 lower.
  const haut = useSafeAreaInsets().top + BARRE_H;
  const debut = haut + 4;
  // The list adds 72 to this when there is a `pied`, so that the last row can be scrolled clear of
  // it.
  const bas = usePlaceEnBas().fin;
  const y = useSharedValue(0);
  const suivre = useAnimatedScrollHandler((e) => y.set(e.contentOffset.y));
  const rafraichir = useRafraichir(props.refreshing ?? false, onRefresh);
  // Someone who has asked for reduced motion gets a jump instead of a glide.
  const animated = !useReducedMotion();
  // Has no dependency list, so the handle is made anew with each render and sees the current
  // `haut` and `animated`.
  useImperativeHandle(props.ref, () => ({
    // Adds the scroll offset to the view's place in the window, then leaves room for the header
    // and 10 more. Scrolled by 300, with the view at 500 and a header of 100, it goes to 690,
    // which puts the view at 110. The floor of 0 is for views near the top; a null view is
    // ignored.
    amener: (vue) =>
      vue?.measureInWindow((_x, place) =>
        page.current?.scrollTo({ y: Math.max(0, y.get() + place - haut - 10), animated }),
      ),
  }));
  useChampVisible(page, useIsFocused());
  // The list takes this as a component type: a new function at each render would make React
  // unmount and rebuild the separators.
  const Ecart = useCallback(() => <View style={{ height: gap }} />, [gap]);
  // `gap` comes after the spread so that its default of 12 replaces a missing one, and `haut` is
  // the same padding as the content gets. `mesurerTete` is split off because it belongs to the
  // header's `onLayout`; the rest goes to the list.
  const { mesurerTete, ...rangees } = useRangees({ ...props, gap, haut: debut });

  return (
    <View style={[styles.plein, { backgroundColor: bg }]}>
      <Backdrop />
      <AuDessusDuClavier style={styles.plein}>
        <Animated.FlatList<T>
          ref={(liste) => {
            // Stores the native scroll view, not the FlatList, since `scrollTo` is called on it.
            // On unmount `liste` is null and so the ref is emptied.
            page.current = (liste?.getNativeScrollRef() as ScrollViewInstance | undefined) ?? null;
          }}
          {...rangees}
          data={props.data}
          keyExtractor={props.keyExtractor}
          extraData={props.extraData}
          ListHeaderComponent={
            <View style={styles.tete} onLayout={mesurerTete}>
              <GrandTitre title={title} eyebrow={eyebrow} sous={sous} y={y} />
              {entete}
            </View>
          }
          ListEmptyComponent={vide}
          ListFooterComponent={fin ? <View style={styles.fin}>{fin}</View> : undefined}
          ItemSeparatorComponent={gap > 0 ? Ecart : undefined}
          initialNumToRender={props.premiers ?? lot}
          maxToRenderPerBatch={lot}
          windowSize={fenetre}
          onScroll={suivre}
          scrollEventThrottle={16}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode={DEFILER_FERME}
          showsVerticalScrollIndicator={false}
          refreshControl={onRefresh && tirette(rafraichir, gold, haut)}
          contentContainerStyle={[
            styles.contenu,
            { paddingTop: debut, paddingBottom: bas + (pied ? 72 : 0) },
          ]}
        />
      </AuDessusDuClavier>
      <Entete titre={title} y={y} droite={droite} rafraichir={onRefresh && rafraichir} />
      {pied && <Pied>{pied}</Pied>}
    </View>
  );
}

/**
 * The maximum width includes both margins, so the rows themselves can reach `LARGEUR_MAX`; on
 * wider windows the column is centred.
 */
const styles = StyleSheet.create({
  plein: { flex: 1 },
  contenu: {
    width: '100%',
    maxWidth: LARGEUR_MAX + 2 * MARGE,
    alignSelf: 'center',
    paddingHorizontal: MARGE,
  },
  tete: { gap: 16, paddingBottom: 16 },
  fin: { marginTop: 16 },
});
