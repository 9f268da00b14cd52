/*
 * Ends the order screen with the summary, a retry button after a failed summary, and the
 * agreements form. The form's button has two stages: while the order needs duties it calculates
 * them, and after that it places the order. Which stage applies is read from the order on each
 * render.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { Form } from '@/components/forms/Form';
import { inputs } from '@/components/forms/inputs';
import { OrderSummary } from '@/components/order/summary/OrderSummary';
import { css } from '@/styles/css';
import type { SectionProps } from './types';

/** The amounts, the agreements and the button that places the order. */
export function OrderFooter({ order, checkout }: SectionProps) {
  const [isCalculating, setCalculating] = useState(false);
  const info = order.getOrderInfo();
  const hasFailed = order.hasFailedSummary();
  // A failed summary is not shown as loading, since the retry button takes over.
  const awaitsAmount = !hasFailed && !order.getShownDue();
  // Applies to placing the order, not to calculating duties: the button is disabled while the
  // summary is still loading.
  const untilPriced = order.state.order_summary_loading ? { disabled: true } : undefined;

  async function calculateDuties() {
    // A further press during a running calculation is dropped, so two do not overlap.
    if (isCalculating) return;
    setCalculating(true);
    await checkout.calculateDuties();
    setCalculating(false);
  }

  return (
    <View style={css.custom.padh_em}>
      <View testID="order-summary">
        <OrderSummary
          {...info}
          deliveryNotFree={order.isPickUp()}
          hideDelivery={order.isOnlyWku() || hasFailed}
          loading={awaitsAmount}
        />
      </View>
      {hasFailed && (
        <OstrelButton
          squared
          fullWidth
          variant="white"
          title="actions.retry"
          onPress={checkout.retrySummary}
        />
      )}
      <Form
        inputs={inputs.order_agreements}
        showLoader={false}
        buttonTitle={order.needsDuties() ? 'actions.calculate_duties' : 'order.place_order'}
        submitProps={order.needsDuties() ? { onPress: calculateDuties, loading: isCalculating } : untilPriced}
        onSubmit={(_values, done) => checkout.placeOrder(done)}
      />
    </View>
  );
}
