import { useEffect, useSyncExternalStore } from 'react';
import { FailureBoundary } from '@/ui/layout/FailureBoundary';
import { onDemand, useOnDemand } from '@/utils/react/onDemand';
import { adyenHost, type HostedCheckout } from './host';

const sdk = onDemand(() => import('@/platform/adyen/AdyenCheckout'));

function Checkout({ id: _id, ...checkout }: HostedCheckout) {
  const { module, failed } = useOnDemand(sdk);
  const { onError } = checkout;
  useEffect(() => {
    if (failed) onError({ message: 'The Adyen SDK did not load' });
  }, [failed, onError]);
  // The SDK throws on a setting or a method that it cannot use. That ends the payment, not the app.
  return (
    <FailureBoundary onFailure={({ message }) => onError({ message })}>
      {module && <module.AdyenCheckout {...checkout} />}
    </FailureBoundary>
  );
}

/** Mounted once, at the app's root, so that a payment outlives the screen that started it. */
export function AdyenCheckoutWrapper() {
  const checkout = useSyncExternalStore(adyenHost.attach, adyenHost.current);
  return checkout ? <Checkout key={checkout.id} {...checkout} /> : null;
}
