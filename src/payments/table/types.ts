import type { FinalPatterns } from '@/links/webview/OstrelWebViewHelper';

/** A bundled picture, several of them, or an address. */
export type PaymentImage = number | readonly number[] | string;

export type P24Merchant = { merchantId: string; crc: string; sandboxCrc?: string; cardsOnly: boolean };

type P24Settings = {
  /** In minutes. */
  timeLimit: number;
  p24UrlStatus: string;
  sslPinningEnabled: boolean;
  appleMerchantId: string;
  /** The card API's user name, password and address. */
  merchantId: string;
  apiKey: string;
  apiUrl: string;
};

export type TpaySettings = {
  clientId: string;
  clientSecret: string;
  environment?: string;
  certificatePinningHash?: string;
  notificationUrl: string;
  notificationEmail?: string;
  merchantNamePl: string;
  merchantNameEn: string;
  merchantCityPl: string;
  merchantCityEn: string;
  applePayMerchantId: string;
  googlePayMerchantId: string;
  blikAliasToRegister?: string;
};

export type AdyenSettings = {
  merchant_account: string;
  payment_env: 'live' | 'test';
  api: { url: string; client_key: string; key: string };
  return_url: string;
  /** Apple Pay's merchant identifier. */
  merchant_id: string;
  merchant_label: string;
  payment_label?: string;
  is_test: boolean;
};

type PayPalSettings = { sandboxClientId: string; acceptCreditCards: boolean; currency: string };

export type ProviderSettings = Partial<P24Settings & TpaySettings & AdyenSettings & PayPalSettings>;

export type PaymentEntry = {
  /** The position, unless the server's order names the method. */
  ord?: number;
  /** The method's code on the server. Without one it needs no record. */
  db_code_id?: number | null;
  /** Follows "payments." in the key of the method's name. */
  name?: string;
  img?: PaymentImage;
  img_transparent?: boolean;
  countries?: string[];
  /** A list limits the method; a record only holds each currency's merchant. */
  currencies?: string[] | Record<string, P24Merchant>;
  excludes?: string[];
  platform?: 'ios' | 'android';
  dev_only?: boolean;
  disabled?: boolean;
  /** Has no option row of its own. */
  hidden?: boolean;
  /** The kind of note shown when the method is chosen. */
  show_info?: string;
  play_haptic?: boolean;
  is_test?: boolean;
  /** The web view's screen name. */
  route?: string;
  final_url_pattern?: FinalPatterns;
  close_on_match?: boolean;
  pre_config?: {
    merchantIdentifier: string;
    supportedNetworks: string[];
    countryCode: string;
    currencyCode: string;
  };
  merchant_label?: string;
  payment_label?: string;
  /** The card form's field set and route. */
  form?: 'pay_card';
  scr_route?: 'internal_payment';
  config?: ProviderSettings;
};
