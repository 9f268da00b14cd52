import type { WirePaymentMethods } from '@/api/wire/checkout';
import { os } from '@/platform/os/os';
import type { RootState } from '@/store/rootReducer';
import { selectAddresses } from '@/store/userData/selectors';
import type { Amount } from '@/utils/numbers/money';

type Lists = Partial<WirePaymentMethods>;

/** The key of the method that the server names for quick buying on this platform, while it is offered. */
export function getQuickPayName({ quick_buy, enabled_methods, disabled_methods }: Lists) {
  const key = quick_buy?.[os.isIOS ? 'ios' : 'android']?.toLowerCase();
  return key && enabled_methods?.includes(key) && !disabled_methods?.includes(key) ? key : undefined;
}

export const getAddress = (state: RootState) =>
  selectAddresses(state).find(({ is_main, is_default }) => is_main || is_default);

/** What the requests for deliveries and payment methods are asked about. */
export const orderContext = (state: RootState, price?: Amount) => ({
  countryId: getAddress(state)?.country_id ?? state.user.country_id,
  orderSummary: Number(price) || undefined,
});
