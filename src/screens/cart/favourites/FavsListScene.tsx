/*
 * Shows one list of favourites in two columns, or an error or the empty view in its place, with
 * the optional bar above whichever is shown. The parent owns the data and the loading, and reaches
 * the list through a handle that tells whether it is scrolled and can send it to the top. The
 * scroll position is kept in a ref, so scrolling causes no render.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import type { FavProduct } from '@/api/records/cart';
import { FastList, type FastListHandle } from '@/components/brand/fast-list/FastList';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { css } from '@/styles/css';
import { FSLoading } from '@/ui/loading/FSLoading';
import { FavouriteTile } from './FavouriteTile';

export type FavsListHandle = { isScrolled(): boolean; scrollToTop(): void };

type Props = {
  ref: Ref<FavsListHandle>;
  products: FavProduct[];
  loading: boolean;
  error?: string;
  refreshList: () => Promise<void>;
  /** Stands above the list. */
  bar?: ReactNode;
  emptyView: ReactNode;
};

/** One tab of the favourites. */
export function FavsListScene({ ref, products, loading, error, refreshList, bar, emptyView }: Props) {
  const list = useRef<FastListHandle>(null);
  const offset = useRef(0);
  useImperativeHandle(ref, () => ({
    // The offset outlives the list: after an error or the empty view replaces it, the old number
    // is still there. The null check keeps that from counting as scrolled.
    isScrolled: () => list.current !== null && offset.current > 0,
    scrollToTop() {
      list.current?.scrollToTop();
      // Set at once, without waiting for scroll events, so that a second press during the
      // animation already finds the list at the top.
      offset.current = 0;
    },
  }));

  function content() {
    // An error is hidden while a load runs, so pressing retry brings back the earlier products, or
    // the empty view, under the loading cover.
    if (error && !loading) return <WholeScreenError error={error} onPressRetry={refreshList} />;
    if (products.length === 0) return emptyView;
    // `done` runs only if `refreshList` resolves, so the function passed in has to handle its own
    // failures.
    return (
      <FastList
        ref={list}
        data={products}
        numColumns={2}
        contentContainerStyle={css.prod_list.list}
        renderItem={({ item, index }) => (
          <FavouriteTile product={item} index={index} isLast={index === products.length - 1} />
        )}
        refreshing={loading}
        onRefresh={(done) => refreshList().then(done)}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
      />
    );
  }

  return (
    <View style={css.flex1}>
      {bar}
      {content()}
      {loading && <FSLoading withoutLoader />}
    </View>
  );
}
