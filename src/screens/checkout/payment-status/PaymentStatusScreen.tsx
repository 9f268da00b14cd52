/*
 * Shows how the payment of an order ended, or that it is still running. The route's props become
 * params, useOrderStatus derives from them the state and the view, and the view's outcome picks
 * the part to draw. Pulling down, or retrying from the unknown view, fetches the status again,
 * while the retry offers start a payment through doPayment. Cash on delivery and a failure in
 * drawing each replace the whole screen.
 */
import { useState } from 'react';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { WholeScreenSuccess } from '@/components/brand/states/WholeScreenSuccess';
import { DevLogs } from '@/components/dev/viewers';
import { OrderPayStatus } from '@/components/order/summary/OrderPayStatus';
import { getFormattedPrice } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import { useTopBarButton } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { FailureBoundary } from '@/ui/layout/FailureBoundary';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { FailedView } from './FailedView';
import { RetryOffer } from './RetryOffer';
import { reportFault } from './reportFault';
import { SuccessView } from './SuccessView';
import { canPayAgain, isCashOnDelivery } from './statusRules';
import { UnknownView } from './UnknownView';
import { useDevRecords } from './useDevRecords';
import { useOrderStatus } from './useOrderStatus';

/**
 * The route's props are in camel case, while the params that the rest of this screen shares use
 * snake case for all but the first three. A new route prop has to be added here, or it will not
 * reach the views.
 */
function paramsOf(props: ScreenProps<'payment_status'>): PaymentStatusParams {
  const { msg, status, order, orderData, wkuIds, checkoutData, paymentMethodId } = props;
  return {
    msg,
    status,
    order,
    order_data: orderData,
    wku_ids: wkuIds,
    checkout_data: checkoutData,
    payment_method_id: paymentMethodId,
  };
}

const amountDue = ({ checkout_data }: PaymentStatusParams) =>
  getFormattedPrice(checkout_data?.amount, checkout_data?.currency_id);

export function PaymentStatusScreen(props: ScreenProps<'payment_status'>) {
  // paramsOf builds a new object on each render, so the hook cannot take a changed reference for
  // changed params.
  const { params, state, view, fetchStatus, doPayment } = useOrderStatus(paramsOf(props));
  const { outcome } = view;
  const devRecords = useDevRecords(params, state, view);
  // Nothing sets this back to false, so after a drawing failure the error stays until the screen
  // is opened anew.
  const [cannotDraw, setCannotDraw] = useState(false);

  // Asked at opening: by the time of a press, the shared handler of this button may have closed the modal.
  const [isInModal] = useState(NavigationService.hasModals);
  // In a modal the button closes the whole stack of modals, not just this screen; elsewhere it
  // goes one step back.
  useTopBarButton('closeModal', () =>
    isInModal ? NavigationService.closeAllModals() : NavigationService.back(),
  );

  // The fault is reported and recorded before the state changes, as the next render leaves the
  // normal view behind.
  function onDrawingFailure(error: unknown) {
    reportFault(error, params);
    devRecords.record('render - catched ERROR', String(error));
    setCannotDraw(true);
  }

  // The early returns must stay below every hook call, because React needs the same hooks in the
  // same order on each render.
  if (cannotDraw) return <WholeScreenError error="error" />;
  // The outcome is not consulted here: the shopper sees the amount due and a way back to the shop.
  if (isCashOnDelivery(params))
    return (
      <WholeScreenSuccess
        icon="order.payment_status.success"
        info="order.order_statuses.cod"
        desc={_('order.payment_status.cod_due', [amountDue(params)])}
        buttonText="actions.continue_shopping"
        onButtonPress={() => NavigationService.navToShop()}
      />
    );

  // The boundary wraps the content but not the scroll view, so only a failure inside the content
  // reaches onDrawingFailure. The loading veil is drawn last and outside the scroll view, so it
  // covers the content and does not move with it.
  return (
    <>
      <ScreenViewScroll onRefresh={(done) => fetchStatus({ done })}>
        <FailureBoundary onFailure={onDrawingFailure}>
          {params.status && outcome !== 'unknown' && (
            <OrderPayStatus
              text={`order.payment_status.${outcome}`}
              success={outcome === 'success'}
              error={outcome === 'failed'}
            />
          )}
          {outcome === 'unknown' && <UnknownView errors={state.errors} onRetry={() => fetchStatus()} />}
          {outcome === 'failed' && <FailedView params={params} state={state} doPayment={doPayment} />}
          {(outcome === 'success' || outcome === 'in_progress') && (
            <SuccessView params={params} state={state} statusText={view.statusText} />
          )}
          {view.isOverdue && canPayAgain(params, state) && (
            <RetryOffer params={params} doPayment={doPayment} />
          )}
          {(outcome === 'failed' || outcome === 'unknown') && <DevLogs hidden logs={devRecords.logs} />}
        </FailureBoundary>
      </ScreenViewScroll>
      {state.loading && <FSLoading alpha={0.7} />}
    </>
  );
}
