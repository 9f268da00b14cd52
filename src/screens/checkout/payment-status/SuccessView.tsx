/*
 * Draws the order's status and, once the payment is confirmed, the ways on from there: the order
 * list, the order's details and an extra offer. Those need an order id, a logged-in shopper, a
 * paid state and no request under way, so a payment in progress shows its status alone.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { ExtraOffer } from '@/components/order/offer/ExtraOffer';
import { OrderStatus } from '@/components/order/status/OrderStatus';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { useAppSelector } from '@/store/hooks';
import { em } from '@/styles/units';
import { navToDetails, navToOrders } from './orderLinks';
import { isPsrOrder, type StatusState } from './statusRules';

type Props = { params: PaymentStatusParams; state: StatusState; statusText?: string };

/** Also the view of a payment that is still in progress. */
export function SuccessView({ params, state, statusText }: Props) {
  // `navToDetails` does nothing for a guest, so the buttons hang on the same flag that it checks.
  const isLoggedIn = useAppSelector(({ user }) => user.authenticated);
  // Without an order the status is still drawn, with an undefined id.
  const id = params.order?.id;
  return (
    <View>
      <OrderStatus order={{ id, status_text: statusText }} />
      {id && isLoggedIn && state.is_paid && !state.loading ? (
        <View style={styles.next}>
          <OstrelButton
            fullWidth
            title={isPsrOrder(params) ? 'user.links.psr_orders' : 'user.links.orders'}
            onPress={() => navToOrders(params)}
          />
          <OstrelButton
            fullWidth
            variant="white"
            title="order.order_details"
            onPress={() => navToDetails(params)}
          />
          <ExtraOffer order_id={id} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ next: { gap: em(1), marginTop: em(1) } });
