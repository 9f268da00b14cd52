/*
 * Starts the test checkout once on mounting and draws nothing itself. The function that it returns
 * becomes the effect's cleanup, so unmounting takes the sheet down.
 */
import { useEffect, useEffectEvent } from 'react';
import { startTestCheckout } from './testCheckout';
import type { AdyenCheckoutProps } from './types';

export function AdyenCheckout(props: AdyenCheckoutProps) {
  const start = useEffectEvent(() => startTestCheckout(props));
  useEffect(() => start(), []);
  return null;
}
