/*
 * Runs the cart and remove presses of a tile and tells the tile while one is waiting. Both presses
 * take their action from `tileActionIcons`. A failure ends the waiting; so does, for the cart, a
 * modal that closes, or none being open once the press has settled.
 */
import { useEffect, useId, useState } from 'react';
import { getModalRef } from '@/components/modals/host/modalRef';
import { addModalListener, removeModalListener } from '@/components/modals/modalApi';
import type { ToggleRequest } from '@/components/product/toggles/types';
import { awaitSomeTime } from '@/utils/time/durations';
import { tileActionIcons } from './tileActionIcons';

const CART_SETTLE_MS = 500;
const REMOVAL_DELAY_MS = 250;

export type AfterSuccess = (stopWaiting: () => void) => unknown;

/** The presses of a tile's icons, and the waiting state between a press and its outcome. */
export function useIconActions(given: ToggleRequest, afterSuccess?: AfterSuccess) {
  const [waitsFor, setWaitsFor] = useState<'cart' | 'removal'>();
  const listenerKey = useId();
  const stopWaiting = () => setWaitsFor(undefined);
  // Set after the spread, so a failure ends the waiting whatever handler the given request
  // carries.
  const request = { ...given, onFailure: stopWaiting };

  // Listens only while a cart press waits; the cleanup drops the listener when that state changes
  // or the tile unmounts.
  useEffect(() => {
    if (waitsFor !== 'cart') return;
    addModalListener('isVisible', listenerKey, (isVisible) => !isVisible && setWaitsFor(undefined));
    return () => removeModalListener('isVisible', listenerKey);
  }, [waitsFor, listenerKey]);

  async function pressCart() {
    const prod = { ...request.prod, ext_params: { fetchColors: true } };
    const { onPress } = tileActionIcons.get('cart-listItem', { ...request, prod });
    // With no callback to serve, the press runs without a waiting state.
    if (!request.onSuccess && !afterSuccess) return onPress?.();

    setWaitsFor('cart');
    await onPress?.();
    await awaitSomeTime(CART_SETTLE_MS);
    // No sheet is up after a removal or a pre-owned item's addition, so none will close.
    if (!getModalRef()?.isOpen()) stopWaiting();
    return afterSuccess?.(stopWaiting);
  }

  // The waiting state is already up during the 250 ms before the removal is sent.
  async function pressRemove() {
    setWaitsFor('removal');
    await awaitSomeTime(REMOVAL_DELAY_MS);
    await tileActionIcons.get('remove-fav', request).onPress?.();
  }

  return { loading: waitsFor !== undefined, pressCart, pressRemove };
}
