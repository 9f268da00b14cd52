export type ApplePayRequest = {
  merchantIdentifier: string;
  supportedNetworks: string[];
  countryCode: string;
  currencyCode: string;
  paymentSummaryItems: { label: string; amount: number | string }[];
};

export type ApplePayModule = {
  canMakePayments(): boolean;
  /** Shows the sheet and answers the device's payment data. Rejects when the sheet is dismissed. */
  requestPayment(request: ApplePayRequest): Promise<string>;
  /** Closes the sheet with the server's verdict. */
  complete(status: 'SUCCESS' | 'FAILURE'): Promise<void>;
};
