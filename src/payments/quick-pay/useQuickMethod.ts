/*
 * Decides whether the goods can be bought with the quick method, and returns that method or
 * undefined. The store gives the main address's country and the method's key, which together pick
 * a `Payment`; an effect then asks it about the total, and asks again when it reports a change.
 * Missing addresses and methods are loaded alongside, and their arrival in the store runs the
 * selection again.
 */
import { noop } from 'es-toolkit';
import { useEffect, useMemo, useState } from 'react';
import { CAN_USE_QUICK_PAY_STORAGE_KEY } from '@/components/product/quick-pay/QuickPaySlot';
import type { Payment } from '@/payments/Payment';
import { Payments } from '@/payments/Payments';
import { paymentsBus } from '@/payments/paymentsBus';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { orderActions } from '@/store/order/actions';
import { userDataActions } from '@/store/userData/actions';
import { selectAddressesLoaded } from '@/store/userData/selectors';
import { SessionStorage } from '@/utils/data/sessionStorage';
import { isEmpty } from '@/utils/data/typeTests';
import type { Amount } from '@/utils/numbers/money';
import { useOnChange, useTimeout } from '@/utils/react/hooks';
import { getAddress, getQuickPayName, orderContext } from './quickOffer';
import { priceOf, type QuickGoods, totalOf } from './quickOrder';

/**
 * Both delays are in milliseconds.
 */
const LOAD_DELAY = 400;
const NATIVE_CHECK_DELAY = 250;

/** Loads what the store lacks, after the host's own requests, and the methods again for another address book. */
function useQuickPayData(price?: Amount) {
  const store = useAppStore();
  const isLoggedIn = useAppSelector(({ user }) => user.authenticated);
  const addresses = useAppSelector(({ user_data }) => user_data.addresses);
  // Reads the store at the time of the call, so a new address book is asked about with its own
  // country.
  const loadMethods = () =>
    store.dispatch(orderActions.getPaymentMethods(orderContext(store.getState(), price), noop));

  useTimeout(isLoggedIn, LOAD_DELAY, () => {
    // The address book's arrival brings the methods.
    if (!selectAddressesLoaded(store.getState())) store.dispatch(userDataActions.getAddresses(noop));
    else if (isEmpty(store.getState().order.payment_methods)) loadMethods();
  });

  useOnChange(addresses, () => isLoggedIn && loadMethods());
}

/** The quick-buy method, while this shopper can pay for the goods with it. */
export function useQuickMethod(prod: QuickGoods) {
  // Unlike `orderContext`, this does not fall back to the user's country: without a main address
  // no order could be placed, so no method is offered.
  const country = useAppSelector((state) =>
    state.user.authenticated ? getAddress(state)?.country_id : undefined,
  );
  const key = useAppSelector(({ order }) => getQuickPayName(order.payment_methods));
  const [usable, setUsable] = useState<Payment>();
  useQuickPayData(priceOf(prod));
  // The delivery is not known yet; `placeQuickOrder` checks the total again with it.
  const total = totalOf(prod);
  const method = useMemo(
    () => (country && key ? Payments.getAllMethods(country).find(({ id }) => id === key) : undefined),
    [country, key],
  );

  // `void` keeps React from taking the result of `prepare` for a cleanup function.
  useEffect(() => void method?.prepare(country), [method, country]);

  useEffect(() => {
    function checkCanPay() {
      const canPay = Boolean(method?.isAvailable(country, total));
      SessionStorage.createOrUpdate(CAN_USE_QUICK_PAY_STORAGE_KEY, canPay);
      setUsable(canPay ? method : undefined);
    }
    // The method may have become ready before the listeners below exist, and then no event would
    // follow.
    checkCanPay();

    let timer: ReturnType<typeof setTimeout> | undefined;
    const removers = [
      method?.addListener('ready', checkCanPay),
      method?.addListener('error', checkCanPay),
      paymentsBus.on('native-check:done', ({ id }) => {
        if (id !== key) return;
        // Several checks in a row restart the wait, so the method is asked once, 250 ms after the
        // last of them.
        clearTimeout(timer);
        timer = setTimeout(checkCanPay, NATIVE_CHECK_DELAY);
      }),
    ];
    // Stops a pending check for the former method or total from overwriting the newer answer.
    // Without a method there are no listeners to remove, hence the optional call.
    return () => {
      clearTimeout(timer);
      for (const remove of removers) remove?.();
    };
  }, [method, country, key, total]);

  return usable;
}
