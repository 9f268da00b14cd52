import { useEffect, useEffectEvent, useRef } from 'react';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { useAppDispatch } from '@/store/hooks';
import { awaitSomeTime } from '@/utils/time/durations';
import { clearCartData } from './clearCartData';
import { isCashOnDelivery } from './statusRules';

const RETRY_MS = 10_000;

/** Gives what to call when the order is paid. While the screen is open, a failure is tried again. */
export function useCartCleaning(params: PaymentStatusParams) {
  const dispatch = useAppDispatch();
  const isOpen = useRef(true);
  const cleaning = useRef<Promise<void>>(undefined);

  async function clean() {
    while (!(await dispatch(clearCartData(params)))) {
      await awaitSomeTime(RETRY_MS);
      // By now the shopper, or the next one, may have put the same goods in the cart anew.
      if (!isOpen.current) return;
    }
  }
  const start = () => {
    cleaning.current ??= clean();
  };

  const open = useEffectEvent(() => {
    if (isCashOnDelivery(params)) start();
  });
  useEffect(() => {
    open();
    return () => {
      isOpen.current = false;
    };
  }, []);

  return start;
}
