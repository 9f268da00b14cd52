/*
 * Keeps the app's payment methods, one set of objects for each country, and answers which of them
 * are offered there. A set is built at the first read and then reused, so records, errors and
 * listeners stay with their method. `getMethods` filters the sorted set by `isAvailable`, which
 * may itself start loads, so a later read can give a different list.
 */
import { PaymentAdyen, PaymentAdyenBlik, PaymentAdyenCards } from './adyen/PaymentAdyen';
import { PaymentAdyenApplePay, PaymentAdyenGooglePay } from './adyen/wallets';
import { PaymentApplePay } from './apple-pay/PaymentApplePay';
import { PaymentCod } from './offline/PaymentCod';
import { PaymentTest } from './offline/PaymentTest';
import type { Payment } from './Payment';
import { PaymentCards, PaymentPayPal } from './pay-page/methods';
import { PaymentP24ApplePay } from './przelewy24/PaymentP24ApplePay';
import { PaymentP24Cards } from './przelewy24/PaymentP24Cards';
import { PaymentP24Blik, PaymentP24PayPo, PaymentPrzelewy24 } from './przelewy24/transfers';
import type { PaymentKey } from './table/payments';
import {
  PaymentTpayAll,
  PaymentTpayApplePay,
  PaymentTpayBlik,
  PaymentTpayCards,
  PaymentTpayGooglePay,
  PaymentTpayPayPo,
  PaymentTpayRatyPekao,
  PaymentTpayTransfer,
} from './tpay/methods';

type Country = string | null | undefined;

/** In the order that methods of equal position keep. */
const CLASSES = {
  applepay_old: PaymentApplePay,
  applepay_p24: PaymentP24ApplePay,
  cards: PaymentCards,
  p24_cards: PaymentP24Cards,
  paypal: PaymentPayPal,
  przelewy24: PaymentPrzelewy24,
  p24_paypo: PaymentP24PayPo,
  p24_blik: PaymentP24Blik,
  applepay_adyen: PaymentAdyenApplePay,
  test_adyen_applepay: PaymentAdyenApplePay,
  googlepay_adyen: PaymentAdyenGooglePay,
  test_adyen_googlepay: PaymentAdyenGooglePay,
  blik_adyen: PaymentAdyenBlik,
  test_adyen_blik: PaymentAdyenBlik,
  cards_adyen: PaymentAdyenCards,
  test_adyen_cards: PaymentAdyenCards,
  adyen: PaymentAdyen,
  test_adyen: PaymentAdyen,
  tpay_all: PaymentTpayAll,
  tpay_applepay: PaymentTpayApplePay,
  tpay_blik: PaymentTpayBlik,
  tpay_cards: PaymentTpayCards,
  tpay_googlepay: PaymentTpayGooglePay,
  tpay_transfer: PaymentTpayTransfer,
  tpay_paypo: PaymentTpayPayPo,
  tpay_raty: PaymentTpayRatyPekao,
  cod: PaymentCod,
  test: PaymentTest,
  test_android: PaymentTest,
} satisfies { [Key in PaymentKey]?: new (key: string) => Payment };

/**
 * A method remembers the last code it was asked about and reloads on a new one. Sets of their own
 * keep countries from disturbing each other. Null and undefined are separate keys.
 */
const methodsByCountry = new Map<Country, Payment[]>();

/** A country's methods by position: the same objects at every read. With `force`, each loads its record again. */
function getAllMethods(country?: Country, force = false): Payment[] {
  // The key becomes the method's id and picks its table entry, so one class can serve several
  // entries, such as cards_adyen and test_adyen_cards.
  const methods =
    methodsByCountry.get(country) ?? Object.entries(CLASSES).map(([key, Method]) => new Method(key));
  methodsByCountry.set(country, methods);
  // Passing the country here means that the `isAvailable` call in `getMethods` finds it unchanged
  // and does not load twice.
  if (force) for (const method of methods) method.prepare(country);
  // Sorting works in place, so it is done on a copy to keep the stored order for ties. Positions
  // are read anew, so a new server order shows at the next read.
  return [...methods].sort((a, b) => a.getOrd() - b.getOrd());
}

const getMethods = (country?: Country, force = false) =>
  getAllMethods(country, force).filter((method) => method.isAvailable(country));

export const Payments = { getAllMethods, getMethods };
