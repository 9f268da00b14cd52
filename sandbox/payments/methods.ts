/*
 * Decides which payment methods a call is offered and describes single methods. Two sets of names
 * are in play: numeric ids lead to RECORDS, with names and limits, while string keys such as
 * `paypal` make up the offer. The country chooses between the Polish and the foreign list, and
 * changes kept per device are laid over the result.
 */
import { type Call, type Text, text } from '@sandbox/core/call';
import { deviceState } from '@sandbox/core/device';
import { notFound } from '@sandbox/core/errors';
import type { WirePaymentMethod, WirePaymentMethods } from '@/api/wire/checkout';

/**
 * The limits reach the app under these very names, because methodRecord spreads whatever it does
 * not take out.
 */
const RECORDS: Record<string, { name: Text; min_pln?: number; max_pln?: number; isForHome?: boolean }> = {
  140: { name: text('Credit card', 'Karta płatnicza') },
  154: { name: text('BLIK', 'BLIK') },
  227: { name: text('PayPo', 'PayPo'), min_pln: 10, max_pln: 5000 },
  999: { name: text('PayPal', 'PayPal') },
  1001: { name: text('Apple Pay', 'Apple Pay') },
  // No courier abroad takes cash.
  1006: { name: text('Cash on delivery', 'Płatność przy odbiorze'), max_pln: 5000, isForHome: true },
  1007: { name: text('Gift card', 'Karta upominkowa') },
  1008: { name: text('Adyen', 'Adyen') },
};

const WALLETS = { ios: 'applepay_adyen', android: 'googlepay_adyen' };
const ABROAD = [...Object.values(WALLETS), 'cards_adyen', 'paypal'];
const IN_POLAND = [
  ...Object.values(WALLETS),
  'tpay_blik',
  'tpay_cards',
  'tpay_transfer',
  'paypal',
  'tpay_paypo',
  'tpay_raty',
];
/** Gift cards are not sold on credit. */
const NOT_FOR_GIFT_CARDS = ['tpay_paypo', 'tpay_raty'];

/** What a test has changed in the offer. */
export const offerChanges = deviceState((): Partial<WirePaymentMethods> => ({}));

const WITHOUT_RECORD: Record<string, Text> = { tpay_raty: text('Instalments', 'Raty') };

/** What an order shows as its payment method. */
export const methodName = (key: string, id: string) =>
  RECORDS[id]?.name ?? WITHOUT_RECORD[key] ?? text('Online payment', 'Płatność online');

/**
 * A country sent with the request wins over the call's own.
 */
const isAtHome = ({ input, country }: Call) => input.text('countryId', country.id) === 'PL';

export function methodRecord(call: Call): WirePaymentMethod {
  // `isForHome` is taken out here so that it stays off the wire. Cash on delivery asked for with
  // countryId 'DE' comes back disabled.
  const { name, isForHome, ...limits } = RECORDS[call.id] ?? notFound('No such payment method');
  return {
    id: Number(call.id),
    name: call.t(name),
    disabled: isForHome && !isAtHome(call),
    ...limits,
  };
}

/**
 * `sort_order` keeps the full list even when gift cards rule some methods out. `offerChanges` is
 * spread last, so a test can replace any of these fields.
 */
export function offeredMethods(call: Call): WirePaymentMethods {
  const { device, input } = call;
  const offered = isAtHome(call) ? IN_POLAND : ABROAD;
  const disabled = input.flag('is_wku') || input.flag('isWku') ? NOT_FOR_GIFT_CARDS : [];
  return {
    enabled_methods: offered.filter((key) => !disabled.includes(key)),
    disabled_methods: disabled,
    sort_order: offered,
    quick_buy: WALLETS,
    ...offerChanges(device),
  };
}
