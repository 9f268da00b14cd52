import { AdyenCheckout as SdkCheckout, useAdyenCheckout } from '@adyen/react-native';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { toSdkConfiguration } from './sdkConfiguration';
import type { AdyenCheckoutProps } from './types';

function Starter({ type }: Pick<AdyenCheckoutProps, 'type'>) {
  const { start } = useAdyenCheckout();
  const startOnce = useEffectEvent(() => start(type));
  useEffect(() => startOnce(), []);
  return null;
}

/**
 * Starts the checkout when mounted, and throws when the SDK refuses to. The return link reaches the SDK
 * natively, through the hooks that its config plugin installs. Import this file on demand: it loads the SDK.
 */
export function AdyenCheckout({ type, config, paymentMethods, ...props }: AdyenCheckoutProps) {
  const sdkConfig = useMemo(() => toSdkConfiguration(config), [config]);
  // The SDK deprecates starting "card", which it turns into a drop-in of that one method.
  const card = type === 'card' && paymentMethods.paymentMethods.find((method) => method.type === 'scheme');
  return (
    <SdkCheckout
      config={card ? { ...sdkConfig, dropin: { skipListWhenSinglePaymentMethod: true } } : sdkConfig}
      paymentMethods={card ? { paymentMethods: [card] } : paymentMethods}
      {...props}
    >
      <Starter type={card ? 'dropin' : type} />
    </SdkCheckout>
  );
}
