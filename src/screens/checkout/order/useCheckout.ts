/*
 * Ties one checkout model to the life of its screen. The model is created on the first render,
 * opened by an effect and closed on unmount, and React renders again when it reports a new order.
 * The model reaches the screen through the callbacks given here, which read refs at the time of
 * the call.
 */
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { useLocaleRefresh } from '@/components/order/helper/useLocaleRefresh';
import { useScreenEvents } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import type { OrderScreenParams } from '@/navigation/params/checkout';
import { useAppStore } from '@/store/hooks';
import { createAnchors } from './anchors';
import type { GuestFormHandle } from './cards/GuestAddressForm';
import { backToCart, openStatus } from './leaving';
import { createCheckout } from './model/createCheckout';
import { readParams } from './model/inputs';

/** Runs a checkout for as long as its screen is open. */
export function useCheckout(params: Partial<OrderScreenParams> | undefined, componentId: string) {
  const store = useAppStore();
  const guestForm = useRef<GuestFormHandle>(null);
  // A ref, because the callbacks below are created once and must still see the latest value.
  const presence = useRef<'front' | 'covered' | 'closed'>('front');
  const [anchors] = useState(createAnchors);
  // The initializer runs once, so params that change later do not reach the checkout.
  const [checkout] = useState(() =>
    createCheckout(store, readParams(params), {
      isInFront: () => presence.current === 'front',
      commitGuestForm: () => guestForm.current?.commit(),
      showInvalidInfo: (card) => anchors.scrollTo(card ?? 'top'),
      backToCart: () => backToCart(componentId),
      // A payment can outlast the screen, and its outcome must still be seen.
      openStatus: (status) =>
        void (presence.current === 'closed'
          ? NavigationService.navigate('payment_status', status)
          : openStatus(componentId, status)),
    }),
  );

  useEffect(() => {
    const close = checkout.open();
    return () => {
      // Set before close(), so a callback that runs from then on already finds the screen closed.
      presence.current = 'closed';
      close();
    };
  }, [checkout]);

  useScreenEvents({
    onAppear() {
      // The screen counts as in front before the retry starts, in case isInFront is asked during
      // it.
      presence.current = 'front';
      checkout.retrySummary();
    },
    onDisappear() {
      presence.current = 'covered';
    },
  });
  // The lines are in the old language; the cart loads them again.
  useLocaleRefresh(() => backToCart(componentId));

  // getOrder must return the same object until something changes, or React would keep rendering.
  const order = useSyncExternalStore(checkout.subscribe, checkout.getOrder);
  return { order, checkout, anchors, guestForm };
}
