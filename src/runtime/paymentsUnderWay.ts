let underWay = 0;

/** A provider's sheet is no screen of the app's, so the navigator cannot tell that one is open. */
export const isPaymentUnderWay = () => underWay > 0;

export function asPayment<Result>(payment: Promise<Result>) {
  underWay += 1;
  return payment.finally(() => {
    underWay -= 1;
  });
}
