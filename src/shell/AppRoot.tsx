/*
 * Mounts the navigator's root with the Adyen checkout wrapper beside it.
 */
import { AdyenCheckoutWrapper } from '@/payments/adyen/AdyenCheckoutWrapper';
import { NavigatorRoot } from '@/platform/navigator/NavigatorRoot';

export function AppRoot() {
  return (
    <>
      <NavigatorRoot />
      <AdyenCheckoutWrapper />
    </>
  );
}
