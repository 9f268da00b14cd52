import { multiplyMoney } from '@/utils/numbers/money';

/* What the cart promises and the checkout charges. Amounts are in złoty. */

/** `freePrice` is what the app shows for a wrapping that is free. */
export const GIFT_WRAP = { price: 30, freeFrom: 3000, freePrice: 0.01, countries: ['PL'] };

export const freeDeliveryFrom = (countryId: string) => (countryId === 'PL' ? 1000 : 2500);

const DUTY_RATES: Record<string, number> = { US: 0.12 };

export const chargesDuties = (countryId: string) => Object.hasOwn(DUTY_RATES, countryId);

/** In the currency of the goods' value. */
export const dutiesOn = (value: number, countryId: string) =>
  multiplyMoney(value, DUTY_RATES[countryId] ?? 0);
