import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsScreenShown } from '@/navigation/hooks';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { useAppDispatch } from '@/store/hooks';
import { awaitSomeTime } from '@/utils/time/durations';
import { clearCartData } from './clearCartData';
import { isCashOnDelivery } from './statusRules';

const RETRY_MS = 10_000;

/** Gives what to call when the order is paid. A failure is tried again while the shopper stays on the screen. */
export function useCartCleaning(params: PaymentStatusParams) {
  const dispatch = useAppDispatch();
  const isShown = useIsScreenShown();
  /** Each stay on the screen has another, and there is none while the screen is covered. */
  const stay = useRef<object>(undefined);
  const cleaning = useRef<Promise<void>>(undefined);

  async function clean() {
    const thisStay = stay.current;
    while (!(await dispatch(clearCartData(params)))) {
      await awaitSomeTime(RETRY_MS);
      // Elsewhere the shopper, or the next one, may have put the same goods in the cart anew.
      if (!thisStay || stay.current !== thisStay) return;
    }
  }
  const start = () => {
    cleaning.current ??= clean();
  };

  useEffect(() => {
    if (isShown) stay.current = {};
    return () => {
      stay.current = undefined;
    };
  }, [isShown]);

  const open = useEffectEvent(() => {
    if (isCashOnDelivery(params)) start();
  });
  useEffect(() => open(), []);

  return start;
}
