/*
 * Loads one order and shows it as a column of cards, with a loading view before that and an error
 * view with a retry if it fails. Appearing on screen triggers the load, but only while isStale is
 * set: it starts set, load clears it, and leaving for the refund screen sets it again.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { useScreenEvents } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { UserOrderedItem } from '@/screens/orders/card/UserOrderedItem';
import { OrderDetailsReturned } from '@/screens/orders/returned/OrderDetailsReturned';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { ContactFooter, PaymentCard, ReturnCard, StatusCard } from './detailCards';
import { loadOrderDetails, type OrderDetails } from './loadOrderDetails';
import { OrderDetailsDelivery } from './OrderDetailsDelivery';

export function UserOrderDetailsScreen({ componentId, orderId, isPsr }: ScreenProps<'order_details'>) {
  // An empty object means loading. Each update replaces the whole object, so details and an error
  // are not held together.
  const [{ details, error }, setState] = useState<{ details?: OrderDetails; error?: string }>({});
  const isStale = useRef(true);
  useDebugName('o_details', details);

  function load() {
    // Cleared before the request, so that appearing again while it runs does not start another.
    isStale.current = false;
    setState({});
    loadOrderDetails(orderId || '000', isPsr).then(
      (loaded) => setState({ details: loaded }),
      (failure) => setState({ error: String(failure) }),
    );
  }
  useScreenEvents({ onAppear: () => isStale.current && load() });

  if (error) return <WholeScreenError error={error} onPressRetry={load} />;
  if (!details) return <Loading full />;

  const { order } = details;
  function navToReturn() {
    // The return may change the order, so it is loaded again on the way back.
    isStale.current = true;
    NavigationService.navigateFrom(componentId, 'order_refund', { order_id: order.id });
  }

  // The order card stays open here, as isActive opens it and noClickable removes the toggle. An
  // order that is itself a return gets the return block on top and no return card below.
  return (
    <ScreenViewScroll full bg={css.not_white.backgroundColor}>
      <View style={{ paddingTop: em(1) }}>
        {Boolean(order.is_return) && <OrderDetailsReturned order={order} />}
        <UserOrderedItem
          order={order}
          from="orderDetails"
          isActive
          noStatus
          noArrow
          noClickable
          noButtons
          upper
          book
        />
        <StatusCard {...details} />
        <OrderDetailsDelivery order={order} pointDetails={details.pointDetails} />
        <PaymentCard {...details} />
        {!order.is_return && Boolean(order.can_return) && <ReturnCard onPress={navToReturn} />}
        <ContactFooter />
      </View>
    </ScreenViewScroll>
  );
}
