/*
 * Draws the order history as an endless list of cards under a bar with count, layout and sort.
 * Scrolling to the end asks for the next page, and during a search that hides some orders an
 * effect asks for it as well. A pull or a new sort goes up through onRefresh, and an overlay
 * covers the list during a reload or a layout switch.
 */
import { useEffect, useEffectEvent } from 'react';
import type { OrderRecord } from '@/api/records/order';
import { openNativeSelector } from '@/components/modals/modalApi';
import { CountLayoutSortBar } from '@/components/product/bars/CountLayoutSortBar';
import { _ } from '@/i18n/translate';
import { FlatList } from '@/platform/scrollView/FlatList';
import { RefreshControl } from '@/platform/scrollView/RefreshControl';
import { UserOrderedItem } from '@/screens/orders/card/UserOrderedItem';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { FSLoading } from '@/ui/loading/FSLoading';
import { Loading } from '@/ui/loading/Loading';
import type { Sort } from './historyRules';
import type { CardLayout } from './useCardLayout';
import type { OrderHistory } from './useOrderHistory';

type Props = {
  shown: OrderRecord[];
  history: OrderHistory;
  cards: CardLayout;
  onRefresh: (sort?: Sort) => void;
};

/**
 * Above this many shown orders, the next page is asked for three list heights before the end
 * instead of two.
 */
const LONG_LIST = 20;

export function OrderList({ shown, history, cards, onRefresh }: Props) {
  const { orders, count, finished, step, sort, nextPage } = history;
  const showsDetails = useAppSelector(({ main }) => Boolean(main.remote_config?.showOrderDetailsButton));
  const refreshing = step === 'reloading' || cards.switching;

  // A page without a match does not lengthen a searched list, which would then never report its end again.
  const pageToSearch = shown.length < orders.length ? nextPage : undefined;
  // The effect depends on the page number alone: when nextPage goes from 2 to 3, the search
  // continues. A stalled page keeps its number, so it is not asked for again in a loop.
  const continueSearch = useEffectEvent(history.loadMore);
  useEffect(() => {
    if (pageToSearch) void continueSearch();
  }, [pageToSearch]);

  function showFilters() {
    const options: { id: Sort; name: string }[] = [
      { id: 0, name: _('user.orders.sort.new_first') },
      { id: 1, name: _('user.orders.sort.old_first') },
    ];
    // Picking the sort already in use does nothing.
    openNativeSelector({ id: sort }, options, ({ id }) => id !== sort && onRefresh(id), {
      props: { sorted: false },
    });
  }

  // Keyed by sort, the list is mounted anew and starts from the top when the order is reversed.
  // extraData makes the rows follow a layout change, which leaves the data untouched. With
  // can_return in its key, a card is built anew once that value changes.
  return (
    <>
      <FlatList
        key={sort}
        testID="orders"
        data={shown}
        extraData={cards.layout}
        keyExtractor={({ id, can_return }) => `${id}.${can_return}`}
        keyboardShouldPersistTaps="always"
        keyboardDismissMode="on-drag"
        ListHeaderComponent={
          <CountLayoutSortBar
            count={count}
            loading={refreshing}
            selectedLayout={cards.layout}
            switchLayout={cards.switchLayout}
            showFilters={showFilters}
            containerStyle={css.new_orders.head}
          />
        }
        renderItem={({ item, index }) => (
          <UserOrderedItem
            order={item}
            from="ordersList"
            isActive={cards.isCardOpen(index)}
            showOrderDetailsButton={showsDetails}
          />
        )}
        ListFooterComponent={finished || step === 'stalled' ? null : <Loading pad />}
        refreshControl={<RefreshControl refreshing={refreshing && !finished} onRefresh={() => onRefresh()} />}
        onEndReached={history.loadMore}
        onEndReachedThreshold={shown.length > LONG_LIST ? 3 : 2}
      />
      {refreshing && <FSLoading />}
    </>
  );
}
