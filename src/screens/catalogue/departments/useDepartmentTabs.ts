/*
 * Holds which department page is shown and how far each page is scrolled. The index is state,
 * while the scroll views and offsets sit in refs by page number, so scrolling causes no render.
 * The caller spreads `scrollProps(page)` into each page, which fills those refs for the tab press
 * handler to read.
 */
import { useRef, useState } from 'react';
import { useSameTabPress } from '@/navigation/hooks';
import type { DepartmentRoute } from '@/navigation/params/catalogue';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { useAppSelector } from '@/store/hooks';
import { selectDefaultCategory } from '@/store/main/selectors';
import type { ScreenViewScrollProps } from '@/ui/screen/ScreenViewScroll';
import type { Id } from '@/utils/data/ids';
import { categoryOfSlug, getIndexFromCatId } from './departmentRoutes';

type Opening = { id?: Id; slug?: string; navId?: Id };

export type PageScrollProps = Pick<
  ScreenViewScrollProps,
  'onScrollViewRef' | 'onScroll' | 'scrollEventThrottle'
>;

/**
 * The department pages of a bottom tab. The shown one follows each new opening of the tab. A second
 * press on the tab scrolls the pages up, or runs `onPressAtTop` when the shown one is there already.
 */
export function useDepartmentTabs(
  routes: readonly DepartmentRoute[],
  { id, slug, navId }: Opening,
  onPressAtTop: () => void,
) {
  const preferred = useAppSelector(selectDefaultCategory);
  // A slug outranks the id even when it names no category: the default category then steps in, not
  // the id.
  const wanted = getIndexFromCatId(routes, (slug ? categoryOfSlug(slug) : id) || preferred);
  const opening = [id, slug, navId].join('/');
  const [shown, setShown] = useState({ opening, index: wanted });
  // Setting state while rendering makes React render again at once with the new index. The
  // comparison ends that loop, and a tab chosen by hand stays until id, slug or navId changes.
  if (shown.opening !== opening) setShown({ opening, index: wanted });

  const views = useRef<(ScrollViewHandle | null)[]>([]);
  const offsets = useRef<number[]>([]);

  useSameTabPress(() => {
    const isScrolled = (offsets.current[shown.index] ?? 0) > 0;
    for (const view of views.current) view?.scrollTo({ y: 0, animated: isScrolled });
    if (!isScrolled) onPressAtTop();
  });

  return {
    index: shown.index,
    categoryId: routes[shown.index]?.cat_id ?? 0,
    setIndex: (index: number) => setShown({ opening, index }),
    scrollProps: (page: number): PageScrollProps => ({
      scrollEventThrottle: 16,
      onScrollViewRef(view) {
        views.current[page] = view;
        // A view that has just been attached counts as being at the top until it reports a scroll.
        offsets.current[page] = 0;
      },
      onScroll({ nativeEvent }) {
        offsets.current[page] = nativeEvent.contentOffset.y;
      },
    }),
  };
}
