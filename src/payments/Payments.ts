import { PaymentCod } from './offline/PaymentCod';
import { PaymentTest } from './offline/PaymentTest';
import type { Payment } from './Payment';
import { PaymentCards, PaymentPayPal } from './pay-page/methods';
import type { PaymentKey } from './table/payments';

type Country = string | null | undefined;

/** In the order that methods of equal position keep. */
const CLASSES = {
  cards: PaymentCards,
  paypal: PaymentPayPal,
  cod: PaymentCod,
  test: PaymentTest,
  test_android: PaymentTest,
} satisfies { [Key in PaymentKey]?: new (key: string) => Payment };

const methodsByCountry = new Map<Country, Payment[]>();

/** A country's methods by position: the same objects at every read. With `force`, each loads its record again. */
function getAllMethods(country?: Country, force = false): Payment[] {
  const methods =
    methodsByCountry.get(country) ?? Object.entries(CLASSES).map(([key, Method]) => new Method(key));
  methodsByCountry.set(country, methods);
  if (force) for (const method of methods) method.prepare();
  return [...methods].sort((a, b) => a.getOrd() - b.getOrd());
}

const getMethods = (country?: Country, force = false) =>
  getAllMethods(country, force).filter((method) => method.isAvailable(country));

export const Payments = { getAllMethods, getMethods };
