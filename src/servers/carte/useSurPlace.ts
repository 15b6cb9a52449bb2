import { useContext, useLayoutEffect, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { PageDefilante } from '@/ui/page/EnVue';

/**
 * Keeps a view where it is on the screen while the page above it grows or shrinks. Call `retenir` just before the
 * change: the page then scrolls by what the view has moved.
 */
export function useSurPlace() {
  const page = useContext(PageDefilante);
  const vue = useRef<ViewInstance>(null);
  const avant = useRef<number>(undefined);

  useLayoutEffect(() => {
    const voulu = avant.current;
    if (voulu === undefined) return;
    avant.current = undefined;
    const contenu = page?.current?.getInnerViewRef();
    if (!page?.current || !contenu || !vue.current) return;
    const dansLaPage = vue.current.getBoundingClientRect().top - contenu.getBoundingClientRect().top;
    const y = dansLaPage - (voulu - page.current.getBoundingClientRect().top);
    page.current.scrollTo({ y, animated: false });
  });

  return {
    vue,
    retenir() {
      avant.current = vue.current?.getBoundingClientRect().top;
    },
  };
}
