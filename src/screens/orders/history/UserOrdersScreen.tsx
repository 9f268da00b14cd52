/*
 * Joins the history, the card layout and the search into the order history screen. The held orders
 * are filtered by the query, then sorted, and passed to OrderList; filtering happens on the
 * device, without a request.
 */
import { View } from 'react-native';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { useSearching } from '@/components/search/useSearching';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { ScreenView } from '@/ui/screen/ScreenView';
import { filterOrders, type Sort, sortOrders } from './historyRules';
import { OrderList } from './OrderList';
import { useCardLayout } from './useCardLayout';
import { useOrderHistory } from './useOrderHistory';

export function UserOrdersScreen() {
  const history = useOrderHistory();
  const cards = useCardLayout();
  const { qString, resetSearch, searchBarProps } = useSearching({ searchKey: 'orders', hideHistory: true });
  useDebugName('orders', history);

  const { orders, isLoaded, error } = history;
  // The reload is handed to resetSearch as a callback, so refreshing and resetting the search go
  // together.
  const onRefresh = (sort?: Sort) => resetSearch(() => history.reload(sort));
  // An empty history takes the whole screen, search bar included, as there is nothing to search.
  // An error does so only while no orders are loaded.
  if (isLoaded && orders.length === 0) return <WholeScreenInformator infoName="no_data" desc="" withBack />;
  if (!isLoaded && error) return <WholeScreenError error={error} onPressRetry={() => onRefresh()} />;

  // Drawn below the search bar, so a query without matches can still be edited.
  function content() {
    if (!isLoaded) return <Loading full />;
    const shown = sortOrders(filterOrders(orders, qString), history.sort);
    if (shown.length === 0)
      return <WholeScreenInformator infoName="no_results" bg="transparent" onButtonPress={resetSearch} />;
    return <OrderList shown={shown} history={history} cards={cards} onRefresh={onRefresh} />;
  }

  return (
    <ScreenView full bg={css.not_white.backgroundColor}>
      <View style={[css.new_orders.search, { paddingBottom: em(0.75) }]}>
        <OstrelSearchBar {...searchBarProps} placeholder="order.search.placeholder" />
      </View>
      <View style={css.flex1}>{content()}</View>
    </ScreenView>
  );
}
