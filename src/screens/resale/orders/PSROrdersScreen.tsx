/*
 * Lists the user's resale orders with a search bar above them. loadOrders brings the orders
 * through useReloadable, and the screen then shows an error, a loader, NoOrders or the list. In
 * the list an order unfolds into its OrderLines, and the text from useSearching is passed on as
 * qString.
 */
import { View } from 'react-native';
import type { WireResaleOrder } from '@/api/wire/resale';
import { OstrelItemHeader } from '@/components/brand/cards/OstrelItemHeader';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { ScreenWithAccordionOverlay } from '@/components/order/accordion-list/ScreenWithAccordionOverlay';
import { useSearching } from '@/components/search/useSearching';
import { useDebugName } from '@/runtime/useDebugName';
import { foldIcon, statusColor } from '@/screens/resale/shared/item';
import { prodsActions } from '@/store/prods/actions';
import { psrActions } from '@/store/psr/actions';
import type { AppThunk } from '@/store/thunk';
import { useReloadable } from '@/store/useReloadable';
import { css } from '@/styles/css';
import { FSLoading } from '@/ui/loading/FSLoading';
import { NoOrders } from './NoOrders';
import { OrderLines } from './OrderLines';

const loadOrders: AppThunk<WireResaleOrder[]> = async (dispatch, getState) => {
  const { orders } = await dispatch(psrActions.getOrders({}, true));
  // Of the views here only NoOrders uses the categories, so they are fetched just when there are
  // no orders and the store has no categories. Waiting for them before returning lets NoOrders
  // show its category buttons from the start instead of the back button.
  if (orders.length === 0 && getState().prods.categories.length === 0)
    await dispatch(prodsActions.getCategories(true));
  return orders;
};

export function PSROrdersScreen() {
  const list = useReloadable(loadOrders);
  const { data: orders, loading, error, refresh } = list;
  const { qString, searchBarProps } = useSearching({ searchKey: 'psr_orders', hideHistory: true });
  useDebugName('psr_orders', list);

  // These returns follow the hooks, whose order must not change between renders.
  if (error !== undefined) return <WholeScreenError error={error} onPressRetry={refresh} />;
  if (!orders) return <FSLoading />;
  if (orders.length === 0) return <NoOrders />;

  return (
    <View style={css.flex1}>
      <OstrelSearchBar {...searchBarProps} placeholder="order.search.placeholder" />
      <ScreenWithAccordionOverlay
        translationPrefix="psr.orders"
        data={orders}
        qString={qString}
        refreshing={loading}
        onRefresh={refresh}
        renderAccordionHeader={({ item }, expanded) => (
          <OstrelItemHeader
            id={item.orderId}
            icon={foldIcon(expanded)}
            subtitle={item.status}
            subtitleColor={statusColor(item)}
            date={item.date}
          />
        )}
        renderAccordionContent={({ item }) => <OrderLines order={item} />}
      />
      {loading && <FSLoading />}
    </View>
  );
}
