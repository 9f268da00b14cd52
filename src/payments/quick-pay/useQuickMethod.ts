import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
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
import { useOnChange, useTimeout } from '@/utils/react/hooks';
import { getAddress, getQuickPayName, orderContext } from './quickOffer';

const LOAD_DELAY = 400;
const NATIVE_CHECK_DELAY = 250;

/** Loads what the store lacks, after the host's own requests, and the methods again for another address book. */
function useQuickPayData(price?: number) {
  const store = useAppStore();
  const isLoggedIn = useAppSelector(({ user }) => user.authenticated);
  const addresses = useAppSelector(({ user_data }) => user_data.addresses);
  const loadMethods = () =>
    store.dispatch(orderActions.getPaymentMethods(orderContext(store.getState(), price), noop));

  useTimeout(isLoggedIn, LOAD_DELAY, () => {
    // The address book's arrival brings the methods.
    if (!selectAddressesLoaded(store.getState())) store.dispatch(userDataActions.getAddresses(noop));
    else if (isEmpty(store.getState().order.payment_methods)) loadMethods();
  });

  useOnChange(addresses, () => isLoggedIn && loadMethods());
}

/** The quick-buy method, while this shopper can pay with it. */
export function useQuickMethod(price?: number) {
  const country = useAppSelector((state) =>
    state.user.authenticated ? getAddress(state)?.country_id : undefined,
  );
  const key = useAppSelector(({ order }) => getQuickPayName(order.payment_methods));
  const [usable, setUsable] = useState<Payment>();
  useQuickPayData(price);

  useEffect(() => {
    const method = country && key ? Payments.getAllMethods(country).find(({ id }) => id === key) : undefined;
    function checkCanPay() {
      const canPay = Boolean(method?.isAvailable(country));
      SessionStorage.createOrUpdate(CAN_USE_QUICK_PAY_STORAGE_KEY, canPay);
      setUsable(canPay ? method : undefined);
    }
    method?.prepare(country);
    checkCanPay();

    let timer: ReturnType<typeof setTimeout> | undefined;
    const removers = [
      method?.addListener('ready', checkCanPay),
      method?.addListener('error', checkCanPay),
      paymentsBus.on('native-check:done', ({ id }) => {
        if (id !== key) return;
        clearTimeout(timer);
        timer = setTimeout(checkCanPay, NATIVE_CHECK_DELAY);
      }),
    ];
    return () => {
      clearTimeout(timer);
      for (const remove of removers) remove?.();
    };
  }, [country, key]);

  return usable;
}
