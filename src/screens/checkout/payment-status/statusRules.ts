import type { OrderStatusEntry } from '@/api/records/order';
import { isPreOwnedVariant } from '@/api/requests/preOwned';
import { constants } from '@/config/constants';
import { _, hasTranslation, translateDynamic } from '@/i18n/translate';
import type { PaymentStatusParams } from '@/navigation/params/checkout';
import { hasFailed } from '@/payments/ordering/payOrder';

export type StatusState = {
  /** The order's history, oldest first. */
  statuses: OrderStatusEntry[];
  status: OrderStatusEntry | null;
  loading: boolean;
  /** Null while the server has given no verdict. */
  is_paid: boolean | null;
  /** The store has said that the order is neither cancelled nor rejected. */
  is_open: boolean;
  errors: string[];
};

export const initialStatus: StatusState = {
  statuses: [],
  status: null,
  loading: false,
  is_paid: null,
  is_open: false,
  errors: [],
};

export type StatusView = {
  /** "unknown": the server could not be asked, so there is no verdict to show. */
  outcome: 'success' | 'in_progress' | 'failed' | 'unknown';
  statusText?: string;
  /** A status of the history that has no text. */
  untranslatedStatus?: string;
  /** In milliseconds; absent once there is nothing to wait for. */
  pollIn?: number;
  /** Still awaited, though most payments are confirmed by now. */
  isOverdue?: boolean;
};

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const MAX_ERRORS = 2;
const RETRY_WINDOW = 14 * MINUTE;
const SLOW_METHODS = ['1008', 'adyen'];
/** PayPal may take hours to confirm. Tpay's only report comes while the shopper is still paying on its sheet. */
const LATE_METHODS = /^(paypal$|tpay_)/;

/** A payment declined at Tpay looks like one that is still to be confirmed. */
const mayBeDeclined = ({ status, payment_method_id }: PaymentStatusParams) =>
  status === 'in_progress' && String(payment_method_id).startsWith('tpay_');

function shouldWait({ payment_method_id }: PaymentStatusParams, { errors }: StatusState, elapsed: number) {
  const waitTime = SLOW_METHODS.includes(String(payment_method_id)) ? MINUTE : 10 * SECOND;
  return errors.length <= MAX_ERRORS && elapsed < waitTime;
}

function isPending(
  { status, payment_method_id }: PaymentStatusParams,
  { statuses }: StatusState,
  elapsed: number,
) {
  if (status !== 'success' && status !== 'in_progress') return false;
  const isLate = LATE_METHODS.test(String(payment_method_id));
  return statuses.length > 0 ? elapsed <= (isLate ? 1440 : 1) * MINUTE : isLate;
}

function describeStatus({ statuses: [first], status, is_paid }: StatusState) {
  if (!first) return {};
  if (status?.key) return { statusText: status.key };
  const name = is_paid && ['new', 'created'].includes(first.key) ? 'paid' : first.key;
  const key = `order.order_statuses.title.${name}`;
  return hasTranslation(key)
    ? { statusText: translateDynamic(key) }
    : { statusText: _('order.order_statuses.title.new'), untranslatedStatus: first.key };
}

/** What to show `elapsed` milliseconds after the payment's report. Only the server's word makes a success or a failure. */
export function chooseView(params: PaymentStatusParams, state: StatusState, elapsed: number): StatusView {
  if (state.is_paid) return { outcome: 'success', ...describeStatus(state) };
  if (shouldWait(params, state, elapsed))
    return { outcome: 'in_progress', statusText: _('order.order_statuses.title.new'), pollIn: 3 * SECOND };
  if (isPending(params, state, elapsed))
    return {
      outcome: 'in_progress',
      statusText: _('order.order_statuses.title.pending'),
      pollIn: 10 * SECOND,
      isOverdue: elapsed > MINUTE,
    };
  if (state.is_paid === false) return { outcome: 'failed' };
  return { outcome: state.errors.length > 0 ? 'unknown' : 'in_progress' };
}

/** A payment reported as approved may still be confirmed, so only one that has or may have failed is started again. */
export function isRepeatable(params: PaymentStatusParams) {
  const key = String(params.payment_method_id ?? '');
  const canRestart = /^\D/.test(key) && key !== 'p24_cards' && key !== constants.PAYMENT_COD.NAME;
  const isFresh = Date.now() - (params.checkout_data?.placed_at ?? 0) <= RETRY_WINDOW;
  return (hasFailed(params) || mayBeDeclined(params)) && canRestart && isFresh;
}

export const canPayAgain = (params: PaymentStatusParams, state: StatusState) =>
  isRepeatable(params) && state.is_open && !state.is_paid && !state.loading;

/** No link carries `checkout_data`, so only an order that the app has just placed passes. */
export const isCashOnDelivery = ({ msg, checkout_data }: PaymentStatusParams) =>
  msg === 'cod' && Boolean(checkout_data);

export function isPsrOrder({ order_data }: PaymentStatusParams) {
  const [firstId] = Object.keys(order_data?.cart ?? {});
  return isPreOwnedVariant(firstId);
}
