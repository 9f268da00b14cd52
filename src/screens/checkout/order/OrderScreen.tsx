/*
 * Lays out the checkout as a column of cards. useCheckout supplies `order`, which the cards read,
 * and `checkout`, whose actions they call to change it. A load error or the first load takes the
 * whole screen, while waiting or placing an order only lays a loader over the cards, which stay
 * mounted and keep their state. The wrappers with anchor refs mark the places that can be scrolled
 * to.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { OrderCardFoundations } from '@/components/order/card/OrderCardFoundations';
import { GiftView } from '@/components/order/gift-wrap/GiftView';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { addLoaderButton, clearButtons } from '@/navigation/setup/topBar';
import { isDevMode } from '@/runtime/devMode';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { AnimatedView } from '@/ui/layout/AnimatedView';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { AddressCard } from './cards/AddressCard';
import { DevCards } from './cards/DevCards';
import { InvoiceCard } from './cards/InvoiceCard';
import { LinesCard } from './cards/LinesCard';
import { OrderFooter } from './cards/OrderFooter';
import { PaymentCard } from './cards/PaymentCard';
import { PaymentTypeCard } from './cards/PaymentTypeCard';
import { ShippingCard } from './cards/ShippingCard';
import type { SectionProps } from './cards/types';
import { useCheckout } from './useCheckout';

function Extras({ order, checkout }: SectionProps) {
  const { inputs, state } = order;
  // Without a quote this is NaN, which fails the comparison below and gives -1. The card gets 0 in
  // that case, so -1 reaches it only with a quote that earns no points.
  const earned = Number(state.quote?.answer.potential_points_oc);
  const points = earned > 0 ? earned : -1;
  // The foundations card stays while the first summary is awaited. It is hidden only when there is
  // no quote and the summary has failed.
  return (
    <>
      {order.hasNewProducts() && (
        <GiftView
          cartSummary={order.getValueWithoutGift()}
          currency={order.getCurrencyId()}
          countryId={order.getCountryId()}
          style={css.order.card.content}
        />
      )}
      {(state.quote || !order.hasFailedSummary()) && (
        <OrderCardFoundations
          foundations={inputs.foundations}
          points={state.quote ? points : 0}
          ocParticipated={inputs.ocParticipated}
          ocLevelId={Number(inputs.ocLevel?.id ?? 0)}
          foundationId={state.foundation_id}
          onChange={checkout.saveFoundationId}
        />
      )}
    </>
  );
}

export function OrderScreen({ params, componentId }: ScreenProps<'order'>) {
  const { order, checkout, anchors, guestForm } = useCheckout(params, componentId);
  const { loading, load_error, waiting_for, placing, order_summary_loading } = order.state;

  // A summary being recalculated shows as a loader in the top bar, so the cards stay usable. The
  // effect stands above the early returns because hooks must run on every render.
  useEffect(() => {
    if (order_summary_loading) addLoaderButton(componentId);
    else clearButtons('right', componentId);
  }, [order_summary_loading, componentId]);

  // Checked before `loading`, so an error is shown even if both are set.
  if (load_error) return <WholeScreenError error={load_error} onPressRetry={checkout.retryLoad} />;
  if (loading) return <FSLoading />;

  const section = { order, checkout };
  // The anchor wrappers are drawn even when the card inside is not, so their refs have a view to
  // measure. `collapsable={false}` stops Android from removing these plain wrappers from the
  // native tree, which would leave nothing to measure.
  return (
    <View style={css.flex1}>
      {/* A typed count or address holds once its field is left, so no press may come before that. */}
      <ScreenViewScroll full keyboardAware keyboardShouldPersistTaps="never" onScrollViewRef={anchors.attach}>
        <AnimatedView duration={300} style={styles.content}>
          <LinesCard {...section} />
          <Extras {...section} />
          <View ref={anchors.at('address')} collapsable={false}>
            <AddressCard {...section} guestForm={guestForm} />
            {order.offersInvoice() && <InvoiceCard {...section} />}
          </View>
          <View ref={anchors.at('paymentType')} collapsable={false}>
            {order.isCodEnabled() && <PaymentTypeCard {...section} />}
          </View>
          <View ref={anchors.at('shipping')} collapsable={false}>
            {!order.isOnlyWku() && <ShippingCard {...section} />}
          </View>
          <View ref={anchors.at('payment')} collapsable={false}>
            <PaymentCard {...section} anchors={anchors} />
          </View>
          <OrderFooter {...section} />
          {isDevMode() && <DevCards order={order} />}
        </AnimatedView>
        <View ref={anchors.at('top')} collapsable={false} style={styles.top} />
      </ScreenViewScroll>
      {(waiting_for || placing) && <FSLoading />}
    </View>
  );
}

/**
 * `top` marks the start of the scrolled content, and anchors are measured from it. If it has moved
 * to -300 in the window and a card is at 500, the scroll goes to 800.
 */
const styles = StyleSheet.create({
  content: { minHeight: css.order.animated_wrapper.minHeight, alignSelf: 'stretch', paddingBottom: em(1.5) },
  top: { position: 'absolute', top: 0 },
});
