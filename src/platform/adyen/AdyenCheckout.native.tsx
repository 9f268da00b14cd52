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
export function AdyenCheckout({ type, config, ...props }: AdyenCheckoutProps) {
  const sdkConfig = useMemo(() => toSdkConfiguration(config), [config]);
  return (
    <SdkCheckout config={sdkConfig} {...props}>
      <Starter type={type} />
    </SdkCheckout>
  );
}
