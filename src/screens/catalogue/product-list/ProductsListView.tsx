/*
 * Draws the products of a ProductList as one or two columns and joins the scrolling list to the
 * pager and to useListScroll. Scroll and layout events go to the hook, which answers with
 * isPastHeader and moves the list after a change of layout. The end of the list and the last
 * visible index go to the pager, which decides whether another page is loaded.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductListItem } from '@/api/records/product';
import { FastList } from '@/components/brand/fast-list/FastList';
import { DesignerHeader } from '@/components/product/designer/DesignerHeader';
import { useQuickPayLoader } from '@/components/product/quick-pay/QuickPayCover';
import { ProductExtended } from '@/components/product/tile/Product';
import { outOfReach } from '@/platform/os/outOfReach';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { Loading } from '@/ui/loading/Loading';
import { BAR_HEIGHT, ListHeaderBar, selectLayout } from './ListHeaderBar';
import { ListSnackbarHeader } from './ListSnackbarHeader';
import { rowHeight } from './listRules';
import { PAGE_SIZE } from './ProductPager';
import { useListScroll } from './useListScroll';
import type { ProductList } from './useProductList';

type Props = {
  list: ProductList;
  showFilters: () => void;
  /** Leaves the filters link out of the top bar. */
  hideFilters: boolean;
};

/** The tiles. A designer's list begins with the bar and a banner, and gets its top bar once they have gone by. */
export function ProductsListView({ list, showFilters, hideFilters }: Props) {
  const { pager, shown, designer, category } = list;
  const { count, finished } = list.state;
  const lay = useAppSelector(selectLayout);
  const quickPayProps = useQuickPayLoader();
  const scroll = useListScroll(lay);
  // While pages may still follow, undefined matches no index and no tile counts as last. It also
  // keeps renderItem the same function as the list grows from 30 to 60 products; a finished list
  // of 45 gives 44.
  const lastIndex = finished ? shown.length - 1 : undefined;

  const renderItem = useCallback(
    ({ item, index }: { item: ProductListItem; index: number }) => (
      <ProductExtended
        multipleImages
        data={item}
        lay={lay === 'list' ? 'full' : 'grid'}
        index={index}
        isLast={index === lastIndex}
        showPlaceholder={!item.price}
        quickPayProps={quickPayProps}
      />
    ),
    [lay, lastIndex, quickPayProps],
  );

  // The measured height of the designer header is what scrolling is compared with: at a height of
  // 300, the header counts as passed from an offset of 299. The bar inside it then goes out of
  // reach, as the top bar has taken its place. Other lists leave a gap of the bar's height.
  const header = designer ? (
    <View onLayout={scroll.onListHeaderLayout}>
      <View {...outOfReach(scroll.isPastHeader)} style={styles.fullWidth}>
        <ListHeaderBar count={count} showFilters={showFilters} />
      </View>
      <DesignerHeader designerId={designer.id} categoryId={category?.main_id} itemStyle={styles.banner} />
    </View>
  ) : (
    <View style={styles.barRoom} />
  );

  // Without a designer no header is measured, so isPastHeader stays false and the top bar needs
  // the other half of this condition to show.
  return (
    <View style={styles.frame}>
      <ListSnackbarHeader visible={!designer || scroll.isPastHeader}>
        <ListHeaderBar count={count} showFilters={hideFilters ? undefined : showFilters} />
      </ListSnackbarHeader>
      <FastList
        ref={scroll.list}
        data={shown}
        renderItem={renderItem}
        numColumns={lay === 'list' ? 1 : 2}
        getItemLayout={(_row, index) => ({ length: rowHeight(lay), offset: index * rowHeight(lay), index })}
        contentContainerStyle={css.prod_list.list}
        Header={header}
        Footer={<View style={styles.barRoom}>{!finished && <Loading />}</View>}
        onScroll={scroll.handleScroll}
        onEndReached={pager.loadMore}
        onEndReachedThreshold={2 * PAGE_SIZE}
        onRefresh={(done) => {
          // Refreshing empties the products, so the screen swaps this whole view for its loading
          // state; there is no later moment here at which to call done.
          pager.refreshList();
          done();
        }}
        recyclingListProps={{
          onLoad: scroll.onListDrawn,
          // With 30 products held and a limit of 30, index 0 asks for nothing and index 1 asks for
          // the next page. With nothing visible the index falls back to 0, which asks for nothing
          // once more than a page is held.
          onViewableItemsChanged: ({ viewableItems }) =>
            pager.onLastVisible(viewableItems.at(-1)?.index ?? 0),
        }}
      />
    </View>
  );
}

/**
 * barRoom is used at both ends of the list. The negative margin of fullWidth takes back the list's
 * side padding, so the bar inside the header spans the full width.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  barRoom: { height: BAR_HEIGHT },
  fullWidth: { marginHorizontal: -css.prod_list.list.paddingHorizontal },
  banner: { marginTop: 0 },
});
