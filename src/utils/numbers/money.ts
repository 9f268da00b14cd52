/** An amount in decimal units, as the server sends it. What is not a number counts as 0. */
export type Amount = number | string | null | undefined;

/** Hundredths, an exact half away from zero. */
export function toMinor(amount: Amount): number {
  const value = Number(amount);
  if (!Number.isFinite(value)) return 0;
  // 1.005 * 100 is 100.49999999999999; fifteen digits shed that noise before rounding.
  const minor = Math.round(Number((Math.abs(value) * 100).toPrecision(15)));
  return value < 0 && minor !== 0 ? -minor : minor;
}

export const fromMinor = (minor: number) => minor / 100;

export function addMoney(...amounts: Amount[]): number {
  return fromMinor(amounts.reduce<number>((total, amount) => total + toMinor(amount), 0));
}

export function subtractMoney(amount: Amount, ...deductions: Amount[]): number {
  return fromMinor(toMinor(amount) - toMinor(addMoney(...deductions)));
}

export function multiplyMoney(amount: Amount, factor: number): number {
  return fromMinor(toMinor(fromMinor(toMinor(amount) * factor)));
}

/** Below 0 when `a` is less, 0 when both are equal, above 0 when `a` is more. */
export const compareMoney = (a: Amount, b: Amount) => toMinor(a) - toMinor(b);

/** Two decimals behind a point, for requests. Shoppers see `getFormattedPrice`. */
export const moneyText = (amount: Amount) => fromMinor(toMinor(amount)).toFixed(2);
