/**
 * Describes the Tpay payment in plain strings and objects, free of the SDK's own types. The native
 * implementation translates these into SDK classes, while the browser one uses them directly. A
 * configuration comes first, and transactions and the channel list follow from it.
 */
export type TpayLanguage = 'pl' | 'en';
export type Localized = Record<TpayLanguage, string>;

/**
 * Each name doubles as a key of an SDK enum in the native implementation and of the display names
 * in the browser, so a new one must exist in both.
 */
export type TpayKinds = {
  methods: ('blik' | 'transfer' | 'card')[];
  wallets: ('googlePay' | 'applePay')[];
  installments: ('payPo' | 'ratyPekao')[];
};

export type TpayConfiguration = {
  merchant: {
    authorization: { clientId: string; clientSecret: string };
    environment: 'production' | 'sandbox';
    publicKeyHash: string;
    /**
     * May be left out; the native implementation then passes an empty text.
     */
    blikAliasToRegister?: string;
    googlePay: { merchantId: string };
    applePay: { merchantIdentifier: string; countryCode: string };
  };
  merchantDetails: { displayName: Localized; headquarters: Localized; regulations: Localized };
  languages: { preferred: TpayLanguage; supported: TpayLanguage[] };
  paymentMethods: TpayKinds;
};

export type TpayAddress = { address: string; city: string; countryCode: string; postalCode: string };

export type TpayTransaction = {
  payerContext: {
    payer: { name: string; email: string; phone: string | null; address: TpayAddress | null };
    /**
     * These types admit only an empty list and null, so a transaction cannot carry saved cards or
     * an alias.
     */
    automaticPaymentMethods: { tokenizedCards: []; blikAlias: null };
  };
  amount: number;
  description: string;
  /**
   * Null is allowed here, and the native implementation replaces it before the SDK sees it.
   */
  hiddenDescription: string | null;
  notifications: { url: string; email: string } | null;
};

/** `type` is "configurationSuccess", "paymentCompleted", "validationError" and so on. */
export type TpayResult = { type: string; message?: string; transactionId?: string | null };

export type TpayChannel = {
  id: number | string;
  constraints?: { type: string; minimum?: number | null; maximum?: number | null }[];
};

export type Tpay = {
  isLinked(): boolean;
  configure(configuration: TpayConfiguration): Promise<TpayResult>;
  /** Goes past the SDK's JavaScript to its native entry point, which answers JSON text. */
  configureNatively(configuration: TpayConfiguration): Promise<string | undefined>;
  /**
   * Callers must expect channels to be absent: before a successful configuration the native answer
   * holds only a message.
   */
  getAvailablePaymentChannels(): Promise<{ channels?: TpayChannel[]; message?: string }>;
  startPayment(transaction: TpayTransaction): Promise<TpayResult>;
};
