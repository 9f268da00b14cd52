import type { AdyenCheckoutProps } from '@/platform/adyen/types';
import { createSignal } from '@/utils/async/emitter';

export type HostedCheckout = AdyenCheckoutProps & { id: number };

const changed = createSignal();
let shown: HostedCheckout | undefined;
let lastId = 0;
let isAttached = false;

/** Stands between a payment and the one component that hosts the SDK. */
export const adyenHost = {
  current: () => shown,
  isAttached: () => isAttached,

  attach(onChange: () => void) {
    isAttached = true;
    const unsubscribe = changed.subscribe(onChange);
    return () => {
      isAttached = false;
      unsubscribe();
    };
  },

  /** Ends a checkout that is still shown. Returns a way to take the new one down. */
  show(props: AdyenCheckoutProps) {
    if (!isAttached) throw new Error('The Adyen checkout has no host');
    shown?.onError({ message: 'Another payment has started' });
    const id = ++lastId;
    shown = { ...props, id };
    changed.emit();
    return () => {
      if (shown?.id !== id) return;
      shown = undefined;
      changed.emit();
    };
  },
};
