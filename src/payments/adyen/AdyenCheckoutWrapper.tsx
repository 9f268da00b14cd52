import { Component, type ReactNode, useEffect, useSyncExternalStore } from 'react';
import { onDemand, useOnDemand } from '@/utils/onDemand';
import { adyenHost, type HostedCheckout } from './host';

const sdk = onDemand(() => import('@/platform/adyen/AdyenCheckout'));

type BoundaryProps = Pick<HostedCheckout, 'onError'> & { children: ReactNode };

/** The SDK throws on a setting or a method that it cannot use. That ends the payment, not the app. */
class StartBoundary extends Component<BoundaryProps> {
  override state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  override componentDidCatch({ message }: Error) {
    this.props.onError({ message });
  }

  override render() {
    return this.state.failed ? null : this.props.children;
  }
}

function Checkout({ id: _id, ...checkout }: HostedCheckout) {
  const { module, failed } = useOnDemand(sdk);
  const { onError } = checkout;
  useEffect(() => {
    if (failed) onError({ message: 'The Adyen SDK did not load' });
  }, [failed, onError]);
  return <StartBoundary onError={onError}>{module && <module.AdyenCheckout {...checkout} />}</StartBoundary>;
}

/** Mounted once, at the app's root, so that a payment outlives the screen that started it. */
export function AdyenCheckoutWrapper() {
  const checkout = useSyncExternalStore(adyenHost.attach, adyenHost.current);
  return checkout ? <Checkout key={checkout.id} {...checkout} /> : null;
}
